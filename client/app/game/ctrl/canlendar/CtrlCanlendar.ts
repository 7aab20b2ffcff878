/*
 * Opens the calendar and the small screens around it, takes what the cities pay, and leads the
 * player to besieged cities. The screens are proxies made once with the controller. A successful
 * taking sets a flag that turns away further calls until resetHarvestGet or exit clears it. The
 * ways to zombies come together in gotoBesieged, which checks that the world is unlocked before it
 * closes all screens and travels.
 */
import { UIMgr } from '#framework/layer/UIMgr';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { enumCalendarActivityKey } from '#app/generated/refGen/RefEnum';
import { RequestCityTakeSalary } from '#app/generated/requestMsg/RequestCityMsg';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Canlendar } from './LayerCanlendar';
import { GoToDiamondCity } from './LayerGoToDiamondCity';
import { HarvestRewards } from './LayerHarvestRewards';
import { ZombieNotice } from './LayerZombieNotice';
import { CanlendarActDatail } from './PanelCanlendarActDatail';

/** The calendar of events, and small screens about some of them. */
export class CtrlCanlendar extends CtrlBehavior {
    static override readonly __cname = 'CtrlCanlendar';
    readonly canlendar = this.createUI(Canlendar);
    private readonly zombieNotice = this.createUI(ZombieNotice);
    private readonly goToDiamondCity = this.createUI(GoToDiamondCity);
    private readonly harvestRewards = this.createUI(HarvestRewards);
    /** What the cities have paid was taken. */
    private _lastTimeHarvestGet = false;

    override exit(): void {
        // The flag would otherwise stay set on this object after the exit and turn away the next
        // taking.
        this.resetHarvestGet();
    }

    /** Opens once nothing else is open. */
    openLayerDuplicate(): void {
        this.canlendar.loadAwaitList(undefined);
    }
    closeLayerCandar(): void {
        this.canlendar.unload();
    }
    /** `day` counts from today; `isAlone`: the calendar was opened for this alone. */
    openCanlendarActDatail(actId: enumCalendarActivityKey, day: number, isAlone = false): void {
        this.canlendar.addPanel(CanlendarActDatail, { actId, day, isAlone });
    }

    openLayerGotoDiamondCity(): void {
        this.goToDiamondCity.load();
    }
    openLayerHarvest(): void {
        this.harvestRewards.load();
    }
    openLayerZombieNotice(): void {
        if (DI.ModelMgr.ModelZombie.checkIsShowZombieIcon()) this.zombieNotice.load();
        else DI.showTip(FW.G_W('活动未开启'));
    }

    // ---- what the cities pay

    async getHarvestRewards(salaryId: number, onTaken?: () => void): Promise<void> {
        if (this._lastTimeHarvestGet) return;
        const reply = await this.ask(RequestCityTakeSalary, { id: salaryId });
        // Without a reply the flag stays unset, so the player can try again.
        if (!reply) return;
        this._lastTimeHarvestGet = true;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Runs before the salary info is asked anew, so the caller's screen can react without
        // waiting for that second request.
        onTaken?.();
        await DI.ModelMgr.ModelCanlendar.requestCitySalaryInfo('quietly');
    }
    /** Something new has come. */
    resetHarvestGet(): void {
        this._lastTimeHarvestGet = false;
    }

    // ---- zombies

    /** To an own city that zombies besiege, or to any while they besiege only others'. False when there are none. */
    gotoZombieCity(type: number): boolean {
        const { ModelZombie } = DI.ModelMgr;
        const cities = ModelZombie.getTlCmdWorldZombieCityByType(type);
        // An own city wins wherever it stands: of A, B and own C it is C, and without C it is A.
        // An empty list leaves undefined, which leads to the tip and to false.
        const city = cities.find(({ cityId, force }) => this.isOwn(cityId, force)) ?? cities[0];
        if (!city) DI.showTip(FW.G_W('活动未开启'));
        return !!city && this.gotoBesieged(city.cityId);
    }
    gotoBesieged(cityId: number): boolean {
        // This comes before unLoadAll, so that a player whose world is still locked keeps the
        // screens that are open.
        if (!DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', true)) return false;
        UIMgr.instance.unLoadAll();
        // A city that isn't besieged at this moment is still visited, just without the zombies as
        // the goal.
        if (DI.ModelMgr.ModelZombie.checkIsBesieged(cityId)) DI.CtrlMgr.CtrlGoto.gotoRemoveZombies(cityId);
        else DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
        return true;
    }
    isOwn(cityId: number, force: number): boolean {
        // Either is enough: the force handed in is the player's, or the model counts the city as
        // the force's own. The role must be in the cache already, as it is read without a check.
        return force === DI.CacheMgr.getCmdRole()!.force || DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
    }
}
