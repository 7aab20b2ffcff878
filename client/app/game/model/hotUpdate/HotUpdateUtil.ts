import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { AssetManager, NoRoom, type UpdateEvent } from '#platform/host/AssetManager';
import { host } from '#platform/host/host';
import { PROJECT, VERSION } from '#platform/host/manifest';
import type { NativeFiles } from '#platform/host/NativeFiles';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { ServerGameConfig } from '../public/ServerBackstageData';

/** The application looks here for the folders to start the game from. */
const SEARCH_PATHS_KEY = 'HotUpdateSearchPaths_2';
const NATIVE_VERSION_KEY = 'nativeCurVersion';
const FAILURES_KEY = 'hotUpdateFailures';
const TRIES = 2;
/** Milliseconds between them: phones that change from one line to another have none for a moment. */
const PAUSE = 2000;
/** Milliseconds after which a version that couldn't be had is tried again. */
const REST = 3_600_000;

/** How often a version couldn't be had, and when that was last. */
interface Failures {
    version: string;
    count: number;
    at: number;
}
export type UpdateResult = 'finish' | 'fail' | NoRoom;
/** Hears how far the download is, in percent and in words. */
type Progress = (percent: number, text: string) => void;

function keepSearchPaths(searchPaths: readonly string[]): void {
    EngineMain.saveLocalStorage(SEARCH_PATHS_KEY, JSON.stringify(searchPaths));
}

/** Replaces the game's files with newer ones, where the application around the game allows it. */
export class HotUpdateUtil extends ScriptObject {
    static override readonly __cname = 'HotUpdateUtil';
    static readonly remoteStorageDirName = 'MorvaleRemoteAssets';
    static readonly inst = new HotUpdateUtil();

    /** Where the channel has newer files, and of which version; where it has the whole application. */
    static hotUrl = '';
    static hotVersion = '';
    static appUrl = '';
    /** The application that the server expects, and the one that runs. */
    static serverNativeVersionCode = 0;
    static localNativeVersionCode = 0;

    /** What the package says of itself … */
    static localPackageUrl = '';
    static localRemoteManifestUrl = '';
    static localRemoteVersionUrl = '';
    static localVersion = '';
    /** … and what holds, with the channel's own addresses. */
    static nowPackageUrl = '';
    static nowRemoteManifestUrl = '';
    static nowRemoteVersionUrl = '';
    static nowVersion = '';

    /** The version that runs, and the one that the server has. */
    curVersion = '';
    remoteVersion = '';
    private updating: Promise<UpdateResult> | undefined;
    private progress: Progress = () => {};
    private manager: AssetManager | undefined;

    static isCanHotUpdate(): boolean {
        return !!host.shell?.files;
    }

    /** Each version has a folder of its own on the server. */
    static configure({ hotUpdateUrl = '', pkgUpdateUrl, verName, lastUpdateVerCode }: ServerGameConfig): void {
        const folder = verName ? `/remote-assets_v${verName}/` : '/remote-assets/';
        HotUpdateUtil.hotUrl = hotUpdateUrl.replace('/remote-assets/', folder);
        HotUpdateUtil.hotVersion = verName ?? '';
        HotUpdateUtil.appUrl = pkgUpdateUrl ?? '';
        HotUpdateUtil.serverNativeVersionCode = Func.toNum(lastUpdateVerCode, 0);
    }

    /** What is wrong with the channel's settings, for the player to read. */
    static findFault(): string | undefined {
        const { hotUrl, hotVersion } = HotUpdateUtil;
        if (!hotUrl.includes('http')) {
            FW.Log.error('hotUrl error: ', hotUrl);
            return FW.G_W('后台更新路径异常');
        }
        if (hotVersion.length >= 5 && /^\d+(\.\d+)*$/.test(hotVersion)) return undefined;
        FW.Log.error('hotVersion error: ', hotVersion);
        return FW.G_W('后台更新版本号异常(后台版本名称,如:0.0.0.1)');
    }

    /** At the program's start. Tells whether the game can go on; if not, it starts anew. */
    init(nativeVersionCode: number): boolean {
        HotUpdateUtil.localNativeVersionCode = nativeVersionCode;
        if (this.removeStorageWhenNaviveUpdate()) {
            host.restart();
            return false;
        }
        this.manager = new AssetManager(this.files, this.getStoragePath(), this.files.packagePath + DI.manifestUrl);
        this.checkAndResetManifestFile();
        this.log('当前版本号: ', this.curVersion);
        return true;
    }

    /** Newer files come from where the channel says, whatever the package says. */
    private checkAndResetManifestFile(): void {
        const { packaged, version = '' } = this.manager!;
        HotUpdateUtil.localPackageUrl = packaged?.packageUrl ?? '';
        HotUpdateUtil.localRemoteManifestUrl = packaged?.remoteManifestUrl ?? '';
        HotUpdateUtil.localRemoteVersionUrl = packaged?.remoteVersionUrl ?? '';
        HotUpdateUtil.localVersion = packaged?.version ?? '';
        const url = HotUpdateUtil.hotUrl.replace(/\/?$/, '/');
        HotUpdateUtil.nowPackageUrl = url;
        HotUpdateUtil.nowRemoteManifestUrl = url + PROJECT;
        HotUpdateUtil.nowRemoteVersionUrl = url + VERSION;
        HotUpdateUtil.nowVersion = this.curVersion = this.remoteVersion = version;
    }

