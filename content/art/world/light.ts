import type { Drawing } from '#tools/ui/drawing';
import { around, ellipse, rect } from '../svg';

/** The light that a city throws on the land around it. The map stretches it to the city's size. */
export const cityLight = (): Drawing => ({
    width: 128,
    height: 64,
    body: ellipse(64, 32, 64, 32, {
        fill: around(
            0.5,
            0.5,
            0.5,
            '#ffc468',
            [0.3, '#ffb04ed1'],
            [0.48, '#ff983a70'],
            [0.72, '#f5802a21'],
            '#f5802a00',
        ),
    }),
});

/** Darkness that comes from the corners of the screen, over which the map stretches it. */
export const darkEdges = (): Drawing => ({
    width: 128,
    height: 128,
    body: rect(0, 0, 128, 128, {
        fill: around(0.5, 0.5, 0.707, '#05081200', [0.5, '#05081200'], [0.75, '#0508121c'], '#05081252'),
    }),
});
