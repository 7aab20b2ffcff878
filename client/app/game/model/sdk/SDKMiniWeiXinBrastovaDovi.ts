/*
 * Logs the player in, takes payments and reports roles through the publisher's global object,
 * whose callbacks `ask` turns into promises. A successful login leaves its data in `sdkUserInfo`,
 * and `user` builds the head of later requests from it, so login comes before payments and
 * reports. Those two build a complete body first, have `getSign` fetch a signature for it from the
 * game's server, and only then send both together.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { SubmitDataUserInfoType } from './SDKEnum';
import type { LoginCallback, LoginResult, SdkPayOrder } from './SDKInterface';
import { payFault, SDKMiniWeiXinBase } from './SDKMiniWeiXinBase';

/**
 * Counts the first attempt too: with 3, `login` asks at most three times and pauses twice, 1000 ms
 * in all.
 */
const TRIES = 3;
/** Milliseconds between them. */
const PAUSE = 500;
/** Without those that look alike. */
const LETTERS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';
/**
 * Both numbers travel to the game's server as `type` in the query of `getSign`, so they are not
 * free to change here alone.
 */
const LOG = 1;
const PAYMENT = 2;

/** The code of a reply that never came. What it says is the runtime's. */
export const LOST = 408;

export interface WxReply {
    /** 0: it has worked. */
    code: number;
    message?: string;
    data?: any;
}
type Operation = (body: Record<string, any>, callback: (reply: WxReply) => void) => void;

declare global {
    /** The publisher's services, which come in his bundle. */
    var miniwxbqalobjsdk: Record<'init' | 'pay' | 'createRoleLog' | 'enterGameLog', Operation> | undefined;
}

/** The mini-game of the second publisher. What is sent to him counts only with the signature of the game's own server. */
export class SDKMiniWeiXinBrastovaDovi extends SDKMiniWeiXinBase {
    static override readonly __cname = 'SDKMiniWeiXinBrastovaDovi';
    /** What the publisher has told about the player at the login. */
    private sdkUserInfo: Record<string, any> = {};
    /**
     * Empty until the first `getSign`, which works the address out and keeps it.
     */
    private signUrl = '';

    override async initAsync(): Promise<void> {
        await super.initAsync();
        // `ask` uses the global object without checking for it, so the bundle has to be loaded
        // before `login` is called.
        await this.loadPublisher('loadModuleSdkMiniWeiXinBrastova');
    }

    async login(callback?: LoginCallback): Promise<LoginResult> {
        let reply = await this.ask('init', this.settings);
        // Starts at 1 because one attempt is already made. Only the code decides about another: a
        // reply with code 0 but no user id is not asked for again.
        for (let tries = 1; reply.code !== 0 && tries < TRIES; tries++) {
            await FW.Task.delay(PAUSE);
            reply = await this.ask('init', this.settings);
        }
        const result = this.readLogin(reply);
        callback?.(result);
        return result;
    }
    private readLogin({ code, message = '', data }: WxReply): LoginResult {
        // Code 0 alone is not enough, the user id must be there too. On failure `sdkUserInfo`
        // keeps what it had, and the tip is empty if the publisher sent no message.
        if (code !== 0 || !data?.sdk_openid) return { isOK: false, tip: message };
        this.sdkUserInfo = data;
        const { sdk_openid: openId, sdk_sign: token } = data;
        // One signature fills three fields and one id fills two; they have to stay equal.
        const who = { openId, open_id: openId, userType: this.getUserType(), token, loginToken: token, sign: token };
        const where = { app_id: data.sdk_appid, game_id: data.sdk_gameid, game_key: data.sdk_gamekey };
        return { ...who, ...where, data, isOK: true };
    }

