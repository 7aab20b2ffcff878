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
    visor: ({ accent }) =>
        blur(7, rect(-70, -14, 140, 34, { fill: accent, opacity: 0.55, round: 10 })) +
        path('M-76 -20C-40 -26 40 -26 76 -20L74 16C50 28 20 26 10 16C4 12 -4 12 -10 16C-20 26 -50 28 -74 16z', {
            fill: across(lit(accent, -0.5), lit(accent, 0.4), accent, lit(accent, -0.55)),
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
};

export const gear = (look: PersonLook): string => (look.gear ?? []).map((name) => WORN[name](look)).join('');
