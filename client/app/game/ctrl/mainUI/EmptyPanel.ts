import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** A panel that has its name and its place among the others, but nothing to show yet. */
class LayerEmptyPanel extends GameLayerUI.of('ui://公用节点/节点') {
    static override readonly __cname = 'LayerEmptyPanel';
}

const emptyPanel = (name: string) => GameLayerUIProxy.of(name, LayerEmptyPanel);

/** What favours the city. */
export const MainUIMainCityBuff = emptyPanel('MainUIMainCityBuff');
