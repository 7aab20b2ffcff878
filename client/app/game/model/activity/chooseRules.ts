import type { RefBase } from '#app/generated/refGen/RefBase';
import { GoodsType, goodsType } from '#app/ref/goodsRules';
import type { CmdEquip } from '#protobuf/messages';

/* What the self-select gift offers to whom. */

/** The coins, each with its shop and the setting that says from which day on that is there. */
export const COIN_SHOPS = [
    { coin: 210063, table: 'RefMgrchooseShopCoin1', from: 'shopChooseCoin1Days' },
    { coin: 210064, table: 'RefMgrchooseShopCoin2', from: 'shopChooseCoin2Days' },
    { coin: 210065, table: 'RefMgrchooseShopCoin3', from: 'shopChooseCoin3Days' },
    { coin: 210066, table: 'RefMgrchooseShopCoin4', from: 'shopChooseCoin4Days' },
    { coin: 210067, table: 'RefMgrchooseShopCoin5', from: 'shopChooseCoin5Days' },
] as const;

export const isThere = (row: { days: number; days_season_2: number }, day: number, season: number): boolean =>
    (season > 1 ? row.days_season_2 : row.days) <= day;

/** How much of something the pieces of a suit still take, until all have all their stars. */
function stillTaken(resId: number, suit: number, equips: readonly CmdEquip[], ref: RefBase): number {
    const pieces = ref.RefMgrequip.getTlRef('sameType', suit) ?? [];
    return pieces.reduce((sum, piece) => {
        const own = equips.find(({ commonId }) => commonId === piece.commonId);
        // What is being forged is paid for.
        const has = (own?.quality ?? 0) + Number(own?.isQualityUp ?? false);
        const consume = piece.quality > has ? ref.RefMgrequipQuality.getRef('resId', piece.resId)!.consume : [];
        return sum + Number(consume.find((one) => one.resId === resId)?.number ?? 0);
    }, 0);
}

/** Whether the player has a use for something: plans and parts of suits are worth nothing beyond what those take. */
export function isNeeded(
    resId: number,
    equips: readonly CmdEquip[],
    getNumber: (resId: number) => number,
    ref: RefBase,
): boolean {
    const suit = goodsType(resId) === GoodsType.item && ref.RefMgritem.getRef('resId', resId)?.sameType;
    return !suit || getNumber(resId) < stillTaken(resId, suit, equips, ref);
}
