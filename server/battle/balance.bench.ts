/*
 * Fights duels between made-up heroes at five stages of growth, prints a table of the results and
 * returns five figures with upper limits. For each stage it makes a crowd of its own, pairs people
 * by power, counts the rounds between equals and then the wins at each ratio of power. Each figure
 * takes its worst stage, so a single stage that is out of balance shows even if the others do
 * well. Luck and seeds start from fixed numbers at each stage.
 */
import type { Benchmark } from '#tools/Benchmark';
import { openTables } from '../tables';
import { duel, nearest, percent, somebody, winsDuel } from '../testing/duels';

const STAGES = [0.1, 0.25, 0.5, 0.75, 1];
const RATIOS = [0.8, 0.9, 1, 1.1, 1.25, 1.5];
const PEOPLE = 400;
const FIGHTS = 1000;

/** How long fights are at each stage of growth, and how often power tells who wins them. */
export default {
    name: 'fights between heroes with equipment, research and all else that helps',
    run() {
        const ref = openTables();
        const rows = STAGES.map((stage) => {
            const luck = { chance: 1 };
            const people = Array.from({ length: PEOPLE }, () => somebody(ref, luck, stage));
            const meet = (ratio: number) =>
                Array.from({ length: FIGHTS }, (_, seed) => {
                    // 1000 seeds go round 400 people, so the first 200 fight up to three times and
                    // the others up to twice, each time with another seed.
                    const one = people[seed % PEOPLE]!;
                    // The ratio is how much stronger `one` is: with a power of 1000 and a ratio of
                    // 1.25 he needs somebody of about 800, and is left out unless that one has
                    // between 776 and 824.
                    const other = nearest(one, people, one.power / ratio);
                    // Nobody is so much stronger than the strongest.
                    return Math.abs((other.power * ratio) / one.power - 1) < 0.03 ? [{ one, other, seed }] : [];
                }).flat();
            const rounds = meet(1).map(({ one, other, seed }) => {
                return duel(ref, one.fighter, other.fighter, seed).batches[0]!.rounds.length;
            });
            const share = (first: number, last: number): number =>
                percent(rounds.filter((count) => count >= first && count <= last).length, rounds.length);
            const wins = RATIOS.map((ratio) => {
                const won = meet(ratio).map(({ one, other, seed }) => winsDuel(ref, one.fighter, other.fighter, seed));
                return percent(won.filter(Boolean).length, won.length);
            });
            return { stage, short: share(1, 2), usual: share(3, 7), long: share(8, 10), wins };
        });

        const line = (cells: readonly (string | number)[]): string =>
            cells.map((cell) => String(cell).padStart(6)).join('');
        console.log('\nOf a hundred fights, by how far both have grown: how many rounds they last between equals,');
        console.log('and how many are won with so many times the power of the other one');
        console.log(line(['', '1-2', '3-7', '8-10', ...RATIOS.map((ratio) => `×${ratio}`)]));
        for (const { stage, short, usual, long, wins } of rows) {
            console.log(line([`${100 * stage}%`, short, usual, long, ...wins]));
        }

        const most = (of: (row: (typeof rows)[number]) => number): number => Math.max(...rows.map(of));
        // The ratio must stand in RATIOS exactly: otherwise `indexOf` gives -1, the cell is
        // undefined and the figure becomes NaN.
        const at = (ratio: number) => (row: (typeof rows)[number]) => row.wins[RATIOS.indexOf(ratio)]!;
        const percents = { unit: '%' };
        return [
            { figure: 'over within two rounds', value: most(({ short }) => short), limit: 15, ...percents },
            { figure: 'not over after seven', value: most(({ long }) => long), limit: 45, ...percents },
            {
                figure: 'off half of the fights between equals',
                value: most((row) => Math.abs(at(1)(row) - 50)),
                limit: 10,
                ...percents,
            },
            { figure: 'won with four fifths of the power', value: most(at(0.8)), limit: 20, ...percents },
            { figure: 'lost with a quarter more', value: most((row) => 100 - at(1.25)(row)), limit: 20, ...percents },
        ];
    },
} satisfies Benchmark;
