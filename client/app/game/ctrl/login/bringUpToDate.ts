import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { NoRoom } from '#platform/host/AssetManager';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil, type UpdateResult } from '#app/game/model/hotUpdate/HotUpdateUtil';
import type { OnFail } from './PanelUpdate';

/** A tenth of a megabyte: nobody makes less room. */
const TENTH = (1024 * 1024) / 10;

/**
 * Looks for a newer application, then for newer files, which `load` brings. Ends when the player may log in; never, when
 * the game starts anew with what has come.
 */
export async function bringUpToDate(load: (onFail: OnFail) => void): Promise<void> {
    const { inst } = HotUpdateUtil;
    if (inst.needsApp()) return offerApp();
    const answer = await inst.checkUpdate();
    if (answer === 'no') FW.Log.log('不需要更新');
    else if (answer === 'yes') {
        const result = await new Promise<UpdateResult>(load);
        if (result instanceof NoRoom) await tellMissing(result);
        else DI.showTip(FW.G_W('更新失败，先以当前版本进入游戏'));
    } else {
        FW.Log.warn('检查更新失败');
        DI.showTip(FW.G_W('检查更新失败，先以当前版本进入游戏'));
    }
}

/** He reads it before he plays: only he can make room. */
function tellMissing({ missing }: NoRoom): Promise<void> {
    return new Promise((resolve) => {
        const caller = {};
        const megabytes = Func.getSizeByteToM(Math.ceil(missing / TENTH) * TENTH);
        DI.CtrlMgr.CtrlTip.showPanelTip({
            title: FW.G_W('存储空间不足'),
            tip: FW.G_W(`更新还差 ${megabytes} 空间。请清理手机后重新打开游戏，这次先以当前版本进入。`),
            btn2Text: FW.G_W('进入游戏'),
            leftCallbackCaller: caller,
            leftCallback: resolve,
            rightCallbackCaller: caller,
            rightCallback: resolve,
        });
    });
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
