/** What a replay is doing. Each frame takes one step. */
export enum BattlerPlayStep {
    init,
    toStart,

    // The first pair comes onto the field.
    initBattleData,
    initSceneFirst,
    waitInitSceneFirst,
    /** It fights when the countdown is over; or nobody knows yet who fights. */
    toDownTime,
    downTimeing,
    toDownTimeNext,
    downTimeingNext,

    // The next pair.
    initNextBattleData,
    waitInitNextBattleData,
    waitDelayNextBattleData,
    clearLastBattle,
    beforeNextBattle,
    initScene,
    waitInitScene,

    // They fight: rounds, in them combats, in them actions.
    batch,
    batchArmyReady,
    playBatch,
    beforePlayRound,
    roundTip,
    playRound,
    playCombat,
    playAction,
    playHejiSkillDesc,
    playingAction,
    checkActionFinish,
    /** A drum ends the pair at once. */
    forBeatDrum,
    waitBeatDrum,
    checkNextBattle,

    // The end.
    hasBattleDataToShowResult,
    finish,
    showResult,
    showEnd,
    waitResult,
    waitExitFinish,
    checkExit,
    exit,
}
