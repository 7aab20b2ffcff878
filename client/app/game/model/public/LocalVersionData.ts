import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { host } from '#platform/host/host';
import { askToTryAgain } from '#platform/ui/insist';
import { DI } from '#app/controller/DI';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';

/** One edition of the game: the channel that publishes it, and what differs there. */
export interface Edition {
    name: string;
    /** Where the channel's settings lie. */
    url: string;
    channel: string;
    sdkType?: string;
    logoUrl?: string;
    bgUrl?: string;
    /** "1": the background has a title of its own. */
    login_bg?: string;
    /** "1": each account sees the opening film once. */
    playCG?: string;
    version?: string;
    versionCode?: number;
    /** "1": timings are logged. */
    edit?: string;
    trackType?: string;
    /** Ids, keys and addresses that the publisher has issued. */
    sdk?: Record<string, string>;
}

export interface VersionTable {
    /** The edition of builds that don't say which one they are. */
    index: string;
    tl: Record<string, Edition>;
}

/** Editions by what applications call themselves. */
const tmAndroidVersionFlag: Record<string, string> = {
    sarnika: 'androidsarnika',
    tolva: 'androidtolva',
    'tolva-dovi': 'androidtolva',
    tolvayulvek: 'androidtolva',
    tolvayulvekdovi: 'androidtolva',
    merun: 'androidmerun',
    brastova: 'androidbrastova',
    kelmi: 'androidkelmi',
    androidkelmikavo: 'androidkelmikavo',
    nosdk: 'ceshiwaiwangqudao',
};
const tmIOSVersionFlag: Record<string, string> = {
    tolva: 'iostolvayueyu',
    iostolvayulvek: 'iostolvayulvek',
    iosbrastova: 'iosbrastova',
    iosdkelmikavo: 'iosdkelmikavo',
    nosdk: 'ceshiwaiwangqudao',
};

/** The edition that runs: read from the table packaged with the game, after what the build says of itself. */
export class LocalVersionData extends ScriptObject {
    static override readonly __cname = 'LocalVersionData';

    readonly fileName = 'version.json';
    versionFlag: string | undefined;
    url: string | undefined;
    channel: string | undefined;
    sdkType: string | undefined;
    logoUrl: string | undefined;
    bgUrl: string | undefined;
    loginBg: string | undefined;
    editType: string | undefined;
    trackType: string | undefined;
    sdkSettings: Record<string, string> = {};
    playCG = false;
    version = '0.0.0';
    versionCode = 0;
    /** These come from the application around the game. */
    appVersionName = '0';
    appVersionCode = 0;
    manufacturer = '';
    barHeight = 0;
    osVersion: number | string = 0;

    async init(): Promise<void> {
        const table: VersionTable = await ResourceMgr.needJson(this.fileName);
        const { appCustomInfo: given } = DI;
        this.versionFlag = given.versionFlag || this.fixVersionFlag(table.index, table.tl);
        if (!Object.hasOwn(table.tl, this.versionFlag)) {
            this.error('no such edition:', this.versionFlag);
            await askToTryAgain(FW.G_W('没有这个版本的游戏，点击屏幕进入普通版本'));
            this.versionFlag = table.index;
        }
        const edition = table.tl[this.versionFlag]!;
        this.log('version:', edition.name);
        this.url = this.trusted(given.url, table) ?? edition.url;
        this.channel = given.channel || edition.channel;
        this.playCG = edition.playCG === '1';
        this.loginBg = edition.login_bg;
        this.version = edition.version || '0.0.0.1';
        this.versionCode = Math.trunc(Func.toNum(edition.versionCode, 0));
        this.sdkType = given.sdkType || edition.sdkType || 'DremoSDK';
        this.log('LocalVersionData t.sdkType:', this.sdkType);
        this.sdkSettings = edition.sdk ?? {};
        this.editType = edition.edit;
        this.trackType = edition.trackType;
        this.logoUrl = given.logoUrl || edition.logoUrl || 'img_game_logo_null.png';
        this.bgUrl = given.bgUrl || edition.bgUrl;
        if (this.bgUrl) return;
        this.bgUrl = '登录_背景.jpg';
        this.loginBg = undefined;
    }

    /** The edition of a build that names none: applications have a name of their own, all others run the usual one. */
    fixVersionFlag(flag: string, tl: VersionTable['tl']): string {
        const { appFlag } = DI.appCustomInfo;
        if (!EngineMain.isNative || !appFlag) return flag;
        const flags = EngineMain.isIOS ? tmIOSVersionFlag : tmAndroidVersionFlag;
        if (Object.hasOwn(flags, appFlag)) return flags[appFlag]!;
        return Object.hasOwn(tl, appFlag) ? appFlag : flag;
    }

    /**
     * The settings say where the player's password is sent. Anybody can write an address into a link to the game, so it
     * counts only if it leads to the page's own server or to one of the channels'.
     */
    private trusted(url: string | undefined, { tl }: VersionTable): string | undefined {
        if (!url || !EngineMain.isBrowser) return url;
        const originOf = (address: string): string =>
            URL.canParse(address, host.address) ? new URL(address, host.address).origin : 'null';
        const known = [host.address, ...Object.values(tl).map((edition) => edition.url)].map(originOf);
        const origin = originOf(url);
        if (origin !== 'null' && known.includes(origin)) return url;
        this.error('no server of ours:', origin);
        return undefined;
    }

    // ---- its pictures

    getLogoPath(): string {
        return this.pathOf(this.logoUrl!);
    }
    /** The background of the login. */
    getBgPath(): string {
        return this.pathOf(fullScreenPicture(this.bgUrl!));
    }
    private pathOf(file: string): string {
        if (ResourceMgr.isHasFile(file)) return ResourceMgr.handlePath(file);
        return ResourceMgr.handlePath(file.includes('res/fgui') ? file.replace('res/fgui/', '') : `res/fgui/${file}`);
    }

    /** An edition for tests inside the house. */
    isNeiWang(): boolean {
        return !!this.versionFlag?.includes('neiwang');
    }
    /** Purchases are free. */
    isGMPay(): boolean {
        return this.isNeiWang();
    }
    isPlayCG(): boolean {
        return this.playCG;
    }
}
