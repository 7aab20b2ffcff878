import { SkillType } from '#app/ref/skillRules';
import { heroes, type HeroName } from './_heroes';
import { skillNamed, skills } from './_skills';
import { soldiers } from './_soldiers';

/* Armies that nobody plays. Modes choose how strong, who leads and which ids; all numbers follow from here. */

/** How far soldiers have grown, in steps of `_soldiers.ts`, when their hero has reached a level. */
const growth = (strength: number): number => 24 + strength;

const mean = (key: 'attack' | 'defence' | 'armyNumber'): number =>
    soldiers.reduce((sum, one) => sum + one[key], 0) / soldiers.length;

/**
 * An army as strong as the army of a player's hero at the level `strength`, with all that players usually have by then.
 * `share` of its soldiers are there: half as many lose against one such hero, twice as many take two.
 */
export function armyOf(id: number, name: string, leader: HeroName, strength: number, share = 1) {
    const { resId, skills: own } = heroes[leader];
    const steps = growth(strength);
    const level = Math.min(Math.ceil(strength / 10), 10);
    const at = (skill: string | undefined) => (skill ? [skillNamed(skill).id + level] : []);
    const drill = skills.filter(({ type }) => type === SkillType.soldier).map((family) => family.id + level);
    const [hero, front, rear, assist] = own;
    const soldierNumber = Math.max(Math.round(mean('armyNumber') * steps * share), 1);
    return {
        id,
        name,
        heroResId: resId,
        heroLevel: strength,
        heroGrade: Math.min(strength, 115),
        soldierLevel: Math.min(1 + Math.floor(strength / 20), 10),
        soldierGrade: Math.min(strength, 100),
        firstSoldierNum: soldierNumber,
        secondSoldierNum: soldierNumber,
        attackValue: Math.round(mean('attack') * steps),
        defenceValue: Math.round(mean('defence') * steps),
        attackAdd: 0,
        defenceAdd: 0,
        skillNumber: 1,
        skills: at(hero),
        firstSkills: [...at(front), drill[0]!],
        secondSkills: [...at(rear), drill[2]!],
        assistSkills: at(assist),
    };
}
