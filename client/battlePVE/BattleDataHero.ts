import { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdPveBattleHero } from '#protobuf/messages';

/** A hero at the defence line. */
export class BattleDataHero extends BattleHeroBase {
    static override readonly __cname = 'BattleDataHero';

    read(hero: CmdPveBattleHero, fightType: BattleFightType, idx: number): void {
        const { roleId, roleName, heroResId, heroLevel, armyId, titleId, npc = false } = hero;
        Object.assign(this, { roleId, roleName, heroResId, heroLevel, armyId, npc, fightType, idx });
        this.key = BattleHeroBase.getTmHeroKey(roleId, heroResId);
        this.titelId = titleId;
    }
}
