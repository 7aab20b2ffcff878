import { CityType } from '#app/game/model/world/cityRules';
import type { CmdWorldCityOrder } from '#protobuf/messages';

/** Orders of the table `gameOrder` that are seen over a city. */
export enum GameOrder {
    SIEGE = 1,
    GARRISON = 2,
    ATTACK_MARK = 6,
    DEFENCE_MARK = 7,
}

type Order = Pick<CmdWorldCityOrder, 'type' | 'endTime' | 'notice'>;

const firstOf =
    (...types: readonly GameOrder[]) =>
    (orders: readonly Order[], now: number): Order | undefined =>
        orders.find(({ type, endTime }) => types.includes(type) && endTime > now);

/** Of several, the first that still holds is shown. */
export const activeOrder = firstOf(GameOrder.SIEGE, GameOrder.GARRISON);
export const activeMark = firstOf(GameOrder.ATTACK_MARK, GameOrder.DEFENCE_MARK);

/** What `take` says of a city's reward. */
const [READY, TAKEN] = [1, 2];

interface OwnCity {
    cityType: number;
    hasReward: boolean;
    isAtWar: boolean;
    take: number;
    yieldsDiamonds: boolean;
}

/** What a player finds in a city of his force. Before the reward of most cities can be had, zombies have to go. */
export function waitsInCity({
    cityType,
    hasReward,
    isAtWar,
    take,
    yieldsDiamonds,
}: OwnCity): '宝箱' | '钻石' | undefined {
    const isSafe = cityType === CityType.capital || cityType === CityType.main;
    if (hasReward && !isAtWar && take !== TAKEN && (take === READY || isSafe)) return '宝箱';
    return yieldsDiamonds ? '钻石' : undefined;
}
