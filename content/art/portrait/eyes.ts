/*
 * Draws both eyes and their brows from the features of a look. Each eye is built once around its
 * own origin, with the outer corner at positive x, and then put in place; the far one is mirrored
 * and narrowed to 74 percent. The dead get a glow and no brow, whether they blink or not; others
 * get a closed or an open eye with the brow on top.
 */
import { mix } from '../color';
import { around, blur, clip, down, ellipse, group, num, path } from '../svg';
import type { PersonLook } from './look';
import { outlineOf } from './outline';
import { skinOf } from './skin';

/** The eyes and brows of a head, drawn over all its shade: nothing may dim them. The far one is cut by the outline of the face. */
export const eyes = (look: PersonLook): string =>
    clip(outlineOf(look), eye(look, -1)) + (look.marks?.includes('patch') ? patch : eye(look, 1));

/**
 * Replaces the whole near eye, brow included. The strap comes first so that the cup covers its
 * middle.
 */
const patch =
    path('M-66 -40L80 -22', { stroke: '#1c1216', width: 5 }) +
    path('M-6 -8C4 -18 32 -18 39 -6C40 14 30 26 16 27C2 25 -8 10 -6 -8z', {
        fill: around(0.35, 0.25, 0.9, '#5a4a48', '#241a1e', '#0c080c'),
    });

function eye(look: PersonLook, side: 1 | -1): string {
    const { woman, blinks, features = {} } = look;
    const { width = 1, open = 1, apart = 0, tilt = 0 } = features.eyes ?? {};
    const [w, h, iris] = woman ? [20.5, 12, 11.4] : [17, 9, 9];
    // Only 70 percent of a deviation from 1 counts, which tames extreme features. A width of 1.2
    // turns 17 into 17 * 1.14 = 19.38. The iris takes half of it, 9 * 1.1 = 9.9, and ignores how
    // far the eye is open.
    const [wide, high] = [w * (1 + (width - 1) * 0.7), h * (1 + (open - 1) * 0.7)];
    // Apart is split between the eyes: 4 moves them to -43.5 and 17. The tilt turns inside the
    // mirrored group, so a positive one raises the outer corner of both eyes.
    return group(
        `transform="translate(${side < 0 ? -41.5 - apart * 0.5 : 15 + apart * 0.5} 4) scale(${side < 0 ? -0.74 : 1} 1)"`,
        group(
            `transform="rotate(${num(-tilt * 0.6)})"`,
            look.dead
                ? ember(look)
                : blinks
                  ? closed(look, wide, high)
                  : opened(look, wide, high, iris * (0.5 + 0.5 * width), side),
        ),
        look.dead ? '' : brow(look),
    );
}

/**
 * Side undoes the mirroring for the iris. Its shift of -1.5 * side ends up to the left in both
 * eyes, so they look the same way.
 */
function opened(look: PersonLook, w: number, h: number, radius: number, side: number): string {
    const { woman, eyes: color } = look;
    const { shade } = skinOf(look);
    // The upper lid from the inner corner to the outer, which lies 5 higher. It is left open
    // because the eye's outline, the shadow of the lid and the lashes all continue from it.
    const top = `M${num(-w)} 3C${num(-0.7 * w)} ${num(-0.9 * h)} ${num(0.1 * w)} ${num(-1.35 * h)} ${num(w)} -2`;
    const shape = `${top}C${num(0.7 * w)} ${num(0.75 * h)} ${num(-0.5 * w)} ${num(0.95 * h)} ${num(-w)} 3z`;
    const wing = woman ? 7 : 2;
    const thick = woman ? 5 : 3.4;
    // Both look at the player: only what surrounds them is mirrored.
    const ball = group(
        `transform="translate(${-1.5 * side} 1.4) scale(${side} 1)"`,
        ellipse(0, 0, radius, radius * 1.06, { fill: mix(color, '#0c0a14', 0.78) }),
        ellipse(0, 0, radius * 0.84, radius * 0.9, {
            fill: down(mix(color, '#0c0a14', 0.45), color, mix(color, '#ffffff', 0.62)),
        }),
        path(
            `M${num(-radius * 0.6)} ${num(radius * 0.36)}Q0 ${num(radius * 1.16)} ${num(radius * 0.6)} ${num(radius * 0.36)}Q0 ${num(radius * 0.74)} ${num(-radius * 0.6)} ${num(radius * 0.36)}z`,
            {
                fill: mix(color, '#ffffff', 0.72),
                opacity: 0.85,
            },
        ),
        ellipse(0, 0, radius * 0.42, radius * 0.46, { fill: '#08060c' }),
        ellipse(-radius * 0.34, -radius * 0.4, radius * 0.3, radius * 0.3, { fill: '#ffffff' }),
        ellipse(radius * 0.4, radius * 0.42, radius * 0.13, radius * 0.13, { fill: '#bfe4ff' }),
    );
    // The clip cuts the iris and the lid's shadow to the eye. The lashes follow it and cover the
    // hard upper edge.
    return [
        path(shape, { fill: down('#8d7f8e', [0.4, '#fff8ec'], '#fff8ec') }),
        clip(
            shape,
            ball,
            blur(
                1.4,
                path(`${top}V-30H${num(-w)}z`, { fill: '#2a1420', opacity: 0.55, more: 'transform="translate(0 3)"' }),
            ),
        ),
        path(
            `${top}L${num(w + wing)} ${num(-3 - wing * 0.7)}C${num(0.3 * w)} ${num(-1.35 * h - thick * 1.2)} ${num(-0.6 * w)} ${num(-0.95 * h - thick * 0.8)} ${num(-w)} 3z`,
            { fill: '#1c0e12' },
        ),
        path(
            `M${num(-0.75 * w)} ${num(-h * 0.95 - 3)}C${num(-0.3 * w)} ${num(-h * 1.5 - 5)} ${num(0.5 * w)} ${num(-h * 1.45 - 5)} ${num(w * 1.1)} ${num(-h * 0.8 - 5)}`,
            {
                stroke: shade,
                width: 1.7,
                opacity: 0.6,
            },
        ),
        path(
            `M${num(-0.6 * w)} ${num(0.62 * h + 1)}C${num(-0.1 * w)} ${num(0.98 * h)} ${num(0.6 * w)} ${num(0.7 * h)} ${num(w)} 0`,
            {
                stroke: shade,
                width: 1.5,
                opacity: 0.6,
            },
        ),
    ].join('');
}

