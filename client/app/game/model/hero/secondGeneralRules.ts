import { enumAttribute } from '#app/generated/refGen/RefEnum';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import { ONLY } from '#app/ref/skillRules';
import type { CmdHero } from '#protobuf/messages';

/** What a second general brings to the row of soldiers that he leads. */
export interface Adjutant {
    readonly heroId: number;
    readonly activeLevel: number;
    readonly passiveLevel: number;
    readonly score: number;
    /** Rows of `skill`: what his profession does, and what his soldiers are known for. */
    readonly skills: readonly number[];
    readonly bonus: { readonly attribute: number; readonly value: number; readonly type: number };
}

/** The most that each of the two skills can reach. */
const ACTIVE = 10;
const PASSIVE = 25;
const LAST_GRADE = 115;
const LAST_SOLDIER_GRADE = 100;
/** Points for a level and for a grade of the hero. */
const [PER_LEVEL, PER_GRADE] = [25, 43];

/** A second general in front (0) or behind (1): his stars, his soldiers' grade and his level say how much he is worth. */
export function adjutantOf(hero: CmdHero, place: number, ref: RefBase): Adjutant {
    const { type } = ref.RefMgrhero.getRef('resId', hero.resId)!;
    const job = ref.RefMgrheroJob.getRef('jobId', type)!;
    const { resId: soldierId, grade } = hero.cmdHeroSoldierInfo[place]!;
    const activeLevel = 1 + Math.floor(((ACTIVE - 1) * hero.grade) / LAST_GRADE);
    const passiveLevel = 1 + Math.floor(((PASSIVE - 1) * grade) / LAST_SOLDIER_GRADE);
    const score = PER_LEVEL * hero.level + PER_GRADE * hero.grade;
    const active = (place ? job.secondSkill : job.firstSkill)[0];
    const passive = ref.RefMgrsoldier.getRef('resId', soldierId)?.skill[0];
    const { harmAdd = 0 } = ref.RefMgrheroScore.getRefAll().findLast(({ point }) => point <= score) ?? {};
    return {
        heroId: hero.resId,
        activeLevel,
        passiveLevel,
        score,
        skills: [...(active ? [active + activeLevel] : []), ...(passive ? [passive + passiveLevel] : [])],
        bonus: { attribute: enumAttribute.harm, value: harmAdd, type: ONLY.indexOf(place ? '后军' : '前军') },
    };
}

/** What keeps a hero from having second generals once their season has come; nothing when he may. */
export function whyNoGenerals(
    grade: number,
    militaryRank: number,
    { heroScecond }: Pick<MilitaryInfos, 'heroScecond'>,
    { RefMgrgameConfig }: Pick<RefBase, 'RefMgrgameConfig'>,
): 'generalsClosed' | 'generalsNeedStars' | 'generalsNeedRank' | undefined {
    if (!heroScecond) return 'generalsClosed';
    if (grade < RefMgrgameConfig.getRef('key', 'heroGradeLimit').value) return 'generalsNeedStars';
    return militaryRank < RefMgrgameConfig.getRef('key', 'heroMilitaryLimit').value ? 'generalsNeedRank' : undefined;
}

/** Who could lead the front and the rear of a hero's soldiers; each place is followed by its number, or by -1 without anybody. */
export type Generals = [front: CmdHero | null, 1 | -1, rear: CmdHero | null, 2 | -1];

export const NO_GENERALS: Generals = [null, -1, null, -1];

/**
 * Second generals lead soldiers that they know themselves, serve one hero, have none of their own and are in no team. Of
 * several the last one stands for all.
 */
export function generalsFor(
    hero: CmdHero,
    heroes: readonly CmdHero[],
    isInTeam: (heroId: number) => boolean,
    { RefMgrhero }: Pick<RefBase, 'RefMgrhero'>,
): Generals {
    if (hero.mainHeroId || !hero.cmdHeroSoldierInfo.length) return NO_GENERALS;
    const [isFrontFree, isRearFree] = hero.cmdHeroSoldierInfo.map(({ heroId }) => !heroId);
    const own = RefMgrhero.getRef('resId', hero.resId)!;
    const free = heroes.filter(
        (one) =>
            one.resId !== hero.resId &&
            !one.mainHeroId &&
            !isInTeam(one.resId) &&
            one.cmdHeroSoldierInfo.length > 0 &&
            one.cmdHeroSoldierInfo.every(({ heroId }) => !heroId),
    );
    const last = (column: 'firstSoldierType' | 'secondSoldierType'): CmdHero | undefined =>
        free.findLast(({ resId }) => RefMgrhero.getRef('resId', resId)?.[column] === own[column]);
    const front = isFrontFree && last('firstSoldierType');
    const rear = isRearFree && last('secondSoldierType');
    return [front || null, front ? 1 : -1, rear || null, rear ? 2 : -1];
}

export interface Post {
    readonly heroId: number;
    /** 0 in front, 1 behind. */
    readonly place: number;
    /** Who has it now; 0: nobody. */
    readonly current: number;
}

/** Who could take a post: whoever has it and those who are free, then those who serve others, then those in teams. */
export function candidatesFor(
    { heroId, place, current }: Post,
    heroes: readonly CmdHero[],
    isInTeam: (heroId: number) => boolean,
    { RefMgrhero }: Pick<RefBase, 'RefMgrhero'>,
): CmdHero[] {
    const column = place ? 'secondSoldierType' : 'firstSoldierType';
    const soldiers = RefMgrhero.getRef('resId', heroId)![column];
    const groups: [now: CmdHero[], free: CmdHero[], serving: CmdHero[], inTeam: CmdHero[]] = [[], [], [], []];
    for (const one of heroes) {
        const { resId, mainHeroId = 0, cmdHeroSoldierInfo: rows } = one;
        if (resId === heroId || RefMgrhero.getRef('resId', resId)?.[column] !== soldiers) continue;
        if (isInTeam(resId)) groups[3].push(one);
        else if (resId === current) groups[0].push(one);
        else if (mainHeroId === heroId) continue;
        else if (mainHeroId) groups[2].push(one);
        else if (rows.length && rows.every((row) => !row.heroId)) groups[1].push(one);
    }
    return groups.flat();
}
