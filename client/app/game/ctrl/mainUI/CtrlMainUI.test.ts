/*
 * Drives the panels around the map inside a TestGame that enters the city anew before each test.
 * State comes from spies on the model getters, from changes to the models, or from a second player
 * in the same world; the game then runs on for a while, and the tests read texts, pages and
 * visible buttons from the panels. Buttons and texts are addressed by their names in the UI
 * package, so renaming one there breaks the paths used here.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdEnumChatContentType, CmdEnumChatType, CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { TestGame } from '#tests/TestGame';
import { callButton } from './mainButtons';

let game: TestGame;
beforeEach(async () => {
    game = await TestGame.enter('city');
});
// The spies sit on objects reached through the global DI, so one left in place could leak into the
// next test.
afterEach(() => void vi.restoreAllMocks());

/** The open panels from the lowest to the highest; those that are hidden stand in brackets. */
function panels(): string[] {
    // Keeps the layers' own order, so the place in the result is the place in the stack. The
    // prefix goes from the name: MainUITopBG is listed as TopBG.
    const open = UIMgr.instance['tlUI'].filter(({ proxy }) => proxy.className.startsWith('MainUI'));
    return open.map(({ proxy }) => {
        const name = proxy.className.slice('MainUI'.length);
        return proxy.isVisible ? name : `(${name})`;
    });
}
const settle = (): Promise<void> => game.until(() => !UIMgr.instance.isWorking());

test('the panels of the city lie in their order, and make room', async () => {
    const { CtrlMainUI } = DI.CtrlMgr;
    const order =
        'TopBG Left LeftBottom Bottom TopRight Right Player Chat Task Top BottomRDNum Season WorldPattern MainCityBuff'.split(
            ' ',
        );
    // This matches the order in which loadMainCityUI loads, with MainCityBuff, which that method
    // doesn't load, at the very top.
    expect(panels()).toEqual(order);
    // Pop-ups that wait for a free screen may come.
    expect(UIMgr.instance.getRunningByNotRedsident()).toBeUndefined();

    // The city set is loaded a second time and hidden in the same breath. Once loading has
    // settled, the order must be unchanged and no panel may have come back into view.
    CtrlMainUI.loadMainCityUI();
    CtrlMainUI.setMainUIVisible(false);
    await settle();
    expect(panels()).toEqual(order.map((name) => `(${name})`));
    CtrlMainUI.setMainUIVisible(true);

    // Loading again puts the four panels on top, so they end up last, in the order of CtrlMainUI's
    // aside list and not at their old places.
    CtrlMainUI.guideHideMainUI();
    CtrlMainUI.guideShowMainUI();
    await game.run(100);
    expect(panels().slice(-4)).toEqual(['Left', 'Right', 'LeftBottom', 'Task']);
});

test('the bottom bar offers to collect what has waited', async () => {
    // Replaces the three getters that COLLECTS asks. Calling it again just changes the answers; no
    // event is sent, since the bar finds the change in its own update.
    const waits = (calendar: boolean, line: boolean, city: boolean): void => {
        vi.spyOn(DI.ModelMgr.ModelCanlendar, 'isPushReceiveBtn', 'get').mockReturnValue(calendar);
        vi.spyOn(DI.ModelMgr.ModelPve, 'isPushReceiveBtn', 'get').mockReturnValue(line);
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        vi.spyOn(subBuildingProduce, 'isPushReceiveBtn', 'get').mockReturnValue(city);
    };
    const bar = await game.open('MainUIBottom');
    waits(true, true, true);
    await game.run(50);
    // The rows follow the order of COLLECTS, and their paths count from 1.
    expect([1, 2, 3].map((row) => bar.text(`list.${row}.title`))).toEqual(['征收', '挂机收益', '城建收益']);
    waits(false, false, true);
    await game.run(50);
    // The page named 1 stands for one row. That row is now the city's, so the tap on list.1 has to
    // open the profit tip.
    expect(bar.page('size')).toBe('1');
    bar.tap('list.1');
    await game.screen('MainCityBuildingProfitTip');
    waits(false, false, false);
});

