/*
 * Gathers what is known about the build and its device in three steps. An info object is first
 * made from the mini-game's globals, the native application or the page's address; on Android its
 * gaps are then filled from the device's data; at last the result is copied into the shared device
 * and version data. The later steps read DI.appCustomInfo, so the first result must be stored
 * there before they run, and on native platforms the last step also needs the version data.
 */
import { EngineMain } from '#engine/EngineMain';
import { Log } from '#framework/log/Log';
import { Func } from '#framework/utils/Func';
import { host } from '#platform/host/host';
import { DI } from './controller/DI';
import { AppCustomInfo } from './game/model/public/AppCustomInfo';
import { NATIVE_CLASS } from './game/model/sdk/SDKEnum';

/* What the application or the page around the game says about this build and its device. */

declare global {
    /** The mini-game's own package says here which edition it is. */
    var sdk_appFlag: string | undefined;
    var sdk_versionFlag: string | undefined;
}

/** What a built site runs when its address names no edition. Developers' pages run the usual one. */
const FOR_PLAYERS = { versionFlag: 'ceshiwaiwang', logoUrl: 'img_game_logo_dovi_def.png' };
const MINI_GAME = 'miniWeixinBrastovaDovi';
/** One publisher's first applications don't say whose they are; their versions are above this one. */
const LAST_OF_OURS = 2;

export function initAppCustomInfo(): AppCustomInfo {
    const info = new AppCustomInfo();
    if (EngineMain.isMiniGameWeiXin) {
        const { sdk_appFlag, sdk_versionFlag } = globalThis;
        info.appFlag = sdk_appFlag ?? MINI_GAME;
        // Once the package names its application, its version flag is taken as it is, even when
        // undefined.
        info.versionFlag = sdk_appFlag ? sdk_versionFlag : MINI_GAME;
    } else if (EngineMain.isNative) readApplication(info);
    else readPage(info);
    return info;
}

function readPage(info: AppCustomInfo): void {
    const { qudao, sdk, qudaoUrl, channel } = Func.getUrlParams(host.address);
    info.webUrl = host.address;
    // Without a question mark in the address there is no second piece, and the text is empty.
    info.webUrlParam = host.address.split('?')[1] ?? '';
    Object.assign(info, { versionFlag: qudao, sdkType: sdk, url: qudaoUrl, channel });
    // Runs after the address was read, so it replaces the missing edition and sets a logo but
    // leaves sdkType, url and channel alone.
    if (!qudao && import.meta.env.MODE === 'production') Object.assign(info, FOR_PLAYERS);
}

function readApplication(info: AppCustomInfo): void {
    const given = Func.getJsonDataByStr(host.tryCall(NATIVE_CLASS[host.shell!.system], 'initAppCustomInfo'));
    // Without an answer the info stays empty, and the later steps work with what they find
    // elsewhere.
    if (!given) return;
    Log.inst.log('initAppCustomInfo', given);
    const { appName, appVersionName, appVersionCode, systemName, systemVersion, deviceModel } = given;
    const { versionFlag, sdkType, channel, url, bgUrl, logoUrl } = given;
    Object.assign(info, { appName, appVersionName, appVersionCode, systemName, systemVersion, deviceModel });
    Object.assign(info, { versionFlag, sdkType, channel, url, bgUrl, logoUrl });
    info.appFlag = given.flag ?? given.appFlag;
    info.packageName = given.pkName;
    info.customVersionName = given.customVersionName ?? given.appCustomVersionName;
    // A missing number stays undefined instead of becoming 0, so that the ?? and ??= further down
    // can still fill it from another source.
    info.customVersionCode = Func.toNum(given.customVersionCode ?? given.appCustomVersionCode, undefined);
    info.statusHeight = Func.toNum(given.statusHeight, undefined);
    info.barHeight = Func.toNum(given.barHeight, undefined);
}

/** Android applications know more about the device. */
export function initLocalNativeVersion(): void {
    if (!EngineMain.isNative || !EngineMain.isAndroid) return;
    Log.inst.log('initLocalNativeVersion');
    const system = Func.getJsonDataByStr(DI.SDKMgr.callJS('getSysInfo', '', true));
    if (!system) return;
    const { appCustomInfo: info } = DI;
    const { versionName, versionCode, androidVersion, pkName: packageName } = system;
    const barHeight = Func.toNum(system.barHeight, 0);
    // What the application said of itself wins; the device's values fill only what is null or
    // undefined. A bar height of 0 counts as said and is kept.
    info.appVersionName ??= versionName;
    info.appVersionCode ??= versionCode;
    info.systemVersion ??= androidVersion;
    info.barHeight ??= barHeight;
    info.manufacturer = system.manufacturer ?? 'android';
    const { deviceInfo } = DI.ModelMgr.ModelPublicData;
    Object.assign(deviceInfo, { packageName, versionName, versionCode, barHeight, androidVersion });
    Object.assign(deviceInfo, {
        manufacturer: info.manufacturer,
        systemVersion: androidVersion,
        deviceModel: system.manufacturer,
    });
    Log.inst.log('app版本信息', deviceInfo);
    // An application with a flag of its own keeps it. Only a missing or empty one, or 'def', goes
    // on to the version test.
    if (info.appFlag && info.appFlag !== 'def') return;
    // Strictly above: version 3 becomes 'sarnika' and gets its SDK, version 2 stays as it is. A
    // missing version gives NaN, which is never greater.
    if (Number(versionCode) > LAST_OF_OURS) Object.assign(info, { appFlag: 'sarnika', sdkType: 'SarnikaSDK' });
}

/** Once the edition is known, it learns which application it runs in. */
export function updateAppCustomInfoTo(): void {
    if (!EngineMain.isNative) return;
    const { appCustomInfo: info } = DI;
    const { deviceInfo, versionData } = DI.ModelMgr.ModelPublicData;
    // The flag may have been set by initLocalNativeVersion just before; then the info also
    // replaces the device data written there.
    if (info.appFlag && info.appFlag !== 'def') {
        const { appVersionName, appVersionCode, barHeight, systemName, systemVersion, deviceModel } = info;
        Object.assign(deviceInfo, {
            manufacturer: info.manufacturer || host.system,
            versionName: appVersionName,
            versionCode: appVersionCode,
            androidVersion: 0,
            barHeight,
            systemName,
            systemVersion,
            deviceModel,
        });
        Log.inst.log('app版本信息', deviceInfo);
    }
    // Custom values go before the usual ones: with custom code '7' and version code '3' the
    // edition learns 7. The manufacturer uses ||, so an empty text falls back to the device data
    // too.
    const known = {
        appVersionName: info.customVersionName ?? info.appVersionName,
        appVersionCode: Func.toNum(info.customVersionCode ?? info.appVersionCode, undefined),
        manufacturer: info.manufacturer || deviceInfo.manufacturer,
        barHeight: info.barHeight ?? deviceInfo.barHeight,
        osVersion: info.systemVersion ?? deviceInfo.systemVersion,
    };
    for (const [field, value] of Object.entries(known)) {
        // Fields that nobody could tell are skipped, so the version data keeps what it already
        // had.
        if (value !== undefined) Object.assign(versionData!, { [field]: value });
    }
}
