/*
 * Follows pieces of equipment through forging, wearing, strengthening and refining, by asking as a
 * player would. `withForge` gives the building and the material that most of these steps need. The
 * tests hold `player.records` and read them again after each request, so they check both the
 * replies and what the player is shown. Where a test needs a state that would take long to reach,
 * it sets it up through the turn.
 */
import { expect, test } from 'vitest';
import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { countOf } from '../player/counts';
import { openLot } from '../player/city';
import { grant } from '../player/goods';
import { TestWorld } from '../testing/TestWorld';
import type { Turn } from '../Turn';

const [AXE, HAMMER] = [1_100_000, 1_150_300];
const [BRIDGE, NIGHT] = [610_001, 620_011];
const TITLE = 1_300_001;
const STONE = 214_001;
const HOUR = 211_005;

/**
 * Opens the lot of the forge and gives plenty of material, so that no test here fails for want of
 * it. The 2000 stones are the base for the counts below.
 */
const withForge = (turn: Turn): void => {
    openLot(turn, 19);
    grant(
        turn,
        [STONE, 214_101, HOUR].map((resId) => ({ resId, number: 2000 })),
    );
    grant(turn, [{ resId: 11, number: 50_000_000 }]);
};

test('a piece is forged in its time, sped up, and worn by one hero after the other', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', withForge);
    const { CmdEquip, CmdHero, CmdItem } = player.records;
    await player.ask('EquipQualityUp', { commonId: AXE, immediately: false });
    // The first try costs 10 stones, 2000 - 10 = 1990, and the quality stays 0 until the piece is
    // completed.
    expect([CmdEquip[AXE]!.quality, CmdEquip[AXE]!.isQualityUp, CmdItem[STONE]!.number]).toEqual([0, true, 1990]);
    // Each of these is refused while the axe is in the forge: a second piece, an early finish,
    // wearing a piece of quality 0, and a speed-up without goods.
    for (const [name, fields, reason] of [
        ['EquipQualityUp', { commonId: HAMMER }, '锻造所正忙，等这一件完成'],
        ['EquipQualityUpComplete', { commonId: AXE }, '还没打好，再等一会儿'],
        ['HeroEquipUp', { heroResId: BRIDGE, equipCommonId: AXE }, '先把这件装备锻造出来'],
        ['EquipQualityUpSpeedUp', { commonId: AXE }, '数量不对，请重新填写'],
    ] as const) {
        await expect(player.ask(name, fields), reason).rejects.toThrow(reason);
    }
    await player.ask('EquipQualityUpSpeedUp', { commonId: AXE, cmdGoods: { id: HOUR, number: '1' } });
    expect(await player.ask('EquipQualityUpComplete', { commonId: AXE })).toMatchObject({ success: true });
    // The resId rises together with the quality, while the key in the records stays the
    // `commonId`.
    expect(CmdEquip[AXE]).toMatchObject({ resId: AXE + 1, quality: 1, isQualityUp: false });
    expect(countOf(world.game.state.roles[player.records.CmdRole.id]!, enumCondition.equipsMade)).toBe(1);

    const power = (id: number): number => Number(CmdHero[id]!.infactPower);
    const before = power(BRIDGE);
    const { infactPower } = await player.ask('HeroEquipUp', { heroResId: BRIDGE, equipCommonId: AXE });
    // The reply tells the gain, not the total, so it must equal the difference in the hero's
    // power.
    expect([Number(infactPower) > 0, power(BRIDGE) - before]).toEqual([true, Number(infactPower)]);
    await player.ask('HeroEquipUp', { heroResId: NIGHT, equipCommonId: AXE });
    // Giving the axe to another hero takes it from the first one, whose power falls back to
    // exactly what it was.
    expect([power(BRIDGE), CmdHero[BRIDGE]!.weapon, CmdHero[NIGHT]!.weapon]).toEqual([before, 0, AXE]);
    await player.ask('HeroEquipDown', { heroResId: NIGHT, equipCommonId: AXE });
    expect([CmdHero[NIGHT]!.weapon, CmdEquip[AXE]!.heroId]).toEqual([0, 0]);
    world.check();
});

test('what a hero wears stays with him while he marches and fights', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        const goods = [AXE + 1, HAMMER + 1, TITLE].map((resId) => ({ resId, number: 1 }));
        grant(turn, goods);
        turn.role.heroesInWorld[BRIDGE]!.produceType = IN_BATTLE;
        // A worn piece is noted on both sides, on the piece as `heroId` and on the hero as
        // `weapon` or `titleId`. Both are set here, as the records have to agree.
        turn.role.CmdEquip[AXE]!.heroId = turn.role.CmdTitle[TITLE]!.heroId = BRIDGE;
        Object.assign(turn.role.CmdHero[BRIDGE]!, { weapon: AXE, titleId: TITLE });
    });
    // Every row touches the hero in battle, some only indirectly: the first and fourth ask for
    // another hero, but would take the axe or the title away from him.
    for (const [name, fields] of [
        ['HeroEquipUp', { heroResId: NIGHT, equipCommonId: AXE }],
        ['HeroEquipUp', { heroResId: BRIDGE, equipCommonId: HAMMER }],
        ['HeroEquipDown', { heroResId: BRIDGE, equipCommonId: AXE }],
        ['HeroTitleUp', { heroResId: NIGHT, titleId: TITLE }],
        ['HeroTitleDown', { heroResId: BRIDGE }],
    ] as const) {
        await expect(player.ask(name, fields), name).rejects.toThrow('战斗或行军中不能更换装备和称号');
    }
    // Neither this hero nor the hammer is tied to the battle, so the same request goes through.
    await player.ask('HeroEquipUp', { heroResId: NIGHT, equipCommonId: HAMMER });
    world.check();
});

