/*
 * Declares which tabs the welfare window can hold, as plain data that a window built on
 * LayerActivityMainBase filters and draws. The array order is the order of the rows, and where no
 * tab is asked for by name, the first row with a lit red dot is opened, so moving an entry can
 * change where the player lands. Conditions are kept as functions and key lists, so they are
 * judged when the tabs are filtered and not when this module loads. An unlisted entry appears only
 * if its proxy's name is asked for, and even then its isOn and hideFuncKeys must let it through.
 */
import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { AcivityType, type ActivityTabData, inFirstSeason, whileOn } from '#app/game/ctrl/activityCommon/activityTabs';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { ActivityDaySign } from '../daily/TabActivityDaySign';
import { ActivityAirdrop } from '../daily/TabActivityAirdrop';
import { ProxyTabActivityDiamondsConsume } from '../daily/TabActivityDiamondsConsume';
import { ProxyTabActvityFreeShop } from '../offerShops/TabActvityFreeShop';
import { ProxyTapActivityDiamondSupply } from '../offerShops/TapActivityDiamondSupply';
import { ProxyTapActivityDiscountShop } from '../offerShops/TapActivityDiscountShop';
import { ProxyTabActivityTreasure } from '../treasure/TabActivityTreasure';
import { ProxyTabActivityDailyGift } from './TabActivityDailyGift';
import { ProxyTabActivityMonthCard } from './TabActivityMonthCard';
import { ProxyTabActivityPermanentCard } from './TabActivityPermanentCard';
import { ProxyTabActivitySuper } from './TabActivitySuper';
import { ProxyTabActivitySuperFund } from './TabActivitySuperFund';
import { ProxyTabActivityWeekCard } from './TabActivityWeekCard';

/** The tabs of the welfare window, in their order. */
export const welfareTabs: readonly ActivityTabData[] = [
    {
        name: '限时免单',
        type: AcivityType.FREE_SHOP,
        cls: ProxyTabActvityFreeShop,
        tabIcon: '图标_活动_限时免单',
        rd: RedDotType.RDActFreeShop,
        // Wrapped in a function so that DI.ModelMgr is read on each filtering; a bare call here
        // would run while the module loads and fix one answer for good. The entry has no
        // hideFuncKeys, so isTabOn falls back to an empty list and this answer alone decides. The
        // fund below is the reverse: without isOn it counts as on, and only a hidden 'pay' or
        // 'superFund' removes it. If this gives false, the row is left out, and a window of
        // LayerActivityMainBase asked for it by name shows a tip and unloads itself.
        isOn: () => DI.ModelMgr.ModelActivity.checkShopFreeIsOpen(),
    },
    {
        name: '折扣商店',
        type: AcivityType.DISCOUNT,
        cls: ProxyTapActivityDiscountShop,
        tabIcon: '图标_活动_折扣商店',
        rd: RedDotType.RDActDiscountShop,
        hideFuncKeys: ['pay'],
        isOn: whileOn('discountShop'),
    },
    {
        name: '末日宝藏',
        type: AcivityType.TREASURE,
        cls: ProxyTabActivityTreasure,
        tabIcon: '图标_活动_末世珍宝',
        rd: RedDotType.RDActEndTreasure,
        hideFuncKeys: ['pay'],
        isOn: whileOn('endTreasure'),
    },
    {
        name: '超级基金',
        type: AcivityType.SUPER_FUND,
        cls: ProxyTabActivitySuperFund,
        tabIcon: '图标_活动_超级基金',
        rd: RedDotType.RDActSuperFund,
        hideFuncKeys: ['pay', 'superFund'],
    },
    {
        name: '月卡',
        type: AcivityType.MONTH_CARD,
        cls: ProxyTabActivityMonthCard,
        tabIcon: '图标_活动_超值月卡',
        rd: RedDotType.RDMonthCard,
        hideFuncKeys: ['pay'],
    },
    {
        name: '永久卡',
        type: AcivityType.PERMANENT_CARD,
        cls: ProxyTabActivityPermanentCard,
        tabIcon: '图标_活动_永久卡',
        rd: RedDotType.RDPermanentCard,
        hideFuncKeys: ['pay'],
    },
    {
        name: '每日签到',
        type: AcivityType.DAY_SIGN,
        cls: ActivityDaySign,
        tabIcon: '图标_活动_每日签到',
        rd: RedDotType.RDSign,
    },
    {
        name: '累计消费',
        type: AcivityType.TOTAL_COST,
        cls: ProxyTabActivityDiamondsConsume,
        tabIcon: '图标_活动_累计消费',
        rd: RedDotType.RDActivityDiamondConsume,
    },
    {
        name: '钻石补给',
        type: AcivityType.DIAMOND_SUPPLY,
        cls: ProxyTapActivityDiamondSupply,
        tabIcon: '图标_活动_钻石补给',
        rd: RedDotType.RDActDiamondSupply,
        hideFuncKeys: ['pay'],
        isOn: whileOn('diamondSupply'),
        isUnlisted: true,
    },
    {
        name: '每日礼包',
        type: AcivityType.DAY_Gift,
        cls: ProxyTabActivityDailyGift,
        tabIcon: '图标_活动_每日礼包',
        rd: RedDotType.RDActDailyGift,
        hideFuncKeys: ['pay'],
        isOn: inFirstSeason(enumActivityOpen.dailyGift),
    },
    {
        name: '超值礼包',
        type: AcivityType.SUPER,
        cls: ProxyTabActivitySuper,
        tabIcon: '图标_活动_超值礼包',
        hideFuncKeys: ['pay'],
        isOn: inFirstSeason(enumActivityOpen.activitySuper),
    },
    {
        name: '周卡',
        type: AcivityType.WEEK_CARD,
        cls: ProxyTabActivityWeekCard,
        tabIcon: '图标_活动_周卡',
        hideFuncKeys: ['pay'],
        isUnlisted: true,
    },
    {
        name: '空降补给',
        type: AcivityType.AIR_DROP,
        cls: ActivityAirdrop,
        tabIcon: '图标_活动_空降补给',
        isUnlisted: true,
    },
];
