/*
 * Lets the player decide which heroes stay in one building and sends the difference to the server
 * when he confirms. Taps change a local list of hero ids and not the cache, and each change goes
 * through one method that stores the list and redraws both lists from it. Who stays where is read
 * from the cached buildings, so a hero just taken off the choice still counts as staying here.
 * Confirming compares the choice with the cached garrison and requests the departures before the
 * arrivals.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { RequestBuildingHeroGarrison, RequestBuildingHeroOut } from '#app/generated/requestMsg/RequestBuildingMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { MainCityHeroGarrisonChangeTips } from './PanelMainCityHeroGarrisonChangeTips';

/** Who stays in a building, loaded with its id: heroes are chosen by taps and move when the player confirms. */
export class LayerMainCityBuildingHeroGarrison extends GameLayer.of('ui://建筑系统/组件_英雄驻守')<number> {
    static override readonly __cname = 'LayerMainCityBuildingHeroGarrison';
    /**
     * Hero ids in seat order. The list is replaced as a whole and never changed in place, as the
     * first one may be the cache's own array.
     */
    private chosen: readonly number[] = [];

    override init(): void {
        const { com } = this;
        com.tm('list_garrison').init(this, this.renderListItem, (_index, _row, heroId: number) =>
            this.choose(this.chosen.filter((one) => one !== heroId)),
        );
        com.tm('list').initVirtualList(this, this.renderListItem, this.onClickItem);
        com.tm('btn_ok').setClick(this.onClickOk, this);
        // From here on the choice is the player's: no news changes it.
        this.choose(DI.CacheMgr.getCmdBuilding(this.buildingId)?.heroId ?? []);
    }

    private get buildingId(): number {
        return this.proxy.initParams;
    }
    private get heroMaxNum(): number {
        // A building that the player does not have yet counts as level 1, and a level without a
        // reference row has no seats.
        const { level = 1 } = DI.CacheMgr.getCmdBuilding(this.buildingId) ?? {};
        return DI.Ref.RefMgrbuildingLevel.getRef('level', level)?.heroMaxNum ?? 0;
    }

    private choose(heroIds: readonly number[]): void {
        const { com, heroMaxNum } = this;
        this.chosen = heroIds;
        const waiting = DI.CacheMgr.getTlCmdHero().filter(({ resId }) => !heroIds.includes(resId));
        // Free seats are rows with id 0: with 3 seats and 1 hero chosen, two zeros follow him.
        // Math.max keeps the length from going negative when more are chosen than there are seats.
        const empty = Array.from({ length: Math.max(heroMaxNum - heroIds.length, 0) }, () => 0);
        com.tm('text_num').setVar('had', heroIds.length).setVar('max', heroMaxNum).flushVars();
        com.tm('list_garrison').update([...heroIds, ...empty]);
        com.setSelectedPage('英雄', waiting.length ? '有' : '无');
        com.tm('list').update(waiting.map(({ resId }) => resId));
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_英雄驻守_英雄'>, heroId: number): void {
        const hero = DI.CacheMgr.getCmdHero(heroId);
        row.setSelectedPage('英雄', hero ? '有' : '无');
        if (hero) row.tm('hero').updateByCmdX(hero);
        const place = placeOf(heroId);
        row.tm('text_place').text = place ? DI.Ref.getRefNameById(place) : '';
    }

    private onClickItem(_: number, __: Com, heroId: number): void {
        const from = placeOf(heroId);
        // In a full building he takes the place of the last.
        const add = (): void => this.choose([...this.chosen.slice(0, this.heroMaxNum - 1), heroId]);
        // A hero taken off the choice a moment ago still has this building as his place, so he
        // returns without the question.
        if (!from || from === this.buildingId) add();
        else this.proxy.addPanel(MainCityHeroGarrisonChangeTips, { heroId, from, to: this.buildingId, onOk: add });
    }

    private async onClickOk(): Promise<void> {
        const { buildingId, chosen } = this;
        const before = DI.CacheMgr.getCmdBuilding(buildingId)?.heroId ?? [];
        // With 1 and 2 in the building and 2 and 3 chosen, 1 leaves, 3 comes and 2 causes no
        // request.
        const leaving = before.filter((heroId) => !chosen.includes(heroId));
        const coming = chosen.filter((heroId) => !before.includes(heroId));
        // Those who come from another building leave it here first, so both groups pass through; a
        // free hero has place 0 and is skipped. A failed request ends the method and leaves the
        // dialog open.
        for (const heroId of [...leaving, ...coming]) {
            const place = placeOf(heroId);
            if (place && !(await this.ask(RequestBuildingHeroOut, { buildingId: place, heroId: [heroId] }))) return;
        }
        if (coming.length) {
            if (!(await this.ask(RequestBuildingHeroGarrison, { buildingId, heroId: coming }))) return;
            DI.showTip(FW.G_W('驻守成功'));
        }
        this.unload();
    }
}

export const MainCityBuildingHeroGarrison = GameLayerProxy.of(
    'MainCityBuildingHeroGarrison',
    LayerMainCityBuildingHeroGarrison,
);

/** The building in which a hero stays; 0 when he is free. */
const placeOf = (heroId: number): number =>
    DI.CacheMgr.getTlCmdBuilding().find((building) => building.heroId.includes(heroId))?.resId ?? 0;
