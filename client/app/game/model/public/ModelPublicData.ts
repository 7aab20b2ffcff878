/*
 * Loads the edition and the channel's settings once, and then answers questions about them for the
 * rest of the game. The order in init is fixed: the edition is needed to request the settings, and
 * the settings hold the address for the data after login. Most getters only pass a question on to
 * the settings. Some give null or an empty list while these are not there, others throw, so those
 * may be called only after init. Notices and the taps of testers are state of the model itself.
 */
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { HotUpdateUtil } from '../hotUpdate/HotUpdateUtil';
import type { ServerInfo } from '../server/ModelServer';
import { LocalVersionData } from './LocalVersionData';
import { ServerBackstageData } from './ServerBackstageData';
import { ServerDataAfterLogin } from './ServerDataAfterLogin';

/** How often a tester taps the login's test button until the game trusts him, and until he can go without the tutorial. */
const TRUSTED = 5;
const SKIPS_GUIDE = 10;

/** The kinds of notices. */
enum NoticeType {
    scroll = 1,
    server = 4,
}

export interface Notice {
    /**
     * Any number may arrive here; a notice whose type is not in NoticeType is left out of both
     * results.
     */
    type: number;
    title: string;
    content: string;
}

interface Notices {
    noticeList: Notice[];
}

/** The edition that runs, and what its channel's backstage has set: everybody asks here. */
export class ModelPublicData extends ModelBehavior {
    static override readonly __cname = 'ModelPublicData';

    versionData: LocalVersionData | undefined;
    serverBackstageData: ServerBackstageData | undefined;
    serverDataAfterLogin: ServerDataAfterLogin | undefined;
    /** The device, as far as the application around the game knows it. */
    readonly deviceInfo = {
        packageName: '',
        versionName: '',
        versionCode: '' as string | number,
        manufacturer: '',
        barHeight: 0,
        androidVersion: '' as string | number,
        systemName: '',
        systemVersion: '',
        deviceModel: '',
        deviceId: '',
        simulator: 0,
    };
    /**
     * The class only counts this up, so what a tester has gained stays for the life of the model.
     */
    clickTestTime = 0;
    /** Testers see servers that others don't. */
    isUseWhiteList = false;
    /**
     * Replaced as a whole, together with serverNotice, by each getNoticeInfo.
     */
    private tlScrollNotice: readonly Notice[] = [];
    private serverNotice: Notice | undefined;
    /**
     * Lists already parsed, by the name of their setting, so each text is parsed once.
     */
    private readonly tmParsed = new Map<string, readonly unknown[]>();

    /** Reads the edition and waits for the settings. What is there already is kept. */
    async init(): Promise<void> {
        const { ModelCollect, ModelServer } = DI.ModelMgr;
        if (!this.versionData) {
            const versionData = new LocalVersionData();
            await versionData.init();
            // Stored only after loading has succeeded. If it throws, the field stays empty and the
            // next init tries again.
            this.versionData = versionData;
            ModelCollect.collectStart();
            DI.submitCollect('end_init_local_version');
        }
        const { versionData } = this;
        // Runs on each init, also when the edition was kept.
        ModelServer.initDefaultServerId(versionData.versionFlag);
        if (!this.serverBackstageData) {
            const backstage = new ServerBackstageData();
            DI.submitCollect('start_request_server_data');
            await backstage.requestGameInfo(versionData);
            // As with the edition, a failed request leaves nothing behind, and a repeated init
            // resumes here without loading the edition again.
            this.serverBackstageData = backstage;
            // Has to follow the request, whose settings it takes.
            if (EngineMain.isNative) HotUpdateUtil.configure(backstage.serverGameConfig!);
            DI.submitCollect('end_request_server_data');
        }
        this.serverDataAfterLogin ??= new ServerDataAfterLogin();
        // The object is kept but its address is set anew each time.
        this.serverDataAfterLogin.setUrl(this.serverBackstageData.getCenterUrl());
    }

    isInitOK(): boolean {
        // Looks at the settings alone. Since init stores them after the edition, versionData is
        // there too by then.
        return !!this.serverBackstageData?.serverGameConfig;
    }

    /** What belongs to the account that is logged in; false when it can't be had. */
    async getDataAfterLogin(): Promise<boolean> {
        const account = DI.ModelMgr.ModelAccount.getUserInfo();
        if (!account) return false;
        // Needs a finished init: with an account but without these fields it throws instead of
        // giving false.
        return this.serverDataAfterLogin!.requestData(account, this.getChannelCode()!, this.versionData!.version);
    }

    // ---- notices

    /** Those of all servers, of one, and of the login. */
    getNotice(base: string): Promise<Notices | null> {
        // The base must bring its own slash at the end: "notices/" and server 3 become
        // "notices/server/3/zh-CN" in the method below.
        return this.requestNotice(`${base}channel/${this.getBigChannel()}`);
    }
    getSrollNotice(base: string, serverId: number): Promise<Notices | null> {
        return this.requestNotice(`${base}server/${serverId}`);
    }
    getLoginNotice(base: string): Promise<Notices | null> {
        return this.requestNotice(`${base}login/${this.getBigChannel()}`);
    }
    private requestNotice(path: string): Promise<Notices | null> {
        return FW.Http.get(`${path}/${this.getLanguage()}`, {}, false);
    }
    getLanguage(): string {
        // Forms the last part of the path of each notice request.
        return 'zh-CN';
    }

