/*
 * Draws clothes, armour and ornaments as pieces of SVG text that share one coordinate system, so
 * they fit together without further placing. The order in which a caller joins them decides what
 * covers what. Most pieces fill their outlines with the gradient from cloth or steel, add creases
 * or trim, and pass the result through volume; seams, cords and badges often stay outside it.
 * Other shades are mostly derived from the colours passed in. Several pieces without parameters
 * are built once, when the module loads.
 */
import { lit, mix } from '../color';
import { iconPath } from '../icon';
import { between, blur, clip, down, ellipse, group, num, path, polygon, rect, type Point } from '../svg';
import { cloth, crease } from './cloth';
import { grown, type Guide } from './hair';
import { volume } from './light';
import type { PersonLook } from './look';
import { skinOf } from './skin';

/* What people wear, each piece in its place under a head whose eyes lie at 0, 0. */

export const GOLD = '#e8b84a';
/**
 * The last curve is the neckline, from 72, 106 back to -46, 112. It sags to about y = 154 halfway.
 * The neck reaches down to about 178, so the two overlap and no gap opens when the body is painted
 * over it.
 */
const BODY =
    'M-46 112C-60 128 -92 136 -122 150C-154 168 -166 226 -172 380H232C232 280 224 206 192 174C162 148 104 134 72 106C62 166 -18 172 -46 112z';

/**
 * A gradient of skin tones with two blurred shadows on top, one below the chin and one along the
 * side of the throat. The clip uses the same outline as the fill; without it the blur would spill
 * beyond the neck.
 */
export function neck(look: PersonLook): string {
    const skin = skinOf(look);
    const shape = 'M-34 60C-32 100 -44 126 -58 136C-30 190 60 190 84 146C64 132 55 106 54 70C54 50 48 20 36 10z';
    return (
        path(shape, { fill: between([-50, 100], [70, 130], skin.light, skin.own, skin.red, skin.shade) }) +
        clip(
            shape,
            blur(
                3,
                path('M-70 20H80V118C50 112 20 122 -10 108C-24 100 -40 92 -70 90z', { fill: skin.deep, opacity: 0.75 }),
            ),
            blur(
                2,
                path('M44 100C30 124 10 140 -6 150L-2 152C18 144 38 128 52 108z', { fill: skin.shade, opacity: 0.6 }),
            ),
        )
    );
}

/** The body and the sleeve that the lamp doesn't reach. */
export const body = (color: string): string =>
    volume(
        16,
        path(BODY, { fill: cloth(color) }) +
            crease([-92, 148], [-66, 210], [-86, 290], 22, color) +
            crease([-34, 160], [-20, 240], [-40, 330], 18, color) +
            crease([-150, 250], [-110, 282], [-44, 274], 16, color) +
            crease([70, 160], [100, 240], [62, 330], 24, color) +
            crease([132, 168], [110, 200], [50, 222], 16, color),
    ) +
    volume(
        12,
        path('M146 150C196 164 228 210 240 380H138C140 290 124 204 146 150z', { fill: cloth(lit(color, -0.06)) }) +
            crease([160, 176], [196, 224], [184, 300], 18, color) +
            crease([146, 242], [180, 262], [222, 254], 14, color),
    );

/** What shows under an open jacket. */
export const shirt = (color: string): string =>
    volume(
        8,
        path('M-52 116C-34 172 56 168 74 116L62 390H8L-44 190z', { fill: cloth(color) }) +
            crease([10, 176], [24, 240], [14, 330], 14, color) +
            path('M-46 122C-28 174 52 170 70 120', { stroke: lit(color, 0.12), width: 11 }),
    );

/** A folded collar, its edges in another colour. */
export function collar(color: string, trim?: string): string {
    // Without a trim this gives an empty string, so the collar can join the edges unconditionally.
    // The trim lines run a little inside the outlines of the two halves and stay outside volume.
    const edge = (d: string): string =>
        trim ? path(d, { stroke: trim, width: 3.6, more: 'stroke-linejoin="round"' }) : '';
    return (
        volume(
            9,
            path('M-38 88C-72 100 -96 122 -100 146L-62 230L-26 192C-42 160 -44 120 -38 88z', {
                fill: cloth(lit(color, 0.06)),
            }),
        ) +
        edge('M-90 152L-61 216L-36 188') +
        volume(
            10,
            path('M56 76C94 92 122 116 132 146L88 240L20 198C50 170 56 130 56 76z', { fill: cloth(lit(color, 0.08)) }),
        ) +
        edge('M118 152L85 224L32 194')
    );
}

