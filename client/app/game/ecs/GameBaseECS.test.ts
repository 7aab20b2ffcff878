/*
 * Drives a small test map through its whole life on a test stage: entering, moving, zooming,
 * tapping, resizing and leaving. Time passes only as far as a test runs frames, and waits that a
 * test ends by itself hold the map at a chosen point of its entry. The event centre is shared by
 * all tests, so those that listen for taps remove their listener at the end.
 */
import { expect, test, vi } from 'vitest';
import { DIEventCenter } from '#app/controller/event/DIEventCenter';
import { ScriptObject } from '#framework/base/ScriptObject';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import { EventProxy } from '#framework/event/EventProxy';
import { throwAside } from '#framework/utils/throwAside';
import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import { Obj } from '#platform/ui/Obj';
import { TestStage } from '#platform/ui/testing/TestStage';
import { GameECSBaseScrollSystem } from './GameECSBaseScrollSystem';
import { HouseSystem, TestMap } from './testing/TestMap';

// Errors put aside are recorded here instead of thrown, which lets the test of a failing part look
// at them.
vi.mock(import('#framework/utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

// As when the game starts: what has ended hears of no event any more.
ScriptObject.scriptObjectDestroy = (object) => EventProxy.forget(object);

async function openScene(): Promise<TestStage> {
    // Tests count frames, however slow the machine is.
    frameBudget.slowness = 0;
    const ui = await TestStage.open(new Com().setSize(750, 1334));
    // Ties the beat of the framework to the frames of the stage, so `ui.run` moves both.
    ui.stage.onFrame((ms) => UpdateBeat.tick(ms));
    return ui;
}

/** A wait that ends when told. */
function makeWait(): { wait: () => Promise<void>; end: () => void } {
    // The promise runs its function at once, so `end` already holds the resolver when it is
    // returned.
    let end = (): void => {};
    const ended = new Promise<void>((resolve) => (end = resolve));
    return { wait: () => ended, end };
}

/** Lets everything go on that waits for nothing but its turn. */
const settle = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));

test('a map is entered, moved and tapped', async () => {
    const ui = await openScene();
    const map = new TestMap();
    expect(await map.init(ui.com)).toBe(true);
    expect(map.isDelayStateChange).toBe(true);
    // Entering counts as a change of the map; only after a while without movement does it count as
    // at rest.
    ui.run(300);
    expect(map.isDelayStateChange).toBe(false);

    const tapped: number[] = [];
    DIEventCenter.instance.setSelectEntityIdEvent(ui, (id) => tapped.push(id));
    map.cameraAtMapPos(2100, 900);
    expect(map.isDelayStateChange).toBe(true);
    ui.run(1000);
    // The stage is 750 by 1334, so a place that the camera looks at lies at its middle, 375 and
    // 667.
    expect([map.getStageXYByMapXY(2100, 900), map.isDelayStateChange]).toEqual([{ x: 375, y: 667 }, false]);
    ui.tap({ x: 400, y: 700 });
    // This tap lands beside the house and reports nothing, which is why the list holds a single 3.
    ui.tap({ x: 300, y: 700 });
    expect(tapped).toEqual([3]);

    ui.stage.touches.wheel(375, 667, -200);
    ui.run(500);
    const { com } = map.houses!.signOf(3);
    expect(map.mapCom!.scaleX).toBeGreaterThan(1.1);
    // The sign scales against the zoom: at a zoom of 1.25 it would have 0.8, and the product stays
    // 1.
    expect(com!.scaleX * map.rootCom!.scaleX).toBeCloseTo(1);

    const place = map.camera!;
    // Zooming about a point far from the middle also shifts the camera, so giving back the kept
    // place has to restore more than the scale.
    ui.stage.touches.wheel(100, 100, 500);
    ui.run(500);
    expect(Math.round(map.camera!.x)).not.toBe(Math.round(place.x));
    map.camera = place;
    ui.run(500);
    expect(Object.values(map.camera!).map(Math.round)).toEqual(Object.values(place).map(Math.round));

    map.unload();
    DIEventCenter.instance.eventProxy.removeCallerListener(ui);
});

