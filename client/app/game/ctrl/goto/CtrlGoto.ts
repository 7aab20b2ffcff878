import { FW } from '#framework/FW';
import { AppSceneMgr } from '#framework/layer/common/AppSceneMgr';
import { UIMgr } from '#framework/layer/UIMgr';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import { placeFinger } from '../guide/GuideCom';
import { gotoTargets } from './gotoTargets';
import { GoToGetAchievement } from './PanelGoToGetAchievement';

type GotoRow = RefRows['goto'];

/** Milliseconds after which a finger that hasn't come counts for nothing. */
const PATIENCE = 10_000;

/** Takes the player from any hint to the feature that it speaks of, and points a finger at what is meant there. */
export class CtrlGoto extends CtrlBehavior {
    static override readonly __cname = 'CtrlGoto';
    readonly goToGetAchievement = this.createUI(GoToGetAchievement);
    private _customGuideCom: Com | undefined;
    /** Rises with each jump, so that what the last one waits for is given up. */
    private jumps = 0;
    /** Since when the player, or a finger, is on the way; 0: neither is. */
    private leadsSince = 0;

    override async enter(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('新手引导');
    }

    override exit(): void {
        this.jumps++;
        this.removeCustomGuideCom();
    }

    /** Goes to a row of the table `goto`, or says why not. */
    gotoFunction(key: GotoRow['key']): void {
        const row = DI.Ref.RefMgrgoto.getRef('key', key);
        const isClosed = row.condition.some((one) => !this.checkFunctionOpen(one));
        if (!isClosed) this.gotoView(row);
        else if (row.tips) DI.showTip(row.tips);
        else DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    gotoView({ key, param }: Pick<GotoRow, 'key' | 'param'>): void {
        this.jumps++;
        UIMgr.instance.unLoadAll();
        void this.lead(() => gotoTargets[key](param?.tabName ?? ''));
    }

    checkFunctionOpen({ params }: GotoRow['condition'][number]): boolean {
        if (!params.value) {
            this.warn('goto：条件参数配错了');
            return false;
        }
        return DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit(params.value);
    }

    /** Goes to the world. False if the player has left it again before it was there. */
    async enterWorld(): Promise<boolean> {
        const world = await DI.CtrlMgr.getCtrlMainWorld();
        if (world.try2World()) DI.CtrlMgr.CtrlAudio.stopMusic();
        const { mainWorldEcs, mainWorld } = world;
        await FW.Task.waitUntil(() => !mainWorld.isLoad || !!mainWorldEcs.mainWorldDecorateSystem);
        return mainWorld.isLoad;
    }

    /** The camera goes to a city of the world, where the finger points at it. */
    gotoCity(cityId: number): boolean {
        if (cityId) void this.pointAtCity(cityId);
        return true;
    }
    /** The same, with the finger on the zombies who wait there. */
    gotoRemoveZombies(cityId: number): void {
        if (cityId) void this.pointAtCity(cityId, 'guide_removeZombiesCom');
    }
    gotoMonsterInvasion(cityId: number): void {
        if (cityId) void this.pointAtCity(cityId, 'guide_monsterInvasionCom');
    }
    private async pointAtCity(
        cityId: number,
        find: 'guide_cityCom' | 'guide_removeZombiesCom' | 'guide_monsterInvasionCom' = 'guide_cityCom',
    ): Promise<void> {
        const { jumps } = this;
        const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
        await mainWorldEcs.cameraAtCity(cityId);
        if (jumps !== this.jumps) return;
        void this.pointAt(() =>
            mainWorldEcs.isDelayStateChange ? undefined : mainWorldEcs.mainWorldBuildingSystem?.[find](cityId),
        );
    }

    // ---- the finger

    /** Points at something as soon as `find` finds it and nothing covers it, unless the player has gone elsewhere by then. */
    async pointAt(find: () => Obj | null | undefined): Promise<void> {
        const { jumps } = this;
        const scene = AppSceneMgr.instance.current;
        const isHere = (): boolean => jumps === this.jumps && scene === AppSceneMgr.instance.current;
        let target: Obj | null | undefined;
        // One finger is enough.
        const isPointing = (): boolean => !!DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide?.isPointing;
        const isInSight = (): boolean => !!(target = find()) && !UIMgr.instance.isCovered(target) && !isPointing();
        await this.lead(() => FW.Task.waitUntil(() => !isHere() || isInSight()));
        if (target && isHere()) this.addCustomGuideCom(target);
    }

    /** As long as that takes, the player is on his way. */
    private async lead(work: () => unknown): Promise<void> {
        const since = (this.leadsSince = TimeUtil.LocalNow());
        await work();
        if (since === this.leadsSince) this.leadsSince = 0;
    }

    /** A finger points at something, or will within moments: nobody else needs to. */
    get isLeading(): boolean {
        return !!this._customGuideCom || TimeUtil.LocalNow() - this.leadsSince < PATIENCE;
    }

    /** Points at something until the next touch, wherever that is. */
    addCustomGuideCom(target: Obj): void {
        const guide = this.getCustomGuideCom();
        Stage.current.root.setOn('touchBegin', this.removeCustomGuideCom, this, true);
        const [x, y] = target.pivotAsAnchor ? [target.pivotX, target.pivotY] : [0.5, 0.5];
        guide.setSelectedPage('显示手指', '是');
        const finger = guide.tm('动画_新手引导_手指');
        const place = (): void => {
            if (target.destroyed) return this.removeCustomGuideCom();
            const point = target.localToGlobal(x * target.width, y * target.height);
            placeFinger(finger, point.x, point.y, Stage.current);
        };
        place();
        // It follows what has found another place.
        Stage.current.onResize(() => Stage.current.scheduleOnce(place, 0), guide);
        finger.tmt('t0').play(undefined, -1);
    }

    /** An empty overlay in place of the one that is shown. */
    getCustomGuideCom(): Com {
        this.removeCustomGuideCom();
        const guide = FW.FairyMgr.createCom('ui://新手引导/组件_新手引导_添加模式')!;
        guide.name = 'way';
        this._customGuideCom = guide;
        return guide.toFullCenterParent(DI.guideRoot);
    }

    removeCustomGuideCom(): void {
        Stage.current.root.removeOn('touchBegin', this.removeCustomGuideCom, this, true);
        FW.FairyMgr.deleteObject(this._customGuideCom);
        this._customGuideCom = undefined;
    }

    getCustomGuideComParent(): Com | undefined {
        return this._customGuideCom?.parent;
    }
}
