import type { RefBase } from '#app/generated/refGen/RefBase';
import { type Goods, GoodsType, goodsType } from '#app/ref/goodsRules';

/** What the rows of all shops have; some have no limit, and some are never cheaper. */
export interface ShopRow {
    readonly id: number;
    readonly goods: readonly Goods[];
    readonly priceType: number;
    readonly priceValue: readonly number[];
    readonly discount?: readonly number[];
    readonly times?: number;
}

/** Beyond its end a list goes on with its last entry. */
const entryAt = (list: readonly number[], at: number): number => list[Math.min(at, list.length - 1)]!;

/** Tenths of the price that the next purchase costs, after so many. */
export const discountAt = ({ discount = [10] }: ShopRow, bought: number): number => entryAt(discount, bought);

/** What the next purchase costs, after so many: exact at any length. */
export function priceAt(row: ShopRow, bought: number): string {
    const tenths = BigInt(entryAt(row.priceValue, bought)) * BigInt(discountAt(row, bought));
    return String((tenths + 9n) / 10n);
}

export const isSoldOut = ({ times = Infinity }: ShopRow, bought: number): boolean => bought >= times;

/** Refreshes that are left today for nothing, after so many. */
export const freeRefreshes = (refreshes: number, { RefMgrcompeteConfig }: RefBase): number =>
    Math.max(RefMgrcompeteConfig.getRef('key', 'shopFreeTimes').value - refreshes, 0);

/** Diamonds for another one. */
export const refreshPrice = (refreshes: number, ref: RefBase): number =>
    freeRefreshes(refreshes, ref) ? 0 : ref.RefMgrcompeteConfig.getRef('key', 'refreshPrice').value;

/** Whether a refresh would bring anything back. Equipment is sold once. */
export const canRefresh = (rows: readonly ShopRow[], boughtOf: (row: ShopRow) => number): boolean =>
    rows.some((row) => !isEquipment(row) && boughtOf(row) > 0);

/** The server's day from which on the arena shop sells equipment. */
export const equipmentDay = (season: number, { RefMgrcompeteConfig }: RefBase): number =>
    season > 1 ? 1 : RefMgrcompeteConfig.getRef('key', 'shopStart').value;
export const isEquipment = ({ goods }: ShopRow): boolean => goodsType(goods[0]!.resId) === GoodsType.equip;
