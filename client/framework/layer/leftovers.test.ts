/*
 * Opens and closes one screen many times and compares global counters, to show that closing gives
 * back all that opening took. The counters are read after the first round and again after 200
 * more, so what is filled once on first use doesn't count as left behind. Weak references to the
 * views then show whether the garbage collector can free them. A second test covers a panel that
 * is asked for during the closing.
 */
import { TestScreens } from './testing/TestScreens';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import type { Com } from '#platform/ui/Com';
import { movingCount } from '#platform/ui/moving';
import { Obj } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import { Timer } from '../base/Timer';
import { UpdateClass } from '../base/UpdateClass';
import { EventProxy } from '../event/EventProxy';
import { FairyMgr } from '../fgui/FairyMgr';
import { AppPanelProxy } from './common/AppPanelProxy';
import { AppTab } from './tab/AppTab';
import { AppTabProxy } from './tab/AppTabProxy';
import { UI } from './UI';
import { UIProxy } from './UIProxy';

class Shop extends UIProxy<number[]> {
    static override readonly __cname: string = 'Shop';
    override getUrl(): string {
        return 'ui://商店/组件_商店';
    }
    getUIClass() {
        return LayerShop;
    }
}

/** Uses all that a screen can leave behind, and cleans up nothing itself. */
class LayerShop extends UI<number[]> {
    override init(goods: number[]): void {
        this.com.tm('list').init(this, (_: number, row: Com) => row.setClick(this.unload, this));
        this.com.tm('list').update(goods);
        // From here on nothing is undone by hand, so the pooled icon, timers, tween, panel and tab
        // all have to end with the screen. The delay and the tween get 1,000,000 so that they are
        // still pending when it closes.
        this.com.tm('icon').addChild(FairyMgr.instance.createCom('ui://公用/图标', 'pool')!);
        this.toolSet.addTimer(10, () => {});
        this.toolSet.addDelay(1_000_000, () => {});
        tween(this.com, { alpha: 0.5 }, 1_000_000, { owner: this });
        this.enableFloat();
        this.proxy.addPanel(Detail);
        this.proxy.addTab(Goods);
        this.proxy.switchTab(Goods);
    }
}

class Detail extends AppPanelProxy<void> {
    override getUrl(): string {
        return 'ui://公用/图标';
    }
    getUIClass() {
        return PanelDetail;
    }
}
class PanelDetail extends UI<void> {}

class Goods extends AppTabProxy {
    override getUrl(): string {
        return 'ui://公用/图标';
    }
    getUIClass() {
        return TabGoods;
    }
}
class TabGoods extends AppTab {}

const COMPONENTS: Parameters<typeof TestScreens.start>[0] = {
    'ui://公用/图标': { w: 90, h: 90 },
    'ui://商店/组件_商店': {
        kids: [
            { t: 'list', n: 'list', x: 0, y: 0, w: 750, h: 500, dir: 'column', item: 'ui://公用/图标' },
            { t: 'use', n: 'icon', x: 0, y: 600, w: 90, h: 90, of: 'ui://公用/图标' },
        ],
    },
};

// The flag has to be set first: V8 puts `gc` only into contexts made after it, so the function is
// fetched from a new context and not from the current global.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

test('a screen that opens and closes 200 times leaves nothing behind that the first time did not', async () => {
    const screens = await TestScreens.start(COMPONENTS);
    const shop = new Shop();
    const views: WeakRef<object>[] = [];
    const openAndClose = async (times: number): Promise<void> => {
        for (let time = 0; time < times; time++) {
            shop.load([1, 2, 3]);
            await screens.settle();
            // The view is there only once the screen has settled. A strong reference in the array
            // would keep it alive and spoil the check below.
            views.push(new WeakRef(shop.ui!));
            shop.unload();
            await screens.settle();
        }
    };
    const count = (): object => ({
        objects: Obj.alive,
        moving: movingCount(),
        beats: UpdateClass.pool.getUseCount(),
        listeners: EventProxy.alive,
        timers: Timer.pool.getUseCount(),
        packages: [...FairyMgr.instance.uiPackageProxyMap.values()].map(({ packageUseNum }) => packageUseNum),
        masks: screens.masks,
    });

    await openAndClose(1);
    const first = count();
    await openAndClose(200);
    expect(count()).toEqual(first);
    // 201 views have been noted by now. `shop` is still in use, so a proxy that held on to its old
    // views would fail here.
    collectGarbage();
    // The engine itself may still hold the last one.
    expect(views.filter((view) => view.deref()).length).toBeLessThan(2);
    expect(screens.errors).toEqual([]);
});

test('a panel that is asked for while its screen closes never opens', async () => {
    const screens = await TestScreens.start(COMPONENTS);
    const shop = new Shop();
    shop.load([1]);
    await screens.settle();
    shop.unload();
    // Nothing is awaited after `unload`, so the closing is still under way. The second `load`
    // shows that the request isn't merely put off until the screen opens again.
    const panel = shop.addPanel(Detail);
    await screens.settle();
    shop.load([1]);
    await screens.settle();
    expect(panel.isLoad).toBe(false);
    screens.stop();
});
