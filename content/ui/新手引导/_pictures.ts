import { around, rect } from '#content/art/svg';
import type { Pictures } from '#tools/ui/drawing';

const SIZE = 220;
const DARK = '#05070ab8';

export default {
    /** Darkness with a hole in it, at half its size. */
    聚光: {
        width: SIZE,
        height: SIZE,
        body: rect(0, 0, SIZE, SIZE, { fill: around(0.5, 0.5, 0.5, [0.62, '#05070a00'], [0.98, DARK]) }),
    },
} satisfies Pictures;
