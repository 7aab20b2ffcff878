/*
 * Plays an auction with two players in one test world: the tested client only watches and types,
 * while the rival bids straight through the server action. It checks in turn that the price, the
 * bidder and the proposed next bid follow, that an update spares a field with the focus, and that
 * the state changes when time runs out. The steps build on each other, so their order matters.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { Input } from '#platform/ui/text/Input';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { runGm } from '#server/gm';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

/** So long an open auction may take to notice what others do. */
const NOTICE = 6000;

test('an open auction follows other bidders, leaves a bid that is being typed alone, and ends by itself', async () => {
    const rich = (turn: Turn): unknown => grant(turn, [{ resId: roleProperty.diamond, number: 50_000 }]);
    const game = await TestGame.enter('city', (turn) => {
        rich(turn);
        runGm(turn, 'serverDay 2');
    });
    const rival = await game.world.enter('city', rich);
    const bid = (price: number): unknown => rival.ask('HeroAuctionAction', { id: 1, price });
    DI.CtrlMgr.CtrlHeroAuction.openHeroAuction();
    const screen = await game.screen('HeroAuction');
    // Reads the three texts afresh at each call: price, leading bidder, and the bid proposed in
    // the input field.
    const read = () => ['text_price', 'text_role', 'text_num'].map((name) => screen.text(`组件_拍卖.${name}`));
    await game.until(() => read()[0] === '5000');

    const { name } = rival.records.CmdRole;
    await bid(9000);
    await game.run(NOTICE);
    // The proposal lies above the standing price: 9000 bid, 9100 proposed.
    expect(read()).toEqual(['9000', name, '9100']);

    const field = screen.at<Input>('组件_拍卖.text_num');
    field.focus();
    field.text = '1';
    game.world.game.change((turn) => runGm(turn, 'hour 19:29'));
    await game.run(NOTICE);
    expect(read()).toEqual(['9000', name, '1']);
    field.blur();
    // Leaving the field replaces the typed 1, which is below the standing price, with the
    // proposal.
    expect(read()[2]).toBe('9100');
    expect(screen.page('组件_拍卖.状态')).toBe('进行');
    // From 19:29, the 6 seconds above and these 60 lead to 19:30:06, when the auction is over.
    await game.run(60_000);
    expect(screen.page('组件_拍卖.状态')).toBe('结束');
});
