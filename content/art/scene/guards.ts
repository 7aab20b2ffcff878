/*
 * Turns a table of outlines into dark figures with a rim of light. Each entry holds path data in
 * the same space, 200 high with the feet at the origin, and one function scales it, moves it and
 * stacks its parts: shadow, bright outlines, dark bodies, folds, then what is worn on the back.
 */
import { faint } from '../color';
import { around, down, ellipse, group, path } from '../svg';

/**
 * Those who keep watch, seen from behind against the light: 200 high, their feet at the origin. What they carry on
 * their backs is drawn over them, what they hold, under them.
 */
const GUARDS = {
    /** A long coat in the wind, a cap, a rifle across the back. */
    captain: {
        held: '',
        body: [
            'M-16 -62C-18 -40 -17 -24 -18 -12C-22 -8 -27 -5 -27 0H-8C-7 -8 -7 -20 -5 -34L-1 -60zM16 -62C18 -42 18 -24 19 -12C23 -8 28 -5 28 0H9C8 -10 7 -22 5 -34L1 -60z',
            'M-8 -164C-18 -161 -27 -157 -30 -148C-34 -130 -36 -112 -34 -96C-33 -90 -31 -86 -27 -84C-26 -72 -29 -52 -34 -36C-26 -40 -20 -40 -14 -36C-8 -40 -2 -40 4 -35C10 -40 18 -38 26 -33C38 -31 50 -34 62 -43C48 -54 35 -72 29 -90C33 -96 35 -104 34 -114C33 -128 33 -140 30 -148C26 -157 18 -161 8 -164z',
            'M-7 -158C-9 -166 -8 -172 -7 -176H7C8 -172 9 -166 7 -158z',
            'M0 -198C-8 -198 -12 -192 -12 -186C-12 -177 -8 -170 0 -170C8 -170 12 -177 12 -186C12 -192 8 -198 0 -198z',
            'M-16 -187C-17 -196 -10 -203 1 -203C11 -203 18 -196 16 -187C10 -184 -10 -184 -16 -187z',
        ],
        worn: 'M-42 -186L-39 -188L-14 -144L-8 -140L8 -112L18 -104C24 -98 27 -90 28 -84L17 -80L6 -100L2 -108L-16 -138L-18 -144z',
        folds: 'M-21 -148C-23 -130 -22 -112 -23 -94M22 -148C24 -130 23 -112 24 -94M-9 -84C-11 -66 -14 -50 -18 -42M12 -84C18 -66 30 -50 44 -42M2 -80C3 -62 6 -48 10 -42M-27 -98C-10 -94 12 -94 28 -98',
    },
    /** Slender, her hair tied, a bow in her hand and arrows on her back. */
    scout: {
        held: 'M-30 -172C-52 -150 -58 -104 -34 -58L-37 -56C-62 -104 -56 -152 -32 -174zM-31 -173L-34 -57L-35.2 -57L-32.2 -173z',
        body: [
            'M-15 -84C-17 -56 -15 -30 -16 -12C-20 -8 -24 -5 -24 0H-7C-6 -12 -4 -36 0 -62C4 -38 9 -18 11 0H28C27 -6 22 -9 19 -12C19 -34 18 -60 15 -84z',
            'M-6 -158C-14 -156 -21 -153 -23 -146C-27 -132 -36 -122 -44 -112C-46 -108 -43 -104 -39 -105C-30 -110 -22 -118 -18 -126C-17 -116 -15 -108 -15 -100C-17 -92 -18 -82 -17 -74C-8 -70 8 -70 18 -74C19 -84 17 -92 15 -100C15 -110 17 -120 18 -128C22 -118 24 -106 30 -94C33 -90 38 -92 37 -97C34 -114 29 -134 23 -146C20 -153 14 -156 6 -158z',
            'M-5 -152C-6 -160 -6 -164 -5 -168H5C6 -164 6 -160 5 -152z',
            'M0 -190C-8 -190 -11 -184 -11 -178C-11 -170 -7 -164 0 -164C7 -164 11 -170 11 -178C11 -184 8 -190 0 -190z',
            'M4 -190C14 -194 24 -186 26 -172C28 -160 34 -152 42 -148C34 -144 24 -148 19 -158C15 -167 14 -176 8 -180z',
        ],
        worn: 'M6 -160L12 -163L-8 -106L-15 -109zM7 -162L6 -174L9 -176L10 -165zM11 -163L12 -178L15 -179L14 -163z',
        folds: 'M-14 -100C-4 -97 6 -97 15 -100M-16 -78C-4 -74 8 -74 17 -78M-12 -146C-13 -132 -12 -118 -13 -106M0 -70V-52',
    },
    /** Broad, bareheaded, a sledgehammer over the shoulder. */
    smith: {
        held: '',
        body: [
            'M-22 -78C-24 -50 -22 -28 -22 -13C-27 -9 -33 -6 -33 0H-9C-8 -12 -8 -26 -5 -44L0 -68L5 -44C8 -26 9 -12 10 0H34C34 -6 28 -9 23 -13C23 -28 25 -50 23 -78z',
            'M-10 -162C-26 -160 -38 -154 -41 -142C-45 -126 -46 -108 -42 -92C-41 -86 -34 -84 -30 -88C-28 -96 -29 -108 -28 -118C-27 -104 -26 -92 -26 -80C-26 -74 -25 -70 -24 -66C-8 -62 10 -62 25 -66C26 -76 27 -92 28 -106C32 -112 38 -118 42 -126C46 -136 44 -146 38 -152C30 -158 22 -161 10 -162z',
            'M-10 -154C-11 -164 -10 -170 -9 -174H9C10 -170 11 -164 10 -154z',
            'M0 -197C-10 -197 -13 -190 -13 -183C-13 -174 -9 -167 0 -167C9 -167 13 -174 13 -183C13 -190 10 -197 0 -197z',
        ],
        worn: 'M34 -120L40 -122L18 -214L12 -212zM-4 -220L38 -230L43 -209L1 -199z',
        folds: 'M-18 -158L14 -68M18 -158L-14 -68M-26 -80C-8 -76 10 -76 26 -80M0 -62V-44M-32 -140C-34 -126 -34 -112 -33 -100',
    },
} as const;

