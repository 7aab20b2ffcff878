/*
 * Takes worlds of systems through loading, running and ending, with failures and early ends in
 * between, and finally checks how entities are kept. The systems write each step to `told`, and
 * `news` empties it, so an expectation covers only what happened since the last look. Promises
 * that a test resolves itself decide when a fetch or a start is done.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { throwAside } from '../utils/throwAside';
import { ECSComponent } from './ECSComponent';
import { ECSEntity } from './ECSEntity';
import { ECSImpl } from './ECSImpl';
import { ECSSystem } from './ECSSystem';

// Vitest moves this above the imports, so the modules under test get the mock as well and failures
// can be counted.
vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

let told: string[];

beforeEach(() => {
    told = [];
    // The mock lives as long as the file: without this, a test that expects one call would also
    // count those of earlier tests.
    vi.mocked(throwAside).mockClear();
});

/** Tells of every step; the one named `fails` throws. */
abstract class Teller extends ECSSystem {
    constructor(
        private readonly fetched: Promise<void> = Promise.resolve(),
        private readonly fails = '',
    ) {
        super();
    }
    private tell(step: string): void {
        // Noted before it throws, so a failing step is in the list too. The default empty `fails`
        // matches no step.
        told.push(`${this.className} ${step}`);
        if (step === this.fails) throw new Error(step);
    }
    /**
     * Being async, it turns a failing step into a rejected promise, while `load` and the others
     * throw directly.
     */
    override async loadAsync(): Promise<void> {
        this.tell('fetches');
        await this.fetched;
    }
    override load(): void {
        this.tell('loads');
    }
    override start(): void {
        this.tell('starts');
    }
    override beforeUpdate(ms: number): void {
        this.tell(`prepares ${ms}`);
    }
    override update(ms: number): void {
        this.tell(`updates ${ms}`);
    }
    override stop(): void {
        this.tell('stops');
    }
    override unload(): void {
        this.tell('unloads');
    }
    override destroy(): void {
        super.destroy();
        this.tell('ends');
    }
}
class Ground extends Teller {
    static override readonly __cname = 'Ground';
}
class Houses extends Teller {
    static override readonly __cname = 'Houses';
}

/** What has been told since the last call. */
const news = (): string[] => told.splice(0);

test('systems fetch side by side, load in their order, run, and end the other way round', async () => {
    const ecs = ECSImpl.createECS();
    let fetch = (): void => {};
    // The executor runs at once, so `fetch` is already the resolver when the constructor gets its
    // promise.
    const ground = new Ground(new Promise((resolve) => (fetch = resolve)));
    const { systemMgr } = ecs;
    systemMgr.add(ground).add(new Houses());
    await Promise.resolve();
    ecs.update(16);
    // Houses has nothing to wait for in its own fetch, yet it doesn't load before Ground, which
    // was added first. The update in between reaches neither.
    expect(news()).toEqual(['Ground fetches', 'Houses fetches']);
    expect(systemMgr.isLoadedAndRunningAll()).toBe(false);

    fetch();
    await systemMgr.loading;
    // Ground has started before Houses loads, so a system can count on those added before it.
    expect(news()).toEqual(['Ground loads', 'Ground starts', 'Houses loads', 'Houses starts']);
    expect(systemMgr.isLoadedAndRunningAll()).toBe(true);
    expect([systemMgr.get(Ground), systemMgr.getByName('Ground')]).toEqual([ground, ground]);

    ecs.update(16);
    expect(news()).toEqual(['Ground prepares 16', 'Houses prepares 16', 'Ground updates 16', 'Houses updates 16']);

    ecs.clear();
    expect(news()).toEqual(
        ['Houses', 'Ground'].flatMap((name) => ['stops', 'unloads', 'ends'].map((step) => `${name} ${step}`)),
    );
    expect([systemMgr.get(Ground), systemMgr.getByName('Houses')]).toEqual([undefined, undefined]);
});

test('a world that ends while its systems are on their way is free for others at once', async () => {
    const ecs = ECSImpl.createECS();
    let fetch = (): void => {};
    ecs.systemMgr.add(new Ground(new Promise((resolve) => (fetch = resolve))));
    ecs.clear();
    ecs.systemMgr.add(new Houses());
    // Ground's fetch is still open here. If Houses had to wait for a system of the ended world,
    // this would never resolve.
    await ecs.systemMgr.loading;
    news();
    fetch();
    // An immediate runs after the pending promise callbacks, so whatever the late fetch sets off
    // has happened by then.
    await new Promise(setImmediate);
    expect(news()).toEqual([]);
    expect(ecs.systemMgr.isLoadedAndRunningAll()).toBe(true);
});

