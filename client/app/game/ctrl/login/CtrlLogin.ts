import { DI } from '#app/controller/DI';
import type { Notice } from '#app/game/model/public/ModelPublicData';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { LayerLogin, Login } from './LayerLogin';
import { LoginAccount } from './LayerLoginAccount';
import { ProxyNotice } from './LayerNotice';
import { Regist } from './LayerRegist';

/** Logging in, choosing a server and creating a role. */
export class CtrlLogin extends CtrlBehavior {
    static override readonly __cname = 'CtrlLogin';

    readonly login = this.createUI(Login);
    readonly loginAccount = this.createUI(LoginAccount);
    readonly regist = this.createUI(Regist);
    private readonly notice = this.createUI(ProxyNotice);

    /** What the player is to read, as soon as nothing else is open; the tutorial isn't disturbed. */
    showNotice(notice: Notice): void {
        if (!DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()) this.notice.loadAwaitList({ notice });
    }

    /** Back to the login, which asks for an account at once. */
    logInAnew(): void {
        DI.ModelMgr.ModelAccount.setUserInfo(null);
        LayerLogin.FirstOpen = true;
        DI.GameStateMgr.switchToLogin();
    }
}
