/*
 * Drives a battle as a state machine: the function of the current step does its part and sets the
 * step that follows. A pair is read, its scene built and its rounds, combats and actions played;
 * then the next pair is taken, until a result or an end without one is shown. A whole report is
 * walked through by wrapIndex, while a battle that still goes on is fetched pair by pair and timed
 * by the clock. Losses that aren't shown are still entered in BattleData, so the soldiers left are
 * right whenever something is skipped.
 */
import { FW } from '#framework/FW';
import { Log } from '#framework/log/Log';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdBattleWrap } from '#protobuf/messages';
import { BattleStepsBase } from '#app/game/battle/BattleStepsBase';
import { BattleNeeds, type BattleActionData } from '#app/game/battle/data/battleActions';
import { actionsOf } from './BattleDataRound';
import type { BattleECS } from './BattleECS';
import { BattlerPlayStep as Step } from './BattlerPlayStep';
import { BattleActionSystem } from './systems/BattleActionSystem';
import { BattleUICountdownSystem } from './systems/BattleUICountdownSystem';
import { BattleUIEndSystem } from './systems/BattleUIEndSystem';
import type { BattleUIResultSystem } from './systems/BattleUIResultSystem';
import { resultSystems } from './systems/resultSystems';

/**
 * Milliseconds between the drum, which ends the pair at once, and the look for the next one.
 */
const BEAT_DRUM = 600;
/** Milliseconds between two questions for a pair that the server doesn't have yet, and how often to ask. */
const RETRY = 1000;
/**
 * With one second between them, about half a minute passes without anything new before the end is
 * shown.
 */
const RETRIES = 30;

/** Leads a replay from pair to pair, and on to its result. */
export class BattleSteps extends BattleStepsBase<Step, BattleECS> {
    step: Step = Step.init;
    /**
     * Place in the whole report of the wrap that is being read. It stays 0 in a battle that is
     * fetched pair by pair.
     */
    private wrapIndex = 0;
    /**
     * Empty while an answer is awaited; waitInitNextBattleData looks at it until it is filled.
     */
    private nextCmdBattleWrap: CmdBattleWrap | undefined;
    private retries = 0;
    /** When the next pair fights. */
    private downTime = 0;
    /**
     * Set just before an action is played, and read only by compareTime.
     */
    private actionStart = 0;

    /** The player wants to leave. After a fight that he has just begun he sees the result first: it has what he wins. */
    leave(): void {
        const { battle, step } = this;
        if (step === Step.waitResult) return;
        // Compares by the order of the enum: from this step on a result or the way out is already
        // under way, so only a tip appears. A new step has to be put on the right side of it.
        if (step >= Step.hasBattleDataToShowResult) return DI.showTip(FW.G_W('正在退出,请稍等!'));
        battle.get(BattleActionSystem)?.forBeatDrum();
        // Only a whole report that isn't a record can lead to the result from here; otherwise the
        // battle closes without one.
        const isFresh = !battle.isAsyncBattleData && !battle.initParams.isRecord;
        const hasResult = isFresh && battle.battleData.isMyHeroOnBattle();
        this.step = hasResult ? Step.hasBattleDataToShowResult : Step.waitExitFinish;
    }

