import type { Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { longestFrame, longestUsualFrame, openPhone } from './longestFrame';
import type {} from './memory/game';
import { logIn, open, passGreetings } from './walk';

/** How long something is done, in milliseconds, and after which time nothing arrives any more. */
const WATCH = 4000;
const REST = 5000;
const MARCHES = 300;

/** The largest city and the whole country on a slow phone, where no frame may be seen to hang. */
export default {
    name: 'the longest frame on a processor four times slower, the best of several times',
    async run() {
        const { page, figures, note, close } = await openPhone();
        const go = async (button: string, screen: string): Promise<void> => {
            await open(page, button, screen);
            await page.waitForTimeout(REST);
        };
        const toWorld = (): Promise<void> => go('LayerMainUIBottom/按钮_世界', 'LayerMainUIMinMap');
        const toCity = (): Promise<void> => go('LayerMainUIBottom/按钮_主城', 'LayerMainUIRight');

        await go(await logIn(page), 'LayerMainUIBottomRDNum');
        await passGreetings(page);
        await page.evaluate(() => globalThis.tour.beSlow());
        note('moving the city', await longestUsualFrame(page, () => pull(page)));
        note('zooming it', await longestUsualFrame(page, (round) => zoom(page, round)));
        const visits: [world: number, city: number][] = [];
        for (let i = 0; i < 3; i++) visits.push([await longestFrame(page, toWorld), await longestFrame(page, toCity)]);
        note('entering the world', Math.min(...visits.map(([world]) => world)));
        note('entering the city', Math.min(...visits.map(([, city]) => city)));
        await toWorld();
        await page.evaluate((count) => globalThis.tour.crowd(count), MARCHES);
        note(`moving the world, with ${MARCHES} marches`, await longestUsualFrame(page, () => pull(page)));
        note('zooming it', await longestUsualFrame(page, (round) => zoom(page, round)));
        await close();
        return figures;
    },
} satisfies Benchmark;

/** The finger pulls the map far to one side and back: new things come into view all the time. */
async function pull(page: Page): Promise<void> {
    const end = Date.now() + WATCH;
    for (let way = 1; Date.now() < end; way = -way) {
        await page.mouse.move(195 + way * 150, 420);
        await page.mouse.down();
        for (let x = 150; x > -150; x -= 12) {
            await page.mouse.move(195 + way * x, 420 - x / 8);
            await page.waitForTimeout(16);
        }
        await page.mouse.up();
    }
}

/** Two fingers go in and out, to another size each time: its letters have never been drawn. */
async function zoom(page: Page, round: number): Promise<void> {
    const cdp = await page.context().newCDPSession(page);
    for (const scaleFactor of [0.5, 2, 0.5, 2, 0.6 + round / 10]) {
        await cdp.send('Input.synthesizePinchGesture', { x: 195, y: 420, scaleFactor, relativeSpeed: 300 });
    }
    await page.waitForTimeout(1000);
}
