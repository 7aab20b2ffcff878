/*
 * Drives a `NodeMoveScale` with simulated touches, wheel steps and calls, and checks where points
 * of the map end up on the stage. A `Table` puts two layers on a test stage, feeds touches through
 * the stage and keeps what the watcher hears in `heard`. Time passes only in `run`, so a test
 * decides which touches fall between two frames. Most checks note the map point under a finger
 * with `pointAt`, move something, and look for the same point at its new place.
 */
import { expect, test } from 'vitest';
import { Com } from '#platform/ui/Com';
import { TestStage } from '#platform/ui/testing/TestStage';
import { NodeMoveScale } from './NodeMoveScale';

/**
 * Larger than the stage at scale 1: with 750 by 1334 the map starts at x = 375 - 2500 = -2125 and
 * y = 667 - 2000 = -1333, so it can move to every side.
 */
const [WIDTH, HEIGHT] = [5000, 4000];

/** A map of two layers under fingers; frames run only when told. */
class Table {
    readonly layers: [Com, Com] = [new Com(), new Com()];
    readonly heard: string[] = [];
    readonly map: NodeMoveScale;

    private constructor(readonly ui: TestStage) {
        // The layers need their size before the mover is made, since its constructor centres the
        // map by the size of the first one.
        for (const layer of this.layers) ui.com.addChild(layer).setSize(WIDTH, HEIGHT);
        this.map = new NodeMoveScale(ui.com, this.layers, {
            onTouchStart: () => this.heard.push('touch'),
            onTap: (x, y) => this.heard.push(`tap ${x} ${y}`),
            onViewChange: () => {},
        });
    }

    static async open(): Promise<Table> {
        return new Table(await TestStage.open(new Com().setSize(750, 1334)));
    }

    down(id: number, x: number, y: number): void {
        this.ui.stage.touches.begin(id, x, y);
    }
    /** In steps, with a frame after each. */
    move(id: number, from: [number, number], to: [number, number], steps = 5): void {
        for (let i = 1; i <= steps; i++) {
            this.ui.stage.touches.move(
                id,
                from[0] + ((to[0] - from[0]) * i) / steps,
                from[1] + ((to[1] - from[1]) * i) / steps,
            );
            this.run(16);
        }
    }
    up(id: number, x: number, y: number): void {
        this.ui.stage.touches.end(id, x, y);
    }
    tap(x: number, y: number): void {
        this.down(1, x, y);
        this.up(1, x, y);
    }
    /** Lets go of the map while it moves upwards, fast. */
    fling(): void {
        // Five steps of 60 pixels, each with a 16 ms frame, and no frame after letting go: the
        // glide has been set up but has not moved the map yet.
        this.down(1, 300, 900);
        this.move(1, [300, 900], [300, 600]);
        this.up(1, 300, 600);
    }

    run(ms: number): void {
        // Cuts the time into frames of at most 16 ms, so 100 becomes six full ones and one of 4.
        // The size of the stage is checked before the map moves on, in the order the scroll system
        // keeps.
        for (let left = ms; left > 0; left -= 16) {
            this.map.checkMapPositon();
            this.map.playInertia(Math.min(16, left));
        }
    }

    /** The point of the map that lies at a point of the stage. */
    pointAt(x: number, y: number): [number, number] {
        const point = this.layers[1].globalToLocal(x, y);
        // Rounded to tenths, so that rounding errors from scaling don't break exact comparisons.
        return [Math.round(point.x * 10) / 10, Math.round(point.y * 10) / 10];
    }
}

test('a short touch taps, a longer one moves the map along with the finger', async () => {
    const table = await Table.open();
    const held = table.pointAt(400, 700);
    table.down(1, 400, 700);
    // The finger ends 10 pixels from its start (6 across, 8 down), within the 20 that a tap
    // allows, so the map must not move.
    table.move(1, [400, 700], [406, 708]);
    table.up(1, 406, 708);
    expect(table.heard).toEqual(['touch', 'tap 406 708']);
    expect(table.pointAt(400, 700)).toEqual(held);

    table.down(1, 400, 700);
    // A single step of 40 pixels: the first 20 are used up by the tap limit, so the map follows by
    // 20 and the held point lies at 720 instead of 740. That lag of 20 stays for the rest of the
    // drag.
    table.move(1, [400, 700], [400, 740], 1);
    // It sets off where the touch has ceased to be a tap.
    expect(table.pointAt(400, 720)).toEqual(held);
    table.move(1, [400, 740], [140, 560]);
    expect(table.pointAt(140, 540)).toEqual(held);
    expect(table.map.isMove).toBe(true);
    table.up(1, 140, 560);
    expect(table.heard).toHaveLength(3);
});

