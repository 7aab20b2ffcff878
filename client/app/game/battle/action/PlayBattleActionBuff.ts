/*
 * Hangs repeating effects on army units for as long as a state lasts. addBuffs finds the unit of
 * each group that an action meets and puts up effects for its added states; deleteBuff takes them
 * down when reports mark the states as ended. Both meet in one map, keyed by state id, which
 * remembers the unit and its effects.
 */
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import type { BattleActionSystemBase } from '../BattleActionSystemBase';
import type { BattleActionData, BattleBuffData } from '../data/battleActions';
import type { BattleArmyECSCom } from '../units/BattleArmyECSCom';
import type { BattleUnitECSEntity } from '../units/BattleUnitECSEntity';
import { FEET } from '../units/Figure';
import { GLOWS, startEffect } from './BattleEffects';
import { getBuffRefSkillEffectAni } from './skillAnis';

interface Shown {
    unit: BattleUnitECSEntity;
    effects: Com[];
}

interface Place {
    on: Com;
    at: Point;
}

/** Places over a group, or else on soldiers: it goes with whoever falls. */
function placesOf({ com, figures }: BattleUnitECSEntity, slots: readonly number[] | undefined): Place[] {
    if (slots) return slots.map((slot) => ({ on: com, at: figures.getPlacePoint(slot) }));
    // The cast relies on addBuffs, which looks up soldier groups and no heroes.
    return (figures as BattleArmyECSCom).lastStanding.map(({ ani }) => ({ on: ani.container, at: { x: 0, y: FEET } }));
}

/** Shows the states that soldiers are in, such as fire, from the action that causes them until they end. */
export class PlayBattleActionBuff {
    static readonly __cname: string = 'PlayBattleActionBuff';

    /** By the ids that reports give to states. */
    private readonly shown = new Map<number, Shown>();

    constructor(private readonly battleActionSystem: BattleActionSystemBase) {}

    addBuffs({ tlBattleAttack }: BattleActionData): void {
        const { battleECS } = this.battleActionSystem;
        for (const { targetType, roleId, heroResId, tlBattleBuff } of tlBattleAttack) {
            const group = battleECS.getBattleSoldierData(targetType, roleId, heroResId);
            const unit = battleECS.unitOf(group);
            if (unit) for (const buff of tlBattleBuff) if (buff.isAdd) this.add(buff, unit);
        }
    }

    private add(buff: BattleBuffData, unit: BattleUnitECSEntity): void {
        // An id that comes again replaces its effects. Without this, the new entry would overwrite
        // the old one and nothing could find the earlier effects to remove them.
        this.remove(buff.id);
        // One effect for each place and each parameter: two slots and three parameters make six.
        // Effects that can't be had drop out as empty lists.
        const coms = getBuffRefSkillEffectAni(buff).flatMap(({ tlParam = [], param: { tlPlaceIdx } }) =>
            placesOf(unit, tlPlaceIdx).flatMap(({ on, at }) =>
                tlParam.flatMap(({ url, x = 0, y = 0, light }) => {
                    const com = unit.addEffect(url, on, { x: at.x + x, y: at.y + y });
                    if (light && com) com.blendMode = GLOWS;
                    return com ?? [];
                }),
            ),
        );
        // With -1 and no end callback they repeat until remove takes them down.
        for (const com of coms) startEffect(com, -1);
        this.shown.set(buff.id, { unit, effects: coms });
    }

    deleteBuff(buffs: readonly BattleBuffData[]): void {
        for (const { id, isDelete } of buffs) if (isDelete) this.remove(id);
    }

    private remove(id: number): void {
        // For an unknown id the list is empty, so the loop never touches the missing unit.
        const { unit, effects = [] } = this.shown.get(id) ?? {};
        this.shown.delete(id);
        for (const effect of effects) unit!.removeEffect(effect);
    }

    /** Units that have gone have taken their effects along. */
    clear(): void {
        this.shown.clear();
    }
}
