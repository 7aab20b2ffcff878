import { head } from '#content/art/portrait/portrait';
import type { Pictures } from '#tools/ui/drawing';

/** Players who have chosen no picture. */
export default { 男: () => head('sergeant'), 女: () => head('scout') } satisfies Pictures;
