/*
 * Runs whole screens in a test game and checks how they lay themselves out when the window turns
 * wide and back again. The tests share one course: enter a prepared game, open a screen, measure
 * it upright, then look again inside `sideways`. Objects and screens taken before the turn are
 * measured again during it, so a view has to rearrange what it has. Several tests measure once
 * more afterwards, to show that the turn leaves nothing behind.
 */
import { expect, test } from 'vitest';
import { Stage } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { LayerTech } from '#app/game/ctrl/tech/LayerTech';
import { TestGame } from '#tests/TestGame';

const BRIDGE_KEEPER = 610_001;

/** Turns the phone for as long as `look` lasts. */
async function sideways(game: TestGame, look: () => void | Promise<void>): Promise<void> {
    // `hold` with a width and height makes the window wide; the call without arguments below
    // brings back the upright one.
    await game.hold(844, 390);
    // Awaited, so that a `look` with taps and requests is finished before the window turns back.
    await look();
    await game.hold();
}

/**
 * Measured on the stage, so that objects with different parents can be compared.
 */
const bottomOf = (obj: Obj): number => obj.localToGlobal(0, obj.height).y;

test('a dialog shows fewer rows sideways, so that nothing leaves the window', async () => {
    const game = await TestGame.enter('late');
    const screen = await game.open('MainCityAllBuildProfit');
    const list = screen.at<Obj>('list');
    // Copied as a number now, because `list.height` itself changes with the turn.
    const { height } = list;
    const { com } = screen.proxy.ui!;
    await sideways(game, () => {
        expect(list.height).toBeLessThan(height);
        // The added 1 lets an edge pass that lies a fraction below the window.
        expect(bottomOf(com)).toBeLessThanOrEqual(Stage.current.height + 1);
    });
    expect(list.height).toBe(height);
});

test('the hero stands beside his pages there, and above them otherwise', async () => {
    const game = await TestGame.enter('late');
    const screen = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    const [hero, tabs] = ['组件_英雄_展示', 'list'].map((name) => screen.at<Obj>(name));
    const isAbove = (): boolean => bottomOf(hero!) <= tabs!.localToGlobal(0, 0).y;
    expect(isAbove()).toBe(true);
    await sideways(game, () => {
        expect(isAbove()).toBe(false);
        // Beside means that his right edge ends no further than where the pages begin on the left.
        expect(hero!.localToGlobal(hero!.width, 0).x).toBeLessThanOrEqual(tabs!.localToGlobal(0, 0).x);
        expect(bottomOf(screen.proxy.ui!.com)).toBeLessThanOrEqual(Stage.current.height + 1);
    });
    expect(isAbove()).toBe(true);
});

test('the open mail lies beside the others there, and above them otherwise', async () => {
    const game = await TestGame.enter('city');
    const screen = await game.open('Mail');
    const row = 'g_infos.list_infos.1';
    // The title shows that the mails have arrived; before that the row's state would say nothing.
    await game.until(() => screen.text(`${row}.lb_title.lb_title`) === '欢迎来到长夜之城');
    expect(screen.page(`${row}.已读`)).toBe('未读');
    await sideways(game, async () => {
        // Nothing has been tapped yet: the turn alone opens this mail, and that already counts as
        // reading it.
        expect([screen.text('g_infos.com_letter.lb_title'), screen.page(`${row}.已读`)]).toEqual([
            '欢迎来到长夜之城',
            '已读',
        ]);
        screen.tap('g_infos.com_letter.btn_get');
        await game.screen('ProxyRewardGet');
        DI.CtrlMgr.CtrlTip.rewardGet.unload();
        await game.run(500);
        expect(screen.page('g_infos.com_letter.c_type')).toBe('已领取');
    });
    // Upright, the letter is a screen of its own, which must know what was claimed while it lay
    // beside the list.
    screen.tap(row);
    expect((await game.screen('SysMail')).page('c_type')).toBe('已领取');
});

test('both branches of technology are open there, and the tutorial finds either', async () => {
    const [ABACUS, SHIELDS] = [1_001_008, 1_001_001];
    const game = await TestGame.enter('late');
    const screen = await game.open('Tech');
    const view = screen.proxy.ui as LayerTech;
    const found = (): boolean[] => [ABACUS, SHIELDS].map((resId) => !!view.guide_getTechItem(resId));
    expect(found()).toEqual([false, true]);
    await sideways(game, () => expect(found()).toEqual([true, true]));
    expect(found()).toEqual([false, true]);
});

test('what is said goes on with a tap anywhere, also far beside the bubble', async () => {
    const game = await TestGame.enter('late');
    const tlTalk = [{ obj: 'talk_1', desc: 'talk_desc_11000_1_1' }];
    await sideways(game, async () => {
        const { CtrlGuide } = DI.CtrlMgr;
        CtrlGuide.showPanelDialog({ tlTalk, canClose: 1, chuantou: 0 });
        await game.screen('GuideDialog');
        const { touches, width } = Stage.current;
        // Near both edges: with a width of 844 these are 20 and 824.
        for (const x of [20, width - 20]) {
            touches.begin(1, x, 100);
            touches.end(1, x, 100);
        }
        // Both taps come before this wait, so it is their joint effect that has to close the
        // dialog.
        await game.until(() => !CtrlGuide.guideDialog.isLoad);
    });
});
