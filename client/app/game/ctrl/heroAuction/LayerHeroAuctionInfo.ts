/*
 * Fills a layer from a hero id with the hero himself and the talents that ModelHero gives as
 * awakened, one to a line. Its button leads on to the hero's own layer.
 */
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What the awakening brings to the hero who is up for auction. Loaded with his id. */
export class LayerHeroAuctionInfo extends GameLayer.of('ui://英雄拍卖/组件_拍卖_英雄详情')<number> {
    static override readonly __cname = 'LayerHeroAuctionInfo';

    override init(heroId: number): void {
        const { com } = this;
        com.tm('hero').updateByRefId(heroId, undefined, 0, true);
        com.tm('text_talents').text = DI.ModelMgr.ModelHero.getTalents(heroId).awakened.join('\n');
        com.tm('btn_info').setClick(() => {
            // The layer closes itself first, so it isn't left open behind the hero's layer.
            this.unload();
            DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId, evolute: true });
        }, this);
    }
}

export const HeroAuctionInfo = GameLayerProxy.of('HeroAuctionInfo', LayerHeroAuctionInfo);
