/*
 * Lists the destinations that buttons can open, each with its label, its conditions, whether its
 * button is hidden, and optionally a tab and a tip. Rows are put together by to, which starts from
 * an open, visible place and lays small fragments over it: HIDDEN, CLOSED, and what from and tab
 * return. The column definitions also produce the type of those rows, so both change together. One
 * row, achievementReward, is written out by hand because it has no label to pass to to.
 */
import { flag, functionLimit, int, list, optional, record, table, text, type Row } from '#tools/ref/table';

/**
 * Kept apart from the table call so that Place can be derived from it. A column added here without
 * optional must also get a default in to, or be given in each row, since the cast there hides a
 * gap.
 */
const columns = {
    id: int,
    key: text,
    condition: list(record({ type: text, params: record({ value: functionLimit }) })),
    hideBtn: flag,
    gotoDesc: optional(text),
    param: optional(record({ tabName: text })),
    /** Shown when it can't be reached. */
    tips: optional(text),
};

/**
 * The key is dropped because a row takes it from its property name in rows.
 */
type Place = Omit<Row<typeof columns>, 'key'>;

/**
 * Fragments are merged from left to right and a later one wins, so to(12, ..., HIDDEN, CLOSED)
 * starts with hideBtn 0, turns it to 1 and gains the tip. The merge is shallow: a second from
 * would replace the first condition, not add to it. The cast restores the type that the spread
 * into Object.assign loses.
 */
const to = (id: number, gotoDesc: string, ...more: Partial<Place>[]): Place =>
    Object.assign({ id, condition: [], hideBtn: 0, gotoDesc }, ...more) as Place;
/**
 * Overrides the hideBtn 0 that to sets first.
 */
const HIDDEN = { hideBtn: 1 };
/**
 * Sets the text alone and adds no condition. A row with a message of its own passes its own tips
 * instead, as decompose does.
 */
const CLOSED = { tips: '功能未开启，敬请期待！！！' };
/**
 * Wraps the name in the list that the column expects, so from('rank') gives one condition of type
 * functionLimit with the value rank.
 */
const from = (value: string) => ({ condition: [{ type: 'functionLimit', params: { value } }] });
/**
 * The parameter accepts any string, so a misspelt tab name still compiles.
 */
const tab = (tabName: string) => ({ param: { tabName } });

/** Places of the game that buttons lead to. */
export default table({
    key: ['id'],
    columns,
    rows: {
        shop: to(1, '商店默认页签', CLOSED),
        shopResource: to(2, '资源商店', CLOSED, tab('ProxyTabShopResource')),
        shopSkill: to(3, '技能商店', CLOSED, tab('ProxyTabShopSkill')),
        shopSpirit: to(4, '勋章商店', CLOSED, tab('ProxyTabShopHeroSpirit')),
        shopPlanC: to(5, '战令商店', CLOSED, tab('ProxyTabShopPlanC')),
        world: to(6, '世界', CLOSED),
        mainCity: to(7, '主城', CLOSED),
        hero: to(8, '英雄', CLOSED),
        chatMain: to(9, '聊天', CLOSED),
        zhaomu: to(10, '英雄招募', CLOSED),
        decompose: to(11, '分解', { tips: '篇章第8篇解锁英雄分解' }, from('heroDecompose')),
        minQing: to(12, '清除丧尸', HIDDEN, CLOSED),
        armyCamp: to(13, '步兵兵营', CLOSED),
        marchSpeed: to(14, '行军加速', CLOSED),
        soldierSpeed: to(15, '兵种加速', CLOSED),
        bounty: to(16, '战令', CLOSED),
        dailyTask: to(17, '每日任务', CLOSED, tab('ProxyTabBountyTask')),
        force: to(18, '阵营', CLOSED),
        forceExchequer: to(19, '阵营金库', CLOSED),
        sangShiLaiXi: to(20, '丧尸来袭', CLOSED),
        goldenCity: to(21, '黄金城', CLOSED),
        industry: to(22, '产业', CLOSED),
        achievement: to(23, '战功系统', CLOSED),
        graduateSchool: to(24, '研究所', CLOSED),
        duplicate: to(25, '英雄遗迹', { tips: '篇章第12篇解锁英雄遗迹' }, from('duplicate')),
        firstRecharge: to(26, '首充', { tips: '已首充' }),
        sign: to(27, '签到', CLOSED),
        bulidingCenter: to(28, '建筑中心主界面', CLOSED),
        militaryrank: to(29, '军衔', CLOSED),
        rank: to(30, '排行榜', CLOSED, from('rank')),
        chapter: to(31, '副本跳转', CLOSED),
        tech: to(32, '科技界面', CLOSED),
        tech2: to(33, '科技第二个页签', CLOSED),
        chest: to(34, '宝箱系统', CLOSED),
        pve: to(35, '防线', CLOSED),
        superGift: to(36, '消费活动', CLOSED, tab('ProxyTabActivityDiamondsConsume')),
        chapterTask: to(37, '篇章任务', CLOSED),
        taskSeven: to(38, '七日任务', CLOSED),
        moneyIncomeRate: to(39, '钞票产量达到X'),
        collectMoney: to(40, '钞票收入累计达到X'),
        cureSecretary: to(41, '生化研究所'),
        levelGun: to(42, '机枪升级'),
        militaryrank_special: to(43, '军衔特权', { tips: '暂未解锁' }),
        cityWar: to(44, '参与国战'),
        freeShop: to(45, '免单商店', CLOSED, tab('ProxyTabActvityFreeShop')),
        gotoWar: to(46, '国战出征指引'),
        equipList: to(47, '锻造所', CLOSED),
        getHero: to(48, '拥有几个英雄'),
        levelUpHeroSkill: to(49, '战功排行奖励'),
        achievementReward: { id: 50, condition: [], hideBtn: 0 },
        rechargeContinuityGift: to(51, '连续充值', CLOSED, tab('ProxyTabActivityContinuityGift')),
        exploration: to(52, '荒野探险', CLOSED),
        discountShop: to(53, '折扣商店', HIDDEN),
        limitFreeShop: to(54, '限时免单', HIDDEN),
        singleCharge: to(55, '单笔充值', HIDDEN),
        totalCharge: to(56, '累计充值', HIDDEN),
        tournament: to(57, '王者争霸'),
        blackGlodHero: to(58, '英雄登场', HIDDEN),
        Dormancy: to(59, '休眠仓', HIDDEN),
        rechargeContinuityGift2: to(60, '日常活动', tab('ProxyTabActivityContinuityGift')),
        arena: to(61, '擂台', HIDDEN),
        moribaozang: to(62, '末日宝藏', HIDDEN, tab('ProxyTabActivityTreasure')),
        sangshiweicheng: to(63, '丧尸围城', HIDDEN),
        zhengshou: to(64, '征收'),
        shoufuzhan: to(65, '首府战', HIDDEN),
        zixuanhaoli: to(66, '自选豪礼', HIDDEN, tab('ProxyTapActivitySelfSelectGift')),
        compete: to(67, '竞技场', CLOSED),
        competeShop: to(68, '竞技场商店', CLOSED, tab('ProxyTabShopArena')),
        getAchievement: to(69, '获取战功'),
        castTreasure: to(70, '末日铸宝', HIDDEN, CLOSED),
    },
});
