/*
 * Plays the city's building model against a simulated game in which client and server share one
 * clock, and checks both what the client sends and what the player sees. A fresh game is entered
 * before each test, and outgoing requests are spied on rather than replaced, so the server still
 * answers them. Time passes through the helpers of `game`, which lets batching, production and
 * delayed pop-ups be tested by their milliseconds. Changes that the player can't make himself are
 * written straight into the server's state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { UIMgr } from '#framework/layer/UIMgr';
import { countOf } from '#server/player/counts';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const SCRAPYARD = 300001;
const SCRAPYARD_PIECES = 400001;
const SAWMILL = 300002;
const SAWMILL_PIECES = 400002;

let game: TestGame;

/** The requests of that name since the last look, with what they asked. */
const sent = (name: string): object[] => {
    // Emptying the spy's own list makes each look start afresh. It also drops requests of other
    // names, so two names can't be checked for the same stretch of time.
    const { calls } = vi.mocked(DI.Net.send).mock;
    return calls.splice(0).flatMap(([request]) => {
        // A request without a body still counts, as an empty object.
        return request.getReqMsgProtoName() === `Cmd${name}ReqMsg` ? (request.cmdReqMsg ?? {}) : [];
    });
};

beforeEach(async () => {
    game = await TestGame.enter('city');
    vi.spyOn(DI.Net, 'send');
    // Vitest runs the returned function after each test, so no spy outlives its test.
    return () => vi.restoreAllMocks();
});

test('taps on the bank are sent together, and the last ones when the player leaves', async () => {
    const { ModelBuilding, ModelRole } = DI.ModelMgr;
    const start = TimeUtil.now();
    for (let i = 0; i < 5; i++) {
        expect(ModelBuilding.tryRequestBuildingBankProduce()).toBe(true);
        await game.run(300);
    }
    await game.until(() => sent('BuildingBankProduce').length);
    // The wait counts from the first tap, but a timer looks only once a second, so the batch may
    // leave almost a second after the 2000 ms are over.
    expect(TimeUtil.now() - start).toBeGreaterThanOrEqual(2000);
    expect(TimeUtil.now() - start).toBeLessThan(3100);

    // The twentieth tap sends a full batch at once; the other five stay behind until the player
    // leaves.
    for (let i = 0; i < 25; i++) ModelBuilding.tryRequestBuildingBankProduce();
    expect(sent('BuildingBankProduce')).toEqual([{ number: 20 }]);

    const { id } = ModelRole.CmdRole;
    DI.GameStateMgr.switchToLogin();
    await game.run(1000);
    // All three batches have arrived: 5 + 20 + 5.
    expect(countOf(game.world.game.state.roles[id]!, enumCondition.bankTaps)).toBe(30);
});

test('what a building shows is what the server pays', async () => {
    const { ModelBuilding } = DI.ModelMgr;
    const collected: object[] = [];
    const hear = (one: object): void => void collected.push(one);
    DI.DIEvent.addEvent(DIEventType.buildingCollect, game, hear);
    await game.while(ModelBuilding.buildingUpLot(SCRAPYARD, 7));
    // Three whole cycles of 10 seconds, and 4 seconds of a fourth.
    await game.run(34_000);
    const gold = ModelBuilding.subBuildingProduce.getBuildCollect(SCRAPYARD);
    expect([gold, ModelBuilding.subBuildingProduce.getBuildPrg(SCRAPYARD).max]).toEqual([150, 10_000]);
    await game.while(ModelBuilding.buildingCollect(SCRAPYARD));
    expect(collected).toEqual([{ resId: SCRAPYARD, gold: '150' }]);
    DI.DIEvent.removeEvent(DIEventType.buildingCollect, game, hear);
});

test('enough fragments become a building, which is shown once, after the rewards that brought them', async () => {
    const isShown = (name: string): boolean => UIMgr.instance.checkProxyByName(name);
    const { id } = DI.ModelMgr.ModelRole.CmdRole;
    DI.CtrlMgr.CtrlTip.showRewardGet([{ id: SAWMILL_PIECES, number: '10' }]);
    await game.until(() => isShown('ProxyRewardGet'));
    game.world.game.change((turn) => grant(turn, [{ resId: SAWMILL_PIECES, number: 10 }]), id);
    await game.until(() => DI.CacheMgr.getCmdBuilding(SAWMILL));
    // Longer than the second for which a new building is held back, so only the open rewards can
    // still keep the tip away.
    await game.run(2000);
    expect([sent('BuildingCompose').length, isShown('ProxyBuildGetTip')]).toEqual([1, false]);
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.until(() => isShown('ProxyBuildGetTip'));
    await game.until(() => !isShown('ProxyBuildGetTip'));
    // The building can be queued both by the reply and by a broadcast; a second showing would turn
    // up within this time.
    await game.run(2000);
    expect(isShown('ProxyBuildGetTip')).toBe(false);
});

test('lots open for gold and progress, and the player reads what he lacks', async () => {
    const { ModelBuilding } = DI.ModelMgr;
    const tips = vi.spyOn(DI, 'showTip').mockReturnValue();
    const shortage = vi.spyOn(DI.CtrlMgr.CtrlMainCity.moneyInsufficient, 'load').mockReturnValue(true);
    vi.spyOn(DI.ModelMgr.ModelChapterTask, 'curPieceId', 'get').mockReturnValue(13);
    // Lot 19 fails on its condition and lot 3 on its price, both before anything is sent.
    await ModelBuilding.unlockLot(19);
    await ModelBuilding.unlockLot(3);
    expect([tips.mock.calls, shortage.mock.calls]).toEqual([[['完成第13篇主线任务解锁锻造所']], [['3000000']]]);
    expect(sent('BuildingUnlockLot')).toEqual([]);

    // Whoever hears the answer finds the lot open.
    const seen: boolean[] = [];
    // The model began to listen on entering, ahead of this listener, and so has already stored the
    // new lots.
    const look = (): void => void seen.push(ModelBuilding.checkLotIsUnlock(2));
    DI.Net.addEvent('CmdBuildingUnlockLotRspMsg', game, look);
    await game.while(ModelBuilding.unlockLot(2));
    DI.Net.removeEvent('CmdBuildingUnlockLotRspMsg', game, look);
    expect(seen).toEqual([true]);
});

test('stars cost fragments, and end with the fifth', async () => {
    const { ModelBuilding, ModelRole } = DI.ModelMgr;
    const tips = vi.spyOn(DI, 'showTip').mockReturnValue();
    const success = vi.spyOn(DI.CtrlMgr.CtrlMainCity.buildingStarUpSuccess, 'load').mockReturnValue(true);
    const change = (act: (turn: Turn) => void): Promise<void> => {
        game.world.game.change(act, ModelRole.CmdRole.id);
        // Gives the client a moment to learn of the server's change before the next attempt.
        return game.run(50);
    };
    await game.while(ModelBuilding.buildingStarUp(SCRAPYARD));
    await change((turn) => grant(turn, [{ resId: SCRAPYARD_PIECES, number: 60 }]));
    await game.while(ModelBuilding.buildingStarUp(SCRAPYARD));
    await change((turn) => (turn.own('CmdBuilding', SCRAPYARD).star = 5));
    await game.while(ModelBuilding.buildingStarUp(SCRAPYARD));
    // The successful attempt between these two shows no tip.
    expect(tips.mock.calls).toEqual([['升星材料不足'], ['已达到最高星级']]);
    expect(success.mock.calls).toEqual([[{ buildingId: SCRAPYARD, oldProduce: '0' }]]);
    expect(sent('BuildingStarUp')).toHaveLength(1);
});
