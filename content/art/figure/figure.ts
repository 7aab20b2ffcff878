import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { define, ellipse, group } from '../svg';
import type { Side } from './body';
import type { Outfit } from './outfit';
import { person } from './person';
import { warMachine } from './vehicle';
import { pose, ridingPose, type Action } from './pose';

/** The feet stand at this point of the drawing. */
export const FOOT = [90, 104] as const;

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

/** A soldier, hero or zombie by his outfit, or a war machine by its colours. */
export type Fighter = Outfit | { machine: string; accent: string };

export function figure(fighter: Fighter, action: Action, phase: number, side: Side): Drawing {
    const { body, light } =
        'machine' in fighter
            ? warMachine(fighter.machine, fighter.accent, action, phase, side)
            : person(fighter, fighter.bike ? ridingPose(action, phase) : pose(fighter.fighting, action, phase), side);
    const shadow =
        'machine' in fighter
            ? ellipse(2, 2, 44, 24, SHADOW)
            : ellipse(0, 0, fighter.bike ? 24 : 17, fighter.bike ? 11 : 8, SHADOW);
    return {
        width: 180,
        height: 150,
        body: group(
            `transform="translate(${FOOT.join(' ')})"`,
            shadow,
            OUTLINE,
            group(`filter="url(#${OUTLINE_ID})"`, body),
            light,
        ),
    };
}

/** Loops end where they begin; the others keep their last picture. */
export function figureClip(fighter: Fighter, action: Action, side: Side): ClipDrawing {
    const { frames, ms } = PACE[action];
    const steps = action === 'over' ? frames - 1 : frames;
    return { ms, frames: Array.from({ length: frames }, (_, i) => figure(fighter, action, i / steps, side)) };
}
