/*
 * Plays one chapter through from the first fight to the last reward, then lets a second player
 * look at the result. The steps build on each other: the fight earns the stars, the stars allow
 * the rewards, and the rewards bring the reminder down to zero. The second player needs the stored
 * fight for watching and for the ranking.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { ALL } from '#app/ref/goodsRules';
import { TestWorld } from '../testing/TestWorld';

test('three stars clear a stage and open the next; each star and the box pay once; others can watch', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', ({ role }) => {
        // Without any stars only the first chapter is open, which is why chapter 2 is refused
        // below.
        role.pieceId = 12;
        role.relic.stars = {};
    });
    await player.ask('TechInfo');
    const heroes = Object.keys(player.records.CmdHero).slice(0, 5).map(Number);
    await expect(player.ask('DuplicateBattle', { chapter: 2, tlHeroResId: heroes })).rejects.toThrow('通关上一关');
    // Nobody stands on two places: two stars are lost.
    const some = [heroes[0]!, 0, heroes[2]!, 0, heroes[4]!];
    const first = await player.ask('DuplicateBattle', { chapter: 1, tlHeroResId: some });
    expect(first.star).toBe(3);
    // The zeros in the line-up are empty places, and their fights are lost: five places with two
    // empty leave three stars.
    expect(first.duplicateReport.tlCmdWinState.map(({ status }) => status)).toEqual([1, 0, 1, 0, 1]);
    const info = await player.ask('DuplicateInfo');
    expect(info.tlHeroResId).toEqual(some);
    expect((await player.ask('TaskPieceInfo')).tlCmdTask[0]).toMatchObject({ cmdTaskStatusEnum: 1 });
    expect(info.tlCmdDuplicateChapter.map(({ stars }) => stars)).toEqual([3, 0]);

    expect((await player.ask('DuplicateSectionReward', { chapter: 1, star: 3 })).tlCmdGoods.length).toBe(4);
    await expect(player.ask('DuplicateSectionReward', { chapter: 1, star: 3 })).rejects.toThrow('奖励已领取');
    // The claim for star 4 fails for another reason than the repeated one: only three stars have
    // been won.
    await expect(player.ask('DuplicateSectionReward', { chapter: 1, star: 4 })).rejects.toThrow('星数不足，再赢几颗');
    await player.ask('DuplicateBoxReward', { index: 1 });
    await expect(player.ask('DuplicateBoxReward', { index: 1 })).rejects.toThrow('奖励已领取');
    // The star reward and one box are taken by now, which leaves two waiting; `ALL` then takes
    // both.
    expect(player.records.CmdRemind[CmdRemindType.duplicate_receive]!.number).toBe(2);
    expect((await player.ask('DuplicateBoxReward', { index: ALL })).tlCmdGoods).not.toEqual([]);
    expect(player.records.CmdRemind[CmdRemindType.duplicate_receive]!.number).toBe(0);
    await expect(player.ask('DuplicateBoxReward', { index: ALL })).rejects.toThrow('暂无可领取的奖励');

    const other = await world.enter('city');
    const [battle] = (await other.ask('DuplicateInfo')).tlCmdDuplicateChapter[0]!.tlCmdDuplicateRoleBattle;
    const seen = await other.ask('DuplicateWatch', { chapter: 1, battleId: battle!.battleId });
    expect(seen.star).toBe(3);
    const ranking = await other.ask('RankDuplicateChapter', { chapter: 1, page: 1, size: 10 });
    const kill = info.tlCmdDuplicateChapter[0]!.kill;
    expect(kill).toBeGreaterThan(0);
    expect(ranking).toMatchObject({ myIndex: 0, tlCmdRankDuplicateChapter: [{ index: 1, kill }] });
    // The replay must have as many battles as the report the first player got.
    expect(seen.tlCmdBattleWrap.length).toBe(first.tlCmdBattleWrap.length);
    world.check();
});
