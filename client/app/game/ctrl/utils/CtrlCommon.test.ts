/*
 * Runs the badge, colour and speed-up code in a started test game and compares the texts that end
 * up on the screen. Spies supply the red-dot rule, the building's job and the answer to the
 * request. The panel test is one sequence over one job object, so each step starts from what the
 * last one left.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { FW } from '#framework/FW';
import type { CmdBuilding } from '#protobuf/messages';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CommonUtils } from './CommonUtils';

const BARRACKS = 310001;
const FIVE_MINUTES = 211001;

test('badges show up to 99', async () => {
    await TestGame.start();
    const slot = FW.FairyMgr.createCom('ui://公用0组件/按钮_公用_蓝')!;
    const badge = (number: number): string[] => {
        const rule = { getIsActive: () => number > 0, getNumber: () => number };
        vi.spyOn(DI.ModelMgr.ModelRedDot, 'getRD').mockReturnValueOnce(rule as never);
        DI.CtrlMgr.CtrlCommon.setCompRedDot(slot, 1, true);
        return [slot.getSelectedPage('红点')!, slot.tm('组件_红点').tm('num').text];
    };
    // The three calls run in order on the same slot. For 0 the rule is inactive and
    // `setCompRedDot` returns before it writes a number, so the hidden badge keeps its "99+".
    expect([badge(99), badge(120), badge(0)]).toEqual([
        ['有', '99'],
        ['有', '99+'],
        ['无', '99+'],
    ]);
    slot.destroy();
});

test('words have the colours of their kind', async () => {
    await TestGame.start();
    expect(CommonUtils.getForceNameStr(2)).toBe('[color=#5C9DFF]灯塔议会[/color]');
    expect([CommonUtils.getForceNameStr(9), CommonUtils.getHeroTacticsColorNameStr(0)]).toEqual(['', '']);
});

test('items shorten a job, and the panel closes when it is over', async () => {
    const game = await TestGame.enter('new', (turn) => grant(turn, [{ resId: FIVE_MINUTES, number: 4 }]));
    // The extra 500 ms keep the clock at 00:30:00 while the panel opens. Four items of five
    // minutes leave 10 minutes, three leave 15.
    const job = { soldierProduceEndTime: TimeUtil.now() + 1_800_500 };
    vi.spyOn(DI.CacheMgr, 'getCmdBuilding').mockReturnValue(job as CmdBuilding);
    const panel = await game.open('MainCityBuildingTrainSpeed', BARRACKS);
    const counts = (): string[] =>
        ['text_use_item_count', 'text_time', 'text_time_after'].map((name) => panel.text(name));
    expect(counts()).toEqual(['使用 [color=#ffd76e]4[/color]/4', '00:30:00', '00:10:00']);
    panel.tap('slider_item_num.btn_less');
    expect(counts()[2]).toBe('00:15:00');

    // Takes 16 minutes off the very object that the cache spy returns, so the open panel finds 14
    // minutes left without being opened again.
    const send = vi.spyOn(DI.Net, 'send').mockImplementation(async () => {
        job.soldierProduceEndTime -= 960_000;
        return true;
    });
    panel.tap('btn_use');
    expect(send.mock.lastCall![0].cmdReqMsg).toEqual({ buildingId: BARRACKS, itemId: FIVE_MINUTES, number: 3 });
    await game.run(100);
    expect(counts().slice(0, 2)).toEqual(['使用 [color=#ffd76e]3[/color]/3', '00:14:00']);
    // The job now ends within the 1200 ms that run next, and the panel has to close without a tap.
    job.soldierProduceEndTime = TimeUtil.now() + 500;
    await game.run(1200);
    expect(panel.proxy.ui).toBeUndefined();
    vi.restoreAllMocks();
});
