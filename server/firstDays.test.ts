import { expect, test } from 'vitest';
import { settle } from './people/population';
import { HOUR, Newcomer } from './testing/Newcomer';
import { TestWorld } from './testing/TestWorld';

/** Nobody stays in a chapter for longer. */
const PATIENCE = 48 * HOUR;
const OFTEN = [8, 10, 12, 14, 16, 18, 20, 22];
const SELDOM = [9, 13, 18, 21];

/** Hours that each chapter took. */
async function play(hours: readonly number[]): Promise<number[]> {
    const world = new TestWorld();
    world.game.change(settle);
    const one = await Newcomer.arrive(world, '新兵', hours, HOUR / 3);
    await one.playUntil(15, PATIENCE);
    world.check();
    return one.chapters;
}

test(
    'a new player gets through all chapters, and who comes half as often gets there later',
    { timeout: 300_000 },
    async () => {
        const sum = (times: readonly number[]): number => times.reduce((total, time) => total + time, 0);
        const often = await play(OFTEN);
        const seldom = await play(SELDOM);
        expect(sum(seldom)).toBeGreaterThan(sum(often));
    },
);
