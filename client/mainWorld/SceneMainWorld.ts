import { DI } from '#app/controller/DI';
import { RequestWorldCityList } from '#app/generated/requestMsg/RequestWorldMsg';
import { GameScene } from '#app/game/uiBase/GameScene';
import { GameSceneProxy } from '#app/game/uiBase/GameSceneProxy';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { MainWorldEcs } from './MainWorldEcs';
import { MainUIMinMap } from './minMap/LayerMainUIMinMap';
import { MainWorldMinMap } from './minMap/LayerMainWorldMinMap';

/** The world as a place where the player is. What lies there is built by `MainWorldEcs`, step by step. */
export class SceneMainWorld extends GameScene.of('ui://主城世界/组件_主界面') {
    static override readonly __cname = 'SceneMainWorld';

    override init(): void {
        void MainWorldEcs.instance.init(this.com.tm('stageCom'));
    }

    /** What was told when the player entered may be old: he sees the cities as they are now. */
    override async enterAsync(): Promise<void> {
        await this.ask(RequestWorldCityList);
    }

    override releaseAsync(): Promise<void> {
        return MainWorldEcs.instance.takeDown();
    }
    override release(): void {
        DI.CtrlMgr.CtrlMainUI.unloadWorldUI();
        // They show what is in view.
        UIProxyMgr.instance.getUIProxy(MainUIMinMap)?.unload();
        UIProxyMgr.instance.getUIProxy(MainWorldMinMap)?.unload();
        MainWorldEcs.instance.unload();
    }
}

export class MainWorld extends GameSceneProxy {
    static override readonly __cname = 'MainWorld';
    getUIClass() {
        return SceneMainWorld;
    }

    /** The world opens with a chapter; the player reads which. */
    override load(): boolean {
        const { CtrlLoading } = DI.CtrlMgr;
        if (this.isLoad || !DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', true)) return false;
        CtrlLoading.showLoadingView();
        CtrlLoading.autoUpdateLoadingView(30, 1, 96);
        return super.load();
    }
}
