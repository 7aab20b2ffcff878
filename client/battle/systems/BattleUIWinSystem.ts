import type { Goods } from '#app/ref/goodsRules';
import type { CmdGoods } from '#protobuf/messages';
import type { Com } from '#platform/ui/Com';
import { BattleUIResultSystem } from './BattleUIResultSystem';

/** Of more goods than these the others are further down in the list. */
const SHOWN = 10;

/** The player has won, and what he gets for it. */
export class BattleUIWinSystem extends BattleUIResultSystem {
    static override readonly __cname: string = 'BattleUIWinSystem';
    protected readonly url = 'ui://战斗/战斗胜利';
    declare protected com: Com<'ui://战斗/战斗胜利'> | undefined;
    private guideReward: readonly Goods[] = [];

    /** While the letters are still on their way, a tap is none for the button. */
    override get wayOut(): Com | undefined {
        return this.effectRuning ? undefined : super.wayOut;
    }
    get effectRuning(): boolean {
        return !!this.com?.tmt('t0').playing;
    }

    /** What the tutorial adds to it. */
    get tlGuideReward(): readonly Goods[] {
        return this.guideReward;
    }
    set tlGuideReward(goods: readonly Goods[]) {
        this.guideReward = goods;
        this.updateView();
    }

    protected override get goods(): readonly CmdGoods[] {
        return [
            ...super.goods,
            ...this.guideReward.map(({ resId, number }) => ({ id: resId, number: String(number) })),
        ];
    }

    protected override updateView(): void {
        super.updateView();
        const list = this.com?.tm('list');
        if (!list) return;
        list.resizeToFit(SHOWN);
        this.putButtonBelow(list, this.goods.length);
    }

    override onClose(): void {
        if (!this.effectRuning) super.onClose();
    }
}
