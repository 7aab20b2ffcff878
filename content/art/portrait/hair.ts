/*
 * Turns a haircut name and a colour into SVG markup, one string for the hair behind and one for
 * the hair in front. A table gives each cut as lists of tufts, and each tuft passes through one
 * painter that lays an optional dark shape and then blends single locks between neighbouring guide
 * curves. Each blended curve is widened into a closed, shaded outline. List order is paint order
 * all the way through, so a later tuft or lock covers an earlier one. The scatter of the locks
 * comes from a generator seeded by the tuft's own numbers, not by its colour.
 */
import { faint, lit, mix } from '../color';
import { random } from '../random';
import { between, num, path, type Point } from '../svg';
import type { HairCut } from './look';

/** The middle of a lock: its root, two handles of the curve, its tip. */
export type Guide = readonly [
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    x2: number,
    y2: number,
    x3: number,
    y3: number,
];

/** Hair that lies between guides, over a dark shape. */
interface Tuft {
    /**
     * SVG path data, painted beneath the locks. Left out, the locks lie straight on whatever was
     * painted before, as in the second and third front tufts of `bob`.
     */
    shape?: string;
    /**
     * Order matters twice: locks are blended only between neighbours in this list, and those near
     * the last guide are painted on top.
     */
    guides?: readonly Guide[];
    /**
     * Locks in the whole tuft, not per guide. It also feeds the random seed, so changing it
     * reshuffles the scatter as well as the density. Left out, no locks are drawn even when there
     * are guides.
     */
    count?: number;
    /**
     * A base value: each lock takes 0.65 to 1.25 times this, and its outline then scales that
     * again along its length.
     */
    width?: number;
    /**
     * The largest shift in drawing units, before it is cut down per point: a third of it at the
     * root, 0.8 at the tip.
     */
    jitter?: number;
    /** Skin shows through at the roots. */
    soft?: boolean;
}

const CAP =
    'M-58 -76C-62 -118 -30 -148 14 -146C66 -144 94 -100 84 -36C82 -12 74 6 66 -6C60 -18 60 -38 54 -54C40 -88 -20 -112 -58 -76z';
/**
 * Shared as it stands by `tied`, `ponytail` and `bun`, and spread with changes into `combed` and
 * `braids`, so an edit here alters five cuts. `combed` replaces only the first guide and keeps the
 * other five by position.
 */
const PULLED: Tuft = {
    shape: CAP,
    guides: [
        [-58, -62, -66, -128, 0, -158, 66, -110],
        [-48, -74, -36, -132, 30, -142, 80, -84],
        [-24, -82, -4, -118, 46, -120, 84, -58],
        [10, -78, 30, -98, 60, -88, 82, -30],
        [36, -60, 48, -68, 66, -52, 76, -10],
        [48, -38, 54, -36, 64, -22, 68, 8],
    ],
    count: 46,
    width: 8,
    jitter: 7,
    soft: true,
};

/** Links that fall from the ear to the chest, each over the last one from the other side; smaller ones on the far side. */
const plait = (x: number, y: number, bend: number, size: number): Tuft[] => {
    // The centre line sways along part of a sine wave instead of hanging straight. With x 76 and
    // bend 22 it starts at 76, is near 98 at links 4 and 5, and comes back to about 91 at link 7.
    // The bend is not multiplied by size.
    const middle = (i: number): number => x + bend * Math.sin((i / 7) * 2.4);
    // Links start 21 units apart but reach from about -16 to 32 around their own origin, so each
    // overlaps the next. That overlap is what makes separate tufts read as one plait.
    const links = Array.from({ length: 8 }, (_, i): Tuft => {
        // Mirrors every horizontal offset of odd links, which gives the crossing of the strands.
        const side = i % 2 ? -1 : 1;
        // Returns an x and y pair, so four spreads fill the eight numbers of a guide. Size scales
        // the offsets and the step downwards: link 7 sits at 30 + 147 = 177 for size 1 from y 30,
        // and at 62 + 117.6 = 179.6 for size 0.8 from y 62, so both braids end at nearly the same
        // height.
        const to = (dx: number, dy: number): [number, number] => [
            middle(i) + dx * side * size,
            y + (i * 21 + dy) * size,
        ];
        // All links have the same count and number of guides, hence the same seed. The jitter
        // stays at 1 because a larger scatter would blur the edges between links.
        return {
            guides: [
                [...to(-6, -15), ...to(24, -16), ...to(28, 14), ...to(-4, 32)],
                [...to(-17, -3), ...to(0, -8), ...to(8, 10), ...to(-13, 26)],
            ],
            count: 11,
            width: 9.5 * size,
            jitter: 1,
        };
    });
    // Like `to`, but fixed to the last link and without the mirroring. 168 is 8 * 21, one step
    // past the origin of link 7, whose own locks reach down to about 179 and so cover the roots of
    // the brush.
    const end = (dx: number, dy: number): [number, number] => [middle(7) + dx * size, y + (168 + dy) * size];
    const brush: Tuft = {
        guides: [
            [...end(-8, 0), ...end(-14, 10), ...end(-12, 22), ...end(-7, 34)],
            [...end(8, 0), ...end(14, 10), ...end(12, 22), ...end(5, 36)],
        ],
        count: 7,
        width: 7 * size,
    };
    // The brush comes first so that the links are painted over its roots.
    return [brush, ...links];
};

