/*
 * Shows the state of one of the player's buildings and leads to the layers for its garrison,
 * income, stars and level. Name, description and buttons are set once in init, while what depends
 * on the building's record is drawn by updateView. That runs once at the end of init and again on
 * CmdBuilding changes. Both lists have to be initialised before the first updateView, because it
 * fills them.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';

/** One of the player's buildings that earn: how it stands, whom it helps, and where it can be made better. Loaded with its id. */
export class LayerMainCityBuildingDetails extends GameLayer.of('ui://建筑系统/组件_建筑_详情')<number> {
    static override readonly __cname = 'LayerMainCityBuildingDetails';

    override init(buildingId: number): void {
        const { com } = this;
        const { CtrlMainCity } = DI.CtrlMgr;
        const { name, desc } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.setTitle(name);
        com.tm('text_desc').text = desc;
        com.tm('list').init(this, this.renderListItem);
        com.tm('list_hero').init(this, (_, row, hero: CmdHero) => row.updateByCmdX(hero));
        com.tm('btn_garrison').setClick(() => CtrlMainCity.mainCityBuildingHeroGarrison.load(buildingId), this);
        com.tm('btn_income').setClick(() => CtrlMainCity.openLayerProduceBuildingInfo(buildingId), this);
        com.tm('btn_star').setClick(() => CtrlMainCity.mainCityBuildingStarUp.load(buildingId), this);
        com.tm('btn_level').setClick(() => CtrlMainCity.mainCityBuildingLevel.load(buildingId), this);
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateView);
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const buildingId = this.proxy.initParams;
        // Without a record the defaults hold: level 1, no stars and nobody garrisoned.
        const { level = 1, star = 0, heroId = [] } = DI.CacheMgr.getCmdBuilding(buildingId) ?? {};
        const effects = DI.ModelMgr.ModelBuilding.subBuildingProduce.getTmBuildingEffectDesc(buildingId, star);
        drawOwnBuilding(com, buildingId);
        com.setSelectedPage('驻守', heroId.length ? '有' : '无');
        // A hero id without a record yields an empty array, which flatMap drops, so the list gets
        // no blank row. The page set above goes by the ids alone.
        com.tm('list_hero').update(heroId.flatMap((id) => DI.CacheMgr.getCmdHero(id) ?? []));
        com.tm('text_level').setVar('level', level).flushVars();
        // With no effects, a single row with a hint takes their place; it has the same shape as an
        // entry of effects, so renderListItem can draw both.
        com.tm('list').update(effects.size ? [...effects] : [[FW.G_W('升星后可帮助邻里增收'), { v: '' }]]);
    }

    private renderListItem(
        _: number,
        row: Com<'ui://建筑系统/组件_建筑_加成_行'>,
        [name, { v }]: [string, { v: string }],
    ): void {
        row.tm('text_name').text = name;
        // An empty v is passed on as it is, so the hint row shows no lone plus sign.
        row.tm('text_num').text = v && `+${v}`;
    }
}

export const MainCityBuildingDetails = GameLayerProxy.of('MainCityBuildingDetails', LayerMainCityBuildingDetails);
