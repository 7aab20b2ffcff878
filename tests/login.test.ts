/*
 * Plays the ways into the game and back out of it against a simulated server: registering, logging
 * in again, being replaced by another login, and losing the line. `start` puts each test at a
 * login without a stored user and collects the tips in `tips` instead of showing them; `afterEach`
 * undoes both. Tests disturb the server side through `game.world.game`, for instance by closing
 * sessions, and then wait with `game.until` for the client to find its own way to the expected
 * state.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { LayerLogin } from '#app/game/ctrl/login/LayerLogin';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestDrawcardAction } from '#app/generated/requestMsg/RequestDrawcardMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { NetSocket } from '#framework/net/NetSocket';
import type { Socket } from '#platform/net/Socket';
import { isShown } from '#platform/stage/Touches';
import type { Input } from '#platform/ui/text/Input';
import { login } from '#server/accounts';
import { grant } from '#server/player/goods';
import { TestGame } from './TestGame';
import type { TestScreen } from './TestScreen';

const type = (screen: TestScreen, path: string, text: string): void => void (screen.at<Input>(path).text = text);
const tips: string[] = [];

/** The game at its login, as after the program's start. */
async function start(): Promise<TestGame> {
    const game = await TestGame.start();
    // Done before the switch to the login, which would otherwise find a user left from before.
    DI.ModelMgr.ModelAccount.setUserInfo(null);
    vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    // Static, so it outlives a test and has to be set anew for each start.
    LayerLogin.FirstOpen = true;
    DI.GameStateMgr.switchToLogin();
    return game;
}

afterEach(() => {
    // `start` spies on the tip again in the next test. The array is emptied in place because the
    // spy and the tests share it.
    vi.mocked(DI.CtrlMgr.CtrlTip.showTip).mockRestore();
    tips.length = 0;
});

/**
 * Expects the account window to be open and leaves the login with its notice closed. The password
 * is the same in each call, and tests below use it to log in as this account from elsewhere.
 */
async function register(game: TestGame, name: string): Promise<void> {
    const account = await game.screen('LoginAccount');
    account.tap('页签_注册');
    await game.run(100);
    type(account, 'input_name', name);
    type(account, 'input_password', 'secret');
    type(account, 'input_again', 'secret');
    account.tap('btn_ok');
    const notice = await game.screen('LoginNotice');
    notice.tap('com_pub_layer.btn_close');
    await game.until(() => !UIMgr.instance.getProxyByName('LoginNotice'));
}

test('from a new account into the game, past all that can go wrong', async () => {
    const game = await start();
    const account = await game.screen('LoginAccount');
    // Whoever comes first to a device is new, or says that he isn't.
    expect(account.page('类型')).toBe('注册');
    account.tap('页签_登录');
    type(account, 'input_name', '守夜人');
    type(account, 'input_password', 'wrong');
    account.tap('btn_ok');
    await game.until(() => account.page('错误') === '有');
    expect(account.text('text_error')).toBe('账号或密码错误');
    // One request gets no answer; the next, from `register`, goes the real way again.
    vi.spyOn(FW.Http, 'post').mockResolvedValueOnce(null);
    account.tap('btn_ok');
    await game.until(() => account.text('text_error') === '账号服务器没有回应，请检查网络后再试');
    await register(game, '守夜人');

    const screen = await game.screen('Login');
    expect(screen.text('btn_server.title')).toBe('长夜一区');
    screen.tap('按钮_登录');
    await game.run(100);
    // `splice(0)` reads the tips and removes them, so that the next check sees just what came
    // after this one.
    expect(tips.splice(0)).toEqual(['请先阅读并同意用户协议和隐私政策']);
    screen.tap('同意勾选框');
    screen.tap('按钮_登录');
    await game.run(1000);
    screen.tap('node_film');
    await game.run(100);
    screen.tap('按钮_确定');

    const regist = await game.screen('Regist');
    // Another role takes the name first, so that trying it below is refused.
    await game.world.enter('new', ({ role }) => void (role.CmdRole.name = '老兵'));
    expect(regist.page('阵营')).toBe('1');
    regist.tap('按钮_阵营_2');
    await game.run(100);
    expect(regist.text('文本_阵营名')).toBe('灯塔议会');
    // A blank name and a taken one, in the order of the two tips expected below.
    for (const name of [' ', '老兵']) {
        type(regist, '文本_名字', name);
        regist.tap('按钮_创建');
        await game.run(100);
    }
    expect(tips.splice(0)).toEqual(['名字不能为空', '这个名字已有人用，换一个吧']);
    // A connection that is lost here is found again, too.
    for (const session of game.world.game.sessions) session.close();
    await game.run(100);
    type(regist, '文本_名字', '新兵');
    // He enters although he never hears that the role was made.
    game.loseAnswer('RoleRegister');
    regist.tap('按钮_创建');
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
    // Force 2 comes from the tap on the second camp above; the first was preselected.
    expect(DI.CacheMgr.getCmdRole()).toMatchObject({ name: '新兵', force: 2 });
});

