/*
 * Takes the infantry's tech through one whole step, with studies, a failed try and diamonds that
 * make up for it, and checks experience, tries and chance on the way.
 */
import { expect, test } from 'vitest';
import { TestWorld } from '../testing/TestWorld';

const INFANTRY = 500001;
const MINUTE = 60_000;

test('studies lead to a rise, which luck or diamonds decide', async () => {
    const world = new TestWorld();
    const player = await world.enter('late');
    await player.ask('TechInfo');
    const { CmdSoldierTech, CmdRole } = player.records;
    const state = () => {
        const { level, exp, times, addPro } = CmdSoldierTech[INFANTRY]!;
        return { level, exp, times, addPro };
    };
    const study = (isTen: boolean) => player.ask('SoilierTechStudy', { resId: INFANTRY, isTen });
    await study(false);
    await study(true);
    // Eleven studies at 100 experience make 1100, and they leave 49 of the 60 tries.
    expect(state()).toEqual({ level: 1, exp: 1100, times: 49, addPro: 0 });
    await expect(player.ask('SoilierTechLevelUp', { resId: INFANTRY })).rejects.toThrow('研习经验不足，再研习几次');
    // They come back one by one, up to sixty.
    await world.pass(25 * MINUTE);
    // Two tries came back in 25 minutes, 49 to 51.
    expect(state().times).toBe(51);
    await world.pass(24 * 60 * MINUTE);
    // When all are back no timer runs, which recoverTime shows as 0.
    expect([state().times, CmdSoldierTech[INFANTRY]!.recoverTime]).toEqual([60, 0]);

    // 1100 and four times 1000 would be 5100, but experience stops at the 4500 that the step
    // needs.
    for (let i = 0; i < 4; i++) await study(true);
    await expect(study(true)).rejects.toThrow('研习已满');
    // Fixes the luck, so that the next try fails.
    await player.ask('SystemGm', { cmd: 'seed 4' });
    await expect(player.ask('SoilierTechUseDimond', { resId: INFANTRY })).rejects.toThrow('升级失败后才能使用');
    expect(await player.ask('SoilierTechLevelUp', { resId: INFANTRY })).toEqual({ success: false });
    // Forty tries went on studies and ten on the failed rise, which leaves 10 of 60. The
    // experience stays.
    expect(state()).toEqual({ level: 1, exp: 4500, times: 10, addPro: 50 });
    const { diamond } = CmdRole;
    await player.ask('SoilierTechUseDimond', { resId: INFANTRY });
    expect(state()).toEqual({ level: 2, exp: 0, times: 10, addPro: 0 });
    expect(diamond - CmdRole.diamond).toBe(200);
    world.check();
});
