import { lit, mix } from '../color';
import { across, between, down, ellipse, group, num, path, rect, type Point } from '../svg';
import { cloth } from './cloth';
import { rounded, volume } from './light';
import type { PersonLook } from './look';
import { skinOf } from './skin';

/** How somebody holds a thing. Whatever he holds is drawn around his grip, upright. */
export interface Grip {
    /** Where the hand is, and by how many degrees it leans with what it holds. */
    at?: Point;
    lean?: number;
    /** The hand alone turns further: things that hang are held from above. */
    turn?: number;
    /** Where the sleeve comes from. */
    from?: Point;
    sleeve: string;
    cuff?: string;
    glove?: string;
    /** Slim or heavy. */
    size?: number;
    /** The other hand. */
    other?: true;
}

/** An arm that comes up from below, the thing in its hand, and the fingers around it. */
export function arm(look: PersonLook, grip: Grip, thing = ''): string {
    const { at: [x, y] = [-160, 175], lean = 0, turn = 0, sleeve, cuff = lit(sleeve, 0.12), glove, other } = grip;
    const size = grip.size ?? (look.woman ? 0.86 : 1);
    const [fromX, fromY] = grip.from ?? [x - 54, y + 205];
    const away = Math.hypot(fromX - x, fromY - y);
    /** A point of the arm, so far from the hand, and beside its middle. */
    const on = (far: number, beside: number): string =>
        `${num(x + ((fromX - x) * far - (fromY - y) * beside) / away)} ${num(y + ((fromY - y) * far + (fromX - x) * beside) / away)}`;
    const tube = (start: number, end: number, narrow: number, wide: number): string =>
        `M${on(start, narrow)}Q${on(start - 12, 0)} ${on(start, -narrow)}L${on(end, -wide)}L${on(end, wide)}z`;
    const [wrist, elbow] = [33 * size, 47 * size];
    const skin = skinOf(look);
    const crease = (far: number): string =>
        path(
            `M${on(far, wrist + 6)}Q${on(far + 22, 0)} ${on(far, -wrist - 6)}Q${on(far + 34, 0)} ${on(far, wrist + 6)}z`,
            { fill: mix(sleeve, '#100a24', 0.74), opacity: 0.46 },
        );
    const hold = `translate(${x} ${y}) rotate(${lean})`;
    return [
        volume(
            8,
            path(tube(6, 100, wrist * 0.7, wrist * 0.8), {
                fill: glove ? cloth(glove) : between([x - 30, y], [x + 30, y], skin.light, skin.own, skin.red),
            }),
        ),
        volume(
            10,
            path(tube(76, away + 30, wrist, elbow), { fill: cloth(sleeve) }) + [118, 146, 176].map(crease).join(''),
        ),
        volume(6, path(tube(70, 98, wrist * 1.18, wrist * 1.24), { fill: cloth(cuff) })),
        group(`transform="${hold}"`, thing),
        group(`transform="${hold} rotate(${turn}) scale(${other ? -size : size} ${size})"`, fist(look, glove)),
    ].join('');
}

/** Four fingers around something upright, the thumb across them. */
export function fist(look: PersonLook, glove?: string): string {
    const skin = skinOf(look);
    const [light, own, red, shade] = glove
        ? [lit(glove, 0.3), glove, mix(glove, '#8a4a2a', 0.3), lit(glove, -0.45)]
        : [skin.light, skin.own, skin.red, skin.shade];
    const fingers = [40, 44, 43, 36].map((length, i) => {
        const [x, y] = [i === 3 ? -19 : -22, -30 + i * 14.6];
        return [
            rect(x, y, length, 15.5, { fill: down([0, light], [0.5, own], [1, red]), round: 7.7 }),
            path(`M${x + 5} ${y + 15.2}H${x + length - 5}`, { stroke: shade, width: 1.7, opacity: 0.75 }),
            path(`M${x + length * 0.62} ${y + 4}q3 4 0 8`, { stroke: shade, width: 1.8, opacity: 0.6 }),
            glove ? '' : ellipse(x + 5.5, y + 7, 4, 4.2, { fill: mix(light, '#ffb0a0', 0.5), opacity: 0.8 }),
        ].join('');
    });
    return rounded(
        5,
        path('M0 -40C30 -44 46 -24 43 0C41 18 30 34 12 36L2 34z', { fill: across(own, red, shade) }) +
            fingers.join('') +
            path('M-21 -32C-25 -44 -10 -50 8 -49C26 -47 36 -36 33 -27C20 -32 2 -27 -9 -25C-17 -25 -20 -28 -21 -32z', {
                fill: between([-20, -48], [30, -26], light, own, red),
            }),
    );
}

/** A boxing glove: a ball, the thumb, and laces around the wrist. */
export const boxingGlove = (color: string): string =>
    volume(
        10,
        path('M-32 30C-62 10 -66 -40 -42 -64C-14 -88 40 -78 52 -44C62 -12 50 22 34 34z', { fill: cloth(color) }) +
            path('M-30 28H34L32 66C14 72 -12 72 -28 66z', { fill: down('#f4e8d8', '#b8a698') }) +
            path('M-30 44H33', { stroke: color, width: 9 }),
    ) +
    volume(
        6,
        path('M-58 -28C-66 -52 -38 -60 -30 -40C-24 -20 -28 6 -40 8C-52 8 -56 -10 -58 -28z', {
            fill: cloth(lit(color, 0.1)),
        }),
    ) +
    path('M-22 -62C0 -74 28 -66 38 -48', { stroke: '#ffffff', width: 6, opacity: 0.5, more: 'stroke-linecap="round"' });
