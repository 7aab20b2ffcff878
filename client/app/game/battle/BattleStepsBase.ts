import { COME_NEAR, MARCH_IN, NEAR_ROUND } from '#app/game/model/battle/battleRules';
import type { BattleECSBase } from './BattleECSBase';

/** Leads a fight on, a step each frame. Here is how any two armies meet; subclasses know where pairs come from and how it ends. */
export abstract class BattleStepsBase<Step extends number, Battle extends BattleECSBase> {
    abstract step: Step;
    protected abstract readonly steps: Record<Step, () => void>;

    constructor(protected readonly battle: Battle) {}

    update(): void {
        this.steps[this.step]();
    }

    protected waitFor(ms: number, waiting: Step, next: Step): void {
        this.step = waiting;
        this.battle.toolSet.addDelay(ms, () => this.goOn(waiting, next));
    }

    /** The player may have left meanwhile. */
    private goOn(waiting: Step, next: Step): void {
        if (this.step === waiting) this.step = next;
    }

    protected marchIn(waiting: Step, next: Step): void {
        this.battle.army.playArmyMoveToBasePos();
        this.waitFor(MARCH_IN, waiting, next);
    }

    /** From some round on they stand close; until then the fight just goes on. */
    protected comeNear(roundIndex: number, waiting: Step, next: Step): void {
        const { battle } = this;
        this.step = next;
        if (roundIndex < NEAR_ROUND || battle.isMoveFinish) return;
        battle.isMoveFinish = true;
        battle.army.playArmyMoveToNear();
        this.waitFor(COME_NEAR, waiting, next);
    }

    /** Who strikes together comes up first. */
    protected showPartners(waiting: Step, next: Step): void {
        this.step = waiting;
        const goOn = (): void => this.goOn(waiting, next);
        if (!this.battle.hud.playHejiSkillDesc(goOn)) goOn();
    }

    protected isSomeoneFalling(): boolean {
        return this.battle.battleData!.playingHeroes.some((hero) => hero.isPlayOver && !hero.isPlayOverFinish);
    }
}
