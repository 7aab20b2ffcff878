import type { Pictures } from '#tools/ui/drawing';
import { cutRect } from './skin/plate';
import { around, blur, ellipse, path } from './svg';

/** White light, to be tinted: a spark that runs along an edge, and a soft line around a frame. */
export const glints = {
    光条: {
        width: 72,
        height: 16,
        body:
            ellipse(36, 8, 36, 8, { fill: around(0.5, 0.5, 0.5, '#ffffffc0', '#ffffff40', '#ffffff00') }) +
            ellipse(36, 8, 30, 2, { fill: around(0.5, 0.5, 0.5, '#ffffff', '#ffffffd0', '#ffffff00') }),
    },
    光框: {
        width: 64,
        height: 64,
        insets: [24, 24, 24, 24],
        body:
            blur(3.5, path(cutRect(8, 8, 48, 48, [8, 8, 8, 8]), { stroke: '#ffffff', width: 6 })) +
            path(cutRect(8, 8, 48, 48, [8, 8, 8, 8]), { stroke: '#ffffff', width: 1.5 }),
    },
} satisfies Pictures;
