import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** Sells a product for its price, which is always paid at once here. `payExtra` says which screen sells, and comes back to it. */
export function pay(turn: Turn, key: string, payExtra = ''): void {
    const product = turn.ref.RefMgrpayChannel.getRef('key', key) ?? refuse('商品不存在');
    const { diamond, rmb } = product;
    turn.role.payments.push({ key, rmb, at: turn.now });
    const tlCmdGoods = grant(turn, [{ resId: roleProperty.diamond, number: diamond }]);
    turn.push('CmdPayResultBroMsg', { tlCmdPayResult: [{ payDiamond: diamond, payExtra, goodsId: key, tlCmdGoods }] });
}
