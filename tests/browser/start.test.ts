import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('the page shows its first picture and comes up to the login', async () => {
    const page = await openPage();
    const isAtLogin = page.waitForEvent('console', (line) => line.text().includes('GameStateLogin enter end'));
    await page.reload();
    const picture = () => page.evaluate(() => globalThis.ui?.at('FirstLoadingSprite'));
    await expect.poll(picture).toMatchObject({ x: -37.5, width: 450, shown: true });
    await isAtLogin;
    expect(await picture()).toMatchObject({ shown: true });
});
