/*
 * Frames the three tabs of the pass with level, experience, coins and the final reward. `init`
 * adds the tabs, chooses one and draws the frame, which later events redraw in parts. The buttons,
 * `PAGES` and the tab lists share one order, so one index serves them all, and `switchTo` sets
 * page and tab together. `lastPageTab` is static and outlives the layer, so an opening without a
 * name returns to the tab last chosen.
 */
import { FW } from '#framework/FW';
import type { TabClass } from '#framework/layer/UIBaseProxy';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GoodsType, goodsType } from '#app/ref/goodsRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ProxyTabBountyPlanC } from './TabBountyPlanC';
import { ProxyTabBountyPlanCNew } from './TabBountyPlanCNew';
import { ProxyTabBountyReward } from './TabBountyReward';
import { ProxyTabBountyRewardNew } from './TabBountyRewardNew';
import { ProxyTabBountyTask } from './TabBountyTask';

/**
 * Places in `PAGES` and in both tab lists; reordering one means changing these too.
 */
const PLAN = 0;
const TASK = 2;
const PAGES = ['Zur', '奖励', '任务'] as const;

type Tabs = readonly TabClass<GameTabProxy>[];
/**
 * Both lists end with the same task tab; only the first two differ between the passes.
 */
const NEW: Tabs = [ProxyTabBountyPlanCNew, ProxyTabBountyRewardNew, ProxyTabBountyTask];
const OLD: Tabs = [ProxyTabBountyPlanC, ProxyTabBountyReward, ProxyTabBountyTask];

/** The season's pass: how far one is, what it brings, and the tasks for it. Loaded with the name of a tab's proxy, or with none. */
export class LayerBountyMain extends GameLayer.of('ui://Zur/组件_Zur_主界面')<string | undefined> {
    static override readonly __cname = 'LayerBountyMain';
    /** The tab that was last chosen; null until there was one. */
    static lastPageTab: number | null = null;

    /** Each at the place of its page. */
    private get _tlTabData(): Tabs {
        const { ModelBounty } = DI.ModelMgr;
        return ModelBounty.isOldOfV1_6(ModelBounty.RE_BountyLevel) ? OLD : NEW;
    }

    override init(tabName?: string): void {
        const { com, proxy } = this;
        for (const Tab of this._tlTabData) proxy.addTab(Tab);
        const buttons = [com.tm('按钮_Zur'), com.tm('按钮_奖励'), com.tm('按钮_任务')];
        for (const [at, button] of buttons.entries()) {
            button.tm('title2').text = button.title;
            button.setClick(() => this.switchTo(at), this);
        }
        com.tm('按钮_商店').setClick(() => DI.CtrlMgr.CtrlShop.openLayerShopMain('ProxyTabShopPlanC'), this);
        followRecords(this, ['CmdRole'], this.updateCoins);
        this.updateCoins();
        const named = this._tlTabData.findIndex(({ __cname }) => __cname === tabName);
        // 'ProxyTabBountyTask' is found at 2, opened and remembered. An unknown name gives -1,
        // which opens tab 0 without remembering it, since nobody chose that one.
        if (tabName) this.switchTo(Math.max(named, PLAN), named >= 0);
        else if (LayerBountyMain.lastPageTab !== null) this.switchTo(LayerBountyMain.lastPageTab);
        // Comes after the choice above, because it picks a tab by itself while `lastPageTab` is
        // null.
        this.updateView();
        DI.CtrlMgr.CtrlRedDot.listen(this, RedDotType.RDBountyAll, () => this.updateRDBounty());
        this.updateRDBounty();
        DI.DIEvent.addEvent(DIEventType.taskLists, this, this.updateRDBounty);
        DI.DIEvent.addEvent(DIEventType.bountyChange, this, this.updateView);
    }

    private switchTo(at: number, isChoice = true): void {
        // A tab shown merely as a fallback passes false, so it doesn't replace the remembered one.
        if (isChoice) LayerBountyMain.lastPageTab = at;
        this.com.setSelectedPage('页签', PAGES[at]!);
        this.proxy.switchTab(this._tlTabData[at]!);
    }

    private updateCoins(): void {
        this.com.tm('按钮_商店.文本_价格').text = BigNum.shortNum(DI.CacheMgr.getCmdRole()!.bounty);
    }

    private updateView(): void {
        const { com } = this;
        const { ModelBounty, ModelServer } = DI.ModelMgr;
        const { bountyInfo, tlBountyLevel } = ModelBounty;
        // Without this record nothing is drawn and no default tab is chosen; a later
        // `bountyChange` tries again.
        if (!bountyInfo) return;
        const { bountyLevel, bountyExp, active } = bountyInfo;
        com.setSelectedPage('激活', active === 1 ? '是' : '否');
        // Whoever has the paid track starts with the tasks, others with the offer. `switchTo`
        // stores the index, so later updates leave the player's tab alone.
        if (LayerBountyMain.lastPageTab === null) this.switchTo(active === 1 ? TASK : PLAN);
        com.tm('文本_赛季').text = StringUtil.format(FW.G_W('赛季{0}'), ModelServer.serverSeasons);
        com.tm('文本_等级').text = String(bountyLevel);
        // Experience is measured against the next level's row: 30 points at level 4, with 200 set
        // for level 5, show 30/200. The top level has no next row and shows a full 100/100.
        const next = tlBountyLevel.find(({ level }) => level === bountyLevel + 1);
        const [value, max] = next ? [bountyExp, next.bountyExp] : [100, 100];
        Object.assign(com.tm('组件_进度条'), { max, value });
        com.tm('文本_经验').setVar('cur', value).setVar('max', max).flushVars();
        this.showLastReward();
    }

    private showLastReward(): void {
        const { com } = this;
        // The last item of the last row's `highReward` is put on show, so the order in the table
        // decides. If either is lacking, the parts stay as they are.
        const last = DI.ModelMgr.ModelBounty.tlBountyLevel.at(-1);
        const goods = last?.highReward.at(-1);
        if (!last || !goods) return;
        const { resId } = goods;
        com.tm('com_item').showTips = true;
        com.tm('com_item').updateByRefId(resId);
        const item = DI.Ref.RefMgritem.getRef('resId', resId);
        com.tm('文本_觉醒英雄').text =
            goodsType(resId) === GoodsType.heroAwake ? DI.Ref.getRefNameById(resId) : (item?.name ?? '');
        com.tm('文本_奖励等级').setVar('level', last.level).flushVars();
    }

    private updateRDBounty(): void {
        const { ModelRedDot } = DI.ModelMgr;
        const { RDBountyReward, RDBountyTask, RDBountyTaskWeek, RDBountyTaskSeason } = RedDotType;
        // The three lists of tasks share the one dot on their button.
        const hasTask = ModelRedDot.isLit(RDBountyTask, RDBountyTaskWeek, RDBountyTaskSeason);
        this.com.tm('按钮_奖励').setSelectedPage('红点', ModelRedDot.isLit(RDBountyReward) ? '有' : '无');
        this.com.tm('按钮_任务').setSelectedPage('红点', hasTask ? '有' : '无');
    }
}

export const ProxyBountyMain = GameLayerProxy.of('ProxyBountyMain', LayerBountyMain);
