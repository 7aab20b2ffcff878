/*
 * Shows the rewards for single purchases, with the theme that they are about now. The server is
 * asked for the rows first and then for what this player has earned and taken; both are kept, and
 * the list is drawn from them together. Taking one reward or all of them runs through the same
 * request, whose reply replaces the player's part while the rows stay.
 */
import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdActivityGoods, CmdActivitySingRechargeInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdActivityTypeEnum } from '#app/generated/netProto/CmdInterface';
import {
    RequestActivitySingRechargeInfo,
    RequestActivitySingRechargeReward,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { drawReward, type RewardCom } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { put, showSuitGlow } from '#app/game/ctrl/activityCommon/showSuitGlow';
import type { RechargeRow } from '#app/game/model/activity/rechargeRow';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ALL } from '#app/ref/goodsRules';

/** The kinds of themes that are about a skill, and about a suit. */
const [SKILL, SUIT] = [1, 4];

/**
 * A row that the server does not mention counts as 0 times.
 */
const timesOf = (rows: readonly CmdActivityGoods[], { id }: RechargeRow): number =>
    rows.find(({ resId }) => resId === id)?.times ?? 0;

/** A single purchase of each price brings something, a few times. What that is about changes every second day. */
export class TabActivityRecharge extends GameTab.of('ui://活动_单笔充值/组件_活动_单笔充值') {
    static override readonly __cname = 'TabActivityRecharge';
    private rows: readonly RechargeRow[] = [];
    private info: CmdActivitySingRechargeInfoRspMsg = { recordReceive: [], canReceive: [] };

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        // Taking everything is the same request as for one row, with ALL in place of the row's id.
        followTakeAll(this, this.com, [RedDotType.RDActSingleRecharge], () => this.onClickGet(ALL));
        followRun(this, 'singleRecharge', this.com.tm('文本_时间'));
        followPurchases(this);
    }

    /**
     * Answers false as soon as the rows or the player's part fail to come, and then leaves the tab
     * as it was. Nothing is stored before both are there, so new rows are not drawn with old
     * counts.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const type = CmdActivityTypeEnum.single_recharge_statis;
        const rows = await DI.ModelMgr.ModelActivity.requestGetActivityJsons<RechargeRow>(
            type,
            'singleRechargeStatis',
            how,
        );
        const info = rows && (await this.ask(RequestActivitySingRechargeInfo, {}, how));
        if (!info) return false;
        // Must come before updateView, which hands these rows to the list.
        this.rows = rows;
        this.checkType();
        this.updateView(info);
        return true;
    }

    private updateView(info: CmdActivitySingRechargeInfoRspMsg): void {
        this.info = info;
        this.com.tm('list').update(this.rows);
    }

    /** The picture and the words above the list. */
    private checkType(): void {
        const { com } = this;
        const themes = DI.Ref.RefMgrsignalRechargeAct.getRefAll();
        // With no current theme the last one in the table stands in, so the table must not be
        // empty.
        const { type, detail, desc, imgUrl } =
            DI.ModelMgr.ModelActivity.getActSignalRechargeTypeOfReward() ?? themes.at(-1)!;
        // The detail is a suit's id only for that kind of theme; 0 means no suit for the page, the
        // button and the glow below.
        const suitId = type === SUIT ? detail : 0;
        com.tm('icon').url = imgUrl;
        // A description of '1' is a mark for no words, not a text to show.
        com.tm('text_describe').text = desc === '1' ? '' : desc;
        com.setSelectedPage('类型', suitId ? '套装' : type === SKILL ? '技能' : '无');
        // Set again with each theme, since the handler holds the suit's id from the moment at
        // which it was made.
        com.tm('按钮_套装属性').setClick(
            () => DI.CtrlMgr.CtrlEquip.showSuit({ sameType: suitId }, this.parent.proxy as UIProxy),
            this,
        );
        // Called for the other kinds as well, so that a change of theme also reaches this place
        // and not just the picture.
        void put(
            this,
            com.tm('comEmpty'),
            type === SKILL ? 'ui://特效_单笔充值_累计充值/组件_特效_单笔充值技能图标' : '',
        );
        void showSuitGlow(this, { down: com.tm('套装下层'), up: com.tm('套装上层') }, suitId, 5);
    }

    /** How often a row can still be earned. */
    private getRestBuyCount(row: RechargeRow): number {
        // A row with 2 times of which 1 is taken gives 1. What has been earned but not yet taken
        // is not subtracted.
        return row.times - timesOf(this.info.recordReceive, row);
    }

    private renderListItem(_: number, item: RewardCom, row: RechargeRow): void {
        const { id, name, rewards } = row;
        const rest = this.getRestBuyCount(row);
        // A waiting reward goes before the rest. With none waiting, a rest of 1 shows 不可领取, as
        // another purchase can still earn it, and a rest of 0 shows 已领取.
        const status = timesOf(this.info.canReceive, row) ? '可领取' : rest > 0 ? '不可领取' : '已领取';
        const take = () => this.onClickGet(id);
        drawReward(this.com.tm('list'), item, { name, rewards, rest, status, take });
    }

    private async onClickGet(resId: number): Promise<void> {
        const reply = await this.ask(RequestActivitySingRechargeReward, { resId });
        if (!reply) return;
        // The reply has the same shape as the first answer and replaces it whole, so the counts
        // are right before the goods are shown.
        this.updateView(reply);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityRecharge = GameTabProxy.of('ProxyTabActivityRecharge', TabActivityRecharge);
