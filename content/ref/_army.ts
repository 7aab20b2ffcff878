import { int, list, record, ref, text } from '#tools/ref/table';
import { SkillType } from '#app/ref/skillRules';
import { range, roundTo, through } from './_curves';
import { type HeroName, heroes } from './_heroes';
import { type LeaderName, leaders } from './_leaders';
import { skillNamed, skills } from './_skills';
import { soldiers, steps } from './_soldiers';

/** Some armies of one kind. */
export const garrison = list(record({ id: ref('army'), number: int }));

/** A hero with soldiers that nobody plays. */
export const armyColumns = {
    id: int,
    name: text,
    heroResId: ref('hero'),
    heroLevel: int,
    /** Of a player's hero who wins every other fight against it. */
    power: int,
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

/** What soldiers have grown by, in steps of `_soldiers.ts`, when their hero has reached a level and his player has forgotten nothing. */
const growth = (level: number): number => 20 + 1.25 * level;

/** The highest level of any army. */
export const HIGHEST = 200;

/** The fighting power of a player's hero who wins every other fight against such an army, and the level that goes with a power. */
export const powerOf = (level: number): number => roundTo(100, power(level));
const power = through(
    [1, 12_000],
    [10, 17_000],
    [20, 22_600],
    [50, 38_000],
    [100, 64_000],
    [150, 85_000],
    [200, 104_000],
);
export const levelOf = (power: number): number => range(1, HIGHEST).findLast((level) => powerOf(level) <= power) ?? 1;

const known = skills.filter(({ type }) => type === SkillType.soldier);

/**
 * An army as strong as a hero of that level whom somebody plays. Modes only choose how strong, who leads, and ids;
 * with a smaller `share` it has so many fewer soldiers.
 */
export function armyOf(id: number, name: string, hero: HeroName | LeaderName, level: number, share = 1) {
    const leader = leaders.find((one) => one.name === hero);
    const { soldiers: kinds, skills: own, ...played } = heroes[leader?.like ?? (hero as HeroName)];
    const { resId } = leader ?? played;
    const places = kinds.map((kind) => soldiers.findIndex((soldier) => soldier.name === kind));
    const rows = places.map((place) => steps(soldiers[place]!, growth(level)));
    const mean = (key: 'attack' | 'defence'): number => Math.round((rows[0]![key] + rows[1]![key]) / 2);
    const skillLevel = Math.min(Math.ceil(level / 10), 10);
    const [first, front, rear, assist] = own.map((skill) => skillNamed(skill!).id + skillLevel);
    const drills = places.map((place) => known[place]!.id + skillLevel);
    return {
        id,
        name,
        heroResId: resId,
        heroLevel: level,
        power: roundTo(100, share * power(level)),
        heroGrade: Math.min(level, 115),
        soldierLevel: Math.min(Math.ceil(level / 20), 10),
        soldierGrade: Math.min(level, 100),
        firstSoldierNum: Math.max(Math.round(rows[0]!.armyNumber * share), 1),
        secondSoldierNum: Math.max(Math.round(rows[1]!.armyNumber * share), 1),
        attackValue: mean('attack'),
        defenceValue: mean('defence'),
        attackAdd: 0,
        defenceAdd: 0,
        skillNumber: 1,
        skills: [first!],
        firstSkills: [front!, drills[0]!],
        secondSkills: [rear!, drills[1]!],
        assistSkills: assist ? [assist] : [],
    };
}
