/*
 * Tests the chat through a whole TestWorld, with real requests and a clock that the tests move on.
 * Where settle has filled the world with people, the tests check that these talk by themselves,
 * answer players and speak of current events; the others check what the server refuses and what it
 * announces. Most tests send a line, let some time pass so that answers can come, and read the
 * channel again.
 */
import { expect, test } from 'vitest';
import { KEPT } from '#app/game/model/chat/chatRules';
import { Post } from '#app/game/model/main/postRules';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { runGm } from '../gm';
import { settle } from '../people/population';
import { conquer } from '../world/worldCities';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const { ChatType_Force, ChatType_System, ChatType_World } = CmdEnumChatType;
const { ChatContentType_Emoji, ChatContentType_Text } = CmdEnumChatContentType;
const HOUR = 3_600_000;

/**
 * Speaks as text in the world channel unless told otherwise.
 */
const send = (player: Player, content: string, type = ChatType_World, kind = ChatContentType_Text) =>
    player.ask('ChatSendContent', { cmdEnumChatType: type, cmdEnumChatContentType: kind, content });
/**
 * Asks for as many lines as KEPT and decodes the bytes of each, so that tests can compare plain
 * texts.
 */
const read = async (player: Player, type = ChatType_World) => {
    const { tlCmdChatContent } = await player.ask('ChatGetContent', { cmdEnumChatType: type, number: KEPT });
    return tlCmdChatContent.map(({ content, cmdChatRoleInfo, time }) => ({
        text: new TextDecoder().decode(content),
        name: cmdChatRoleInfo?.name,
        time,
    }));
};

type Said = Awaited<ReturnType<typeof read>>[number];

test('a city talks before anybody comes and at uneven moments, people answer each other, and nothing is heard twice in three evenings', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const before = await read(player);
    expect(before.length).toBeGreaterThan(15);
    // The first line read may be at most twelve hours old.
    expect(before[0]!.time).toBeGreaterThan(world.game.now - 12 * HOUR);
    // Lines are kept by their time, because hourly readings overlap and the same line would
    // otherwise look like a repetition.
    const channels = [ChatType_World, ChatType_Force].map((type) => ({ type, said: new Map<number, Said>() }));
    // With the hours before, these are three days.
    for (let hour = 0; hour < 60; hour++) {
        for (const { type, said } of channels) for (const one of await read(player, type)) said.set(one.time, one);
        await world.pass(HOUR);
    }
    for (const { said } of channels) {
        const lines = [...said.values()];
        const texts = lines.map(({ text }) => text);
        // Collects the texts that were said before, and those with brackets or a " / " left over
        // from a template. In a, b, a the third is caught, since its first place 0 lies before 2.
        // Comparing with an empty list makes a failure show the lines themselves.
        expect(texts.filter((text, i) => texts.indexOf(text) < i || /[{}<>]| \/ /.test(text))).toEqual([]);
        // A time on the full minute would betray a fixed beat.
        expect(lines.filter(({ time }) => time % 60_000 === 0)).toEqual([]);
        // A line counts as an answer when somebody else spoke less than a minute before. The first
        // line has none before it and never counts.
        const answered = lines.filter(({ time, name }, i) => {
            const last = lines[i - 1];
            return last && last.name !== name && time - last.time < 60_000;
        });
        expect(answered.length).toBeGreaterThan(lines.length / 3);
    }
    world.check();
});

// The last case holds a zero-width joiner, which can't be seen either, but between two emoji it
// only binds them into one and mustn't make the text count as blank.
test.each([
    ['spaces and line breaks', ' \n\u3000', false],
    ['letters that nobody sees', '\u200b\u2800\u3164', false],
    ['an emoji that such letters join', '👩\u200d🚒', true],
])('%s: %j can be said: %s', async (_, text, isWord) => {
    const world = new TestWorld();
    // The notice of a force needs an office, so the player is made president; the same text then
    // goes to both places.
    const officer = await world.enter('city', (turn) => runGm(turn, `officer ${Post.president}`));
    const said = Promise.all([send(officer, text), officer.ask('ForceModifyNotice', { notice: text })]);
    if (isWord) await said;
    else await expect(said).rejects.toThrow('不能为空');
});

