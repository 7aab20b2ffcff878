/*
 * Compares a building before and after its new star and shows what the star did for the city's
 * income. The cached state already holds the new star when the layer opens, so the former look and
 * the gains are worked out by taking one star off. The old sum is passed in by the caller, because
 * it can no longer be read by then. It stands first, and after a delay the count goes on to the
 * present sum while the neighbours come in.
 */
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { canBuildingStarUp } from '#app/game/redDot/canGrow';
import { CountingNumbers } from '#app/game/uiBase/CountingNumbers';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawBuilding } from '../drawBuilding';

interface StarUp {
    buildingId: number;
    /** What the whole city earned before. */
    oldProduce: string;
}

/** A building before and after its new star, and what that has done for the income of the city. */
export class LayerBuildingStarUpSuccess extends GameLayer.of('ui://建筑系统/组件_建筑_升星成功')<StarUp> {
    static override readonly __cname = 'LayerBuildingStarUpSuccess';

    private readonly numbers = new CountingNumbers(this);

    override init({ buildingId, oldProduce }: StarUp): void {
        const { com } = this;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const { level, star } = subBuildingProduce.getProdeceCmdBuilding(buildingId)!;
        drawBuilding(com.tm('组件_建筑1'), { resId: buildingId, star: star - 1 });
        drawBuilding(com.tm('组件_建筑2'), { resId: buildingId, star });
        com.tm('eff_show').setHeadType(effectHeadType.shengxing);
        this.showIncome(oldProduce);
        const total = subBuildingProduce.getAllBuildProduce();
        // The map holds the former state: a building now at level 30 with star 3 goes in as level
        // 30 with star 2.
        const gains = subBuildingProduce.getGains(new Map([[buildingId, { level, star: star - 1 }]]));
        const neighbours = [...gains].filter(([id]) => id !== buildingId);
        // The page is named after the count, and the components are numbered from 1: two
        // neighbours give page '2' and fill neighbour1 and neighbour2.
        com.setSelectedPage('邻里', String(neighbours.length));
        for (const [i, [id, gold]] of neighbours.entries()) {
            com.tm(`neighbour${i + 1}`).updateByRefId(id, `+${BigNum.shortNum(gold)}`);
        }
        // The old income has to be seen before it rises. The new sum was taken before the wait, so
        // a change during it isn't shown.
        this.toolSet.addDelay(1000, () => {
            this.showIncome(total);
            com.tmt('neighbours').play();
        });
    }

    private showIncome(total: string): void {
        const text = this.com.tm('文本_收益');
        this.numbers.show(text, 0, total, (gold) => text.setVar('income', BigNum.shortNum(gold)).flushVars());
    }

    /** Nothing is left to do in the dialog below. */
    override exit({ buildingId }: StarUp): void {
        if (!canBuildingStarUp(buildingId)) DI.CtrlMgr.CtrlMainCity.mainCityBuildingStarUp.unload();
    }
}

export const BuildingStarUpSuccess = GameLayerProxy.of('BuildingStarUpSuccess', LayerBuildingStarUpSuccess);