test('what lies between two fingers stays between them, whichever goes first', async () => {
    const table = await Table.open();
    const held = table.pointAt(375, 600);
    table.down(1, 325, 600);
    table.down(2, 425, 600);
    table.move(1, [325, 600], [305, 580]);
    table.move(2, [425, 600], [425, 580]);
    // The fingers were 100 pixels apart and are now 120, so their spread grows from 50 to 60 and
    // the scale to 60 / 50 = 1.2. Their middle went from (375, 600) to (365, 580).
    expect(table.map.getRealScale()).toBeCloseTo(1.2);
    expect(table.pointAt(365, 580)).toEqual(held);
    table.up(2, 425, 580);
    // Noted anew, because the remaining finger takes hold of the map where it is now; the zoom
    // must not jump when the spread of two fingers is gone.
    const alone = table.pointAt(305, 580);
    table.move(1, [305, 580], [405, 400]);
    expect(table.pointAt(405, 400)).toEqual(alone);
    table.up(1, 405, 400);
    expect(table.heard).toEqual(['touch', 'touch']);
});

test('a flick that was over before the next frame moves the map on', async () => {
    const table = await Table.open();
    table.down(1, 300, 900);
    // No frame runs between these moves, so nothing has measured the speed when the finger goes;
    // `fling` has to count the way itself.
    for (const y of [880, 800, 700, 600]) table.ui.stage.touches.move(1, 300, y);
    table.up(1, 300, 600);
    const before = table.map.getRealY();
    table.run(300);
    expect(table.map.getRealY()).toBeLessThan(before - 100);
});

test('a map let go of glides on as fast as the finger was, ever slower, and comes to rest', async () => {
    const table = await Table.open();
    table.fling();
    // 70 frames of 16 ms make 1120 ms, more than the 900 a fling may last, so the last way has to
    // be zero.
    const ways = Array.from({ length: 70 }, () => {
        const before = table.map.getRealY();
        table.run(16);
        return before - table.map.getRealY();
    });
    // The finger went 60 pixels a frame.
    expect(ways[0]).toBeGreaterThan(50);
    expect(ways[0]).toBeLessThan(60);
    for (let i = 1; i < ways.length; i++) expect(ways[i]).toBeLessThanOrEqual(ways[i - 1]!);
    expect([ways.at(-1), table.map.isMove]).toEqual([0, false]);
});

test('a finger that rests before it lets go leaves the map where it is', async () => {
    const table = await Table.open();
    table.down(1, 300, 900);
    table.move(1, [300, 900], [300, 600]);
    // Within 100 ms the remembered way halves more than eight times, to well under a pixel, which
    // leaves the finger slower than the least speed for a fling.
    table.run(100);
    table.up(1, 300, 600);
    expect(table.map.isMove).toBe(false);
});

test('a tap stops the gliding map and is no tap; the next one is', async () => {
    const table = await Table.open();
    table.fling();
    table.run(100);
    const y = table.map.getRealY();
    table.tap(300, 600);
    table.run(100);
    expect([table.map.getRealY(), table.map.isMove]).toEqual([y, false]);
    // One entry for the fling and one for the touch that stopped it. The map claimed that second
    // finger as it came down, so no tap follows.
    expect(table.heard).toEqual(['touch', 'touch']);
    table.tap(300, 600);
    expect(table.heard.at(-1)).toBe('tap 300 600');
});

test('what stands on the map may keep touches from it', async () => {
    const table = await Table.open();
    const marker = table.layers[1].addChild(new Com()).setSize(WIDTH, HEIGHT);
    let clicks = 0;
    marker.setClick(() => clicks++);
    table.tap(300, 600);
    expect([clicks, table.heard]).toEqual([1, ['touch']]);
    // The map still hears when such a finger goes.
    marker.setOn('touchEnd', (touch) => touch.stop());
    table.tap(300, 600);
    const held = table.pointAt(300, 800);
    table.down(1, 300, 800);
    table.move(1, [300, 800], [300, 700]);
    expect([table.pointAt(300, 720), table.map.getRealScale()]).toEqual([held, 1]);
    table.up(1, 300, 700);
    table.run(1000);
    // Now the map never hears of the finger's start, so it ignores the moves and the end that
    // follow.
    marker.setOn('touchBegin', (touch) => touch.stop());
    const y = table.map.getRealY();
    table.fling();
    expect([table.map.getRealY(), table.map.isMove]).toEqual([y, false]);
});

test('a button on the map has its taps, also those of two fingers and of one that stops the map; drags move the map', async () => {
    const table = await Table.open();
    const button = table.layers[1].addChild(new Com()).setSize(WIDTH, HEIGHT);
    let clicks = 0;
    button.setClick(() => clicks++);
    table.fling();
    table.run(50);
    // The finger came down on the button but went further than a tap may, so the map took it over
    // and the button got no click.
    expect([clicks, table.map.isMove]).toEqual([0, true]);
    table.down(1, 300, 600);
    table.down(2, 400, 600);
    table.up(1, 300, 600);
    table.up(2, 400, 600);
    expect([clicks, table.map.isMove]).toEqual([2, false]);
});

