/*
 * Fills DI with the shared services as soon as the module is loaded, and leaves a global callback
 * by which the game is started later. Until that callback is called with the manifest address and
 * the start component, no App exists.
 */
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { NetMgr } from '#framework/net/NetMgr';
import { throwAside } from '#framework/utils/throwAside';
import { host } from '#platform/host/host';
import { askToTryAgain } from '#platform/ui/insist';
import { App } from './App';
import { type AllCtrls, CtrlMgr } from './controller/CtrlMgr';
import { DI } from './controller/DI';
import { DIEventCenter } from './controller/event/DIEventCenter';
import { type AllModels, ModelMgr } from './controller/ModelMgr';
import type { StartComponent } from './controller/StartComponent';
import { GameStateMgr } from './game/GameStateMgr';
import { SDKMgr } from './game/model/sdk/SDKMgr';
import { SDKUtil } from './game/model/sdk/SDKUtil';
import { CacheMgr } from './net/CacheMgr';
import { Ref } from './ref/Ref';

/* The entry of the bundle "app". */

declare global {
    /** Starts the game. */
    var initAppCallback: ((manifestUrl: string, startComponent: StartComponent) => void) | undefined;
}

DI.Ref = Ref.instance;
// Framework code that reads FW and game code that reads DI must see the same records, so both get
// one instance.
DI.CacheMgr = FW.CacheMgr = CacheMgr.instance;
DI.Net = NetMgr.instance.Get();
DI.DIEvent = DIEventCenter.instance;
DI.toolSet = ToolSet.createToolSet();
DI.SDKMgr = new SDKMgr();
DI.SDkUti = SDKUtil.instance;
// These ask for the others while they are made.
DI.GameStateMgr = new GameStateMgr();
DI.ModelMgr = new ModelMgr() as AllModels;
DI.CtrlMgr = new CtrlMgr() as AllCtrls;

globalThis.initAppCallback = (manifestUrl, startComponent) => {
    // Both values are in DI before App is constructed, so its start can read them.
    DI.manifestUrl = manifestUrl;
    DI.mainccCom = startComponent;
    globalThis.beCallByNativeWithInfo = App.beCallByNativeWithInfo;
    // When the start is rejected, the restart waits until the player has answered the prompt.
    new App().start().catch(async (error) => {
        throwAside(error);
        await askToTryAgain(FW.G_W('游戏启动失败，请点击屏幕重试'));
        host.restart();
    });
};
