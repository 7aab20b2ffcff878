/*
 * Takes one simulated phone through a chain of updates, where each stage begins with the files
 * that the one before left. The shell and the first version are hoisted, so that they exist when
 * the game's modules load. A stage changes `server.files`, calls `startAgain` and then waits
 * either for a restart or for the login to ask; the stages can't be reordered, as stored paths and
 * call counts carry over.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil } from '#app/game/model/hotUpdate/HotUpdateUtil';
import { AssetManager } from '#platform/host/AssetManager';
import { host } from '#platform/host/host';
import { storage } from '#platform/storage/Storage';
import { TestGame } from '../TestGame';

/** A phone with the first version, and a server that has the same at first. */
const { shell, files, server, publish } = await vi.hoisted(async () => {
    const { PublisherShell } = await import('./PublisherShell');
    const { publish, TestFiles } = await import('#platform/host/testing/TestFiles');
    const first = publish('1.0.0', { 'main.js': 'first' });
    const files = new TestFiles(first);
    const shell = new PublisherShell('android');
    globalThis.nativeShell = Object.assign(shell, { files });
    vi.stubGlobal('addEventListener', () => {});
    return { shell, files, server: { files: first }, publish };
});

test('new files arrive at the login and run after a restart; those that don’t arrive keep nobody out', async () => {
    const { downloadFrom } = await import('#platform/host/testing/TestFiles');
    const address = 'https://update.long-night.example/remote-assets_v1.2.6/';
    // A getter is handed over, not the object, because the stages below put new objects into
    // `server.files`.
    const download = vi.spyOn(AssetManager, 'download').mockImplementation(downloadFrom(address, () => server.files));
    const game = await TestGame.start();
    const restart = vi.spyOn(host, 'restart').mockImplementation(() => {});
    const tips: string[] = [];
    vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    /** The application starts again, up to its login. */
    const startAgain = (): void => {
        // The files take up the stored search paths before `init` runs, as they would in a new
        // process.
        files.restart(storage.read('HotUpdateSearchPaths_2'));
        HotUpdateUtil.inst.init(6);
        // Cleared so that a later wait for it proves that this start has reached the login, not an
        // earlier one.
        shell.isAsking = false;
        DI.CtrlMgr.CtrlLogin.logInAnew();
    };

    server.files = publish('1.1.0', { 'main.js': 'second' });
    startAgain();
    const panel = await game.screen('Update');
    await game.until(() => restart.mock.calls.length);
    expect(panel.text('text_progress')).toBe('1/1 0.00M/0.00M');
    expect(shell.isAsking).toBe(false);
    startAgain();
    await game.until(() => shell.isAsking);
    expect(files.find('main.js')).toBe('second');
    expect((await game.screen('Login')).text('textVersion')).toMatch(/,1\.1\.0$/);

    // The line is cut in the middle of it.
    server.files = publish('1.2.0', { 'main.js': 'third', 'more.js': 'more' });
    delete server.files['more.js'];
    tips.length = 0;
    startAgain();
    await game.until(() => shell.isAsking);
    expect(tips).toEqual(['更新失败，先以当前版本进入游戏']);
    expect(files.find('main.js')).toBe('second');
    // The broken version is still on the server. With the calls of the first try forgotten, the
    // check sees just this start, which may fetch other things but no script again.
    download.mockClear();
    startAgain();
    await game.until(() => shell.isAsking);
    expect(download.mock.calls.filter(([url]) => url.includes('.js'))).toEqual([]);

    // There is no room for it.
    server.files = publish('1.3.0', { 'main.js': 'x'.repeat(300_000) });
    // 300,000 characters meet room for 100,000, so about 200,000 are lacking, which the notice
    // gives as 0.20M.
    files.free = 100_000;
    startAgain();
    const notice = await game.screen('ProxyTip');
    expect(notice.text('文本_内容')).toMatch(/^更新还差 0\.20M 空间/);
    notice.tap('按钮_确定');
    await game.until(() => shell.isAsking);
    expect(files.find('main.js')).toBe('second');
    // Nor does anything stay of the one before.
    expect(files.free).toBeGreaterThan(100_000);
    files.free = Infinity;

    server.files = {};
    tips.length = 0;
    startAgain();
    await game.until(() => shell.isAsking);
    expect(tips).toEqual(['检查更新失败，先以当前版本进入游戏']);

    // A newer application goes before all files.
    const open = vi.spyOn(host, 'open').mockImplementation(() => {});
    // `startAgain` begins with 6, so 7 is newer: the address is opened and nothing is downloaded.
    HotUpdateUtil.serverNativeVersionCode = 7;
    download.mockClear();
    startAgain();
    (await game.screen('ProxyTip')).tap('按钮_确定');
    await game.until(() => shell.isAsking);
    expect(open).toHaveBeenCalledWith('https://update.long-night.example/');
    expect(download).not.toHaveBeenCalled();
    // The count runs over the whole test: the first update restarted the program, and no stage
    // after it did.
    expect(restart).toHaveBeenCalledOnce();

    // It has come, and doesn't begin with files that were made for the old one.
    HotUpdateUtil.serverNativeVersionCode = 0;
    // The first start as 7 drops the old paths, asks for a restart and returns false; after that
    // restart the same call returns true.
    expect(HotUpdateUtil.inst.init(7)).toBe(false);
    expect(restart).toHaveBeenCalledTimes(2);
    files.restart(storage.read('HotUpdateSearchPaths_2'));
    expect(HotUpdateUtil.inst.init(7)).toBe(true);
    expect(files.find('main.js')).toBe('first');
});
