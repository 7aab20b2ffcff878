/*
 * Lists what the season pass shop sells, with a name, a price and a limit for each row. Hero
 * fragments get their goods id from the hero table, the other goods from `item`.
 */
import { rowOf, table, text } from '#tools/ref/table';
import { bounty, item } from './_goods';
import { limitedColumns, sold } from './_shops';
import hero from './hero';
import idConfig from './idConfig';

/**
 * An offset from a hero's `resId` to the id of the fragments, so both tables must keep their
 * numbering in step.
 */
const { fragmentFormula } = rowOf(idConfig, 'heroFragment');
/**
 * The name must match a hero row exactly; otherwise reading `resId` throws while the module loads.
 */
const fragments = (name: string, number: number) => ({
    resId: hero.rows.find((row) => row.name === name)!.resId + fragmentFormula,
    number,
});

/** The shop of the season pass. Its limits hold for a season. */
export default table({
    key: ['id'],
    columns: { ...limitedColumns, name: text },
    standsFor: ['goods'],
    rows: [
        { id: 1, name: '雷不动碎片', ...sold(fragments('雷不动', 10), bounty(300), 8) },
        { id: 2, name: '秦溪碎片', ...sold(fragments('秦溪', 10), bounty(150), 6) },
        { id: 3, name: '特别招募令', ...sold(item('特别招募令', 1), bounty(120), 10) },
        { id: 4, name: '黄金宝箱', ...sold(item('黄金宝箱', 1), bounty(80), 20) },
        { id: 5, name: '王者强化石', ...sold(item('王者强化石', 5), bounty(100), 20) },
        { id: 6, name: '合金锭', ...sold(item('合金锭', 5), bounty(100), 20) },
        { id: 7, name: '半封遗书', ...sold(item('半封遗书', 1), bounty(40), 30) },
        { id: 8, name: '运钞箱', ...sold(item('运钞箱', 5), bounty(40), 50) },
    ],
});
