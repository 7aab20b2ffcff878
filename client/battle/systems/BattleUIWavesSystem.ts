import type { Com } from '#platform/ui/Com';
import { BattleUIResultSystem, VICTORY } from './BattleUIResultSystem';

/** Wave after wave came, and the last one was too much: what counts is how many were beaten. */
export class BattleUIWavesSystem extends BattleUIResultSystem {
    static override readonly __cname = 'BattleUIWavesSystem';
    protected readonly url = 'ui://战斗/战斗尸潮';
    protected override readonly picture = VICTORY;
    declare protected com: Com<'ui://战斗/战斗尸潮'> | undefined;

    protected override init(): void {
        super.init();
        this.com!.tm('文本_波数').setVar('num', this.battleECS.battleData.wavesBeaten).flushVars();
    }
}
