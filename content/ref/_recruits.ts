import type { Goods } from '#tools/ref/table';
import { diamond, power } from './_goods';
import { BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

interface Recruit {
    ticket: string;
    /** When tickets are short. */
    price: Goods;
    results: number;
    /** Medals that come with each draw. */
    medals: number;
    /** Within so many draws somebody of the best colour of `heroes` is sure to come himself. */
    round: number;
    /** 0 for no limit. */
    limitPerDay: number;
    /** In thousandths, by colour: fragments of heroes, and whole heroes. */
    chances: Record<number, number>;
    heroes: Record<number, number>;
}

/** The three ways to recruit heroes: most results are fragments, some the hero himself. */
export const recruits: Recruit[] = [
    {
        ticket: '招募令',
        price: power(20_000),
        results: 5,
        medals: 1,
        round: 150,
        limitPerDay: 20,
        chances: { [GREEN]: 680, [BLUE]: 240, [PURPLE]: 44, [ORANGE]: 5 },
        heroes: { [GREEN]: 20, [BLUE]: 10, [PURPLE]: 1 },
    },
    {
        ticket: '高级招募令',
        price: diamond(400),
        results: 10,
        medals: 10,
        round: 20,
        limitPerDay: 0,
        chances: { [GREEN]: 185, [BLUE]: 430, [PURPLE]: 285, [ORANGE]: 45 },
        heroes: { [GREEN]: 15, [BLUE]: 20, [PURPLE]: 15, [ORANGE]: 5 },
    },
    {
        ticket: '特别招募令',
        price: diamond(800),
        results: 10,
        medals: 25,
        round: 20,
        limitPerDay: 0,
        chances: { [GREEN]: 40, [BLUE]: 230, [PURPLE]: 450, [ORANGE]: 150, [RED]: 32 },
        heroes: { [GREEN]: 10, [BLUE]: 20, [PURPLE]: 30, [ORANGE]: 30, [RED]: 8 },
    },
];

/** A sleep pod: somebody is in it for sure, and some of his fragments or others'. */
interface Pod {
    hero: string;
    fragments: string;
    /** The section of the defence line that opens it; 0 for none. */
    section: number;
}

/** In the order in which they are opened. */
export const pods: Pod[] = [
    { hero: '葛净', fragments: '祝拔萃', section: 0 },
    { hero: '唐扣', fragments: '闻笛', section: 0 },
    { hero: '闻笛', fragments: '纪时', section: 0 },
    { hero: '阿准', fragments: '阿准', section: 30 },
    { hero: '纪时', fragments: '纪时', section: 60 },
];
