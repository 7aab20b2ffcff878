/*
 * Creates the display components that one system of a battlefield shows and deletes them when that
 * system is destroyed. createCom waits for a pooled component, sorts it by layer and hangs it on
 * the parent that the battlefield gives for that layer. Both methods share the set of components:
 * what createCom puts in, destroy hands back.
 */
import { ToolSet } from '#framework/base/ToolSet';
import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { layOut, sizeOfBattles } from '#framework/layer/stagePlaces';
import type { Built } from '#platform/ui/layouts';
import type { Obj } from '#platform/ui/Obj';
import type { BattleECSBase } from './BattleECSBase';
import type { BattleLayerOrder } from './BattleLayerOrder';

/** One concern of a battlefield: its ground, its armies, the screen over it. */
export abstract class BattleECSSystemBase<Battle extends BattleECSBase = BattleECSBase> extends ECSSystem {
    static override readonly __cname: string = 'BattleECSSystemBase';

    readonly toolSet = new ToolSet();
    private readonly coms = new Set<Obj>();

    constructor(readonly battleECS: Battle) {
        super();
    }

    /** Puts a component on a layer, in its middle; nothing when the battlefield has been left meanwhile. */
    protected async createCom<const Address extends string>(
        url: Address,
        layer: BattleLayerOrder,
        isFull = false,
    ): Promise<Built<Address> | undefined> {
        const com: Obj | undefined = await FairyMgr.instance.createComAsync(url, 'pool');
        // The system may have been destroyed during the await. Such a late component isn't in the
        // set yet, so destroy can't have reached it and it has to go back here.
        if (com && this.destroyed) FairyMgr.instance.deleteObject(com);
        if (!com || this.destroyed) return undefined;
        // From here on destroy is in charge of it; callers need not delete it.
        this.coms.add(com);
        com.name = FairyMgr.instance.parseUrl(url)[1];
        com.sortingOrder = layer;
        layOut(com, sizeOfBattles() > 1);
        const parent = this.battleECS.parentOf(layer);
        if (isFull) {
            com.toFullCenterParent(parent);
            this.battleECS.groundsToGlass();
        } else com.toCenterParent(parent);
        return com as Built<Address>;
    }

    override destroy(): void {
        super.destroy();
        this.toolSet.destroy();
        for (const com of this.coms) FairyMgr.instance.deleteObject(com);
    }
}
