/*
 * Checks the start of the page twice: once with everything arriving, where the first picture must
 * give way to the login, and once with a file that stays lost until the player tries again.
 */
import { expect, test } from 'vitest';
import { Finger, PATIENCE } from './Finger';
import { openPage } from './openPage';

test('the page shows its first picture until the login is there', async () => {
    const page = await openPage();
    await page.reload();
    const picture = () => page.evaluate(() => globalThis.ui?.at('FirstLoadingSprite'));
    await expect.poll(picture, { interval: 20, timeout: PATIENCE }).toMatchObject({ x: 0, width: 375, shown: true });
    await new Finger(page).screen('LayerLogin');
    expect(await picture()).toBeUndefined();
});

// The routes are lifted before the tap on `TryAgain`, because the new attempt would otherwise be
// lost too.
test('a file that is lost for long holds the start up only until the player tries again', async () => {
    const page = await openPage({ lost: /\/version-/ });
    const player = new Finger(page);
    await player.find('TryAgain');
    await page.unrouteAll();
    await player.tap('TryAgain');
    await player.screen('LayerLogin');
});
