/*
 * Lets the player choose the hero who leads one march team. A tap on a candidate and the button
 * for the best one both end in `pick`, which waits for ModelBattleFormation and changes `selected`
 * only if that call succeeded; `updateView` then redraws candidates and commander. Formation
 * events and changed hero records cause the same redraw. `init` keeps the leader it found in
 * `initial`; closing compares `selected` with it to decide whether to ask, and `undo` leads back
 * to it.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { byPower } from '#app/game/model/hero/heroRules';
import { showAdjutant } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/**
 * Part names count from 1, the arrays from 0: `文本_进度1` shows element 0 of `there` and of
 * `cmdHeroSoldierInfo`.
 */
const ROWS = [1, 2] as const;
const KIND_PAGES = ['前军类型', '后军类型'] as const;

/** Who leads one march team. A pick holds at once; whoever leaves without saving can take it back. */
export class LayerBattleFormationEditTeam extends GameLayer.of('ui://战斗编队/组件_战斗编队_编队')<number> {
    static override readonly __cname = 'LayerBattleFormationEditTeam';
    private initial: number | undefined;
    /**
     * Noted before any pick, since `undo` must know whether to give the returning leader soldiers
     * again.
     */
    private hadSoldiers = false;
    private selected: number | undefined;
    private candidates: readonly CmdHero[] = [];
    /**
     * Resource ids the tutorial limits the candidates to; undefined lists each free hero.
     */
    private wanted: readonly number[] | undefined;

