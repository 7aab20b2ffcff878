import { DI } from '#app/controller/DI';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { Picture } from '#platform/ui/Picture';
import { Tween, tween } from '#platform/ui/tween';
import type { Decoration } from '../map/MapDecorate';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';
import { ECSMainWorldDecorateSystem } from './ECSMainWorldDecorateSystem';
import { Paging } from './Paging';

/** Clouds of smoke, lights and mist that are in view at a time. Marches may raise ten clouds of dust besides. */
const MOST = 30;
const HOUR = 3_600_000;
const COMING = 1500;

/** By the city's fire, the smoke that it leaves. */
const SMOKE: Record<string, string> = {
    'ui://世界城池着火/组件_着火_小': 'ui://城市动静/余烟_小',
    'ui://世界城池着火/组件_着火_中': 'ui://城市动静/余烟_中',
    'ui://世界城池着火/组件_着火_大': 'ui://城市动静/余烟_大',
};

/** Mist lies over water and in the woods, at one of so many of these. */
const MISTY = /^(reeds|skerries|grove|firs)_/;
const [RARE, CLOUDS] = [5, 3];
/** Clouds are dark below: of mist only their light shows. */
const MIST = { alpha: 0.5, blendMode: 4, color: 0xd0f0c8 };
/** How far it drifts to both sides, in pixels of the map, and how many milliseconds a pixel takes at least. */
const [REACH, SLOWNESS] = [60, 300];

interface Wisp {
    id: string;
    x: number;
    y: number;
    scale: number;
    /** None: it is mist. */
    address?: string;
}

/** What lies over the land: smoke and lights of furnaces, ruins and cities that were taken lately, and thin mist. */
export class ECSMainWorldAirSystem extends ECSMainWorldBaseSystem {
    static override readonly __cname = 'ECSMainWorldAirSystem';

    private readonly paging = new Paging(ECSMainWorldDecorateSystem.updateCreateEntityFrame);
    private readonly shown = new Map<string, { wisp: Wisp; com: Com }>();
    private waiting: Wisp[] = [];
    /** Until then the cities in view smoke as they do. */
    private lookAgain = Infinity;
    private layer!: Com;
    private edges: Picture | undefined;

    override async loadAsync(): Promise<void> {
        const edges = await EngineMain.newGImageFrameAtlas('edges', 'res/world/world_force');
        if (this.isValid) this.edges = edges;
        else edges.destroy();
    }

    /** Above the cities, below their names: the air, and darkness at the edges of the screen. */
    override load(): void {
        const { com } = this.mainWorldEcs.mainWorldBuildingSystem!;
        this.layer = this.createGComponent(0.5, 'air', com);
        const edges = this.createGComponent(0.6, 'edges', com);
        for (const layer of [this.layer, edges]) {
            layer.layer = true;
            layer.touchable = false;
        }
        this.edges?.toParent(edges);
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, (_city, _values, old) => {
            if (old.occupyTime !== undefined) this.lookAgain = 0;
        });
    }

    override update(): void {
        const { isDelayStateChange, mainWorldScrollSystem: scroll, mapView } = this.mainWorldEcs;
        if (!scroll) return;
        const { x, y, width, height } = this.mainWorldEcs.screenRect!;
        this.edges?.setPosition(x, y).setSize(width, height);
        this.drift();
        const step = this.paging.next(isDelayStateChange, mapView!.isShowRectChange, scroll.isMoveing());
        if (step === 'wait') return;
        if (step === 'look' || TimeUtil.now() >= this.lookAgain) return this.look();
        const next = this.waiting.shift();
        if (next) this.show(next);
        else if (step === 'create') this.paging.done();
    }

    /** It takes minutes: the map is drawn anew for it a few times a second. */
    private drift(): void {
        const time = TimeUtil.now() / REACH / SLOWNESS;
        for (const { wisp, com } of this.shown.values())
            if (!wisp.address) com.x = wisp.x + Math.round(REACH * Math.sin(time + wisp.y));
    }

    private look(): void {
        this.lookAgain = Infinity;
        const wanted = new Map([...this.cities(), ...this.land()].slice(0, MOST).map((wisp) => [wisp.id, wisp]));
        for (const id of this.shown.keys()) if (!wanted.has(id)) this.hide(id);
        this.waiting = [...wanted.values()].filter(({ id }) => !this.shown.has(id));
    }

    /** For an hour those smoke that were taken: not those that somebody has held since the season began, like the main cities. */
    private cities(): Wisp[] {
        const { CacheMgr, ModelMgr, Ref } = DI;
        if (ModelMgr.ModelMainWorldCity.getIsGuideWorld()) return [];
        const timeOf = (id: number): number => CacheMgr.getCmdWorldCity(id)?.occupyTime ?? 0;
        const begin = timeOf(MAIN_CITIES[0]!);
        const now = TimeUtil.now();
        return [...this.mainWorldEcs.citiesInView(true)].flatMap((id) => {
            const end = timeOf(id) + HOUR;
            if (timeOf(id) <= begin || end <= now) return [];
            this.lookAgain = Math.min(this.lookAgain, end);
            const { cityType } = Ref.RefMgrcity.getRef('id', id)!;
            const address = SMOKE[Ref.RefMgrcityType.getRef('type', cityType)!.warUrl];
            const { x, y } = this.mainWorldEcs.mapViewUtil!.getCityPointById(id)!;
            return address ? { id: `city_${id}`, x, y, scale: 1, address } : [];
        });
    }

    private land(): Wisp[] {
        return (this.mainWorldEcs.mainWorldDecorateSystem?.inView ?? []).flatMap((one) => wispOver(one) ?? []);
    }

    private show(wisp: Wisp): void {
        const { id, x, y, scale, address } = wisp;
        const com = address ? (FW.FairyMgr.createCom(address, 'pool') as Com | undefined) : this.newMist(wisp);
        if (!com) return;
        this.shown.set(id, { wisp, com });
        com.setPosition(x, y).setScale(scale).toParent(this.layer).alpha = 0;
        tween(com, { alpha: 1 }, COMING, { ease: 'linear' });
    }

    private hide(id: string): void {
        const { com } = this.shown.get(id)!;
        this.shown.delete(id);
        Tween.stopAll(com);
        FW.FairyMgr.deleteObject(com);
    }

    private newMist({ x }: Wisp): Com {
        const com = new Com();
        const cloud = EngineMain.newGImageFrameAtlas(`cloud_${1 + (x % CLOUDS)}`, 'res/world/world_decorate_9');
        void cloud.then((picture) => {
            if (com.destroyed) return picture.destroy();
            picture.setPivot(0.5, 0.5, true).setScale(2.2, 0.9).toParent(com);
            Object.assign(picture, MIST);
        });
        return com;
    }

    override destroy(): void {
        for (const id of this.shown.keys()) this.hide(id);
        super.destroy();
    }
}

/** What hangs over a decoration, if anything does. */
function wispOver({ id, fileName, x, y, scalex: scale }: Decoration): Wisp | undefined {
    const address = `ui://城市动静/${fileName.replace('.png', '')}`;
    if (FW.FairyMgr.getItemInfoByUrl(address)) return { id, x, y, scale, address };
    return MISTY.test(fileName) && (x + y) % RARE === 0 ? { id, x, y, scale } : undefined;
}
