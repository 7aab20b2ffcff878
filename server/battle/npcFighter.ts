/*
 * Builds a fighter from a row of an army table, so that a fight can treat it like any other. The
 * hero's row gives attributes and kinds of soldiers, the army's row gives numbers, levels and
 * skills.
 */
import { NOBODY } from '#app/game/model/world/cityRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { Fighter, FighterRow } from './Fighter';

/** A row of `army`, `duplicateArmy` or `banditArmy`. */
type Army = Pick<RefRows['army'], keyof RefRows['army'] & keyof RefRows['duplicateArmy']>;

/** An army that nobody plays, as it enters a fight. Two of them in one battle need different role ids, all below zero. */
export function npcFighter(ref: RefBase, army: Army, roleId: number, force = NOBODY): Fighter {
    const hero = ref.RefMgrhero.getRef('resId', army.heroResId)!;
    // Additions are in thousandths: a value of 200 with an addition of 150 gives 230. The row
    // starts at full strength, so life and initLife are the same.
    const row = (resId: number, life: number, skills: readonly number[]): FighterRow => ({
        resId,
        level: army.soldierLevel,
        attack: Math.round(army.attackValue * (1 + army.attackAdd / 1000)),
        defence: Math.round(army.defenceValue * (1 + army.defenceAdd / 1000)),
        speed: ref.RefMgrsoldierLevel.getRef(['resId', 'level'], resId, army.soldierLevel)!.speed,
        life,
        initLife: life,
        skills,
        assistSkills: [],
        assistantResId: 0,
    });
    // The first row is the front and the second the rear. The army's assisting skills join the
    // hero's own here, since the rows keep none. Reports mark a hero as npc by an armyId above
    // zero.
    return {
        roleId,
        roleName: '',
        heroResId: army.heroResId,
        heroLevel: army.heroLevel,
        force,
        evolute: false,
        attributes: [hero.strength, hero.intelligence, hero.charm, hero.troops],
        titleId: 0,
        armyId: army.id,
        rows: [
            row(hero.firstSoldierType, army.firstSoldierNum, army.firstSkills),
            row(hero.secondSoldierType, army.secondSoldierNum, army.secondSkills),
        ],
        skills: [...army.skills, ...army.assistSkills],
        bonuses: [],
    };
}
