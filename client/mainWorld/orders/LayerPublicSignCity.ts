/*
 * Sets, changes or removes the mark on a city. The page of `类型` holds the choice between attack
 * and defence: `init` sets it from the type passed in, and the button reads it back at the tap, so
 * a switch made in between counts. Both buttons end in `sign`, which closes the dialog once the
 * request has succeeded.
 */
import { DI } from '#app/controller/DI';
import { GameOrder, LONGEST_MARK } from '#app/game/model/world/orderRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface MarkParams {
    cityId: number;
    /** What stands there already; '' for a new mark. */
    notice: string;
    type: number;
}

/** An officer writes over a city what his force is to do there. */
export class LayerPublicSignCity extends GameLayer.of('ui://世界弹窗/组件_城池标记')<MarkParams> {
    static override readonly __cname = 'LayerPublicSignCity';

    override init({ cityId, notice, type }: MarkParams): void {
        const { com } = this;
        const input = com.tm('com_notice.input');
        this.setTitle(DI.Ref.RefMgrcity.getRef('id', cityId)!.name);
        // Any type other than `DEFENCE_MARK` opens on attack.
        com.setSelectedPage('类型', type === GameOrder.DEFENCE_MARK ? '防守' : '进攻');
        com.setSelectedPage('已标记', notice ? '是' : '否');
        input.maxLength = LONGEST_MARK;
        input.text = notice;
        com.tm('btn_ok').setClick(() => {
            const isAttack = com.getSelectedPage('类型') === '进攻';
            void this.sign(cityId, isAttack ? GameOrder.ATTACK_MARK : GameOrder.DEFENCE_MARK, input.text);
        }, this);
        // Type 0 takes the mark away; the notice is left out and goes as ''.
        com.tm('btn_remove').setClick(() => void this.sign(cityId, 0), this);
    }

    private async sign(cityId: number, type: number, notice = ''): Promise<void> {
        // After a failure the dialog stays, with the text as it was typed.
        if (await DI.ModelMgr.ModelMainWorldCity.requestCitySign(cityId, type, notice)) this.unload();
    }
}

export const PublicSignCity = GameLayerProxy.of('PublicSignCity', LayerPublicSignCity);
