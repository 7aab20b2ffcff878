import { beforeEach, expect, test, vi } from 'vitest';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import { storage } from '#platform/storage/Storage';
import { Frame } from '#platform/ui/Frame';
import { AppMain } from './AppMain';

/** What happened, in its order. */
const notes: string[] = [];
let broken = new Set<string>();

// Vitest lifts this call above the imports, so the factory may run before `notes` and `broken`
// exist. Only the inner functions touch them, and those run later.
vi.mock('./bundles', () => {
    const load = (name: string, install: () => void) => async () => {
        notes.push(name);
        // `delete` is true only while the name is in the set, so a broken bundle fails once and
        // comes at the next try. The name is noted first, which is why a failed try shows too.
        if (broken.delete(name)) throw new Error('no connection');
        install();
    };
    return {
        bundles: {
            engine: load('engine', () => {}),
            framework: load('framework', () => {
                // `AppMain` takes this function over and clears the global, so a tick in the notes
                // comes through its own `update`.
                globalThis.frameworkUpdate = (ms) => notes.push(`tick ${ms}`);
            }),
            app: load('app', () => {
                globalThis.initAppCallback = () => notes.push('start');
            }),
        },
    };
});

beforeEach(() => {
    notes.length = 0;
    for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

test('the program comes up step by step, past a lost picture and a lost connection', async () => {
    storage.write('last_login_bg', 'res/uiIcon/旧.png');
    broken = new Set(['framework']);
    const pictures: string[] = [];
    const load = async (path: string): Promise<Frame | undefined> => {
        pictures.push(path);
        return path === 'res/uiIcon/登录_背景' ? new Frame({ rect: [0, 0, 900, 1700] }) : undefined;
    };
    const stage = await Stage.start({ ...headlessHost(), load });
    const main = new AppMain(stage);
    main.onLoad();
    main.start();
    // 200 frames of 16 ms are 3.2 seconds of stage time, enough to cover the 2 seconds before
    // `persist` asks again.
    for (let frame = 0; frame < 200 && !notes.includes('start'); frame++) {
        stage.step(16);
        // Loads end in promises, which settle only when the event loop gets a turn between frames.
        await new Promise(setImmediate);
    }

    // The stored path loses its ".png" and is tried twice before the usual picture is asked for.
    expect(pictures).toEqual(['res/uiIcon/旧', 'res/uiIcon/旧', 'res/uiIcon/登录_背景']);
    const picture = stage.root.getChild('FirstLoadingSprite')!;
    // The width decides the scale here: 900 becomes 750, a factor of 5/6, so the height of 1700
    // becomes about 1417.
    expect([picture.x, picture.width].map(Math.round)).toEqual([0, 750]);
    expect(notes.filter((note) => !note.startsWith('tick'))).toEqual([
        'engine',
        'framework',
        'framework',
        'app',
        'start',
    ]);
    // The frame that finds the framework already drives it.
    expect(notes[3]).toBe('app');
    expect(notes[4]).toBe('tick 16');

    globalThis.removeFirstLoading!();
    expect(stage.root.getChild('FirstLoadingSprite')).toBeUndefined();
    expect(globalThis.removeFirstLoading).toBeUndefined();
});

test('what waits for its time can be called off', async () => {
    const stage = await Stage.start(headlessHost());
    // Neither `onLoad` nor `start` is needed, because the timers hang on the stage alone.
    const main = new AppMain(stage);
    const called = vi.fn<(name: string) => void>();
    main.scheduleOnce(() => called('first'), 0.5);
    // The handle is the function that `scheduleOnce` returns, not the one passed in.
    main.unschedule(main.scheduleOnce(() => called('never'), 0.5));
    stage.step(500);
    main.scheduleOnce(() => called('never'), 0.5);
    main.unscheduleAllCallbacks();
    stage.step(500);
    expect(called.mock.calls).toEqual([['first']]);
});
