import { expect, test } from 'vitest';
import { Finger } from './Finger';
import { openPage } from './openPage';

test('the page shows its first picture until the login is there', async () => {
    const page = await openPage();
    await page.reload();
    const picture = () => page.evaluate(() => globalThis.ui?.at('FirstLoadingSprite'));
    await expect.poll(picture, { interval: 20, timeout: 20_000 }).toMatchObject({ x: 0, width: 375, shown: true });
    await new Finger(page).screen('LayerLogin');
    expect(await picture()).toBeUndefined();
});
