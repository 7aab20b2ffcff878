import { controls } from '#content/art/skin/controls';
import { onMap } from '#content/art/skin/onMap';
import { slots } from '#content/art/skin/slots';
import { surfaces } from '#content/art/skin/surfaces';

/** Pictures that stretch to any size: what a layout puts behind things with `bg`. */
export const skins = { ...surfaces, ...controls, ...slots, ...onMap };
