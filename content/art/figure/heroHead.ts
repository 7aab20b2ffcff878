/*
 * Turns a person's look into SVG markup for the head of a figure, as strings that are joined in
 * painting order, so whatever comes later covers what came before. Hair outlines and gear are
 * looked up by name in two tables, and the features are built apart from them. All shapes are
 * drawn around the middle of the skull at 0,0, with y growing downwards, and one transform at the
 * end scales, tilts and places them. Hair that falls over the shoulders comes back as a second
 * string under the same transform, so a caller can put it at another depth than the head.
 */
import { faint, lit, mix } from '../color';
import type { Gear, HairCut, PersonLook } from '../portrait/look';
import { around, ellipse, group, num, path, rect, type Point } from '../svg';

/* The head of a figure, after the person's portrait. The skull is 14 wide; faces look to the lower left. */

const round = (color: string) => around(0.36, 0.26, 0.8, lit(color, 0.32), color, lit(color, -0.5));
/**
 * Serves both as a paint, for spectacle rims and the eye patch, and as a colour mixed into brows,
 * beard and eyes, so changing it shifts those too.
 */
const DARK = '#1a1512';
/** Larger than life, or nobody would know them. */
const SIZE = 1.16;

/**
 * Outlines are bare path data around the skull, which spans -7 to 7 across and -7.8 to 7.8 down.
 * An absent front or an empty back draws no path, since heroHead tests both first.
 */
interface Cut {
    /** Over the forehead, seen from the front. */
    front?: string;
    /** The whole of it, seen from behind. */
    back: string;
    /** Falls over the shoulders: behind the head from the front, before the back from behind. */
    long?: string;
}

/**
 * Its top lies at y -9.4, 1.6 above the skull. TIED puts more path data right behind it, which
 * works because it closes with z and the next part starts with an absolute M.
 */
const CAP = 'M-7.4 3q-1 -12.4 7.4 -12.4q8.4 0 7.4 12.4q-7 4 -14.8 0z';

/**
 * The hairline dips to y -4.8 in the middle, well clear of the eyes near y 1.
 */
const CROPPED: Cut = { front: 'M-7.2 0q-.6 -9 7.4 -9q7.6 0 7 8.6q-3 -4.6 -7 -4.4q-4.6 -.4 -7.4 4.8z', back: CAP };
/**
 * The highest point in front is at x 3, off the middle, which gives the sideways sweep.
 */
const SWEPT: Cut = {
    front: 'M-7.4 -.6Q-9 -12 3 -12Q11 -11 8 2.4Q6.6 -3 2.4 -5Q-3 -5.6 -7.4 -.6z',
    back: 'M-7.6 3.4Q-9 -12.4 1 -12.2Q10.4 -11.4 7.6 3.4Q0 7 -7.6 3.4z',
};
/**
 * The knot seen from behind takes two arcs, because an SVG arc that ends where it starts draws
 * nothing. Cap and knot both run clockwise, so under SVG's default fill rule their overlap stays
 * filled; turning one round would cut a hole.
 */
const TIED: Cut = {
    front: 'M-7.4 .6Q-9 -9.6 0 -9.8Q8.6 -9.6 7.2 2Q5.4 -4.6 -.4 -5.8Q-5.4 -5 -7.4 .6zM4 -9.4a3.6 3.4 0 1 1 6.2 3z',
    back: `${CAP}M-3.4 -6.4a3.6 3.6 0 1 1 7 0a3.6 3.6 0 1 1 -7 0z`,
};
/**
 * The front strands hang past the cheeks, on the right to y 9.6, below the skull's lower edge at
 * 7.8. They belong to the head itself, so this cut needs no long part.
 */
const BOB: Cut = {
    front: 'M-8.6 6.4Q-10 -10.4 0 -10.8Q10.4 -10.4 9.8 6.6Q9.2 10 6.6 9.6Q6.8 3 5.4 -2.4Q0 -4 -6 -2.6Q-6.6 2 -6 7Q-7.6 8.6 -8.6 6.4z',
    back: 'M-9.4 8Q-10.4 -11 0 -11Q10.4 -11 9.4 8Q0 12.6 -9.4 8z',
};