/**
 * The kinds are the keys of the table, so a new entry with the same four fields can be drawn at
 * once. Height measures the figure and not its gear: the smith's hammer reaches up to 230, so at a
 * height of 340 the drawing needs 230 * 1.7 = 391 above the feet.
 */
export function guard(kind: keyof typeof GUARDS, x: number, y: number, height: number, light = '#ffb65c'): string {
    const { held, body, worn, folds } = GUARDS[kind];
    const join = 'stroke-linejoin="round" stroke-linecap="round"';
    // Paints a part with a bright stroke that keeps its full colour down to 45 percent and then
    // fades to a quarter, so the feet are lit least. Half of the stroke lies inside the outline
    // and is covered again by the dark pass.
    const lit = (d: string): string =>
        path(d, { fill: '#0a0d11', stroke: down(light, [0.45, light], faint(light, 0.25)), width: 2.2, more: join });
    const dark = (d: string): string => path(d, { fill: down('#1c232c', '#0c0f13') });
    // All bright parts come before all dark ones. Going part by part would leave lit seams where
    // coat, neck and head overlap; this way light remains only around the joint silhouette. At a
    // height of 352 the scale is 1.76, so the stroke is about 3.9 wide and half of it, 1.9, stays
    // visible. What is held leads both lists and so lies under the body; where it is empty, the
    // filter drops it and no path without data is drawn.
    return group(
        `transform="translate(${x} ${y}) scale(${height / 200})"`,
        ellipse(4, 0, 52, 5, { fill: around(0.5, 0.5, 0.5, '#000000c0', '#00000000') }),
        ...[held, ...body].filter(Boolean).map(lit),
        ...[held, ...body].filter(Boolean).map(dark),
        path(folds, { stroke: '#475261', width: 0.8, opacity: 0.5, more: join }),
        path(worn, { fill: '#07090c', stroke: faint(light, 0.55), width: 0.9, more: join }),
    );
}
