/*
 * Shows one of two legal texts through PanelLoginText: the `type` given on opening decides which
 * table name is taken from the settings.
 */
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { DI } from '#app/controller/DI';
import { PanelLoginText } from './PanelLoginText';

export enum AgreementType {
    privacy = 1,
    user = 2,
}

/** The privacy policy, or the user agreement. */
export class PanelLoginAgreement extends PanelLoginText<{ type: AgreementType }> {
    static override readonly __cname = 'PanelLoginAgreement';

    protected tableOf({ type }: { type: AgreementType }): string | undefined {
        const settings = DI.ModelMgr.ModelPublicData.serverBackstageData!;
        // Anything but `privacy` gives the user agreement; serverBackstageData must be set by
        // then.
        return type === AgreementType.privacy ? settings.getPrivacyAgreementName() : settings.getUserAgreementName();
    }
}

export const LoginAgreement = GamePanelProxy.of('LoginAgreement', PanelLoginAgreement);
