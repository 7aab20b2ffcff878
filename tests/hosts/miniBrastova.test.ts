/*
 * Plays a mini-game whose publisher is a set of functions given to `startMiniGame`. They share
 * `state`: the test opens the login with `isOpen` and reads back the logins, logs, bills and
 * payments. Logins and payments go on to the game's own backstage, so tokens and diamonds come
 * from there.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { Http } from '#framework/net/Http';
import { TestGame } from '../TestGame';
import { createRole } from './newRole';

/** What the publisher is asked for. */
const publisher = await vi.hoisted(async () => {
    const { startMiniGame } = await import('./miniGame');
    // This block runs before the imports above, so `Http` may be touched only later, when a
    // service is called.
    const ask = (name: string, form: Record<string, string>) => Http.request(`backstage/publisher/${name}`, { form });
    const state = { isOpen: false, logins: 0, bills: [] as any[], logs: [] as any[], paid: [] as any[] };
    // Checks just the form of a signature, 64 lowercase hex digits, not whether it fits the data.
    const isSigned = ({ sign }: { sign?: string }): boolean => /^[0-9a-f]{64}$/.test(sign ?? '');
    const log = (name: string) => (data: any) => {
        state.logs.push({ name, ...data });
        return { code: isSigned(data) ? 0 : 1 };
    };
    startMiniGame(
        {
            getUserInfo: async ({ app_id, game_id, game_key }) => {
                // Counted before the refusal, so failed attempts show up in the number too.
                state.logins++;
                // An empty list, as from a service that has failed.
                if (!state.isOpen) return { code: 5, message: '未开放', data: [] };
                const { token: sdk_sign } = await ask('login', { userType: '8', userId: '1001' });
                const ids = { sdk_appid: app_id, sdk_gameid: game_id, sdk_gamekey: game_key, sdk_openid: '1001' };
                return { code: 0, data: { ...ids, sdk_sign, sdk_adid: 9, sdk_ext: { i: 'i' } } };
            },
            createRoleLog: log('createRole'),
            enterGameLog: log('enterGame'),
            // Whoever is in the game before the test came past the login, where the addresses become known.
            undefinedenterGameLog: () => ({ code: 0 }),
            getPayType: () => ({ code: 0 }),
            preparepay: (data) => {
                if (!isSigned(data)) return { code: 1, message: '签名错误' };
                // Kept before the player pays, so a cancelled purchase leaves a bill as well.
                state.bills.push(data);
                return { code: 0, orderno: 'N1', data: { mode: 'game' } };
            },
            addMidasFrontPayCallbackLog: () => ({ code: 0 }),
            payCallbackFront: (data) => state.paid.push(data),
        },
        {
            pay: async () => {
                // The first purchase is the one cancelled: its bill is already in the list, so the
                // length is 1 here, and 2 at the next attempt.
                if (state.bills.length === 1) throw Object.assign(new Error(), { errMsg: 'pay:fail cancel' });
                const { cp_orderno: orderId, total_fee: money, cp_callback_url } = state.bills.at(-1);
                // The last part of the callback address tells the backstage which entry the
                // payment is meant for.
                const { result } = await ask('pay', { address: cp_callback_url.split('/').at(-1), orderId, money });
                if (!result) throw Object.assign(new Error(), { errMsg: 'pay:fail' });
                return { errMsg: 'pay:ok' };
            },
        },
    );
    return state;
});

test('in the second publisher’s mini-game: log in, create a role, pay, report', async () => {
    const game = await TestGame.start();
    const tips: string[] = [];
    vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    publisher.logins = 0;
    DI.CtrlMgr.CtrlLogin.logInAnew();
    await game.until(() => tips.length);
    // One login asks the publisher three times but tells the player of the failure once.
    expect([tips.splice(0), publisher.logins]).toEqual([['登录账号失败'], 3]);
    expect(DI.ModelMgr.ModelAccount.getUserInfo()).toBeNull();

    publisher.isOpen = true;
    publisher.logs.length = 0;
    await game.run(1000);
    (await game.screen('Login')).tap('按钮_登录');
    await createRole(game, '新兵');
    // The two logs come separately, so the comparison waits for the second.
    await game.until(() => publisher.logs.length > 1);
    expect(publisher.logs).toMatchObject([
        { name: 'createRole', role_name: '新兵', adid: 9 },
        { name: 'enterGame', is_new: 0 },
    ]);
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    tips.length = 0;
    await game.while(DI.SDKMgr.pay('goods_6'));
    await game.until(() => tips.length);
    expect(tips).toEqual(['支付已取消']);
    await game.while(DI.SDKMgr.pay('goods_6'));
    // The diamonds and the front callback arrive independently, so both are awaited.
    await game.until(() => DI.CacheMgr.getCmdRole()!.diamond !== diamond && publisher.paid.length);
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond + 120);
    // Leaves out the cancelled bill.
    expect(publisher.bills.slice(1)).toMatchObject([
        { total_fee: '6', server_id: 1, payname: 'pay_weixin_minigame_midas' },
    ]);
    // The user id is the `i` inside `sdk_ext` from the login, not the open id.
    expect(publisher.paid).toMatchObject([{ orderno: 'N1', is_success: 1, user_id: 'i' }]);
});
