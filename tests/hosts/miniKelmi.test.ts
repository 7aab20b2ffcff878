/*
 * Plays a mini-game of another publisher, whose services are functions handed to `startMiniGame`
 * and share `state`. A login needs the device id that the tracking service gave out, an order
 * precedes each payment, and a notice follows it. Failures are built in: a request without an
 * answer, a closed login, a cancelled payment and a runtime method that throws.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { Http } from '#framework/net/Http';
import { TestGame } from '../TestGame';
import { createRole } from './newRole';

/** What the publisher is asked for. */
const publisher = await vi.hoisted(async () => {
    const { startMiniGame } = await import('./miniGame');
    const ask = (name: string, form: Record<string, string>) => Http.request(`backstage/publisher/${name}`, { form });
    const state = { isOpen: false, starts: 0, orders: [] as any[], notices: [] as any[], sign: new Set<string>() };
    // Notes the signature and hands the data back, so it can wrap the data wherever a service uses
    // it. As a set, `sign` ends with one entry if all requests were signed alike.
    const signed = <Data extends { sign: string }>(data: Data): Data => {
        state.sign.add(data.sign);
        return data;
    };
    startMiniGame(
        {
            // The first request never gets an answer.
            'reportUserTrack.do': (data) =>
                signed(data) && state.starts++
                    ? { state: 1, device_id: 'd', username: 'u' }
                    : new Promise<never>(() => {}),
            'loginWXData.do': async (data) => {
                // While the service is closed, the second half isn't reached and no signature is
                // noted. Once open, `imei` must be the `device_id` that the tracking service
                // answered with.
                if (!state.isOpen || signed(data).imei !== 'd') return { result: 'fail', msg: '账号服务未开放' };
                const { token } = await ask('login', { userType: '9', userId: '1001' });
                return { result: 'success', uId: '1001', sign: token };
            },
            'order.do': (data) => {
                state.orders.push(signed(data));
                return { state: 1, pay_no: 'N1', offer_id: 'o', buy_quantity: 60 };
            },
            'orderNotify.do': (data) => state.notices.push(signed(data)),
        },
        {
            setKeepScreenOn: () => {
                // The game has to start and run although this call throws.
                throw new Error('not in this version');
            },
            pay: async () => {
                // The order is stored before payment, so a length of 1 marks the first purchase,
                // which the player cancels.
                if (state.orders.length === 1) throw Object.assign(new Error(), { errMsg: 'pay:fail cancel' });
                // The fee is in hundredths while the backstage takes whole units: '600' / 100
                // becomes '6'.
                const { cp_order_id: orderId, total_fee } = state.orders.at(-1);
                const { result } = await ask('pay', {
                    address: 'kelmi_weixin',
                    orderId,
                    money: String(total_fee / 100),
                });
                if (!result) throw Object.assign(new Error(), { errMsg: 'pay:fail' });
                return { errMsg: 'pay:ok' };
            },
        },
    );
    // Set here because the program reads its surroundings while loading; inside the test it would
    // be too late.
    globalThis.sdk_appFlag = globalThis.sdk_versionFlag = 'miniWeixinKelmiKavo';
    return state;
});

test('in the first publisher’s mini-game: log in, create a role, pay, log out', async () => {
    const game = await TestGame.start();
    const tips: string[] = [];
    vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    DI.CtrlMgr.CtrlLogin.logInAnew();
    await game.until(() => tips.length > 1);
    // The service's own message comes first, then the general one.
    expect(tips.splice(0)).toEqual(['账号服务未开放', '登录账号失败']);
    expect(DI.ModelMgr.ModelAccount.getUserInfo()).toBeNull();

    publisher.isOpen = true;
    await game.run(1000);
    (await game.screen('Login')).tap('按钮_登录');
    await createRole(game, '新兵');
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    tips.length = 0;
    await game.while(DI.SDKMgr.pay('goods_6'));
    await game.until(() => tips.length);
    expect(tips.splice(0)).toEqual(['支付已取消']);
    await game.while(DI.SDKMgr.pay('goods_6'));
    // The notice to the publisher and the diamonds arrive separately, so neither stands for the
    // other.
    await game.until(() => DI.CacheMgr.getCmdRole()!.diamond !== diamond && publisher.notices.length);
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond + 120);
    // The user and device ids are those from the tracking service, not the `uId` of the login.
    expect(publisher.orders.slice(1)).toMatchObject([{ total_fee: '600', is_fen: 1, user_id: 'u', device_id: 'd' }]);
    // All requests carry the edition's own signature.
    expect([...publisher.sign]).toEqual([expect.stringMatching(/^[0-9a-f]{32}$/)]);

    await game.run(3000);
    // Closed again, so that switching accounts can't end in a new login and the account stays
    // empty.
    publisher.isOpen = false;
    DI.SDKMgr.switchAccount();
    await game.until(() => tips.includes('登录账号失败'));
    expect(DI.ModelMgr.ModelAccount.getUserInfo()).toBeNull();
});
