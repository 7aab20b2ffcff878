/*
 * Draws the exploration dialog in its three states, waiting for a choice, heroes out and heroes
 * back, and starts or completes a trip through ModelCityExploration. The dialog itself holds the
 * chosen hero ids; who is out, until when and how many trips are left come from the model. Taps on
 * the list or the seats replace the choice and redraw, and news from the network redraws as well.
 * Setting off may pass through a question about diamonds before the request is made.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { addPrivileges } from '#app/game/model/militaryRank/rankRules';
import { costsDiamonds } from '#app/game/model/mainCity/explorationRules';
import { EXPLORATION_NEWS } from '#app/game/model/mainCity/ModelCityExploration';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CityExplorationUseDiamondTip } from './PanelCityExplorationUseDiamondTip';

/** Sends one or two heroes into the wilderness, and welcomes them back with what they have found. */
export class LayerMainCityExploration extends GameLayer.of('ui://荒野探险/组件_荒野探险') {
    static override readonly __cname = 'LayerMainCityExploration';
    protected override readonly _ruleKey = 'exploreEvent';
    override updateLaterTimeMax = 1000;
    /** Who sits in the van, in the order of the seats. */
    private chosen: readonly number[] = [];

    private get seats(): Com[] {
        return [this.com.tm('item1'), this.com.tm('item2')];
    }

    /** Who is out. The news of it draws the view. */
    override async askServer(): Promise<boolean> {
        const { ModelCityExploration } = DI.ModelMgr;
        await ModelCityExploration.requestHeroExploreInfo();
        // True once the model holds an answer; an empty list of heroes counts too, as an array is
        // truthy.
        return !!ModelCityExploration.getHeroExplorationResId();
    }

