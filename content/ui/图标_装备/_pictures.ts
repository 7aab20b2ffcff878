import { mix } from '#content/art/color';
import { goods } from '#content/art/goods';
import { QUALITIES } from '#content/art/quality';
import { drawNamed } from '#content/art/sets/named';
import equip from '#content/ref/equip';

const STEEL = '#aab4bc';

/** Steel with a breath of its quality. */
export default drawNamed('图标_装备', [equip], (icon, quality) =>
    goods({ kind: 'thing', icon: icon!, color: mix(STEEL, QUALITIES[Number(quality)]!.color, 0.35) }),
);
