/*
 * Draws the boxes as SVG, with body and lid as separate pictures, and adds a small closed icon,
 * the light inside and the ground below. A Chest gives two base colours and a sign, and lit
 * derives the lighter and darker tones. Body and lid share the sizes in CHEST and the helpers for
 * straps and rivets. Later shapes cover earlier ones, so the order within each body matters.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { embossed, iconPath } from '../icon';
import { across, around, down, ellipse, group, path, rect } from '../svg';

/* Boxes from the defence line, with a lid that opens. */

interface Chest {
    wood: string;
    metal: string;
    /**
     * Icon name for iconPath. It sits on the lock plate of the body; the lid doesn't use it.
     */
    sign: string;
}

export const CHESTS: Record<string, Chest> = {
    破旧: { wood: '#6d5842', metal: '#7c756a', sign: 'padlock' },
    青铜: { wood: '#7d5a34', metal: '#b98046', sign: 'police-badge' },
    白银: { wood: '#4f5c6a', metal: '#b9c6d2', sign: 'shield' },
    黄金: { wood: '#8a4a28', metal: '#eeb33c', sign: 'sun' },
    王者: { wood: '#8a2430', metal: '#ffcf5a', sign: 'crown' },
};

/**
 * The icon depends on these sizes too: it puts the body lid - 14 = 116 down, so that the two
 * pictures overlap by 14, and its scale of .3235 turns a width of 340 into about 110, which leaves
 * 5 on each side of 120.
 */
export const CHEST = { width: 340, body: 170, lid: 130 };
const DARK = '#0e0c0a';

const strap = (x: number, height: number, metal: string): string =>
    rect(x, 0, 30, height, {
        fill: across(lit(metal, -0.45), lit(metal, 0.4), metal, lit(metal, -0.5)),
        stroke: DARK,
        width: 2,
    });
/**
 * Takes the left edge of the strap as x; adding 15 puts the heads on the middle of its width of
 * 30.
 */
const rivets = (x: number, ys: readonly number[], metal: string): string =>
    ys
        .map((y) => ellipse(x + 15, y, 5, 5, { fill: around(0.35, 0.3, 0.8, lit(metal, 0.7), lit(metal, -0.4)) }))
        .join('');
/**
 * Draws the seams, not the boards: one dark line every 34. The body passes a height of 150, which
 * gives floor(150 / 34) = 4 lines, at 34, 68, 102 and 136.
 */
const planks = (width: number, height: number): string =>
    Array.from({ length: Math.floor(height / 34) }, (_, i) =>
        rect(6, 34 * (i + 1), width - 12, 2.4, { fill: '#00000070' }),
    ).join('');

export const chestBody = ({ wood, metal, sign }: Chest): Drawing => {
    // Straps start at 40 and w - 70 = 270. Being 30 wide, both stay 40 away from their side, and
    // the lid uses the same values, so that the straps of both halves line up.
    const [w, h] = [CHEST.width, CHEST.body];
    return {
        width: w,
        height: h,
        body: [
            path(`M8 4H${w - 8}V${h - 26}Q${w - 8} ${h - 6} ${w - 28} ${h - 6}H28Q8 ${h - 6} 8 ${h - 26}z`, {
                fill: down(lit(wood, -0.2), lit(wood, 0.12), lit(wood, -0.4)),
                stroke: DARK,
                width: 6,
            }),
            group('transform="translate(0 4)"', planks(w, h - 20)),
            ...[40, w - 70].map((x) =>
                group('transform="translate(0 5)"', strap(x, h - 13, metal), rivets(x, [24, h - 40], metal)),
            ),
            rect(8, 4, w - 16, 16, { fill: down(lit(metal, 0.5), lit(metal, -0.3)), stroke: DARK, width: 2 }),
            rect(w / 2 - 44, 8, 88, 92, {
                fill: down(lit(metal, 0.55), metal, lit(metal, -0.4)),
                round: 12,
                stroke: DARK,
                width: 4,
            }),
            group(
                `transform="translate(${w / 2 - 30} 22) scale(${60 / 512})"`,
                embossed(iconPath(sign), lit(metal, 0.8), lit(metal, -0.25)),
            ),
        ].join(''),
    };
};

export const chestLid = ({ wood, metal }: Chest): Drawing => {
    const [w, h] = [CHEST.width, CHEST.lid];
    // Stays at least 4 inside the picture, because the outline of width 6 reaches 3 beyond the
    // path and would be cut off at the edge.
    const arch = `M4 ${h - 4}V74Q10 8 92 6H${w - 92}Q${w - 10} 8 ${w - 4} 74V${h - 4}z`;
    return {
        width: w,
        height: h,
        body: [
            path(arch, { fill: down(lit(wood, 0.4), wood, lit(wood, -0.35)), stroke: DARK, width: 6 }),
            path(`M30 62Q44 24 104 22H${w - 104}Q${w - 44} 24 ${w - 30} 62`, {
                stroke: '#ffffff',
                width: 7,
                opacity: 0.16,
            }),
            rect(8, 72, w - 16, 2.4, { fill: '#00000070' }),
            ...[40, w - 70].map((x) =>
                group('transform="translate(0 9)"', strap(x, h - 14, metal), rivets(x, [26, h - 36], metal)),
            ),
            rect(4, h - 22, w - 8, 18, { fill: down(lit(metal, 0.5), lit(metal, -0.35)), stroke: DARK, width: 2 }),
        ].join(''),
    };
};

/** The same closed and small, as it lies in the bag. */
export const chestIcon = (chest: Chest): Drawing => ({
    width: 120,
    height: 120,
    body: group(
        'transform="translate(5 13) scale(.3235)"',
        group(`transform="translate(0 ${CHEST.lid - 14})"`, chestBody(chest).body),
        chestLid(chest).body,
    ),
});

/** What one sees of an open box: light. */
export const chestInside: Drawing = {
    width: CHEST.width,
    height: 120,
    body: ellipse(CHEST.width / 2, 60, CHEST.width / 2, 60, {
        fill: around(0.5, 0.5, 0.5, '#ffffff', [0.3, '#fff0bc'], [0.62, '#ffb43ca0'], '#ff9a2000'),
    }),
};

/** It stands on a crate lid under a lamp. */
export const chestPlace: Drawing = {
    width: 640,
    height: 260,
    body: [
        ellipse(320, 130, 318, 126, { fill: around(0.5, 0.5, 0.5, '#ffc46a66', [0.5, '#ffb04a24'], '#ffb04a00') }),
        ellipse(320, 140, 222, 50, { fill: '#0a0c0f', opacity: 0.7 }),
        ellipse(320, 128, 214, 46, { fill: down('#5d676f', '#2c3339'), stroke: '#0c0e10', width: 4 }),
        ellipse(320, 123, 196, 40, { fill: around(0.5, 0.4, 0.6, '#6d7880', '#353d44') }),
    ].join(''),
};
