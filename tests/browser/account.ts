import type { Finger } from './Finger';

/** From the account dialog to the picture with the server. */
export async function logIn(player: Finger, name: string, isNew: boolean, password = 'secret'): Promise<void> {
    if (isNew) await player.tap('LayerLoginAccount/页签_注册');
    await player.type('LayerLoginAccount/input_name', name);
    await player.type('LayerLoginAccount/input_password', password);
    if (isNew) await player.type('LayerLoginAccount/input_again', password);
    await player.tap('LayerLoginAccount/btn_ok');
    await player.tap('PanelLoginNotice/com_pub_layer.btn_close');
    await player.screen('PanelLoginNotice', false);
}

/** The first visit on a device: the agreement, and the film. */
export async function skipFilm(player: Finger): Promise<void> {
    await player.tap('LayerLogin/同意勾选框');
    await player.tap('LayerLogin/按钮_登录');
    await player.tap('LayerLogin/node_film.film');
    await player.tap('LayerLogin/按钮_确定');
}
