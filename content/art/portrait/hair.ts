import { faint, lit } from '../color';
import { random } from '../random';
import { around, between, clip, down, num, path, type Point } from '../svg';
import type { HairCut, PersonLook } from './look';

interface Cut {
    /** Behind the head and shoulders. */
    back?: string;
    /** Over the forehead and around the face. */
    front?: string;
    /** Single locks: root, bend and tip, and their width. */
    locks?: readonly Lock[];
}

type Lock = readonly [x0: number, y0: number, x1: number, y1: number, x2: number, y2: number, width: number];

const SIDES = 'M-70 10C-78 -20 -84 -60 -70 -96C-56 -134 -24 -148 4 -148C40 -148 68 -128 76 -92C84 -60 78 -22 70 10';

const CUTS: Record<HairCut, Cut> = {
    bald: {},
    crop: {
        front: `${SIDES}C68 -10 64 -24 62 -40C58 -54 52 -66 40 -74C20 -68 -14 -66 -36 -76C-52 -68 -60 -52 -62 -38C-64 -22 -66 -8 -70 10z`,
        locks: [
            [-50, -90, -44, -84, -34, -66, 14],
            [-30, -100, -24, -86, -12, -62, 16],
            [-6, -104, 0, -86, 10, -62, 16],
            [18, -100, 24, -86, 32, -64, 15],
            [40, -92, 46, -78, 50, -56, 13],
        ],
    },
    swept: {
        front: 'M-70 8C-76 -16 -82 -54 -72 -90C-64 -126 -30 -158 20 -158C60 -158 92 -132 88 -92C88 -58 78 -22 70 8C68 -12 64 -28 60 -46C52 -70 34 -82 6 -82C-20 -82 -40 -74 -52 -56C-62 -40 -66 -16 -70 8z',
        locks: [
            [-56, -84, -20, -140, 46, -140, 26],
            [-46, -78, -6, -124, 62, -118, 26],
            [-30, -78, 12, -108, 72, -92, 24],
            [-6, -80, 34, -94, 74, -66, 20],
            [-64, -60, -74, -100, -40, -134, 18],
        ],
    },
    messy: {
        front: `${SIDES}C68 -12 66 -30 60 -48L46 -62L38 -46L22 -66L8 -42L-8 -68L-24 -40L-36 -66L-52 -38L-60 -54C-64 -28 -66 -8 -70 10z`,
        locks: [
            [-30, -136, -66, -120, -92, -84, 22],
            [-10, -146, -50, -160, -84, -132, 18],
            [10, -146, 30, -172, 66, -160, 20],
            [40, -136, 78, -140, 98, -108, 20],
            [60, -110, 88, -92, 92, -56, 18],
            [-40, -108, -46, -78, -28, -36, 22],
            [-12, -116, -10, -80, 8, -38, 24],
            [16, -116, 28, -84, 36, -42, 22],
            [44, -104, 56, -78, 58, -34, 18],
            [-62, -96, -74, -60, -70, -18, 16],
        ],
    },
    mohawk: {
        front: 'M-30 -66C-36 -110 -28 -178 4 -196C40 -180 40 -110 32 -66C14 -74 -12 -74 -30 -66z',
        locks: [
            [-20, -74, -26, -140, -14, -206, 20],
            [-4, -74, -6, -150, 6, -218, 22],
            [12, -74, 18, -140, 28, -202, 20],
            [24, -72, 36, -120, 44, -170, 14],
            [-26, -74, -38, -116, -36, -164, 14],
        ],
    },
    tied: {
        back: 'M44 -112C86 -128 104 -98 92 -70C84 -40 96 -8 84 30C74 10 64 -20 62 -60z',
        front: 'M-68 4C-80 -40 -76 -92 -50 -122C-24 -146 28 -146 52 -122C78 -94 80 -42 68 4C66 -18 62 -38 52 -56C34 -82 -34 -82 -52 -56C-62 -38 -66 -18 -68 4z',
        locks: [
            [-54, -58, -40, -104, 20, -132, 20],
            [-34, -76, -14, -112, 40, -126, 20],
            [-8, -80, 20, -104, 58, -108, 18],
            [20, -78, 44, -92, 66, -84, 16],
            [-58, -40, -70, -20, -62, 34, 9],
        ],
    },
    short: {
        back: 'M-74 -60C-86 -10 -82 40 -60 62L60 62C82 40 88 -10 76 -60z',
        front: 'M-72 34C-90 -10 -90 -84 -58 -122C-28 -152 34 -154 62 -120C90 -84 88 -12 72 34C72 8 68 -14 62 -34C58 -52 50 -64 40 -70C10 -48 -30 -42 -60 -38C-66 -14 -66 10 -72 34z',
        locks: [
            [24, -124, -26, -110, -66, -30, 34],
            [30, -112, -6, -86, -44, -36, 28],
            [36, -104, 14, -72, -18, -46, 24],
            [44, -106, 66, -70, 64, -18, 22],
            [-40, -118, -84, -70, -80, 14, 22],
            [60, -100, 86, -50, 78, 26, 18],
        ],
    },
    bob: {
        back: 'M-80 -50C-98 10 -96 70 -80 96L80 96C96 70 98 10 80 -50z',
        front: 'M-80 84C-100 20 -98 -80 -62 -120C-30 -154 34 -154 64 -120C98 -80 100 20 80 84C68 64 64 30 64 -6C62 -28 58 -42 52 -50C24 -46 -24 -46 -52 -50C-58 -42 -62 -28 -64 -6C-64 30 -68 64 -80 84z',
        locks: [
            [-44, -110, -54, -80, -46, -38, 22],
            [-22, -116, -26, -78, -18, -34, 26],
            [4, -118, 4, -80, 10, -34, 26],
            [28, -114, 34, -80, 36, -36, 24],
            [-70, -90, -98, -10, -78, 90, 28],
            [72, -90, 100, -10, 80, 90, 26],
            [50, -104, 66, -70, 62, -20, 18],
        ],
    },
    long: {
        back: 'M-78 -60C-104 20 -118 120 -104 220C-70 240 -40 210 -30 180L40 180C56 214 84 236 110 214C118 120 104 20 80 -60z',
        front: 'M-74 60C-98 0 -96 -84 -60 -122C-28 -154 36 -154 64 -120C96 -84 98 0 76 64C72 30 70 0 62 -26C52 -52 32 -72 8 -84C-16 -64 -44 -48 -60 -22C-68 0 -70 30 -74 60z',
        locks: [
            [8, -134, -50, -104, -64, 0, 30],
            [2, -122, -36, -84, -58, -24, 22],
            [16, -132, 58, -100, 66, 4, 28],
            [-60, -90, -110, 40, -92, 190, 34],
            [66, -90, 112, 40, 96, 190, 32],
            [-64, -20, -92, 90, -66, 214, 24],
            [66, -20, 92, 90, 74, 206, 24],
        ],
    },
    ponytail: {
        back: 'M30 -132C96 -160 132 -110 122 -40C114 20 130 70 104 132C92 90 84 40 80 0C78 -40 66 -80 40 -100z',
        front: 'M-66 20C-88 -24 -88 -88 -56 -122C-26 -150 32 -152 58 -122C86 -90 84 -24 66 20C68 -6 64 -30 54 -48C30 -70 4 -76 -18 -76C-40 -66 -54 -52 -58 -36C-64 -16 -64 0 -66 20z',
        locks: [
            [-10, -80, 0, -124, 54, -130, 24],
            [-28, -74, -40, -116, 10, -142, 24],
            [10, -80, 34, -100, 66, -96, 20],
            [-20, -82, -58, -64, -70, 34, 16],
            [6, -84, 56, -66, 70, 22, 14],
            [70, -130, 130, -80, 112, 60, 30],
            [84, -120, 112, -20, 104, 130, 20],
        ],
    },
    braids: {
        back: 'M-74 -50C-86 0 -84 30 -70 52L70 52C84 30 86 0 76 -50z',
        front: 'M-68 24C-90 -20 -90 -86 -56 -120C-26 -150 32 -150 58 -120C90 -86 90 -20 68 24C68 -4 64 -28 56 -46C40 -66 18 -76 0 -84C-18 -76 -40 -66 -56 -46C-64 -28 -68 -4 -68 24z',
        locks: [
            [0, -130, -44, -100, -62, -20, 24],
            [0, -130, 46, -100, 62, -20, 24],
        ],
    },
};

