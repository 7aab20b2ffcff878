import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { across, around, down, ellipse, rect, type Paint } from '../svg';

const NIGHT = '#060a10';

const disc = (size: number, rim: number, edge: Paint, face: Paint): Drawing => ({
    width: size,
    height: size,
    body: ellipse(size / 2, size / 2, (size - rim) / 2, (size - rim) / 2, { fill: face, stroke: edge, width: rim }),
});

/** What lies straight on the picture of a map, without a plate: glass for what can wait, amber for what is ready. */
export const onMap = {
    glass: disc(62, 1.6, down('#dfe8f070', '#dfe8f017'), down('#131b24a8', '#080c12bf')),
    ready: disc(62, 1.6, down('#fff0c8', '#8a561b'), down('#ffd27a', '#f0a93c', '#c77d22')),
    dot: disc(24, 2.5, '#0b0d10', down('#ff7a5c', '#e0432c')),
    /** The shadow around a button. */
    soft: {
        width: 66,
        height: 63,
        body: ellipse(33, 31.5, 33, 31.5, {
            fill: around(
                0.5,
                0.5,
                0.5,
                faint(NIGHT, 0.62),
                [0.45, faint(NIGHT, 0.5)],
                [0.75, faint(NIGHT, 0.2)],
                [1, faint(NIGHT, 0)],
            ),
        }),
    },
    /** The shadow behind a name: it runs out to both sides. */
    fade: {
        width: 200,
        height: 8,
        insets: [0, 2, 0, 2],
        body: rect(0, 0, 200, 8, {
            fill: across(faint(NIGHT, 0), [0.3, faint(NIGHT, 0.6)], [0.7, faint(NIGHT, 0.6)], faint(NIGHT, 0)),
        }),
    },
} satisfies Record<string, Drawing>;
