import { DI } from '#app/controller/DI';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { GameBattleProxy, SceneBattleBase } from '#app/game/battle/GameBattleProxy';
import { BattleECSPVE, type BattlePVEParams } from './BattleECSPVE';

/** The sections of the tutorial after which the player knows the gun, and may look at his tasks here. */
const SHOWS_GUN = 1100;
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

/** The first thing that the game asks for are shots. */
function hasNeverFired(): boolean {
    const { ModelChapterTask, ModelGuide } = DI.ModelMgr;
    if (!ModelGuide.getIsFinish(SHOWS_GUN)) return false;
    const [first = 0] = ModelChapterTask.getChapterTaskInfo();
    const condition = ModelChapterTask.getCmdTask(first)?.tlCmdTaskCondition[0];
    return condition?.type === enumCondition.gunHits && !condition.number;
}

/** The defence line, with the fight that never ends. */
export class SceneBattlePVE extends SceneBattleBase<BattlePVEParams> {
    static override readonly __cname = 'SceneBattlePVE';
    declare proxy: BattlePVE;
    private isGreeted = false;

    override update(): void {
        const { battleUITask } = DI.CtrlMgr.CtrlPve;
        if (!battleUITask.isLoad && DI.ModelMgr.ModelGuide.getIsFinish(SHOWS_TASKS)) battleUITask.load();
        if (this.isGreeted || DI.CtrlMgr.CtrlLoading.loadingViewCom) return;
        this.isGreeted = true;
        if (hasNeverFired()) void DI.CtrlMgr.CtrlGoto.pointAt(() => this.proxy.battleECS?.guide_enemyCom());
    }
}
