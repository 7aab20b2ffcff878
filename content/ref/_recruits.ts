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
    /** After so many draws, someone of the best colour is sure to come. */
    round: number;
    /** 0 for no limit. */
    limitPerDay: number;
    /** In thousandths, by colour. */
    chances: Record<number, number>;
}

/** The three ways to recruit heroes, which bring fragments. */
export const recruits: Recruit[] = [
    {
        ticket: '招募令',
        price: power(20_000),
        results: 5,
        medals: 1,
        round: 50,
        limitPerDay: 20,
        chances: { [GREEN]: 700, [BLUE]: 250, [PURPLE]: 45, [ORANGE]: 5 },
    },
    {
        ticket: '高级招募令',
        price: diamond(400),
        results: 10,
        medals: 10,
        round: 10,
        limitPerDay: 0,
        chances: { [GREEN]: 200, [BLUE]: 450, [PURPLE]: 300, [ORANGE]: 50 },
    },
    {
        ticket: '特别招募令',
        price: diamond(800),
        results: 10,
        medals: 25,
        round: 10,
        limitPerDay: 0,
        chances: { [GREEN]: 50, [BLUE]: 250, [PURPLE]: 480, [ORANGE]: 180, [RED]: 40 },
    },
];
