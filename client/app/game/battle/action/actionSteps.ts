import type { Point } from '#platform/ui/Obj';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { SoldierAniPlayAction } from '#app/game/SoldierAni/SoldierAniPlayAction';
import type { Ease } from '#platform/ui/eases';
import type { AniStepType } from '#app/ref/skillAniRules';
import type { BattleAttackData } from '../data/battleActions';
import type { BattleUnitECSEntity } from '../units/BattleUnitECSEntity';
import type { PlayBattleActionBase } from './PlayBattleActionBase';
import type { AniEffect, AniStep } from './skillAnis';

type Play = (run: PlayBattleActionBase, step: AniStep) => void;

/** A hero or a group that steps forward to strike. */
const STEP_FORWARD = 80;

/** What each kind of step does. */
export const actionSteps: Record<AniStepType, Play> = {
    action(run, step) {
        for (const { figures } of unitsOf(run, step)) {
            figures.playActionByName(step.param.action as keyof typeof SoldierAniPlayAction);
        }
    },

    advance(run, step) {
        const unit = run.actor(step);
        const { time = 0, distance = STEP_FORWARD, easeType } = step.param;
        unit?.pos.playMove(unit.pos.towardsEnemy(distance), time, easeType as Ease | undefined);
    },

    back(run, step) {
        const unit = run.actor(step);
        const { time = 0, easeType = 'quintOut' } = step.param;
        unit?.pos.playMove(unit.pos.base, time, easeType as Ease);
    },

    fly(run, step) {
        const actor = run.actor(step);
        if (!actor) return;
        const from = pointsOf(actor, step);
        // The defence line's gun may have left nobody to shoot.
        if (!from.length) return;
        for (const [, target] of run.targets(step)) {
            if (isOwn(actor, target)) continue;
            for (const [i, to] of target.figures.points.entries()) {
                for (const effect of effectsFor(run, actor, step)) {
                    run.battleActionSystem.fly(effect, from[i % from.length]!, on(target, to), step.param);
                }
            }
        }
    },

    place(run, step) {
        const actor = run.actor(step);
        if (!actor) return;
        const placed = new Set<BattleUnitECSEntity>();
        for (const unit of step.target === 'atk' ? [actor] : metUnits(run, step, actor)) {
            // Two effects of one skill on a group show once.
            if (placed.has(unit)) continue;
            placed.add(unit);
            showOn(run, unit, step);
        }
    },

    immune(run, step) {
        const actor = run.actor(step);
        if (!actor || !run.battleActionData.immuneSkillId) return;
        for (const unit of run.battleActionSystem.enemiesOf(actor)) showOn(run, unit, step);
    },

    /** Those on a unit that stay are put up by whoever counts its states. */
    state() {},

    hit(run, { param: { url } }) {
        run.battleActionSystem.playHitEffect(run.battleActionData, url);
    },

    shake(run, { param: { strength = 10 } }) {
        run.battleActionSystem.battleECS.shake(strength);
    },

    sound(run, { param: { sound, delay = 0 } }) {
        if (sound) run.battleActionSystem.playSound(sound, delay);
    },

    wait() {},
};

function showOn(run: PlayBattleActionBase, unit: BattleUnitECSEntity, step: AniStep): void {
    for (const point of pointsOf(unit, step)) {
        for (const effect of effectsFor(run, unit, step)) run.battleActionSystem.place(effect, point);
    }
}

const isOwn = (a: BattleUnitECSEntity, b: BattleUnitECSEntity): boolean => a.side === b.side;

function unitsOf(run: PlayBattleActionBase, step: AniStep): BattleUnitECSEntity[] {
    const actor = run.actor(step);
    if (step.target === 'atk') return actor ? [actor] : [];
    return [...run.targets(step)].map(([, unit]) => unit);
}

/** Of those whom the action meets, with "own" the actor's friends, else his enemies; a step may be for some effects only. */
function* metUnits(
    run: PlayBattleActionBase,
    step: AniStep,
    actor: BattleUnitECSEntity,
): Generator<BattleUnitECSEntity> {
    for (const [attack, unit] of run.targets(step)) {
        if (isOwn(actor, unit) === (step.target === 'own') && isMeant(run, step, attack)) yield unit;
    }
}

function isMeant(run: PlayBattleActionBase, { param }: AniStep, attack: BattleAttackData): boolean {
    const { skillEffectResIdAdd: number } = param;
    return number === undefined || attack.skillEffectResId === 100 * run.battleActionData.skillResId + number;
}

const on = ({ pos }: BattleUnitECSEntity, { x, y }: Point): Point => ({ x: pos.x + x, y: pos.y + y });

/** Everybody who stands there, or the places that the step names. */
function pointsOf(unit: BattleUnitECSEntity, { param: { tlPlaceIdx } }: AniStep): Point[] {
    const { figures } = unit;
    if (!tlPlaceIdx) return figures.points.map((point) => on(unit, point));
    // Behind the front group, the last of three would lie on the next one.
    const isTight = figures.kind === 'front' && tlPlaceIdx.length >= 3;
    const slots = isTight ? tlPlaceIdx.filter((slot) => slot !== 8) : tlPlaceIdx;
    return slots.map((slot) => on(unit, figures.getPlacePoint(slot)));
}

/** The step's effects for such a unit, here and on its side. */
function effectsFor(
    run: PlayBattleActionBase,
    { figures: { kind }, side }: BattleUnitECSEntity,
    step: AniStep,
): AniEffect[] {
    const isNear = run.battleActionSystem.battleECS.isNearBattle();
    const own = kind === 'front' ? step.tlFrontParam : kind === 'back' ? step.tlBackParam : step.tlParam;
    const ownNear = kind === 'front' ? step.tlNearFrontParam : kind === 'back' ? step.tlNearBackParam : undefined;
    const list = (isNear ? (ownNear ?? own ?? step.tlNearParam) : own) ?? step.tlParam ?? [];
    const place = side === BattleFightType.atk ? 'left' : 'right';
    return list.filter(({ placeType }) => !placeType || placeType === place);
}
