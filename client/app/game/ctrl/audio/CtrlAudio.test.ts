/*
 * Tests CtrlAudio inside a started game, with spies in place of the loader, the player of sounds
 * and the clock. That makes lateness a matter of numbers, not of real waiting, and what would be
 * heard can be read from a list.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Button } from '#platform/ui/Button';
import { Com } from '#platform/ui/Com';
import { Stage } from '#platform/stage/Stage';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ResourceMgr } from '#engine/ResourceMgr';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { storage } from '#platform/storage/Storage';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';

// The spies sit on objects shared by all tests here, so a frozen clock or a stubbed loader would
// otherwise reach the next test.
afterEach(() => vi.restoreAllMocks());

test('music plays by the names of the table, unless the player has switched it off', async () => {
    const game = await TestGame.enter('city');
    const play = vi.spyOn(sound, 'playMusic');
    const { CtrlAudio } = DI.CtrlMgr;
    CtrlAudio.playMusic('bgm_battle');
    // Asked for before the battle music has started: the change counter moves on, so the first
    // request finds itself outdated and never plays.
    CtrlAudio.playMusic('bgm_world');
    await game.until(() => play.mock.calls.length);
    storage.write('musicSwitch', 'false');
    // The switch is read on each request. This one returns before stopMusic, so the world music
    // remains the only call.
    CtrlAudio.playMusic('bgm_login');
    storage.remove('musicSwitch');
    await resources.rest();
    expect(play.mock.calls).toEqual([[expect.stringContaining('audio/bgm_world.mp3'), true]]);
});

/** Puts files of sounds within reach, each after so many milliseconds, and notes what is heard. */
function listen(ms = 0): unknown[] {
    const heard: unknown[] = [];
    let late = 0;
    vi.spyOn(TimeUtil, 'LocalNow').mockImplementation(() => 1e12 + late);
    vi.spyOn(ResourceMgr, 'load').mockImplementation(async (path, callback) => {
        // With a delay the callback comes one microtask later, so repeated requests find the file
        // still awaited; without one it runs inside load itself.
        if (ms) await Promise.resolve();
        // Moves the clock just before the callback, so playSound measures exactly `ms` between
        // asking and arrival.
        late = ms;
        // Hands over the path in place of a decoded clip, which is why the tests can compare file
        // names.
        callback?.call(undefined as never, path as never);
        return undefined;
    });
    vi.spyOn(sound, 'playEffect').mockImplementation((clip) => void heard.push(clip));
    return heard;
}

// The limits are 150 ms for 'fire' and 5000 ms for 'victory', so each has a case on either side.
// Three requests give one sound at most, as the later two find the file awaited.
test.each([
    ['fire', 100, 1],
    ['fire', 200, 0],
    ['victory', 4000, 1],
    ['victory', 6000, 0],
] as const)('%s, asked for three times while its file takes %i ms, is heard %i times', async (key, ms, times) => {
    await TestGame.enter('city');
    const heard = listen(ms);
    for (let i = 0; i < 3; i++) DI.CtrlMgr.CtrlAudio.playSound(key);
    await Promise.resolve();
    expect(heard).toHaveLength(times);
});

test('a tap clicks, unless it has a sound of its own; of what belongs together one hears the first', async () => {
    const game = await TestGame.enter('city');
    const heard = listen();
    const { CtrlAudio, CtrlTip } = DI.CtrlMgr;
    let button: Com = new Button();
    const tap = async (answer: () => void): Promise<unknown[]> => {
        heard.length = 0;
        // A second passes between taps, more than the 200 ms within which one piece of news
        // silences the next.
        vi.mocked(TimeUtil.LocalNow).mockReturnValue((time += 1000));
        button.setClick(answer, game);
        Stage.current.touches.simulateClick(button);
        // playTap decides in a microtask whether the answer made a sound of its own; this lets it
        // run first.
        await Promise.resolve();
        return [...heard];
    };
    let time = 2e12;
    Stage.current.root.addChild(button.setSize(99, 99));
    expect(await tap(() => {})).toEqual(['click1.mp3']);
    expect(await tap(() => CtrlAudio.playSound('money'))).toEqual(['money.mp3']);
    expect(await tap(() => DI.showTip('不行'))).toEqual(['refuse.mp3']);
    button.destroy();
    // Whatever answers is heard.
    button = new Com();
    button.opaque = true;
    Stage.current.root.addChild(button.setSize(99, 99));
    expect(await tap(() => {})).toEqual(['click1.mp3']);
    button.destroy();

    heard.length = 0;
    vi.mocked(TimeUtil.LocalNow).mockReturnValue(3e12);
    CtrlAudio.playSound('item');
    CtrlTip.showRewardGet([{ id: 1, number: '1' }]);
    // The window takes its time to open.
    vi.mocked(TimeUtil.LocalNow).mockReturnValue(3e12 + 400);
    // The reward was asked for 0 ms after 'item' but opens 400 ms after it. Judged by its opening
    // it would lie beyond the 200 ms and sound as well.
    await game.run(500);
    expect(heard).toEqual(['item.mp3']);
    CtrlTip.rewardGet.unload();
});

test('only the effects heard last stay in memory', async () => {
    await TestGame.enter('city');
    const release = vi.spyOn(ResourceMgr, 'release');
    // A set, because several keys may share one file.
    const files = [...new Set(DI.Ref.RefMgraudio.getRefAll().map(({ path }) => path))];
    for (const { key } of DI.Ref.RefMgraudio.getRefAll()) DI.CtrlMgr.CtrlAudio.playSound(key);
    // Counts distinct files never released. The bound of 30 leaves some room above the 24 that
    // CtrlAudio keeps.
    const kept = files.length - new Set(release.mock.calls.flat()).size;
    expect([files.length > kept, kept < 30]).toEqual([true, true]);
});
