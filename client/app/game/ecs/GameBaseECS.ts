import { DI } from '#app/controller/DI';
import { DIEventCenter } from '#app/controller/event/DIEventCenter';
import { DIEventType } from '#app/controller/event/DIEventType';
import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import type { Obj, Point } from '#platform/ui/Obj';
import { ScriptObject } from '#framework/base/ScriptObject';
import { ToolSet } from '#framework/base/ToolSet';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import { ECSImpl } from '#framework/ecs/ECSImpl';
import type { ECSSystem } from '#framework/ecs/ECSSystem';
import { type Place, UIMgr } from '#framework/layer/UIMgr';
import { throwAside } from '#framework/utils/throwAside';
import { GameECSBaseScrollSystem } from './GameECSBaseScrollSystem';

/**
 * A step of building a map. Each stay on a map has a tool set of its own, which ends with it: a step tests its `isValid`
 * after each await, and leaves to it whatever has to end with the stay.
 */
export type EnterStep = (stay: ToolSet) => Promise<void> | void;

export interface Camera extends Point {
    scale: number;
}

/** For so many milliseconds nothing has moved a map that is at rest. */
const SETTLING = 200;
/** Buttons around it come and go meanwhile: it looks again after so many. */
const LOOK_AGAIN = 400;

/** A map scene: built step by step when the player comes, gone when he leaves. The object itself lives for the process. */
export abstract class GameBaseECS extends ScriptObject {
    static override readonly __cname: string = 'GameBaseECS';
    stageCom: Com | undefined;
    protected _mapCom: Com | undefined;
    protected _rootCom: Com | undefined;
    private readonly _ecs = ECSImpl.createECS();
    private stay: ToolSet | undefined;
    private isBuilt = false;
    private stillFor = 0;
    /** The map is at rest, and looks around the next time when nothing has moved it for so long. */
    private looksAt = SETTLING;
    /** Those of the main screen, while the map is at rest. */
    buttonsAround: readonly Place[] = [];

    get ecs(): ECSImpl {
        return this._ecs;
    }
    /** As large as the map; its scale is the map's zoom. */
    get mapCom(): Com | undefined {
        return this._mapCom;
    }
    /** Lies on `mapCom` and moves with it. */
    get rootCom(): Com | undefined {
        return this._rootCom;
    }

    // ---- coming and going

    /** The first step makes `_mapCom` and `_rootCom`. */
    protected abstract getTlInitView(): EnterStep[];
    protected getTlOnEnter(): EnterStep[] {
        return [];
    }

    /** Takes all steps, one after another; false when the player has left before the last one ended. */
    async init(stageCom: Com): Promise<boolean> {
        const stay = new ToolSet();
        const left = new Promise<void>((resolve) => stay.addDefer(resolve));
        this.stay = stay;
        this.stageCom = stageCom;
        DI.map = this;
        UpdateBeat.addListener(this.onFrame, this);
        for (const getSteps of [this.getTlInitView, this.getTlOnEnter]) {
            for (const step of getSteps.call(this)) {
                try {
                    await Promise.race([step.call(this, stay), left]);
                    await frameBudget.next();
                } catch (error) {
                    // A map with a gap is better than none.
                    throwAside(error);
                }
                if (!stay.isValid) return false;
            }
        }
        this.isBuilt = true;
        return true;
    }

    /** Takes a large map down without a hitch, before `unload` ends the stay. One that is being built goes with that at once. */
    async takeDown(): Promise<void> {
        this.stop();
        if (this.isBuilt) await this._ecs.systemMgr.clearInTurns();
    }

    /** Ends the stay, also one whose steps are still under way. */
    unload(): void {
        this.stop();
        this._ecs.clear();
        // After the systems, which take what is theirs off the layers.
        this.stay?.destroy();
        this.stay = this.stageCom = this._mapCom = this._rootCom = undefined;
        this.isBuilt = false;
        if (DI.map === this) DI.map = undefined;
    }

    /** The map stands still from now on. */
    stop(): void {
        UpdateBeat.removeListenerByCaller(this);
    }

