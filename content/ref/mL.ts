/*
 * Turns a list of refusal messages, written as key and text, into table rows with numeric ids.
 * `texts` walks the entries in the order they are written: a plain string gets its id from its
 * position, and a pair brings its own. The result is an object by key, which `table` takes as its
 * rows. Because positions count, the order of the list is part of the data: an entry inserted,
 * removed or moved changes the id of each plain string after it, while one added at the very end
 * leaves the earlier ids as they are.
 */
import { int, table, text } from '#tools/ref/table';

/** The numbers of some of them are given. */
type Said = string | readonly [id: number, text: string];

/** Those of all others begin here. */
const FIRST = 1000;

/**
 * `Key` is inferred from the literal that is passed in, so the result keeps the exact names of the
 * messages instead of plain `string`. The texts pass through unchanged, with `%s` still in them;
 * whoever changes how many a text holds must also change what is supplied for it. Two keys may
 * share one text, as `cityAtWar` and `cityFighting` do: they still get separate rows and ids, so
 * the text can't serve to tell messages apart.
 */
const texts = <Key extends string>(said: Readonly<Record<Key, Said>>) => {
    // `i` counts all entries, including those that bring their own number, so these leave gaps.
    // `isNotWorn` is the 43rd entry, with `i` 42 and id 1042; the seven rally messages after it
    // have given numbers, and `beatLevelBefore` follows with 1050, not 1043. For the same reason,
    // giving a number to an existing entry doesn't shift the ones behind it. `Object.entries`
    // keeps the written order only for keys that don't look like whole numbers; a key such as '12'
    // would move to the front and shift the others.
    const rows = Object.entries<Said>(said).map(([key, one], i) => {
        // The test must come before the destructuring, since a string can be destructured too:
        // '请先登录' would yield its first two characters as id and name. With the test, `loginFirst`
        // becomes `[1001, '请先登录']`, while `rallyGone` keeps its pair and gets id 70. Given numbers
        // have to differ from one another and stay below `FIRST`, because nothing here compares
        // them; the highest now is 223. A given number of 1000 or more could meet one that comes
        // from a position.
        const [id, name] = typeof one === 'string' ? [FIRST + i, one] : one;
        // The pair is what `Object.fromEntries` expects. The key isn't repeated inside the row,
        // although the table has a column `key`: the rows are an object, as in `itemType` and
        // `idConfig`, and its property names stand for that column.
        return [key, { id, name }];
    });
    // `Object.entries` and `Object.fromEntries` lose the literal names, so the cast puts them
    // back; the compiler doesn't prove it. It holds because the `map` above returns exactly one
    // pair for each entry, under the same key. If a step here dropped or renamed entries, the type
    // would still promise each `Key`, and reading a missing one would give `undefined` at run time
    // with no error from the compiler.
    return Object.fromEntries(rows) as Record<Key, { id: number; name: string }>;
};

