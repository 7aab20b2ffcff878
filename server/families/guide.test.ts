/*
 * Plays tutorial sections through the test world and checks what is stored and what is paid out.
 * The first test follows a guided player and compares his goods before and after each save; the
 * second compares a player placed in the world with one who registers.
 */
import { expect, test } from 'vitest';
import { FINISHED } from '#app/game/model/guide/guideRules';
import { TestWorld } from '../testing/TestWorld';

const [FIRST, INCOME, JOINS] = [1000, 1600, 8600];
const BOOK = 212001;

test('what a section shows as its reward arrives once, and only in the chapter in which it plays', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => void (turn.role.isGuided = true));
    const save = (sectionResId: number, stepResId: number) =>
        player.ask('GuideSave', { tlCmdGuide: [{ sectionResId, stepResId }] });
    const books = (): number => player.records.CmdItem[BOOK]?.number ?? 0;
    const before = books();
    // Step 2 is not the finishing step, so it is stored without a reward.
    await save(INCOME, 2);
    expect(books()).toBe(before);
    // Finish, replay, finish again: the first FINISHED pays 10 books, and the other two saves are
    // skipped because a finished section is left as it is. That is why the step is still FINISHED
    // below.
    for (const step of [FINISHED, 1, FINISHED]) await save(INCOME, step);
    expect(books()).toBe(before + 10);
    expect(player.records.CmdGuide[INCOME]!.stepResId).toBe(FINISHED);
    // Her chapter is the twelfth.
    await save(JOINS, FINISHED);
    // The section is saved as finished, but a reward from another chapter than the player's own is
    // withheld, so no hero joins.
    expect(player.records.CmdHero).toEqual({});
    world.check();
});

test('only those who register are led; all others have seen what there is and will be', async () => {
    const world = new TestWorld();
    const old = await world.enter('new');
    expect(old.records.CmdGuide[FIRST]!.stepResId).toBe(FINISHED);
    const newcomer = world.join();
    await newcomer.ask('RoleRegister', { ...(await world.account()), name: '新兵', force: 1, sex: 1 });
    await newcomer.ask('RoleEnter');
    // Registration leaves the guide empty, so the tutorial starts from its beginning.
    expect(newcomer.records.CmdGuide).toEqual({});
    world.check();
});
