import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { SDK_TYPE } from './SDKEnum';
import type { LoginCallback, LoginResult, SdkPayOrder } from './SDKInterface';
import { isOfRuntime, payFault, SDKMiniWeiXinBase } from './SDKMiniWeiXinBase';

/** Hears "success" or "fail", and what the player may read about it. */
export type KvorCallback<More extends unknown[] = []> = (
    result: string,
    message: string,
    ...more: Partial<More>
) => void;

/** The publisher's services, which come in his bundle. */
export interface Kvor {
    KVOR_initSDK(gameId: string, packetId: string, sign: string, callback: KvorCallback): void;
    KVOR_login(
        idfa: string,
        oaid: string,
        ip: string,
        sign: string,
        callback: KvorCallback<[userId: string, loginSign: string, timestamp: number | string]>,
    ): void;
    KVOR_pay(
        serverId: string,
        cpOrderId: string,
        totalFee: string,
        productName: string,
        sign: string,
        callback: KvorCallback<[payNo: string, amount: number | string]>,
    ): void;
    KVOR_openCustomerService(callback: KvorCallback): void;
}

/** Milliseconds after which nobody waits for the answer to the first report. */
const PATIENCE = 5000;

declare global {
    var miniwxkvorobjsdk: (new (settings: Record<string, string>) => Kvor) | undefined;
    var miniwxkvorobjMd5: { hexMD5(text: string): string } | undefined;
}

/** The mini-game of the first publisher. He wants no reports about roles. */
export class SDKMiniWeiXinKelmiKavo extends SDKMiniWeiXinBase {
    static override readonly __cname = 'SDKMiniWeiXinKelmiKavo';
    override readonly hasServer = true;
    private kvorSdk!: Kvor;
    /** Goes with every request to the publisher. */
    private md5Sign = '';
    /** What has become of the first report, which brings the number of the device; and when it was sent. */
    private report: 'sent' | 'done' | 'refused' = 'sent';
    private reportedAt = 0;

    isResultOK(result: string): boolean {
        return result === 'success';
    }
    override getUserType(): SDK_TYPE {
        return SDK_TYPE.MiniWeiXinKelmiKavo;
    }
    override async initAsync(): Promise<void> {
        await super.initAsync();
        await this.loadPublisher('loadModuleSdkMiniweixinkelmi');
    }
    override init(): void {
        const { game_id = '', game_key = '' } = this.settings;
        this.md5Sign = this.get_md5_hexMD5(game_id + game_key);
        this.kvorSdk = new globalThis.miniwxkvorobjsdk!(this.settings);
        this.sendReport();
    }
    private sendReport(): void {
        const { game_id = '', packet_id = '' } = this.settings;
        this.report = 'sent';
        this.reportedAt = TimeUtil.LocalNow();
        this.kvorSdk.KVOR_initSDK(game_id, packet_id, this.md5Sign, (result, message) => {
            this.tell(result, message);
            this.report = this.isResultOK(result) ? 'done' : 'refused';
        });
    }
    /** The publisher asks for the number at the login. Where he has said nothing for long, nobody waits any more. */
    private async getNumber(): Promise<void> {
        await this.hearOfReport();
        if (this.report === 'done') return;
        const wasRefused = this.report === 'refused';
        this.sendReport();
        if (wasRefused) await this.hearOfReport();
    }
    private async hearOfReport(): Promise<void> {
        const isOver = (): boolean => this.report !== 'sent' || TimeUtil.LocalNow() - this.reportedAt > PATIENCE;
        await FW.Task.waitUntil(isOver);
    }
    get_md5_hexMD5(text: string): string {
        return globalThis.miniwxkvorobjMd5!.hexMD5(text);
    }

    async login(callback?: LoginCallback): Promise<LoginResult> {
        await this.getNumber();
        return new Promise((resolve) => {
            this.kvorSdk.KVOR_login('', '', '', this.md5Sign, (result, message, userId, sign, timestamp) => {
                this.tell(result, message);
                const info = this.readLogin(this.isResultOK(result), message, userId, sign, timestamp);
                callback?.(info);
                resolve(info);
            });
        });
    }
    /** The signature proves who the player is; his id alone is known to others. */
    private readLogin(
        isOK: boolean,
        tip: string,
        userId: string | undefined,
        sign: string | undefined,
        timestamp: number | string | undefined,
    ): LoginResult {
        if (!isOK || !userId || !sign) return { isOK: false, tip };
        const { game_id, game_key } = this.settings;
        const tokens = { token: sign, loginToken: sign, sign };
        const ids = { openId: userId, open_id: userId, userType: this.getUserType(), game_id, game_key };
        return { ...ids, ...tokens, timeStamp: Func.toNum(timestamp, undefined), isOK: true };
    }

    pay({ orderId, price, orderName }: SdkPayOrder): void {
        const serverId = String(DI.ModelMgr.ModelServer.serverId);
        const cents = String(Math.round(price * 100));
        this.kvorSdk.KVOR_pay(serverId, orderId, cents, orderName, this.md5Sign, (result, message) =>
            this.tell(result, message, payFault(message)),
        );
    }
    override showServer(): void {
        this.kvorSdk.KVOR_openCustomerService((result, message) =>
            this.tell(result, message, FW.G_W('客服会话没有打开')),
        );
    }

    /** What has failed, in the publisher's words. The runtime's own ones help no player: he reads `fault` instead. */
    private tell(result: string, message: string, fault = FW.G_W('网络不稳定，请重试')): void {
        this.log(result, message);
        if (!this.isResultOK(result)) DI.showTip(!message || isOfRuntime(message) ? fault : FW.G_W(message));
    }
}
