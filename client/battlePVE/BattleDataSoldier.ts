import { BattleSoldierBase } from '#app/game/battle/data/BattleSoldierBase';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdPveBattleHero, CmdPveBattleHeroSoldier } from '#protobuf/messages';

/** A group of soldiers at the defence line. The gun hits it at any time, whatever is being played. */
export class BattleDataSoldier extends BattleSoldierBase {
    static override readonly __cname = 'BattleDataSoldier';

    /** What the last shot has left of it; nothing before the first one. */
    private realLife: number | undefined;

    /** From one record to the next of a duel it never gets more. In a new duel it begins anew. */
    update(
        soldier: CmdPveBattleHeroSoldier,
        fightType: BattleFightType,
        { roleId, heroResId, npc = false }: CmdPveBattleHero,
        isNewBatch: boolean,
    ): void {
        const { life } = this;
        const isKnown = !!this.key && !isNewBatch;
        this.read(soldier, fightType, roleId, heroResId, npc);
        if (isKnown) this.life = Math.min(life, this.life);
        else this.realLife = undefined;
        if (soldier.initLife <= 0) this.error('服务器数据异常, 初始生命值initLife: ', soldier.initLife);
    }

    /** A hit that is replayed never gives back what the gun has taken. */
    updateLifeOnRealLife(life: number | undefined): void {
        if (life !== undefined && (this.realLife === undefined || life < this.realLife)) this.setLift(life);
    }

    shoot(life: number | undefined): void {
        this.setLift(life);
        this.realLife = this.life;
    }
}
