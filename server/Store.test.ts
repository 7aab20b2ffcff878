import { appendFileSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Store } from './Store';
import { TestWorld } from './testing/TestWorld';

let folder: string;
let path: string;

beforeEach(() => {
    folder = mkdtempSync(`${tmpdir()}/world-`);
    path = `${folder}/data/world.jsonl`;
});
afterEach(() => rmSync(folder, { recursive: true }));

test('a world goes on after a restart, even when the last line was cut off', async () => {
    const before = new TestWorld(0, Store.open(path, 0));
    const player = await before.enter();
    await player.ask('SystemGm', { cmd: 'add 210001 5' });
    appendFileSync(path, '[{"op":"repl');
    expect(Store.open(path, 0).state).toEqual(before.game.state);
    expect(Store.open(path, 0).state).toEqual(before.game.state);
});

test('a world from before a field was added is filled in, one of a later version is refused', async () => {
    const old = new TestWorld(0, Store.open(path, 0));
    await old.enter();
    const edit = (from: string, to: string): void => writeFileSync(path, readFileSync(path, 'utf8').replace(from, to));
    Store.open(path, 0);
    edit('"claimed":{},', '');
    edit('"CmdActivitySimple":{},"timers"', '"timers"');
    expect(Store.open(path, 0).state).toEqual(old.game.state);
    edit('"version":1', '"version":99');
    expect(() => Store.open(path, 0)).toThrow('version 99');
});

test('a server whose file another one has taken over keeps nothing any more', async () => {
    const first = new TestWorld(0, Store.open(path, 0));
    const player = await first.enter();
    Store.open(path, 0);
    const known = first.game.state;
    expect(() => first.game.change(({ state }) => (state.nextId = 1))).toThrow('taken over');
    expect(first.game.state).toBe(known);
    await expect(player.ask('SystemSyncTime')).resolves.toBeDefined();
});
