/*
 * Weighs the game's page in the city, at the defence line and in the world, and then checks
 * whether the weight grows when the same way is gone again and again. One page lives through the
 * whole run, so each figure includes what earlier steps have left behind, and moving a step
 * changes the figures after it. The steps are driven through the page's global `tour`.
 */
import type { Benchmark } from '#tools/Benchmark';
import { openSite } from '../openSite';
import { logIn, tap } from '../walk';
import type {} from './game';
import { weigh } from './weigh';

/**
 * Nine repetitions lie between the first weighing and the tenth, so a small leak adds up: 1 MB a
 * time on 150 MB gives 159 / 150 = 1.06, which is above SAME.
 */
const LOGINS = 10;
const ROUNDS = 10;
/** Milliseconds after which nothing arrives any more. */
const REST = 4000;
/** Another sheet for letters may have been begun. */
const SAME = 1.05;
/** How long a fight is watched. */
const FIGHT = 30_000;

/** Phones take the page away from whoever holds more than some 400 MB; the browser itself needs its share. */
export default {
    name: 'memory: heap, pictures, textures and sounds',
    async run() {
        const { browser, address, close } = await openSite(['tests/browser/memory/game.html'], 'test');
        const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
        const page = await phone.newPage();
        await page.goto(`${address}tests/browser/memory/game.html`);
        await tap(page, await logIn(page));
        const cdp = await phone.newCDPSession(page);
        // Being in the city isn't enough: what still loads after the entry would be missing from
        // one weighing and appear in the next.
        const stay = async (): Promise<number> => {
            await page.waitForFunction(() => globalThis.tour.isInCity(), undefined, { timeout: 60_000 });
            await page.waitForTimeout(REST);
            return weigh(page, cdp);
        };
        const first = await stay();
        await page.evaluate(() => globalThis.tour.seeAll());
        const seen = await stay();
        await page.evaluate(() => globalThis.tour.toLine());
        await page.waitForTimeout(FIGHT);
        const line = await weigh(page, cdp);
        await page.evaluate(() => globalThis.tour.leaveLine());
        await page.evaluate(() => globalThis.tour.toWorld());
        await page.waitForFunction(() => globalThis.ui!.screens!().includes('SceneMainWorld'));
        await page.waitForTimeout(2 * REST);
        const world = await weigh(page, cdp);
        // Each round ends in the world, so its weight can be compared with `world`. The base for
        // growth is the first round, since only there the battle is shown for the first time, and
        // what that leaves loaded isn't a leak.
        const rounds: number[] = [];
        for (let i = 0; i < ROUNDS; i++) {
            await page.evaluate(() => globalThis.tour.goRound());
            await page.waitForTimeout(2 * REST);
            rounds.push(await weigh(page, cdp));
        }
        // The page isn't reloaded between logins, so whatever a finished session fails to let go
        // piles up here.
        const logins: number[] = [];
        for (let i = 0; i < LOGINS; i++) {
            await page.evaluate(() => globalThis.tour.toLogin());
            await page.waitForFunction(() => globalThis.tour.isAtLogin());
            await page.evaluate(() => globalThis.tour.toCity());
            logins.push(await stay());
        }
        await close();
        return [
            { figure: 'in the city', value: first, limit: 250, unit: 'MB' },
            { figure: 'again, after everything was seen once', value: seen, limit: 250, unit: 'MB' },
            { figure: 'at the defence line', value: line, limit: 250, unit: 'MB' },
            { figure: 'in the world', value: world, limit: 250, unit: 'MB' },
            { figure: 'there, after a round through line, battle and city', value: rounds[0]!, limit: 250, unit: 'MB' },
            {
                figure: `after ${ROUNDS} rounds, against the first`,
                value: rounds.at(-1)! / rounds[0]!,
                limit: SAME,
                unit: '',
            },
            {
                figure: `the last of ${LOGINS} logins, against the first`,
                value: logins.at(-1)! / logins[0]!,
                limit: SAME,
                unit: '',
            },
        ];
    },
} satisfies Benchmark;
