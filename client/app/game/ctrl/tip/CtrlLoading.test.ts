/*
 * Checks the waiting mask and the loading bar in simulated time. The table calls the controller at
 * given moments and compares what the player would see: a new wait restarts the spinner's second,
 * a short wait shows no spinner, and a time-out ends no other wait. The bar test follows its
 * growth, its stop before the end and its limits.
 */
import { beforeEach, expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { Com } from '#platform/ui/Com';
import { TestGame } from '#tests/TestGame';
import type { CtrlLoading } from './CtrlLoading';

let game: TestGame;
let loading: CtrlLoading;
beforeEach(async () => {
    game = await TestGame.start();
    loading = DI.CtrlMgr.CtrlLoading;
});

/** What the player sees of the mask. */
function mask(): string {
    // Reaches the private mask by its name in brackets. It is made by the first `showLoading`, so
    // each row has to begin with one.
    const com = loading['_loadingCom']!;
    return com.visible ? (com.tm('com_loading_ani').visible ? 'spinner' : 'mask') : '';
}

/** Calls at their times, in milliseconds, with what is to be seen shortly afterwards. */
test.each<[string, [at: number, call: () => void, seen: string][]]>([
    [
        'the spinner counts anew with each wait',
        [
            [0, () => loading.showLoading(), 'mask'],
            [500, () => loading.showLoading(), 'mask'],
            [1200, () => {}, 'mask'],
            [1600, () => {}, 'spinner'],
            [1700, () => loading.showLoading(), 'spinner'],
            [1800, () => loading.removeLoading(true), ''],
            [1900, () => loading.removeLoading(), ''],
        ],
    ],
    [
        'a short wait shows none',
        [
            [0, () => loading.showLoading(), 'mask'],
            [500, () => loading.removeLoading(), ''],
            [1600, () => {}, ''],
        ],
    ],
    [
        'a time-out ends its own wait only',
        [
            [0, () => loading.showLoading(800), 'mask'],
            [100, () => loading.removeLoading(), ''],
            [200, () => loading.showLoading(), 'mask'],
            [1000, () => {}, 'mask'],
            [1100, () => loading.removeLoading(), ''],
            [1200, () => loading.showLoading(300), 'mask'],
            [1600, () => {}, ''],
        ],
    ],
])('%s', async (_, steps) => {
    let now = 0;
    // Each step takes 32 milliseconds to settle before the look, and the next run is shortened by
    // them: steps at 0 and 500 run 0, 32, then 468. So times must rise by at least 32.
    for (const [at, call, seen] of steps) {
        await game.run(at - now);
        now = at + 32;
        call();
        await game.run(32);
        expect([at, mask()]).toEqual([at, seen]);
    }
});

test('the bar grows by itself, waits before its end, and keeps to its range', async () => {
    await game.play('new');
    const bar = (): unknown[] => {
        const view = loading.loadingViewCom as Com;
        return [view.tm('title').text, view.tm('bar').width];
    };
    loading.showLoadingView();
    // One percent every 30 milliseconds: 1500 give 50%, half of the full 690.
    loading.autoUpdateLoadingView(30, 1, 96);
    await game.run(1500);
    // A second call keeps the view that is there, so the bar must not fall back to 0.
    loading.showLoadingView();
    expect(bar()).toEqual(['50%', 345]);
    // Unchecked growth would be past 100% by now; it holds at 96%, where 662.4 is rounded up to
    // 663.
    await game.run(2000);
    expect(bar()).toEqual(['96%', 663]);
    for (const [percent, shown] of [
        [150, ['100%', 690]],
        [-5, ['0%', 0]],
    ] as const) {
        // Values outside 0 to 100 are drawn at the nearer end.
        loading.updateLoadingViewProgress(percent);
        expect(bar()).toEqual(shown);
    }
    loading.closeLoadingView();
    expect(loading.loadingViewCom).toBeUndefined();
});
