import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { isSevenDaysOn } from '#app/game/model/bounty/sevenDayRules';
import { LayerSevenAct, SevenAct } from './LayerSevenAct';

/** The tasks and gifts of a new server's first seven days. */
export class CtrlSevenAct extends CtrlBehavior {
    static override readonly __cname = 'CtrlSevenAct';
    readonly seven = this.createUI(SevenAct);

    /** The player has looked at the gifts. */
    get clickGiftSubPanel(): boolean {
        return LayerSevenAct.clickGiftSubPanel;
    }

    openLayerSeven(): void {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        if (isSevenDaysOn(ModelServer.serverSeasons, ModelTime.openServerDay)) this.seven.load();
        else DI.showTip(FW.G_W('活动已结束'));
    }

    /** The next role looks for himself. */
    override exit(): void {
        LayerSevenAct.clickGiftSubPanel = false;
    }
}
