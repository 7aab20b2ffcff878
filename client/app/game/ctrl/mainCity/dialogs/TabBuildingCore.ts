/*
 * Joins a tab that lists buildings to `BuildingUpgrade`, which handles the level-up buttons.
 * Subclasses draw themselves in `updateView`, which runs on entering and at each `CmdBuilding`
 * change, and call `bindLevelUp` for each button they show.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameTab } from '#app/game/uiBase/GameTab';
import { BuildingUpgrade, nextLevelOf } from './BuildingUpgrade';
import type { LayerMainCityBuildingCore } from './LayerMainCityBuildingCore';

/** A tab of the building centre, with buttons that level buildings up where they are listed. */
export abstract class TabBuildingCore extends GameTab {
    static override readonly __cname: string = 'TabBuildingCore';
    /**
     * `declare` only narrows the type; a real field here could overwrite the parent that the base
     * class holds.
     */
    declare parent: LayerMainCityBuildingCore;
    private readonly upgrade = new BuildingUpgrade(
        this,
        () => this.updateView(),
        (buildingId, [reward]) => {
            // The tip is shown for every level, the box effect only when the list of rewards has a
            // first entry.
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
