import { NetSocket } from '#framework/net/NetSocket';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { BattleECSBase } from '#app/game/battle/BattleECSBase';
import { BattleBatchType } from '#app/game/model/battle/battleRules';
import type { BattleActionData } from '#app/game/battle/data/battleActions';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { CmdBattleBeatDrumBroMsg } from '#protobuf/messages';
import { BattleData } from './BattleData';
import type { BattleInitParams, BattleParam } from './battleParams';
import { BattlerPlayStep } from './BattlerPlayStep';
import { BattleSteps } from './BattleSteps';
import { BattleActionSystem } from './systems/BattleActionSystem';
import { BattleArmySystem } from './systems/BattleArmySystem';
import { BattleMapSystem } from './systems/BattleMapSystem';
import { BattleUICountdownSystem } from './systems/BattleUICountdownSystem';
import { BattleUISystem } from './systems/BattleUISystem';
import { BattleUIEndSystem } from './systems/BattleUIEndSystem';
import { resultSystems } from './systems/resultSystems';

/** Needed on any field: its figures' rings and shadows, effects, numbers, banners. */
const PACKAGES = ['soldier_战场站位', '战斗特效', '战斗', '英雄称号_特效', '比武大会_称号', '合体技'];

/** Where heroes fight place against place: in all others the winner stays for the next one. */
const IN_BOUTS: readonly enumBattleType[] = [enumBattleType.duplicate, enumBattleType.duplicateArena];

/** Shows a battle that the server has computed, at the pace at which it was fought. */
export class BattleECS extends BattleECSBase<BattleInitParams> {
    static override readonly __cname = 'BattleECS';

    readonly battleData = new BattleData();
    protected readonly steps = new BattleSteps(this);

    protected override async initAsync(): Promise<void> {
        DI.CtrlMgr.CtrlAudio.stopMusic();
        await this.hold(PACKAGES);
        if (!this.isValid) return;
        const { systemMgr } = this.ecs;
        const systems = [BattleMapSystem, BattleUISystem, BattleUIEndSystem, BattleArmySystem, BattleActionSystem];
        const results = Object.values(resultSystems(this.battleTargetType));
        for (const System of [...systems, BattleUICountdownSystem, ...new Set(results)])
            systemMgr.add(new System(this));
        if (this.isAsyncBattleData && this.cityResId) {
            NetSocket.msgEventProxy.addListener('CmdBattleBeatDrumBroMsg', this, this.cmdBattleBeatDrumBroMsgFunc);
            NetSocket.msgEventProxy.addListener('reconnectSuccess', this, this.askForDrum);
        }
        this.steps.step = BattlerPlayStep.toStart;
    }

    override destroy(): void {
        super.destroy();
        this.battleData.destroy();
    }

    get army(): BattleArmySystem {
        return this.get(BattleArmySystem);
    }
    get hud(): BattleUISystem {
        return this.get(BattleUISystem);
    }

    // ---- what it was opened with

    get battleTargetType(): enumBattleType {
        return this.initParams.battleTargetType;
    }
    get cityResId(): number | undefined {
        return this.initParams.cityResId;
    }
    get param(): BattleParam | undefined {
        return this.initParams.param;
    }
    /** The battle still goes on: each pair is fetched when it fights. */
    get isAsyncBattleData(): boolean {
        return !this.initParams.tlCmdBattleWrap;
    }
    get isInBouts(): boolean {
        return IN_BOUTS.includes(this.battleTargetType);
    }
    /** The head counts pairs won; else the heroes who are left. */
    get countsWins(): boolean {
        return this.isInBouts || this.battleTargetType === enumBattleType.tournament;
    }
    isCorpseInvasionBattle(): boolean {
        return this.battleTargetType === enumBattleType.corpseInvasion;
    }

    // ---- how far it is

    get playingAction(): BattleActionData | undefined {
        return this.battleData.battleDataRound?.getPlayingBattleAction();
    }
    /** A result is up. */
    isStepWaitResult(): boolean {
        return this.steps.step === BattlerPlayStep.waitResult;
    }
    override get isUndecided(): boolean {
        return this.isAsyncBattleData && !this.isStepWaitResult();
    }
    /** Whether a drum can be heard now. */
    isCanQuick(): boolean {
        const { step } = this.steps;
        return step >= BattlerPlayStep.playBatch && step < BattlerPlayStep.forBeatDrum;
    }

    private cmdBattleBeatDrumBroMsgFunc({ cityId, batchIndex, roleName }: CmdBattleBeatDrumBroMsg): void {
        if (cityId !== this.cityResId || batchIndex !== this.battleData.batchIndex) return;
        this.battleData.setBattleTypeBeatDrum();
        this.hud.showBeatDrum(roleName);
    }

    /** The line was dead: a drum that has sounded meanwhile has ended the pair. */
    private async askForDrum(): Promise<void> {
        const { batchIndex } = this.battleData;
        if (!this.isCanQuick()) return;
        const wrap = await this.initParams.getNextBattleDataAsync!(batchIndex);
        const now = wrap?.cmdBattleBatch;
        const isOver = !!wrap && (now?.batchIndex !== batchIndex || now.battleType === BattleBatchType.beatDrum);
        if (isOver && this.isValid && this.battleData.batchIndex === batchIndex)
            this.battleData.setBattleTypeBeatDrum();
    }

    // ---- leaving

    /** The button that closes the result. */
    guide_wayOut(): Com | undefined {
        return this.results.flatMap(({ wayOut }) => wayOut ?? [])[0];
    }
    /** For whoever has lost: the first thing that was missing. */
    guide_remedy(): Com | undefined {
        return this.results.flatMap(({ remedy }) => remedy ?? [])[0];
    }
    private get results() {
        return Object.values(resultSystems(this.battleTargetType)).map((System) => this.get(System));
    }

    /** The player wants to leave. */
    tryCloseBattle(): void {
        this.steps.leave();
    }

    closeBattle(): void {
        void DI.CtrlMgr.getCtrlBattle((ctrl) => ctrl.closeBattle());
    }
}
