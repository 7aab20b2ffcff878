import { around, ellipse } from '#content/art/svg';
import type { Pictures } from '#tools/ui/drawing';

export default {
    光: {
        width: 75,
        height: 75,
        body: ellipse(37, 37, 37, 37, { fill: around(0.5, 0.5, 0.5, '#ffffff', [0.4, '#ffffff90'], '#ffffff00') }),
    },
} satisfies Pictures;
