/*
 * Makes pairs of a resource id and an amount: `of` fixes the id and leaves a function for the
 * amount, so `points(30)` gives `{ resId: 20, number: 30 }`, while `item` finds the id by name.
 */
import type { Goods } from '#tools/ref/table';
import items from './item';

const of =
    (resId: number) =>
    (number: number | string): Goods => ({ resId, number });

/* What prices and rewards are made of. */
export const diamond = of(6);
export const gold = of(7);
export const supplies = of(10);
export const power = of(11);
export const soulGold = of(14);
export const achievement = of(16);
export const bounty = of(19);
export const points = of(20);
export const competeCoin = of(23);

export function item(name: string, number: number): Goods {
    const found = items.rows.find((row) => row.name === name);
    // Lists such as the daily tasks call this while their module loads, so a misspelt name fails
    // there at once.
    if (!found) throw new Error(`no item "${name}"`);
    return { resId: found.resId, number };
}
