import { DI } from '#app/controller/DI';
import { cityLook } from '#app/game/model/world/cityLook';
import { GATES } from '#app/game/model/world/cityRules';
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { CmdWorldCity } from '#protobuf/messages';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** The gates are drawn with the capital. Their own components only say where their signs stand. */
const GATE_PICTURES = new Map<number, string>([
    [GATES.east, 'ui://世界城池/组件_首府_城门_东门'],
    [GATES.north, 'ui://世界城池/组件_首府_城门_北门'],
    [GATES.west, 'ui://世界城池/组件_首府_城门_西门'],
    [GATES.south, 'ui://世界城池/组件_首府_城门_南门'],
]);
const FIRE_ORDER = 2;
/** From a city's middle, in pixels of the map: a tap this near means the city, however small it is. */
const TOUCH = 130;

/** A city as it lies on the map, burning while it is fought over. */
export class ViewWorldImageItem extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldImageItem';

    /** The picture, by whose children the city's signs are placed. */
    cityCom!: Com;
    private fire: Com | undefined;
    private _curState = 0;
    private isFireComing = false;
    private isTutorials = false;

    override load(parent: Com, season: number): void {
        const gate = GATE_PICTURES.get(this.id);
        this.com = parent.addChild(new Com()).setPosition(this.x, this.y);
        // What lies farther down stands in front.
        this.com.sortingOrder = Math.round(this.y);
        this.cityCom = FW.FairyMgr.createCom(gate ?? cityLook(this.id, season), 'pool')!;
        const middle = this.cityCom.tmone('secretCom');
        if (!gate) this.com.addChild(this.cityCom.setPosition(-middle.x, -middle.y));
        const record = DI.CacheMgr.getCmdWorldCity(this.id);
        if (!record) return;
        this.updateState(record.state);
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.onCityUpdate);
    }

    /** How far a point of the map lies from the city's middle: up to 1 it is on the picture, or so near that a finger means it. */
    distanceTo(x: number, y: number): number {
        const [right, down] = [x - this.x, y - this.y];
        const nearby = Math.hypot(right, 1.6 * down) / TOUCH;
        const { cityCom } = this;
        const { width, height } = cityCom;
        if (!width) return nearby;
        // Cities are drawn as squares that stand on a corner.
        const [besides, above] = [right - cityCom.x - width / 2, down - cityCom.y - height / 2];
        return Math.min(nearby, (2 * Math.abs(besides)) / width + (2 * Math.abs(above)) / height);
    }

    private onCityUpdate({ id, state }: CmdWorldCity): void {
        if (id === this.id && !this.isTutorials) this.updateState(state);
    }

    /** 0: peace. `isTutorial`: the tutorial says so, whatever the city's record says. */
    updateState(state: number, isTutorial = false): void {
        this.isTutorials = isTutorial;
        if (state === this._curState) return;
        if (!state) {
            FW.FairyMgr.deleteObject(this.fire);
            this.fire = undefined;
            this._curState = 0;
        } else if (this.fire) this._curState = state;
        else if (!this.isFireComing) void this.light(state);
    }

    private async light(state: number): Promise<void> {
        this.isFireComing = true;
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        const { warUrl } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        const fire = await FW.FairyMgr.createComAsync(warUrl, 'pool');
        this.isFireComing = false;
        // The war may be over by now.
        const wanted = this.isTutorials ? state : DI.CacheMgr.getCmdWorldCity(this.id)?.state;
        if (!fire || !this.isValid || !wanted) return FW.FairyMgr.deleteObject(fire);
        fire.sortingOrder = FIRE_ORDER;
        this.fire = this.com!.addChild(fire.setPosition(0, 0));
        this._curState = wanted;
    }

    override update(): void {
        if (this.isTutorials) return;
        const state = DI.CacheMgr.getCmdWorldCity(this.id)?.state ?? 0;
        if (state !== this._curState) this.updateState(state);
    }

    override destroy(): void {
        FW.FairyMgr.deleteObject(this.fire);
        FW.FairyMgr.deleteObject(this.cityCom);
        this.fire = undefined;
        this.com?.destroy();
        this.com = undefined;
        super.destroy();
    }
}
