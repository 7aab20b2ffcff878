import { goodsList, int, table } from '#tools/ref/table';
import { diamond } from './_goods';

/** Diamonds for each place that somebody climbs for the first time, down to the last place of the section. */
const diamonds: Record<number, number> = { 1: 300, 3: 150, 10: 60, 50: 20, 100: 8, 200: 4, 500: 2, 1000: 1 };

/** Compete ranking rewards by rank section. */
export default table({
    key: ['rankSection'],
    columns: {
        /** Its last place. */
        rankSection: int,
        /** For each place. */
        reward: goodsList,
    },
    standsFor: 'nothing',
    rows: Object.entries(diamonds).map(([last, number]) => ({ rankSection: Number(last), reward: [diamond(number)] })),
});
