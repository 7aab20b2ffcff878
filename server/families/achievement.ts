/*
 * Answers the requests about merit: what a player has reached, which rewards he took, and how he
 * ranks. Rewards lie on tracks that `take` and `takeWaiting` pay out from. `rewardsTaken` reads
 * the same tracks for both the info and the reward response, so the client gets them in one form.
 */
import { LOOP } from '#app/game/model/achievement/meritLadder';
import { meritEnds } from '#app/game/model/achievement/meritRules';
import { ALL } from '#app/ref/goodsRules';
import { membersOf } from '../force/members';
import { rankedBy } from '../force/rankings';
import { pageOf } from '../pages';
import { paid } from '../trade/ledger';
import { take, taken, takeWaiting } from '../trade/tracks';
import type { Turn } from '../Turn';
import { loopsWaiting, meritActivation, meritLadders, meritTracks } from '../world/meritTracks';
import type { Family } from '.';

export const achievement: Family = {
    AchievementInfo(turn) {
        const { merit, meritLevel } = turn.role;
        return {
            level: meritLevel,
            achievement: merit,
            endTime: meritEnds(turn.now, turn.calendar),
            ...rewardsTaken(turn),
            rechargeMoney: paid(turn.role).rmb,
            activeReward: taken(turn, meritActivation).length > 0,
        };
    },

    /** All that a milestone has to give, or the loop. */
    AchievementReward(turn, { id }) {
        const { milestones, paidMilestones } = meritLadders;
        // `ALL` empties the whole list of merit tracks, while a single id is looked for only on
        // the free and the paid milestones. This has to run before `rewardsTaken`, or the response
        // would still show the old state.
        const tlCmdGoods = takeWaiting(turn, id === ALL ? meritTracks : [milestones, paidMilestones], id);
        return { tlCmdGoods, ...rewardsTaken(turn) };
    },

    AchievementActiveReward: (turn) => ({ tlCmdGoods: take(turn, meritActivation, 1) }),

    /** By the merit of the year; with `force` only its members. */
    AchievementRank(turn, { force, ...asked }) {
        // Force 0 counts as none given, so everybody is ranked.
        const all = rankedBy(turn, 'merit', force ? membersOf(turn, force) : undefined);
        const { rows, ...rest } = pageOf(turn, all, asked);
        const tlCmdAchievementRank = rows.map(({ value, name, ...row }) => ({
            ...row,
            roleName: name,
            achievement: value,
        }));
        return { tlCmdAchievementRank, ...rest };
    },
};

function rewardsTaken(turn: Turn): { tlReward: number[]; tlHighReward: number[]; loopRewardCount: number } {
    const { milestones, paidMilestones } = meritLadders;
    // The loop shares the track of the free milestones, but is no milestone: it is taken out of
    // the list, and what waits of it is told as a number.
    return {
        tlReward: taken(turn, milestones).filter((id) => id !== LOOP),
        tlHighReward: taken(turn, paidMilestones),
        loopRewardCount: loopsWaiting(turn),
    };
}
