import { AcivityType, type ActivityTabData } from '#app/game/ctrl/activityCommon/activityTabs';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { ProxyTabActivityDailyGift } from './TabActivityDailyGift';
import { ProxyTabActivityMonthCard } from './TabActivityMonthCard';
import { ProxyTabActivityPermanentCard } from './TabActivityPermanentCard';
import { ProxyTabActivitySuper } from './TabActivitySuper';
import { ProxyTabActivitySuperFund } from './TabActivitySuperFund';
import { ProxyTabActivityWeekCard } from './TabActivityWeekCard';

/** The tabs of the welfare window, in their order. */
export const welfareTabs: readonly ActivityTabData[] = [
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
        name: '每日礼包',
        type: AcivityType.DAY_Gift,
        cls: ProxyTabActivityDailyGift,
        tabIcon: '图标_活动_每日礼包',
        rd: RedDotType.RDActDailyGift,
        hideFuncKeys: ['pay'],
    },
    {
        name: '超值礼包',
        type: AcivityType.SUPER,
        cls: ProxyTabActivitySuper,
        tabIcon: '图标_活动_超值礼包',
        hideFuncKeys: ['pay'],
    },
    {
        name: '周卡',
        type: AcivityType.WEEK_CARD,
        cls: ProxyTabActivityWeekCard,
        tabIcon: '图标_活动_周卡',
        hideFuncKeys: ['pay'],
        isUnlisted: true,
    },
];
