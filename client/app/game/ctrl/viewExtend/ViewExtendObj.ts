import { ScriptObject } from '#framework/base/ScriptObject';
import { frameBudget } from '#platform/stage/frameBudget';
import type { ViewExtendObjItem } from './ViewExtendObjItem';

type ItemClass<T extends ViewExtendObjItem> = new () => T;

/** Entities that end in one turn. */
const ENDED = 2;

/** All that is seen of one entity on a map: one item of each class. */
export class ViewExtendObj extends ScriptObject {
    static override readonly __cname: string = 'ViewExtendObj';

    private readonly items = new Map<ItemClass<ViewExtendObjItem>, ViewExtendObjItem>();

    /** Makes an item, in place of the last one of its class. The caller loads it. */
    addViewWorldItem<T extends ViewExtendObjItem>(Item: ItemClass<T>, x: number, y: number, id: number): T {
        this.removeViewWorldItem(Item);
        const item = Object.assign(new Item(), { x, y, id });
        this.items.set(Item, item);
        return item;
    }

    getViewWorldItem<T extends ViewExtendObjItem>(Item: ItemClass<T>): T | undefined {
        return this.items.get(Item) as T | undefined;
    }

    removeViewWorldItem(Item: ItemClass<ViewExtendObjItem>): void {
        this.items.get(Item)?.destroy();
        this.items.delete(Item);
    }

    update(ms: number): void {
        for (const item of this.items.values()) item.update(ms);
    }

    /** The same for one that has just been made, an item each turn. */
    async updateInTurns(): Promise<void> {
        for (const item of this.items.values()) {
            await frameBudget.next();
            if (!item.destroyed) item.update(0);
        }
    }

    /** Ends all that is seen of many entities, a few for each turn. */
    static *endInTurns<Id>(views: Map<Id, ViewExtendObj>): Iterator<void> {
        let count = 0;
        for (const [id, view] of views) {
            view.destroy();
            views.delete(id);
            if (++count % ENDED === 0) yield;
        }
    }

    override destroy(): void {
        for (const Item of this.items.keys()) this.removeViewWorldItem(Item);
        super.destroy();
    }
}
