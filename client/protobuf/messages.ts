/* Generated from schema/ by `npm run generate`. */
/* A whole number beyond 2^53 arrives as its decimal text, whatever its type says here. */
export type CmdActivityTypeEnum = 101 | 102;
/**
 * A union of numbers leaves nothing behind at run time: there is no table of names to look a value
 * up in. Code that handles a cache has to write the numeral, and the compiler checks it against
 * these nineteen.
 */
export type CacheEnum = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18 | 19;
/**
 * Comes with each CmdCacheOperater beside its bytes. None of the three values is 0, so a plain
 * truth test is enough to tell a present value from a missing one.
 */
export type EnumCacheOperaterType = 1 | 2 | 3;
/**
 * Used in both directions, in CmdChatContent and in the two chat requests, so a number added here
 * widens what may be sent as well as what may arrive.
 */
export type CmdEnumChatType = 1 | 2 | 3 | 4 | 5 | 6;
/**
 * Describes a chat entry when it is sent and when it arrives. CmdChatGetContentReqMsg has no such
 * field, so a reader who wants one kind has to sort the received entries himself.
 */
export type CmdEnumChatContentType = 1 | 2 | 3 | 4;
/**
 * With a single member the type is the literal 1: a CmdClientAppendDataModel with another number
 * does not compile until the schema names one.
 */
export type CmdClientAppendDataModelEnum = 1;
/**
 * Marks the entries of CmdDrawcardBase. The draw request takes a plain number as id, so the
 * compiler does not connect the two.
 */
export type CmdDrawcardTypeEnum = 1 | 2 | 3;
/**
 * Runs from 1 to 52 without a gap. The value is also the whole key of CmdRemind, so it identifies
 * a record there and does not merely sort it into a class.
 */
export type CmdRemindType = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18 | 19 | 20 | 21 | 22 | 23 | 24 | 25 | 26 | 27 | 28 | 29 | 30 | 31 | 32 | 33 | 34 | 35 | 36 | 37 | 38 | 39 | 40 | 41 | 42 | 43 | 44 | 45 | 46 | 47 | 48 | 49 | 50 | 51 | 52;
/**
 * Holds 0 as a proper value. A test such as if (task.cmdTaskStatusEnum) would treat that status
 * like a missing one, so compare with the number.
 */
export type CmdTaskStatusEnum = 0 | 1 | 2;
/**
 * The values jump from 4 to 101, so they cannot serve as positions in a dense array. The field
 * cmdFormationState of CmdMarchFormation is a plain number and is not held to this list.
 */
export type CmdFormationState = 1 | 2 | 3 | 4 | 101 | 102;
/**
 * A row of the achievement ranking. Name, avatar and force may be missing while the three numbers
 * may not, so a display must get by with index, achievement and roleId.
 */
export interface CmdAchievementRank {
    index: number;
    achievement: number;
    roleId: number;
    roleName?: string;
    avatar?: string;
    force?: number;
}
/**
 * Record<never, never> is the form for a message without fields. It accepts an object literal with
 * stray fields too, because TypeScript makes no excess check against an empty type; such a mistake
 * shows up nowhere in the types.
 */
export type CmdAchievementInfoReqMsg = Record<never, never>;
/**
 * The full state of the achievement page. A claimed reward sends back the two lists and the loop
 * count again, but not level, achievement, endTime, rechargeMoney or activeReward, so those have
 * to be kept from here.
 */
export interface CmdAchievementInfoRspMsg {
    level: number;
    achievement: number;
    endTime: number;
    loopRewardCount: number;
    /**
     * Two lists of the same type stand side by side here and in the reward response; exchanging
     * them would compile.
     */
    tlReward: number[];
    tlHighReward: number[];
    rechargeMoney: number;
    activeReward: boolean;
}
/**
 * One number names the claim and nothing says which of the two lists it concerns. The response
 * returns both, so the caller can replace both without knowing.
 */
export interface CmdAchievementRewardReqMsg {
    id: number;
}
/**
 * Joins what was won with the new state: tlCmdGoods is for showing, while the other three fields
 * take the place of their namesakes in CmdAchievementInfoRspMsg.
 */
export interface CmdAchievementRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlReward: number[];
    tlHighReward: number[];
    loopRewardCount: number;
}
/**
 * page and size have to be given, force may be left out. Leaving it out is not the same as sending
 * 0, which is a number like any other to the type.
 */
export interface CmdAchievementRankReqMsg {
    page: number;
    size: number;
    force?: number;
}
/**
 * myIndex stands beside the rows and not among them, so the player's own place is known even where
 * his row is not on the page that was asked for.
 */
export interface CmdAchievementRankRspMsg {
    tlCmdAchievementRank: CmdAchievementRank[];
    myIndex: number;
    totalPage: number;
}
/**
 * The response to this request holds goods and no flag. The activeReward that was read earlier is
 * therefore not refreshed by it.
 */
export type CmdAchievementActiveRewardReqMsg = Record<never, never>;
export interface CmdAchievementActiveRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * An activity as it lies in the cache. It has one time span and also a list of spans, both
 * required and both of the type CmdActivityTime, whose two ends may be missing.
 */
export interface CmdActivitySimple {
    id: number;
    /**
     * A plain number and not the type CmdActivityTypeEnum, so the compiler lets other values
     * through and a switch over it needs a default.
     */
    type: number;
    name: string;
    cmdActivityTime: CmdActivityTime;
    tlCmdActivityTime: CmdActivityTime[];
    calendarShow: boolean;
    changeTime?: number;
    /**
     * The same type as tlJsonName in CmdActivityJsonReqMsg, the request that fetches texts by name
     * for an activity.
     */
    jsonNames: string[];
    exist: boolean;
}
/**
 * A _Key type repeats just the fields that tell one cached record from another. Here id is enough:
 * two CmdActivitySimple with the same id are one record, whatever their other fields say.
 */
export interface CmdActivitySimple_Key {
    id: number;
}
/**
 * Either end can be missing, and undefined in a comparison gives false: now < endTime fails
 * without an endTime, which looks like a span that is over. Test for undefined first.
 */
export interface CmdActivityTime {
    startTime?: number;
    endTime?: number;
}
/**
 * Pairs a resId with a count. The recharge messages use it for two different lists, recordReceive
 * and canReceive, so the list's name carries the meaning and the entry does not.
 */
export interface CmdActivityGoods {
    resId: number;
    times: number;
}
/**
 * Has the same two fields as CmdFabulouslyRichState and CmdRewardState. TypeScript compares by
 * shape, so one passes for the other without an error.
 */
export interface CmdEndTreasureState {
    resId: number;
    status: number;
}
export interface CmdFabulouslyRichState {
    resId: number;
    status: number;
}
/**
 * An entry of the list that CmdEndTreasureRecordRspMsg brings. It has a time and a resId but no id
 * of its own, so two equal draws cannot be told apart by their fields.
 */
export interface CmdDrawState {
    time: number;
    resId: number;
}
/**
 * Matches CmdWorldEndsTreasureShopItem field by field. The compiler would accept either list for
 * the other activity; just the names keep them apart.
 */
export interface CmdCastTreasureShopItem {
    id: number;
    count: number;
}
export interface CmdWorldEndsTreasureShopItem {
    id: number;
    count: number;
}
/**
 * The field is awardId here and resId in the similar state types, so this one cannot be passed
 * where a CmdEndTreasureState is wanted.
 */
export interface CmdWorldEndsTreasureAwardStatus {
    awardId: number;
    status: number;
}
/**
 * Several names can go out at once, yet a single content text comes back. The response does not
 * repeat the names, so the caller has to remember what was asked.
 */
export interface CmdActivityJsonReqMsg {
    activityId: number;
    tlJsonName: string[];
}
/**
 * content is text and has to be parsed by the reader. changeTime may be missing here, as it may in
 * CmdActivitySimple, so a comparison of the two has to allow for undefined on both sides.
 */
export interface CmdActivityJsonRspMsg {
    content: string;
    changeTime?: number;
}
export type CmdActivitySingRechargeInfoReqMsg = Record<never, never>;
/**
 * Two lists of the same entry type: what has been received and what can be. Since the types do not
 * differ, code that mixes them up still compiles.
 */
export interface CmdActivitySingRechargeInfoRspMsg {
    recordReceive: CmdActivityGoods[];
    canReceive: CmdActivityGoods[];
}
/**
 * Names the reward by resId, which is also the field that the CmdActivityGoods entries carry.
 */
export interface CmdActivitySingRechargeRewardReqMsg {
    resId: number;
}
/**
 * Returns both lists again besides the goods, so both can be replaced and no entry has to be moved
 * from one to the other by hand.
 */
export interface CmdActivitySingRechargeRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    recordReceive: CmdActivityGoods[];
    canReceive: CmdActivityGoods[];
}
export type CmdActivitySumRechargeInfoReqMsg = Record<never, never>;
/**
 * record is a list of plain numbers here, unlike the single recharge above, where the entries also
 * hold a count.
 */
export interface CmdActivitySumRechargeInfoRspMsg {
    rechargeSum: number;
    record: number[];
}
export interface CmdActivitySumRechargeRewardReqMsg {
    resId: number;
}
/**
 * The sum is not repeated; it stays as CmdActivitySumRechargeInfoRspMsg gave it, while record is
 * sent anew.
 */
export interface CmdActivitySumRechargeRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    record: number[];
}
export type CmdActivitySignInfoReqMsg = Record<never, never>;
/**
 * canReceive tells whether signing is open. The sign response has no such field, so after a claim
 * the flag has to be changed locally or asked for again.
 */
export interface CmdActivitySignInfoRspMsg {
    id: number;
    canReceive: boolean;
}
/**
 * Needs no id: the type offers no way to say which of several days or activities is meant.
 */
export type CmdActivitySignReqMsg = Record<never, never>;
export interface CmdActivitySignRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * The code is text, so leading zeros survive: '0012' stays four characters long, which a number
 * would not keep.
 */
export interface CmdCdKeyReqMsg {
    code: string;
}
export interface CmdCdKeyRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdActivitySumDiamondConsumeInfoReqMsg = Record<never, never>;
/**
 * Carries the period and the end time besides the player's own record. The reward response brings
 * only the record and the goods, so the other fields have to be kept from here.
 */
export interface CmdActivitySumDiamondConsumeInfoRspMsg {
    period: number;
    diamond: number;
    recordReceive: number[];
    endTime: number;
}
/**
 * The id is a plain number, as the entries of recordReceive are, so a claimed id can be looked for
 * in that list with includes.
 */
export interface CmdActivitySumDiamondConsumeRewardReqMsg {
    id: number;
}
export interface CmdActivitySumDiamondConsumeRewardRspMsg {
    recordReceive: number[];
    tlCmdGoods: CmdGoods[];
}
export type CmdActivityDiamondSupplyInfoReqMsg = Record<never, never>;
/**
 * Built like the answer about consumed diamonds, but the amount is called rechargeDiamond here, so
 * code written for one cannot simply read the other.
 */
export interface CmdActivityDiamondSupplyInfoRspMsg {
    period: number;
    rechargeDiamond: number;
    recordReceive: number[];
    endTime: number;
}
export interface CmdActivityDiamondSupplyRewardReqMsg {
    id: number;
}
/**
 * Pays out a number of diamonds and not a list of goods. Code that shows the contents of
 * tlCmdGoods after a claim finds none in this response.
 */
export interface CmdActivityDiamondSupplyRewardRspMsg {
    recordReceive: number[];
    rewardDiamond: number;
}
export type CmdHeroComingIndexReqMsg = Record<never, never>;
/**
 * record is one number, whereas the sum recharge has a list under the same name. A call such as
 * record.includes does not compile here.
 */
export interface CmdHeroComingIndexRspMsg {
    rechargeSum: number;
    record: number;
}
/**
 * Carries nothing at all, so the claim is not tied to a certain reward by the request.
 */
export type CmdHeroComingRewardReqMsg = Record<never, never>;
export interface CmdHeroComingRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdEndTreasureIndexReqMsg = Record<never, never>;
/**
 * Combines totals, reward states and chosen ids. The choice response replaces tlResId alone and
 * the reward response replaces tlCmdEndTreasureState alone; the two totals come from here.
 */
export interface CmdEndTreasureIndexRspMsg {
    rechargeSum: number;
    drawTimes: number;
    tlCmdEndTreasureState: CmdEndTreasureState[];
    tlResId: number[];
}
/**
 * id is a list in spite of its singular name; a single choice still has to be wrapped, as in [7].
 */
export interface CmdEndTreasureChoiceReqMsg {
    id: number[];
}
export interface CmdEndTreasureChoiceRspMsg {
    tlResId: number[];
}
/**
 * The draw is asked for without a choice, since CmdEndTreasureChoiceReqMsg has sent that before in
 * a message of its own.
 */
export type CmdEndTreasureDrawReqMsg = Record<never, never>;
/**
 * Holds the drawn goods but not the new drawTimes, which CmdEndTreasureIndexRspMsg reports.
 */
export interface CmdEndTreasureDrawRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdEndTreasureRecordReqMsg = Record<never, never>;
/**
 * Required list: where nothing was drawn it is empty, not undefined, so it can be looped over
 * without a test.
 */
export interface CmdEndTreasureRecordRspMsg {
    tlCmdDrawState: CmdDrawState[];
}
export interface CmdEndTreasureRewardReqMsg {
    id: number;
}
/**
 * The goods are the win, the states are the new situation. An entry is found by resId, while the
 * request calls the number id.
 */
export interface CmdEndTreasureRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdEndTreasureState: CmdEndTreasureState[];
}
export type CmdActivityCastTreasureInfoReqMsg = Record<never, never>;
/**
 * Gives count, end time and shop entries together. The two actions below each refresh a part:
 * buying returns count, exchanging returns the shop list.
 */
export interface CmdActivityCastTreasureInfoRspMsg {
    count: number;
    endTime: number;
    tlCmdCastTreasureShopItem: CmdCastTreasureShopItem[];
}
/**
 * count in the request and count in the response share a name and a type, although one goes out
 * and the other comes back; do not store the first as if it were the second.
 */
export interface CmdActivityCastTreasureBuyReqMsg {
    count: number;
}
export interface CmdActivityCastTreasureBuyRspMsg {
    count: number;
    tlCmdGoods: CmdGoods[];
}
/**
 * The id has the same name as the one in CmdCastTreasureShopItem, whose list comes back with the
 * response.
 */
export interface CmdActivityCastTreasureExchangeReqMsg {
    id: number;
}
/**
 * count is missing here, so a counter on the page keeps its old value unless it is read again.
 */
export interface CmdActivityCastTreasureExchangeRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdCastTreasureShopItem: CmdCastTreasureShopItem[];
}
/**
 * Answered with the list of states that the ranking message CmdFabulouslyRichRspMsg carries too,
 * so both answers can feed the same display.
 */
export interface CmdFabulouslyRichRewardReqMsg {
    id: number;
}
export interface CmdFabulouslyRichRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdFabulouslyRichState: CmdFabulouslyRichState[];
}
export type CmdActivityWorldEndsTreasureInfoReqMsg = Record<never, never>;
/**
 * Two lists and four numbers make up the page. endTime and round are not repeated by the actions
 * below, so those two have to be kept.
 */
export interface CmdActivityWorldEndsTreasureInfoRspMsg {
    count: number;
    integral: number;
    endTime: number;
    tlCmdWorldEndsTreasureShopItem: CmdWorldEndsTreasureShopItem[];
    tlCmdWorldEndsTreasureAwardStatus: CmdWorldEndsTreasureAwardStatus[];
    round: number;
}
/**
 * Uses awardId, the field that CmdWorldEndsTreasureAwardStatus carries, while the exchange request
 * below uses the shop item's id. Both are numbers, so an exchange of the two would not be noticed.
 */
export interface CmdActivityWorldEndsTreasureAcceptAwardReqMsg {
    awardId: number;
}
export interface CmdActivityWorldEndsTreasureAcceptAwardRspMsg {
    tlCmdWorldEndsTreasureAwardStatus: CmdWorldEndsTreasureAwardStatus[];
    tlCmdGoods: CmdGoods[];
}
export interface CmdActivityWorldEndsTreasureBuyReqMsg {
    count: number;
}
/**
 * Refreshes count, integral and the award states but not the shop list; the exchange refreshes
 * integral and the shop list but neither count nor the award states.
 */
export interface CmdActivityWorldEndsTreasureBuyRspMsg {
    count: number;
    integral: number;
    tlCmdGoods: CmdGoods[];
    tlCmdWorldEndsTreasureAwardStatus: CmdWorldEndsTreasureAwardStatus[];
}
export interface CmdActivityWorldEndsTreasureExchangeReqMsg {
    id: number;
}
/**
 * integral comes back after the exchange, so the balance need not be worked out from the price.
 */
export interface CmdActivityWorldEndsTreasureExchangeRspMsg {
    tlCmdGoods: CmdGoods[];
    integral: number;
    tlCmdWorldEndsTreasureShopItem: CmdWorldEndsTreasureShopItem[];
}
/**
 * The arena with its holder. cmdArenaOwnerInfo may be missing, so reading the owner's name takes
 * ?. or a test before it.
 */
export interface CmdArenaSelfInfo {
    arenaId: number;
    arenaName: string;
    cmdArenaOwnerInfo?: CmdArenaOwnerInfo;
    /**
     * Text although its neighbour arenaId is a number; convert it before comparing, since '9' >
     * '10' is true between texts.
     */
    electricity: string;
}
/**
 * Holds the four fields of CmdArenaChallengeInfo and two more, so an owner can be passed where a
 * challenger is expected, but not the other way round.
 */
export interface CmdArenaOwnerInfo {
    roleId: number;
    name: string;
    avatar: string;
    force: number;
    time: number;
    tlHeroIds: number[];
}
export interface CmdArenaChallengeInfo {
    roleId: number;
    name: string;
    avatar: string;
    force: number;
}
/**
 * Both sides lie flat in one record under the prefixes atk and def. win is a single boolean, so it
 * has to be read together with the two ids to see who is meant.
 */
export interface CmdArenaRoleBattle {
    arenaId: number;
    reportTime: number;
    atkId: number;
    atkAvatar: string;
    atkName: string;
    atkForce: number;
    defId: number;
    defAvatar: string;
    defName: string;
    defForce: number;
    /**
     * Text, unlike the role and arena ids around it; keep it as text when it is passed on.
     */
    reportId: string;
    win: boolean;
}
/**
 * Brings the arena and the challenger together, both required. The owner inside the arena may
 * still be missing.
 */
export interface CmdArenaChangeBroMsg {
    cmdArenaSelfInfo: CmdArenaSelfInfo;
    cmdArenaChallengeInfo: CmdArenaChallengeInfo;
    result: number;
}
export type CmdArenaActivityReqMsg = Record<never, never>;
/**
 * The four numbers can be absent. Without a default a sum with one of them becomes NaN: undefined
 * + 1 is not 1.
 */
export interface CmdArenaActivityRspMsg {
    tlCmdArenaSelfInfo: CmdArenaSelfInfo[];
    buyNumber?: number;
    guessArenaId?: number;
    arenaId?: number;
    challengeNumber?: number;
}
export type CmdSelectBattleReqMsg = Record<never, never>;
/**
 * The rows are in the flat form with atk and def fields, not the nested CmdBattleWrap that a fight
 * itself returns.
 */
export interface CmdSelectBattleRspMsg {
    tlCmdArenaRoleBattle: CmdArenaRoleBattle[];
}
/**
 * Heroes go as a list of ids besides the arena; nothing in the type forbids an empty one.
 */
export interface CmdChallengeReqMsg {
    arenaId: number;
    tlHeroIds: number[];
}
/**
 * flag is a number and not a boolean, so its values have to be compared. The battle list and the
 * goods are required and can be empty.
 */
export interface CmdChallengeRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
    tlCmdGoods: CmdGoods[];
    flag: number;
}
export type CmdBuyNumberReqMsg = Record<never, never>;
/**
 * Returns both counters, which are optional in CmdArenaActivityRspMsg but required here.
 */
export interface CmdBuyNumberRspMsg {
    flag: number;
    challengeNumber: number;
    buyNumber: number;
}
export interface CmdGuessUnexpectedArenaReqMsg {
    arenaId: number;
}
/**
 * arenaId echoes the field of the request, so the answer can be shown without remembering which
 * arena was named.
 */
export interface CmdGuessUnexpectedArenaRspMsg {
    flag: number;
    arenaId: number;
}
/**
 * A bandit with its team inside. The heroes are complete entries, so a display needs no further
 * request for their names or levels.
 */
export interface CmdBandit {
    id: number;
    level: number;
    endTime: number;
    state: boolean;
    tlCmdBanditHero: CmdBanditHero[];
    lastPublishTime: number;
}
/**
 * Names the role as well as the hero: a team can hold heroes of several players, and resId alone
 * would then not be unique.
 */
export interface CmdBanditHero {
    roleId: number;
    roleName: string;
    resId: number;
    /**
     * Text here, while level beside it is a number; sums of power need a conversion of each entry.
     */
    power: string;
    level: number;
    joinTime: number;
}
/**
 * order is the number that a claim sends in CmdBanditTakeRewardReqMsg; level and type do not
 * identify the reward there.
 */
export interface CmdBanditReward {
    order: number;
    level: number;
    type: number;
    endTime: number;
    one: boolean;
}
/**
 * Carries complete bandits and no cache wrapper, so the receiver handles the list itself and no
 * CmdCacheOperater is involved.
 */
export interface CmdBanditBroMsg {
    tlCmdBandit: CmdBandit[];
}
export type CmdBanditInfoReqMsg = Record<never, never>;
/**
 * Rewards and bandits come in two separate lists. They share a level field but no common id.
 */
export interface CmdBanditInfoRspMsg {
    tlCmdBanditReward: CmdBanditReward[];
    tlCmdBandit: CmdBandit[];
    currentLevel: number;
}
/**
 * heroId is a list under a singular name. The response is empty, so the enlarged team is not to be
 * found there.
 */
export interface CmdBanditJoinReqMsg {
    id: number;
    heroId: number[];
}
export type CmdBanditJoinRspMsg = Record<never, never>;
/**
 * Has exactly the shape of CmdBanditJoinReqMsg. A body built for one fits the other, so just the
 * message name decides whether heroes join or leave.
 */
export interface CmdBanditHeroCacelReqMsg {
    id: number;
    heroId: number[];
}
export type CmdBanditHeroCacelRspMsg = Record<never, never>;
export interface CmdBanditTakeRewardReqMsg {
    order: number;
}
export interface CmdBanditTakeRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * Asks by level, whereas joining and publishing name a bandit by id. The answer contains that id.
 */
export interface CmdBanditTeamReqMsg {
    level: number;
}
/**
 * One complete bandit, required; there is no field for the case that none exists.
 */
export interface CmdBanditTeamRspMsg {
    cmdBandit: CmdBandit;
}
/**
 * The empty response does not repeat lastPublishTime, which is a field of CmdBandit.
 */
export interface CmdBanditPublishReqMsg {
    id: number;
}
export type CmdBanditPublishRspMsg = Record<never, never>;
/**
 * Names the place of the fight by cityId and batchIndex, the same pair that CmdBattleReportReqMsg
 * can send.
 */
export interface CmdBattleBeatDrumBroMsg {
    cityId: number;
    batchIndex: number;
    roleName: string;
}
/**
 * avatar, name and force may be missing. CmdCenterCityRank is close to it but counts achievement
 * where this one counts kill.
 */
export interface CmdBattleKillRank {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    kill: number;
    force?: number;
}
/**
 * Describes a fighter completely within the request, so a test battle does not refer to heroes
 * that a player owns.
 */
export interface CmdTestArmy {
    resId: number;
    attackType: number;
    skillResId: number[];
    level: number;
    grade: number;
    evolute: boolean;
}
/**
 * One flat list of armies. The type has no separate lists for two sides; each entry's attackType
 * is a plain number beside its other values.
 */
export interface CmdBattleTestReqMsg {
    tlCmdTestArmy: CmdTestArmy[];
}
/**
 * The wraps hold the whole course of the battle, in the nesting described at CmdBattleWrap.
 */
export interface CmdBattleTestRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
export interface CmdBattleBeatDrumReqMsg {
    cityId: number;
}
/**
 * The wrapper may be missing, so test it before handing it to the cache.
 */
export interface CmdBattleBeatDrumRspMsg {
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
}
/**
 * cityId is required while batchIndex and battleId are not. CmdBattleReportInfoReqMsg turns this
 * round: there battleId is required and no city is named.
 */
export interface CmdBattleReportReqMsg {
    cityId: number;
    batchIndex?: number;
    battleId?: string;
}
/**
 * The two times are present even when no battle is. Elapsed time is their difference: startTime
 * 1000 and serverTime 1600 mean 600 since the start, without trusting the device's clock.
 */
export interface CmdBattleReportRspMsg {
    cmdBattleWrap?: CmdBattleWrap;
    startTime: number;
    serverTime: number;
}
/**
 * heroResId is a list. The answer is again a list of wraps, so the same player of battles can show
 * it.
 */
export interface CmdBattleGuideReqMsg {
    heroResId: number[];
}
export interface CmdBattleGuideRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
/**
 * One id and nothing else; the fighting heroes are not part of the request.
 */
export interface CmdBattleBanditReqMsg {
    id: number;
}
export interface CmdBattleBanditRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
export interface CmdBattlePveTestReqMsg {
    sectionId: number;
}
/**
 * The outcome is a text here and not a list of wraps as in the other battle tests.
 */
export interface CmdBattlePveTestRspMsg {
    result: string;
}
/**
 * No page or size: the ranking of a city comes in one piece.
 */
export interface CmdBattleRankReqMsg {
    cityId: number;
}
/**
 * The player's own place and kills stand outside the list, so they are there even if he has no row
 * in it.
 */
export interface CmdBattleRankRspMsg {
    tlCmdBattleKillRank: CmdBattleKillRank[];
    myIndex: number;
    myKill: number;
}
/**
 * Fetches by battleId alone; batchIndex narrows the request and may be left out. The answer is a
 * list, while CmdBattleReportRspMsg holds at most one wrap.
 */
export interface CmdBattleReportInfoReqMsg {
    battleId: string;
    batchIndex?: number;
}
export interface CmdBattleReportInfoRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
/**
 * Attacker and defender are told apart by the field names alone, since both are plain role ids.
 */
export interface CmdBattleRoleTestReqMsg {
    atkRoleId: number;
    defRoleId: number;
}
export interface CmdBattleRoleTestRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
/**
 * The outermost layer of a battle. From here the data nests: the batch holds rounds, a round holds
 * combats, a combat holds actions, an action holds attacks and an attack holds buffs.
 * cmdBattleBatch may be missing, so the walk down starts with a test.
 */
export interface CmdBattleWrap {
    cmdBattleField: CmdBattleField;
    cmdBattleBatch?: CmdBattleBatch;
    /**
     * Forces appear here and again inside CmdBattleBatch, and heroes both here and inside each
     * force. They are separate lists in the type, so a change to one does not show in the other.
     */
    tlCmdBattleForce: CmdBattleForce[];
    tlCmdBattleHero: CmdBattleHero[];
    levelNum?: number;
}
/**
 * General facts about a battle. Both fields for the winner are optional, so an undecided battle
 * can be told from a win by undefined; a truth test would also swallow a 0.
 */
export interface CmdBattleField {
    battleId: string;
    startTime: number;
    battleWinForce?: number;
    /**
     * Required, so a battle without goods has an empty list.
     */
    tlCmdGoods: CmdGoods[];
    battleWinFightType?: number;
}
/**
 * One fight within a battle. Its winForce is required, unlike battleWinForce in CmdBattleField, so
 * here it gives no sign of a fight that is still open.
 */
export interface CmdBattleBatch {
    batchIndex: number;
    tlCmdBattleRound: CmdBattleRound[];
    winForce: number;
    startTime: number;
    /**
     * Required here but optional in CmdBattleRound; code that reads both has to allow for a round
     * without an end.
     */
    endTime: number;
    tlCmdBattleForce: CmdBattleForce[];
    battleType: number;
}
/**
 * Buffs hang on the round as well as on the single attacks, so a display that wants them all has
 * to visit both levels.
 */
export interface CmdBattleRound {
    roundIndex: number;
    startTime: number;
    endTime?: number;
    tlCmdBattleCombat: CmdBattleCombat[];
    tlCmdBattleBuff: CmdBattleBuff[];
}
/**
 * Groups the actions that belong together under one start time. heroResId may be missing, and then
 * the actor has to be read from the actions themselves.
 */
export interface CmdBattleCombat {
    startTime: number;
    tlCmdBattleAction: CmdBattleAction[];
    heroResId?: number;
}
/**
 * Names the actor by roleId and heroResId together. The targets are not here but one level deeper,
 * each with an entry in tlCmdBattleAttack.
 */
export interface CmdBattleAction {
    roleId: number;
    heroResId: number;
    skillResId: number;
    targetType: number;
    tlCmdBattleAttack: CmdBattleAttack[];
    tlCmdBattleAttributeEffect: CmdBattleAttributeEffect[];
    /**
     * A list of skill ids that exists here and also in each attack; the two are independent of
     * each other.
     */
    tlAssistSkillResId: number[];
    startTime: number;
    /**
     * A duration, whereas the section battle's CmdPveBattleSkillAction has an endTime. Start 500
     * and cost 200 end at 700. Without costTime the sum is NaN.
     */
    costTime?: number;
    immuneSkillId?: number;
}
/**
 * What an action did to one target. roleId and heroResId carry the same names as in
 * CmdBattleAction but lie in a different object, so be careful when both are unpacked into one
 * scope.
 */
export interface CmdBattleAttack {
    roleId: number;
    heroResId: number;
    skillEffectResId: number;
    targetType: number;
    tlAssistSkillResId: number[];
    /**
     * Number and life can both be missing, for which 0 would be a different statement; use ?? and
     * not ||.
     */
    actualNumber?: number;
    life?: number;
    tlCmdBattleBuff: CmdBattleBuff[];
    /**
     * These four flags are optional, and undefined is falsy, so a plain if treats a missing flag
     * like false.
     */
    dodge?: boolean;
    crit?: boolean;
    block?: boolean;
    withstand?: boolean;
}
/**
 * Gives a value for each side under one type number, so no role is named in it.
 */
export interface CmdBattleAttributeEffect {
    type: number;
    atkNumber: number;
    defNumber: number;
}
/**
 * Has the same fields as CmdPveBattleBuff, so one function can show the buffs of both kinds of
 * battle.
 */
export interface CmdBattleBuff {
    id: number;
    skillResId: number;
    skillEffectResId: number;
    attributeId: number;
    status: number;
}
/**
 * One side of a fight with its heroes. fightType and force are separate numbers; winners are named
 * once by force and once by fight type in CmdBattleField, so the comparison must use the matching
 * one.
 */
export interface CmdBattleForce {
    tlCmdBattleHero: CmdBattleHero[];
    fightType: number;
    armyNum: number;
    force: number;
    tlCmdBattleEffect: CmdBattleEffect[];
}
/**
 * attribute is a number with its value beside it; the similar CmdBattleAttributeEffect calls it
 * type and holds two values.
 */
export interface CmdBattleEffect {
    attribute: number;
    value: number;
}
/**
 * A hero as he stands in the fight, with his soldiers inside. It repeats names and levels, so a
 * report can be shown without the owner's CmdHero.
 */
export interface CmdBattleHero {
    roleId: number;
    roleName: string;
    heroResId: number;
    heroLevel: number;
    index: number;
    tlCmdBattleHeroSoldier: CmdBattleHeroSoldier[];
    force: number;
    pycha: number;
    /**
     * Optional, as are super and the strategy fields, while evolute is required. A missing npc
     * reads as false in a test.
     */
    npc?: boolean;
    evolute: boolean;
    armyId: number;
    titleId: number;
    super?: boolean;
    sameType?: number;
    /**
     * The three strategy fields are each optional on their own, so the presence of one does not
     * promise the others.
     */
    strategyId?: number;
    strategyGrade?: number;
    strategyLevel?: number;
}
/**
 * life and initLife together give the share that is left: 30 of 120 is a quarter. A zero initLife
 * would make that division yield NaN or Infinity.
 */
export interface CmdBattleHeroSoldier {
    resId: number;
    level: number;
    life: number;
    initLife: number;
    soldierIndex: number;
    assistantResId: number;
}
/**
 * A building with its garrison and production. The times of production are optional, and undefined
 * in a subtraction gives NaN, so a progress bar needs the test first.
 */
export interface CmdBuilding {
    resId: number;
    level: number;
    star: number;
    /**
     * A list of heroes despite the singular name; it is required, so an empty building has an
     * empty list.
     */
    heroId: number[];
    soldierProduceStartTime?: number;
    soldierProduceEndTime?: number;
    lastProduceTime?: number;
    lot: number;
    number: number;
    lastCollectTime?: number;
    /**
     * Text and optional, so it takes both a default and a conversion before it can be added up.
     */
    gold?: string;
}
/**
 * The key is resId, so there can be one cached building of each resId.
 */
export interface CmdBuilding_Key {
    resId: number;
}
/**
 * One building's share of a collection; gold is text, so a total needs Number or BigInt on each
 * entry and not a bare +.
 */
export interface CmdBuildingCollect {
    resId: number;
    gold: string;
}
export interface CmdBuildingResIdBroMsg {
    resId: number;
}
/**
 * The requests call the number buildingId, while the record itself has no such field and is keyed
 * by resId.
 */
export interface CmdBuildingLevelUpReqMsg {
    buildingId: number;
}
/**
 * Carries a cache wrapper and not a CmdBuilding. The new level is inside its bytes, so the
 * response has to go through the cache before it can be seen.
 */
export interface CmdBuildingLevelUpRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * The same single field as the level request; the message name is the whole difference between a
 * level and a star.
 */
export interface CmdBuildingStarUpReqMsg {
    buildingId: number;
}
export interface CmdBuildingStarUpRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * Refers to a fragment and not to a building. The response is empty, so the composed building is
 * not part of it.
 */
export interface CmdBuildingComposeReqMsg {
    fragmentId: number;
}
export type CmdBuildingComposeRspMsg = Record<never, never>;
/**
 * Equal in shape to CmdBuildingHeroOutReqMsg, so heroes that were meant to enter could be sent out
 * by a wrong message name without any compiler error.
 */
export interface CmdBuildingHeroGarrisonReqMsg {
    buildingId: number;
    heroId: number[];
}
export interface CmdBuildingHeroGarrisonRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
export interface CmdBuildingHeroOutReqMsg {
    buildingId: number;
    heroId: number[];
}
export interface CmdBuildingHeroOutRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * immediately has to be set in either case; false must be written out.
 */
export interface CmdBuildingSoldierProduceReqMsg {
    buildingId: number;
    number: number;
    immediately: boolean;
}
export interface CmdBuildingSoldierProduceRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * Speeds up with an item, hence itemId and number. The variant with diamonds below needs the
 * building alone.
 */
export interface CmdBuildingSpeedUpProductSoldierReqMsg {
    buildingId: number;
    itemId: number;
    number: number;
}
/**
 * Two wrappers arrive, both required. Applying just the building would leave the count of the
 * spent item stale.
 */
export interface CmdBuildingSpeedUpProductSoldierRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
}
export interface CmdBuildingUseDiamondSpeedUpReqMsg {
    buildingId: number;
}
/**
 * The second wrapper is for the role here and not for items.
 */
export interface CmdBuildingUseDiamondSpeedUpRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
    cmdRoleCacheAppMsg: CmdRoleCacheAppMsg;
}
export type CmdBuildingCollectReqMsg = Record<never, never>;
/**
 * tlCmdBuildingCollect lists the gained gold for display, while the wrapper updates the buildings;
 * the one does not replace the other.
 */
export interface CmdBuildingCollectRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
    tlCmdBuildingCollect: CmdBuildingCollect[];
}
/**
 * The two ids have the same type, so their order of meaning rests on the names: the second is the
 * target.
 */
export interface CmdBuildingChangeReqMsg {
    buildingId: number;
    targetBuildingId: number;
}
export interface CmdBuildingChangeRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * Moves or places by a lot number, the same field that CmdBuilding holds as lot.
 */
export interface CmdBuildingUpLotReqMsg {
    buildingId: number;
    lot: number;
}
export interface CmdBuildingUpLotRspMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
/**
 * Names no building, just a number, and its response is empty.
 */
