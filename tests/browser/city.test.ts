import { expect, test } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { logIn, skipFilm } from './account';
import { Finger } from './Finger';
import { openPage } from './openPage';

const NAME = `c${Date.now() % 1_000_000}`;
const TECH = 'LayerTech/list.1.techItem.obj4_1';
const GOLD = 'LayerMainUITop/组件_资源栏.text_gold_imgfont';

/** Milliseconds within which the map has glided to what was tapped, and the server has answered. */
const REST = 1000;

/** Taps something on the map that has this text, address or name; of several, the one next to the middle of the page. */
async function tapMap({ page }: Finger, sign: string): Promise<void> {
    const find = () =>
        page.evaluate((wanted) => {
            const { ui } = globalThis;
            const found: Obj[] = [];
            const search = (at: Com & { text?: string }): void => {
                if ([at.text, at.url, at.name].includes(wanted)) found.push(at.getChild?.('点击区域') ?? at);
                for (let i = 0; i < at.numChildren; i++) search(at.getChildAt(i) as Com);
            };
            search(ui!.resolve('SceneMainCity/') as Com);
            const spots = found.flatMap((one) => {
                const { x, y, width, height, shown } = ui!.at(one)!;
                return shown ? { x: x + width / 2, y: y + height / 2 } : [];
            });
            const distance = ({ x, y }: { x: number; y: number }): number =>
                Math.hypot(x - innerWidth / 2, y - innerHeight / 2);
            return spots.toSorted((a, b) => distance(a) - distance(b))[0];
        }, sign);
    await expect.poll(find, { message: sign, timeout: 20_000 }).toBeDefined();
    const { x, y } = (await find())!;
    await page.mouse.click(x, y);
    await page.waitForTimeout(REST);
}

/** Gives the server's developers' commands. */
async function command(player: Finger, ...lines: string[]): Promise<void> {
    await player.page.keyboard.press('Alt+G');
    for (const line of lines) {
        await player.type('LayerGM/文本_GM', line);
        await player.tap('LayerGM/按钮_确定');
        await player.page.waitForTimeout(REST);
    }
    await player.tap('LayerGM/com_pub_layer.btn_close');
    await player.screen('LayerGM', false);
}

const read = ({ page }: Finger, path: string) => page.evaluate((name) => globalThis.ui!.text(name), path);

test('a new player builds, earns, trains and researches, and finds it all again', async () => {
    const player = new Finger(await openPage({ width: 1100, height: 700 }));
    await logIn(player, NAME, true);
    await skipFilm(player);
    await player.type('LayerRegist/文本_名字', NAME);
    await player.tap('LayerRegist/按钮_创建');
    await player.screen('LayerMainUIBottomRDNum');

    const unlock = async () => {
        await tapMap(player, 'lot5');
        return read(player, GOLD);
    };
    // The map takes no touch before it is fully built.
    await expect.poll(unlock, { timeout: 20_000 }).toBe('1M');
    await tapMap(player, 'lot5');
    await player.tap('LayerMainCityBuildBuilding/list.1.btn_ok');
    await player.tap('LayerMainCityBuildingChangeSuccess/eff_show');
    await player.screen('LayerMainCityBuildingChangeSuccess', false);

    await command(player, `set ${roleProperty.supplies} 200`);
    await tapMap(player, '骑兵营');
    await tapMap(player, 'ui://新建筑弹窗/按钮_建筑_训练');
    await player.tap('LayerMainCityBuildingTrain/btn_buy_train');
    await player.read('LayerMainCityBuildingTrain/text_training', '正在训练 10 名士兵');
    await player.tap('LayerMainCityBuildingTrain/btn_train_quick');
    await player.tap('LayerSpeed/btn_use');
    await player.screen('LayerSpeed', false);
    await player.read('LayerMainCityBuildingTrain/text_arms_store', '10/15000');
    await player.tap('LayerMainCityBuildingTrain/com_pub_layer.btn_close');
    await player.screen('LayerMainCityBuildingTrain', false);

    await tapMap(player, '生化研究所');
    await tapMap(player, 'ui://新建筑弹窗/按钮_建筑_研究');
    await player.tap(TECH);
    await player.tap('PanelTechLevel/btn_level');
    await player.read(GOLD, '950K');
    await player.tap('PanelTechLevel/com_pub_layer.btn_close');
    await player.screen('PanelTechLevel', false);
    await player.tap('LayerTech/com_pub_layer.btn_close');
    await player.screen('LayerTech', false);

    await command(player, `set ${roleProperty.gold} 0`, 'skip 3600');
    await player.page.screenshot({ path: '/tmp/rs/t1.png' });
    await tapMap(player, '露天集市');
    await tapMap(player, 'btn_collect');
    await player.page.screenshot({ path: '/tmp/rs/t2.png' });
    const gold = await read(player, GOLD);
    // Five a second.
    expect(gold).toMatch(/^18\.\d+K$/);

    await player.page.reload();
    await logIn(player, NAME, false);
    await player.tap('LayerLogin/按钮_登录');
    await player.screen('LayerMainUIBottomRDNum');
    await player.read(GOLD, gold!);
    await player.page.waitForTimeout(3000);
    await player.page.screenshot({ path: '/tmp/rs/t3.png' });
    await tapMap(player, '露天集市');
});