export function hairBehind(look: PersonLook): string {
    const { back } = CUTS[look.hairCut];
    const braid = (side: number): string =>
        Array.from({ length: 8 }, (_, i) =>
            path(
                `M${side * (70 + i * 2.4)} ${36 + i * 22}q${side * 20} 4 ${side * 4} 28q${-side * 24} -6 ${-side * 4} -28z`,
                { fill: around(0.4, 0.3, 0.7, lit(look.hair, 0.3), look.hair, lit(look.hair, -0.5)) },
            ),
        ).join('');
    return (
        (back
            ? path(back, { fill: down(lit(look.hair, -0.2), lit(look.hair, -0.55)) }) +
              clip(back, strands(lit(look.hair, 0.05), 5, 0.5))
            : '') + (look.hairCut === 'braids' ? braid(-1) + braid(1) : '')
    );
}

export function hairBefore(look: PersonLook): string {
    const { front, locks = [] } = CUTS[look.hairCut];
    if (!front) return '';
    const { hair } = look;
    const tones = [0.02, 0.12, -0.1, 0.2, -0.04];
    return [
        path(front, { fill: '#1a0f0a', opacity: 0.3, more: 'transform="translate(2 7)"' }),
        path(front, { fill: around(0.34, 0.2, 0.85, lit(hair, 0.26), hair, lit(hair, -0.5)) }),
        clip(front, strands(lit(hair, 0.3), 2, 0.32)),
        ...locks.map((lock, i) => lockOf(lock, hair, tones[i % tones.length]!)),
    ].join('');
}

