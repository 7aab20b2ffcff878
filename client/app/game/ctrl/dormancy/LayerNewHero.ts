import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface NewHeroes {
    ids: readonly number[];
}

/** Presents the heroes who have joined the player, one for each tap. */
export class LayerNewHero extends GameLayer.of('ui://公用1/组件_获得英雄')<NewHeroes> {
    static override readonly __cname = 'LayerNewHero';

    override init(): void {
        this.com.tm('eff_show').setHeadType(effectHeadType.huode);
        this.com.tm('按钮_空').setClick(this.showEff, this);
        this.showEff();
    }

    /** The next one, or the end. */
    private showEff(): void {
        const [heroId, ...ids] = this.proxy.initParams.ids;
        this.proxy.initParams = { ids };
        if (!heroId) {
            this.unload();
            return;
        }
        this.com.tm('hero').updateByRefId(heroId, DI.CacheMgr.getCmdHero(heroId)?.level);
        this.com.tmt('t0').play();
        FW.playSound('hero');
    }
}

export const NewHero = GameLayerProxy.of('NewHero', LayerNewHero);
