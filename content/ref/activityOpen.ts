import { int, list, table, text } from '#tools/ref/table';

/** Which servers use an older edition of a table, or have a feature that others lack. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        /** The ids of the servers. */
        openSever: list(int),
    },
    rows: {
        auction_1: { openSever: [] },
        auction_2: { openSever: [] },
        auction_3: { openSever: [] },
        auction_4: { openSever: [] },
        auction_5: { openSever: [1] },
        heroAuction_startday_old: { openSever: [] },
        heroAuctionShop: { openSever: [] },
        heroAucitonShop_remove4StarHeros: { openSever: [] },
        bountyLevel_1: { openSever: [] },
        bountyLevel_2: { openSever: [] },
        daily_sign_1: { openSever: [1] },
        taskSevenDayGift_1: { openSever: [1] },
        taskDaily_1: { openSever: [] },
        rechargeTriggerGift_1: { openSever: [1] },
        season_1: { openSever: [] },
        taskRoleDaily_1: { openSever: [] },
        equip_exclude_1_7: { openSever: [] },
        dailyGift: { openSever: [1] },
        activitySuper: { openSever: [1] },
        firstRechargeDouble: { openSever: [1] },
        continuousRechargeOldServer: { openSever: [] },
        heroSkill: { openSever: [] },
    },
});
