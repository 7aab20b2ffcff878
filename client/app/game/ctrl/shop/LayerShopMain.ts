/*
 * Builds the row of shop tabs and opens the one that was asked for by name. `initAsync` has to
 * finish before `init`: it finds out whether the auction shop is open, which may take loading a
 * table, and `init` filters the tabs by that answer. Until then the flag is false and the auction
 * tab would be left out.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { isAuctionOn } from '../heroAuction/AuctionCalendar';
import { ProxyTabShopArena } from './TabShopArena';
import { ProxyTabShopHeroAuction } from './TabShopHeroAuction';
import { ProxyTabShopHeroSpirit } from './TabShopHeroSpirit';
import { ProxyTabShopMoney } from './TabShopMoney';
import { ProxyTabShopPlanC } from './TabShopPlanC';
import { ProxyTabShopResource } from './TabShopResource';
import { ProxyTabShopSkill } from './TabShopSkill';

/** From the left. Those that are unlisted open only by name. */
const TABS = [
    { title: '资源商店', Tab: ProxyTabShopResource, sign: '资源', badge: RedDotType.RDShopResource },
    { title: '技能商店', Tab: ProxyTabShopSkill, sign: '技能' },
    { title: '勋章商店', Tab: ProxyTabShopHeroSpirit, sign: '英灵' },
    { title: '竞技商店', Tab: ProxyTabShopArena, sign: '竞技' },
    { title: '拍卖商店', Tab: ProxyTabShopHeroAuction, sign: '觉醒', isUnlisted: true },
    { title: '钞票商店', Tab: ProxyTabShopMoney, sign: '钞票', isUnlisted: true },
    { title: '战令商店', Tab: ProxyTabShopPlanC, sign: '战令', isUnlisted: true },
];

/** The shops for the game's own currencies, each behind a tab. Loaded with the name of one, or with none. */
export class LayerShopMain extends GameLayer.of('ui://商店/组件_商店_主界面')<string | undefined> {
    static override readonly __cname = 'LayerShopMain';
    private isAuctionShopOpen = false;

    override async initAsync(): Promise<void> {
        const isOld = DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.heroAuctionShop);
        // While the server activity is on, `&&` stops at `!isOld`: the table isn't loaded and the
        // auction tab stays closed.
        this.isAuctionShopOpen = !isOld && isAuctionOn(await DI.Ref.getEditiontlRefAll('auction', 'heroAuction'));
    }

    override init(tabName?: string): void {
        // Listed tabs always pass. An unlisted one passes only if its own name was asked for and
        // it is open: no name gives the four listed tabs, the name of `ProxyTabShopMoney` gives
        // five.
        const tabs = TABS.filter(
            ({ Tab, isUnlisted }) => !isUnlisted || (Tab.__cname === tabName && this.checkTabOpen(tabName)),
        );
        // Each entry is copied, so `TABS` keeps its untranslated titles and they are translated
        // anew at each opening.
        const rows = tabs.map((one) => ({ ...one, title: FW.G_W(one.title), icon: `ui://商店/图标_商店_${one.sign}` }));
        this.setTabRows(this.com.tm('com_tabs'), rows, tabName);
    }

    /**
     * No name gives false. Only the auction shop depends on the flag; any other name gives true,
     * without a look at whether it is in `TABS`.
     */
    checkTabOpen(tabName?: string): boolean {
        return !!tabName && (tabName !== ProxyTabShopHeroAuction.__cname || this.isAuctionShopOpen);
    }
}

export const ProxyShopMain = GameLayerProxy.of('ProxyShopMain', LayerShopMain);
