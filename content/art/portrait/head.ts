/*
 * Builds the markup of a head as one string, in which order is depth: a later piece covers an
 * earlier one. `face` derives skin tones and outline from the look, fills the outline with a
 * gradient, then lays shade, decay, marks and wrinkles over it, clipped to that same outline. Ear,
 * beard, nose and mouth follow outside the clip. Marks and tells are looked up twice, in a table
 * for the clipped layer and in another for the top layer. Nothing is kept between calls, so equal
 * looks give equal drawings as far as the helpers here go.
 */
import { mix } from '../color';
import { between, blur, clip, ellipse, path } from '../svg';
import type { Mark, PersonLook, Tell } from './look';
import { beard } from './beard';
import { mouth, nose } from './features';
import { outlineOf } from './outline';
import { skinOf, type Skin } from './skin';

/** Where hair shades the forehead. */
const HAIRLINE = 'M-62 -66C-30 -104 30 -98 64 -50';

/** The face without its eyes: those come after all shade. `brim` is the lower edge of what shades the forehead. */
export function face(look: PersonLook, brim = HAIRLINE): string {
    // Marks come before tells, so within one layer a tell covers a mark. A name listed twice is
    // drawn twice, which makes translucent ones denser. A name with no entry in a table adds an
    // empty string there.
    const skin = skinOf(look);
    const outline = outlineOf(look);
    const marks = [...(look.marks ?? []), ...(look.features?.tells ?? [])];
    return [
        path(outline, {
            fill: between(
                [-64, -34],
                [74, 30],
                [0, skin.light],
                [0.34, skin.own],
                [0.56, skin.red],
                [0.74, skin.shade],
                [1, skin.deep],
            ),
        }),
        clip(
            outline,
            planes(look, skin),
            look.dead ? decay(skin) : '',
            blur(4, path(`${brim}V-150H-90z`, { fill: skin.deep, opacity: 0.55 })),
            ...marks.map((mark) => UNDER[mark]?.(skin) ?? ''),
            look.old ? lines(skin) : '',
        ),
        ear(skin),
        beard(look),
        nose(look, skin),
        mouth(look, skin),
        ...marks.map((mark) => OVER[mark]?.(skin) ?? ''),
    ].join('');
}

/**
 * Drawn after the clip because it reaches to about x 80, past the edge of the face. Its points are
 * fixed and don't pass through `shaped`, so the ear stays put when cheeks or jaw change the
 * outline.
 */
const ear = (skin: Skin): string =>
    path('M54 -20C58 -34 78 -32 81 -12C83 8 75 18 72 30C69 41 57 41 54 28C51 12 51 -6 54 -20z', {
        fill: between([50, -24], [84, 24], mix(skin.own, skin.red, 0.6), skin.red, skin.shade),
    }) +
    path('M61 -8C64 -20 75 -16 74 -4C73 5 64 6 66 14C67 21 63 25 61 23', {
        stroke: skin.deep,
        width: 2.4,
        opacity: 0.6,
    });

