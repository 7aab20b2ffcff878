import type { BattleActionSystemBase } from '../BattleActionSystemBase';
import type { BattleActionData, BattleAttackData } from '../data/battleActions';
import type { BattleUnitECSEntity } from '../units/BattleUnitECSEntity';
import { BattleAttackTargetType } from '#app/game/model/battle/battleRules';
import { holdOf, type AniStepType } from '#app/ref/skillAniRules';
import { actionSteps } from './actionSteps';
import type { AniStep } from './skillAnis';

/** Plays the steps of one action, each as soon as the one before it lets go. */
export class PlayBattleActionBase {
    static readonly __cname: string = 'PlayBattleActionBase';

    private playEffectIndex = 0;
    /** Milliseconds until the next step may begin. */
    private wait = 0;

    constructor(
        private readonly tlRefSkillEffect: readonly AniStep[],
        readonly battleActionSystem: BattleActionSystemBase,
        readonly battleActionData: BattleActionData,
    ) {}

    /** Steps that only set something off begin together. */
    update(ms: number): void {
        this.wait -= ms;
        while (this.wait <= 0 && this.playEffectIndex < this.tlRefSkillEffect.length) {
            const step = this.tlRefSkillEffect[this.playEffectIndex++]!;
            actionSteps[step.type as AniStepType](this, step);
            this.wait += holdOf(step);
        }
    }

    isFinish(): boolean {
        return this.wait <= 0 && this.playEffectIndex === this.tlRefSkillEffect.length;
    }

    // ---- for the steps

    /** Who acts: as the report says, or with `entityType` "hero" or "army" always the one or the other. */
    actor({ param: { entityType } }: AniStep): BattleUnitECSEntity | undefined {
        const { roleId, heroResId, targetType } = this.battleActionData;
        return this.unit(entityType, targetType, roleId, heroResId);
    }

    /** Whom the action meets. One whom nobody finds is left out. */
    *targets({ param: { entityType } }: AniStep): Generator<[BattleAttackData, BattleUnitECSEntity]> {
        for (const attack of this.battleActionData.tlBattleAttack) {
            const unit = this.unit(entityType, attack.targetType, attack.roleId, attack.heroResId);
            if (unit) yield [attack, unit];
        }
    }

    private unit(
        entityType: string | undefined,
        targetType: BattleAttackTargetType,
        roleId: number,
        heroResId: number,
    ): BattleUnitECSEntity | undefined {
        const { battleECS } = this.battleActionSystem;
        const isHero = entityType ? entityType === 'hero' : targetType === BattleAttackTargetType.hero;
        const of = isHero
            ? battleECS.getBattleHeroData(roleId, heroResId)
            : battleECS.getBattleSoldierData(targetType, roleId, heroResId);
        return battleECS.unitOf(of);
    }
}
