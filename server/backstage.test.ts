import { expect, test } from 'vitest';
import { backstage } from './backstage';
import { TestWorld } from './testing/TestWorld';

async function start() {
    const world = new TestWorld();
    const serve = backstage(world.game);
    const ask = (path: string, form: Record<string, string> = {}): Promise<any> => serve(`/backstage/${path}`, form);
    const player = await world.enter('city');
    const { code: openId, token } = await world.account(player);
    return { world, ask, player, openId, token };
}

test('the settings lead to every service', async () => {
    const { ask, player, openId, token } = await start();
    const { name } = player.records.CmdRole;
    const settings = await ask('channel/kelmi-kavo-01.json');
    expect(settings).toMatchObject({ rootChannelName: 'kelmi', smallChannelSimpleName: 'kavo' });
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
    expect(await ask('channel/kelmi-kavo-01.json')).toMatchObject({ serverList: [{ season: 2 }] });
    expect(await player.ask('RoleEnter')).toMatchObject({ season: 2 });
    world.check();
});

test('an order is paid at once, for the role that ordered it', async () => {
    const { world, ask, player, openId, token } = await start();
    const { id, diamond } = player.records.CmdRole;
    const order = { openId, token, roleId: String(id), payChannel: 'goods_6', payExtra: '{}' };
    expect(await ask('pay', { ...order, token: 'x' })).toEqual({ result: false, error: '登录已失效，请重新登录' });
    expect(await ask('pay', { ...order, roleId: '1' })).toEqual({ result: false, error: '该角色不属于此账号' });
    expect(await ask('pay', { ...order, payChannel: 'goods_1' })).toEqual({ result: false, error: '商品不存在' });
    expect(await ask('pay', order)).toEqual({ content: 'OK' });
    await world.pass(0);
    expect(player.records.CmdRole.diamond).toBe(diamond + 60);
    expect(player.heard.at(-1)).toBe('CmdPayResultBroMsg');
    expect(await player.ask('RechargeFundInfo')).toMatchObject({ accumulateNum: 6 });
    world.check();
});
