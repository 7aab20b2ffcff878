/*
 * Shows the stages in a virtual list whose entries are the left stages only; each row finds its
 * right neighbour, and the stage after that, by index. What the server has told lies in the
 * controller's `info`, which `fetch` replaces before it calls `updateView` here. Clicks lead to
 * the stage layer or to a request for a reward, after which everything is fetched anew. The stage
 * layer can also be opened from outside, by an event that is listened for between `init` and
 * `release`.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestDuplicateBoxReward } from '#app/generated/requestMsg/RequestDuplicateMsg';
import { CLEARED, PLACES, RewardStatus } from '#app/game/model/duplicate/relicRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ALL } from '#app/ref/goodsRules';
import type { CtrlHeroRelic } from './CtrlHeroRelic';
import { showScene } from './showScene';

type Stage = RefRows['duplicateSection'];
type StageCom = Com<'ui://英雄遗迹/组件_英雄遗迹_关卡'>;

/**
 * The order matters: `locked` is 0, so a state used as a truth value means "open", and the number
 * itself selects the page of the controller '状态'.
 */
enum LevelState {
    locked,
    newest,
    cleared,
}

/** All stages of the relics, two to a row: which are cleared, with how many stars, and which is next. */
export class LayerHeroRelicMain extends GameLayer.of('ui://英雄遗迹/组件_英雄遗迹') {
    static override readonly __cname = 'LayerHeroRelicMain';
    protected override readonly _ruleKey = 'duplicate';
    /**
     * Set by `initAsync`; `init` already reads it, so it has to be there before.
     */
    private ctrl!: CtrlHeroRelic;

