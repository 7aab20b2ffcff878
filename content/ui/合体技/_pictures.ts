import { slash } from '#content/art/battle/banner';
import type { Pictures } from '#tools/ui/drawing';

export default { 光带: slash } satisfies Pictures;