test('the device keeps the login, not the password, until the account is used elsewhere', async () => {
    const game = await start();
    await register(game, '守夜人');
    const isOpen = (name: string): boolean => !!UIMgr.instance.getProxyByName(name);
    // Goes back to the login with what the device has kept, without registering again.
    DI.CtrlMgr.CtrlLogin.logInAnew();
    await game.until(isAtLogin);
    const screen = await game.screen('Login');
    await game.until(() => screen.page('账号') === '已登录');
    // Gives windows that open late their time, since the check below is that none has opened.
    await game.run(1000);
    // The notice was read.
    expect([isOpen('LoginAccount'), isOpen('LoginNotice')]).toEqual([false, false]);
    // Looks through all values kept on the device for the password that `register` typed.
    expect([...game.kept.values()].join()).not.toContain('secret');
    screen.tap('按钮_账号');
    (await game.screen('LoginAccount')).tap('com_pub_layer.btn_close');
    await game.until(() => !isOpen('LoginAccount'));
    expect(screen.page('账号')).toBe('已登录');

    // A second login at the server makes the one kept on the device outdated, so the account
    // window opens by itself the next time.
    await login(game.world.game, '守夜人', 'secret');
    DI.CtrlMgr.CtrlLogin.logInAnew();
    (await game.screen('LoginAccount')).tap('com_pub_layer.btn_close');
    await game.until(() => !isOpen('LoginAccount'));
    expect((await game.screen('Login')).page('账号')).toBe('未登录');
});

test('the list of servers stays true while it is open', async () => {
    const game = await start();
    (await game.screen('LoginAccount')).tap('com_pub_layer.btn_close');
    await game.until(() => !UIMgr.instance.getProxyByName('LoginAccount'));
    (await game.screen('Login')).tap('btn_server');
    const servers = await game.screen('Server');
    expect(servers.text('list.1.text_state')).toBe('新服');
    // The server becomes eight days older while the list is open. The list isn't opened again, so
    // the new state can only come from its own refresh within the 17 seconds that follow.
    game.world.game.change(({ state }) => void (state.startDate -= 8 * 86_400_000));
    await game.run(17_000);
    expect(servers.text('list.1.text_state')).toBe('流畅');
    servers.tap('list.1');
    await game.until(() => !UIMgr.instance.getProxyByName('Server'));
});

/**
 * The running state alone isn't enough: the login screen has to be there too before a test can use
 * it. The tests above may call this constant because they run after the module has been loaded.
 */
const isAtLogin = (): boolean =>
    DI.GameStateMgr.getRunning()?.className === 'GameStateLogin' && UIMgr.instance.checkProxyByName('Login');

test('whoever logs in elsewhere ends the first stay, and its login', async () => {
    const game = await start();
    await game.play('new');
    // The server of this test has a single account at this point, made by `play`, so the first is
    // the right one.
    const [account] = Object.values(game.world.game.state.accounts);
    const { id, token } = await login(game.world.game, account!.name, 'secret');
    // A second connection enters with the new token; this, not the login at the account server, is
    // what ends the first stay.
    await game.world.join().ask('RoleLogin', { code: String(id), token });
    await game.until(isAtLogin);
    expect(tips.splice(0)).toEqual(['该账号在其它地方登录']);
    const dialog = await game.screen('ProxyTip');
    expect(dialog.text('文本_内容')).toBe('该账号在其它地方登录');
    dialog.tap('按钮_确定');
    await game.until(() => !UIMgr.instance.getProxyByName('ProxyTip'));

    // The old login is worth nothing any more: the next one is asked for at once.
    (await game.screen('LoginAccount')).tap('com_pub_layer.btn_close');
    await game.until(() => !UIMgr.instance.getProxyByName('LoginAccount'));
    expect((await game.screen('Login')).page('账号')).toBe('未登录');
});

test('what entering did not bring is asked for again when its answer was lost', async () => {
    const game = await start();
    // Has to be set before `play`, as the request goes out while the role enters.
    game.loseAnswer('HeroExploreInfo');
    await game.play('city');
    await game.run(1000);
    expect(DI.ModelMgr.ModelCityExploration.getHeroExplorationResId()).toEqual([]);
});