/** Some cuts look alike at this size. */
const CUTS: Record<HairCut, Cut> = {
    bald: { back: '' },
    crop: CROPPED,
    short: CROPPED,
    swept: SWEPT,
    combed: SWEPT,
    shaggy: {
        front: 'M-7.4 0L-9.8 -4.6L-7.2 -6L-8.4 -10.6L-3.6 -9.2L-1.6 -13L1.6 -9.6L5.6 -12.2L6.2 -8.2L10 -7.4L8 -3.4L8.4 1.4Q5 -3.4 1.6 -2.4L0 -5L-2 -2L-4 -4.6z',
        back: 'M-7.6 3.6L-10 -3L-7.6 -5L-9 -10L-4 -9.4L-1.4 -13L1.8 -9.8L6 -12.4L6.4 -8L10 -6.8L7.8 3.6Q0 7.4 -7.6 3.6z',
    },
    mohawk: {
        front: 'M-3.4 -6.4Q-5.4 -16.6 1 -17Q9.4 -16 8 -4.6Q8.4 .6 7 3Q5.8 -4 1.4 -7Q-1 -8.4 -3.4 -6.4z',
        back: 'M-2.6 5Q-4 -16.6 .6 -17Q5.4 -16 3.4 5Q.4 6.6 -2.6 5z',
    },
    tied: TIED,
    bun: TIED,
    bob: BOB,
    parted: BOB,
    long: {
        front: 'M-8 5Q-9.8 -10.4 0 -10.8Q10.2 -10.4 9.4 6Q7.4 6 6.6 2Q5.6 -4 0 -6.4Q-4.6 -4 -6.4 0Q-6.8 3 -8 5z',
        back: 'M-9 6Q-10 -11 0 -11Q10 -11 9 6z',
        long: 'M-9 -2Q-13 14 -9.4 25Q0 29 10.4 25Q13.6 12 9 -2z',
    },
    ponytail: {
        front: 'M-7.6 2Q-9.4 -9.8 0 -10.2Q9 -10 7.6 3Q6 -3.6 0 -6Q-5.6 -4.4 -7.6 2z',
        back: CAP,
        long: 'M2 -9Q13 -13 14.4 0Q14 12 9.4 19Q8.6 8 7 0Q5.6 -5 2 -9z',
    },
    braids: {
        front: 'M-7.6 2Q-9.4 -9.8 0 -10.2Q9 -10 7.8 3Q6.4 -3.6 0 -6.8Q-5.6 -4.4 -7.6 2z',
        back: CAP,
        long: 'M-8.6 3q-4 4 -2.4 8q-2.4 3 -.4 6.4q-1.6 3.4 1.2 6.6q3 -4 2.2 -7.4q2 -3.4 .4 -6.8q1.4 -4 -1 -6.8zM8.6 3q4 4 2.4 8q2.4 3 .4 6.4q1.6 3.4 -1.2 6.6q-3 -4 -2.2 -7.4q-2 -3.4 -.4 -6.8q-1.4 -4 1 -6.8z',
    },
};

