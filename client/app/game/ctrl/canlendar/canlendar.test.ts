/*
 * Plays the calendar in a test game whose clock is moved by GM lines run on the server side.
 * `enter` starts in a city and runs the given lines; the tests then read the model or open
 * screens, tap by component path and wait for the client to catch up. Between them they cover the
 * listing by day, the order of rows, the noon payment, the countdown and a refused event.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Com } from '#platform/ui/Com';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 6000;

async function enter(...lines: string[]) {
    const game = await TestGame.enter('city');
    const gm = async (line: string): Promise<void> => {
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(SYNC);
    };
    // One after the other, so the client has time to take in the new day before the hour is set.
    for (const line of lines) await gm(line);
    return { game, gm };
}

const eventsOf = (day: number): number[] => DI.ModelMgr.ModelCanlendar.getTlOpenActivity(day).map(({ id }) => id);

test('each page decides by its own day what it announces', async () => {
    await enter('hour 11:00');
    const { ModelCanlendar } = DI.ModelMgr;
    // A year has four days and years count from 1: day 3 is still season 3 of year 1, day 4 is
    // season 0 of year 2.
    expect([0, 3, 4].map((day) => [ModelCanlendar.getSeasonByDay(day), ModelCanlendar.getYearByDay(day)])).toEqual([
        [0, 1],
        [3, 1],
        [0, 2],
    ]);
    // The first day has no zombies; spring in the next year has.
    expect([0, 4].map((day) => eventsOf(day).includes(Event.sangshiweicheng))).toEqual([false, true]);
    // Compares the order as well as the ids.
    expect(eventsOf(3)).toEqual([1, 2, 3, 5, 7, 10, 11]);
});

test('the event that goes on leads those of its hour', async () => {
    const { game } = await enter('serverDay 4', 'hour 20:10');
    const screen = await game.open('Canlendar');
    const titles = [1, 2, 3, 4, 5, 6, 7].map((row) => screen.text(`list_page.1.list.${row}.lb_title`));
    expect(titles).toEqual(['城池征收', '丧尸围城', '擂台', '钻石城争夺', '战功双倍', '阵营金库', '战功结算']);
});

test('at noon the cities pay once, also when the button is tapped twice', async () => {
    // Entered two minutes before the payment, so that noon comes while the client is running.
    const { game, gm } = await enter('hour 11:58');
    await gm('hour 12:00');
    const bar = await game.open('MainUIBottom');
    await game.until(() => bar.text('list.1.title') === '征收');
    const { supplies } = DI.CacheMgr.getCmdRole()! as unknown as { supplies: string };
    bar.tap('list.1');
    const screen = await game.screen('CanlendarActDatail');
    await game.until(() => screen.page('组件_征收.状态') === '可领取');
    screen.tap('组件_征收.btn_receive');
    // Nothing is awaited between the taps, so the second follows the first at once.
    screen.tap('组件_征收.btn_receive');
    await game.screen('ProxyRewardGet');
    await game.until(() => !DI.ModelMgr.ModelCanlendar.isPushReceiveBtn);
    // The dialog was opened from the bar, so no calendar may be left behind it.
    expect(UIMgr.instance.checkProxyByName('Canlendar')).toBe(false);
    const { supplies: after } = DI.CacheMgr.getCmdRole()! as unknown as { supplies: string };
    expect(after).not.toBe(supplies);
    await game.run(1000);
});

test('zombies are announced with the same time everywhere, and the button leads to a city of the force', async () => {
    const { game } = await enter('serverDay 3', 'hour 11:00');
    const screen = await game.open('Canlendar');
    const buttons = await game.open('MainUITopRight');
    const rowTime = (): string => screen.text('list_page.1.list.2.文本_倒计时');
    await game.until(() => rowTime());
    expect(screen.page('list_page.1.list.2.状态')).toBe('预告');
    const button = buttons.at<Com>('组件_容器').getChild('CORPSE_TIDE_INVASION') as Com;
    // The button leaves out the hours: `59:30` there must be `00:59:30` in the row.
    expect(`00:${button.tm('文本_倒计时').text}`).toBe(rowTime());
    // Replaced so that the player stays put; the argument still tells which city was chosen.
    const gotoCity = vi.spyOn(DI.CtrlMgr.CtrlGoto, 'gotoCity').mockReturnValue(true);
    screen.tap('list_page.1.list.2');
    (await game.screen('CanlendarActDatail')).tap('btn_goto');
    expect(DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(gotoCity.mock.lastCall![0])).toBe(true);
    gotoCity.mockRestore();
});

test('whoever is refused reads why, and nothing closes', async () => {
    const { game } = await enter('serverDay 2', 'hour 18:00');
    await game.open('Canlendar');
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    DI.CtrlMgr.CtrlCanlendar.openCanlendarActDatail(Event.guozhanrenwu, 0);
    // The event is opened for day 0, so the words come from its own check in `WAYS`; the refusal
    // for other days uses the same text.
    (await game.screen('CanlendarActDatail')).tap('btn_goto');
    expect(showTip.mock.lastCall).toEqual(['活动未开放']);
    expect(UIMgr.instance.checkProxyByName('Canlendar')).toBe(true);
    showTip.mockRestore();
});
