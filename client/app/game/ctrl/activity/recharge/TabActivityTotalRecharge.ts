/*
 * Shows the rewards for the sum of what was paid, with the theme of the time. The rows, the sum
 * and the list of taken rewards come from the server and are kept; each row compares its goal with
 * the sum. Taking a reward brings back only the taken list, so the sum stays as last asked.
 */
import type { UIProxy } from '#framework/layer/UIProxy';
import { DI } from '#app/controller/DI';
import { CmdActivityTypeEnum } from '#app/generated/netProto/CmdInterface';
import {
    RequestActivitySumRechargeInfo,
    RequestActivitySumRechargeReward,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { drawReward, type EarnedReward, type RewardCom } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { put, showSuitGlow } from '#app/game/ctrl/activityCommon/showSuitGlow';
import type { RechargeRow } from '#app/game/model/activity/rechargeRow';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ALL } from '#app/ref/goodsRules';

/** What a theme can be about, by its kind. */
const PAGES = ['钻石', '套装', '英雄', '装备', '技能', '粮食'] as const;

/** All that is paid within a week brings rewards. Each week they are about something else. */
export class TabActivityTotalRecharge extends GameTab.of('ui://活动_累计充值/组件_活动_累计充值') {
    static override readonly __cname = 'TabActivityTotalRecharge';
    private rows: readonly RechargeRow[] = [];
    private rechargeSum = 0;
    /**
     * The ids of the rows already taken.
     */
    private record: readonly number[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        followTakeAll(this, this.com, [RedDotType.RDActTotalRecharge], () => this.onClickGet(ALL));
        followRun(this, 'sumRecharge', this.com.tm('文本_时间'));
        followPurchases(this);
    }

    /**
     * Rows are asked for before the sum, and a failure of either gives false with nothing on the
     * tab changed. The sum is stored before updateView, because drawing a row reads it.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const type = CmdActivityTypeEnum.sum_recharge_statis;
        const rows = await DI.ModelMgr.ModelActivity.requestGetActivityJsons<RechargeRow>(
            type,
            'sumRechargeStatis',
            how,
        );
        const info = rows && (await this.ask(RequestActivitySumRechargeInfo, {}, how));
        if (!info) return false;
        this.rows = rows;
        this.rechargeSum = info.rechargeSum;
        this.com.tm('文本_累充').setVar('number', info.rechargeSum).flushVars();
        this.showTheme();
        this.updateView(info.record);
        return true;
    }

    /**
     * Used for a full answer and for the reply to taking. It redraws the whole list, since taking
     * everything can change many rows at once.
     */
    private updateView(record: readonly number[]): void {
        this.record = record;
        this.com.tm('list').update(this.rows);
    }

    private showTheme(): void {
        const { com } = this;
        const themes = DI.Ref.RefMgrsumRechargeAct.getRefAll();
        // Falls back to the last theme of the table when none is current; that table must have at
        // least one row.
        const theme = DI.ModelMgr.ModelActivity.getActSumRechargeTypeOfReward() ?? themes.at(-1)!;
        // The kind is an index: 1 gives 套装, 4 gives 技能, and a number outside the list, such as 6,
        // falls back to 钻石.
        const page = PAGES[theme.type] ?? '钻石';
        // What the detail refers to depends on the page: a suit here, a hero further down. It must
        // not be read as a suit on any other page, hence the 0.
        const suitId = page === '套装' ? theme.detail : 0;
        com.setSelectedPage('类型', page);
        com.tm('bgIcon').url = theme.imgUrl;
        com.tm('textIcon').text = theme.desc;
        // Done on this page alone, as only there the detail is the id of a hero.
        if (page === '英雄') com.tm('heroCom').updateByRefId(theme.detail);
        if (suitId) com.tm('文本_套装').setVar('name', theme.desc).flushVars();
        // The handler keeps the suit's id of this theme, so it has to be set anew whenever the
        // theme is drawn.
        com.tm('按钮_套装属性').setClick(
            () => DI.CtrlMgr.CtrlEquip.showSuit({ sameType: suitId }, this.parent.proxy as UIProxy),
            this,
        );
        void put(
            this,
            com.tm('comEmpty'),
            page === '技能' ? 'ui://特效_单笔充值_累计充值/组件_特效_累计充值技能图标' : '',
        );
        // Also called with 0 when the theme is not about a suit, so the glow is told of each theme
        // and not only of suits.
        void showSuitGlow(this, { down: com.tm('套装下层'), up: com.tm('套装上层') }, suitId, 5);
    }

    private renderListItem(_: number, item: RewardCom, { id, name, goal, rewards }: RechargeRow): void {
        // Reaching the goal exactly is enough: a sum of 100 meets a goal of 100, while 99 does
        // not.
        const isReached = this.rechargeSum >= goal;
        const reward: EarnedReward = {
            name,
            rewards,
            progress: [this.rechargeSum, goal],
            status: this.record.includes(id) ? '已领取' : isReached ? '可领取' : '不可领取',
            take: () => this.onClickGet(id),
        };
        drawReward(this.com.tm('list'), item, reward);
    }

    /**
     * Serves a single row by its id and the button for everything with ALL. Without a reply the
     * list stays as it is and no goods are shown.
     */
    private async onClickGet(resId: number): Promise<void> {
        const reply = await this.ask(RequestActivitySumRechargeReward, { resId });
        if (!reply) return;
        this.updateView(reply.record);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityTotalRecharge = GameTabProxy.of('ProxyTabActivityTotalRecharge', TabActivityTotalRecharge);
