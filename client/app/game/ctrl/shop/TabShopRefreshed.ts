/*
 * Adds a refresh button, a coin balance and a countdown to the shared shop tab. Subclasses name
 * the coin and send the requests; loading and refreshing both answer with Offers, and both answers
 * go through showOffers. It keeps the refresh count, from which the label and the price are worked
 * out, while the purchases made so far decide whether a refresh is allowed.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdShopGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { roleProperty } from '#app/generated/refGen/RefEnum';
import { canRefresh, freeRefreshes, refreshPrice } from '#app/game/model/shop/shopRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { TabShopBase } from './TabShopBase';

export interface Offers {
    tlCmdShopGoods: CmdShopGoods[];
    /** Of today. */
    refreshTimes: number;
}

/** A shop with a currency of its own, where all that was bought can be had once more: at midnight, or at once. */
export abstract class TabShopRefreshed extends TabShopBase {
    static override readonly __cname: string = 'TabShopRefreshed';
    /**
     * Taken from the latest reply, and 0 until one arrives.
     */
    private refreshTimes = 0;

    protected abstract readonly coin: roleProperty;
    protected abstract override askInfo(how?: 'quietly'): Promise<Offers | null>;
    protected abstract askToRefresh(): Promise<Offers | null>;

    private get parts(): Com<'ui://商店/组件_商店_竞技商店'> {
        // The cast passes through plain Com to reach this layout's type. A subclass's layout must
        // have the refresh button, the coin text and the countdown used here.
        return this.com as Com as Com<'ui://商店/组件_商店_竞技商店'>;
    }

    override init(): void {
        super.init();
        this.parts.tm('按钮_刷新').setClick(this.onClickRefreshBtn, this);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Fills the countdown at once instead of leaving it to the timer's first tick.
        this.updateDelay();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        return this.showOffers(await this.askInfo(how));
    }

    protected showOffers(reply: Offers | null): boolean {
        // Without a reply the old goods and the old count stay as they are, and the caller gets
        // false.
        if (!reply) return false;
        // Stored before the goods are shown, so that a view drawn from them reads the new count.
        this.refreshTimes = reply.refreshTimes;
        this.show(reply.tlCmdShopGoods);
        return true;
    }

    override updateView(): void {
        super.updateView();
        this.updateCoinCount();
        const free = freeRefreshes(this.refreshTimes, DI.Ref);
        const words = free ? FW.G_W('免费刷新({0})') : FW.G_W('{0}钻石刷新');
        const button = this.parts.tm('按钮_刷新');
        // While free refreshes are left `{0}` is their number, as in 免费刷新(3); at 0 the `||` falls
        // through to the price in diamonds, which fits the other wording.
        button.title = StringUtil.format(words, free || refreshPrice(this.refreshTimes, DI.Ref));
        button.grayed = !this.canRefresh;
    }

    private get canRefresh(): boolean {
        return canRefresh(this.getTlListData(), (row) => this.boughtOf(row));
    }

    updateCoinCount(): void {
        this.parts.tm('text_coin').text = String(DI.ModelMgr.ModelRole.getPropertyById(this.coin) ?? 0);
    }

    /** Each second: until midnight. */
    private updateDelay(): void {
        // In milliseconds, and rounded up below: 1,500 ms show as 2 seconds.
        const left = TimeUtil.getNextDay12(TimeUtil.now()) - TimeUtil.now();
        this.parts
            .tm('文本_倒计时')
            .setVar('time', TimeUtil.timeSec2HMSStr(Math.ceil(left / 1000)))
            .flushVars();
    }

    private onClickRefreshBtn(): void {
        // The button is greyed but still takes taps, so the check is made again here and the
        // player is told the reason.
        if (!this.canRefresh) return DI.showTip(FW.G_W('货架还是满的，买过再来刷新'));
        const price = refreshPrice(this.refreshTimes, DI.Ref);
        const refresh = async (): Promise<unknown> => this.showOffers(await this.askToRefresh());
        // The request sits in the callback, so it is sent only once spendDiamonds calls back.
        DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('刷新商品'), price, () => void refresh());
    }
}
