import type { Benchmark, Measured } from '#tools/Benchmark';
import type { Effort } from './Obedient';
import { resultOf } from './resultOf';

const MINUTE = 60_000;
/** Of the same, before players stop. */
const MOST = { taps: 80, minutes: 4 };
/** Later on they come back for a task. */
const FIRST_WEEK = 9;
/** Milliseconds that answers take on a good line, and on a slow one: shots and levels wait for theirs there. */
const LINES = [
    { lateness: 0, needed: 1 },
    { lateness: 450, needed: 2 },
];

/** Of each chapter the tasks that ask for most. Whoever plays does only what the finger shows and says. */
export default {
    name: 'the first chapters, as the finger leads',
    run: () =>
        LINES.flatMap(({ lateness, needed }) => {
            const efforts = resultOf<Effort[]>('tests/pace.test.ts', { PACE_LATENESS: String(lateness) });
            const chapters = [...new Set(efforts.map(({ chapter }) => chapter))];
            return chapters.flatMap((chapter): Measured[] => {
                const tasks = efforts.filter((one) => one.chapter === chapter);
                const [dullest] = tasks.toSorted((a, b) => b.most - a.most);
                const [longest] = tasks.toSorted((a, b) => b.time - a.time);
                const where = `answers after ${lateness} ms, chapter ${chapter}`;
                const limit = needed * MOST.taps;
                const taps = {
                    figure: `${where}, ${dullest!.task}`,
                    value: dullest!.most,
                    limit,
                    unit: 'taps at one place',
                };
                if (chapter > FIRST_WEEK) return [taps];
                const value = longest!.time / MINUTE;
                return [
                    taps,
                    { figure: `${where}, ${longest!.task}`, value, limit: needed * MOST.minutes, unit: 'minutes' },
                ];
            });
        }),
} satisfies Benchmark;
