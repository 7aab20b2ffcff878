import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The state of the player's faction. */
export class ModelMain extends ModelBehavior {
    static override readonly __cname = 'ModelMain';
    private _leaderAndImpeaching = 0;

    /** 1 while the faction votes against its leader. */
    get leaderAndImpeaching(): number {
        return this._leaderAndImpeaching;
    }
    set leaderAndImpeaching(flag: number) {
        this._leaderAndImpeaching = flag;
        DI.CtrlMgr.CtrlRedDot.eventProxy.execute(RedDotType.RDForceAll);
    }
}
