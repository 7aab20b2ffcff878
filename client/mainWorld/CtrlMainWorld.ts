/*
 * Gathers the screens of the world map and its cities in one controller, through which other code
 * opens them. The screens are created together with the controller, but each is shown only when
 * its `load` is called. Some have a method here because something must be checked, set or passed
 * on first. The state of the world itself lives in `MainWorldEcs`, which the controller only
 * reaches through.
 */
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { MainCityCommand } from './orders/LayerMainCityCommand';
import { MainCityCommandReceive } from './orders/LayerMainCityCommandReceive';
import { PublicSignCity } from './orders/LayerPublicSignCity';
import { SignCityList } from './orders/LayerSignCityList';
import { WorldCityDiamondsTip } from './city/LayerWorldCityDiamondsTip';
import { MainCityBuild } from './city/LayerMainCityBuild';
import { MainCityInfo } from './city/LayerMainCityInfo';
import { MainCityPlayerInfo } from './city/LayerMainCityPlayerInfo';
import { MainCityVisitation } from './city/LayerMainCityVisitation';
import { MonsterInvasion } from './city/LayerMonsterInvasion';
import { MonsterInvasionTipNotArmy } from './city/LayerMonsterInvasionTipNotArmy';
import { BuildGet, MainCityCrisisRelief } from './closedScreens';
import { ECSMainWorldDecorateSystem } from './ecs/ECSMainWorldDecorateSystem';
import { MainWorldEcs } from './MainWorldEcs';
import { MainWorldGotoCity } from './march/LayerMainWorldGotoCity';
import { MainUIMinMap } from './minMap/LayerMainUIMinMap';
import { LayerMainWorldMinMap, MainWorldMinMap } from './minMap/LayerMainWorldMinMap';
import { ProxyGuozhan } from './nationalWar/LayerGuozhan';
import { MainWorld } from './SceneMainWorld';

/** The world: its map, and the screens about its cities. */
export class CtrlMainWorld extends CtrlBehavior {
    /**
     * A literal of its own, so renaming the class doesn't change it.
     */
    static override readonly __cname = 'CtrlMainWorld';

    /**
     * These fields are filled from top to bottom once the base constructor has returned, so
     * `createUI` can rely on what that constructor set up, but not on fields further down.
     */
    readonly mainWorld = this.createUI(MainWorld);
    readonly mainWorldGotoCity = this.createUI(MainWorldGotoCity);
    readonly mainCityInfo = this.createUI(MainCityInfo);
    readonly mainCityPlayerInfo = this.createUI(MainCityPlayerInfo);
    readonly mainCityBuild = this.createUI(MainCityBuild);
    readonly mainUIMinMap = this.createUI(MainUIMinMap);
    readonly mainWorldMinMap = this.createUI(MainWorldMinMap);
    readonly buildGet = this.createUI(BuildGet);
    readonly mainCityVisitation = this.createUI(MainCityVisitation);
    readonly mainCityCommand = this.createUI(MainCityCommand);
    readonly worldCityDiamondsTip = this.createUI(WorldCityDiamondsTip);
    readonly proxyGuozhan = this.createUI(ProxyGuozhan);
    readonly mainCityCommandReceive = this.createUI(MainCityCommandReceive);
    readonly mainCityCrisisRelief = this.createUI(MainCityCrisisRelief);
    readonly monsterInvasion = this.createUI(MonsterInvasion);
    readonly monsterInvasionTipNotArmy = this.createUI(MonsterInvasionTipNotArmy);
    readonly signCityList = this.createUI(SignCityList);
    readonly publicSignCity = this.createUI(PublicSignCity);

    /**
     * Read anew at each access; a field would keep the instance that was there when the controller
     * was built.
     */
    get mainWorldEcs(): MainWorldEcs {
        return MainWorldEcs.instance;
    }

    /** True when the player enters the world; false when he is there, or nearly, or may not. */
    try2World(): boolean {
        // This system's presence in the ECS is the sign that the world is already entered, so
        // `load` isn't called again.
        if (this.mainWorldEcs.ecs.systemMgr.get(ECSMainWorldDecorateSystem)) return false;
        return this.mainWorld.load();
    }

    /** Whoever follows the badge sees first what it tells of. */
    openMinMap(): void {
        // `showType` is static and belongs to the layer, not to this controller, so it is set
        // before `load`. If the badge isn't lit, it keeps the value it had.
        const isLit = DI.ModelMgr.ModelRedDot.isLit(RedDotType.RDCityVisible);
        if (isLit) LayerMainWorldMinMap.showType = 'showCityVisible';
        this.mainWorldMinMap.load();
    }

    openMainCityCommandReceive(): void {
        this.mainCityCommandReceive.load();
    }
    /**
     * The argument goes to the screen untouched; its shape is a matter between caller and screen.
     */
    openMainCityCrisisRelief(arg: unknown): void {
        this.mainCityCrisisRelief.load(arg);
    }

    /**
     * The entries of `tmUI` are destroyed before the base class does its own clearing, so the map
     * is walked while the controller is still whole.
     */
    override destroy(): void {
        for (const proxy of this.tmUI.values()) proxy.destroy();
        super.destroy();
    }
}
