/*
 * Lists the component pools of the loaded UI packages with their counts. The list is rebuilt from
 * the live pools on opening, every second, and right after the button has cleared them, so no
 * state is kept here.
 */
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { Pool } from '#framework/pool/Pool';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export class ProxyTestPool extends GameLayerProxy {
    static override readonly __cname = 'ProxyTestPool';
    getUIClass() {
        return LayerTestPool;
    }
    override getSortOrder(): number {
        return LayerOrder.TipsUI;
    }
}

/** For developers: which components wait in pools and how many are in use, every second anew. */
export class LayerTestPool extends GameLayer.of('ui://GM/组件_缓存池') {
    static override readonly __cname = 'LayerTestPool';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        this.com.tm('btn_clear').setClick(() => {
            Pool.clearAllPool();
            this.updateView();
        }, this);
        this.toolSet.addTimer(1000, this.updateView, this);
        this.updateView();
    }

    private updateView(): void {
        const packages = [...FairyMgr.instance.uiPackageProxyMap.values()];
        // Joins the pools of all packages into one flat list of address and pool pairs, the shape
        // that renderListItem takes apart.
        const pools = packages.flatMap(({ poolMmap }) => [...poolMmap.pools]);
        // A sum of 0 counts as false, so pools with nothing waiting and nothing in use are left
        // out.
        this.com.tm('list').update(pools.filter(([, pool]) => pool.getCount() + pool.getUseCount()));
    }

    private renderListItem(_: number, row: Com<'ui://GM/组件_GM_行'>, [address, pool]: [string, Pool<Obj>]): void {
        row.tm('gm').text = address.slice('ui://'.length);
        row.tm('desc').text = `使用${pool.getUseCount()} 等待${pool.getCount()} 共创建${pool.createCount}`;
    }
}
