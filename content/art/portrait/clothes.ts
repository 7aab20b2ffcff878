import { lit, mix } from '../color';
import { iconPath } from '../icon';
import { random } from '../random';
import { across, blur, clip, down, ellipse, group, num, path, rect } from '../svg';
import type { Clothes, PersonLook } from './look';

const TORSO =
    'M-42 112C-56 140 -92 150 -132 162C-168 174 -188 200 -194 242C-200 300 -204 400 -208 520H208C204 400 200 300 194 242C188 200 168 174 132 162C92 150 56 140 42 112z';
const ARM =
    'M-126 160C-168 172 -188 200 -194 242C-200 300 -204 400 -208 520H-134C-136 420 -134 320 -136 252C-136 214 -132 184 -126 160z';

/** A drawing of the left half, and its mirror image. */
const both = (content: string): string => content + group('transform="scale(-1 1)"', content);
const cloth = (color: string) => down(lit(color, 0.14), color, lit(color, -0.34));
const metal = (color = '#7b8791') => down(lit(color, 0.45), color, lit(color, -0.45));
const seam = (d: string, color: string, width = 2): string =>
    path(d, { stroke: lit(color, -0.5), width, opacity: 0.8 }) +
    path(d, { stroke: lit(color, 0.4), width: width * 0.5, opacity: 0.45, more: 'transform="translate(1.5 1.5)"' });

/** The body from the neck down to the chest. */
export function body(look: PersonLook): string {
    const { cloth: color, skin, woman } = look;
    const sleeve = look.clothes === 'overalls' ? mix(look.accent, '#a39a88', 0.62) : color;
    const content = [
        path(TORSO, { fill: cloth(sleeve) }),
        neck(skin, woman),
        look.clothes === 'poncho' ? '' : arm(-1, sleeve) + arm(1, sleeve),
        WEAR[look.clothes](look),
        clip(TORSO, blur(10, path('M70 150C120 210 110 330 100 530H240V120z', { fill: '#0a1018', opacity: 0.42 }))),
    ];
    return group(`transform="${woman ? 'scale(.76 .9)' : 'scale(.98 1)'} skewY(2.5)"`, ...content);
}

/** An arm that hangs down, round like all limbs. */
function arm(side: number, color: string): string {
    const light =
        side < 0
            ? across(lit(color, -0.2), lit(color, 0.2), color, lit(color, -0.5))
            : across(lit(color, -0.5), lit(color, -0.16), lit(color, -0.02), lit(color, -0.5));
    const creases = 'M-198 300C-186 316 -166 316 -150 300M-188 226C-182 244 -168 254 -150 254';
    return group(
        side < 0 ? '' : 'transform="scale(-1 1)"',
        path(ARM, { fill: light }),
        path(creases, { stroke: lit(color, -0.55), width: 4, opacity: 0.35 }),
        path(creases, { stroke: lit(color, 0.4), width: 2, opacity: 0.25, more: 'transform="translate(0 4)"' }),
    );
}

function neck(skin: string, woman = false): string {
    const width = woman ? 34 : 42;
    const shape = `M${-width} 50L${-width} 112C${-width} 132 -70 142 -84 150C-40 190 40 190 84 150C70 142 ${width} 132 ${width} 112L${width} 50z`;
    return (
        path(shape, { fill: down(lit(skin, -0.12), skin) }) +
        clip(
            shape,
            blur(
                4,
                path(`M${-width - 4} 60C-30 108 24 118 ${width + 4} 72V150C20 140 0 124 ${-width} 100z`, {
                    fill: mix(skin, '#2a1420', 0.75),
                    opacity: 0.62,
                }),
            ),
        ) +
        path('M-58 152C-30 158 -14 164 -6 172M58 152C30 158 14 164 6 172', {
            stroke: mix(skin, '#4a2436', 0.5),
            width: 2.4,
            opacity: 0.45,
        })
    );
}

/** Badges and bands in the person's second colour. */
const badge = (icon: string, x: number, y: number, size: number, color: string): string =>
    group(
        `transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 512})"`,
        path(iconPath(icon), { fill: color }),
    );

const shirt = (color: string): string =>
    path('M-66 138C-40 176 40 176 66 138L84 150L70 520H-70L-84 150z', { fill: cloth(color) }) +
    path('M-64 140C-38 178 38 178 64 140', { stroke: lit(color, 0.25), width: 5 });

