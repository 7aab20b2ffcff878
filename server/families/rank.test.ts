/*
 * Checks the ranking of city incomes with four players whose cities differ in the level of one
 * building, read in pages of two.
 */
import { expect, test } from 'vitest';
import { TestWorld } from '../testing/TestWorld';

const SCRAPYARD = 300001;

test('cities are ranked by what they earn, in pages', async () => {
    const world = new TestWorld();
    const levels = [3, 0, 9, 5];
    const players = await Promise.all(
        levels.map((level) =>
            world.enter('city', (turn) => {
                if (level) Object.assign(turn.own('CmdBuilding', SCRAPYARD), { lot: 7, level });
            }),
        ),
    );
    const ask = async (page: number) => {
        const { tlCmdRankRoleProduce, ...rest } = await players[0]!.ask('RankRoleProduce', { page, size: 2 });
        return { ...rest, values: tlCmdRankRoleProduce.map(({ index, value }) => [index, value]) };
    };
    // Each level earns 5, so levels 9, 5 and 3 give 45, 25 and 15. The city without the building
    // is left out, which makes three rows on two pages.
    expect(await ask(1)).toEqual({
        myIndex: 3,
        totalPage: 2,
        values: [
            [1, 45],
            [2, 25],
        ],
    });
    expect(await ask(2)).toEqual({ myIndex: 3, totalPage: 2, values: [[3, 15]] });
    world.check();
});
