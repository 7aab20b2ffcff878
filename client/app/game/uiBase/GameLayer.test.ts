/*
 * Checks what `GameLayer` and `GamePanel` do by themselves when a layout has parts with certain
 * names. The layouts are built from plain boxes, and a full screen, `BagMain`, and a floating
 * panel, `Rule`, are opened on them. Fingers are simulated at stage coordinates, so the positions
 * in the layouts and the numbers in the taps belong together. After each input the screens must
 * settle before anything is checked.
 */
import { TestScreens } from '#framework/layer/testing/TestScreens';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { EngineMain } from '#engine/EngineMain';
import { FWEventCenter } from '#framework/event/FWEventCenter';
import { UIMgr } from '#framework/layer/UIMgr';
import type { PackedKid } from '#platform/ui/packed';
import { GameLayer } from './GameLayer';
import { GameLayerProxy } from './GameLayerProxy';
import { GamePanel } from './GamePanel';
import { GamePanelProxy } from './GamePanelProxy';

let screens: TestScreens;

const box = (n: string, x: number, y: number, w: number, h: number): PackedKid => ({ t: 'shape', n, x, y, w, h });

beforeEach(async () => {
    screens = await TestScreens.start({
        'ui://公用/组件_全屏框': {
            h: 96,
            kids: [box('组件_通用_全屏界面标识', 0, 0, 0, 0), box('btn_close', 0, 0, 60, 60)],
        },
        'ui://背包/组件_背包': {
            kids: [
                { t: 'use', n: 'com_pub_layer', x: 0, y: 0, w: 750, h: 96, of: 'ui://公用/组件_全屏框' },
                box('按钮_说明', 650, 200, 60, 60),
                box('组件_通用_全面屏适配', 0, 0, 750, 0),
            ],
        },
        'ui://背包/组件_规则': {
            w: 400,
            h: 300,
            opaque: true,
            kids: [box('组件_通用_浮动界面标识', 0, 0, 0, 0), box('btn_close', 340, 0, 60, 60)],
        },
    });
    // `Rule` is declared further down; this works because the hook runs only after the whole
    // module has been evaluated.
    GameLayer.ruleProxy = Rule;
});
// An error that the screens have caught fails the test here. The phone flag is static and would
// otherwise carry over into the next test.
afterEach(() => {
    expect(screens.errors).toEqual([]);
    screens.stop();
    EngineMain.isFullPhone = false;
});

class BagMain extends GameLayerProxy<{ hidesClose: boolean }> {
    static override readonly __cname = 'BagMain';
    override getUrl(): string {
        return 'ui://背包/组件_背包';
    }
    getUIClass() {
        return LayerBagMain;
    }
}
class LayerBagMain extends GameLayer<{ hidesClose: boolean }> {
    /**
     * Reaches the rule panel as its `key` when the button `按钮_说明` is tapped.
     */
    protected override readonly _ruleKey = 'duplicate';
    override init({ hidesClose }: { hidesClose: boolean }): void {
        this.com.tm('com_pub_layer.btn_close').visible = !hidesClose;
    }
}

type RuleKey = 'duplicate';
class Rule extends GamePanelProxy<{ key: RuleKey }> {
    static override readonly __cname = 'Rule';
    override getUrl(): string {
        return 'ui://背包/组件_规则';
    }
    getUIClass() {
        return PanelRule;
    }
}
class PanelRule extends GamePanel<{ key: RuleKey }> {
    closings = 0;
    override onClose(): void {
        this.closings++;
        super.onClose();
    }
}

async function open(hidesClose = false): Promise<BagMain> {
    const bag = new BagMain();
    bag.load({ hidesClose });
    await screens.settle();
    return bag;
}

/**
 * Several taps follow each other without settling in between, so the later ones meet a screen that
 * is still closing.
 */
async function tap(x: number, y: number, times = 1): Promise<void> {
    for (let time = 0; time < times; time++) {
        screens.stage.touches.begin(1, x, y);
        screens.stage.touches.end(1, x, y);
    }
    await screens.settle();
}

test('the standard parts of a screen work without code of its own', async () => {
    const bag = await open();
    expect(bag.ui!.getIsFull()).toBe(true);

    // Hits `按钮_说明`, which spans 650 to 710 across and 200 to 260 down.
    await tap(680, 230);
    const rule = UIMgr.instance.getProxyByClass(Rule)!;
    expect([rule.initParams, rule.parent, rule.ui!.getIsFull()]).toEqual([{ key: 'duplicate' }, bag, false]);
    // A tap on the panel itself leaves it open; one beside it closes it.
    await tap(375, 667);
    expect(rule.isLoad).toBe(true);
    await tap(10, 1300);
    expect(rule.isLoad).toBe(false);

    await tap(680, 230);
    // The rule panel has the bag as its parent and must go with it, so none is left.
    bag.unload();
    await screens.settle();
    expect(UIMgr.instance.getUILen()).toBe(0);

    await open();
    await tap(30, 30);
    expect(UIMgr.instance.getUILen()).toBe(0);
});

test('a screen that is closing takes no second tap', async () => {
    await open();
    await tap(680, 230);
    const { ui } = UIMgr.instance.getProxyByClass(Rule)!;
    // The panel is 400 wide and centred at 375, so it starts at 175. Its close button starts 340
    // further on and spans 515 to 575, which 550 hits. One closing is counted, and the bag remains
    // as the one open screen.
    await tap(550, 550, 2);
    expect([ui!.closings, UIMgr.instance.getUILen()]).toEqual([1, 1]);
});

test('a close button that the screen hides at first stays without effect', async () => {
    const bag = await open(true);
    // Showing the button after `init` has hidden it doesn't bring it to life.
    bag.ui!.com.tm('com_pub_layer.btn_close').visible = true;
    await tap(30, 30);
    expect(bag.isLoad).toBe(true);
});

test('a phone with a notch gets its room, at the latest when it is turned upright', async () => {
    const { com } = (await open()).ui!;
    const spacer = com.tm('组件_通用_全面屏适配');
    expect(spacer.height).toBe(0);
    EngineMain.isFullPhone = true;
    EngineMain.liuhaiHeight = 60;
    // The spacer takes its height from the notch only when this event comes; changing the fields
    // alone isn't enough.
    FWEventCenter.instance.dispatchViewResizeEvent();
    expect(spacer.height).toBe(60);
    EngineMain.isFullPhone = false;
    FWEventCenter.instance.dispatchViewResizeEvent();
    expect(spacer.height).toBe(0);
});
