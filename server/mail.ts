import type { Goods } from '#app/ref/goodsRules';
import { grant } from './goods';
import type { Turn } from './Turn';

/** Rewards that come while the player may be away. He has them at once. */
export function sendRewards(turn: Turn, goods: readonly Goods[]): void {
    grant(turn, goods);
}
