/*
 * Plays the defence line for seven spans of ten game minutes and compares the last span with the
 * first, in script time and in memory. Sped-up clocks squeeze each span into half a minute. After
 * the login the same page is used throughout, so that whatever piles up during play shows in the
 * later spans.
 */
import type { Benchmark } from '#tools/Benchmark';
import type {} from './memory/game';
import { weigh } from './memory/weigh';
import { openSite } from './openSite';
import { servePage } from './servePage';
import { logIn, passGreetings, tap } from './walk';
import { scriptOfFrame, watchBeats } from './watchBeats';

const GAME = 'tests/browser/memory/game.html';
/** Time runs so many times faster, for the server and for the page. */
const PACE = 20;
/**
 * Three real seconds after the start, this clock is 60 seconds ahead of it. The braces keep the
 * constants local, so that this script and the next can be joined into one.
 */
const CLOCK = `{ const now = Date.now, begin = now(); Date.now = () => begin + (now() - begin) * ${PACE}; }`;
const FRAMES = `{ const ask = requestAnimationFrame; requestAnimationFrame = (next) => ask((now) => next(now * ${PACE})); }`;
/**
 * 600,000 / 20 = 30,000 real milliseconds. The loop that shoots runs in this process, whose own
 * clock isn't changed.
 */
const TEN_MINUTES = 600_000 / PACE;
const SHOT = 200;

/** The defence line on a phone that lies on the table, while somebody shoots now and then. */
export default {
    name: 'an hour at the defence line, on the screen',
    async run() {
        const { browser, address, close } = await openSite([GAME], 'test', (folder) => servePage(folder, CLOCK));
        const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
        const page = await phone.newPage();
        // Has to come before the page is opened, as such a script only runs in documents loaded
        // afterwards.
        await page.addInitScript({ content: CLOCK + FRAMES });
        const cpu = await watchBeats(page);
        await page.goto(address + GAME);
        await tap(page, await logIn(page));
        await passGreetings(page);
        await page.evaluate(() => globalThis.tour.toLine());
        const shoot = async (): Promise<void> => {
            for (const end = Date.now() + TEN_MINUTES; Date.now() < end; await page.waitForTimeout(SHOT)) {
                await page.mouse.click(250, 300);
            }
        };
        const spans: { frame: number; memory: number }[] = [];
        for (let span = 0; span < 7; span++) {
            // The frame is measured while shots are fired, and the memory is weighed once they
            // have stopped.
            spans.push({ frame: await scriptOfFrame(page, cpu, shoot), memory: await weigh(page, cpu) });
        }
        await close();
        // The first ten minutes load what a fight needs.
        const [first, last] = [spans[0]!, spans.at(-1)!];
        return [
            { figure: 'a frame, against one an hour before', value: last.frame / first.frame, limit: 1.2, unit: '' },
            { figure: 'memory more than then', value: last.memory - first.memory, limit: 15, unit: 'MB' },
            { figure: 'memory', value: last.memory, limit: 250, unit: 'MB' },
        ];
    },
} satisfies Benchmark;