    override init(): void {
        const { com, seats } = this;
        const { ModelCityExploration } = DI.ModelMgr;
        com.tm('画面').url = ResourceMgr.handlePath('开场_荒野_宽.jpg');
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _row, heroId: number) =>
            this.heroUp(heroId),
        );
        for (const [i, seat] of seats.entries()) seat.setClick(() => this.tryHeroUp(i), this);
        com.tm('btn_go').setClick(this.onClickGo, this);
        com.tm('btn_receive').setClick(() => void ModelCityExploration.requestHeroExploreComplete(), this);
        // The receive button does not redraw after its request; the view follows from these
        // events.
        for (const news of EXPLORATION_NEWS) DI.Net.addEvent(news, this, this.updateView);
        this.updateView();
    }

    // ---- what is shown

    private updateView(): void {
        const { com, chosen, seats } = this;
        const { ModelCityExploration } = DI.ModelMgr;
        const out = ModelCityExploration.getHeroExplorationResId() ?? [];
        // Heroes on a trip take the seats before any choice, so a dialog opened during a trip
        // shows them. A seat without an id looks up hero 0 and is drawn as empty.
        const seated = out.length ? out.map(({ resId }) => resId) : chosen;
        for (const [i, seat] of seats.entries()) {
            const hero = DI.CacheMgr.getCmdHero(seated[i] ?? 0);
            seat.setSelectedPage('状态', hero ? '已上阵' : '未上阵');
            if (!hero) continue;
            seat.tm('com_item_hero').updateByCmdX(hero);
            seat.tm('com_item_hero').updateStar(hero);
        }
        const waiting = DI.CacheMgr.getTlCmdHero().filter(({ resId }) => !chosen.includes(resId));
        com.setSelectedPage('英雄', waiting.length ? '有' : '无');
        com.tm('list').update(waiting.map(({ resId }) => resId));
        com.tm('text_times').setVar('left', ModelCityExploration.timesLeft).flushVars();
        this.showEvent();
        this.updateLaterTime();
    }

    override updateLaterTime(): void {
        const { ModelCityExploration } = DI.ModelMgr;
        const left = ModelCityExploration.getHeroExplorationEndTime() - TimeUtil.now();
        const isOut = ModelCityExploration.isShowExplorationBtn();
        // The end time alone cannot tell heroes who are back from nobody being out, so isOut
        // decides first: out with 5000 left is 探险中, out with 0 or less is 归来, and not out is 待命.
        this.com.setSelectedPage('状态', isOut ? (left > 0 ? '探险中' : '归来') : '待命');
        // The difference is in milliseconds, so 5000 becomes 5 seconds; at 0 or below the old text
        // stays.
        if (left > 0)
            this.com
                .tm('text_time')
                .setVar('time', TimeUtil.timeSec2HMSStr(left / 1000))
                .flushVars();
    }

    /** What the last ones have met with. */
    private showEvent(): void {
        const { ModelCityExploration } = DI.ModelMgr;
        const event = DI.Ref.RefMgrexploreEvent.getRef('id', ModelCityExploration.getHeroExplorationEventId() ?? 0);
        // The last id among those who have explored names the hero in the text; without an event
        // or a hero the standing line below is shown.
        const heroId = ModelCityExploration.getHeroExplorationCompleteResId()?.at(-1);
        const text = event && heroId ? StringUtil.format(event.desc, DI.Ref.getRefNameById(heroId)) : '';
        this.com.tm('text_event').text = text || FW.G_W('城外的路还通着。车在门口，油是满的。');
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_英雄驻守_英雄'>, heroId: number): void {
        row.setSelectedPage('英雄', '有');
        row.tm('hero').updateByCmdX(DI.CacheMgr.getCmdHero(heroId)!);
        row.tm('text_place').text = hasExplored(heroId) ? FW.G_W('今天去过') : isAway(heroId) ? FW.G_W('出征中') : '';
    }

    // ---- who goes

    private heroUp(heroId: number): void {
        // Having explored today is checked before being away, the same order as in the text of the
        // row. With both seats taken the tap has no effect.
        if (hasExplored(heroId)) DI.showTip(FW.G_W('每名英雄每天只去一次'));
        else if (isAway(heroId)) DI.showTip(FW.G_W('英雄出征中或处于战斗状态'));
        else if (this.chosen.length < this.seats.length) this.choose([...this.chosen, heroId]);
    }

    /** The first who could go today. */
    guide_getHeroCom(): Com | undefined {
        const list = this.com.tm('list');
        const ids = Array.from({ length: list.itemCount }, (_, i) => list.getItemData(i) as number);
        const free = ids.findIndex((heroId) => !hasExplored(heroId) && !isAway(heroId));
        // A virtual list may have no row for an entry out of view, so it scrolls there before
        // asking for the row.
        if (free >= 0) list.scrollToView(free);
        return list.itemOf(free);
    }

    /** Whoever sits behind moves up. */
    private tryHeroUp(seat: number): void {
        // toSpliced leaves the old list untouched, and a tap on an empty seat removes nobody.
        // While heroes are out, or back and not yet received, the seats do not respond.
        if (!DI.ModelMgr.ModelCityExploration.isShowExplorationBtn()) this.choose(this.chosen.toSpliced(seat, 1));
    }

    private choose(heroIds: readonly number[]): void {
        this.chosen = heroIds;
        this.updateView();
    }

    private onClickGo(): void {
        const { chosen } = this;
        const hasPass = !!DI.ModelMgr.ModelBounty.bountyInfo?.active;
        // Whether diamonds are due depends on how many go and on the pass; if they are, the
        // question holds the request back until the player confirms. The choice is copied because
        // callGO takes a mutable list.
        if (!chosen.length) DI.showTip(FW.G_W('请选择英雄'));
        else if (!costsDiamonds(chosen.length, hasPass)) void this.callGO([...chosen]);
        else this.proxy.addPanel(CityExplorationUseDiamondTip, { callBack: () => void this.callGO([...chosen]) });
    }

    private async callGO(tlResId: number[]): Promise<void> {
        const { ModelCityExploration } = DI.ModelMgr;
        if (ModelCityExploration.timesLeft) {
            // A failed request keeps the dialog and the choice.
            if (await ModelCityExploration.requestHeroExplore(tlResId)) this.unload();
            return;
        }
        const all = DI.Ref.RefMgrmilitaryPrivilege.getRefAll().map(({ id }) => id);
        // No trips are left here. If all privileges together would give more trips than the player
        // has now, the tip points to them; otherwise he has to wait for the next day.
        const canHaveMore = DI.CtrlMgr.CtrlMilitaryRank.heroExplore < addPrivileges(Infinity, all, DI.Ref).heroExplore;
        DI.showTip(FW.G_W(canHaveMore ? '解锁探险特权可增加探险次数' : '本日探险次数已用完，请次日再开始探险'));
    }
}

export const MainCityExploration = GameLayerProxy.of('MainCityExploration', LayerMainCityExploration);

const hasExplored = (heroId: number): boolean =>
    !!DI.ModelMgr.ModelCityExploration.getHeroExplorationCompleteResId()?.includes(heroId);

const isAway = (heroId: number): boolean => DI.ModelMgr.ModelHero.checkIsHeroAway(DI.CacheMgr.getCmdHero(heroId)!);