export interface CmdBuildingBankProduceReqMsg {
    number: number;
}
export type CmdBuildingBankProduceRspMsg = Record<never, never>;
export interface CmdBuildingUnlockLotReqMsg {
    lot: number;
}
/**
 * Returns a list under the name that CmdRoleEnterRspMsg uses as well, so both can be stored in the
 * same place; the request named a single lot.
 */
export interface CmdBuildingUnlockLotRspMsg {
    tlLot: number[];
}
export type CmdBuildingCompleteReqMsg = Record<never, never>;
/**
 * CmdCityBuild is written with a capital and is a list here. Names are case sensitive, so
 * cmdCityBuild would be undefined at run time and an error to the compiler.
 */
export interface CmdBuildingCompleteRspMsg {
    CmdCityBuild: CmdCityBuild[];
    /**
     * A list of wrappers, in contrast to the usual single one, so each has to be applied in turn.
     */
    cmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg[];
    tlCmdGoods: CmdGoods[];
}
/**
 * The common content of the cache wrappers: one cacheEnum for the whole list, then operations. The
 * operations hold bytes, so decoding the outer message does not decode the records.
 */
export interface CmdCacheOperaterList {
    cacheEnum: CacheEnum;
    tlCmdCacheOperater: CmdCacheOperater[];
}
/**
 * One kind of operation with any number of encoded items. The bytes do not say what they contain;
 * the reader needs cacheEnum from the list around it and the kind from here to choose how to
 * decode them.
 */
export interface CmdCacheOperater {
    enumCacheOperaterType: EnumCacheOperaterType;
    tlData: Uint8Array[];
}
/**
 * A change of single fields rather than a record. key is encoded and optional, which fits CmdRole:
 * its key type has no fields, so there is nothing to encode.
 */
export interface CmdCacheUpdateByField {
    key?: Uint8Array;
    tlCmdCacheFieldData: CmdCacheFieldData[];
}
/**
 * Gives a field by its number in the schema and not by name, so whoever applies it needs the wire
 * schema of the record to find the name and the type of the bytes.
 */
export interface CmdCacheFieldData {
    fieldNumber: number;
    data: Uint8Array;
}
/**
 * Collects changes of several caches in one message. All ten wrappers are optional, so each needs
 * its own test. Tech, marches and cities have no field here and come in messages of their own.
 */
export interface CmdGameChangeBroMsg {
    cmdRoleCacheAppMsg?: CmdRoleCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdSoldierCacheAppMsg?: CmdSoldierCacheAppMsg;
    cmdFragmentCacheAppMsg?: CmdFragmentCacheAppMsg;
    cmdBuildingCacheAppMsg?: CmdBuildingCacheAppMsg;
    cmdAwakeCacheAppMsg?: CmdAwakeCacheAppMsg;
    cmdTitleCacheAppMsg?: CmdTitleCacheAppMsg;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdChipCacheAppMsg?: CmdChipCacheAppMsg;
}
/**
 * Holds the same wrapper that CmdGameChangeBroMsg can carry, but required, so no test is needed
 * before it is applied.
 */
export interface CmdRoleBroMsg {
    cmdRoleCacheAppMsg: CmdRoleCacheAppMsg;
}
export interface CmdBuildingBroMsg {
    cmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
}
export interface CmdItemBroMsg {
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
}
export interface CmdHeroBroMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
}
export interface CmdSoldierBroMsg {
    cmdSoldierCacheAppMsg: CmdSoldierCacheAppMsg;
}
export interface CmdFragmentBroMsg {
    cmdFragmentCacheAppMsg: CmdFragmentCacheAppMsg;
}
/**
 * Tech is absent from CmdGameChangeBroMsg, so this message and the answers to the tech requests
 * are where its wrapper is found.
 */
export interface CmdTechBroMsg {
    cmdTechCacheAppMsg: CmdTechCacheAppMsg;
}
/**
 * Wraps changes of cities, while CmdWorldCityOrderBroMsg carries a plain type and city id without
 * any cache data.
 */
export interface CmdWorldCityBroMsg {
    cmdWorldCityCacheAppMsg: CmdWorldCityCacheAppMsg;
}
/**
 * The wrapper is required here and optional in the answers to the march list and to the end of a
 * march.
 */
export interface CmdMarchBroMsg {
    cmdMarchCacheAppMsg: CmdMarchCacheAppMsg;
}
/**
 * A list of wrappers; one message can thus hold several operation lists, to be applied one after
 * another.
 */
export interface CmdActivitySimpleBroMsg {
    tlCmdActivitySimpleCacheAppMsg: CmdActivitySimpleCacheAppMsg[];
}
/**
 * Also a list, whereas the answer to CmdRemindReadReqMsg brings a single wrapper of the same type.
 */
export interface CmdRemindBroMsg {
    tlCmdRemindCacheAppMsg: CmdRemindCacheAppMsg[];
}
export interface CmdAwakeBroMsg {
    cmdAwakeCacheAppMsg: CmdAwakeCacheAppMsg;
}
export interface CmdTitleBroMsg {
    cmdTitleCacheAppMsg: CmdTitleCacheAppMsg;
}
/**
 * The nineteen wrappers from here on have the same shape, so TypeScript accepts any one in place
 * of another. What keeps the caches apart at run time is the cacheEnum inside the list.
 */
export interface CmdMarchCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Wraps the role, whose key type is empty; there is a single record and no id to choose it by.
 */
export interface CmdRoleCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Returned by nearly all building actions, so an answer to a request and an unasked change run
 * through the same cache code.
 */
export interface CmdBuildingCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Comes with answers that spend items as well as with those that grant them; the operation inside
 * tells how the records change.
 */
export interface CmdItemCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * The record behind it is CmdHero, keyed by resId. A hero's equipment and chips are cached
 * separately and arrive in wrappers of their own.
 */
export interface CmdHeroCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdSoldierCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdFragmentCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdTechCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * The record behind it has commonId as its key and not resId, since several pieces can share a
 * resId.
 */
export interface CmdEquipCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdWorldCityCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Keyed by lotId, which the resource requests send as well.
 */
export interface CmdWorldResourceCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdRemindCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdActivitySimpleCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Appears in CmdRoleEnterRspMsg; saving a guide returns an empty answer and no such wrapper.
 */
export interface CmdGuideCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdAwakeCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdTitleCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Holds CmdTaskType records. CmdTask itself has no wrapper among these types and travels as plain
 * records in its messages.
 */
export interface CmdTaskTypeCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
export interface CmdSoldierTechCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * Chips are keyed by their id and not by chipId, so two chips with the same chipId stay two
 * records.
 */
export interface CmdChipCacheAppMsg {
    cmdCacheOperaterList: CmdCacheOperaterList;
}
/**
 * index is optional in the row, as are avatar and name. The achievement and force numbers are
 * required.
 */
export interface CmdCenterCityRank {
    index?: number;
    roleId: number;
    avatar?: string;
    name?: string;
    achievement: number;
    force: number;
}
/**
 * An announcement without content; that it arrived is all it says.
 */
export type CmdCenterCityEndBroMsg = Record<never, never>;
export type CmdCenterCityInfoReqMsg = Record<never, never>;
/**
 * forceId and leaderName may both be missing, each on its own, so do not take the presence of one
 * as a promise of the other.
 */
export interface CmdCenterCityInfoRspMsg {
    takeDailyReward: boolean;
    forceId?: number;
    leaderName?: string;
}
/**
 * type goes along with the page here, while the request for the last ranking has page and size
 * alone.
 */
export interface CmdCenterCityRankReqMsg {
    page: number;
    size: number;
    type: number;
}
/**
 * myIndex may be undefined, in contrast to most other rankings; show no place instead of 0 in that
 * case.
 */
export interface CmdCenterCityRankRspMsg {
    tlCmdCenterCityRank: CmdCenterCityRank[];
    myIndex?: number;
    totalPage: number;
}
export interface CmdCenterCityLastRankReqMsg {
    page: number;
    size: number;
}
/**
 * Has neither totalPage nor myIndex although the request is paged. The end of the list has to be
 * found in another way than by counting up to a total.
 */
export interface CmdCenterCityLastRankRspMsg {
    tlCmdCenterCityRank: CmdCenterCityRank[];
    forceId?: number;
}
export type CmdCenterCityTakeDailyRewardReqMsg = Record<never, never>;
/**
 * Returns just the goods, so takeDailyReward from the info answer keeps its old value until it is
 * changed or read again.
 */
export interface CmdCenterCityTakeDailyRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdCenterCityTaskInfoReqMsg = Record<never, never>;
/**
 * The name is written achieveMent here; CmdCenterCityRank spells the similar field achievement.
 * The compiler accepts each spelling only in its own type.
 */
export interface CmdCenterCityTaskInfoRspMsg {
    achieveMent: number;
    tlId: number[];
}
export interface CmdCenterCityTakeTaskRewardReqMsg {
    id: number;
}
/**
 * tlId arrives again in full and replaces the list from the info answer; achieveMent does not.
 */
export interface CmdCenterCityTakeTaskRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlId: number[];
}
/**
 * One chat entry. content is a byte array whose form depends on cmdEnumChatContentType, so it must
 * be decoded before it can be shown, even where it holds words.
 */
export interface CmdChatContent {
    id: number;
    cmdEnumChatType: CmdEnumChatType;
    targetId?: number;
    cmdEnumChatContentType: CmdEnumChatContentType;
    content: Uint8Array;
    time: number;
    /**
     * The sender may be missing, so a display has to get by without name and avatar.
     */
    cmdChatRoleInfo?: CmdChatRoleInfo;
    sentenceId?: number;
}
/**
 * The speaker's data is copied into each entry, so old entries keep the name and avatar they were
 * delivered with.
 */
export interface CmdChatRoleInfo {
    id: number;
    name: string;
    avatar: string;
    sex: number;
    forceId: number;
    /**
     * A list in spite of the singular name: a role can hold several offices or none.
     */
    officerId: number[];
}
/**
 * One entry at a time; the history request brings a list of the same type, so both can be added by
 * the same code.
 */
export interface CmdChatContentBroMsg {
    cmdChatContent: CmdChatContent;
}
/**
 * Asks for number entries; chatContentId may be left out for a request without a starting entry.
 * targetId is optional here as in the entry itself.
 */
export interface CmdChatGetContentReqMsg {
    cmdEnumChatType: CmdEnumChatType;
    targetId?: number;
    chatContentId?: number;
    number: number;
}
export interface CmdChatGetContentRspMsg {
    tlCmdChatContent: CmdChatContent[];
}
/**
 * content is a string on the way out but bytes in CmdChatContent on the way back. A sent text can
 * therefore not be compared with a received one without decoding.
 */
export interface CmdChatSendContentReqMsg {
    cmdEnumChatType: CmdEnumChatType;
    cmdEnumChatContentType: CmdEnumChatContentType;
    content: string;
    targetId?: number;
}
/**
 * Empty, so the sent entry with its id and time is not returned here.
 */
export type CmdChatSendContentRspMsg = Record<never, never>;
/**
 * Has two ids: id is the key of this piece, chipId is a further number that several pieces may
 * share. The requests for equipping and levelling send id.
 */
export interface CmdChip {
    id: number;
    chipId: number;
    exp: number;
    level: number;
    /**
     * Required, so a chip without a hero cannot be recognised by undefined.
     */
    heroId: number;
}
export interface CmdChip_Key {
    id: number;
}
/**
 * An item and its amount, to be spent on one chip. CmdHeroLevelUp has the same two fields for
 * heroes.
 */
export interface CmdChipLevelUp {
    itemResId: number;
    itemNumber: number;
}
/**
 * A chip's id with a number of pieces; the request takes a list of these, so several can go at
 * once.
 */
export interface CmdChipDecomposeInfo {
    id: number;
    num: number;
}
/**
 * Names the place by hero, chipType and position, and what goes into it by id. Clearing needs the
 * place alone.
 */
export interface CmdChipEquipmentReqMsg {
    heroId: number;
    id: number;
    chipType: number;
    position: number;
}
/**
 * The answer has at most the hero's new power as text. The changed chip and hero are not in it.
 */
export interface CmdChipEquipmentRspMsg {
    infactPower?: string;
}
export interface CmdChipClearReqMsg {
    heroId: number;
    chipType: number;
    position: number;
}
export interface CmdChipClearRspMsg {
    infactPower?: string;
}
/**
 * cmdChipLevelUp is a list under a singular name, so several kinds of item can be spent in one
 * request.
 */
export interface CmdChipLevelUpReqMsg {
    heroId: number;
    id: number;
    cmdChipLevelUp: CmdChipLevelUp[];
}
/**
 * The item wrapper is required but the chip wrapper is not: the spent items are reported in any
 * case, a changed chip may be missing.
 */
export interface CmdChipLevelUpRspMsg {
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
    infactPower?: string;
    cmdChipCacheAppMsg?: CmdChipCacheAppMsg;
}
export interface CmdChipDecomposeReqMsg {
    tlCmdChipDecomposeInfo: CmdChipDecomposeInfo[];
}
export interface CmdChipDecomposeRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * A running construction with its hero and its two times. What has been reached so far is in
 * CmdCityBuildLevel, so a display joins the two by resId.
 */
export interface CmdCityBuild {
    resId: number;
    heroId: number;
    startTime: number;
    endTime: number;
}
export interface CmdCityBuildLevel {
    resId: number;
    level: number;
    exp: number;
}
/**
 * One line of a tax report, for one kind of city, with its own goods.
 */
export interface CmdCityTaxTypeInfo {
    cityType: number;
    number: number;
    tlCmdGoods: CmdGoods[];
}
/**
 * Goods appear here in total and again within the lines by city type. Adding both would count them
 * twice if the total covers the lines, so choose one for display.
 */
export interface CmdCityTaxInfo {
    id: number;
    tlCmdCityTaxTypeInfo: CmdCityTaxTypeInfo[];
    sendTime: number;
    tlCmdGoods: CmdGoods[];
}
/**
 * The city is chosen by id and the order by a plain number type.
 */
export interface CmdCityPublishGameOrderReqMsg {
    cityId: number;
    type: number;
}
export interface CmdCityPublishGameOrderRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * Has the same shape as several requests below that name just a city; the message name decides
 * what is taken.
 */
export interface CmdCityTakeOccupyRewardReqMsg {
    cityId: number;
}
export interface CmdCityTakeOccupyRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
export interface CmdCityBuildListReqMsg {
    cityId: number;
}
/**
 * Two lists, the running constructions and the reached levels. They may differ in length, so match
 * them by resId and not by position.
 */
export interface CmdCityBuildListRspMsg {
    tlCmdCityBuild: CmdCityBuild[];
    tlCmdCityBuildLevel: CmdCityBuildLevel[];
}
/**
 * immediate must be given in either case. The hero is required here even so, in contrast to
 * CmdWorldResourceActionReqMsg, where he may be left out.
 */
export interface CmdCityBuildActionReqMsg {
    cityId: number;
    cityBuildId: number;
    immediate: boolean;
    heroResId: number;
}
/**
 * Both fields begin with a small letter here, while the next two answers write CmdCityBuild with a
 * capital.
 */
export interface CmdCityBuildActionRspMsg {
    cmdCityBuild: CmdCityBuild;
    cmdCityBuildLevel: CmdCityBuildLevel;
}
/**
 * cmdGoods may be missing, so the type also allows a request that spends no goods; with immediate
 * false and no goods it says little, yet it compiles.
 */
export interface CmdCityBuildSpeedUpReqMsg {
    cityId: number;
    cityBuildId: number;
    immediate: boolean;
    cmdGoods?: CmdGoods;
}
/**
 * The capital belongs to the field name. A shared handler for the city answers has to read
 * cmdCityBuild from the one and CmdCityBuild from the other.
 */
export interface CmdCityBuildSpeedUpRspMsg {
    CmdCityBuild: CmdCityBuild;
}
export interface CmdCityBuildCompleteReqMsg {
    cityId: number;
    cityBuildId: number;
}
/**
 * Brings goods but no CmdCityBuildLevel, unlike the start of a construction, so level and exp have
 * to be read elsewhere.
 */
export interface CmdCityBuildCompleteRspMsg {
    CmdCityBuild: CmdCityBuild;
    tlCmdGoods: CmdGoods[];
}
export interface CmdCityTakeDiamondReqMsg {
    cityId: number;
}
export interface CmdCityTakeDiamondRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdCitySalaryInfoReqMsg = Record<never, never>;
/**
 * A list of reports; the id of one of them is what CmdCityTakeSalaryReqMsg sends.
 */
export interface CmdCitySalaryInfoRspMsg {
    tlCmdCityTaxInfo: CmdCityTaxInfo[];
}
export interface CmdCityTakeSalaryReqMsg {
    id: number;
}
export interface CmdCityTakeSalaryRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * notice may be left out. type is a plain number as in CmdWorldCityOrder, which holds an optional
 * notice too.
 */
export interface CmdCitySignReqMsg {
    cityId: number;
    type: number;
    notice?: string;
}
export type CmdCitySignRspMsg = Record<never, never>;
/**
 * The common form for things won, spent or shown. number is text, so adding two amounts with +
 * joins them: '5' + '7' is '57'. Convert first, and use BigInt where an amount may pass 2^53.
 */
export interface CmdGoods {
    id: number;
    number: string;
    /**
     * A number here, while CmdHero has a boolean of this name; the two cannot be assigned to each
     * other.
     */
    evolute?: number;
}
/**
 * Wraps the list in a message of its own, which lets a bare list of goods be encoded where a
 * message is needed.
 */
export interface CmdGoodsList {
    tlCmdGoods: CmdGoods[];
}
/**
 * Pairs a resId with a time and holds no amount, so it cannot stand in for CmdGoods.
 */
export interface CmdGoodsTime {
    resId: number;
    time: number;
}
/**
 * The device and edition, sent with registration and login. The first thirteen fields are
 * required, so a value that is not known has to be sent as some text; just appType and appId can
 * be left out.
 */
export interface CmdClientInfo {
    imei: string;
    mac: string;
    idfa: string;
    mobileBrand: string;
    mobileModel: string;
    versionName: string;
    versionCode: string;
    systemName: string;
    systemVersion: string;
    networkType: string;
    bigChannel: string;
    smallChannel: string;
    smallChannelPack: string;
    appType?: string;
    appId?: string;
}
/**
 * An envelope for extra data of any kind, one entry for each, so several can travel with one
 * request.
 */
export interface CmdClientAppendData {
    tlCmdClientAppendDataModel: CmdClientAppendDataModel[];
}
/**
 * The bytes are encoded on their own; the number beside them says which kind of content to expect.
 */
export interface CmdClientAppendDataModel {
    cmdClientAppendDataModelEnum: CmdClientAppendDataModelEnum;
    appendData: Uint8Array;
}
export interface CmdTips {
    content: string;
}
/**
 * clazzName is what tells how to read message: protobuf bytes carry no type name of their own. An
 * unknown name leaves them unreadable.
 */
export interface CmdGameExtend {
    clazzName: string;
    message: Uint8Array;
}
/**
 * A named text. Its content has to be parsed by the reader according to what the name stands for.
 */
export interface CmdResourceConfig {
    name: string;
    content: string;
}
/**
 * A rival as the list shows him. infactPower is text and tlHeroResId holds just ids;
 * CmdCompeteHeroInfo gives the details of the heroes.
 */
export interface CmdCompeteRoleInfo {
    roleId: number;
    name: string;
    avatar: string;
    ranking: number;
    infactPower: string;
    force: number;
    tlHeroResId: number[];
}
/**
 * Describes a hero by plain values without an owner, as the rival's team is shown before the
 * fight.
 */
export interface CmdCompeteHeroInfo {
    resId: number;
    level: number;
    infactPower: string;
    grade: number;
    quality: number;
}
/**
 * Rounds has a capital letter and status has none. CmdRewardState looks similar but has resId in
 * place of Rounds.
 */
export interface CmdWinState {
    Rounds: number;
    status: number;
}
/**
 * The summary of a fight beside its full course. isMax is a number here and not a boolean.
 */
export interface CmdCompeteBattleInfo {
    percent: number;
    enemyPercent: number;
    tlCmdWinState: CmdWinState[];
    upRanking: number;
    isMax: number;
    star: number;
}
/**
 * One line of the history, seen from the player: the fields with enemy in their names belong to
 * the other side. isWin is a number, so compare it and do not expect true.
 */
export interface CmdCompeteReport {
    change: number;
    isWin: number;
    tlHeroResId: number[];
    tlEnemyResId: number[];
    enemyName: string;
    time: number;
    winTimes: number;
    enemyWinTimes: number;
    force: number;
    enemyForce: number;
}
export type CmdCompeteIndexReqMsg = Record<never, never>;
/**
 * tlCmdCompeteRoleInfo and tlCmdCompeteRefreshInfo have the same entry type, so there is no
 * separate type for the refreshed rivals and the lists can be mixed up unnoticed.
 */
export interface CmdCompeteIndexRspMsg {
    challengeTimes: number;
    ranking: number;
    purchaseTimes: number;
    tlSweepRole: number[];
    tlCmdCompeteRoleInfo: CmdCompeteRoleInfo[];
    tlCmdCompeteRefreshInfo: CmdCompeteRoleInfo[];
}
/**
 * Sends the rival's place and the player's own. rankIng has a capital in the middle, which the
 * compiler insists on.
 */
export interface CmdCompeteChallengeReqMsg {
    rankIng: number;
    myRanking: number;
}
/**
 * isChange is returned here and again after the battle, so the places can have moved between
 * looking and fighting.
 */
export interface CmdCompeteChallengeRspMsg {
    isNpc: number;
    tlCmdCompeteHeroInfo: CmdCompeteHeroInfo[];
    isChange: number;
}
/**
 * Repeats both places and adds both teams, so the request states against whom the player believes
 * he is fighting.
 */
export interface CmdCompeteBattleReqMsg {
    tlHeroResId: number[];
    rankIng: number;
    tlEnemyResId: number[];
    myRanking: number;
}
export interface CmdCompeteBattleRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
    tlCmdGoods: CmdGoods[];
    /**
     * Has no cmd prefix, unlike the fields around it, and may be missing although the battle list
     * is required.
     */
    competeBattleInfo?: CmdCompeteBattleInfo;
    isChange: number;
}
/**
 * The field is Ranking with a capital, while the index answer writes ranking; an object copied
 * from there does not fit without renaming.
 */
export interface CmdCompeteSweepReqMsg {
    Ranking: number;
}
/**
 * tlSweepRole is sent in full after a sweep and replaces the list from the index answer.
 */
export interface CmdCompeteSweepRspMsg {
    tlCmdGoods: CmdGoods[];
    tlSweepRole: number[];
}
export type CmdCompeteReportReqMsg = Record<never, never>;
export interface CmdCompeteReportRspMsg {
    tlCmdCompeteReport: CmdCompeteReport[];
}
export type CmdCompeteRefreshReqMsg = Record<never, never>;
/**
 * Returns the same two lists as the index answer but none of its counters.
 */
export interface CmdCompeteRefreshRspMsg {
    tlCmdCompeteRoleInfo: CmdCompeteRoleInfo[];
    tlCmdCompeteRefreshInfo: CmdCompeteRoleInfo[];
}
export type CmdCompeteBuyReqMsg = Record<never, never>;
/**
 * Just the number of purchases comes back; challengeTimes in the index answer is not refreshed by
 * it.
 */
export interface CmdCompeteBuyRspMsg {
    purchaseTimes: number;
}
export type CmdCorpseInvasionHomeReqMsg = Record<never, never>;
/**
 * All numbers are required, so a player without a place still has a ranking value and cannot be
 * recognised by undefined.
 */
export interface CmdCorpseInvasionHomeRspMsg {
    times: number;
    ranking: number;
    maxKill: number;
    totalKill: number;
    periods: number;
    purchaseTimes: number;
}
export type CmdCorpseInvasionPurchaseReqMsg = Record<never, never>;
/**
 * The one field is optional, so reading it after a purchase takes a default or a test.
 */
export interface CmdCorpseInvasionPurchaseRspMsg {
    times?: number;
}
export type CmdCorpseInvasionRewardReqMsg = Record<never, never>;
/**
 * defectNumber comes with the goods here and with the end time in the challenge answer; both are
 * current values to store.
 */
export interface CmdCorpseInvasionRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    defectNumber: number;
}
export type CmdCorpseInvasionChallengeReqMsg = Record<never, never>;
/**
 * Opens a challenge with an end time; the heroes follow in CmdCorpseInvasionChoiceReqMsg, which
 * answers with the battle.
 */
export interface CmdCorpseInvasionChallengeRspMsg {
    endTime: number;
    defectNumber: number;
}
/**
 * heroResId is a list, as in CmdBattleGuideReqMsg.
 */
export interface CmdCorpseInvasionChoiceReqMsg {
    heroResId: number[];
}
export interface CmdCorpseInvasionChoiceRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
/**
 * Names no battle, so the type offers no choice of which one to watch.
 */
export type CmdCorpseInvasionWatchReqMsg = Record<never, never>;
export interface CmdCorpseInvasionWatchRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
}
/**
 * Two counters, for the day and in total, both required. limitTimes may be missing, so no limit
 * must be told from a limit of 0 with ?? or a test for undefined.
 */
export interface CmdDrawcardBase {
    cmdDrawcardTypeEnum: CmdDrawcardTypeEnum;
    todayDrawNum: number;
    totalDrawNum: number;
    limitTimes?: number;
}
/**
 * One offered set of goods. It carries no order number, yet the action request names an order, so
 * the position in the list has to be kept when the list is sorted or filtered for display.
 */
export interface CmdDrawcardGuide {
    rate?: number;
    tlCmdGoods: CmdGoods[];
    pool: number;
}
export type CmdDrawcardBaseInfoReqMsg = Record<never, never>;
/**
 * cmdDrawcardBase is a list although its name looks like a single entry; each element says by its
 * enum which kind it is.
 */
export interface CmdDrawcardBaseInfoRspMsg {
    cmdDrawcardBase: CmdDrawcardBase[];
}
/**
 * id is a plain number and not typed as CmdDrawcardTypeEnum.
 */
export interface CmdDrawcardActionReqMsg {
    id: number;
}
/**
 * The goods are called cmdGoods here without the tl of other lists, and the chip draw below does
 * the same.
 */
export interface CmdDrawcardActionRspMsg {
    cmdGoods: CmdGoods[];
}
export type CmdDrawcardGuideInfoReqMsg = Record<never, never>;
/**
 * endTime may be missing while the sets, the times and the section are required.
 */
export interface CmdDrawcardGuideInfoRspMsg {
    endTime?: number;
    tlCmdDrawcardGuide: CmdDrawcardGuide[];
    times: number;
    pveSectionId: number;
}
export interface CmdDrawcardGuideActionReqMsg {
    order: number;
}
/**
 * Returns the sets again and no goods; the goods come with the reward request, which has an order
 * number too.
 */
export interface CmdDrawcardGuideActionRspMsg {
    tlCmdDrawcardGuide: CmdDrawcardGuide[];
}
export interface CmdDrawcardGuideRewardReqMsg {
    order: number;
}
export interface CmdDrawcardGuideRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdChipSystemInfoReqMsg = Record<never, never>;
/**
 * Shares the name todayDrawNum with CmdDrawcardBase but stands outside it, so the chip draw keeps
 * its own counter.
 */
export interface CmdChipSystemInfoRspMsg {
    todayDrawNum: number;
}
/**
 * num is the amount to draw, not an id as in CmdDrawcardActionReqMsg. Both are numbers, so passing
 * the wrong one is not caught.
 */
export interface CmdChipSystemDrawReqMsg {
    num: number;
}
export interface CmdChipSystemDrawRspMsg {
    cmdGoods: CmdGoods[];
}
/**
 * A chapter with its rewards, stars and the battles of others. index and resId are two separate
 * numbers; the requests send chapter, so do not assume a position in the list.
 */
export interface CmdDuplicateChapter {
    resId: number;
    tlCmdRewardState: CmdRewardState[];
    stars: number;
    tlCmdDuplicateRoleBattle: CmdDuplicateRoleBattle[];
    index: number;
    kill: number;
}
/**
 * One section with its own reward state as a number, while a chapter has a list of CmdRewardState.
 */
export interface CmdDuplicateSection {
    resId: number;
    rewardState: number;
    star: number;
}
/**
 * battleId is what CmdDuplicateWatchReqMsg needs together with the chapter to show this player's
 * fight.
 */
export interface CmdDuplicateRoleBattle {
    roleId: number;
    name: string;
    avatar: string;
    battleId: string;
}
/**
 * tlCmdWinState holds CmdRewardState here and not CmdWinState, whatever its name suggests: the
 * entries have resId and no Rounds.
 */
export interface CmdDuplicateReport {
    percent: number;
    enemyPercent: number;
    tlCmdWinState: CmdRewardState[];
}
/**
 * Used for the boxes of a chapter, for the rewards over all chapters and for the fights of a
 * report, so the list around it has to say what resId refers to.
 */
export interface CmdRewardState {
    resId: number;
    status: number;
}
export type CmdDuplicateInfoReqMsg = Record<never, never>;
/**
 * stars and tlCmdRewardState stand here for the whole and again inside each chapter; take care
 * which level a reward answer belongs to.
 */
export interface CmdDuplicateInfoRspMsg {
    tlCmdDuplicateChapter: CmdDuplicateChapter[];
    stars: number;
    tlCmdRewardState: CmdRewardState[];
    tlCmdDuplicateRoleBattle: CmdDuplicateRoleBattle[];
    tlHeroResId: number[];
}
/**
 * Claims by index alone. The section reward below names a chapter and a star instead, and both
 * answers have the same shape.
 */
export interface CmdDuplicateBoxRewardReqMsg {
    index: number;
}
export interface CmdDuplicateBoxRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdRewardState: CmdRewardState[];
}
export interface CmdDuplicateSectionRewardReqMsg {
    chapter: number;
    star: number;
}
export interface CmdDuplicateSectionRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdRewardState: CmdRewardState[];
}
/**
 * Takes the chapter and the heroes; the answer adds star and a required report to the battle.
 */
export interface CmdDuplicateBattleReqMsg {
    chapter: number;
    tlHeroResId: number[];
}
export interface CmdDuplicateBattleRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
    star: number;
    duplicateReport: CmdDuplicateReport;
}
/**
 * Both fields are needed: the battleId comes from a CmdDuplicateRoleBattle, the chapter from where
 * that entry was listed.
 */
export interface CmdDuplicateWatchReqMsg {
    chapter: number;
    battleId: string;
}
/**
 * Like the answer to a fight but without the report, so a shared display must allow for its
 * absence.
 */
export interface CmdDuplicateWatchRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
    star: number;
}
/**
 * commonId is the key of the single piece and resId its kind, so two pieces of the same kind can
 * be told apart. The equip requests use commonId throughout.
 */
export interface CmdEquip {
    commonId: number;
    quality: number;
    qualityProgress: number;
    resId: number;
    level: number;
    levelProgress: number;
    heroId: number;
    isQualityUp: boolean;
    /**
     * Both times are optional while isQualityUp is required; take the flag for whether an upgrade
     * runs and test the times before computing with them.
     */
    startTime?: number;
    endTime?: number;
    /**
     * The refine entries lie within the piece, so a change of one of them changes the cached
     * CmdEquip and arrives in its wrapper.
     */
    tlCmdEquipRefine: CmdEquipRefine[];
    addPro: number;
}
export interface CmdEquip_Key {
    commonId: number;
}
/**
 * Holds the present value and a new one side by side. The save and give-up requests settle which
 * remains; until then both are in the record.
 */
export interface CmdEquipRefine {
    resId: number;
    newResId: number;
    lock: boolean;
    index: number;
}
/**
 * immediately is required, so a normal upgrade has to send false.
 */
export interface CmdEquipQualityUpReqMsg {
    commonId: number;
    immediately: boolean;
}
/**
 * Both wrappers are optional, each with its own test.
 */
export interface CmdEquipQualityUpRspMsg {
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
}
/**
 * The goods to spend may be left out; the answer has the same shape as that of starting the
 * upgrade.
 */
export interface CmdEquipQualityUpSpeedUpReqMsg {
    commonId: number;
    cmdGoods?: CmdGoods;
}
export interface CmdEquipQualityUpSpeedUpRspMsg {
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
}
export interface CmdEquipQualityUpCompleteReqMsg {
    commonId: number;
}
/**
 * success and hit are two separate flags besides the progress gained, so a finished upgrade can
 * still lack either. tlCmdGoods is required and may be empty.
 */
export interface CmdEquipQualityUpCompleteRspMsg {
    success: boolean;
    hit: boolean;
    addProgress: number;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    infactPower?: string;
    tlCmdGoods: CmdGoods[];
}
export interface CmdEquipStrengthenReqMsg {
    commonId: number;
}
/**
 * Shares success, hit and addProgress with the completed quality upgrade but has an item wrapper
 * in place of the goods.
 */
export interface CmdEquipStrengthenRspMsg {
    success: boolean;
    hit: boolean;
    addProgress: number;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
    infactPower?: string;
}
/**
 * Starts a refinement of the whole piece and gets an empty answer; the result is not in it.
 */
export interface CmdEquipRefineReqMsg {
    commonId: number;
}
export type CmdEquipRefineRspMsg = Record<never, never>;
/**
 * Keeps the result. Its answer carries the equip wrapper and perhaps a new power, since the saved
 * values count from then on.
 */
export interface CmdEquipRefineSaveReqMsg {
    commonId: number;
}
export interface CmdEquipRefineSaveRspMsg {
    cmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
    infactPower?: string;
}
/**
 * Works on one entry, hence index and resId besides the piece. The plain refinement names the
 * piece alone.
 */
export interface CmdEquipHighRefineReqMsg {
    commonId: number;
    resId: number;
    index: number;
}
/**
 * The equip wrapper is required and brings the proposed value; the item wrapper may be missing.
 */
export interface CmdEquipHighRefineRspMsg {
    cmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
}
/**
 * Repeats the three fields of the high refinement, so the same object can be sent again to keep
 * its result, or to drop it with the give-up request.
 */
export interface CmdEquipHighRefineSaveReqMsg {
    commonId: number;
    resId: number;
    index: number;
}
export interface CmdEquipHighRefineSaveRspMsg {
    cmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
    infactPower?: string;
}
export interface CmdEquipRefineGiveUpReqMsg {
    commonId: number;
}
/**
 * Has no infactPower, in contrast to the answer that saves.
 */
export interface CmdEquipRefineGiveUpRspMsg {
    cmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
}
export interface CmdEquipHighRefineGiveUpReqMsg {
    commonId: number;
    resId: number;
    index: number;
}
export interface CmdEquipHighRefineGiveUpRspMsg {
    cmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
}
/**
 * Names the entry by order here, while the high refinement uses index for its entry. The lock flag
 * says which way to switch, so the request is not a toggle.
 */
export interface CmdEquipRefineLockReqMsg {
    commonId: number;
    order: number;
    lock: boolean;
}
export type CmdEquipRefineLockRspMsg = Record<never, never>;
/**
 * A force as a record. memberNumber is a count and the members themselves come in pages through
 * CmdForceMemberListRspMsg.
 */
export interface CmdForce {
    id: number;
    name: string;
    notice: string;
    memberNumber: number;
}
/**
 * Needed because CmdForce counts among the cached records, although no wrapper type is made for it
 * here.
 */
export interface CmdForce_Key {
    id: number;
}
/**
 * The store of a force with its goods and red packets. redPactetNum is a count of its own and need
 * not equal the length of cmdForceRedPacket; its spelling is part of the message.
 */
export interface CmdForceStorage {
    taxDiamond: number;
    achievement: number;
    level: number;
    tlCmdGoods: CmdGoods[];
    cmdForceRedPacket: CmdForceRedPacket[];
    redPactetNum: number;
    forceTreasureLevel: number;
    addDiamond: number;
}
/**
 * An office and who holds it. roleId and name are required, so the type does not mark a vacant
 * office by undefined.
 */
export interface CmdForceOfficial {
    officerId: number;
    name: string;
    roleId: number;
    infactPower: string;
    avatar: string;
    /**
     * Optional; without it a time since the last logout cannot be computed and the subtraction
     * gives NaN.
     */
    loginOutTime?: number;
}
/**
 * A city's holder with a rate. CmdWorldCityCastellan describes holders too but from the side of
 * the city and without a rate.
 */
