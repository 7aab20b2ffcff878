/*
 * Plays the opening animation over the full screen and unloads itself when that ends; a tap
 * unloads it sooner.
 */
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The player opens his eyes. */
export class LayerGuideOpen extends GameLayer.of('ui://新手引导/组件_新手引导_开场') {
    static override readonly __cname = 'LayerGuideOpen';

    protected override get coreHeight(): number {
        return 500;
    }

    override getHasBackground(): boolean {
        return false;
    }

    /**
     * Both ways out are set up here and lead to the same unload, so nothing else in this class has
     * to watch for the end.
     */
    override init(): void {
        this.com.toFullCenter();
        this.com.tmt('t0').play(() => this.unload());
        // Whoever has slept enough.
        this.answerTaps(this.unload);
    }
}

export class GuideOpen extends GameLayerProxy {
    static override readonly __cname = 'GuideOpen';
    getUIClass() {
        return LayerGuideOpen;
    }
    override getSortOrder(): number {
        return 3;
    }
}
