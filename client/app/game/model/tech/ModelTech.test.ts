/*
 * Plays research through the model against a running game server, with a newly entered game for
 * each test. Requests are awaited inside game.while, and the model is then asked again, so the
 * expectations cover what the server's answers have changed. Spies on DI catch tips and outgoing
 * requests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { RequestTechLevelUpComplete } from '#app/generated/requestMsg/RequestTechMsg';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';
import { LevelUpType } from './ModelTech';

const SHIELDS = 1001001;
const SIGHTS = 1001003;
const EQUIPMENT = 1001005;

let game: TestGame;

beforeEach(async () => {
    game = await TestGame.enter('city');
    // Vitest runs a function returned from beforeEach after the test, so the spies on the shared
    // DI don't reach the next one.
    return () => vi.restoreAllMocks();
});

test('one technology at a time, and what it needs before', async () => {
    const { ModelTech } = DI.ModelMgr;
    const tips = vi.spyOn(DI, 'showTip').mockReturnValue();
    const types = () => [SHIELDS, SIGHTS, EQUIPMENT].map((id) => ModelTech.checkLevelUp(id).levelUpType);
    expect(types()).toEqual([LevelUpType.now, LevelUpType.now, LevelUpType.locked]);
    await game.while(ModelTech.requestTechLevelUp(SHIELDS));
    // checkLevelUp looks for lacking research before it looks for a running one, so EQUIPMENT
    // stays locked instead of turning busy.
    expect(types()).toEqual([LevelUpType.busy, LevelUpType.busy, LevelUpType.locked]);
    // Time goes on while the test runs; precision 0 accepts a difference below half a second.
    expect(ModelTech.getConsumTimeByCmdTech(ModelTech.getLevelingCmdTech()!)).toBeCloseTo(300, 0);
    await game.while(ModelTech.requestTechLevelUp(SIGHTS));
    expect(tips.mock.calls).toEqual([['正在升级科技中，不能升级']]);
    await game.while(ModelTech.requestTechUseDiamondSpeed(SHIELDS));
    expect(ModelTech.getTechInfo(SHIELDS)).toEqual({ name: '盾墙反击', level: 1, maxlevel: 40, endTime: 0 });
});

test('a refused research is not reported as complete', async () => {
    const { ModelTech } = DI.ModelMgr;
    vi.spyOn(DI, 'showTip').mockReturnValue();
    const send = vi.spyOn(DI.Net, 'send');
    // The completing request follows only if the first one got an answer, and EQUIPMENT still
    // lacks other research.
    await game.while(ModelTech.requestTechLevelUp(EQUIPMENT, true));
    expect(send.mock.calls.flat().some((request) => request instanceof RequestTechLevelUpComplete)).toBe(false);
});

test('research that ended while the connection was lost is known afterwards', async () => {
    const { ModelRole, ModelTech } = DI.ModelMgr;
    await game.while(ModelTech.requestTechLevelUp(SHIELDS));
    const server = game.world.game;
    // Closed before the change, so that the news can't arrive over the old connection.
    for (const session of server.sessions) session.close();
    server.change((turn) => runGm(turn, 'techComplete'), ModelRole.CmdRole.id);
    await game.until(() => !ModelTech.getLevelingCmdTech());
    // EQUIPMENT was never started here, so its level can only come from the server's command.
    expect(ModelTech.getTechInfo(EQUIPMENT).level).toBe(1);
});
