import { people } from '#content/art/portrait/people';
import { head } from '#content/art/portrait/portrait';
import type { Pictures } from '#tools/ui/drawing';

/** Heroes for slots. */
export default Object.fromEntries(
    Object.entries(people).map(([name, look]) => [name, () => head(look)]),
) satisfies Pictures;
