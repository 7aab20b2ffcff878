/*
 * Each test gets a newly started game, acts on it through the controllers, a server message or a
 * touch, lets game time run, and reads the outcome off the stage or the open screens. Nothing is
 * finished at the moment of the call: tips, flights and dialogs wait on delays or on loading, so
 * the milliseconds given to `game.run` are part of what is tested. They are chosen against
 * constants such as the spacing and the lifetime of tips. Spies and replaced properties sit on
 * shared controllers and models, so the tests that set them take them away again at their end.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { NetSocket } from '#framework/net/NetSocket';
import { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { TestGame } from '#tests/TestGame';

let game: TestGame;
beforeEach(async () => {
    game = await TestGame.start();
});

/** What floats by at this moment, the oldest first. */
function floating(name: string): Com[] {
    // The root is read anew at each call, because `game` is replaced before every test. Filtering
    // by `url` keeps other screens out; a tip that has gone back to the pool is no longer a child
    // and drops out too.
    const { root } = game.stage;
    const all = Array.from({ length: root.numChildren }, (_, i) => root.getChildAt(i) as Com);
    return all.filter(({ url }) => url === `ui://提示/组件_提示_${name}`);
}
const textsOf = (tips: Com[], child: string): string[] => tips.map((tip) => tip.tm(child).text);

describe('tips', () => {
    test('a tip keeps its distance from the last one and hurries it out', async () => {
        DI.showTip('一');
        await game.run(32);
        // Taken while the tip is on the stage, since the speed of this very transition is checked
        // once the second tip has come.
        const first = floating('飘字')[0]!.tmt('t0');
        // An empty text returns before the time of the last tip is noted, so it neither shows nor
        // pushes back the next one.
        DI.showTip('');
        DI.showTip('二');
        // "二" is asked for about 32 ms after "一", so it waits for the remaining 68 of the 100 ms
        // spacing. At 64 ms only the first is there; the next 80 ms carry the clock past 100.
        await game.run(32);
        expect(textsOf(floating('飘字'), 'text_msg')).toEqual(['一']);
        await game.run(80);
        expect(textsOf(floating('飘字'), 'text_msg')).toEqual(['一', '二']);
        expect(first.timeScale).toBe(3);
        // The second tip starts at about 100 ms and stays 1300 at most, so it is gone by 1400; the
        // runs add up to 1444.
        await game.run(1300);
        expect(floating('飘字')).toEqual([]);
    });

    test('a change of power tells its direction; none says nothing', async () => {
        const { CtrlTip } = DI.CtrlMgr;
        // The first two must count as zero and return before a tip is made. A gain gets its plus
        // sign from the code, a loss brings its own minus.
        for (const delta of ['', '0', '1280', '-1500']) {
            CtrlTip.showHeroPowerAddTips(delta);
            await game.run(64);
        }
        expect(textsOf(floating('英雄战力提升'), 'text_add')).toEqual(['+1280', '-1500']);
        expect(floating('英雄战力提升').map((tip) => tip.getSelectedPage('类型'))).toEqual(['增加', '减少']);
        // The first one has been hurried out.
        await game.run(400);
        expect(textsOf(floating('英雄战力提升'), 'text_add')).toEqual(['-1500']);
    });
});

test('what is collected flies to where it is counted, less of it when the next tap comes soon', async () => {
    const city = game.stage.root.addChild(new Com());
    const { CtrlMainCity, CtrlMainUI } = DI.CtrlMgr;
    vi.spyOn(CtrlMainUI.mainUITop, 'placeOf').mockReturnValue({ x: 100, y: 20 });
    // An effect in the city needs a root component to stand on, and without one no flight starts.
    // `configurable` is what lets the property be deleted below; restoring the mocks would not
    // remove it.
    Object.defineProperty(CtrlMainCity, 'mainCityEcs', { value: { rootCom: city }, configurable: true });
    const create = vi.spyOn(FW.FairyMgr, 'createComAsync');
    const made = (name: string): number => create.mock.calls.filter(([address]) => address.includes(name)).length;
    // Both calls fall within 200 ms, so the first sends four icons and the second three: number 3
    // is made twice, number 4 once. The bank's coin effect alternates by 3 minus the last index,
    // from 2 to 1 and back to 2.
    const arrivals = [1, 2].map(() => DI.CtrlMgr.CtrlTip.showShouJiAni(city, 'bank'));
    await game.run(2000);
    expect(await Promise.all(arrivals)).toEqual([true, true]);
    expect([made('组件_资源收集_3'), made('组件_资源收集_4')]).toEqual([2, 1]);
    expect([made('收集钱_银行_01'), made('收集钱_银行_02')]).toEqual([1, 1]);
    Reflect.deleteProperty(CtrlMainCity, 'mainCityEcs');
    vi.restoreAllMocks();
    city.destroy();
});

