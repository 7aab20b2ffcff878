/*
 * Shows one stage, whose number is the layer's parameter, from three sources: the reference
 * tables, the player's progress in the controller's `info`, and a ranking that it asks for itself.
 * Progress arrives through the controller's `fetch`, which calls `updateView`; the ranking fills
 * its list directly. `page` says which star's reward is shown, and every change of it goes through
 * `turnTo`, which redraws the reward.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdRankDuplicateChapter } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestDuplicateSectionReward, RequestDuplicateWatch } from '#app/generated/requestMsg/RequestDuplicateMsg';
import { RequestRankDuplicateChapter } from '#app/generated/requestMsg/RequestRankMsg';
import { PLACES, RewardStatus } from '#app/game/model/duplicate/relicRules';
import type { ViewHeroItem } from '#app/game/fguiExtend/heroes/ViewHeroItem';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { CtrlHeroRelic } from './CtrlHeroRelic';
import { showScene } from './showScene';

type Enemy = RefRows['duplicateArmy'];

/** Players of the ranking who are shown. */
const SHOWN = 50;

/** A stage of the relics: who waits there, what each star brings, and how others have fared. */
export class LayerHeroRelicStage extends GameLayer.of('ui://英雄遗迹/组件_英雄遗迹_详情')<number> {
    static override readonly __cname = 'LayerHeroRelicStage';
    private ctrl!: CtrlHeroRelic;
    /** The number of stars whose reward is shown. */
    private page = 1;

    override async initAsync(): Promise<void> {
        this.ctrl = await DI.CtrlMgr.getCtrlCtrlHeroRelic();
    }

    override init(stage: number): void {
        const { com } = this;
        const row = DI.Ref.RefMgrduplicateSection.getRef('resId', stage)!;
        const { levelName, heroId, armyId } = row;
        com.tm('com_pub_layer').title = StringUtil.format(FW.G_W('第{0}关'), stage);
        showScene(com.tm('组件_画面'), row);
        com.tm('文本_名字').text = levelName;
        com.tm('文本_故事').text = DI.Ref.RefMgrhero.getRef('resId', heroId)!.desc ?? '';
        com.tm('list_enemy').initVirtualList(this, this.renderEnemy);
        com.tm('list_enemy').update(armyId.map((id) => DI.Ref.RefMgrduplicateArmy.getRef('id', id)!));
        // The list gets its renderer here but no rows; they come with the ranking. `updateView`
        // below already addresses it.
        com.tm('list_battle').initVirtualList(this, this.renderBattle);
        com.tm('btn_left').setClick(() => this.turnTo(this.page - 1), this);
        com.tm('btn_right').setClick(() => this.turnTo(this.page + 1), this);
        com.tm('btn_get').setClick(this.onClickGet, this);
        com.tm('btn_fight').setClick(() => this.ctrl.heroRelicSelectHero.load(stage), this);
        this.showNextReward();
        this.updateView();
    }

    /** How far the player is, and how others have fared. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Without `info`, `init` found no rewards and turned to the last page, so the first answer
        // chooses again. Later answers leave the page that the player has turned to.
        const isFirst = !this.ctrl.info;
        // Both requests run side by side and may be answered in either order. The result is true
        // only if progress is known and the ranking came.
        const answers = await Promise.all([this.ctrl.fetch(how), this.fetchRanking(how)]);
        if (isFirst && this.isValid) this.showNextReward();
        return answers.every(Boolean);
    }

    private get stage() {
        // Undefined before the first answer and while the stage is locked; the readers below then
        // fall back to no stars and no rewards.
        return this.ctrl.stageOf(this.proxy.initParams);
    }

    updateView(): void {
        this.com.setSelectedPage('星数', String(this.stage?.stars ?? 0) as '0');
        // Whether a row offers a replay depends on the stage's records, not on the ranking. If the
        // ranking came first, its rows have to be drawn again now.
        this.com.tm('list_battle').updateShowItem();
        this.updateReward();
    }

    private updateReward(): void {
        const { com, page } = this;
        const row = DI.Ref.RefMgrduplicateSection.getRef('resId', this.proxy.initParams)!;
        com.tm('文本_描述').text = StringUtil.format(FW.G_W('{0}星奖励预览'), page);
        // The column is picked by the page: page 2 reads `starReward2`. The cast only lends every
        // column the type of the first, so `page` must stay between 1 and `PLACES`.
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), row[`starReward${page}` as 'starReward1']);
        const isTaken = this.statusOf(page) === RewardStatus.taken;
        com.tm('btn_get').title = isTaken ? FW.G_W('已领取') : FW.G_W('领取');
        com.setSelectedPage('可领取', this.canGet() ? '是' : '否');
        // Hiding the arrows at both ends is what keeps `turnTo` within the range, as it does not
        // test the number itself.
        com.tm('btn_left').visible = page > 1;
        com.tm('btn_right').visible = page < PLACES;
    }

    private statusOf(star: number): RewardStatus {
        // Inside a stage, `resId` of a reward is the number of stars; in the list that `boxOf`
        // searches it is the stage.
        return this.stage?.tlCmdRewardState.find(({ resId }) => resId === star)?.status ?? RewardStatus.no;
    }

    canGet(): boolean {
        return this.statusOf(this.page) === RewardStatus.waits;
    }

    /** The first reward that waits, else the next one to win. */
    private showNextReward(): void {
        // With star 1 taken, 2 waiting and 3 not yet won, page 2 is shown; once 2 is taken too,
        // page 3. If all are taken, or nothing is known, it is the last page.
        const rewards = this.stage?.tlCmdRewardState ?? [];
        const waiting = rewards.find(({ status }) => status === RewardStatus.waits);
        this.turnTo((waiting ?? rewards.find(({ status }) => status === RewardStatus.no))?.resId ?? PLACES);
    }

