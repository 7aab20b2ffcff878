/*
 * Plays the exploration dialog in a test game with three heroes: choosing two and paying for the
 * second, refusing one who is in battle, and receiving one who returns. Server state is prepared
 * before the dialog opens, taps then go through the screen, and the checks read the pages shown as
 * well as the models.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import type { List } from '#platform/ui/list/List';
import { onlyHeroes } from '#server/testing/onlyHeroes';
import type { Turn } from '#server/Turn';
import type { TestScreen } from '#tests/TestScreen';
import { TestGame } from '#tests/TestGame';

const HEROES = [600_001, 600_002, 600_003];

const withHeroes = (turn: Turn): void => onlyHeroes(turn, ...HEROES);
const seats = (dialog: TestScreen): unknown[] => ['item1', 'item2'].map((seat) => dialog.page(`${seat}.状态`));

test('heroes take their seats and leave, the second one for diamonds', async () => {
    const game = await TestGame.enter('city', withHeroes);
    const dialog = await game.open('MainCityExploration');
    // A seated hero drops out of the list, so row 1 is somebody else at each tap. The third tap
    // finds both seats taken and leaves the third hero in the list.
    for (let i = 0; i < 3; i++) dialog.tap('list.1');
    expect([seats(dialog), dialog.at<List>('list').itemCount]).toEqual([['已上阵', '已上阵'], 1]);
    dialog.tap('item1');
    // The second hero has moved up into the first seat, so it is the other seat that is empty.
    expect(seats(dialog)).toEqual(['已上阵', '未上阵']);

    dialog.tap('list.1');
    dialog.tap('btn_go');
    await game.run(300);
    // Two heroes bring up the question about diamonds, which is now the top screen.
    game.top.tap('btn_ok');
    await game.run(500);
    const { ModelCityExploration, ModelRole } = DI.ModelMgr;
    expect([dialog.proxy.ui, ModelCityExploration.isShowExplorationBtn()]).toEqual([undefined, true]);
    expect(ModelRole.CmdRole.diamond).toBe(500);
});

test('who marches or fights has no time for it', async () => {
    const game = await TestGame.enter('city', (turn) => {
        withHeroes(turn);
        turn.role.heroesInWorld[HEROES[0]!]!.produceType = IN_BATTLE;
    });
    const dialog = await game.open('MainCityExploration');
    // findIndex counts from 0, the rows in a path from 1.
    const row = DI.CacheMgr.getTlCmdHero().findIndex(({ resId }) => resId === HEROES[0]) + 1;
    expect(dialog.text(`list.${row}.text_place`)).toBe('出征中');
    dialog.tap(`list.${row}`);
    expect(seats(dialog)).toEqual(['未上阵', '未上阵']);
});

test('they are welcomed back with what they have found', async () => {
    const game = await TestGame.enter('city', (turn) => {
        withHeroes(turn);
        // One hero is out and due in 5 seconds, so the run of 6000 below carries the game past his
        // return.
        Object.assign(turn.role.exploration, {
            tlCmdHeroExplore: [{ resId: HEROES[0], number: 5 }],
            endTime: turn.now + 5000,
        });
    });
    const dialog = await game.open('MainCityExploration');
    expect([dialog.page('状态'), seats(dialog)]).toEqual(['探险中', ['已上阵', '未上阵']]);
    await game.run(6000);
    const badge = DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDCityExploration)!;
    expect([dialog.page('状态'), badge.isActive]).toEqual(['归来', true]);
    dialog.tap('btn_receive');
    await game.screen('ProxyRewardGet');
    expect([dialog.page('状态'), seats(dialog)]).toEqual(['待命', ['未上阵', '未上阵']]);
});
