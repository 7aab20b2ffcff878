/*
 * Times the taps that open the world and the large map, and the script in a frame while a finger
 * drags the crowded land. The same frame measure on a bare page of raw sprites gives a yardstick
 * for the machine. The game's page is closed before the bare one opens, so the two don't compete
 * while they are measured.
 */
import type { Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import type {} from './memory/game';
import { openSite } from './openSite';
import { logIn, open, passGreetings } from './walk';
import { scriptOfFrame, watchBeats } from './watchBeats';

/** How long frames are watched, in milliseconds. */
const WATCH = 5000;
const GAME = 'tests/browser/memory/game.html';
const BARE = 'tests/browser/bench/bare.html';
/** Pictures of the land that are in view on a phone, those of cities included. */
const IN_VIEW = 600;

const MARCHES = 300;

/** The whole country, on a phone that has never been there. */
export default {
    name: `the world, with all its cities and ${MARCHES} marches`,
    async run() {
        const { browser, address, close } = await openSite([GAME, BARE], 'test');
        const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
        const cpu = await watchBeats(page);
        await page.goto(address + GAME);
        await logIn(page);
        const go = async (button: string, screen: string): Promise<number> => {
            const took = await open(page, button, screen);
            // Until nothing arrives any more.
            await page.waitForTimeout(WATCH);
            // `took` was fixed when the screen opened, so the five seconds of rest are not part of
            // the figure.
            return took;
        };
        await go('LayerLogin/按钮_确定', 'LayerMainUIBottomRDNum');
        await passGreetings(page);
        const first = await go('LayerMainUIBottom/按钮_世界', 'LayerMainUIMinMap');
        await go('LayerMainUIBottom/按钮_主城', 'LayerMainUIRight');
        // The same tap as for `first`, after a return to the city, so the two figures differ by
        // what the first visit costs.
        const second = await go('LayerMainUIBottom/按钮_世界', 'LayerMainUIMinMap');
        await page.evaluate(async (count) => globalThis.tour.crowd(count), MARCHES);
        await page.waitForTimeout(WATCH);
        // The marches are set out and given five seconds before this, so that their arrival
        // doesn't count as travelling.
        const travelled = await scriptOfFrame(page, cpu, () => travel(page));
        const map = await go('LayerMainUIMinMap/btn_scale', 'LayerMainWorldMinMap');
        await page.close();

        const bare = await browser.newPage({ viewport: { width: 375, height: 667 } });
        // The watch has to be in place before `goto`: its script wraps the page's frame function
        // at the moment that function is set.
        const bareCpu = await watchBeats(bare);
        await bare.goto(`${address}${BARE}?${IN_VIEW}`);
        const sprites = await scriptOfFrame(bare, bareCpu, () => bare.waitForTimeout(WATCH));
        await close();
        return [
            { figure: 'from the tap to the world, never seen before', value: first, limit: 2000, unit: 'ms' },
            { figure: 'from the tap to the world, the second time', value: second, limit: 700, unit: 'ms' },
            { figure: 'a frame of travelling, drawing included', value: travelled, limit: 2, unit: 'ms' },
            { figure: `the same, against ${IN_VIEW} raw sprites`, value: travelled / sprites, limit: 6, unit: '×' },
            { figure: 'the large map opens', value: map, limit: 300, unit: 'ms' },
        ];
    },
} satisfies Benchmark;

/** The finger pulls the land along, again and again: new cells and cities come into view all the time. */
async function travel(page: Page): Promise<void> {
    const end = Date.now() + WATCH;
    // The time is checked only between strokes, so the last one is finished and the finger is
    // lifted before the second reading.
    while (Date.now() < end) {
        await page.mouse.move(330, 420);
        await page.mouse.down();
        // From 330 down to 42 in steps of 12 makes 25 moves, at least 400 ms for a stroke, while y
        // goes from 378.75 to 414.75.
        for (let x = 330; x > 40; x -= 12) {
            await page.mouse.move(x, 420 - x / 8);
            await page.waitForTimeout(16);
        }
        await page.mouse.up();
    }
}
