import type { Page } from 'playwright-core';

/** Taps when something can be seen and no longer moves. */
export async function tap(page: Page, path: string): Promise<void> {
    for (let before = ''; ; await page.waitForTimeout(100)) {
        const place = await page.evaluate((name) => globalThis.ui?.at(name), path);
        const now = JSON.stringify(place);
        if (place?.shown && now === before) {
            return page.mouse.click(place.x + place.width / 2, place.y + place.height / 2);
        }
        before = now;
    }
}

/** On a device that has never seen the game, up to the picture with the server: a player with the largest city there is. */
export async function logIn(page: Page): Promise<void> {
    for (const [input, text] of [
        ['input_name', 'late'],
        ['input_password', 'test'],
    ] as const) {
        await tap(page, `LayerLoginAccount/${input}`);
        await page.keyboard.type(text);
    }
    await tap(page, 'LayerLoginAccount/btn_ok');
    await tap(page, 'PanelLoginNotice/com_pub_layer.btn_close');
    await page.waitForFunction(() => !globalThis.ui!.screens!().includes('PanelLoginNotice'));
    for (const name of ['同意勾选框', '按钮_登录', 'node_film.film']) await tap(page, `LayerLogin/${name}`);
}