test('a night later the clock is right again, and a line that died meanwhile is replaced within seconds', async () => {
    const game = await start();
    await game.play('new');
    await game.run(1000);
    // The sessions stay open but say nothing, so the client gets no sign of a close and has to
    // notice the silence itself.
    for (const session of game.world.game.sessions) Object.assign(session, { send: () => {} });
    await game.sleep(8 * 3_600_000);
    await game.run(3500);
    // Both clocks are simulated; after eight hours of sleep they may differ by less than 100
    // milliseconds.
    expect(Math.abs(TimeUtil.now() - game.world.game.now)).toBeLessThan(100);
});

test('a lost connection is found again, with all that has happened meanwhile', async () => {
    const game = await start();
    await game.play('new');
    const { id } = DI.CacheMgr.getCmdRole()!;
    const { ModelChapterTask, ModelTech } = DI.ModelMgr;
    const [task] = ModelChapterTask.getChapterTaskInfo() as [number];
    const { resId } = DI.Ref.RefMgrtech.getRefAll()[0]!;
    await game.run(1000);
    for (const session of game.world.game.sessions) session.close();
    // Follows the close without letting the game run in between, so the client has no line on
    // which to hear of it. The id makes the turn one of this role.
    game.world.game.change((turn) => {
        grant(turn, [{ resId: roleProperty.gold, number: 5 }]);
        turn.role.CmdTech[resId] = { resId, level: 3, canTake: false, ask: 0 };
        turn.role.doneTasks.push(task);
    }, id);
    // Gold is a string in the client's records, hence '5' and not 5.
    await game.until(() => DI.CacheMgr.getCmdRole()?.gold === '5');
    await game.until(() => ModelTech.getTechInfo(resId).level === 3 && ModelChapterTask.isFinished(task));
    expect(DI.GameStateMgr.getRunning()?.className).toBe('GameStateRunning');
});

test('a role that is gone leads back to the login', async () => {
    const game = await start();
    await game.play('new');
    DI.GameStateMgr.switchToLogin();
    await game.until(isAtLogin);
    game.world.game.change(({ state }) => {
        // The account now points to a role number that nobody has, while the client still holds
        // its login.
        Object.values(state.accounts)[0]!.roleId = 999;
    });
    DI.GameStateMgr.swtichToRunning();
    // The client is at the login before the switch as well, so the tip is awaited first; otherwise
    // the next wait could end too early.
    await game.until(() => tips.length);
    await game.until(isAtLogin);
    expect(tips.splice(0)).toEqual(['请先登录']);
    expect(DI.CtrlMgr.CtrlLoading.loadingViewCom).toBeUndefined();
});

test('whoever does not want to wait for a server that is gone leaves at once', async () => {
    const game = await start();
    await game.play('new');
    const connect = vi.spyOn(NetSocket, 'connect').mockImplementation(() => {
        const line: Socket = { send: () => false, close: () => {} };
        // Closes only after `connect` has returned, because the caller can't set `onClose` before
        // it has the line; a direct call would find no handler and be lost.
        queueMicrotask(() => line.onClose?.('gone'));
        return line;
    });
    for (const session of game.world.game.sessions) session.close();
    const leave = DI.CtrlMgr.CtrlLoading['_loadingCom']!.tm('btn_leave');
    // The button is part of the loading view but isn't shown at once, and a tap before that would
    // count for nothing.
    await game.until(() => isShown(leave));
    game.stage.touches.simulateClick(leave);
    await game.until(isAtLogin);
    // Restored so that later tests can connect again.
    connect.mockRestore();
    expect(DI.CtrlMgr.CtrlLoading.loadingViewCom).toBeUndefined();
});

test('what was under way is not done any more when somebody else has logged in meanwhile', async () => {
    const game = await start();
    await game.play('city');
    const server = game.world.game;
    const [account] = Object.values(server.state.accounts);
    const drawn = () => server.state.roles[account!.roleId]!.draws;
    const before = drawn();
    for (const session of server.sessions) session.close();
    // Sent when the old line is already closed and not awaited, since the test goes on to the
    // other login while the request is still open.
    void DI.Net.send(new RequestDrawcardAction({ id: 2 }));
    const { id: code, token } = await login(server, account!.name, 'secret');
    await game.world.join().ask('RoleLogin', { code: String(code), token });
    const dialog = await game.screen('ConnectFail');
    dialog.tap('btn_ok');
    await game.until(isAtLogin);
    expect(drawn()).toEqual(before);
});
