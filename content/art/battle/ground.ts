import type { Drawing } from '#tools/ui/drawing';
import { around, blur, ellipse, path } from '../svg';

/** The moon stands to the left: everybody throws a long shadow to the right. */
export const shadow: Drawing = {
    width: 96,
    height: 44,
    body: blur(
        2.4,
        path('M4 10Q14 2 30 8L78 22Q90 28 82 33Q72 36 58 30L12 18Q2 15 4 10z', { fill: '#04070b', opacity: 0.5 }),
    ),
};

/** Nearly white, so that layouts can tint it. */
export const ring: Drawing = {
    width: 140,
    height: 72,
    body:
        ellipse(70, 36, 66, 33, {
            fill: around(0.5, 0.5, 0.5, '#ffffff00', [0.62, '#ffffff10'], [0.86, '#ffffff66'], '#ffffff00'),
        }) +
        blur(1.6, ellipse(70, 36, 54, 27, { stroke: '#ffffff', width: 4, opacity: 0.8 })) +
        ellipse(70, 36, 54, 27, { stroke: '#ffffff', width: 1.4 }) +
        ellipse(70, 36, 44, 22, { stroke: '#ffffff', width: 1.2, opacity: 0.7, more: 'stroke-dasharray="9 6"' }),
};
