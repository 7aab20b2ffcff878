import { BattleUIWinChapterSystem } from './BattleUIWinChapterSystem';

/** A bout of the compete ranking is won: its record follows. */
export class BattleUIWinArenaSystem extends BattleUIWinChapterSystem {
    static override readonly __cname = 'BattleUIWinArenaSystem';
}