/** Two tall wings with a lining. */
export const highCollar = (color: string, trim: string, lining: string, emblem: string): string =>
    volume(10, path('M-34 78C-70 100 -104 150 -110 190L-50 308L-44 180z', { fill: cloth(color) })) +
    path('M-42 96C-74 120 -98 160 -100 190L-52 290', { stroke: trim, width: 4.4 }) +
    path('M-40 78L-52 300', { stroke: lining, width: 8 }) +
    badge(emblem, -76, 190, 42, trim) +
    volume(12, path('M72 40C122 66 168 138 176 190L84 340L60 230C84 160 78 100 72 40z', { fill: cloth(color) })) +
    path('M90 62C130 94 158 150 162 190L92 314', { stroke: trim, width: 4.4 }) +
    path('M74 40C80 100 86 160 60 228L82 338', { stroke: lining, width: 8 }) +
    badge(emblem, 116, 194, 50, trim);

/** Wound around the neck, one end over the chest. */
export const scarf = (color: string): string =>
    volume(
        10,
        path('M-20 150L34 158C28 230 18 290 10 350L-46 340C-34 280 -24 210 -20 150z', { fill: cloth(color) }) +
            crease([-2, 170], [-12, 250], [-26, 330], 14, color),
    ) +
    volume(
        11,
        path('M-50 76C-84 94 -92 126 -70 148C-36 182 70 182 106 142C124 114 104 78 68 66C50 118 -20 120 -50 76z', {
            fill: cloth(lit(color, 0.06)),
        }) +
            [
                'M-70 112C-30 148 50 150 104 108C60 140 -24 138 -70 112z',
                'M-66 136C-24 168 60 164 102 132C56 156 -20 156 -66 136z',
                'M-54 96C-20 124 40 124 84 90C44 114 -16 114 -54 96z',
            ]
                .map((d) => path(d, { fill: mix(color, '#100a24', 0.6), opacity: 0.65 }))
                .join(''),
    );

/** A great collar of fur: four rings of locks around the neck. */
export function fur(color: string, y = 120): string {
    // One ring of locks on an ellipse. Width and height are its half axes, length is how far the
    // locks reach outwards, and tone lightens or darkens the fur for this ring alone.
    const ring = (
        width: number,
        height: number,
        length: number,
        count: number,
        lockWidth: number,
        tone: number,
    ): string => {
        const guides = Array.from({ length: 13 }, (_, i): Guide => {
            // Runs from 1.22 to -0.22 times pi. As y points down, the ring starts at the upper
            // left, passes the lowest point at i = 6, where the angle is half of pi, and ends at
            // the upper right. About 100 degrees stay open at the top.
            const angle = Math.PI * (1.22 - (i / 12) * 1.44);
            const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
            // A point that lies far outside the ellipse around 14, y. Vertical reach is cut to
            // 0.7, and drop pulls the point down. In the outermost ring with y = 120, the lock at
            // i = 6 has its root at 14, 166 and its tip at 166 + 36.4 + 22 = 224.4.
            const at = (far: number, drop: number): [number, number] => [
                14 + dx * (width + far),
                y + dy * (height + far * 0.7) + drop,
            ];
            // Four points from root to tip, flattened into the eight numbers of a Guide. The drop
            // grows from 0 to 22, so the locks leave the ring straight and sag at their ends.
            return [...at(0, 0), ...at(length * 0.35, 0), ...at(length * 0.7, 7), ...at(length, 22)];
        });
        return grown({ guides, count, width: lockWidth, jitter: 14 }, lit(color, tone));
    };
    // The dark shape below fills the gaps between the locks. The rings go from the outermost
    // inwards, as tiles do on a roof: the second reaches 86 + 50 = 136 and so covers the roots of
    // the first at 112. In the opposite order the roots would show.
    return volume(
        8,
        path(
            `M-116 ${y + 14}A130 66 0 0 0 144 ${y + 14}C130 ${y - 20} 90 ${y - 34} 66 ${y - 30}C56 ${y + 26} -20 ${y + 28} -36 ${y - 28}C-70 ${y - 30} -106 ${y - 10} -116 ${y + 14}z`,
            { fill: cloth(lit(color, -0.5)) },
        ) +
            ring(112, 46, 52, 86, 11, -0.2) +
            ring(86, 34, 50, 74, 10.5, -0.1) +
            ring(62, 26, 44, 60, 10, 0) +
            ring(50, 20, 30, 50, 9, 0.08),
    );
}

