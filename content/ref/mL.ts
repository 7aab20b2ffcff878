import { int, table, text } from '#tools/ref/table';

const says = (id: number, name: string) => ({ id, name });

/** What the server says when it refuses. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        id: int,
        name: text,
    },
    rows: {
        // Accounts and roles.
        loginExpired: says(1, '登录已失效，请重新登录'),
        loginFirst: says(2, '请先登录'),
        wrongAccount: says(3, '账号或密码错误'),
        accountTaken: says(4, '账号已存在'),
        accountForm: says(5, '账号须为2至20个字母、数字或汉字'),
        passwordForm: says(6, '密码须为4至64位'),
        hasRole: says(7, '该账号已有角色'),
        nameEmpty: says(8, '名字不能为空'),
        nameTaken: says(9, '名字已被使用'),
        chooseForce: says(10, '请选择势力'),

        // Goods.
        notFound: says(20, '没有找到该对象'),
        wrongNumber: says(21, '数量错误'),
        tooMany: says(22, '数量超出上限'),
        itemShort: says(23, '道具不足'),
        powerShort: says(24, '电力不足'),
        diamondShort: says(25, '钻石不足'),
        alreadyTaken: says(26, '奖励已领取'),
        pointsShort: says(27, '积分不足'),
        guideOver: says(28, '引导已结束'),

        // Rallies against zombies.
        rallyGone: says(70, '集结队伍不存在'),
        rallyFull: says(71, '最多只能10个阵位'),
        heroInTeam: says(72, '英雄已经在队伍中'),
        tooManyHeroes: says(73, '超出上阵个数'),
        tooWeak: says(139, '战力不够'),
        levelTaken: says(166, '有部队正在打本级土匪'),
        alreadyFighting: says(167, '战斗已经开始'),

        // Battles.
        reportExpired: says(80, '战报已过期'),
        drumBeaten: says(81, '已经在快速作战中，请稍后使用'),
        waitAMoment: says(82, '请稍后'),

        // The force and its officers.
        noSuchRole: says(121, '角色不存在'),
        topTenOnly: says(122, '战力排行前十才能发起投票'),
        cannotAppointCastellan: says(123, '当前官职不能任命执政官'),
        notYourself: says(124, '不可以任命自己'),
        voteStillOpen: says(125, '上一轮投票还未结束'),
        hasPost: says(126, '该玩家已经有官职'),
        otherForce: says(127, '玩家不属于本阵营,任命失败!'),
        notOfForce: says(128, '该玩家不是本势力'),
        oneCastellanADay: says(129, '一天内只能任命一次执政官'),
        voteOver: says(130, '投票已结束'),
        cannotVote: says(131, '你不能参与此次投票'),
        redPacketsGone: says(132, '红包已领完'),
        forceTooSmall: says(133, '阵营不满10个人'),
        hasVoted: says(134, '你已经投过票了'),
        noRight: says(135, '权限不足'),
        postTaken: says(136, '该官职已经有人担任'),
        notOfOurForce: says(163, '该玩家不属于本阵营,任命失败'),
        noCastellanHere: says(164, '该城池不能设置太守'),
        capitalAtWar: says(223, '皇城争夺战结束才能设置太守'),

        // Heroes.
        heroAtRankLevel: says(281, '英雄等级不能超过军衔限制'),
        heroAtTopLevel: says(282, '已经满级'),
        heroAtRankStars: says(283, '英雄星级不能超过军衔限制'),
        heroAtTopStars: says(284, '该英雄已达到最高星级'),
        soldiersAtRankGrade: says(285, '兵阶不能超过军衔限制'),
        soldiersAtTopGrade: says(286, '兵阶已达到最高等级'),
        hasHero: says(287, '已拥有该英雄'),
        rankNotReached: says(288, '未激活该军衔'),
        hasPrivilege: says(289, '该特权已解锁'),
        privilegeOfLaterSeason: says(290, '该特权在以后的赛季开放'),
        tacticAtTopGrade: says(301, '该战术已升到最大阶数'),
        tacticsClosed: says(302, '激活军衔特权开启战术'),
        tacticAtTopLevel: says(303, '该战术已升到最大等级'),
        tacticNeedsHeroes: says(304, '拥有%s个该战术可进阶'),
        tacticNeedsGrade: says(305, '该战术已升到该阶级最大等级'),
        tacticInUse: says(306, '战斗或行军中不能更换战术'),
        noMoreRecruits: says(311, '今天招募次数已用完'),
        moreRecruitsByRank: says(312, '激活军衔特权增加抽卡次数'),
    },
});