/** The lid reaches down to the lashes, and shows how round the eye is. */
function closed(look: PersonLook, w: number, h: number): string {
    const { own, shade, light } = skinOf(look);
    // Behind a mask the lid takes on red too; otherwise it would show as a patch of bare skin.
    const color = look.marks?.includes('mask') ? mix(own, '#c3271f', 0.8) : own;
    const low = num(h * 1.05);
    // Runs back from the outer corner to the inner one, and serves both as the lid's lower edge
    // and as the line of lashes, so the two can't come apart. With h = 9 it sinks to about y = 7.
    const lashes = `C${num(w * 0.55)} ${low} ${num(-w * 0.45)} ${low} ${num(-w)} 3`;
    return (
        path(
            `M${num(-w)} 3C${num(-0.7 * w)} ${num(-1.1 * h)} ${num(0.1 * w)} ${num(-1.5 * h)} ${num(w)} -2${lashes}z`,
            {
                fill: down(mix(color, shade, 0.75), mix(color, light, 0.35), color),
            },
        ) +
        path(`M${num(w + (look.woman ? 6 : 1))} ${look.woman ? -3 : -1}L${num(w)} -1${lashes}`, {
            stroke: '#1c0e12',
            width: look.woman ? 3.8 : 2.8,
            more: 'stroke-linecap="round" stroke-linejoin="round"',
        })
    );
}

function brow({ woman, old, hair, features = {} }: PersonLook): string {
    const { weight = 1, lift = 0, frown = 0 } = features.brows ?? {};
    // A mouth that turns down counts as 0 and leaves the brows alone. A smile of 1 adds 5.4
    // degrees, which lowers the outer ends by about 4.
    const smile = Math.max(0, features.mouth?.smile ?? 0);
    // Added to the points of the lower edge only, so heavier brows grow down towards the eye: a
    // weight of 1.5 lowers that edge by 2.
    const more = num((weight - 1) * 4);
    const d = woman
        ? `M-22 -14C-14 -25 6 -32 26 -21C12 -27 -4 ${-21 + Number(more)} -16 ${-14 + Number(more)}z`
        : `M-22 -13C-10 -23 8 -28 26 -18C22 -15 10 ${-18 + Number(more)} 0 ${-16 + Number(more)}C-8 ${-14 + Number(more)} -16 ${-9 + Number(more)} -20 ${-5 + Number(more)}z`;
    // They turn around their inner ends: the fierce draw these down, the merry the outer ones.
    return group(
        `transform="translate(0 ${num(-lift * 0.6)}) rotate(${num(-0.6 * frown + 9 * smile * 0.6)} -20 -11)"`,
        path(d, { fill: mix(hair, '#140c10', old ? 0.12 : woman ? 0.4 : 0.5) }),
    );
}

/** What glows in the sockets of the dead. */
const ember = ({ eyes: color }: PersonLook): string =>
    ellipse(0, 2, 17, 10, { fill: '#12060a' }) +
    blur(5, ellipse(0, 2, 15, 9, { fill: color, opacity: 0.9 })) +
    ellipse(0, 2, 7, 6.4, { fill: around(0.5, 0.5, 0.5, '#ffffff', mix(color, '#ffffff', 0.5), color) });
