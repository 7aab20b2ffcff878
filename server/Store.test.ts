/*
 * Plays worlds whose store writes to a real file, then opens that file again and compares what is
 * read with the state the world had. In between, the tests cut, damage or edit the file's text, or
 * open it a second time while the first world goes on. An opening writes the whole state as one
 * line, so tests that edit its JSON open once beforehand. From then on the earlier world's store
 * holds a replaced file and can keep nothing more.
 */
import { appendFileSync, existsSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settle } from './people/population';
import { Store } from './Store';
import { TestWorld } from './testing/TestWorld';
import { VERSION } from './upgrades';

const DAY = 86_400_000;
const NO_ORDER = { platform: 0, roleId: 0, key: '', rmb: 0, isPaid: false };

let folder: string;
let path: string;

beforeEach(() => {
    folder = mkdtempSync(`${tmpdir()}/world-`);
    // The folder `data` isn't there yet, so the first opening has to make it.
    path = `${folder}/data/world.jsonl`;
});
afterEach(() => rmSync(folder, { recursive: true }));

test('a world goes on after a restart, even when the last line was cut off', async () => {
    const before = new TestWorld(0, Store.open(path, 0));
    const player = await before.enter();
    await player.ask('SystemGm', { cmd: 'add 210001 5' });
    // There is no line end, so `read` drops this piece before it parses anything, and the file
    // doesn't count as damaged.
    appendFileSync(path, '[{"op":"repl');
    expect(Store.open(path, 0).state).toEqual(before.game.state);
    // The first opening replays the turns and folds them into one line; this one reads that line
    // alone. Both ways must give the same state.
    expect(Store.open(path, 0).state).toEqual(before.game.state);
});

test('a world from before a field was added is filled in, one of a later version is refused', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    await old.enter();
    // Replaces the first match only, and leaves the file as it was when there is none.
    const edit = (from: string, to: string): void => writeFileSync(path, readFileSync(path, 'utf8').replace(from, to));
    // The role came in with a later turn. This brings it into the first line, where the edits
    // below look for its fields.
    Store.open(path, 0);
    // The version stays the current one, so no upgrade step runs and `complete` alone has to mend
    // these four edits.
    edit('"claimed":{},', '');
    edit('"CmdActivitySimple":{},"timers"', '"timers"');
    edit('"competeCoin":0', '"bounty":0');
    edit('"merit":{},', '');
    expect(Store.open(path, 0).state).toEqual(old.game.state);
    // No upgrade step starts at 99, so `read` throws before anything is written.
    edit(`"version":${VERSION}`, '"version":99');
    expect(() => Store.open(path, 0)).toThrow('version 99');
});

test('what a player had yet to hear when his world was of an older version he still hears', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    const { id } = (await old.enter()).records.CmdRole;
    Store.open(path, 0);
    const result = { payDiamond: 60, goodsId: 'goods_6', tlCmdGoods: [] };
    // The older form: news as bare texts, and receipts in a list of their own. The upgrade must
    // merge both into `news`, with 0 as the moment of the text.
    const waiting = `"news":["失守"],"receipts":${JSON.stringify([{ at: 1, result }])}`;
    const text = readFileSync(path, 'utf8').replace(`"version":${VERSION}`, '"version":3');
    writeFileSync(path, text.replace('"news":[]', waiting));
    expect(Store.open(path, 0).state.roles[id]!.news).toEqual([
        { at: 0, name: 'CmdTipsBroMsg', message: { tips: '失守' } },
        { at: 1, name: 'CmdPayResultBroMsg', message: { tlCmdPayResult: [result] } },
    ]);
});

test('what was taken of the week’s recharge rewards by their places stays taken', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    const player = await old.enter();
    await player.ask('SystemGm', { cmd: 'recharge goods_128' });
    Store.open(path, 0);
    const text = readFileSync(path, 'utf8').replace(`"version":${VERSION}`, '"version":4');
    // No comma follows the entry, so `claimed` must still be empty here; otherwise the line is no
    // JSON and a new world begins.
    writeFileSync(path, text.replace('"claimed":{', '"claimed":{"sumRecharge1 1":1'));
    const world = new TestWorld(0, Store.open(path, 0));
    await world.comeBack(player);
    expect(await player.ask('ActivitySumRechargeInfo')).toMatchObject({ record: [30] });
    await player.ask('ActivitySumRechargeReward', { resId: 100 });
    await expect(player.ask('ActivitySumRechargeReward', { resId: 30 })).rejects.toThrow('奖励已领取');
});

