import { CityType } from '#app/game/model/world/cityRules';
import { goodsId, goodsList, hour, int, list, orNone, picture, ref, rowOf, settings, text } from '#tools/ref/table';
import { goalsOf, idsOfType } from './_cities';
import { diamond, gold, item, power, supplies } from './_goods';
import { HERO_FRAGMENTS } from './_quality';
import { newEquipment } from './_technologies';
import attribute from './attribute';

const building = ref('building');
const itemId = ref('item');
const techs = list(ref('tech'));
const city = ref('city');
const ints = list(int);

const DEBUFFS = (['burning', 'poisoned', 'stunned', 'confused'] as const).map((key) => rowOf(attribute, key).id);

/** Settings of the whole game. */
export default settings({
    // Buildings with a use of their own.
    mainBuildingId: [building, 320001],
    cityHallBuildingId: [building, 320001],
    infantryBuildingId: [building, 310001],
    stableBuildingId: [building, 310002],
    archersBuildingId: [building, 310003],
    magicianBuildingId: [building, 310004],
    graduateSchollBuildingId: [building, 320002],
    /** The supermarket. */
    policeOfficeBuildingId: [building, 320003],
    buildCoreBuildingId: [building, 320004],
    forgingBuildingId: [building, 320005],
    bankBuildingId: [building, 330001],

    // Income and production.
    /** Minutes that a building goes on earning while nobody collects. */
    buildMaxProduceTime: [int, 480],
    /** Gold of one tap on the bank, before rank and research add to it. */
    bankProduce: [int, 50],
    /** Taps that the bank counts in a day. */
    maxCollectBank: [int, 2000],
    /** Seconds that a diamond takes off a training, a research, the work on a city or on a world resource. */
    soldierSpeedUpCdCost: [int, 60],
    techSpeedUpCdCost: [int, 60],
    cityBuildSpeedUpCdCost: [int, 60],
    worldResourceSpeedUpCdCost: [int, 60],
    /** Items that the dialog for too little gold offers. */
    moneyInsufficientItem: [list(itemId), [210002, 210003, 210004]],
    /** Diamonds of one order that speeds up training, how many there are in a day, and milliseconds that one lasts. */
    produceOrderCostDiamond: [int, 200],
    produceOrderMaxNum: [int, 3],
    produceOrderTime: [int, 6 * 3_600_000],
    /** Research that raises the level of a kind of soldiers, by one each. */
    infantryTechList: [techs, newEquipment],
    cavalryTechList: [techs, newEquipment],
    archerTechList: [techs, newEquipment],
    chariotTechList: [techs, newEquipment],

    // The bag and the boxes.
    /** The most items used at once. */
    bagAutoUseMaxNum: [int, 100],
    openBoxNum: [int, 10],
    firstOpenBoxReward: [goodsList, [item('罐头', 5)]],
    redPacketId: [itemId, 210002],

    // Heroes.
    /** Grade of a hero and rank of the player from which on a hero takes a second general. */
    heroGradeLimit: [int, 90],
    heroMilitaryLimit: [int, 9],
    /** Prices of the first rebirth, of the second, and so on; or the items that pay one. */
    heroResetDiamond: [ints, [100, 200, 300, 500]],
    heroResetItem: [goodsList, [item('空白履历', 1)]],
    heroSkillResetDiamond: [int, 200],
    heroSkillResetItemId: [itemId, 212009],
    strategyResetConsume: [goodsList, [diamond(200)]],
    /** Power for each fragment that is taken apart. */
    heroDecomposeElectricity: [int, 500],
    /** Fragments that make a hero, by quality. */
    heroCompose: [ints, HERO_FRAGMENTS],
    /** Thousandths that each level adds to a hero. */
    heroLevelRate: [int, 10],
    heroLevelTips: [int, 10],
    heroSoldierConsume: [goodsList, [supplies(10)]],
    /** Skills that the lists of learnable skills leave out. */
    ignoreSkill: [list(ref('skill')), []],
    ignoreHeroSkill: [list(ref('skill')), []],
    hailSkill: [list(ref('skill')), []],
    seasonSkillLimit: [ints, [5, 6]],
    /** Colours that count as stars of their own: blue, purple, orange, red. */
    starTypes: [ints, [0, 1, 2, 3]],
    maleDefaultHeadIcon: [picture, 'ui://图标_玩家/男'],
    maleDefaultHeadIconSmall: [picture, 'ui://图标_玩家/男'],
    femaleDefaultHeadIcon: [picture, 'ui://图标_玩家/女'],
    femaleDefaultHeadIconSmall: [picture, 'ui://图标_玩家/女'],

    // The auction of heroes.
    /** The day of its start on servers of the old schedule, and on all others. */
    heroAuctionServerOpenDay: [ints, [3, 2]],
    heroAuctionFloorPrice: [int, 5000],
    heroAuctionAddPrice: [int, 100],
    heroAuctionTimes: [int, 1],
    heroAuctionOdds: [int, 1000],

    // Marches and battles.
    /** March teams without any privilege, and at most. */
    defaultFormationNum: [int, 2],
    limitFormationNumber: [int, 6],
    /** Thousandths of its soldiers that a hero needs to march against a city. */
    marchSoldierLimit: [int, 500],
    /** Seconds in which a march can be called back. */
    marchBackTime: [int, 15],
    /** Map pixels that a march makes in a second. */
    marchSpeed: [int, 20],
    /** Diamonds that double the speed of a march, or bring it there at once. */
    marchSpeedCost: [int, 50],
    marchSuperSpeedCost: [int, 200],
    marchSpeedUpItemList: [list(itemId), [211001, 211002]],
    /** Thousandths by which marches between own cities are faster. */
    cityBelongMarchAdd: [int, 200],
    /** The day from which on the secret paths are open, and seconds that a march on one takes. */
    SrcretPathOpenDay: [int, 10],
    secretMarchTime: [int, 60],
    initArmyNUmber: [int, 100],
    armyToplimit: [int, 1_000_000],
    guideArmyS: [ints, []],
    /** Seconds between two battles for a city. */
    cityBattleDelay: [int, 5],
    /** The least and the most that a battle costs both sides, in thousandths of their soldiers. */
    battleArmyReduceValue: [ints, [50, 150]],
    battleArmyReduceRatio: [int, 1000],
    battleAttributeType: [ints, [1, 2, 3, 4]],
    /** Thousandths that shape the damage of one blow. */
    attackRate: [int, 1000],
    critAdd: [int, 500],
    blockAdd: [int, 500],
    killRate: [int, 1000],
    dieRate: [int, 300],
    reduceTime: [int, 10],
    /** States that can be taken off again. */
    debuffs: [list(ref('skillBuff')), DEBUFFS],
    /** Thousandths of the merit for soldiers of players, and for those of nobody. */
    roleRatio: [int, 1000],
    npcRatio: [int, 250],
    /** Heroes tire who beat one after the other: the most that they can, and thousandths that each time costs their harm, and that of their skills once more. */
    pychaLimit: [int, 10],
    pychaReduceRatio: [int, 30],
    pychaReduceSkillRatio: [int, 30],
    /** The drum before a battle: seconds that it beats, and what a beat costs. */
    beatDrumBattleTime: [int, 60],
    beatDrumDiamond: [int, 50],
    beatDrumItemId: [itemId, 210052],
    /** The first and the last hour of double merit. */
    double_combat_merit_open: [list(hour), [20, 22]],

    // Cities of the world.
    /** Cities that yield diamonds: how many an hour, and for how many hours they wait. */
    diamondSalaryCityList: [list(city), idsOfType(CityType.diamonds)],
    hourDiamond: [int, 10],
    maxHour: [int, 12],
    /** The golden city of each force. */
    goldenCityID: [list(city), ([1, 2, 3] as const).map((force) => goalsOf(force).at(-2)!)],
    /** Seconds of one turn at building a city, what it costs and gives. */
    cityBuildConsumeTime: [int, 600],
    cityBuildConsumeAchievement: [int, 100],
    cityBuildReward: [goodsList, [power(1000)]],
    castellenSalaryHour: [hour, 22],
    praetorianTime: [int, 3600],
    radarBoundaryValue: [int, 100],

    // The force.
    /** Hours of the day at which salaries are paid, and until which they can be taken on the next one. */
    forceSalarySendHour: [hour, 12],
    forceTakeSalaryHour: [hour, 12],
    /** The treasury: the hour at which it is shared out, days between, into how many shares at least, and the most diamonds of one. */
    forceRewardHour: [hour, 22],
    forceRewardPeriod: [int, 4],
    minForceRewardLevel: [int, 50],
    maxForceRewardDiamond: [int, 1800],
    /** For choosing the force that has the fewest players. */
    recommendForceReward: [goodsList, [diamond(100)]],
    /** Seconds between two impeachments of the leader, and the diamonds that one costs. */
    impeachLeaderCDTime: [int, 86400],
    impeachLeaderCostDiamond: [int, 500],
    /** How often others can help with a research. */
    helpTimes: [int, 5],

    // The defence line.
    /** Seconds of idle income that count. */
    pveMaxCollectTime: [int, 12 * 3600],
    /** Seconds without a sign of life after which a player counts as away. */
    outLineTime: [int, 300],
    duplicateParams: [ints, []],

    // Chat and mail.
    /** The longest message, how many may be sent within five seconds, and how often the same one in a row. */
    chatContentLimit: [int, 50],
    chatSendLimit: [int, 3],
    chatSameSendLimit: [int, 3],
    /** Typed in the chat, it opens the developers' panel with the button for emoji. */
    gmAccessCode: [text, 'plomwik'],
    /** Shown where nobody has written yet. */
    systemAsk: [text, '市长，欢迎来到长夜之城。说点什么吧，夜里有人听着。'],
    mailMaxNum: [int, 100],
    mailBattleMaxNum: [int, 100],
    mailBattleMaxShowNum: [int, 50],

    // Rewards and prices of single features.
    changeNameConsume: [int, 200],
    /** For watching the opening film to its end. */
    cgReward: [goodsList, [diamond(50)]],
    /** Lies in the first mail. */
    welcomeReward: [goodsList, [diamond(50), item('罐头', 3)]],
    /** Yuan that open the paid track of combat merit, what it shows, and what it gives at once. */
    achievementBountyRechargeMoney: [int, 98],
    achievementBountyRewards: [goodsList, [diamond(980), diamond(3000)]],
    achievementBountyRechargeRewards: [goodsList, [diamond(980)]],
    bountyActiveReward: [goodsList, [diamond(300)]],
    taskSevenRewardDay: [int, 7],
    gameResetCommon: [goodsList, [gold(100_000)]],
    shopSelfSpecial: [list(goodsId), []],
    graduateChipId: [orNone(ref('chip')), 0],
});