/** What makes brow, cheekbone and jaw: the side that the lamp doesn't reach, hollows, and four lights. */
function planes({ woman, old, features: { tells = [] } = {} }: PersonLook, skin: Skin): string {
    // The border between light and shade, from crown to chin, moved right by `x`. Closing at 120
    // lies well outside the face, so the clip decides the right edge. Drawn in red at 0 and in
    // shade at 10, it leaves a reddish band about 10 wide where the light turns.
    const side = (x: number): string =>
        `M${30 + x} -118C${44 + x} -84 ${34 + x} -56 ${33 + x} -32C${44 + x} -14 ${48 + x} 8 ${37 + x} 26C${27 + x} 44 ${22 + x} 60 ${10 + x} 82C${2 + x} 96 ${x - 6} 106 ${x - 14} 110H120V-118z`;
    const dark = (d: string, opacity: number): string => path(d, { fill: skin.shade, opacity });
    // The lights have a fixed warm colour and not one from `skin`, so on dark skin they differ
    // more from their surroundings; the opacity is what keeps them soft.
    const light = (x: number, y: number, width: number, height: number, opacity: number): string =>
        ellipse(x, y, width, height, { fill: '#fff0d0', opacity });
    // `hollow` has no entry in `UNDER` or `OVER`; it works here, by raising the opacity of the
    // cheek shadow from 0.3 to 0.62. Without features the defaults in the signature give an empty
    // list.
    const gaunt = tells.includes('hollow') ? 0.62 : 0.3;
    return [
        blur(4, path(side(0), { fill: skin.red, opacity: 0.55 })),
        blur(4, dark(side(10), woman ? 0.72 : 0.86)),
        blur(5, path('M60 -130V120H130V-130z', { fill: skin.deep, opacity: 0.6 })),
        blur(
            4,
            dark(
                'M-62 -14C-50 -20 -34 -18 -27 -8L-28 10C-38 16 -54 14 -62 6zM-8 -8C2 -20 28 -20 38 -8C40 6 30 16 14 16C0 16 -8 8 -8 -8z',
                woman ? 0.42 : 0.58,
            ),
            dark('M-36 44C-28 48 -14 48 -4 44C-8 54 -28 54 -36 44z', 0.42),
            dark('M-38 76C-28 80 -12 80 -2 75C-8 84 -30 86 -38 76z', 0.55),
        ),
        woman ? '' : blur(5, dark('M4 44C14 40 26 40 32 34C26 54 16 66 4 74C8 62 8 52 4 44z', gaunt)),
        blur(
            5,
            light(-26, -72, 27, 17, 0.4),
            light(-52, 26, 7, 10, 0.5),
            light(12, 30, 13, 8, woman ? 0.5 : 0.34),
            light(-24, 91, 10, 6, 0.4),
        ),
        woman || old ? blur(6, ellipse(16, 34, 15, 9, { fill: '#e0503c', opacity: 0.3 })) : '',
    ].join('');
}

/**
 * Comes last inside the clip, so the wrinkles stay visible over paint, dirt or a mask and end at
 * the edge of the face.
 */
function lines(skin: Skin): string {
    // One path with several strokes: two across the forehead, folds beside nose and mouth, three
    // short ones at the outer eye corner, two below the eyes. The light strokes further down
    // repeat some of these about 3 units to the right or below (`M6 36` becomes `M9 36`), which
    // makes them look like creases; move both together.
    const d =
        'M-44 -66C-20 -74 8 -74 28 -66M-40 -52C-20 -59 6 -59 28 -52M-46 38C-52 46 -52 54 -50 60M6 36C14 44 18 54 18 64M44 -6l10 -5M46 2l11 0M45 9l9 5M-2 21C8 27 24 27 34 20M-54 19C-48 24 -38 24 -32 20';
    return (
        blur(2, ellipse(17, 30, 13, 7, { fill: skin.light, opacity: 0.5 })) +
        path(d, { stroke: skin.shade, width: 2, opacity: 0.7, more: 'stroke-linecap="round"' }) +
        path('M9 36C17 44 21 54 21 64M-40 -49C-20 -56 6 -56 28 -49', { stroke: skin.light, width: 1.4, opacity: 0.6 })
    );
}

/** Hollows, veins and an open wound. */
const decay = (skin: Skin): string =>
    blur(
        5,
        ellipse(-42, 5, 19, 18, { fill: '#1c0a14', opacity: 0.8 }),
        ellipse(15, 5, 27, 19, { fill: '#1c0a14', opacity: 0.8 }),
    ) +
    blur(4, path('M2 36C18 38 30 34 38 26C30 52 18 70 4 84z', { fill: '#20141c', opacity: 0.7 })) +
    path('M-56 -60q14 12 10 26q10 8 6 16M40 -80q-8 18 4 30q-10 10 -4 26M40 30q8 10 -2 22q4 8 -4 16M-48 40q-4 14 4 22', {
        stroke: mix(skin.own, '#4a1a4a', 0.7),
        width: 2,
        opacity: 0.6,
    }) +
    path('M-8 -92L20 -82L30 -60L12 -66L-2 -58L-10 -74z', { fill: '#6a1a16', opacity: 0.9 }) +
    path('M-2 -84L18 -76L20 -68L6 -72z', { fill: '#d8cfb4', opacity: 0.75 });

/**
 * Partial, because a name may be drawn in one layer, in the other or elsewhere. Callers therefore
 * need the optional call and the fallback to an empty string.
 */
