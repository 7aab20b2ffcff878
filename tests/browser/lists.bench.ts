import type { Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { longestUsualFrame, openPhone } from './longestFrame';
import type {} from './memory/game';
import { logIn, passGreetings, tap } from './walk';

/** Milliseconds after which a list has all its rows, and rests. */
const REST = 1500;
/** How far a finger throws it, in pixels of the page, and how many a second. */
const [THROW, SPEED] = [500, 4000];

/** A player with everything there is looks through it, on a slow phone. */
export default {
    name: 'lists: the longest frame on a processor four times slower, the best of five times',
    async run() {
        const { page, figures, note, close } = await openPhone();
        await tap(page, await logIn(page));
        await passGreetings(page);
        await page.evaluate(() => globalThis.tour.tell('superRole'));
        await page.evaluate(() => globalThis.tour.beSlow());
        for (const [name, screen] of [
            ['heroes', 'HeroList'],
            ['goods', 'BagMain'],
        ] as const) {
            const open = async (): Promise<void> => {
                await page.evaluate((one) => globalThis.ui!.open!(one), screen);
                await page.waitForTimeout(REST);
            };
            const opening = await longestUsualFrame(page, async (round) => {
                if (round) await tap(page, `Layer${screen}/com_pub_layer.btn_close`);
                await page.waitForTimeout(REST);
                await open();
            });
            note(`opening the list of ${name}`, opening);
            note('scrolling it', await longestUsualFrame(page, () => scroll(page)));
            await tap(page, `Layer${screen}/com_pub_layer.btn_close`);
        }
        await close();
        return figures;
    },
} satisfies Benchmark;

/** Down and up again. */
async function scroll(page: Page): Promise<void> {
    const cdp = await page.context().newCDPSession(page);
    for (const way of [-1, -1, 1, 1]) {
        const yDistance = way * THROW;
        const from = { x: 195, y: 500 - yDistance / 2 };
        await cdp.send('Input.synthesizeScrollGesture', { ...from, yDistance, speed: SPEED, preventFling: false });
        await page.waitForTimeout(REST);
    }
}
