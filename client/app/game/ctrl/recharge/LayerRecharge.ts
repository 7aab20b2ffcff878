/*
 * Lists two card entries first and the diamond products after them; a tap opens a card's page or
 * starts a payment. The server's replies fill `tlIds` and `states`, and the rows read both while
 * they are drawn, so `askServer` ends in `updateView`. `init` draws the list once before it asks
 * for anything, so the row code has to cope with state that is still empty.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import {
    RequestRechargeMonthCardInfo,
    RequestRechargePayInfo,
    RequestRechargePermanentCardInfo,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';

type Product = RefRows['payChannel'];

/** The first two rows: cards, which are sold on pages of their own. */
const CARDS = [
    { type: '月卡', tabName: 'ProxyTabActivityMonthCard' },
    { type: '永久卡', tabName: 'ProxyTabActivityPermanentCard' },
] as const;
type Card = (typeof CARDS)[number];

const HEIGHT = 286;

/** Diamonds for money. */
export class LayerRecharge extends GameLayer.of('ui://充值/组件_充值') {
    static override readonly __cname = 'LayerRecharge';
    /** Products that were bought before: the first time brings twice as many. */
    private tlIds: readonly number[] = [];
    private isDoubled = false;
    /** How far each card is. */
    private readonly states: Partial<Record<Card['type'], string>> = {};

    override init(): void {
        this.isDoubled = DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.firstRechargeDouble);
        this.com.tm('list').initVirtualList(this, this.renderListItem, this.onClickItem);
        this.updateView();
        followPurchases(this);
    }

    /**
     * The three requests go out together. If one reply is missing the method gives false before it
     * stores anything, so the list never mixes new and old state.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const [bought, month, permanent] = await Promise.all([
            this.ask(RequestRechargePayInfo, {}, how),
            this.ask(RequestRechargeMonthCardInfo, {}, how),
            this.ask(RequestRechargePermanentCardInfo, {}, how),
        ]);
        if (!bought || !month || !permanent) return false;
        this.tlIds = bought.tlIds;
        const { effect } = month.cmdMonthCardInfo;
        const { status, accumulMoney } = permanent.cmdPermanentCardInfo;
        const { value: threshold } = DI.Ref.RefMgrrechargeConfig.getRef('key', 'permanentCardRecharge');
        // With 30 paid and a threshold of 100 this reads "30/100元".
        const progress = StringUtil.format(FW.G_W('{0}/{1}元'), accumulMoney, threshold);
        this.states.月卡 = FW.G_W(effect ? '已激活' : '未激活');
        // `status` is an index here: 0 gives the progress, 1 gives "可激活", and a number past the
        // end finds nothing and falls back to "已激活".
        this.states.永久卡 = [progress, FW.G_W('可激活')][status] ?? FW.G_W('已激活');
        this.updateView();
        return true;
    }

    private updateView(): void {
        // Products must be marked `common` and not be hidden by their key. The cards are put in
        // front afterwards, so this filter never touches them.
        const products = DI.Ref.RefMgrpayChannel.getRefAll().filter(
            ({ common, key }) => common && !DI.ModelMgr.ModelPublicData.getIsHideChongzhi(key),
        );
        this.com.tm('list').update([...CARDS, ...products]);
    }

    private renderListItem(_: number, item: Com<'ui://充值/组件_充值_商品'>, row: Card | Product): void {
        stretchRow(this.com.tm('list'), item, HEIGHT);
        // Only cards have a `tabName`, which also narrows the type of the row. Both branches set
        // both pages, because a virtual list uses its items again and a card could otherwise keep
        // the mark of a product.
        if ('tabName' in row) {
            item.setSelectedPage('类型', row.type);
            item.setSelectedPage('首充', '否');
            // Until the first full set of replies there is no state, and the text stays empty.
            item.tm('文本_卡进度').text = this.states[row.type] ?? '';
            return;
        }
        const { id, diamond, key, path, redPacketNum } = row;
        item.setSelectedPage('类型', '钻石');
        // While the event is on and `tlIds` is [3], product 3 shows "否" and product 4 shows "是".
        // Without the event every product shows "否".
        item.setSelectedPage('首充', this.isDoubled && !this.tlIds.includes(id) ? '是' : '否');
        item.tm('文本_数量').text = String(diamond);
        item.tm('文本_金额').text = DI.ModelMgr.ModelRecharge.priceText(key);
        item.tm('icon').url = ResourceMgr.handlePath(path);
        const [min, max] = redPacketNum as [number, number];
        item.tm('文本_赠送').setVar('min', min).setVar('max', max).flushVars();
    }

    private onClickItem(_index: number, _item: Com, row: Card | Product): void {
        // A card isn't paid for here: its `tabName` tells the welfare page which tab to open.
        if ('tabName' in row) DI.CtrlMgr.CtrlActivity.openWelfareMain(row.tabName);
        else DI.ModelMgr.ModelRecharge.onPay(row.key, { fromType: 'common', id: row.id });
    }
}

export const ProxyRecharge = GameLayerProxy.of('ProxyRecharge', LayerRecharge);