/** A strap across the chest. */
export const strap = (color: string, from: Point = [-108, 150], to: Point = [104, 380], width = 36): string => {
    const [[x0, y0], [x1, y1]] = [from, to];
    // Moves the line sideways only, not at right angles to it. With the default width the seams
    // shift by 16.2 each way, which on this slope puts them about 12 from the middle, well within
    // the half width of 18. On a level strap both seams would fall on the middle line.
    const line = (dx: number): string => `M${x0 + dx} ${y0}L${x1 + dx} ${y1}`;
    return (
        volume(5, path(line(0), { stroke: cloth(color), width })) +
        path(`${line(-width * 0.45)}${line(width * 0.45)}`, {
            stroke: mix(color, '#ffd9a8', 0.5),
            width: 2,
            opacity: 0.7,
            more: 'stroke-dasharray="6 4"',
        })
    );
};

/**
 * Centred on x, y. The overalls set both at 232, where the straps, which end at 236, overlap the
 * bib, which starts at 226.
 */
const buckle = (x: number, y: number): string =>
    volume(3, rect(x - 15, y - 14, 30, 28, { fill: down('#fff0b8', GOLD, '#8a5a20'), round: 5 })) +
    rect(x - 6, y - 5, 12, 10, { fill: '#3a2618', round: 2 });

/** Bib and straps over whatever the body wears. */
export const overalls = (color: string): string =>
    volume(6, path('M-92 142L-58 130L-34 236H-78zM92 128L128 144L122 236H84z', { fill: cloth(color) })) +
    volume(
        9,
        path('M-92 226C-40 234 80 234 132 226L150 390H-120z', { fill: cloth(color) }) +
            path('M-88 236C-40 243 80 243 130 236', {
                stroke: mix(color, '#ffe0a8', 0.6),
                width: 2.4,
                more: 'stroke-dasharray="6 4"',
            }) +
            crease([-60, 250], [-50, 310], [-70, 380], 14, color) +
            crease([90, 250], [104, 310], [84, 380], 16, color),
    ) +
    buckle(-56, 232) +
    buckle(104, 232);

/** A vest that is open in front, with a band that shines in headlights. */
export const vest = (color: string, band: string): string =>
    volume(
        8,
        path(
            'M-112 146L-58 128C-46 200 -44 300 -46 390H-140C-134 290 -130 200 -112 146zM76 116L140 148C156 220 158 300 158 390H84C92 290 92 200 76 116z',
            { fill: cloth(color) },
        ),
    ) + path('M-134 262L-46 270V296L-136 288zM90 270L156 262L158 288L88 296z', { fill: band, opacity: 0.9 });

/** Bands that shine in headlights, around chest and sleeve. */
export const bands = (color: string, edge = color): string =>
    path(
        'M-165 268C-100 290 60 294 138 280V318C60 330 -100 326 -169 304zM143 232C170 246 206 244 227 232L232 270C206 282 170 282 141 270z',
        { fill: cloth(edge) },
    ) +
    path(
        'M-166 278C-100 300 60 304 138 290V307C60 319 -100 316 -168 294zM143 242C170 256 206 254 229 242L230 260C206 272 170 272 142 260z',
        { fill: cloth(color) },
    );

/**
 * The gradient has fixed ends in the portrait, not in the piece. All plates therefore share one
 * fall of light: what lies to the upper left is bright, and the far shoulder ends up darker with
 * the same colour.
 */
const steel = (color: string) =>
    between([-180, 130], [220, 300], lit(color, 0.62), color, lit(color, -0.3), lit(color, -0.6));

/** Plates on both shoulders, with what life has done to them. */
export const plates = (color: string, trim: string): string =>
    [
        'M-170 236C-182 186 -146 140 -86 134C-102 160 -118 196 -120 236C-134 250 -160 250 -170 236z',
        'M96 122C166 118 230 168 246 250C232 272 192 276 172 262C160 206 136 160 96 122z',
    ]
        .map((d) =>
            volume(
                9,
                path(d, { fill: steel(color) }) + path(d, { stroke: trim, width: 6, more: 'stroke-linejoin="round"' }),
            ),
        )
        .join('') + scratches(196, 196);

