/*
 * Loops a glow around the screen and, if the city map offers a place for it, a warning sign on
 * that map. The glow belongs to this layer, but the sign is a child of the map, so the two are set
 * up together on entering and the sign is deleted separately on release.
 */
import { LayerOrder } from '#framework/layer/LayerOrder';
import { fitToStage } from '#framework/layer/stagePlaces';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

const ON_MAP = 0.8;

/** The alarm: the edges of the screen glow, and a sign stands over the gun at the wall. */
export class LayerGuideShowWarn extends GameLayer.of('ui://新手剧情_特效/组件_特效_新手_警报_红框') {
    static override readonly __cname = 'LayerGuideShowWarn';
    private sign: Com | undefined;

    override getHasBackground(): boolean {
        return false;
    }

    protected override fitContainer(): void {
        fitToStage(this.container);
    }

    override enter(): void {
        // A count of -1 repeats the animation without end; it has no end at which the layer would
        // close itself.
        this.com.toFullCenter().tmt('t0').play(undefined, -1);
        // Nobody is kept from what lies below.
        this.container.touchable = false;
        const map = DI.CtrlMgr.CtrlMainCity.mainCityEcs.mainCityDecorateAboveBuildingSystem?.guide_Com();
        const place = map?.tm('组件_三角_警报');
        // Without the map or its marker the alarm is the glow alone, and the sign stays undefined.
        if (!map || !place) return;
        this.sign = FW.FairyMgr.createCom('ui://新手剧情_特效/组件_特效_新手_警报_三角')!;
        // Half of the scaled size is taken off to centre the sign on the marker: one that is 100
        // wide covers 80 at this scale and starts 40 to the left.
        this.sign.setPosition(place.x - (ON_MAP * this.sign.width) / 2, place.y - (ON_MAP * this.sign.height) / 2);
        this.sign.scaleX = this.sign.scaleY = ON_MAP;
        map.addChild(this.sign);
        this.sign.tmt('t0').play(undefined, -1);
    }

    override release(): void {
        // The sign hangs on the map and would stay there after the layer has gone.
        FW.FairyMgr.deleteObject(this.sign);
    }
}

export class GuideShowWarn extends GameLayerProxy {
    static override readonly __cname = 'GuideShowWarn';
    getUIClass() {
        return LayerGuideShowWarn;
    }
    override getSortOrder(): number {
        return LayerOrder.Guide - 1;
    }
    override getIsRedsident(): boolean {
        return true;
    }
}
