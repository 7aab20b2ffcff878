import { int, list, record, ref, text } from '#tools/ref/table';

/** Some armies of one kind. */
export const garrison = list(record({ id: ref('army'), number: int }));

/** A hero with soldiers that nobody plays. */
export const armyColumns = {
    id: int,
    name: text,
    heroResId: ref('hero'),
    heroLevel: int,
    heroGrade: int,
    soldierLevel: int,
    soldierGrade: int,
    firstSoldierNum: int,
    secondSoldierNum: int,
    attackValue: int,
    defenceValue: int,
    attackAdd: int,
    defenceAdd: int,
    skillNumber: int,
    skills: list(ref('skill')),
    firstSkills: list(ref('skill')),
    secondSkills: list(ref('skill')),
    assistSkills: list(ref('skill')),
};