/** What is worn, from the front and from behind. */
const WORN: Record<Gear, (look: PersonLook, isFront: boolean) => string> = {
    // The lenses sit at y -6.3, up on the forehead and not over the eyes, so they are painted
    // above the hair. From behind there is just the strap.
    goggles: ({ accent }, isFront) =>
        isFront
            ? rect(-7.6, -8, 14.8, 3.4, { fill: '#2a2f33', round: 1.7 }) +
              ellipse(-4, -6.3, 2.9, 2.4, { fill: round(accent) }) +
              ellipse(2.2, -6.3, 2.9, 2.4, { fill: round(accent) })
            : rect(-7.6, -6, 15.2, 2.4, { fill: '#2a2f33', round: 1.2 }),
    // The lens fill ends in the alpha 55, a third opaque, so the eyes drawn before it show
    // through. One temple is enough on a turned face.
    glasses: (_, isFront) =>
        isFront
            ? rect(-6.4, -1, 4.8, 3.8, { fill: '#cfeaff55', stroke: DARK, width: 0.8, round: 1.2 }) +
              rect(-0.6, -1, 4.8, 3.8, { fill: '#cfeaff55', stroke: DARK, width: 0.8, round: 1.2 }) +
              path('M4.2 .2L7.4 -.6', { stroke: DARK, width: 0.8 })
            : '',
    // The hem bows upwards in front, to about y -5.5 in the middle, to free the forehead, and
    // downwards behind, to about -1.8, to cover the back of the head.
    beret: ({ accent }, isFront) =>
        path(
            isFront
                ? 'M-8 -4.4Q-11 -11.6 -1 -12.4Q10 -12.6 11.4 -6.4Q10 -3.4 7.4 -4.2Q0 -6.6 -8 -4.4z'
                : 'M-8.4 -3Q-10.6 -12.4 0 -12.4Q10.6 -12.4 9 -3Q0 -.6 -8.4 -3z',
            { fill: round(accent) },
        ),
    // The peak reaches left to x -10.4, the way the face looks, and is darker than the crown so
    // that it reads as a separate part.
    cap: ({ accent }, isFront) =>
        path('M-7.8 -3.6Q-8.4 -11.4 0 -11.4Q8.4 -11.4 7.8 -3.6Q0 -5.6 -7.8 -3.6z', { fill: round(accent) }) +
        (isFront ? path('M-10.4 -2.6Q-6 -6.4 2.6 -5L1 -2.8Q-5 -3.6 -10.4 -2.6z', { fill: lit(accent, -0.35) }) : ''),
    // Takes its browns from here and ignores the person's colours.
    flatCap: (_, isFront) =>
        path('M-8.4 -3.4Q-10.6 -11 1 -11.4Q11 -11 9 -3Q0 -6 -8.4 -3.4z', { fill: round('#8a6a48') }) +
        (isFront ? path('M-10.6 -2.4Q-6 -6 2.6 -4.8L1 -2.6Q-5 -3.4 -10.6 -2.4z', { fill: '#6a4a30' }) : ''),
    // The fur goes on after the crown and covers its lower edge. Its outline drops to about y 5 on
    // the right, over the ear at x 6.8.
    furCap: ({ cloth }, isFront) =>
        path('M-7.8 -4Q-8.4 -12.6 0 -12.6Q8.4 -12.6 7.8 -4z', { fill: round(cloth) }) +
        path('M-9 -3.4Q-9.6 -8.6 0 -8.8Q9.6 -8.6 9 -3.4L9.6 4.6Q7 6.4 6 3.4L5.6 -2.6Q0 -4.6 -9 -3.4z', {
            fill: round('#a8835a'),
        }) +
        (isFront ? ellipse(-2.4, -6.4, 1.5, 1.5, { fill: '#d8432c' }) : ''),
    // Looks alike from both sides, so it takes no view. Brim, crown and band must keep this order,
    // each covering the edge of the one before.
    hat: ({ cloth, accent }) =>
        ellipse(0, -4.6, 13, 3.4, { fill: round(mix(cloth, '#8a5a5a', 0.4)) }) +
        path('M-6.8 -5.2Q-8 -13.8 -1.6 -12.6Q0 -13.6 2 -12.6Q8 -13.6 6.8 -5.2Q0 -3.2 -6.8 -5.2z', {
            fill: round(mix(cloth, '#8a5a5a', 0.4)),
        }) +
        path('M-7 -6.6Q0 -4.6 7 -6.6', { stroke: accent, width: 1.8 }),
    // The badge centres on x -1.6 in front, following the turned face, and on x 0.4 from behind.
    helmet: ({ cloth, accent }, isFront) => {
        // Mixing in grey keeps the helmet apart from the clothes while it still varies with them.
        const color = mix(cloth, '#59636b', 0.4);
        return (
            path(
                isFront
                    ? 'M-8.8 1.4Q-10 -11.6 0 -11.6Q10 -11.6 8.8 3Q8 4 7 3.4Q6.6 -2 4 -4Q-2 -5.4 -6.4 -3.4Q-7.4 0 -8.8 1.4z'
                    : 'M-9 3.4Q-10 -11.8 0 -11.8Q10 -11.8 9 3.4Q0 7.4 -9 3.4z',
                { fill: round(color) },
            ) + rect(isFront ? -3.6 : -1.6, -10.6, 4, 3.4, { fill: accent, round: 0.8 })
        );
    },
    // In front this is an arch, open between about x -5.4 and 5.6 and below y -5.2, so the face
    // stays visible; from behind it is a closed shell.
    hood: ({ cloth }, isFront) =>
        path(
            isFront
                ? 'M-9 7.4q-3.4 -19 9 -19q12.4 0 9.8 19l-4.2 1q3 -13.6 -5.6 -13.6q-7.8 0 -5.4 13.4z'
                : 'M-9.4 8.6q-3 -20.4 9.4 -20.4q12.4 0 9.4 20.4q-9.4 3 -18.8 0z',
            { fill: round(lit(cloth, -0.08)) },
        ),
    // The ear piece spans x 5.4 to 9.8 and so hides the ear. The arm of the microphone ends at y
    // 6.6, just under the mouth at 5.2.
    headset: ({ accent }, isFront) =>
        path('M-7.6 -.6Q-8 -10.6 0 -10.8Q8 -10.6 7.8 .4', { stroke: '#23282d', width: 1.6 }) +
        rect(5.4, -2, 4.4, 6, { fill: '#343b42', round: 1.6 }) +
        rect(isFront ? 8 : -9.4, -0.6, 1.4, 3, { fill: accent, round: 0.7 }) +
        (isFront ? path('M6.6 4Q4 8 -1.6 6.6', { stroke: '#23282d', width: 1 }) : ''),
    // Covers the mouth, which face has already drawn by then. From behind, the strap runs over the
    // hair.
    mask: ({ accent }, isFront) =>
        isFront
            ? path('M-6.8 2.2Q-1.4 3.4 6.6 1.4Q6.8 7 2 9.2Q-3 10 -5.6 7.6z', { fill: round('#444b50') }) +
              ellipse(-2, 6, 2.3, 2.2, { fill: '#8a959d' }) +
              ellipse(3, 5.8, 1.8, 1.9, { fill: accent })
            : path('M-7.4 1h14.8', { stroke: '#23201e', width: 1.4 }),
    // The glow comes first, so the solid band stays crisp on top of it. That band covers both eyes
    // but leaves the mouth free.
    visor: ({ accent }, isFront) =>
        isFront
            ? ellipse(-1.4, 0.6, 9, 4.4, { fill: faint(accent, 0.35) }) +
              path('M-7.6 -1.8Q0 -3.4 7.2 -1.6L6.8 2Q2 3.6 -.6 1.6Q-3.6 3.6 -7 2.2z', {
                  fill: round(lit(accent, 0.15)),
              }) +
              path('M-6 -1Q-1 -2 4 -1.2', { stroke: '#ffffff', width: 0.7, opacity: 0.8 })
            : path('M-7.6 -.4h15.2', { stroke: '#14181b', width: 1.6 }),
    // The ridge stops at y -4.8, inside the shell, and the brim comes last to cover the shell's
    // hem.
    hardhat: ({ accent }, isFront) =>
        path('M-8.4 -2.8Q-9.4 -12.4 0 -12.4Q9.4 -12.4 8.4 -2.8Q0 -5 -8.4 -2.8z', { fill: round(accent) }) +
        path('M-1.8 -12.2h3.6v7.4h-3.6z', { fill: lit(accent, 0.4) }) +
        path(
            isFront
                ? 'M-11 -1.8Q-4 -6 9.4 -3.4L9 -1.8Q-2 -3.8 -11 -1.8z'
                : 'M-9.6 -1.6Q0 -4.4 9.6 -1.6L9 -.2Q0 -2.6 -9 -.2z',
            {
                fill: lit(accent, -0.2),
            },
        ),
    // The netting is painted over the finished face and is a third opaque, so the face shows
    // through. The brim follows it to hide its straight upper edge at y -5.
    veil: ({ accent }) =>
        path('M-11 -5L-9.6 11Q0 14.4 9.6 11L11 -5z', { fill: '#12181c55', stroke: '#12181c88', width: 0.6 }) +
        ellipse(0, -5.4, 14.6, 3.8, { fill: round(lit(accent, -0.1)) }) +
        path('M-6.6 -6Q-7 -13.4 0 -13.4Q7 -13.4 6.6 -6Q0 -3.8 -6.6 -6z', { fill: round(accent) }) +
        path('M-6.7 -7.2Q0 -5 6.7 -7.2', { stroke: '#3a2c22', width: 1.4 }),
    // The feathers come first so that the cap hides their roots. Beads follow the curve of the
    // cap: at x 0 one sits at y -13.4, at x 7.4 it drops by 7.4 * 7.4 * 0.07, about 3.8, to -9.6.
    crown: ({ accent }, isFront) => {
        // Drawn twice, as a brown line and then as pale dashes 1.4 long with gaps of 2.2, which
        // gives the barred look.
        const feather = 'M3 -12Q8 -24 20 -24Q30 -22 33 -12';
        // Starts at y -12, below the cap's top at -14.6; a higher start would show a loose end.
        const other = 'M-2 -12Q-4 -23 -14 -26Q-22 -26 -28 -19';
        return (
            [feather, other]
                .map(
                    (d) =>
                        path(d, { stroke: '#5d3a22', width: 2.2, more: 'stroke-linecap="round"' }) +
                        path(d, { stroke: '#e8c98a', width: 1.8, more: 'stroke-dasharray="1.4 2.2"' }),
                )
                .join('') +
            path('M-8.6 -2Q-10 -12 0 -14.6Q10 -12 8.6 -2Q0 -5 -8.6 -2z', { fill: round('#e0a83a') }) +
            [-7.4, -3.8, 0, 3.8, 7.4]
                .map((x) => ellipse(x, -13.4 + x * x * 0.07, 1.6, 1.6, { fill: round(accent) }))
                .join('') +
            path(isFront ? 'M-8.8 -2.4Q0 -5.4 8.8 -2.4' : 'M-8.8 -1Q0 2 8.8 -1', { stroke: '#27507a', width: 1.8 })
        );
    },
    // The dark band overlaps the crown's lower edge, and the peak in turn overlaps the band, so
    // the order matters.
    peaked: ({ cloth, accent }, isFront) =>
        path('M-11.4 -8.4Q-6 -13 0 -13Q8 -13 11 -8.4Q10 -5.4 7.8 -4.4Q0 -6.6 -7.8 -4.4Q-10.4 -6 -11.4 -8.4z', {
            fill: round(cloth),
        }) +
        path('M-7.8 -4.6Q0 -7 7.8 -4.6L7.6 -2.6Q0 -4.8 -7.6 -2.6z', { fill: '#1c2024' }) +
        (isFront
            ? path('M-9.6 -1.4Q-5 -5 3 -4L1.6 -1.8Q-5 -3 -9.6 -1.4z', { fill: '#0f1214' }) +
              ellipse(-2.4, -8.6, 1.7, 1.9, { fill: accent })
            : ''),
    // Made of strokes, not filled shapes. The loose ends hang at the right in front; from behind
    // they are part of the same path and share its width.
    headband: ({ accent }, isFront) =>
        path(isFront ? 'M-7.6 -4.6Q0 -6.6 7.4 -3.6' : 'M-7.6 -2.6Q0 -.6 7.6 -2.6M1 -2l4 7M1 -2l.6 7', {
            stroke: accent,
            width: 2.4,
        }) + (isFront ? path('M7 -4l5 2M7 -3.6l4.4 5', { stroke: accent, width: 1.8 }) : ''),
    // Multiplying the x values by -1 and 1 mirrors one ear to both sides. The hoop is drawn last,
    // across their roots.
    ears: ({ accent }) =>
        [-1, 1]
            .map(
                (side) =>
                    path(`M${side * 8.4} -6.4L${side * 8.8} -14.6Q${side * 4} -14.4 ${side * 2.4} -9.6z`, {
                        fill: round(accent),
                    }) + path(`M${side * 7.2} -8.4L${side * 7.4} -12.4L${side * 4.6} -10.4z`, { fill: '#f2dcc0' }),
            )
            .join('') + path('M-7.8 -3Q-7 -10.4 0 -10.6Q7 -10.4 7.8 -3', { stroke: '#23201e', width: 1.2 }),
    // Circles go from large to small around x 1.6, over the eye at 1.2. The grey rim starts at x
    // -1.7, so the eye at -4 stays visible.
    scope: ({ accent }, isFront) =>
        isFront
            ? path('M-7.4 -3Q0 -5 7.4 -2.4', { stroke: '#2a2f33', width: 1.3 }) +
              ellipse(1.6, 0.8, 5, 4.6, { fill: faint(accent, 0.35) }) +
              ellipse(1.6, 0.8, 3.3, 3.1, { fill: '#59636b' }) +
              ellipse(1.6, 0.8, 2.3, 2.1, { fill: lit(accent, 0.3) })
            : path('M-7.4 -2h14.8', { stroke: '#2a2f33', width: 1.3 }),
};

