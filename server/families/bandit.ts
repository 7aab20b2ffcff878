/*
 * Answers requests about rallies, in which players of one force send heroes against a boss
 * together. Most of the work is handed to the rally functions; what is decided here is which
 * rallies a player sees, which he may join and which reward a box holds. A player can go one level
 * beyond the highest he has reached.
 */
import { bosses, bossOf } from '#app/game/model/main/rallyRules';
import type { Family } from '.';
import { battleAgain } from '../battle/battles';
import { call, callForRally, join, rallyWith, shownRally, takeBox, withdraw } from '../force/rallies';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';

/** Rallies of the player's force against zombies. */
export const bandit: Family = {
    BanditInfo(turn) {
        const { CmdRole, rallyLevel: currentLevel, rallyBoxes } = turn.roleNow;
        const all = bosses(turn.ref).map(({ id }) => shownRally(turn, CmdRole.force, id));
        // Rallies that no hero has joined aren't shown.
        const tlCmdBandit = all.filter(({ tlCmdBanditHero }) => tlCmdBanditHero.length);
        // At level 3, a rally of level 4 or lower will do, but one of level 5 won't. The list is
        // already made, so a rally called for here isn't in this answer.
        if (!tlCmdBandit.some(({ level }) => level <= currentLevel + 1)) callForRally(turn, CmdRole.force);
        const tlCmdBanditReward = rallyBoxes.toSorted((a, b) => a.order - b.order);
        return { tlCmdBanditReward, tlCmdBandit, currentLevel };
    },

    BanditTeam(turn, { level }) {
        if (!bossOf(level, turn.ref)) refuse('notFound');
        return { cmdBandit: shownRally(turn, turn.role.CmdRole.force, level) };
    },

    BanditJoin(turn, { id, heroId }) {
        const { level } = rallyWith(turn, id);
        if (level > turn.role.rallyLevel + 1) refuse('beatLevelBefore');
        // A hero named twice joins once.
        join(turn, level, [...new Set(heroId)]);
    },

    BanditHeroCacel: (turn, { id, heroId }) => withdraw(turn, id, heroId),

    BanditPublish: (turn, { id }) => call(turn, id),

    BattleBandit(turn, { id }) {
        const { battleId } = rallyWith(turn, id).rally;
        return { tlCmdBattleWrap: battleId ? battleAgain(turn, battleId) : [] };
    },

    BanditTakeReward(turn, { order }) {
        // The box says which boss it came from and which of that boss's two rewards it holds.
        const { level, one } = takeBox(turn, order);
        const { reward, rewardOne } = bossOf(level, turn.ref)!;
        return { tlCmdGoods: grant(turn, one ? rewardOne : reward) };
    },
};