test('a system may start in pieces: it runs when all are there, unless it has ended meanwhile', async () => {
    const ecs = ECSImpl.createECS();
    // Adds a Ground whose start stays open and hands back the function that finishes it. The
    // replaced `start` tells nothing, so no "starts" appears in this test.
    const begin = async (): Promise<() => void> => {
        const ground = new Ground();
        let end = (): void => {};
        const pieces = new Promise<void>((resolve) => (end = resolve));
        ground.start = () => pieces;
        ecs.systemMgr.add(ground);
        await new Promise(setImmediate);
        return end;
    };
    const last = await begin();
    ecs.clear();
    const next = await begin();
    news();
    // This finishes the start of the Ground that has ended. The update must reach neither that one
    // nor its successor, which is still starting.
    last();
    await new Promise(setImmediate);
    ecs.update(16);
    expect(news()).toEqual([]);
    next();
    await ecs.systemMgr.loading;
    ecs.update(16);
    expect(news()).toEqual(['Ground prepares 16', 'Ground updates 16']);
});

test('a world that ends in turns, and then at once, ends each system once and none of the next stay', async () => {
    const ecs = ECSImpl.createECS();
    const houses = new Houses();
    houses.thinOut = function* () {
        told.push('a few are gone');
        yield;
        told.push('more are gone');
    };
    ecs.systemMgr.add(new Ground()).add(houses);
    await ecs.systemMgr.loading;
    news();
    const end = ecs.systemMgr.clearInTurns();
    // The first piece is done within the call itself, before anything is awaited.
    expect(news()).toEqual(['a few are gone']);
    // Comes while the end in turns is paused at its `yield`, so two ways of ending meet on the
    // same systems.
    ecs.clear();
    ecs.systemMgr.add(new Ground());
    // Only when both are through has the interrupted end had its chance to end a system twice or
    // to take the new Ground with it.
    await end;
    await ecs.systemMgr.loading;
    expect(news().filter((one) => one.endsWith('ends'))).toEqual(['Houses ends', 'Ground ends']);
    expect(ecs.systemMgr.get(Ground)?.isRuning()).toBe(true);
});

// Each row names the failing step and what must follow it. After a failed fetch nothing was
// loaded, so there is no "unloads".
test.each([
    ['fetches', ['ends']],
    ['loads', ['unloads', 'ends']],
    ['starts', ['unloads', 'ends']],
])('a system that fails when it %s is taken back; the others run', async (step, undone) => {
    const { systemMgr } = ECSImpl.createECS();
    systemMgr.add(new Ground(undefined, step)).add(new Houses());
    await systemMgr.loading;
    const steps = news().filter((one) => one.startsWith('Ground'));
    // For "starts", Ground tells fetches, loads, starts, unloads, ends: the cut after index 2
    // leaves the last two.
    expect(steps.slice(steps.indexOf(`Ground ${step}`) + 1)).toEqual(undone.map((one) => `Ground ${one}`));
    expect([systemMgr.get(Ground), systemMgr.get(Houses)?.isRuning()]).toEqual([undefined, true]);
    expect(throwAside).toHaveBeenCalledOnce();
});

test.each(['prepares 16', 'updates 16', 'stops', 'unloads', 'ends'])(
    'a system that fails when it %s keeps nothing from its turn',
    async (step) => {
        const ecs = ECSImpl.createECS();
        // Ground is added last and so ends first: a failure at its end could keep Houses from
        // ending.
        ecs.systemMgr.add(new Houses()).add(new Ground(undefined, step));
        await ecs.systemMgr.loading;
        news();
        ecs.update(16);
        ecs.clear();
        // Two systems with five steps each: prepares, updates, stops, unloads and ends. The
        // failing one counts as well.
        expect(news()).toHaveLength(10);
        expect(throwAside).toHaveBeenCalledOnce();
    },
);

class Life extends ECSComponent {
    hasEnded = false;
    override destroy(): void {
        this.hasEnded = true;
    }
}
class Army extends ECSEntity {}

test('entities are found by key and by component, until they end', () => {
    const { entityMgr } = ECSImpl.createECS();
    const [first, second, plain] = [new Army('first'), new Army(2), new Army(3)];
    for (const army of [first, second]) army.addCom(new Life());
    for (const army of [first, second, plain]) entityMgr.add(army);
    // The hero has the component but isn't an Army, and `plain` is an Army without it: each fails
    // one half of the search.
    const hero = new ECSEntity('hero');
    hero.addCom(new Life());
    entityMgr.add(hero);
    const armies = (): Army[] => [...entityMgr.getEntityByCom(Life, Army)];
    expect(armies()).toEqual([first, second]);

    // Ending `first` deletes it, through `onEnd`, from the very Map being walked. A Map's iterator
    // allows that and goes on to `second`.
    for (const army of entityMgr.getEntityByCom(Life, Army)) if (army === first) army.destroy();
    expect([armies(), entityMgr.get('first'), first.isValid]).toEqual([[second], undefined, false]);
    expect(first.getCom(Life)?.hasEnded).toBe(true);

    const next = new Army(2);
    // The old army with key 2 ends first, and its `onEnd` deletes the key before the new one is
    // set. The other way round, it would remove its successor.
    entityMgr.add(next);
    expect([entityMgr.get(2), second.isValid]).toEqual([next, false]);
    entityMgr.clear();
    expect([entityMgr.get('hero'), hero.isValid, next.isValid]).toEqual([undefined, false, false]);
});