    /**
     * The Record type demands an entry for each step. Empty ones only wait: something else sets
     * the step, such as the end of a waitFor or the player who leaves.
     */
    protected readonly steps: Record<Step, () => void> = {
        [Step.init]() {},
        [Step.toStart]: () => {
            // Later steps get their systems from the battle and call them at once, so nothing
            // begins before all of them run.
            if (this.battle.ecs.systemMgr.isLoadedAndRunningAll()) this.step = Step.initBattleData;
        },

        [Step.initBattleData]: () => {
            const { tlCmdBattleWrap, cmdBattleWrap, startTime = 0 } = this.battle.initParams;
            // A whole report begins with its first wrap; otherwise the single wrap that the battle
            // was opened with has to be there.
            this.take(tlCmdBattleWrap?.[0] ?? cmdBattleWrap!);
            this.downTime = startTime;
            this.step = Step.initSceneFirst;
        },
        [Step.initSceneFirst]: () => {
            this.initScene();
            this.step = Step.waitInitSceneFirst;
        },
        [Step.waitInitSceneFirst]: () => {
            if (!this.battle.army.isInitSceneFinish()) return;
            this.battle.onReady?.();
            const hasRounds = !!this.battle.battleData.battleDataRound;
            // Somebody who comes more than a second early sees a countdown. Without rounds the
            // opening wrap holds no fight, so the next pair has to be got first.
            if (this.timeLeft > 1000) this.step = hasRounds ? Step.toDownTime : Step.toDownTimeNext;
            else this.step = hasRounds ? Step.batch : Step.initNextBattleData;
        },
        [Step.toDownTime]: () => {
            this.step = Step.downTimeing;
        },
        [Step.downTimeing]: () => this.countDown(Step.batch),
        [Step.toDownTimeNext]: () => {
            this.step = Step.downTimeingNext;
        },
        [Step.downTimeingNext]: () => this.countDown(Step.initNextBattleData),

        [Step.initNextBattleData]: () => {
            this.step = Step.waitInitNextBattleData;
            const { tlCmdBattleWrap } = this.battle.initParams;
            // Without a report the optional chain stops before the increment: the index stays, and
            // the old wrap is cleared, so that it can't be taken twice while fetch is waiting.
            this.nextCmdBattleWrap = tlCmdBattleWrap?.[++this.wrapIndex];
            if (!tlCmdBattleWrap) void this.fetch();
            // The report is at its end, and nobody has won.
            else if (!this.nextCmdBattleWrap) this.step = Step.showEnd;
        },
        [Step.waitInitNextBattleData]: () => {
            const wrap = this.nextCmdBattleWrap;
            if (!wrap) return;
            if (wrap.cmdBattleBatch) this.step = Step.clearLastBattle;
            else if (this.battle.battleData.readResult(wrap.cmdBattleField)) {
                // The result is already read here, so checkNextBattle finds a winner and goes on
                // to finish instead of asking for another pair.
                this.catchUp(wrap);
                this.step = Step.checkNextBattle;
            } else this.askAgain();
        },
        [Step.waitDelayNextBattleData]() {},
        [Step.clearLastBattle]: () => {
            if (this.isSomeoneFalling()) return;
            // Effects and figures go before the next wrap is taken, because reading it gives the
            // old soldiers back to their pool.
            this.battle.get(BattleActionSystem).clearEffects();
            this.battle.army.clearArmy();
            this.step = Step.beforeNextBattle;
        },
        [Step.beforeNextBattle]: () => {
            this.take(this.nextCmdBattleWrap!);
            this.step = Step.initScene;
        },
        [Step.initScene]: () => {
            this.initScene();
            this.step = Step.waitInitScene;
        },
        [Step.waitInitScene]: () => {
            if (this.battle.army.isInitSceneFinish()) this.step = Step.batch;
        },

        [Step.batch]: () => {
            // Resources were requested in initScene without waiting for them; this is where the
            // fight waits until they are there.
            if (!this.battle.get(BattleActionSystem).isInitActionFinish()) return;
            this.marchIn(Step.batchArmyReady, Step.playBatch);
        },
        [Step.batchArmyReady]() {},
        [Step.playBatch]: () => {
            this.battle.army.showHeroInfo();
            // The last pair: its report says how it ends.
            if (!this.battle.battleData.hasNextHeroBattle()) void this.resultSystem.loadPictures();
            this.step = Step.playRound;
        },
        [Step.playRound]: () => {
            let hasRound = this.rounds.nextRound();
            // Goes over all rounds that are past in one run, entering their losses. With 8000 to
            // spare, a round that ends at 50000 is left out once the clock is beyond 58000.
            while (hasRound && this.isPast(this.rounds.getPlayingBattleRound()!.endTime)) {
                this.leaveOut(actionsOf(this.rounds.getPlayingBattleRound()!));
                hasRound = this.rounds.nextRound();
            }
            this.step = hasRound ? Step.beforePlayRound : Step.checkNextBattle;
        },
        [Step.beforePlayRound]: () => {
            const { roundIndex, tlBattleBuff } = this.rounds.getPlayingBattleRound()!;
            this.battle.hud.beforePlayRound();
            this.battle.get(BattleActionSystem).deleteBuff(tlBattleBuff);
            this.comeNear(roundIndex, Step.roundTip, Step.playCombat);
        },
        [Step.roundTip]() {},
        [Step.playCombat]: () => {
            this.step = this.rounds.nextCombat() ? Step.playAction : Step.playRound;
        },
        [Step.playAction]: () => {
            // The answer isn't needed, since playingAction is looked up afresh below. An action
            // that is left out keeps this step, so the next run moves on to the one after it.
            this.rounds.nextAction();
            const { battleData, playingAction } = this.battle;
            // The drum and the skipping of the whole battle come before everything else, also
            // before the test for a missing action, so they work after the last action of a
            // combat, too.
            if (battleData.isBattleTypeBeatDrum() || battleData.skipBattle) this.step = Step.forBeatDrum;
            else if (battleData.skipThisBattle) this.endPair(Step.checkNextBattle);
            else if (!playingAction) this.step = Step.playCombat;
            else if (this.isPast(playingAction.startTime + (playingAction.costTime ?? 0)))
                this.leaveOut([playingAction]);
            else if (this.rounds.getPlayingBattleCombat()!.heroResId)
                this.showPartners(Step.playHejiSkillDesc, Step.playingAction);
            else this.step = Step.playingAction;
        },
        [Step.playHejiSkillDesc]() {},
        [Step.playingAction]: () => {
            this.actionStart = TimeUtil.now();
            this.battle.get(BattleActionSystem).playAction(this.battle.playingAction!);
            this.step = Step.checkActionFinish;
        },
        [Step.checkActionFinish]: () => {
            const { battleData } = this.battle;
            const system = this.battle.get(BattleActionSystem);
            const { skipBattle, skipThisBattle } = battleData;
            // What runs when the drum sounds is over: nobody would end it any more.
            if (battleData.isBattleTypeBeatDrum() || skipBattle || skipThisBattle) system.forBeatDrum();
            if (!system.isFinish()) return;
            if (Log.editLog) this.compareTime();
            // Goes back even when the pair was cut short: playAction is where the flags decide
            // what follows.
            this.step = Step.playAction;
        },

        [Step.forBeatDrum]: () => {
            // Final losses are entered and shown before the army is cleared.
            this.endPair(Step.waitBeatDrum);
            this.battle.army.clearArmyByWinForce();
            this.waitFor(BEAT_DRUM, Step.waitBeatDrum, Step.checkNextBattle);
        },
        [Step.waitBeatDrum]() {},
        [Step.checkNextBattle]: () => {
            const { battleData, isAsyncBattleData } = this.battle;
            if (!battleData.hasNextHeroBattle()) {
                this.step = Step.finish;
                return;
            }
            if (battleData.skipBattle) {
                this.step = Step.hasBattleDataToShowResult;
                return;
            }
            // The next pair is due when this one's time is up, even if its playing has ended
            // sooner.
            this.downTime = battleData.endTime ?? 0;
            // A drum ends a pair early, so its endTime no longer counts. Otherwise 5000
            // milliseconds left mean a countdown, and 999 mean asking at once.
            const waits = isAsyncBattleData && !battleData.isBattleTypeBeatDrum() && this.timeLeft >= 1000;
            this.step = waits ? Step.toDownTimeNext : Step.initNextBattleData;
        },

        [Step.hasBattleDataToShowResult]: () => {
            const { battleData, initParams } = this.battle;
            const rest = initParams.tlCmdBattleWrap!.slice(this.wrapIndex + 1);
            for (const wrap of rest) {
                // Counted up before take, which tells the last wrap by the index. With three wraps
                // and index 0 the loop takes 1 and 2, and at 2 the result is read.
                this.wrapIndex++;
                this.take(wrap);
            }
            // Reading a wrap finishes the pair before it, so the last pair taken still needs its
            // own losses.
            battleData.finishBatch();
            this.battle.hud.initScene();
            this.step = battleData.hasNextHeroBattle() ? Step.showEnd : Step.showResult;
        },
        [Step.finish]: () => {
            if (!this.isSomeoneFalling()) this.step = Step.showResult;
        },
        [Step.showResult]: () => {
            // Has to run once and before the head is updated: each call counts one more win or one
            // hero less. The step changes in the same run, so it isn't repeated.
            this.battle.battleData.updateForceDataByWinForce(this.battle.countsWins);
            this.battle.hud.updateArmyNumByResult();
            this.battle.playSound(this.isWin ? 'victory' : 'Fail');
            void this.resultSystem.showUI();
            this.step = Step.waitResult;
        },
        [Step.showEnd]: () => {
            void this.battle.get(BattleUIEndSystem).showUI();
            this.step = Step.waitResult;
        },
        [Step.waitResult]() {},
        [Step.waitExitFinish]: () => {
            this.step = Step.checkExit;
        },
        [Step.checkExit]: () => {
            // Set before closing, so that the battle isn't asked to close a second time.
            this.step = Step.exit;
            this.battle.closeBattle();
        },
        [Step.exit]() {},
    };

