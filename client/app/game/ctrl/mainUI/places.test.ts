/*
 * Measures where the buttons of the main screen lie and expects none to cover another or to leave
 * the clear part of the window. One game is led through four states, the city and then the world
 * map, each folded and unfolded, and in each state it is held in every shape of window. The order
 * matters, since `unfold` acts on the screen that is open.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { clearPlace } from '#framework/layer/stagePlaces';
import { type Place, UIMgr } from '#framework/layer/UIMgr';
import type { Insets } from '#platform/stage/StageHost';
import { TestGame } from '#tests/TestGame';
import { LeftBtnType } from './LayerMainUILeft';

const SHAPES: readonly [width: number, height: number, insets?: Partial<Insets>][] = [
    [390, 844, { top: 47, bottom: 34 }],
    [844, 390, { left: 47, right: 47, bottom: 21 }],
    [360, 640],
    [768, 1024],
    [1280, 720],
];
/** Discs have some room around them. */
const MAY_TOUCH = 14;

/**
 * The overlap must exceed the allowance on both axes. Discs from 0 to 100 and from 86 to 186 share
 * 14, which is still allowed; from 85 on they share 15 and touch, if they do so vertically too.
 */
const areTouching = (a: Place, b: Place): boolean =>
    Math.min(a.right, b.right) - Math.max(a.left, b.left) > MAY_TOUCH &&
    Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top) > MAY_TOUCH;

/** The buttons of the main screen that another one covers, and those that lie under notch, corners or home bar. */
function misplaced(): Place[] {
    const { x, y, width, height } = clearPlace();
    const buttons = UIMgr.instance.placesOfButtons();
    // With few or no buttons found, the checks below would pass without proving anything.
    expect(buttons.length).toBeGreaterThan(15);
    // One unit of tolerance on each side keeps rounding from counting as outside.
    const isOutside = ({ left, top, right, bottom }: Place): boolean =>
        left < x - 1 || top < y - 1 || right > x + width + 1 || bottom > y + height + 1;
    return buttons.filter((one) => isOutside(one) || buttons.some((other) => other !== one && areTouching(one, other)));
}

test.each(['city', 'late'] as const)(
    'whatever the window, each button around the maps of %s can be tapped',
    async (profile) => {
        const game = await TestGame.enter(profile);
        const look = async (state: string): Promise<void> => {
            for (const shape of SHAPES) {
                await game.hold(...shape);
                // State and shape stand on both sides so that a failure names the window in which
                // it happened.
                expect([state, ...shape, misplaced()]).toEqual([state, ...shape, []]);
            }
        };
        const unfold = async (): Promise<void> => {
            (await game.screen('MainUIRight')).tap('按钮_功能_更多');
            DI.CtrlMgr.CtrlMainUI.mainUILeft.ui!.getBtnByType(LeftBtnType.MORE)!.takeClick(undefined as never);
        };
        await look('city');
        await unfold();
        await look('city, all buttons');
        const world = await DI.CtrlMgr.getCtrlMainWorld();
        DI.CtrlMgr.CtrlGoto.gotoFunction('world');
        // The buttons are measured once the map has its decorations and the loading view is gone.
        await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
        await look('world');
        await unfold();
        await look('world, all buttons');
    },
);
