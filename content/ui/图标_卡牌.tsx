import type { people } from '#content/art/portrait/people';
import { card } from '#content/art/portrait/portrait';
import { drawPackages } from '#content/art/sets/named';
import hero from '#content/ref/hero';

/** Heroes for cards, a package for each quality. */
export default drawPackages('图标_卡牌', [hero], (look) => card(look as keyof typeof people));
