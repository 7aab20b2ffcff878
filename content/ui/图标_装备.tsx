import { mix } from '#content/art/color';
import { goods } from '#content/art/goods';
import { QUALITIES } from '#content/art/quality';
import { resized } from '#content/art/resized';
import { drawPackages } from '#content/art/sets/named';
import equip from '#content/ref/equip';

const STEEL = '#aab4bc';
const SIZE = 100;

/** A package for each quality: steel with a breath of it. */
export default drawPackages('图标_装备', [equip], (icon, quality) =>
    resized(goods({ kind: 'thing', icon: icon!, color: mix(STEEL, QUALITIES[Number(quality)]!.color, 0.35) }), SIZE),
);
