import { BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import type { BattleHeroBase } from '../data/BattleHeroBase';

/**
 * The higher, the nearer to the viewer: everybody on the left before everybody on the right, and the armies behind one
 * another as they stand.
 */
export function drawOrder({ fightType, idx }: BattleHeroBase, index?: BattleSoldierIndex): number {
    const isLeft = fightType === BattleFightType.atk;
    const middle = (isLeft ? 2000 : 1000) + 10 * idx;
    if (index === BattleSoldierIndex.front) return middle;
    const isBehind = index === BattleSoldierIndex.back;
    return isLeft === isBehind ? middle + 1 : middle - 1;
}
