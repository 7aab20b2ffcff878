/*
 * Lets a player look at the hero auction, bid in it, and afterwards buy fragments at a fixed price
 * for diamonds. Bids are handed to the auction helpers, while the purchase is checked here against
 * the auction's times and the list of ids that the player has already bought.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { auctionTimes } from '#app/game/model/heroAuction/auctionRules';
import { GoodsType } from '#app/ref/goodsRules';
import { auctionCalendar, auctionInfo, auctionRows, bid } from '../player/auction';
import { grant, spend } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Family } from '.';

export const heroAuction: Family = {
    /** Whoever looks has seen what the badge tells of. */
    HeroAuctionInfo(turn) {
        remind(turn, CmdRemindType.hero_auction, 0);
        return { cmdHeroAuctionInfo: auctionInfo(turn), isOld: false };
    },

    HeroAuctionAction(turn, { id, price }) {
        bid(turn, id, price);
        return { cmdHeroAuctionInfo: auctionInfo(turn) };
    },

    HeroAuctionShopInfo: ({ role }) => ({ tlId: role.auctionShop }),

    HeroAuctionBuy(turn, { id }) {
        const { role, ref, now } = turn;
        // The id has to be among the rows of the auction for this turn, before its times are asked
        // for.
        const row = auctionRows(turn).find((one) => one.id === id) ?? refuse('notFound');
        const { end, shopEnd } = auctionTimes(id, auctionCalendar(turn));
        // Buying is open from end on and closed from shopEnd on, so the moment of shopEnd itself
        // is too late.
        if (now < end) refuse('buyAfterAuction');
        if (now >= shopEnd) refuse('buyingOver');
        if (role.auctionShop.includes(id)) refuse('isBought');
        spend(turn, [{ resId: roleProperty.diamond, number: row.shopPrice }]);
        // Remembering the id is what limits each row to one purchase per player.
        role.auctionShop.push(id);
        const resId = heroPartId(row.heroId, GoodsType.heroFragment, ref);
        return { tlId: role.auctionShop, tlCmdGoods: grant(turn, [{ resId, number: row.fragmentNumber }]) };
    },
};
