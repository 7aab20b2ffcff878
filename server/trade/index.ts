/*
 * Gathers the paid offers, gifts and task boxes of the server into one room. It has no rules of
 * its own: it puts functions and tracks from the other modules under the keys of `Room`, among
 * them those that remind, those for a new day and those that hand out rewards. `satisfies` checks
 * the shape but keeps the exact type for whoever imports it. A new track has to be added to
 * `tracks` to belong to the room.
 */
import type { Room } from '../rooms';
import { monthCard, payWeekCard, remindOfPermanentCard } from './cards';
import { dailyGift } from './dailyGift';
import { heroComing, kingSuit, remindOfFirstRecharge } from './earlyOffers';
import { payForPlace, richRewards } from './fabulouslyRich';
import { freeShopBoxes, remindOfOfferShops } from './offerShops';
import { continuityFinish, continuityGift, diamondsConsume, singleRecharge, sumRecharge } from './recharging';
import { passTracks, renewPass } from './seasonPass';
import { remindOfShop } from './shops';
import { remindOfSignIn } from './signIn';
import { superFund } from './superFund';
import { dayBoxes, doneTasks, remindOfLists, sevenDayBoxes } from './taskBoxes';
import { endTreasureRewards, remindOfWheel, worldEndRewards } from './treasures';
import { remindOfTriggerGifts, triggerGiftTimers } from './triggerGifts';

export const trade = {
    timers: triggerGiftTimers,
    reminders: [
        renewPass,
        remindOfLists,
        remindOfPermanentCard,
        remindOfShop,
        remindOfTriggerGifts,
        remindOfSignIn,
        remindOfFirstRecharge,
        remindOfOfferShops,
        remindOfWheel,
    ],
    // Both work on the same turn, so the second sees whatever the first has changed.
    newDay(turn) {
        payWeekCard(turn);
        payForPlace(turn);
    },
    earnings: doneTasks,
    tracks: [
        dailyGift,
        monthCard,
        superFund,
        singleRecharge,
        sumRecharge,
        continuityGift,
        continuityFinish,
        diamondsConsume,
        kingSuit,
        heroComing,
        freeShopBoxes,
        dayBoxes,
        sevenDayBoxes,
        endTreasureRewards,
        worldEndRewards,
        richRewards,
        ...passTracks,
    ],
} satisfies Room;