    /** Asks for a server's notices, and gives those that run across the screen. */
    async getNoticeInfo(serverId = DI.ModelMgr.ModelServer.serverId): Promise<readonly Notice[]> {
        // Emptied before the request, so that notices of the server before are not shown while
        // this one is pending or after it has failed.
        this.tlScrollNotice = [];
        this.serverNotice = undefined;
        const base = this.getNoticeUrl();
        // Without an address nothing is requested. That case, an empty answer and an answer
        // without a list all end as an empty list.
        const notices = (base && (await this.getSrollNotice(base, serverId))?.noticeList) || [];
        this.tlScrollNotice = notices.filter(({ type }) => type === NoticeType.scroll);
        // The last in the list wins; earlier ones of this kind are dropped.
        this.serverNotice = notices.findLast(({ type }) => type === NoticeType.server);
        return this.tlScrollNotice;
    }
    getScrollNotice(): readonly Notice[] {
        return this.tlScrollNotice;
    }
    /** What the players of the server are to read when they enter. */
    getServerNotice(): Notice | undefined {
        return this.serverNotice;
    }

    // ---- testers

    addClickTestTime(): void {
        // Counted before the check, so the fifth tap itself already opens the list.
        this.log('test clicks:', ++this.clickTestTime);
        if (!this.isClickTestOK()) return;
        this.isUseWhiteList = true;
        this.log('白名单已经开启');
    }
    isClickTestOK(): boolean {
        return this.clickTestTime >= TRUSTED;
    }
    isCanSkipGuide(): boolean {
        // Ten taps are not enough alone: in an edition that isn't for testing inside the house
        // they bring only the white list.
        return this.clickTestTime >= SKIPS_GUIDE && !!this.versionData?.isNeiWang();
    }

    // ---- what the channel doesn't have

    getTlHideFuncKey(): readonly string[] {
        // Before the settings are there nothing counts as hidden.
        return this.serverBackstageData?.getTlHidePayKey() ?? [];
    }
    isFuncHide(key?: string, warn = false): boolean {
        // Without a key the answer is false, so callers may pass an optional one.
        const isHidden = !!key && this.getTlHideFuncKey().includes(key);
        if (isHidden && warn) this.warn('功能已屏蔽:', key);
        return isHidden;
    }
    getIsTiShenServerId(serverId: number): boolean {
        // Compared by type as well: of '[1, "2"]' server 1 is found and server 2 is not.
        return this.parsed('tlTiShenServerId').includes(serverId);
    }
    getIsHideChongzhi(key: string): boolean {
        return this.parsed('tlHideChongzhi').includes(key);
    }
    /** A list that the settings hold as JSON text. A broken one hides nothing. */
    private parsed(key: 'tlTiShenServerId' | 'tlHideChongzhi'): readonly unknown[] {
        let list = this.tmParsed.get(key);
        if (!list) {
            const value: unknown = Func.getJsonDataByStr(this.serverBackstageData?.serverGameConfig?.[key] ?? '');
            // Valid JSON that is no list, such as an object or a number, is treated like a broken
            // text.
            this.tmParsed.set(key, (list = Array.isArray(value) ? value : []));
        }
        return list;
    }

    // ---- the settings

    getChannelCode(): string | null {
        // This getter and those down to getPayConfigUrl may be called early: they turn a missing
        // value into null.
        return this.serverBackstageData?.getChannelCode() ?? null;
    }
    getLoginUrl(): string | null {
        return this.serverBackstageData?.getLoginUrl() ?? null;
    }
    getRegisterUrl(): string | null {
        return this.serverBackstageData?.getRegisterUrl() ?? null;
    }
    getServerListData(): ServerInfo[] | null {
        return this.serverBackstageData?.getServerListData() ?? null;
    }
    getPayConfigUrl(): string | null {
        return this.serverBackstageData?.getPayConfigUrl() ?? null;
    }
    getBigChannel(): string {
        // From here on the settings are taken for granted, and a call before they are stored
        // throws. That holds for the notice requests as well, which use this method or
        // getNoticeUrl.
        return this.serverBackstageData!.getBigChannel();
    }
    getSmallChannel(): string {
        return this.serverBackstageData!.getSmallChannel();
    }
    getNoticeUrl(): string | undefined {
        return this.serverBackstageData!.getNoticeUrl();
    }
    getVideoUrl(): string | undefined {
        return this.serverBackstageData!.getVideoUrl();
    }
    getPkgUpdateUrl(): string | undefined {
        return this.serverBackstageData!.getPkgUpdateUrl();
    }
    getHotUpdateUrl(): string | undefined {
        return this.serverBackstageData!.getHotUpdateUrl();
    }
    getGamePaySecret(): string | undefined {
        return this.serverBackstageData!.getGamePaySecret();
    }
    isNoVideo(): boolean {
        return this.serverBackstageData!.isNoVideo();
    }
    isNeiGou(): boolean {
        return this.serverBackstageData!.isNeiGou();
    }
    getIsTiShen(): boolean {
        return this.serverBackstageData!.getIsTiShen();
    }
    getNoticeSwitch(): string | undefined {
        return this.serverBackstageData!.getNoticeSwitch();
    }
    getShowServer(): string | undefined {
        return this.serverBackstageData!.getShowServer();
    }
    getSwitchAccount(): string | undefined {
        return this.serverBackstageData!.getSwitchAccount();
    }
    getCloseGame(): string | undefined {
        return this.serverBackstageData!.getCloseGame();
    }
    getIsReleaseVersion(): string | undefined {
        return this.serverBackstageData!.getIsReleaseVersion();
    }
}
