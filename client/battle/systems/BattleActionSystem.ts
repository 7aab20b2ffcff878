import { BattleActionSystemBase } from '#app/game/battle/BattleActionSystemBase';
import type { BattleECS } from '../BattleECS';

/** What is done in a replay. */
export class BattleActionSystem extends BattleActionSystemBase<BattleECS> {
    static override readonly __cname = 'BattleActionSystem';
}