test('a map takes no tap before it runs', async () => {
    const ui = await openScene();
    const map = new TestMap();
    const start = makeWait();
    // Holds the entry open at the start of the scroll system, when the houses already stand but
    // the map does not run yet.
    vi.spyOn(GameECSBaseScrollSystem.prototype, 'start').mockImplementationOnce(start.wait);
    const tapped: number[] = [];
    DIEventCenter.instance.setSelectEntityIdEvent(ui, (id) => tapped.push(id));
    const entered = map.init(ui.com);
    await settle();
    const house = map.houses!.signOf(2).com!.localToGlobal(50, 50);
    ui.tap(house);
    expect(tapped).toEqual([]);
    start.end();
    await entered;
    ui.tap(house);
    expect(tapped).toEqual([2]);
    map.unload();
    DIEventCenter.instance.eventProxy.removeCallerListener(ui);
});

test('on a phone held sideways the map grows, and so does what keeps its size on it', async () => {
    const ui = await openScene();
    const map = new TestMap();
    await map.init(ui.com);
    map.cameraAtMapPos(2100, 900);
    ui.run(400);
    const place = map.camera;

    ui.stage.host.size = () => ({ width: 844, height: 390, ratio: 1 });
    ui.stage.resize();
    // The scene's root does not follow the stage by itself in this test, so it gets the new size
    // by hand.
    ui.com.setSize(ui.stage.width, ui.stage.height);
    ui.run(100);
    // The distance on the stage between two points one unit apart is the scale that is really
    // seen, with that of all parents in it.
    const sizes = [map.rootCom!, map.houses!.signOf(3).com!].map(
        (one) => one.localToGlobal(1, 0).x - one.localToGlobal(0, 0).x,
    );
    for (const size of sizes) expect(size).toBeCloseTo(1.64, 1);
    expect(Object.values(map.camera!).map(Math.round)).toEqual(Object.values(place!).map(Math.round));
    map.unload();
});

test('who leaves in the middle of entering leaves nothing behind, and can come back', async () => {
    const ui = await openScene();
    // The number of living objects before the map exists; each time the map is left it must be
    // back at this.
    const objects = Obj.alive;
    const map = new TestMap();
    const slow = makeWait();
    map.fetch = slow.wait;
    const first = map.init(ui.com);
    await settle();
    map.unload();
    expect(await first).toBe(false);
    expect([Obj.alive, map.ecs.systemMgr.get(HouseSystem), map.mapCom]).toEqual([objects, undefined, undefined]);

    map.fetch = async () => {};
    expect(await map.init(ui.com)).toBe(true);
    const { houses } = map;
    const objectsNow = Obj.alive;
    // What the first stay still waited for arrives.
    slow.end();
    await settle();
    expect([map.houses, Obj.alive]).toEqual([houses, objectsNow]);
    expect(houses!.isRuning()).toBe(true);

    map.unload();
    expect([Obj.alive, ui.com.hasOn('touchBegin')]).toEqual([objects, false]);
});

test('a part of the map that fails is missing, and nothing else', async () => {
    const ui = await openScene();
    const fault = new Error('no houses');
    const map = new TestMap(4, () => Promise.reject(fault));
    expect(await map.init(ui.com)).toBe(true);
    // The error is reported once, and the entry still succeeds without the houses.
    expect(throwAside).toHaveBeenCalledExactlyOnceWith(fault);
    expect(map.houses).toBeUndefined();
    map.cameraAtMapPos(2100, 900);
    ui.run(400);
    expect(map.getStageXYByMapXY(2100, 900)).toEqual({ x: 375, y: 667 });
    map.unload();
});

test('a second tap on the same thing can be told from the first', () => {
    const scroll = new (class extends GameECSBaseScrollSystem {})(new TestMap());
    // Only the same id twice in a row counts as a second tap. A null between forgets the 7 before
    // it, two nulls are no repeat, and 0 is an id like others.
    const taps = [5, 5, 7, null, null, 7, 0, 0].map((id) => scroll.updateSelectEntityId(id));
    expect(taps).toEqual([false, true, false, false, false, false, false, true]);
    expect([scroll.getStageXByMapX(100), scroll.isMoveing()]).toEqual([0, false]);
});
