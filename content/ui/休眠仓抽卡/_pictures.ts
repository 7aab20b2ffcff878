import { faint, lit } from '#content/art/color';
import { across, around, blur, down, ellipse, group, path, rect } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const [WIDTH, HEIGHT] = [220, 320];
const ICE = '#6fd3e8';

/** A capsule that stands upright: `inside` is what one sees through its window. */
const pod = (inside: string, light: string): Drawing => ({
    width: WIDTH,
    height: HEIGHT,
    body: [
        ellipse(110, 302, 96, 14, { fill: around(0.5, 0.5, 0.5, '#000000b0', '#00000000') }),
        // Cables that keep it cold.
        path('M30 250C2 250 6 300 26 306M190 250C218 250 214 300 194 306', { stroke: '#0b0d10', width: 11 }),
        path('M30 250C2 250 6 300 26 306M190 250C218 250 214 300 194 306', { stroke: '#4a555f', width: 5 }),
        path('M52 296C26 280 22 60 60 26C84 6 136 6 160 26C198 60 194 280 168 296z', {
            fill: across('#5a6772', '#9aa8b5', [0.5, '#6b7783'], '#2b333a'),
            stroke: '#0b0d10',
            width: 5,
        }),
        path('M66 268C46 250 44 74 74 44C92 28 128 28 146 44C176 74 174 250 154 268z', {
            fill: down('#0d2a35', '#123c4a', '#081a22'),
            stroke: '#0b0d10',
            width: 4,
        }),
        inside,
        // Frost and the light on the glass.
        path('M66 268C46 250 44 74 74 44C92 28 128 28 146 44C176 74 174 250 154 268z', {
            fill: around(0.5, 0.35, 0.75, faint(light, 0), [0.6, faint(light, 0.12)], faint(light, 0.6)),
        }),
        path('M72 214C62 170 62 92 84 56L98 48C76 92 76 168 88 226z', { fill: '#ffffff', opacity: 0.22 }),
        rect(70, 274, 80, 16, { fill: '#171b1f', round: 5 }),
        ...[0, 1, 2, 3].map((i) => rect(77 + 18 * i, 279, 12, 6, { fill: i < 3 ? light : '#f5b64a', round: 2 })),
        ellipse(110, 20, 9, 5, { fill: lit(light, 0.4) }),
    ].join(''),
});

/** Whoever sleeps is only a shape behind the frost. */
const sleeper = (color: string): string =>
    group(
        'transform="translate(110 0)"',
        blur(
            2.4,
            ellipse(0, 104, 25, 31, { fill: color }),
            path('M-13 126H13L17 146C42 150 48 168 48 196V262H-48V196C-48 168 -42 150 -17 146z', { fill: color }),
        ),
        blur(1.2, path('M-13 102C-9 106 -5 106 -2 102M2 102C5 106 9 106 13 102', { stroke: '#06141a', width: 2.5 })),
    );

/** The sleep pods: somebody lies in them until they are opened. */
export default {
    休眠仓: () => pod(sleeper('#3f93a8'), ICE),
    休眠仓_空: () =>
        pod(ellipse(110, 200, 40, 70, { fill: around(0.5, 0.5, 0.5, '#f5b64a70', '#f5b64a00') }), '#8d98a1'),
} satisfies Pictures;