export const scratches = (x: number, y: number): string =>
    [0, 1, 2]
        .map((i) => {
            // Each stroke goes 20 right and 26 down. The middle one starts higher to break the
            // row: from 196, 196 the starts are 196, 196, then 206, 192, then 216, 208.
            const d = `M${x + i * 10} ${y + i * 6 - (i % 2) * 10}l20 26`;
            // The dark copy lies 2 lower and is painted first, so it shows as a shadow along the
            // bright line and the scratch looks cut into the metal.
            return (
                path(d, { stroke: '#1a1018', width: 3, opacity: 0.5, more: 'transform="translate(0 2)"' }) +
                path(d, { stroke: '#fff4e0', width: 2.4, opacity: 0.7 })
            );
        })
        .join('');

/** Gold on a uniform: epaulettes and a double cord. */
export const ranks = (color = GOLD): string =>
    volume(6, path('M-150 176C-140 146 -112 138 -84 138L-82 164C-106 166 -128 176 -140 196z', { fill: cloth(color) })) +
    volume(6, path('M112 130C160 126 204 150 226 190L200 210C180 180 146 164 112 162z', { fill: cloth(color) }));
/**
 * Both cords are parts of one path and so share one stroke. They start near the far shoulder and
 * hang across the chest, the second about 20 lower at its other end.
 */
export const cords = (color = GOLD): string =>
    path('M-20 230C30 240 90 214 116 140M-30 252C40 274 104 234 124 148', {
        stroke: color,
        width: 5.4,
        more: 'stroke-linecap="round"',
    });

/**
 * Takes any number of centres; with none it gives an empty string.
 */
export const buttons = (color: string, ...at: Point[]): string =>
    at
        .map(([x, y]) => volume(2, ellipse(x, y, 8.5, 9, { fill: down(lit(color, 0.5), color, lit(color, -0.3)) })))
        .join('');

/**
 * The transforms apply from right to left: the centre of the 512 wide icon moves to the origin,
 * then it is scaled, turned and put in place. So x, y is the centre and turn spins the icon on the
 * spot. With size 42, the corner at 512, 512 ends up 21 right of and 21 below x, y. Moving the
 * last translate forward would make the icon swing around its corner.
 */
export const badge = (icon: string, x: number, y: number, size: number, color: string, turn = 0): string =>
    group(
        `transform="translate(${num(x)} ${num(y)}) rotate(${turn}) scale(${num(size / 512)}) translate(-256 -256)"`,
        path(iconPath(icon), { fill: color }),
    );

/** A hole that was mended. */
export const patch = (x: number, y: number, color: string): string =>
    group(
        `transform="translate(${x} ${y}) rotate(-9)"`,
        rect(-20, -16, 40, 32, { fill: color, round: 2 }) +
            rect(-17, -13, 34, 26, { stroke: mix(color, '#fff0d8', 0.65), width: 2.4, more: 'stroke-dasharray="6 4"' }),
    );

/**
 * The upper edge sags to about y = 164, some 10 below the neckline of the body, so a strip of what
 * is worn beneath stays visible.
 */
export const apron = (color: string): string =>
    volume(
        10,
        path('M-72 130C-40 178 70 176 96 120L132 390H-112z', { fill: cloth(color) }) +
            crease([-40, 210], [-26, 290], [-44, 370], 16, color) +
            crease([80, 200], [96, 290], [74, 370], 18, color),
    );

/**
 * Knot and blade are one outline. It narrows to 16 at y = 184, which reads as the lower end of the
 * knot, then widens to 38 near 300 and closes in a point at 330.
 */
export const tie = (color: string): string =>
    volume(4, path('M2 158L26 158L34 176L24 184L38 300L20 330L0 298L8 184L-6 174z', { fill: cloth(color) }));
/**
 * Both wings are one path, pinched at x = 14 to a height of 8. The darker ellipse is 18 high and
 * hides the pinch, so it has to come second.
 */
export const bowTie = (color: string): string =>
    volume(
        4,
        path('M14 160L-18 142V184L14 168L48 184V142z', { fill: cloth(color) }) +
            ellipse(15, 163, 8, 9, { fill: cloth(lit(color, -0.2)) }),
    );

