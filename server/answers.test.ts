/*
 * Checks that a request repeated under its old index gets the stored answer and isn't carried out
 * twice. `logIn` connects, logs in and enters, with a client that goes on counting its indices or
 * a new one that starts lower; the stored answers must suit both.
 */
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from './player/goods';
import { Store } from './Store';
import type { Player } from './testing/Player';
import { TestWorld } from './testing/TestWorld';

const DRAW = { id: 2 };

type Credentials = Awaited<ReturnType<TestWorld['account']>>;

async function logIn(world: TestWorld, account: Credentials, player?: Player): Promise<Player> {
    const one = world.join(player);
    await one.ask('RoleLogin', account);
    await one.ask('RoleEnter');
    return one;
}

test('what is sent again after a lost connection is answered again and paid once, even if the server ended meanwhile', async () => {
    const folder = tempFolder();
    const openWorld = (): TestWorld => new TestWorld(0, Store.open(`${folder}/world.jsonl`, 0));
    const first = openWorld();
    const player = await first.enter('city', (turn) => {
        grant(turn, [{ resId: roleProperty.diamond, number: 10_000 }]);
    });
    const account = await first.account(player);
    const drawn = await player.ask('DrawcardAction', DRAW);
    // Taken before the next request moves it on: the draw is repeated under this index.
    const { index } = player;
    // Others come after it, before anybody notices the loss.
    await player.ask('BuildingBankProduce', { number: 1 });
    const held = { ...player.records.CmdRole };

    // The first pass meets the server still running, the second one that has only the file to read
    // the answer from.
    for (const world of [first, openWorld()]) {
        await logIn(world, account, player);
        expect(await player.ask('DrawcardAction', DRAW, index)).toEqual(drawn);
        expect(player.records.CmdRole).toEqual(held);
        world.check();
    }
    await player.ask('DrawcardAction', DRAW);
    expect(player.records.CmdRole).not.toEqual(held);
});

test('a client that was started anew is never told what an earlier one has missed', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const account = await world.account(player);
    for (let i = 0; i < 5; i++) await player.ask('BuildingBankProduce', { number: 1 });
    const anew = await logIn(world, account);
    const { gold } = anew.records.CmdRole;
    await anew.ask('BuildingBankProduce', { number: 1 });
    // Answers under higher indices are dropped at the login; otherwise the new client's request
    // could reach an index of the old one and be answered without any gold.
    expect(anew.index).toBeLessThan(player.index);
    expect(Number(anew.records.CmdRole.gold)).toBeGreaterThan(Number(gold));
    world.check();
});
