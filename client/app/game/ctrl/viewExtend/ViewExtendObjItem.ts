import { DI } from '#app/controller/DI';
import { DIEventCenter } from '#app/controller/event/DIEventCenter';
import { DIEventType } from '#app/controller/event/DIEventType';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { Com } from '#platform/ui/Com';
import type { Built } from '#platform/ui/layouts';
import type { Obj } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import { isCut } from './isCut';

const FADING = 200;

/** One thing that is seen of an entity on a map: its head, its ring, an effect. `ViewExtendObj` makes it and says where. */
export abstract class ViewExtendObjItem extends ScriptObject {
    static override readonly __cname: string = 'ViewExtendObjItem';

    /** Its place on the map. */
    x = 0;
    y = 0;
    /** Of the building, the lot or the city that it belongs to. */
    id = 0;
    /** Tells kinds of entities apart, where a map has several. */
    type = 0;
    com: Com | undefined;
    /** Stands beside this one: what can be read of both fades together. */
    neighbour: ViewExtendObjItem | undefined;
    private isVisible = true;
    private areWordsAway = false;

    /** Shows the item in a layer of the map; most do so with `createCom`. */
    abstract load(parent: Com, ...more: any[]): void | Promise<void>;

    update(_ms: number): void {}

    /** Hook: the map's zoom, once `followMapScale` was called. What keeps its size on the screen scales against it. */
    mapScale(_scale: number): void {}

    setVisible(flag: boolean): void {
        this.isVisible = flag;
        if (this.com) this.com.visible = flag;
    }

    /** Makes the item's component and puts it in its place; nothing when the item has ended meanwhile. */
    protected async createCom<const Address extends string>(
        address: Address,
        parent: Com,
    ): Promise<Built<Address> | undefined> {
        const com = await FairyMgr.instance.createComAsync(address, 'pool');
        if (this.destroyed) FairyMgr.instance.deleteObject(com);
        if (this.destroyed || !com) return undefined;
        com.visible = this.isVisible;
        this.com = com.setPosition(this.x, this.y).toParent(parent);
        return com;
    }

    /** `scale`: the map's present zoom. */
    protected followMapScale(scale: number): void {
        DIEventCenter.instance.setMapScaleEvent(this, this.mapScale);
        this.mapScale(scale);
    }

    /** Hook: what can be read of it, once `makeWay` was called. */
    protected get words(): readonly Obj[] {
        return [];
    }

    /** Half a name is no use: while the map is at rest, words fade that a button of the main screen cuts. */
    protected makeWay(): void {
        // Whoever had them from the pool before may have left them faded.
        for (const one of this.words) one.alpha = 1;
        DIEventCenter.instance.addEvent(DIEventType.mapChangeEnd, this, this.fitWords);
        if (DI.map?.isDelayStateChange === false) this.fitWords();
    }
    private fitWords(): void {
        const words = [...this.words, ...(this.neighbour?.words ?? [])];
        const areCut = isCut(words, DI.map!.buttonsAround);
        if (areCut === this.areWordsAway) return;
        this.fade(areCut);
        if (areCut) DIEventCenter.instance.addEvent(DIEventType.mapMove, this, this.bringBack);
    }
    private bringBack(): void {
        DIEventCenter.instance.removeEvent(DIEventType.mapMove, this, this.bringBack);
        this.fade(false);
    }
    private fade(isAway: boolean): void {
        this.areWordsAway = isAway;
        for (const one of this.words) tween(one, { alpha: isAway ? 0 : 1 }, FADING, { owner: this });
    }

    override destroy(): void {
        FairyMgr.instance.deleteObject(this.com);
        this.com = undefined;
        super.destroy();
    }
}
