/*
 * Shows how many tickets the player holds and needs, and what the draw costs without them. The
 * caller hands in both the draw and the receiver of the tick box, so the panel itself sends
 * nothing. Cancelling only closes it, and the tick is then not passed on.
 */
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { costShown, recruitCost } from './recruitCost';

interface Shortage {
    caller: object;
    /** Draws for the price: false stands for "without tickets". */
    callBack: (type: number, withTickets: boolean) => unknown;
    drawCardType: number;
    /** Hears whether the player wants to be told again. */
    onAnswer: (isTired: boolean) => void;
}

/** Tickets are short: the player may pay the price instead. */
export class PanelHeroZhaomuTip extends GamePanel.of('ui://英雄招募/组件_英雄_招募_不足')<Shortage> {
    static override readonly __cname = 'PanelHeroZhaomuTip';

    override init({ caller, callBack, drawCardType, onAnswer }: Shortage): void {
        const { com } = this;
        const { row, ticketId, held, needed } = recruitCost(drawCardType);
        com.tm('text_tip')
            .setVar('zhaomutype', DI.Ref.getRefNameById(ticketId))
            .setVar('text_has', `[color=#52a731]${held}[/color]`)
            .setVar('text_need', needed)
            .flushVars();
        // This is the price, such as 400, while the variable of the same name in text_tip is the
        // number of tickets needed.
        com.tm('text_need').text = String(row.priceValue);
        com.icon = costShown(drawCardType).icon;
        com.tm('btn_cancel').setClick(this.unload, this);
        com.tm('btn_ok').setClick(() => {
            // Read before the panel unloads, and passed on even if the player turns out to be
            // unable to pay.
            onAnswer(com.tm('按钮_勾选').selected);
            this.unload();
            if (DI.ModelMgr.ModelRole.isPropertyOKById(row.priceValue, row.priceType, true)) {
                // The callback comes as a bare method, so it needs its caller back as this.
                callBack.call(caller, drawCardType, false);
            }
        }, this);
    }
}

export const ProxyHeroZhaomuTip = GamePanelProxy.of('ProxyHeroZhaomuTip', PanelHeroZhaomuTip);
