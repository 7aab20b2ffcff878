import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameTab } from '#app/game/uiBase/GameTab';
import { BuildingUpgrade, nextLevelOf } from '#app/game/ctrl/mainCity/dialogs/upgrade/BuildingUpgrade';
import type { LayerMainCityBuildingCore } from './LayerMainCityBuildingCore';

/** A tab of the building centre, with buttons that level buildings up where they are listed. */
export abstract class TabBuildingCore<Params = void, Layout = any> extends GameTab<Params, Layout> {
    static override readonly __cname: string = 'TabBuildingCore';
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabBuildingCore<P, A>> {
        return laidOut(this, layout);
    }

    declare parent: LayerMainCityBuildingCore;
    private readonly upgrade = new BuildingUpgrade(
        this,
        () => this.updateView(),
        (buildingId, [reward]) => {
            DI.CtrlMgr.CtrlTip.showBuildingLevelUpTip(buildingId);
            if (reward) this.parent.playBoxEffect(reward.resId);
        },
    );

    override init(): void {
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateView);
    }
    override enter(): void {
        this.updateView();
    }

    abstract updateView(): void;

    /** The button tells the price of the next level. */
    protected bindLevelUp(com: Com, buildingId: number): void {
        const button = com.tm('btn_levelup_building');
        button.icon = 'ui://公用0/图标_美元';
        button.tm('文本_价格').text = BigNum.shortNum(nextLevelOf(buildingId).consume);
        this.upgrade.bind(button, buildingId);
    }
}