test('what a player had taken of runs that were numbered by their place stays taken', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    const { id } = (await old.enter()).records.CmdRole;
    Store.open(path, 0);
    // Run 2 of `singleRecharge` becomes 3 while run 3 becomes 5. Renaming one after the other in
    // place could overwrite an entry; the values 1 and 2 show which is which.
    const claimed = {
        'sumRecharge1003 2': 1,
        'singleRecharge2 4': 1,
        'singleRecharge3 4': 2,
        'endTreasure2 5': 1,
        'militaryTask 7': 1,
    };
    const shops = {
        castTreasure: { run: 2, bought: { 4: 1 }, refreshes: 0 },
        compete: { run: 9, bought: {}, refreshes: 1 },
    };
    const text = readFileSync(path, 'utf8').replace(`"version":${VERSION}`, '"version":4');
    writeFileSync(
        path,
        text
            .replace('"claimed":{}', `"claimed":${JSON.stringify(claimed)}`)
            .replace('"shops":{}', `"shops":${JSON.stringify(shops)}`)
            .replace('"treasures":{"runs":{}', '"treasures":{"runs":{"castTreasure":{"run":2,"draws":3,"won":{}}}')
            .replace('"signIn":{"id":0,"day":0}', '"signIn":{"times":62,"day":70}'),
    );
    const role = Store.open(path, 0).state.roles[id]!;
    expect(role.claimed).toEqual({
        'sumRecharge1015 100': 1,
        'singleRecharge3 4': 1,
        'singleRecharge5 4': 2,
        'endTreasure19 5': 1,
        'militaryTask 7': 1,
    });
    expect(role.treasures.runs.castTreasure!.run).toBe(25);
    // The run of `compete` keeps its 9, as `militaryTask 7` keeps its key: not all numbers are
    // translated.
    expect([role.shops.castTreasure!.run, role.shops.compete!.run, role.signIn.id]).toEqual([25, 9, 2]);
});

test('a pass that was paid for by an older version is still active', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    const player = await old.enter();
    await player.ask('SystemGm', { cmd: 'bountyActive' });
    Store.open(path, 0);
    const text = readFileSync(path, 'utf8').replace(`"version":${VERSION}`, '"version":4');
    writeFileSync(path, text.replace('"pass":{', '"pass":{"paidBefore":0,'));
    const store = Store.open(path, 0);
    expect(store.state.roles[player.records.CmdRole.id]!.pass).not.toHaveProperty('paidBefore');
    await new TestWorld(0, store).comeBack(player);
    expect(await player.ask('TaskBountyInfo')).toMatchObject({ active: 1 });
});

test('a file that has grown long begins anew, and goes on', async () => {
    const long = new TestWorld(0, Store.open(path, 0));
    const player = await long.enter();
    // 6 MiB for each turn: two make 12 and stay below the 16 MiB of `MOST_CHANGES`, the third
    // makes 18 and has the file rewritten.
    const name = 'x'.repeat(6 * 2 ** 20);
    for (let i = 0; i < 3; i++) {
        long.game.change(({ state }) => void (state.orders.long = { ...NO_ORDER, payExtra: `${name}${i}` }));
    }
    // This turn is appended after the rewriting, so it shows that the store writes to the new
    // file.
    await player.ask('SystemGm', { cmd: 'add 210001 5' });
    expect(statSync(path).size).toBeLessThan(1.5 * name.length);
    expect(Store.open(path, 0).state).toEqual(long.game.state);
});

test('the file does without those who only walk about; after a restart they do so again', async () => {
    const first = new TestWorld(DAY, Store.open(path, DAY));
    first.game.change(settle);
    const marchesOf = async (world: TestWorld): Promise<number> => {
        await (await world.enter()).ask('WorldMarchList');
        return Object.keys(world.game.state.world.CmdMarch).length;
    };
    expect(await marchesOf(first)).toBeGreaterThan(30);
    // Measured after the player has entered, so that only the ten minutes below (40 times 15
    // seconds) count.
    const { size } = statSync(path);
    for (let i = 0; i < 40; i++) await first.pass(15_000);
    expect(statSync(path).size - size).toBeLessThan(10_000);
    const again = Store.open(path, DAY);
    expect(again.state.world.CmdMarch).toEqual({});
    expect(await marchesOf(new TestWorld(DAY + 700_000, again))).toBeGreaterThan(30);
});

test('of a damaged world all is left that came before the damage, and the old file', async () => {
    const report = vi.spyOn(console, 'error').mockReturnValue();
    const before = new TestWorld(0, Store.open(path, 0));
    const player = await before.enter();
    const known = before.game.state;
    // With its line end this counts as a turn, and one that can't be parsed.
    appendFileSync(path, '[{"op":"repl\n');
    // This turn's line is sound but follows the bad one, so it is lost: `known`, taken before it,
    // is what must come back.
    await player.ask('SystemGm', { cmd: 'add 210001 5' });
    expect(Store.open(path, 0).state).toEqual(known);
    expect(existsSync(`${path}.damaged`)).toBe(true);
    // Now the first line itself can't be read, so there is no state to go on from.
    writeFileSync(path, 'nothing\n');
    expect(Object.keys(Store.open(path, 0).state.roles)).toEqual([]);
    expect(report).toHaveBeenCalledTimes(2);
    report.mockRestore();
});

test('a server whose file another one has taken over keeps nothing any more', async () => {
    const first = new TestWorld(0, Store.open(path, 0));
    const player = await first.enter();
    // Renames a new file over the path. The first store's open file then has no name left, which
    // `append` sees by its link count of 0.
    Store.open(path, 0);
    const known = first.game.state;
    const report = vi.spyOn(console, 'error').mockReturnValue();
    // Twice, because the same trouble must be reported only once.
    for (let i = 0; i < 2; i++) {
        expect(() => first.game.change(({ state }) => (state.nextId = 1))).toThrow('无法保存');
        // What changes nothing goes on; on the next day badges do.
        if (!i) await expect(player.ask('SystemSyncTime')).resolves.toBeDefined();
        // Midnight, when much is due, doesn't harm it either.
        await first.pass(16 * 3_600_000);
    }
    // The very same object: `keep` throws before it puts the next state in place.
    expect(first.game.state).toBe(known);
    expect(report).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('taken it over'));
    report.mockRestore();
});
