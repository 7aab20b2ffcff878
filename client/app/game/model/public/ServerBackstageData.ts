import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { host } from '#platform/host/host';
import { insist } from '#platform/ui/insist';
import { DI } from '#app/controller/DI';
import type { ServerInfo } from '../server/ModelServer';
import type { LocalVersionData } from './LocalVersionData';

/** Milliseconds until the settings are asked for again, and how often they are before the player hears of it. */
const RETRY = 999;
const TRIES = 5;

/** Switches are "1" or "true"; what is absent is off. */
export interface ServerGameConfig {
    channelCode: string;
    rootChannelName: string;
    smallChannelSimpleName: string;
    serverList: ServerInfo[];
    /** Servers under maintenance can be entered. */
    ignoreServerState?: unknown;
    /** Another list of servers, for testers; "{0}" stands for the channel. */
    channelUrl?: string;

    // Services.
    loginUrl: string;
    registerUrl: string;
    /** Tells after the login what belongs to the account. */
    centerUrl: string;
    payUrl: string;
    /** The folder of the products' prices. */
    iapProduceIdsUrl: string;
    payCallback?: string;
    GameSecret?: string;
    noticeUrl?: string;
    videoUrl?: string;

    // Versions of the packaged files, for builds that can replace them.
    verName?: string;
    verCode?: string | number;
    pkgUpdateUrl?: string;
    hotUpdateUrl?: string;
    lastUpdateVerCode?: string | number;

    // Switches.
    noVideo?: string;
    notice?: string;
    showServer?: string;
    switchAccount?: string;
    closeGame?: string;
    isNeiGou?: string;
    tiShenType?: string;
    isReleaseVersion?: string;
    showAgeAppropriate?: string;
    noSavePrivacy?: string;
    /** Lists as JSON text: servers under review, and products that the store hides. */
    tlTiShenServerId?: string;
    tlHideChongzhi?: string;
    /** Features that this channel doesn't have. */
    tlHidePayKey?: string[];

    // Tables with the texts that players must be able to read.
    PrivacyAgreement?: string;
    UserAgreement?: string;
    ageAppropriateName?: string;

    // Who stands behind the game.
    copyrightOwner?: string;
    publishingUnit?: string;
    approvalNumber?: string;
    publicationNumber?: string;
    operatingUnit?: string;
    softwareRegistrationNumber?: string;

    /** Where these settings came from. */
    bgDataUrl?: string;
}

/** Publishers call from elsewhere: an address that counts from the page means nothing to them. */
const wholeAddress = (address: string): string => (host.address ? new URL(address, host.address).href : address);

/** What the channel's backstage has set: where its services are, and what is on and off there. */
export class ServerBackstageData extends ScriptObject {
    static override readonly __cname = 'ServerBackstageData';

    serverGameConfig: ServerGameConfig | undefined;
    whiteListUrl: string | undefined;

    /** Asks until the settings come: there is no game without them. */
    requestGameInfo(versionData: LocalVersionData): Promise<boolean> {
        const attempt = async (): Promise<boolean> => {
            for (let tries = 1; !(await this.requestGameInfo_(versionData)); tries++) {
                if (tries === TRIES) return false;
                await FW.Task.delay(RETRY);
            }
            return true;
        };
        return insist(attempt, FW.G_W('服务器没有回应，请稍后点击屏幕重试'));
    }

    async requestGameInfo_({ url = '', channel }: LocalVersionData): Promise<boolean> {
        const config: ServerGameConfig | null = await FW.Http.get(url, {}, false);
        // Services that are down may answer with something else.
        if (!Array.isArray(config?.serverList)) return false;
        const { channelCode, channelUrl, serverList, ignoreServerState } = config;
        this.serverGameConfig = { ...config, bgDataUrl: url };
        this.whiteListUrl = channelUrl?.replace('{0}', channelCode) || undefined;
        DI.ModelMgr.ModelServer.injectServerListData(serverList, ignoreServerState);
        if (channelCode !== channel) this.error('渠道号异常:', channel, channelCode);
        return true;
    }

    /** The settings; to be used once the start has succeeded. */
    private get config(): ServerGameConfig {
        return this.serverGameConfig!;
    }

    getLoginUrl(): string | null {
        return this.serverGameConfig?.loginUrl ?? null;
    }
    getRegisterUrl(): string | null {
        return this.serverGameConfig?.registerUrl ?? null;
    }
    getServerListData(): ServerInfo[] | null {
        return this.serverGameConfig?.serverList ?? null;
    }
    getChannelCode(): string | null {
        return this.serverGameConfig?.channelCode ?? null;
    }
    getTlHidePayKey(): readonly string[] {
        return this.serverGameConfig?.tlHidePayKey ?? [];
    }

    getBigChannel(): string {
        return this.config.rootChannelName;
    }
    getSmallChannel(): string {
        return this.config.smallChannelSimpleName;
    }
    getCenterUrl(): string {
        return this.config.centerUrl;
    }
    getPayUrl(): string {
        return this.config.payUrl;
    }
    /** Where a publisher confirms that an order was paid. */
    getConfirmUrl(publisher: string): string {
        return wholeAddress(this.config.centerUrl.replace(/\/login$/, `/action/confirm/${publisher}`));
    }
    getPayConfigUrl(): string | null {
        if (!this.serverGameConfig) return null;
        const { iapProduceIdsUrl, smallChannelSimpleName } = this.config;
        return `${iapProduceIdsUrl}/${smallChannelSimpleName}_0.json`;
    }
    getGamePayCallback(): string | undefined {
        const { payCallback } = this.config;
        return payCallback && wholeAddress(payCallback);
    }
    getGamePaySecret(): string | undefined {
        return this.config.GameSecret;
    }
    getNoticeUrl(): string | undefined {
        return this.config.noticeUrl;
    }
    getVideoUrl(): string | undefined {
        return this.config.videoUrl;
    }
    getPkgUpdateUrl(): string | undefined {
        return this.config.pkgUpdateUrl;
    }
    getHotUpdateUrl(): string | undefined {
        return this.config.hotUpdateUrl;
    }

    isNoVideo(): boolean {
        return this.config.noVideo === '1';
    }
    isNeiGou(): boolean {
        return this.config.isNeiGou === '1';
    }
    getIsTiShen(): boolean {
        return this.config.tiShenType === '1';
    }
    isShowAgeAppropriate(): boolean {
        return this.config.showAgeAppropriate === 'true';
    }
    isNoSavePrivacy(): boolean {
        return this.config.noSavePrivacy === 'true';
    }

    /** These are "true" where the channel has such a button. */
    getNoticeSwitch(): string | undefined {
        return this.config.notice;
    }
    getShowServer(): string | undefined {
        return this.config.showServer;
    }
    getSwitchAccount(): string | undefined {
        return this.config.switchAccount;
    }
    getCloseGame(): string | undefined {
        return this.config.closeGame;
    }
    getIsReleaseVersion(): string | undefined {
        return this.config.isReleaseVersion;
    }

    getPrivacyAgreementName(): string | undefined {
        return this.config.PrivacyAgreement;
    }
    getUserAgreementName(): string | undefined {
        return this.config.UserAgreement;
    }
    getAgeAppropriateName(): string | undefined {
        return this.config.ageAppropriateName;
    }
}
