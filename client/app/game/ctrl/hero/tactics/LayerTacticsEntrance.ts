/*
 * Shows the tactics of one hero, lets the player choose which is used and raises the one whose
 * details are shown. updateRestView is the centre: it reads the tables and records anew, sets the
 * list and both indexes, and ends in showDetail. A tap either moves the shown slot or sends a
 * request through change. After a request the marks and prices follow from the changed records,
 * not from the reply.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestHeroStrategyGradeUp,
    RequestHeroStrategyLevelUp,
    RequestHeroStrategySelect,
} from '#app/generated/requestMsg/RequestHeroMsg';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showPrice } from '../priceInWords';
import { showTactics, tacticOf, titleOf } from './showTactics';

/**
 * Names of the parts on the screen; the position in this list is the slot number that the handlers
 * and indexes use.
 */
const SLOTS = ['战术1', '战术2', '战术3'] as const;

/** The tactics of a hero: he uses one at a time, and gets better at each. Opened with the hero's id. */
export class LayerTacticsEntrance extends GameLayer.of('ui://战术/组件_战术_战术入口')<number> {
    static override readonly __cname = 'LayerTacticsEntrance';
    private heroId = 0;
    private _tacticsInfos: readonly RefRows['strategy'][] = [];
    /**
     * The slot of the tactic in use, or -1 if the hero uses none.
     */
    private _activeTacticsEntranceInex = -1;
    /**
     * The slot whose details are shown. It is -1 until the first drawing and then stays where the
     * player put it, even when records change.
     */
    private _levelTacticsInex = -1;

    override init(heroId: number): void {
        const { com } = this;
        const { CtrlHero } = DI.CtrlMgr;
        this.heroId = heroId;
        SLOTS.forEach((name, slot) => {
            // A hero with two tactics shows slots 0 and 1; the third is hidden, as 2 < 2 is false.
            com.tm(name).visible = slot < this.getTacticsInfos(heroId).length;
            com.tm(name)
                .tm('按钮_激活')
                .setClick(() => this.toggle(slot), this);
            com.tm(name)
                .tm('按钮_查看')
                .setClick(() => this.selectSeeTacticsInfo(slot), this);
        });
        com.tm('按钮_被动升级').setClick(this.levelUpPassive, this);
        com.tm('按钮_激活属性').setClick(this.levelUpActive, this);
        com.tm('按钮_重置').setClick(() => CtrlHero.openHeroTacticsReset(heroId), this);
        com.tm('按钮_说明').setClick(() => CtrlHero.opeHeroTacticsDesc(heroId), this);
        // The id is read when the button is tapped, so it belongs to the tactic shown at that
        // moment and not to the one shown at the start.
        com.tm('按钮_详情').setClick(() => CtrlHero.openHeroTacticsInfo(heroId, this.shownId), this);
        followRecords(this, ['CmdHero', 'CmdItem', 'CmdRole'], this.updateRestView);
        // Drawn once by hand, without waiting for a record to change. This also fills
        // _tacticsInfos, which shownId and toggle need.
        this.updateRestView();
        com.toCenter();
    }

    getTacticsInfos(heroId: number): RefRows['strategy'][] {
        const { strategys } = DI.Ref.RefMgrhero.getRef('resId', heroId)!;
        // An id without a row in the table is dropped, so slots count the tactics found and not
        // the ids listed for the hero.
        return strategys.flatMap((id) => DI.Ref.RefMgrstrategy.getRef('id', id) ?? []);
    }

    /** The tactic whose details are shown, and which can be raised. */
    private get shownId(): number {
        // Needs updateRestView to have run and the hero to have at least one tactic. The maximum
        // turns an index of -1 into the first slot.
        return this._tacticsInfos[Math.max(this._levelTacticsInex, 0)]!.id;
    }

