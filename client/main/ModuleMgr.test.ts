/*
 * Follows `need` from a load that keeps failing to the message, the tap and the restart, once for
 * each reason that `whyLost` can give.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { host } from '#platform/host/host';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { ModuleMgr } from './ModuleMgr';

let stage: Stage;
beforeEach(async () => {
    stage = await Stage.start(headlessHost());
    vi.restoreAllMocks();
    // The running page claims script 1; `whyLost` looks for that path in the fetched page to tell
    // a new version from a lost file.
    vi.stubGlobal('document', { querySelectorAll: () => [{ getAttribute: () => 'assets/index-1.js' }] });
});

test.each([
    ['a new version', () => new Response('<script src="assets/index-2.js">'), '游戏有了新版本'],
    ['a lost file', () => new Response('<script src="assets/index-1.js">'), '游戏文件暂时取不到'],
    ['no connection', () => Promise.reject(new TypeError()), '网络连接不上'],
])('after %s the player reads so, and a tap begins the page anew', async (_, answer, why) => {
    vi.stubGlobal('fetch', answer);
    const load = vi.fn<() => Promise<boolean>>(async () => false);
    // The load succeeds only after the restart, so `need` can't end without it.
    const restart = vi.spyOn(host, 'restart').mockImplementation(() => load.mockResolvedValue(true));
    const end = ModuleMgr.inst.need(load);
    // Each poll moves the stage by half a second, so the three waits of 2 seconds between the four
    // tries pass quickly.
    const cover = (await vi.waitUntil(() => {
        stage.step(500);
        return stage.root.getChild('TryAgain');
    }, 10_000)) as Com;
    expect(load).toHaveBeenCalledTimes(4);
    expect(cover.getChildAt(1)).toHaveProperty('text', `${why}，点击屏幕重新进入`);
    stage.touches.begin(1, 5, 5);
    stage.touches.end(1, 5, 5);
    await end;
    expect(restart).toHaveBeenCalledOnce();
});
