import type { Benchmark } from '#tools/Benchmark';
import type { Effort } from './Obedient';
import { resultOf } from './resultOf';

const MINUTE = 60_000;
/** Milliseconds that answers take on a good line, and on a slow one. */
const LATENESS = [0, 450];
/** More of the same, and players stop. */
const MOST = { taps: 80, minutes: 4 };

/** Of each chapter the tasks that ask for most. Whoever plays does only what the finger shows and says. */
export default {
    name: 'the first chapters, as the finger leads',
    run: () =>
        LATENESS.flatMap((lateness) => {
            const efforts = resultOf<Effort[]>('tests/pace.test.ts', { PACE_LATENESS: String(lateness) });
            const chapters = [...new Set(efforts.map(({ chapter }) => chapter))];
            return chapters.flatMap((chapter) => {
                const tasks = efforts.filter((one) => one.chapter === chapter);
                const [dullest] = tasks.toSorted((a, b) => b.row - a.row);
                const [longest] = tasks.toSorted((a, b) => b.time - a.time);
                const where = `${lateness} ms late, chapter ${chapter}`;
                return [
                    {
                        figure: `${where}, ${dullest!.task}`,
                        value: dullest!.row,
                        limit: MOST.taps,
                        unit: 'taps at one place',
                    },
                    {
                        figure: `${where}, ${longest!.task}`,
                        value: longest!.time / MINUTE,
                        limit: MOST.minutes,
                        unit: 'minutes',
                    },
                ];
            });
        }),
} satisfies Benchmark;
