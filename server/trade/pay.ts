import { readExtra } from '#app/game/model/recharge/payRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdPayResult } from '#protobuf/messages';
import { leaveRedPacket } from '../force/treasury';
import { grantWhatFits } from '../player/goods';
import { sendRewards } from '../player/mail';
import { tellOnce } from '../player/news';
import { refuse } from '../Refusal';
import { sendLeft } from '../settling';
import type { Order } from '../state';
import type { Turn } from '../Turn';
import { offers } from './offers';

/** What the purchase of a product would bring; `payExtra` says which screen sells, and defaults to the store. */
function offerOf(turn: Turn, key: string, payExtra?: string) {
    const product = turn.ref.RefMgrpayChannel.getRef('key', key) ?? refuse('noSuchProduct');
    const { fromType, id } = readExtra(payExtra) ?? { fromType: 'common', id: product.id };
    const offer = Object.hasOwn(offers, fromType) ? offers[fromType]!(turn, id) : undefined;
    return { product, sold: offer?.payKey === key ? { fromType, id, ...offer } : undefined };
}

/** The price in yuan. What the player can't have is refused before any money has moved. */
export function checkOrder(turn: Turn, key: string, payExtra?: string): number {
    const { product, sold } = offerOf(turn, key, payExtra);
    return sold ? product.rmb : refuse('notForSale');
}

/**
 * Somebody has paid for a product. What he has bought comes at once, as it was sold when he ordered it; if he has it by now, as
 * many diamonds as the product usually is. `payExtra` returns to the screen that sells.
 */
export function pay(
    turn: Turn,
    key: string,
    payExtra?: string,
    { orderKey, at: orderedAt }: Pick<Order, 'orderKey' | 'at'> = {},
): void {
    const { role, now } = turn;
    const { product, sold } = offerOf(turn.at(orderedAt ?? now), key, payExtra);
    const { rmb, diamond } = product;
    const none = { fromType: '', id: 0, goods: [{ resId: roleProperty.diamond, number: diamond }], mail: undefined };
    const { fromType, id, goods, mail } = sold ?? none;
    role.payments.push({ key, rmb, diamond, fromType, id, at: now, orderKey, orderedAt });
    const { given: tlCmdGoods, left } = grantWhatFits(turn, goods);
    sendRewards(turn, left, '充值商品', '买的东西太多，一时拿不下，剩下的都在这里。');
    if (mail) sendLeft(turn, [mail]);
    leaveRedPacket(turn, product);
    const payDiamond = tlCmdGoods.reduce(
        (sum, one) => sum + (one.id === roleProperty.diamond ? Number(one.number) : 0),
        0,
    );
    const result: CmdPayResult = {
        payDiamond,
        payExtra,
        goodsId: key,
        tlCmdGoods,
        receipt: now + role.payments.length,
        orderKey,
    };
    if (!sold) result.tips = `付款的时候，你要的那份已经买不到了。\n替你换成了${diamond}钻石。`;
    tellOnce(turn, { name: 'CmdPayResultBroMsg', message: { tlCmdPayResult: [result] } });
}
