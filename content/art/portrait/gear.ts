import { faint, lit, mix } from '../color';
import { iconPath } from '../icon';
import { across, around, blur, down, ellipse, group, path, rect } from '../svg';
import type { Gear, PersonLook } from './look';

const both = (content: string): string => content + group('transform="scale(-1 1)"', content);
const round = (color: string) => around(0.34, 0.22, 0.85, lit(color, 0.32), color, lit(color, -0.5));
const steel = down('#c9d1d7', '#7b8791', '#3d464e');
const emblem = (icon: string, x: number, y: number, size: number, color: string): string =>
    group(
        `transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 512})"`,
        path(iconPath(icon), { fill: color }),
    );

/** Shade that something worn throws on the face below it. */
const shade = (d: string): string => blur(4, path(d, { fill: '#140a10', opacity: 0.5 }));

const lens = (x: number, y: number, size: number, color: string): string =>
    ellipse(x, y, size + 6, size + 4, { fill: steel }) +
    ellipse(x, y, size, size - 2, { fill: around(0.35, 0.3, 0.9, lit(color, 0.65), color, lit(color, -0.6)) }) +
    path(`M${x - size * 0.55} ${y - size * 0.3}q${size * 0.4} ${-size * 0.5} ${size * 0.9} ${-size * 0.3}`, {
        stroke: '#ffffff',
        width: 3,
        opacity: 0.75,
    });

