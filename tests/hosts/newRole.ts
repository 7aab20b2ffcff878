/*
 * Walks from the notice through the login to the naming screen and resolves once the main city
 * reports that entering is finished. Taps are bound to their screens, so the notice has to be gone
 * before the login is used.
 */
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Input } from '#platform/ui/text/Input';
import type { TestGame } from '../TestGame';

/** From the notice after a first login to the city of a new role. */
export async function createRole(game: TestGame, name: string): Promise<void> {
    (await game.screen('LoginNotice')).tap('com_pub_layer.btn_close');
    await game.until(() => !UIMgr.instance.getProxyByName('LoginNotice'));
    const login = await game.screen('Login');
    login.tap('同意勾选框');
    login.tap('按钮_登录');
    await game.run(1000);
    // The film comes between login and naming only if the version data asks for it.
    if (DI.ModelMgr.ModelPublicData.versionData!.isPlayCG()) {
        login.tap('node_film');
        await game.run(100);
        login.tap('按钮_确定');
    }
    const regist = await game.screen('Regist');
    regist.at<Input>('文本_名字').text = name;
    regist.tap('按钮_创建');
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
}
