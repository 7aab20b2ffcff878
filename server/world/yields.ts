import { builtFor } from '#app/game/model/world/cityBuildRules';
import { diamondsWaiting, isRewardReady, Take } from '#app/game/model/world/cityRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdWorldCity } from '#protobuf/messages';
import type { Turn } from '../Turn';
import { cityOf } from './worldCities';

/* What a city gives to each member of the force that holds it. */

/** A city with the player's own part of it. */
export const seenCity = (turn: Turn, cityId: number): CmdWorldCity => ({
    ...cityOf(turn, cityId),
    ...turn.role.CmdWorldCity[cityId],
});

/** For its occupation, once; nothing while something is in the way. */
export function occupationReward(turn: Turn, cityId: number): Goods[] {
    const { take, state, tlCmdCityBuildLevel } = seenCity(turn, cityId);
    const { cityType } = turn.ref.RefMgrcity.getRef('id', cityId)!;
    if (!isRewardReady(cityType, take ?? Take.notYet, state)) return [];
    const more = builtFor('power_add', tlCmdCityBuildLevel, turn.ref) / 1000;
    return turn.ref.RefMgrcityType.getRef('type', cityType)!.occupyReward.map(({ resId, number }) => ({
        resId,
        number: resId === roleProperty.power ? Math.round(Number(number) * (1 + more)) : number,
    }));
}

/** With each hour. */
export function diamondsIn(turn: Turn, cityId: number): number {
    const { ref, now, state } = turn;
    const { value: yielding } = ref.RefMgrgameConfig.getRef('key', 'diamondSalaryCityList');
    return yielding.includes(cityId) ? diamondsWaiting(seenCity(turn, cityId), now, state.timeZone, ref) : 0;
}
