import { emoji } from '#content/art/emoji';
import type { Pictures } from '#tools/ui/drawing';

/** What players can say without words. */
export default Object.fromEntries(
    emoji.map((draw, i) => [`emoji${String(i + 1).padStart(2, '0')}`, draw]),
) satisfies Pictures;
