/*
 * Plays through a city in a browser as a player would, from a new account to a reload of the page,
 * and checks what the screen says on the way. Each part builds on the one before: gold, soldiers
 * and research are compared as the exact texts shown, and the last part looks for the same texts
 * again. Developers' commands set supplies, gold and time, so that the amounts can be foretold.
 */
import { expect, test } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { CityMap } from './CityMap';
import { Finger } from './Finger';
import { openPage } from './openPage';
import { close, enterAgain, giveAccount, passGreetings, skipFilm, tap } from './walk';

const GOLD = 'LayerMainUITop/组件_资源栏.text_gold_imgfont';
const INSTITUTE = /生化研究所/;
const RESEARCH = /按钮_建筑_研究$/;
const TECH = 'LayerTech/list_other.1.techItem.obj4_1';

/** Gives the server's developers' commands. */
async function command(player: Finger, ...lines: string[]): Promise<void> {
    // The shortcut opens the window for commands, which stays open for all lines and is closed at
    // the end.
    await player.page.keyboard.press('Alt+G');
    for (const line of lines) {
        await player.type('LayerGM/文本_GM', line);
        await player.tap('LayerGM/按钮_确定');
        // The mask over a request swallows the next tap.
        await player.page.waitForTimeout(1000);
    }
    await close(player.page, 'LayerGM');
}

test('a player builds, trains, researches and collects, and finds it all again', async () => {
    const player = new Finger(await openPage({ width: 1100, height: 700 }));
    const city = new CityMap(player);
    const readGold = () => player.page.evaluate((path) => globalThis.ui!.text(path), GOLD);
    await giveAccount(player.page, 'city', 'test');
    await tap(player.page, await skipFilm(player.page));
    await passGreetings(player.page);

    // The lot is tapped until the gold reads 1M, the amount from which the research is paid later.
    await city.tapUntil(/^lot5$/, async () => (await readGold()) === '1M');
    await city.tap(/^lot5$/);
    await player.tap('LayerMainCityBuildBuilding/list.1.btn_ok');
    await player.tap('LayerMainCityBuildingChangeSuccess/eff_show');
    await player.screen('LayerMainCityBuildingChangeSuccess', false);

    // Food for ten.
    await command(player, `set ${roleProperty.supplies} 200`);
    // From below the chat.
    await city.push(-150);
    await city.choose(/骑兵营/, /按钮_建筑_训练$/);
    await player.tap('LayerMainCityBuildingTrain/btn_buy_train');
    await player.read('LayerMainCityBuildingTrain/text_training', '正在训练 10 名士兵');
    await player.tap('LayerMainCityBuildingTrain/btn_train_quick');
    await player.tap('LayerSpeed/btn_use');
    await player.screen('LayerSpeed', false);
    await player.read('LayerMainCityBuildingTrain/text_arms_store', '12010/15000');
    await close(player.page, 'LayerMainCityBuildingTrain');

    // From there the institute is out of view.
    await city.goTo(/市政厅/);
    await city.choose(INSTITUTE, RESEARCH);
    await player.tap(TECH);
    await player.tap('PanelTechLevel/btn_level');
    // The gold is shown shortened: 1M less 50K reads 950K.
    await player.read(GOLD, '950K');
    await close(player.page, 'PanelTechLevel');
    await close(player.page, 'LayerTech');

    // With the gold at 0, all that is shown after collecting comes from the market: 3600 seconds
    // at five each are 18,000. The pattern leaves room for the seconds that pass meanwhile.
    await command(player, `set ${roleProperty.gold} 0`, 'skip 3600');
    await city.goTo(/市政厅/);
    // From below the bars at the top.
    await city.push(150);
    await city.goTo(/露天集市/);
    await city.push();
    // Five a second.
    await city.find(/^18\.\d+K$/);
    await city.tap(/^btn_collect$/, /露天集市/);
    // Kept as text, because the digits after the point differ from run to run and the reload must
    // show the same ones.
    const gold = await readGold();
    expect(gold).toMatch(/^18\.\d+K$/);

    // The reload drops what the page held in memory, so that gold, soldiers and the research level
    // have to be loaded again.
    await player.page.reload();
    await player.tap(await enterAgain(player.page));
    await player.read(GOLD, gold!);
    await city.find(/露天集市/);
    await city.find(/^12010\/15000$/);
    await city.choose(INSTITUTE, RESEARCH);
    await player.read(`${TECH}.text_number`, '1/40');
});
