/*
 * Keeps the two sides of the present duel, rebuilt from each record that the server sends.
 * initByBattleParam empties the lists and maps of the base class and fills them again, taking over
 * known heroes and soldier groups by key. The batch id decides whether old data is carried on or
 * started afresh. The queries below it read what the last record has left there.
 */
import { BattleDataBase } from '#app/game/battle/data/BattleDataBase';
import { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import { BattleSoldierBase } from '#app/game/battle/data/BattleSoldierBase';
import { DI } from '#app/controller/DI';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { FENCE } from '#app/game/model/pve/lineRules';
import type { CmdPveBattle } from '#protobuf/messages';
import { BattleDataHero } from './BattleDataHero';
import { BattleDataSoldier } from './BattleDataSoldier';

const { atk, def } = BattleFightType;

/** Who fights at the defence line. Whoever is in the next record, too, keeps his data, and with it what the gun has done. */
export class BattleDataInfo extends BattleDataBase<BattleDataHero, BattleDataSoldier> {
    static override readonly __cname = 'BattleDataInfo';

    /** One duel of two heroes. */
    batchId = -1;
    /** Heroes of each side who are still to fight. */
    readonly armyNum: Record<BattleFightType, number> = { [atk]: 0, [def]: 0 };

    /** The fence holds off the dead alone. */
    get isAtkWeilan(): boolean {
        return this.atkBattleHero?.heroResId === FENCE;
    }

    /** Takes over the next record. True when others fight than before. */
    initByBattleParam({ batchId, tlCmdPveBattleForce }: CmdPveBattle): boolean {
        // Has to be compared before batchId is overwritten. With -1 at the start, a first record
        // with batch id 7 counts as new.
        const isNewBatch = batchId !== this.batchId;
        this.batchId = batchId;
        // Copies, because the maps themselves are cleared in place just below. Whoever is not in
        // the new record is left behind in the copy and so drops out.
        const heroes = new Map(this.tmBattleHero);
        const groups = new Map(this.tmBattleSoldier);
        this.tmBattleHero.clear();
        this.tmBattleSoldier.clear();
        this.tlAtkBattleHero.length = this.tlDefBattleHero.length = 0;
        for (const { fightType, armyNum, tlCmdPveBattleHero } of tlCmdPveBattleForce) {
            const side = fightType as BattleFightType;
            this.armyNum[side] = armyNum;
            const list = side === atk ? this.tlAtkBattleHero : this.tlDefBattleHero;
            for (const cmd of tlCmdPveBattleHero) {
                const { roleId, heroResId } = cmd;
                const key = BattleHeroBase.getTmHeroKey(roleId, heroResId);
                // A new duel gets new hero objects, even for a hero who was in the last one.
                const hero = (!isNewBatch && heroes.get(key)) || new BattleDataHero();
                // Places count from 1: the list is still without this hero, so the first one gets
                // 0 + 1.
                hero.read(cmd, side, list.length + 1);
                list.push(hero);
                this.tmBattleHero.set(key, hero);
                for (const soldier of cmd.tlCmdPveBattleHeroSoldier) {
                    const groupKey = BattleSoldierBase.getTmSoldierKey(roleId, heroResId, soldier.soldierIndex);
                    // Unlike a hero, a group is reused across duels, too. That is why update is
                    // told of a new batch: it then drops the life left by earlier shots instead of
                    // taking the lower value.
                    const group = groups.get(groupKey) ?? new BattleDataSoldier();
                    group.update(soldier, side, cmd, isNewBatch);
                    this.tmBattleSoldier.set(groupKey, group);
                }
            }
        }
        // The first of each list is the one who fights. An empty list gives undefined, which also
        // removes the fighter of the record before.
        [this.atkBattleHero] = this.tlAtkBattleHero;
        [this.defBattleHero] = this.tlDefBattleHero;
        if (!this.atkBattleHero) this.warn('挑战方战场英雄,空');
        if (!this.defBattleHero) this.warn('应战方战场英雄,空');
        return isNewBatch;
    }

    getMyBattleHero(heroResId: number): BattleDataHero | undefined {
        return this.getBattleHero(DI.CacheMgr.getCmdRole()?.id ?? 0, heroResId);
    }

    /** One side has nobody left. */
    isBattleFinishByHP(): boolean {
        // With nobody playing this is false, since there is no one whose life could have run out.
        return this.playingHeroes.some(({ roleId, heroResId }) => this.getHeroHP(roleId, heroResId) <= 0);
    }
}