describe('questions', () => {
    const answers: string[] = [];
    const question = (tip: string, then?: () => void) => ({
        tip,
        rightCallback: () => {
            answers.push(tip);
            then?.();
        },
    });
    // The array is emptied in place, because the callbacks hold on to this same one.
    beforeEach(() => void answers.splice(0));

    test('three fingers give one answer', async () => {
        const screen = await game.open('ProxyTip', {
            tip: '？',
            isDouble: true,
            leftCallback: () => answers.push('no'),
            leftCallbackCaller: {},
            rightCallback: (...words: string[]) => answers.push(...words),
            rightcallbackParam: ['yes', 'indeed'],
        });
        // The places are worked out before any touch, as the first answer may already close the
        // dialog.
        const fingers = ['按钮_确定', '按钮_取消', '按钮_确定'].map((name) => screen.at(name).localToGlobal(20, 20));
        // All fingers are down before the first is lifted, so every press began on an open dialog.
        // A second answer would add "no" or repeat the words.
        fingers.forEach(({ x, y }, id) => game.stage.touches.begin(id, x, y));
        fingers.forEach(({ x, y }, id) => game.stage.touches.end(id, x, y));
        expect(answers).toEqual(['yes', 'indeed']);
    });

    test('an answer may ask again; what is asked meanwhile lies above, and nothing is lost', async () => {
        const { CtrlTip } = DI.CtrlMgr;
        const again = (): void => CtrlTip.showPanelTip(question('三'));
        const screen = await game.open('ProxyTip', question('一', again));
        // "一" is still open, so this question gets a proxy of its own above it and is answered
        // first. "三" is asked only from within the answer to "一" and therefore comes last.
        CtrlTip.showPanelTip(question('二'));
        for (const expected of ['二', '一', '三']) {
            await game.run(100);
            screen.tap('按钮_确定');
            expect(answers.at(-1)).toBe(expected);
        }
    });

    test('without a caller "no" only closes', async () => {
        const leftCallback = (): void => void answers.push('no');
        const screen = await game.open('ProxyTip', { tip: '？', isDouble: true, leftCallback });
        screen.tap('com_pub.btn_close');
        await game.run(100);
        expect([answers, screen.proxy.ui]).toEqual([[], undefined]);
    });

    test('diamonds are asked for until the player has had enough of it', async () => {
        const { ModelRole } = DI.ModelMgr;
        for (const button of ['btn_cancle', 'btn_ok']) {
            const screen = await game.open('UseDiamondTips', { amount: 100, callback: () => answers.push(button) });
            expect(screen.text('text_cost.text_cost')).toBe('100');
            screen.tap('btn_choose');
            screen.tap(button);
            await game.run(100);
            // The box is ticked both times, but the choice counts only together with "ok";
            // cancelling leaves the question switched on for the second round.
            expect(ModelRole.showDiamondTips).toBe(button === 'btn_cancle');
        }
        expect(answers).toEqual(['btn_ok']);
    });
});

test('rewards come page by page, what is more than usual is marked, and taps wait for the last of a page', async () => {
    // Only the first entry is gold, 200 against the usual 100, so it alone is marked. Twelve
    // entries make one page of ten and one of two.
    const tlCmdGoods = Array.from({ length: 12 }, (_, i) => ({ id: i ? 210001 : roleProperty.gold, number: '200' }));
    const normal = [{ id: roleProperty.gold, number: '100' }];
    const screen = await game.open('ProxyRewardGet', { tlCmdGoods, normal });
    const goOn = (): void => {
        game.stage.touches.begin(1, 375, 1300);
        game.stage.touches.end(1, 375, 1300);
    };
    // This tap comes before the page has finished appearing and must change nothing.
    goOn();
    expect([screen.at<List>('list').itemCount, screen.page('最后一页')]).toEqual([10, '否']);
    await game.run(1200);
    const crits = [1, 2].map((row) => screen.at<Com>(`list.${row}.goods.节点_道具`).getChildAt(0) as Com);
    expect(crits.map((item) => item.getSelectedPage('crit'))).toEqual(['yes', 'no']);
    goOn();
    expect([screen.at<List>('list').itemCount, screen.page('最后一页')]).toEqual([2, '是']);
    await game.run(1500);
    goOn();
    await game.run(100);
    expect(screen.proxy.ui).toBeUndefined();
});

