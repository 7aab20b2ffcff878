/*
 * Takes one new player through the login screens in a real browser, then back in by a reload and
 * from a second device. Each step needs what the one before has left: the account carries the
 * role, and the reload finds the login that the first visit has stored.
 */
import { test } from 'vitest';
import { Finger } from './Finger';
import { openPage } from './openPage';
import { enterAgain, giveAccount, skipFilm, tap } from './walk';

/**
 * The clock's last six digits keep the name short and make a clash with an earlier run unlikely:
 * 1700000012345 gives n12345. Account and role share it.
 */
const NAME = `n${Date.now() % 1_000_000}`;

test('from a new account to a role that is there again on the next visit, and on another device', async () => {
    const player = new Finger(await openPage());
    await player.tap('LayerLoginAccount/页签_登录');
    await player.type('LayerLoginAccount/input_name', NAME);
    await player.type('LayerLoginAccount/input_password', 'wrong');
    await player.tap('LayerLoginAccount/btn_ok');
    await player.read('LayerLoginAccount/text_error', '账号或密码错误');
    await giveAccount(player.page, NAME, 'secret', true);
    await player.tap('LayerLogin/btn_server');
    await player.tap('PanelServer/list.1');
    await player.screen('PanelServer', false);
    await tap(player.page, await skipFilm(player.page));

    await player.tap('LayerRegist/按钮_阵营_3');
    await player.read('LayerRegist/文本_阵营名', '赤炉军团');
    await player.type('LayerRegist/文本_名字', 'city');
    await player.tap('LayerRegist/按钮_创建');
    await player.read('tip.text_msg', '这个名字已有人用，换一个吧');
    await player.type('LayerRegist/文本_名字', NAME);
    await player.tap('LayerRegist/按钮_创建');
    await player.screen('SceneMainCity');

    await player.page.reload();
    await player.tap(await enterAgain(player.page));
    await player.screen('SceneMainCity');

    // This page gets a browser context of its own, so nothing stored helps it in. The first page
    // stays open, because the last step looks at it again.
    const second = new Finger(await openPage({ width: 1100, height: 700 }));
    await giveAccount(second.page, NAME, 'secret');
    await tap(second.page, await skipFilm(second.page));
    await second.screen('SceneMainCity');
    // The login that this device has kept is worth nothing any more.
    await player.screen('LayerLoginAccount');
});
