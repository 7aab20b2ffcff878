import { ToolSet } from '#framework/base/ToolSet';
import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Com } from '#platform/ui/Com';
import type { CmdPveWeaponInfoRspMsg, CmdRole } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestPveWeaponInfo } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import type { MainCityEcs } from './MainCityEcs';

/** The gun at the wall, and the two scenes of the tutorial that take its place. */
const GUN_EFFECTS = [
    'ui://加特林PVE/组件_特效_PEV_加特林_左下',
    'ui://加特林PVE/组件_特效_新手剧情_01丧尸出现',
    'ui://加特林PVE/组件_特效_新手剧情_02加特林出现',
];
const NORMAL = 0;
/** The second scene plays over the first, for those who have seen that. */
const [BELOW_THE_LAST, OVER_THE_LAST] = [1, 2];
/** Milliseconds between two times that the gun fires, and between two questions about it. */
const GUN_PAUSE = 30_000;
const ASK_PAUSE = 1000;

/** What stands before the buildings, with the way to the defence line and the gun that keeps it. */
export class ECSMainCityDecorateAboveBuildingSystem extends ECSSystem {
    static override readonly __cname = 'ECSMainCityDecorateAboveBuildingSystem';

    private com!: Com;
    private com2!: Com;
    private comGun: Com | undefined;
    private comGun1: Com | undefined;
    private comGunInfo: Com | undefined;
    private _cureffectType: number | undefined;
    private _curGunLv = 0;
    private _goldCollect = 0;
    private readonly toolSet = new ToolSet();
    /** Of the effect that is shown. */
    private gunToolSet = new ToolSet();
    /** Something has changed since the server was asked about the gun. */
    private isStale = false;
    private isAsking = false;

    constructor(private readonly scene: MainCityEcs) {
        super();
    }

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    /** The tutorial's scenes show at once when they are asked for. */
    async fetchGunEffect(kind: number): Promise<void> {
        await FW.FairyMgr.use(GUN_EFFECTS[kind]!, true);
        void FW.FairyMgr.use(GUN_EFFECTS[kind]!, false);
    }

    override load(): void {
        const order = MainCitySortingOrder;
        this.com = this.show('组件_主城_地图_装饰_建筑上', order.MAIN_CITY_MAP_DECORATE_ABOVE_ORDER);
        this.com2 = this.show('组件_主城_地图_装饰_建筑上_货车下', order.MAIN_CITY_MAP_DECORATE_ABOVE_UNDER_VAN_ORDER);
        this.com.tm('组件_副本入口').setClick(() => void this.showBattlePVE(), this);
        DI.CtrlMgr.CtrlRedDot.eventProxy.addListener(RedDotType.RDPveAll, this, this.markStale);
        DI.CacheMgr.setEventUpdate('CmdRole', this, this.onRole);
        DI.Net.addEvent('CmdPveWeaponLevelUpRspMsg', this, this.markStale);
        // The role has shown this gold before the server knew of it.
        DI.Net.addEvent('CmdBuildingBankProduceRspMsg', this, this.markStale);
        this.toolSet.addTimer(ASK_PAUSE, this.askAnew, this);
        void this.requestGunInfo();
    }

    private show(name: string, order: MainCitySortingOrder): Com {
        const com = FW.FairyMgr.createCom(`ui://主城地图/${name}`, 'pool')!;
        com.sortingOrder = order;
        for (const motion of com.transitions) motion.play(undefined, -1);
        return this.scene.rootCom!.addChild(com);
    }

    override unload(): void {
        this.toolSet.destroy();
        this.removeGuns();
        this._cureffectType = undefined;
        for (const com of [this.com, this.com2]) FW.FairyMgr.deleteObject(com);
        DI.CtrlMgr.CtrlRedDot.eventProxy.removeListener(RedDotType.RDPveAll, this, this.markStale);
    }

    private async showBattlePVE(): Promise<void> {
        // When it can't be had, the player has read why.
        const battle = await DI.CtrlMgr.getCtrlBattlePVE().catch(() => undefined);
        if (this.isValid) await battle?.showBattlePVE();
    }

    // ---- what the server knows of the gun

    /** The gold that the player collects makes the gun better. */
    private onRole(_: CmdRole, { gold }: Partial<CmdRole>): void {
        if (gold !== undefined) this.markStale();
    }
    private markStale(): void {
        this.isStale = true;
    }
    private askAnew(): void {
        if (this.isStale && !this.isAsking) void this.requestGunInfo();
    }

