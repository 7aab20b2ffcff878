/*
 * Turns settings into the rule texts that players read, each a title and a block of lines. Most
 * figures are looked up in the config tables while the module loads, so a changed setting reaches
 * its sentence without an edit here. Lookups go through value, and ids and hours pass on through
 * rank and hours before they land in a template string. Figures typed straight into a sentence
 * stay as they are when a setting changes. The odds of the casting lottery are worked out from its
 * weights and appended to the last rule.
 */
import { table, text } from '#tools/ref/table';
import { recruits } from './_recruits';
import arenaConfig from './arenaConfig';
import banditConfig from './banditConfig';
import castTreasureLottery from './castTreasureLottery';
import centerConfig from './centerConfig';
import competeConfig from './competeConfig';
import corpseInvasionConfig from './corpseInvasionConfig';
import equip from './equip';
import exploreConfig from './exploreConfig';
import gameConfig from './gameConfig';
import item from './item';
import militaryRank from './militaryRank';
import shopConfig from './shopConfig';
import tournamentConfig from './tournamentConfig';

/**
 * Each argument after the title becomes one line of desc, joined by a line break, and the rest
 * parameter is what lets chances be spread in at the end. The key is left out because the property
 * name in rows stands for it.
 */
const rule = (title: string, ...lines: string[]) => ({ title, desc: lines.join('\n') });

/** Numbers come from the settings that rule, so that what players read is true. */
function value<Key extends string, T = number>(config: { rows: readonly { key: Key; value: unknown }[] }, key: Key): T {
    // T comes from the type that the caller expects and falls back to number, so a list needs an
    // annotated constant as below. The cast checks nothing at run time. A key without a row makes
    // find return undefined, and reading value from it throws while the module loads. For example,
    // pveMaxCollectTime yields 43200, which the idle income rule divides by 3600 to print 12.
    return config.rows.find((row) => row.key === key)!.value as T;
}
/**
 * The separator carries the first 点 and the template adds the last, so [20, 22] becomes 20点到22点.
 * It is handed straight to map, which also passes an index, so a second parameter here would
 * receive that index.
 */
const hours = (times: readonly number[]): string => `${times.join('点到')}点`;
/**
 * An id that militaryRank lacks throws during loading instead of printing an empty name. It too is
 * passed straight to map and must go on taking the id first.
 */
const rank = (id: number): string => militaryRank.rows.find((row) => row.id === id)!.name;

/**
 * The number[] annotation sets T in value; without it the result would count as a single number
 * and map would not compile. The arena rule turns each id into a rank name.
 */
const RANKS_FOR_PLACES: number[] = value(competeConfig, 'military');
/**
 * Holds 20 and 22 from gameConfig, first hour before last, because hours prints them in the order
 * given.
 */
const DOUBLE_MERIT: number[] = value(gameConfig, 'double_combat_merit_open');
/**
 * A list of periods, each itself a list of hours, so the rule maps hours over it and joins the
 * results with 、.
 */
const FREE_ORDERS: number[][] = value(shopConfig, 'shopFreeHour');

/**
 * The weights need not add up to 100 or 1000, since their own sum is the divisor. It has to stand
 * before chances, which reads it at once.
 */
const allCast = castTreasureLottery.rows.reduce((sum, { weight }) => sum + weight, 0);
/**
 * Gives one line per lottery row, in table order. Just the first of a row's goods is named;
 * further goods in the same row would not appear in the text.
 */
const chances = castTreasureLottery.rows.map(({ goods: [one], weight }) => {
    // Items are searched before equipment, so an item's name wins if both tables hold the same
    // resId. Goods found in neither throw at named.name.
    const named = [...item.rows, ...equip.rows].find(({ resId }) => resId === one!.resId)!;
    // A weight of 25 in a sum of 1000 would print as 2.50%. Rounding to two decimals means that
    // the printed lines may not add up to exactly 100.
    return `${named.name}×${one!.number}：${((100 * weight) / allCast).toFixed(2)}%`;
});

