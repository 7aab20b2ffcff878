/*
 * Adds a countdown to the one building that the function building base places. A timer compares
 * the end time of the equipment under way with the current time every second and sets the
 * component's pages and text from the result. The building has to be placed first, as each update
 * reaches for its component.
 */
import { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CityBuildingAction } from '../views/buildingActions';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The forge, with the time that the equipment under way still takes. */
export class ECSMainCityForgingBuildingSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityForgingBuildingSystem';

    protected readonly buildings = [
        { key: 'forgingBuildingId', component: '组件_建筑_锻造所', headKind: 'forging' },
    ] as const;
    private readonly toolSet = new ToolSet();

    protected override async init(): Promise<void> {
        await super.init();
        // The base's init also returns when the system ends halfway, and then there may be no
        // building to update.
        if (!this.isValid) return;
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateTime();
    }

    private updateTime(): void {
        const equip = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        // In milliseconds: with 90,000 left, the text is made from 90 seconds. Without equipment
        // the end counts as 0, so the result is negative and the page turns to '无'. Exactly 0
        // still shows the countdown.
        const left = (equip?.endTime ?? 0) - TimeUtil.now();
        this.building.setSelectedPage('倒计时', left >= 0 ? '有' : '无');
        if (!equip || left < 0) return;
        const countdown = this.building.tm('组件_倒计时');
        countdown.setSelectedPage('类型', equip.quality > 0 ? '突破' : '锻造');
        countdown.tm('text_endTime').text = TimeUtil.timeSec2HMSStr(left / 1000);
    }

    /** For whoever opens the forge's ring from elsewhere. */
    getForgingEntityId(buildingId: number): number {
        // The base's init uses the building's id as the entity's id, so nothing has to be
        // converted.
        return buildingId;
    }

    /**
     * Null as long as no ring is shown.
     */
    guide_getControllerForgeBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_EQUIP_FORGING);
    }
    guide_equipStrengthBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_EQUIP_STRENGTHEN);
    }
    guide_getForgingHeadCom(): Com | undefined {
        return this.getHead()?.guide_getForgingHeadCom();
    }

    override destroy(): void {
        this.toolSet.destroy();
        super.destroy();
    }
}