test('failures give something back and bring success nearer, until it is sure', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => {
        withForge(turn);
        // Starts at quality 4, so that a single success reaches the top and ends the loop.
        grant(turn, [{ resId: AXE + 4, number: 1 }]);
    });
    await player.ask('TechInfo');
    const { CmdEquip, CmdItem } = player.records;
    let failures = 0;
    while (CmdEquip[AXE]!.quality < 5) {
        const { qualityProgress } = CmdEquip[AXE]!;
        await player.ask('EquipQualityUp', { commonId: AXE, immediately: true });
        // Read after the try is paid for, so the difference below is only what the failure gives
        // back.
        const stones = CmdItem[STONE]!.number;
        const reply = await player.ask('EquipQualityUpComplete', { commonId: AXE });
        if (reply.success) continue;
        failures++;
        // A failure adds 100 to the progress, or 200 if it was a hit.
        expect(CmdEquip[AXE]!.qualityProgress - qualityProgress).toBe(reply.hit ? 200 : 100);
        expect(CmdItem[STONE]!.number - stones).toBe(25);
    }
    // Progress is kept from one failure to the next and raises the chance, so the number of
    // failures has a bound whatever the dice say.
    expect(failures).toBeLessThanOrEqual(5);
    await expect(player.ask('EquipQualityUp', { commonId: AXE })).rejects.toThrow('该装备已达到最高星级');

    let tries = 0;
    // The limit of 60 tries keeps the test from running on forever if the level never rises; the
    // check below would then fail.
    while (CmdEquip[AXE]!.level < 5 && tries++ < 60) await player.ask('EquipStrengthen', { commonId: AXE });
    expect(CmdEquip[AXE]).toMatchObject({ level: 5, levelProgress: 0, addPro: 0 });
    world.check();
});

test('a better piece that is won ends a breakthrough, and what it had cost comes back', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', withForge);
    const { id } = player.records.CmdRole;
    await player.ask('EquipQualityUp', { commonId: AXE });
    // A piece of quality 3 arrives while the axe is still in the forge for its first star. The
    // work ends, so completing it is refused, and the stones are back at 2000.
    world.game.change((turn) => void grant(turn, [{ resId: AXE + 3, number: 1 }]), id);
    await expect(player.ask('EquipQualityUpComplete', { commonId: AXE })).rejects.toThrow('没有在锻造');
    expect(player.records.CmdItem[STONE]!.number).toBe(2000);
    world.check();
});

test('refined values wait beside the old ones; locked lines stay', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        withForge(turn);
        grant(
            turn,
            [AXE + 1, HAMMER + 1].map((resId) => ({ resId, number: 1 })),
        );
    });
    const lines = () => player.records.CmdEquip[HAMMER]!.tlCmdEquipRefine;
    const ask = { commonId: HAMMER };
    await player.ask('HeroEquipUp', { heroResId: BRIDGE, equipCommonId: HAMMER });
    // Both pieces are at the same star, yet only the hammer can be refined, so the star alone
    // doesn't decide it.
    await expect(player.ask('EquipRefine', { commonId: AXE })).rejects.toThrow('该品质的装备不能洗炼');
    await player.ask('EquipRefine', ask);
    // After the first refining the old values are still 0 and all three lines have a new one
    // waiting.
    expect(lines().map(({ resId, newResId }) => [resId, newResId > 0])).toEqual([
        [0, true],
        [0, true],
        [0, true],
    ]);
    expect(Number((await player.ask('EquipRefineSave', ask)).infactPower)).toBeGreaterThan(0);
    const saved = lines().map(({ resId }) => resId);

    await player.ask('EquipRefineLock', { ...ask, order: 1, lock: true });
    await player.ask('EquipRefine', ask);
    // The locked middle line gets no new value, while its neighbours do.
    expect(lines().map(({ newResId }) => newResId > 0)).toEqual([true, false, true]);
    await player.ask('EquipRefineGiveUp', ask);
    expect(lines().map(({ resId }) => resId)).toEqual(saved);
    await expect(player.ask('EquipRefineSave', ask)).rejects.toThrow('没有待保存的属性');

    // The request names the value the player sees on the line, not just its position.
    const line = { ...ask, resId: saved[0]!, index: 0 };
    await player.ask('EquipHighRefine', line);
    const { newResId } = lines()[0]!;
    // The last digit is the quality.
    expect(newResId % 10).toBeGreaterThanOrEqual(saved[0]! % 10);
    await player.ask('EquipHighRefineSave', line);
    expect(lines()[0]).toMatchObject({ resId: newResId, newResId: 0 });
    // Saving has replaced the value that the request names, so the same request is now out of
    // date.
    await expect(player.ask('EquipHighRefine', line)).rejects.toThrow('属性已改变');
    world.check();
});
