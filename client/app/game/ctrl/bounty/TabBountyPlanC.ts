/*
 * Shows the older pass in one tab: what paying brings, and a list of the levels with their
 * rewards. Opening the tab, its first button and each `bountyChange` all draw the paid part
 * through `onClickTabPlanC`. The list gets its rows in `onClickTabReward`, when the preview button
 * is pressed.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { drawLevel, drawPreview, followPass } from './passLevels';
import { drawPaidPass, payForPass } from './paidPass';

/** The overview of the older pass: what it brings to whoever pays for it, and all its rewards. */
export class TabBountyPlanC extends GameTab.of('ui://Zur/组件_Zur') {
    static override readonly __cname = 'TabBountyPlanC';

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.drawLevel);
        com.tm('按钮_激活').setClick(this.onClickActive, this);
        com.tm('按钮_Zur').setClick(this.onClickTabPlanC, this);
        com.tm('按钮_奖励预览').setClick(this.onClickTabReward, this);
        DI.DIEvent.addEvent(DIEventType.bountyChange, this, this.onClickTabPlanC);
        followPass(this, com);
        this.onClickTabPlanC();
    }

    private onClickTabPlanC(): void {
        // Both overviews have the same parts.
        void drawPaidPass(this, this.com as Com as Com<'ui://Zur/组件_战令奖励2'>);
    }

    private onClickTabReward(): void {
        this.com.tm('list').update(DI.ModelMgr.ModelBounty.tlBountyLevel);
    }

    private drawLevel(_: number, item: Com<'ui://Zur/组件_Zur_奖励_等级'>, row: RefRows['bountyLevel_1']): void {
        // The bare name is the imported function, not this method, which would need `this`.
        drawLevel(item, row);
        drawPreview(item, row);
    }

    private onClickActive(): void {
        // The button stays wired after the purchase; a press then does nothing.
        if (DI.ModelMgr.ModelBounty.bountyInfo?.active !== 1) payForPass();
    }
}

export const ProxyTabBountyPlanC = GameTabProxy.of('ProxyTabBountyPlanC', TabBountyPlanC);
