import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { RedDotType } from '#app/game/redDot/RedDotType';
import { haveOfNeed } from '#app/game/uiBase/inColor';
import { CityBuildSpeed } from '../speedPanel/CityBuildSpeed';
import { EquipSpeed } from '../speedPanel/EquipSpeed';
import { MainCityBuildingTrainSpeed } from '../speedPanel/MainCityBuildingTrainSpeed';
import { TechSpeed } from '../speedPanel/TechSpeed';
import { UseDiamondTips } from './PanelUseDiamondTips';

/** Goods as tables, servers and screens write them. */
export interface RewardRow {
    resId?: number;
    refId?: number;
    id?: number;
    number?: number | string;
    num?: number | string;
}

/** What many screens do alike: lists of rewards, badges, costs, asking before diamonds are spent, speeding things up. */
export class CtrlCommon extends CtrlBehavior {
    static override readonly __cname = 'CtrlCommon';

    readonly equipSpeed = this.createUI(EquipSpeed);
    readonly mainCityBuildingTrainSpeed = this.createUI(MainCityBuildingTrainSpeed);
    readonly cityBuildSpeed = this.createUI(CityBuildSpeed);
    readonly techSpeed = this.createUI(TechSpeed);
    readonly useDiamondTips = this.createUI(UseDiamondTips);

    /** Shows goods in a list whose rows are goods slots. */
    setRewardList(list: List, rewards: readonly RewardRow[]): void {
        list.initVirtualList(this, this.renderListItem);
        list.update(rewards);
    }

    renderListItem(_: number, item: any, row: RewardRow): void {
        item.showTips = true;
        item.updateByRefId(row.resId ?? row.refId ?? row.id, row.number ?? row.num);
    }

    /** Shows on a component whether there is something to do, and with `showNumber` how much. */
    setCompRedDot(com: Com, redDotType: RedDotType, showNumber = false): void {
        const rule = DI.ModelMgr.ModelRedDot.getRD(redDotType);
        const isActive = rule?.getIsActive() ?? false;
        if (!com.getController('红点')) {
            this.warn(`组件：${com.name}UI没加红点`);
            return;
        }
        com.setSelectedPage('红点', isActive ? '有' : '无');
        if (!isActive || !showNumber) return;
        const badge = com.tm('组件_红点');
        if (badge) badge.tm('num').text = rule!.getNumber() > 99 ? '99+' : String(rule!.getNumber());
        else this.warn(`组件：${com.name}红点组件命名不对`);
    }

    /** "have/need" for a rich text: green when there is enough, else red. */
    getCostStr(itemId: number, need: number | string): string {
        return haveOfNeed(DI.Ref.getRefNumById(itemId), need);
    }

    showUseDiamondTips(amount: number, callback: () => void, mustShow = false, purpose = ''): void {
        this.useDiamondTips.load({ amount, callback, mustShow, purpose });
    }
}
