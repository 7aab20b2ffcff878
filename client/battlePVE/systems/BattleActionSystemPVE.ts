import { BattleActionSystemBase } from '#app/game/battle/BattleActionSystemBase';
import type { BattleActionData } from '#app/game/battle/data/battleActions';
import type { Point } from '#platform/ui/Obj';
import type { BattleDataSoldier } from '../BattleDataSoldier';
import type { BattleECSPVE } from '../BattleECSPVE';

/** Where a bullet meets somebody. */
const IMPACT = [{ url: 'ui://战斗特效/弹着' }, { url: 'ui://战斗特效/弹着_光', light: 1 }];

/** What is done at the defence line, and what the gun hits. */
export class BattleActionSystemPVE extends BattleActionSystemBase<BattleECSPVE> {
    static override readonly __cname = 'BattleActionSystemPVE';

    /** The fence neither bleeds nor falls. */
    override playHitEffect(action: BattleActionData, url?: string): void {
        if (!this.battleECS.battleData.isAtkWeilan) super.playHitEffect(action, url);
    }

    /** Never more than the gun has left. */
    protected override setLife(group: BattleDataSoldier, life: number | undefined): void {
        group.updateLifeOnRealLife(life);
    }

    /** A shot has met: sparks, dust, and how many have fallen. */
    playGunEffect(at: Point, actualNumber: number): void {
        for (const effect of IMPACT) this.place(effect, at);
        if (actualNumber) this.showNumber({ actualNumber }, undefined, at, 0);
    }
}
