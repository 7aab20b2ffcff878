import { sizeOfBattles } from '#framework/layer/stagePlaces';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { LayerMainChat } from '#app/game/ctrl/mainUI/LayerMainChat';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

export class BattleUIChat extends GameLayerUIProxy {
    static override readonly __cname = 'BattleUIChat';
    getUIClass() {
        return LayerBattleUIChat;
    }
    /** Over the battle, not with the bars of the city. */
    override getSortOrder(): number {
        return LayerOrder.def;
    }
}

/** What is said while one watches a battle. */
export class LayerBattleUIChat extends LayerMainChat {
    static override readonly __cname = 'LayerBattleUIChat';

    protected override get wantedSize(): number {
        return sizeOfBattles();
    }
    /** The corner below it is taken. */
    protected override get wantsSideways(): boolean {
        return false;
    }

    override init(): void {
        super.init();
        this.com.setSelectedPage('底', '有');
    }
}
