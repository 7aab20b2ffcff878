import type { CmdHero, CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import type { MapPoint } from '#app/game/model/world/tileRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';
import { ECSMainWorldMarchCom } from '../march/ECSMainWorldMarchCom';
import { MarchRoads } from '../march/MarchRoads';
import { RoadDots } from '../march/RoadDots';
import { WorldMarch } from '../march/WorldMarch';
import type { Rect } from '../map/MapViewUtil';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';

const PACKAGE = '行军队列';
/** Beyond the edges of the screen, in pixels of the map: from here on a march is shown. */
const MARGIN = 120;
/** So many in view raise dust. */
const DUSTY = 10;

class ECSMainWorldMarchEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldMarchEntity';
    /** While it is in view. */
    view: WorldMarch | undefined;
    /** How many walk side by side with him, himself included; 0: he is one of those whom another leads. */
    company = 1;
    /** What the road that he walks covers of the map; none where no road leads. */
    ground: Rect | undefined;

    hide(): void {
        this.view?.destroy();
        this.view = undefined;
    }

    override destroy(): void {
        this.hide();
        super.destroy();
    }
}

/** Who is on the roads. Each march stands where the server's clock has it; only those in view are drawn. */
export class ECSMainWorldMarchSystem extends ECSMainWorldBaseSystem<ECSMainWorldMarchEntity> {
    static override readonly __cname = 'ECSMainWorldMarchSystem';
    private readonly shown = new Map<string, ECSMainWorldMarchEntity>();
    private isStale = false;
    /** One has come into view in this frame: others wait for the next ones. */
    private hasNew = false;
    /** Those who may still raise dust in this frame. */
    private dustLeft = 0;
    private roads!: MarchRoads;
    private dots!: RoadDots;
    private layer!: Com;

    override async loadAsync(): Promise<void> {
        await Promise.all([FW.FairyMgr.loadByPkgNameAsync(PACKAGE), DI.ModelMgr.ModelMarch.requestWorldMarchlist()]);
    }

    override load(): void {
        this.roads = new MarchRoads(this.mainWorldEcs.mapViewUtil!.tileMapUtil);
        this.layer = this.createGComponent(MainWorldSortingOrder.MAIN_WORLD_MARCH, 'marches');
        const { MAIN_WORLD_MARCH_POINT } = MainWorldSortingOrder;
        this.dots = new RoadDots(this.createGComponent(MAIN_WORLD_MARCH_POINT, 'marchPoint'), this.roads);
        DI.CacheMgr.setEventChange('CmdMarch', this, this.onChange);
    }

    override start(): void {
        this.follow();
    }

    private onChange(): void {
        this.isStale = true;
    }

    override update(): void {
        const { ModelMarch } = DI.ModelMgr;
        if (this.isStale || ModelMarch.isUpdateMarch) this.follow();
        const now = TimeUtil.now();
        for (const march of ModelMarch.tlGuideCmdMarch) {
            if (march.endTime <= now) this.endGuideMarch(march);
        }
        this.hasNew = false;
        this.dustLeft = DUSTY;
        for (const entity of this.shown.values()) this.draw(entity, now);
    }

    private endGuideMarch(march: CmdMarch): void {
        DI.ModelMgr.ModelMarch.removeMarch(march);
        this.isStale = true;
    }

    /** Marches have come, changed or gone. */
    private follow(): void {
        const { ModelMarch } = DI.ModelMgr;
        this.isStale = ModelMarch.isUpdateMarch = false;
        const marches = [...DI.CacheMgr.getTlCmdMarch(), ...ModelMarch.tlGuideCmdMarch];
        const ids = new Set<string>();
        for (const march of marches) {
            const id = ECSMainWorldMarchCom.getEntityId(march);
            ids.add(id);
            const known = this.shown.get(id);
            if (known) continue;
            const entity = new ECSMainWorldMarchEntity(id);
            entity.addCom(new ECSMainWorldMarchCom(march, this.roads));
            this.addEntity(entity);
            this.shown.set(id, entity);
        }
        for (const id of this.shown.keys()) {
            if (ids.has(id)) continue;
            this.deleteEntity(id);
            this.shown.delete(id);
        }
        this.gather(marches);
        this.dots.show([...ModelMarch.getSelfTlCmdMarch(), ...ModelMarch.tlGuideCmdMarch]);
    }

    /** Heroes of a force who are in the same place all the time are drawn once, and counted: led by one's own, if there is one. */
    private gather(marches: readonly CmdMarch[]): void {
        const companies = new Map<string, CmdMarch[]>();
        for (const march of marches) {
            const { fromCityId, toCityId, startTime, endTime } = march.cmdMarchNode ?? {};
            const key = [march.forceId, fromCityId, toCityId, startTime, endTime].join();
            companies.set(key, [...(companies.get(key) ?? []), march]);
        }
        const own = DI.CacheMgr.getCmdRole()?.id;
        for (const company of companies.values()) {
            const leader = company.find(({ roleId }) => roleId === own) ?? company[0]!;
            for (const march of company) {
                const entity = this.shown.get(ECSMainWorldMarchCom.getEntityId(march))!;
                const { fromCityId, toCityId } = march.cmdMarchNode ?? {};
                entity.ground = fromCityId && toCityId ? this.roads.groundOf(fromCityId, toCityId) : undefined;
                entity.company = march === leader ? company.length : 0;
                entity.view?.update(march, entity.company);
            }
        }
    }

    private draw(entity: ECSMainWorldMarchEntity, now: number): void {
        const { ground, company } = entity;
        if (!company || !ground || !this.mainWorldEcs.isScreenIntersects(ground, MARGIN)) return entity.hide();
        const com = entity.getCom(ECSMainWorldMarchCom)!;
        const place = com.placeAt(now);
        const isSeen = place && this.mainWorldEcs.isScreenIntersects({ ...place.at, width: 0, height: 0 }, MARGIN);
        if (!isSeen) return entity.hide();
        if (!entity.view && this.hasNew) return;
        const march = com.getCmdMarch()!;
        if (!entity.view) {
            this.hasNew = true;
            entity.view = new WorldMarch(march, this.layer, company);
        }
        entity.view.place(place.at, place.ahead, march.heroResId);
        // Like all that adorns the land, it comes and goes while the map is at rest.
        if (this.mainWorldEcs.isDelayStateChange) return;
        const isRaised = this.dustLeft-- > 0;
        if (frameBudget.hasTime()) entity.view.raiseDust(isRaised);
    }

    /** Where one of the player's heroes is on the map. */
    getOwnerWorldMarchPos(cmdHero: Pick<CmdHero, 'resId'>): MapPoint | null {
        const march = DI.ModelMgr.ModelMarch.getHeroCmdMarch(cmdHero);
        const entity = march && this.shown.get(ECSMainWorldMarchCom.getEntityId(march));
        return entity?.getCom(ECSMainWorldMarchCom)!.placeAt(TimeUtil.now())?.at ?? null;
    }

    override destroy(): void {
        this.shown.clear();
        super.destroy();
    }
}
