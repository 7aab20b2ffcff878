import type { RefBase } from '#app/generated/refGen/RefBase';
import { hourOfServerDay } from '#app/utils/eventRules';
import type { Goods } from '#app/ref/goodsRules';

/** The contest for the lead of each force begins with the world, and ends on this day at this hour. */
export const CONTEST = { day: 2, hour: 20 };

export const contestEnd = ({ startDate, timeZone }: { startDate: number; timeZone: number }): number =>
    hourOfServerDay(CONTEST.day, CONTEST.hour, startDate, timeZone);

/** What a place is worth at the end. */
export const contestReward = (place: number, { RefMgrforceAchievementRank }: RefBase): readonly Goods[] =>
    RefMgrforceAchievementRank.getRefAll().find(({ startRank, endRank }) => startRank <= place && place <= endRank)
        ?.reward ?? [];
