import { BattleNeeds, readBuff, type BattleActionData, type BattleBuffData } from '#app/game/battle/data/battleActions';
import type { CmdGoods, CmdPveBattle, CmdPveBattleSkillAction } from '#protobuf/messages';

const readAction = (cmd: CmdPveBattleSkillAction): BattleActionData => {
    const {
        tlCmdPveBattleAttack,
        tlCmdPveBattleAttributeEffect,
        startTime,
        endTime,
        immuneSkillId = 0,
        ...action
    } = cmd;
    return {
        ...action,
        startTime,
        costTime: endTime - startTime,
        immuneSkillId: immuneSkillId > 0 ? immuneSkillId : undefined,
        tlCmdBattleAttributeEffect: tlCmdPveBattleAttributeEffect,
        tlBattleAttack: tlCmdPveBattleAttack.map(({ tlCmdPveBattleBuff, ...attack }) => ({
            ...attack,
            tlBattleBuff: tlCmdPveBattleBuff.map(readBuff),
        })),
    };
};

/** What happens in one record of the defence line, and how much of it has been played. */
export class BattleDataPlay {
    static readonly __cname = 'BattleDataPlay';

    /** The stage that the player has come to. */
    readonly sectionId: number;
    readonly roundIndex: number;
    /** Who uses a skill together with the one who acts. */
    readonly heroResId: number | undefined;
    /** Only at the end of a fight. */
    readonly winFightType: number | undefined;
    readonly tlCmdGoods: readonly CmdGoods[];
    /** States that are over as the record begins, and those that somebody is in who comes to look. */
    readonly tlBattleBuff: readonly BattleBuffData[];
    readonly tlBattleDataAction: readonly BattleActionData[];
    readonly needs = new BattleNeeds();

    /** None yet. */
    playActionIndex = -1;

    constructor(record: CmdPveBattle) {
        this.sectionId = record.sectionId;
        this.roundIndex = record.roundIndex;
        this.heroResId = record.heroResId || undefined;
        this.winFightType = record.winFightType;
        this.tlCmdGoods = record.tlCmdGoods;
        this.tlBattleBuff = record.tlCmdPveBattleBuff.map(readBuff);
        this.tlBattleDataAction = record.tlCmdPveBattleSkillAction.map(readAction);
        this.needs.addBuffs(this.tlBattleBuff);
        for (const action of this.tlBattleDataAction) this.needs.addAction(action);
    }

    getPlayingBattleAction(): BattleActionData | undefined {
        return this.tlBattleDataAction[this.playActionIndex];
    }

    /** Goes one action on, and answers whether there is one. */
    nextAction(): boolean {
        this.playActionIndex++;
        return !!this.getPlayingBattleAction();
    }
}
