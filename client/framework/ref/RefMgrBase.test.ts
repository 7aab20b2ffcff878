/*
 * Checks reading config tables from file to row: RefUtil loads and unpacks a file, and RefMgrBase
 * looks rows up in what arrived. The files are plain objects behind a small fake of the network,
 * so a test can count the loads or add a file later. A manager reads as empty until its table has
 * been loaded, which is why most tests await a load first.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { pack, type Rows } from './columnar';
import { RefMgrBase } from './RefMgrBase';
import { RefUtil } from './RefUtil';

interface Soldier {
    readonly resId: number;
    readonly level: number;
    readonly attack: number;
}
type Setting =
    | { readonly key: 'speed'; readonly value: number }
    | { readonly key: 'days_season_1' | 'days_season_2'; readonly value: readonly number[] };

/**
 * Level is the outer loop, so the place is (level - 1) * 2, plus 1 for 500002: soldiers[5] is
 * 500002 at level 3, and 500001 stands at 0, 2 and 4.
 */
const soldiers: Soldier[] = [1, 2, 3].flatMap((level) =>
    [500001, 500002].map((resId) => ({ resId, level, attack: resId * level })),
);
const settings: Setting[] = [
    { key: 'speed', value: 20 },
    { key: 'days_season_1', value: [1, 2] },
    { key: 'days_season_2', value: [3] },
];

/** Files as a network brings them: they can be had once they have been loaded. */
function tables(files: Record<string, unknown>) {
    const held = new Map<string, unknown>();
    // A file that isn't in `files` is held as undefined, which RefUtil takes for not arrived. The
    // look-up happens at each load, so a file added later is found.
    const load = vi.fn(async (file: string) => void held.set(file, files[file]));
    const util = new RefUtil({ held: (file) => held.get(file), load, release: (file) => held.delete(file) });
    return { util, load, files };
}

const merged = [{ n: 'firstRefAll', fs: ['soldier', 'config', 'gone'] }];
const together = () =>
    tables({ refAllConfig: merged, firstRefAll: { soldier: pack(soldiers as unknown as Rows), config: settings } });

afterEach(() => vi.restoreAllMocks());

test('a row is found by one column, by two, and by a number written as text', async () => {
    const { util } = tables({ soldier: pack(soldiers as unknown as Rows) });
    const mgr = new RefMgrBase<Soldier>(util, 'soldier');
    await mgr.preloadRef();
    expect(mgr.getRef('resId', 500002)).toEqual(soldiers[1]);
    expect(mgr.getRef('resId', '500002')).toBe(mgr.getRef('resId', 500002));
    expect(mgr.getRef(['resId', 'level'], 500002, 3)).toEqual(soldiers[5]);
    expect(mgr.getRef(['resId', 'level'], 500002, 4)).toBeUndefined();
    // Keys are matched column by column. Joined as text, 50000 and 23 would read the same as
    // 500002 and 3, which do have a row.
    expect(mgr.getRef(['resId', 'level'], 50000, 23)).toBeUndefined();
    // Number('') is 0, but its text "0" differs from '', so an empty key is not looked up as level
    // 0.
    expect(mgr.getRef('level', '')).toBeUndefined();
    expect(mgr.getTlRef('resId', 500001)).toEqual([soldiers[0], soldiers[2], soldiers[4]]);
    expect(mgr.getTlRef('resId', 7)).toBeUndefined();
});

test('names written in code are checked by the compiler, and their rows are never missing', async () => {
    const { util } = tables({ config: settings });
    const mgr = new RefMgrBase<Setting>(util, 'config');
    await mgr.preloadRef();
    // The annotation is part of the test: it compiles because a name written out gives a row that
    // can't be undefined.
    const speed: number = mgr.getRef('key', 'speed').value;
    const season = 2;
    const days: readonly number[] | undefined = mgr.getRef('key', `days_season_${season}`)?.value;
    expect([speed, days, mgr.getRef('key', String('other'))]).toEqual([20, [3], undefined]);
    // @ts-expect-error: no such setting
    expect(mgr.getRef('key', 'sped')).toBeUndefined();
    // @ts-expect-error: no setting is named like this
    expect(mgr.getRef('key', `day_season_${season}`)).toBeUndefined();
});

test('a table reads as empty until it has arrived, and quietly', () => {
    const log = vi.spyOn(console, 'error');
    const mgr = new RefMgrBase<Soldier>(together().util, 'soldier');
    expect([mgr.getRefAll(), mgr.getRef('resId', 500001)]).toEqual([[], undefined]);
    expect(log).not.toHaveBeenCalled();
});

test('one table of a merged file brings all others, and the file is read once', async () => {
    const { util, load } = together();
    await util.load('refAllConfig');
    await Promise.all([util.load('soldier'), util.load('config')]);
    // Both loads above began before either table was kept, so each asked for firstRefAll. Their
    // calls are forgotten here, and what counts is that a table already kept asks for nothing.
    load.mockClear();
    await util.load('config');
    expect(load).not.toHaveBeenCalled();
    expect(new RefMgrBase<Setting>(util, 'config').getRefAll()).toEqual(settings);

    const log = vi.spyOn(console, 'error').mockReturnValue();
    // The list sends 'gone' to firstRefAll, which has no such table, so the load ends with false
    // and an error naming both.
    expect(await util.load('gone')).toBe(false);
    expect(log.mock.calls.flat().join(' ')).toContain('合并配置表中没有找到数据: gone firstRefAll');
});

test('a load that failed is tried again', async () => {
    const { util, files } = tables({});
    const mgr = new RefMgrBase<Soldier>(util, 'soldier');
    await mgr.preloadRef();
    expect(mgr.getRefAll()).toEqual([]);
    files.soldier = soldiers;
    await mgr.preloadRef();
    expect(mgr.getRefAll()).toHaveLength(6);
});

test('the list of rows cannot be sorted in place', async () => {
    const { util } = tables({ soldier: soldiers });
    await util.load('soldier');
    const rows = new RefMgrBase<Soldier>(util, 'soldier').getRefAll() as Soldier[];
    // Only the list is frozen, not the rows in it. This table isn't packed, so the frozen list is
    // `soldiers` itself; copy it before sorting.
    expect(() => rows.sort((a, b) => b.attack - a.attack)).toThrow(TypeError);
});
