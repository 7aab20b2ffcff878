import { ScriptObject } from '#framework/base/ScriptObject';
import { BattleFightType, type BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import type { CmdBattleHeroSoldier } from '#protobuf/messages';

/** One of the two groups of soldiers that a hero leads, and how many of them are left. */
export class BattleSoldierBase extends ScriptObject {
    static override readonly __cname: string = 'BattleSoldierBase';

    key = '';
    fightType = BattleFightType.atk;
    roleId = 0;
    heroResId = 0;
    /** The kind of soldiers. */
    resId = 0;
    level = 0;
    life = 0;
    initLife = 0;
    soldierIndex!: BattleSoldierIndex;
    /** Nobody plays its hero. */
    npc = false;

    static getTmSoldierKey(roleId: number, heroResId: number, soldierIndex: number): string {
        return `${roleId}_${heroResId}_${soldierIndex}`;
    }

    get isChallenger(): boolean {
        return this.fightType === BattleFightType.atk;
    }
    /** Seen from the front. */
    get isZM(): boolean {
        return !this.isChallenger;
    }

    protected read(
        { resId, level, life, initLife, soldierIndex }: CmdBattleHeroSoldier,
        fightType: BattleFightType,
        roleId: number,
        heroResId: number,
        npc: boolean,
    ): void {
        Object.assign(this, { resId, level, life, initLife, soldierIndex, fightType, roleId, heroResId, npc });
        this.key = BattleSoldierBase.getTmSoldierKey(roleId, heroResId, soldierIndex);
    }

    getHPPercent(): number {
        return this.life > 0 && this.initLife > 0 ? this.life / this.initLife : 0;
    }

    /** Nothing changes when a report doesn't say. */
    setLift(life: number | undefined): void {
        if (life === undefined) return;
        if (life < 0) this.error('setLift life < 0');
        this.life = Math.max(0, life);
    }
}
