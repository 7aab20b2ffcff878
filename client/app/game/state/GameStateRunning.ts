import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { Pool } from '#framework/pool/Pool';
import { DI } from '../../controller/DI';
import { GameState } from '../GameState';

/** A role plays on a server. */
export class GameStateRunning extends GameState {
    static override readonly __cname = 'GameStateRunning';

    /** Makes everything ready for this one stay, and connects. */
    override async enter(): Promise<void> {
        const { GameStateMgr } = DI;
        const stay = ++GameStateMgr.enterGameStateTimes;
        const steps = [
            ['init_model', () => DI.ModelMgr.enter()],
            ['init_ctrl', () => DI.CtrlMgr.enter()],
            ['load_proto', this.loadProto],
            ['init_cache', () => DI.CacheMgr.init()],
        ] as const;
        for (const [name, run] of steps) {
            DI.submitCollect(`start_${name}`);
            await run();
            if (stay !== GameStateMgr.enterGameStateTimes) return;
            DI.submitCollect(`end_${name}`);
        }
        DI.submitCollect('start_connect_server');
        const isConnected = await DI.Net.connectServer();
        DI.submitCollect('end_connect_server');
        DI.submitCollect(isConnected ? 'connect_server_success' : 'connect_server_fail');
        if (!isConnected) GameStateMgr.switchToLogin();
    }

    private async loadProto(): Promise<void> {
        await DI.mainccCom.moduleMgr.loadModuleProto();
        await DI.Net.protoMgr.protoCoder.init();
    }

    override connectFail(): void {
        DI.showTip(FW.G_W('网络已断开'));
        DI.GameStateMgr.switchToLogin();
    }

    /** Leaves nothing behind. The connection is closed by the login that follows. */
    override async exit(): Promise<void> {
        DI.GameStateMgr.enterGameStateTimes++;
        DI.CtrlMgr.CtrlGuide.isEnable = false;
        await FW.Task.waitUntil(this.closeScreens, this, 5);
        await DI.ModelMgr.exit();
        await DI.CtrlMgr.exit();
        Pool.clearAllPool();
        DI.CacheMgr.clearAll();
    }

    /** True when none is left. A late reply may open one more, so they are closed anew each time. */
    private closeScreens(): boolean {
        UIMgr.instance.unLoadAll(true);
        return UIMgr.instance.getUILen() === 0;
    }
}