/**
 * The Record type demands an entry for every HairCut, so a new cut fails to compile until it is
 * added here. `behind` may be left out, `front` may not, though it may be empty as for `bald`.
 */
const CUTS: Record<HairCut, { behind?: Tuft[]; front: Tuft[] }> = {
    bald: { front: [] },
    crop: {
        front: [
            { shape: 'M46 -60C56 -66 66 -60 70 -46C74 -30 72 -14 68 -6C62 -10 60 -20 52 -24C54 -38 52 -50 46 -60z' },
        ],
    },
    short: {
        front: [
            {
                shape: 'M-58 -76C-62 -116 -30 -142 14 -140C66 -140 90 -100 82 -36C82 -12 74 6 66 -6C60 -18 60 -38 54 -54C40 -84 -20 -104 -58 -76z',
                guides: [
                    [-26, -138, -56, -134, -70, -100, -59, -62],
                    [0, -140, -20, -134, -30, -104, -24, -76],
                    [30, -138, 24, -124, 16, -96, 14, -70],
                    [58, -120, 58, -102, 52, -76, 46, -50],
                    [80, -70, 78, -50, 72, -30, 66, 2],
                ],
                count: 54,
                width: 7,
                jitter: 9,
            },
        ],
    },
    combed: {
        front: [
            { ...PULLED, guides: [[-58, -62, -74, -134, 0, -170, 74, -116], ...PULLED.guides!.slice(1)], width: 8.5 },
        ],
    },
    swept: {
        front: [
            {
                shape: 'M-58 -70C-84 -120 -40 -178 18 -176C70 -172 98 -110 86 -36C82 -12 74 6 66 -6C60 -18 60 -38 54 -54C40 -88 -20 -104 -58 -70z',
                guides: [
                    [-60, -54, -100, -150, -10, -206, 84, -150],
                    [-56, -62, -70, -140, 10, -176, 98, -118],
                    [-40, -74, -30, -134, 40, -150, 102, -84],
                    [-10, -80, 10, -114, 60, -110, 94, -46],
                    [24, -68, 40, -84, 66, -66, 84, -16],
                    [46, -40, 54, -40, 68, -24, 70, 8],
                ],
                count: 42,
                width: 12,
                jitter: 10,
                soft: true,
            },
        ],
    },
    shaggy: {
        behind: [{ shape: 'M40 -130C96 -120 112 -60 104 30C92 44 70 44 58 36L50 -60z' }],
        front: [
            {
                shape: 'M-62 -60C-70 -120 -30 -148 14 -146C66 -144 94 -100 88 -30C86 -4 76 10 66 -6C60 -18 60 -38 48 -50C20 -66 -30 -72 -62 -60z',
                guides: [
                    [-10, -140, -70, -140, -96, -90, -84, -40],
                    [0, -144, -50, -130, -66, -80, -50, -46],
                    [14, -146, -10, -130, -24, -80, -16, -50],
                    [30, -144, 40, -120, 26, -80, 30, -44],
                    [50, -136, 84, -110, 66, -50, 66, 0],
                    [60, -130, 110, -110, 96, -30, 104, 26],
                ],
                count: 44,
                width: 13,
                jitter: 18,
            },
        ],
    },
    mohawk: {
        front: [
            { shape: 'M46 -60C56 -66 66 -60 70 -46C74 -30 72 -14 68 -6C62 -10 60 -20 52 -24C54 -38 52 -50 46 -60z' },
            {
                shape: 'M-46 -82C-64 -140 -40 -190 10 -196C60 -200 96 -170 96 -130C90 -112 84 -104 72 -100C40 -124 -10 -118 -46 -82z',
                guides: [
                    [-44, -84, -80, -140, -70, -190, -30, -216],
                    [-20, -104, -40, -170, -20, -210, 20, -226],
                    [10, -116, 10, -170, 30, -206, 66, -214],
                    [40, -116, 56, -150, 80, -176, 108, -176],
                    [70, -104, 90, -124, 108, -130, 128, -120],
                ],
                count: 46,
                width: 11,
                jitter: 12,
            },
        ],
    },
    tied: {
        behind: [
            {
                shape: 'M52 -100C66 -136 104 -138 114 -104C122 -70 124 -20 132 20C116 12 104 -30 92 -70z',
                guides: [
                    [60, -110, 110, -150, 120, -60, 140, 34],
                    [60, -90, 96, -110, 100, -40, 108, 20],
                ],
                count: 12,
                width: 10,
            },
        ],
        front: [
            PULLED,
            {
                guides: [
                    [-20, -124, -70, -124, -82, -60, -68, 8],
                    [-16, -122, -52, -114, -64, -66, -54, -16],
                    [-6, -120, -30, -112, -44, -74, -38, -36],
                ],
                count: 9,
                width: 6,
            },
        ],
    },
    ponytail: {
        behind: [
            {
                shape: 'M52 -100C70 -136 112 -126 116 -80C124 -20 128 60 132 110C116 100 104 40 92 -60z',
                guides: [
                    [60, -104, 122, -150, 116, 0, 140, 128],
                    [60, -90, 104, -120, 92, 20, 118, 116],
                    [60, -80, 90, -96, 84, 10, 104, 84],
                ],
                count: 18,
                width: 9,
            },
        ],
        front: [PULLED],
    },
    bun: {
        behind: [
            {
                shape: 'M40 -120C36 -164 92 -174 106 -140C114 -112 90 -92 64 -98z',
                guides: [
                    [44, -116, 40, -170, 96, -170, 106, -128],
                    [50, -110, 56, -148, 90, -146, 98, -116],
                    [60, -104, 70, -124, 84, -124, 90, -108],
                ],
                count: 14,
                width: 8,
            },
        ],
        front: [PULLED],
    },
    braids: { behind: plait(-64, 62, -14, 0.8), front: [{ ...PULLED, count: 44 }, ...plait(76, 30, 22, 1)] },
    bob: {
        behind: [
            {
                shape: 'M2 -140C-56 -138 -74 -90 -70 -20C-74 40 -66 84 -52 104H92C106 60 106 -20 92 -64C80 -124 46 -142 2 -140z',
            },
        ],
        front: [
            {
                shape: 'M2 -144C-50 -142 -70 -90 -64 -22C-40 -30 -10 -32 24 -26C34 -20 40 10 42 44C46 70 56 96 78 102C108 70 108 -20 96 -64C84 -124 46 -146 2 -144z',
            },
            {
                guides: [
                    [10, -138, 100, -136, 116, 0, 78, 106],
                    [10, -136, 80, -120, 92, 10, 62, 100],
                    [10, -134, 56, -110, 68, -20, 44, 62],
                ],
                count: 18,
                width: 12,
            },
            {
                guides: [
                    [4, -138, -62, -132, -74, -70, -64, -12],
                    [6, -138, -30, -120, -48, -70, -44, -20],
                    [8, -138, 0, -116, -14, -70, -14, -20],
                    [10, -138, 28, -116, 20, -70, 16, -18],
                    [12, -138, 50, -112, 46, -70, 40, -6],
                ],
                count: 24,
                width: 11,
            },
        ],
    },
    parted: {
        behind: [
            {
                shape: 'M-10 -134C-60 -130 -74 -80 -70 -10C-72 30 -66 60 -54 78H80C98 40 100 -30 88 -70C76 -124 40 -140 -10 -134z',
            },
        ],
        front: [
            {
                shape: 'M-24 -134C-56 -126 -72 -84 -70 -20C-70 20 -66 50 -58 66C-52 30 -56 -30 -50 -60C-44 -84 -34 -96 -26 -104z',
                guides: [
                    [-24, -134, -70, -128, -80, -50, -66, 66],
                    [-24, -130, -54, -118, -66, -50, -58, 40],
                ],
                count: 8,
                width: 9,
                jitter: 3,
            },
            {
                shape: 'M-28 -134C40 -160 104 -110 100 -30C100 20 92 60 78 80C60 70 54 30 50 0C40 -40 10 -80 -28 -110z',
                guides: [
                    [-24, -134, 80, -170, 130, -20, 78, 84],
                    [-24, -130, 70, -146, 100, 0, 68, 80],
                    [-26, -124, 40, -110, 60, -40, 58, 50],
                    [-28, -114, 20, -92, 44, -50, 50, 0],
                ],
                count: 34,
                width: 11,
                jitter: 4,
            },
        ],
    },
    long: {
        behind: [
            {
                shape: 'M0 -138C-60 -134 -84 -80 -84 0C-90 80 -104 130 -112 180C-80 190 -60 180 -50 160H90C110 184 130 194 148 190C120 100 112 0 96 -60C84 -120 50 -142 0 -138z',
                guides: [
                    [-14, -132, -100, -120, -80, 30, -112, 184],
                    [-12, -128, -74, -100, -60, 60, -74, 180],
                ],
                count: 14,
                width: 13,
            },
            {
                guides: [
                    [10, -130, 120, -130, 108, 50, 150, 196],
                    [10, -128, 96, -110, 84, 60, 112, 204],
                ],
                count: 14,
                width: 13,
            },
        ],
        front: [
            {
                shape: 'M-10 -126C-50 -124 -68 -86 -64 -30C-54 -60 -36 -74 -12 -84C24 -78 48 -46 54 10C66 50 50 100 82 156C126 150 90 90 100 30C108 -20 92 -80 74 -110C46 -146 14 -146 -10 -126z',
            },
            {
                guides: [
                    [-4, -132, -60, -146, -92, -60, -78, 40],
                    [-6, -126, -52, -124, -72, -80, -66, 0],
                    [-8, -122, -40, -110, -54, -86, -60, -50],
                ],
                count: 14,
                width: 9,
            },
            {
                guides: [
                    [2, -134, 140, -150, 44, 70, 150, 176],
                    [0, -130, 118, -134, 40, 70, 118, 190],
                    [-4, -126, 84, -110, 30, 60, 82, 164],
                    [-8, -122, 40, -100, 44, 0, 60, 70],
                    [-10, -118, 16, -92, 40, -60, 46, -8],
                ],
                count: 34,
                width: 12,
            },
        ],
    },
};

