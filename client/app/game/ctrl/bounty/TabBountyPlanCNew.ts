/*
 * Shows what paying for the pass brings. `updatePlanC` is the single way to redraw it and runs at
 * the start, on entering, on coming to the top and on each `bountyChange`.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { drawPaidPass, payForPass } from './paidPass';
import { followPass } from './passLevels';

/** What the pass brings to whoever pays for it. */
export class TabBountyPlanCNew extends GameTab.of('ui://Zur/组件_战令奖励2') {
    static override readonly __cname = 'TabBountyPlanCNew';

    private get _isActive(): boolean {
        // A missing record counts as not paid, so a press then still leads to `payForPass`.
        return DI.ModelMgr.ModelBounty.bountyInfo?.active === 1;
    }

    override init(): void {
        this.com.tm('按钮_激活').setClick(this.onClickActive, this);
        DI.DIEvent.addEvent(DIEventType.bountyChange, this, this.updatePlanC);
        followPass(this, this.com);
        this.updatePlanC();
    }
    override becomeTop(): void {
        this.updatePlanC();
    }
    override enter(): void {
        this.updatePlanC();
    }

    private updatePlanC(): void {
        void drawPaidPass(this, this.com);
    }

    private onClickActive(): void {
        // Checked at the press, not when the tab was drawn, so a purchase made in between counts.
        if (!this._isActive) payForPass();
    }
}

export const ProxyTabBountyPlanCNew = GameTabProxy.of('ProxyTabBountyPlanCNew', TabBountyPlanCNew);
