import { DI } from '#app/controller/DI';
import { BattleUIResultSystem } from './BattleUIResultSystem';

/** The battle is over, and nobody can tell who has won. */
export class BattleUIEndSystem extends BattleUIResultSystem {
    static override readonly __cname = 'BattleUIEndSystem';
    protected readonly url = 'ui://战斗/战斗结束';

    protected override init(): void {
        super.init();
        this.com!.tm('按钮_回放').setClick(this.onReShow, this);
    }

    onReShow(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