test('what can be done at the moment has a button for as long', async () => {
    const column = await game.open('MainUILeftBottom');
    const buttons = (): number => column.at<Com>('组件_容器').numChildren;
    expect(buttons()).toBe(0);
    // Help is something another player needs, so a second one joins the world and starts the work
    // that can be helped with.
    const other = await game.world.enter('city');
    await other.ask('TechLevelUp', { resId: 1_001_001, consumeDiamond: false });
    await other.ask('BiochemistryResearchAsk', { resId: 1_001_001 });
    await game.until(buttons);
    const help = column.at<Com>('组件_容器').getChildAt(0) as Com;
    expect(help.tm('组件_红点_数量.num_imgfont').text).toBe('1');
    // Read before the tap: afterwards the end time must be earlier, which shows that the tap
    // reached the other player's record and didn't just remove the button.
    const before = other.records.CmdTech[1_001_001]!.levelUpEndTime!;
    help.takeClick(undefined as never);
    await game.until(() => !buttons());
    expect(other.records.CmdTech[1_001_001]!.levelUpEndTime).toBeLessThan(before);

    // A hero sent to explore is a second, unrelated reason for a button, so the count goes from 0
    // to 1 again.
    const [{ resId }] = DI.CacheMgr.getTlCmdHero() as [CmdHero];
    await game.while(DI.ModelMgr.ModelCityExploration.requestHeroExplore([resId]));
    await game.run(100);
    expect(buttons()).toBe(1);
});

test('a vote against the leader adds to the number of a badge, and lights none', async () => {
    // The spy reads this variable at each call, so assigning it later changes the reminder without
    // a new spy.
    let number = 0;
    vi.spyOn(DI.CacheMgr, 'getCmdRemind').mockImplementation((type) =>
        type === CmdRemindType.force_bandit ? { cmdRemindType: type, number } : undefined,
    );
    const counters = await game.open('MainUIBottomRDNum');
    const badge = async (): Promise<string[]> => {
        await game.run(1050);
        return [counters.page('按钮_功能_阵营.红点')!, counters.text('按钮_功能_阵营.RD.num_imgfont')];
    };
    DI.ModelMgr.ModelMain.leaderAndImpeaching = 1;
    // No reminders plus one vote give 0 + 1 = 1, with the badge unlit. Then 3 + 1 = 4 with it lit,
    // and without the vote 3 + 0 = 3.
    expect(await badge()).toEqual(['无', '1']);
    number = 3;
    expect(await badge()).toEqual(['有', '4']);
    DI.ModelMgr.ModelMain.leaderAndImpeaching = 0;
    expect(await badge()).toEqual(['有', '3']);
});

test('the chat strip shows what players typed, and opens where it was said', async () => {
    const strip = await game.open('MainUIChat');
    const openChat = vi.spyOn(DI.CtrlMgr.CtrlChat, 'openLayerChatMain').mockReturnValue();
    let id = 0;
    const hear = (cmdEnumChatType: CmdEnumChatType, text: string, name?: string): void => {
        const content = new TextEncoder().encode(text);
        // A message without a name has no sender, which is how the strip tells the game's own
        // words from a player's.
        const cmdChatRoleInfo = name ? { id: 1, name, avatar: '1', sex: 1, forceId: 1, officerId: [] } : undefined;
        const cmdEnumChatContentType = CmdEnumChatContentType.ChatContentType_Text;
        // Ids start at 1, because the strip shows the configured greeting in place of the content
        // when the id isn't above 0.
        const cmdChatContent = { id: ++id, cmdEnumChatType, cmdEnumChatContentType, content, time: 0, cmdChatRoleInfo };
        DI.ModelMgr.ModelChat.addNewChat({ cmdChatContent });
        // Tapping after each message records which channel the chat would open in at that moment.
        strip.tap('按钮_空');
    };
    const lines = (): string[] =>
        ['最新', '上一条'].map((slot) => {
            const at = `组件_预览.组件_消息${slot}`;
            return strip.text(`${at}.文本_频道`) + strip.text(`${at}.文本_消息`);
        });
    // Before anyone has spoken, the greeting fills the newest slot and the older one stays empty.
    expect(lines()).toEqual(['[世界]市长，欢迎来到长夜之城。说点什么吧，夜里有人听着。', '']);
    hear(CmdEnumChatType.ChatType_Force, '守[color=#f00]北门[/color]', '老猎人');
    hear(CmdEnumChatType.ChatType_System, '天快亮了');
    expect(lines()[0]).toBe('[系统]天快亮了');
    // The player's colour tags must appear as typed. Escaping puts invisible word joiners (U+2060)
    // into the text, so they are taken out for the comparison and then asserted on their own.
    expect(lines()[1]!.replaceAll('\u2060', '')).toBe('[阵营]老猎人:守[color=#f00]北门[/color]');
    expect(lines()[1]).toContain('\u2060');
    // The second tap follows a system message, yet opens the world channel: the system has no
    // channel to open.
    expect(openChat.mock.calls).toEqual([[CmdEnumChatType.ChatType_Force], [CmdEnumChatType.ChatType_World]]);
});