export interface CmdForceCastellan {
    cityId: number;
    rate: number;
    roleId: number;
    name: string;
}
/**
 * vote is a number in the entry and in the vote request, so a count and a choice share one name.
 */
export interface CmdForceVote {
    roleId: number;
    name: string;
    vote: number;
}
/**
 * Has no id: a claim is made by CmdForceTakeRedPacketReqMsg, which carries nothing.
 */
export interface CmdForceRedPacket {
    name: string;
    avatar: string;
    number: number;
    diamond: number;
}
/**
 * force may be missing for a city, so a comparison with the player's own force yields false in
 * that case.
 */
export interface CmdForceBuffCity {
    cityId: number;
    force?: number;
}
/**
 * A battle as the force reports it. isAtk gives the side and isWin the outcome, two independent
 * flags, so the text needs both.
 */
export interface CmdForceMailBattle {
    isAtk: boolean;
    targetForce: number;
    totalSoldier: number;
    killNumber: number;
    dieNumber: number;
    dieHeroNumber: number;
    achievement: number;
    cityId: number;
    sendTime: number;
    isWin: boolean;
    tlCmdForceMailBattleHero: CmdForceMailBattleHero[];
    type?: number;
}
/**
 * The same sums as the battle around it, for one hero. There is no role in it, just the hero's
 * resId.
 */
export interface CmdForceMailBattleHero {
    resId: number;
    totalSoldier: number;
    killNumber: number;
    dieNumber: number;
    dieHeroNumber: number;
    achievement: number;
}
/**
 * Has the fields of the answers to publishing and to asking for the order, so one handler can take
 * all three.
 */
export interface CmdForceProduceOrderBroMsg {
    num: number;
    endTime: number;
}
/**
 * Carries a CmdForceMailBattle although the name speaks of scouting; CmdScoutInfo is a different
 * type and comes with CmdScoutForceRspMsg.
 */
export interface CmdNewScoutInfoBroMsg {
    cmdForceMailBattle: CmdForceMailBattle;
    isFirstCity?: boolean;
}
/**
 * Ready text with title and content, besides the numbers for city and force.
 */
export interface CmdScoutInfo {
    title: string;
    sendTime: number;
    content: string;
    cityId: number;
    actForce: number;
    flag: number;
}
export type CmdForceInfoReqMsg = Record<never, never>;
export interface CmdForceInfoRspMsg {
    cmdForce: CmdForce;
}
export interface CmdForceModifyNoticeReqMsg {
    notice: string;
}
/**
 * Returns the force complete with its new notice, so the caller can replace what it holds.
 */
export interface CmdForceModifyNoticeRspMsg {
    cmdForce: CmdForce;
}
export type CmdForceStorageInfoReqMsg = Record<never, never>;
export interface CmdForceStorageInfoRspMsg {
    cmdForceStorage: CmdForceStorage;
}
export type CmdForceTakeTreasureRewardReqMsg = Record<never, never>;
/**
 * The store comes back together with the goods, so nothing has to be subtracted locally.
 */
export interface CmdForceTakeTreasureRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdForceStorage: CmdForceStorage;
}
export type CmdForceImpeachLeaderInfoReqMsg = Record<never, never>;
/**
 * name and startTime are optional here and required in the answer that starts a vote: without a
 * running vote there is none to name, while after starting one there is.
 */
export interface CmdForceImpeachLeaderInfoRspMsg {
    tlCmdForceVote: CmdForceVote[];
    name?: string;
    startTime?: number;
}
export type CmdForceImpeachLeaderReqMsg = Record<never, never>;
export interface CmdForceImpeachLeaderRspMsg {
    tlCmdForceVote: CmdForceVote[];
    name: string;
    startTime: number;
}
/**
 * vote is a plain number, so the type does not limit the choices.
 */
export interface CmdForceImpeachLeaderVoteReqMsg {
    vote: number;
}
export interface CmdForceImpeachLeaderVoteRspMsg {
    tlCmdForceVote: CmdForceVote[];
    name?: string;
    startTime?: number;
}
/**
 * roleId may be left out although the office may not. Use the separate cancel request to empty an
 * office; it names the office alone.
 */
export interface CmdForceCommissionOfficialReqMsg {
    roleId?: number;
    officerId: number;
}
/**
 * Returns the whole list of officials, as cancelling does, so the list can be replaced in both
 * cases.
 */
export interface CmdForceCommissionOfficialRspMsg {
    tlCmdForceOfficial: CmdForceOfficial[];
}
export interface CmdForceCancelOfficialReqMsg {
    officerId: number;
}
export interface CmdForceCancelOfficialRspMsg {
    tlCmdForceOfficial: CmdForceOfficial[];
}
/**
 * One request for several orders of the same members; type selects and cityId may narrow it.
 */
export interface CmdForceMemberListReqMsg {
    page: number;
    size: number;
    type: number;
    cityId?: number;
}
/**
 * Four lists of which each has its own row type, except that tlCmdRankOnline uses CmdRankPower
 * like the first. All are required, so those not asked for are empty and not undefined.
 */
export interface CmdForceMemberListRspMsg {
    tlCmdRankPower: CmdRankPower[];
    tlCmdRankDie: CmdRankDie[];
    tlCmdRankKill: CmdRankKill[];
    tlCmdRankOnline: CmdRankPower[];
    totalPage: number;
}
export type CmdForceOfficerListReqMsg = Record<never, never>;
export interface CmdForceOfficerListRspMsg {
    tlCmdForceOfficial: CmdForceOfficial[];
}
export type CmdForceCastellanListReqMsg = Record<never, never>;
export interface CmdForceCastellanListRspMsg {
    tlCmdForceCastellan: CmdForceCastellan[];
}
export type CmdForceListReqMsg = Record<never, never>;
/**
 * One forceId comes back and no list, whatever the message name suggests.
 */
export interface CmdForceListRspMsg {
    forceId: number;
}
/**
 * roleName may be left out, since roleId names the person.
 */
export interface CmdForceSetCityCastellanReqMsg {
    cityId: number;
    roleId: number;
    roleName?: string;
}
export type CmdForceSetCityCastellanRspMsg = Record<never, never>;
export type CmdForcePlayingCityReqMsg = Record<never, never>;
/**
 * The entries pair a city with an optional force.
 */
export interface CmdForcePlayingCityRspMsg {
    tlCmdForceBuffCity: CmdForceBuffCity[];
}
export type CmdForceTakeRedPacketReqMsg = Record<never, never>;
export interface CmdForceTakeRedPacketRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdForceMailBattleInfoReqMsg = Record<never, never>;
/**
 * The battles lie directly in the answer; a new one arrives singly through CmdNewScoutInfoBroMsg.
 */
export interface CmdForceMailBattleInfoRspMsg {
    tlCmdForceMailBattle: CmdForceMailBattle[];
}
export type CmdForcePublishProduceOrderReqMsg = Record<never, never>;
/**
 * Equal to the answer that merely asks for the order, so after publishing no second request is
 * needed.
 */
export interface CmdForcePublishProduceOrderRspMsg {
    num: number;
    endTime: number;
}
export type CmdForceProduceOrderInfoReqMsg = Record<never, never>;
export interface CmdForceProduceOrderInfoRspMsg {
    num: number;
    endTime: number;
}
export type CmdForceBuffInfoReqMsg = Record<never, never>;
/**
 * Two lists of buff ids, the present ones and the next ones, of the same type; exchanging them
 * would compile.
 */
export interface CmdForceBuffInfoRspMsg {
    tlBuffId: number[];
    tlNextBuffId: number[];
}
export type CmdForceCityInfoReqMsg = Record<never, never>;
/**
 * cityId is single and optional, tlCityId is a list and required. The reward request then names
 * one city.
 */
export interface CmdForceCityInfoRspMsg {
    cityId?: number;
    tlCityId: number[];
}
export interface CmdForceTakeCityRewardReqMsg {
    cityId: number;
}
/**
 * cityId may be missing in the answer as in the info answer above.
 */
export interface CmdForceTakeCityRewardRspMsg {
    cityId?: number;
    tlCmdGoods: CmdGoods[];
}
export type CmdScoutForceReqMsg = Record<never, never>;
export interface CmdScoutForceRspMsg {
    tlCmdScoutInfo: CmdScoutInfo[];
}
/**
 * Has the shape of CmdItem, CmdAwake and CmdSoldier. The compiler treats them as equal, so a
 * fragment can be handed to code for items without a complaint.
 */
export interface CmdFragment {
    resId: number;
    number: number;
}
export interface CmdFragment_Key {
    resId: number;
}
/**
 * Carries neither an id nor an amount, so the type gives no way to choose what is sold.
 */
export type CmdFragmentSellReqMsg = Record<never, never>;
export type CmdFragmentSellRspMsg = Record<never, never>;
/**
 * The envelope of a request: one message number, a running index and the encoded body. data may be
 * missing, which suits the many requests without fields.
 */
export interface ClientCmdData {
    messageId: number;
    clientIndex: number;
    data?: Uint8Array;
    appendData?: Uint8Array;
}
/**
 * The envelope of an answer can hold several messages, hence lists of ids and splits beside a
 * single data block. clientIndex is the number that also stands in ClientCmdData. Look at compress
 * before reading data.
 */
export interface ServerCmdData {
    clientIndex: number;
    messageIds: number[];
    /**
     * Goes with messageIds: the one block of data has to be cut into the messages that the ids
     * name, so the bytes cannot be decoded as a whole.
     */
    splits: number[];
    data: Uint8Array;
    compress: boolean;
    result: boolean;
}
/**
 * Wrappers for single numbers. All four have the same TypeScript shape, and the difference exists
 * just in the wire schema.
 */
export interface CmdInt32 {
    value: number;
}
/**
 * Beyond 2^53 the value is a text at run time although the type says number. value + 1 would then
 * join the digits with a 1, so pass such values through BigInt.
 */
export interface CmdInt64 {
    value: number;
}
export interface CmdDouble {
    value: number;
}
export interface CmdFloat {
    value: number;
}
/**
 * The progress within a section. The key is the section alone, so there is one step for each
 * section and a later one takes its place.
 */
export interface CmdGuide {
    sectionResId: number;
    stepResId: number;
}
export interface CmdGuide_Key {
    sectionResId: number;
}
/**
 * Takes a list, so the progress of several sections can be saved at once. The empty answer brings
 * no record back.
 */
export interface CmdGuideSaveReqMsg {
    tlCmdGuide: CmdGuide[];
}
export type CmdGuideSaveRspMsg = Record<never, never>;
export type CmdGuideCureSecretaryInfoReqMsg = Record<never, never>;
/**
 * Just the counter; the action below answers with the same field, so its value can be stored
 * without asking again.
 */
export interface CmdGuideCureSecretaryInfoRspMsg {
    cureTimes: number;
}
export type CmdGuideCureSecretaryReqMsg = Record<never, never>;
export interface CmdGuideCureSecretaryRspMsg {
    cureTimes: number;
}
export type CmdGuideOpenBoxReqMsg = Record<never, never>;
/**
 * point may be missing, while the goods are required. CmdItemOpenBoxRspMsg has point as a required
 * field.
 */
export interface CmdGuideOpenBoxRspMsg {
    tlCmdGoods: CmdGoods[];
    point?: number;
}
/**
 * The largest cached record. Keyed by resId, a player has each hero at most once. Soldiers,
 * skills, strategies and chip places lie inside, so a change to any of them is a change of the
 * hero.
 */
export interface CmdHero {
    resId: number;
    level: number;
    grade: number;
    strength: number;
    intelligence: number;
    charm: number;
    troops: number;
    exp: number;
    /**
     * These five numbers are required, so a place without equipment cannot be undefined and has to
     * be recognised by its value.
     */
    weapon: number;
    hat: number;
    jacket: number;
    pants: number;
    vehicle: number;
    evolute: boolean;
    cmdHeroSoldierInfo: CmdHeroSoldierInfo[];
    /**
     * Text; compare it after converting, since as texts '9' is greater than '10'.
     */
    infactPower: string;
    fetters: number[];
    /**
     * Grouped by type: a single skill is found by going through the groups and then through
     * tlCmdHeroSkillInfo within them.
     */
    tlCmdHeroSkillType: CmdHeroSkillType[];
    titleId: number;
    super?: boolean;
    sameType?: number;
    tlCmdHeroStrategyInfo: CmdHeroStrategyInfo[];
    /**
     * Optional link to another hero. Compare with undefined and not by truth if 0 is a possible
     * id.
     */
    mainHeroId?: number;
    tlCmdChipState: CmdChipState[];
}
export interface CmdHero_Key {
    resId: number;
}
/**
 * The soldiers under a hero. The base values are required and the levels, the score and the heroId
 * are not.
 */
export interface CmdHeroSoldierInfo {
    resId: number;
    grade: number;
    attack: number;
    defence: number;
    speed: number;
    armyNumber: number;
    heroId?: number;
    activeLevel?: number;
    passiveLevel?: number;
    score?: number;
}
/**
 * A group of skills. The type number is the one that the skill requests send beside skillId.
 */
export interface CmdHeroSkillType {
    type: number;
    tlCmdHeroSkillInfo: CmdHeroSkillInfo[];
}
/**
 * The id is called commonId here but skillId in the requests; index is the place in the group.
 */
export interface CmdHeroSkillInfo {
    commonId: number;
    level: number;
    index: number;
}
/**
 * select marks the chosen strategy. Choosing or cancelling goes through
 * CmdHeroStrategySelectReqMsg and not by changing the flag here.
 */
export interface CmdHeroStrategyInfo {
    id: number;
    level: number;
    grade: number;
    select: boolean;
}
/**
 * Both fields are optional, so an entry can describe a place without a chip. id then refers to a
 * CmdChip, which holds its level.
 */
export interface CmdChipState {
    position?: number;
    id?: number;
}
/**
 * An item and how many of it to use for experience; a request carries a list of these.
 */
export interface CmdHeroLevelUp {
    itemResId: number;
    itemNumber: number;
}
/**
 * One auction. isOffer and isFree are separate flags, and roleName is missing when there is nobody
 * to show.
 */
export interface CmdHeroAuctionInfo {
    id: number;
    currentPrice: number;
    status: number;
    startTime: number;
    endTime: number;
    force: number;
    isOffer: boolean;
    isFree: boolean;
    roleName?: string;
}
/**
 * The state of an exploration. Running and finished resIds are in different lists with different
 * entry types: plain numbers for the finished ones, pairs for the others.
 */
export interface CmdHeroExploreInfo {
    tlCompleteResId: number[];
    times: number;
    tlCmdHeroExplore: CmdHeroExplore[];
    endTime: number;
    eventId: number;
}
export interface CmdHeroExplore {
    resId: number;
    number: number;
}
/**
 * Carries plain records and no cache wrapper, as does the list of the same type in
 * CmdRoleEnterRspMsg.
 */
export interface CmdHeroWorldBroMsg {
    tlCmdHeroWorld: CmdHeroWorld[];
}
/**
 * A hero's place in the world. cityId and battleIndex can be missing, so he need not be in a city
 * or in a battle.
 */
export interface CmdHeroWorld {
    resId: number;
    formationIndex: number;
    produceCityId: number;
    produceType: number;
    cityId?: number;
    battleIndex?: number;
    lastHuntTime: number;
    /**
     * Two soldier numbers side by side, both required; the sum is the strength of the hero's
     * troops only when both are added.
     */
    firstSoldierNumber: number;
    secondSoldierNumber: number;
}
export interface CmdHeroLevelUpReqMsg {
    heroId: number;
    cmdHeroLevelUp: CmdHeroLevelUp[];
}
/**
 * Hero and item wrappers are both required: the one brings the new level, the other the reduced
 * stock.
 */
export interface CmdHeroLevelUpRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
    infactPower?: string;
}
/**
 * type may be left out.
 */
export interface CmdHeroStarUpReqMsg {
    heroId: number;
    type?: number;
}
export interface CmdHeroStarUpRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    infactPower?: string;
}
export interface CmdHeroComposeReqMsg {
    fragmentId: number;
}
/**
 * Adds the hero and takes the fragments, so both wrappers must be applied together.
 */
export interface CmdHeroComposeRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    cmdFragmentCacheAppMsg: CmdFragmentCacheAppMsg;
}
/**
 * num is an amount and type a kind; both are plain numbers next to each other, so keep to the
 * names.
 */
export interface CmdHeroSoldierGradeUpReqMsg {
    heroId: number;
    type: number;
    num: number;
}
export interface CmdHeroSoldierGradeUpRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
    infactPower?: string;
}
export interface CmdHeroSkillLevelUpReqMsg {
    heroId: number;
    skillId: number;
    type: number;
}
/**
 * skillId is returned and may be read from here rather than from the request. Role and fragment
 * wrappers are optional, as different costs touch different caches.
 */
export interface CmdHeroSkillLevelUpRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    cmdRoleCacheAppMsg?: CmdRoleCacheAppMsg;
    cmdFragmentCacheAppMsg?: CmdFragmentCacheAppMsg;
    skillId: number;
    infactPower?: string;
}
/**
 * hasItem is a number and not a boolean, so true does not compile.
 */
export interface CmdHeroSkillResetReqMsg {
    heroId: number;
    skillId: number;
    type: number;
    hasItem: number;
}
/**
 * Returns goods and no hero wrapper; the changed hero is not in this answer.
 */
export interface CmdHeroSkillResetRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * Adds index to the fields that name a skill, since a new skill needs a place.
 */
export interface CmdHeroSkillLearnReqMsg {
    heroId: number;
    skillId: number;
    type: number;
    index: number;
}
export type CmdHeroSkillLearnRspMsg = Record<never, never>;
/**
 * The two numbers are the hero and the id of the bond to activate; the hero wrapper comes back
 * with it.
 */
export interface CmdHeroFettersActiveReqMsg {
    heroId: number;
    id: number;
}
export interface CmdHeroFettersActiveRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
}
/**
 * oldResId may be left out when no hero has to make room. With it, the exchange is one request
 * instead of two.
 */
export interface CmdHeroUpFormationReqMsg {
    resId: number;
    oldResId?: number;
}
export interface CmdHeroUpFormationRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
}
export interface CmdHeroDownFormationReqMsg {
    resId: number;
}
export interface CmdHeroDownFormationRspMsg {
    cmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
}
/**
 * Sends the whole list of resIds; the variant that costs diamonds has the same shape and an empty
 * answer.
 */
export interface CmdHeroSoldierEditReqMsg {
    tlResId: number[];
}
/**
 * Both wrappers are optional, so an edit that changes just one of the caches can leave the other
 * out.
 */
export interface CmdHeroSoldierEditRspMsg {
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdSoldierCacheAppMsg?: CmdSoldierCacheAppMsg;
}
export interface CmdHeroSoldierEditByDiamondReqMsg {
    tlResId: number[];
}
export type CmdHeroSoldierEditByDiamondRspMsg = Record<never, never>;
/**
 * Joins a hero's resId with the commonId of a piece. Taking it off uses the same two fields, so
 * the message name gives the direction.
 */
export interface CmdHeroEquipUpReqMsg {
    heroResId: number;
    equipCommonId: number;
}
/**
 * Both sides of the link are cached: the hero has the place and the piece has the heroId, hence
 * two wrappers to apply together.
 */
export interface CmdHeroEquipUpRspMsg {
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    infactPower?: string;
}
export interface CmdHeroEquipDownReqMsg {
    heroResId: number;
    equipCommonId: number;
}
export interface CmdHeroEquipDownRspMsg {
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    infactPower?: string;
}
/**
 * Names the wanted state, so sending it twice has the same meaning both times.
 */
export interface CmdHeroDecomposeLockReqMsg {
    fragmentId: number;
    lock: boolean;
}
export type CmdHeroDecomposeLockRspMsg = Record<never, never>;
export type CmdHeroDecomposeLockListReqMsg = Record<never, never>;
/**
 * Just ids; whatever is not in the list is not locked.
 */
export interface CmdHeroDecomposeLockListRspMsg {
    tlFragmentId: number[];
}
/**
 * One number for the whole list of fragments, so different amounts need separate requests.
 */
export interface CmdHeroDecomposeReqMsg {
    tlFragmentId: number[];
    number: number;
}
export interface CmdHeroDecomposeRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdFragmentCacheAppMsg?: CmdFragmentCacheAppMsg;
}
export type CmdHeroAuctionInfoReqMsg = Record<never, never>;
/**
 * isOld says whether the auction shown is a former one; the record alone has no such flag.
 */
export interface CmdHeroAuctionInfoRspMsg {
    cmdHeroAuctionInfo: CmdHeroAuctionInfo;
    isOld: boolean;
}
/**
 * Sends the price offered. The answer returns the auction, whose currentPrice may differ from it.
 */
export interface CmdHeroAuctionActionReqMsg {
    id: number;
    price: number;
}
export interface CmdHeroAuctionActionRspMsg {
    cmdHeroAuctionInfo: CmdHeroAuctionInfo;
}
export type CmdHeroAuctionShopInfoReqMsg = Record<never, never>;
/**
 * tlId here and after a purchase is the same list, so the purchase answer replaces this one.
 */
export interface CmdHeroAuctionShopInfoRspMsg {
    tlId: number[];
}
export interface CmdHeroAuctionBuyReqMsg {
    id: number;
}
export interface CmdHeroAuctionBuyRspMsg {
    tlId: number[];
    tlCmdGoods: CmdGoods[];
}
/**
 * Names a role as well as a hero, since heroes are unique only within one player.
 */
export interface CmdHeroInfoReqMsg {
    roleId: number;
    heroId: number;
}
/**
 * Another player's hero comes as plain records, not as wrappers, so looking at him leaves the own
 * caches alone.
 */
export interface CmdHeroInfoRspMsg {
    cmdHero: CmdHero;
    tlCmdEquip: CmdEquip[];
}
export type CmdHeroResetInfoReqMsg = Record<never, never>;
/**
 * Without resetTime there is no time to wait for; do not compute with it untested.
 */
export interface CmdHeroResetInfoRspMsg {
    resetTime?: number;
}
export interface CmdHeroResetReqMsg {
    heroId: number;
    useItem: boolean;
}
/**
 * A reset touches heroes, equipment and soldiers, but each wrapper may be missing. The returned
 * goods are required as a list.
 */
export interface CmdHeroResetRspMsg {
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdSoldierCacheAppMsg?: CmdSoldierCacheAppMsg;
    tlCmdGoods: CmdGoods[];
    resetTime?: number;
    infactPower?: string;
}
/**
 * armyId is a list under a singular name; the heroes come back as a list that does not repeat
 * those ids.
 */
export interface CmdHeroInfoByNpcReqMsg {
    armyId: number[];
    type: number;
}
export interface CmdHeroInfoByNpcRspMsg {
    tlCmdHero: CmdHero[];
}
export interface CmdHeroEvoluteReqMsg {
    heroId: number;
}
/**
 * Brings the power and not the changed hero.
 */
export interface CmdHeroEvoluteRspMsg {
    infactPower?: string;
}
/**
 * The title is given by its id, and CmdTitle holds a heroId in turn, so the link can be read from
 * both sides once the caches are updated.
 */
export interface CmdHeroTitleUpReqMsg {
    heroResId: number;
    titleId: number;
}
export interface CmdHeroTitleUpRspMsg {
    infactPower?: string;
}
/**
 * A hero is enough here, since titleId in CmdHero is a single number and not a list.
 */
export interface CmdHeroTitleDownReqMsg {
    heroResId: number;
}
export type CmdHeroTitleDownRspMsg = Record<never, never>;
export type CmdHeroExploreInfoReqMsg = Record<never, never>;
/**
 * The same single field comes back from all three exploration answers, so one function can store
 * the state.
 */
export interface CmdHeroExploreInfoRspMsg {
    cmdHeroExploreInfo: CmdHeroExploreInfo;
}
export interface CmdHeroExploreReqMsg {
    tlResId: number[];
}
export interface CmdHeroExploreRspMsg {
    cmdHeroExploreInfo: CmdHeroExploreInfo;
}
export type CmdHeroExploreCompleteReqMsg = Record<never, never>;
/**
 * Adds the goods to the new state; show the goods before the state is replaced if the display
 * needs the old one.
 */
export interface CmdHeroExploreCompleteRspMsg {
    cmdHeroExploreInfo: CmdHeroExploreInfo;
    tlCmdGoods: CmdGoods[];
}
/**
 * The grade request below has the same two fields, so level and grade are told apart by the
 * message alone.
 */
export interface CmdHeroStrategyLevelUpReqMsg {
    heroId: number;
    strategyId: number;
}
export interface CmdHeroStrategyLevelUpRspMsg {
    infactPower?: string;
}
export interface CmdHeroStrategyGradeUpReqMsg {
    heroId: number;
    strategyId: number;
}
export interface CmdHeroStrategyGradeUpRspMsg {
    infactPower?: string;
}
/**
 * cancel may be left out and then reads as false, which makes choosing the plain case.
 */
export interface CmdHeroStrategySelectReqMsg {
    heroId: number;
    strategyId: number;
    cancel?: boolean;
}
export interface CmdHeroStrategySelectRspMsg {
    infactPower?: string;
}
export interface CmdHeroStrategyResetReqMsg {
    heroId: number;
}
/**
 * Returns goods for what was spent and perhaps a new power, but no hero record.
 */
export interface CmdHeroStrategyResetRspMsg {
    tlCmdGoods: CmdGoods[];
    infactPower?: string;
}
/**
 * Joins two heroes; both are plain numbers, so an exchange of main and second hero would compile.
 */
export interface CmdHeroSecondAppointReqMsg {
    heroId: number;
    secondHeroId: number;
    type: number;
}
export interface CmdHeroSecondAppointRspMsg {
    infactPower?: string;
}
/**
 * The main hero is enough to undo the link.
 */
export interface CmdHeroSecondClearReqMsg {
    heroId: number;
}
export interface CmdHeroSecondClearRspMsg {
    infactPower?: string;
}
/**
 * The simplest cached record: a kind and how many of it there are. number is a real number here,
 * while CmdGoods has text under this name.
 */
export interface CmdItem {
    resId: number;
    number: number;
}
export interface CmdItem_Key {
    resId: number;
}
/**
 * Cached apart from the items in spite of the same shape, so a look into the wrong cache gives no
 * compiler error.
 */
export interface CmdAwake {
    resId: number;
    number: number;
}
export interface CmdAwake_Key {
    resId: number;
}
export interface CmdItemExchangeBroMsg {
    resId: number;
}
/**
 * chooseResId is for items that leave a choice and may be left out otherwise.
 */
export interface CmdItemUseReqMsg {
    resId: number;
    number: number;
    chooseResId?: number;
}
/**
 * The wrapper updates the stock and tlCmdGoods tells what was gained, so the second is for showing
 * and must not be added to the cache by hand.
 */
export interface CmdItemUseRspMsg {
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
    tlCmdGoods: CmdGoods[];
}
export interface CmdItemSendReqMsg {
    resId: number;
    number: number;
}
/**
 * Three optional wrappers: what was sent may be an item, a fragment or a value of the role.
 */
export interface CmdItemSendRspMsg {
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
    cmdFragmentCacheAppMsg?: CmdFragmentCacheAppMsg;
    cmdRoleCacheAppMsg?: CmdRoleCacheAppMsg;
}
/**
 * Looks like the ordinary use without a choice, but the answer is empty.
 */
export interface CmdItemGuideUseReqMsg {
    resId: number;
    number: number;
}
export type CmdItemGuideUseRspMsg = Record<never, never>;
export type CmdItemUseAllReqMsg = Record<never, never>;
/**
 * cmdItemCacheAppMsg is a list here although the name is the same as that of the single field
 * elsewhere; loop over it.
 */
export interface CmdItemUseAllRspMsg {
    cmdItemCacheAppMsg: CmdItemCacheAppMsg[];
    tlCmdGoods: CmdGoods[];
}
export type CmdItemBoxInfoReqMsg = Record<never, never>;
/**
 * point and nextPoint give the progress: 30 of 50 leaves 20 to go.
 */
export interface CmdItemBoxInfoRspMsg {
    nextPoint: number;
    point: number;
}
export type CmdItemTakePointRewardReqMsg = Record<never, never>;
/**
 * Both numbers are sent again with the goods, so the progress bar can be redrawn from this answer.
 */
export interface CmdItemTakePointRewardRspMsg {
    nextPoint: number;
    point: number;
    tlCmdGoods: CmdGoods[];
}
export interface CmdItemOpenBoxReqMsg {
    resId: number;
    number: number;
}
/**
 * nextPoint is not repeated, so keep it from the last answer that had it.
 */
export interface CmdItemOpenBoxRspMsg {
    point: number;
    tlCmdGoods: CmdGoods[];
}
/**
 * The outline of a mail with its text. hasReward and takeReward are separate flags: the first says
 * that there is something to take, the second is about its taking.
 */
export interface CmdMailView {
    id: number;
    title: string;
    content: string;
    mailType: number;
    state: number;
    sendTime: number;
    takeReward: boolean;
    hasReward: boolean;
}
/**
 * Adds an attachment and a sender to the view, both optional. The attachment is a CmdGameExtend,
 * so its bytes are decoded by the class named in it.
 */
export interface CmdMail {
    cmdMailView: CmdMailView;
    cmdGameExtend?: CmdGameExtend;
    cmdRole?: CmdRole;
}
/**
 * Just the view; the attachment comes when the mail is read.
 */
export interface CmdMailBroMsg {
    cmdMailView: CmdMailView;
}
export interface CmdTipsBroMsg {
    tips: string;
}
export interface CmdNoticeBroMsg {
    type: number;
}
/**
 * No page and no size, so the whole list comes at once.
 */
export type CmdMailListReqMsg = Record<never, never>;
export interface CmdMailListRspMsg {
    tlCmdMailView: CmdMailView[];
}
export interface CmdMailReadReqMsg {
    id: number;
}
export interface CmdMailReadRspMsg {
    cmdMail: CmdMail;
}
/**
 * Names no mail. The answer lists the ids that are gone, and these are what the client has to
 * remove.
 */
export type CmdMailDeleteReqMsg = Record<never, never>;
export interface CmdMailDeleteRspMsg {
    id: number[];
}
export interface CmdMailTakeRewardReqMsg {
    id: number;
}
/**
 * The mail comes back in its new state with the goods, so the entry can be replaced.
 */
export interface CmdMailTakeRewardRspMsg {
    cmdMail: CmdMail;
    tlCmdGoods: CmdGoods[];
}
export type CmdMailTakeRewardAllReqMsg = Record<never, never>;
/**
 * Returns goods without the mails, so the flags of the listed mails are not refreshed by it.
 */
export interface CmdMailTakeRewardAllRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * A battle in a section, flat where CmdBattleWrap is nested: forces, buffs and actions hang
 * directly on one round. The next round comes as another such message.
 */
export interface CmdPveBattle {
    sectionId: number;
    batchId: number;
    roundIndex: number;
    tlCmdPveBattleForce: CmdPveBattleForce[];
    tlCmdPveBattleBuff: CmdPveBattleBuff[];
    tlCmdPveBattleSkillAction: CmdPveBattleSkillAction[];
    /**
     * Missing as long as nobody has won, so test for undefined and not for a falsy value.
     */
    winFightType?: number;
    tlCmdGoods: CmdGoods[];
    heroResId?: number;
}
/**
 * One side with its heroes; fightType is compared with winFightType to find the winner.
 */
export interface CmdPveBattleForce {
    tlCmdPveBattleHero: CmdPveBattleHero[];
    fightType: number;
    armyNum: number;
}
/**
 * Leaner than CmdBattleHero: it has no force, evolute or strategy fields, so it cannot be passed
 * where that type is wanted.
 */
export interface CmdPveBattleHero {
    roleId: number;
    roleName: string;
    heroResId: number;
    heroLevel: number;
    index: number;
    tlCmdPveBattleHeroSoldier: CmdPveBattleHeroSoldier[];
    pycha: number;
    npc?: boolean;
    armyId: number;
    titleId: number;
}
/**
 * Equal in shape to CmdBattleHeroSoldier, so code for soldiers serves both kinds of battle.
 */
export interface CmdPveBattleHeroSoldier {
    resId: number;
    level: number;
    life: number;
    initLife: number;
    soldierIndex: number;
    assistantResId: number;
}
export interface CmdPveBattleBuff {
    id: number;
    skillResId: number;
    skillEffectResId: number;
    attributeId: number;
    status: number;
}
/**
 * Resembles CmdBattleAction but ends with endTime in place of costTime. From 500 to 700 the action
 * lasts 200.
 */
export interface CmdPveBattleSkillAction {
    roleId: number;
    heroResId: number;
    skillResId: number;
    targetType: number;
    tlCmdPveBattleAttack: CmdPveBattleAttack[];
    tlCmdPveBattleAttributeEffect: CmdPveBattleAttributeEffect[];
    tlAssistSkillResId: number[];
    startTime: number;
    endTime: number;
    immuneSkillId?: number;
}
/**
 * The four flags and the two numbers may be missing, as in CmdBattleAttack; its buffs are of the
 * section type, which has the same fields.
 */
export interface CmdPveBattleAttack {
    roleId: number;
    heroResId: number;
    skillEffectResId: number;
    targetType: number;
    tlAssistSkillResId: number[];
    actualNumber?: number;
    life?: number;
    tlCmdPveBattleBuff: CmdPveBattleBuff[];
    dodge?: boolean;
    crit?: boolean;
    block?: boolean;
    withstand?: boolean;
}
export interface CmdPveBattleAttributeEffect {
    type: number;
    atkNumber: number;
    defNumber: number;
}
/**
 * A blow of the weapon. It names the target alone, without skill or effect ids and without buffs.
 */
export interface CmdPveBattleWeaponAttack {
    roleId: number;
    heroResId: number;
    targetType: number;
    actualNumber?: number;
    life?: number;
}
/**
 * Brings a round unasked; the first state of the battle comes with CmdPveInfoRspMsg in the same
 * type.
 */
export interface CmdPveBroMsg {
    cmdPveBattle: CmdPveBattle;
}
export interface CmdPveBattleWeaponBroMsg {
    cmdPveBattleWeaponAttack: CmdPveBattleWeaponAttack;
}
/**
 * order is the place and heroResId who stands in it. Taking a hero off sends the order alone.
 */
export interface CmdPveHeroInfo {
    order: number;
    heroResId: number;
}
/**
 * endTime is required even without a running effect, so compare it with the server's time and do
 * not test for presence.
 */
export interface CmdPveWeaponInfo {
    level: number;
    itemResId: number;
    endTime: number;
    /**
     * Text, so convert it before adding it to a sum.
     */
    goldCollect: string;
}
export type CmdPveInfoReqMsg = Record<never, never>;
/**
 * The starting point for the section display: battle, line-up and weapon, all required.
 */
export interface CmdPveInfoRspMsg {
    cmdPveBattle: CmdPveBattle;
    tlCmdPveHeroInfo: CmdPveHeroInfo[];
    cmdPveWeaponInfo: CmdPveWeaponInfo;
}
/**
 * Spelled Fromation here, in the answer and in Requests; the name has to be written that way to
 * reach the message.
 */
export interface CmdPveFromationUpReqMsg {
    heroResId: number;
    order: number;
}
/**
 * The whole line-up comes back after a change, so it replaces the old one and an exchanged hero
 * needs no extra care.
 */
export interface CmdPveFromationUpRspMsg {
    tlCmdPveHeroInfo: CmdPveHeroInfo[];
}
export interface CmdPveFromationDownReqMsg {
    order: number;
}
export interface CmdPveFromationDownRspMsg {
    tlCmdPveHeroInfo: CmdPveHeroInfo[];
}
export type CmdPveAttackReqMsg = Record<never, never>;
/**
 * The blow may be missing in the answer, so an attack can end without anything to show.
 */
export interface CmdPveAttackRspMsg {
    cmdPveBattleWeaponAttack?: CmdPveBattleWeaponAttack;
}
export type CmdPveWeaponLevelUpReqMsg = Record<never, never>;
export interface CmdPveWeaponLevelUpRspMsg {
    cmdPveWeaponInfo: CmdPveWeaponInfo;
}
/**
 * resId names what pays for the automatic attack; the answer returns the weapon with its endTime.
 */
export interface CmdPveOpenAutoAttackReqMsg {
    resId: number;
}
export interface CmdPveOpenAutoAttackRspMsg {
    cmdPveWeaponInfo: CmdPveWeaponInfo;
}
/**
 * Leaves the battle without any data in either direction.
 */