/**
 * Sits on the face, so the front hair falls over it. Gear not listed here is painted above the
 * hair, which is where a new kind lands by default.
 */
const LOW: readonly Gear[] = ['glasses', 'mask', 'visor', 'scope'];

/** The head in its place, tilted by so many degrees, and hair that falls over the shoulders. */
export function heroHead(look: PersonLook, isFront: boolean, [x, y]: Point, tilt: number) {
    // Without gear the empty list lets the filters below run and yield nothing.
    const { skin, hairCut, gear = [] } = look;
    // Fair hair would be taken for skin at this size.
    const hair = lit(look.hair, -0.08);
    // SVG applies the rightmost transform first: the head is scaled and turned about its own
    // middle, then moved. So the given point is not scaled, while a point 7 from the middle ends
    // 8.12 away.
    const at = (content: string): string =>
        group(`transform="translate(${num(x)} ${num(y)}) rotate(${num(tilt)}) scale(${SIZE})"`, content);
    const cut = CUTS[hairCut];
    // Called once for each group, so a piece is drawn once. With a headset and glasses, the
    // glasses go under the hair and the headset over it. Within a group the order of the person's
    // list decides what lies on top.
    const worn = (isLow: boolean): string =>
        gear
            .filter((name) => LOW.includes(name) === isLow)
            .map((name) => WORN[name](look, isFront))
            .join('');
    // Darker in front, where it hangs behind the head and would otherwise merge with the hair on
    // top.
    const fall = cut.long ? path(cut.long, { fill: round(lit(hair, isFront ? -0.2 : 0)) }) : '';
    // The ear precedes the skull, which hides its inner half. Gear doesn't remove hair, so a
    // mohawk reaching y -17 stands out above a cap that ends at -11.4. From behind, the skull
    // itself takes the hair colour unless bald, so no skin shows beside a narrow cut.
    const head = isFront
        ? [
              ellipse(6.8, 1, 1.7, 2.3, { fill: lit(skin, -0.25) }),
              ellipse(0, 0, 7, 7.8, { fill: round(skin) }),
              face(look),
              worn(true),
              cut.front ? path(cut.front, { fill: round(hair) }) : '',
              worn(false),
          ]
        : [
              ellipse(0, 0, 7, 7.8, { fill: round(hairCut === 'bald' ? skin : hair) }),
              cut.back ? path(cut.back, { fill: round(hair) }) : '',
              worn(true),
              worn(false),
          ];
    return { head: at(head.join('')), fall: fall && at(fall) };
}

