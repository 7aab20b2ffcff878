import { roleProperty } from '#app/generated/refGen/RefEnum';
import { times } from '#app/ref/goodsRules';
import type { Earning } from '../settling';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { endHunts } from './beasts';
import { GOAL, goalsOf } from './goals';
import { siegeTimers } from './sieges';
import { cityOf, settleCities } from './worldCities';
import { diamondsIn, occupationReward } from './yields';

/* With each season the world's cities are as on a first day. */

/** Battles that have begun are decided; those that are over have been paid for. Whoever only waits before a city goes home. */
export function endBattles(turn: Turn): void {
    const { sieges, liveBattles } = turn.before.world;
    for (const [id, { fighting }] of Object.entries(sieges)) {
        const cityId = Number(id);
        const begins = liveBattles[cityId]?.startTime ?? Infinity;
        if (fighting.length && begins <= turn.now) siegeTimers.siegeOver(turn, cityId);
        Object.assign(cityOf(turn, cityId), { state: 0, tlForce: [] });
    }
    endHunts(turn);
}

/** What waits for the player in cities of his force, and for what he has built there. */
export const cityIncome: Earning = {
    title: '城池收益',
    collect(turn, isSeasonOver) {
        if (!isSeasonOver) return [];
        const { role, ref, state } = turn;
        const { force } = role.CmdRole;
        const cities = Object.values(state.world.CmdWorldCity).flatMap((city) => (city.force === force ? city.id : []));
        return [
            ...cities.flatMap((id) => occupationReward(turn, id)),
            { resId: roleProperty.diamond, number: cities.reduce((sum, id) => sum + diamondsIn(turn, id), 0) },
            ...times(ref.RefMgrforce.getRef('id', force)?.reward ?? [], goalsOf(turn).waiting.length),
            ...times(ref.RefMgrgameConfig.getRef('key', 'cityBuildReward').value, role.cityWorks.length),
        ];
    },
};

/** Everybody is at home, and cities and goals are as they were at first. */
export function beginAnew(turn: Turn): void {
    const { state, before, ref } = turn;
    Object.assign(state.world, {
        CmdWorldCity: {},
        CmdMarch: {},
        sieges: {},
        liveBattles: {},
        pastBattles: {},
        warCities: [],
        undecided: [],
    });
    settleCities(state, ref);
    for (const force of Object.values(state.world.forces)) Object.assign(force, { CmdWorldCity: {}, goals: [] });
    state.world.isContestPlanned = false;
    for (const { CmdRole } of Object.values(before.roles)) {
        const { role } = turn.as(CmdRole.id);
        for (const { heroId } of role.cityWorks) delete role.timers[timerKey('cityBuilt', heroId)];
        for (const hero of Object.values(role.heroesInWorld)) {
            Object.assign(hero, { cityId: 0, battleIndex: 0, produceCityId: 0, produceType: 0 });
        }
        const claimed = Object.entries(role.claimed).filter(([key]) => !key.startsWith(`${GOAL} `));
        Object.assign(role, {
            CmdWorldCity: {},
            attackers: [],
            cityWorks: [],
            claimed: Object.fromEntries(claimed),
        });
    }
}
