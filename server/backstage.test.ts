/*
 * Exercises the web services around a game together with the players' side of it: a form goes
 * through `backstage` into the game's state, and the connected player or the state then shows what
 * came of it. `start` gives each of these tests a fresh world with one player and the login of his
 * account. Our own accounts are paid at the order itself, while a publisher's user first gets a
 * number, and the goods come with a signed receipt for it.
 */
import { expect, test } from 'vitest';
import { together } from '#app/ref/goodsRules';
import { backstage } from './backstage';
import { Publishers } from './publishers';
import { TestWorld } from './testing/TestWorld';
import { raisePass } from './trade/seasonPass';

async function start() {
    const world = new TestWorld();
    const serve = backstage(world.game);
    const ask = (path: string, form: Record<string, string> = {}): Promise<any> => serve(`/backstage/${path}`, form);
    const player = await world.enter('city');
    // Forms that name no `userType` count as platform 0, which is what this login is for.
    const { code: openId, token } = await world.account(player);
    return { world, ask, player, openId, token };
}

test('the settings lead to every service', async () => {
    const { ask, player, openId, token } = await start();
    const { name } = player.records.CmdRole;
    const settings = await ask('channel/kelmi-kavo-01.json');
    expect(settings).toMatchObject({ rootChannelName: 'kelmi', smallChannelSimpleName: 'kavo' });
    // Addresses in the settings begin with `backstage/`, which `ask` puts in front itself.
    // `noticeUrl` ends in a slash and `iapProduceIdsUrl` doesn't, hence the different joins below.
    const service = (name: string): string => settings[name].replace('backstage/', '');
    expect(await ask(service('centerUrl'), { openId, token })).toMatchObject({ roles: [{ serverId: 1, name }] });
    expect(await ask(service('centerUrl'), { openId, token: 'x' })).toMatchObject({ code: 1 });
    expect(await ask(`${service('noticeUrl')}login/kelmi/zh-CN`)).toMatchObject({ noticeList: [{ type: 4 }] });
    expect(await ask(`${service('iapProduceIdsUrl')}/kavo_0.json`)).toMatchObject({
        goods_6: { payConfig: { price: 6 } },
    });
    expect(await ask('elsewhere')).toBeUndefined();
});

test('the world is in one season, for those who choose a server and for those who enter', async () => {
    const { world, ask, player } = await start();
    await player.ask('SystemGm', { cmd: 'season 2' });
    await world.pass(0);
    expect(await ask('channel/kelmi-kavo-01.json')).toMatchObject({ serverList: [{ season: 2 }] });
    await world.comeBack(player);
    expect(player.last.CmdRoleEnterRspMsg).toMatchObject({ season: 2 });
    world.check();
});

test('an order is paid at once, for the role that ordered it', async () => {
    const { world, ask, player, openId, token } = await start();
    const { id, diamond } = player.records.CmdRole;
    const order = { openId, token, roleId: String(id), payChannel: 'goods_6', payExtra: '{}' };
    // Each of these three forms breaks one thing, and the checks run in this order: login, owner
    // of the role, goods. `order` turns refusals into `result` and `error` itself, where other
    // services answer with `code` and `content`.
    expect(await ask('pay', { ...order, token: 'x' })).toEqual({ result: false, error: '登录已失效，请重新登录' });
    expect(await ask('pay', { ...order, roleId: '1' })).toEqual({ result: false, error: '该角色不属于此账号' });
    expect(await ask('pay', { ...order, payChannel: 'goods_1' })).toEqual({ result: false, error: '商品不存在' });
    expect(await ask('pay', order)).toEqual({ content: 'OK' });
    await world.pass(0);
    expect(player.records.CmdRole.diamond).toBe(diamond + 120);
    expect(player.heard.at(-1)).toBe('CmdPayResultBroMsg');
    expect(await player.ask('RechargeFundInfo')).toMatchObject({ accumulateNum: 6 });
    world.check();
});

test('an order that is sent again is the same one', async () => {
    const { world, ask, player, openId, token } = await start();
    const { id, diamond } = player.records.CmdRole;
    const order = { openId, token, roleId: String(id), payChannel: 'goods_6', orderKey: 'a' };
    const held = (): number => world.game.state.roles[id]!.CmdRole.diamond;
    for (let i = 0; i < 2; i++) expect(await ask('pay', order)).toEqual({ content: 'OK' });
    // The first purchase of these goods brings 120 diamonds, the next one 60. A repeated order
    // that was paid again would already make 180 here; the new key `b` does so rightly.
    expect(held()).toBe(diamond + 120);
    await ask('pay', { ...order, orderKey: 'b' });
    expect(held()).toBe(diamond + 180);

    const user = { ...(await world.account(player, 4)), userType: '4' };
    const elsewhere = { ...order, userType: '4', openId: user.code, token: user.token };
    // For a publisher's user the key is looked up among the stored orders, so the second request
    // gets the number of the first instead of a new one.
    const [first, again] = [await ask('pay', elsewhere), await ask('pay', elsewhere)];
    expect([first.result, again]).toEqual([true, first]);
});

