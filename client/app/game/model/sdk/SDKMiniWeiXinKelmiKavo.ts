import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { SDK_TYPE } from './SDKEnum';
import type { LoginCallback, LoginResult, SdkPayOrder } from './SDKInterface';
import { SDKMiniWeiXinBase } from './SDKMiniWeiXinBase';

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
    /** Whether the device has its number with the publisher, without which nobody logs in. */
    private started: Promise<boolean> | undefined;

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
        this.started = this.start();
    }
    private start(): Promise<boolean> {
        const { game_id = '', packet_id = '' } = this.settings;
        return new Promise((resolve) => {
            this.kvorSdk.KVOR_initSDK(game_id, packet_id, this.md5Sign, (result, message) => {
                this.hear(result, message);
                resolve(this.isResultOK(result));
            });
        });
    }
    get_md5_hexMD5(text: string): string {
        return globalThis.miniwxkvorobjMd5!.hexMD5(text);
    }

    async login(callback?: LoginCallback): Promise<LoginResult> {
        if (!(await this.started)) await (this.started = this.start());
        return new Promise((resolve) => {
            this.kvorSdk.KVOR_login('', '', '', this.md5Sign, (result, message, userId, sign, timestamp) => {
                this.hear(result, message);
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
        return { ...ids, ...tokens, timeStamp: Number(timestamp), isOK: true };
    }

    pay({ orderId, price, orderName }: SdkPayOrder): void {
        const serverId = String(DI.ModelMgr.ModelServer.serverId);
        const cents = String(Math.round(price * 100));
        this.kvorSdk.KVOR_pay(serverId, orderId, cents, orderName, this.md5Sign, this.hear);
    }
    override showServer(): void {
        this.kvorSdk.KVOR_openCustomerService(this.hear);
    }

    private readonly hear = (result: string, message: string): void => {
        this.log(result);
        if (!this.isResultOK(result)) DI.showTip(FW.G_W(message));
    };
}
