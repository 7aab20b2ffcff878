/*
 * Shows a series of full-screen pictures with text, one for each number that the proxy was loaded
 * with. Opening and tapping run the same method, which takes the next number, looks up its row and
 * either fills the page or unloads the layer.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { DI } from '#app/controller/DI';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Moments of the story, one after the other; a tap goes on. Loaded with their numbers, the rows "story_" of `guideConfig`. */
export class LayerGuideStroy extends GameLayer.of('ui://新手剧情_特效/组件_新手剧情')<readonly number[]> {
    static override readonly __cname = 'LayerGuideStroy';
    private page = 0;

    override getHasBackground(): boolean {
        return false;
    }

    override init(): void {
        this.com.toFullCenter();
        this.answerTaps(this.showNext);
        this.showNext();
    }

    private showNext(): void {
        // The page is advanced as it is read. Loaded with 3 and 4, the first call shows story_3
        // and a tap story_4; the next tap reads past the end, finds no row and closes. A number
        // without a row ends the story in the same way, even if others follow.
        const number = this.proxy.initParams[this.page++];
        const row = DI.Ref.RefMgrguideConfig.getRef('key', `story_${number}`);
        if (!row) return void this.unload();
        this.com.tm('bg').url = ResourceMgr.handlePath(fullScreenPicture(row.picture ?? ''));
        this.com.tm('text').text = FW.G_W(row.text ?? '');
        this.com.tmt('t0').play();
    }
}

export class GuideStroy extends GameLayerProxy<readonly number[]> {
    static override readonly __cname = 'GuideStroy';
    getUIClass() {
        return LayerGuideStroy;
    }
    override getSortOrder(): number {
        return LayerOrder.Guide;
    }
}
