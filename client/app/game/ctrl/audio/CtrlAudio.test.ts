import { afterEach, expect, test, vi } from 'vitest';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { storage } from '#platform/storage/Storage';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';

afterEach(() => vi.restoreAllMocks());

test('only the music asked for last starts, and only one piece is held', async () => {
    const game = await TestGame.enter('city');
    const files = new Map<string, (clip: unknown) => void>();
    vi.spyOn(resources, 'load').mockImplementation((path) => new Promise((arrive) => files.set(path, arrive as never)));
    const release = vi.spyOn(resources, 'release');
    const play = vi.spyOn(sound, 'playMusic').mockImplementation(() => {});
    const { CtrlAudio } = DI.CtrlMgr;
    CtrlAudio.playMusic('bgm_login');
    CtrlAudio.playMusic('bgm_world');
    for (const [path, arrive] of [...files].toReversed()) arrive(path);
    await game.run(50);
    expect(play.mock.calls.map(([clip]) => clip)).toEqual(['audio/bgm_world']);
    expect(release).toHaveBeenCalledWith('audio/bgm_login');

    CtrlAudio.playMusic('bgm_battle');
    CtrlAudio.stopMusic();
    files.get('audio/bgm_battle')!('late');
    storage.write('musicSwitch', 'false');
    CtrlAudio.playMusic('bgm_login');
    await game.run(50);
    expect(play).toHaveBeenCalledTimes(1);
    storage.remove('musicSwitch');
});
