/*
 * Plays fight records as a state machine: `steps` maps each step to a function that does a little
 * work and names its successor in `this.step`. A record passes from initNextBattleData through
 * scene set-up and marching in to a loop of playAction, playingAction and checkActionFinish. From
 * there playCombat returns for the next record, by way of showResult if this one has a winner. The
 * empty functions are pauses, which only something outside them can end. `play` holds the current
 * record, and the steps that read it with `!` rely on take() having run first.
 */
import { DI } from '#app/controller/DI';
import { BattleStepsBase } from '#app/game/battle/BattleStepsBase';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdPveBattle } from '#protobuf/messages';
import { BattleDataPlay } from './BattleDataPlay';
import type { BattleECSPVE } from './BattleECSPVE';
import { BattlerPlayStep as Step } from './BattlerPlayStep';
import { BattleActionSystemPVE } from './systems/BattleActionSystemPVE';
import { BattleMapSystemPVE } from './systems/BattleMapSystemPVE';
import { BattleUIFailSystemPVE } from './systems/BattleUIFailSystemPVE';
import { BattleUIWinSystemPVE } from './systems/BattleUIWinSystemPVE';

const WIN_SHOWN = 1200;
const FAIL_SHOWN = 3000;

/** Plays the records of the defence line one after the other, as they come. */
export class BattleStepsPVE extends BattleStepsBase<Step, BattleECSPVE> {
    step: Step = Step.init;
    play: BattleDataPlay | undefined;
    /** Others fight than before: they have yet to march in. */
    private isNewSceneData = true;

    private take(record: CmdPveBattle): void {
        // This asks about the previous record, so it must be read before `play` is replaced.
        // Before the first record `play` is undefined, which gives false.
        const isOver = this.play?.winFightType !== undefined;
        this.play = new BattleDataPlay(record);
        const { battle } = this;
        // initByBattleParam() stands to the left of the || so that it runs for every record. The
        // other way round, a record that follows a finished fight would never reach the battle
        // data.
        this.isNewSceneData = battle.battleData.initByBattleParam(record) || isOver;
        if (this.isNewSceneData) {
            battle.isMoveFinish = false;
            battle.get(BattleActionSystemPVE).clearEffects();
            battle.army.changeArmy();
        }
    }

    protected readonly steps: Record<Step, () => void> = {
        [Step.init]() {},
        [Step.toStart]: () => {
            if (this.battle.ecs.systemMgr.isLoadedAndRunningAll()) this.step = Step.initNextBattleData;
        },

        [Step.initNextBattleData]: () => {
            // Without a record the step stays as it is, so the same question is asked again next
            // time.
            const record = this.battle.initParams.getNextBattleData();
            if (!record) return;
            this.take(record);
            this.step = Step.initScene;
        },
        [Step.initScene]: () => {
            const { battle } = this;
            // The loading isn't awaited, as a step must return at once; later steps ask again and
            // again whether things are ready.
            void battle.get(BattleActionSystemPVE).initRes(this.play!.needs);
            battle.get(BattleMapSystemPVE).updateScene();
            battle.hud.updateScene();
            this.step = Step.waitInitScene;
        },
        [Step.waitInitScene]: () => {
            if (!this.battle.army.isInitSceneFinish()) return;
            this.battle.setReady();
            this.step = Step.waitPlayBatch;
        },
        [Step.waitPlayBatch]: () => {
            if (!this.battle.get(BattleActionSystemPVE).isInitActionFinish()) return;
            // The same fighters already stand on the field, so they go straight on to the batch.
            if (!this.isNewSceneData) {
                this.step = Step.playBatch;
                return;
            }
            this.marchIn(Step.batchArmyReady, Step.playBatch);
        },
        [Step.batchArmyReady]() {},
        [Step.playBatch]: () => {
            const { roundIndex, tlBattleBuff } = this.play!;
            this.battle.army.showHeroInfo();
            this.battle.get(BattleActionSystemPVE).deleteBuff(tlBattleBuff);
            // If a side is already out of life, nobody needs to come near: playAction finds the
            // record cut short and passes on to playCombat.
            if (this.battle.battleData.isBattleFinishByHP()) this.step = Step.playAction;
            else this.comeNear(roundIndex, Step.comeNear, Step.playAction);
        },
        [Step.comeNear]() {},

        [Step.playAction]: () => {
            // isCutShort() comes first, so nextAction() isn't called for a record that is being
            // dropped.
            if (this.isCutShort() || !this.play!.nextAction()) this.step = Step.playCombat;
            else if (this.play!.heroResId) this.showPartners(Step.playHejiSkillDesc, Step.playingAction);
            else this.step = Step.playingAction;
        },
        [Step.playHejiSkillDesc]() {},
        [Step.playingAction]: () => {
            this.battle.get(BattleActionSystemPVE).playAction(this.battle.playingAction!);
            this.step = Step.checkActionFinish;
        },
        [Step.checkActionFinish]: () => {
            if (this.battle.get(BattleActionSystemPVE).isFinish()) this.step = Step.playAction;
        },

        /** All of the record has been played, or nobody is left for the rest of it. */
        [Step.playCombat]: () => {
            // The next record may replace the army, so this step repeats until nobody is falling
            // any more.
            if (this.isSomeoneFalling()) return;
            this.step = this.play!.winFightType === undefined ? Step.initNextBattleData : Step.showResult;
        },
        [Step.showResult]: () => {
            // A value other than atk counts as a defeat here; playCombat has already ruled out
            // undefined.
            const isWin = this.play!.winFightType === BattleFightType.atk;
            const panel = isWin ? this.battle.get(BattleUIWinSystemPVE) : this.battle.get(BattleUIFailSystemPVE);
            this.battle.playSound(isWin ? 'victory' : 'Fail');
            panel.showUI();
            if (isWin && this.battle.isOnTop) DI.CtrlMgr.CtrlTip.showPopReward(this.play!.tlCmdGoods);
            this.waitFor(isWin ? WIN_SHOWN : FAIL_SHOWN, Step.waitResult, Step.initNextBattleData);
            // This takes the same time as the wait above, so the panel goes when the steps move
            // on. Changing one without the other would leave it over the next fight or hide it
            // early.
            this.battle.toolSet.addDelay(isWin ? WIN_SHOWN : FAIL_SHOWN, () => panel.hideUI());
        },
        [Step.waitResult]() {},
    };

    /** Nobody waits for what the dead would still have done, or for what has been long ago. */
    private isCutShort(): boolean {
        // With two records waiting, isBehind() is true (2 > 1): the remaining actions are skipped,
        // and getNextBattleData() then drops the older record and hands out the newer. A single
        // waiting record lets the current one play to its end.
        return this.battle.battleData.isBattleFinishByHP() || this.battle.initParams.isBehind();
    }
}
