/*
 * Takes the graphics context away from the running game, gives it back, and waits until the login
 * dialog looks exactly as before.
 */
import { expect, test } from 'vitest';
import { Finger, PATIENCE } from './Finger';
import { openPage } from './openPage';

test('all pictures come back after the graphics card was away', async () => {
    const page = await openPage();
    const player = new Finger(page);
    await player.find('LayerLoginAccount/btn_ok');
    // The dialog stands still, and its parts come from several files.
    const { x, y, width, height } = await page.evaluate(() => globalThis.ui!.at('LayerLoginAccount/')!);
    const clip = { x, y, width, height };
    // As text, two screenshots can be compared with `===`; a single different pixel makes them
    // unequal.
    const look = async (): Promise<string> => (await page.screenshot({ clip })).toString('base64');
    const before = await look();
    // Asking again for the same kind of context returns the one the game draws with. The pause
    // lets the loss be reported before the context is restored.
    await page.evaluate(async () => {
        const context = document.querySelector('canvas')!.getContext('webgl2')!;
        const card = context.getExtension('WEBGL_lose_context')!;
        card.loseContext();
        await new Promise((resolve) => setTimeout(resolve, 100));
        card.restoreContext();
    });
    const isSame = async (): Promise<boolean> => (await look()) === before;
    await expect.poll(isSame, { timeout: PATIENCE, interval: 300 }).toBe(true);
});