/** What a player reads when the server refuses. `refuse` takes the key, and what shall stand for each %s. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        id: int,
        name: text,
    },
    rows: texts({
        // Accounts and roles.
        loginExpired: '登录已失效，请重新登录',
        loginFirst: '请先登录',
        wrongAccount: '账号或密码错误',
        accountTaken: '账号已存在，请直接登录或换一个',
        accountForm: '账号须为2至20个字母、数字或汉字',
        passwordForm: '密码须为4至64位',
        hasRole: '该账号已有角色',
        nameEmpty: '名字不能为空',
        nameTaken: '这个名字已有人用，换一个吧',
        chooseForce: '请选择阵营',

        // Chat.
        chatEmpty: '内容不能为空',
        chatTooLong: '内容不能超过%s个字',
        chatTooOften: '发送太频繁，请稍后再试',
        chatRepeated: '这句话刚说过，换一句吧',
        channelClosed: '这个频道不能发言，去世界或阵营频道说吧',

        // Goods.
        notFound: '它已经不在了，请重新打开界面',
        wrongNumber: '数量不对，请重新填写',
        tooMany: '放不下了，先用掉一些',
        itemShort: '道具不足',
        alreadyTaken: '奖励已领取',
        pointsShort: '积分不足，再开几个宝箱',
        notUsable: '它在这里用不上',
        tooManyAtOnce: '一次用不了这么多，减少一些',
        nothingToUse: '没有可使用的道具',
        chooseReward: '请选择一种奖励',
        guideOver: '引导已结束',

        // Equipment.
        lotClosed: '先解锁这块地',
        isForging: '锻造所正忙，等这一件完成',
        equipAtTopStars: '该装备已达到最高星级',
        alreadyForged: '已经完成，无需加速',
        notForgedYet: '还没打好，再等一会儿',
        notForging: '该装备没有在锻造或突破',
        unforged: '先把这件装备锻造出来',
        strengthClosed: '军衔特权解锁强化',
        equipAtTopLevel: '该装备已强化到最高等级',
        allLocked: '至少保留一条未锁定的属性',
        nothingToLock: '没有可锁定的属性',
        notRefinable: '该品质的装备不能洗炼',
        refinedMeanwhile: '属性已改变，请重新选择',
        nothingRefined: '没有待保存的属性',
        wearerAway: '战斗或行军中不能更换装备和称号',
        isWorn: '该装备已穿戴',
        isNotWorn: '该英雄没有穿戴该装备',

        // Rallies against zombies.
        rallyGone: [70, '集结队伍不存在'],
        rallyFull: [71, '最多只能10个阵位'],
        heroInTeam: [72, '英雄已经在队伍中'],
        tooManyHeroes: [73, '超出上阵个数'],
        tooWeak: [139, '战力不够'],
        levelTaken: [166, '有部队正在打本级土匪'],
        alreadyFighting: [167, '战斗已经开始'],
        beatLevelBefore: '先挑战前一级',
        calledLately: '十分钟内只能召集一次',
        boxShut: '宝箱还没到打开的时间',

        // Battles.
        reportExpired: '战报已过期',
        giftExpired: '礼包已过期',
        drumBeaten: '已经在快速作战中，请稍后使用',
        waitAMoment: '请稍后',

        // The force and its officers.
        noSuchRole: [121, '角色不存在'],
        topTenOnly: [122, '战力排行前十才能发起投票'],
        cannotAppointCastellan: [123, '当前官职不能任命执政官'],
        notYourself: [124, '不可以任命自己'],
        voteStillOpen: [125, '上一轮投票还未结束'],
        hasPost: [126, '该玩家已经有官职'],
        otherForce: [127, '玩家不属于本阵营,任命失败!'],
        notOfForce: [128, '该玩家不是本势力'],
        oneCastellanADay: [129, '一天内只能任命一次执政官'],
        voteOver: [130, '投票已结束'],
        cannotVote: [131, '你不能参与此次投票'],
        noPresident: '暂时没有总统。',
        isPresident: '不可发起弹劾',
        impeachedLately: '一天内只能发起一次弹劾',
        redPacketsGone: [132, '红包已领完'],
        forceTooSmall: [133, '阵营不满10个人'],
        hasVoted: [134, '你已经投过票了'],
        noRight: [135, '权限不足'],
        postTaken: [136, '该官职已经有人担任'],
        notOfOurForce: [163, '该玩家不属于本阵营,任命失败'],
        noCastellanHere: [164, '该城池不能设置太守'],
        cannotGovern: '对方还没有担任执政官的军衔特权',
        capitalAtWar: [223, '皇城争夺战结束才能设置太守'],

        // Cities of the world.
        notOurCity: '这座城不属于本阵营，拿下它再来',
        noRewardHere: '该城池暂无可领取的奖励',
        orderDoesNotFit: '该城池不能发布此命令',
        orderHolds: '该命令正在生效',
        noMoreOrders: '今日发布次数已用完，明天再来',
        chooseMark: '请选择标记类型',

        // Heroes.
        heroAtRankLevel: '英雄等级不能超过军衔限制',
        heroAtTopLevel: '已经满级',
        heroAtRankStars: '英雄星级已到上限，先提升军衔',
        heroAtTopStars: '该英雄已达到最高星级',
        soldiersAtRankGrade: '兵阶已到上限，先提升军衔',
        soldiersAtTopGrade: '兵阶已达到最高等级',
        hasHero: '已拥有该英雄',
        rankNotReached: '未激活该军衔',
        hasPrivilege: '该特权已解锁',
        privilegeOfLaterSeason: '该特权在以后的赛季开放',
        skillAtTop: '该技能已达到最高等级',
        skillAtRankLevel: '技能等级已到上限，先提升军衔',
        slotTaken: '这个栏位已有技能，先忘掉它',
        slotClosed: '这个栏位还没开放，先培养英雄',
        notTeachable: '该技能不能学习',
        cannotLearn: '他还不满足学习条件，先照条件提升',
        forgettingClosed: '军衔达到少将可学习技能遗忘特权',
        bornSkill: '英雄自带的技能不能遗忘',
        heroAway: '英雄正忙，等他回来再试',
        rebirthAway: '该英雄处于非空闲状态，无法重生！',
        nothingToReturn: '该英雄无需重生',
        cannotAwaken: '该英雄不能觉醒',
        isAwake: '该英雄已觉醒',
        generalsClosed: '激活军衔特权-副将开启',
        generalsNeedStars: '英雄达到红星之后可任命副将',
        generalsNeedRank: '军衔等级不足',
        isGeneral: '该英雄已是副将',
        noGeneral: '该英雄不是副将',
        cannotServe: '该英雄不能担任副将',
        fragmentLocked: '碎片已锁定',
        noFragments: '碎片不足，去招募或探险找一些',
        noTactics: '没有可重置的战术',
        tacticAtTopGrade: '该战术已升到最大阶数',
        tacticsClosed: '激活军衔特权开启战术',
        tacticAtTopLevel: '该战术已升到最大等级',
        tacticNeedsHeroes: '拥有%s个该战术可进阶',
        tacticNeedsGrade: '该战术已升到该阶级最大等级',
        tacticInUse: '战斗或行军中不能更换战术',
        noMoreRecruits: '今天招募次数已用完',
        moreRecruitsByRank: '激活军衔特权增加抽卡次数',

        // The services around the game.
        noSuchPlatform: '没有这个平台',
        notOfAccount: '该角色不属于此账号',
        wrongSignature: '签名错误',
        noSuchOrder: '订单不存在',
        wrongPrice: '金额不符',
        noSuchGift: '礼品码不存在',
        notSaved: '服务器暂时无法保存进度，请稍后再试',

        // What a player reads in many places.
        chooseHero: '请选择英雄',
        notOpen: '尚未开启',
        activityNotOpen: '活动未开启',
        activityOver: '活动已结束',
        nothingToTake: '没有可领取的奖励',
        noRewardYet: '暂无可领取的奖励',
        notReached: '尚未达到领取条件',
        noTriesLeft: '挑战次数不足',
        noTriesToday: '今日挑战次数已用完，明天再来',
        noPurchasesToday: '今日购买次数已用完，明天再来',
        noSuchPlayer: '没有找到该玩家',
        short: '%s不足',
        noSuchGoods: '没有可以发放的物品: %s',

        // Buildings.
        noSuchLot: '地块不存在',
        lotIsOpen: '地块已解锁',
        lotIsBuilt: '地块已有建筑',
        notOnLot: '该建筑不在地块上',
        isOnLot: '该建筑已在地块上',
        wrongLot: '不能建在该地块',
        hasBuilding: '已拥有该建筑',
        buildingAtTopLevel: '已达到最高等级',
        buildingAtRankLevel: '建筑等级已到上限，先提升军衔',
        buildingAtTopStars: '已达到最高星级',
        buildingAtRankStars: '建筑星级已到上限，先提升军衔',
        cannotUpgrade: '该建筑不能升级',
        isGarrisoned: '英雄已驻守',
        garrisonFull: '驻守位置已满，先换下一位',
        bankClosed: '银行今日取款次数已用完，明天再来',

        // Training.
        cannotTrain: '该建筑不能训练',
        isTraining: '正在训练，等这一批练完',
        notTraining: '没有正在进行的训练',
        batchTooLarge: '一次练不了这么多，减少一些',
        barracksFull: '兵营住不下这么多，先给英雄补兵',
        autoTrainClosed: '激活军衔特权开启自动练兵',
        cannotSpeedUp: '该道具不能加速',

        // Research.
        isResearching: '正在升级科技中，不能升级',
        notResearching: '没有正在进行的研究',
        notResearchedYet: '研究尚未完成',
        techAtTopLevel: '科技已达到最高等级',
        techNeedsOthers: '先提升前置科技',
        hasAskedForHelp: '已经求助过了',
        nobodyNeedsHelp: '没有需要帮助的研究',
        soldierTechClosed: '激活军衔特权开启兵种科技',
        soldierTechAtTop: '兵种科技已达到最高等级',
        studiesFull: '研习已满，请先升级',
        studiesAfterFailure: '升级失败后才能使用',
        studyPointsShort: '研习经验不足，再研习几次',
        studiesShort: '研习次数不足，过一会儿再来',

        // Tasks, chapters and ranks.
        noSuchTask: '没有找到该任务',
        taskNotDone: '任务还没完成',
        dayNotCome: '第%s天解锁',
        chapterTaken: '篇章奖励已领取',
        takeTasksFirst: '请先领取所有任务奖励',
        noMoreChapters: '敬请期待后续篇章',
        rankTasksNotDone: '先完成这一级的军衔任务',
        atTopRank: '已达到最高军衔',
        secretaryIsWell: '秘书已经痊愈',

        // Names and notices.
        enterName: '请输入新的名字',
        nameInvisible: '名字不能包含看不见的字符',
        nameTooLong: '名字不能超过%s个字',
        hasForce: '已加入阵营',
        noticeEmpty: '公告不能为空',
        noticeTooLong: '公告不能超过%s个字',
        markTooLong: '标记不能超过%s个字',

        // Purchases.
        noSuchProduct: '商品不存在',
        notForSale: '该商品暂时无法购买',
        isBought: '已购买',
        soldOut: '购买次数达到上限！',
        nothingToRefresh: '货架还是满的，买过再来刷新',
        wrongChoice: '请按要求选满奖励',
        noDrawsLeft: '抽奖次数不足，充值后获得',
        tooFewPoints: '积分不足，再抽几次',
        notNeeded: '套装已经不再需要它了',
        equipNotForSale: '装备物品尚未开售',
        hasEquip: '已拥有该装备',
        cardIsActive: '永久卡已激活',
        cardNotActive: '永久卡尚未激活',
        cardNeedsRecharge: '累计充值不足，暂时不能激活',
        fundNeedsRecharge: '累计充值不足',

        // Auction and pods.
        buyAfterAuction: '英雄拍卖结束后可购买',
        buyingOver: '购买时间已过，明天还有一位',
        auctionOver: '该英雄的拍卖已结束',
        isHighestBidder: '你的出价已经最高',
        bidTooLow: '出价过低，请重新出价',
        podIsOpen: '该休眠仓已经开启',
        podNeedsLine: '防线再推进一些，才有电唤醒他',

        // The wilderness.
        isExploring: '英雄正在探险',
        notExploring: '没有英雄在探险',
        notExploredYet: '探险还没结束，再等一会儿',
        hasExplored: '他今天已经去过了，换一位',
        noMoreExploring: '本日探险次数已用完，请次日再开始探险',

        // Awakening.
        awakeningOpens: '赛季%s开放觉醒',
        awakeningClosed: '赛季二开启！',
        noFragmentChosen: '未选中碎片',

        // Teams and line-ups.
        keepOneHero: '至少保留一名英雄',
        teamClosed: '解锁军衔特权开启',
        noTeam: '请您先编组部队',
        lineUpEmpty: '上阵英雄不能为空',
        lineUpWrong: '阵容有误，请重新上阵',
        heroBusy: '英雄出征中或处于战斗状态',
        soldiersShort: '兵力不足',
        barracksShort: '兵营士兵不足',

        // The defence line.
        gunAtTop: '机枪已满级',
        gunNeedsRank: '提升军衔可解锁机枪等级上限',
        gunNeedsIncome: '累计钞票收入不达标',
        noIncomeYet: '还没有收益，过一会儿再来',

        // The campaign's modes.
        ownRing: '不能挑战自己的擂台',
        ringNeedsPause: '刚打完一场，%s秒后再挑战',
        ladderMoved: '该玩家排名已发生变化！',
        sweepOnlyBelow: '只能扫荡排名低于自己的对手',
        hasSwept: '今日已扫荡',
        ladderClosed: '篇章第7篇开启竞技场',
        invasionClosed: '军衔达到中尉后开启',
        isInvading: '正在战斗中，打完再来',
        takeRewardFirst: '请先领取奖励',
        starsShort: '星数不足，再赢几颗',
        stageClosed: '通关上一关后解锁',

        // The tournament.
        isEnrolled: '已报名',
        notEnrolled: '未报名',
        enrolTime: '秋季0:00-19:00才可报名',
        lineUpTime: '秋季00：00-19:30才可布阵',
        betTime: '秋季21:00-21:30才可押注',
        betOnLastEight: '只能押注八强选手',
        hasBet: '已押注',
        hasWorshipped: '今日已膜拜',
        tournamentClosed: '军衔达到上尉后开启',

        // Marches.
        heroIsThere: '英雄已在该城池',
        heroNotThere: '英雄不在该城池',
        heroNotMarching: '该英雄不在行军中',
        heroLevelShort: '英雄等级达到%s级才能攻打该城池',
        unreachable: '不可到达',
        notAttackableYet: '还没到攻打这座城的时间',
        noMarchToSpeedUp: '当前无可加速队伍',
        cannotCharge: '当前无法突击',
        cannotRetreat: '当前无法撤退',
        cannotRecall: '他快到了，召不回来了',

        // Cities, beasts and zombies.
        cityAtWar: '这座城正在交战，打完再来',
        cityFighting: '这座城正在交战，打完再来',
        notBuildable: '该城池不能建设',
        sendHeroesFirst: '请先派英雄前往该城池',
        isBuilding: '正在建设中',
        notBuilding: '这里没有正在进行的建设',
        notBuiltYet: '建设尚未完成',
        cityAtTop: '已满级',
        noZombies: '该城池没有丧尸',
        noBeast: '该城池没有异兽',
        beastBusy: '其他英雄正在讨伐，请稍后再来',
        capitalNotOurs: '首府不属于本阵营',
        capitalContested: '首府争夺中，暂时不能领取',
    }),
});
