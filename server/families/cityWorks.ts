/*
 * Lets a player set one of his heroes to work on a building of a city, shorten the wait and
 * collect the result. Starting stores an entry in role.cityWorks, marks the hero's place as
 * producing and books a 'cityBuilt' timer for that hero. When the timer comes, or is run early,
 * the hero is freed and the city gains the work. The entry itself stays in the list until the
 * player completes it, which also pays the reward.
 */
import { GameOrder } from '#app/game/model/world/orderRules';
import { workToNext } from '#app/game/model/world/cityBuildRules';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdCityBuild } from '#protobuf/messages';
import type { Timers } from '../rooms';
import type { Family } from '.';
import { grant, spend, spendTime } from '../player/goods';
import { ordersOf } from '../world/orders';
import { refuse } from '../Refusal';
import { checkLeader } from '../world/teams';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { buildOn, cityOf } from '../world/worldCities';

/** The hero has hard work, which keeps him from everything else. */
const BUILDS = 4;
/** What one hero gets done in one turn. */
const WORK = 200;

/** Heroes build in the cities of their force. */
export const cityWorks: Family = {
    CityBuildList: (turn, { cityId }) => ({
        tlCmdCityBuild: turn.role.cityWorks.filter((one) => one.cityId === cityId),
        tlCmdCityBuildLevel: cityOf(turn, cityId).tlCmdCityBuildLevel,
    }),

    CityBuildAction(turn, { cityId, cityBuildId: resId, heroResId: heroId }) {
        const { role, ref, now } = turn;
        const { force, state, tlCmdCityBuildLevel } = cityOf(turn, cityId);
        if (force !== role.CmdRole.force) refuse('notOurCity');
        if (state) refuse('cityAtWar');
        const { cityType } = ref.RefMgrcity.getRef('id', cityId)!;
        if (!ref.RefMgrcityType.getRef('type', cityType)!.build.includes(resId)) refuse('notBuildable');
        checkLeader(turn, heroId);
        const place = role.heroesInWorld[heroId]!;
        // A hero without a cityId counts as standing in the main city of his force. Forces count
        // from 1 and the list from 0, so force 2 looks at MAIN_CITIES[1].
        if ((place.cityId || MAIN_CITIES[force - 1]) !== cityId) refuse('sendHeroesFirst');
        // Work that is over but not yet collected blocks the building too, as its entry is still
        // in the list.
        if (role.cityWorks.some((one) => one.cityId === cityId && one.resId === resId)) refuse('isBuilding');
        // A building that nobody has worked on has no entry in the city, so it is taken as level 0
        // without exp.
        const level = tlCmdCityBuildLevel.find((one) => one.resId === resId) ?? { resId, level: 0, exp: 0 };
        if (workToNext(level, ref) === undefined) refuse('cityAtTop');

        const valueOf = (key: 'cityBuildConsumeAchievement' | 'cityBuildConsumeTime'): number =>
            ref.RefMgrgameConfig.getRef('key', key).value;
        // The checks on city, hero and building all stand above this line, so nothing has been
        // paid or stored when one of them refuses.
        spend(turn, [{ resId: roleProperty.achievement, number: valueOf('cityBuildConsumeAchievement') }]);
        // The config counts in seconds, the clock in milliseconds: a value of 600 ends the work
        // 600,000 after now.
        const endTime = now + 1000 * valueOf('cityBuildConsumeTime');
        const cmdCityBuild = { cityId, resId, heroId, startTime: now, endTime };
        role.cityWorks.push(cmdCityBuild);
        Object.assign(place, { produceCityId: cityId, produceType: BUILDS });
        turn.later('cityBuilt', endTime, heroId);
        return { cmdCityBuild, cmdCityBuildLevel: level };
    },

    CityBuildSpeedUp(turn, { cityId, cityBuildId, cmdGoods }) {
        const work = workOf(turn, cityId, cityBuildId);
        if (!work || turn.hasCome(work.endTime)) refuse('notBuilding');
        if (!cmdGoods) refuse('wrongNumber');
        work.endTime -= spendTime(turn, cmdGoods.id, Number(cmdGoods.number));
        // With 600,000 ms left, a gain of 300,000 books the timer again for the earlier end, while
        // a gain of 900,000 puts the end in the past and finishes the work within this request.
        if (work.endTime > turn.now) turn.later('cityBuilt', work.endTime, work.heroId);
        else endWork(turn, work.heroId);
        return { CmdCityBuild: work };
    },

    CityBuildComplete(turn, { cityId, cityBuildId }) {
        const { role, ref } = turn;
        const done = workOf(turn, cityId, cityBuildId);
        if (!done || !turn.hasCome(done.endTime)) refuse('notBuiltYet');
        // A client whose clock is ahead asks before the work has counted.
        if (done.endTime > turn.now) endWork(turn, done.heroId);
        // The entry may go only after endWork, because cityBuilt looks it up in this list and
        // would add nothing to the city without it.
        role.cityWorks = role.cityWorks.filter((one) => one !== done);
        role.built++;
        return {
            CmdCityBuild: done,
            tlCmdGoods: grant(turn, ref.RefMgrgameConfig.getRef('key', 'cityBuildReward').value),
        };
    },
};

/**
 * The key has to be the same word that turn.later and timerKey are given above and below.
 */
export const cityWorkTimers = { cityBuilt } satisfies Timers;

function workOf({ role }: Turn, cityId: number, resId: number): CmdCityBuild | undefined {
    return role.cityWorks.find((one) => one.cityId === cityId && one.resId === resId);
}

/** Ahead of its time. */
function endWork(turn: Turn, heroId: number): void {
    // Otherwise the timer would still be waiting for work that has already counted.
    delete turn.role.timers[timerKey('cityBuilt', heroId)];
    cityBuilt(turn, heroId);
}

/** A hero has done his turn. Nobody builds for those who have taken the city meanwhile. */
function cityBuilt(turn: Turn, heroId: number): void {
    const { role } = turn;
    const { force } = role.CmdRole;
    const place = role.heroesInWorld[heroId]!;
    const { produceCityId: cityId } = place;
    // The hero is freed whatever became of the city; the city id was read just before, since this
    // clears it.
    Object.assign(place, { produceCityId: 0, produceType: 0 });
    // The same hero may have an older entry for this city that is not collected yet. New entries
    // are pushed to the end, so the last match is the work that he has just done.
    const one = role.cityWorks.findLast((work) => work.heroId === heroId && work.cityId === cityId);
    if (one && cityOf(turn, cityId).force === force) buildOn(turn, cityId, one.resId, WORK + ordered(turn, cityId));
}

/** What orders of the force add: one holds in this city, the other from the main city in all. */
function ordered(turn: Turn, cityId: number): number {
    // With both orders in force, at effects of 50 and 30 for instance, a turn is worth 200 + 50 +
    // 30 = 280. Several orders of one type in a city count once.
    const { force } = turn.role.CmdRole;
    const holds = (city: number, type: GameOrder): number =>
        ordersOf(turn, force, city).some((order) => order.type === type)
            ? turn.ref.RefMgrgameOrder.getRef('type', type)!.effect
            : 0;
    return holds(cityId, GameOrder.CONSTRUCTION) + holds(MAIN_CITIES[force - 1]!, GameOrder.ADMINISTRATION);
}
