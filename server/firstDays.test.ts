/*
 * Lets simulated newcomers play from their arrival up to chapter 15, once with many visits a day
 * and once with few, and compares how fast they get on. Each run has a world of its own, so the
 * two can't influence each other.
 */
import { expect, test } from 'vitest';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { settle } from './people/population';
import { HOUR, Newcomer } from './testing/Newcomer';
import { TestWorld } from './testing/TestWorld';

/** Nobody stays in a chapter for longer. */
const PATIENCE = 48 * HOUR;
/**
 * Hours of the day at which the newcomer comes to play: eight visits here, four in the other list.
 */
const OFTEN = [8, 10, 12, 14, 16, 18, 20, 22];
const SELDOM = [9, 13, 18, 21];

async function play(hours: readonly number[]): Promise<Newcomer> {
    const world = new TestWorld();
    world.game.change(settle);
    const one = await Newcomer.arrive(world, '新兵', hours, HOUR / 3);
    await one.playUntil(15, PATIENCE);
    world.check();
    return one;
}

const sum = (times: readonly number[]): number => times.reduce((total, time) => total + time, 0);
/**
 * Days count from 1: 5 hours after the start is day 1, 30 hours is day 2, since 30 / 24 is rounded
 * up.
 */
const dayOf = (time: number): number => Math.ceil(time / (24 * HOUR));

test(
    'a new player takes a city on the first day and ends the last chapter on the fourth; who comes half as often gets there later',
    { timeout: 600_000 },
    async () => {
        const often = await play(OFTEN);
        const seldom = await play(SELDOM);
        expect([dayOf(often.conquered), dayOf(sum(often.chapters))]).toEqual([1, 4]);
        expect(sum(seldom.chapters)).toBeGreaterThan(sum(often.chapters));
        // By then he has done what the first seven days ask for, but for the days themselves.
        const { tlCmdTask } = await often.player.ask('TaskInfo', { type: 1 });
        // A status of 0 or none at all means that the task isn't done yet.
        const open = tlCmdTask.filter(({ cmdTaskStatusEnum }) => !cmdTaskStatusEnum);
        const kinds = open.map(({ tlCmdTaskCondition: [one] }) => one!.type);
        // The expected list is as long as the real one, so the test holds for any number of open
        // tasks as long as each asks for logins.
        expect(kinds).toEqual(kinds.map(() => enumCondition.logins));
    },
);
