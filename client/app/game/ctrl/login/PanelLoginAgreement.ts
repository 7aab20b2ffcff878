import { DI } from '#app/controller/DI';
import { LoginTextProxy, PanelLoginText } from './PanelLoginText';

export enum AgreementType {
    privacy = 1,
    user = 2,
}

export class LoginAgreement extends LoginTextProxy<{ type: AgreementType }> {
    static override readonly __cname = 'LoginAgreement';
    getUIClass() {
        return PanelLoginAgreement;
    }
}

/** The privacy policy, or the user agreement. */
export class PanelLoginAgreement extends PanelLoginText<{ type: AgreementType }> {
    static override readonly __cname = 'PanelLoginAgreement';

    protected tableOf({ type }: { type: AgreementType }): string | undefined {
        const settings = DI.ModelMgr.ModelPublicData.serverBackstageData!;
        return type === AgreementType.privacy ? settings.getPrivacyAgreementName() : settings.getUserAgreementName();
    }
}