type Marks = Partial<Record<Mark | Tell, (skin: Skin) => string>>;

/** What lies on the skin and follows its light. */
const UNDER: Marks = {
    // Two bands, one on each cheek, slightly translucent so that the shading of `planes` still
    // shows through.
    paint: () => path('M-62 17L-34 26L-34 33L-62 27zM-2 28L44 15L45 24L-2 36z', { fill: '#d8702c', opacity: 0.85 }),
    dirt: () =>
        blur(2.5, path('M14 -66l26 6l-6 14l-22 -6zM4 40l22 -8l6 12l-20 12z', { fill: '#2f2219', opacity: 0.5 })),
    // For the stage: red up to the temples, a flame on the forehead.
    mask: () =>
        blur(
            1.5,
            path('M-64 -50C-50 -44 -32 -24 -27 -6C-28 12 -44 24 -62 22zM64 -62C36 -50 4 -28 -9 -6C-6 16 24 28 58 12z', {
                fill: '#c3271f',
                opacity: 0.85,
            }),
        ) + path('M-20 -104C-10 -78 -12 -56 -19 -34C-28 -56 -30 -78 -20 -104z', { fill: '#c3271f', opacity: 0.9 }),
    // The list gives x, the index gives y: `22 + (i * 7) % 15` runs through 22, 29, 36, 28 and so
    // on, never beyond 22 to 36. It looks scattered, yet is the same at each drawing, so the
    // freckles don't jump when a portrait is drawn again.
    freckles: (skin) =>
        [-53, -48, -42, -38, -4, 3, 9, 16, 23, 30, 0, 12, 20, -50, 27, 6]
            .map((x, i) =>
                ellipse(x, 22 + ((i * 7) % 15), 1.8, 1.5, { fill: mix(skin.own, '#8a3f1e', 0.65), opacity: 0.8 }),
            )
            .join(''),
    bags: (skin) => path('M0 18q14 9 30 0M-54 17q8 7 20 2', { stroke: skin.shade, width: 3, opacity: 0.55 }),
    mole: () => ellipse(14, 55, 2.8, 2.8, { fill: '#2c1014' }),
    stripes: () =>
        path('M-60 24l18 6M-58 34l16 4M8 34l32 -9M10 43l28 -7', {
            stroke: '#d0662a',
            width: 5,
            more: 'stroke-linecap="round"',
        }),
    // Sits close to the middle line of the face, at x -20, with fixed points: the `chin` measure
    // doesn't move it.
    dimple: (skin) => path('M-22 88v8', { stroke: skin.shade, width: 2.6, opacity: 0.7 }),
    tear: () => path('M10 18q-6 9 0 13q6 -4 0 -13z', { fill: '#2a3a44' }),
};

/**
 * Drawn last and without the clip. Toothpick and earring need that, since they reach past the
 * outline, and the plaster would otherwise lie below the nose.
 */
const OVER: Marks = {
    // The scar breaks off between y -27 and 24, which leaves the eye free. The same path is drawn
    // again, thinner, lighter and shifted 1.8 to the left, so that the side towards the lamp looks
    // raised.
    scar: (skin) => {
        const d = 'M14 -62C22 -50 24 -38 22 -27M22 24C26 34 24 44 16 52';
        return (
            path(d, { stroke: mix(skin.own, '#8a2a24', 0.6), width: 3.6, more: 'stroke-linecap="round"' }) +
            path(d, { stroke: skin.light, width: 1.4, more: 'transform="translate(-1.8 .4)"' })
        );
    },
    plaster: () =>
        path('M2 24L34 16Q39 16 40 21Q41 26 37 28L6 36Q0 36 -1 31Q-1 26 2 24z', {
            fill: between([0, 20], [38, 34], '#ffe8c4', '#d8ac7c'),
        }) + path('M12 22l11 -3l3 11l-11 3z', { fill: '#fff6e0' }),
    // Runs from x -34 out to -66, while a usual jaw ends near -48 at that height, so about half of
    // it stands free of the face.
    toothpick: () => path('M-34 64L-66 74', { stroke: '#f0cf90', width: 3.4, more: 'stroke-linecap="round"' }),
    earring: () => ellipse(64, 46, 7, 9, { stroke: '#f0c050', width: 3.6 }),
};
