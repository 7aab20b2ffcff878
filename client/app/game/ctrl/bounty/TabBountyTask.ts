/*
 * Holds two task lists as inner tabs and puts a red dot on the button of each. The static TYPE is
 * read once in init to choose the first list, so it has to be set before the tab is opened. After
 * that the buttons switch tabs through the proxy, and red dot changes redraw both buttons.
 */
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ProxyTabBountyTaskDay } from './TabBountyTaskDay';
import { ProxyTabBountyTaskSeason } from './TabBountyTaskSeason';

/** The tasks that raise the pass: those of the day, and those of the season. */
export class TabBountyTask extends GameTab.of('ui://Zur/组件_Zur_任务') {
    static override readonly __cname = 'TabBountyTask';
    /** The list that opens first, as whoever leads here wants it: 3 the season's, all others the day's. */
    static TYPE = -1;

    override init(): void {
        const { com, proxy } = this;
        com.tm('按钮_每日').setClick(() => void proxy.switchTab(ProxyTabBountyTaskDay), this);
        com.tm('按钮_赛季').setClick(() => void proxy.switchTab(ProxyTabBountyTaskSeason), this);
        proxy.addTab(ProxyTabBountyTaskDay);
        proxy.addTab(ProxyTabBountyTaskSeason);
        const isSeason = TabBountyTask.TYPE === TaskList.season;
        // The page marks the chosen button, while switchTab below shows the list. Both follow
        // isSeason, so that they agree.
        com.setSelectedPage('页签', isSeason ? '赛季' : '每日');
        if (isSeason) proxy.switchTab(ProxyTabBountyTaskSeason);
        else proxy.switchTab(ProxyTabBountyTaskDay);
        for (const kind of [RedDotType.RDBountyTask, RedDotType.RDBountyTaskSeason, RedDotType.RDBountyTaskWeek])
            DI.CtrlMgr.CtrlRedDot.listen(this, kind, () => this.updateRD());
        this.updateRD();
    }

    private updateRD(): void {
        const { ModelRedDot } = DI.ModelMgr;
        // The season's list also holds the tasks of the week, so its button answers for both
        // kinds.
        const isSeason = ModelRedDot.isLit(RedDotType.RDBountyTaskSeason, RedDotType.RDBountyTaskWeek);
        this.com.tm('按钮_每日').setSelectedPage('红点', ModelRedDot.isLit(RedDotType.RDBountyTask) ? '有' : '无');
        this.com.tm('按钮_赛季').setSelectedPage('红点', isSeason ? '有' : '无');
    }

    override release(): void {
        // TYPE is static and outlives this tab. Without the reset, the next opening would start
        // with the list that was wanted last time.
        TabBountyTask.TYPE = -1;
    }
}

export const ProxyTabBountyTask = GameTabProxy.of('ProxyTabBountyTask', TabBountyTask);
