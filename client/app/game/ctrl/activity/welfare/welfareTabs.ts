import { RedDotType } from '#app/game/redDot/RedDotType';
import { AcivityType, type ActivityTabData } from '#app/game/ctrl/activityCommon/activityTabs';
import { ProxyTabActivityMonthCard } from './TabActivityMonthCard';

/** The tabs of the welfare window, in their order. */
export const welfareTabs: readonly ActivityTabData[] = [
    {
        name: '月卡',
        type: AcivityType.MONTH_CARD,
        cls: ProxyTabActivityMonthCard,
        tabIcon: '图标_活动_超值月卡',
        rd: RedDotType.RDMonthCard,
        hideFuncKey: 'pay',
    },
];