export type CmdPveOutBattleReqMsg = Record<never, never>;
export type CmdPveOutBattleRspMsg = Record<never, never>;
export type CmdPveProduceInfoReqMsg = Record<never, never>;
/**
 * Shows what has gathered since lastTakeTime without taking it; taking is the separate request
 * below.
 */
export interface CmdPveProduceInfoRspMsg {
    lastTakeTime: number;
    tlCmdGoods: CmdGoods[];
    sectionId: number;
}
export type CmdPveProduceCollectReqMsg = Record<never, never>;
export interface CmdPveProduceCollectRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * An item and an amount. The answer has goods and no item wrapper.
 */
export interface CmdPveBuyItemReqMsg {
    itemResId: number;
    number: number;
}
export interface CmdPveBuyItemRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdPveWeaponInfoReqMsg = Record<never, never>;
/**
 * Weapon and line-up without the battle, a part of what CmdPveInfoRspMsg gives.
 */
export interface CmdPveWeaponInfoRspMsg {
    cmdPveWeaponInfo: CmdPveWeaponInfo;
    tlCmdPveHeroInfo: CmdPveHeroInfo[];
}
/**
 * value is text here and in CmdRankBountyLevel, CmdRankRole and CmdRankHero, but a number in the
 * rows for kills, losses and building value. Shared sorting has to convert first.
 */
export interface CmdRankPower {
    roleId: number;
    name: string;
    avatar: string;
    value: string;
    index: number;
    nobility?: number;
    cityId?: number;
    loginOutTime?: number;
}
/**
 * Name, avatar and value may be missing, whereas CmdRankPower requires them.
 */
export interface CmdRankBountyLevel {
    roleId: number;
    name?: string;
    avatar?: string;
    value?: string;
    index: number;
    force?: number;
    bountyLevel: number;
    levelUpTime: number;
    mainBuildingLevel?: number;
}
export interface CmdRankRole {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: string;
    militaryRank: number;
    force: number;
}
/**
 * Ranks heroes, so one role can appear several times; the pair of roleId and heroId tells the rows
 * apart.
 */
export interface CmdRankHero {
    index: number;
    heroId: number;
    roleId: number;
    name?: string;
    value: string;
    tlSkill: number[];
    evolute?: boolean;
}
/**
 * Has the same fields as CmdRankBuildValue, so the two lists are interchangeable to the compiler.
 */
export interface CmdRankKill {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    cityId?: number;
    nobility?: number;
    loginOutTime?: number;
    force?: number;
}
export interface CmdRankBuildValue {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    cityId?: number;
    nobility?: number;
    loginOutTime?: number;
    force?: number;
}
/**
 * Lacks force, which the rows for kills have; a shared row display has to treat it as optional.
 */
export interface CmdRankDie {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    cityId?: number;
    nobility?: number;
    loginOutTime?: number;
}
export interface CmdRankRoleProduce {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
}
/**
 * The same shape as the rows for corpse invasion and for the fabulously rich, so one row display
 * can serve all three.
 */
export interface CmdRankPve {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    force?: number;
}
export interface CmdRankCorpseInvasion {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    force?: number;
}
/**
 * Ranks by stars and calls the field so, while most rows use value; a shared display needs a
 * reader for each.
 */
export interface CmdRankDuplicate {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    stars: number;
    force?: number;
}
/**
 * Belongs to one chapter and ranks by kill; lastUpdateTime may be missing.
 */
export interface CmdRankDuplicateChapter {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    kill: number;
    force?: number;
    lastUpdateTime?: number;
}
export interface CmdRankFabulouslyRich {
    index: number;
    roleId: number;
    avatar?: string;
    name?: string;
    value: number;
    force?: number;
}
export interface CmdRankBountyLevelReqMsg {
    page: number;
    size: number;
}
/**
 * myIndex is optional here, in contrast to the following rankings, and the list is called
 * cmdRankBountyLevel without tl.
 */
export interface CmdRankBountyLevelRspMsg {
    cmdRankBountyLevel: CmdRankBountyLevel[];
    myIndex?: number;
    totalPage: number;
}
/**
 * page and size are the whole request in most of the rankings below. The shapes are equal, so just
 * the message name selects the ranking.
 */
export interface CmdRankRoleReqMsg {
    page: number;
    size: number;
}
/**
 * totalPage ends the paging: with 3 pages the last valid request is one of three, and an empty
 * list is no reliable sign to wait for.
 */
