import type { Goods } from '#app/ref/goodsRules';
import { grant } from './goods';
import { Refusal } from '../Refusal';
import type { Turn } from '../Turn';

/** Rewards that come while the player may be away. He has them at once. */
export function sendRewards(turn: Turn, goods: readonly Goods[]): void {
    for (const one of goods) {
        try {
            grant(turn, [one]);
        } catch (error) {
            // Many are paid in one turn: whoever can't hold any more keeps nobody else from his share.
            if (!(error instanceof Refusal)) throw error;
        }
    }
}
