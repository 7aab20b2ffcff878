/*
 * Puts the legend of the current run on stage and counts the player's payments toward him. Each
 * answer to askServer redraws both halves: the hero, or the choice of four, from the table row,
 * and the progress from the paid sum and the rewards already taken. The difference between those
 * two is kept as the number of open claims, which the button checks before it asks for a reward.
 * After a claim the layer asks the server again instead of counting down itself, so the numbers
 * shown come from an answer.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroComingIndex, RequestHeroComingReward } from '#app/generated/requestMsg/RequestActivityMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { YUAN_PER_LEGEND } from '#app/game/model/activity/offerRules';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';

/**
 * The server's sum comes in hundredths of a yuan, while the bar and its text show yuan, so every
 * figure is divided by this on its way to the screen.
 */
const HUNDREDTHS = 100;
/** What brings the rewards once, in hundredths of a yuan. */
const FULL = YUAN_PER_LEGEND * HUNDREDTHS;
/** Of the four to choose from. */
const HEIGHT = 330;

/** A legend on stage: each hundred yuan bring him nearer. After the last one the player chooses among four. */
export class LayerBlackGlodHeroAct extends GameLayer.of('ui://黑金英雄/组件_黑金英雄') {
    static override readonly __cname = 'LayerBlackGlodHeroAct';
    /**
     * Rewards paid for and not yet taken. It stays 0 until the first answer, so an early tap on
     * the button sends nothing.
     */
    private claims = 0;

    override init(): void {
        const { com } = this;
        com.tm('list_hero').initVirtualList(this, this.drawHero);
        com.tm('btn_info').setClick(this.showInfo, this);
        com.tm('btn_recharge').setClick(openStore, this);
        com.tm('btn_get').setClick(this.onClickGet, this);
        followRun(this, 'heroComing', com.tm('文本_时间'));
        followPurchases(this);
    }

    /**
     * Looked up afresh on each use, so a new run or season shows with the next answer. Without a
     * known run the first one stands in; a row must exist for the pair of id and season, or the
     * callers fail when they read it.
     */
    private get row(): RefRows['heroComingActivity'] {
        const { ModelActivity, ModelServer } = DI.ModelMgr;
        const id = ModelActivity.runOf('heroComing')?.run ?? 1;
        return DI.Ref.RefMgrheroComingActivity.getRef(['id', 'season'], id, ModelServer.seasonOfRows)!;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestHeroComingIndex, {}, how);
        if (!reply) return false;
        this.showHero();
        this.showProgress(Number(reply.rechargeSum), reply.record);
        return true;
    }

    private showHero(): void {
        const { com } = this;
        const { id, heroid, skillId = 0, reward } = this.row;
        const isHero = goodsType(heroid) === GoodsType.hero;
        com.setSelectedPage('轮次', isHero ? '英雄' : '四选一');
        com.tm('文本_名称').text = DI.Ref.getRefNameById(heroid);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), reward);
        // The heroid of a row may also be a box; then the list of its heroes is filled and the
        // rest, which needs one single hero, is skipped.
        if (!isHero) return com.tm('list_hero').update(this.heroesIn(heroid));
        // The last attribute row of the hero describes him at full level. If he has none, the text
        // is hidden and a warning logged, but the rest is still drawn.
        const bonus = DI.Ref.RefMgrheroAttribute.getTlRef('heroId', heroid)?.at(-1);
        if (!bonus) this.warn('没找到传奇属性配置：heroAttribute，heroResId', id);
        com.tm('文本_满级属性').visible = !!bonus;
        com.tm('文本_满级属性')
            .setVar('desc', bonus?.desc ?? '')
            .flushVars();
        com.tm('img_hero').updateByRefId(heroid);
        com.tm('com_item_skill').showTips = true;
        com.tm('com_item_skill').updateByRefId(skillId);
        com.tm('lb_skillName').text = DI.Ref.getRefNameById(skillId);
    }

    /** Whose fragments a box offers. */
    private heroesIn(boxId: number): number[] {
        const contents = DI.Ref.RefMgritemBoxPro.getTlRef('boxResId', boxId) ?? [];
        // The box holds fragments, and wholeOf leads from each to its hero; a box without rows
        // gives an empty list.
        return contents.map(({ resId }) => wholeOf(resId, DI.Ref));
    }

    private drawHero(_: number, item: Com<'ui://黑金英雄/组件_黑金英雄_传奇'>, heroId: number): void {
        stretchRow(this.com.tm('list_hero'), item, HEIGHT, 2);
        item.tm('img_hero').updateByRefId(heroId);
        item.tm('title').text = DI.Ref.getRefNameById(heroId);
        item.setClick(() => DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId }), this);
    }

    private showProgress(rechargeSum: number, record: number): void {
        const { com } = this;
        const now = (rechargeSum % FULL) / HUNDREDTHS;
        // At 100 yuan a legend FULL is 10000: a sum of 25000 with one reward taken shows 50 of 100
        // on the bar and leaves floor(2.5) - 1 = 1 claim.
        this.claims = Math.floor(rechargeSum / FULL) - record;
        com.tm('lb_pro')
            .setVar('now', now)
            .setVar('total', FULL / HUNDREDTHS)
            .flushVars();
        com.tm('lb_times').setVar('num', this.claims).flushVars();
        com.tm('pro').max = FULL / HUNDREDTHS;
        com.tm('pro').value = now;
        com.setSelectedPage('状态', this.claims > 0 ? '可领取' : '不可领取');
    }

    private showInfo(): void {
        DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId: this.row.heroid });
    }

    private async onClickGet(): Promise<void> {
        // With no claim open this yields false and no request goes out; a failed request ends in
        // the same return.
        const reply = this.claims > 0 && (await this.ask(RequestHeroComingReward));
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.askAnew('quietly');
    }
}

export const BlackGlodHeroAct = GameLayerProxy.of('BlackGlodHeroAct', LayerBlackGlodHeroAct);
