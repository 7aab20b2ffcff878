import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { SDK_TYPE } from '#app/game/model/sdk/SDKEnum';

/** The platforms whose orders are confirmed at an address, by the last part of that address. */
export const CONFIRM_ADDRESSES: Record<string, SDK_TYPE[]> = {
    sarnika: [SDK_TYPE.Sarnika],
    tolva_android: [SDK_TYPE.TolvaAndroid],
    tolva_ios: [SDK_TYPE.TolvaIOS],
    brastova_android: [SDK_TYPE.BrastovaAndroid],
    merun_android: [SDK_TYPE.MerunSDKAndroid],
    kelmi_android: [SDK_TYPE.KelmiSDKAndroid],
    // Both publishers have always used this one.
    brastova_ios: [SDK_TYPE.BrastovaIOS, SDK_TYPE.KelmiSDKIOS],
    brastova_weixin: [SDK_TYPE.MiniWeiXinBrastovaDovi],
    kelmi_weixin: [SDK_TYPE.MiniWeiXinKelmiKavo],
    ios: [SDK_TYPE.SDKIOS],
};

/** What a publisher tells of an order that was paid. */
export interface Receipt {
    orderId: string;
    /** In yuan. */
    money: string;
    sign: string;
}

/**
 * Stands in for the publishers, none of whom is on this machine: whoever gives a name is logged in, and every order is
 * paid. Each has a key of his own, which no client ever sees.
 */
export class Publishers {
    private readonly secret = randomBytes(32);
    /** Of each user's last login. */
    private readonly tokens = new Map<string, string>();

    login(platform: number, userId: string): string {
        const token = randomBytes(24).toString('base64url');
        this.tokens.set(`${platform} ${userId}`, token);
        return token;
    }
    /** Whether the user is logged in with this token. A real publisher is asked over the network. */
    async confirmLogin(platform: number, userId: string, token: string): Promise<boolean> {
        return !!token && this.tokens.get(`${platform} ${userId}`) === token;
    }

    receipt(address: string, orderId: string, money: string): Receipt {
        return { orderId, money, sign: this.sign('receipt', address, orderId, money) };
    }
    hasSigned(address: string, { orderId, money, sign }: Receipt): boolean {
        const right = Buffer.from(this.sign('receipt', address, orderId, money));
        const given = Buffer.from(sign);
        return right.length === given.length && timingSafeEqual(right, given);
    }

    /** What clients send to their publisher counts there only with the signature of the game's server. */
    signRequest(platform: number, type: string, data: string): string {
        return this.sign('request', String(platform), type, data);
    }

    private sign(...what: string[]): string {
        return createHmac('sha256', this.secret).update(JSON.stringify(what)).digest('hex');
    }
}
