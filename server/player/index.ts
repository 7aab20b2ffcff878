/*
 * Gathers what the player modules and four families contribute into one Room: timers, reminders,
 * the start of a day and earnings.
 */
import { buildingTimers } from '../families/building';
import { openPods, remindOfPods } from '../families/drawcard';
import { soldierTimers } from '../families/soldier';
import { techTimers } from '../families/tech';
import type { Room } from '../rooms';
import { auctionTimers } from './auction';
import { beginDay, cityTimers } from './city';
import { remindOfMails } from './mail';
import { forgetNews } from './news';
import { remindOfRecruits } from './recruiting';
import { titleTimers } from './titles';

/**
 * The timers are merged by key, so of two modules using the same one only the later would remain.
 */
export const player = {
    timers: { ...auctionTimers, ...buildingTimers, ...cityTimers, ...soldierTimers, ...techTimers, ...titleTimers },
    reminders: [remindOfMails, remindOfPods, remindOfRecruits, forgetNews],
    newDay: beginDay,
    earnings: [openPods],
} satisfies Room;
