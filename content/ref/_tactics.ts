import type { Attribute, Only } from './_bonus';
import type { Hero } from './_heroes';

interface Tactic {
    name: string;
    /** Names the icon that its picture is made of. */
    icon: string;
    jobs: Hero['job'][];
    /** What each level adds, what the last level of each grade adds besides, and what the grade itself adds. */
    level: [Attribute, Only?];
    high: [Attribute, Only?];
    grade: [Attribute, Only?];
}

/** Thousandths that a bonus is worth, for each grade. */
export const WORTH = 25;

/** Each gets the better of the next one, and the last of the first. */
export const tactics: Tactic[] = [
    {
        name: '闪电战术',
        icon: 'lightning-trio',
        jobs: ['军事'],
        level: ['attackRate', '前军'],
        high: ['first'],
        grade: ['crit', '前军'],
    },
    {
        name: '火力战术',
        icon: 'missile-swarm',
        jobs: ['参谋', '军事'],
        level: ['attackRate', '后军'],
        high: ['crit', '后军'],
        grade: ['critHarm'],
    },
    {
        name: '阵地战术',
        icon: 'defensive-wall',
        jobs: ['参谋', '军事'],
        level: ['defenceRate', '前军'],
        high: ['block', '前军'],
        grade: ['resistance'],
    },
    {
        name: '夜袭战术',
        icon: 'night-sky',
        jobs: ['全能'],
        level: ['harm'],
        high: ['crit'],
        grade: ['harm'],
    },
    {
        name: '诱敌战术',
        icon: 'fishing-lure',
        jobs: ['参谋', '全能'],
        level: ['resistance'],
        high: ['dodge'],
        grade: ['defenceRate'],
    },
    {
        name: '游击战术',
        icon: 'running-ninja',
        jobs: ['全能'],
        level: ['armyRate'],
        high: ['dodge', '后军'],
        grade: ['speed'],
    },
];

export const tacticsOf = (job: Hero['job']): number[] =>
    tactics.flatMap(({ jobs }, i) => (jobs.includes(job) ? i + 1 : []));
