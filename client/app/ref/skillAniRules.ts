/* What the steps of a skill's animation do, and how long they last: the table `skill` promises it to the server. */

export const aniStepTypes = [
    /** Whoever is meant moves: idle, move, attack, over. */
    'action',
    /** The actor goes towards the enemy, and back to his place. */
    'advance',
    'back',
    /** Effects fly to the enemies, appear on somebody, or stay with him as long as a state lasts. */
    'fly',
    'place',
    'state',
    /** The same on those whom a skill has failed to harm. */
    'immune',
    /** Soldiers fall, and numbers rise. */
    'hit',
    'shake',
    'sound',
    'wait',
] as const;
export type AniStepType = (typeof aniStepTypes)[number];

interface AniStep {
    readonly type: AniStepType;
    readonly param: { readonly time?: number };
}

/** Milliseconds for which the next step waits. */
export const holdOf = ({ param }: AniStep): number => param.time ?? 0;

export const timeOfSteps = (steps: readonly AniStep[]): number => steps.reduce((sum, step) => sum + holdOf(step), 0);