    private get isWin(): boolean {
        const { battleData } = this.battle;
        // Whoever falls to wave 3 has beaten 2, and sees the result of a winner although the other
        // side has won.
        return battleData.isShowWin() || battleData.wavesBeaten > 0;
    }
    private get resultSystem(): BattleUIResultSystem {
        const { win, fail } = resultSystems(this.battle.battleTargetType);
        return this.battle.get(this.isWin ? win : fail);
    }

    private get rounds() {
        // Only for steps that play a fight: they are reached with a wrap that has a batch, so the
        // rounds exist.
        return this.battle.battleData.battleDataRound!;
    }

    /** Only the last wrap of a whole report tells the result. */
    private take(wrap: CmdBattleWrap): void {
        const { battleData, initParams } = this.battle;
        battleData.read(wrap);
        if (this.wrapIndex + 1 === initParams.tlCmdBattleWrap?.length) battleData.readResult(wrap.cmdBattleField);
    }

    private initScene(): void {
        const { battle } = this;
        battle.hud.initScene();
        battle.army.startCreateEntity();
        // Not awaited: Step.batch asks whether it is done. A wrap without a fight passes empty
        // needs.
        void battle.get(BattleActionSystem).initRes(battle.battleData.battleDataRound?.needs ?? new BattleNeeds());
    }

