import { DI } from '#app/controller/DI';
import { GameScene } from '#app/game/uiBase/GameScene';
import { GameSceneProxy } from '#app/game/uiBase/GameSceneProxy';
import { MainCityEcs } from './ecs/MainCityEcs';

/** The stage of the player's city. What stands on it is built by `MainCityEcs`, step by step, once the scene is there. */
export class SceneMainCity extends GameScene.of('ui://主城地图/组件_主城') {
    static override readonly __cname = 'SceneMainCity';

    override enter(): void {
        void this.build();
    }

    private async build(): Promise<void> {
        if (!(await MainCityEcs.instance.init(this.com))) return;
        DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish = true;
        this.becomeTop();
    }

    /** What has waited until the player is back. */
    override becomeTop(): void {
        DI.CtrlMgr.CtrlRechargeTriggerGift.checkIsFirst();
        void MainCityEcs.instance.mainCityBaseMassSystem?.showGrowth();
    }

    override releaseAsync(): Promise<void> {
        return MainCityEcs.instance.takeDown();
    }
    override release(): void {
        DI.CtrlMgr.CtrlMainUI.unloadMainUI();
        DI.CtrlMgr.CtrlMainUI.mainUIMainCityBuff.unload();
        MainCityEcs.instance.unload();
    }
}

export const MainCity = GameSceneProxy.of('MainCity', SceneMainCity);