/**
 * A cut with nothing behind gives an empty string. The colour is darkened before the tuft is
 * grown, so shape and locks both fall back in shade together.
 */
export const hairBehind = (cut: HairCut, color: string): string =>
    (CUTS[cut].behind ?? []).map((tuft) => grown(tuft, lit(color, -0.12))).join('');
/**
 * Kept apart from the hair behind so that a caller can paint other things between the two layers.
 */
export const hairBefore = (cut: HairCut, color: string): string =>
    CUTS[cut].front.map((tuft) => grown(tuft, color)).join('');

/** Hair, fur or feathers: a dark shape, and over it locks that lie evenly between the guides, from the first to the last. */
export function grown({ shape, guides = [], count = 0, width = 10, jitter = 5, soft }: Tuft, color: string): string {
    // Ten numbers are drawn per lock, in a fixed order: eight shifts, then width, then shade. An
    // extra draw anywhere changes every lock after it.
    const chance = random(count * 31 + guides.length);
    // The gradient runs between fixed points, whatever the size of the shape, so the shapes of one
    // head are shaded from the same direction. Its dark end shows as shadow in the gaps between
    // locks.
    const under = shape
        ? path(shape, { fill: between([-60, -130], [90, 60], lit(color, -0.1), lit(color, -0.35), lit(color, -0.62)) })
        : '';
    // Without guides the count is ignored, since there would be no curve to look up below.
    const locks = Array.from({ length: guides.length ? count : 0 }, (_, i) => {
        // Position along the guides, where whole numbers fall on a guide. With 46 locks and 6
        // guides, lock 9 gives 9 / 45 * 5 = 1 and lock 45 gives exactly 5, the last index.
        // Math.max keeps a single lock from dividing 0 by 0; it lands on the first guide.
        const at = (i / Math.max(1, count - 1)) * (guides.length - 1);
        // On a whole number both are the same guide, so the index never runs past the end.
        const [from, to] = [guides[Math.floor(at)]!, guides[Math.ceil(at)]!];
        // One share for each coordinate, in x and y pairs from root to tip. Roots stay close to
        // the hairline while the ends stray further.
        const away = [1 / 3, 1 / 3, 0.5, 0.5, 0.65, 0.65, 0.8, 0.8].map((share) => (chance() * 2 - 1) * jitter * share);
        // Blends coordinate by coordinate. In PULLED, lock 12 is at 1.33, so its root x is a third
        // of the way from -48 to -24, which is -40, before the shift.
        const guide = from.map((value, n) => value + (to[n]! - value) * (at % 1) + away[n]!);
        // Extra light for locks whose first handle lies to the left: 0.2 at x -70, 0.1 at -10,
        // none from 50 onwards. There is no upper limit, so x -130 gives 0.3.
        const near = 0.2 * Math.max(0, 1 - (guide[2]! + 70) / 120);
        // The cast is needed because `map` returns a plain number array; it still holds eight
        // numbers, as `from` does.
        return lock(
            guide as unknown as Guide,
            width * (0.65 + chance() * 0.6),
            lit(color, near + (chance() - 0.5) * 0.24),
            soft,
        );
    });
    return under + locks.join('');
}

