/*
 * Plays the game against a server that runs inside the test and checks which pieces of news reach
 * the queue at the main screen, and how its right column shows them. World events are made on the
 * server with `game.world.game.change`, then game time runs until the client has heard of them.
 * Most checks compare the texts of `CtrlMainUI.news.rows` themselves, because rows wait there
 * until a column shows them. The tests about sliding, scene changes and covered maps also open
 * `MainUIRight` and read its two visible lines.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { CmdForceMailBattle } from '#protobuf/messages';
import { CAPITAL, CityType, FACED_GATES } from '#app/game/model/world/cityRules';
import type { News } from './NewsQueue';
import { runGm } from '#server/gm';
import { tellOnce } from '#server/player/news';
import { cityOf, conquer } from '#server/world/worldCities';
import { TestGame } from '#tests/TestGame';

const CITY = 1;
/**
 * A row with its text as its identity; the mood and the city are the same for all, since the tests
 * that use it compare texts alone.
 */
const news = (text: string): News => ({ text, isGood: true, cityId: 1 });

test('news slide in one below the other, and leave; one that comes while the last can be read joins it', async () => {
    const game = await TestGame.enter('city');
    // The array is taken once and pushed to throughout, and the last check reads it again. So the
    // queue has to empty this same array in place; a new one put in its stead would leave the old
    // rows here.
    const { rows } = DI.CtrlMgr.CtrlMainUI.news;
    const column = await game.open('MainUIRight');
    // Lines that aren't visible are left out, so the length of the result is the number of lines
    // that can be read now, from top to bottom.
    const seen = (): string[] =>
        ['info1', 'info2'].flatMap((name) =>
            column.at(`com_popInfo.${name}`).visible ? column.text(`com_popInfo.${name}.text`) : [],
        );
    rows.push(news('a'));
    await game.until(() => seen().length === 1);
    // Gives the first line a second of its own before the next comes, yet it has to be there still
    // when `b` joins it.
    await game.run(1000);
    rows.push(news('b'));
    await game.until(() => seen().length === 2);
    expect(seen()).toEqual(['a', 'b']);
    // There are two lines, so a third piece pushes out the oldest: `a`, `b` becomes `b`, `c`, with
    // `b` moved up and `c` below it.
    rows.push(news('c'));
    await game.until(() => seen()[1] === 'c');
    expect(seen()).toEqual(['b', 'c']);
    await game.until(() => !seen().length);
    expect(rows).toEqual([]);
});

test('what was seen before a change of scene doesn’t come again, what wasn’t does', async () => {
    const game = await TestGame.enter('city');
    const { CtrlMainUI } = DI.CtrlMgr;
    CtrlMainUI.news.rows.push(news('seen'));
    const column = await game.open('MainUIRight');
    await game.until(() => column.at('com_popInfo.info1').visible);
    // No game time passes between this push and the unloading, so the column gets no chance to
    // show the row.
    CtrlMainUI.news.rows.push(news('new'));
    CtrlMainUI.unloadMainUI();
    // The rows are read once the layer is really gone, so that what it does while it leaves is
    // covered too.
    await game.until(() => !column.proxy.ui);
    expect(CtrlMainUI.news.rows.map(({ text }) => text)).toEqual(['new']);
});

test('whoever defends a city reads of an attack when it begins, once for all his heroes there', async () => {
    const game = await TestGame.enter('city', (turn) => {
        // The city has to belong to the player's force and hold his heroes before the attack
        // starts, otherwise he wouldn't be its defender.
        conquer(turn, CITY, turn.role.CmdRole.force);
        for (const hero of Object.values(turn.role.heroesInWorld)) hero.cityId = CITY;
    });
    // `void` drops the value of the assignment, so that the callback returns nothing.
    game.world.game.change((turn) => void (cityOf(turn, CITY).state = 1));
    await game.run(500);
    const { name } = DI.Ref.RefMgrcity.getRef('id', CITY)!;
    // The list is compared whole: all heroes of the player stand in the city, and a row for each
    // of them would fail here.
    expect(DI.CtrlMgr.CtrlMainUI.news.rows.map(({ text }) => text)).toEqual([`${name}遭到进攻，你的英雄正在防守`]);
});

test('a team whose target falls while it marches reads why it is home again', async () => {
    const game = await TestGame.enter('city');
    const [hero] = DI.ModelMgr.ModelBattleFormation.getTlHeroFormation();
    const towns = DI.Ref.RefMgrcity.getTlRef('cityType', CityType.town)!;
    // The march goes to a town of the player's own force, so that its fall is what takes the
    // target away.
    const { id, name } = towns.find(({ force }) => force === DI.CacheMgr.getCmdRole()!.force)!;
    await game.while(DI.ModelMgr.ModelMainWorldCity.requestWorldMarch([hero!.resId], id));
    await game.run(500);
    // Both steps happen in one turn. The town changes hands first and the time is skipped after
    // it, so the team is still on its way when its target falls.
    game.world.game.change((turn) => {
        conquer(turn, id, 2);
        runGm(turn, 'skip 3600');
    });
    await game.until(() => !DI.ModelMgr.ModelMarch.checkIsSelfHeroInMarch(hero!));
    await game.run(500);
    const texts = DI.CtrlMgr.CtrlMainUI.news.rows.map(({ text }) => text);
    // Either ending will do, as the team may go home or halt on the way. Other news may stand
    // beside it, therefore the list needs to contain the text but not to equal it.
    expect(texts).toContainEqual(expect.stringMatching(new RegExp(`^${name}失守，.*的队伍(回城了|停在了)`)));
});

