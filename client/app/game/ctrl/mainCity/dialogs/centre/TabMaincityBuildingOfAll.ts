/*
 * Lists the earning buildings as cards and draws the chosen one in the tab itself. `updateView`
 * sorts the buildings, makes sure one is selected and refreshes both parts; a tap on a card goes
 * through `updateSelectTag`, which changes `selected` and redraws without sorting again. The
 * buttons read `selected` when they are tapped, so they act on the current choice. Changes of
 * fragments redraw the tab as well as changes of buildings.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { canBuildingStarUp } from '#app/game/redDot/canGrow';
import { LEVEL_UP } from '#app/game/ctrl/tip/GainEffects';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { DialogEffects } from '../DialogEffects';
import { drawOwnBuilding } from '../drawBuilding';
import { TabBuildingCore } from './TabBuildingCore';

/** Every building that earns, the player's own first, and below them what can be done with the chosen one. */
export class TabMaincityBuildingOfAll extends TabBuildingCore.of('ui://建筑系统/组件_建筑中心_所有') {
    static override readonly __cname = 'TabMaincityBuildingOfAll';
    /**
     * 0 stands for no choice yet; `updateView` replaces it with the first building.
     */
    selected = 0;
    /**
     * In the order of the list, so that an index found here is also the index of the card.
     */
    private buildings: readonly number[] = [];
    private readonly effects = new DialogEffects(this);

    override init(): void {
        // Subscribes to `CmdBuilding`; without it a level-up wouldn't redraw the tab.
        super.init();
        const { com } = this;
        const { CtrlMainCity, CtrlPve } = DI.CtrlMgr;
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _row, buildingId: number) =>
            this.updateSelectTag(buildingId),
        );
        com.tm('btn_info').setClick(() => CtrlMainCity.mainCityBuildingInfo.load(this.selected), this);
        com.tm('btn_star').setClick(() => CtrlMainCity.mainCityBuildingStarUp.load(this.selected), this);
        com.tm('btn_go').setClick(() => CtrlPve.openLayerPveBox(), this);
        DI.CacheMgr.setEventChange('CmdFragment', this, this.updateView);
    }

    updateView(): void {
        // Only entries with a `time` are kept. Owned ones come first and higher quality decides
        // within each group: an owned building of quality 2 stands before one of quality 5 that
        // the player lacks. Equal ones keep the order of the table.
        const buildings = DI.Ref.RefMgrbuilding.getRefAll()
            .filter(({ time }) => time)
            .toSorted((a, b) => Number(isOwn(b.resId)) - Number(isOwn(a.resId)) || b.quality - a.quality)
            .map(({ resId }) => resId);
        this.buildings = buildings;
        // A choice once made survives every refresh, even when a newly won building moves up the
        // list.
        this.selected ||= buildings[0]!;
        this.com.tm('list').update(buildings);
        this.drawSelected();
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑中心_所有_卡'>, buildingId: number): void {
        drawOwnBuilding(row, buildingId);
        drawFragments(row, buildingId);
        row.setSelectedPage('选中', buildingId === this.selected ? '是' : '否');
        row.setSelectedPage('红点', canBuildingStarUp(buildingId) ? '有' : '无');
    }

    protected override showGrowth(): void {
        const { x, y, width, height } = this.com.tm('icon');
        // Halfway across the icon and 60% down: an icon at 100, 50 that is 200 wide and 100 high
        // puts the effect at 200, 110.
        const place = this.com.tm('节点_特效').setPosition(x + width / 2, y + height * 0.6);
        void this.effects.play(LEVEL_UP, place, 0.7);
    }

    /** For the tutorial: the card of a building, brought into view. */
    guide_getBuildingCom(buildingId: number): Com | undefined {
        const index = this.buildings.indexOf(buildingId);
        if (index < 0) return undefined;
        // Scrolled before the card is asked for, since a virtual list has coms only for the rows
        // in and around its view.
        this.com.tm('list').scrollToView(index);
        return this.com.tm('list').itemOf(index);
    }

    private updateSelectTag(buildingId: number): void {
        // Set before the redraw, because `renderListItem` compares each card with it to place the
        // mark.
        this.selected = buildingId;
        this.com.tm('list').updateShowItem();
        this.drawSelected();
    }

    private drawSelected(): void {
        const { com, selected } = this;
        const { type } = DI.Ref.RefMgrbuilding.getRef('resId', selected)!;
        const typeName = DI.ModelMgr.ModelBuilding.subBuildingProduce.getBuildingTypeName(type);
        const level = DI.CacheMgr.getCmdBuilding(selected)?.level;
        drawFragments(com, selected);
        // A building the player doesn't own has no level, and then the type stands alone. An owned
        // one reads like "商业 2级".
        com.tm('text_level').text = level ? StringUtil.format(FW.G_W('{0} {1}级'), typeName, level) : typeName;
        this.drawGrowing(com, selected);
    }
}

export const MaincityBuildingOfAll = GameTabProxy.of('MaincityBuildingOfAll', TabMaincityBuildingOfAll);

/**
 * Declared after the class that uses it, which works because it is called only from methods, once
 * the module has been evaluated.
 */
const isOwn = (buildingId: number): boolean => !!DI.CacheMgr.getCmdBuilding(buildingId);

/** Buildings that the player doesn't have yet show how many of their fragments he has. */
function drawFragments(com: Com, buildingId: number): void {
    // `fragmentFormula` is added to a building's id to get the id of its fragments: from 300001 to
    // 400001 it would be 100000.
    const { fragmentFormula } = DI.Ref.RefMgridConfig.getRef('key', 'buildFragment');
    com.setSelectedPage('拥有', isOwn(buildingId) ? '是' : '否');
    // The bar is full when the player has as many fragments as `compose` asks for.
    com.tm('prg_fragment').max = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!.compose;
    com.tm('prg_fragment').value = Number(DI.Ref.getRefNumById(buildingId + fragmentFormula));
}
