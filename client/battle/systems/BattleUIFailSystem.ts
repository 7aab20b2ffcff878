import { BattleUIResultSystem } from './BattleUIResultSystem';

/** The player has lost. */
export class BattleUIFailSystem extends BattleUIResultSystem {
    static override readonly __cname: string = 'BattleUIFailSystem';
    protected readonly url = 'ui://战斗/战斗失败';
}
