/*
 * Lets a new player earn for an hour, adds a gift as the tutorial does, collects, and checks what
 * is announced.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestGame } from '#tests/TestGame';

test('a gift of the tutorial is among the goods that the player is told he has got', async () => {
    const BOOK = 212_004;
    const game = await TestGame.enter('new');
    await game.sleep(3_600_000);
    const tell = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showRewardGet').mockReturnValue();
    const income = await game.open('PveHangReward');
    await game.run(500);
    DI.CtrlMgr.CtrlPve.pveHangReward.tlGuideReward = [{ resId: BOOK, number: 10 }];
    income.tap('按钮_领取');
    await game.until(() => tell.mock.calls.length);
    // The gift went in as the number 10 and comes out as a string, as goods carry their numbers.
    expect(tell.mock.calls[0]![0]).toContainEqual({ id: BOOK, number: '10' });
});
