import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { AnswerLayer } from '#app/game/uiBase/AnswerLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface UseDiamondParams {
    amount: number;
    callback?: () => void;
    /** Asked whatever the player has ticked before. */
    mustShow?: boolean;
    /** What they buy, as the player reads it. */
    purpose?: string;
}

/** Asks before diamonds are spent. With the tick set it is the last time until the game starts anew. */
export class PanelUseDiamondTips extends AnswerLayer.of('ui://提示/组件_消耗钻石')<UseDiamondParams> {
    static override readonly __cname = 'PanelUseDiamondTips';

    override init({ amount, callback, mustShow, purpose }: UseDiamondParams): void {
        const { com } = this;
        const { ModelRole } = DI.ModelMgr;
        com.setSelectedPage('用途', purpose ? '有' : '无');
        com.tm('text_purpose').text = purpose ?? '';
        com.tm('text_cost.text_cost').text = String(amount);
        com.tm('text_num').text = String(ModelRole.getPropertyById(roleProperty.diamond) ?? 0);
        com.setSelectedPage('必弹', mustShow ? '是' : '否');
        com.tm('btn_cancle').setClick(() => this.answer(), this);
        com.tm('btn_ok').setClick(() => {
            this.answer(() => {
                if (com.tm('btn_choose').selected) ModelRole.showDiamondTips = false;
                callback?.();
            });
        }, this);
    }
}

export const UseDiamondTips = GameLayerProxy.of('UseDiamondTips', PanelUseDiamondTips);
