import { star } from '#content/art/battle/light';
import type { Pictures } from '#tools/ui/drawing';

/** Turns behind what the player has got. */
export default { 光芒: star('#ffc45a', 26, 8, 300) } satisfies Pictures;
