import { around, ellipse } from '#content/art/svg';
import { icon } from '#content/art/icon';
import type { Pictures } from '#tools/ui/drawing';

export default {
    光晕: {
        width: 44,
        height: 44,
        body: ellipse(22, 22, 22, 22, { fill: around(0.5, 0.5, 0.5, '#ffffffa0', '#ffffff40', '#ffffff00') }),
    },
    宝箱: () => icon('chest'),
} satisfies Pictures;
