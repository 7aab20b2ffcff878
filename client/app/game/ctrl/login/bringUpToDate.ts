import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil } from '#app/game/model/hotUpdate/HotUpdateUtil';

/**
 * Looks for a newer application, then for newer files, which `load` brings. Ends when the player may log in; never, when
 * the game starts anew with what has come.
 */
export async function bringUpToDate(load: (onFail: () => void) => void): Promise<void> {
    const { inst } = HotUpdateUtil;
    if (inst.needsApp()) return offerApp();
    const answer = await inst.checkUpdate();
    if (answer === 'no') FW.Log.log('不需要更新');
    else if (answer === 'yes') {
        await new Promise<void>(load);
        DI.showTip(FW.G_W('更新失败，先以当前版本进入游戏'));
    } else {
        FW.Log.warn('检查更新失败');
        DI.showTip(FW.G_W('检查更新失败，先以当前版本进入游戏'));
    }
}

function offerApp(): Promise<void> {
    return new Promise((resolve) => {
        const caller = {};
        DI.CtrlMgr.CtrlTip.showPanelTip({
            title: FW.G_W('发现新版本'),
            tip: FW.G_W('游戏有了新的安装包，请下载安装。'),
            isDouble: true,
            btn1Text: FW.G_W('以后再说'),
            btn2Text: FW.G_W('前往下载'),
            leftCallbackCaller: caller,
            leftCallback: resolve,
            rightCallbackCaller: caller,
            rightCallback: () => {
                HotUpdateUtil.inst.downloadApp();
                resolve();
            },
        });
    });
}
