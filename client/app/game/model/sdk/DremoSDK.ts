import { DI } from '#app/controller/DI';
import { SDK_TYPE } from './SDKEnum';
import { type LoginCallback, type LoginResult, SDKInterface } from './SDKInterface';

/** The game's own accounts, where no publisher brings his. */
export class DremoSDK extends SDKInterface {
    static override readonly __cname = 'DremoSDK';

    override isLocalSDK(): boolean {
        return true;
    }
    getUserType(): SDK_TYPE {
        return SDK_TYPE.Dremo;
    }
    init(): void {}

    async login(callback?: LoginCallback): Promise<LoginResult> {
        const { ModelAccount } = DI.ModelMgr;
        // Whoever is logged in and asks for a login wants another account.
        const kept = ModelAccount.getUserInfo() ? undefined : ModelAccount.keptLogin;
        const result = kept ?? (await DI.CtrlMgr.CtrlLogin.loginAccount.LoadAndLogin());
        if (result.isOK) ModelAccount.keepLogin(result);
        callback?.(result);
        return result;
    }

    /** The backstage has settled the order by itself. */
    pay(): void {}

    override switchAccount(): void {
        DI.ModelMgr.ModelAccount.forgetLogin();
        DI.CtrlMgr.CtrlLogin.logInAnew();
    }
    override closeGame(): void {
        DI.CtrlMgr.CtrlLogin.logInAnew();
    }
}
