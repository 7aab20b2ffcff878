/*
 * Takes one building id off a shared static list, shows that building's icon and name above a
 * countdown, and closes itself at zero. On exit it asks the controller for the next one while ids
 * remain. Ids must be in the list before the window opens, because init pops one straight away.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** A new building, shown for three seconds. Whoever has more to show puts their ids into the list: one follows the other. */
export class LayerBuildGetTip extends GameLayer.of('ui://建筑系统/组件_恭喜获得建筑') {
    static override readonly __cname = 'LayerBuildGetTip';
    /** The last one is shown first. */
    static readonly OPEN_LIST: number[] = [];
    private secondsLeft = 3;

    override init(): void {
        const id = LayerBuildGetTip.OPEN_LIST.pop();
        const building = DI.Ref.RefMgrbuilding.getRef('resId', id ?? 0);
        // An empty list is looked up as id 0. An id without a row closes the window at once.
        if (!building) {
            this.unload();
            return;
        }
        const { com } = this;
        com.tm('eff_show').setHeadType(effectHeadType.huode);
        com.setSelectedIndex('c_showType', 0);
        com.tm('icon').url = ResourceMgr.handlePath(building.icon);
        com.tm('text_name').text = building.name;
        FW.playSound('star');
        this.toolSet.addTimer(1000, this.countDown, this);
        // Called now so that 3 is seen immediately; the timer then shows 2 and 1, and its third
        // tick finds 0 and closes.
        this.countDown();
    }

    private countDown(): void {
        const text = this.com.tm('text_time');
        if (this.secondsLeft) text.setVar('time', this.secondsLeft--).flushVars();
        else this.unload();
    }

    override exit(): void {
        if (LayerBuildGetTip.OPEN_LIST.length) DI.CtrlMgr.CtrlTip.showBuildGet();
    }
}

export const ProxyBuildGetTip = GameLayerProxy.of('ProxyBuildGetTip', LayerBuildGetTip);
