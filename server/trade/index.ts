import type { Room } from '../rooms';
import { monthCard, payWeekCard, remindOfPermanentCard } from './cards';
import { dailyGift } from './dailyGift';
import { forgetReceipts } from './pay';
import { remindOfShop } from './shops';
import { superFund } from './superFund';
import { remindOfTriggerGifts, triggerGiftTimers } from './triggerGifts';

export const trade: Room = {
    timers: triggerGiftTimers,
    reminders: [remindOfPermanentCard, remindOfShop, remindOfTriggerGifts, forgetReceipts],
    newDay: payWeekCard,
    tracks: [dailyGift, monthCard, superFund],
};
