/*
 * Counts down the running research on the building and has the server finish it. The research
 * records feed updateTech, which turns the seconds left into an end time; each update then writes
 * the rest to the building and, at zero, hands over to complete. Independently of that, update
 * asks for fresh research data whenever refreshTime is reached. The clock relies on init having
 * run, as init sets both times and the listeners.
 */
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CityBuildingAction } from '../views/buildingActions';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The research institute, with the time that the research under way still takes. */
export class ECSMainCityGraduateSchollBuildingSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityGraduateSchollBuildingSystem';

    protected readonly buildings = [
        {
            key: 'graduateSchollBuildingId',
            component: '组件_建筑_研究所',
            headKind: 'tech',
        },
    ] as const;

    private levelingTech = 0;
    /** When the research ends. That is reported once. */
    private _endTime = 0;
    private _updateing = false;
    /** When the day turns and the research is to be asked for anew. */
    private refreshTime = 0;

    protected override async init(): Promise<void> {
        await super.init();
        // The system may have been torn down during the wait; without this check it would still
        // register listeners.
        if (!this.isValid) return;
        DI.CacheMgr.setEventAdd('CmdTech', this, this.updateTech);
        DI.CacheMgr.setEventUpdate('CmdTech', this, this.updateTech);
        this.updateTech();
        this.updateTechNextUdateTime();
    }

    updateTech(): void {
        const { ModelTech } = DI.ModelMgr;
        const running = ModelTech.getLevelingCmdTech();
        this.levelingTech = running?.resId ?? 0;
        // The model answers in seconds and the clock runs in milliseconds: 90 seconds left give
        // now + 90000.
        this._endTime = running ? TimeUtil.now() + 1000 * ModelTech.getConsumTimeByCmdTech(running) : 0;
        this._updateing = !!running;
        this.building.setSelectedPage('研究中', running ? '是' : '否');
    }

    updateTechNextUdateTime(): void {
        this.refreshTime = TimeUtil.getNextDay12(TimeUtil.now());
    }

    override update(ms: number): void {
        super.update(ms);
        if (this._updateing) this.countDown();
        if (TimeUtil.now() >= this.refreshTime) {
            // Moved on before the request, so that the updates until the answer comes don't ask
            // again.
            this.updateTechNextUdateTime();
            void DI.ModelMgr.ModelTech.requestTechInfo();
        }
        this.getHead()!.update(ms);
    }

    private countDown(): void {
        const left = this._endTime - TimeUtil.now();
        this.building.tm('timeCom').tm('text_endTime').text = TimeUtil.timeMillisecond2HMSStr(left);
        if (left > 0) return;
        // Cleared before the request goes out, or each further update would send another one. Only
        // updateTech sets it again.
        this._updateing = false;
        this.building.setSelectedPage('研究中', '否');
        void this.complete(this.levelingTech);
    }

    /** The server's clock may be a little behind: what it refuses is counted on, for a second at least. */
    private async complete(techId: number): Promise<void> {
        await DI.ModelMgr.ModelTech.requestTechLevelUpComplete(techId);
        // Goes on only if the same research is still running, which means that it was not
        // completed. A finished or replaced one is left alone.
        if (this.destroyed || DI.ModelMgr.ModelTech.getLevelingCmdTech()?.resId !== techId) return;
        this.updateTech();
        // updateTech may give an end that is already past, and the next update would then ask at
        // once.
        this._endTime = Math.max(this._endTime, TimeUtil.now() + 1000);
    }

    protected override async select(buildingId: number): Promise<void> {
        const { ModelBuilding, ModelChapterTask } = DI.ModelMgr;
        const isOpen = ModelBuilding.checkLotIsUnlock(ModelBuilding.getBuildingLot(buildingId));
        // A locked lot, or any time outside the cure view, gets the usual selection. Otherwise the
        // camera moves and the guide's layer takes its place.
        if (!isOpen || !ModelChapterTask.isCureView()) return super.select(buildingId);
        this.cameraAt(buildingId);
        DI.CtrlMgr.CtrlGuide.showLayerCureSecretary();
    }

    guide_getControllerClubBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_STUDY);
    }
}