test('people talk about what has just happened, to those whom it concerns as well', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const talk = async (type: CmdEnumChatType): Promise<string> => {
        // Gives people two minutes to take up what has happened.
        await world.pass(120_000);
        return (await read(player, type)).map(({ text }) => text).join();
    };
    world.game.change((turn) => runGm(turn, 'hour 20:00'));
    await world.pass(1);
    const town = Object.values(player.records.CmdWorldCity).find(
        ({ id, force }) => force === 1 && world.game.ref.RefMgrcity.getRef('id', id)!.cityType === 6,
    )!;
    const { name } = world.game.ref.RefMgrcity.getRef('id', town.id)!;
    // A city of force 1 goes to force 3, so both the world and the player's own force should name
    // it.
    world.game.change((turn) => conquer(turn, town.id, 3));
    expect(await talk(ChatType_World)).toContain(name);
    expect(await talk(ChatType_Force)).toContain(name);
    const { code, token } = await world.account();
    // Registers by the ordinary requests, so that the newcomer bears a name that the test can look
    // for.
    const newcomer = world.join();
    await newcomer.ask('RoleLogin', { platform: 0, code, token });
    await newcomer.ask('RoleRegister', { platform: 0, code, token, name: '新来的市长', sex: 1, force: 1 });
    expect(await talk(ChatType_World)).toContain('新来的市长');
});

test('what a player says is answered, and what he says to his force stays there', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const [player, member, other] = [await world.enter(), await world.enter(), await world.enter()];
    // The third player changes sides, so that he must neither be told of the message nor read it.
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
    const told = await read(member, ChatType_Force);
    const asked = told.findIndex(({ text }) => text === '今晚守哪边？');
    // The line right after the question has to come from somebody other than the one who asked.
    expect(told.slice(asked, asked + 2).map((said) => said.name)).toEqual([name, expect.not.stringMatching(name!)]);
    expect((await read(other, ChatType_Force)).map((said) => said.name)).not.toContain(name);
    world.check();
});

test('whoever asks how something works reads where that is, and two players are left to talk to each other', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const [one, other] = [await world.enter(), await world.enter()];
    await send(one, '怎么招募英雄？');
    await world.pass(20_000);
    expect((await read(one)).at(-1)!.text).toContain('点“市政厅”，选“招募”');
    await world.pass(200_000);
    await send(one, '明天一起打', ChatType_Force);
    await world.pass(3000);
    // toBe compares identity: if anything put a new value in the place of conversations, even an
    // equal one, the test would fail. So the second player's line must start none.
    const { conversations } = world.game.state.world;
    await send(other, '我也打', ChatType_Force);
    expect(world.game.state.world.conversations).toBe(conversations);
    world.check();
});

test('answers say what is so now, and none is given twice within ten minutes', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    // The name contains the " / " that elsewhere marks a template's leftovers; it has to come
    // through whole.
    const president = '甲 / 乙';
    const player = await world.enter('city', (turn) => {
        turn.role.CmdRole.name = president;
        runGm(turn, `officer ${Post.president}`);
    });
    // Returns all that was said after the question, joined, or an empty string. It looks for the
    // first place of the question, so each one must be worded differently.
    const answersTo = async (question: string): Promise<string> => {
        await send(player, question);
        await world.pass(25_000);
        const texts = (await read(player)).map(({ text }) => text);
        return texts.slice(texts.indexOf(question) + 1).join();
    };
    expect(await answersTo('总统是谁')).toContain(president);
    expect(await answersTo('这个赛季什么时候结束')).toContain('56天');
    expect(await answersTo('钻石城在哪')).toContain('首饰街');
    const heard = [];
    for (const how of ['怎么集结', '集结在哪', '哪里能集结', '集结怎么去', '怎么去集结'])
        heard.push(await answersTo(how));
    const about = heard.join().match(/“丧尸来袭”/g) ?? [];
    // Five wordings ask for the same thing within about two minutes. Three answers name the place,
    // and the last question gets none at all.
    expect([about.length, heard.at(-1)]).toEqual([3, '']);
    world.check();
});

test('the server takes three messages in five seconds, short ones, and none for ever the same', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await expect(send(player, '', ChatType_World)).rejects.toThrow('内容不能为空');
    // 51 characters are one more than allowed.
    await expect(send(player, '长'.repeat(51))).rejects.toThrow('不能超过50个字');
    await expect(send(player, '城破了', ChatType_System)).rejects.toThrow('这个频道不能发言，去世界或阵营频道说吧');
    await expect(send(player, '[#emoji85]', ChatType_World, ChatContentType_Emoji)).rejects.toThrow();
    // These three are sent at the same moment and use up the five seconds, so the fourth is
    // refused.
    for (const text of ['一', '二', '三']) await send(player, text);
    await expect(send(player, '四')).rejects.toThrow('发送太频繁');
    await world.pass(5000);
    for (let i = 0; i < 3; i++) {
        await send(player, '买菜');
        // The pause keeps the limit on frequency out of play, so that the fourth time fails for
        // its repetition alone.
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
    // The message carries the city's id in a tag instead of its name.
    expect(await read(player, ChatType_System)).toMatchObject([{ text: `赤炉军团攻下了[#city${town.id}]` }]);
    world.check();
});
