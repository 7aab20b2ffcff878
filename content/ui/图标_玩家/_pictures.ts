import { people } from '#content/art/portrait/people';
import { head } from '#content/art/portrait/portrait';
import type { Pictures } from '#tools/ui/drawing';

/** Players who have chosen no picture. */
export default { 男: head(people.sergeant), 女: head(people.scout) } satisfies Pictures;
