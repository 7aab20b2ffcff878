import { int, list, record, ref, text } from '#tools/ref/table';
import { type HeroName, heroes } from './_heroes';
import { soldiers, steps } from './_soldiers';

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

/** What a player's soldiers have grown by when their hero has reached a level, if he forgets nothing. */
const growth = (level: number): number => 5 + 0.6 * level;

/** An army as strong as a hero of that level whom somebody plays. */
export function armyOf(id: number, name: string, hero: HeroName, level: number) {
    const rows = heroes[hero].soldiers.map((kind) =>
        steps(
            soldiers.find((soldier) => soldier.name === kind)!,
            growth(level),
        ),
    );
    const mean = (of: (row: (typeof rows)[number]) => number): number =>
        Math.round(rows.reduce((sum, row) => sum + of(row), 0) / rows.length);
    return {
        id,
        name,
        heroResId: heroes[hero].resId,
        heroLevel: level,
        heroGrade: Math.floor(level / 2),
        soldierLevel: Math.min(3, Math.ceil(level / 25)),
        soldierGrade: Math.floor(level / 4),
        firstSoldierNum: rows[0]!.armyNumber,
        secondSoldierNum: rows[1]!.armyNumber,
        attackValue: mean(({ attack }) => attack),
        defenceValue: mean(({ defence }) => defence),
        attackAdd: 0,
        defenceAdd: 0,
        skillNumber: 0,
        skills: [],
        firstSkills: [],
        secondSkills: [],
        assistSkills: [],
    };
}