    private async requestGunInfo(): Promise<void> {
        this.isStale = false;
        this.isAsking = true;
        const request = new RequestPveWeaponInfo({}, this, this.onGunInfo);
        request.isQuiet = true;
        await DI.Net.send(request);
        this.isAsking = false;
    }

    private onGunInfo({ cmdPveWeaponInfo: { level, goldCollect } }: CmdPveWeaponInfoRspMsg): void {
        if (this.destroyed) return;
        this._curGunLv = level;
        this._goldCollect = Number(goldCollect);
        this.updateRDEntrance();
    }

    private updateRDEntrance(): void {
        DI.CtrlMgr.CtrlCommon.setCompRedDot(this.com.tm('组件_副本入口'), RedDotType.RDPveAll);
        if (this._cureffectType !== NORMAL || !this.comGun) return;
        this.comGunInfo ??= this.createGunInfo(this.comGun);
        this.setGunInfo(this.comGunInfo);
    }

    private createGunInfo(gun: Com): Com {
        const info = FW.FairyMgr.createCom('ui://主城地图/组件_机枪信息', 'pool')!;
        const { x, y } = gun.tm('组件_机枪信息位置');
        info.setPosition(x - info.width / 2, y - info.height / 2).toParent(gun);
        info.setClick(() => DI.CtrlMgr.CtrlPve.openLayerPveGunLvUp(), this);
        return info;
    }

    private setGunInfo(info: Com): void {
        const next = DI.Ref.RefMgrpveWeapon.getRef('level', this._curGunLv + 1);
        const bar = info.tm('组件_进度条');
        bar.max = next ? Number(next.goldCollect) : 100;
        bar.value = next ? this._goldCollect : 100;
        const isReady = DI.ModelMgr.ModelRedDot.isLit(RedDotType.RDPveGunLvUp);
        info.setSelectedPage('可升级', isReady && bar.value >= bar.max ? '是' : '否');
        info.tm('文本_等级').text = `LV.${this._curGunLv}`;
    }

    // ---- the gun

    /** Shows the gun (0) or a scene of the tutorial (1, 2), once that is fetched; false when it shows already. */
    loadGunEffect(kind = NORMAL): boolean {
        if (kind === this._cureffectType) return false;
        if (kind !== OVER_THE_LAST || this._cureffectType !== BELOW_THE_LAST) this.removeGuns();
        this._cureffectType = kind;
        this.com.tm('组件_箭头').visible = false;
        if (kind === NORMAL) {
            void this.showGun();
            return true;
        }
        const effect = this.place(FW.FairyMgr.createCom(GUN_EFFECTS[kind]!)!);
        if (this.comGun) this.comGun1 = effect;
        else this.comGun = effect;
        this.removeGunInfo();
        effect.tmt('t0').play();
        return true;
    }

    private place(effect: Com): Com {
        effect.sortingOrder = MainCitySortingOrder.MAIN_CITY_BUILDING_HEAD_ORDER;
        return this.scene.rootCom!.addChild(effect);
    }

    /** The gun and those whom it meets load when the main screen is there; it fires from time to time. */
    private async showGun(): Promise<void> {
        const { gunToolSet } = this;
        await FW.Task.waitUntil(() => !gunToolSet.isValid || UIMgr.instance.checkProxyByName('MainUIBottom'));
        const gun = gunToolSet.isValid && (await FW.FairyMgr.createComAsync(GUN_EFFECTS[NORMAL]!));
        if (!gun) return;
        if (!gunToolSet.isValid) return FW.FairyMgr.deleteObject(gun);
        this.comGun = this.place(gun);
        gun.visible = false;
        gunToolSet.addDelay(300, () => {
            const shots = gun.tmt('t0');
            gunToolSet.addTimer((shots.length ?? 0) + GUN_PAUSE, () => shots.play());
            shots.play();
            gun.visible = true;
            this.com.tm('组件_箭头').visible = DI.mainccCom.moduleMgr.hasModule('battlePVE');
            this.updateRDEntrance();
        });
    }

    private removeGunInfo(): void {
        FW.FairyMgr.deleteObject(this.comGunInfo);
        this.comGunInfo = undefined;
    }

    private removeGuns(): void {
        this.gunToolSet.destroy();
        this.gunToolSet = new ToolSet();
        this.removeGunInfo();
        for (const gun of [this.comGun, this.comGun1]) FW.FairyMgr.deleteObject(gun);
        this.comGun = this.comGun1 = undefined;
    }

    guide_Com(): Com {
        return this.com;
    }
    guide_gunCom(): Com | undefined {
        return this.comGun;
    }
}
