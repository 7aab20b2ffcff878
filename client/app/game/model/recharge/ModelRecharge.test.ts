/*
 * Checks how purchases leave `ModelRecharge` and how their results are shown, with `TestNet` in
 * place of the server and stubs in `DI` for the channel and the dialogs. Results don't come over
 * the net: the tests call `onPayBack` and `showTriggerGift` directly. `beforeEach` renews the net
 * and the stubs' calls, and `enter` then builds the model. `isFree` has to be set before `enter`,
 * since the model reads it only there.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestNet } from '#app/game/testing/TestNet';
import { ModelRecharge } from './ModelRecharge';
import { readExtra } from './payRules';

const DIAMOND = 6;
const TICKETS = { id: 210001, number: '2' };

const tip = { showRewardGet: vi.fn<(goods: unknown) => void>(), showPanelTip: vi.fn<(question: unknown) => void>() };
/**
 * `showTriggerGift` puts its list into this object; `clearAllMocks` clears the calls of the
 * functions but leaves the list.
 */
const gifts = { giftIdList: undefined, needOpenAgain: vi.fn<() => void>(), openTriggerGift: vi.fn<() => void>() };
const pay = vi.fn<() => void>();
const checkSuperFundShow = vi.fn<() => void>();
let isFree: boolean;
let net: TestNet;

beforeEach(() => {
    vi.clearAllMocks();
    isFree = false;
    net = new TestNet({ RechargeFundInfo: { accumulateNum: 0 }, SystemGm: {} });
    DI.CtrlMgr = { CtrlTip: tip, CtrlRechargeTriggerGift: gifts } as never;
    // The id becomes part of the key under which seen receipts are stored, here `seenPurchases_7`.
    DI.CacheMgr = { getCmdRole: () => ({ id: 7 }) } as never;
    DI.SDKMgr = { pay, endOrder: () => {} } as never;
    DI.ModelMgr = {
        ModelPublicData: { versionData: { isGMPay: () => isFree }, isFuncHide: () => false },
        ModelActivity: { checkSuperFundShow },
    } as never;
});

async function enter(): Promise<ModelRecharge> {
    const recharge = new ModelRecharge();
    recharge.afterEnterGame();
    await new Promise(setImmediate);
    return recharge;
}

test('a purchase goes to the channel, or as a command to a server for testing; it counts once it has arrived', async () => {
    const extra = { fromType: 'common', id: 3 };
    const recharge = await enter();
    recharge.onPay('goods_6', extra);
    expect(pay).toHaveBeenCalledExactlyOnceWith('goods_6', extra);
    isFree = true;
    // A second model is needed: the first one keeps the `isGMPay` it read on entering.
    const tester = await enter();
    tester.onPay('goods_6', extra);
    // `onPay` doesn't hand back the promise of the command, so the test lets a turn of the event
    // loop pass before it looks at what was asked.
    await new Promise(setImmediate);
    expect(net.asked.at(-1)).toEqual(['SystemGm', { cmd: 'recharge goods_6 {"fromType":"common","id":3}' }]);
    // Still the one call from the first model.
    expect(pay).toHaveBeenCalledOnce();
    expect(tester.rechargeMoney).toBe(false);
    tester.onPayBack({ tlCmdPayResult: [{ payDiamond: 60, tlCmdGoods: [{ id: DIAMOND, number: '60' }] }] });
    expect(tester.rechargeMoney).toBe(true);
    // The next role may never have paid.
    tester.exit();
    expect(tester.rechargeMoney).toBe(false);
});

test.each([
    [
        'diamonds alone are shown as many as were paid for',
        [{ id: DIAMOND, number: '1' }],
        [{ id: DIAMOND, number: '300' }],
    ],
    ['other goods are shown as they came', [{ id: DIAMOND, number: '1' }, TICKETS], undefined],
])('%s', async (_, tlCmdGoods, shown) => {
    const recharge = await enter();
    recharge.onPayBack({ tlCmdPayResult: [{ payDiamond: 300, tlCmdGoods }] });
    expect(tip.showRewardGet).toHaveBeenCalledExactlyOnceWith(shown ?? tlCmdGoods);
    expect(checkSuperFundShow).toHaveBeenCalledOnce();
    // The result has no `tips` and purchases aren't free here; either would open a panel.
    expect(tip.showPanelTip).not.toHaveBeenCalled();
});

test('a purchase that is told again is shown once; the server hears which ones were', async () => {
    const recharge = await enter();
    const tell = (receipt: number): void =>
        recharge.onPayBack({ tlCmdPayResult: [{ payDiamond: 0, tlCmdGoods: [TICKETS], receipt }] });
    // The third result repeats receipt 1, which is stored by then, so three results make two
    // displays.
    for (const receipt of [1, 2, 1]) tell(receipt);
    expect(tip.showRewardGet).toHaveBeenCalledTimes(2);
    // The first request reports 1 and 2, and its answer removes them from the store, so the second
    // reports none. Without an answer they would be sent again.
    for (const receipts of [[1, 2], []]) {
        await recharge.requestFund();
        expect(net.asked.at(-1)).toEqual(['RechargeFundInfo', { receipts }]);
    }
});

// Text that is cut off makes the parser throw, "null" parses but can't be destructured, and both
// end in the same catch. An id in quotes parses well and fails the integer check.
test.each([
    ['{"fromType":"valueGift","id":101}', { fromType: 'valueGift', id: 101 }],
    ['{"fromType":"valueGift"', undefined],
    ['{"fromType":"valueGift","id":"1"}', undefined],
    ['null', undefined],
    ['', undefined],
])('%j says which row was bought: %j', (text, extra) => {
    expect(readExtra(text)).toEqual(extra);
});

test('a gift that the server offers joins the others', async () => {
    const recharge = await enter();
    const cmdTriggerGiftInfo = { id: 9, endTime: 1 };
    recharge.showTriggerGift({ cmdTriggerGiftInfo });
    expect(gifts.giftIdList).toEqual([cmdTriggerGiftInfo]);
    expect(gifts.openTriggerGift).toHaveBeenCalledExactlyOnceWith({ cmdTriggerGiftInfo });
});

// No state yet counts as more to give. Of the other two, only grade 6 matches `ALL_TAKEN` in full;
// grade 5 differs in that one field, which is enough.
test.each([
    [undefined, true],
    [{ accumulMoney: 888, id: 0, grade: 5 }, true],
    [{ accumulMoney: 888, id: 0, grade: 6 }, false],
])('with %j the first recharge has more to give: %s', async (info, hasMore) => {
    const recharge = await enter();
    if (info) recharge.rfData = { cmdRechargeFirstInfo: info } as never;
    expect(recharge.checkGetAllForRF()).toBe(hasMore);
});
