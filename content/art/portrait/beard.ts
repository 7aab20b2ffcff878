/*
 * Turns the kind of beard in a look into SVG: a soft patch on the jaw, locks grown along guide
 * curves, a moustache, or a mix of these. The flat shapes are fitted to the face first, and the
 * locks then cover them. The guides and the moustache are constants further down, so beard can
 * only be called once the module has loaded.
 */
import { lit, mix } from '../color';
import { blur, path } from '../svg';
import { grown, type Guide } from './hair';
import type { PersonLook } from './look';
import { shaped } from './outline';

const JAW =
    'M62 2C58 22 54 40 42 43C24 40 10 48 4 54C-6 46 -38 46 -46 54C-54 48 -58 40 -60 30C-60 54 -52 84 -44 104C-34 122 -2 122 14 108C44 92 62 50 68 2z';

/** Whatever grows below the nose; the mouth comes after it. */
export function beard(look: PersonLook): string {
    const { beard: kind, hair, old } = look;
    // Old people keep the plain hair colour; for the others the beard is a little darker than the
    // hair.
    const color = old ? hair : mix(hair, '#1a1210', 0.2);
    const fit = (d: string): string => shaped(look, d);
    const long = kind === 'long' ? 96 : 0;
    // A guide is four points, root to tip. A long beard leaves the root alone and moves the rest
    // more the nearer they are to the tip, down and in towards x = 0: the tip 26, 128 becomes
    // 15.6, 224. For a full beard long is 0 and nothing changes; other kinds get an empty list.
    const guides = (kind === 'full' || kind === 'long' ? FULL : []).map(([x0, y0, x1, y1, x2, y2, x3, y3]): Guide => [
        x0,
        y0,
        x1,
        y1 + long * 0.2,
        x2 * (long ? 0.7 : 1),
        y2 + long * 0.7,
        x3 * (long ? 0.6 : 1),
        y3 + long,
    ]);
    switch (kind) {
        case 'stubble':
            return blur(6, path(fit(JAW), { fill: mix(hair, '#1a1a28', 0.4), opacity: 0.5 }));
        case 'goatee':
            return (
                moustache(color) +
                path(fit('M-40 78C-30 74 -12 73 -2 77C0 96 -8 122 -22 128C-36 122 -42 96 -40 78z'), { fill: color }) +
                grown({ guides: CHIN, count: 14, width: 7, jitter: 4 }, color)
            );
        case 'moustache':
            return moustache(color);
        case 'full':
        case 'long':
            return (
                blur(2.2, path(fit(JAW), { fill: lit(color, -0.45) })) +
                grown({ guides, count: long ? 44 : 38, width: 11, jitter: 12, soft: true }, color) +
                moustache(color)
            );
        default:
            return '';
    }
}

const FULL: readonly Guide[] = [
    [66, 4, 70, 50, 48, 92, 26, 128],
    [54, 30, 56, 70, 34, 104, 12, 138],
    [30, 44, 36, 76, 18, 110, 0, 144],
    [4, 70, 6, 92, -4, 120, -12, 146],
    [-22, 76, -20, 96, -22, 120, -22, 146],
    [-44, 62, -44, 88, -36, 114, -30, 138],
    [-58, 34, -58, 66, -50, 98, -42, 124],
];
const CHIN: readonly Guide[] = [
    [-38, 80, -42, 96, -32, 116, -24, 132],
    [-22, 78, -22, 96, -22, 116, -21, 136],
    [-4, 79, 0, 96, -10, 116, -18, 132],
];

/** Six locks to each side, from under the nose to the corners of the mouth. */
const moustache = (color: string): string =>
    (
        [
            [
                [-18, 46, -32, 46, -42, 52, -48, 66],
                [-18, 55, -30, 54, -38, 58, -44, 66],
            ],
            [
                [-24, 46, -4, 44, 8, 50, 16, 66],
                [-24, 55, -8, 54, 4, 58, 10, 66],
            ],
        ] as Guide[][]
    )
        .map((guides) => grown({ guides, count: 6, width: 6.5, jitter: 2 }, color))
        .join('');
