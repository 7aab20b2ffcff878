/* Generated from schema/ by `npm run generate`. */

export enum CmdActivityTypeEnum {
    single_recharge_statis = 101,
    sum_recharge_statis = 102,
}

/**
 * Each member is the name of a record type with `Enum` added, so `CmdHeroEnum` belongs to what
 * `getCmdHero` reads in `CacheMgrGen`. `CmdForce` and `CmdTask` have getters there but no number
 * here.
 */
export enum CacheEnum {
    CmdRoleEnum = 1,
    CmdBuildingEnum = 2,
    CmdItemEnum = 3,
    CmdHeroEnum = 4,
    CmdSoldierEnum = 5,
    CmdFragmentEnum = 6,
    CmdTechEnum = 7,
    CmdEquipEnum = 8,
    CmdWorldCityEnum = 9,
    CmdMarchEnum = 10,
    CmdWorldResourceEnum = 11,
    CmdRemindEnum = 12,
    CmdActivitySimpleEnum = 13,
    CmdGuideEnum = 14,
    CmdAwakeEnum = 15,
    CmdTitleEnum = 16,
    CmdTaskTypeEnum = 17,
    CmdSoldierTechEnum = 18,
    CmdChipEnum = 19,
}

/**
 * Counting starts at 1, so a 0 matches none of these.
 */
export enum EnumCacheOperaterType {
    CacheOperaterType_Update = 1,
    CacheOperaterType_Delete = 2,
    CacheOperaterType_UpdateByField = 3,
}

export enum CmdEnumChatType {
    ChatType_System = 1,
    ChatType_World = 2,
    ChatType_Private = 3,
    ChatType_Group = 4,
    ChatType_Force = 5,
    ChatType_Roll = 6,
}

/**
 * Numbered apart from `CmdEnumChatType`, with the same small numbers: 1 is a text here but the
 * system's channel there, and 3 is a system content here but a private chat there.
 */
export enum CmdEnumChatContentType {
    ChatContentType_Text = 1,
    ChatContentType_Common = 2,
    ChatContentType_System = 3,
    ChatContentType_Emoji = 4,
}

export enum CmdClientAppendDataModelEnum {
    CmdGuideList = 1,
}

export enum CmdDrawcardTypeEnum {
    common = 1,
    high = 2,
    elite = 3,
}

/**
 * The numbers run from 1 to 52 without a gap, but related kinds aren't neighbours: `mail` is 3 and
 * `mail_battle` is 5. A group has to be listed by its members, not by a range.
 */
export enum CmdRemindType {
    item = 1,
    sign = 2,
    mail = 3,
    recharge_first = 4,
    mail_battle = 5,
    daily_gift = 6,
    super_fund = 7,
    single_recharge = 8,
    sum_recharge = 9,
    hero_auction = 10,
    force_storage = 11,
    force_bandit = 12,
    force_leader = 13,
    military = 14,
    bounty_task_daily = 15,
    bounty_task_seven = 16,
    bounty_task_kseven = 17,
    bounty_task_season = 18,
    bounty_reward = 19,
    achievement_reward = 20,
    shop_resource = 21,
    item_box = 22,
    recharge_permanent_card = 23,
    pve = 24,
    recharge_trigger_gift = 25,
    recharge_continuity_gift = 26,
    recharge_month_card = 27,
    pve_weapon = 28,
    shop_free = 29,
    drawcard_guide = 30,
    city_salary = 31,
    sum_diamond_consume = 32,
    shop_discount = 33,
    diamond_supply = 34,
    center_daily_reward = 35,
    center_achievement_reward = 36,
    corpse_invasion = 37,
    research_ask = 38,
    hero_coming = 39,
    shop_choose = 40,
    duplicate_receive = 41,
    tournament = 42,
    tournament_sign_up = 43,
    end_treasure = 44,
    compete = 45,
    drawcard = 46,
    recharge_continuity_accumulation_gift = 47,
    recharge_emperor_equip = 48,
    fabulously_rich = 49,
    force_city_info = 50,
    world_ends_treasure = 51,
    scout_force_info = 52,
}

/**
 * Unlike the other enums here, this one begins with 0. A bare truth test therefore takes
 * `complete` and `reward` together, and a test for a missing status must not treat 0 as missing.
 */
export enum CmdTaskStatusEnum {
    TaskStatus_uncomplete = 0,
    TaskStatus_complete = 1,
    TaskStatus_reward = 2,
}

export enum CmdFormationState {
    idle = 1,
    await = 2,
    march = 3,
    battle = 4,
    /**
     * The numbers jump from 4 to 101, so "greater than `battle`" doesn't mean a later stage of a
     * march.
     */
    unreach = 101,
    in_city = 102,
}
