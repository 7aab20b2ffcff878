import { Needs, Person, SkillType } from '#app/ref/skillRules';
import {
    flag,
    goodsList,
    int,
    list,
    optional,
    orNone,
    picture,
    record,
    ref,
    rowOf,
    table,
    text,
    type Goods,
} from '#tools/ref/table';
import { range, roundTo, through } from './_curves';
import { power } from './_goods';
import { heroes } from './_heroes';
import { BLACK_GOLD, ORANGE, qualities } from './_quality';
import { skillTime } from './_skillAnis';
import { skillInWords, skills, type Family } from './_skills';
import idConfig from './idConfig';

const conditions = list(record({ type: int, value: int }));

const { fragmentFormula } = rowOf(idConfig, 'skillFragment');
const fragmentsFor = through([1, 10], [3, 10], [10, 100]);
const powerFor = through([1, 1000], [4, 10_000], [10, 250_000]);

/** Drills, and what other heroes know; legends keep theirs to themselves. */
const isLearned = ({ type, quality }: Family): boolean =>
    type === SkillType.front ||
    type === SkillType.rear ||
    type === SkillType.assist ||
    (type === SkillType.hero && quality < BLACK_GOLD);

/** Fragments and power. Heroes know their own skills from the start, and raise them to level 3 for power alone. */
function consume(family: Family, level: number): Goods[] {
    const { id, type } = family;
    const isFree = !level || type === SkillType.soldier || (level === 1 && !isLearned(family));
    if (isFree) return [];
    const price = power(roundTo(1000, powerFor(level)));
    const isForPower = type === SkillType.bond || (type === SkillType.hero && level > 1 && level <= 3);
    return isForPower ? [price] : [{ resId: id + fragmentFormula, number: roundTo(5, fragmentsFor(level)) }, price];
}

const JOBS = { 参谋: Person.staff, 军事: Person.soldier, 全能: Person.allRound };

/** Who can learn what isn't his own, the more of an attribute the better the skill. */
function learnConditions({ name, type, quality }: Family) {
    const least = 40 + 10 * quality;
    switch (type) {
        // Like whoever knows it: of the same sex, or for better skills of the same profession.
        case SkillType.hero: {
            const master = Object.values(heroes).find(({ skills: [own] }) => own === name)!;
            const kind = master.isWoman ? Person.woman : Person.man;
            return [{ type: Needs.person, value: quality < ORANGE ? kind : JOBS[master.job] }];
        }
        case SkillType.front:
            return [
                { type: Needs.person, value: Person.soldierOrAllRound },
                { type: Needs.strength, value: least },
            ];
        case SkillType.rear:
            return [{ type: Needs.troops, value: least }];
        case SkillType.assist:
            return [
                { type: Needs.person, value: Person.staffOrAllRound },
                { type: Needs.intelligence, value: least },
            ];
        default:
            return [];
    }
}

/** Who comes first in a round. */
const PRIORITY: Record<SkillType, number> = {
    [SkillType.bond]: 50,
    [SkillType.assist]: 40,
    [SkillType.hero]: 30,
    [SkillType.front]: 20,
    [SkillType.rear]: 20,
    [SkillType.soldier]: 10,
};

/** What a skill is worth in a fight, for each step of quality. */
const WORTH: Record<SkillType, number> = {
    [SkillType.hero]: 13000,
    [SkillType.front]: 4300,
    [SkillType.rear]: 4300,
    [SkillType.assist]: 4300,
    [SkillType.bond]: 4300,
    [SkillType.soldier]: 4300,
};

/** The second half of the levels brings one more effect. */
function worthOf({ type, quality, top }: Family, level: number): number {
    const more = level >= Math.floor(top / 2) ? 0.3 : 0;
    return level && Math.round(WORTH[type] * (quality + 3) * (1 + level / top + more));
}

/** The skills of heroes, a row for each level. */
export default table({
    key: ['resId'],
    columns: {
        /** The id of level 0, plus the level. */
        resId: int,
        /** The id of level 0. */
        commonId: int,
        name: text,
        desc: text,
        /** An effect that begins at this level; "0" for none. */
        seniorDesc: text,
        gradeDesc: text,
        /** A `SkillType`. */
        type: int,
        quality: ref('resskillquality'),
        /** How much more all that a hero leads is worth in a fight with it, in millionths. */
        fightPower: int,

        canLearn: flag,
        /** What a hero `Needs` to learn it. */
        learnConditions: conditions,
        /** The price of this level. */
        consume: goodsList,

        /** What sets it off in battle, what has to hold, who comes first (the highest) and who acts: `When`, `If` and `By`. */
        event: optional(int),
        conditions,
        priority: int,
        releaseType: int,
        /** The skill that takes its place once it is at its best. */
        superSkillId: orNone(ref('skill')),

        icon: picture,
        smallIcon: picture,
        /** Its name as a picture, and the milliseconds for which battles show it. */
        nameImage: optional(picture),
        time: int,
    },
    standsFor: ['name'],
    rows: skills.flatMap((family) => {
        const { id, name, icon, quality, type, when, only = [], effects, by, top } = family;
        const picture = `ui://图标_技能_${qualities[quality]!.name}/${icon}_${quality}`;
        const isShown =
            type === SkillType.hero || type === SkillType.bond || effects.some(({ gives }) => gives === 'immune');
        return range(0, top).map((level) => ({
            resId: id + level,
            commonId: id,
            name,
            ...skillInWords(family, level),
            type,
            quality,
            fightPower: worthOf(family, level),
            canLearn: isLearned(family) ? 1 : 0,
            learnConditions: learnConditions(family),
            consume: consume(family, level),
            event: when,
            conditions: only,
            priority: PRIORITY[type],
            releaseType: by,
            superSkillId: 0,
            icon: picture,
            smallIcon: picture,
            ...(isShown && level && { nameImage: `ui://图标_技能名_${qualities[quality]!.name}/${name}` }),
            time: skillTime(family, level),
        }));
    }),
});