    override async initAsync(): Promise<void> {
        this.ctrl = await DI.CtrlMgr.getCtrlCtrlHeroRelic();
    }

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        // `release` has to name the same event, owner and function to take this listener away
        // again.
        DI.DIEvent.addEvent(DIEventType.openHeroRelicStage, this, this.openStage);
        followTakeAll(this, com, [RedDotType.RDHeroRelic], () => this.take(ALL));
        this.updateView();
        // With data from an earlier visit the list can turn at once; otherwise `askServer` does it
        // after the first answer.
        if (this.ctrl.info) this.turnToNewest();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Has to be read before `fetch`, which fills `info`. Later answers then leave the list
        // where the player has scrolled it.
        const isFirst = !this.ctrl.info;
        const isThere = await this.ctrl.fetch(how);
        // The layer may have been closed during the wait, hence the test of `isValid`.
        if (isFirst && isThere && this.isValid) this.turnToNewest();
        return isThere;
    }

    private turnToNewest(): void {
        // The number of stages told by the server serves as the position of the newest one,
        // counted from 1. With two stages to a row, 5 gives row 2 and so does 6.
        const newest = this.ctrl.info?.tlCmdDuplicateChapter.length ?? 1;
        this.com.tm('list').scrollToView(Math.floor((newest - 1) / 2));
    }

    override onViewResize(): void {
        super.onViewResize();
        // Rows choose their page by `isSideways`, so the visible ones must be drawn again after a
        // turn of the screen.
        this.com.tm('list').updateShowItem();
    }

    override release(): void {
        DI.DIEvent.removeEvent(DIEventType.openHeroRelicStage, this, this.openStage);
    }

    override becomeTop(): void {
        void this.askAnew('quietly');
    }

    updateView(): void {
        const { com, stages, ctrl } = this;
        // Before the first answer there is nothing to draw; `fetch` calls this again once `info`
        // is set.
        if (!ctrl.info) return;
        com.tm('文本_总星数').text = `${ctrl.info.stars}/${PLACES * stages.length}`;
        // Keeps the stages at 0, 2, 4 and so on, one for each row. Five stages give three rows,
        // the last with a left stage only. `renderListItem` relies on this when it reckons its
        // neighbours.
        com.tm('list').update(stages.filter((_, i) => i % 2 === 0));
    }

    private get stages(): readonly Stage[] {
        return DI.Ref.RefMgrduplicateSection.getRefAll();
    }

    // ---- how a stage stands

    getLevelStar(resId: number): number {
        return this.ctrl.stageOf(resId)?.stars ?? 0;
    }

    /**
     * A stage that the server lists without enough stars counts as the newest; one that it does
     * not list is locked.
     */
    getLevelState(resId: number): LevelState {
        if (this.getLevelStar(resId) >= CLEARED) return LevelState.cleared;
        return this.ctrl.stageOf(resId) ? LevelState.newest : LevelState.locked;
    }

    isLevelBoxRed(resId: number): boolean {
        return this.ctrl.boxOf(resId) === RewardStatus.waits;
    }

    /**
     * These are the rewards for single stars, kept within the stage. The box has its own status in
     * `info`, read through `boxOf`.
     */
    private hasStarReward(resId: number): boolean {
        const rewards = this.ctrl.stageOf(resId)?.tlCmdRewardState ?? [];
        return rewards.some(({ status }) => status === RewardStatus.waits);
    }

    /** It is empty, or still out of reach. */
    isBoxGray(resId: number): boolean {
        return !this.isLevelBoxRed(resId);
    }

    // ---- rows

    private renderListItem(index: number, item: Com<'ui://英雄遗迹/组件_英雄遗迹_行'>, left: Stage): void {
        // Row 1 has stage 2 on its left, so these are stages 3 and 4: the right one, and the left
        // one of the following row.
        const right = this.stages[2 * index + 1];
        const next = this.stages[2 * index + 2];
        const isOpen = (stage: Stage | undefined): boolean => !!stage && !!this.getLevelState(stage.resId);
        item.setSelectedPage('手机', this.isSideways ? '横' : '竖');
        item.setSelectedPage('偏移', index % 2 ? '2' : '1');
        item.setSelectedPage('个数', right ? '2' : '1');
        item.setSelectedPage('最后', next ? '否' : '是');
        // The first line joins the two stages of the row and is lit once the right one is open.
        // The other two lead on to the next row and wait for its left stage. With four of five
        // stages open, row 1 has the first lit and the others grey.
        item.tm('组件_连线1').setSelectedPage('变灰', isOpen(right) ? '否' : '是');
        for (const steps of ['组件_连线2', '组件_连线3'] as const) {
            item.tm(steps).setSelectedPage('变灰', right && isOpen(next) ? '否' : '是');
        }
        this.drawStage(item.tm('组件_关卡_左'), left);
        if (right) this.drawStage(item.tm('组件_关卡_右'), right);
    }

    private drawStage(com: StageCom, stage: Stage): void {
        const { resId, levelName } = stage;
        const state = this.getLevelState(resId);
        showScene(com.tm('组件_画面'), stage);
        com.tm('文本_关卡').text = String(resId);
        com.tm('文本_名字').text = levelName;
        com.setSelectedIndex('状态', state);
        com.setSelectedPage('最新关卡', state === LevelState.newest ? '是' : '否');
        com.setSelectedPage('红点', this.isLevelBoxRed(resId) ? '有' : '无');
        com.setSelectedPage('星级奖励', this.hasStarReward(resId) ? '有' : '无');
        // A stage that has been entered but not cleared shows no stars, even if the server tells
        // of some.
        const stars = state === LevelState.cleared ? this.getLevelStar(resId) : 0;
        com.setSelectedPage('星数', String(stars) as '0');
        // The handlers hold on to this very stage, so they are set at each drawing, together with
        // the texts.
        com.tm('按钮_点击').setClick(() => this.onClickLevelItem(stage), this);
        com.tm('按钮_宝箱').setClick(() => void this.onClickBox(stage), this);
        com.tm('按钮_宝箱').setSelectedPage('打开', this.ctrl.boxOf(resId) === RewardStatus.taken ? '是' : '否');
        com.tm('按钮_宝箱.图片_宝箱').grayed = this.isBoxGray(resId);
    }

    /** The stage that comes next. */
    guide_getStage(): Com | undefined {
        // Searches from the end for the last open stage. An even index stands on the left, an odd
        // one on the right: 4 is row 2 left, 5 is row 2 right. Nothing is returned if the list has
        // no item for that row.
        const newest = this.stages.findLastIndex(({ resId }) => this.getLevelState(resId));
        const row = this.com.tm('list').itemOf(Math.floor(newest / 2));
        return row?.tm(newest % 2 ? '组件_关卡_右' : '组件_关卡_左').tm('按钮_点击');
    }

    private onClickLevelItem({ resId }: Stage): void {
        if (this.getLevelState(resId)) this.openStage(resId);
        else DI.showTip(FW.G_W('通关上一关后解锁'));
    }

    /**
     * Reached by a click on an open stage and by the event that the report sends; only the click
     * tests whether the stage is locked.
     */
    private openStage(resId: number): void {
        this.ctrl.heroRelicStage.load(resId);
    }

    /** Takes what is in it, or shows what will be. */
    private async onClickBox({ resId }: Stage): Promise<void> {
        if (!this.isLevelBoxRed(resId)) {
            const { box1 } = DI.Ref.RefMgrduplicateChapter.getRef('resId', resId)!;
            const isTaken = this.ctrl.boxOf(resId) === RewardStatus.taken;
            if (isTaken) DI.showTip(FW.G_W('奖励已领取'));
            else DI.CtrlMgr.CtrlTip.showRewardSee({ rewards: box1, title: FW.G_W('三星通关奖励') });
            return;
        }
        await this.take(resId);
    }

    /**
     * `index` is the `resId` of one stage's box, or `ALL` from the button that takes everything.
     */
    private async take(index: number): Promise<void> {
        const reply = await this.ask(RequestDuplicateBoxReward, { index });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Statuses are not changed locally; the new answer redraws this layer and the stage layer
        // if they are there.
        await this.ctrl.fetch();
    }
}

export const HeroRelicMain = GameLayerProxy.of('HeroRelicMain', LayerHeroRelicMain);
