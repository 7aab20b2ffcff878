import type { Benchmark } from '#tools/Benchmark';
import { openSite } from './openSite';
import { logIn, passGreetings, tap } from './walk';
import { scriptOfFrame, watchBeats } from './watchBeats';

/** How long the gun fires, in milliseconds, and the pause between two shots. */
const WATCH = 15_000;
const SHOT = 200;

/** Two full armies at the defence line, and a player who fires as fast as he can. */
export default {
    name: 'the defence line, script time',
    async run() {
        const { browser, address, close } = await openSite(['index.html'], 'test');
        const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
        const cpu = await watchBeats(page);
        await page.goto(address);
        await tap(page, await logIn(page));
        await passGreetings(page);
        await tap(page, 'LayerMainUIBottom/按钮_功能_副本');
        await tap(page, 'SceneBattlePVE/stageCom.uiCom.战斗PVE.组件_菜单.组件_枪');
        const shoot = async (): Promise<void> => {
            for (const end = Date.now() + WATCH; Date.now() < end; await page.waitForTimeout(SHOT)) {
                await page.mouse.click(240, 220);
            }
        };
        // By then the pictures of the first fights have come.
        await shoot();
        const frame = await scriptOfFrame(page, cpu, shoot);
        await close();
        return [{ figure: 'a frame with five shots a second, drawing included', value: frame, limit: 2, unit: 'ms' }];
    },
} satisfies Benchmark;
