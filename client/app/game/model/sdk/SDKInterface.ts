import { ScriptObject } from '#framework/base/ScriptObject';
import type { AccountUserInfo, FailedLogin } from '../login/ModelAccount';
import type { SDK_TYPE, SubmitDataUserInfoType } from './SDKEnum';

export type LoginResult = AccountUserInfo | FailedLogin;
/** Some publishers say nothing when a login has failed. */
export type LoginCallback = (result?: LoginResult) => void;

/** An order that the backstage has taken, for the publisher to collect the money. */
export interface SdkPayOrder {
    orderId: string;
    orderName: string;
    productNo: string;
    userId: string;
    /** In yuan. */
    price: number;
    linkId: string;
    productId: string;
    remark: string;
}

/** A publisher's accounts, payments and reports. Each publisher has a subclass, which overrides what it offers. */
export abstract class SDKInterface extends ScriptObject {
    static override readonly __cname: string = 'SDKInterface';

    productNo = '';
    /** The publisher has a customer service to show. */
    readonly hasServer: boolean = false;
    /** Hears of each login, also of those that the publisher starts. */
    loginCallback: LoginCallback | undefined;

    abstract getUserType(): SDK_TYPE;
    abstract init(): void;
    /** Lets the player log in; the callback hears the same. */
    abstract login(callback?: LoginCallback): Promise<LoginResult | undefined>;
    abstract pay(order: SdkPayOrder): void;

    setLoginCallBack(callback: LoginCallback): void {
        this.loginCallback = callback;
    }
    /** What the publisher needs is around the game. */
    isHere(): boolean {
        return true;
    }
    /** False: whoever leaves the creation of a role logs in anew. */
    isNeedClearAccountWhenSwitch(): boolean {
        return true;
    }
    /** The game's own accounts. */
    isLocalSDK(): boolean {
        return false;
    }

    async initAsync(): Promise<void> {}
    submitDataUserInfo(_event: SubmitDataUserInfoType): void {}
    /** The application around the game has something to say, in JSON. */
    beCallByNativeWithInfo(_json: string): void {}
    loginOut(): void {}
    removeSplashView(): void {}
    switchAccount(): void {}
    closeGame(): void {}
    /** Customer service. */
    showServer(): void {}
}