test('the wheel zooms towards the pointer, and its steps add up', async () => {
    const table = await Table.open();
    const held = table.pointAt(200, 300);
    // Each step starts from where the one before is heading, not from where the map is now: three
    // times -100 gives 0.999 ** -300, about 1.35, still below the limit of 1.5.
    for (let i = 0; i < 3; i++) table.ui.stage.touches.wheel(200, 300, -100);
    // Halfway through the 200 ms of the glide: position and scale advance by the same share, so
    // the point under the pointer holds still on the way, too.
    table.run(100);
    expect(table.pointAt(200, 300)).toEqual(held);
    table.run(200);
    expect(table.pointAt(200, 300)).toEqual(held);
    expect(table.map.getRealScale()).toBeCloseTo(0.999 ** -300);
});

test('code shows a point: gliding where it is near, at once where it is far; the player gets his view back', async () => {
    const table = await Table.open();
    table.map.cameraAtMapPos(2600, 2100);
    // Still the old middle: the new point lies 100 pixels off in both directions, within sight, so
    // the map glides and no frame has run yet.
    expect(table.pointAt(375, 667)).toEqual([2500, 2000]);
    // Zooms from the end of the glide under way, so both the new place and the new scale are
    // reached.
    table.map.setNodeScale(1.2, true);
    table.run(320);
    expect(table.pointAt(375, 667)).toEqual([2600, 2100]);
    expect(table.map.getRealScale()).toBeCloseTo(1.2);
    table.map.cameraAtMapPos(700, 700);
    expect(table.pointAt(375, 667)).toEqual([700, 700]);
    table.map.reset2lastAdjustPos();
    table.run(320);
    // The view from before the first call is kept through all later ones, so the way back skips
    // the stops in between.
    expect([table.pointAt(375, 667), table.map.getRealScale()]).toEqual([[2500, 2000], 1]);
});

test('nothing beyond the edges shows, whatever fingers, wheel, code and windows do', async () => {
    const table = await Table.open();
    let seed = 7;
    // Numbers from a fixed seed, so a failing sequence of deeds comes again with the next run. The
    // products stay below 2 ** 53 and are therefore exact.
    const random = (max: number): number => (seed = (seed * 48271) % 2147483647) % max;
    const { ui, map } = table;
    const deeds = [
        () => table.down(random(3), random(750), random(1334)),
        () => ui.stage.touches.move(random(3), random(900), random(1500)),
        () => ui.stage.touches.move(random(3), random(900), random(1500)),
        () => table.up(random(3), random(750), random(1334)),
        () => ui.stage.touches.wheel(random(750), random(1334), random(2000) - 1000),
        () => map.cameraAtMapPos(random(WIDTH), random(HEIGHT)),
        () => map.setNodeScale(random(300) / 100, random(2) > 0),
        () => map.reset2lastAdjustPos(),
        () => ui.com.setSize(750 + random(1600), 1334 + random(300)),
    ];
    for (let i = 0; i < 5000; i++) {
        deeds[random(deeds.length)]!();
        // At least one frame, because a new size of the stage takes effect only there.
        table.run(1 + random(40));
        const { x, y, scaleX } = table.layers[1];
        const { width, height } = ui.com;
        // The free space at the left, top, right and bottom; a positive one would show the stage
        // beyond the map.
        const gaps = [x, y, width - x - WIDTH * scaleX, height - y - HEIGHT * scaleX];
        expect(Math.max(...gaps)).toBeLessThan(1e-9);
        // Holds at every size used here: the widest stage, 2349, needs a scale of only 0.47 to be
        // filled.
        expect(scaleX).toBeLessThanOrEqual(1.5);
    }
});

test('another size of the window leaves the same point in the middle, and what comes up is moved clear of the edges', async () => {
    const table = await Table.open();
    const inMiddle = (): number[] => {
        const { width, height } = table.ui.com;
        const at = table.layers[0].globalToLocal(width / 2, height / 2);
        return [Math.round(at.x), Math.round(at.y)];
    };
    table.map.cameraAtMapPos(1500, 1200);
    table.run(500);
    table.ui.com.setSize(1400, 800);
    table.run(16);
    expect(inMiddle()).toEqual([1500, 1200]);

    const [reach, edges] = [
        { left: 100, right: 100, top: 100, bottom: 200 },
        { left: 0, right: 50, top: 0, bottom: 0 },
    ];
    const placeOf = (x: number, y: number): number[] => {
        const at = table.layers[0].localToGlobal(x, y);
        return [Math.round(at.x), Math.round(at.y)];
    };
    table.map.makeRoom(1500, 1200, reach, edges);
    table.run(500);
    // The point lies in the middle, already clear of all edges, so the map doesn't move.
    expect(placeOf(1500, 1200)).toEqual([700, 400]);
    table.map.makeRoom(2180, 1590, reach, edges);
    table.run(500);
    // The point lay at (1380, 790). Across it may reach 1400 - 50 - 100 = 1250, and down 800 - 200
    // = 600, so the map moves just that far.
    expect(placeOf(2180, 1590)).toEqual([1250, 600]);
});
