import { afterEach, expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { storage } from '#platform/storage/Storage';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';

afterEach(() => vi.restoreAllMocks());

test('music plays by the names of the table, unless the player has switched it off', async () => {
    const game = await TestGame.enter('city');
    const play = vi.spyOn(sound, 'playMusic');
    const { CtrlAudio } = DI.CtrlMgr;
    CtrlAudio.playMusic('bgm_battle');
    CtrlAudio.playMusic('bgm_world');
    await game.until(() => play.mock.calls.length);
    storage.write('musicSwitch', 'false');
    CtrlAudio.playMusic('bgm_login');
    storage.remove('musicSwitch');
    await resources.rest();
    expect(play.mock.calls).toEqual([[expect.stringContaining('audio/bgm_world.mp3'), true]]);
});

test('only the effects heard last stay in memory', async () => {
    await TestGame.enter('city');
    const release = vi.spyOn(ResourceMgr, 'release');
    const files = [...new Set(DI.Ref.RefMgraudio.getRefAll().map(({ path }) => path))];
    for (const { key } of DI.Ref.RefMgraudio.getRefAll()) DI.CtrlMgr.CtrlAudio.playSound(key);
    const kept = files.length - new Set(release.mock.calls.flat()).size;
    expect([files.length > kept, kept < 30]).toEqual([true, true]);
});
