/*
 * Plays rebirth, awakening and tactics through the screens themselves: each test enters a prepared
 * game, opens the main hero screen, taps its way on and then checks records and texts. Goods that
 * a test needs are granted while entering.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { GoodsType } from '#app/ref/goodsRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { rebirthRefund } from '#app/game/model/hero/refundRules';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';

const BRIDGE_KEEPER = 610_001;
/** She marches with nobody. */
const SECRETARY = 610_003;
/**
 * Looks the record up at each call, so a check after a request sees the current state.
 */
const hero = (id: number) => DI.CacheMgr.getCmdHero(id)!;

test('a rebirth whose answer is lost happens once: one price, and all that was promised', async () => {
    const game = await TestGame.enter('late');
    const main = await game.open('HeroMain', { heroId: SECRETARY });
    // Has to be worked out before the rebirth, because the refund is derived from the hero as he
    // is now.
    const promised = rebirthRefund(hero(SECRETARY), DI.Ref);
    const amounts = () => promised.map(({ resId }) => BigInt(DI.Ref.getRefNumById(resId)));
    const before = amounts();
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    main.tap('按钮_重生');
    const rebirth = await game.screen('HeroReset');
    // Set before the tap, so that the answer to this screen's request is the one that gets lost.
    game.loseAnswer('HeroReset');
    rebirth.tap('按钮_重生');
    const question = await game.screen('UseDiamondTips');
    question.tap('btn_ok');
    await game.until(() => hero(SECRETARY).level === 1);
    // Leaves time for a repeated request to do harm; a second charge or refund would then break
    // the exact sums below.
    await game.run(3000);
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond - 100);
    // Holding 5 of something with 3 promised must give exactly 8.
    expect(amounts()).toEqual(before.map((amount, i) => amount + BigInt(promised[i]!.number)));
});

test('what awakens a hero lights the button, and the hero awakens', async () => {
    const game = await TestGame.enter('late', (turn) => {
        // One piece is exactly what the dialog asks for.
        grant(turn, [{ resId: heroPartId(BRIDGE_KEEPER, GoodsType.heroAwake, turn.ref), number: 1 }]);
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    expect(main.page('按钮_觉醒.特效')).toBe('有');
    main.tap('按钮_觉醒');
    const dialog = await game.screen('HeroAwakeInfo');
    dialog.tap('按钮_觉醒');
    const won = await game.screen('HeroAwake');
    // The pattern wants a plus sign and digits, so a blank gain in power fails the test.
    expect([hero(BRIDGE_KEEPER).evolute, won.text('text_power')]).toEqual([true, expect.stringMatching(/\+\d+/)]);
});

test('the tactic that is chosen shows on the button, and rises', async () => {
    const game = await TestGame.enter('late', (turn) => {
        // Grants what the row with id 1 and level 1 consumes, so that the tactic can be paid for.
        const { consume } = turn.ref.RefMgrstrategy.getRef(['id', 'level'], 1, 1)!;
        grant(turn, consume);
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    main.tap('按钮_战术');
    const tactics = await game.screen('ProxyTacticsEntrance');
    tactics.tap('战术1.按钮_激活');
    await game.run(500);
    tactics.tap('按钮_被动升级');
    await game.run(500);
    expect([main.page('按钮_战术.战术配置'), tactics.text('战术1.文本_战术名')]).toEqual(['已配置', '闪电战术 LV.1']);
});
