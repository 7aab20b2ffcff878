/*
 * Turns rows of two army tables into hero records like those that roles own. `npcHeroes` picks the
 * table and looks up each id. `npcHero` then lays the row's levels, grades and skills over a fresh
 * hero, has it measured, and puts the row's own soldier values on top.
 */
import { measured, newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { SkillType } from '#app/ref/skillRules';
import type { CmdHero } from '#protobuf/messages';

/**
 * Only columns that both tables have, so that a row of either can go through `npcHero`.
 */
type Army = Pick<RefRows['army'], keyof RefRows['army'] & keyof RefRows['duplicateArmy']>;

/** The type of armies that the campaign has in a table of its own. */
const CAMPAIGN = 3;

/** The heroes of such armies, as the hero's screen shows them. */
export function npcHeroes(armyIds: readonly number[], type: number, ref: RefBase): CmdHero[] {
    const { RefMgrarmy, RefMgrduplicateArmy } = ref;
    return armyIds.flatMap((id) => {
        const army = type === CAMPAIGN ? RefMgrduplicateArmy.getRef('id', id) : RefMgrarmy.getRef('id', id);
        // An id without a row is left out, so the result can be shorter than `armyIds`.
        return army ? npcHero(army, ref) : [];
    });
}

/** Grown as far as his row says, with the soldiers and skills of the army. */
function npcHero(army: Army, ref: RefBase): CmdHero {
    const hero = newHero(army.heroResId, NO_MEANS, ref);
    const grown = measured(
        {
            ...hero,
            level: army.heroLevel,
            grade: army.heroGrade,
            cmdHeroSoldierInfo: hero.cmdHeroSoldierInfo.map((row) => ({ ...row, grade: army.soldierGrade })),
            tlCmdHeroSkillType: hero.tlCmdHeroSkillType.map(({ type }) => ({
                type,
                tlCmdHeroSkillInfo: skillsOf(army, type).map((id, index) => {
                    const { commonId } = ref.RefMgrskill.getRef('resId', id)!;
                    // A skill's id is its `commonId` plus its level: 5003 with `commonId` 5000 is
                    // level 3.
                    return { commonId, level: id - commonId, index };
                }),
            })),
        },
        NO_MEANS,
        ref,
    );
    // The additions count in thousandths: 200 with an addition of 150 becomes 230.
    const soldiers = {
        attack: Math.round(army.attackValue * (1 + army.attackAdd / 1000)),
        defence: Math.round(army.defenceValue * (1 + army.defenceAdd / 1000)),
    };
    const numbers = [army.firstSoldierNum, army.secondSoldierNum];
    // This has to follow `measured`, so that the army's attack and defence replace what the
    // measuring gave. Both rows get the same two values; only the number of soldiers goes by
    // position.
    return {
        ...grown,
        cmdHeroSoldierInfo: grown.cmdHeroSoldierInfo.map((row, i) => ({
            ...row,
            ...soldiers,
            armyNumber: numbers[i]!,
        })),
    };
}

function skillsOf(army: Army, type: number): readonly number[] {
    switch (type) {
        case SkillType.hero:
            return army.skills;
        case SkillType.front:
            return army.firstSkills;
        case SkillType.rear:
            return army.secondSkills;
        case SkillType.assist:
            return army.assistSkills;
        // A type not named here keeps its entry in the hero, with an empty list of skills.
        default:
            return [];
    }
}