    override init(index: number): void {
        const { com } = this;
        const teams = DI.ModelMgr.ModelBattleFormation.getTlHeroFormation();
        const leader = teams[index];
        this.initial = this.selected = leader?.resId;
        this.hadSoldiers = !!leader && DI.ModelMgr.ModelHero.hadSoldier(leader);
        // An index past the end is named as the next team: with 2 teams, index 1 gives 小队2 and
        // index 5 gives min(5, 2) + 1, so 小队3.
        com.tm('com_pub').title = StringUtil.format(FW.G_W('小队{0}'), Math.min(index, teams.length) + 1);
        com.tm('com_pub.btn_close').setClick(this.closeAsking, this);
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _item, { resId }: CmdHero) =>
            this.pick(resId),
        );
        com.tm('组件_指挥官.按钮_删除').setClick(this.takeDown, this);
        com.tm('组件_计策').setClick(() => DI.showTip(FW.G_W('暂未开放')), this);
        com.tm('按钮_一键编队').setClick(this.pickBest, this);
        com.tm('按钮_保存编队').setClick(this.unload, this);
        DI.DIEvent.addEvent(DIEventType.formationChange, this, this.updateView);
        DI.CacheMgr.setEventChange('CmdHero', this, this.updateView);
        this.updateView();
    }

    private updateView(): void {
        this.updateCandidates();
        this.updateCommander();
    }

    private updateCandidates(): void {
        const free = DI.ModelMgr.ModelBattleFormation.getTlCmdHeroNotInTeam();
        // A wanted hero who isn't free becomes an empty array, which `flatMap` drops, so the list
        // gets no gaps.
        const heroes = this.wanted?.flatMap((id) => free.find(({ resId }) => resId === id) ?? []) ?? free;
        // `toSorted` copies, leaving the model's array in its own order. The id settles ties, so
        // heroes of equal power don't swap places between redraws.
        this.candidates = heroes.toSorted((a, b) => byPower(a, b) || a.resId - b.resId);
        this.com.setSelectedPage('候选', this.candidates.length ? '有' : '无');
        this.com.tm('list').update(this.candidates);
    }

    private renderListItem(_: number, item: Com<'ui://战斗编队/组件_编队_候选'>, hero: CmdHero): void {
        item.tm('com_item_hero').updateByCmdX(hero);
        item.tm('com_item_hero').updateStar(hero);
        item.tm('文本_名字').text = DI.Ref.getRefNameById(hero.resId);
        item.tm('文本_战力').text = BigNum.shortNum(hero.infactPower);
        item.setSelectedPage('选中', '否');
    }

    private updateCommander(): void {
        const { com } = this;
        const hero = this.selected === undefined ? undefined : DI.CacheMgr.getCmdHero(this.selected);
        const { firstSoldierNumber = 0, secondSoldierNumber = 0 } =
            (hero && DI.ModelMgr.ModelMainWorldCity.getCmdHeroWorld(hero.resId)) ?? {};
        const there = [firstSoldierNumber, secondSoldierNumber];
        com.setSelectedPage('指挥官', hero ? '有' : '无');
        com.tm('组件_指挥官').setSelectedPage('空', hero ? '否' : '是');
        com.tm('文本_名字').text = hero ? DI.Ref.getRefNameById(hero.resId) : FW.G_W('还没有指挥官');
        com.tm('文本_总战力')
            .setVar('power', hero ? BigNum.shortNum(hero.infactPower) : '0')
            .flushVars();
        com.tm('文本_总兵力')
            .setVar('num', hero ? there[0]! + there[1]! : 0)
            .flushVars();
        com.tm('组件_战术').updateByRefId(hero?.resId ?? 0);
        // Has to follow `updateByRefId`, as it reads the text that part shows.
        com.tm('文本_战术').text = com.tm('组件_战术').text;
        if (hero) com.tm('组件_指挥官.com_item_hero').updateByCmdX(hero);
        ROWS.forEach((place, i) => {
            // Undefined without a hero or without an entry for this place; then the text is blank
            // and the bar stands at 0 of 1. With 300 soldiers there and an `armyNumber` of 500 it
            // reads 300/500.
            const row = hero?.cmdHeroSoldierInfo[i];
            com.tm(`文本_进度${place}`).text = row ? `${there[i]}/${row.armyNumber}` : '';
            Object.assign(com.tm(`进度条${place}`), { max: row?.armyNumber ?? 1, value: row ? there[i] : 0 });
            const soldier = row && DI.Ref.RefMgrsoldier.getRef('resId', row.resId);
            // The soldier's name is itself the page name, so each name in the table needs a page
            // of that name in both controllers.
            if (soldier) com.setSelectedPage(KIND_PAGES[i]!, soldier.name as '步兵');
            showAdjutant(com.tm(`组件_副官${place}`), row?.heroId);
        });
    }

    // ---- changing it: the screen shows what the server has

    private async pick(heroId: number): Promise<void> {
        if (heroId === this.selected) return;
        const isDone = await DI.ModelMgr.ModelBattleFormation.heroUpFormation(heroId, this.selected);
        // The layer may have closed during the wait; its parts must not be touched then.
        if (!isDone || !this.isValid) return;
        this.selected = heroId;
        this.updateView();
    }

    private async pickBest(): Promise<void> {
        const [best] = this.candidates;
        if (!best) return DI.showTip(FW.G_W('当前没有可上阵的英雄'));
        // '-1' stands for an empty post, so even a hero with power '0' beats it. A leader of equal
        // power stays.
        const { infactPower = '-1' } = (this.selected && DI.CacheMgr.getCmdHero(this.selected)) || {};
        if (BigNum.isGreaterThan(best.infactPower, infactPower)) await this.pick(best.resId);
    }

    private async takeDown(): Promise<void> {
        if (!this.selected) return;
        const isDone = await DI.ModelMgr.ModelBattleFormation.heroDownFormation(this.selected);
        if (!isDone || !this.isValid) return;
        this.selected = undefined;
        this.updateView();
    }

    // ---- leaving

    private closeAsking(): void {
        // Only the ids count: going from hero 101 to 102 and back to 101 closes without a
        // question.
        if (this.selected === this.initial) return this.unload();
        DI.CtrlMgr.CtrlTip.showPanelTip({
            tip: FW.G_W('是否保存本次修改？'),
            isDouble: true,
            leftCallbackCaller: this,
            leftCallback: () => {
                // `undo` reads the fields before its first wait and touches no part of the screen,
                // so it can finish after the layer is gone.
                void this.undo();
                this.unload();
            },
            rightCallbackCaller: this,
            rightCallback: () => this.unload(),
        });
    }

    /** Whoever led the team before does so again, with soldiers if he had any. */
    private async undo(): Promise<void> {
        const { hadSoldiers, initial, selected } = this;
        const { ModelBattleFormation } = DI.ModelMgr;
        if (!initial) {
            if (selected) await ModelBattleFormation.heroDownFormation(selected);
            return;
        }
        const isBack = await ModelBattleFormation.heroUpFormation(initial, selected);
        // Soldiers come second, and only once he leads the team again.
        if (isBack && hadSoldiers) await ModelBattleFormation.heroSoldierEdit([initial]);
    }

    // ---- for the tutorial

    guide_updateHeroList(heroIds: readonly number[]): void {
        this.wanted = heroIds;
        this.updateCandidates();
    }
    guide_getHeroCom(heroId: number): Com | undefined {
        const index = this.candidates.findIndex(({ resId }) => resId === heroId);
        if (index < 0) return undefined;
        // A virtual list keeps items only for rows near the view, so the row is scrolled to before
        // its item is fetched.
        this.com.tm('list').scrollToView(index);
        return this.com.tm('list').itemOf(index);
    }
}

export const BattleFormationEditTeam = GameLayerProxy.of('BattleFormationEditTeam', LayerBattleFormationEditTeam);