test('heroes among the rewards are presented afterwards, unless they were drawn', async () => {
    const { CtrlTip } = DI.CtrlMgr;
    const goods = (...ids: number[]) => ids.map((id) => ({ id, number: '1' }));
    const rewards = goods(600001, 210001, 600006);
    expect([CtrlTip.checkShowHeroEff(rewards), CtrlTip.checkShowHeroEff(goods(210001, 700001))]).toEqual([true, false]);
    const close = async (): Promise<void> => {
        const screen = await game.screen('ProxyRewardGet');
        await game.run(500);
        game.stage.touches.simulateClick(screen.at('按钮_空'));
        await game.run(100);
    };
    // Rewards from a draw are passed on as cards, so closing them leaves no hero screen behind;
    // the same rewards through `showRewardGet` do bring one.
    CtrlTip.showRewardGet10Card(rewards);
    await close();
    expect(UIMgr.instance.getUILen()).toBe(1);
    CtrlTip.showRewardGet(rewards);
    await close();
    const reveal = await game.screen('NewHero');
    expect(reveal.text('text_name')).toContain('贺通');
    reveal.tap('按钮_空');
    expect(reveal.text('text_name')).toContain('纪时');
    // Each waits for his tap, however long it takes and whoever comes after him.
    DI.CtrlMgr.CtrlDormancy.getNewHero([600001]);
    await game.run(5000);
    expect(reveal.text('text_name')).toContain('纪时');
    reveal.tap('按钮_空');
    expect(reveal.text('text_name')).toContain('贺通');
    reveal.tap('按钮_空');
    await game.run(500);
    expect(reveal.proxy.ui).toBeUndefined();
});

test('new buildings are shown one after the other, the last one first', async () => {
    const { CtrlTip } = DI.CtrlMgr;
    for (const id of [300001, 310001]) CtrlTip.showGetBuliding(id);
    const screen = await game.screen('ProxyBuildGetTip');
    expect([screen.text('text_name'), screen.text('text_time')]).toEqual(['步兵营', '3秒后关闭']);
    // Just over the three seconds of the countdown, after which the building asked for first takes
    // its turn.
    await game.run(3100);
    expect(screen.text('text_name')).toBe('废品站');
    await game.run(3100);
    expect(screen.proxy.ui).toBeUndefined();
});

test('whoever plays on another device is told so', async () => {
    // Type 1 floats the message at once and repeats it as a dialog when the tip's time is over and
    // the login is up; other types only switch to the login.
    NetSocket.msgEventProxy.execute('CmdRoleOfflineBroMsg', { type: 1 });
    await game.run(32);
    expect(textsOf(floating('飘字'), 'text_msg')).toEqual(['该账号在其它地方登录']);
    const dialog = await game.screen('ProxyTip');
    expect(UIMgr.instance.checkProxyByName('Login')).toBe(true);
    dialog.tap('按钮_确定');
    await game.until(() => !UIMgr.instance.checkProxyByName('ProxyTip'));
    (await game.screen('LoginAccount')).tap('com_pub_layer.btn_close');
    await game.run(100);
});

test('a player can leave while announcements are on their way, and is not shown them afterwards', async () => {
    await game.play('new');
    let arrive = (): void => {};
    const notices = vi.spyOn(DI.ModelMgr.ModelPublicData, 'getNoticeInfo');
    // The promise stays open until `arrive` is called, which holds the handler between asking for
    // the announcements and showing them.
    notices.mockReturnValue(new Promise((resolve) => (arrive = () => resolve([]))));
    NetSocket.msgEventProxy.execute('CmdNoticeBroMsg');
    // Leaving changes the count of entered game states that the handler noted before waiting, so
    // the late answer no longer starts a view.
    DI.GameStateMgr.switchToLogin();
    await game.screen('Login');
    arrive();
    await game.run(32);
    expect(DI.CtrlMgr.CtrlTip['_scrollNotice']).toBeUndefined();
    notices.mockRestore();
});

test('announcements wait until nothing lies over the map, from their first moment on', async () => {
    await game.play('city');
    const { CtrlTip } = DI.CtrlMgr;
    const bag = await game.open('BagMain');
    const notices = vi.spyOn(DI.ModelMgr.ModelPublicData, 'getScrollNotice');
    notices.mockReturnValue([{ type: 1, title: '', content: '天快亮了' }]);
    CtrlTip.updateAndStartScrollNotice();
    expect(CtrlTip.isNoticeRunning).toBe(false);
    bag.tap('com_pub_layer.btn_close');
    await game.until(() => CtrlTip.isNoticeRunning);
    CtrlTip.clearAllNotice();
    notices.mockRestore();
});

test('Alt and G, and nothing else, open the panel that sends commands', async () => {
    await game.play('new');
    const press = (code: string, modifiers = {}): void =>
        game.stage.key({ code, down: true, alt: false, ctrl: false, shift: false, ...modifiers });
    // Opened once only to get hold of its proxy; after closing, `proxy.ui` tells whether a key has
    // opened the panel again.
    const panel = await game.open('ProxyGM');
    panel.tap('com_pub_layer.btn_close');
    await game.run(100);
    press('KeyG');
    press('KeyG', { alt: true, ctrl: true });
    await game.run(100);
    expect(panel.proxy.ui).toBeUndefined();
    press('KeyG', { alt: true });
    await game.until(() => panel.proxy.ui?.enterFinsh);
    panel.at<List & { text: string }>('文本_GM').text = 'add 7 5';
    panel.tap('按钮_确定');
    await game.run(100);
    expect(DI.CacheMgr.getCmdRole()!.gold).toBe('5');
});
