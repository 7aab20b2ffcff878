import { armyOf, HIGHEST } from './_army';
import { range } from './_curves';
import type { HeroName } from './_heroes';

/** Who holds the cities that nobody plays for: by level, in steps of five, one of each. */
const KEEPERS: [name: string, hero: HeroName][] = [
    ['守夜队', '石守桥'],
    ['巡路队', '阿准'],
    ['守桥队', '岳满山'],
];
const STEP = 5;

/** Ids begin here, ten for each step of levels. */
const FIRST = 1000;

export const garrisons = range(1, HIGHEST / STEP).flatMap((step) =>
    KEEPERS.map(([name, hero], i) => armyOf(FIRST + 10 * step + i, name, hero, STEP * step)),
);

/** So many armies of a level, of all kinds in turn. */
export const garrisonOf = (level: number, count: number): { id: number; number: number }[] =>
    KEEPERS.map((_keeper, i) => ({
        id: FIRST + (10 * level) / STEP + i,
        number: Math.floor((count + KEEPERS.length - 1 - i) / KEEPERS.length),
    })).filter(({ number }) => number);
