import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Tells whoever would fight a beast that none of his heroes is there, and sends some. Loaded with the city's id. */
export class LayerMonsterInvasionTipNotArmy extends GameLayer.of('ui://异兽入侵/组件_异兽入侵_无部队')<number> {
    static override readonly __cname = 'LayerMonsterInvasionTipNotArmy';

    override init(cityId: number): void {
        const { com } = this;
        const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
        com.setSelectedPage('城池', isOwn ? '己方' : '他方');
        com.tm('text_desc').setVar('city', DI.Ref.RefMgrcity.getRef('id', cityId)!.name).flushVars();
        com.tm('btn_ok').setClick(() => {
            this.unload();
            if (!isOwn) return;
            void DI.CtrlMgr.getCtrlMainWorld((world) => world.mainWorldGotoCity.load({ cityId, type: 'goto' }));
        }, this);
    }
}

export const MonsterInvasionTipNotArmy = GameLayerProxy.of('MonsterInvasionTipNotArmy', LayerMonsterInvasionTipNotArmy);
