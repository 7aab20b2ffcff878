/*
 * Passes events from whoever dispatches them to the listeners added for their type. Adding,
 * removing and dispatching all go through one `eventProxy`; the named methods merely fix the type,
 * so what was added by name can also be removed through `removeEvent`. `DIEventDataOf` ties each
 * type to its data, so that both ends are checked when compiling.
 */
import { ScriptObject } from '#framework/base/ScriptObject';
import { EventProxy } from '#framework/event/EventProxy';
import type { CmdBuildingCollect } from '#protobuf/messages';
import { type DIEventDataOf, DIEventType } from './DIEventType';

/**
 * `this` has the caller's type, so a method of the caller passes the type check without being
 * bound.
 */
type Handler<C, T extends DIEventType> = (this: C, data: DIEventDataOf<T>) => void;

/** Tells features of each other's events, without either knowing the other. Whoever is destroyed hears nothing more. */
export class DIEventCenter extends ScriptObject {
    static override readonly __cname: string = 'DIEventCenter';
    static readonly instance = new DIEventCenter();

    readonly eventProxy = new EventProxy();

    addEvent<C extends object, T extends DIEventType>(type: T, caller: C, fn: Handler<C, T>): void {
        this.eventProxy.addListener(type, caller, fn);
    }

    /**
     * An arrow function written anew is another object than the one that was added, so keep the
     * function that is to be removed.
     */
    removeEvent<C extends object, T extends DIEventType>(type: T, caller: C, fn: Handler<C, T>): void {
        this.eventProxy.removeListener(type, caller, fn);
    }

    /**
     * Types without data take no further argument, the others exactly one: `mapScale` goes with
     * its number, `mapMove` alone. The pair of `addSoldier` goes as one array, not as two
     * arguments.
     */
    dispatchEvent<T extends DIEventType>(
        type: T,
        ...data: DIEventDataOf<T> extends void ? [] : [DIEventDataOf<T>]
    ): void {
        this.eventProxy.execute(type, ...data);
    }

    setSelectEntityIdEvent<C extends object>(caller: C, fn: (this: C, entityId: number) => void): void {
        this.addEvent(DIEventType.selectEntityId, caller, fn);
    }

    removeSelectEntityIdEvent<C extends object>(caller: C, fn: (this: C, entityId: number) => void): void {
        this.removeEvent(DIEventType.selectEntityId, caller, fn);
    }

    setTouchStartEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.addEvent(DIEventType.touchStart, caller, fn);
    }

    removeTouchStartEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.removeEvent(DIEventType.touchStart, caller, fn);
    }

    setMapScaleEvent<C extends object>(caller: C, fn: (this: C, scale: number) => void): void {
        this.addEvent(DIEventType.mapScale, caller, fn);
    }

    removeMapScaleEvent<C extends object>(caller: C, fn: (this: C, scale: number) => void): void {
        this.removeEvent(DIEventType.mapScale, caller, fn);
    }

    /**
     * To be taken back through `removeEvent` with `DIEventType.mapMove`.
     */
    setMapMoveEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.addEvent(DIEventType.mapMove, caller, fn);
    }

    setBuildingCollectEvent<C extends object>(caller: C, fn: (this: C, collected: CmdBuildingCollect) => void): void {
        this.addEvent(DIEventType.buildingCollect, caller, fn);
    }

    removeChapterTaskEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.removeEvent(DIEventType.chaptertask, caller, fn);
    }

    dispatchChapterTaskEvent(): void {
        this.dispatchEvent(DIEventType.chaptertask);
    }
}
