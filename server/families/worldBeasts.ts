/*
 * Passes requests about beasts on to the rules in world/beasts and shapes the answers. Handlers
 * that change something read the beasts afterwards, so the client sees the outcome at once.
 */
import type { Family } from '.';
import { beastsFor, expectBeasts, hunt, takeBeastReward, watchBeast } from '../world/beasts';

/** Beasts in cities of the world: players' heroes who are there fight them, and share in the reward. */
export const worldBeasts: Family = {
    WorldMonsterInvasion(turn) {
        // Has to come before the list is read.
        expectBeasts(turn);
        return { tlCmdWorldMonsterInvasionInfo: beastsFor(turn, turn.roleId) };
    },

    WorldClearMonster(turn, { cityId, tlHeroId }) {
        // A hero named twice fights once.
        const heroes = [...new Set(tlHeroId)];
        hunt(turn, cityId, heroes);
        const cmdWorldMonsterInvasionInfo = beastsFor(turn, turn.roleId).find((one) => one.cityId === cityId)!;
        return { cmdWorldMonsterInvasionInfo, tlHeroId: heroes };
    },

    WorldSelectMonsterBattle: (turn, { cityId, batchIndex }) => ({
        ...watchBeast(turn, cityId, batchIndex),
        serverTime: turn.now,
    }),

    WorldMonsterReward(turn, { cityId }) {
        // Taken first, so that the list below already shows the reward as taken.
        const tlCmdGoods = takeBeastReward(turn, cityId);
        return { tlCmdWorldMonsterInvasionInfo: beastsFor(turn, turn.roleId), tlCmdGoods };
    },
};