    async pay(order: SdkPayOrder): Promise<void> {
        const { serverBackstageData } = DI.ModelMgr.ModelPublicData;
        // Every field belongs in here before the signing. One added later, beside `sign`, would be
        // missing from the text that the server signs.
        const body = {
            ...this.user(),
            total_fee: String(order.price),
            cp_orderno: order.orderId,
            object_id: order.productId || order.linkId,
            object_name: order.orderName,
            object_desc: order.remark || order.orderName,
            timestamp: Math.floor(TimeUtil.now() / 1000),
            nonce: this.randomString(8),
            currency_type: 'RMB',
            cp_callback_url:
                serverBackstageData!.getGamePayCallback() || serverBackstageData!.getConfirmUrl('brastova_weixin'),
            ...this.role(),
        };
        const { code, message } = await this.ask('pay', { ...body, sign: await this.getSign(body, PAYMENT) });
        if (code === LOST) DI.showTip(payFault(undefined));
        else DI.showTip(code === 0 ? FW.G_W('支付成功') : message || FW.G_W('支付失败'));
    }

    /**
     * Events other than these two are dropped. The caller doesn't wait, and the outcome shows only
     * in the log.
     */
    override submitDataUserInfo(event: SubmitDataUserInfoType): void {
        const body = { ...this.user(), ...this.role() };
        if (event === 'createRole') void this.report(event, 'createRoleLog', body);
        else if (event === 'enterServer') {
            // The two flags are joined to the body before `report` gets it, so the signature is
            // asked for with them included.
            void this.report(event, 'enterGameLog', { ...body, is_new: 0, is_finish_newcomer: 1 });
        }
    }
    private async report(event: string, log: 'createRoleLog' | 'enterGameLog', body: object): Promise<void> {
        const { code } = await this.ask(log, { ...body, sign: await this.getSign(body, LOG) });
        if (code === 0) this.log(`${event}成功`);
        else this.error(`${event}失败`);
    }

    /** Nothing when the server doesn't answer. */
    async getSign(body: object, type = LOG): Promise<string | undefined> {
        const { ModelAccount, ModelPublicData } = DI.ModelMgr;
        // Worked out once: an address ending in /login then ends in /token. Only the first match
        // is replaced.
        this.signUrl ||= ModelPublicData.serverBackstageData!.getCenterUrl().replace('/login', '/token');
        const { userType, openId, token } = ModelAccount.getUserInfo()!;
        // The keys of the JSON text stand in the order in which the body was spread together, and
        // fields that are undefined drop out of it.
        const query = { platform: userType, code: openId, type, data: JSON.stringify(body), token };
        const reply: { sign?: string } | null = await FW.Http.get(this.signUrl, query, false);
        return reply?.sign;
    }
    randomString(length = 32): string {
        // The index runs from 0 to 47, as the random number stays below 1; 0.5 gives 24, the
        // letter d. Characters may repeat.
        return Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');
    }

    /**
     * A refusal arrives as a code other than 0 and not as a rejection, so callers must look at the
     * code. Only the first reply counts, since a promise settles once.
     */
    private ask(operation: keyof NonNullable<typeof miniwxbqalobjsdk>, body: Record<string, any>): Promise<WxReply> {
        return new Promise((resolve) => globalThis.miniwxbqalobjsdk![operation](body, resolve));
    }
    private user(): object {
        const { sdk_appid, sdk_gameid, sdk_gamekey, sdk_openid } = this.sdkUserInfo;
        return { app_id: sdk_appid, game_id: sdk_gameid, game_key: sdk_gamekey, open_id: sdk_openid };
    }
    /**
     * Needs a chosen server and a role: without either, reading its fields throws. The id goes out
     * as text and the score as a number.
     */
    private role() {
        const { id, name } = DI.ModelMgr.ModelServer.serverInfo!;
        const role = DI.CacheMgr.getCmdRole()!;
        return {
            server_id: id,
            server_name: name,
            role_id: String(role.id),
            role_name: role.name,
            role_level: 0,
            role_level_reborn: 0,
            role_vip_level: role.vipLevel,
            score: Number(role.infactPower),
        };
    }
}