/** A lock of hair that runs out into a point. */
function lockOf([x0, y0, x1, y1, x2, y2, width]: Lock, color: string, tone: number): string {
    const [dx, dy] = [x2 - x0, y2 - y0];
    const length = Math.hypot(dx, dy);
    const [nx, ny] = [(-dy / length) * width * 0.5, (dx / length) * width * 0.5];
    const d = `M${num(x0 + nx)} ${num(y0 + ny)}Q${num(x1 + nx)} ${num(y1 + ny)} ${x2} ${y2}Q${num(x1 - nx)} ${num(y1 - ny)} ${num(x0 - nx)} ${num(y0 - ny)}Q${num(x0 - dx * 0.12)} ${num(y0 - dy * 0.12)} ${num(x0 + nx)} ${num(y0 + ny)}z`;
    const light = `M${num(x0 + nx * 0.3)} ${num(y0 + ny * 0.3)}Q${num(x1 + nx * 0.4)} ${num(y1 + ny * 0.4)} ${x2} ${y2}`;
    const root: Point = [x0 - dx * 0.06, y0 - dy * 0.06];
    const fill = between(
        root,
        [x2, y2],
        [0, faint(color, 0)],
        [0.3, lit(color, tone + 0.1)],
        [1, lit(color, tone - 0.2)],
    );
    const shine = between(
        root,
        [x2, y2],
        [0.1, faint(color, 0)],
        [0.5, faint(lit(color, tone + 0.4), 0.6)],
        [1, faint(color, 0)],
    );
    return path(d, { fill }) + path(light, { stroke: shine, width: 1.8 });
}

/** Fine lines that fall from the crown. */
function strands(color: string, seed: number, opacity: number): string {
    const chance = random(seed);
    const lines = Array.from({ length: 34 }, () => {
        const x = -110 + chance() * 220;
        return `M${num(x * 0.22)} -150Q${num(x * 0.95)} -110 ${num(x)} ${num(chance() * 200)}`;
    });
    return path(lines.join(''), { stroke: color, width: 1.3, opacity });
}
