/*
 * Builds a thirty-day sign-in table with one reward a day, ending in a hero's awakening item.
 */
import { type Goods, goodsList, int, rowOf, table } from '#tools/ref/table';
import { diamond, item, power, supplies } from './_goods';
import { heroes } from './_heroes';
import idConfig from './idConfig';

/**
 * Shared with `signAct_2`, so a change here alters both tables.
 */
export const columns = {
    id: int,
    rewards: goodsList,
};

/**
 * The id is the hero's own id plus the offset in the `heroAwake` row of `idConfig`.
 */
const awakening: Goods = {
    resId: heroes.石守桥.resId + rowOf(idConfig, 'heroAwake').fragmentFormula,
    number: 1,
};

/**
 * The position is the day: index 0 becomes id 1. Inserting an entry moves all later rewards back a
 * day.
 */
const DAYS: Goods[] = [
    item('招募令', 1),
    power(2e5),
    diamond(50),
    item('将军回忆录', 5),
    item('白银宝箱', 2),
    supplies(2e5),
    item('突破石', 20),
    item('高级招募令', 1),
    item('现金箱', 10),
    diamond(100),
    item('完美强化石', 5),
    power(4e5),
    item('招募令', 3),
    item('战术沙盘', 3),
    item('黄金宝箱', 1),
    supplies(4e5),
    item('半封遗书', 2),
    diamond(150),
    item('合金锭', 3),
    item('高级招募令', 1),
    item('突破石', 40),
    power(6e5),
    item('运钞箱', 3),
    diamond(200),
    item('黄金宝箱', 2),
    supplies(6e5),
    item('王者强化石', 5),
    item('特别招募令', 1),
    item('王者宝箱', 1),
    awakening,
];

/** What each day of coming brings, on servers that have `daily_sign_1`. */
export default table({
    key: ['id'],
    columns,
    standsFor: 'progress',
    rows: DAYS.map((goods, i) => ({ id: i + 1, rewards: [goods] })),
});
