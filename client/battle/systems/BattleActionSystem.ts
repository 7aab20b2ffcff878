import { BattleActionSystemBase } from '#app/game/battle/BattleActionSystemBase';
import type { BattleActionData } from '#app/game/battle/data/battleActions';
import type { BattleECS } from '../BattleECS';
import { BattleUISystem } from './BattleUISystem';

/** What is done in a replay. */
export class BattleActionSystem extends BattleActionSystemBase<BattleECS> {
    static override readonly __cname = 'BattleActionSystem';

    protected override showTips(action: BattleActionData): void {
        super.showTips(action);
        const hud = this.battleECS.get(BattleUISystem);
        if (action.immuneSkillId) hud.playSkillTipImmune(action);
        else hud.playSkillTip(action);
    }
}
