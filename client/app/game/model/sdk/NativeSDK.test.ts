/*
 * Plays SDKMgr and its native publishers against a TestShell that stands in for the phone
 * application. What goes out is read back from the calls the shell was asked for, so fields, their
 * order and the number of records can be compared. What comes in is JSON handed to
 * beCallByNativeWithInfo. The pending login and the new-role flag live in the SDK, so every case
 * builds its own manager.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TestShell } from '#platform/host/testing/TestShell';
import { DI } from '#app/controller/DI';
import { SDKMgr } from './SDKMgr';
import type { SdkPayOrder } from './SDKInterface';

/**
 * The cast covers the missing userId and productId. The record's productId is 'P' all the same,
 * since it is filled from productNo.
 */
const order = { orderId: 'Q1', orderName: '60钻石', productNo: 'P', linkId: '', price: 6, remark: '' } as SdkPayOrder;
const WHO = 'serverId serverName roleId roleName roleLevel';
const GOODS = 'productId productName';
const BILL = 'orderId orderMoney orderRemark';
const IN_FULL = `${WHO} roleVipLevel roleLevelReborn score ${GOODS} productDesc ${BILL}`;
const ALL = ['createRole', 'enterServer', 'levelUp', 'changeName'] as const;
let shell: TestShell;

beforeEach(() => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    shell = new TestShell('android');
    // Has to be there before createSDK: without a shell isHere is false, and DremoSDK would take
    // the publisher's place.
    vi.stubGlobal('nativeShell', shell);
    const role = { id: 99, name: 'R,1', militaryRank: 3, infactPower: '1300', power: '1200', vipLevel: 2, diamond: 50 };
    DI.CacheMgr = { getCmdRole: () => role } as never;
    DI.CtrlMgr = { CtrlGuide: { isFinishAll: () => false } } as never;
    DI.ModelMgr = {
        ModelServer: { serverInfo: { id: 7, name: 'S7' } },
        ModelBuilding: { hallLevel: 3 },
        ModelLogin: { createRoleTime: 0 },
        ModelPublicData: {
            getGamePaySecret: () => 's',
            serverBackstageData: { getConfirmUrl: (name: string) => name },
        },
    } as never;
});
afterEach(() => vi.unstubAllGlobals());

/**
 * Calls such as init and login carry no record and are left out, so the first entry is the first
 * record, whatever was called before.
 */
const sent = (): any[] =>
    shell.asked.flatMap(({ method, argument }) => (method === 'callNativeWithInfo' ? [JSON.parse(argument!)] : []));

test.each<[name: string, userType: number, pay: string, events: number, login: object | undefined]>([
    [
        'BrastovaSDKAndroid',
        4,
        `${IN_FULL} iapProductId serverType gamePaySecret msgType currency_type cp_callback_url`,
        4,
        { game_id: 'g', nickname: 'n', sign: 's' },
    ],
    ['MerunSDKAndroid', 5, `${IN_FULL} iapProductId serverType gamePaySecret msgType`, 4, undefined],
    ['KelmiSDKIOS', 10, `${IN_FULL} gamePaySecret msgType currency_type cp_callback_url`, 4, { game_id: 'g' }],
    ['BrastovaSDKIOS', 7, `${IN_FULL} gamePaySecret msgType currency_type cp_callback_url`, 4, { game_id: 'g' }],
    [
        'KelmiSDKAndroid',
        6,
        `${WHO} roleVipLevel ${GOODS} ${BILL} iapProductId serverType msgType`,
        2,
        { timeStamp: 5, nickname: 'l', sign: 't' },
    ],
    ['TolvaSdkAndroid', 2, `${WHO} ${GOODS} ${BILL} iapProductId serverType msgType`, 3, { game_id: 'g' }],
])('%s reads its own fields, in its own order', async (name, userType, pay, events, login) => {
    const mgr = new SDKMgr();
    await mgr.createSDK(name);
    const sdk = mgr.getSDK();
    expect(sdk.getUserType()).toBe(userType);
    sdk.pay(order);
    expect(Object.keys(sent()[0]).join(' ')).toBe(pay);
    expect(sent()[0]).toMatchObject({ serverId: '7', productId: 'P', orderMoney: '6' });
    for (const event of ALL) sdk.submitDataUserInfo(event);
    // The first record is the payment. An event that the publisher doesn't list sends nothing,
    // which is why fewer than four may remain.
    const reports = sent().slice(1);
    expect(reports).toHaveLength(events);
    // The flag is cleared only after enterServer has been sent, hence 1 for the first two and 0
    // from levelUp on.
    if (events === 4) expect(reports.map(({ isNew }) => isNew)).toEqual([1, 1, 0, 0]);
    // It doesn't say whether the login has worked.
    const result = sdk.login();
    // Each publisher picks and renames from the same fields: KelmiSDKAndroid gives loginName 'l'
    // as nickname, the token 't' as sign and timestamp 5 as timeStamp.
    const ids = { game_id: 'g', nickname: 'n', loginName: 'l', sign: 's', timestamp: 5 };
    sdk.beCallByNativeWithInfo(JSON.stringify({ msgType: 'login', userId: 'u', token: 't', ...ids }));
    if (login) expect(await result).toMatchObject({ openId: 'u', userType, token: 't', isOK: true, ...login });
    else expect(await result).toBeUndefined();
});

test('customer service is there for those who have no role yet', async () => {
    const mgr = new SDKMgr();
    DI.CacheMgr = { getCmdRole: () => undefined } as never;
    DI.appCustomInfo = { appName: 'game' } as never;
    await mgr.createSDK('KelmiSDKAndroid');
    mgr.showServer();
    expect(sent()).toMatchObject([{ serverId: '7', roleId: '0', roleName: '游客', gameName: 'game' }]);
});

test('Sarnika reads a line, in which no name moves the others', async () => {
    const mgr = (DI.SDKMgr = new SDKMgr());
    const callJS = vi.spyOn(mgr, 'callJS').mockReturnValue(undefined);
    await mgr.createSDK('SarnikaSDK');
    mgr.submitData('enterServer');
    // The role's name is 'R,1'. Its comma goes out as a full-width one; a plain one would make 22
    // fields of the 21 and shift all that follow.
    const line = 'enterServer,7,S7,99,R，1,0,无,无,0,无,3,1200,2,0,0,钻石,50,0,无,0,无';
    expect(callJS).toHaveBeenCalledWith('upDateUserInfo', line);
});
