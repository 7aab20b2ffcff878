import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { AccountUserInfo } from '../login/ModelAccount';

/** A role of the account. */
export interface RoleInfo {
    serverId: number;
    name: string;
    militaryRank: number;
}

/** What a product costs at the channel, and how the channel calls it. */
export interface PayInfo {
    id: string;
    name: string;
    linkId?: string;
    remark?: string;
    payConfig: { price: number | string; id?: string };
}

/** What the backstage tells once it knows the account: its roles, and what it can buy. */
export class ServerDataAfterLogin extends ScriptObject {
    static override readonly __cname = 'ServerDataAfterLogin';
    private url = '';
    /** By the names under which the game sells them. */
    private tmPay: Record<string, PayInfo> = {};

    setUrl(url: string): void {
        this.url = url;
    }

    /** Asks for the account's roles; false when they can't be had. */
    async requestData(account: AccountUserInfo, channelCode: string, version: string): Promise<boolean> {
        const { userType, openId, token } = account;
        const reply = await FW.Http.post(this.url, { userType, openId, token, channelCode, version }, null, false);
        if (reply?.code) DI.ModelMgr.ModelAccount.forgetLogin();
        if (!reply || reply.code) return false;
        DI.ModelMgr.ModelServer.tlRoleInfo = reply.roles as RoleInfo[];
        return true;
    }

    /** To be asked before each purchase: prices may have changed. */
    async requestPayConfiData(): Promise<boolean> {
        const url = DI.ModelMgr.ModelPublicData.getPayConfigUrl();
        const products: Record<string, PayInfo> | null = url && (await FW.Http.get(url, {}, false));
        if (products) this.tmPay = products;
        return !!products;
    }

    getPayInfoById(key: string): PayInfo | undefined {
        return Object.hasOwn(this.tmPay, key) ? this.tmPay[key] : undefined;
    }
}
