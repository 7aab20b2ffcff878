/*
 * Registers accounts and logs them in by posting a form to the game's account service. Both calls
 * sort the reply alike: none at all goes to `fail`, one with a code to `refuse`, and the rest is
 * success. `refuse` itself goes through `fail`, so each failure is both logged as a warning and
 * returned as a result instead of thrown.
 */
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { FailedLogin } from '../login/ModelAccount';
import type { LoginResult } from './SDKInterface';
import { SDK_TYPE } from './SDKEnum';

/** With the name and password to log in with. */
export type Registration = { userName: string; password: string; isOK: true } | FailedLogin;

interface Reply {
    /** 0 or nothing: it has worked. The text "0" is a refusal. */
    code?: number | string;
    /**
     * Goes before `desc` when the service sends both.
     */
    content?: string;
    desc?: string;
    id: number | string;
    lastTime: number;
    token: string;
}

const userType = SDK_TYPE.Dremo;

/** The game's own account service. Passwords and tokens go there and into its answers, never into a log. */
export class SDKUtil extends ScriptObject {
    static override readonly __cname = 'SDKUtil';
    static readonly instance = new SDKUtil();

    /** Without a name and a password the service makes up both. */
    async registAccount(userName = '', password = '', mobileKey = ''): Promise<Registration> {
        const { ModelPublicData } = DI.ModelMgr;
        // One of the two is enough for 1; only when both are empty does the form say 0.
        const status = userName || password ? 1 : 0;
        const channelName = ModelPublicData.getChannelCode()!;
        const form = { userName, password, status, userType, channelName, mobileKey };
        const reply: Reply | null = await FW.Http.post(ModelPublicData.getRegisterUrl()!, form, null, false);
        if (!reply) return this.fail('账号注册失败. fail,regist account');
        if (reply.code) return this.refuse(reply, 'regist account error');
        this.log('账号注册成功');
        return { userName, password, isOK: true };
    }

    async login(userName: string, password: string): Promise<LoginResult> {
        // An empty name or password ends here without a request, the name being checked first.
        if (!userName) return this.fail('fail name null');
        if (!password) return this.fail('fail password null');
        const form = { userName, password, userType };
        const url = DI.ModelMgr.ModelPublicData.getLoginUrl()!;
        const reply: Reply | null = await FW.Http.post(url, form, null, false);
        if (!reply) return this.fail('账号登录失败. result null');
        if (reply.code) return this.refuse(reply, 'login account error');
        const { id, lastTime, token } = reply;
        this.log('账号登录成功');
        // The id may come as a number, so 42 becomes the text "42". The token fills two fields
        // that must stay equal.
        return { openId: String(id), timeStamp: lastTime, userType, token, loginToken: token, isOK: true };
    }

    private refuse({ content, desc }: Reply, unknown: string): FailedLogin {
        // An empty `content` counts as none, and `desc` takes its place.
        const said = content || desc;
        // `said` holds only the service's own words, while `tip` falls back to `unknown`. So a
        // caller can tell a real explanation from the stock text.
        return { ...this.fail(said || unknown), said };
    }

    /**
     * The tip lands in the log as well, so no password or token may be put into it.
     */
    private fail(tip: string): FailedLogin {
        this.warn(tip);
        return { isOK: false, tip };
    }
}
