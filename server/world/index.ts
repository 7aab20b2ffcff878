/*
 * Gathers what the world's modules contribute to the server, so that timers, reminders, earnings
 * and reward tracks can be reached through one object.
 */
import { cityWorkTimers } from '../families/cityWorks';
import type { Room } from '../rooms';
import { beastTimers } from './beasts';
import { capitalAchievements, remindOfCapital } from './capitalWar';
import { marchTimers } from './marches';
import { meritTimers } from './merit';
import { meritTracks } from './meritTracks';
import { cityIncome } from './newWorld';
import { remindOfReports } from './reports';
import { siegeTimers } from './sieges';
import { warTimers } from './warEvenings';
import { zombieTimers } from './zombieSieges';

/**
 * Timers are merged by key, so of two with the same name the later spread would win. With
 * satisfies the shape is checked against Room while the exact types are kept.
 */
export const world = {
    timers: {
        ...beastTimers,
        ...cityWorkTimers,
        ...marchTimers,
        ...meritTimers,
        ...siegeTimers,
        ...warTimers,
        ...zombieTimers,
    },
    reminders: [remindOfCapital, remindOfReports],
    earnings: [cityIncome],
    tracks: [capitalAchievements, ...meritTracks],
} satisfies Room;