    private turnTo(page: number): void {
        this.page = page;
        this.updateReward();
    }

    private async onClickGet(): Promise<void> {
        // The button also answers when there is nothing to take, and says why.
        if (!this.canGet()) {
            const isTaken = this.statusOf(this.page) === RewardStatus.taken;
            return DI.showTip(isTaken ? FW.G_W('奖励已领取') : FW.G_W('星数不足，再赢几颗'));
        }
        const reply = await this.ask(RequestDuplicateSectionReward, {
            chapter: this.proxy.initParams,
            star: this.page,
        });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Has to come before `showNextReward`: until the new statuses are there, the reward just
        // taken would still count as waiting and be chosen again.
        await this.ctrl.fetch();
        if (this.isValid) this.showNextReward();
    }

    private renderEnemy(_: number, item: ViewHeroItem, { heroResId, heroGrade }: Enemy): void {
        item.updateByRefId(heroResId, undefined, undefined, heroGrade);
    }

    // ---- how others have fared

    private async fetchRanking(how?: 'quietly'): Promise<boolean> {
        const asked = { page: 1, size: SHOWN, chapter: this.proxy.initParams };
        const reply = await this.ask(RequestRankDuplicateChapter, asked, how);
        // Without a reply the rows shown before stay as they are.
        if (!reply) return false;
        const { com } = this;
        const { tlCmdRankDuplicateChapter: rows, myIndex } = reply;
        com.setSelectedPage('战报', rows.length ? '有' : '无');
        // A rank of 0 or none at all is shown as not being in the ranking.
        com.tm('文本_我的排名').text = StringUtil.format(FW.G_W('我的排名：{0}'), myIndex || FW.G_W('未上榜'));
        com.tm('list_battle').update(rows);
        return true;
    }

    private renderBattle(_: number, item: Com<'ui://英雄遗迹/组件_英雄遗迹_战报'>, one: CmdRankDuplicateChapter): void {
        const { roleId, kill } = one;
        // Looks for the ranked player among the fights recorded for this stage. Some may have
        // none: the row then shows no replay, and a click on the button does nothing.
        const battle = this.stage?.tlCmdDuplicateRoleBattle.find((one) => one.roleId === roleId);
        drawRankRow(item, one);
        item.setSelectedPage('战报', battle ? '有' : '无');
        item.tm('com_item_player').setClick(() => DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId), this);
        item.tm('文本_击败').setVar('num', BigNum.shortNum(kill)).flushVars();
        item.tm('btn_watch').setClick(() => battle && void this.watch(battle.battleId), this);
    }

    private async watch(battleId: string): Promise<void> {
        const reply = await this.ask(RequestDuplicateWatch, { chapter: this.proxy.initParams, battleId });
        if (!reply) return;
        // Fetched only after the reply, so a failed request does not touch the battle.
        // `showRecord` gets no data for a report, unlike `showBattle` after a fight of one's own.
        const battle = await DI.CtrlMgr.getCtrlBattle();
        battle.showRecord(enumBattleType.duplicate, reply.tlCmdBattleWrap);
    }
}

export const HeroRelicStage = GameLayerProxy.of('HeroRelicStage', LayerHeroRelicStage);
