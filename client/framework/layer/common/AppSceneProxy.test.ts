/*
 * Loads and closes three scene proxies through the screen and scene managers, checking that one
 * scene is open at a time, where closing leads, and how a scene's view fits the stage. Loading
 * only asks for a screen, so the tests await `settle` before they look at views or count them.
 */
import { TestScreens } from '../testing/TestScreens';
import { afterEach, expect, test } from 'vitest';
import { FWEventCenter } from '#framework/event/FWEventCenter';
import { UIMgr } from '../UIMgr';
import { AppScene } from './AppScene';
import { AppSceneMgr } from './AppSceneMgr';
import { AppSceneProxy } from './AppSceneProxy';

let screens: TestScreens;
afterEach(() => screens.stop());

class Scene extends AppSceneProxy<void> {
    constructor(private readonly isMain = false) {
        super();
    }
    override getUrl(): string {
        return 'ui://测试/场景';
    }
    getUIClass() {
        return SceneMap;
    }
    override getIsMain(): boolean {
        return this.isMain;
    }
}
class SceneMap extends AppScene<void> {}

/**
 * Shared by the tests, as is the scene manager's history; `load` returns false on a proxy that is
 * still marked open.
 */
const login = new Scene(true);
const city = new Scene();
const world = new Scene();

async function start(width?: number): Promise<void> {
    screens = await TestScreens.start({ 'ui://测试/场景': {} }, width);
}

test('one scene is open at a time, and closing it leads back', async () => {
    await start();
    // The second `city` cuts the history back to login, city, so the last `world` makes it three
    // entries long, not five.
    for (const scene of [login, city, world, city, world]) expect(scene.load()).toBe(true);
    expect(world.load()).toBe(false);
    expect([login, city, world].map(({ isLoad }) => isLoad)).toEqual([false, false, true]);
    await screens.settle();
    expect(UIMgr.instance.getUILen()).toBe(1);

    // Closing world loads city, and closing city loads login. Login is a main scene and stands
    // first, so nothing comes before it.
    for (const expected of [city, login, undefined]) {
        AppSceneMgr.instance.current!.unload();
        await screens.settle();
        expect(AppSceneMgr.instance.current).toBe(expected);
    }
    expect(city.unload()).toBe(false);
    expect(UIMgr.instance.getUILen()).toBe(0);
    expect(screens.masks).toBe(0);
});

test('leaving the game opens no scene', async () => {
    await start();
    city.load();
    world.load();
    await screens.settle();
    UIMgr.instance.unLoadAll();
    // Scenes are resident, so the plain call leaves world open.
    expect(world.isLoad).toBe(true);
    UIMgr.instance.unLoadAll(true);
    await screens.settle();
    expect([city.isLoad, UIMgr.instance.getUILen()]).toEqual([false, 0]);
});

test('a scene fills a wide window, and follows its size', async () => {
    await start(2000);
    city.load();
    await screens.settle();
    const { com } = city.ui!;
    expect([com.localToGlobal(), com.width]).toEqual([{ x: 0, y: 0 }, 2000]);
    screens.stage.host.size = () => ({ width: 750, height: 1600, ratio: 1 });
    screens.stage.resize();
    FWEventCenter.instance.dispatchViewResizeEvent();
    expect([com.localToGlobal(), com.width, com.height]).toEqual([{ x: 0, y: 0 }, 750, 1600]);
});
