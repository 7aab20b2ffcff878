/*
 * Keeps entities and their views for the part of the map in view, making and removing them a few
 * at a time. `start` makes the first set one by one; later `update` asks `Paging` whether to wait,
 * look, create or rest. `look` replaces the list of shown ids and restarts `_createIndex`,
 * `create` fills in what is missing, and hidden entities are swept only at rest. Concrete systems
 * supply the ids and build the entities. Entities and views are held separately under the same id,
 * so both have to be ended.
 */
import { DI } from '#app/controller/DI';
import type { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { TimeUtil } from '#app/utils/TimeUtil';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { ViewWorldController } from '../views/ViewWorldController';
import { ViewWorldControllerSrcret } from '../views/ViewWorldControllerSrcret';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';
import { Paging } from './Paging';

/** Entities made in a frame. */
const MADE = 2;
/** Milliseconds for which an entity keeps its items out of view, and entities that end in a frame. */
const [KEPT, REMOVED] = [5000, 2];

/** Things on the world that show something of themselves, in a bag of items each. One can be selected. */
export abstract class ECSMainWorldObjSystem<
    E extends GameECSBaseEntity = GameECSBaseEntity,
> extends ECSMainWorldBaseSystem<E> {
    static override readonly __cname: string = 'ECSMainWorldObjSystem';
    /**
     * With 11, `look` comes in the eleventh frame without movement after a change, and creating
     * begins in the twelfth.
     */
    static readonly updateCreateEntityFrame = 11;

    readonly _tmViewWorldObj = new Map<string, ViewExtendObj>();
    /** The one with the ring of actions. */
    _viewWorldObj: ViewExtendObj | undefined;
    protected _selectEntityId: string | undefined;
    protected _selectCityId: number | undefined;
    private readonly paging = new Paging(ECSMainWorldObjSystem.updateCreateEntityFrame);
    private _tlShowEntityId: readonly string[] = [];
    private _createIndex = 0;

    // ---- the layers of the items, which concrete systems make

    get cityBuilding(): Com {
        // Looked up by name at each read. The layer must already have been made under exactly this
        // name, because the `!` checks nothing at run time.
        return this.getGComponent('city_building')!;
    }
    get cityName(): Com {
        return this.getGComponent('city_name')!;
    }
    get objZombie(): Com {
        return this.getGComponent('city_zombie')!;
    }
    get objRemoveZombies(): Com {
        return this.getGComponent('city_remove_zombies')!;
    }
    get objMonsterInvasion(): Com {
        return this.getGComponent('city_monster_invasion')!;
    }
    get cityHead(): Com {
        return this.getGComponent('city_head')!;
    }
    get cityController(): Com {
        return this.getGComponent('city_controller')!;
    }

    override async start(): Promise<void> {
        DI.DIEvent.setTouchStartEvent(this, this.touchStartLister);
        this.look();
        for (const id of this._tlShowEntityId) {
            await frameBudget.next();
            // The system may have ended during the wait; nothing more must be made then.
            if (!this.isValid) return;
            this.create(id);
            // What stands over it.
            await this._tmViewWorldObj.get(id)?.updateInTurns();
        }
        this.paging.done();
    }

    // ---- paging

    /** The ids of the entities in view. */
    protected abstract visibleEntityIds(): string[];
    /** Makes an entity with its items. */
    protected abstract createObj(entityId: string): void;

    override update(ms: number): void {
        const { isDelayStateChange, mainWorldScrollSystem: scroll, mapView } = this.mainWorldEcs;
        // `look` lists ids as shown before their entities are made, so some may have no view yet.
        for (const id of this._tmShowEntity.keys()) this._tmViewWorldObj.get(String(id))?.update(ms);
        if (!scroll) return;
        const step = this.paging.next(isDelayStateChange, mapView!.isShowRectChange, scroll.isMoveing());
        if (step === 'look') this.look();
        else if (step === 'create') {
            // Five ids take three frames: the index goes from 0 to 2, 4 and 5. An empty list is
            // done at once.
            const end = Math.min(this._createIndex + MADE, this._tlShowEntityId.length);
            while (this._createIndex < end) this.create(this._tlShowEntityId[this._createIndex++]!);
            if (end === this._tlShowEntityId.length) this.paging.done();
        } else if (step === 'rest' && this._tmHideEntity.size) this.sweep();
    }

    private look(): void {
        // All are hidden first, then those still in view are taken back out of the hidden ones.
        // They keep their entities, and `create` passes over them.
        this.hideAllShowEntity();
        this._tlShowEntityId = this.visibleEntityIds();
        this._createIndex = 0;
        for (const id of this._tlShowEntityId) {
            this.addShowEntity(id, id);
            this.removeHideEntity(id);
        }
    }

    private create(id: string): void {
        if (!this.getEntity(id)) this.createObj(id);
    }

    private sweep(): void {
        const since = TimeUtil.now() - KEPT;
        let left = REMOVED;
        for (const [key, hiddenAt] of this._tmHideEntity) {
            // At 12000, `since` is 7000: an entity hidden at 7000 goes, one hidden at 7001 stays.
            // A third one that is due waits for a later frame.
            if (hiddenAt > since) continue;
            if (!left--) return;
            const id = String(key);
            // The selection is dropped while its view still exists; otherwise `_viewWorldObj`
            // could go on pointing to a destroyed view.
            if (id === this._selectEntityId) this.removeAllViewWorldController();
            this._tmViewWorldObj.get(id)?.destroy();
            this._tmViewWorldObj.delete(id);
            this.deleteEntity(id);
            this._tmHideEntity.delete(key);
        }
    }

    // ---- the selected one

    touchStartLister(): void {
        if (this._selectEntityId) this.removeAllViewWorldController();
    }

    removeAllViewWorldController(): void {
        this._viewWorldObj?.removeViewWorldItem(ViewWorldController);
        this._viewWorldObj?.removeViewWorldItem(ViewWorldControllerSrcret);
        this._viewWorldObj = this._selectEntityId = this._selectCityId = undefined;
    }

    override thinOut(): Iterator<void> {
        return ViewExtendObj.endInTurns(this._tmViewWorldObj);
    }

    override destroy(): void {
        // The views are ended here one by one, just as `sweep` ends a view apart from its entity.
        for (const view of this._tmViewWorldObj.values()) view.destroy();
        this._tmViewWorldObj.clear();
        this._viewWorldObj = undefined;
        super.destroy();
    }
}
