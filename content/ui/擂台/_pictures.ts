import { boxingRing } from '#content/art/scene/boxingRing';
import type { Pictures } from '#tools/ui/drawing';

/** What stands behind the fighters of each ring. */
export default { 台: boxingRing } satisfies Pictures;
