/* Generated from content/ref/ by `npm run generate`. */
export { GoodsType } from '../../ref/goodsRules';

export enum enumBattleType {
    test = 1,
    city = 2,
    duplicate = 3,
    monster = 4,
    bandit = 5,
    guide = 6,
    corpseInvasion = 7,
    tournament = 8,
    arena = 9,
    duplicateArena = 10,
    monsterInvasion = 11,
}

export enum itemType {
    material = 1,
    chest = 2,
    heroExp = 3,
    speedUp = 4,
    resource = 5,
    tool = 6,
    ticket = 7,
    coin = 9,
}

export enum roleProperty {
    diamond = 6,
    gold = 7,
    supplies = 10,
    power = 11,
    soulGold = 14,
    achievement = 16,
    gest = 17,
    bounty = 19,
    competeCoin = 23,
}

export enum equipType {
    weapon = 1,
    hat = 2,
    jacket = 3,
    pants = 4,
    vehicle = 5,
}

export enum effectHeadType {
    duanzao = 1,
    fangzhi = 2,
    genghuan = 3,
    goumai = 4,
    huode = 5,
    miandan = 6,
    paimai = 7,
    qianghua = 8,
    shengxing = 9,
    tupo = 10,
    zhouka = 11,
}

export enum enumActivityOpen {
    auction_1 = "auction_1",
    auction_2 = "auction_2",
    auction_3 = "auction_3",
    auction_4 = "auction_4",
    auction_5 = "auction_5",
    heroAuction_startday_old = "heroAuction_startday_old",
    heroAuctionShop = "heroAuctionShop",
    heroAucitonShop_remove4StarHeros = "heroAucitonShop_remove4StarHeros",
    bountyLevel_1 = "bountyLevel_1",
    bountyLevel_2 = "bountyLevel_2",
    daily_sign_1 = "daily_sign_1",
    taskSevenDayGift_1 = "taskSevenDayGift_1",
    taskDaily_1 = "taskDaily_1",
    rechargeTriggerGift_1 = "rechargeTriggerGift_1",
    season_1 = "season_1",
    taskRoleDaily_1 = "taskRoleDaily_1",
    equip_exclude_1_7 = "equip_exclude_1_7",
    dailyGift = "dailyGift",
    activitySuper = "activitySuper",
    firstRechargeDouble = "firstRechargeDouble",
    continuousRechargeOldServer = "continuousRechargeOldServer",
    heroSkill = "heroSkill",
}

export enum enumMilitaryType {
    add_building_level_limit = 1,
    add_building_star_limit = 2,
    add_hero_star_limit = 3,
    add_hero_level_limit = 4,
    add_skill_level_limit = 5,
    add_formation = 6,
    achievementRate = 7,
    add_soldier_produce = 8,
    add_soldier_limit = 9,
    canCastellan = 10,
    canRetreat = 11,
    canDash = 12,
    add_weapon_level_limit = 13,
    bank_add = 14,
    canAutoSoldierProduce = 15,
    skil_reset = 16,
    military_rank_level_limit = 17,
    strategy = 18,
    soldierTech = 19,
    heroExplore = 20,
    drawcard = 21,
    equip_strengthen = 22,
    add_heroSecond = 23,
    add_sixthSkill = 24,
}

export enum enumCalendarActivityKey {
    zuanshichengzhengduo = 1,
    chengchizhengshou = 2,
    zhenyingjinku = 3,
    guozhanrenwu = 4,
    zhanjijiesuan = 5,
    wangzhezhengba = 6,
    sangshiweicheng = 7,
    shichaoruqin = 8,
    shoufuzhengduozhan = 9,
    leitai = 10,
    zhangongshuangbei = 11,
}
