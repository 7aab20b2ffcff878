/*
 * Fills a hero of the defence line from a server record and adds what the message lacks, evolution
 * and equipment suit, from the player's own cached data. BattleDataInfo calls read again on the
 * same instance while a duel lasts, so each call sets all of these fields anew.
 */
import { DI } from '#app/controller/DI';
import { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdPveBattleHero } from '#protobuf/messages';

/** A hero at the defence line. */
export class BattleDataHero extends BattleHeroBase {
    static override readonly __cname = 'BattleDataHero';

    read(hero: CmdPveBattleHero, fightType: BattleFightType, idx: number): void {
        const { roleId, roleName, heroResId, heroLevel, armyId, titleId, npc = false } = hero;
        Object.assign(this, { roleId, roleName, heroResId, heroLevel, armyId, npc, fightType, idx });
        this.key = BattleHeroBase.getTmHeroKey(roleId, heroResId);
        this.titelId = titleId;
        // Only the player's own heroes defend the line, and he has them at hand.
        const own = fightType === BattleFightType.atk ? DI.CacheMgr.getCmdHero(heroResId) : undefined;
        // For an enemy there is no cached hero: evolute becomes false and both suit values 0.
        const suit = own && DI.ModelMgr.ModelEquip.checkHeroSuitEquipInfo(own);
        this.evolute = !!own?.evolute;
        this.equipSuitNum = suit?.num ?? 0;
        this.equipSameType = suit?.sameType ?? 0;
    }
}
