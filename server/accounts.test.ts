/*
 * Follows one account from registration to a second connection: the web forms of `backstage`
 * create it and hand out login tokens, and the game's own requests take those tokens to create and
 * enter a role. Both work on the game of the same `TestWorld`, so each step builds on what the
 * earlier ones have stored, and their order matters.
 */
import { expect, test } from 'vitest';
import { backstage } from './backstage';
import { TestWorld } from './testing/TestWorld';

test('from a new account to a role that is still there after the next login', async () => {
    const world = new TestWorld();
    const serve = backstage(world.game);
    const form = { userName: '守夜人', password: 'secret' };
    const post = async (path: string, change = {}) =>
        (await serve(`/backstage/${path}`, { ...form, ...change })) as { content?: string; id: number; token: string };
    // Refused before anything is stored, so the name is still free below.
    expect(await post('register', { password: '123' })).toEqual({ code: 1, content: '密码须为4至64位' });
    // Browsers repeat by themselves what has got no answer.
    expect(await Promise.all([post('register'), post('register')])).toEqual([{}, {}]);
    expect(await post('register', { password: 'other' })).toEqual({
        code: 1,
        content: '账号已存在，请直接登录或换一个',
    });
    expect(await post('login', { password: 'Secret' })).toMatchObject({ content: '账号或密码错误' });
    // Names are compared with those of the stored accounts, not used as a key, so this one finds
    // nothing.
    expect(await post('login', { userName: '__proto__' })).toMatchObject({ content: '账号或密码错误' });

    const login = async () => {
        const { id, token } = await post('login');
        return { code: String(id), token };
    };
    const old = await login();
    // An account keeps the hash of one token only, so this second login makes `old` worthless.
    const account = await login();
    const player = world.join();
    await expect(player.ask('RoleLogin', old)).rejects.toThrow('登录已失效');
    expect(await player.ask('RoleLogin', account)).toEqual({ status: 1, firstLogin: true });

    await world.enter('new', ({ role }) => void (role.CmdRole.name = '老兵'));
    const create = (name: string, force = 3) =>
        player.ask('RoleRegister', { ...account, name, force, sex: 1, cgReward: true });
    await expect(create(' ')).rejects.toThrow('名字不能为空');
    await expect(create('老兵')).rejects.toThrow('这个名字已有人用，换一个吧');
    await expect(create('新兵', 4)).rejects.toThrow('请选择阵营');
    await create((await player.ask('RoleRandomName')).name);
    await expect(create('第二个')).rejects.toThrow('该账号已有角色');
    await player.ask('RoleEnter');
    const titles = Object.values(world.game.state.roles).map(({ mails }) => mails.map(({ title }) => title));
    expect(titles).toEqual([['欢迎来到长夜之城'], ['欢迎来到长夜之城', '你看到了最后']]);

    const again = world.join();
    // The account has a role by now, so the status is 0 instead of 1.
    expect(await again.ask('RoleLogin', await login())).toEqual({ status: 0, firstLogin: false });
    await again.ask('RoleEnter');
    expect(again.records).toEqual(player.records);
    expect(JSON.stringify(world.game.state)).not.toContain('secret');
    world.check();
});
