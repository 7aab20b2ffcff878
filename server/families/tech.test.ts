/*
 * Tests research from start to finish: its duration, ways to shorten it, help from others, and its
 * effect on what buildings earn. A test world moves its clock with `pass`, so minutes of research
 * take no real time. Most starts use SHIELDS, whose first level takes 300 seconds, and the other
 * durations are measured against that.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { loginOutTime } from '../force/members';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';

const SHIELDS = 1001001;
const ACCOUNTING = 1001008;
const SOLAR = 1001011;
const SCRAPYARD = 300001;
const MINUTES_5 = 211001;

test('research takes its time, one at a time', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const { CmdTech, CmdItem } = player.records;
    await player.ask('TechLevelUp', { resId: SHIELDS });
    await expect(player.ask('TechLevelUp', { resId: SHIELDS + 1 })).rejects.toThrow('正在升级科技中');
    await expect(player.ask('TechLevelUpComplete', { resId: SHIELDS })).rejects.toThrow('研究尚未完成');
    // One second short of the 300, so the level has not changed yet.
    await world.pass(299_000);
    expect(CmdTech[SHIELDS]!.level).toBe(0);
    // A client whose clock is ahead gets what it waits for.
    await player.ask('TechLevelUpComplete', { resId: SHIELDS });
    // Reporting the end twice must not raise the level twice, and neither must the moment when the
    // 300 seconds are really over.
    await player.ask('TechLevelUpComplete', { resId: SHIELDS });
    await world.pass(2000);
    expect(CmdTech[SHIELDS]).toMatchObject({ level: 1, levelUpEndTime: 0 });

    await player.ask('TechLevelUp', { resId: SHIELDS });
    const { number } = CmdItem[MINUTES_5]!;
    await player.ask('TechSpeedUp', { resId: SHIELDS, itemId: MINUTES_5, number: 2 });
    // Two items of five minutes are used up, and the second level is reached without waiting.
    expect([CmdTech[SHIELDS]!.level, number - CmdItem[MINUTES_5]!.number]).toEqual([2, 2]);
    world.check();
});

test('diamonds end a research at once', async () => {
    const player = await new TestWorld().enter('city');
    const { CmdRole, CmdTech } = player.records;
    await player.ask('TechLevelUp', { resId: SHIELDS, consumeDiamond: true });
    // The research is over already; the client's report changes nothing more, and the level is 1.
    await player.ask('TechLevelUpComplete', { resId: SHIELDS });
    expect([CmdTech[SHIELDS]!.level, CmdRole.diamond]).toEqual([1, 995]);
    await expect(player.ask('TechUseDiamondSpeedUp', { resId: SHIELDS })).rejects.toThrow('没有正在进行的研究');
    await expect(player.ask('TechLevelUp', { resId: SOLAR })).rejects.toThrow('先提升前置科技');
});

test('members of a force help each other, each once', async () => {
    const world = new TestWorld();
    const [one, two] = [await world.enter('city'), await world.enter('city')];
    const stranger = await world.enter('city', ({ role }) => {
        // Puts the third player into another force, so that he can neither see nor give help.
        role.CmdRole.force = 2;
    });
    await one.ask('TechLevelUp', { resId: SHIELDS });
    await one.ask('BiochemistryResearchAsk', { resId: SHIELDS });
    const waiting = () => [one, two, stranger].map((p) => p.records.CmdRemind[CmdRemindType.research_ask]?.number ?? 0);
    // Only the other member is reminded: not the one who asked, nor the stranger.
    expect(waiting()).toEqual([0, 1, 0]);
    await two.ask('BiochemistryResearchHelp');
    expect(waiting()).toEqual([0, 0, 0]);
    // Nobody has anything left to help with, each for a reason of his own: one has only his own
    // research, two has helped already, and the stranger is in another force.
    for (const player of [one, two, stranger]) {
        await expect(player.ask('BiochemistryResearchHelp')).rejects.toThrow('没有需要帮助的研究');
    }
    // 240 seconds would be too few for the 300 without help, so the help must have saved at least
    // a minute.
    await world.pass(240_000);
    expect(one.records.CmdTech[SHIELDS]!.level).toBe(1);
    world.check();
});

test('a player alone on his server is helped within minutes, by people who are there', async () => {
    const world = new TestWorld();
    // Fills the server with its own people, who take the place of the missing players.
    world.game.change(settle);
    // The prepared player has research behind him; emptying it lets SHIELDS start from level 0 and
    // its known duration.
    const player = await world.enter('late', ({ role }) => void (role.CmdTech = {}));
    await player.ask('TechLevelUp', { resId: SHIELDS });
    const { levelUpEndTime = 0 } = player.records.CmdTech[SHIELDS]!;
    await player.ask('BiochemistryResearchAsk', { resId: SHIELDS });
    await world.pass(80_000);
    expect(player.last.CmdTipsBroMsg!.tips).toContain('帮你加快了研究');
    // The end itself has moved forward by a minute or more, whatever time has passed meanwhile.
    expect(levelUpEndTime - player.records.CmdTech[SHIELDS]!.levelUpEndTime!).toBeGreaterThanOrEqual(60_000);
    const [helper = 0] = world.game.state.roles[player.records.CmdRole.id]!.helpers;
    // 0 means that the helper is there now. The check runs inside a change because loginOutTime
    // needs a turn.
    world.game.change((turn) => expect(loginOutTime(turn, turn.state.roles[helper]!)).toBe(0));
    await world.pass(300_000);
    expect(player.records.CmdTech[SHIELDS]!.level).toBe(1);
    world.check();
});

test('what was earned before a research stays as it was', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    await player.ask('BuildingUpLot', { buildingId: SCRAPYARD, lot: 7 });
    await player.ask('TechLevelUp', { resId: ACCOUNTING });
    await world.pass(400_000);
    const { tlCmdBuildingCollect } = await player.ask('BuildingCollect');
    // The research ends after 300 of the 400 seconds. Those earn 5 a second and only the last 100
    // earn 5.1, so 1500 and 510 make 2010; the new rate must not reach back, although nothing was
    // collected in between.
    expect(tlCmdBuildingCollect).toEqual([{ resId: SCRAPYARD, gold: String(300 * 5 + 100 * 5.1) }]);
});
