/** Heroes who fight in a stage of the relics, place against place. */
export const PLACES = 5;
/** The stars that clear a stage and open the next one. */
export const CLEARED = 3;

/** Whether a reward can be taken. */
export enum RewardStatus {
    no,
    waits,
    taken,
}

/** Stages that are cleared, one after the other from the first. */
export function clearedStages(stars: Readonly<Record<number, number>>): number {
    let stage = 0;
    while ((stars[stage + 1] ?? 0) >= CLEARED) stage++;
    return stage;
}
