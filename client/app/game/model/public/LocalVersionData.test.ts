/*
 * Runs the whole init against the packaged table of editions, with the platform and the
 * application's own statements set for each case. The cases follow the order in which init
 * decides: first the edition, then the address of the settings, then the defaults for what is left
 * open.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import { TestStage } from '#platform/ui/testing/TestStage';
import table from '#content/version';
import { DI } from '#app/controller/DI';
import { AppCustomInfo } from './AppCustomInfo';
import { LocalVersionData } from './LocalVersionData';

const error = vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
    vi.stubGlobal('location', { href: 'https://game.example/play/?qudao=x' });
    vi.spyOn(console, 'log').mockImplementation(() => {});
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue(table);
    error.mockClear();
});

async function read(info: Partial<AppCustomInfo>, system?: 'android' | 'ios'): Promise<LocalVersionData> {
    // No system means a browser. Both flags matter: one lets appFlag count, the other restricts
    // the address of the settings.
    Object.assign(EngineMain, { isNative: !!system, isBrowser: !system, isIOS: system === 'ios' });
    DI.appCustomInfo = Object.assign(new AppCustomInfo(), info);
    const data = new LocalVersionData();
    await data.init();
    return data;
}

// An explicit versionFlag wins, and a browser ignores appFlag. In an application the system's own
// map comes first, then the keys of the table, which is how iosbrastova is found on android. An
// inherited name such as constructor matches neither.
test.each<[string, Partial<AppCustomInfo>, ('android' | 'ios')?]>([
    ['ceshineiwang', {}],
    ['ceshineiwang', { appFlag: 'kelmi' }],
    ['androidmerun', { versionFlag: 'androidmerun' }],
    ['androidmerun', { versionFlag: 'androidmerun', appFlag: 'kelmi' }, 'android'],
    ['androidtolva', { appFlag: 'tolva-dovi' }, 'android'],
    ['iostolvayueyu', { appFlag: 'tolva' }, 'ios'],
    ['iosbrastova', { appFlag: 'iosbrastova' }, 'android'],
    ['ceshineiwang', { appFlag: 'constructor' }, 'android'],
    ['ceshineiwang', { appFlag: undefined }, 'android'],
])('%s for a build that says %j on %s', async (flag, info, system) => {
    expect((await read(info, system)).versionFlag).toBe(flag);
});

test('what an edition leaves open', async () => {
    // This edition has no background, so the stock picture is used and loginBg, which describes
    // the edition's own picture, is dropped with it.
    const data = await read({ versionFlag: 'ceshiwaiwang' });
    expect(data).toMatchObject({ sdkType: 'DremoSDK', bgUrl: '登录_背景.jpg', loginBg: undefined, playCG: true });
    expect([data.isGMPay(), (await read({})).isGMPay()]).toEqual([false, true]);
});

// Whole origins are compared. A relative address resolves to the page's server, a longer host that
// merely begins alike is another origin, and a data address has none.
test.each([
    ['https://game.example/other.json', true],
    ['settings/other.json', true],
    ['https://evil.example/steal.json', false],
    ['//evil.example/steal.json', false],
    ['https://game.example.evil.example/', false],
    ['data:application/json,{}', false],
])('settings at %s, named in the address of the page: %s', async (url, isTaken) => {
    const own = table.tl.ceshineiwang.url;
    expect((await read({ url })).url).toBe(isTaken ? url : own);
    // An application knows its own server.
    expect((await read({ url }, 'android')).url).toBe(url);
});

test('who asks for an edition that nobody knows plays the usual one, once he has read so', async () => {
    const stage = await TestStage.start();
    // Not awaited here, since init stays pending until the prompt is touched.
    const data = read({ versionFlag: '__proto__' });
    await vi.waitFor(() => expect(stage.root.numChildren).toBe(1));
    stage.touches.simulateClick(stage.root.getChild('TryAgain')!);
    expect((await data).versionFlag).toBe(table.index);
});
