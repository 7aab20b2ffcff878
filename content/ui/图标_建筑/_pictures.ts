import { building } from '#content/art/building/building';
import { resized } from '#content/art/resized';
import { drawNamed } from '#content/art/sets/named';
import buildings from '#content/ref/building';

/** Buildings for dialogs and, small, as goods. */
export default drawNamed('图标_建筑', [buildings], (id) => resized(building(Number(id), 1), 180));
