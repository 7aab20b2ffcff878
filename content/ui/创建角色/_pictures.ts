import { flag } from '#content/art/flag';
import type { Pictures } from '#tools/ui/drawing';

export default {
    旗_1: () => flag(1),
    旗_2: () => flag(2),
    旗_3: () => flag(3),
} satisfies Pictures;
