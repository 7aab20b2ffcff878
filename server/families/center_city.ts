/*
 * Answers requests about the capital: who holds it, the daily reward for its holders, the rankings
 * of the war and the rewards for merit in it. The running ranking is worked out when asked for,
 * the last one is read from the world's state, and both are cut into pages by pageOf.
 */
import type { Family } from '.';
import { Post } from '#app/game/model/main/postRules';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { capitalAchievements, dailyClaim, isDailyRewardTaken, meritOf, ranking } from '../world/capitalWar';
import { claim } from '../player/claim';
import { holderOf } from '../force/posts';
import { grant } from '../player/goods';
import { pageOf } from '../pages';
import { refuse } from '../Refusal';
import { take, taken } from '../trade/tracks';
import { cityOf } from '../world/worldCities';

/** The capital: whose it is, who fights for it, and what both bring. */
export const centerCity: Family = {
    CenterCityInfo(turn) {
        const { force } = cityOf(turn, CAPITAL);
        // A capital that nobody holds has no president to look up, and a force may have left the
        // post empty; both give no name.
        const leaderName = force === NOBODY ? undefined : holderOf(turn, force, Post.president)?.CmdRole.name;
        return { takeDailyReward: isDailyRewardTaken(turn), forceId: force, leaderName };
    },

    CenterCityTakeDailyReward(turn) {
        if (cityOf(turn, CAPITAL).force !== turn.role.CmdRole.force) refuse('capitalNotOurs');
        if (turn.state.world.capitalWar.isOn) refuse('capitalContested');
        // The claim comes before the goods, so that nothing has been handed out if it breaks off.
        claim(turn, ...dailyClaim(turn));
        return { tlCmdGoods: grant(turn, turn.ref.RefMgrcenterConfig.getRef('key', 'dailyReward').value) };
    },

    // ---- the ranking

    CenterCityRank(turn, { type, ...asked }) {
        // Force 0 asks for the ranking of everybody. OWN_FORCE may stand further down because it
        // is read only when a request comes.
        const all = ranking(turn, type === OWN_FORCE ? turn.role.CmdRole.force : 0);
        const { rows, myIndex, totalPage } = pageOf(turn, all, asked);
        // myIndex is left out of the answer when pageOf gives none or 0.
        return { tlCmdCenterCityRank: rows, totalPage, ...(myIndex && { myIndex }) };
    },

    CenterCityLastRank(turn, asked) {
        const { ranking: all, winner: forceId } = turn.state.world.capitalWar;
        return { tlCmdCenterCityRank: pageOf(turn, all, asked).rows, forceId };
    },

    // ---- what one has achieved

    CenterCityTaskInfo: (turn) => ({ achieveMent: meritOf(turn), tlId: taken(turn, capitalAchievements) }),

    CenterCityTakeTaskReward(turn, { id }) {
        // The fields are worked out in this order, so tlId already contains the reward that was
        // just taken. Swapped, the list would be out of date.
        return { tlCmdGoods: take(turn, capitalAchievements, id), tlId: taken(turn, capitalAchievements) };
    },
};

/** The kind of ranking that lists only the player's own force. */
const OWN_FORCE = 1;
