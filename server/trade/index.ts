import type { Room } from '../rooms';
import { monthCard, payWeekCard, remindOfPermanentCard } from './cards';
import { dailyGift } from './dailyGift';
import { heroComing, kingSuit, remindOfFirstRecharge } from './earlyOffers';
import { freeShopBoxes, remindOfOfferShops } from './offerShops';
import { forgetReceipts } from './pay';
import { continuityFinish, continuityGift, diamondsConsume, singleRecharge, sumRecharge } from './recharging';
import { passTracks, renewPass } from './seasonPass';
import { remindOfShop } from './shops';
import { remindOfSignIn } from './signIn';
import { superFund } from './superFund';
import { dayBoxes, remindOfLists, sevenDayBoxes } from './taskBoxes';
import { remindOfTriggerGifts, triggerGiftTimers } from './triggerGifts';

export const trade: Room = {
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
        forgetReceipts,
    ],
    newDay: payWeekCard,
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
        ...passTracks,
    ],
};