    updateRestView(): void {
        const { com, heroId } = this;
        const used = DI.ModelMgr.ModelHero.getHeroTacticsStrategyInfo(heroId)?.id;
        this._tacticsInfos = this.getTacticsInfos(heroId);
        this._activeTacticsEntranceInex = this._tacticsInfos.findIndex(({ id }) => id === used);
        // Has to come after the active index is known. If the third tactic is in use, the details
        // start at slot 2; if none is, at slot 0.
        if (this._levelTacticsInex < 0) this._levelTacticsInex = Math.max(this._activeTacticsEntranceInex, 0);
        com.setSelectedPage('属性激活', used ? '是' : '否');
        this._tacticsInfos.forEach(({ id }, slot) => {
            const tactic = tacticOf(heroId, id);
            const item = com.tm(SLOTS[slot]!);
            item.setSelectedPage('激活', id === used ? '是' : '否');
            item.setSelectedPage('查看', slot === this._levelTacticsInex ? '是' : '否');
            item.setSelectedPage('品质', String(tactic.grade));
            item.tm('按钮_激活').setSelectedPage('select', id === used ? 'down' : 'up');
            item.tm('文本_战术名').text = titleOf(tactic);
            item.tm('icon').url = DI.ModelMgr.ModelHero.getHeroTacticsIconRes(id, tactic.grade);
        });
        this.showDetail();
    }

    private showDetail(): void {
        const { com, shownId } = this;
        const tactic = tacticOf(this.heroId, shownId);
        const { RefMgrstrategy, RefMgrstrategyGrade } = DI.Ref;
        // The rows of the next level and the next grade carry the prices. For an untouched tactic,
        // level 0 and grade 1, those are level 1 and grade 2. No row means that the top is
        // reached: the price list is empty and the button's title says so.
        const level = RefMgrstrategy.getRef(['id', 'level'], shownId, tactic.level + 1);
        const grade = RefMgrstrategyGrade.getRef(['id', 'grade'], shownId, tactic.grade + 1);
        showTactics(com.tm('com_tactics'), tactic);
        showPrice(this, com.tm('list_level'), level?.consume ?? []);
        showPrice(this, com.tm('list_grade'), grade?.consume ?? []);
        com.tm('按钮_被动升级').title = FW.G_W(level ? '升级' : '已满级');
        com.tm('按钮_激活属性').title = FW.G_W(grade ? '进阶' : '已满阶');
        // A level can ask for a grade. If the row of the next level has grade 2 and the tactic is
        // still at 1, the button is gray until the grade is raised.
        com.tm('按钮_被动升级').grayed = !level || level.grade > tactic.grade;
        com.tm('按钮_激活属性').grayed = !grade;
    }

    private selectSeeTacticsInfo(slot: number): void {
        this._levelTacticsInex = slot;
        this.updateRestView();
    }

    private toggle(slot: number): void {
        // The tapped tactic also becomes the shown one; its details are drawn with the next
        // updateRestView.
        this._levelTacticsInex = slot;
        const { id } = this._tacticsInfos[slot]!;
        // A tap on the tactic in use cancels it, a tap on another one selects it.
        void this.activeTactics(this.heroId, id, slot === this._activeTacticsEntranceInex);
    }

    // ---- requests: one at a time; the records redraw the screen

    activeTactics(heroId: number, strategyId: number, cancel = false): Promise<void> {
        return this.change(() => this.ask(RequestHeroStrategySelect, { heroId, strategyId, cancel }));
    }
    tacticsLevelUp(heroId: number, strategyId: number): Promise<void> {
        return this.change(() => this.ask(RequestHeroStrategyLevelUp, { heroId, strategyId }));
    }
    tacticsGradeUp(heroId: number, strategyId: number): Promise<void> {
        return this.change(() => this.ask(RequestHeroStrategyGradeUp, { heroId, strategyId }));
    }

    private levelUpPassive(): void {
        void this.tacticsLevelUp(this.heroId, this.shownId);
    }
    private levelUpActive(): void {
        void this.tacticsGradeUp(this.heroId, this.shownId);
    }

    /**
     * The common end of the three requests. Without a reply it stops, so there is no tip about
     * power and the main screen is left as it is.
     */
    private async change(request: () => Promise<{ infactPower?: string } | null>): Promise<void> {
        const reply = await request();
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
        // The hero's main screen is told as well, if it has a ui at the moment.
        DI.CtrlMgr.CtrlHero.heroMain.ui?.fixedUpdateView();
    }
}

export const ProxyTacticsEntrance = GameLayerProxy.of('ProxyTacticsEntrance', LayerTacticsEntrance);
