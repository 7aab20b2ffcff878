import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { around, define, ellipse, group } from '../svg';
import { drawPieces, type Side, Stance } from './body';
import type { Outfit } from './outfit';
import { beastPieces, beasts } from './beast';
import { person } from './person';
import { warMachine } from './vehicle';
import { pose, ridingPose, type Action } from './pose';

/** The feet stand at this point of a soldier's drawing: so far below the middle of any figure's. */
export const FOOT = [90, 104] as const;
const BELOW = FOOT[1] - 75;
/** Heroes have more about them than fits a soldier's drawing. */
const [SMALL, LARGE] = [
    { width: 180, height: 150 },
    { width: 250, height: 200 },
];

const SHADOW = { fill: '#070b10', opacity: 0.4 };

/** A thin dark line around the whole figure keeps it apart from any ground. */
const [OUTLINE_ID, OUTLINE] = define(
    'filter',
    'x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB"',
    '<feMorphology in="SourceAlpha" operator="dilate" radius=".8" result="wide"/><feFlood flood-color="#0d1114" flood-opacity=".9"/><feComposite in2="wide" operator="in" result="line"/><feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/></feMerge>',
);

/** How many pictures an action has, and how long each shows. */
const PACE: Record<Action, { frames: number; ms: number }> = {
    idle: { frames: 8, ms: 140 },
    move: { frames: 8, ms: 90 },
    attack: { frames: 10, ms: 80 },
    over: { frames: 8, ms: 90 },
};

/** A soldier, hero or zombie by his outfit, a war machine by its colours, or an animal. */
export type Fighter = Outfit | { machine: string; accent: string } | { beast: keyof typeof beasts; fighting?: never };

/** Heroes stand out among their soldiers. */
const HERO_SIZE = 1.16;

export function figure(fighter: Fighter, action: Action, phase: number, side: Side): Drawing {
    const { body, light, shadow, size = 1 } = drawn(fighter, action, phase, side);
    const room = isLarge(fighter) ? LARGE : SMALL;
    return {
        ...room,
        body: group(
            `transform="translate(${room.width / 2} ${room.height / 2 + BELOW}) scale(${size})"`,
            shadow,
            OUTLINE,
            group(`filter="url(#${OUTLINE_ID})"`, body),
            light,
        ),
    };
}

const isLarge = (fighter: Fighter): boolean => 'portrait' in fighter || 'beast' in fighter;

interface Drawn {
    body: string;
    light: string;
    shadow: string;
    size?: number;
}

function drawn(fighter: Fighter, action: Action, phase: number, side: Side): Drawn {
    if ('machine' in fighter) {
        const machine = warMachine(fighter.machine, fighter.accent, action, phase, side);
        return { ...machine, shadow: ellipse(2, 2, 44, 24, SHADOW) };
    }
    if (!fighter.fighting)
        return { ...animal(fighter.beast, action, phase, side), shadow: ellipse(0, 0, 34, 15, SHADOW) };
    const { bike, beast, aura, portrait } = fighter;
    const back = beast && beasts[beast].back;
    const still = bike || beast ? ridingPose(action, phase, back) : pose(fighter.fighting, action, phase);
    const rides = bike || beast;
    return {
        ...person(fighter, still, side, action, phase),
        shadow:
            (aura ? ellipse(0, 0, 40, 19, { fill: around(0.5, 0.5, 0.5, faint(aura, 0.75), faint(aura, 0)) }) : '') +
            ellipse(0, 0, rides ? 26 : 17, rides ? 12 : 8, SHADOW),
        size: portrait && !beast ? HERO_SIZE : 1,
    };
}

/** An animal that fights by itself. It springs at whom it meets, and falls on its side. */
function animal(name: keyof typeof beasts, action: Action, phase: number, side: Side): { body: string; light: string } {
    const { strike, roll } = ridingPose(action, phase, beasts[name].back);
    const fall = side === 'front' ? roll : -roll;
    const stance = new Stance(side, 0, fall, [strike * 8, 0, -fall * 0.06]);
    return { body: drawPieces(beastPieces(stance, beasts[name], action, phase, strike)), light: '' };
}

/** Loops end where they begin; the others keep their last picture. */
export function figureClip(fighter: Fighter, action: Action, side: Side): ClipDrawing {
    const { frames, ms } = PACE[action];
    const steps = action === 'over' ? frames - 1 : frames;
    return { ms, frames: Array.from({ length: frames }, (_, i) => figure(fighter, action, i / steps, side)) };
}
