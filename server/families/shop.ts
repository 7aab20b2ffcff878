/*
 * Connects the shop requests of the client to the trade code, where prices and limits are kept.
 * The shops for currencies share shopInfo, buyInShop and refreshShop, and differ by the key handed
 * over. The shops that open for a while have functions of their own.
 */
import {
    buyAtDiscount,
    buyInFreeShop,
    buyMoreOrders,
    choose,
    chooseInfo,
    discountInfo,
    exchange,
    freeShopInfo,
    openFreeShopBox,
} from '../trade/offerShops';
import { buyInShop, finishedPieces, refreshShop, shopInfo } from '../trade/shops';
import type { Family } from '.';

/** Shops for the game's own currencies. */
export const shop: Family = {
    ShopResourceInfo: (turn) => shopInfo(turn, 'resource'),
    ShopResourceBuy: (turn, { id }) => buyInShop(turn, 'resource', id),

    ShopSkillInfo: (turn) => shopInfo(turn, 'skill'),
    ShopSkillBuy: (turn, { id }) => buyInShop(turn, 'skill', id),

    // The key differs from the name of the request: hero fragments are sold in the 'medal' shop.
    ShopHeroFragmentInfo: (turn) => shopInfo(turn, 'medal'),
    ShopHeroFragmentBuy: (turn, { id }) => buyInShop(turn, 'medal', id),
    ShopHeroFragmentRefresh(turn) {
        // Refreshed first, so that the answer already shows the new goods.
        refreshShop(turn, 'medal');
        return shopInfo(turn, 'medal');
    },

    // Answers of the arena shop also carry buyStatus, which the client gets again after a purchase
    // and after a refresh.
    CompeteShopInfo: (turn) => ({ ...shopInfo(turn, 'arena'), buyStatus: finishedPieces(turn) }),
    CompeteShopBuy(turn, { id }) {
        const bought = buyInShop(turn, 'arena', id);
        // Worked out after the purchase, so that it counts what was just bought.
        return { ...bought, buyStatus: finishedPieces(turn) };
    },
    CompeteShopRefresh(turn) {
        refreshShop(turn, 'arena');
        return { ...shopInfo(turn, 'arena'), buyStatus: finishedPieces(turn) };
    },

    ShopMoneyInfo: (turn) => shopInfo(turn, 'banknote'),
    ShopMoneyBuy: (turn, { id }) => buyInShop(turn, 'banknote', id),

    ShopBountyInfo: (turn) => shopInfo(turn, 'bounty'),
    ShopBountyBuy: (turn, { id }) => buyInShop(turn, 'bounty', id),

    // ---- open for a while

    ShopFreeInfo: freeShopInfo,
    ShopFreeBuy: (turn, { id }) => buyInFreeShop(turn, id),
    ShopFreeBuyExtraBuyTimes: buyMoreOrders,
    ShopFreeRewards: (turn, { count }) => openFreeShopBox(turn, count),
    /** The latest first. */
    /** Those of earlier seasons were for other goods. */
    ShopFreeRecord({ role, calendar: { startDate } }) {
        // An order made exactly at startDate still counts. The filter makes a new array and
        // toReversed another, so the role's own list keeps its order.
        return { tlCmdShopFreeRecord: role.freeOrders.filter(({ time }) => time >= startDate).toReversed() };
    },

    ShopDiscountInfo: discountInfo,
    ShopDiscountBuy: (turn, { id }) => buyAtDiscount(turn, id),

    ShopChooseInfo: chooseInfo,
    ShopChooseBuy: (turn, { id }) => choose(turn, id),
    ShopChooseExchange: (turn, { type, id }) => exchange(turn, type, id),
};
