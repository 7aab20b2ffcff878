import type { Goods } from '#app/ref/goodsRules';
import type { CmdGoods } from '#protobuf/messages';
import type { Com } from '#platform/ui/Com';
import { deedsInWords } from '../outcome';
import { BattleUIResultSystem, VICTORY } from './BattleUIResultSystem';

/** Of the forces, by their numbers; nobody else has one. */
const FLAGS = ['无', '1', '2', '3'] as const;

/** The player has won, and what he gets for it. */
export class BattleUIWinSystem extends BattleUIResultSystem {
    static override readonly __cname: string = 'BattleUIWinSystem';
    protected readonly url = 'ui://战斗/战斗胜利';
    protected override readonly picture = VICTORY;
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

    protected override init(): void {
        super.init();
        const { battleData } = this.battleECS;
        const winner = battleData.tmBattleForce.get(battleData.battleWinFightType!)?.fightForce ?? 0;
        this.com!.setSelectedPage('阵营', FLAGS[winner] ?? '无');
        this.com!.tm('文本_战绩').text = deedsInWords(battleData, this.isForCity);
    }

    protected override updateView(): void {
        super.updateView();
        if (this.com) this.putButtonBelow(this.com.tm('list'), this.goods.length);
    }

    /** Nobody hears a tap that does nothing. */
    override update(): void {
        super.update();
        if (this.com) this.com.tm('按钮_关闭').touchable = !this.effectRuning;
    }

    override onClose(): void {
        if (!this.effectRuning) super.onClose();
    }
}
