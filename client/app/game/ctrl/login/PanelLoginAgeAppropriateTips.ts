/*
 * Picks the table of the age notice by its name in the channel's settings and leaves loading and
 * drawing to PanelLoginText. serverBackstageData must be set before the panel opens.
 */
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { DI } from '#app/controller/DI';
import { PanelLoginText } from './PanelLoginText';

/** From which age on the game may be played, and why. */
export class PanelLoginAgeAppropriateTips extends PanelLoginText<void> {
    static override readonly __cname = 'PanelLoginAgeAppropriateTips';

    protected tableOf(): string | undefined {
        return DI.ModelMgr.ModelPublicData.serverBackstageData!.getAgeAppropriateName();
    }
}

export const LoginAgeAppropriateTips = GamePanelProxy.of('LoginAgeAppropriateTips', PanelLoginAgeAppropriateTips);
