import type { RefRows } from '#app/generated/refGen/RefBase';
import type { Goods } from '#app/ref/goodsRules';

type Row = RefRows['achievementReward'];

/** The row of the reward that comes again and again. */
export const LOOP = 0;
export const TOP_LEVEL = 10;

/** Past the end of a list its last entry holds. */
const atLevel = (amounts: readonly number[], level: number): number => amounts[level - 1] ?? amounts.at(-1) ?? 0;

/** The points that a milestone takes at a merit level, or one round of the loop. */
export const meritTarget = ({ achievement, interval }: Row, level: number): number =>
    achievement * atLevel(interval, level);

export const basicReward = ({ reward, rewardInterval }: Row, level: number): Goods => ({
    resId: reward,
    number: atLevel(rewardInterval, level),
});

/** The loop has none. */
export const paidReward = ({ highReward, highRewardInterval }: Row, level: number): Goods | undefined =>
    highReward ? { resId: highReward, number: atLevel(highRewardInterval, level) } : undefined;

/** The points of the last milestone: beyond it begins the loop, and whoever has them goes on one level higher. */
export const topOfLadder = (rows: readonly Row[], level: number): number => meritTarget(rows.at(-1)!, level);

/** How often the loop was gone round. */
export function loopsDone(points: number, rows: readonly Row[], level: number): number {
    const loop = rows.find(({ id }) => id === LOOP)!;
    return Math.max(Math.floor((points - topOfLadder(rows, level)) / meritTarget(loop, level)), 0);
}
