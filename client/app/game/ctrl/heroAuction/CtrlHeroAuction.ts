import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { HeroAuction } from './LayerHeroAuction';
import { HeroAuctionInfo } from './LayerHeroAuctionInfo';

/** Heroes that go to whoever bids most. */
export class CtrlHeroAuction extends CtrlBehavior {
    static override readonly __cname = 'CtrlHeroAuction';
    private readonly heroAuction = this.createUI(HeroAuction);
    readonly heroAuctionInfo = this.createUI(HeroAuctionInfo);

    /** Whoever looks has seen what the badge tells of. */
    openHeroAuction(): void {
        const remind = DI.CacheMgr.getCmdRemind(CmdRemindType.hero_auction);
        if (remind) remind.number = 0;
        this.heroAuction.load();
    }
}
