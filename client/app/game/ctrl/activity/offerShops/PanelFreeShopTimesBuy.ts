/*
 * Offers one more step of extra purchases for diamonds. `init` works out price and remaining steps
 * from the configured price list, and `buy` hands the new count to the opener through `onBought`
 * before it closes the panel.
 */
import { DI } from '#app/controller/DI';
import { RequestShopFreeBuyExtraBuyTimes } from '#app/generated/requestMsg/RequestShopMsg';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface Params {
    /** How often more was bought today. */
    extraBuyTimes: number;
    onBought: (extraBuyTimes: number) => void;
}

/** Sells more purchases for the day, a few times, each time for more. */
export class PanelFreeShopTimesBuy extends GamePanel.of('ui://活动_限时免单/组件_活动_限时免单_购买次数')<Params> {
    static override readonly __cname = 'PanelFreeShopTimesBuy';

    override init({ extraBuyTimes, onBought }: Params): void {
        const { com } = this;
        const { RefMgrshopConfig, RefMgrroleProperty } = DI.Ref;
        const { value: prices } = RefMgrshopConfig.getRef('key', 'shopFreeBuyShopCount');
        // The list holds one price per step, so its length is the limit. With prices 10, 20, 30
        // and one step bought, 2 are left and the next costs `prices[1]`, 20.
        const left = Math.max(prices.length - extraBuyTimes, 0);
        com.tm('文本_增加次数').setVar('time', RefMgrshopConfig.getRef('key', 'shopFreeBuyTimes').value).flushVars();
        com.tm('文本_剩余次数').setVar('time', left).flushVars();
        com.tm('icon').url = `ui://公用0/${RefMgrroleProperty.getRef('id', roleProperty.diamond)!.littleIcon}`;
        // When all steps are used the index runs past the end, and the last price is shown instead
        // of `undefined`.
        com.tm('文本_消耗数量').text = String(prices[extraBuyTimes] ?? prices.at(-1));
        com.tm('按钮_确定').grayed = !left;
        com.tm('按钮_确定').setClick(() => this.buy(onBought), this);
        com.tm('按钮_取消').setClick(() => this.unload(), this);
        com.toCenter();
    }

    private async buy(onBought: Params['onBought']): Promise<void> {
        const reply = await this.ask(RequestShopFreeBuyExtraBuyTimes);
        if (!reply) return;
        onBought(reply.extraBuyTimes);
        this.unload();
    }
}

export const FreeShopTimesBuy = GamePanelProxy.of('FreeShopTimesBuy', PanelFreeShopTimesBuy);
