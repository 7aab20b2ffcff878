import { DI } from '#app/controller/DI';
import { LoginTextProxy, PanelLoginText } from './PanelLoginText';

export class LoginAgeAppropriateTips extends LoginTextProxy<void> {
    static override readonly __cname = 'LoginAgeAppropriateTips';
    getUIClass() {
        return PanelLoginAgeAppropriateTips;
    }
}

/** From which age on the game may be played, and why. */
export class PanelLoginAgeAppropriateTips extends PanelLoginText<void> {
    static override readonly __cname = 'PanelLoginAgeAppropriateTips';

    protected tableOf(): string | undefined {
        return DI.ModelMgr.ModelPublicData.serverBackstageData!.getAgeAppropriateName();
    }
}