/** Full in the middle, pointed at the tip, with a band of light. */
function lock([x0, y0, x1, y1, x2, y2, x3, y3]: Guide, width: number, color: string, soft?: boolean): string {
    // Half the lock's breadth, as an offset at right angles to the given direction. For a
    // direction straight down, width 10 and share 1.25 it is 6.25 to the left.
    const across = (dx: number, dy: number, share: number): Point => {
        // Two points in the same place have length 0; dividing by 1 instead gives a zero offset
        // rather than NaN in the path.
        const length = Math.hypot(dx, dy) || 1;
        return [(-dy / length) * width * share * 0.5, (dx / length) * width * share * 0.5];
    };
    // Each direction is taken across the neighbours of its point, so the breadth follows the bend
    // of the curve. The second share is the largest, which puts the belly of the lock nearer the
    // root than the tip.
    const [root, full, thin] = [
        across(x1 - x0, y1 - y0, 0.55),
        across(x2 - x0, y2 - y0, 1.25),
        across(x3 - x1, y3 - y1, 0.9),
    ];
    const point = (x: number, y: number, [dx, dy]: Point, side: number): string =>
        `${num(x + dx * side)} ${num(y + dy * side)}`;
    // Runs out along one side to the tip and back along the other, so the handles come in reverse
    // order on the way back. The tip gets no offset, which is what makes it a point; `z` closes
    // the blunt root.
    const d = `M${point(x0, y0, root, 1)}C${point(x1, y1, full, 1)} ${point(x2, y2, thin, 1)} ${num(x3)} ${num(y3)}C${point(x2, y2, thin, -1)} ${point(x1, y1, full, -1)} ${point(x0, y0, root, -1)}z`;
    // The gradient follows the straight line from root to tip, not the curve. The light band at
    // 0.42 is mixed with a warm tone and has the plain colour on both sides, so it stays narrow; a
    // soft root starts fully faded out.
    return path(d, {
        fill: between(
            [x0, y0],
            [x3, y3],
            [0, soft ? faint(lit(color, -0.3), 0) : lit(color, -0.3)],
            [0.26, color],
            [0.42, mix(lit(color, 0.18), '#ffd7a0', 0.28)],
            [0.6, color],
            [1, lit(color, -0.42)],
        ),
    });
}