const straps = (color: string): string => both(path('M-104 156L-72 146L-46 330H-84z', { fill: cloth(color) }));

const pouch = (x: number, y: number, width: number, height: number, color: string): string =>
    rect(x, y, width, height, { fill: cloth(color), round: 5 }) +
    path(`M${x} ${y + height * 0.36}h${width}`, { stroke: lit(color, -0.55), width: 3 }) +
    rect(x + width / 2 - 5, y + height * 0.26, 10, 12, { fill: lit(color, -0.3), round: 2 });

const shoulderPlate = (color: string, accent: string): string =>
    path(
        'M-214 262C-224 196 -196 160 -150 156C-124 156 -108 166 -104 178C-134 186 -158 210 -166 262C-180 272 -200 272 -214 262z',
        { fill: metal(color) },
    ) +
    path('M-212 242C-206 196 -176 170 -116 172', { stroke: lit(color, 0.6), width: 3, opacity: 0.7 }) +
    path('M-208 254C-196 262 -182 262 -168 254', { stroke: accent, width: 6 }) +
    ellipse(-176, 196, 5, 5, { fill: lit(color, -0.5) });

/** What people wear; the torso in the cloth's colour lies under it. */
const WEAR: Record<Clothes, (look: PersonLook) => string> = {
    jacket: ({ cloth: color, accent }) =>
        [
            shirt('#3a3f45'),
            both(
                path('M-92 146C-70 190 -58 300 -56 520H-104C-100 380 -112 240 -150 168z', {
                    fill: cloth(lit(color, 0.06)),
                }),
            ),
            both(
                path('M-46 112C-76 124 -104 140 -112 152L-88 236L-58 210C-66 180 -60 150 -46 112z', {
                    fill: cloth(lit(color, 0.18)),
                }) + path('M-112 152L-88 236L-58 210', { stroke: lit(color, -0.55), width: 3 }),
            ),
            both(
                path('M-57 226C-52 320 -52 420 -54 520', { stroke: metal(), width: 5, more: 'stroke-dasharray="5 3"' }),
            ),
            rect(88, 262, 56, 8, { fill: lit(color, -0.5), round: 4 }),
            rect(-150, 300, 54, 7, { fill: lit(color, -0.5), round: 3, more: 'transform="rotate(14 -120 300)"' }),
            badge('wolf-head', 118, 226, 36, accent),
            both(path('M-206 296L-152 300L-152 318L-207 314z', { fill: accent })),
        ].join(''),
    armour: ({ cloth: color, accent }) => {
        const vest = mix(color, '#3b4148', 0.55);
        return [
            path('M-60 140C-36 170 36 170 60 140', { stroke: lit(color, 0.25), width: 9 }),
            straps(vest),
            path(
                'M-112 214C-80 200 -60 226 0 226C60 226 80 200 112 214C118 300 122 420 118 520H-118C-122 420 -118 300 -112 214z',
                { fill: cloth(vest) },
            ),
            path('M-112 214C-80 200 -60 226 0 226C60 226 80 200 112 214', { stroke: lit(vest, 0.4), width: 3 }),
            [256, 284].map((y) => seam(`M-112 ${y}H112`, vest, 4)).join(''),
            pouch(-104, 318, 60, 92, vest),
            pouch(-34, 318, 60, 92, vest),
            pouch(36, 318, 60, 92, lit(vest, 0.06)),
            rect(54, 172, 26, 62, { fill: '#23282d', round: 5 }) +
                path('M60 172V130', { stroke: '#23282d', width: 5 }) +
                rect(59, 182, 16, 12, { fill: '#7fd8a0', round: 2 }),
            rect(-86, 240, 52, 32, { fill: accent, round: 3 }) + badge('round-star', -60, 256, 26, '#1b1f23'),
            both(shoulderPlate('#6d7780', accent)),
        ].join('');
    },
    coat: ({ cloth: color, accent }) =>
        [
            shirt(mix(accent, '#2a2420', 0.55)),
            both(
                path('M-96 150C-72 230 -40 330 -6 400L-6 520H-120C-114 400 -120 250 -150 168z', {
                    fill: cloth(lit(color, 0.04)),
                }),
            ),
            both(
                path('M-40 96C-92 104 -118 130 -128 154L-116 276L-72 262L-30 372C-52 300 -72 210 -58 150z', {
                    fill: cloth(lit(color, 0.2)),
                }) + path('M-128 154L-116 276L-72 262L-30 372', { stroke: lit(color, -0.55), width: 3 }),
            ),
            both(path('M-122 160L-110 264L-80 254', { stroke: accent, width: 3, opacity: 0.8 })),
            path('M-150 430C-60 446 60 446 150 430V462C60 478 -60 478 -150 462z', {
                fill: down('#5a4230', '#2c1f16'),
            }) + rect(-22, 430, 44, 42, { stroke: '#d9a441', width: 6, round: 6 }),
            [-1, 1].map((side) => ellipse(side * 62, 350, 7, 7, { fill: metal('#b08a45') })).join(''),
        ].join(''),
    uniform: ({ cloth: color, accent }) =>
        [
            path('M-50 96C-52 130 -60 146 -78 156C-40 190 40 190 78 156C60 146 52 130 50 96C30 128 -30 128 -50 96z', {
                fill: cloth(lit(color, 0.1)),
            }) + path('M-50 98C-30 130 30 130 50 98', { stroke: accent, width: 5 }),
            both(rect(-44, 134, 26, 15, { fill: accent, round: 3, more: 'transform="rotate(26 -30 140)"' })),
            path('M-6 172L-2 520', { stroke: lit(color, -0.6), width: 3.5 }),
            [214, 276, 338, 400]
                .map((y) => [-34, 30].map((x) => ellipse(x, y, 7.5, 7.5, { fill: metal('#c99a45') })).join(''))
                .join(''),
            both(
                path('M-196 196C-176 168 -132 158 -104 160L-106 184C-134 184 -166 194 -186 214z', {
                    fill: down(lit(accent, 0.4), accent, lit(accent, -0.4)),
                }) +
                    path([0, 1, 2, 3, 4, 5].map((i) => `M${-196 + i * 4.5} ${200 - i * 3}l-5 26`).join(''), {
                        stroke: lit(accent, 0.1),
                        width: 3.4,
                    }),
            ),
            [0, 1, 2]
                .map((i) => rect(62 + i * 24, 232, 21, 13, { fill: ['#a83b2c', '#3f6f9a', '#c9a23a'][i]!, round: 1 }))
                .join('') +
                [0, 1].map((i) => badge('medal', 80 + i * 34, 274, 44, ['#e8b64a', '#d9dee2'][i]!)).join(''),
            path('M-150 176L70 520H10L-172 214z', { fill: down('#6d4a30', '#3a2618') }) +
                path('M-146 180L74 520', { stroke: '#a87a50', width: 2.5, opacity: 0.7 }),
        ].join(''),
    lab: ({ cloth: color, accent }) =>
        [
            shirt(mix(accent, '#d8e0e0', 0.3)),
            path('M-9 168L9 168L14 190L0 206L-14 190zM-12 206L12 206L20 400L0 430L-20 400z', { fill: cloth(accent) }),
            both(
                path('M-90 148C-74 240 -44 330 -26 400L-24 520H-122C-114 400 -120 250 -150 168z', {
                    fill: cloth(color),
                }),
            ),
            both(
                path('M-52 122C-84 132 -106 144 -112 152L-104 262L-70 252L-34 352C-56 280 -72 200 -52 122z', {
                    fill: cloth(lit(color, 0.14)),
                }) + path('M-112 152L-104 262L-70 252L-34 352', { stroke: lit(color, -0.35), width: 2.5 }),
            ),
            rect(62, 300, 58, 66, { fill: cloth(lit(color, -0.04)), round: 3 }) +
                rect(72, 280, 6, 34, { fill: '#3f6f9a', round: 2 }) +
                rect(84, 284, 6, 30, { fill: '#c23b2c', round: 2 }),
            rect(-118, 304, 44, 58, { fill: '#eef1f0', round: 4 }) +
                rect(-110, 312, 28, 24, { fill: accent }) +
                badge('dna1', -96, 324, 20, '#ffffff') +
                path('M-96 304L-84 200', { stroke: accent, width: 3 }),
        ].join(''),
    poncho: ({ cloth: color, accent }) =>
        [
            path(
                'M-70 132C-120 160 -196 190 -226 300L-240 520H240L226 300C196 190 120 160 70 132C40 172 -40 172 -70 132z',
                { fill: cloth(color) },
            ),
            [0, 26, 44]
                .map((drop, i) =>
                    path(
                        `M-${214 + drop * 0.2} ${330 + drop}C-120 ${400 + drop} -40 ${424 + drop} 0 ${430 + drop}C40 ${424 + drop} 120 ${400 + drop} ${214 + drop * 0.2} ${330 + drop}`,
                        { stroke: i === 1 ? lit(accent, 0.5) : accent, width: i === 1 ? 5 : 13, opacity: 0.85 },
                    ),
                )
                .join(''),
            seam('M-30 172C-60 260 -70 380 -60 520', color, 3) + seam('M50 168C90 260 100 380 80 520', color, 3),
            path(
                'M-70 112C-96 130 -92 176 -50 192C-10 206 50 200 80 176C98 156 90 124 66 110C50 142 -46 146 -70 112z',
                { fill: cloth(accent) },
            ) + seam('M-78 142C-40 170 30 172 84 140M-66 170C-30 186 40 186 72 166', accent, 3),
            path('M40 184C70 230 74 290 58 340L22 330C38 280 30 220 12 194z', { fill: cloth(lit(accent, -0.1)) }),
        ].join(''),
    overalls: ({ cloth: color, accent }) =>
        [
            path('M-66 138C-40 176 40 176 66 138', { stroke: mix(accent, '#6a6458', 0.5), width: 8 }),
            both(path('M-112 158L-80 148L-62 290H-100z', { fill: cloth(color) })),
            path('M-104 270H104L150 520H-150z', { fill: cloth(color) }) +
                path('M-104 272H104', { stroke: lit(color, 0.4), width: 3 }),
            both(rect(-100, 262, 36, 32, { fill: metal('#c99a45'), round: 6 })),
            rect(-46, 306, 92, 84, { fill: cloth(lit(color, 0.08)), round: 5 }) +
                seam('M-46 330H46', color, 3) +
                badge('gear-hammer', 0, 360, 40, lit(accent, 0.3)),
            rect(20, 270, 9, 56, { fill: metal(), round: 4 }) + rect(34, 278, 8, 46, { fill: '#c23b2c', round: 3 }),
            path('M-170 446C-60 466 60 466 170 446V478C60 498 -60 498 -170 478z', { fill: down('#7a5a3c', '#3a2618') }),
        ].join(''),
    fur: ({ cloth: color, accent }) => {
        const chance = random(77);
        // Two rows of tufts that point away from the neck.
        const tufts = Array.from({ length: 84 }, (_, i) => {
            const [row, angle] = [i < 44 ? 1 : 0.72, Math.PI * ((i < 44 ? i / 43 : (i - 44) / 39) * 1.2 - 0.1)];
            const [dx, dy] = [-Math.cos(angle), Math.sin(angle)];
            const [x, y] = [dx * 138 * row, 118 + dy * 78 * row];
            const length = 40 + chance() * 24;
            const shape = `M${num(x + dy * 12)} ${num(y - dx * 12)}Q${num(x + dx * length * 0.6 + dy * 9)} ${num(y + dy * length * 0.6 - dx * 9)} ${num(x + dx * length)} ${num(y + dy * length + 9)}Q${num(x + dx * length * 0.4 - dy * 9)} ${num(y + dy * length * 0.4 + dx * 9)} ${num(x - dy * 12)} ${num(y + dx * 12)}z`;
            return path(shape, { fill: down(lit(accent, 0.34 - chance() * 0.3), lit(accent, -0.22 - chance() * 0.2)) });
        });
        return [
            shirt('#2a2d31'),
            both(
                path('M-96 150C-70 230 -50 340 -46 520H-120C-114 400 -120 250 -150 168z', {
                    fill: cloth(lit(color, 0.04)),
                }),
            ),
            path(
                'M-146 128C-130 96 -70 84 -44 92C-60 156 60 156 44 92C70 84 130 96 146 128C120 210 -120 210 -146 128z',
                { fill: lit(accent, -0.3) },
            ),
            ...tufts,
            path('M-52 300C-20 330 30 330 60 300', { stroke: metal(), width: 6 }) +
                badge('fangs', 4, 336, 44, '#e8e2d0'),
        ].join('');
    },
};
