import type { Room } from '../rooms';
import { monthCard, payWeekCard, remindOfPermanentCard } from './cards';
import { dailyGift } from './dailyGift';
import { forgetReceipts } from './pay';
import { remindOfShop } from './shops';
import { superFund } from './superFund';

export const trade: Room = {
    timers: {},
    reminders: [remindOfPermanentCard, remindOfShop, forgetReceipts],
    newDay: payWeekCard,
    tracks: [dailyGift, monthCard, superFund],
};
