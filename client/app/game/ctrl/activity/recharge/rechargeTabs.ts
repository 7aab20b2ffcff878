/*
 * Describes the tabs as plain data: each entry names its type, icon, red dot, the proxy of its tab
 * and an `isOn` function that decides whether the tab is there. `isOn` is a function, so the
 * answer is worked out when it is called and not when the list is built. Two entries go by what
 * the server lists as open, two by the continuity round and the last two by `whileOn` with the key
 * of their run.
 */
import { DI } from '#app/controller/DI';
import { CmdActivityTypeEnum } from '#app/generated/netProto/CmdInterface';
import {
    AcivityType,
    type ActivityTabData,
    continuityRound,
    whileOn,
} from '#app/game/ctrl/activityCommon/activityTabs';
import { ProxyTapActivitySelfSelectGift } from '#app/game/ctrl/activity/offerShops/TapActivitySelfSelectGift';
import { ProxyTabActivityEndDayTreasure } from '#app/game/ctrl/activity/treasure/TabActivityEndDayTreasure';
import { CHOICES } from '#app/game/model/activity/ModelActivity';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { ProxyTabActivityContinuityGift } from './TabActivityContinuityGift';
import { ActivityContinuityGiftNew } from './TabActivityContinuityGiftNew';
import { ProxyTabActivityRecharge } from './TabActivityRecharge';
import { ProxyTabActivityTotalRecharge } from './TabActivityTotalRecharge';

/** While the server lists it as open. */
const isListed = (type: CmdActivityTypeEnum) => (): boolean => DI.ModelMgr.ModelActivity.checkActivityOpen(type);

/**
 * Shared by two entries that differ only in `cls` and `isOn`. Both have the same `type`, so the
 * type alone can't tell them apart. Their conditions compare the round with 1 and with 2, so one
 * round never turns on both; any other round turns on neither.
 */
const continuity = {
    name: '连续充值',
    type: AcivityType.CONTINITY_GIFT,
    tabIcon: '图标_活动_连续充值',
    rd: RedDotType.RDActContinuityGiftAll,
    hideFuncKeys: ['pay'],
};

/** The tabs of the activity window, in their order. */
export const rechargeTabs: readonly ActivityTabData[] = [
    {
        name: '累计充值',
        type: AcivityType.TOTAL_RECHARGE,
        cls: ProxyTabActivityTotalRecharge,
        tabIcon: '图标_活动_累计充值',
        rd: RedDotType.RDActTotalRecharge,
        hideFuncKeys: ['pay'],
        isOn: isListed(CmdActivityTypeEnum.sum_recharge_statis),
    },
    {
        name: '单笔充值',
        type: AcivityType.RECHARGE,
        cls: ProxyTabActivityRecharge,
        tabIcon: '图标_活动_单笔充值',
        rd: RedDotType.RDActSingleRecharge,
        hideFuncKeys: ['pay'],
        isOn: isListed(CmdActivityTypeEnum.single_recharge_statis),
    },
    { ...continuity, cls: ProxyTabActivityContinuityGift, isOn: () => continuityRound() === 1 },
    { ...continuity, cls: ActivityContinuityGiftNew, isOn: () => continuityRound() === 2 },
    {
        name: '自选豪礼',
        type: AcivityType.SELFSELECT_GIFT,
        cls: ProxyTapActivitySelfSelectGift,
        tabIcon: '图标_活动_自选豪礼',
        rd: RedDotType.RDActSelfSelectGift,
        hideFuncKeys: CHOICES,
        isOn: whileOn('selfSelectGift'),
    },
    {
        name: '末世珍宝',
        type: AcivityType.WorldEnd_GIFT,
        cls: ProxyTabActivityEndDayTreasure,
        tabIcon: '图标_活动_末世珍宝',
        rd: RedDotType.RDActWorldEndTreasure,
        isOn: whileOn('worldEndsTreasure'),
    },
];
