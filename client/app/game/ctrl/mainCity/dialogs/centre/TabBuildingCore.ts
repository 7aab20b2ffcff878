/*
 * Gives the tabs of the building centre their common drawing of a building that can grow, and
 * reacts when it has. A subclass lists its buildings in `updateView`, which runs on entering and
 * at each `CmdBuilding` change, and passes each com to `drawGrowing`. That binds the button to the
 * shared `BuildingUpgrade`, whose callback shows the tip, the subclass's own effect and the box on
 * the parent layer.
 */
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { CountingNumbers } from '#app/game/uiBase/CountingNumbers';
import { GameTab } from '#app/game/uiBase/GameTab';
import { BuildingUpgrade, nextLevelOf } from '#app/game/ctrl/mainCity/dialogs/upgrade/BuildingUpgrade';
import { drawOwnBuilding } from '../drawBuilding';
import type { LayerMainCityBuildingCore } from './LayerMainCityBuildingCore';

/** A tab of the building centre, with buttons that level buildings up where they are listed. */
export abstract class TabBuildingCore<Params = void, Layout = any> extends GameTab<Params, Layout> {
    static override readonly __cname: string = 'TabBuildingCore';
    /**
     * Narrows the type of the inherited factory, so that a class extending
     * `TabBuildingCore.of(url)` still sees `drawGrowing` and `numbers`, with the layout of that
     * url.
     */
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabBuildingCore<P, A>> {
        return laidOut(this, layout);
    }

    declare parent: LayerMainCityBuildingCore;
    protected readonly numbers = new CountingNumbers(this);
    /**
     * Only celebrates: the new level and price are drawn by `updateView` through the `CmdBuilding`
     * event. A level without a reward leaves `reward` undefined, and the box effect is skipped.
     */
    private readonly upgrade = new BuildingUpgrade(this, (buildingId, [reward]) => {
        DI.CtrlMgr.CtrlTip.showBuildingLevelUpTip(buildingId);
        this.showGrowth();
        if (reward) this.parent.playBoxEffect(reward.resId);
    });

    override init(): void {
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateView);
    }
    override enter(): void {
        this.updateView();
    }

    abstract updateView(): void;
    /** Hook: a building has risen to its next level. */
    protected showGrowth(): void {}

    /** One of the player's own, with the button that levels it up for the price of the next level. */
    protected drawGrowing(com: Com, buildingId: number): void {
        drawOwnBuilding(com, buildingId);
        const income = com.tm('text_income');
        const produce = DI.ModelMgr.ModelBuilding.subBuildingProduce.getBuildingProdece(buildingId);
        // The building id goes along with the number because the same com can stand for another
        // building at the next draw, as it does when the player chooses another card.
        this.numbers.show(income, buildingId, produce, (gold) =>
            income.setVar('income', BigNum.shortNum(gold)).flushVars(),
        );
        const button = com.tm('btn_levelup_building');
        button.icon = 'ui://公用0/图标_美元';
        const price = button.tm('文本_价格');
        this.numbers.show(price, buildingId, nextLevelOf(buildingId).consume, (gold) => {
            price.text = BigNum.shortNum(gold);
        });
        // Bound at every draw, so that the button follows the building the com now shows.
        this.upgrade.bind(button, buildingId);
    }
}