    /** Files that were loaded for an older application don't fit a new one. Tells whether the game runs from such files. */
    private removeStorageWhenNaviveUpdate(): boolean {
        const { localNativeVersionCode } = HotUpdateUtil;
        const last = Func.toNum(EngineMain.readLocalStorage(NATIVE_VERSION_KEY), -1);
        if (last === localNativeVersionCode) return false;
        this.log('清理热更新目录版本号:', last, localNativeVersionCode);
        const isInUse = this.isStoragePathExist();
        this.removeStorage();
        EngineMain.saveLocalStorage(NATIVE_VERSION_KEY, localNativeVersionCode);
        return isInUse;
    }
    removeStorage(): void {
        this.log('清理热更新目录:', this.getStoragePath());
        AssetManager.clear(this.files, this.getStoragePath(), keepSearchPaths);
    }

    private get files(): NativeFiles {
        return host.shell!.files!;
    }
    getWritablePath(): string {
        return host.shell?.files?.writablePath ?? '';
    }
    getStoragePath(): string {
        return this.getWritablePath() + HotUpdateUtil.remoteStorageDirName;
    }

    /** Whether the game runs from files that were loaded, and not from those of its package. */
    isStoragePathExist(): boolean {
        return !!host.shell?.files?.searchPaths.some((path) => path.startsWith(this.getStoragePath()));
    }

    /** The server expects a newer application than this one. */
    needsApp(): boolean {
        return HotUpdateUtil.serverNativeVersionCode > HotUpdateUtil.localNativeVersionCode;
    }
    downloadApp(): void {
        host.open(HotUpdateUtil.appUrl);
    }

    /** Whether there are newer files to load. */
    async checkUpdate(): Promise<'no' | 'yes' | 'fail'> {
        if (this.updating) {
            DI.showTip(FW.G_W('正在更新中'));
            return 'yes';
        }
        try {
            const version = await this.manager!.check({
                packageUrl: HotUpdateUtil.nowPackageUrl,
                remoteManifestUrl: HotUpdateUtil.nowRemoteManifestUrl,
                remoteVersionUrl: HotUpdateUtil.nowRemoteVersionUrl,
            });
            this.remoteVersion = version ?? this.curVersion;
            return version && this.countFailures() < TRIES ? 'yes' : 'no';
        } catch (error) {
            this.warn(error);
            return 'fail';
        }
    }

    /**
     * Loads them and starts the game anew. When they can't be had, the game goes on with the installed ones. Whoever asks
     * for it in the middle of it hears how it goes on.
     */
    hotUpdate(progress: Progress): Promise<UpdateResult> {
        this.progress = progress;
        return (this.updating ??= this.bringFiles());
    }
    private async bringFiles(): Promise<UpdateResult> {
        const result = await this.tryAgain();
        this.updating = undefined;
        if (result !== 'finish') return result;
        const { searchPaths } = this.manager!;
        keepSearchPaths(searchPaths);
        this.files.searchPaths = searchPaths;
        DI.showTip(FW.G_W('更新完成，即将重启游戏. '));
        DI.SDKMgr.restartGame();
        return 'finish';
    }

    private async tryAgain(): Promise<UpdateResult> {
        for (let failures = this.countFailures(); ; await FW.Task.delay(PAUSE)) {
            const result = await this.tryUpdate();
            if (result !== 'fail') return result;
            this.keepFailures(++failures);
            if (failures >= TRIES) return result;
        }
    }
    private async tryUpdate(): Promise<UpdateResult> {
        const hear = (event: UpdateEvent): void => {
            if (event.code === 'fileError') return this.warn('更新错误', event.file, event.reason);
            const { files, totalFiles, bytes, totalBytes } = event;
            const [loaded, all] = [bytes, totalBytes].map((size) => Func.getSizeByteToM(size));
            const percent = totalBytes ? Math.min(100, Math.ceil((100 * bytes) / totalBytes)) : 0;
            this.progress(percent, `${files}/${totalFiles} ${loaded}/${all}`);
        };
        try {
            if (await this.manager!.update(hear)) return 'finish';
            this.warn('更新失败');
        } catch (error) {
            this.warn('更新失败', error);
            if (error instanceof NoRoom) return error;
        }
        return 'fail';
    }

    /** Of the server's version, also before a restart: whoever can't load it isn't held up by it at each start. */
    private countFailures(): number {
        const last: Failures | undefined = Func.getJsonDataByStr(EngineMain.readLocalStorage(FAILURES_KEY));
        const counts = last?.version === this.remoteVersion && TimeUtil.LocalNow() - last.at < REST;
        return counts ? last.count : 0;
    }
    private keepFailures(count: number): void {
        const failures: Failures = { version: this.remoteVersion, count, at: TimeUtil.LocalNow() };
        EngineMain.saveLocalStorage(FAILURES_KEY, JSON.stringify(failures));
    }
}