test('a publisher’s user is another than our own of that number, and pays at the publisher’s', async () => {
    const { world, player, openId } = await start();
    const publishers = new Publishers();
    const serve = backstage(world.game, publishers);
    const ask = (path: string, form: object): Promise<any> => serve(`/backstage/${path}`, { ...form });
    const user = { userType: '4', openId };
    // The second login replaces the first at the publisher, so `old` is refused from here on.
    const [old, token] = [publishers.login(4, openId), publishers.login(4, openId)];
    expect(await ask('center/login', { ...user, token: old })).toMatchObject({ code: 1 });
    expect(await ask('center/login', { ...user, userType: '5', token })).toMatchObject({ code: 1 });
    // Admitting the user stores an account under "4 " and his id, beside our own under the bare
    // number. It has no role yet.
    expect(await ask('center/login', { ...user, token })).toEqual({ roles: [] });

    const guest = world.join();
    const login = { platform: 4, code: openId, token };
    await expect(guest.ask('RoleLogin', { ...login, platform: 0 })).rejects.toThrow('登录已失效');
    expect(await guest.ask('RoleLogin', login)).toMatchObject({ status: 1 });
    await guest.ask('RoleRegister', { ...login, name: '新兵', force: 3, sex: 1 });
    await guest.ask('RoleEnter');
    const { id, diamond } = guest.records.CmdRole;
    expect(id).not.toBe(player.records.CmdRole.id);

    const order = { ...user, token, roleId: id, payChannel: 'goods_6', payExtra: '{}', orderKey: 'a' };
    expect(await ask('pay', { ...order, token: old })).toMatchObject({ result: false });
    const { result, content } = await ask('pay', order);
    expect(result).toBe(true);
    const confirm = (address: string, receipt: object) => ask(`center/action/confirm/${address}`, receipt);
    const receipt = (address: string, money = '6.00') => publishers.receipt(address, content.queryId, money);
    const right = receipt('brastova_android');
    // In turn: a made-up signature; a receipt signed for another address; one rightly signed for
    // an address that doesn't serve the order's platform; a wrong amount, 0.06 for an order of 6;
    // and a number that no order has, which `hasOwn` keeps from finding the prototype of `orders`.
    for (const [address, wrong, why] of [
        ['brastova_android', { ...right, sign: 'x' }, '签名错误'],
        ['merun_android', right, '签名错误'],
        ['merun_android', receipt('merun_android'), '订单不存在'],
        ['brastova_android', receipt('brastova_android', '0.06'), '金额不符'],
        ['brastova_android', publishers.receipt('brastova_android', '__proto__', '6'), '订单不存在'],
    ] as const) {
        expect(await confirm(address, wrong)).toEqual({ code: 1, content: why });
    }
    await world.pass(0);
    expect(guest.records.CmdRole.diamond).toBe(diamond);
    // The publisher didn't hear the first answer.
    for (let i = 0; i < 2; i++) expect(await confirm('brastova_android', right)).toEqual({ result: true });
    await world.pass(0);
    // The first receipt marks the order as paid, and the second is only acknowledged; paying twice
    // would give more than 120.
    expect(guest.records.CmdRole.diamond).toBe(diamond + 120);
    expect(guest.last.CmdPayResultBroMsg!.tlCmdPayResult).toMatchObject([{ orderKey: 'a' }]);
    world.check();
});

test('a pass that is paid for after its season is still that season’s', async () => {
    const { world, player } = await start();
    const publishers = new Publishers();
    const serve = backstage(world.game, publishers);
    const user = await world.account(player, 4);
    const { id } = player.records.CmdRole;
    world.game.change((turn) => raisePass(turn, 200), id);
    const order = { userType: '4', openId: user.code, token: user.token, roleId: String(id), payChannel: 'goods_68' };
    const payExtra = '{"fromType":"bounty","id":1}';
    // This only opens the order. It keeps `payExtra`, which `confirm` later hands to `pay`, so
    // what was ordered in season 1 is still known when the receipt comes in season 2.
    const { content }: any = await serve('/backstage/pay', { ...order, payExtra });
    await player.ask('SystemGm', { cmd: 'season 2' });
    await world.pass(0);
    const receipt = publishers.receipt('brastova_android', content.queryId, '68.00');
    await serve('/backstage/center/action/confirm/brastova_android', { ...receipt });
    await world.comeBack(player);
    expect(await player.ask('TaskBountyInfo')).toMatchObject({ season: 2, active: 0 });
    const { pass, mails } = world.game.state.roles[id]!;
    // Without levels reached, the comparison of the rewards below would prove nothing.
    expect(pass.before!.level).toBeGreaterThan(3);
    // The mail has to hold the `highReward` of each level reached, that is of the first `level`
    // rows.
    const levels = world.game.ref.RefMgrbountyLevel_1.getRefAll().slice(0, pass.before!.level);
    const mail = mails.find(({ title }) => title === '赛季1战令')!;
    expect(mail.goods).toEqual(together(levels.flatMap(({ highReward }) => highReward)));
    // The new one is for sale.
    await player.ask('SystemGm', { cmd: 'bountyActive' });
    expect(await player.ask('TaskBountyInfo')).toMatchObject({ active: 1 });
    world.check();
});

test('requests to a publisher are signed for players who are logged in', async () => {
    const { ask, openId, token } = await start();
    // This service calls them `platform` and `code` where others say `userType` and `openId`.
    const request = { platform: '0', code: openId, type: '2', data: '{}' };
    expect(await ask('center/token', { ...request, token: 'x' })).toMatchObject({ code: 1 });
    const { sign } = await ask('center/token', { ...request, token });
    expect(sign).toMatch(/^[0-9a-f]{64}$/);
    // The data is part of what is signed, so other data needs another signature.
    expect(await ask('center/token', { ...request, token, data: '{"total_fee":"6"}' })).not.toEqual({ sign });
});
