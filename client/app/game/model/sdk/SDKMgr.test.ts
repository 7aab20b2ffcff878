/*
 * Checks the account service and the life of an order against a mocked FW.Http.post, with DremoSDK
 * as publisher. An order is sent again while no answer comes; then the manager either waits until
 * the purchase is told or hands the order to the publisher. The tests steer this by what post and
 * hearPurchases answer. Promises that never resolve hold an order open, and endOrder lets it go.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { SDKMgr } from './SDKMgr';
import { SDKUtil } from './SDKUtil';

const post = vi.fn<(url: string, form: object) => Promise<unknown>>();
const showTip = vi.fn<(text: string) => void>();
const hearPurchases = vi.fn<() => Promise<object | null>>();
const logged = (['log', 'warn', 'error'] as const).map((level) =>
    vi.spyOn(console, level).mockImplementation(() => {}),
);

beforeEach(() => {
    // A reset also drops answers that a test has queued and not used up, so that they can't leak
    // into the next one.
    post.mockReset();
    showTip.mockReset();
    hearPurchases.mockReset().mockResolvedValue({});
    FW.Http = { post } as never;
    // Pauses between two attempts end at once. A mock that gave null for good would therefore loop
    // without ever letting a timer run; end such a row with an answer or a pending promise.
    vi.spyOn(FW.Task, 'delay').mockResolvedValue();
    DI.showTip = showTip;
    DI.CacheMgr = { getCmdRole: () => ({ id: 7 }) } as never;
    DI.ModelMgr = {
        ModelAccount: { getOpenID: () => '12', getLoginToken: () => 'token' },
        ModelServer: {
            serverId: 1,
            getPayInfoById: (key: string) =>
                key === 'goods_6' ? { id: key, name: '60钻石', payConfig: { price: '6' } } : undefined,
        },
        ModelPublicData: {
            getLoginUrl: () => 'login',
            getRegisterUrl: () => 'register',
            getChannelCode: () => 'a-b-1',
            serverDataAfterLogin: { requestPayConfiData: async () => true },
            serverBackstageData: { getPayUrl: () => 'pay' },
        },
        ModelRecharge: { hearPurchases },
    } as never;
});

// The numeric id 12 comes back as text and lastTime as timeStamp. Only the fields listed here are
// compared.
test.each([
    [
        { code: 0, id: 12, lastTime: 345, token: 't' },
        { openId: '12', timeStamp: 345, token: 't', isOK: true },
    ],
    [{ id: 12, lastTime: 345, token: 't' }, { isOK: true }],
    [{ code: '0' }, { isOK: false, tip: 'login account error' }],
    [
        { code: 5, desc: 'why' },
        { isOK: false, tip: 'why', said: 'why' },
    ],
    [null, { isOK: false, tip: '账号登录失败. result null' }],
])('the account service answers %j', async (reply, expected) => {
    post.mockResolvedValueOnce(reply);
    expect(await SDKUtil.instance.login('name', 'secret')).toMatchObject(expected);
    expect(JSON.stringify(logged.map(({ mock }) => mock.calls))).not.toContain('secret');
});

test('an account without a name isn’t asked for; one to register may have none', async () => {
    expect(await SDKUtil.instance.login('', 'x')).toMatchObject({ isOK: false });
    expect(post).not.toHaveBeenCalled();
    post.mockResolvedValueOnce({});
    expect(await SDKUtil.instance.registAccount()).toEqual({ userName: '', password: '', isOK: true });
    expect(post.mock.calls[0]![1]).toMatchObject({ status: 0, userName: '', password: '' });
});

test('two quick taps make one order, a later one makes another', async () => {
    const mgr = new SDKMgr();
    await mgr.createSDK('DremoSDK');
    post.mockResolvedValue({ content: 'OK' });
    // The first call sets its order key before it awaits anything, so the second finds it taken
    // and returns.
    await Promise.all([mgr.pay('goods_6'), mgr.pay('goods_6')]);
    expect(post).toHaveBeenCalledOnce();
    await mgr.pay('goods_6');
    expect(post).toHaveBeenCalledTimes(2);
});

test('an order without an answer is sent until one comes, and nothing else is ordered meanwhile', async () => {
    const mgr = new SDKMgr();
    await mgr.createSDK('DremoSDK');
    let answer!: (reply: unknown) => void;
    post.mockResolvedValueOnce(null)
        .mockResolvedValueOnce(null)
        .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const paying = mgr.pay('goods_6');
    await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(3));
    await mgr.pay('goods_6');
    // The second tap is silent as long as the mask is up; the tip is for taps after it has been
    // lifted.
    expect(showTip).not.toHaveBeenCalled();
    answer({ content: 'OK' });
    await paying;
    // What it was for has come: the rest of the wait is over. Another order of the same price may still be on its way.
    post.mockReturnValueOnce(new Promise(() => {}));
    const other = mgr.pay('goods_6');
    await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(4));
    const [first, second, third, next] = post.mock.calls.map(([, form]) => form as { orderKey: string });
    expect([second, third]).toEqual([first, first]);
    // This key belongs to the order that has ended, so it must not end the open one: the next pay
    // still sends nothing.
    mgr.endOrder(first!.orderKey);
    await mgr.pay('goods_6');
    expect(post).toHaveBeenCalledTimes(4);
    mgr.endOrder(next!.orderKey);
    await other;
});

test('an order that is settled stays open until its purchase was told', async () => {
    const mgr = new SDKMgr();
    await mgr.createSDK('DremoSDK');
    post.mockResolvedValue({ content: 'OK' });
    // Null makes the manager ask again; the second question stays open and holds the order.
    hearPurchases.mockResolvedValueOnce(null).mockReturnValueOnce(new Promise(() => {}));
    const paying = mgr.pay('goods_6');
    await vi.waitFor(() => expect(hearPurchases).toHaveBeenCalledTimes(2));
    await mgr.pay('goods_6');
    expect(post).toHaveBeenCalledOnce();
    mgr.endOrder((post.mock.calls[0]![1] as { orderKey: string }).orderKey);
    await paying;
});

// Each reply is an object and so ends the asking at once. With a true result but no content,
// reading queryId throws, and the tip comes from the catch.
test.each<[unknown, tip: string | undefined, orders: number]>([
    [{ content: 'OK' }, undefined, 0],
    [{ result: true, content: { queryId: 'Q1' } }, undefined, 1],
    [{ result: false, error: 'E' }, 'E', 0],
    [{ result: true }, '创建订单异常.creatPayOrder exception error', 0],
    [{}, '下单失败，请稍后再试', 0],
])('an order that is answered with %j', async (reply, tip, orders) => {
    const mgr = new SDKMgr();
    await mgr.createSDK('DremoSDK');
    const pay = vi.spyOn(mgr.getSDK(), 'pay');
    post.mockResolvedValueOnce(reply);
    await mgr.pay('goods_6');
    expect(showTip.mock.calls).toEqual(tip ? [[tip]] : []);
    expect(pay).toHaveBeenCalledTimes(orders);
    // The price '6' has become a number, and productId is empty because the product has neither a
    // payConfig id nor a linkId.
    if (orders) expect(pay).toHaveBeenCalledWith(expect.objectContaining({ orderId: 'Q1', price: 6, productId: '' }));
});

test('a product that the channel doesn’t sell', async () => {
    const mgr = new SDKMgr();
    // No publisher has this name, so DremoSDK steps in; the refusal comes from the missing
    // product.
    await mgr.createSDK('a publisher of another build');
    await mgr.pay('goods_1');
    expect(showTip).toHaveBeenCalledOnce();
    expect(post).not.toHaveBeenCalled();
});
