import type { CmdGoods } from '#protobuf/messages';
import { BattleUIResultSystem } from './BattleUIResultSystem';

/** The player has won, and what he gets for it. */
export class BattleUIWinSystem extends BattleUIResultSystem {
    static override readonly __cname: string = 'BattleUIWinSystem';
    protected readonly url = 'ui://战斗/战斗胜利';
    private guideReward: readonly CmdGoods[] | undefined;

    /** While the letters are still on their way, a tap is none for the button. */
    get effectRuning(): boolean {
        return !!this.com?.tmt('t0').playing;
    }

    /** What the tutorial wants to be seen here. */
    get tlGuideReward(): readonly CmdGoods[] | undefined {
        return this.guideReward;
    }
    set tlGuideReward(goods: readonly CmdGoods[] | undefined) {
        this.guideReward = goods;
        this.updateView();
    }

    protected override get goods(): readonly CmdGoods[] {
        return this.guideReward ?? super.goods;
    }

    override onClose(): void {
        if (!this.effectRuning) super.onClose();
    }
}
