import { people } from '#content/art/portrait/people';
import { portrait } from '#content/art/portrait/portrait';
import { resized } from '#content/art/resized';
import { drawPackages } from '#content/art/sets/named';
import hero from '#content/ref/hero';

/** Heroes for cards, a package for each quality. */
export default drawPackages('图标_卡牌', [hero], (look) => resized(portrait(people[look as keyof typeof people]), 180));
