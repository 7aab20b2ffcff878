/*
 * Places the boards on the city map, makes each a selectable entity and opens the matching window
 * when one is tapped. Changes of buildings, research or buffs don't draw at once: they set a flag,
 * which the next update clears as it writes the income. Entity ids tie the parts together, since
 * load hands them out and selectEventIdLister compares them.
 */
import { BigNum } from '#libutil/BigNum';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import { ViewProfitBoard } from '../views/ViewProfitBoard';
import { ECSMainCityBaseSystem } from './ECSMainCityBaseSystem';
import { ECSMainCityEntity } from './ECSMainCityEntity';

/** Above all lots, below all buildings. */
const FIRST_ID = 101;

/** The two boards that show what the whole city earns, and how that compares to other cities. */
export class ECSMainCityProfitSystem extends ECSMainCityBaseSystem {
    static override readonly __cname = 'ECSMainCityProfitSystem';

    /**
     * True from the start, so that the first update fills in the income without any event.
     */
    private isStale = true;

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    override load(): void {
        const { MAIN_CITY_MAP_PROFIT_ORDER, MAIN_CITY_MAP_PROFIT_NAME_ORDER } = MainCitySortingOrder;
        const root = this.scene.rootCom!;
        this.createCom('ui://主城地图/组件_主城_地图_收益中心_地块', root, MAIN_CITY_MAP_PROFIT_ORDER);
        const com = this.createCom('ui://主城地图/组件_主城_地图_收益中心', root, MAIN_CITY_MAP_PROFIT_NAME_ORDER);
        this.com = com;
        // The position in this list decides the id: com_profit1 becomes 101 and com_profit2
        // becomes 102. Changing the order would swap the windows that they open.
        for (const [i, name] of ['com_profit1', 'com_profit2'].entries()) {
            const board = com.tm(name);
            const view = this.addWithView(new ECSMainCityEntity(FIRST_ID + i, board));
            view.addViewWorldItem(ViewProfitBoard, board.x, board.y, FIRST_ID + i).load(board);
        }
        DI.DIEvent.setSelectEntityIdEvent(this, this.selectEventIdLister);
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.markStale);
        DI.CacheMgr.setEventUpdate('CmdTech', this, this.markStale);
        DI.Net.addEvent('CmdForceBuffInfoRspMsg', this, this.markStale);
    }

    private markStale(): void {
        this.isStale = true;
    }

    /** Many records may change at once: the boards are drawn once. */
    override update(): void {
        if (!this.isStale) return;
        // Cleared before drawing, so that a change reported meanwhile leads to another drawing.
        this.isStale = false;
        this.updateAllProfit();
    }

    private updateAllProfit(): void {
        const income = BigNum.shortNum(DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllBuildProduce());
        // Only the first board gets a number here; flushVars applies the variable to the text.
        this.com!.tm('com_profit1.text_income').setVar('income', income).flushVars();
    }

    private selectEventIdLister(entityId: number): void {
        const { mainCityAllBuildProfit, mainCityAllBuildProfitRank } = DI.CtrlMgr.CtrlMainCity;
        // Ids of other entities arrive here as well and match neither case.
        if (entityId === FIRST_ID) mainCityAllBuildProfit.load();
        else if (entityId === FIRST_ID + 1) mainCityAllBuildProfitRank.load();
    }
}
