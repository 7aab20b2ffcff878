import { isRewardReady } from '#app/game/model/world/cityRules';

interface OwnCity {
    cityType: number;
    hasReward: boolean;
    state: number;
    take: number;
    yieldsDiamonds: boolean;
}

/** What a player finds in a city of his force. */
export function waitsInCity({
    cityType,
    hasReward,
    state,
    take,
    yieldsDiamonds,
}: OwnCity): '宝箱' | '钻石' | undefined {
    if (hasReward && isRewardReady(cityType, take, state)) return '宝箱';
    return yieldsDiamonds ? '钻石' : undefined;
}