    /** What is left of the pair's fight isn't shown, only how it ends. */
    private endPair(next: Step): void {
        // The soldiers' numbers have to be final before they are shown.
        this.battle.battleData.finishBatch();
        this.battle.updateHP();
        this.step = next;
    }

    // ---- battles that still go on

    private get timeLeft(): number {
        // Falls below zero once the time is over; a missing start or end time counts as 0 and so
        // never makes anybody wait.
        return this.downTime - TimeUtil.now();
    }

    /** Whoever comes late, or falls behind, goes on with what is fought now. */
    private isPast(time: number): boolean {
        // A whole report is never past: it plays in full whatever the clock says.
        return this.battle.isAsyncBattleData && time + this.rounds.spareTime < TimeUtil.now();
    }

    /** Whoever has slept through the last pairs learns from the result what is left of everybody. */
    private catchUp(end: CmdBattleWrap): void {
        const { battleData, army, hud } = this.battle;
        // When the numbers of both sides agree with those known here, no pair was missed, and the
        // last one may stay in sight.
        if (!battleData.hasMissedPairs(end)) return;
        this.battle.get(BattleActionSystem).clearEffects();
        army.clearArmy();
        battleData.read(end);
        hud.initScene();
    }

    private leaveOut(actions: readonly BattleActionData[]): void {
        this.battle.battleData.finish(actions);
        this.battle.updateHP();
    }

    private countDown(next: Step): void {
        // Rounds down, so 3500 milliseconds show 3, and the next step follows as soon as less than
        // one full second is left.
        const seconds = Math.max(0, Math.floor(this.timeLeft / 1000));
        this.battle.get(BattleUICountdownSystem).showSeconds(seconds);
        if (!seconds) this.step = next;
    }

    private async fetch(): Promise<void> {
        const { battle } = this;
        const { batchIndex } = battle.battleData;
        // Whoever is late gets the pair that fights now, and leaves out what he has missed.
        const wrap = await battle.initParams.getNextBattleDataAsync!(batchIndex + 1);
        // While the answer was on its way the battle may have closed or the player left; writing
        // the step then would pull him back in.
        if (!battle.isValid || this.step !== Step.waitInitNextBattleData) return;
        if (wrap === undefined) {
            this.step = Step.showEnd;
            return;
        }
        // A wrap without a batch carries the result and counts as Infinity, so it is new. After
        // pair 4, another 4 means asking again, while 5 or a later 6 is accepted.
        const isNew = wrap && (wrap.cmdBattleBatch?.batchIndex ?? Infinity) > batchIndex;
        if (!isNew) return this.askAgain();
        // Only something new starts the count again, so the limit holds for questions in a row.
        this.retries = 0;
        this.nextCmdBattleWrap = wrap;
    }

    private askAgain(): void {
        // A whole report has nobody to ask and goes straight to the end. Otherwise the first
        // question may be followed by 30 more.
        if (this.battle.isAsyncBattleData && ++this.retries <= RETRIES)
            this.waitFor(RETRY, Step.waitDelayNextBattleData, Step.initNextBattleData);
        else this.step = Step.showEnd;
    }

    /** For developers: how well an action keeps to the time that the server reckons with. */
    private compareTime(): void {
        const { skillResId, costTime } = this.battle.playingAction!;
        const skill = DI.Ref.RefMgrskill.getRef('resId', skillResId);
        const took = TimeUtil.now() - this.actionStart;
        // Measured against the skill's configured time, not the server's costTime, which is only
        // logged. 1300 taken for 1200 configured gives 100, marked as slow; 0 or less is marked as
        // fast.
        const late = took - (skill?.time ?? 0);
        const texts = [
            '服务器耗时end:',
            costTime,
            ' 配置:',
            skill?.time,
            ' id:',
            skillResId,
            skill?.name,
            ' 实际:',
            took,
        ];
        this.battle.log(...texts, ' 相差:', late, late > 0 ? '慢' : '快');
    }
}
