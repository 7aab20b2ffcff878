import { At, By, If, SkillType, When } from '#app/ref/skillRules';
import { bonds } from './_bonds';
import type { Attribute } from './_bonus';
import { assistDrills, frontDrills, rearDrills, soldierDrills } from './_drills';
import { conditionInWords, effectInWords, harm, type Effect } from './_effects';
import { heroSkills, type Skill } from './_heroSkills';

export interface Family extends Skill {
    /** The id of level 0. */
    id: number;
    type: SkillType;
    by: By;
    top: number;
}

const families = (firstId: number, type: SkillType, by: By, skills: readonly Skill[], top = 10): Family[] =>
    skills.map((skill, i) => ({ ...skill, id: firstId + 100 * i, type, by, top }));

export const skills: readonly Family[] = [
    ...families(800100, SkillType.hero, By.hero, heroSkills),
    ...families(810100, SkillType.front, By.front, frontDrills),
    ...families(820100, SkillType.soldier, By.kind, soldierDrills, 25),
    ...families(830100, SkillType.rear, By.rear, rearDrills),
    ...families(840100, SkillType.assist, By.hero, assistDrills),
    ...families(850100, SkillType.bond, By.hero, bonds),
];

export function skillNamed(name: string): Family {
    const found = skills.find((skill) => skill.name === name);
    if (!found) throw new Error(`no skill "${name}"`);
    return found;
}

/** How much stronger a skill is at its highest level than at its first. */
const GROWTH = 0.8;

const startsAt = (top: number, from: Effect['from']): number =>
    from === 'top' ? top : from === 'half' ? Math.floor(top / 2) : 0;

/** What a skill does at a level. */
export const effectsAt = (family: Family, level: number): Effect[] =>
    level
        ? family.effects
              .filter(({ from }) => startsAt(family.top, from) <= level)
              .map((effect) => grown(effect, level, family.top))
        : withoutSkill(family);

/** Level 0 stands for what isn't the skill itself: the plain blow of a kind of soldiers, and the fire or poison that goes on. */
const withoutSkill = ({ type, effects }: Family): Effect[] => [
    ...(type === SkillType.soldier ? [harm(At.rival, 100)] : []),
    ...effects.filter(({ gives }, i) => isLasting(gives) && effects.findIndex((one) => one.gives === gives) === i),
];

const isLasting = (state?: Attribute): boolean => state === 'burning' || state === 'poisoned';

function grown(effect: Effect, level: number, top: number): Effect {
    const by = 1 + (GROWTH * Math.max(level - 1, 0)) / (top - 1);
    const raise = (share?: number) => share && Number((share * by).toPrecision(2));
    return { ...effect, harm: raise(effect.harm), heal: raise(effect.heal), value: raise(effect.value) };
}

const WHEN: Record<When, string> = {
    [When.battle]: '开战时',
    [When.round]: '每回合',
    [When.strike]: '出手时',
    [When.struck]: '受击时',
};

/** What a skill does at a level: always, and from half of its levels and from the highest on. */
export function skillInWords(family: Family, level: number) {
    const { when, only = [], effects, top } = family;
    const isSlow = only.some(({ type }) => type === If.everyRounds);
    const start = `${isSlow ? '' : `${WHEN[when]}，`}${only.map(conditionInWords).join('')}`;
    const textOf = (from: Effect['from']) =>
        effects
            .filter((effect) => effect.from === from)
            .map((effect) => effectInWords(grown(effect, level, top)))
            .join('；');
    const later = (from: 'half' | 'top') => {
        const text = textOf(from);
        const at = startsAt(top, from);
        return text && level >= at ? `${at}级：${text}` : '0';
    };
    return { desc: `${start}${textOf(undefined)}。`, seniorDesc: later('half'), gradeDesc: later('top') };
}
