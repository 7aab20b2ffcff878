import { ModelBehavior } from '#app/game/ModelBehavior';

/** What a login gives, whoever publishes the game. The last group only some publishers fill. */
export interface AccountUserInfo {
    openId: string;
    timeStamp?: number | string;
    userType: number;
    token: string;
    loginToken: string;
    isOK?: true;

    app_id?: string;
    game_id?: string;
    game_key?: string;
    open_id?: string;
    nickname?: string;
    sign?: string;
    data?: object;
}

export interface FailedLogin {
    isOK: false;
    /** Why, for the log. */
    tip: string;
    /** What the account service says about it to the player; nothing when it hasn't answered. */
    said?: string;
}

/** The account that is logged in. It is kept as long as the page, and nowhere else. */
export class ModelAccount extends ModelBehavior {
    static override readonly __cname = 'ModelAccount';
    /** The opening film was watched to its end. */
    seeCG_End = false;
    private userInfo: AccountUserInfo | null = null;

    setUserInfo(userInfo: AccountUserInfo | null): void {
        this.userInfo = userInfo;
    }
    getUserInfo(): AccountUserInfo | null {
        return this.userInfo;
    }
    getOpenID(): string | undefined {
        return this.userInfo?.openId;
    }
    getLoginToken(): string | undefined {
        return this.userInfo?.token;
    }
    getTimeStamp(): number | string | undefined {
        return this.userInfo?.timeStamp;
    }
}
