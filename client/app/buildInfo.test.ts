/*
 * Checks how build data is read from a page's address and from an Android application, and which
 * notch height results from storage, stage and mini-game window. Each test chooses its platform
 * through the flags of EngineMain, which all of them share, so these are cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EngineMain } from '#engine/EngineMain';
import { TestShell } from '#platform/host/testing/TestShell';
import { testMiniGame } from '#platform/host/testing/testMiniGame';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import { storage } from '#platform/storage/Storage';
import { initAppCustomInfo, initLocalNativeVersion, updateAppCustomInfoTo } from './buildInfo';
import { DI } from './controller/DI';
import { LocalVersionData } from './game/model/public/LocalVersionData';
import { ModelPublicData } from './game/model/public/ModelPublicData';
import { SDKMgr } from './game/model/sdk/SDKMgr';
import { notchHeight } from './notchHeight';

const NOWHERE = { isNative: false, isMiniGameWeiXin: false, isBrowser: false, isAndroid: false };

beforeEach(() => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    vi.unstubAllGlobals();
    Object.assign(EngineMain, NOWHERE);
});

test('a page says in its address what it wants', () => {
    Object.assign(EngineMain, { isBrowser: true });
    // An empty parameter and a missing one differ: sdk comes back as an empty string, qudaoUrl as
    // undefined.
    vi.stubGlobal('location', { href: 'http://a.b/?qudao=x&sdk=&channel=c' });
    const wanted = {
        versionFlag: 'x',
        sdkType: '',
        channel: 'c',
        url: undefined,
        webUrlParam: 'qudao=x&sdk=&channel=c',
    };
    expect(initAppCustomInfo()).toMatchObject(wanted);
});

test.each([
    [{ versionCode: '3' }, 'sarnika'],
    [{ versionCode: '2' }, 'def'],
])('an application that doesn’t say whose it is, of version %j, is %s', (system, appFlag) => {
    Object.assign(EngineMain, { isNative: true, isAndroid: true });
    // Numbers arrive as text and must come out as numbers. The bar height is missing here, so the
    // 50 of the device is used, and the custom code 7 wins over the device's version code.
    const given = { flag: 'def', statusHeight: '30', customVersionName: '2.0', customVersionCode: '7' };
    const device = { manufacturer: 'phones', barHeight: '50', androidVersion: 14, ...system };
    globalThis.nativeShell = new TestShell('android', { initAppCustomInfo: given, getSysInfo: device });
    DI.SDKMgr = new SDKMgr();
    const model = new ModelPublicData();
    model.versionData = new LocalVersionData();
    DI.ModelMgr = { ModelPublicData: model } as never;
    // The same order as at the start of the game: each call builds on what the one before has
    // stored.
    DI.appCustomInfo = initAppCustomInfo();
    initLocalNativeVersion();
    updateAppCustomInfoTo();
    expect(DI.appCustomInfo).toMatchObject({ appFlag, statusHeight: 30, barHeight: 50, manufacturer: 'phones' });
    const known = { appVersionName: '2.0', appVersionCode: 7, barHeight: 50, osVersion: 14, manufacturer: 'phones' };
    expect(model.versionData).toMatchObject(known);
    globalThis.nativeShell = undefined;
});

// Stored text counts only as a usable number: 150 is cut to 100, while -5 and a word give 44, as
// does a mini-game without window data.
test.each<[string | undefined, keyof typeof NOWHERE, notch: number | undefined, height: number]>([
    ['0', 'isNative', undefined, 0],
    ['150', 'isNative', undefined, 100],
    ['-5', 'isNative', undefined, 44],
    ['wide', 'isNative', undefined, 44],
    [undefined, 'isMiniGameWeiXin', 90, 70],
    [undefined, 'isMiniGameWeiXin', 0, 0],
    [undefined, 'isMiniGameWeiXin', undefined, 44],
    [undefined, 'isBrowser', 60, 60],
])('with %j stored, on %s and a notch of %s: %i', async (stored, where, notch, height) => {
    Object.assign(EngineMain, { [where]: true });
    await Stage.start(headlessHost(750, 1334, { top: notch }));
    const window = { pixelRatio: 1, statusBarHeight: 0, screenTop: 0, safeArea: { top: notch!, bottom: 0 } };
    vi.stubGlobal('miniGame', testMiniGame({ window: notch === undefined ? undefined : window }));
    // The text '0' is not empty, so it is stored as well. Without a value the key is removed, or
    // the one from the row before would still count.
    if (stored) storage.write('liuhaiHeight', stored);
    else storage.remove('liuhaiHeight');
    expect(notchHeight()).toBe(height);
});
