import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { GoodsType } from '#app/ref/goodsRules';
import { auctionTimes, startDay, type AuctionCalendar as Days } from '#app/game/model/heroAuction/auctionRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { TimeUtil } from '#app/utils/TimeUtil';

type Row = RefRows['heroAuction_1'];

const ORANGE = 4;

/** The days of the auction as the player's server has them. */
export function auctionDays(): Days {
    const { ModelServer, ModelTime } = DI.ModelMgr;
    const isOld = ModelServer.getIsSeverActivityOpen(enumActivityOpen.heroAuction_startday_old);
    return { startDay: startDay(isOld, DI.Ref), openedAt: ModelTime.getServerStartDate(), timeZone: TimeUtil.timeZone };
}

/** Whether heroes are, or will be, up for auction: their last day isn't over. Some servers show it for the whole first season. */
export function isAuctionOn(rows: readonly Row[]): boolean {
    const last = rows.at(-1);
    const { ModelServer } = DI.ModelMgr;
    if (ModelServer.serverSeasons > 1 || !last) return false;
    return (
        ModelServer.getIsSeverActivityOpen(enumActivityOpen.heroAuctionShop) ||
        TimeUtil.now() < auctionTimes(last.id, auctionDays()).shopEnd
    );
}

/** When the next hero will be won, or bids for him begin; after the last one, when his fragments are no longer for sale. */
export function auctionEnd(rows: readonly Row[]): number {
    const now = TimeUtil.now();
    const times = rows.map(({ id }) => auctionTimes(id, auctionDays()));
    const next = times.find(({ end }) => end > now);
    if (next) return next.start > now ? next.start : next.end;
    return times.at(-1)?.shopEnd ?? 0;
}

/** Whether fragments of heroes of any colour are sold. */
const isAnySold = (): boolean => DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.auction_5);

const qualityOf = ({ heroId }: Row): number => DI.Ref.RefMgrhero.getRef('resId', heroId)!.quality;
/** The hero is won, but his fragments are never sold. */
const isRestricted = (row: Row): boolean => !isAnySold() && qualityOf(row) < ORANGE;

/** A day's fragments can't be bought any more. */
function isClosed(row: Row): boolean {
    const { end, shopEnd } = auctionTimes(row.id, auctionDays());
    return TimeUtil.now() >= (isRestricted(row) ? end : shopEnd);
}

/** What is bought or over stands behind the rest. */
export function sortDays(rows: readonly Row[], bought: readonly number[]): Row[] {
    const isDone = (row: Row): boolean => bought.includes(row.id) || isClosed(row);
    return [...rows.filter((row) => !isDone(row)), ...rows.filter(isDone)];
}

export function drawDay(
    com: Com<'ui://英雄拍卖/组件_日历新_行'>,
    row: Row,
    isBought: boolean,
    buy: (id: number) => void,
    caller: object,
): void {
    const { end, shopEnd, start } = auctionTimes(row.id, auctionDays());
    const now = TimeUtil.now();
    const isForSale = !isRestricted(row) && now >= end && now < shopEnd;
    const isToday = now >= start && now < end;
    const isOver = now >= (isRestricted(row) ? end : shopEnd);
    drawHero(com, row);
    com.tm('com_item2').updateByRefId(heroPartId(row.heroId, GoodsType.heroFragment, DI.Ref), row.fragmentNumber);
    com.tm('price').text = String(row.shopPrice);
    com.setSelectedPage('唯一', isRestricted(row) ? '是' : '否');
    com.setSelectedPage('开启状态', isOver ? '已结束' : isForSale || isToday ? '开启' : '未开启');
    com.setSelectedPage('状态', isBought ? '已购买' : isForSale ? '可购买' : '倒计时');
    const left = (until: number): string => TimeUtil.timeSec2HMSStr4(Math.floor((until - now) / 1000), true);
    com.tm('countdown_time').setVar('time', left(end)).flushVars();
    com.tm('countdown_time_2').setVar('time', left(shopEnd)).flushVars();
    const button = com.tm('btn_buy');
    button.grayed = !isForSale;
    button.setClick(() => {
        if (isForSale)
            DI.ModelMgr.ModelRole.spendDiamonds(
                { resId: row.heroId, number: 1 },
                row.shopPrice,
                () => buy(row.id),
                true,
            );
        else DI.showTip(FW.G_W(isRestricted(row) ? '紫色英雄不可购买' : '英雄拍卖结束后可购买'));
    }, caller);
}

/** The day and its hero: a tap on him shows him awakened. */
export function drawHero(
    com: Com<'ui://英雄拍卖/组件_日历新_行'> | Com<'ui://英雄拍卖/组件_日历_行'>,
    { id, heroId }: Row,
): void {
    const row = com as Com<'ui://英雄拍卖/组件_日历_行'>;
    const { name, quality } = DI.Ref.RefMgrhero.getRef('resId', heroId)!;
    const color = DI.Ref.RefMgrresheroquality.getRef('quality', quality)?.color;
    row.tm('time').text = TimeUtil.time2String5(auctionTimes(id, auctionDays()).start);
    row.tm('name').text = inColor(color, name);
    const item = row.tm('com_item1');
    item.updateByRefId(heroPartId(heroId, GoodsType.heroAwake, DI.Ref), 1);
    item.setClick(() => DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId, evolute: true }), item);
}