/**
 * The order of the list matters: painted marks lie under the eyes, the patch covers the eye at
 * 1.2, and the mouth comes last, over the beard. The mark called mask is paint on the skin,
 * unrelated to the gear of that name.
 */
function face({ woman, dead, old, skin, hair, eyes, beard, marks = [] }: PersonLook): string {
    // Old people get far less of the dark colour, so grey or white hair shows in their brows.
    const brow = mix(hair, DARK, old ? 0.1 : 0.5);
    // The eyes sit at -4 and 1.2, centred on -1.4, which turns the face to the left. The dead get
    // a glow with a bright core, without brows or any difference for a woman.
    const eye = (x: number): string =>
        dead
            ? ellipse(x, 0.8, 2.5, 2, { fill: faint(eyes, 0.45) }) +
              ellipse(x, 0.8, 1.35, 1.15, { fill: lit(eyes, 0.5) })
            : ellipse(x, 0.9, woman ? 1.35 : 1.15, woman ? 1.6 : 1.3, { fill: '#f6f2ec' }) +
              ellipse(x - 0.2, 1, 0.9, woman ? 1.35 : 1.15, { fill: mix(eyes, DARK, 0.55) }) +
              path(`M${x - 1.8} ${woman ? -1 : -1.2}Q${x} ${woman ? -2 : -1.9} ${x + 1.7} -1`, {
                  stroke: brow,
                  width: woman ? 0.7 : 1,
              });
    // Stubble uses this at 0.35 opacity, so the skin shows through, while a full beard is shaded
    // from it.
    const chin = mix(hair, DARK, 0.2);
    return [
        path('M1 7.6q6 -1 5.8 -8q-2 5 -5.8 8z', { fill: lit(skin, -0.35), opacity: 0.55 }),
        marks.includes('mask')
            ? path('M-6.8 -3L-1.6 -1L-1.6 3L-6.6 2.6zM5.8 -3L-.6 -1L-.6 3L5.4 2.6z', { fill: '#c3271f' }) +
              path('M-2.2 -7h2l.4 8h-2.6z', { fill: '#f6efe4' })
            : '',
        marks.includes('paint') ? path('M-6.6 2.6L5.4 2', { stroke: '#20282c', width: 1.3, opacity: 0.8 }) : '',
        beard === 'full' || beard === 'long'
            ? path('M-6.8 1.6Q-6.6 9 -1 10Q6 8.8 6.4 .6Q4.6 4.2 -1.4 3.6Q-5.4 4 -6.8 1.6z', { fill: round(chin) })
            : '',
        beard === 'stubble'
            ? path('M-6.4 3Q-5 8.6 -.6 8.6Q5 7.6 6 2Q3 5 -1.6 4.2z', { fill: chin, opacity: 0.35 })
            : '',
        eye(-4),
        eye(1.2),
        marks.includes('patch')
            ? ellipse(1.2, 0.8, 2.2, 2.1, { fill: DARK }) + path('M-7 -4.6L6.8 2', { stroke: DARK, width: 0.7 })
            : '',
        marks.includes('plaster') ? rect(-3.8, 2.2, 4, 1.3, { fill: '#e0c8a0', round: 0.6 }) : '',
        beard === 'moustache' || beard === 'goatee'
            ? path('M-4.6 4.4Q-1.8 2.6 1.4 4.2Q-1.6 4.6 -4.6 4.4z', { fill: chin })
            : '',
        beard === 'goatee' ? path('M-3.2 6.4h3L-1.4 10z', { fill: chin }) : '',
        dead
            ? ellipse(-1.8, 4.9, 2.4, 1.7, { fill: '#2a0f0c' }) + path('M-3.6 4h3.6', { stroke: '#d8d2b8', width: 0.8 })
            : path('M-3.4 5.2h3', { stroke: woman ? '#b8443f' : lit(skin, -0.55), width: woman ? 1.1 : 0.9 }),
    ].join('');
}