/** A chain that hangs in a bow between two points, and what hangs on it. */
export const chain = (color: string, [x0, y0]: Point, [x1, y1]: Point, drop: number): string => {
    // Drop moves the two control points, not the curve itself. Between ends of equal height the
    // chain sinks by three quarters of it: a drop of 40 hangs 30 deep. A pendant belongs at that
    // depth, halfway between the ends.
    const d = `M${x0} ${y0}C${x0 + (x1 - x0) * 0.2} ${y0 + drop} ${x0 + (x1 - x0) * 0.8} ${y1 + drop} ${x1} ${y1}`;
    // The wider dark stroke leaves a rim of 1.3 on each side of the links. Both strokes need the
    // same path and the same dashes, or rims and links would drift apart.
    return (
        path(d, { stroke: lit(color, -0.5), width: 7, more: 'stroke-dasharray="9 4"' }) +
        path(d, { stroke: color, width: 4.4, more: 'stroke-dasharray="9 4"' })
    );
};

/**
 * A gold setting with the gem on top, both around x, y. The gold shows 5 wide at the sides and 8
 * at the top and bottom. The ends of the gem's gradient are counted from x, y too, so its gleam
 * moves along with it.
 */
export const stone = (x: number, y: number, color: string): string =>
    volume(
        3,
        polygon(
            [
                [x, y - 20],
                [x + 13, y],
                [x, y + 21],
                [x - 13, y],
            ],
            { fill: GOLD },
        ),
    ) +
    polygon(
        [
            [x, y - 12],
            [x + 8, y],
            [x, y + 13],
            [x - 8, y],
        ],
        { fill: between([x - 6, y - 8], [x + 6, y + 10], '#ffffff', color, lit(color, -0.4)) },
    );

/** A coil over the far shoulder. */
export const hose = (color: string): string =>
    volume(
        6,
        [0, 1, 2]
            .map((i) =>
                path(`M${96 - i * 4} 130C${178 - i * 13} 170 ${180 - i * 13} 290 ${96 - i * 15} 390`, {
                    stroke: lit(color, 0.2 - i * 0.22),
                    width: 17,
                }),
            )
            .join(''),
    );

/**
 * The two ends part below y = 184 and have their tips at 62, 236 and -4, 244. The knot is painted
 * last, over the place where they meet, and is a little darker to stand out from the same cloth.
 */
export const neckerchief = (color: string): string =>
    volume(
        8,
        path(
            'M-46 112C-20 160 50 160 76 104L84 128C70 160 50 176 40 184L62 236L22 214L-4 244L-2 186C-30 172 -48 148 -54 128z',
            { fill: cloth(color) },
        ),
    ) + volume(3, ellipse(20, 184, 15, 13, { fill: cloth(lit(color, -0.15)) }));

/** A hood that lies on the back. */
export const hoodDown = (color: string): string =>
    volume(
        12,
        path(
            'M-58 108C-100 120 -116 150 -104 172C-60 216 90 216 136 164C144 136 116 106 78 92C60 150 -20 156 -58 108z',
            { fill: cloth(lit(color, 0.06)) },
        ) + crease([-92, 160], [10, 206], [120, 150], 10, color),
    ) + path('M-24 186L-30 280M62 186L72 284', { stroke: '#f0c85a', width: 6, more: 'stroke-linecap="round"' });

/** A veil that is thrown back over the shoulders. */
export const veilBehind = volume(
    12,
    path('M-60 -90C-110 0 -120 110 -130 190C-60 230 120 230 196 180C170 100 150 0 100 -90z', {
        fill: down('#fffaf4', '#d8d0dc', '#9a90a8'),
    }) +
        path(
            'M-50 -60C-90 40 -96 120 -100 200M-20 -60C-50 40 -56 120 -60 210M80 -60C120 40 130 120 140 200M100 -60C146 40 160 110 172 184',
            { stroke: '#8a7f9a', width: 3, opacity: 0.5 },
        ),
);

/**
 * The tube ends at y = 300 and the disc begins at 295, so the disc has to be painted later to
 * cover the end.
 */
export const stethoscope =
    path('M-40 130C-44 200 -20 250 14 262C50 250 80 200 84 124M14 262V300', { stroke: '#2c3440', width: 9 }) +
    volume(4, ellipse(14, 312, 17, 17, { fill: down('#ffffff', '#a8b4be', '#4a545e') }));

/** One plate, on the shoulder that the lamp doesn't reach. */
export const shoulder = (color: string, trim: string): string => {
    const d = 'M104 124C166 118 226 166 238 236C226 256 196 260 178 246C166 200 142 160 104 124z';
    // The trim follows the same outline as the fill and comes after it; the other way round, the
    // fill would hide the inner half of the stroke.
    return volume(9, path(d, { fill: steel(color) }) + path(d, { stroke: trim, width: 5 })) + scratches(186, 180);
};

