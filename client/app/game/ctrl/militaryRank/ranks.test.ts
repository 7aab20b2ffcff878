/*
 * Plays the screen of military ranks in a test game: first browsing with the arrows, then
 * unlocking a privilege with gold. Each test enters a city of its own, taps as a player would and
 * runs the game's clock before it looks at the result.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

const RICH = [{ resId: roleProperty.gold, number: '900000000000000' }];
/** Of rank 2 and up; it raises the level of heroes. */
const HERO_LEVELS = 4;

const titleOf = (ranks: TestScreen): string => ranks.text('com_pub_layer.title');
/**
 * Leaves the role with privilege 1 alone, so that the one under test is still to be unlocked.
 */
const locked = ({ role }: Turn): void => void (role.privileges = [1]);

test('the next rank is shown first; others can be looked at, but not skipped', async () => {
    const game = await TestGame.enter('city');
    const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
    const nameOf = (rank: number): string => DI.Ref.RefMgrmilitaryRank.getRef('id', rank)!.name;
    const ranks = await game.open('MilitaryRankMain');
    expect([titleOf(ranks), ranks.text('btn_activate.title')]).toEqual([nameOf(militaryRank + 1), '激活']);
    const showTip = vi.spyOn(DI, 'showTip').mockReturnValue();
    for (const [arrow, rank] of [
        ['btn_left', militaryRank],
        ['btn_right', militaryRank + 1],
        ['btn_right', militaryRank + 2],
    ] as const) {
        ranks.tap(arrow);
        await game.run(100);
        expect(titleOf(ranks)).toBe(nameOf(rank));
        // The next rank is only passed by, because activating it is not refused; the ranks before
        // and after it must each leave a tip.
        if (rank !== militaryRank + 1) ranks.tap('btn_activate');
    }
    // In the order of the taps: first the rank already held, then the one that is two above it.
    expect(showTip.mock.calls.flat()).toEqual(['已激活该等级军衔', '先激活上级军衔']);
    showTip.mockRestore();
});

test('a privilege for the level of heroes is unlocked for gold, and raises their cap at once', async () => {
    const game = await TestGame.enter('city', (turn) => {
        locked(turn);
        // Without this gold the purchase below could not be counted on.
        grant(turn, RICH);
    });
    const ranks = await game.open('MilitaryRankMain', { goto: 'militaryrank_special' });
    expect(titleOf(ranks)).toBe(DI.Ref.RefMgrmilitaryRank.getRef('id', 1)!.name);
    // The screen has opened at rank 1, so one step to the right brings rank 2, whose rows are read
    // next.
    ranks.tap('btn_right');
    await game.run(100);
    const rows = DI.Ref.RefMgrmilitaryPrivilege.getTlRef('military', 2)!;
    const at = rows.findIndex(({ effect }) => effect[0]!.type === HERO_LEVELS);
    // Read before the unlocking, to measure the rise against it.
    const before = DI.CtrlMgr.CtrlMilitaryRank.maxHeroLevel;
    // Rows count from 0 and the places in the list from 1, so the row at 2 is list_addition.3.
    expect(ranks.page(`list_addition.${at + 1}.状态`)).toBe('可解锁');
    ranks.tap(`list_addition.${at + 1}`);
    const dialog = await game.screen('MilitaryRankActivationInfo');
    dialog.tap('btn_active');
    await game.run(600);
    expect(ranks.page(`list_addition.${at + 1}.状态`)).toBe('已解锁');
    expect(DI.CtrlMgr.CtrlMilitaryRank.maxHeroLevel).toBe(before + rows[at]!.effect[0]!.number);
});
