import { BattleUIWinSystem } from './BattleUIWinSystem';
import { handOver } from './handOver';

/** A chapter of the hero relic is won: its report follows. */
export class BattleUIWinChapterSystem extends BattleUIWinSystem {
    static override readonly __cname: string = 'BattleUIWinChapterSystem';

    override onClose(): void {
        if (!this.effectRuning && !handOver(this.battleECS)) super.onClose();
    }
}