/** Fastenings of knotted cord. */
export const knots = (color: string): string =>
    path('M-36 108C-10 160 40 164 72 112', { stroke: lit(color, -0.1), width: 5 }) +
    [196, 250, 304]
        .map((y) =>
            volume(
                3,
                path(`M-6 ${y}H50M4 ${y - 7}C-14 ${y - 16} -26 ${y} -6 ${y}M40 ${y - 7}C58 ${y - 16} 70 ${y} 50 ${y}`, {
                    stroke: color,
                    width: 6.4,
                    more: 'stroke-linecap="round"',
                }) + ellipse(22, y, 8, 8, { fill: color }),
            ),
        )
        .join('');

/** The end of a scarf in the wind. */
export const flying = (color: string): string =>
    volume(
        10,
        path(
            'M80 110C120 130 150 104 180 80C200 62 214 34 236 24C240 46 244 66 238 80C216 116 190 146 150 150C110 152 90 140 80 110z',
            { fill: cloth(lit(color, -0.1)) },
        ) + crease([100, 126], [180, 126], [226, 50], 12, color),
    );

export const breastplate = (color: string): string => {
    // The upper edge sags to about y = 187 near x = 24. The bright line runs some 10 below it, and
    // the dark ridge starts at 206 on that same x, so a change to this curve means moving both.
    const d = 'M-84 150C-40 200 90 200 130 144L150 390H-112C-112 300 -104 210 -84 150z';
    return (
        volume(
            12,
            path(d, { fill: steel(color) }) +
                path('M-74 166C-34 208 84 208 122 160', { stroke: lit(color, 0.5), width: 6 }),
        ) +
        path('M24 206V390', { stroke: lit(color, -0.5), width: 3, opacity: 0.6 }) +
        scratches(-62, 270)
    );
};

/** Armour of the stage: golden scales, row by row. */
export const scales = (color: string): string =>
    Array.from({ length: 5 }, (_, row) =>
        path(
            Array.from(
                { length: 7 },
                (__, i) => `M${-126 + i * 44 + (row % 2) * 22} ${196 + row * 38}q22 42 44 0`,
            ).join(''),
            { stroke: color, width: 5.6, opacity: 0.9 },
        ),
    ).join('');

/** A collar cut like clouds. */
export const cloudCollar = (color: string, trim: string): string => {
    const d =
        'M-50 106C-96 118 -130 140 -126 166C-116 190 -92 180 -84 172C-84 202 -48 212 -34 192C-24 226 34 230 48 194C64 212 104 198 104 170C120 180 152 176 154 150C146 126 110 104 74 96C60 150 -16 154 -50 106z';
    // The lotus is centred on the front lobe, which spans about 139 to 219 in height; at size 36
    // it takes up 174 to 210. It has its own coordinates and won't follow a change to the outline.
    return (
        volume(9, path(d, { fill: cloth(color) }) + path(d, { stroke: trim, width: 5 })) +
        badge('lotus', 8, 192, 36, trim)
    );
};

/** The inside of a high collar, behind the neck. */
export const lining = (color: string): string =>
    volume(
        10,
        path('M-40 60C0 40 50 30 76 30C120 60 130 130 120 190H-70C-80 130 -70 90 -40 60z', {
            fill: cloth(lit(color, -0.2)),
        }),
    );

/** Steel that carries what the back can't. */
export const struts = volume(
    6,
    path('M-150 230L-160 390M204 230L224 390', { stroke: '#c0ccd6', width: 22 }) +
        path('M-150 230L-160 390M204 230L224 390', { stroke: '#4a5662', width: 6 }),
);

/**
 * Calls badge while the module loads, so it must stay below that constant. Sizes repeat as 12, 19,
 * 26 and each star is turned 20 degrees further than the one before, which looks scattered yet
 * comes out the same each time.
 */
export const starry = [
    [-120, 230],
    [-88, 316],
    [-30, 330],
    [60, 350],
    [150, 230],
    [184, 290],
    [120, 330],
    [-140, 320],
    [206, 240],
]
    .map(([x, y], i) => badge('round-star', x!, y!, 12 + (i % 3) * 7, '#ffe9a0', i * 20))
    .join('');

/** Over the bite that healed. */
export const plaster = group(
    'transform="translate(44 104) rotate(-24)"',
    rect(-24, -11, 48, 22, { fill: '#ffe8c4', round: 9 }) + rect(-9, -11, 18, 22, { fill: '#fff8ec' }),
);