    override destroy(): void {
        this.unload();
        super.destroy();
    }

    // ---- for steps

    /** A layer on the stage, for this stay. It is drawn apart: moving and zooming it costs nothing for what lies in it. */
    protected addLayer(order: number, width = 0, height = 0): Com {
        const layer = new Com().setSize(width, height);
        layer.layer = true;
        layer.sortingOrder = order;
        this.stay!.addDefer(() => layer.destroy());
        return this.stageCom!.addChild(layer);
    }

    /** Adds a system and gives it back when it runs; nothing when it has failed to. */
    protected async loadSystem<T extends ECSSystem>(system: T): Promise<T | undefined> {
        const { stay } = this;
        const { systemMgr } = this._ecs;
        systemMgr.add(system);
        await systemMgr.loading;
        // Once the player has left, the step must not go on: it could meet the next stay. Nobody waits for it.
        if (!stay!.isValid) await new Promise(() => {});
        return system.isRuning() ? system : undefined;
    }

    // ---- the view

    private onFrame(ms: number): void {
        this.stillFor += ms;
        this._ecs.update(ms);
        if (this.isDelayStateChange || this.stillFor < this.looksAt) return;
        const isFirst = this.looksAt === SETTLING;
        this.looksAt = this.stillFor + LOOK_AGAIN;
        // Much comes with the first frame at rest; what is read there can wait for one of the next.
        this.whenStill(() => {
            const buttons = UIMgr.instance.placesOfButtons();
            if (!isFirst && JSON.stringify(buttons) === JSON.stringify(this.buttonsAround)) return;
            this.buttonsAround = buttons;
            this.whenStill(() => DIEventCenter.instance.dispatchEvent(DIEventType.mapChangeEnd));
        });
    }

    private whenStill(act: () => void): void {
        frameBudget.whenSpare(() => {
            if (!this.isDelayStateChange) act();
        });
    }

    /** True until the map is built and at rest: whoever points at something on it waits for that. */
    get isDelayStateChange(): boolean {
        return !this.isBuilt || this.stillFor < SETTLING;
    }

    /** Called by the scroll system as long as something moves the map. */
    viewChanged(): void {
        this.stillFor = 0;
        this.looksAt = SETTLING;
    }

    private get scrollSystem(): GameECSBaseScrollSystem | undefined {
        return this._ecs.systemMgr.get(GameECSBaseScrollSystem);
    }

    /** Nothing happens before the map can be moved. */
    cameraAtMapPos(x: number, y: number): void {
        this.scrollSystem?.cameraAtMapPos(x, y);
    }

    /** Brings something that lies on the map into sight. */
    reveal(obj: Obj): void {
        let at: Obj | undefined = obj;
        while (at && at !== this.stageCom) at = at.parent;
        if (!at || !this.rootCom) return;
        const { x, y } = obj.localToGlobal(obj.width / 2, obj.height / 2);
        const place = this.rootCom.globalToLocal(x, y);
        this.cameraAtMapPos(place.x, place.y);
    }

    /** The point of the map in the middle of the stage, and the zoom; nothing before the map can be moved. */
    get camera(): Camera | undefined {
        const [scroll, stage] = [this.scrollSystem, this.stageCom];
        if (!scroll?.nodeMoveScale || !stage) return undefined;
        const scale = scroll.nodeMoveScale.getRealScale();
        return {
            x: (stage.width / 2 - scroll.getRealX()) / scale,
            y: (stage.height / 2 - scroll.getRealY()) / scale,
            scale: scroll.getScale(),
        };
    }
    set camera(camera: Camera | undefined) {
        if (!camera) return;
        this.scrollSystem?.setNodeScale(camera.scale);
        this.cameraAtMapPos(camera.x, camera.y);
    }

    getStageXYByMapXY(x: number, y: number): Point {
        const scroll = this.scrollSystem;
        return { x: scroll?.getStageXByMapX(x) ?? 0, y: scroll?.getStageYByMapY(y) ?? 0 };
    }
}