export interface CmdRankRoleRspMsg {
    tlCmdRankRole: CmdRankRole[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankHeroReqMsg {
    page: number;
    size: number;
}
/**
 * The list holds heroes, yet myIndex is a single number.
 */
export interface CmdRankHeroRspMsg {
    tlCmdRankHero: CmdRankHero[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankKillReqMsg {
    page: number;
    size: number;
}
/**
 * CmdRankKill is also used by the member list of a force, so its row display can be shared.
 */
export interface CmdRankKillRspMsg {
    tlCmdRankKill: CmdRankKill[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankBuildValueReqMsg {
    page: number;
    size: number;
}
export interface CmdRankBuildValueRspMsg {
    tlCmdRankBuildValue: CmdRankBuildValue[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankRoleProduceReqMsg {
    page: number;
    size: number;
}
/**
 * The rows have no force and no city, just the role and its value.
 */
export interface CmdRankRoleProduceRspMsg {
    tlCmdRankRoleProduce: CmdRankRoleProduce[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankPveReqMsg {
    page: number;
    size: number;
}
export interface CmdRankPveRspMsg {
    tlCmdRankPve: CmdRankPve[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankCorpseInvasionReqMsg {
    page: number;
    size: number;
}
export interface CmdRankCorpseInvasionRspMsg {
    tlCmdRankCorpseInvasion: CmdRankCorpseInvasion[];
    myIndex: number;
    totalPage: number;
}
export interface CmdRankDuplicateReqMsg {
    page: number;
    size: number;
}
export interface CmdRankDuplicateRspMsg {
    tlCmdRankDuplicate: CmdRankDuplicate[];
    myIndex: number;
    totalPage: number;
}
/**
 * Adds the chapter to the page; leaving it out does not compile.
 */
export interface CmdRankDuplicateChapterReqMsg {
    page: number;
    size: number;
    chapter: number;
}
/**
 * kill and time may be missing besides the required myIndex, so the player's own line needs
 * defaults.
 */
export interface CmdRankDuplicateChapterRspMsg {
    tlCmdRankDuplicateChapter: CmdRankDuplicateChapter[];
    myIndex: number;
    totalPage: number;
    kill?: number;
    time?: number;
}
/**
 * The force is required here, while CmdAchievementRankReqMsg lets it be left out.
 */
export interface CmdRankRolePowerReqMsg {
    page: number;
    size: number;
    force: number;
}
export interface CmdRankRolePowerRspMsg {
    tlCmdRankPower: CmdRankPower[];
    myIndex: number;
    totalPage: number;
}
export interface CmdFabulouslyRichReqMsg {
    page: number;
    size: number;
}
/**
 * Mixes a ranking with the player's own state: the list is paged, while integral and the reward
 * states belong to him and not to the page.
 */
export interface CmdFabulouslyRichRspMsg {
    tlCmdRankFabulouslyRich: CmdRankFabulouslyRich[];
    myIndex: number;
    totalPage: number;
    integral?: number;
    tlCmdFabulouslyRichState: CmdFabulouslyRichState[];
}
/**
 * Several results can arrive in one message, so loop and do not take just the first.
 */
export interface CmdPayResultBroMsg {
    tlCmdPayResult: CmdPayResult[];
}
/**
 * The outcome of a payment. payDiamond and the goods are required; the other fields may be
 * missing, the orderKey among them, so a result cannot be matched to an order in each case.
 */
export interface CmdPayResult {
    payDiamond: number;
    extraDiamond?: number;
    payExtra?: string;
    goodsId?: string;
    tlCmdGoods: CmdGoods[];
    receipt?: number;
    tips?: string;
    orderKey?: string;
}
/**
 * Says that there is a refund without an amount; the values have to come from another message.
 */
export type CmdHeroAuctionRefundBroMsg = Record<never, never>;
/**
 * Keeps a list of received days, while the month card has one flag for whether something can be
 * received.
 */
export interface CmdWeekCardInfo {
    buyTime: number;
    receiveRecord: number[];
    effect: boolean;
}
export interface CmdMonthCardInfo {
    effect: boolean;
    canReceive: boolean;
    days: number;
}
/**
 * Gives a status number and counts the days that can be received, so several days may be waiting
 * at once.
 */
export interface CmdPermanentCardInfo {
    status: number;
    dailyReward: number;
    accumulMoney: number;
    canReceiveDays: number;
}
/**
 * type and id together describe the gift; endTime may be missing for one without an end.
 */
export interface CmdValueGiftInfo {
    type: number;
    id: number;
    number: number;
    endTime?: number;
}
/**
 * The same record comes back from all answers about the first recharge, so each of them can
 * replace it.
 */
export interface CmdRechargeFirstInfo {
    id: number;
    accumulMoney: number;
    finishRewardStatus: number;
    endTime: number;
    grade: number;
}
/**
 * One day of a round with its status. The reward request sends the days number.
 */
export interface CmdContinuityGiftInfo {
    round: number;
    days: number;
    status: number;
}
/**
 * activityDiamond may be missing. The record has no bought flag; a received gift is settled
 * through CmdRechargeTriggerGiftReceiveReqMsg.
 */
export interface CmdTriggerGiftInfo {
    id: number;
    endTime: number;
    activityDiamond?: number;
}
/**
 * grade and status; the claim request sends a resId, a name that this record does not have.
 */
export interface CmdEmperorEquipAwardInfo {
    grade: number;
    status: number;
}
/**
 * One gift that has just become active; the full list comes with CmdRechargeTriggerGiftInfoRspMsg.
 */
export interface CmdRechargeTriggerGiftActiveBroMsg {
    cmdTriggerGiftInfo: CmdTriggerGiftInfo;
}
export type CmdRechargeDailyInfoReqMsg = Record<never, never>;
/**
 * The sum and what was received of it. After a claim the record alone is sent again.
 */
export interface CmdRechargeDailyInfoRspMsg {
    accumulMoney: number;
    recordReceive: number[];
}
export interface CmdRechargeDailyRewardReqMsg {
    refId: number;
}
export interface CmdRechargeDailyRewardRspMsg {
    recordReceive: number[];
    tlCmdGoods: CmdGoods[];
}
/**
 * receipts is a list and required, so asking without any takes an empty list.
 */
export interface CmdRechargeFundInfoReqMsg {
    receipts: number[];
}
/**
 * The record is called receiveRecord here and recordReceive in the daily answer above; shared code
 * has to read both names.
 */
export interface CmdRechargeFundInfoRspMsg {
    buy: boolean;
    accumulateNum: number;
    receiveRecord: number[];
    pveSectionId: number;
}
export type CmdRechargeFundBuyReqMsg = Record<never, never>;
/**
 * Answers with the flag alone; the rest of the fund's state stays as it was read.
 */
export interface CmdRechargeFundBuyRspMsg {
    buy: boolean;
}
export interface CmdRechargeFundRewardReqMsg {
    refId: number;
}
/**
 * receiveRecord replaces the former list; the goods are for display.
 */
export interface CmdRechargeFundRewardRspMsg {
    receiveRecord: number[];
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargeFirstInfoReqMsg = Record<never, never>;
export interface CmdRechargeFirstInfoRspMsg {
    cmdRechargeFirstInfo: CmdRechargeFirstInfo;
}
/**
 * The last reward of the first recharge has a request of its own without a resId, and both answers
 * have the same shape.
 */
export interface CmdRechargeFirstRewardReqMsg {
    resId: number;
}
export interface CmdRechargeFirstRewardRspMsg {
    cmdRechargeFirstInfo: CmdRechargeFirstInfo;
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargeFirstFinishRewardReqMsg = Record<never, never>;
export interface CmdRechargeFirstFinishRewardRspMsg {
    cmdRechargeFirstInfo: CmdRechargeFirstInfo;
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargeWeekCardInfoReqMsg = Record<never, never>;
/**
 * The week card has an info request but no reward request among these messages, unlike the month
 * card and the permanent card.
 */
export interface CmdRechargeWeekCardInfoRspMsg {
    cmdWeekCardInfo: CmdWeekCardInfo;
}
export type CmdRechargeMonthCardInfoReqMsg = Record<never, never>;
export interface CmdRechargeMonthCardInfoRspMsg {
    cmdMonthCardInfo: CmdMonthCardInfo;
}
export type CmdRechargeMonthCardRewardReqMsg = Record<never, never>;
/**
 * The card comes back with the goods, so canReceive is up to date after a claim.
 */
export interface CmdRechargeMonthCardRewardRspMsg {
    cmdMonthCardInfo: CmdMonthCardInfo;
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargePermanentCardInfoReqMsg = Record<never, never>;
export interface CmdRechargePermanentCardInfoRspMsg {
    cmdPermanentCardInfo: CmdPermanentCardInfo;
}
export type CmdRechargePermanentCardActiveReqMsg = Record<never, never>;
/**
 * Activating already returns goods, so the answer is to be shown like a claimed reward.
 */
export interface CmdRechargePermanentCardActiveRspMsg {
    cmdPermanentCardInfo: CmdPermanentCardInfo;
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargePermanentCardRewardReqMsg = Record<never, never>;
export interface CmdRechargePermanentCardRewardRspMsg {
    cmdPermanentCardInfo: CmdPermanentCardInfo;
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargeValueGiftInfoReqMsg = Record<never, never>;
/**
 * Gifts in one list; tell them apart by type and id.
 */
export interface CmdRechargeValueGiftInfoRspMsg {
    tlCmdValueGiftInfo: CmdValueGiftInfo[];
}
export type CmdRechargeTriggerGiftInfoReqMsg = Record<never, never>;
export interface CmdRechargeTriggerGiftInfoRspMsg {
    tlCmdTriggerGiftInfo: CmdTriggerGiftInfo[];
}
export type CmdRechargeContinuityGiftInfoReqMsg = Record<never, never>;
/**
 * The days lie in a list, while the end and the final reward's status stand beside it. round may
 * be missing here although each entry has one.
 */
export interface CmdRechargeContinuityGiftInfoRspMsg {
    tlCmdContinuityGiftInfo: CmdContinuityGiftInfo[];
    endTime: number;
    finishRewardStatus: number;
    round?: number;
    accumulativeAward: number[];
}
export interface CmdRechargeContinuityGiftRewardReqMsg {
    days: number;
}
/**
 * Replaces the list of days but not finishRewardStatus.
 */
export interface CmdRechargeContinuityGiftRewardRspMsg {
    tlCmdContinuityGiftInfo: CmdContinuityGiftInfo[];
    tlCmdGoods: CmdGoods[];
}
/**
 * Has the same field as the request for a single day, so the finish reward is chosen by the
 * message name.
 */
export interface CmdRechargeContinuityGiftFinishRewardReqMsg {
    days: number;
}
export interface CmdRechargeContinuityGiftFinishRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargePayInfoReqMsg = Record<never, never>;
/**
 * Ids alone, without times or amounts.
 */
export interface CmdRechargePayInfoRspMsg {
    tlIds: number[];
}
export interface CmdRechargeTriggerGiftReceiveReqMsg {
    resId: number;
}
export interface CmdRechargeTriggerGiftReceiveRspMsg {
    tlCmdGoods: CmdGoods[];
}
export type CmdRechargeEmperorEquipInfoReqMsg = Record<never, never>;
/**
 * The sum, the end and the awards. Claiming returns the awards again but not the other two.
 */
export interface CmdRechargeEmperorEquipInfoRspMsg {
    accumulMoney: number;
    endTime: number;
    tlCmdEmperorEquipAwardInfo: CmdEmperorEquipAwardInfo[];
}
export interface CmdRechargeEmperorEquipReceiveAwardReqMsg {
    resId: number;
}
export interface CmdRechargeEmperorEquipReceiveAwardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdEmperorEquipAwardInfo: CmdEmperorEquipAwardInfo[];
}
/**
 * A counter for one reminder. The key is the type itself, so there is at most one record of each
 * of the 52 kinds.
 */
export interface CmdRemind {
    cmdRemindType: CmdRemindType;
    number: number;
}
export interface CmdRemind_Key {
    cmdRemindType: CmdRemindType;
}
/**
 * Equal in shape to the key of the record: the type is all that is needed to mark it as read.
 */
export interface CmdRemindReadReqMsg {
    cmdRemindType: CmdRemindType;
}
export interface CmdRemindReadRspMsg {
    cmdRemindCacheAppMsg: CmdRemindCacheAppMsg;
}
/**
 * The player himself. diamond is a number while gold, supplies, power and infactPower are text, so
 * code that handles all currencies alike has to convert by field.
 */
export interface CmdRole {
    id: number;
    name: string;
    avatar: string;
    sex: number;
    diamond: number;
    /**
     * '900' > '1000' is true between texts, so a check whether the player can pay has to convert
     * both sides first.
     */
    gold: string;
    vipLevel: number;
    vipExp: number;
    supplies: string;
    power: string;
    nobility: number;
    militaryRank: number;
    force: number;
    soulGold: number;
    achievement: number;
    gest: number;
    bounty: number;
    infactPower: string;
    competeCoin: number;
}
/**
 * Empty because a client holds one role; there is nothing to choose by.
 */
export type CmdRole_Key = Record<never, never>;
/**
 * The reason is a plain number, so a display needs a default text.
 */
export interface CmdRoleOfflineBroMsg {
    type: number;
}
/**
 * The same field is in CmdRoleEnterRspMsg and in the request that sets it, so the three must keep
 * one local value in step.
 */
export interface CmdRoleAutoProduceBroMsg {
    autoProduce: number;
}
/**
 * Contains the fields of the login and adds the choice of a new role. force and sex are required,
 * name and avatar are not.
 */
export interface CmdRoleRegisterReqMsg {
    cmdClientInfo: CmdClientInfo;
    platform: number;
    code: string;
    token: string;
    /**
     * Sent beside code and token in both messages; take it from one moment with them and do not
     * refresh it alone.
     */
    time: number;
    sex: number;
    name?: string;
    avatar?: string;
    force: number;
    randomChoice?: boolean;
    cgReward?: boolean;
    serverId?: number;
}
/**
 * status is a number to compare. registerTime may be missing, here as in the enter answer.
 */
export interface CmdRoleRegisterRspMsg {
    status: number;
    registerTime?: number;
}
/**
 * serverId may be left out. A registration object has all that is needed here, so it can be passed
 * as a login without an error.
 */
export interface CmdRoleLoginReqMsg {
    cmdClientInfo: CmdClientInfo;
    platform: number;
    code: string;
    token: string;
    time: number;
    serverId?: number;
}
/**
 * firstLogin stands beside the status and says nothing about success by itself.
 */
export interface CmdRoleLoginRspMsg {
    status: number;
    firstLogin: boolean;
}
export type CmdRoleEnterReqMsg = Record<never, never>;
/**
 * The first full load after a login: seventeen cache wrappers, each optional, besides plain
 * values. Marches and tech are not among them and have requests of their own, so their caches are
 * filled later.
 */
export interface CmdRoleEnterRspMsg {
    tlLot: number[];
    /**
     * The server's clock at the time of entering; the difference to the local clock lets the many
     * end times be compared without trusting the device.
     */
    serverTime: number;
    startDate: number;
    cmdRoleCacheAppMsg?: CmdRoleCacheAppMsg;
    cmdBuildingCacheAppMsg?: CmdBuildingCacheAppMsg;
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
    cmdItemCacheAppMsg?: CmdItemCacheAppMsg;
    cmdFragmentCacheAppMsg?: CmdFragmentCacheAppMsg;
    cmdSoldierCacheAppMsg?: CmdSoldierCacheAppMsg;
    cmdEquipCacheAppMsg?: CmdEquipCacheAppMsg;
    cmdWorldCityCacheAppMsg?: CmdWorldCityCacheAppMsg;
    cmdWorldResourceCacheAppMsg?: CmdWorldResourceCacheAppMsg;
    cmdRemindCacheAppMsg?: CmdRemindCacheAppMsg;
    registerTime?: number;
    cmdActivitySimpleCacheAppMsg?: CmdActivitySimpleCacheAppMsg;
    cmdGuideCacheAppMsg?: CmdGuideCacheAppMsg;
    /**
     * Plain records in the midst of wrappers, so this list has to be stored by other code than the
     * caches.
     */
    tlCmdHeroWorld: CmdHeroWorld[];
    sevenDayHide: boolean;
    cmdAwakeCacheAppMsg?: CmdAwakeCacheAppMsg;
    autoProduce: number;
    goldTips: number;
    cmdTitleCacheAppMsg?: CmdTitleCacheAppMsg;
    cmdTaskTypeCacheAppMsg?: CmdTaskTypeCacheAppMsg;
    val: number;
    cmdSoldierTechCacheAppMsg?: CmdSoldierTechCacheAppMsg;
    season: number;
    cmdChipCacheAppMsg?: CmdChipCacheAppMsg;
    fabulouslyVal: number;
    castTreasurePostponeTime: number[];
}
/**
 * The name comes back in the answer and may be taken from there, so that the display shows what
 * was accepted.
 */
export interface CmdRoleChangeNameReqMsg {
    name: string;
}
export interface CmdRoleChangeNameRspMsg {
    name: string;
}
export interface CmdRoleChangeAvatarReqMsg {
    avatar: string;
}
export interface CmdRoleChangeAvatarRspMsg {
    avatar: string;
}
export type CmdRoleActiveMilitaryReqMsg = Record<never, never>;
export interface CmdRoleActiveMilitaryRspMsg {
    tlCmdGoods: CmdGoods[];
}
export interface CmdRoleInfoReqMsg {
    roleId: number;
}
/**
 * A view of any role by id, with plain hero records; the hero list can be long since each CmdHero
 * carries its soldiers and skills.
 */
export interface CmdRoleInfoRspMsg {
    roleId: number;
    roleName: string;
    infactPower: string;
    avatar: string;
    tlCmdHero: CmdHero[];
    force: number;
}
/**
 * Called gender here, while the role and the registration have sex.
 */
export interface CmdRoleRandomNameReqMsg {
    gender: number;
}
export interface CmdRoleRandomNameRspMsg {
    name: string;
}
/**
 * A number that is set, not a boolean; the answer is empty.
 */
export interface CmdRoleAutoProduceReqMsg {
    autoProduce: number;
}
export type CmdRoleAutoProduceRspMsg = Record<never, never>;
export interface CmdRoleActiveMilitaryPrivilegeReqMsg {
    id: number;
}
/**
 * The whole list comes back, under the name that CmdTaskMilitaryInfoRspMsg uses too.
 */
export interface CmdRoleActiveMilitaryPrivilegeRspMsg {
    tlPrivilege: number[];
}
export type CmdRoleGoldTipsReqMsg = Record<never, never>;
export interface CmdRoleGoldTipsRspMsg {
    goldTips: number;
}
/**
 * One force number; the empty answer does not repeat the choice.
 */
export interface CmdRoleSelectForceReqMsg {
    force: number;
}
export type CmdRoleSelectForceRspMsg = Record<never, never>;
export interface CmdRoleBuildingReqMsg {
    roleId: number;
}
/**
 * Another player's buildings as plain records, so they do not mix with the own building cache.
 */
export interface CmdRoleBuildingRspMsg {
    force: number;
    tlCmdBuilding: CmdBuilding[];
}
/**
 * An offer with how often it was bought. The price is not part of it, and discount may be missing,
 * which must not be read as a discount of 0.
 */
export interface CmdShopGoods {
    id: number;
    buyTimes: number;
    discount?: number;
}
/**
 * Two counters beside the goods, one of which is the total.
 */
export interface CmdShopFreeInfo {
    buyTimes: number;
    totalBuyTimes: number;
    tlCmdShopGoods: CmdShopGoods[];
}
/**
 * A log entry by id and time, without an amount.
 */
export interface CmdShopFreeRecord {
    id: number;
    time: number;
}
export interface CmdShopDiscountInfo {
    id: number;
    buyTimes: number;
}
/**
 * Groups offers under a type number; an exchange sends that type together with the id, since an id
 * alone does not say the group.
 */
export interface CmdShopChooseGoodsList {
    type: number;
    tlCmdShopGoods: CmdShopGoods[];
}
export type CmdShopBountyInfoReqMsg = Record<never, never>;
/**
 * The info answers of the shops bring a list, while buying returns the one changed entry. It has
 * to be put back in its place by id.
 */
export interface CmdShopBountyInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
}
export interface CmdShopBountyBuyReqMsg {
    id: number;
}
/**
 * cmdShopGoods holds the new buyTimes of the bought offer, so the other entries can stay as they
 * are.
 */
export interface CmdShopBountyBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
}
export type CmdShopResourceInfoReqMsg = Record<never, never>;
/**
 * Shares its shape with the bounty, skill and money shops, so one page can serve them with
 * different message names.
 */
export interface CmdShopResourceInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
}
export interface CmdShopResourceBuyReqMsg {
    id: number;
}
export interface CmdShopResourceBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
}
export type CmdShopSkillInfoReqMsg = Record<never, never>;
export interface CmdShopSkillInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
}
/**
 * Just an id, which the compiler cannot tie to a certain shop; an id from another list would be
 * accepted.
 */
export interface CmdShopSkillBuyReqMsg {
    id: number;
}
export interface CmdShopSkillBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
}
export type CmdShopHeroFragmentInfoReqMsg = Record<never, never>;
/**
 * Adds refreshTimes, as this shop's offers can be exchanged by a refresh.
 */
export interface CmdShopHeroFragmentInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
    refreshTimes: number;
}
export interface CmdShopHeroFragmentBuyReqMsg {
    id: number;
}
export interface CmdShopHeroFragmentBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
}
export type CmdShopHeroFragmentRefreshReqMsg = Record<never, never>;
/**
 * Has the shape of the info answer, so both can run through the same display code.
 */
export interface CmdShopHeroFragmentRefreshRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
    refreshTimes: number;
}
export type CmdShopMoneyInfoReqMsg = Record<never, never>;
export interface CmdShopMoneyInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
}
export interface CmdShopMoneyBuyReqMsg {
    id: number;
}
export interface CmdShopMoneyBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
}
export type CmdShopFreeInfoReqMsg = Record<never, never>;
/**
 * Offers lie one level deeper in cmdShopFreeInfo. extraBuyTimes stands outside and has a request
 * that raises it.
 */
export interface CmdShopFreeInfoRspMsg {
    poolId: number;
    cmdShopFreeInfo: CmdShopFreeInfo;
    extraBuyTimes: number;
    receiveRecord: number[];
    startTime: number;
    endTime: number;
}
export interface CmdShopFreeBuyReqMsg {
    id: number;
}
/**
 * free tells whether this purchase cost nothing; the whole info comes back and not a single offer.
 */
export interface CmdShopFreeBuyRspMsg {
    cmdShopFreeInfo: CmdShopFreeInfo;
    tlCmdGoods: CmdGoods[];
    free: boolean;
}
export type CmdShopFreeBuyExtraBuyTimesReqMsg = Record<never, never>;
/**
 * totalBuyTimes is returned at the top level here although it lies inside cmdShopFreeInfo in the
 * other answers.
 */
export interface CmdShopFreeBuyExtraBuyTimesRspMsg {
    extraBuyTimes: number;
    totalBuyTimes: number;
}
/**
 * Claims by a count and not by an id; receiveRecord holds the counts in the same number type.
 */
export interface CmdShopFreeRewardsReqMsg {
    count: number;
}
export interface CmdShopFreeRewardsRspMsg {
    receiveRecord: number[];
    tlCmdGoods: CmdGoods[];
}
export type CmdShopFreeRecordReqMsg = Record<never, never>;
export interface CmdShopFreeRecordRspMsg {
    tlCmdShopFreeRecord: CmdShopFreeRecord[];
}
export type CmdShopDiscountInfoReqMsg = Record<never, never>;
/**
 * open is required and the rest of the facts are optional, so test it first; the list is there in
 * either case and may be empty.
 */
export interface CmdShopDiscountInfoRspMsg {
    open: boolean;
    poolId?: number;
    recharge?: number;
    endTime?: number;
    tlCmdShopDiscountInfo: CmdShopDiscountInfo[];
}
export interface CmdShopDiscountBuyReqMsg {
    id: number;
}
/**
 * Returns the whole list of states and not a single entry as the common shops do.
 */
export interface CmdShopDiscountBuyRspMsg {
    tlCmdShopDiscountInfo: CmdShopDiscountInfo[];
    tlCmdGoods: CmdGoods[];
}
export type CmdShopChooseInfoReqMsg = Record<never, never>;
/**
 * count and maxCount give the limit: 3 of 5 leaves 2. The goods are grouped by type.
 */
export interface CmdShopChooseInfoRspMsg {
    count: number;
    maxCount: number;
    rechargeDiamond: number;
    endTime: number;
    tlCmdShopChooseGoodsList: CmdShopChooseGoodsList[];
}
export interface CmdShopChooseBuyReqMsg {
    id: number;
}
/**
 * Buying refreshes count, exchanging refreshes the groups; neither answer holds both.
 */
export interface CmdShopChooseBuyRspMsg {
    count: number;
    tlCmdGoods: CmdGoods[];
}
/**
 * Both numbers are needed to find the offer, the group by type and the entry by id.
 */
export interface CmdShopChooseExchangeReqMsg {
    type: number;
    id: number;
}
export interface CmdShopChooseExchangeRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdShopChooseGoodsList: CmdShopChooseGoodsList[];
}
export type CmdCompeteShopInfoReqMsg = Record<never, never>;
/**
 * buyStatus is an optional text here and in the other two answers of this shop, so it may vanish
 * from one answer to the next; decide whether that means unchanged or empty in one place.
 */
export interface CmdCompeteShopInfoRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
    refreshTimes: number;
    buyStatus?: string;
}
export interface CmdCompeteShopBuyReqMsg {
    id: number;
}
export interface CmdCompeteShopBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    cmdShopGoods: CmdShopGoods;
    buyStatus?: string;
}
export type CmdCompeteShopRefreshReqMsg = Record<never, never>;
export interface CmdCompeteShopRefreshRspMsg {
    tlCmdShopGoods: CmdShopGoods[];
    refreshTimes: number;
    buyStatus?: string;
}
/**
 * A kind of soldier and how many are in stock; those under a hero are counted in his own record
 * and not here.
 */
export interface CmdSoldier {
    resId: number;
    number: number;
}
export interface CmdSoldier_Key {
    resId: number;
}
/**
 * Progress of one kind of soldier. recoverTime is required, so compare it with the time and do not
 * test for its presence.
 */
export interface CmdSoldierTech {
    resId: number;
    level: number;
    addPro: number;
    exp: number;
    times: number;
    recoverTime: number;
}
export interface CmdSoldierTech_Key {
    resId: number;
}
/**
 * Carries records directly and has no Msg at the end of its name, so a rule that finds pushed
 * messages by the ending BroMsg would pass it over.
 */
export interface CmdSoldierTechBro {
    tlCmdSoldierTech: CmdSoldierTech[];
}
/**
 * Spelled Soilier in its message names, while the record is CmdSoldierTech. isTen selects ten at
 * once and must be given.
 */
export interface CmdSoilierTechStudyReqMsg {
    resId: number;
    isTen: boolean;
}
export interface CmdSoilierTechStudyRspMsg {
    infactPower?: string;
}
/**
 * success can be false in a valid answer, so its arrival alone does not mean a new level.
 */
export interface CmdSoilierTechLevelUpReqMsg {
    resId: number;
}
export interface CmdSoilierTechLevelUpRspMsg {
    success: boolean;
}
export interface CmdSoilierTechUseDimondReqMsg {
    resId: number;
}
export type CmdSoilierTechUseDimondRspMsg = Record<never, never>;
export type CmdSystemSyncTimeReqMsg = Record<never, never>;
/**
 * The sole field; take its difference to the local clock at arrival and use that for later
 * countdowns.
 */
export interface CmdSystemSyncTimeRspMsg {
    serverTime: number;
}
/**
 * One line of text as a command; the answer has no fields to read a result from.
 */
export interface CmdSystemGmReqMsg {
    cmd: string;
}
export type CmdSystemGmRspMsg = Record<never, never>;
export type CmdSystemResourceConfigReqMsg = Record<never, never>;
/**
 * Several named texts in one answer, each parsed by its own rule.
 */
export interface CmdSystemResourceConfigRspMsg {
    tlCmdResourceConfig: CmdResourceConfig[];
}
/**
 * A kind of condition with the number reached. The target is not part of it, so progress needs a
 * second source.
 */
export interface CmdTaskCondition {
    type: number;
    number: number;
}
/**
 * A task may have several conditions; the status is given and need not be derived from them.
 */
export interface CmdTask {
    id: number;
    tlCmdTaskCondition: CmdTaskCondition[];
    cmdTaskStatusEnum: CmdTaskStatusEnum;
}
export interface CmdTask_Key {
    id: number;
}
/**
 * Plain tasks without a wrapper, to be merged by id.
 */
export interface CmdTaskBroMsg {
    tlCmdTask: CmdTask[];
}
/**
 * The key is type and not an id, so there is one counter for each kind of condition.
 */
export interface CmdTaskType {
    type: number;
    number: number;
}
export interface CmdTaskType_Key {
    type: number;
}
/**
 * Has the shape id and state; CmdBountyLevel is close to it but is named by its level.
 */
export interface CmdTaskRoleDaily {
    id: number;
    state: number;
}
export interface CmdBountyLevel {
    level: number;
    state: number;
}
export type CmdTaskBountyInfoReqMsg = Record<never, never>;
/**
 * Level and experience without the rewards, which have a request of their own.
 */
export interface CmdTaskBountyInfoRspMsg {
    bountyLevel: number;
    bountyExp: number;
    season: number;
    active: number;
}
export type CmdTaskBountyRewardInfoReqMsg = Record<never, never>;
export interface CmdTaskBountyRewardInfoRspMsg {
    tlCmdBountyLevel: CmdBountyLevel[];
}
export interface CmdTaskBountyTakeRewardReqMsg {
    bountyLevel: number;
}
/**
 * Returns all levels with their states again, so the list can be replaced as a whole.
 */
export interface CmdTaskBountyTakeRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    tlCmdBountyLevel: CmdBountyLevel[];
}
export interface CmdTaskInfoReqMsg {
    type: number;
}
/**
 * Holds tasks, daily rewards and gifts at once for all types. Lists that do not apply are empty;
 * takeValue may be missing.
 */
export interface CmdTaskInfoRspMsg {
    tlCmdTask: CmdTask[];
    tlCmdTaskRoleDaily: CmdTaskRoleDaily[];
    tlGiftId: number[];
    takeValue?: number;
}
/**
 * type may be left out although id may not.
 */
export interface CmdTaskTakeRewardReqMsg {
    id: number;
    type?: number;
}
export interface CmdTaskTakeRewardRspMsg {
    tlCmdTask: CmdTask[];
    tlCmdGoods: CmdGoods[];
    takeValue?: number;
}
export interface CmdTaskRoleDailyTakeReqMsg {
    id: number;
}
/**
 * The daily rewards are returned but not the tasks; the seven-day answer has the same form.
 */
export interface CmdTaskRoleDailyTakeRspMsg {
    tlCmdTaskRoleDaily: CmdTaskRoleDaily[];
    tlCmdGoods: CmdGoods[];
}
export interface CmdTaskSevenDayTakeReqMsg {
    id: number;
}
export interface CmdTaskSevenDayTakeRspMsg {
    tlCmdTaskRoleDaily: CmdTaskRoleDaily[];
    tlCmdGoods: CmdGoods[];
}
/**
 * Asks by military rank; the privileges come along as ids.
 */
export interface CmdTaskMilitaryInfoReqMsg {
    military: number;
}
export interface CmdTaskMilitaryInfoRspMsg {
    tlCmdTask: CmdTask[];
    tlPrivilege: number[];
}
export type CmdTaskPieceInfoReqMsg = Record<never, never>;
/**
 * pieceId may be missing here but is required after a claimed reward, so the claim leads on to a
 * piece.
 */
export interface CmdTaskPieceInfoRspMsg {
    tlCmdTask: CmdTask[];
    pieceId?: number;
}
/**
 * Reports a piece as done; the empty answer leaves the reward to the separate request below.
 */
export interface CmdTaskPieceCompleteReqMsg {
    id: number;
}
export type CmdTaskPieceCompleteRspMsg = Record<never, never>;
export interface CmdTaskTakePieceRewardReqMsg {
    id: number;
}
export interface CmdTaskTakePieceRewardRspMsg {
    tlCmdGoods: CmdGoods[];
    pieceId: number;
}
/**
 * Written SevenDa, in contrast to CmdTaskSevenDayTakeReqMsg; both names must be used as they
 * stand.
 */
export interface CmdTaskSevenDaGiftBuyReqMsg {
    id: number;
}
export interface CmdTaskSevenDaGiftBuyRspMsg {
    tlCmdGoods: CmdGoods[];
    tlGiftId: number[];
}
/**
 * The two times are optional, canTake is required. canTake tells whether something waits to be
 * collected, without any calculation.
 */
export interface CmdTech {
    resId: number;
    level: number;
    levelUpStartTime?: number;
    levelUpEndTime?: number;
    canTake: boolean;
    ask: number;
}
export interface CmdTech_Key {
    resId: number;
}
/**
 * Ties a title to a hero for a time. endTime is required, so a title without an end cannot be
 * recognised by undefined.
 */
export interface CmdTitle {
    resId: number;
    heroId: number;
    endTime: number;
}
export interface CmdTitle_Key {
    resId: number;
}
export type CmdTechInfoReqMsg = Record<never, never>;
/**
 * Tech does not come with the enter answer, so this request fills its cache.
 */
export interface CmdTechInfoRspMsg {
    cmdTechCacheAppMsg: CmdTechCacheAppMsg;
}
/**
 * consumeDiamond has to be stated in either case.
 */
export interface CmdTechLevelUpReqMsg {
    resId: number;
    consumeDiamond: boolean;
}
export interface CmdTechLevelUpRspMsg {
    cmdTechCacheAppMsg: CmdTechCacheAppMsg;
}
/**
 * With an item and an amount; the variant with diamonds names the tech alone and returns the role
 * wrapper in place of items.
 */
export interface CmdTechSpeedUpReqMsg {
    resId: number;
    itemId: number;
    number: number;
}
export interface CmdTechSpeedUpRspMsg {
    cmdTechCacheAppMsg: CmdTechCacheAppMsg;
    cmdItemCacheAppMsg: CmdItemCacheAppMsg;
}
export interface CmdTechUseDiamondSpeedUpReqMsg {
    resId: number;
}
export interface CmdTechUseDiamondSpeedUpRspMsg {
    cmdTechCacheAppMsg: CmdTechCacheAppMsg;
    cmdRoleCacheAppMsg: CmdRoleCacheAppMsg;
}
/**
 * Asks for the completion of a level; the answer is empty, so the new level is not read from it.
 */
export interface CmdTechLevelUpCompleteReqMsg {
    resId: number;
}
export type CmdTechLevelUpCompleteRspMsg = Record<never, never>;
export type CmdTechTakeRewardReqMsg = Record<never, never>;
export interface CmdTechTakeRewardRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * Asks for help with one tech, while giving help below names nobody and nothing.
 */
export interface CmdBiochemistryResearchAskReqMsg {
    resId: number;
}
export type CmdBiochemistryResearchAskRspMsg = Record<never, never>;
export type CmdBiochemistryResearchHelpReqMsg = Record<never, never>;
export type CmdBiochemistryResearchHelpRspMsg = Record<never, never>;
/**
 * One participant. fightPower is text; the top-three answer has power as a list of numbers, so the
 * two are not interchangeable.
 */
export interface CmdTournamentRoleInfo {
    roleId: number;
    name: string;
    avatar: string;
    fightPower: string;
    force: number;
}
/**
 * Both sides are complete participants, so a list of fights can be shown without looking them up
 * elsewhere.
 */
export interface CmdTournamentBattleInfo {
    atkCmdTournamentRoleInfo: CmdTournamentRoleInfo;
    defCmdTournamentRoleInfo: CmdTournamentRoleInfo;
    reportId: string;
    win: boolean;
}
export type CmdTournamentTopThreeReqMsg = Record<never, never>;
/**
 * The two heroes lists, ids and power, run side by side without a common entry type; a shift in
 * one of them would pair wrong values, so change them together.
 */
export interface CmdTournamentTopThreeRspMsg {
    tlCmdTournamentRoleInfo: CmdTournamentRoleInfo[];
    worshipTime?: number;
    /**
     * A number and optional, so it has three kinds of state: missing, 0 and another value. A truth
     * test folds the first two together.
     */
    isApply?: number;
    periodTime?: number;
    roundLocation: number[];
    heroIds: number[];
    power: number[];
}
export type CmdTournamentSignUpReqMsg = Record<never, never>;
export interface CmdTournamentSignUpRspMsg {
    flag: number;
}
/**
 * The group is found by round and id together.
 */
export interface CmdTournamentGroupReqMsg {
    round: number;
    id: number;
}
/**
 * roleId and number may be missing; the wager request sends fields with the same names.
 */
export interface CmdTournamentGroupRspMsg {
    tlCmdTournamentRoleInfo: CmdTournamentRoleInfo[];
    tlCmdTournamentBattleInfo: CmdTournamentBattleInfo[];
    roleId?: number;
    number?: number;
}
export type CmdTournamentWorshipReqMsg = Record<never, never>;
export interface CmdTournamentWorshipRspMsg {
    tlCmdGoods: CmdGoods[];
}
/**
 * A role and an amount, both required; the answer is empty, so the group has to be asked for again
 * to see the wager.
 */
export interface CmdTournamentWagerReqMsg {
    roleId: number;
    number: number;
}
export type CmdTournamentWagerRspMsg = Record<never, never>;
/**
 * The order of the list is kept on the wire, as protobuf keeps the order of repeated values.
 */
export interface CmdTournamentTacticsReqMsg {
    heroIds: number[];
}
export type CmdTournamentTacticsRspMsg = Record<never, never>;
/**
 * A city with its holders, orders and building levels inside. A change to any of them reaches the
 * client as a change of the city.
 */
export interface CmdWorldCity {
    id: number;
    force: number;
    state: number;
    /**
     * A list besides the single force: several forces can be named for a city that has one owner
     * field.
     */
    tlForce: number[];
    nocLevel: number;
    tlCmdWorldCityCastellan: CmdWorldCityCastellan[];
    /**
     * Optional number; test for undefined before comparing.
     */
    take?: number;
    tlCmdWorldCityOrder: CmdWorldCityOrder[];
    tlCmdCityBuildLevel: CmdCityBuildLevel[];
    lastTakeDiamondTime?: number;
    firstOccupy: boolean;
    occupyTime?: number;
}
export interface CmdWorldCity_Key {
    id: number;
}
/**
 * Says who holds the city for which force; a city carries a list of these.
 */
export interface CmdWorldCityCastellan {
    force: number;
    ownName: string;
    roleId: number;
}
/**
 * An order in force with its end. notice may be missing, and the one who gave it is named in text
 * and by office.
 */
export interface CmdWorldCityOrder {
    type: number;
    endTime: number;
    roleName: string;
    officerId: number;
    notice?: string;
}
/**
 * Just tells which order in which city; the details are in the city record.
 */
export interface CmdWorldCityOrderBroMsg {
    type: number;
    cityId: number;
}
/**
 * A captured place, keyed by lotId, with the hero at work. heroId is required, so a place without
 * one is not marked by undefined.
 */
export interface CmdWorldResource {
    lotId: number;
    resId: number;
    heroId: number;
    count: number;
    startTime: number;
    endTime: number;
    lastCollectTime: number;
}
export interface CmdWorldResource_Key {
    lotId: number;
}
/**
 * Who stands in a city. The three facts about the owner are each optional, so show them
 * separately.
 */
export interface CmdWorldCityInfo {
    npcArmyNumber: number;
    roleArmyNumber: number;
    tlCmdRoleHero: CmdRoleHero[];
    tlCmdWorldPraetorian: CmdWorldPraetorian[];
    cityId: number;
    ownName?: string;
    roleId?: number;
    loginOutTime?: number;
}
/**
 * heroResId is a list, so this is one player with his heroes and not one hero.
 */
export interface CmdRoleHero {
    heroResId: number[];
    roleId: number;
    roleName: string;
    armyNumber: number;
    avatar: string;
}
export interface CmdWorldPraetorian {
    armyId: number;
    number: number;
}
/**
 * The cities of one kind of zombies with the hour of their renewal.
 */
export interface CmdWorldZombieInfo {
    type: number;
    refreshHour: number;
    tlCmdWorldZombieCity: CmdWorldZombieCity[];
}
export interface CmdWorldZombieCity {
    cityId: number;
    type: number;
    force: number;
}
/**
 * isBattle and rewardStatus are numbers to compare. lastRecoverTime may be missing.
 */
export interface CmdWorldMonsterInvasionInfo {
    cityId: number;
    monsterId: number;
    rewardStatus: number;
    soldierNumber: number;
    isBattle: number;
    lastRecoverTime?: number;
}
/**
 * A moving hero. cmdMarchNode describes the stage under way and may be missing, while tlCityId is
 * the whole route; startTime and endTime here belong to the march and not to the stage.
 */
export interface CmdMarch {
    heroResId: number;
    roleId: number;
    playerName: string;
    cmdMarchNode?: CmdMarchNode;
    tlCityId: number[];
    endTime: number;
    startTime: number;
    marchType: number;
    forceId: number;
    titleId?: number;
    super?: boolean;
    sameType?: number;
    npcType?: number;
}
/**
 * Two fields, because heroes of all players march on one map and heroResId repeats between them. A
 * lookup by the hero alone could find another player's march.
 */
export interface CmdMarch_Key {
    heroResId: number;
    roleId: number;
}
/**
 * One stage between two cities. useTime and totalTime stand beside start and end, and speed
 * changes are kept in the list below.
 */
export interface CmdMarchNode {
    fromCityId: number;
    toCityId: number;
    useTime: number;
    totalTime: number;
    startTime: number;
    endTime: number;
    tlCmdMarchNodeSpeed: CmdMarchNodeSpeed[];
}
export interface CmdMarchNodeSpeed {
    time: number;
    endTime: number;
}
/**
 * Contains the two key fields of a march and the city reached, so the march can be found by it.
 */
export interface CmdMarchEnd {
    heroResId: number;
    roleId: number;
    toCityId: number;
}
/**
 * What a hero would need for a march. cmdFormationState is a plain number, so the compiler accepts
 * more than the values of CmdFormationState.
 */
export interface CmdMarchFormation {
    resId: number;
    time: number;
    fightPower?: string;
    startTime: number;
    cmdFormationState: number;
}
/**
 * Plain lists without a cache wrapper, equal in shape to the answer of the zombie city list.
 */
export interface CmdWorldZombieBroMsg {
    tlCmdWorldZombieInfo: CmdWorldZombieInfo[];
}
export interface CmdMonsterChangeBroMsg {
    tlCmdWorldMonsterInvasionInfo: CmdWorldMonsterInvasionInfo[];
}
export type CmdWorldCityListReqMsg = Record<never, never>;
export interface CmdWorldCityListRspMsg {
    cmdWorldCityCacheAppMsg: CmdWorldCityCacheAppMsg;
}
export type CmdWorldMarchListReqMsg = Record<never, never>;
/**
 * The wrapper may be missing, for instance when there is nothing to enter into the cache, so test
 * before applying it.
 */
export interface CmdWorldMarchListRspMsg {
    cmdMarchCacheAppMsg?: CmdMarchCacheAppMsg;
}
/**
 * Just the heroes are required. The destination, the spelling cacelImmediately and the lot are
 * optional, so a request without any aim compiles; check it before sending.
 */
export interface CmdWorldMarchReqMsg {
    heroResIds: number[];
    toCityId?: number;
    cacelImmediately?: boolean;
    cityLotId?: number;
}
export interface CmdWorldMarchRspMsg {
    cmdMarchCacheAppMsg: CmdMarchCacheAppMsg;
}
/**
 * One item kind for all the heroes named; the heroes are called tlHeroResId here and heroResIds in
 * the march request.
 */
export interface CmdWorldMarchSpeedReqMsg {
    tlHeroResId: number[];
    itemResId: number;
}
export interface CmdWorldMarchSpeedRspMsg {
    cmdMarchCacheAppMsg: CmdMarchCacheAppMsg;
}
/**
 * Can report several arrivals at once, each with the two key fields of its march.
 */
export interface CmdWorldMarchEndReqMsg {
    cmdMarchEnd: CmdMarchEnd[];
}
export interface CmdWorldMarchEndRspMsg {
    cmdMarchCacheAppMsg?: CmdMarchCacheAppMsg;
}
export interface CmdWorldReachableCityListReqMsg {
    cityId: number;
}
/**
 * Ids alone, as in the answers for dash and retreat, so one function can mark the cities of all
 * three.
 */
export interface CmdWorldReachableCityListRspMsg {
    cityIds: number[];
}
export interface CmdWorldMarchFormationListReqMsg {
    targetCityId: number;
}
/**
 * targetCityId is returned, so a late answer for another city can be recognised and dropped.
 */
export interface CmdWorldMarchFormationListRspMsg {
    targetCityId: number;
    cmdMarchFormation: CmdMarchFormation[];
}
/**
 * Hero and city. The retreat request has the same shape, so just the message name tells a dash
 * from a retreat.
 */
export interface CmdWorldHeroDashReqMsg {
    heroResId: number;
    cityId: number;
}
export type CmdWorldHeroDashRspMsg = Record<never, never>;
export interface CmdWorldDashCityListReqMsg {
    heroResId: number;
}
export interface CmdWorldDashCityListRspMsg {
    cityIds: number[];
}
export interface CmdWorldHeroRetreatReqMsg {
    heroResId: number;
    cityId: number;
}
export type CmdWorldHeroRetreatRspMsg = Record<never, never>;
/**
 * Ask for the possible cities before sending CmdWorldHeroRetreatReqMsg with one of them.
 */
export interface CmdWorldRetreatCityListReqMsg {
    heroResId: number;
}
export interface CmdWorldRetreatCityListRspMsg {
    cityIds: number[];
}
/**
 * Needs three ids, since the place, the fighting hero and the city are given independently.
 */
export interface CmdWorldResourceCaptureReqMsg {
    lotId: number;
    heroResId: number;
    cityId: number;
}
/**
 * The wrapper may be missing, so a lost battle can be shown without a change to the cache. The
 * battle list is required.
 */
export interface CmdWorldResourceCaptureRspMsg {
    cmdWorldResourceCacheAppMsg?: CmdWorldResourceCacheAppMsg;
    tlCmdBattleWrap: CmdBattleWrap[];
}
export type CmdWorldResourceCollectReqMsg = Record<never, never>;
/**
 * One request for all places: it names none, and the goods come in a single list.
 */
export interface CmdWorldResourceCollectRspMsg {
    cmdWorldResourceCacheAppMsg?: CmdWorldResourceCacheAppMsg;
    tlCmdGoods: CmdGoods[];
}
/**
 * heroResId may be left out here, while immediate must be given.
 */
export interface CmdWorldResourceActionReqMsg {
    lotId: number;
    immediate: boolean;
    heroResId?: number;
}
export interface CmdWorldResourceActionRspMsg {
    cmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg;
}
/**
 * Like the speed-up of a city building, with a lot in place of the city and building ids.
 */
export interface CmdWorldResourceSpeedUpReqMsg {
    lotId: number;
    immediate: boolean;
    cmdGoods?: CmdGoods;
}
export interface CmdWorldResourceSpeedUpRspMsg {
    cmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg;
}
export interface CmdWorldResourceCompleteReqMsg {
    lotId: number;
}
/**
 * A hero wrapper may come along, so three results are to be applied: the place, the goods for
 * display and perhaps the hero.
 */
export interface CmdWorldResourceCompleteRspMsg {
    cmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg;
    tlCmdGoods: CmdGoods[];
    cmdHeroCacheAppMsg?: CmdHeroCacheAppMsg;
}
export interface CmdWorldResourceRemoveReqMsg {
    lotId: number;
}
export interface CmdWorldResourceRemoveRspMsg {
    cmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg;
}
export type CmdWorldZombieCityListReqMsg = Record<never, never>;
export interface CmdWorldZombieCityListRspMsg {
    tlCmdWorldZombieInfo: CmdWorldZombieInfo[];
}
/**
 * castellan may be left out and then reads as false. The cities go as a list, so several can be
 * asked for together.
 */
export interface CmdWorldCityInfoReqMsg {
    tlCityId: number[];
    castellan?: boolean;
}
export interface CmdWorldCityInfoRspMsg {
    tlCmdWorldCityInfo: CmdWorldCityInfo[];
}
/**
 * The answer repeats both ids, so the battle can be assigned without keeping the request.
 */
export interface CmdWorldOccupyNpcReqMsg {
    cityId: number;
    heroResId: number;
}
export interface CmdWorldOccupyNpcRspMsg {
    tlCmdBattleWrap: CmdBattleWrap[];
    cityId: number;
    heroResId: number;
}
export type CmdWorldMonsterInvasionReqMsg = Record<never, never>;
/**
 * Has the shape of CmdMonsterChangeBroMsg, so a pushed change and this answer can share a handler.
 */
export interface CmdWorldMonsterInvasionRspMsg {
    tlCmdWorldMonsterInvasionInfo: CmdWorldMonsterInvasionInfo[];
}
export interface CmdWorldClearMonsterReqMsg {
    cityId: number;
    tlHeroId: number[];
}
/**
 * One city's state comes back and not the list; put it in its place by cityId.
 */
export interface CmdWorldClearMonsterRspMsg {
    cmdWorldMonsterInvasionInfo: CmdWorldMonsterInvasionInfo;
    tlHeroId: number[];
}
export interface CmdWorldMonsterRewardReqMsg {
    cityId: number;
}
/**
 * The full list returns here, in contrast to the answer after a fight.
 */
export interface CmdWorldMonsterRewardRspMsg {
    tlCmdWorldMonsterInvasionInfo: CmdWorldMonsterInvasionInfo[];
    tlCmdGoods: CmdGoods[];
}
export interface CmdWorldSelectMonsterBattleReqMsg {
    cityId: number;
    batchIndex?: number;
}
/**
 * Equal to CmdBattleReportRspMsg, also in that the battle may be missing while both times are
 * there.
 */
export interface CmdWorldSelectMonsterBattleRspMsg {
    cmdBattleWrap?: CmdBattleWrap;
    startTime: number;
    serverTime: number;
}
/** Every message by its name. */
export interface Messages {
    /**
     * Maps names to types for the compiler and does not exist at run time. Messages['CmdGoods'] is
     * the type CmdGoods, so a function that takes a name K extends keyof Messages can return
     * Messages[K] without a cast.
     */
    CmdAchievementRank: CmdAchievementRank;
    CmdAchievementInfoReqMsg: CmdAchievementInfoReqMsg;
    CmdAchievementInfoRspMsg: CmdAchievementInfoRspMsg;
    CmdAchievementRewardReqMsg: CmdAchievementRewardReqMsg;
    CmdAchievementRewardRspMsg: CmdAchievementRewardRspMsg;
    CmdAchievementRankReqMsg: CmdAchievementRankReqMsg;
    CmdAchievementRankRspMsg: CmdAchievementRankRspMsg;
    CmdAchievementActiveRewardReqMsg: CmdAchievementActiveRewardReqMsg;
    CmdAchievementActiveRewardRspMsg: CmdAchievementActiveRewardRspMsg;
    CmdActivitySimple: CmdActivitySimple;
    /**
     * The key types are listed like other messages, since a key can travel encoded, as in
     * CmdCacheUpdateByField.
     */
    CmdActivitySimple_Key: CmdActivitySimple_Key;
    CmdActivityTime: CmdActivityTime;
    CmdActivityGoods: CmdActivityGoods;
    CmdEndTreasureState: CmdEndTreasureState;
    CmdFabulouslyRichState: CmdFabulouslyRichState;
    CmdDrawState: CmdDrawState;
    CmdCastTreasureShopItem: CmdCastTreasureShopItem;
    CmdWorldEndsTreasureShopItem: CmdWorldEndsTreasureShopItem;
    CmdWorldEndsTreasureAwardStatus: CmdWorldEndsTreasureAwardStatus;
    CmdActivityJsonReqMsg: CmdActivityJsonReqMsg;
    CmdActivityJsonRspMsg: CmdActivityJsonRspMsg;
    CmdActivitySingRechargeInfoReqMsg: CmdActivitySingRechargeInfoReqMsg;
    CmdActivitySingRechargeInfoRspMsg: CmdActivitySingRechargeInfoRspMsg;
    CmdActivitySingRechargeRewardReqMsg: CmdActivitySingRechargeRewardReqMsg;
    CmdActivitySingRechargeRewardRspMsg: CmdActivitySingRechargeRewardRspMsg;
    CmdActivitySumRechargeInfoReqMsg: CmdActivitySumRechargeInfoReqMsg;
    CmdActivitySumRechargeInfoRspMsg: CmdActivitySumRechargeInfoRspMsg;
    CmdActivitySumRechargeRewardReqMsg: CmdActivitySumRechargeRewardReqMsg;
    CmdActivitySumRechargeRewardRspMsg: CmdActivitySumRechargeRewardRspMsg;
    CmdActivitySignInfoReqMsg: CmdActivitySignInfoReqMsg;
    CmdActivitySignInfoRspMsg: CmdActivitySignInfoRspMsg;
    CmdActivitySignReqMsg: CmdActivitySignReqMsg;
    CmdActivitySignRspMsg: CmdActivitySignRspMsg;
    CmdCdKeyReqMsg: CmdCdKeyReqMsg;
    CmdCdKeyRspMsg: CmdCdKeyRspMsg;
    CmdActivitySumDiamondConsumeInfoReqMsg: CmdActivitySumDiamondConsumeInfoReqMsg;
    CmdActivitySumDiamondConsumeInfoRspMsg: CmdActivitySumDiamondConsumeInfoRspMsg;
    CmdActivitySumDiamondConsumeRewardReqMsg: CmdActivitySumDiamondConsumeRewardReqMsg;
    CmdActivitySumDiamondConsumeRewardRspMsg: CmdActivitySumDiamondConsumeRewardRspMsg;
    CmdActivityDiamondSupplyInfoReqMsg: CmdActivityDiamondSupplyInfoReqMsg;
    CmdActivityDiamondSupplyInfoRspMsg: CmdActivityDiamondSupplyInfoRspMsg;
    CmdActivityDiamondSupplyRewardReqMsg: CmdActivityDiamondSupplyRewardReqMsg;
    CmdActivityDiamondSupplyRewardRspMsg: CmdActivityDiamondSupplyRewardRspMsg;
    CmdHeroComingIndexReqMsg: CmdHeroComingIndexReqMsg;
    CmdHeroComingIndexRspMsg: CmdHeroComingIndexRspMsg;
    CmdHeroComingRewardReqMsg: CmdHeroComingRewardReqMsg;
    CmdHeroComingRewardRspMsg: CmdHeroComingRewardRspMsg;
    CmdEndTreasureIndexReqMsg: CmdEndTreasureIndexReqMsg;
    CmdEndTreasureIndexRspMsg: CmdEndTreasureIndexRspMsg;
    CmdEndTreasureChoiceReqMsg: CmdEndTreasureChoiceReqMsg;
    CmdEndTreasureChoiceRspMsg: CmdEndTreasureChoiceRspMsg;
    CmdEndTreasureDrawReqMsg: CmdEndTreasureDrawReqMsg;
    CmdEndTreasureDrawRspMsg: CmdEndTreasureDrawRspMsg;
    CmdEndTreasureRecordReqMsg: CmdEndTreasureRecordReqMsg;
    CmdEndTreasureRecordRspMsg: CmdEndTreasureRecordRspMsg;
    CmdEndTreasureRewardReqMsg: CmdEndTreasureRewardReqMsg;
    CmdEndTreasureRewardRspMsg: CmdEndTreasureRewardRspMsg;
    CmdActivityCastTreasureInfoReqMsg: CmdActivityCastTreasureInfoReqMsg;
    CmdActivityCastTreasureInfoRspMsg: CmdActivityCastTreasureInfoRspMsg;
    CmdActivityCastTreasureBuyReqMsg: CmdActivityCastTreasureBuyReqMsg;
    CmdActivityCastTreasureBuyRspMsg: CmdActivityCastTreasureBuyRspMsg;
    CmdActivityCastTreasureExchangeReqMsg: CmdActivityCastTreasureExchangeReqMsg;
    CmdActivityCastTreasureExchangeRspMsg: CmdActivityCastTreasureExchangeRspMsg;
    CmdFabulouslyRichRewardReqMsg: CmdFabulouslyRichRewardReqMsg;
    CmdFabulouslyRichRewardRspMsg: CmdFabulouslyRichRewardRspMsg;
    CmdActivityWorldEndsTreasureInfoReqMsg: CmdActivityWorldEndsTreasureInfoReqMsg;
    CmdActivityWorldEndsTreasureInfoRspMsg: CmdActivityWorldEndsTreasureInfoRspMsg;
    CmdActivityWorldEndsTreasureAcceptAwardReqMsg: CmdActivityWorldEndsTreasureAcceptAwardReqMsg;
    CmdActivityWorldEndsTreasureAcceptAwardRspMsg: CmdActivityWorldEndsTreasureAcceptAwardRspMsg;
    CmdActivityWorldEndsTreasureBuyReqMsg: CmdActivityWorldEndsTreasureBuyReqMsg;
    CmdActivityWorldEndsTreasureBuyRspMsg: CmdActivityWorldEndsTreasureBuyRspMsg;
    CmdActivityWorldEndsTreasureExchangeReqMsg: CmdActivityWorldEndsTreasureExchangeReqMsg;
    CmdActivityWorldEndsTreasureExchangeRspMsg: CmdActivityWorldEndsTreasureExchangeRspMsg;
    /**
     * From here the arena types follow. Parts such as CmdArenaOwnerInfo are listed beside the full
     * messages, so they can be decoded on their own too.
     */
    CmdArenaSelfInfo: CmdArenaSelfInfo;
    CmdArenaOwnerInfo: CmdArenaOwnerInfo;
    CmdArenaChallengeInfo: CmdArenaChallengeInfo;
    CmdArenaRoleBattle: CmdArenaRoleBattle;
    /**
     * Names that end in BroMsg have no ReqMsg of the same stem, so they are found here and not in
     * Requests.
     */
    CmdArenaChangeBroMsg: CmdArenaChangeBroMsg;
    CmdArenaActivityReqMsg: CmdArenaActivityReqMsg;
    CmdArenaActivityRspMsg: CmdArenaActivityRspMsg;
    CmdSelectBattleReqMsg: CmdSelectBattleReqMsg;
    CmdSelectBattleRspMsg: CmdSelectBattleRspMsg;
    CmdChallengeReqMsg: CmdChallengeReqMsg;
    CmdChallengeRspMsg: CmdChallengeRspMsg;
    CmdBuyNumberReqMsg: CmdBuyNumberReqMsg;
    CmdBuyNumberRspMsg: CmdBuyNumberRspMsg;
    CmdGuessUnexpectedArenaReqMsg: CmdGuessUnexpectedArenaReqMsg;
    CmdGuessUnexpectedArenaRspMsg: CmdGuessUnexpectedArenaRspMsg;
    CmdBandit: CmdBandit;
    CmdBanditHero: CmdBanditHero;
    CmdBanditReward: CmdBanditReward;
    CmdBanditBroMsg: CmdBanditBroMsg;
    CmdBanditInfoReqMsg: CmdBanditInfoReqMsg;
    CmdBanditInfoRspMsg: CmdBanditInfoRspMsg;
    CmdBanditJoinReqMsg: CmdBanditJoinReqMsg;
    CmdBanditJoinRspMsg: CmdBanditJoinRspMsg;
    CmdBanditHeroCacelReqMsg: CmdBanditHeroCacelReqMsg;
    CmdBanditHeroCacelRspMsg: CmdBanditHeroCacelRspMsg;
    CmdBanditTakeRewardReqMsg: CmdBanditTakeRewardReqMsg;
    CmdBanditTakeRewardRspMsg: CmdBanditTakeRewardRspMsg;
    CmdBanditTeamReqMsg: CmdBanditTeamReqMsg;
    CmdBanditTeamRspMsg: CmdBanditTeamRspMsg;
    CmdBanditPublishReqMsg: CmdBanditPublishReqMsg;
    CmdBanditPublishRspMsg: CmdBanditPublishRspMsg;
    CmdBattleBeatDrumBroMsg: CmdBattleBeatDrumBroMsg;
    CmdBattleKillRank: CmdBattleKillRank;
    CmdTestArmy: CmdTestArmy;
    CmdBattleTestReqMsg: CmdBattleTestReqMsg;
    CmdBattleTestRspMsg: CmdBattleTestRspMsg;
    CmdBattleBeatDrumReqMsg: CmdBattleBeatDrumReqMsg;
    CmdBattleBeatDrumRspMsg: CmdBattleBeatDrumRspMsg;
    CmdBattleReportReqMsg: CmdBattleReportReqMsg;
    CmdBattleReportRspMsg: CmdBattleReportRspMsg;
    CmdBattleGuideReqMsg: CmdBattleGuideReqMsg;
    CmdBattleGuideRspMsg: CmdBattleGuideRspMsg;
    CmdBattleBanditReqMsg: CmdBattleBanditReqMsg;
    CmdBattleBanditRspMsg: CmdBattleBanditRspMsg;
    CmdBattlePveTestReqMsg: CmdBattlePveTestReqMsg;
    CmdBattlePveTestRspMsg: CmdBattlePveTestRspMsg;
    CmdBattleRankReqMsg: CmdBattleRankReqMsg;
    CmdBattleRankRspMsg: CmdBattleRankRspMsg;
    CmdBattleReportInfoReqMsg: CmdBattleReportInfoReqMsg;
    CmdBattleReportInfoRspMsg: CmdBattleReportInfoRspMsg;
    CmdBattleRoleTestReqMsg: CmdBattleRoleTestReqMsg;
    CmdBattleRoleTestRspMsg: CmdBattleRoleTestRspMsg;
    /**
     * With the outer type the nested ones follow of themselves: Messages['CmdBattleWrap'] already
     * leads to rounds and attacks through its fields.
     */
    CmdBattleWrap: CmdBattleWrap;
    CmdBattleField: CmdBattleField;
    CmdBattleBatch: CmdBattleBatch;
    CmdBattleRound: CmdBattleRound;
    CmdBattleCombat: CmdBattleCombat;
    CmdBattleAction: CmdBattleAction;
    CmdBattleAttack: CmdBattleAttack;
    CmdBattleAttributeEffect: CmdBattleAttributeEffect;
    CmdBattleBuff: CmdBattleBuff;
    CmdBattleForce: CmdBattleForce;
    CmdBattleEffect: CmdBattleEffect;
    CmdBattleHero: CmdBattleHero;
    CmdBattleHeroSoldier: CmdBattleHeroSoldier;
    CmdBuilding: CmdBuilding;
    CmdBuilding_Key: CmdBuilding_Key;
    CmdBuildingCollect: CmdBuildingCollect;
    CmdBuildingResIdBroMsg: CmdBuildingResIdBroMsg;
    CmdBuildingLevelUpReqMsg: CmdBuildingLevelUpReqMsg;
    CmdBuildingLevelUpRspMsg: CmdBuildingLevelUpRspMsg;
    CmdBuildingStarUpReqMsg: CmdBuildingStarUpReqMsg;
    CmdBuildingStarUpRspMsg: CmdBuildingStarUpRspMsg;
    CmdBuildingComposeReqMsg: CmdBuildingComposeReqMsg;
    CmdBuildingComposeRspMsg: CmdBuildingComposeRspMsg;
    CmdBuildingHeroGarrisonReqMsg: CmdBuildingHeroGarrisonReqMsg;
    CmdBuildingHeroGarrisonRspMsg: CmdBuildingHeroGarrisonRspMsg;
    CmdBuildingHeroOutReqMsg: CmdBuildingHeroOutReqMsg;
    CmdBuildingHeroOutRspMsg: CmdBuildingHeroOutRspMsg;
    CmdBuildingSoldierProduceReqMsg: CmdBuildingSoldierProduceReqMsg;
    CmdBuildingSoldierProduceRspMsg: CmdBuildingSoldierProduceRspMsg;
    CmdBuildingSpeedUpProductSoldierReqMsg: CmdBuildingSpeedUpProductSoldierReqMsg;
    CmdBuildingSpeedUpProductSoldierRspMsg: CmdBuildingSpeedUpProductSoldierRspMsg;
    CmdBuildingUseDiamondSpeedUpReqMsg: CmdBuildingUseDiamondSpeedUpReqMsg;
    CmdBuildingUseDiamondSpeedUpRspMsg: CmdBuildingUseDiamondSpeedUpRspMsg;
    CmdBuildingCollectReqMsg: CmdBuildingCollectReqMsg;
    CmdBuildingCollectRspMsg: CmdBuildingCollectRspMsg;
    CmdBuildingChangeReqMsg: CmdBuildingChangeReqMsg;
    CmdBuildingChangeRspMsg: CmdBuildingChangeRspMsg;
    CmdBuildingUpLotReqMsg: CmdBuildingUpLotReqMsg;
    CmdBuildingUpLotRspMsg: CmdBuildingUpLotRspMsg;
    CmdBuildingBankProduceReqMsg: CmdBuildingBankProduceReqMsg;
    CmdBuildingBankProduceRspMsg: CmdBuildingBankProduceRspMsg;
    CmdBuildingUnlockLotReqMsg: CmdBuildingUnlockLotReqMsg;
    CmdBuildingUnlockLotRspMsg: CmdBuildingUnlockLotRspMsg;
    CmdBuildingCompleteReqMsg: CmdBuildingCompleteReqMsg;
    CmdBuildingCompleteRspMsg: CmdBuildingCompleteRspMsg;
    /**
     * The cache types are needed by name at run time as well, because their contents are bytes
     * that are decoded in a second step.
     */
    CmdCacheOperaterList: CmdCacheOperaterList;
    CmdCacheOperater: CmdCacheOperater;
    CmdCacheUpdateByField: CmdCacheUpdateByField;
    CmdCacheFieldData: CmdCacheFieldData;
    CmdGameChangeBroMsg: CmdGameChangeBroMsg;
    CmdRoleBroMsg: CmdRoleBroMsg;
    CmdBuildingBroMsg: CmdBuildingBroMsg;
    CmdItemBroMsg: CmdItemBroMsg;
    CmdHeroBroMsg: CmdHeroBroMsg;
    CmdSoldierBroMsg: CmdSoldierBroMsg;
    CmdFragmentBroMsg: CmdFragmentBroMsg;
    CmdTechBroMsg: CmdTechBroMsg;
    CmdWorldCityBroMsg: CmdWorldCityBroMsg;
    CmdMarchBroMsg: CmdMarchBroMsg;
    CmdActivitySimpleBroMsg: CmdActivitySimpleBroMsg;
    CmdRemindBroMsg: CmdRemindBroMsg;
    CmdAwakeBroMsg: CmdAwakeBroMsg;
    CmdTitleBroMsg: CmdTitleBroMsg;
    /**
     * The wrappers are equal in shape, so Messages keeps them apart by name while the compiler
     * would accept one type for another.
     */
    CmdMarchCacheAppMsg: CmdMarchCacheAppMsg;
    CmdRoleCacheAppMsg: CmdRoleCacheAppMsg;
    CmdBuildingCacheAppMsg: CmdBuildingCacheAppMsg;
    CmdItemCacheAppMsg: CmdItemCacheAppMsg;
    CmdHeroCacheAppMsg: CmdHeroCacheAppMsg;
    CmdSoldierCacheAppMsg: CmdSoldierCacheAppMsg;
    CmdFragmentCacheAppMsg: CmdFragmentCacheAppMsg;
    CmdTechCacheAppMsg: CmdTechCacheAppMsg;
    CmdEquipCacheAppMsg: CmdEquipCacheAppMsg;
    CmdWorldCityCacheAppMsg: CmdWorldCityCacheAppMsg;
    CmdWorldResourceCacheAppMsg: CmdWorldResourceCacheAppMsg;
    CmdRemindCacheAppMsg: CmdRemindCacheAppMsg;
    CmdActivitySimpleCacheAppMsg: CmdActivitySimpleCacheAppMsg;
    CmdGuideCacheAppMsg: CmdGuideCacheAppMsg;
    CmdAwakeCacheAppMsg: CmdAwakeCacheAppMsg;
    CmdTitleCacheAppMsg: CmdTitleCacheAppMsg;
    CmdTaskTypeCacheAppMsg: CmdTaskTypeCacheAppMsg;
    CmdSoldierTechCacheAppMsg: CmdSoldierTechCacheAppMsg;
    CmdChipCacheAppMsg: CmdChipCacheAppMsg;
    CmdCenterCityRank: CmdCenterCityRank;
    CmdCenterCityEndBroMsg: CmdCenterCityEndBroMsg;
    CmdCenterCityInfoReqMsg: CmdCenterCityInfoReqMsg;
    CmdCenterCityInfoRspMsg: CmdCenterCityInfoRspMsg;
    CmdCenterCityRankReqMsg: CmdCenterCityRankReqMsg;
    CmdCenterCityRankRspMsg: CmdCenterCityRankRspMsg;
    CmdCenterCityLastRankReqMsg: CmdCenterCityLastRankReqMsg;
    CmdCenterCityLastRankRspMsg: CmdCenterCityLastRankRspMsg;
    CmdCenterCityTakeDailyRewardReqMsg: CmdCenterCityTakeDailyRewardReqMsg;
    CmdCenterCityTakeDailyRewardRspMsg: CmdCenterCityTakeDailyRewardRspMsg;
    CmdCenterCityTaskInfoReqMsg: CmdCenterCityTaskInfoReqMsg;
    CmdCenterCityTaskInfoRspMsg: CmdCenterCityTaskInfoRspMsg;
    CmdCenterCityTakeTaskRewardReqMsg: CmdCenterCityTakeTaskRewardReqMsg;
    CmdCenterCityTakeTaskRewardRspMsg: CmdCenterCityTakeTaskRewardRspMsg;
    CmdChatContent: CmdChatContent;
    CmdChatRoleInfo: CmdChatRoleInfo;
    CmdChatContentBroMsg: CmdChatContentBroMsg;
    CmdChatGetContentReqMsg: CmdChatGetContentReqMsg;
    CmdChatGetContentRspMsg: CmdChatGetContentRspMsg;
    CmdChatSendContentReqMsg: CmdChatSendContentReqMsg;
    CmdChatSendContentRspMsg: CmdChatSendContentRspMsg;
    CmdChip: CmdChip;
    CmdChip_Key: CmdChip_Key;
    CmdChipLevelUp: CmdChipLevelUp;
    CmdChipDecomposeInfo: CmdChipDecomposeInfo;
    CmdChipEquipmentReqMsg: CmdChipEquipmentReqMsg;
    CmdChipEquipmentRspMsg: CmdChipEquipmentRspMsg;
    CmdChipClearReqMsg: CmdChipClearReqMsg;
    CmdChipClearRspMsg: CmdChipClearRspMsg;
    CmdChipLevelUpReqMsg: CmdChipLevelUpReqMsg;
    CmdChipLevelUpRspMsg: CmdChipLevelUpRspMsg;
    CmdChipDecomposeReqMsg: CmdChipDecomposeReqMsg;
    CmdChipDecomposeRspMsg: CmdChipDecomposeRspMsg;
    CmdCityBuild: CmdCityBuild;
    CmdCityBuildLevel: CmdCityBuildLevel;
    CmdCityTaxTypeInfo: CmdCityTaxTypeInfo;
    CmdCityTaxInfo: CmdCityTaxInfo;
    CmdCityPublishGameOrderReqMsg: CmdCityPublishGameOrderReqMsg;
    CmdCityPublishGameOrderRspMsg: CmdCityPublishGameOrderRspMsg;
    CmdCityTakeOccupyRewardReqMsg: CmdCityTakeOccupyRewardReqMsg;
    CmdCityTakeOccupyRewardRspMsg: CmdCityTakeOccupyRewardRspMsg;
    CmdCityBuildListReqMsg: CmdCityBuildListReqMsg;
    CmdCityBuildListRspMsg: CmdCityBuildListRspMsg;
    CmdCityBuildActionReqMsg: CmdCityBuildActionReqMsg;
    CmdCityBuildActionRspMsg: CmdCityBuildActionRspMsg;
    CmdCityBuildSpeedUpReqMsg: CmdCityBuildSpeedUpReqMsg;
    CmdCityBuildSpeedUpRspMsg: CmdCityBuildSpeedUpRspMsg;
    CmdCityBuildCompleteReqMsg: CmdCityBuildCompleteReqMsg;
    CmdCityBuildCompleteRspMsg: CmdCityBuildCompleteRspMsg;
    CmdCityTakeDiamondReqMsg: CmdCityTakeDiamondReqMsg;
    CmdCityTakeDiamondRspMsg: CmdCityTakeDiamondRspMsg;
    CmdCitySalaryInfoReqMsg: CmdCitySalaryInfoReqMsg;
    CmdCitySalaryInfoRspMsg: CmdCitySalaryInfoRspMsg;
    CmdCityTakeSalaryReqMsg: CmdCityTakeSalaryReqMsg;
    CmdCityTakeSalaryRspMsg: CmdCityTakeSalaryRspMsg;
    CmdCitySignReqMsg: CmdCitySignReqMsg;
    CmdCitySignRspMsg: CmdCitySignRspMsg;
    /**
     * CmdGoods is a part of very many messages and is seldom needed by name itself; CmdGoodsList
     * is the form for a bare list.
     */
    CmdGoods: CmdGoods;
    CmdGoodsList: CmdGoodsList;
    CmdGoodsTime: CmdGoodsTime;
    CmdClientInfo: CmdClientInfo;
    CmdClientAppendData: CmdClientAppendData;
    CmdClientAppendDataModel: CmdClientAppendDataModel;
    CmdTips: CmdTips;
    /**
     * Its clazzName is text from the wire and not checked as a key of this interface, so a lookup
     * by it needs a test.
     */
    CmdGameExtend: CmdGameExtend;
    CmdResourceConfig: CmdResourceConfig;
    CmdCompeteRoleInfo: CmdCompeteRoleInfo;
    CmdCompeteHeroInfo: CmdCompeteHeroInfo;
    CmdWinState: CmdWinState;
    CmdCompeteBattleInfo: CmdCompeteBattleInfo;
    CmdCompeteReport: CmdCompeteReport;
    CmdCompeteIndexReqMsg: CmdCompeteIndexReqMsg;
    CmdCompeteIndexRspMsg: CmdCompeteIndexRspMsg;
    CmdCompeteChallengeReqMsg: CmdCompeteChallengeReqMsg;
    CmdCompeteChallengeRspMsg: CmdCompeteChallengeRspMsg;
    CmdCompeteBattleReqMsg: CmdCompeteBattleReqMsg;
    CmdCompeteBattleRspMsg: CmdCompeteBattleRspMsg;
    CmdCompeteSweepReqMsg: CmdCompeteSweepReqMsg;
    CmdCompeteSweepRspMsg: CmdCompeteSweepRspMsg;
    CmdCompeteReportReqMsg: CmdCompeteReportReqMsg;
    CmdCompeteReportRspMsg: CmdCompeteReportRspMsg;
    CmdCompeteRefreshReqMsg: CmdCompeteRefreshReqMsg;
    CmdCompeteRefreshRspMsg: CmdCompeteRefreshRspMsg;
    CmdCompeteBuyReqMsg: CmdCompeteBuyReqMsg;
    CmdCompeteBuyRspMsg: CmdCompeteBuyRspMsg;
    CmdCorpseInvasionHomeReqMsg: CmdCorpseInvasionHomeReqMsg;
    CmdCorpseInvasionHomeRspMsg: CmdCorpseInvasionHomeRspMsg;
    CmdCorpseInvasionPurchaseReqMsg: CmdCorpseInvasionPurchaseReqMsg;
    CmdCorpseInvasionPurchaseRspMsg: CmdCorpseInvasionPurchaseRspMsg;
    CmdCorpseInvasionRewardReqMsg: CmdCorpseInvasionRewardReqMsg;
    CmdCorpseInvasionRewardRspMsg: CmdCorpseInvasionRewardRspMsg;
    CmdCorpseInvasionChallengeReqMsg: CmdCorpseInvasionChallengeReqMsg;
    CmdCorpseInvasionChallengeRspMsg: CmdCorpseInvasionChallengeRspMsg;
    CmdCorpseInvasionChoiceReqMsg: CmdCorpseInvasionChoiceReqMsg;
    CmdCorpseInvasionChoiceRspMsg: CmdCorpseInvasionChoiceRspMsg;
    CmdCorpseInvasionWatchReqMsg: CmdCorpseInvasionWatchReqMsg;
    CmdCorpseInvasionWatchRspMsg: CmdCorpseInvasionWatchRspMsg;
    CmdDrawcardBase: CmdDrawcardBase;
    CmdDrawcardGuide: CmdDrawcardGuide;
    CmdDrawcardBaseInfoReqMsg: CmdDrawcardBaseInfoReqMsg;
    CmdDrawcardBaseInfoRspMsg: CmdDrawcardBaseInfoRspMsg;
    CmdDrawcardActionReqMsg: CmdDrawcardActionReqMsg;
    CmdDrawcardActionRspMsg: CmdDrawcardActionRspMsg;
    CmdDrawcardGuideInfoReqMsg: CmdDrawcardGuideInfoReqMsg;
    CmdDrawcardGuideInfoRspMsg: CmdDrawcardGuideInfoRspMsg;
    CmdDrawcardGuideActionReqMsg: CmdDrawcardGuideActionReqMsg;
    CmdDrawcardGuideActionRspMsg: CmdDrawcardGuideActionRspMsg;
    CmdDrawcardGuideRewardReqMsg: CmdDrawcardGuideRewardReqMsg;
    CmdDrawcardGuideRewardRspMsg: CmdDrawcardGuideRewardRspMsg;
    CmdChipSystemInfoReqMsg: CmdChipSystemInfoReqMsg;
    CmdChipSystemInfoRspMsg: CmdChipSystemInfoRspMsg;
    CmdChipSystemDrawReqMsg: CmdChipSystemDrawReqMsg;
    CmdChipSystemDrawRspMsg: CmdChipSystemDrawRspMsg;
    CmdDuplicateChapter: CmdDuplicateChapter;
    CmdDuplicateSection: CmdDuplicateSection;
    CmdDuplicateRoleBattle: CmdDuplicateRoleBattle;
    CmdDuplicateReport: CmdDuplicateReport;
    CmdRewardState: CmdRewardState;
    CmdDuplicateInfoReqMsg: CmdDuplicateInfoReqMsg;
    CmdDuplicateInfoRspMsg: CmdDuplicateInfoRspMsg;
    CmdDuplicateBoxRewardReqMsg: CmdDuplicateBoxRewardReqMsg;
    CmdDuplicateBoxRewardRspMsg: CmdDuplicateBoxRewardRspMsg;
    CmdDuplicateSectionRewardReqMsg: CmdDuplicateSectionRewardReqMsg;
    CmdDuplicateSectionRewardRspMsg: CmdDuplicateSectionRewardRspMsg;
    CmdDuplicateBattleReqMsg: CmdDuplicateBattleReqMsg;
    CmdDuplicateBattleRspMsg: CmdDuplicateBattleRspMsg;
    CmdDuplicateWatchReqMsg: CmdDuplicateWatchReqMsg;
    CmdDuplicateWatchRspMsg: CmdDuplicateWatchRspMsg;
    CmdEquip: CmdEquip;
    CmdEquip_Key: CmdEquip_Key;
    CmdEquipRefine: CmdEquipRefine;
    CmdEquipQualityUpReqMsg: CmdEquipQualityUpReqMsg;
    CmdEquipQualityUpRspMsg: CmdEquipQualityUpRspMsg;
    CmdEquipQualityUpSpeedUpReqMsg: CmdEquipQualityUpSpeedUpReqMsg;
    CmdEquipQualityUpSpeedUpRspMsg: CmdEquipQualityUpSpeedUpRspMsg;
    CmdEquipQualityUpCompleteReqMsg: CmdEquipQualityUpCompleteReqMsg;
    CmdEquipQualityUpCompleteRspMsg: CmdEquipQualityUpCompleteRspMsg;
    CmdEquipStrengthenReqMsg: CmdEquipStrengthenReqMsg;
    CmdEquipStrengthenRspMsg: CmdEquipStrengthenRspMsg;
    CmdEquipRefineReqMsg: CmdEquipRefineReqMsg;
    CmdEquipRefineRspMsg: CmdEquipRefineRspMsg;
    CmdEquipRefineSaveReqMsg: CmdEquipRefineSaveReqMsg;
    CmdEquipRefineSaveRspMsg: CmdEquipRefineSaveRspMsg;
    CmdEquipHighRefineReqMsg: CmdEquipHighRefineReqMsg;
    CmdEquipHighRefineRspMsg: CmdEquipHighRefineRspMsg;
    CmdEquipHighRefineSaveReqMsg: CmdEquipHighRefineSaveReqMsg;
    CmdEquipHighRefineSaveRspMsg: CmdEquipHighRefineSaveRspMsg;
    CmdEquipRefineGiveUpReqMsg: CmdEquipRefineGiveUpReqMsg;
    CmdEquipRefineGiveUpRspMsg: CmdEquipRefineGiveUpRspMsg;
    CmdEquipHighRefineGiveUpReqMsg: CmdEquipHighRefineGiveUpReqMsg;
    CmdEquipHighRefineGiveUpRspMsg: CmdEquipHighRefineGiveUpRspMsg;
    CmdEquipRefineLockReqMsg: CmdEquipRefineLockReqMsg;
    CmdEquipRefineLockRspMsg: CmdEquipRefineLockRspMsg;
    /**
     * A name can stand for a record and also begin the names of requests: CmdForce is the record,
     * CmdForceInfoReqMsg a request about it.
     */
    CmdForce: CmdForce;
    CmdForce_Key: CmdForce_Key;
    CmdForceStorage: CmdForceStorage;
    CmdForceOfficial: CmdForceOfficial;
    CmdForceCastellan: CmdForceCastellan;
    CmdForceVote: CmdForceVote;
    CmdForceRedPacket: CmdForceRedPacket;
    CmdForceBuffCity: CmdForceBuffCity;
    CmdForceMailBattle: CmdForceMailBattle;
    CmdForceMailBattleHero: CmdForceMailBattleHero;
    CmdForceProduceOrderBroMsg: CmdForceProduceOrderBroMsg;
    CmdNewScoutInfoBroMsg: CmdNewScoutInfoBroMsg;
    CmdScoutInfo: CmdScoutInfo;
    CmdForceInfoReqMsg: CmdForceInfoReqMsg;
    CmdForceInfoRspMsg: CmdForceInfoRspMsg;
    CmdForceModifyNoticeReqMsg: CmdForceModifyNoticeReqMsg;
    CmdForceModifyNoticeRspMsg: CmdForceModifyNoticeRspMsg;
    CmdForceStorageInfoReqMsg: CmdForceStorageInfoReqMsg;
    CmdForceStorageInfoRspMsg: CmdForceStorageInfoRspMsg;
    CmdForceTakeTreasureRewardReqMsg: CmdForceTakeTreasureRewardReqMsg;
    CmdForceTakeTreasureRewardRspMsg: CmdForceTakeTreasureRewardRspMsg;
    CmdForceImpeachLeaderInfoReqMsg: CmdForceImpeachLeaderInfoReqMsg;
    CmdForceImpeachLeaderInfoRspMsg: CmdForceImpeachLeaderInfoRspMsg;
    CmdForceImpeachLeaderReqMsg: CmdForceImpeachLeaderReqMsg;
    CmdForceImpeachLeaderRspMsg: CmdForceImpeachLeaderRspMsg;
    CmdForceImpeachLeaderVoteReqMsg: CmdForceImpeachLeaderVoteReqMsg;
    CmdForceImpeachLeaderVoteRspMsg: CmdForceImpeachLeaderVoteRspMsg;
    CmdForceCommissionOfficialReqMsg: CmdForceCommissionOfficialReqMsg;
    CmdForceCommissionOfficialRspMsg: CmdForceCommissionOfficialRspMsg;
    CmdForceCancelOfficialReqMsg: CmdForceCancelOfficialReqMsg;
    CmdForceCancelOfficialRspMsg: CmdForceCancelOfficialRspMsg;
    CmdForceMemberListReqMsg: CmdForceMemberListReqMsg;
    CmdForceMemberListRspMsg: CmdForceMemberListRspMsg;
    CmdForceOfficerListReqMsg: CmdForceOfficerListReqMsg;
    CmdForceOfficerListRspMsg: CmdForceOfficerListRspMsg;
    CmdForceCastellanListReqMsg: CmdForceCastellanListReqMsg;
    CmdForceCastellanListRspMsg: CmdForceCastellanListRspMsg;
    CmdForceListReqMsg: CmdForceListReqMsg;
    CmdForceListRspMsg: CmdForceListRspMsg;
    CmdForceSetCityCastellanReqMsg: CmdForceSetCityCastellanReqMsg;
    CmdForceSetCityCastellanRspMsg: CmdForceSetCityCastellanRspMsg;
    CmdForcePlayingCityReqMsg: CmdForcePlayingCityReqMsg;
    CmdForcePlayingCityRspMsg: CmdForcePlayingCityRspMsg;
    CmdForceTakeRedPacketReqMsg: CmdForceTakeRedPacketReqMsg;
    CmdForceTakeRedPacketRspMsg: CmdForceTakeRedPacketRspMsg;
    CmdForceMailBattleInfoReqMsg: CmdForceMailBattleInfoReqMsg;
    CmdForceMailBattleInfoRspMsg: CmdForceMailBattleInfoRspMsg;
    CmdForcePublishProduceOrderReqMsg: CmdForcePublishProduceOrderReqMsg;
    CmdForcePublishProduceOrderRspMsg: CmdForcePublishProduceOrderRspMsg;
    CmdForceProduceOrderInfoReqMsg: CmdForceProduceOrderInfoReqMsg;
    CmdForceProduceOrderInfoRspMsg: CmdForceProduceOrderInfoRspMsg;
    CmdForceBuffInfoReqMsg: CmdForceBuffInfoReqMsg;
    CmdForceBuffInfoRspMsg: CmdForceBuffInfoRspMsg;
    CmdForceCityInfoReqMsg: CmdForceCityInfoReqMsg;
    CmdForceCityInfoRspMsg: CmdForceCityInfoRspMsg;
    CmdForceTakeCityRewardReqMsg: CmdForceTakeCityRewardReqMsg;
    CmdForceTakeCityRewardRspMsg: CmdForceTakeCityRewardRspMsg;
    CmdScoutForceReqMsg: CmdScoutForceReqMsg;
    CmdScoutForceRspMsg: CmdScoutForceRspMsg;
    CmdFragment: CmdFragment;
    CmdFragment_Key: CmdFragment_Key;
    CmdFragmentSellReqMsg: CmdFragmentSellReqMsg;
    CmdFragmentSellRspMsg: CmdFragmentSellRspMsg;
    /**
     * The two envelopes are messages like the rest, so the same coder handles the frame first and
     * the body after it.
     */
    ClientCmdData: ClientCmdData;
    ServerCmdData: ServerCmdData;
    /**
     * To the compiler these four give the same type; choose the name by the wire format that the
     * other side expects.
     */
    CmdInt32: CmdInt32;
    CmdInt64: CmdInt64;
    CmdDouble: CmdDouble;
    CmdFloat: CmdFloat;
    CmdGuide: CmdGuide;
    CmdGuide_Key: CmdGuide_Key;
    CmdGuideSaveReqMsg: CmdGuideSaveReqMsg;
    CmdGuideSaveRspMsg: CmdGuideSaveRspMsg;
    CmdGuideCureSecretaryInfoReqMsg: CmdGuideCureSecretaryInfoReqMsg;
    CmdGuideCureSecretaryInfoRspMsg: CmdGuideCureSecretaryInfoRspMsg;
    CmdGuideCureSecretaryReqMsg: CmdGuideCureSecretaryReqMsg;
    CmdGuideCureSecretaryRspMsg: CmdGuideCureSecretaryRspMsg;
    CmdGuideOpenBoxReqMsg: CmdGuideOpenBoxReqMsg;
    CmdGuideOpenBoxRspMsg: CmdGuideOpenBoxRspMsg;
    /**
     * The record whose bytes a hero wrapper carries. The name without _Key gives the record, the
     * next one its key.
     */
    CmdHero: CmdHero;
    CmdHero_Key: CmdHero_Key;
    CmdHeroSoldierInfo: CmdHeroSoldierInfo;
    CmdHeroSkillType: CmdHeroSkillType;
    CmdHeroSkillInfo: CmdHeroSkillInfo;
    CmdHeroStrategyInfo: CmdHeroStrategyInfo;
    CmdChipState: CmdChipState;
    CmdHeroLevelUp: CmdHeroLevelUp;
    CmdHeroAuctionInfo: CmdHeroAuctionInfo;
    CmdHeroExploreInfo: CmdHeroExploreInfo;
    CmdHeroExplore: CmdHeroExplore;
    CmdHeroWorldBroMsg: CmdHeroWorldBroMsg;
    CmdHeroWorld: CmdHeroWorld;
    CmdHeroLevelUpReqMsg: CmdHeroLevelUpReqMsg;
    CmdHeroLevelUpRspMsg: CmdHeroLevelUpRspMsg;
    CmdHeroStarUpReqMsg: CmdHeroStarUpReqMsg;
    CmdHeroStarUpRspMsg: CmdHeroStarUpRspMsg;
    CmdHeroComposeReqMsg: CmdHeroComposeReqMsg;
    CmdHeroComposeRspMsg: CmdHeroComposeRspMsg;
    CmdHeroSoldierGradeUpReqMsg: CmdHeroSoldierGradeUpReqMsg;
    CmdHeroSoldierGradeUpRspMsg: CmdHeroSoldierGradeUpRspMsg;
    CmdHeroSkillLevelUpReqMsg: CmdHeroSkillLevelUpReqMsg;
    CmdHeroSkillLevelUpRspMsg: CmdHeroSkillLevelUpRspMsg;
    CmdHeroSkillResetReqMsg: CmdHeroSkillResetReqMsg;
    CmdHeroSkillResetRspMsg: CmdHeroSkillResetRspMsg;
    CmdHeroSkillLearnReqMsg: CmdHeroSkillLearnReqMsg;
    CmdHeroSkillLearnRspMsg: CmdHeroSkillLearnRspMsg;
    CmdHeroFettersActiveReqMsg: CmdHeroFettersActiveReqMsg;
    CmdHeroFettersActiveRspMsg: CmdHeroFettersActiveRspMsg;
    CmdHeroUpFormationReqMsg: CmdHeroUpFormationReqMsg;
    CmdHeroUpFormationRspMsg: CmdHeroUpFormationRspMsg;
    CmdHeroDownFormationReqMsg: CmdHeroDownFormationReqMsg;
    CmdHeroDownFormationRspMsg: CmdHeroDownFormationRspMsg;
    CmdHeroSoldierEditReqMsg: CmdHeroSoldierEditReqMsg;
    CmdHeroSoldierEditRspMsg: CmdHeroSoldierEditRspMsg;
    CmdHeroSoldierEditByDiamondReqMsg: CmdHeroSoldierEditByDiamondReqMsg;
    CmdHeroSoldierEditByDiamondRspMsg: CmdHeroSoldierEditByDiamondRspMsg;
    CmdHeroEquipUpReqMsg: CmdHeroEquipUpReqMsg;
    CmdHeroEquipUpRspMsg: CmdHeroEquipUpRspMsg;
    CmdHeroEquipDownReqMsg: CmdHeroEquipDownReqMsg;
    CmdHeroEquipDownRspMsg: CmdHeroEquipDownRspMsg;
    CmdHeroDecomposeLockReqMsg: CmdHeroDecomposeLockReqMsg;
    CmdHeroDecomposeLockRspMsg: CmdHeroDecomposeLockRspMsg;
    CmdHeroDecomposeLockListReqMsg: CmdHeroDecomposeLockListReqMsg;
    CmdHeroDecomposeLockListRspMsg: CmdHeroDecomposeLockListRspMsg;
    CmdHeroDecomposeReqMsg: CmdHeroDecomposeReqMsg;
    CmdHeroDecomposeRspMsg: CmdHeroDecomposeRspMsg;
    CmdHeroAuctionInfoReqMsg: CmdHeroAuctionInfoReqMsg;
    CmdHeroAuctionInfoRspMsg: CmdHeroAuctionInfoRspMsg;
    CmdHeroAuctionActionReqMsg: CmdHeroAuctionActionReqMsg;
    CmdHeroAuctionActionRspMsg: CmdHeroAuctionActionRspMsg;
    CmdHeroAuctionShopInfoReqMsg: CmdHeroAuctionShopInfoReqMsg;
    CmdHeroAuctionShopInfoRspMsg: CmdHeroAuctionShopInfoRspMsg;
    CmdHeroAuctionBuyReqMsg: CmdHeroAuctionBuyReqMsg;
    CmdHeroAuctionBuyRspMsg: CmdHeroAuctionBuyRspMsg;
    CmdHeroInfoReqMsg: CmdHeroInfoReqMsg;
    CmdHeroInfoRspMsg: CmdHeroInfoRspMsg;
    CmdHeroResetInfoReqMsg: CmdHeroResetInfoReqMsg;
    CmdHeroResetInfoRspMsg: CmdHeroResetInfoRspMsg;
    CmdHeroResetReqMsg: CmdHeroResetReqMsg;
    CmdHeroResetRspMsg: CmdHeroResetRspMsg;
    CmdHeroInfoByNpcReqMsg: CmdHeroInfoByNpcReqMsg;
    CmdHeroInfoByNpcRspMsg: CmdHeroInfoByNpcRspMsg;
    CmdHeroEvoluteReqMsg: CmdHeroEvoluteReqMsg;
    CmdHeroEvoluteRspMsg: CmdHeroEvoluteRspMsg;
    CmdHeroTitleUpReqMsg: CmdHeroTitleUpReqMsg;
    CmdHeroTitleUpRspMsg: CmdHeroTitleUpRspMsg;
    CmdHeroTitleDownReqMsg: CmdHeroTitleDownReqMsg;
    CmdHeroTitleDownRspMsg: CmdHeroTitleDownRspMsg;
    CmdHeroExploreInfoReqMsg: CmdHeroExploreInfoReqMsg;
    CmdHeroExploreInfoRspMsg: CmdHeroExploreInfoRspMsg;
    CmdHeroExploreReqMsg: CmdHeroExploreReqMsg;
    CmdHeroExploreRspMsg: CmdHeroExploreRspMsg;
    CmdHeroExploreCompleteReqMsg: CmdHeroExploreCompleteReqMsg;
    CmdHeroExploreCompleteRspMsg: CmdHeroExploreCompleteRspMsg;
    CmdHeroStrategyLevelUpReqMsg: CmdHeroStrategyLevelUpReqMsg;
    CmdHeroStrategyLevelUpRspMsg: CmdHeroStrategyLevelUpRspMsg;
    CmdHeroStrategyGradeUpReqMsg: CmdHeroStrategyGradeUpReqMsg;
    CmdHeroStrategyGradeUpRspMsg: CmdHeroStrategyGradeUpRspMsg;
    CmdHeroStrategySelectReqMsg: CmdHeroStrategySelectReqMsg;
    CmdHeroStrategySelectRspMsg: CmdHeroStrategySelectRspMsg;
    CmdHeroStrategyResetReqMsg: CmdHeroStrategyResetReqMsg;
    CmdHeroStrategyResetRspMsg: CmdHeroStrategyResetRspMsg;
    CmdHeroSecondAppointReqMsg: CmdHeroSecondAppointReqMsg;
    CmdHeroSecondAppointRspMsg: CmdHeroSecondAppointRspMsg;
    CmdHeroSecondClearReqMsg: CmdHeroSecondClearReqMsg;
    CmdHeroSecondClearRspMsg: CmdHeroSecondClearRspMsg;
    CmdItem: CmdItem;
    CmdItem_Key: CmdItem_Key;
    CmdAwake: CmdAwake;
    CmdAwake_Key: CmdAwake_Key;
    CmdItemExchangeBroMsg: CmdItemExchangeBroMsg;
    CmdItemUseReqMsg: CmdItemUseReqMsg;
    CmdItemUseRspMsg: CmdItemUseRspMsg;
    CmdItemSendReqMsg: CmdItemSendReqMsg;
    CmdItemSendRspMsg: CmdItemSendRspMsg;
    CmdItemGuideUseReqMsg: CmdItemGuideUseReqMsg;
    CmdItemGuideUseRspMsg: CmdItemGuideUseRspMsg;
    CmdItemUseAllReqMsg: CmdItemUseAllReqMsg;
    CmdItemUseAllRspMsg: CmdItemUseAllRspMsg;
    CmdItemBoxInfoReqMsg: CmdItemBoxInfoReqMsg;
    CmdItemBoxInfoRspMsg: CmdItemBoxInfoRspMsg;
    CmdItemTakePointRewardReqMsg: CmdItemTakePointRewardReqMsg;
    CmdItemTakePointRewardRspMsg: CmdItemTakePointRewardRspMsg;
    CmdItemOpenBoxReqMsg: CmdItemOpenBoxReqMsg;
    CmdItemOpenBoxRspMsg: CmdItemOpenBoxRspMsg;
    CmdMailView: CmdMailView;
    CmdMail: CmdMail;
    CmdMailBroMsg: CmdMailBroMsg;
    CmdTipsBroMsg: CmdTipsBroMsg;
    CmdNoticeBroMsg: CmdNoticeBroMsg;
    CmdMailListReqMsg: CmdMailListReqMsg;
    CmdMailListRspMsg: CmdMailListRspMsg;
    CmdMailReadReqMsg: CmdMailReadReqMsg;
    CmdMailReadRspMsg: CmdMailReadRspMsg;
    CmdMailDeleteReqMsg: CmdMailDeleteReqMsg;
    CmdMailDeleteRspMsg: CmdMailDeleteRspMsg;
    CmdMailTakeRewardReqMsg: CmdMailTakeRewardReqMsg;
    CmdMailTakeRewardRspMsg: CmdMailTakeRewardRspMsg;
    CmdMailTakeRewardAllReqMsg: CmdMailTakeRewardAllReqMsg;
    CmdMailTakeRewardAllRspMsg: CmdMailTakeRewardAllRspMsg;
    /**
     * The types of the section battle are separate from those of CmdBattleWrap, also where their
     * fields are equal, because each name selects its own wire table.
     */
    CmdPveBattle: CmdPveBattle;
    CmdPveBattleForce: CmdPveBattleForce;
    CmdPveBattleHero: CmdPveBattleHero;
    CmdPveBattleHeroSoldier: CmdPveBattleHeroSoldier;
    CmdPveBattleBuff: CmdPveBattleBuff;
    CmdPveBattleSkillAction: CmdPveBattleSkillAction;
    CmdPveBattleAttack: CmdPveBattleAttack;
    CmdPveBattleAttributeEffect: CmdPveBattleAttributeEffect;
    CmdPveBattleWeaponAttack: CmdPveBattleWeaponAttack;
    CmdPveBroMsg: CmdPveBroMsg;
    CmdPveBattleWeaponBroMsg: CmdPveBattleWeaponBroMsg;
    CmdPveHeroInfo: CmdPveHeroInfo;
    CmdPveWeaponInfo: CmdPveWeaponInfo;
    CmdPveInfoReqMsg: CmdPveInfoReqMsg;
    CmdPveInfoRspMsg: CmdPveInfoRspMsg;
    CmdPveFromationUpReqMsg: CmdPveFromationUpReqMsg;
    CmdPveFromationUpRspMsg: CmdPveFromationUpRspMsg;
    CmdPveFromationDownReqMsg: CmdPveFromationDownReqMsg;
    CmdPveFromationDownRspMsg: CmdPveFromationDownRspMsg;
    CmdPveAttackReqMsg: CmdPveAttackReqMsg;
    CmdPveAttackRspMsg: CmdPveAttackRspMsg;
    CmdPveWeaponLevelUpReqMsg: CmdPveWeaponLevelUpReqMsg;
    CmdPveWeaponLevelUpRspMsg: CmdPveWeaponLevelUpRspMsg;
    CmdPveOpenAutoAttackReqMsg: CmdPveOpenAutoAttackReqMsg;
    CmdPveOpenAutoAttackRspMsg: CmdPveOpenAutoAttackRspMsg;
    CmdPveOutBattleReqMsg: CmdPveOutBattleReqMsg;
    CmdPveOutBattleRspMsg: CmdPveOutBattleRspMsg;
    CmdPveProduceInfoReqMsg: CmdPveProduceInfoReqMsg;
    CmdPveProduceInfoRspMsg: CmdPveProduceInfoRspMsg;
    CmdPveProduceCollectReqMsg: CmdPveProduceCollectReqMsg;
    CmdPveProduceCollectRspMsg: CmdPveProduceCollectRspMsg;
    CmdPveBuyItemReqMsg: CmdPveBuyItemReqMsg;
    CmdPveBuyItemRspMsg: CmdPveBuyItemRspMsg;
    CmdPveWeaponInfoReqMsg: CmdPveWeaponInfoReqMsg;
    CmdPveWeaponInfoRspMsg: CmdPveWeaponInfoRspMsg;
    /**
     * Rows come first and the paged requests after them. CmdRankRole is a row, whereas
     * CmdRankRoleReqMsg is the request that fetches such rows.
     */
    CmdRankPower: CmdRankPower;
    CmdRankBountyLevel: CmdRankBountyLevel;
    CmdRankRole: CmdRankRole;
    CmdRankHero: CmdRankHero;
    CmdRankKill: CmdRankKill;
    CmdRankBuildValue: CmdRankBuildValue;
    CmdRankDie: CmdRankDie;
    CmdRankRoleProduce: CmdRankRoleProduce;
    CmdRankPve: CmdRankPve;
    CmdRankCorpseInvasion: CmdRankCorpseInvasion;
    CmdRankDuplicate: CmdRankDuplicate;
    CmdRankDuplicateChapter: CmdRankDuplicateChapter;
    CmdRankFabulouslyRich: CmdRankFabulouslyRich;
    CmdRankBountyLevelReqMsg: CmdRankBountyLevelReqMsg;
    CmdRankBountyLevelRspMsg: CmdRankBountyLevelRspMsg;
    CmdRankRoleReqMsg: CmdRankRoleReqMsg;
    CmdRankRoleRspMsg: CmdRankRoleRspMsg;
    CmdRankHeroReqMsg: CmdRankHeroReqMsg;
    CmdRankHeroRspMsg: CmdRankHeroRspMsg;
    CmdRankKillReqMsg: CmdRankKillReqMsg;
    CmdRankKillRspMsg: CmdRankKillRspMsg;
    CmdRankBuildValueReqMsg: CmdRankBuildValueReqMsg;
    CmdRankBuildValueRspMsg: CmdRankBuildValueRspMsg;
    CmdRankRoleProduceReqMsg: CmdRankRoleProduceReqMsg;
    CmdRankRoleProduceRspMsg: CmdRankRoleProduceRspMsg;
    CmdRankPveReqMsg: CmdRankPveReqMsg;
    CmdRankPveRspMsg: CmdRankPveRspMsg;
    CmdRankCorpseInvasionReqMsg: CmdRankCorpseInvasionReqMsg;
    CmdRankCorpseInvasionRspMsg: CmdRankCorpseInvasionRspMsg;
    CmdRankDuplicateReqMsg: CmdRankDuplicateReqMsg;
    CmdRankDuplicateRspMsg: CmdRankDuplicateRspMsg;
    CmdRankDuplicateChapterReqMsg: CmdRankDuplicateChapterReqMsg;
    CmdRankDuplicateChapterRspMsg: CmdRankDuplicateChapterRspMsg;
    CmdRankRolePowerReqMsg: CmdRankRolePowerReqMsg;
    CmdRankRolePowerRspMsg: CmdRankRolePowerRspMsg;
    CmdFabulouslyRichReqMsg: CmdFabulouslyRichReqMsg;
    CmdFabulouslyRichRspMsg: CmdFabulouslyRichRspMsg;
    CmdPayResultBroMsg: CmdPayResultBroMsg;
    CmdPayResult: CmdPayResult;
    /**
     * An empty message still needs its name here, since arriving is the whole of its content.
     */
    CmdHeroAuctionRefundBroMsg: CmdHeroAuctionRefundBroMsg;
    CmdWeekCardInfo: CmdWeekCardInfo;
    CmdMonthCardInfo: CmdMonthCardInfo;
    CmdPermanentCardInfo: CmdPermanentCardInfo;
    CmdValueGiftInfo: CmdValueGiftInfo;
    CmdRechargeFirstInfo: CmdRechargeFirstInfo;
    CmdContinuityGiftInfo: CmdContinuityGiftInfo;
    CmdTriggerGiftInfo: CmdTriggerGiftInfo;
    CmdEmperorEquipAwardInfo: CmdEmperorEquipAwardInfo;
    CmdRechargeTriggerGiftActiveBroMsg: CmdRechargeTriggerGiftActiveBroMsg;
    CmdRechargeDailyInfoReqMsg: CmdRechargeDailyInfoReqMsg;
    CmdRechargeDailyInfoRspMsg: CmdRechargeDailyInfoRspMsg;
    CmdRechargeDailyRewardReqMsg: CmdRechargeDailyRewardReqMsg;
    CmdRechargeDailyRewardRspMsg: CmdRechargeDailyRewardRspMsg;
    CmdRechargeFundInfoReqMsg: CmdRechargeFundInfoReqMsg;
    CmdRechargeFundInfoRspMsg: CmdRechargeFundInfoRspMsg;
    CmdRechargeFundBuyReqMsg: CmdRechargeFundBuyReqMsg;
    CmdRechargeFundBuyRspMsg: CmdRechargeFundBuyRspMsg;
    CmdRechargeFundRewardReqMsg: CmdRechargeFundRewardReqMsg;
    CmdRechargeFundRewardRspMsg: CmdRechargeFundRewardRspMsg;
    CmdRechargeFirstInfoReqMsg: CmdRechargeFirstInfoReqMsg;
    CmdRechargeFirstInfoRspMsg: CmdRechargeFirstInfoRspMsg;
    CmdRechargeFirstRewardReqMsg: CmdRechargeFirstRewardReqMsg;
    CmdRechargeFirstRewardRspMsg: CmdRechargeFirstRewardRspMsg;
    CmdRechargeFirstFinishRewardReqMsg: CmdRechargeFirstFinishRewardReqMsg;
    CmdRechargeFirstFinishRewardRspMsg: CmdRechargeFirstFinishRewardRspMsg;
    CmdRechargeWeekCardInfoReqMsg: CmdRechargeWeekCardInfoReqMsg;
    CmdRechargeWeekCardInfoRspMsg: CmdRechargeWeekCardInfoRspMsg;
    CmdRechargeMonthCardInfoReqMsg: CmdRechargeMonthCardInfoReqMsg;
    CmdRechargeMonthCardInfoRspMsg: CmdRechargeMonthCardInfoRspMsg;
    CmdRechargeMonthCardRewardReqMsg: CmdRechargeMonthCardRewardReqMsg;
    CmdRechargeMonthCardRewardRspMsg: CmdRechargeMonthCardRewardRspMsg;
    CmdRechargePermanentCardInfoReqMsg: CmdRechargePermanentCardInfoReqMsg;
    CmdRechargePermanentCardInfoRspMsg: CmdRechargePermanentCardInfoRspMsg;
    CmdRechargePermanentCardActiveReqMsg: CmdRechargePermanentCardActiveReqMsg;
    CmdRechargePermanentCardActiveRspMsg: CmdRechargePermanentCardActiveRspMsg;
    CmdRechargePermanentCardRewardReqMsg: CmdRechargePermanentCardRewardReqMsg;
    CmdRechargePermanentCardRewardRspMsg: CmdRechargePermanentCardRewardRspMsg;
    CmdRechargeValueGiftInfoReqMsg: CmdRechargeValueGiftInfoReqMsg;
    CmdRechargeValueGiftInfoRspMsg: CmdRechargeValueGiftInfoRspMsg;
    CmdRechargeTriggerGiftInfoReqMsg: CmdRechargeTriggerGiftInfoReqMsg;
    CmdRechargeTriggerGiftInfoRspMsg: CmdRechargeTriggerGiftInfoRspMsg;
    CmdRechargeContinuityGiftInfoReqMsg: CmdRechargeContinuityGiftInfoReqMsg;
    CmdRechargeContinuityGiftInfoRspMsg: CmdRechargeContinuityGiftInfoRspMsg;
    CmdRechargeContinuityGiftRewardReqMsg: CmdRechargeContinuityGiftRewardReqMsg;
    CmdRechargeContinuityGiftRewardRspMsg: CmdRechargeContinuityGiftRewardRspMsg;
    CmdRechargeContinuityGiftFinishRewardReqMsg: CmdRechargeContinuityGiftFinishRewardReqMsg;
    CmdRechargeContinuityGiftFinishRewardRspMsg: CmdRechargeContinuityGiftFinishRewardRspMsg;
    CmdRechargePayInfoReqMsg: CmdRechargePayInfoReqMsg;
    CmdRechargePayInfoRspMsg: CmdRechargePayInfoRspMsg;
    CmdRechargeTriggerGiftReceiveReqMsg: CmdRechargeTriggerGiftReceiveReqMsg;
    CmdRechargeTriggerGiftReceiveRspMsg: CmdRechargeTriggerGiftReceiveRspMsg;
    CmdRechargeEmperorEquipInfoReqMsg: CmdRechargeEmperorEquipInfoReqMsg;
    CmdRechargeEmperorEquipInfoRspMsg: CmdRechargeEmperorEquipInfoRspMsg;
    CmdRechargeEmperorEquipReceiveAwardReqMsg: CmdRechargeEmperorEquipReceiveAwardReqMsg;
    CmdRechargeEmperorEquipReceiveAwardRspMsg: CmdRechargeEmperorEquipReceiveAwardRspMsg;
    CmdRemind: CmdRemind;
    CmdRemind_Key: CmdRemind_Key;
    CmdRemindReadReqMsg: CmdRemindReadReqMsg;
    CmdRemindReadRspMsg: CmdRemindReadRspMsg;
    CmdRole: CmdRole;
    /**
     * The one key type without fields; the role is found without it.
     */
    CmdRole_Key: CmdRole_Key;
    CmdRoleOfflineBroMsg: CmdRoleOfflineBroMsg;
    CmdRoleAutoProduceBroMsg: CmdRoleAutoProduceBroMsg;
    CmdRoleRegisterReqMsg: CmdRoleRegisterReqMsg;
    CmdRoleRegisterRspMsg: CmdRoleRegisterRspMsg;
    CmdRoleLoginReqMsg: CmdRoleLoginReqMsg;
    CmdRoleLoginRspMsg: CmdRoleLoginRspMsg;
    CmdRoleEnterReqMsg: CmdRoleEnterReqMsg;
    CmdRoleEnterRspMsg: CmdRoleEnterRspMsg;
    CmdRoleChangeNameReqMsg: CmdRoleChangeNameReqMsg;
    CmdRoleChangeNameRspMsg: CmdRoleChangeNameRspMsg;
    CmdRoleChangeAvatarReqMsg: CmdRoleChangeAvatarReqMsg;
    CmdRoleChangeAvatarRspMsg: CmdRoleChangeAvatarRspMsg;
    CmdRoleActiveMilitaryReqMsg: CmdRoleActiveMilitaryReqMsg;
    CmdRoleActiveMilitaryRspMsg: CmdRoleActiveMilitaryRspMsg;
    CmdRoleInfoReqMsg: CmdRoleInfoReqMsg;
    CmdRoleInfoRspMsg: CmdRoleInfoRspMsg;
    CmdRoleRandomNameReqMsg: CmdRoleRandomNameReqMsg;
    CmdRoleRandomNameRspMsg: CmdRoleRandomNameRspMsg;
    CmdRoleAutoProduceReqMsg: CmdRoleAutoProduceReqMsg;
    CmdRoleAutoProduceRspMsg: CmdRoleAutoProduceRspMsg;
    CmdRoleActiveMilitaryPrivilegeReqMsg: CmdRoleActiveMilitaryPrivilegeReqMsg;
    CmdRoleActiveMilitaryPrivilegeRspMsg: CmdRoleActiveMilitaryPrivilegeRspMsg;
    CmdRoleGoldTipsReqMsg: CmdRoleGoldTipsReqMsg;
    CmdRoleGoldTipsRspMsg: CmdRoleGoldTipsRspMsg;
    CmdRoleSelectForceReqMsg: CmdRoleSelectForceReqMsg;
    CmdRoleSelectForceRspMsg: CmdRoleSelectForceRspMsg;
    CmdRoleBuildingReqMsg: CmdRoleBuildingReqMsg;
    CmdRoleBuildingRspMsg: CmdRoleBuildingRspMsg;
    CmdShopGoods: CmdShopGoods;
    CmdShopFreeInfo: CmdShopFreeInfo;
    CmdShopFreeRecord: CmdShopFreeRecord;
    CmdShopDiscountInfo: CmdShopDiscountInfo;
    CmdShopChooseGoodsList: CmdShopChooseGoodsList;
    CmdShopBountyInfoReqMsg: CmdShopBountyInfoReqMsg;
    CmdShopBountyInfoRspMsg: CmdShopBountyInfoRspMsg;
    CmdShopBountyBuyReqMsg: CmdShopBountyBuyReqMsg;
    CmdShopBountyBuyRspMsg: CmdShopBountyBuyRspMsg;
    CmdShopResourceInfoReqMsg: CmdShopResourceInfoReqMsg;
    CmdShopResourceInfoRspMsg: CmdShopResourceInfoRspMsg;
    CmdShopResourceBuyReqMsg: CmdShopResourceBuyReqMsg;
    CmdShopResourceBuyRspMsg: CmdShopResourceBuyRspMsg;
    CmdShopSkillInfoReqMsg: CmdShopSkillInfoReqMsg;
    CmdShopSkillInfoRspMsg: CmdShopSkillInfoRspMsg;
    CmdShopSkillBuyReqMsg: CmdShopSkillBuyReqMsg;
    CmdShopSkillBuyRspMsg: CmdShopSkillBuyRspMsg;
    CmdShopHeroFragmentInfoReqMsg: CmdShopHeroFragmentInfoReqMsg;
    CmdShopHeroFragmentInfoRspMsg: CmdShopHeroFragmentInfoRspMsg;
    CmdShopHeroFragmentBuyReqMsg: CmdShopHeroFragmentBuyReqMsg;
    CmdShopHeroFragmentBuyRspMsg: CmdShopHeroFragmentBuyRspMsg;
    CmdShopHeroFragmentRefreshReqMsg: CmdShopHeroFragmentRefreshReqMsg;
    CmdShopHeroFragmentRefreshRspMsg: CmdShopHeroFragmentRefreshRspMsg;
    CmdShopMoneyInfoReqMsg: CmdShopMoneyInfoReqMsg;
    CmdShopMoneyInfoRspMsg: CmdShopMoneyInfoRspMsg;
    CmdShopMoneyBuyReqMsg: CmdShopMoneyBuyReqMsg;
    CmdShopMoneyBuyRspMsg: CmdShopMoneyBuyRspMsg;
    CmdShopFreeInfoReqMsg: CmdShopFreeInfoReqMsg;
    CmdShopFreeInfoRspMsg: CmdShopFreeInfoRspMsg;
    CmdShopFreeBuyReqMsg: CmdShopFreeBuyReqMsg;
    CmdShopFreeBuyRspMsg: CmdShopFreeBuyRspMsg;
    CmdShopFreeBuyExtraBuyTimesReqMsg: CmdShopFreeBuyExtraBuyTimesReqMsg;
    CmdShopFreeBuyExtraBuyTimesRspMsg: CmdShopFreeBuyExtraBuyTimesRspMsg;
    CmdShopFreeRewardsReqMsg: CmdShopFreeRewardsReqMsg;
    CmdShopFreeRewardsRspMsg: CmdShopFreeRewardsRspMsg;
    CmdShopFreeRecordReqMsg: CmdShopFreeRecordReqMsg;
    CmdShopFreeRecordRspMsg: CmdShopFreeRecordRspMsg;
    CmdShopDiscountInfoReqMsg: CmdShopDiscountInfoReqMsg;
    CmdShopDiscountInfoRspMsg: CmdShopDiscountInfoRspMsg;
    CmdShopDiscountBuyReqMsg: CmdShopDiscountBuyReqMsg;
    CmdShopDiscountBuyRspMsg: CmdShopDiscountBuyRspMsg;
    CmdShopChooseInfoReqMsg: CmdShopChooseInfoReqMsg;
    CmdShopChooseInfoRspMsg: CmdShopChooseInfoRspMsg;
    CmdShopChooseBuyReqMsg: CmdShopChooseBuyReqMsg;
    CmdShopChooseBuyRspMsg: CmdShopChooseBuyRspMsg;
    CmdShopChooseExchangeReqMsg: CmdShopChooseExchangeReqMsg;
    CmdShopChooseExchangeRspMsg: CmdShopChooseExchangeRspMsg;
    CmdCompeteShopInfoReqMsg: CmdCompeteShopInfoReqMsg;
    CmdCompeteShopInfoRspMsg: CmdCompeteShopInfoRspMsg;
    CmdCompeteShopBuyReqMsg: CmdCompeteShopBuyReqMsg;
    CmdCompeteShopBuyRspMsg: CmdCompeteShopBuyRspMsg;
    CmdCompeteShopRefreshReqMsg: CmdCompeteShopRefreshReqMsg;
    CmdCompeteShopRefreshRspMsg: CmdCompeteShopRefreshRspMsg;
    CmdSoldier: CmdSoldier;
    CmdSoldier_Key: CmdSoldier_Key;
    CmdSoldierTech: CmdSoldierTech;
    CmdSoldierTech_Key: CmdSoldierTech_Key;
    /**
     * The name ends in Bro and not in BroMsg, so it has to be treated by its full name.
     */
    CmdSoldierTechBro: CmdSoldierTechBro;
    CmdSoilierTechStudyReqMsg: CmdSoilierTechStudyReqMsg;
    CmdSoilierTechStudyRspMsg: CmdSoilierTechStudyRspMsg;
    CmdSoilierTechLevelUpReqMsg: CmdSoilierTechLevelUpReqMsg;
    CmdSoilierTechLevelUpRspMsg: CmdSoilierTechLevelUpRspMsg;
    CmdSoilierTechUseDimondReqMsg: CmdSoilierTechUseDimondReqMsg;
    CmdSoilierTechUseDimondRspMsg: CmdSoilierTechUseDimondRspMsg;
    CmdSystemSyncTimeReqMsg: CmdSystemSyncTimeReqMsg;
    CmdSystemSyncTimeRspMsg: CmdSystemSyncTimeRspMsg;
    CmdSystemGmReqMsg: CmdSystemGmReqMsg;
    CmdSystemGmRspMsg: CmdSystemGmRspMsg;
    CmdSystemResourceConfigReqMsg: CmdSystemResourceConfigReqMsg;
    CmdSystemResourceConfigRspMsg: CmdSystemResourceConfigRspMsg;
    CmdTaskCondition: CmdTaskCondition;
    CmdTask: CmdTask;
    CmdTask_Key: CmdTask_Key;
    CmdTaskBroMsg: CmdTaskBroMsg;
    CmdTaskType: CmdTaskType;
    CmdTaskType_Key: CmdTaskType_Key;
    CmdTaskRoleDaily: CmdTaskRoleDaily;
    CmdBountyLevel: CmdBountyLevel;
    CmdTaskBountyInfoReqMsg: CmdTaskBountyInfoReqMsg;
    CmdTaskBountyInfoRspMsg: CmdTaskBountyInfoRspMsg;
    CmdTaskBountyRewardInfoReqMsg: CmdTaskBountyRewardInfoReqMsg;
    CmdTaskBountyRewardInfoRspMsg: CmdTaskBountyRewardInfoRspMsg;
    CmdTaskBountyTakeRewardReqMsg: CmdTaskBountyTakeRewardReqMsg;
    CmdTaskBountyTakeRewardRspMsg: CmdTaskBountyTakeRewardRspMsg;
    CmdTaskInfoReqMsg: CmdTaskInfoReqMsg;
    CmdTaskInfoRspMsg: CmdTaskInfoRspMsg;
    CmdTaskTakeRewardReqMsg: CmdTaskTakeRewardReqMsg;
    CmdTaskTakeRewardRspMsg: CmdTaskTakeRewardRspMsg;
    CmdTaskRoleDailyTakeReqMsg: CmdTaskRoleDailyTakeReqMsg;
    CmdTaskRoleDailyTakeRspMsg: CmdTaskRoleDailyTakeRspMsg;
    CmdTaskSevenDayTakeReqMsg: CmdTaskSevenDayTakeReqMsg;
    CmdTaskSevenDayTakeRspMsg: CmdTaskSevenDayTakeRspMsg;
    CmdTaskMilitaryInfoReqMsg: CmdTaskMilitaryInfoReqMsg;
    CmdTaskMilitaryInfoRspMsg: CmdTaskMilitaryInfoRspMsg;
    CmdTaskPieceInfoReqMsg: CmdTaskPieceInfoReqMsg;
    CmdTaskPieceInfoRspMsg: CmdTaskPieceInfoRspMsg;
    CmdTaskPieceCompleteReqMsg: CmdTaskPieceCompleteReqMsg;
    CmdTaskPieceCompleteRspMsg: CmdTaskPieceCompleteRspMsg;
    CmdTaskTakePieceRewardReqMsg: CmdTaskTakePieceRewardReqMsg;
    CmdTaskTakePieceRewardRspMsg: CmdTaskTakePieceRewardRspMsg;
    CmdTaskSevenDaGiftBuyReqMsg: CmdTaskSevenDaGiftBuyReqMsg;
    CmdTaskSevenDaGiftBuyRspMsg: CmdTaskSevenDaGiftBuyRspMsg;
    CmdTech: CmdTech;
    CmdTech_Key: CmdTech_Key;
    CmdTitle: CmdTitle;
    CmdTitle_Key: CmdTitle_Key;
    CmdTechInfoReqMsg: CmdTechInfoReqMsg;
    CmdTechInfoRspMsg: CmdTechInfoRspMsg;
    CmdTechLevelUpReqMsg: CmdTechLevelUpReqMsg;
    CmdTechLevelUpRspMsg: CmdTechLevelUpRspMsg;
    CmdTechSpeedUpReqMsg: CmdTechSpeedUpReqMsg;
    CmdTechSpeedUpRspMsg: CmdTechSpeedUpRspMsg;
    CmdTechUseDiamondSpeedUpReqMsg: CmdTechUseDiamondSpeedUpReqMsg;
    CmdTechUseDiamondSpeedUpRspMsg: CmdTechUseDiamondSpeedUpRspMsg;
    CmdTechLevelUpCompleteReqMsg: CmdTechLevelUpCompleteReqMsg;
    CmdTechLevelUpCompleteRspMsg: CmdTechLevelUpCompleteRspMsg;
    CmdTechTakeRewardReqMsg: CmdTechTakeRewardReqMsg;
    CmdTechTakeRewardRspMsg: CmdTechTakeRewardRspMsg;
    CmdBiochemistryResearchAskReqMsg: CmdBiochemistryResearchAskReqMsg;
    CmdBiochemistryResearchAskRspMsg: CmdBiochemistryResearchAskRspMsg;
    CmdBiochemistryResearchHelpReqMsg: CmdBiochemistryResearchHelpReqMsg;
    CmdBiochemistryResearchHelpRspMsg: CmdBiochemistryResearchHelpRspMsg;
    CmdTournamentRoleInfo: CmdTournamentRoleInfo;
    CmdTournamentBattleInfo: CmdTournamentBattleInfo;
    CmdTournamentTopThreeReqMsg: CmdTournamentTopThreeReqMsg;
    CmdTournamentTopThreeRspMsg: CmdTournamentTopThreeRspMsg;
    CmdTournamentSignUpReqMsg: CmdTournamentSignUpReqMsg;
    CmdTournamentSignUpRspMsg: CmdTournamentSignUpRspMsg;
    CmdTournamentGroupReqMsg: CmdTournamentGroupReqMsg;
    CmdTournamentGroupRspMsg: CmdTournamentGroupRspMsg;
    CmdTournamentWorshipReqMsg: CmdTournamentWorshipReqMsg;
    CmdTournamentWorshipRspMsg: CmdTournamentWorshipRspMsg;
    CmdTournamentWagerReqMsg: CmdTournamentWagerReqMsg;
    CmdTournamentWagerRspMsg: CmdTournamentWagerRspMsg;
    CmdTournamentTacticsReqMsg: CmdTournamentTacticsReqMsg;
    CmdTournamentTacticsRspMsg: CmdTournamentTacticsRspMsg;
    CmdWorldCity: CmdWorldCity;
    CmdWorldCity_Key: CmdWorldCity_Key;
    CmdWorldCityCastellan: CmdWorldCityCastellan;
    CmdWorldCityOrder: CmdWorldCityOrder;
    CmdWorldCityOrderBroMsg: CmdWorldCityOrderBroMsg;
    CmdWorldResource: CmdWorldResource;
    CmdWorldResource_Key: CmdWorldResource_Key;
    CmdWorldCityInfo: CmdWorldCityInfo;
    CmdRoleHero: CmdRoleHero;
    CmdWorldPraetorian: CmdWorldPraetorian;
    CmdWorldZombieInfo: CmdWorldZombieInfo;
    CmdWorldZombieCity: CmdWorldZombieCity;
    CmdWorldMonsterInvasionInfo: CmdWorldMonsterInvasionInfo;
    CmdMarch: CmdMarch;
    /**
     * The only key here with two fields, so code that builds a key from a single id does not work
     * for marches.
     */
    CmdMarch_Key: CmdMarch_Key;
    CmdMarchNode: CmdMarchNode;
    CmdMarchNodeSpeed: CmdMarchNodeSpeed;
    CmdMarchEnd: CmdMarchEnd;
    CmdMarchFormation: CmdMarchFormation;
    CmdWorldZombieBroMsg: CmdWorldZombieBroMsg;
    CmdMonsterChangeBroMsg: CmdMonsterChangeBroMsg;
    CmdWorldCityListReqMsg: CmdWorldCityListReqMsg;
    CmdWorldCityListRspMsg: CmdWorldCityListRspMsg;
    CmdWorldMarchListReqMsg: CmdWorldMarchListReqMsg;
    CmdWorldMarchListRspMsg: CmdWorldMarchListRspMsg;
    CmdWorldMarchReqMsg: CmdWorldMarchReqMsg;
    CmdWorldMarchRspMsg: CmdWorldMarchRspMsg;
    CmdWorldMarchSpeedReqMsg: CmdWorldMarchSpeedReqMsg;
    CmdWorldMarchSpeedRspMsg: CmdWorldMarchSpeedRspMsg;
    CmdWorldMarchEndReqMsg: CmdWorldMarchEndReqMsg;
    CmdWorldMarchEndRspMsg: CmdWorldMarchEndRspMsg;
    CmdWorldReachableCityListReqMsg: CmdWorldReachableCityListReqMsg;
    CmdWorldReachableCityListRspMsg: CmdWorldReachableCityListRspMsg;
    CmdWorldMarchFormationListReqMsg: CmdWorldMarchFormationListReqMsg;
    CmdWorldMarchFormationListRspMsg: CmdWorldMarchFormationListRspMsg;
    CmdWorldHeroDashReqMsg: CmdWorldHeroDashReqMsg;
    CmdWorldHeroDashRspMsg: CmdWorldHeroDashRspMsg;
    CmdWorldDashCityListReqMsg: CmdWorldDashCityListReqMsg;
    CmdWorldDashCityListRspMsg: CmdWorldDashCityListRspMsg;
    CmdWorldHeroRetreatReqMsg: CmdWorldHeroRetreatReqMsg;
    CmdWorldHeroRetreatRspMsg: CmdWorldHeroRetreatRspMsg;
    CmdWorldRetreatCityListReqMsg: CmdWorldRetreatCityListReqMsg;
    CmdWorldRetreatCityListRspMsg: CmdWorldRetreatCityListRspMsg;
    CmdWorldResourceCaptureReqMsg: CmdWorldResourceCaptureReqMsg;
    CmdWorldResourceCaptureRspMsg: CmdWorldResourceCaptureRspMsg;
    CmdWorldResourceCollectReqMsg: CmdWorldResourceCollectReqMsg;
    CmdWorldResourceCollectRspMsg: CmdWorldResourceCollectRspMsg;
    CmdWorldResourceActionReqMsg: CmdWorldResourceActionReqMsg;
    CmdWorldResourceActionRspMsg: CmdWorldResourceActionRspMsg;
    CmdWorldResourceSpeedUpReqMsg: CmdWorldResourceSpeedUpReqMsg;
    CmdWorldResourceSpeedUpRspMsg: CmdWorldResourceSpeedUpRspMsg;
    CmdWorldResourceCompleteReqMsg: CmdWorldResourceCompleteReqMsg;
    CmdWorldResourceCompleteRspMsg: CmdWorldResourceCompleteRspMsg;
    CmdWorldResourceRemoveReqMsg: CmdWorldResourceRemoveReqMsg;
    CmdWorldResourceRemoveRspMsg: CmdWorldResourceRemoveRspMsg;
    CmdWorldZombieCityListReqMsg: CmdWorldZombieCityListReqMsg;
    CmdWorldZombieCityListRspMsg: CmdWorldZombieCityListRspMsg;
    CmdWorldCityInfoReqMsg: CmdWorldCityInfoReqMsg;
    CmdWorldCityInfoRspMsg: CmdWorldCityInfoRspMsg;
    CmdWorldOccupyNpcReqMsg: CmdWorldOccupyNpcReqMsg;
    CmdWorldOccupyNpcRspMsg: CmdWorldOccupyNpcRspMsg;
    CmdWorldMonsterInvasionReqMsg: CmdWorldMonsterInvasionReqMsg;
    CmdWorldMonsterInvasionRspMsg: CmdWorldMonsterInvasionRspMsg;
    CmdWorldClearMonsterReqMsg: CmdWorldClearMonsterReqMsg;
    CmdWorldClearMonsterRspMsg: CmdWorldClearMonsterRspMsg;
    CmdWorldMonsterRewardReqMsg: CmdWorldMonsterRewardReqMsg;
    CmdWorldMonsterRewardRspMsg: CmdWorldMonsterRewardRspMsg;
    CmdWorldSelectMonsterBattleReqMsg: CmdWorldSelectMonsterBattleReqMsg;
    CmdWorldSelectMonsterBattleRspMsg: CmdWorldSelectMonsterBattleRspMsg;
}
/** Every request by its stem, with its response. */
export interface Requests {
    /**
     * Each entry is a pair, request first: Requests['AchievementInfo'][0] is what is sent and [1]
     * what comes back. The wire names follow from the stem by adding Cmd in front and ReqMsg or
     * RspMsg behind.
     */
    AchievementInfo: [CmdAchievementInfoReqMsg, CmdAchievementInfoRspMsg];
    AchievementReward: [CmdAchievementRewardReqMsg, CmdAchievementRewardRspMsg];
    /**
     * Cmd and the stem alone give CmdAchievementRank, which is a row of the ranking and not a
     * message pair. The endings must therefore be added before a name is looked up in Messages.
     */
    AchievementRank: [CmdAchievementRankReqMsg, CmdAchievementRankRspMsg];
    AchievementActiveReward: [CmdAchievementActiveRewardReqMsg, CmdAchievementActiveRewardRspMsg];
    ActivityJson: [CmdActivityJsonReqMsg, CmdActivityJsonRspMsg];
    ActivitySingRechargeInfo: [CmdActivitySingRechargeInfoReqMsg, CmdActivitySingRechargeInfoRspMsg];
    ActivitySingRechargeReward: [CmdActivitySingRechargeRewardReqMsg, CmdActivitySingRechargeRewardRspMsg];
    ActivitySumRechargeInfo: [CmdActivitySumRechargeInfoReqMsg, CmdActivitySumRechargeInfoRspMsg];
    ActivitySumRechargeReward: [CmdActivitySumRechargeRewardReqMsg, CmdActivitySumRechargeRewardRspMsg];
    ActivitySignInfo: [CmdActivitySignInfoReqMsg, CmdActivitySignInfoRspMsg];
    ActivitySign: [CmdActivitySignReqMsg, CmdActivitySignRspMsg];
    /**
     * A stem need not tell its part of the game; this one stands among the activities without
     * their prefix.
     */
    CdKey: [CmdCdKeyReqMsg, CmdCdKeyRspMsg];
    ActivitySumDiamondConsumeInfo: [CmdActivitySumDiamondConsumeInfoReqMsg, CmdActivitySumDiamondConsumeInfoRspMsg];
    ActivitySumDiamondConsumeReward: [CmdActivitySumDiamondConsumeRewardReqMsg, CmdActivitySumDiamondConsumeRewardRspMsg];
    ActivityDiamondSupplyInfo: [CmdActivityDiamondSupplyInfoReqMsg, CmdActivityDiamondSupplyInfoRspMsg];
    ActivityDiamondSupplyReward: [CmdActivityDiamondSupplyRewardReqMsg, CmdActivityDiamondSupplyRewardRspMsg];
    HeroComingIndex: [CmdHeroComingIndexReqMsg, CmdHeroComingIndexRspMsg];
    HeroComingReward: [CmdHeroComingRewardReqMsg, CmdHeroComingRewardRspMsg];
    EndTreasureIndex: [CmdEndTreasureIndexReqMsg, CmdEndTreasureIndexRspMsg];
    EndTreasureChoice: [CmdEndTreasureChoiceReqMsg, CmdEndTreasureChoiceRspMsg];
    EndTreasureDraw: [CmdEndTreasureDrawReqMsg, CmdEndTreasureDrawRspMsg];
    EndTreasureRecord: [CmdEndTreasureRecordReqMsg, CmdEndTreasureRecordRspMsg];
    /**
     * The reward stands beside index, choice and draw as a pair of its own; the order of these
     * calls is not expressed in the types.
     */
    EndTreasureReward: [CmdEndTreasureRewardReqMsg, CmdEndTreasureRewardRspMsg];
    ActivityCastTreasureInfo: [CmdActivityCastTreasureInfoReqMsg, CmdActivityCastTreasureInfoRspMsg];
    ActivityCastTreasureBuy: [CmdActivityCastTreasureBuyReqMsg, CmdActivityCastTreasureBuyRspMsg];
    ActivityCastTreasureExchange: [CmdActivityCastTreasureExchangeReqMsg, CmdActivityCastTreasureExchangeRspMsg];
    FabulouslyRichReward: [CmdFabulouslyRichRewardReqMsg, CmdFabulouslyRichRewardRspMsg];
    ActivityWorldEndsTreasureInfo: [CmdActivityWorldEndsTreasureInfoReqMsg, CmdActivityWorldEndsTreasureInfoRspMsg];
    ActivityWorldEndsTreasureAcceptAward: [CmdActivityWorldEndsTreasureAcceptAwardReqMsg, CmdActivityWorldEndsTreasureAcceptAwardRspMsg];
    ActivityWorldEndsTreasureBuy: [CmdActivityWorldEndsTreasureBuyReqMsg, CmdActivityWorldEndsTreasureBuyRspMsg];
    ActivityWorldEndsTreasureExchange: [CmdActivityWorldEndsTreasureExchangeReqMsg, CmdActivityWorldEndsTreasureExchangeRspMsg];
    ArenaActivity: [CmdArenaActivityReqMsg, CmdArenaActivityRspMsg];
    /**
     * This and the next three belong to the arena although their stems do not say so: their
     * answers hold arena battles, flags and counters.
     */
    SelectBattle: [CmdSelectBattleReqMsg, CmdSelectBattleRspMsg];
    Challenge: [CmdChallengeReqMsg, CmdChallengeRspMsg];
    BuyNumber: [CmdBuyNumberReqMsg, CmdBuyNumberRspMsg];
    GuessUnexpectedArena: [CmdGuessUnexpectedArenaReqMsg, CmdGuessUnexpectedArenaRspMsg];
    BanditInfo: [CmdBanditInfoReqMsg, CmdBanditInfoRspMsg];
    BanditJoin: [CmdBanditJoinReqMsg, CmdBanditJoinRspMsg];
    /**
     * The spelling is part of the key. Requests['BanditHeroCancel'] would not compile.
     */
    BanditHeroCacel: [CmdBanditHeroCacelReqMsg, CmdBanditHeroCacelRspMsg];
    BanditTakeReward: [CmdBanditTakeRewardReqMsg, CmdBanditTakeRewardRspMsg];
    BanditTeam: [CmdBanditTeamReqMsg, CmdBanditTeamRspMsg];
    BanditPublish: [CmdBanditPublishReqMsg, CmdBanditPublishRspMsg];
    BattleTest: [CmdBattleTestReqMsg, CmdBattleTestRspMsg];
    BattleBeatDrum: [CmdBattleBeatDrumReqMsg, CmdBattleBeatDrumRspMsg];
    /**
     * Easily confused with BattleReportInfo: this one asks by city, the other by battleId.
     */
    BattleReport: [CmdBattleReportReqMsg, CmdBattleReportRspMsg];
    BattleGuide: [CmdBattleGuideReqMsg, CmdBattleGuideRspMsg];
    BattleBandit: [CmdBattleBanditReqMsg, CmdBattleBanditRspMsg];
    BattlePveTest: [CmdBattlePveTestReqMsg, CmdBattlePveTestRspMsg];
    BattleRank: [CmdBattleRankReqMsg, CmdBattleRankRspMsg];
    BattleReportInfo: [CmdBattleReportInfoReqMsg, CmdBattleReportInfoRspMsg];
    BattleRoleTest: [CmdBattleRoleTestReqMsg, CmdBattleRoleTestRspMsg];
    BuildingLevelUp: [CmdBuildingLevelUpReqMsg, CmdBuildingLevelUpRspMsg];
    BuildingStarUp: [CmdBuildingStarUpReqMsg, CmdBuildingStarUpRspMsg];
    BuildingCompose: [CmdBuildingComposeReqMsg, CmdBuildingComposeRspMsg];
    BuildingHeroGarrison: [CmdBuildingHeroGarrisonReqMsg, CmdBuildingHeroGarrisonRspMsg];
    BuildingHeroOut: [CmdBuildingHeroOutReqMsg, CmdBuildingHeroOutRspMsg];
    BuildingSoldierProduce: [CmdBuildingSoldierProduceReqMsg, CmdBuildingSoldierProduceRspMsg];
    BuildingSpeedUpProductSoldier: [CmdBuildingSpeedUpProductSoldierReqMsg, CmdBuildingSpeedUpProductSoldierRspMsg];
    BuildingUseDiamondSpeedUp: [CmdBuildingUseDiamondSpeedUpReqMsg, CmdBuildingUseDiamondSpeedUpRspMsg];
    BuildingCollect: [CmdBuildingCollectReqMsg, CmdBuildingCollectRspMsg];
    BuildingChange: [CmdBuildingChangeReqMsg, CmdBuildingChangeRspMsg];
    BuildingUpLot: [CmdBuildingUpLotReqMsg, CmdBuildingUpLotRspMsg];
    BuildingBankProduce: [CmdBuildingBankProduceReqMsg, CmdBuildingBankProduceRspMsg];
    BuildingUnlockLot: [CmdBuildingUnlockLotReqMsg, CmdBuildingUnlockLotRspMsg];
    /**
     * Takes no fields, so the caller passes an empty object and still gets constructions,
     * resources and goods.
     */
    BuildingComplete: [CmdBuildingCompleteReqMsg, CmdBuildingCompleteRspMsg];
    CenterCityInfo: [CmdCenterCityInfoReqMsg, CmdCenterCityInfoRspMsg];
    CenterCityRank: [CmdCenterCityRankReqMsg, CmdCenterCityRankRspMsg];
    CenterCityLastRank: [CmdCenterCityLastRankReqMsg, CmdCenterCityLastRankRspMsg];
    CenterCityTakeDailyReward: [CmdCenterCityTakeDailyRewardReqMsg, CmdCenterCityTakeDailyRewardRspMsg];
    CenterCityTaskInfo: [CmdCenterCityTaskInfoReqMsg, CmdCenterCityTaskInfoRspMsg];
    CenterCityTakeTaskReward: [CmdCenterCityTakeTaskRewardReqMsg, CmdCenterCityTakeTaskRewardRspMsg];
    ChatGetContent: [CmdChatGetContentReqMsg, CmdChatGetContentRspMsg];
    /**
     * The first type is filled with text, while the entries of ChatGetContent come back as bytes.
     */
    ChatSendContent: [CmdChatSendContentReqMsg, CmdChatSendContentRspMsg];
    ChipEquipment: [CmdChipEquipmentReqMsg, CmdChipEquipmentRspMsg];
    ChipClear: [CmdChipClearReqMsg, CmdChipClearRspMsg];
    /**
     * The stem with Cmd is also the name of a part, CmdChipLevelUp, which is contained in this
     * request as a list.
     */
    ChipLevelUp: [CmdChipLevelUpReqMsg, CmdChipLevelUpRspMsg];
    ChipDecompose: [CmdChipDecomposeReqMsg, CmdChipDecomposeRspMsg];
    CityPublishGameOrder: [CmdCityPublishGameOrderReqMsg, CmdCityPublishGameOrderRspMsg];
    CityTakeOccupyReward: [CmdCityTakeOccupyRewardReqMsg, CmdCityTakeOccupyRewardRspMsg];
    CityBuildList: [CmdCityBuildListReqMsg, CmdCityBuildListRspMsg];
    CityBuildAction: [CmdCityBuildActionReqMsg, CmdCityBuildActionRspMsg];
    CityBuildSpeedUp: [CmdCityBuildSpeedUpReqMsg, CmdCityBuildSpeedUpRspMsg];
    CityBuildComplete: [CmdCityBuildCompleteReqMsg, CmdCityBuildCompleteRspMsg];
    CityTakeDiamond: [CmdCityTakeDiamondReqMsg, CmdCityTakeDiamondRspMsg];
    CitySalaryInfo: [CmdCitySalaryInfoReqMsg, CmdCitySalaryInfoRspMsg];
    CityTakeSalary: [CmdCityTakeSalaryReqMsg, CmdCityTakeSalaryRspMsg];
    CitySign: [CmdCitySignReqMsg, CmdCitySignRspMsg];
    CompeteIndex: [CmdCompeteIndexReqMsg, CmdCompeteIndexRspMsg];
    /**
     * Looks at the rival; the fight is the next pair and needs the places again.
     */
    CompeteChallenge: [CmdCompeteChallengeReqMsg, CmdCompeteChallengeRspMsg];
    CompeteBattle: [CmdCompeteBattleReqMsg, CmdCompeteBattleRspMsg];
    CompeteSweep: [CmdCompeteSweepReqMsg, CmdCompeteSweepRspMsg];
    CompeteReport: [CmdCompeteReportReqMsg, CmdCompeteReportRspMsg];
    CompeteRefresh: [CmdCompeteRefreshReqMsg, CmdCompeteRefreshRspMsg];
    CompeteBuy: [CmdCompeteBuyReqMsg, CmdCompeteBuyRspMsg];
    CorpseInvasionHome: [CmdCorpseInvasionHomeReqMsg, CmdCorpseInvasionHomeRspMsg];
    CorpseInvasionPurchase: [CmdCorpseInvasionPurchaseReqMsg, CmdCorpseInvasionPurchaseRspMsg];
    CorpseInvasionReward: [CmdCorpseInvasionRewardReqMsg, CmdCorpseInvasionRewardRspMsg];
    CorpseInvasionChallenge: [CmdCorpseInvasionChallengeReqMsg, CmdCorpseInvasionChallengeRspMsg];
    /**
     * Comes after CorpseInvasionChallenge, which names no heroes.
     */
    CorpseInvasionChoice: [CmdCorpseInvasionChoiceReqMsg, CmdCorpseInvasionChoiceRspMsg];
    CorpseInvasionWatch: [CmdCorpseInvasionWatchReqMsg, CmdCorpseInvasionWatchRspMsg];
    DrawcardBaseInfo: [CmdDrawcardBaseInfoReqMsg, CmdDrawcardBaseInfoRspMsg];
    DrawcardAction: [CmdDrawcardActionReqMsg, CmdDrawcardActionRspMsg];
    DrawcardGuideInfo: [CmdDrawcardGuideInfoReqMsg, CmdDrawcardGuideInfoRspMsg];
    DrawcardGuideAction: [CmdDrawcardGuideActionReqMsg, CmdDrawcardGuideActionRspMsg];
    DrawcardGuideReward: [CmdDrawcardGuideRewardReqMsg, CmdDrawcardGuideRewardRspMsg];
    ChipSystemInfo: [CmdChipSystemInfoReqMsg, CmdChipSystemInfoRspMsg];
    ChipSystemDraw: [CmdChipSystemDrawReqMsg, CmdChipSystemDrawRspMsg];
    DuplicateInfo: [CmdDuplicateInfoReqMsg, CmdDuplicateInfoRspMsg];
    DuplicateBoxReward: [CmdDuplicateBoxRewardReqMsg, CmdDuplicateBoxRewardRspMsg];
    DuplicateSectionReward: [CmdDuplicateSectionRewardReqMsg, CmdDuplicateSectionRewardRspMsg];
    DuplicateBattle: [CmdDuplicateBattleReqMsg, CmdDuplicateBattleRspMsg];
    DuplicateWatch: [CmdDuplicateWatchReqMsg, CmdDuplicateWatchRspMsg];
    EquipQualityUp: [CmdEquipQualityUpReqMsg, CmdEquipQualityUpRspMsg];
    EquipQualityUpSpeedUp: [CmdEquipQualityUpSpeedUpReqMsg, CmdEquipQualityUpSpeedUpRspMsg];
    EquipQualityUpComplete: [CmdEquipQualityUpCompleteReqMsg, CmdEquipQualityUpCompleteRspMsg];
    EquipStrengthen: [CmdEquipStrengthenReqMsg, CmdEquipStrengthenRspMsg];
    /**
     * The piece is refined here and the result settled by EquipRefineSave or EquipRefineGiveUp.
     * The high refinement has the same three steps under its own names.
     */
    EquipRefine: [CmdEquipRefineReqMsg, CmdEquipRefineRspMsg];
    EquipRefineSave: [CmdEquipRefineSaveReqMsg, CmdEquipRefineSaveRspMsg];
    EquipHighRefine: [CmdEquipHighRefineReqMsg, CmdEquipHighRefineRspMsg];
    EquipHighRefineSave: [CmdEquipHighRefineSaveReqMsg, CmdEquipHighRefineSaveRspMsg];
    EquipRefineGiveUp: [CmdEquipRefineGiveUpReqMsg, CmdEquipRefineGiveUpRspMsg];
    EquipHighRefineGiveUp: [CmdEquipHighRefineGiveUpReqMsg, CmdEquipHighRefineGiveUpRspMsg];
    EquipRefineLock: [CmdEquipRefineLockReqMsg, CmdEquipRefineLockRspMsg];
    ForceInfo: [CmdForceInfoReqMsg, CmdForceInfoRspMsg];
    ForceModifyNotice: [CmdForceModifyNoticeReqMsg, CmdForceModifyNoticeRspMsg];
    ForceStorageInfo: [CmdForceStorageInfoReqMsg, CmdForceStorageInfoRspMsg];
    ForceTakeTreasureReward: [CmdForceTakeTreasureRewardReqMsg, CmdForceTakeTreasureRewardRspMsg];
    ForceImpeachLeaderInfo: [CmdForceImpeachLeaderInfoReqMsg, CmdForceImpeachLeaderInfoRspMsg];
    ForceImpeachLeader: [CmdForceImpeachLeaderReqMsg, CmdForceImpeachLeaderRspMsg];
    ForceImpeachLeaderVote: [CmdForceImpeachLeaderVoteReqMsg, CmdForceImpeachLeaderVoteRspMsg];
    ForceCommissionOfficial: [CmdForceCommissionOfficialReqMsg, CmdForceCommissionOfficialRspMsg];
    ForceCancelOfficial: [CmdForceCancelOfficialReqMsg, CmdForceCancelOfficialRspMsg];
    ForceMemberList: [CmdForceMemberListReqMsg, CmdForceMemberListRspMsg];
    ForceOfficerList: [CmdForceOfficerListReqMsg, CmdForceOfficerListRspMsg];
    ForceCastellanList: [CmdForceCastellanListReqMsg, CmdForceCastellanListRspMsg];
    /**
     * Its answer is a single forceId, so a caller that expects an array from the word List gets a
     * compiler error.
     */
    ForceList: [CmdForceListReqMsg, CmdForceListRspMsg];
    ForceSetCityCastellan: [CmdForceSetCityCastellanReqMsg, CmdForceSetCityCastellanRspMsg];
    ForcePlayingCity: [CmdForcePlayingCityReqMsg, CmdForcePlayingCityRspMsg];
    ForceTakeRedPacket: [CmdForceTakeRedPacketReqMsg, CmdForceTakeRedPacketRspMsg];
    ForceMailBattleInfo: [CmdForceMailBattleInfoReqMsg, CmdForceMailBattleInfoRspMsg];
    ForcePublishProduceOrder: [CmdForcePublishProduceOrderReqMsg, CmdForcePublishProduceOrderRspMsg];
    ForceProduceOrderInfo: [CmdForceProduceOrderInfoReqMsg, CmdForceProduceOrderInfoRspMsg];
    ForceBuffInfo: [CmdForceBuffInfoReqMsg, CmdForceBuffInfoRspMsg];
    ForceCityInfo: [CmdForceCityInfoReqMsg, CmdForceCityInfoRspMsg];
    ForceTakeCityReward: [CmdForceTakeCityRewardReqMsg, CmdForceTakeCityRewardRspMsg];
    ScoutForce: [CmdScoutForceReqMsg, CmdScoutForceRspMsg];
    /**
     * Both types are empty, so the compiler checks neither what is sent nor what is read.
     */
    FragmentSell: [CmdFragmentSellReqMsg, CmdFragmentSellRspMsg];
    GuideSave: [CmdGuideSaveReqMsg, CmdGuideSaveRspMsg];
    GuideCureSecretaryInfo: [CmdGuideCureSecretaryInfoReqMsg, CmdGuideCureSecretaryInfoRspMsg];
    GuideCureSecretary: [CmdGuideCureSecretaryReqMsg, CmdGuideCureSecretaryRspMsg];
    GuideOpenBox: [CmdGuideOpenBoxReqMsg, CmdGuideOpenBoxRspMsg];
    HeroLevelUp: [CmdHeroLevelUpReqMsg, CmdHeroLevelUpRspMsg];
    HeroStarUp: [CmdHeroStarUpReqMsg, CmdHeroStarUpRspMsg];
    HeroCompose: [CmdHeroComposeReqMsg, CmdHeroComposeRspMsg];
    HeroSoldierGradeUp: [CmdHeroSoldierGradeUpReqMsg, CmdHeroSoldierGradeUpRspMsg];
    HeroSkillLevelUp: [CmdHeroSkillLevelUpReqMsg, CmdHeroSkillLevelUpRspMsg];
    HeroSkillReset: [CmdHeroSkillResetReqMsg, CmdHeroSkillResetRspMsg];
    HeroSkillLearn: [CmdHeroSkillLearnReqMsg, CmdHeroSkillLearnRspMsg];
    HeroFettersActive: [CmdHeroFettersActiveReqMsg, CmdHeroFettersActiveRspMsg];
    /**
     * Up and Down are two pairs with different fields: just this one can name a hero to be
     * replaced.
     */
    HeroUpFormation: [CmdHeroUpFormationReqMsg, CmdHeroUpFormationRspMsg];
    HeroDownFormation: [CmdHeroDownFormationReqMsg, CmdHeroDownFormationRspMsg];
    HeroSoldierEdit: [CmdHeroSoldierEditReqMsg, CmdHeroSoldierEditRspMsg];
    HeroSoldierEditByDiamond: [CmdHeroSoldierEditByDiamondReqMsg, CmdHeroSoldierEditByDiamondRspMsg];
    HeroEquipUp: [CmdHeroEquipUpReqMsg, CmdHeroEquipUpRspMsg];
    HeroEquipDown: [CmdHeroEquipDownReqMsg, CmdHeroEquipDownRspMsg];
    HeroDecomposeLock: [CmdHeroDecomposeLockReqMsg, CmdHeroDecomposeLockRspMsg];
    HeroDecomposeLockList: [CmdHeroDecomposeLockListReqMsg, CmdHeroDecomposeLockListRspMsg];
    HeroDecompose: [CmdHeroDecomposeReqMsg, CmdHeroDecomposeRspMsg];
    HeroAuctionInfo: [CmdHeroAuctionInfoReqMsg, CmdHeroAuctionInfoRspMsg];
    HeroAuctionAction: [CmdHeroAuctionActionReqMsg, CmdHeroAuctionActionRspMsg];
    HeroAuctionShopInfo: [CmdHeroAuctionShopInfoReqMsg, CmdHeroAuctionShopInfoRspMsg];
    HeroAuctionBuy: [CmdHeroAuctionBuyReqMsg, CmdHeroAuctionBuyRspMsg];
    /**
     * For one hero of any role; RoleInfo brings a role with its heroes.
     */
    HeroInfo: [CmdHeroInfoReqMsg, CmdHeroInfoRspMsg];
    HeroResetInfo: [CmdHeroResetInfoReqMsg, CmdHeroResetInfoRspMsg];
    HeroReset: [CmdHeroResetReqMsg, CmdHeroResetRspMsg];
    HeroInfoByNpc: [CmdHeroInfoByNpcReqMsg, CmdHeroInfoByNpcRspMsg];
    HeroEvolute: [CmdHeroEvoluteReqMsg, CmdHeroEvoluteRspMsg];
    HeroTitleUp: [CmdHeroTitleUpReqMsg, CmdHeroTitleUpRspMsg];
    HeroTitleDown: [CmdHeroTitleDownReqMsg, CmdHeroTitleDownRspMsg];
    HeroExploreInfo: [CmdHeroExploreInfoReqMsg, CmdHeroExploreInfoRspMsg];
    /**
     * The stem is shared with the part CmdHeroExplore; the request itself sends just a list of
     * resIds.
     */
    HeroExplore: [CmdHeroExploreReqMsg, CmdHeroExploreRspMsg];
    HeroExploreComplete: [CmdHeroExploreCompleteReqMsg, CmdHeroExploreCompleteRspMsg];
    HeroStrategyLevelUp: [CmdHeroStrategyLevelUpReqMsg, CmdHeroStrategyLevelUpRspMsg];
    HeroStrategyGradeUp: [CmdHeroStrategyGradeUpReqMsg, CmdHeroStrategyGradeUpRspMsg];
    HeroStrategySelect: [CmdHeroStrategySelectReqMsg, CmdHeroStrategySelectRspMsg];
    HeroStrategyReset: [CmdHeroStrategyResetReqMsg, CmdHeroStrategyResetRspMsg];
    HeroSecondAppoint: [CmdHeroSecondAppointReqMsg, CmdHeroSecondAppointRspMsg];
    HeroSecondClear: [CmdHeroSecondClearReqMsg, CmdHeroSecondClearRspMsg];
    /**
     * Of the ways to use items this one can name a choice; ItemUseAll sends nothing and
     * ItemGuideUse gets nothing back.
     */
    ItemUse: [CmdItemUseReqMsg, CmdItemUseRspMsg];
    ItemSend: [CmdItemSendReqMsg, CmdItemSendRspMsg];
    ItemGuideUse: [CmdItemGuideUseReqMsg, CmdItemGuideUseRspMsg];
    ItemUseAll: [CmdItemUseAllReqMsg, CmdItemUseAllRspMsg];
    ItemBoxInfo: [CmdItemBoxInfoReqMsg, CmdItemBoxInfoRspMsg];
    ItemTakePointReward: [CmdItemTakePointRewardReqMsg, CmdItemTakePointRewardRspMsg];
    ItemOpenBox: [CmdItemOpenBoxReqMsg, CmdItemOpenBoxRspMsg];
    MailList: [CmdMailListReqMsg, CmdMailListRspMsg];
    MailRead: [CmdMailReadReqMsg, CmdMailReadRspMsg];
    MailDelete: [CmdMailDeleteReqMsg, CmdMailDeleteRspMsg];
    MailTakeReward: [CmdMailTakeRewardReqMsg, CmdMailTakeRewardRspMsg];
    MailTakeRewardAll: [CmdMailTakeRewardAllReqMsg, CmdMailTakeRewardAllRspMsg];
    PveInfo: [CmdPveInfoReqMsg, CmdPveInfoRspMsg];
    /**
     * Written as in the message names, so a corrected spelling here would no longer match them.
     */
    PveFromationUp: [CmdPveFromationUpReqMsg, CmdPveFromationUpRspMsg];
    PveFromationDown: [CmdPveFromationDownReqMsg, CmdPveFromationDownRspMsg];
    PveAttack: [CmdPveAttackReqMsg, CmdPveAttackRspMsg];
    PveWeaponLevelUp: [CmdPveWeaponLevelUpReqMsg, CmdPveWeaponLevelUpRspMsg];
    PveOpenAutoAttack: [CmdPveOpenAutoAttackReqMsg, CmdPveOpenAutoAttackRspMsg];
    PveOutBattle: [CmdPveOutBattleReqMsg, CmdPveOutBattleRspMsg];
    /**
     * Looking and taking are two pairs: this one can be repeated for display, while
     * PveProduceCollect brings the goods.
     */
    PveProduceInfo: [CmdPveProduceInfoReqMsg, CmdPveProduceInfoRspMsg];
    PveProduceCollect: [CmdPveProduceCollectReqMsg, CmdPveProduceCollectRspMsg];
    PveBuyItem: [CmdPveBuyItemReqMsg, CmdPveBuyItemRspMsg];
    PveWeaponInfo: [CmdPveWeaponInfoReqMsg, CmdPveWeaponInfoRspMsg];
    RankBountyLevel: [CmdRankBountyLevelReqMsg, CmdRankBountyLevelRspMsg];
    /**
     * The rankings share their request shape, so the stem is what ties a page to the right row
     * type in the answer.
     */
    RankRole: [CmdRankRoleReqMsg, CmdRankRoleRspMsg];
    RankHero: [CmdRankHeroReqMsg, CmdRankHeroRspMsg];
    RankKill: [CmdRankKillReqMsg, CmdRankKillRspMsg];
    RankBuildValue: [CmdRankBuildValueReqMsg, CmdRankBuildValueRspMsg];
    RankRoleProduce: [CmdRankRoleProduceReqMsg, CmdRankRoleProduceRspMsg];
    RankPve: [CmdRankPveReqMsg, CmdRankPveRspMsg];
    RankCorpseInvasion: [CmdRankCorpseInvasionReqMsg, CmdRankCorpseInvasionRspMsg];
    RankDuplicate: [CmdRankDuplicateReqMsg, CmdRankDuplicateRspMsg];
    RankDuplicateChapter: [CmdRankDuplicateChapterReqMsg, CmdRankDuplicateChapterRspMsg];
    RankRolePower: [CmdRankRolePowerReqMsg, CmdRankRolePowerRspMsg];
    /**
     * A ranking in spite of the missing prefix: its request has page and size.
     */
    FabulouslyRich: [CmdFabulouslyRichReqMsg, CmdFabulouslyRichRspMsg];
    RechargeDailyInfo: [CmdRechargeDailyInfoReqMsg, CmdRechargeDailyInfoRspMsg];
    RechargeDailyReward: [CmdRechargeDailyRewardReqMsg, CmdRechargeDailyRewardRspMsg];
    RechargeFundInfo: [CmdRechargeFundInfoReqMsg, CmdRechargeFundInfoRspMsg];
    RechargeFundBuy: [CmdRechargeFundBuyReqMsg, CmdRechargeFundBuyRspMsg];
    RechargeFundReward: [CmdRechargeFundRewardReqMsg, CmdRechargeFundRewardRspMsg];
    /**
     * This and the next two answers carry the same info record, so they can share the code that
     * stores it.
     */
    RechargeFirstInfo: [CmdRechargeFirstInfoReqMsg, CmdRechargeFirstInfoRspMsg];
    RechargeFirstReward: [CmdRechargeFirstRewardReqMsg, CmdRechargeFirstRewardRspMsg];
    RechargeFirstFinishReward: [CmdRechargeFirstFinishRewardReqMsg, CmdRechargeFirstFinishRewardRspMsg];
    RechargeWeekCardInfo: [CmdRechargeWeekCardInfoReqMsg, CmdRechargeWeekCardInfoRspMsg];
    RechargeMonthCardInfo: [CmdRechargeMonthCardInfoReqMsg, CmdRechargeMonthCardInfoRspMsg];
    RechargeMonthCardReward: [CmdRechargeMonthCardRewardReqMsg, CmdRechargeMonthCardRewardRspMsg];
    RechargePermanentCardInfo: [CmdRechargePermanentCardInfoReqMsg, CmdRechargePermanentCardInfoRspMsg];
    RechargePermanentCardActive: [CmdRechargePermanentCardActiveReqMsg, CmdRechargePermanentCardActiveRspMsg];
    RechargePermanentCardReward: [CmdRechargePermanentCardRewardReqMsg, CmdRechargePermanentCardRewardRspMsg];
    RechargeValueGiftInfo: [CmdRechargeValueGiftInfoReqMsg, CmdRechargeValueGiftInfoRspMsg];
    RechargeTriggerGiftInfo: [CmdRechargeTriggerGiftInfoReqMsg, CmdRechargeTriggerGiftInfoRspMsg];
    RechargeContinuityGiftInfo: [CmdRechargeContinuityGiftInfoReqMsg, CmdRechargeContinuityGiftInfoRspMsg];
    RechargeContinuityGiftReward: [CmdRechargeContinuityGiftRewardReqMsg, CmdRechargeContinuityGiftRewardRspMsg];
    RechargeContinuityGiftFinishReward: [CmdRechargeContinuityGiftFinishRewardReqMsg, CmdRechargeContinuityGiftFinishRewardRspMsg];
    RechargePayInfo: [CmdRechargePayInfoReqMsg, CmdRechargePayInfoRspMsg];
    RechargeTriggerGiftReceive: [CmdRechargeTriggerGiftReceiveReqMsg, CmdRechargeTriggerGiftReceiveRspMsg];
    RechargeEmperorEquipInfo: [CmdRechargeEmperorEquipInfoReqMsg, CmdRechargeEmperorEquipInfoRspMsg];
    RechargeEmperorEquipReceiveAward: [CmdRechargeEmperorEquipReceiveAwardReqMsg, CmdRechargeEmperorEquipReceiveAwardRspMsg];
    RemindRead: [CmdRemindReadReqMsg, CmdRemindReadRspMsg];
    /**
     * Registration and login have answers of different shapes; just the status is common to both.
     */
    RoleRegister: [CmdRoleRegisterReqMsg, CmdRoleRegisterRspMsg];
    RoleLogin: [CmdRoleLoginReqMsg, CmdRoleLoginRspMsg];
    /**
     * Follows the login and needs no fields, yet has the largest answer of the role requests.
     */
    RoleEnter: [CmdRoleEnterReqMsg, CmdRoleEnterRspMsg];
    RoleChangeName: [CmdRoleChangeNameReqMsg, CmdRoleChangeNameRspMsg];
    RoleChangeAvatar: [CmdRoleChangeAvatarReqMsg, CmdRoleChangeAvatarRspMsg];
    RoleActiveMilitary: [CmdRoleActiveMilitaryReqMsg, CmdRoleActiveMilitaryRspMsg];
    RoleInfo: [CmdRoleInfoReqMsg, CmdRoleInfoRspMsg];
    RoleRandomName: [CmdRoleRandomNameReqMsg, CmdRoleRandomNameRspMsg];
    RoleAutoProduce: [CmdRoleAutoProduceReqMsg, CmdRoleAutoProduceRspMsg];
    RoleActiveMilitaryPrivilege: [CmdRoleActiveMilitaryPrivilegeReqMsg, CmdRoleActiveMilitaryPrivilegeRspMsg];
    RoleGoldTips: [CmdRoleGoldTipsReqMsg, CmdRoleGoldTipsRspMsg];
    RoleSelectForce: [CmdRoleSelectForceReqMsg, CmdRoleSelectForceRspMsg];
    RoleBuilding: [CmdRoleBuildingReqMsg, CmdRoleBuildingRspMsg];
    /**
     * The shops follow with an info and a buy request each; some add a refresh, an extra count or
     * an exchange.
     */
    ShopBountyInfo: [CmdShopBountyInfoReqMsg, CmdShopBountyInfoRspMsg];
    ShopBountyBuy: [CmdShopBountyBuyReqMsg, CmdShopBountyBuyRspMsg];
    ShopResourceInfo: [CmdShopResourceInfoReqMsg, CmdShopResourceInfoRspMsg];
    ShopResourceBuy: [CmdShopResourceBuyReqMsg, CmdShopResourceBuyRspMsg];
    ShopSkillInfo: [CmdShopSkillInfoReqMsg, CmdShopSkillInfoRspMsg];
    ShopSkillBuy: [CmdShopSkillBuyReqMsg, CmdShopSkillBuyRspMsg];
    ShopHeroFragmentInfo: [CmdShopHeroFragmentInfoReqMsg, CmdShopHeroFragmentInfoRspMsg];
    ShopHeroFragmentBuy: [CmdShopHeroFragmentBuyReqMsg, CmdShopHeroFragmentBuyRspMsg];
    ShopHeroFragmentRefresh: [CmdShopHeroFragmentRefreshReqMsg, CmdShopHeroFragmentRefreshRspMsg];
    ShopMoneyInfo: [CmdShopMoneyInfoReqMsg, CmdShopMoneyInfoRspMsg];
    ShopMoneyBuy: [CmdShopMoneyBuyReqMsg, CmdShopMoneyBuyRspMsg];
    ShopFreeInfo: [CmdShopFreeInfoReqMsg, CmdShopFreeInfoRspMsg];
    ShopFreeBuy: [CmdShopFreeBuyReqMsg, CmdShopFreeBuyRspMsg];
    ShopFreeBuyExtraBuyTimes: [CmdShopFreeBuyExtraBuyTimesReqMsg, CmdShopFreeBuyExtraBuyTimesRspMsg];
    ShopFreeRewards: [CmdShopFreeRewardsReqMsg, CmdShopFreeRewardsRspMsg];
    ShopFreeRecord: [CmdShopFreeRecordReqMsg, CmdShopFreeRecordRspMsg];
    ShopDiscountInfo: [CmdShopDiscountInfoReqMsg, CmdShopDiscountInfoRspMsg];
    ShopDiscountBuy: [CmdShopDiscountBuyReqMsg, CmdShopDiscountBuyRspMsg];
    ShopChooseInfo: [CmdShopChooseInfoReqMsg, CmdShopChooseInfoRspMsg];
    ShopChooseBuy: [CmdShopChooseBuyReqMsg, CmdShopChooseBuyRspMsg];
    ShopChooseExchange: [CmdShopChooseExchangeReqMsg, CmdShopChooseExchangeRspMsg];
    /**
     * Stands apart from the other shops by its prefix but takes the same goods type.
     */
    CompeteShopInfo: [CmdCompeteShopInfoReqMsg, CmdCompeteShopInfoRspMsg];
    CompeteShopBuy: [CmdCompeteShopBuyReqMsg, CmdCompeteShopBuyRspMsg];
    CompeteShopRefresh: [CmdCompeteShopRefreshReqMsg, CmdCompeteShopRefreshRspMsg];
    SoilierTechStudy: [CmdSoilierTechStudyReqMsg, CmdSoilierTechStudyRspMsg];
    SoilierTechLevelUp: [CmdSoilierTechLevelUpReqMsg, CmdSoilierTechLevelUpRspMsg];
    SoilierTechUseDimond: [CmdSoilierTechUseDimondReqMsg, CmdSoilierTechUseDimondRspMsg];
    /**
     * The way to the server's clock outside of the enter answer.
     */
    SystemSyncTime: [CmdSystemSyncTimeReqMsg, CmdSystemSyncTimeRspMsg];
    SystemGm: [CmdSystemGmReqMsg, CmdSystemGmRspMsg];
    SystemResourceConfig: [CmdSystemResourceConfigReqMsg, CmdSystemResourceConfigRspMsg];
    TaskBountyInfo: [CmdTaskBountyInfoReqMsg, CmdTaskBountyInfoRspMsg];
    TaskBountyRewardInfo: [CmdTaskBountyRewardInfoReqMsg, CmdTaskBountyRewardInfoRspMsg];
    TaskBountyTakeReward: [CmdTaskBountyTakeRewardReqMsg, CmdTaskBountyTakeRewardRspMsg];
    TaskInfo: [CmdTaskInfoReqMsg, CmdTaskInfoRspMsg];
    TaskTakeReward: [CmdTaskTakeRewardReqMsg, CmdTaskTakeRewardRspMsg];
    TaskRoleDailyTake: [CmdTaskRoleDailyTakeReqMsg, CmdTaskRoleDailyTakeRspMsg];
    /**
     * Its neighbour TaskSevenDaGiftBuy is spelled without the y, so a stem cannot be put together
     * from a common beginning.
     */
    TaskSevenDayTake: [CmdTaskSevenDayTakeReqMsg, CmdTaskSevenDayTakeRspMsg];
    TaskMilitaryInfo: [CmdTaskMilitaryInfoReqMsg, CmdTaskMilitaryInfoRspMsg];
    TaskPieceInfo: [CmdTaskPieceInfoReqMsg, CmdTaskPieceInfoRspMsg];
    TaskPieceComplete: [CmdTaskPieceCompleteReqMsg, CmdTaskPieceCompleteRspMsg];
    TaskTakePieceReward: [CmdTaskTakePieceRewardReqMsg, CmdTaskTakePieceRewardRspMsg];
    TaskSevenDaGiftBuy: [CmdTaskSevenDaGiftBuyReqMsg, CmdTaskSevenDaGiftBuyRspMsg];
    /**
     * Has to be asked for once by itself, as the enter answer has no tech wrapper.
     */
    TechInfo: [CmdTechInfoReqMsg, CmdTechInfoRspMsg];
    TechLevelUp: [CmdTechLevelUpReqMsg, CmdTechLevelUpRspMsg];
    TechSpeedUp: [CmdTechSpeedUpReqMsg, CmdTechSpeedUpRspMsg];
    TechUseDiamondSpeedUp: [CmdTechUseDiamondSpeedUpReqMsg, CmdTechUseDiamondSpeedUpRspMsg];
    TechLevelUpComplete: [CmdTechLevelUpCompleteReqMsg, CmdTechLevelUpCompleteRspMsg];
    TechTakeReward: [CmdTechTakeRewardReqMsg, CmdTechTakeRewardRspMsg];
    BiochemistryResearchAsk: [CmdBiochemistryResearchAskReqMsg, CmdBiochemistryResearchAskRspMsg];
    BiochemistryResearchHelp: [CmdBiochemistryResearchHelpReqMsg, CmdBiochemistryResearchHelpRspMsg];
    TournamentTopThree: [CmdTournamentTopThreeReqMsg, CmdTournamentTopThreeRspMsg];
    TournamentSignUp: [CmdTournamentSignUpReqMsg, CmdTournamentSignUpRspMsg];
    TournamentGroup: [CmdTournamentGroupReqMsg, CmdTournamentGroupRspMsg];
    TournamentWorship: [CmdTournamentWorshipReqMsg, CmdTournamentWorshipRspMsg];
    TournamentWager: [CmdTournamentWagerReqMsg, CmdTournamentWagerRspMsg];
    TournamentTactics: [CmdTournamentTacticsReqMsg, CmdTournamentTacticsRspMsg];
    WorldCityList: [CmdWorldCityListReqMsg, CmdWorldCityListRspMsg];
    WorldMarchList: [CmdWorldMarchListReqMsg, CmdWorldMarchListRspMsg];
    /**
     * Several march answers carry the same wrapper type, required in some and optional in others,
     * so a shared handler has to accept undefined.
     */
    WorldMarch: [CmdWorldMarchReqMsg, CmdWorldMarchRspMsg];
    WorldMarchSpeed: [CmdWorldMarchSpeedReqMsg, CmdWorldMarchSpeedRspMsg];
    WorldMarchEnd: [CmdWorldMarchEndReqMsg, CmdWorldMarchEndRspMsg];
    WorldReachableCityList: [CmdWorldReachableCityListReqMsg, CmdWorldReachableCityListRspMsg];
    WorldMarchFormationList: [CmdWorldMarchFormationListReqMsg, CmdWorldMarchFormationListRspMsg];
    /**
     * Pairs with WorldDashCityList, which supplies the cities to choose from; retreat has the same
     * two steps.
     */
    WorldHeroDash: [CmdWorldHeroDashReqMsg, CmdWorldHeroDashRspMsg];
    WorldDashCityList: [CmdWorldDashCityListReqMsg, CmdWorldDashCityListRspMsg];
    WorldHeroRetreat: [CmdWorldHeroRetreatReqMsg, CmdWorldHeroRetreatRspMsg];
    WorldRetreatCityList: [CmdWorldRetreatCityListReqMsg, CmdWorldRetreatCityListRspMsg];
    WorldResourceCapture: [CmdWorldResourceCaptureReqMsg, CmdWorldResourceCaptureRspMsg];
    WorldResourceCollect: [CmdWorldResourceCollectReqMsg, CmdWorldResourceCollectRspMsg];
    WorldResourceAction: [CmdWorldResourceActionReqMsg, CmdWorldResourceActionRspMsg];
    WorldResourceSpeedUp: [CmdWorldResourceSpeedUpReqMsg, CmdWorldResourceSpeedUpRspMsg];
    WorldResourceComplete: [CmdWorldResourceCompleteReqMsg, CmdWorldResourceCompleteRspMsg];
    WorldResourceRemove: [CmdWorldResourceRemoveReqMsg, CmdWorldResourceRemoveRspMsg];
    WorldZombieCityList: [CmdWorldZombieCityListReqMsg, CmdWorldZombieCityListRspMsg];
    WorldCityInfo: [CmdWorldCityInfoReqMsg, CmdWorldCityInfoRspMsg];
    /**
     * The answer has a battle and no city wrapper, so a change of the city is not part of it.
     */
    WorldOccupyNpc: [CmdWorldOccupyNpcReqMsg, CmdWorldOccupyNpcRspMsg];
    WorldMonsterInvasion: [CmdWorldMonsterInvasionReqMsg, CmdWorldMonsterInvasionRspMsg];
    WorldClearMonster: [CmdWorldClearMonsterReqMsg, CmdWorldClearMonsterRspMsg];
    WorldMonsterReward: [CmdWorldMonsterRewardReqMsg, CmdWorldMonsterRewardRspMsg];
    /**
     * The last pair has the answer shape of BattleReport, so the same viewer can show both.
     */
    WorldSelectMonsterBattle: [CmdWorldSelectMonsterBattleReqMsg, CmdWorldSelectMonsterBattleRspMsg];
}
/** Every record that the client caches. */
export interface Cached {
    /**
     * Maps each cached record to its type. For every name here there is a key type with _Key
     * added, so code can go from the record's name to Messages[`${name}_Key`].
     */
    CmdActivitySimple: CmdActivitySimple;
    CmdBuilding: CmdBuilding;
    CmdChip: CmdChip;
    CmdEquip: CmdEquip;
    /**
     * Has a key but no CacheAppMsg type, as does CmdTask below; the other records here have both.
     */
    CmdForce: CmdForce;
    CmdFragment: CmdFragment;
    CmdGuide: CmdGuide;
    CmdHero: CmdHero;
    CmdItem: CmdItem;
    CmdAwake: CmdAwake;
    CmdRemind: CmdRemind;
    /**
     * One record without an id, so a lookup takes no key fields, while the other caches need at
     * least one.
     */
    CmdRole: CmdRole;
    CmdSoldier: CmdSoldier;
    CmdSoldierTech: CmdSoldierTech;
    CmdTask: CmdTask;
    CmdTaskType: CmdTaskType;
    CmdTech: CmdTech;
    CmdTitle: CmdTitle;
    CmdWorldCity: CmdWorldCity;
    CmdWorldResource: CmdWorldResource;
    /**
     * Needs two key fields, hero and role; a cache that used just the first would let marches of
     * different players overwrite each other.
     */
    CmdMarch: CmdMarch;
}
