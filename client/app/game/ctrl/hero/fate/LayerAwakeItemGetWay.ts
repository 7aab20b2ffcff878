/*
 * Shows what awakens a hero and lists the places to get it, each with a button that leads there.
 * The places come from the hero's row in the tables, and the auction is a special key beside those
 * of the goto table. Whether the auction is on is found out once, in initAsync, and used when its
 * button is clicked.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GoodsType } from '#app/ref/goodsRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { isAuctionOn } from '#app/game/ctrl/heroAuction/AuctionCalendar';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface AwakeItemGetWayParams {
    heroId: number;
    showUseBtn: boolean;
}

/** What awakens most heroes is sold where heroes are. */
const AUCTION = 'auction';
type Way = RefRows['goto']['key'] | typeof AUCTION;

/** Where there is what awakens a hero. */
export class LayerAwakeItemGetWay extends GameLayer.of('ui://英雄新/组件_英雄_觉醒道具途径')<AwakeItemGetWayParams> {
    static override readonly __cname = 'LayerAwakeItemGetWay';
    private isAuctionOpen = false;

    override async initAsync(): Promise<void> {
        this.isAuctionOpen = isAuctionOn(await DI.Ref.getEditiontlRefAll('auction', 'heroAuction'));
    }

    override init({ heroId, showUseBtn }: AwakeItemGetWayParams): void {
        const { com } = this;
        const row = DI.Ref.RefMgrawakeItemGetWay.getRef('resId', heroId);
        // Without a row the auction is the only way. A row with an empty list is something else:
        // it yields no ways, and the page below says so.
        const ways: readonly Way[] = row?.gotoKey ?? [AUCTION];
        com.tm('com_item').updateByRefId(heroPartId(heroId, GoodsType.heroAwake, DI.Ref));
        com.tm('text_name').text = awakenedName(DI.Ref.getRefNameById(heroId));
        com.setSelectedPage('使用按钮', showUseBtn ? '有' : '无');
        com.setSelectedPage('途径', ways.length ? '有' : '无');
        com.tm('text_tips').text = row?.tips ?? '';
        com.tm('按钮_使用').setClick(() => {
            // This window closes before the hero's own opens.
            this.unload();
            DI.CtrlMgr.CtrlHero.heroMain.load({ heroId });
        }, this);
        com.tm('list').init(this, this.drawWay);
        com.tm('list').update(ways, ways.length);
        com.toCenter();
    }

    private drawWay(_: number, row: Com<'ui://公用1/组件_物品信息_途径'>, key: Way): void {
        row.tm('text_name').text =
            key === AUCTION ? FW.G_W('英雄拍卖') : (DI.Ref.RefMgrgoto.getRef('key', key).gotoDesc ?? '');
        row.tm('btn_go').setClick(() => {
            if (key === AUCTION) this.toAuction();
            else DI.CtrlMgr.CtrlGoto.gotoFunction(key);
        }, this);
    }

    private toAuction(): void {
        // Tells the state at the opening of this window; when the auction is off the player gets a
        // tip instead.
        if (this.isAuctionOpen) DI.CtrlMgr.CtrlHeroAuction.openHeroAuction();
        else DI.showTip(FW.G_W('请留意后续活动'));
    }
}

export const AwakeItemGetWay = GameLayerProxy.of('AwakeItemGetWay', LayerAwakeItemGetWay);
