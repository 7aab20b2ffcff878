/*
 * Shows a building as it is beside the same building with one more star, the income of both, and
 * the fragments the star takes. `init` sets up the list, the button and the cache events; `enter`
 * draws for the first time, and later changes of buildings or fragments draw again through
 * `cmdBuildUpdate`. The page follows from two questions: whether there is a higher star at all,
 * and whether the player's rank allows it.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawBuilding } from '../drawBuilding';

/** The kinds of rows: what the building earns itself, and what others earn through it. */
enum RowType {
    base,
    bonus,
}

/**
 * A base row fills the two incomes, a bonus row the description. What is missing is drawn as empty
 * text.
 */
interface StarRow {
    type: RowType;
    nowProduce?: string;
    nextProduce?: string;
    desc?: string;
}

/** The next star of a building, loaded with its id: what it brings, and the fragments that it takes. */
export class LayerMainCityBuildingStarUp extends GameLayer.of('ui://建筑系统/组件_建筑_升星')<number> {
    static override readonly __cname = 'LayerMainCityBuildingStarUp';

    override init(buildingId: number): void {
        const { com } = this;
        com.tm('list').init(this, this.renderListItem);
        // The request isn't awaited: a new star shows through the change of CmdBuilding, and the
        // spent fragments through that of CmdFragment.
        com.tm('btn_ok').setClick(() => void DI.ModelMgr.ModelBuilding.buildingStarUp(buildingId), this);
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.cmdBuildUpdate);
        DI.CacheMgr.setEventChange('CmdFragment', this, this.cmdBuildUpdate);
    }

    override enter(): void {
        this.cmdBuildUpdate();
    }

    cmdBuildUpdate(): void {
        const { com } = this;
        const building = DI.CacheMgr.getCmdBuilding(this.proxy.initParams);
        // Without a building there is no star to start from, and the dialog stays as it is.
        if (!building) return;
        const rowOf = (star: number) => DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], building.resId, star);
        // No row for the star above means that the building has reached its highest.
        const next = rowOf(building.star + 1);
        // A copy, because the cached building must keep its real star.
        const grown = { ...building, star: building.star + 1 };
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const produceOf = (one: typeof building): string => BigNum.shortNum(subBuildingProduce.incomeAs(one));
        drawBuilding(com.tm('com_now'), building);
        // At the highest star both incomes are those of the present building, and the description
        // is that of its own star instead of the next.
        const rows: StarRow[] = [
            { type: RowType.base, nowProduce: produceOf(building), nextProduce: produceOf(next ? grown : building) },
            { type: RowType.bonus, desc: (next ?? rowOf(building.star))!.desc },
        ];
        com.tm('list').update(rows);
        com.setSelectedPage('状态', next ? this.checkRank(grown.star) : '满星');
        // Past this point a next row is needed: at the highest star there is neither a grown
        // building to draw nor a price in fragments.
        if (!next) return;
        drawBuilding(com.tm('com_next'), grown);
        this.updateFragment(next.consume[0]!);
    }

    /** The star may be more than the player's rank allows. */
    private checkRank(star: number): string {
        // Fills the limit text in either case and returns the name of the page. With a limit of 3,
        // star 3 gives '可升星' and star 4 gives '军衔不足'.
        const { maxBuildingStar } = DI.CtrlMgr.CtrlMilitaryRank;
        this.com.tm('text_limit').text = StringUtil.format(FW.G_W('当前军衔最多升到{0}星'), maxBuildingStar);
        return star > maxBuildingStar ? '军衔不足' : '可升星';
    }

    /**
     * The price may come as a string, while the bar calculates with numbers, so both its ends are
     * converted.
     */
    private updateFragment({ resId, number }: { resId: number; number: number | string }): void {
        const { com } = this;
        com.tm('goods').showTips = true;
        com.tm('goods').updateByRefId(resId);
        com.tm('text_fragment').text = DI.Ref.getRefNameById(resId);
        com.tm('prg_fragment').max = Number(number);
        com.tm('prg_fragment').value = Number(DI.Ref.getRefNumById(resId));
    }

    /**
     * Writes all three texts for either kind of row, so that nothing remains of what the row may
     * have shown before.
     */
    private renderListItem(
        _: number,
        row: Com<'ui://建筑系统/组件_建筑_升星_行'>,
        { type, nowProduce = '', nextProduce = '', desc = '' }: StarRow,
    ): void {
        row.setSelectedPage('类型', type === RowType.base ? '基础' : '加成');
        row.tm('text_property').setVar('num', nowProduce).flushVars();
        row.tm('text_up').text = nextProduce;
        row.tm('text_desc').text = desc;
    }
}

export const MainCityBuildingStarUp = GameLayerProxy.of('MainCityBuildingStarUp', LayerMainCityBuildingStarUp);