/** Things worn on the head, drawn over face and hair. */
const WORN: Record<Gear, (look: PersonLook) => string> = {
    goggles: ({ accent }) =>
        path('M-80 -70C-50 -100 50 -100 80 -70L80 -52C50 -84 -50 -84 -80 -52z', { fill: down('#4a3a2c', '#241a12') }) +
        lens(-30, -80, 24, accent) +
        lens(30, -80, 24, accent) +
        rect(-7, -84, 14, 9, { fill: steel }),
    glasses: () =>
        both(
            rect(-52, -13, 44, 35, { fill: faint('#bfe6ff', 0.14), stroke: '#1b1f23', width: 4, round: 11 }) +
                path('M-52 -2L-72 -8', { stroke: '#1b1f23', width: 4 }) +
                path('M-44 10L-30 -8M-34 14L-22 -4', { stroke: '#ffffff', width: 2.5, opacity: 0.5 }),
        ) + path('M-9 -2Q0 -8 9 -2', { stroke: '#1b1f23', width: 4 }),
    beret: ({ accent }) =>
        shade('M-70 -60C-30 -74 40 -74 74 -58L74 -46C30 -60 -30 -60 -70 -46z') +
        path(
            'M-76 -66C-96 -120 -50 -164 10 -164C80 -164 132 -120 118 -84C108 -62 84 -66 72 -62C30 -78 -34 -82 -76 -66z',
            { fill: round(accent) },
        ) +
        path('M-76 -66C-34 -82 30 -78 72 -62L72 -50C30 -68 -34 -70 -77 -54z', { fill: down('#2a2420', '#14100e') }) +
        emblem('eagle-emblem', -34, -98, 40, '#f0d28a'),
    cap: ({ accent }) =>
        shade('M-74 -50C-40 -40 40 -40 74 -50L70 -26C30 -36 -30 -36 -70 -26z') +
        path('M-78 -56C-90 -120 -50 -152 0 -152C50 -152 90 -120 78 -56C30 -74 -30 -74 -78 -56z', {
            fill: round(accent),
        }) +
        path('M-84 -54C-40 -78 40 -78 84 -54C70 -38 40 -46 0 -46C-40 -46 -70 -38 -84 -54z', {
            fill: down(lit(accent, -0.15), lit(accent, -0.5)),
        }) +
        path('M0 -152V-74M-40 -142C-52 -120 -54 -90 -50 -68M40 -142C52 -120 54 -90 50 -68', {
            stroke: lit(accent, -0.45),
            width: 2.5,
        }) +
        emblem('gears', 0, -102, 40, lit(accent, 0.75)),
    helmet: ({ cloth, accent }) => {
        const color = mix(cloth, '#59636b', 0.4);
        return (
            shade('M-76 -50C-40 -62 40 -62 76 -50L72 -30C30 -46 -30 -46 -72 -30z') +
            path(
                'M-84 -30C-104 -120 -56 -170 2 -170C60 -170 106 -120 86 -30C84 -14 78 0 72 2C72 -22 66 -44 50 -54C20 -66 -20 -66 -50 -54C-66 -44 -70 -22 -72 2C-78 0 -82 -14 -84 -30z',
                { fill: round(color) },
            ) +
            path('M-72 2C-70 -22 -66 -44 -50 -54C-20 -66 20 -66 50 -54C66 -44 72 -22 72 2', {
                stroke: lit(color, 0.35),
                width: 5,
            }) +
            rect(-18, -128, 36, 40, { fill: steel, round: 5 }) +
            rect(-10, -120, 20, 22, { fill: '#1b1f23', round: 3 }) +
            path('M-88 -64C-60 -96 60 -96 90 -64', { stroke: '#23282d', width: 9 }) +
            path('M-92 -96L-64 -118L-58 -104L-88 -80z', { fill: accent }) +
            both(path('M-70 0C-68 40 -54 84 -26 98', { stroke: '#2c2620', width: 8 }))
        );
    },
    hood: ({ cloth }) =>
        shade('M-66 -60C-40 -96 40 -96 66 -60L66 20C54 -40 40 -66 0 -68C-40 -66 -54 -40 -66 20z') +
        path(
            'M-84 130C-124 60 -132 -70 -92 -130C-56 -182 56 -182 92 -130C132 -70 124 60 84 130C72 116 70 90 74 60C84 0 72 -96 0 -98C-72 -96 -84 0 -74 60C-70 90 -72 116 -84 130z',
            { fill: round(cloth) },
        ) +
        path('M-76 96C-86 0 -76 -98 0 -100C76 -98 86 0 76 96', { stroke: lit(cloth, 0.28), width: 5, opacity: 0.7 }) +
        path('M-98 -20C-108 20 -104 60 -92 96M98 -20C108 20 104 60 92 96M-60 -140C-84 -110 -94 -70 -94 -40', {
            stroke: lit(cloth, -0.5),
            width: 4,
            opacity: 0.6,
        }),
    headset: ({ accent }) =>
        path('M-80 -4C-92 -110 -50 -158 2 -158C54 -158 92 -110 82 -4', { stroke: '#23282d', width: 12 }) +
        path('M-82 -30C-84 -110 -46 -154 2 -154', { stroke: '#6d7780', width: 3 }) +
        both(
            rect(-94, -24, 26, 54, { fill: round('#343b42'), round: 11 }) +
                rect(-92, -8, 8, 20, { fill: accent, round: 4 }),
        ) +
        path('M-82 26C-80 62 -58 80 -34 78', { stroke: '#23282d', width: 5 }) +
        ellipse(-30, 77, 9, 6, { fill: '#14181b' }),
    mask: ({ accent }) =>
        path(
            'M-66 12C-40 26 -20 22 0 16C20 22 40 26 66 12C68 50 58 90 34 112C14 124 -14 124 -34 112C-58 90 -68 50 -66 12z',
            { fill: round('#444b50') },
        ) +
        path('M-68 14L-80 -12M68 14L80 -12M-62 60L-76 40M62 60L76 40', { stroke: '#23201e', width: 8 }) +
        ellipse(0, 72, 25, 25, { fill: steel }) +
        ellipse(0, 72, 19, 19, { fill: '#23282d' }) +
        path('M-12 64H12M-15 72H15M-12 80H12', { stroke: '#7b8791', width: 3.5 }) +
        both(ellipse(-46, 72, 17, 20, { fill: round('#5d666e') }) + ellipse(-49, 72, 10, 13, { fill: accent })),
    // Nobody sees the eyes behind it: its light goes out for a moment.
    visor: ({ accent, blinks }) =>
        blur(7, rect(-70, -14, 140, 34, { fill: accent, opacity: 0.55, round: 10 })) +
        path('M-76 -20C-40 -26 40 -26 76 -20L74 16C50 28 20 26 10 16C4 12 -4 12 -10 16C-20 26 -50 28 -74 16z', {
            fill: blinks
                ? across(lit(accent, -0.7), lit(accent, -0.35), lit(accent, -0.5), lit(accent, -0.7))
                : across(lit(accent, -0.5), lit(accent, 0.4), accent, lit(accent, -0.55)),
            stroke: '#14181b',
            width: 4,
        }) +
        path('M-66 -12C-30 -18 20 -18 50 -14', { stroke: '#ffffff', width: 4, opacity: 0.7 }),
    bandana: ({ accent }) =>
        path('M-68 18C-40 30 -16 26 0 20C16 26 40 30 68 18C66 60 50 96 4 138C-46 100 -66 60 -68 18z', {
            fill: round(accent),
        }) +
        path('M-60 34C-30 52 30 52 60 34M-50 60C-24 76 24 76 50 60M-30 90C-14 98 14 98 30 90', {
            stroke: lit(accent, -0.5),
            width: 3,
            opacity: 0.6,
        }) +
        emblem('skull-crossed-bones', 2, 74, 46, faint('#ffffff', 0.8)),
    hardhat: ({ accent }) =>
        shade('M-78 -50C-40 -62 40 -62 78 -50L72 -26C30 -40 -30 -40 -72 -26z') +
        path('M-86 -56C-96 -130 -52 -164 0 -164C52 -164 96 -130 86 -56C40 -76 -40 -76 -86 -56z', {
            fill: round(accent),
        }) +
        path('M-16 -164C-22 -130 -22 -96 -17 -70H17C22 -96 22 -130 16 -164C6 -168 -6 -168 -16 -164z', {
            fill: down(lit(accent, 0.5), lit(accent, -0.1)),
        }) +
        path('M-98 -50C-52 -80 52 -80 98 -50C94 -36 62 -48 0 -50C-62 -48 -94 -36 -98 -50z', {
            fill: down(lit(accent, 0.25), lit(accent, -0.4)),
        }),
    veil: ({ accent }) =>
        path('M-122 -70C-132 20 -112 120 -74 158H74C112 120 132 20 122 -70z', {
            fill: faint('#10161a', 0.24),
            stroke: faint('#10161a', 0.5),
            width: 3,
        }) +
        path(
            Array.from(
                { length: 15 },
                (_, i) => `M${-112 + i * 16} -66L${-70 + i * 10} 156M-120 ${-60 + i * 15}H120`,
            ).join(''),
            { stroke: faint('#10161a', 0.16), width: 1.6 },
        ) +
        path('M-152 -66C-96 -94 96 -94 152 -66C120 -44 -120 -44 -152 -66z', {
            fill: down(lit(accent, 0.35), accent, lit(accent, -0.4)),
        }) +
        path('M-74 -74C-76 -130 -46 -156 0 -156C46 -156 76 -130 74 -74C30 -60 -30 -60 -74 -74z', {
            fill: round(accent),
        }) +
        path('M-75 -84C-30 -68 30 -68 75 -84L74 -68C30 -54 -30 -54 -74 -68z', { fill: '#3a2c22' }),
    crown: ({ accent }) => {
        const gold = down('#fff0b0', '#e0a83a', '#8a5a1c');
        const feather = (side: number): string =>
            path(`M${side * 40} -150C${side * 70} -230 ${side * 150} -250 ${side * 190} -190`, {
                stroke: '#5d3a22',
                width: 13,
                more: 'stroke-linecap="round"',
            }) +
            path(`M${side * 40} -150C${side * 70} -230 ${side * 150} -250 ${side * 190} -190`, {
                stroke: '#e8c98a',
                width: 11,
                more: 'stroke-dasharray="5 9"',
            });
        const balls = (y: number, count: number, spread: number, color: string): string =>
            Array.from({ length: count }, (_, i) => {
                const share = (i / (count - 1)) * 2 - 1;
                return ellipse(share * spread, y + share * share * 34, 11, 11, { fill: round(color) });
            }).join('');
        return (
            feather(-1) +
            feather(1) +
            shade('M-78 -46C-40 -62 40 -62 78 -46L72 -20C30 -44 -30 -44 -72 -20z') +
            path('M-84 -34C-100 -104 -66 -170 0 -182C66 -170 100 -104 84 -34C40 -62 -40 -62 -84 -34z', { fill: gold }) +
            path('M-84 -34C-40 -62 40 -62 84 -34L80 -16C40 -46 -40 -46 -80 -16z', { fill: round('#27507a') }) +
            emblem('dragon-head', 0, -104, 58, '#8a5a1c') +
            balls(-176, 7, 74, accent) +
            balls(-62, 9, 78, lit(accent, 0.1)) +
            both(path('M-84 -10C-92 30 -88 60 -82 90', { stroke: accent, width: 8 }))
        );
    },
    peaked: ({ cloth, accent }) =>
        shade('M-76 -50C-40 -60 40 -60 76 -50L70 -20C30 -36 -30 -36 -70 -20z') +
        path(
            'M-104 -112C-86 -160 86 -160 104 -112C100 -84 84 -72 76 -66C30 -82 -30 -82 -76 -66C-84 -72 -100 -84 -104 -112z',
            {
                fill: round(cloth),
            },
        ) +
        path('M-78 -76C-30 -92 30 -92 78 -76L76 -50C30 -66 -30 -66 -76 -50z', { fill: down('#2a2e33', '#14171a') }) +
        path('M-76 -52C-40 -66 40 -66 76 -52C70 -26 40 -32 0 -34C-40 -32 -70 -26 -76 -52z', {
            fill: down('#4a5057', '#0f1214'),
        }) +
        emblem('police-badge', 0, -98, 50, accent),
    headband: ({ accent }) =>
        path('M72 -58C96 -54 112 -30 108 0L92 -12L86 12C80 -14 76 -34 70 -44z', {
            fill: down(accent, lit(accent, -0.4)),
        }) +
        path('M-74 -74C-40 -92 40 -92 76 -72L74 -46C40 -66 -40 -66 -73 -48z', {
            fill: down(lit(accent, 0.25), accent, lit(accent, -0.35)),
        }),
    ears: ({ accent }) =>
        both(
            path('M-86 -84C-104 -140 -92 -176 -62 -176C-40 -168 -26 -146 -24 -124z', { fill: round(accent) }) +
                path('M-78 -96C-88 -136 -80 -158 -64 -158C-52 -152 -44 -140 -42 -126z', { fill: '#f2dcc0' }) +
                path('M-92 -126L-72 -134M-88 -146L-70 -150', { stroke: '#23201e', width: 6 }),
        ) + path('M-84 -60C-72 -130 -40 -150 0 -150C40 -150 72 -130 84 -60', { stroke: '#23201e', width: 9 }),
    scope: ({ accent }) =>
        path('M-74 -34C-30 -52 30 -52 76 -30', { stroke: '#2a2f33', width: 9 }) +
        rect(10, -26, 44, 12, { fill: steel, round: 4 }) +
        lens(32, 4, 22, accent) +
        path('M52 -6L78 -22', { stroke: '#59636b', width: 7 }),
};

export const gear = (look: PersonLook): string => (look.gear ?? []).map((name) => WORN[name](look)).join('');
