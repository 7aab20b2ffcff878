/* What battle reports say with numbers: the server writes them, the client plays them. */

/** The two sides of a battle: who came stands on the left, who was there on the right. */
export enum BattleFightType {
    atk = 1,
    def,
}

/** The two groups of soldiers that a hero leads. */
export enum BattleSoldierIndex {
    front = 1,
    back,
}

/** Who acts and who is met: one of the groups, or the hero in person. Nothing ever hits a hero. */
export enum BattleAttackTargetType {
    front = 1,
    back,
    hero,
}

export enum BattleBuffStatus {
    added = 1,
    removed,
}

/** Milliseconds for which both armies march in, and come near before a certain round. */
export const MARCH_IN = 600;
export const COME_NEAR = 1000;
export const NEAR_ROUND = 3;

/** How a batch is played: at its own pace, or after a drum at once to its end. */
export enum BattleBatchType {
    usual = 1,
    beatDrum,
}
