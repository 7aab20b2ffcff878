/*
 * Explains what a diamond city yields by the hour, for how many hours at most, what the first
 * capture brings and when such cities can be attacked. All the numbers come from the reference
 * tables, so a change there needs none here.
 */
import { DI } from '#app/controller/DI';
import { CityType } from '#app/game/model/world/cityRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { whenOpen } from './attackTime';

/** What it brings to take one of the cities that yield diamonds. */
export class LayerWorldCityDiamondsTip extends GameLayer.of('ui://世界弹窗/组件_钻石城说明') {
    static override readonly __cname = 'LayerWorldCityDiamondsTip';

    override init(): void {
        const { com } = this;
        const valueOf = (key: 'hourDiamond' | 'maxHour'): number => DI.Ref.RefMgrgameConfig.getRef('key', key).value;
        // The table must have a row for this type; an empty initTax is allowed and shows 0.
        const { initTax } = DI.Ref.RefMgrcityType.getRef('type', CityType.diamonds)!;
        // Variables set on a text appear only once flushVars runs, so it closes each chain.
        com.tm('text_hour').setVar('hour', valueOf('hourDiamond')).setVar('max', valueOf('maxHour')).flushVars();
        com.tm('text_first')
            .setVar('first', initTax[0]?.number ?? 0)
            .flushVars();
        com.tm('text_time').setVar('time', whenOpen(CityType.diamonds)).flushVars();
        com.tm('btn_ok').setClick(this.unload, this);
    }
}

export const WorldCityDiamondsTip = GameLayerProxy.of('WorldCityDiamondsTip', LayerWorldCityDiamondsTip);
