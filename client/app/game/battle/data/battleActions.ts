import { BattleBuffStatus } from '#app/game/model/battle/battleRules';
import type { CmdBattleAction, CmdBattleAttack, CmdBattleBuff } from '#protobuf/messages';

/* What happens in a fight, as replays and the defence line play it. What a report doesn't say stays undefined. */

export interface BattleBuffData extends CmdBattleBuff {
    readonly isAdd: boolean;
    readonly isDelete: boolean;
}

/** What an action does to one group of soldiers. */
export interface BattleAttackData extends Omit<CmdBattleAttack, 'tlCmdBattleBuff'> {
    readonly tlBattleBuff: readonly BattleBuffData[];
}

/** A hero or one of his groups does something. */
export interface BattleActionData extends Pick<
    CmdBattleAction,
    | 'roleId'
    | 'heroResId'
    | 'skillResId'
    | 'targetType'
    | 'startTime'
    | 'costTime'
    | 'tlAssistSkillResId'
    | 'tlCmdBattleAttributeEffect'
> {
    readonly tlBattleAttack: readonly BattleAttackData[];
    /** The skill that has kept the other side from it. */
    readonly immuneSkillId: number | undefined;
}

export const readBuff = (buff: CmdBattleBuff): BattleBuffData => ({
    ...buff,
    isAdd: buff.status === BattleBuffStatus.added,
    isDelete: buff.status === BattleBuffStatus.removed,
});

/** The rows that must be there, with their pictures, before something is played. */
export class BattleNeeds {
    readonly skills = new Set<number>();
    /** States that soldiers get into. */
    readonly attributes = new Set<number>();

    addAction({ skillResId, immuneSkillId, tlBattleAttack }: BattleActionData): void {
        if (skillResId) this.skills.add(skillResId);
        if (immuneSkillId) this.skills.add(immuneSkillId);
        for (const { tlBattleBuff } of tlBattleAttack) this.addBuffs(tlBattleBuff);
    }

    addBuffs(buffs: readonly BattleBuffData[]): void {
        for (const { isAdd, skillResId, attributeId } of buffs) {
            if (!isAdd) continue;
            if (skillResId) this.skills.add(skillResId);
            if (attributeId) this.attributes.add(attributeId);
        }
    }
}
