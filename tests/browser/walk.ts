import type { Page } from 'playwright-core';

/** Milliseconds until what doesn't come counts as missing. */
const PATIENCE = 60_000;

/** Taps when something can be seen and no longer moves. */
export async function tap(page: Page, path: string): Promise<void> {
    const end = Date.now() + PATIENCE;
    for (let before = ''; Date.now() < end; await page.waitForTimeout(100)) {
        const place = await page.evaluate((name) => globalThis.ui?.at(name), path);
        const now = JSON.stringify(place);
        if (place?.shown && now === before) {
            return page.mouse.click(place.x + place.width / 2, place.y + place.height / 2);
        }
        before = now;
    }
    throw new Error(`there is no "${path}" to tap`);
}

/** Taps a button, and gives the milliseconds until the screen to which it leads is there. */
export async function open(page: Page, button: string, screen: string): Promise<number> {
    await tap(page, button);
    const begin = Date.now();
    const isOpen = (name: string): boolean => !!globalThis.ui?.screens?.().includes(name);
    await page.waitForFunction(isOpen, screen, { polling: 50, timeout: 2 * PATIENCE });
    return Date.now() - begin;
}

/**
 * Gives the button that leads on, into the largest city there is. A device remembers the player's login, and shows the film
 * once.
 */
export async function logIn(page: Page, isFirstTime = true): Promise<string> {
    if (!isFirstTime) return enterAgain(page);
    await giveAccount(page, 'late', 'test');
    return skipFilm(page);
}

/** The button for whom the device knows, once it says so. */
export async function enterAgain(page: Page): Promise<string> {
    const button = 'LayerLogin/按钮_登录';
    await page.waitForFunction((path) => globalThis.ui?.text(`${path}.title`) === '进入游戏', button);
    return button;
}

/** The same for somebody new, who chooses a name and a force at the end. */
export async function register(page: Page): Promise<string> {
    await giveAccount(page, 'newcomer', 'secret', true);
    await tap(page, await skipFilm(page));
    return 'LayerRegist/按钮_创建';
}

/** From the account dialog to the picture with the server. */
export async function giveAccount(page: Page, name: string, password: string, isNew = false): Promise<void> {
    await tap(page, `LayerLoginAccount/页签_${isNew ? '注册' : '登录'}`);
    await type(page, 'input_name', name);
    await type(page, 'input_password', password);
    if (isNew) await type(page, 'input_again', password);
    await tap(page, 'LayerLoginAccount/btn_ok');
    await tap(page, 'PanelLoginNotice/com_pub_layer.btn_close');
    await page.waitForFunction(() => !globalThis.ui!.screens!().includes('PanelLoginNotice'));
}

/** The first visit on a device, the agreement and the film, up to the last button. */
export async function skipFilm(page: Page): Promise<string> {
    for (const name of ['同意勾选框', '按钮_登录', 'node_film.film']) await tap(page, `LayerLogin/${name}`);
    return 'LayerLogin/按钮_确定';
}

async function type(page: Page, input: string, text: string): Promise<void> {
    await tap(page, `LayerLoginAccount/${input}`);
    await page.keyboard.press('ControlOrMeta+A');
    await page.keyboard.type(text);
}

/** What opens by itself on the server's first day, in whatever order. */
const GREETINGS = ['LayerCanlendar', 'LayerFirstRechargeAct'];

/** Closes them: they lie over the city. */
export async function passGreetings(page: Page): Promise<void> {
    for (let i = 0; i < GREETINGS.length; i++) {
        const open = await page.waitForFunction(
            (names) => names.find((name) => globalThis.ui?.screens?.().includes(name)),
            GREETINGS,
            { polling: 100, timeout: PATIENCE },
        );
        await close(page, (await open.jsonValue())!);
    }
}

/** Taps the button that closes a screen until it does: while something else is on its way, taps go nowhere. */
export async function close(page: Page, name: string): Promise<void> {
    const button = `${name}/com_pub_layer.btn_close`;
    await tap(page, button);
    const isOpen = (): Promise<boolean> => page.evaluate((one) => globalThis.ui!.screens!().includes(one), name);
    for (let i = 0; i < 10 && (await isOpen()); i++) {
        await page.waitForTimeout(1000);
        const place = await page.evaluate((path) => globalThis.ui!.at(path), button);
        if (place?.shown) await page.mouse.click(place.x + place.width / 2, place.y + place.height / 2);
    }
}
