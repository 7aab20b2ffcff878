import { expect, test } from 'vitest';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { settle } from '../people/population';
import { conquer } from '../world/worldCities';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const { ChatType_Force, ChatType_System, ChatType_World } = CmdEnumChatType;
const { ChatContentType_Emoji, ChatContentType_Text } = CmdEnumChatContentType;
const HOUR = 3_600_000;

const send = (player: Player, content: string, type = ChatType_World, kind = ChatContentType_Text) =>
    player.ask('ChatSendContent', { cmdEnumChatType: type, cmdEnumChatContentType: kind, content });
const read = async (player: Player, type = ChatType_World) => {
    const { tlCmdChatContent } = await player.ask('ChatGetContent', { cmdEnumChatType: type, number: 50 });
    return tlCmdChatContent.map(({ content, cmdChatRoleInfo, time }) => ({
        text: new TextDecoder().decode(content),
        name: cmdChatRoleInfo?.name,
        time,
    }));
};

test('a city talks before anybody comes, goes on while he is there, and repeats nothing that can still be read', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const before = await read(player);
    expect(before.length).toBeGreaterThan(20);
    expect(before[0]!.time).toBeGreaterThan(world.game.now - 12 * HOUR);
    for (let hour = 0; hour < 24; hour++) {
        await world.pass(HOUR);
        for (const type of [ChatType_World, ChatType_Force]) {
            const texts = (await read(player, type)).map(({ text }) => text);
            expect(new Set(texts).size).toBe(texts.length);
            expect(texts.filter((text) => /[{}]/.test(text))).toEqual([]);
        }
    }
    expect((await read(player))[0]!.time).toBeGreaterThan(before.at(-1)!.time);
    world.check();
});

test('what a player says is answered, and what he says to his force stays there', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const [player, member, other] = [await world.enter(), await world.enter(), await world.enter()];
    world.game.change(({ state }) => void (state.roles[other.records.CmdRole.id]!.CmdRole.force = 2));
    await send(player, '今晚守哪边？', ChatType_Force);
    await world.pass(1);
    expect([player, member, other].map(({ heard }) => heard.includes('CmdChatContentBroMsg'))).toEqual([
        true,
        true,
        false,
    ]);
    await world.pass(20_000);
    const { name } = player.records.CmdRole;
    const told = (await read(member, ChatType_Force)).slice(-2);
    expect(told).toMatchObject([{ name, text: '今晚守哪边？' }, { text: expect.any(String) }]);
    expect((await read(other, ChatType_Force)).map((said) => said.name)).not.toContain(name);
    world.check();
});

test('the server takes three messages in five seconds, short ones, and none for ever the same', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await expect(send(player, '', ChatType_World)).rejects.toThrow('内容不能为空');
    await expect(send(player, '长'.repeat(51))).rejects.toThrow('不能超过50个字');
    await expect(send(player, '城破了', ChatType_System)).rejects.toThrow('这个频道不能发言，去世界或阵营频道说吧');
    await expect(send(player, '[#emoji85]', ChatType_World, ChatContentType_Emoji)).rejects.toThrow();
    for (const text of ['一', '二', '三']) await send(player, text);
    await expect(send(player, '四')).rejects.toThrow('发送太频繁');
    await world.pass(5000);
    for (let i = 0; i < 3; i++) {
        await send(player, '买菜');
        await world.pass(5000);
    }
    await expect(send(player, '买菜')).rejects.toThrow('这句话刚说过');
    world.check();
});

test('everybody hears of a town that falls', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const town = Object.values(player.records.CmdWorldCity).find(
        ({ id, force }) => force === 4 && world.game.ref.RefMgrcity.getRef('id', id)!.cityType === 6,
    )!;
    world.game.change((turn) => conquer(turn, town.id, 3));
    expect(await read(player, ChatType_System)).toMatchObject([{ text: `赤炉军团攻下了[#city${town.id}]` }]);
    world.check();
});
