import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';

interface Deal<Reply> {
    goods: readonly Goods[];
    price: Goods;
    /** Sends the request that buys. */
    ask: () => Promise<Reply | null>;
    onBought: (reply: Reply) => unknown;
}

/**
 * Buys something for one of the game's own currencies, from any window: says when there isn't enough, asks before it spends
 * diamonds, and shows what came.
 */
export function buyGoods<Reply extends { tlCmdGoods: readonly CmdGoods[] }>(deal: Deal<Reply>): void {
    const { goods, price, ask, onBought } = deal;
    const { ModelRole } = DI.ModelMgr;
    if (!ModelRole.isPropertyOKById(price.number, price.resId, true)) return;
    const buy = async (): Promise<void> => {
        const reply = await ask();
        if (!reply) return;
        onBought(reply);
        const usual = goods.map(({ resId, number }) => ({ id: resId, number: String(number) }));
        DI.CtrlMgr.CtrlTip.showRewardGetMayCrit(reply.tlCmdGoods, usual);
    };
    const diamonds = price.resId === roleProperty.diamond ? Number(price.number) : 0;
    ModelRole.spendDiamonds(goods, diamonds, () => void buy());
}
