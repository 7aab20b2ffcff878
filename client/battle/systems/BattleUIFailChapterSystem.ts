import { BattleUIFailSystem } from './BattleUIFailSystem';
import { handOver } from './handOver';

/** The same for battles whose mode has a report of its own. */
export class BattleUIFailChapterSystem extends BattleUIFailSystem {
    static override readonly __cname = 'BattleUIFailChapterSystem';

    override onClose(): void {
        if (!handOver(this.battleECS)) super.onClose();
    }
}
