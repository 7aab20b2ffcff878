/** What the defence line is doing. Each frame takes one step. */
export enum BattlerPlayStep {
    init,
    toStart,

    /** The next record is taken over, as soon as it is there; others who fight come onto the field. */
    initNextBattleData,
    initScene,
    waitInitScene,
    waitPlayBatch,
    batchArmyReady,
    playBatch,
    comeNear,

    playAction,
    playHejiSkillDesc,
    playingAction,
    checkActionFinish,
    playCombat,

    showResult,
    waitResult,
}
