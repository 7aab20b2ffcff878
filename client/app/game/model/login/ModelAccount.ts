import { EngineMain } from '#engine/EngineMain';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { SDK_TYPE } from '../sdk/SDKEnum';

/** Holds the id and the token of a login. */
const LOGIN_KEY = 'lastLogin';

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

/** The account that is logged in. Of the game's own accounts the device keeps the last login, though never the password. */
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

    /** With it the next visit needs no password, until the token has expired. */
    get keptLogin(): AccountUserInfo | undefined {
        const [openId, token] = EngineMain.readLocalStorage(LOGIN_KEY, '').split(' ');
        return openId && token ? { openId, userType: SDK_TYPE.Dremo, token, loginToken: token, isOK: true } : undefined;
    }
    keepLogin({ openId, token }: AccountUserInfo): void {
        EngineMain.saveLocalStorage(LOGIN_KEY, `${openId} ${token}`);
    }
    forgetLogin(): void {
        EngineMain.saveLocalStorage(LOGIN_KEY, '');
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
