import { people, type PersonName } from '#content/art/portrait/people';
import { head } from '#content/art/portrait/portrait';
import type { Pictures } from '#tools/ui/drawing';

/** Heroes for slots. */
export default Object.fromEntries(
    Object.keys(people).map((name) => [name, () => head(name as PersonName)]),
) satisfies Pictures;
