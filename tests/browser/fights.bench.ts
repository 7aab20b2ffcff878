import type { Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { longestFrame, openPhone } from './longestFrame';
import type {} from './memory/game';
import { logIn, open, passGreetings, tap } from './walk';

/** In the first ones the code is new to the browser. */
const VISITS = 5;
/** Milliseconds after which nothing arrives and no effect runs any more. */
const REST = 3000;
/** How long a fight is watched. */
const WATCH = 20_000;
const LINE = 'SceneBattlePVE/stageCom.uiCom.战斗PVE.组件_菜单';
const BATTLE = 'SceneBattle/stageCom.uiCom';

/** A player goes to the defence line and to battles, and comes back, on a slow phone. */
export default {
    name: 'fights: the longest frame on a processor four times slower, the best of five visits',
    async run() {
        const { page, figures, note, close } = await openPhone();
        await tap(page, await logIn(page));
        await passGreetings(page);
        await page.evaluate(() => globalThis.tour.beSlow());
        const steps: Record<string, () => Promise<unknown>> = {
            'entering the defence line': () => open(page, 'LayerMainUIBottom/按钮_功能_副本', 'SceneBattlePVE'),
            'its first 20 seconds': () => page.waitForTimeout(WATCH),
            'leaving the line': () => open(page, `${LINE}.按钮_回城`, 'LayerMainUIRight'),
            'entering a battle': () => enterBattle(page),
            'its first 20 seconds, in which all happens that can': () => page.waitForTimeout(WATCH),
            'its result': () => tap(page, `${BATTLE}.战斗.按钮_跳过`),
            'leaving the battle': () => tap(page, `${BATTLE}.战斗胜利.按钮_关闭`),
        };
        const longest = new Map(Object.keys(steps).map((name) => [name, Infinity]));
        for (let visit = 0; visit < VISITS; visit++) {
            for (const [name, step] of Object.entries(steps)) {
                const frame = await longestFrame(page, async () => {
                    await step();
                    await page.waitForTimeout(REST);
                });
                longest.set(name, Math.min(longest.get(name)!, frame));
            }
        }
        for (const [name, frame] of longest) note(name, frame);
        await close();
        return figures;
    },
} satisfies Benchmark;

async function enterBattle(page: Page): Promise<void> {
    await page.evaluate(() => globalThis.tour.fight());
    await page.waitForFunction(() => globalThis.ui!.screens!().includes('SceneBattle'));
}
