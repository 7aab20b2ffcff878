/*
 * Checks the two kinds of news a player gets from the world: reports of battles his heroes fought,
 * and scouts' news of his force's cities. Both tests change the world directly, let the game run
 * on, and then compare the badge with what a request returns, since reading clears the badge.
 */
import { expect, test } from 'vitest';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { TestWorld } from '../testing/TestWorld';
import { besiege } from './sieges';
import { conquer } from './worldCities';

const HEROES = [610_001, 620_011];
const SOLDIERS = 900;

test('a player reads what each of his heroes has done in a battle, as often as he likes', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const { id: roleId, achievement } = player.records.CmdRole;
    // Totals from before the battle, taken out as plain numbers, so that the report can be
    // compared with what this battle alone has added.
    const { kills, losses } = world.game.state.roles[roleId]!;
    const city = world.game.ref.RefMgrcity.getRefAll().find(
        ({ cityType, force, minHeroLevel }) =>
            cityType === CityType.stronghold && force === NOBODY && minHeroLevel <= 25,
    )!;
    // Heroes who aren't in the city, or are still marching, are left out of the battle's sides, so
    // they are placed there before besiege sets it up.
    world.game.change((turn) => {
        for (const heroId of HEROES) {
            Object.assign(turn.state.roles[roleId]!.heroesInWorld[heroId]!, {
                cityId: city.id,
                firstSoldierNumber: SOLDIERS,
                secondSoldierNumber: SOLDIERS,
            });
        }
        besiege(
            turn,
            1,
            HEROES.map((heroId) => ({ roleId, heroId })),
            city.id,
        );
    });
    // Ten minutes cover the delay before the battle and the fighting itself, at whose end the
    // report is written.
    await world.pass(600_000);
    const badge = (): number => player.records.CmdRemind[CmdRemindType.mail_battle]!.number;
    expect([badge(), player.heard.filter((name) => name === 'CmdNewScoutInfoBroMsg').length]).toEqual([1, 1]);
    const [report] = (await player.ask('ForceMailBattleInfo')).tlCmdForceMailBattle;
    const role = world.game.state.roles[roleId]!;
    // Each hero leads two rows of 900, so the two of them bring 4 * 900 = 3600 soldiers.
    expect(report).toMatchObject({
        cityId: city.id,
        isAtk: true,
        isWin: true,
        targetForce: NOBODY,
        type: 0,
        totalSoldier: 4 * SOLDIERS,
        killNumber: role.kills - kills,
        dieNumber: role.losses - losses,
        achievement: player.records.CmdRole.achievement - achievement,
    });
    expect(report!.tlCmdForceMailBattleHero.map(({ resId, totalSoldier }) => [resId, totalSoldier])).toEqual(
        HEROES.map((heroId) => [heroId, 2 * SOLDIERS]),
    );
    // The badge is read before the second request goes out: the first has already set it to 0,
    // while the report itself stays.
    expect([badge(), (await player.ask('ForceMailBattleInfo')).tlCmdForceMailBattle.length]).toEqual([0, 1]);
    world.check();
});

test('scouts tell the members of a force what happens to its cities, and nobody else', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const other = await world.enter('city', (turn) => void (turn.role.CmdRole.force = 2));
    const fort = Object.values(player.records.CmdWorldCity).find(
        ({ id, force }) => force === 1 && world.game.ref.RefMgrcity.getRef('id', id)!.cityType === CityType.stronghold,
    )!;
    world.game.change((turn) => conquer(turn, fort.id, 2));
    const badge = ({ records }: typeof player): number =>
        records.CmdRemind[CmdRemindType.scout_force_info]?.number ?? 0;
    await world.pass(0);
    expect([badge(player), badge(other)]).toEqual([1, 0]);
    const { tlCmdScoutInfo } = await player.ask('ScoutForce');
    expect(tlCmdScoutInfo).toMatchObject([{ cityId: fort.id, actForce: 2, flag: 1 }]);
    // The conquerors get no such news either: the other player is in force 2, which took the city,
    // and reads an empty list.
    expect([badge(player), (await other.ask('ScoutForce')).tlCmdScoutInfo.length]).toEqual([0, 0]);
    // Whoever joins later hasn't missed it.
    expect(badge(await world.enter())).toBe(0);
    world.check();
});
