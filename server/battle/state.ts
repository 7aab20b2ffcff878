import type { KeptBattle } from './battles';
import type { LiveBattle } from './liveBattles';

export interface BattlesState {
    /** Battles that were fought, by number, and the last one's. */
    battles: Record<number, KeptBattle>;
    lastBattle: number;
    /** Battles that go on for a while, by the place where they do. */
    liveBattles: Record<number, LiveBattle>;
    /** By number: those whose place another one has taken, for who still watches. */
    pastBattles: Record<number, LiveBattle>;
}

export const newBattles = (): BattlesState => ({ battles: {}, lastBattle: 0, liveBattles: {}, pastBattles: {} });
