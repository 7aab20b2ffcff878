import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

class LayerClosed extends GameLayer.of('ui://公用节点/节点')<any> {
    static override readonly __cname = 'LayerClosed';
}

/** A screen that has its name and its callers, but isn't open to players yet: they read so. */
const closed = <Params = void>(name: string) =>
    class extends GameLayerProxy<Params> {
        static override readonly __cname = name;
        getUIClass() {
            return LayerClosed;
        }
        override load(_params: Params): boolean {
            DI.CtrlMgr.CtrlTip.showNotOpen();
            return false;
        }
    };

export const BuildGet = closed('BuildGet');
export const MainCityCrisisRelief = closed<unknown>('MainCityCrisisRelief');
