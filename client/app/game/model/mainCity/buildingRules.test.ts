/*
 * Checks what buildings and bank taps earn, against the tables the server opens, so expected
 * numbers change when those tables do. Small builders make records with harmless defaults, and
 * each case overrides only what it is about. Time is passed in as a fixed moment, so no result
 * depends on the clock.
 */
import { expect, test } from 'vitest';
import type { CmdBuilding, CmdTech } from '#protobuf/messages';
import { openTables } from '#server/tables';
import { bankGold, cityIncome, harvestOf, incomeOf } from './buildingRules';

const ref = openTables();
const SCRAPYARD = 300001;
const SAWMILL = 300002;
const HOTEL = 301008;
const INCOME_TECH = 1001008;
const BANK_TECH = 1001009;
/**
 * Milliseconds, and far above zero: `harvestOf` takes a `lastProduceTime` of 0 for now.
 */
const NOW = 1_000_000_000;
/** Seconds that count, and what a building makes in them at 5 a second. */
const LIMIT = 480 * 60;

const building = (resId: number, more: Partial<CmdBuilding> = {}): CmdBuilding => ({
    resId,
    level: 1,
    star: 0,
    heroId: [],
    lot: 7,
    number: 0,
    ...more,
});
const tech = (resId: number, level: number): CmdTech => ({ resId, level, canTake: false, ask: 0 });

// The scrapyard's cycle is 10 seconds: after 25, two cycles give 20 × 5 = 100 gold and the third
// began 5 seconds ago. The limit runs from `lastProduceTime` even when earning restarts at
// `lastCollectTime`, so 1.5 limits ago and 1 limit ago leave half a limit to earn.
test.each<[string, Partial<CmdBuilding>, gold: number, cycleBegan: number]>([
    ['whole cycles', { lastProduceTime: NOW - 25_000 }, 100, NOW - 5000],
    ['no cycle yet', { lastProduceTime: NOW - 9000 }, 0, NOW - 9000],
    ['a clock that is behind', { lastProduceTime: NOW + 60_000 }, 0, NOW + 60_000],
    ['no more than the limit', { lastProduceTime: NOW - 2 * LIMIT * 1000 }, LIMIT * 5, NOW],
    ['from the last change on', { lastProduceTime: NOW - 50_000, lastCollectTime: NOW - 10_000, gold: '70' }, 120, NOW],
    [
        'no more than the limit, whatever changes in between',
        { lastProduceTime: NOW - 1.5 * LIMIT * 1000, lastCollectTime: NOW - LIMIT * 1000, gold: '70' },
        (LIMIT / 2) * 5 + 70,
        NOW,
    ],
    ['nothing set aside', { lastProduceTime: NOW - 10_000, lastCollectTime: 5, gold: '0' }, 50, NOW],
    ['off its lot', { lot: 0, lastProduceTime: 1, lastCollectTime: 1, gold: '70' }, 70, NOW],
])('a building has earned %s', (_, record, gold, since) => {
    expect(harvestOf(building(SCRAPYARD, record), 5, ref, NOW)).toEqual({ gold, since });
});

test('income with parts of a thousandth loses no gold', () => {
    const earned = [10, 20, 30, 590].map((seconds) => {
        return harvestOf(building(SCRAPYARD, { lastProduceTime: NOW - seconds * 1000 }), 5.1, ref, NOW).gold;
    });
    expect(earned).toEqual([51, 102, 153, 3009]);
});

test('neighbours, research and the favour of the day add up', () => {
    const yard = building(SCRAPYARD, { level: 10, star: 1 });
    const alone = { buildings: [yard], techs: [], forceBuffs: [] };
    expect(incomeOf(yard, alone, ref)).toBe(100);
    // The hotel earns more beside a sawmill with two stars, but only while that stands in the city.
    const hotel = building(HOTEL);
    const mill = building(SAWMILL, { star: 2 });
    expect(incomeOf(hotel, { ...alone, buildings: [hotel, mill] }, ref)).toBe(8 * 1.5);
    expect(incomeOf(hotel, { ...alone, buildings: [hotel, { ...mill, lot: 0 }] }, ref)).toBe(8);

    const favour = ref.RefMgrforceBuff.getRefAll().find(({ effect }) => effect[0]!.subType === SCRAPYARD)!.id;
    // Off its lot the hotel earns nothing and lends no bond. Research and favour are summed before
    // they multiply, here to 600 thousandths.
    const all = { buildings: [yard, { ...hotel, lot: 0 }], techs: [tech(INCOME_TECH, 5)], forceBuffs: [favour] };
    expect(cityIncome(all, ref)).toBe(100 * 1.6);
});

test('rank and research make taps on the bank worth more', () => {
    // 175 is 50 × 3.5: 2000 thousandths from rank and 500 from research join the base 1000.
    expect([bankGold(0, [], ref), bankGold(2000, [tech(BANK_TECH, 10)], ref)]).toEqual([50, 175]);
});