test('a team that is too late for the war for the capital reads that it is over', async () => {
    const game = await TestGame.start();
    const gm = (line: string): void => game.world.game.change((turn) => runGm(turn, line));
    // The server gets its day, its hour and the holder of the capital before the player enters,
    // which is why this test uses `start` and `play` apart instead of `enter`.
    for (const line of ['serverDay 21', 'hour 20:59', `take ${CAPITAL} 2`]) gm(line);
    await game.play('city');
    const [hero] = DI.ModelMgr.ModelBattleFormation.getTlHeroFormation();
    // Forces count from 1 and the array from 0: force 1 faces the gate at index 0.
    const gate = FACED_GATES[DI.CacheMgr.getCmdRole()!.force - 1]!;
    await game.while(DI.ModelMgr.ModelMainWorldCity.requestWorldMarch([hero!.resId], gate));
    await game.run(55_000);
    await game.until(() => !DI.ModelMgr.ModelMarch.checkIsSelfHeroInMarch(hero!));
    await game.run(500);
    const texts = DI.CtrlMgr.CtrlMainUI.news.rows.map(({ text }) => text);
    expect(texts).toContainEqual(expect.stringMatching(/^争夺战已结束，.*的队伍回城了/));
});

test('whoever comes back reads how a battle went meanwhile', async () => {
    // The cast lets four fields stand for a whole report. Defending (`isAtk` false) and winning
    // make the text say that the city was held.
    const report = { cityId: CITY, isAtk: false, isWin: true, type: 0 } as CmdForceMailBattle;
    await TestGame.enter('city', (turn) => {
        // The message is left with the server before the player is in the game, so it reaches him
        // as something that happened while he was away.
        tellOnce(turn, { name: 'CmdNewScoutInfoBroMsg', message: { cmdForceMailBattle: report } });
    });
    const { name } = DI.Ref.RefMgrcity.getRef('id', CITY)!;
    expect(DI.CtrlMgr.CtrlMainUI.news.rows.map(({ text }) => text)).toEqual([`守住了${name}`]);
});

test('what becomes of several teams at once is one piece of news', async () => {
    const game = await TestGame.enter('city', (turn) => {
        conquer(turn, CITY, turn.role.CmdRole.force);
        // Each hero leads a team of his own, with numbers from 1 on, and has soldiers to lose.
        Object.values(turn.role.heroesInWorld).forEach((hero, i) =>
            Object.assign(hero, { cityId: CITY, formationIndex: i + 1, firstSoldierNumber: 100 }),
        );
    });
    const { id } = DI.CacheMgr.getCmdRole()!;
    const heroes = Object.values(game.world.game.state.roles[id]!.heroesInWorld);
    // All teams lose their soldiers within a single turn, so the client hears of them together and
    // can join them into one row.
    game.world.game.change((turn) => {
        cityOf(turn, CITY).state = 1;
        for (const { resId } of heroes) {
            Object.assign(turn.as(id).role.heroesInWorld[resId]!, { firstSoldierNumber: 0, secondSoldierNumber: 0 });
        }
    });
    await game.run(1000);
    const [row, ...more] = DI.CtrlMgr.CtrlMainUI.news.rows;
    // The name of the first hero is cut off up to the first 等. The match has to be the shortest,
    // for the text has a second 等 in 等着补兵, and a greedy one would leave nothing but 着补兵. The empty
    // `more` shows that there is no second row.
    expect([row?.text.replace(/^.+?等/, ''), more]).toEqual([`${heroes.length}人的队伍打光了，等着补兵`, []]);
});

test('of many that come while a window covers the map the last five wait', async () => {
    const game = await TestGame.enter('city');
    const { rows } = DI.CtrlMgr.CtrlMainUI.news;
    // The window opens before the news comes, so none of it can be shown and all of it has to
    // wait.
    await game.open('Canlendar');
    for (const text of '1234567') rows.push(news(text));
    await game.run(2000);
    // Of seven rows the two oldest are dropped, and the rest keep their order.
    expect(rows.map(({ text }) => text).join('')).toBe('34567');
    DI.CtrlMgr.CtrlCanlendar.closeLayerCandar();
    const column = await game.open('MainUIRight');
    await game.until(() => column.at('com_popInfo.info1').visible);
    expect(column.text('com_popInfo.info1.text')).toBe('3');
});
