/*
 * Checks that a lock set after selecting takes a kind out of the selection and protects it when
 * ten are taken apart. It enters with fragments of two heroes granted and works on the list by
 * row.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { GoodsType } from '#app/ref/goodsRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';

const HEROES = [610_001, 610_003];
const fragments = () => HEROES.map((heroId) => DI.ModelMgr.ModelHero.getFragmentNumber(heroId));

test('of two selected kinds the one that is then locked stays whole', async () => {
    const game = await TestGame.enter('late', (turn) => {
        const ids = HEROES.map((heroId) => heroPartId(heroId, GoodsType.heroFragment, turn.ref));
        // The grants are 30 and 29: within one quality the larger number is listed first, which
        // favours the order of HEROES.
        grant(
            turn,
            ids.map((resId, i) => ({ resId, number: 30 - i })),
        );
    });
    const before = fragments();
    const screen = await game.open('ProxyHeroDecompose');
    screen.tap('list.1.按钮_锁定');
    screen.tap('list.2.按钮_锁定');
    // The tap on n0 locks the second kind, which was selected just before; only one may remain
    // selected.
    screen.tap('list.2.n0');
    await game.run(300);
    expect([screen.text('text_select'), screen.page('list.2.锁')]).toEqual(['已选1种', '是']);
    screen.tap('按钮_分解十次');
    await game.run(500);
    // The first kind loses exactly ten and the locked one nothing.
    expect(fragments()).toEqual([before[0]! - 10, before[1]]);
    expect(screen.text('text_select')).toBe('已选0种');
});
