import { DI } from '#app/controller/DI';
import { GameBattleProxy, SceneBattleBase } from '#app/game/battle/GameBattleProxy';
import { BattleECSPVE, type BattlePVEParams } from './BattleECSPVE';

/** The section of the tutorial after which the player may look at his tasks here. */
const SHOWS_TASKS = 1200;

export class BattlePVE extends GameBattleProxy<BattlePVEParams, BattleECSPVE> {
    static override readonly __cname = 'BattlePVE';
    getUIClass() {
        return SceneBattlePVE;
    }
    /** It stays when all screens close: the fight goes on below them. */
    override getIsRedsident(): boolean {
        return true;
    }
    protected override createBattle(): BattleECSPVE {
        return new BattleECSPVE();
    }
    override release(): void {
        DI.CtrlMgr.CtrlPve.battleUITask.unload();
        super.release();
    }
}

/** The defence line, with the fight that never ends. */
export class SceneBattlePVE extends SceneBattleBase<BattlePVEParams> {
    static override readonly __cname = 'SceneBattlePVE';
    declare proxy: BattlePVE;

    override update(): void {
        const { battleUITask } = DI.CtrlMgr.CtrlPve;
        if (!battleUITask.isLoad && DI.ModelMgr.ModelGuide.getIsFinish(SHOWS_TASKS)) battleUITask.load();
    }

    /** Under a full screen the fight goes on, unseen and unheard. */
    override onVisibleChanged(): void {
        this.proxy.battleECS?.setVisible(this.isVisible);
    }
}