test('the right column begins folded, with what is lit, and folds again at a touch of the map', async () => {
    vi.spyOn(DI.CacheMgr, 'getCmdRemind').mockImplementation((type) =>
        type === CmdRemindType.mail ? { cmdRemindType: type, number: 1 } : undefined,
    );
    const column = await game.open('MainUIRight');
    await game.run(1050);
    const seen = () => ['邮件', '排行', '军衔'].map((name) => column.at(`按钮_功能_${name}`).shown);
    // Folded, the column keeps 邮件, which is lit, and 军衔, and hides 排行 until the tap on 更多.
    expect([seen(), column.page('按钮_功能_邮件.红点')]).toEqual([[true, false, true], '有']);
    // Nothing else waits behind it.
    expect(column.page('按钮_功能_更多.红点')).toBe('无');
    column.tap('按钮_功能_更多');
    expect(seen()).toEqual([true, true, true]);
    DI.DIEvent.dispatchEvent(DIEventType.touchStart);
    expect(seen()).toEqual([true, false, true]);
});

test('buttons arrive with their features, or as soon as something points at them', async () => {
    vi.spyOn(DI.ModelMgr.ModelRole.CmdRole, 'militaryRank', 'get').mockReturnValue(1);
    // Left without an answer here; seen sets one before it lets the game run.
    const chapter = vi.spyOn(DI.ModelMgr.ModelChapterTask, 'curPieceId', 'get');
    const bars = [await game.screen('MainUIBottom'), await game.screen('MainUIRight')];
    // None of them is folded.
    bars[1]!.tap('按钮_功能_更多');
    const seen = async (id: number): Promise<string> => {
        chapter.mockReturnValue(id);
        await game.run(300);
        // The children of the bottom bar come first, then those of the right column, so the
        // expected strings list them in that order.
        const buttons = bars.flatMap(({ proxy }) => {
            const { com } = proxy.ui as { com: Com };
            return Array.from({ length: com.numChildren }, (_, i) => com.getChildAt(i)!);
        });
        // Strips the prefix from the names: 按钮_功能_英雄 becomes 英雄 and 按钮_世界 becomes 世界. Hidden
        // children, and those whose names don't match, turn into empty arrays, which flatMap
        // drops.
        return buttons.flatMap(({ name, shown }) => (shown && /^按钮_(?:功能_)?(.*)/.exec(name)?.[1]) || []).join(' ');
    };
    // Array elements are evaluated from left to right, so the game passes through the pieces 9, 4
    // and 1 in turn, and ends at 1 for the step below.
    expect([await seen(9), await seen(4), await seen(1)]).toEqual([
        '英雄 背包 阵营 宝箱 征战 副本 世界 更多 邮件 军衔 战功 自动训练',
        '英雄 背包 宝箱 副本 邮件 自动训练',
        '英雄 副本 自动训练',
    ]);
    // Pointing at 征战 brings it in although the piece is still 1; the other buttons stay away.
    callButton(bars[0]!.at('按钮_功能_征战'));
    expect(await seen(1)).toBe('英雄 征战 副本 自动训练');
});
