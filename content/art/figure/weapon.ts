/*
 * Draws what a figure holds and what its strike leaves in the air. weaponPieces picks a drawing by
 * weapon and hangs it on one or both hands through the body's stance, while strikeLight adds the
 * matching flash, bolt, trace or sweep once the strike is strong enough. Both read the same pose,
 * so a weapon and its shot tilt by the same aim. flash also serves callers outside, with the
 * muzzle's place and a strength.
 */
import { lit } from '../color';
import { across, around, down, ellipse, group, num, path, rect } from '../svg';
import type { Piece, Spot } from './body';
import { PAIR, SINGLE, TRACES, type PairOfWeapons, type SingleWeapon } from './heroWeapons';
import type { Weapon } from './outfit';
import type { Body } from './person';
import type { Pose } from './pose';

const METAL = '#59636c';
const WOOD = '#8a6238';

/** The drawings point ahead; their origin lies in the right hand. */
const LONG: Record<'rifle' | 'crossbow' | 'machete' | SingleWeapon, string> = {
    ...SINGLE,
    rifle:
        rect(-9, -2.2, 9, 4.4, { fill: down(lit(WOOD, 0.15), lit(WOOD, -0.3)), round: 1.4 }) +
        rect(-1, -2.6, 15, 4, { fill: down(lit(METAL, 0.3), lit(METAL, -0.3)), round: 0.8 }) +
        rect(13, -1.6, 11, 2, { fill: down(lit(METAL, 0.4), lit(METAL, -0.4)) }) +
        path('M4 1.2h4.4l1.4 7h-4z', { fill: lit(METAL, -0.3) }) +
        rect(3, -5, 6, 2, { fill: '#20262b', round: 0.8 }),
    crossbow:
        rect(-8, -1.8, 24, 3.4, { fill: down(lit(WOOD, 0.2), lit(WOOD, -0.3)), round: 1 }) +
        path('M13 -10q6 4 4.5 10q1.5 6 -4.5 10', { stroke: lit(METAL, 0.2), width: 2.4 }) +
        path('M13 -10L4 0L13 10', { stroke: '#d8d4c6', width: 0.7 }) +
        path('M2 -1h17l3 1l-3 1H2z', { fill: '#c9cfd4' }),
    machete:
        path('M1 -1.8L19 -4.6q5 1.2 5 4.2L1 2.4z', { fill: down('#e8edf0', '#8d99a3') }) +
        rect(-4, -1.8, 6, 3.8, { fill: '#3a2a1c', round: 1.2 }),
};

/**
 * SVG turns clockwise for positive angles, so the minus makes a positive aim raise the muzzle. The
 * turn is about the origin, which is the hand.
 */
const aimed = (pose: Pose, content: string): string => group(`transform="rotate(${-pose.aim})"`, content);

const isPair = (weapon: Weapon): weapon is PairOfWeapons => weapon in PAIR;

/**
 * The early returns have to come first: none, claws and blades have no entry in LONG, and neither
 * have pairs, which show the same drawing in both hands.
 */
export function weaponPieces(body: Body, weapon: Weapon): Piece[] {
    if (weapon === 'none') return [];
    if (weapon === 'claws') return body.hands.flatMap((hand) => claws(body, hand));
    if (weapon === 'blades') return body.hands.map((hand) => blade(body, hand));
    const { stance, pose, hands } = body;
    if (isPair(weapon)) return hands.map((hand) => stance.upright(hand, aimed(pose, PAIR[weapon]), 4, 5));
    const turned = aimed(pose, LONG[weapon]);
    return [stance.upright(hands[1], turned, 2, weapon === 'rifle' || weapon === 'crossbow' ? 6 : 3)];
}

/** What a shot or a blow leaves in the air: fire before a rifle, a bolt in flight, the sweep of a blade. */
export function strikeLight({ stance, pose, hands, chest }: Body, weapon: Weapon): string {
    // Below 0.4 nothing is drawn, so the light appears only around the height of the strike.
    if (weapon === 'none' || pose.strike < 0.4) return '';
    // The cast hides that some weapons have no trace, such as claws; those get undefined and fall
    // through to the sweep at the end.
    const trace = TRACES[weapon as SingleWeapon];
    if (weapon === 'rifle' || trace === 'flash') {
        // Distance from hand to muzzle along the drawing. The rifle takes the default 25, one
        // beyond its barrel, which ends at 13 + 11 = 24.
        const muzzle = { gun: 33, sniper: 43, pistols: 14 }[weapon as string] ?? 25;
        // Pairs fire from both hands, other weapons only from the right one, at index 1.
        const hit = hands.slice(isPair(weapon) ? 0 : 1);
        return hit.map((hand) => stance.upright(hand, aimed(pose, flash(muzzle, pose.strike))).svg).join('');
    }
    // Any other trace is itself markup; it fades with the strike and isn't turned by the aim.
    if (trace && trace !== 'bolt') {
        const drawn = group(`opacity="${num(pose.strike)}"`, trace);
        return stance.upright([hands[1][0], hands[1][1], hands[1][2]], drawn).svg;
    }
    if (weapon === 'crossbow' || trace === 'bolt') return stance.upright(hands[1], aimed(pose, BOLT)).svg;
    return stance.upright(chest, group(`opacity="${num(pose.strike)}"`, SWEEP)).svg;
}

const BOLT =
    path('M20 -1.4L44 -.7V.7L20 1.4z', { fill: across('#ffffff00', '#fff7d8cc') }) +
    path('M42 -.8h8l4 .8l-4 .8h-8z', { fill: '#f2f5f7' });
const SWEEP = path('M2 -24Q33 -21 27 14Q24 -11 2 -24z', { fill: down('#ffffff22', '#ffffffcc', '#ffffff66') });

export function flash(x: number, strength: number): string {
    // Strength scales the whole flame: at 1 the glow spans x - 9 to x + 18, and the bright star's
    // tip ends at x + 18 too.
    const size = 9 * strength;
    return (
        ellipse(x + size * 0.5, -0.6, size * 1.5, size, {
            fill: around(0.35, 0.5, 0.6, '#fff7d8', '#ffc14acc', '#ff7a1a00'),
        }) +
        path(
            `M${x} -.6l${size} ${-size * 0.5}l${-size * 0.2} ${size * 0.4}l${size * 1.2} .1l${-size * 1.2} ${size * 0.2}l${size * 0.2} ${size * 0.4}z`,
            { fill: '#fff3c4' },
        )
    );
}

function claws({ stance, pose }: Body, hand: Spot): Piece[] {
    // Three claws start at one point of the hand and spread to tips 2.88 apart; a full strike
    // lengthens their reach from 7 to 10.
    const reach = 7 + pose.strike * 3;
    return [-1.8, 0, 1.8].map((side) =>
        stance.limb(hand, [hand[0] + reach, hand[1] + side * 1.6, hand[2] - 4], [1.4, 0.3], '#e0dcc4', 4),
    );
}

function blade({ stance, pose }: Body, hand: Spot): Piece {
    const drawn =
        path('M-6 -2L4 -3.6L20 -8L8 3.4L-6 2.6z', { fill: down('#e6e2d0', '#8f8a72') }) +
        path('M-4 2L7 3L18 -7', { stroke: '#7a2a22', width: 1 });
    return stance.upright(hand, aimed(pose, drawn), 1.4, 4);
}
