/** What lies above what: first everything on the field, then everything on the screen over it. */
export enum BattleLayerOrder {
    map = 1,
    /** Rings and lights on the ground. */
    armyWalkDown,
    shadow,
    army,
    armyWalkUp,
    effect,
    heroInfo,
    tip,

    ui,
    hejiSkillDesc,
    result,
}