/** The rules of features, in words. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        desc: text,
        title: text,
    },
    rows: {
        heroDescription: rule(
            '英雄说明',
            '英雄带两支队伍：前军挡在前面，后军在后面开火。',
            '升级看经验，升星看碎片和电力。五阶一星，满五星换一种颜色。',
            '同一支兵种，跟着不同的人，打法完全不同。点开技能看看他以前是做什么的。',
            '多余的碎片可以在市政厅分解，拿回技能碎片和英灵勋章。',
        ),
        drawCards: rule(
            '招募说明',
            `每次招募分别得到${recruits.map(({ results }) => results).join('、')}份英雄碎片，碎片集齐即可请人上岗。`,
            `普通招募每天最多${recruits[0]!.limitPerDay}次，招募令不够时用电力代替。`,
            '高级招募和特别招募不限次数，招募令不够时用钻石代替。',
            `三种招募分别在${recruits.map(({ round }) => round).join('、')}次之内必得紫、橙、红色英雄。`,
        ),
        heroAuction: rule(
            '拍卖规则',
            '每天拍卖一位英雄的觉醒，晚上七点半落槌，价高者得。',
            '被人超过时，出价原数退回。',
            '落槌之后到次日中午，可以按定价购买他的碎片，每位限购一次。',
        ),
        exploreEvent: rule(
            '探险说明',
            `每天可探险${value(exploreConfig, 'times')}次，0点重新计算。军衔特权可以增加次数。`,
            `每次最多派出两名英雄。第二个座位激活战令后免费，否则每次${value(exploreConfig, 'consumeDiamond')}钻石。`,
            '一趟30分钟，同一名英雄每天只去一次。',
            '回来时带着自己的碎片，路上捡到什么另算。',
        ),
        pveHangUpIncome: rule(
            '挂机收益',
            '你不在的时候，防线照样有人守，也照样有人捡东西。',
            '防线推进得越远，每秒的收益越高。',
            `最多攒${value(gameConfig, 'pveMaxCollectTime') / 3600}小时，满了就没地方放了。`,
        ),
        pveRewardChest: rule(
            '宝箱说明',
            '打开宝箱会积累积分。',
            '积分达到刻度，可以再领一份奖励。',
            '防线、任务和升级建筑都会带来宝箱。',
        ),
        duplicate: rule(
            '英雄遗迹',
            '每一关都是某个人以前待过的地方，派最多五名英雄进去看看。',
            '按战果评定零到五星，每颗星各有一份奖励，只能领一次。',
            '通过一关，才能打开下一关。',
        ),
        corpseInvasion: rule(
            '尸潮入侵',
            `军衔达到${rank(value(corpseInvasionConfig, 'military'))}即可参加，每天${value(corpseInvasionConfig, 'freeTimes')}次，还可用${value(corpseInvasionConfig, 'consumeDiamonds')}钻石购买${value(corpseInvasionConfig, 'purchaseTimes')}次。`,
            '派出英雄后不必守着，击退的丧尸越多，奖励越好。',
            `夏季${value(corpseInvasionConfig, 'settlementTime')}点结算排名，奖励通过邮件发放。`,
        ),
        jingjichang: rule(
            '竞技场',
            `阵容开局有三个位置，军衔达到${RANKS_FOR_PLACES.map(rank).join('、')}各多一个。`,
            '双方按顺序一对一，胜场多的赢。打平算挑战者输，毕竟是他先敲的门。',
            '第一次达到更高的名次，额外奖励钻石。输赢都有竞技币。',
            `每天免费挑战${value(competeConfig, 'freeTimes')}次，${value(competeConfig, 'settlement')}点按名次结算，奖励通过邮件发放。`,
        ),
        leitai: rule(
            '擂台',
            `冬季${value(arenaConfig, 'beginTime')}点开打，${value(arenaConfig, 'endTime')}点收摊。开打前可以猜哪座擂台会爆冷。`,
            `每次最多派出${value(arenaConfig, 'battleMax')}名英雄。挑战次数每${value(arenaConfig, 'recoverTime')}分钟恢复一次，也可以用钻石购买${value(arenaConfig, 'buyMax')}次。`,
            '赢了，擂台归你，还能带走奖池里的一部分电力。擂主站得越久，来挑战的人加成越高。',
            '站在台上，每分钟都有奖章。结束时擂台是谁的，奖池就是谁的，黑马擂台多一半。',
        ),
        arenaRegistration: rule(
            '王者争霸',
            `秋季举行，军衔达到${rank(value(tournamentConfig, 'militaryRank'))}即可报名，${value(tournamentConfig, 'openHour')}点截止。`,
            `${value(tournamentConfig, 'openHour')}点${value(tournamentConfig, 'openMinute')}分小组赛，${value(tournamentConfig, 'finalsHour')}点${value(tournamentConfig, 'finalsMinute')}分决赛，阵容在小组赛开始前都可以调整。`,
            '比赛自动进行，可以下注，不可以上台帮忙。',
        ),
        tournamentAward: rule(
            '争霸奖励',
            '走得越远，奖励越好，赛后通过邮件发放。',
            '前三名接受全城膜拜，并各得一个限时称号。',
        ),
        center: rule(
            '首府争夺战',
            `每${value(centerConfig, 'dayInterval')}天一次，${value(centerConfig, 'battleHour')}点开战，最晚${value(centerConfig, 'battleEndTime')}点结束。`,
            '先攻下一座城门，才能进攻首府。',
            `${value(centerConfig, 'npcWinTime')}点以后，首府一安静下来，占着它的阵营就赢了。`,
            `占领首府的阵营，练兵快${value(centerConfig, 'soldierProduceAdd') / 10}%，研究快${value(centerConfig, 'techLevelUpAdd') / 10}%，直到下一次开战。`,
        ),
        shijiegeju: rule(
            '世界格局',
            '每个阵营都有一串要拿下的城池，按顺序来。',
            '拿下下一座，全阵营都能来领一份奖励。',
        ),
        militaryMerit: rule(
            '战功说明',
            '攻城、守城、清除丧尸都能获得战功。击败的士兵越多，战功越多。',
            '战功攒到刻度即可领奖，充值达到金额后，另一排奖励一并打开。',
            `每天${hours(DOUBLE_MERIT)}，战功翻倍。`,
        ),
        banditRule: rule(
            '丧尸来袭',
            `任何人都可以发起集结，等待${value(banditConfig, 'awaitTime') / 60}分钟，满${value(banditConfig, 'maxTeamNum')}支队伍立刻出发。`,
            `每人最多派出${value(banditConfig, 'maxPlayerNum')}支队伍，战力要过得了这一级的门槛。`,
            `打赢解锁下一级，并有机会得到奖励箱。箱子最多同时放${value(banditConfig, 'maxRewardNum')}个。`,
        ),
        forceExchequer: rule(
            '阵营金库说明',
            '阵营占领的大城每天上缴钻石，成员充值时也会留下红包。',
            '每年冬季22点分红一次，按各人的分红等级计算。',
            '分红等级靠战功提升。金库不认人，只认账。',
        ),
        forceImpeach: rule(
            '首领弹劾',
            `阵营战力前十的成员可以发起弹劾，需要${value(gameConfig, 'impeachLeaderCostDiamond')}钻石。`,
            '前十名均可投票。没有投票的，算同意。',
            '同意过半则弹劾成功，发起者接任总统。',
            '总统离开一天，副总统替他发令；离开两天，谁发起弹劾都有人支持。',
        ),
        keyRank: rule(
            '领袖争霸',
            '开服即开始，第二天20点结算。',
            '届时阵营里战力最高的人出任总统，并可任命官员。',
            '前几名另有奖励，通过邮件发放。',
        ),
        freeShop: rule(
            '限时免单',
            `每天${FREE_ORDERS.map(hours).join('、')}开放。`,
            '每次购买都有机会免单，钻石当场退回。',
            `每天可购买${value(shopConfig, 'shopFreeBuyTimes')}次，次数可以用钻石增加。买得多，另有宝箱。`,
        ),
        fukediguo: rule(
            '富可敌国',
            '活动当天，充值1钻石记3分，消费1钻石记1分。',
            '按积分排名，奖励通过邮件发放。积分达到刻度，另有奖励。',
        ),
        castTreasureDropRate: rule(
            '末日铸宝',
            `铸造一次${value(shopConfig, 'buyOneConsume')}钻石，十次${value(shopConfig, 'buyTenConsume')}钻石。`,
            '奖池里有陨铁套装的部件，也有不那么沉的东西。每个部件每轮最多得一次。',
            ...chances,
        ),
    },
});
