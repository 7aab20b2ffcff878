/* Generated from content/ref/ by `npm run generate`. */
import { RefMgrGuideBase } from '#framework/ref/RefMgrGuideBase';
import { RefMgrs } from '#framework/ref/RefMgrs';

/**
 * Gives each config table a row type and a named getter. Row takes a table module's type and
 * narrows it to one element of the rows array in its default export. RefRows files those row types
 * under the table names, and RefBase passes RefRows to RefMgrs as its type argument, so the
 * inherited mgr is typed from the same set of names. At run time a getter only hands its table's
 * name to mgr, with RefMgrGuideBase added for the guide tables, and returns the result. The
 * interface and the class must list the same names for this to hold together.
 */
type Row<File extends { default: { rows: readonly object[] } }> = File['default']['rows'][number];

/** What a row of each table holds. */
export interface RefRows {
    /**
     * Row resolves this in three steps: the module's type, then its default export, then rows
     * indexed by number. If rows had the type { id: number }[], the entry would be { id: number }.
     * The constraint on Row demands an object array at default.rows, so a table module with
     * another shape fails to compile on its own line here and not somewhere in the code that reads
     * it.
     */
    achievementReward: Row<typeof import('#content/ref/achievementReward')>;
    /**
     * An import inside typeof in a type position is erased when the code is compiled. Listing a
     * table here therefore loads no data and adds nothing to what runs; it only tells the type
     * checker what a row looks like. Replacing it with an ordinary value import would pull the
     * table's content into the module graph.
     */
    achievementSeasonRank: Row<typeof import('#content/ref/achievementSeasonRank')>;
    /**
     * The columns aren't written out here because they are derived from the table itself. When a
     * column is renamed or removed in the content, this entry follows without an edit, and the
     * type checker then reports each typed read of the old column.
     */
    achievementYearRank: Row<typeof import('#content/ref/achievementYearRank')>;
    /**
     * Indexing by number gives one type that covers every row. If the rows of a table don't all
     * share the same columns, that type is wider than any single row, and a column found in only
     * some of them has to be checked for undefined before use.
     */
    activityCalendar: Row<typeof import('#content/ref/activityCalendar')>;
    activityConfig: Row<typeof import('#content/ref/activityConfig')>;
    activityIcon: Row<typeof import('#content/ref/activityIcon')>;
    activityOpen: Row<typeof import('#content/ref/activityOpen')>;
    /**
     * These three suffixed tables have no plain ageAppropriate beside them, so code that picks one
     * by suffix has no unsuffixed table to fall back on.
     */
    ageAppropriate_brastova: Row<typeof import('#content/ref/ageAppropriate_brastova')>;
    ageAppropriate_kelmi: Row<typeof import('#content/ref/ageAppropriate_kelmi')>;
    ageAppropriate_sarnika: Row<typeof import('#content/ref/ageAppropriate_sarnika')>;
    /**
     * The plain table is a separate entry next to its suffixed ones. Nothing here links agreement1
     * to agreement1_kelmi: neither type extends the other, and falling back from a suffixed table
     * to the plain one is up to the caller.
     */
    agreement1: Row<typeof import('#content/ref/agreement1')>;
    agreement1_brastova: Row<typeof import('#content/ref/agreement1_brastova')>;
    agreement1_kelmi: Row<typeof import('#content/ref/agreement1_kelmi')>;
    agreement1_sarnika: Row<typeof import('#content/ref/agreement1_sarnika')>;
    /**
     * The next key starts with this whole name, so a prefix test such as
     * startsWith('agreement1_tolva') matches both tables. Compare full names when choosing between
     * them.
     */
    agreement1_tolva: Row<typeof import('#content/ref/agreement1_tolva')>;
    agreement1_tolvavarrowin: Row<typeof import('#content/ref/agreement1_tolvavarrowin')>;
    /**
     * The suffixes differ from those of agreement1: that group has five suffixed tables and this
     * one has four, with no agreement2_sarnika. A name put together from 'agreement2_' and a
     * suffix that works for agreement1 may thus not be a key of RefRows.
     */
    agreement2: Row<typeof import('#content/ref/agreement2')>;
    agreement2_brastova: Row<typeof import('#content/ref/agreement2_brastova')>;
    agreement2_kelmi: Row<typeof import('#content/ref/agreement2_kelmi')>;
    agreement2_tolva: Row<typeof import('#content/ref/agreement2_tolva')>;
    agreement2_tolvavarrowin: Row<typeof import('#content/ref/agreement2_tolvavarrowin')>;
    arenaConfig: Row<typeof import('#content/ref/arenaConfig')>;
    arenaType: Row<typeof import('#content/ref/arenaType')>;
    army: Row<typeof import('#content/ref/army')>;
    attackReduce: Row<typeof import('#content/ref/attackReduce')>;
    attribute: Row<typeof import('#content/ref/attribute')>;
    audio: Row<typeof import('#content/ref/audio')>;
    awakeItemGetWay: Row<typeof import('#content/ref/awakeItemGetWay')>;
    bandit: Row<typeof import('#content/ref/bandit')>;
    banditArmy: Row<typeof import('#content/ref/banditArmy')>;
    banditConfig: Row<typeof import('#content/ref/banditConfig')>;
    battle: Row<typeof import('#content/ref/battle')>;
    bigNum: Row<typeof import('#content/ref/bigNum')>;
    bountyGoods: Row<typeof import('#content/ref/bountyGoods')>;
    /**
     * The bountyLevel tables exist only with a suffix. There is no plain bountyLevel key, so a
     * caller has to settle on 1, 2, 3 or season_2 before it can ask for a table.
     */
    bountyLevel_1: Row<typeof import('#content/ref/bountyLevel_1')>;
    bountyLevel_2: Row<typeof import('#content/ref/bountyLevel_2')>;
    bountyLevel_3: Row<typeof import('#content/ref/bountyLevel_3')>;
    /**
     * Not the same table as bountyLevel_2. Both names end in _2, so code that takes the text after
     * the last underscore gets "2" for each and can't tell them apart.
     */
    bountyLevel_season_2: Row<typeof import('#content/ref/bountyLevel_season_2')>;
    building: Row<typeof import('#content/ref/building')>;
    buildingConfig: Row<typeof import('#content/ref/buildingConfig')>;
    buildingLevel: Row<typeof import('#content/ref/buildingLevel')>;
    buildingLot: Row<typeof import('#content/ref/buildingLot')>;
    buildingQuality: Row<typeof import('#content/ref/buildingQuality')>;
    buildingStar: Row<typeof import('#content/ref/buildingStar')>;
    campaign: Row<typeof import('#content/ref/campaign')>;
    castTreasureLottery: Row<typeof import('#content/ref/castTreasureLottery')>;
    castTreasureShop: Row<typeof import('#content/ref/castTreasureShop')>;
    centerConfig: Row<typeof import('#content/ref/centerConfig')>;
    chip: Row<typeof import('#content/ref/chip')>;
    chipConfig: Row<typeof import('#content/ref/chipConfig')>;
    /**
     * The chip tables have drawcard counterparts further down, but the letter case changes:
     * chipDrawcardPool against drawcardPool. Putting 'chip' in front of 'drawcardPool' gives
     * chipdrawcardPool, which is not a key.
     */
    chipDrawcardPool: Row<typeof import('#content/ref/chipDrawcardPool')>;
    chipDrawcardPro: Row<typeof import('#content/ref/chipDrawcardPro')>;
    chipEquipType: Row<typeof import('#content/ref/chipEquipType')>;
    chipType: Row<typeof import('#content/ref/chipType')>;
    chooseShop: Row<typeof import('#content/ref/chooseShop')>;
    /**
     * The number follows the name directly here, without the underscore used by keys such as
     * heroAuction_1. A shared helper that builds numbered names has to allow for both forms:
     * chooseShopCoin1 to chooseShopCoin5, but heroAuction_1 to heroAuction_6.
     */
    chooseShopCoin1: Row<typeof import('#content/ref/chooseShopCoin1')>;
    chooseShopCoin2: Row<typeof import('#content/ref/chooseShopCoin2')>;
    chooseShopCoin3: Row<typeof import('#content/ref/chooseShopCoin3')>;
    chooseShopCoin4: Row<typeof import('#content/ref/chooseShopCoin4')>;
    chooseShopCoin5: Row<typeof import('#content/ref/chooseShopCoin5')>;
    city: Row<typeof import('#content/ref/city')>;
    cityBuild: Row<typeof import('#content/ref/cityBuild')>;
    cityBuildEffect: Row<typeof import('#content/ref/cityBuildEffect')>;
    /**
     * TypeScript compares row types by shape, not by table name. If two tables such as
     * cityBuildLevel and buildingLevel have compatible columns, a row of one is accepted where a
     * row of the other is expected, so the type checker won't catch every mix-up between similarly
     * named tables.
     */
    cityBuildLevel: Row<typeof import('#content/ref/cityBuildLevel')>;
    cityIncomeRanking: Row<typeof import('#content/ref/cityIncomeRanking')>;
    cityType: Row<typeof import('#content/ref/cityType')>;
    competeConfig: Row<typeof import('#content/ref/competeConfig')>;
    competeGoods: Row<typeof import('#content/ref/competeGoods')>;
    competeNpc: Row<typeof import('#content/ref/competeNpc')>;
    competeRanking: Row<typeof import('#content/ref/competeRanking')>;
    competeRankingReward: Row<typeof import('#content/ref/competeRankingReward')>;
    competeRefresh: Row<typeof import('#content/ref/competeRefresh')>;
    condition: Row<typeof import('#content/ref/condition')>;
    corpseInvasion: Row<typeof import('#content/ref/corpseInvasion')>;
    corpseInvasionConfig: Row<typeof import('#content/ref/corpseInvasionConfig')>;
    corpseInvasionInfo: Row<typeof import('#content/ref/corpseInvasionInfo')>;
    corpseInvasionRanking: Row<typeof import('#content/ref/corpseInvasionRanking')>;
    cureAida: Row<typeof import('#content/ref/cureAida')>;
    dailyGift: Row<typeof import('#content/ref/dailyGift')>;
    diamondSupply: Row<typeof import('#content/ref/diamondSupply')>;
    discountShop: Row<typeof import('#content/ref/discountShop')>;
    drawcard: Row<typeof import('#content/ref/drawcard')>;
    drawcardCondition: Row<typeof import('#content/ref/drawcardCondition')>;
    /**
     * This key and chipDrawcardPool lead to different modules, and the same goes for drawcardPro
     * and chipDrawcardPro. An id read from one group must be looked up in that same group, since
     * nothing here ties the two together.
     */
    drawcardPool: Row<typeof import('#content/ref/drawcardPool')>;
    drawcardPro: Row<typeof import('#content/ref/drawcardPro')>;
    drawcardType: Row<typeof import('#content/ref/drawcardType')>;
    duplicateArmy: Row<typeof import('#content/ref/duplicateArmy')>;
    duplicateBox: Row<typeof import('#content/ref/duplicateBox')>;
    duplicateChapter: Row<typeof import('#content/ref/duplicateChapter')>;
    duplicateSection: Row<typeof import('#content/ref/duplicateSection')>;
    effectHead: Row<typeof import('#content/ref/effectHead')>;
    emoji: Row<typeof import('#content/ref/emoji')>;
    endTreasure: Row<typeof import('#content/ref/endTreasure')>;
    endTreasureReward: Row<typeof import('#content/ref/endTreasureReward')>;
    equip: Row<typeof import('#content/ref/equip')>;
    equipConfig: Row<typeof import('#content/ref/equipConfig')>;
    equipLevel: Row<typeof import('#content/ref/equipLevel')>;
    equipQuality: Row<typeof import('#content/ref/equipQuality')>;
    equipRefine: Row<typeof import('#content/ref/equipRefine')>;
    equipSuitEffect: Row<typeof import('#content/ref/equipSuitEffect')>;
    equipTalent: Row<typeof import('#content/ref/equipTalent')>;
    equipType: Row<typeof import('#content/ref/equipType')>;
    exploreConfig: Row<typeof import('#content/ref/exploreConfig')>;
    exploreEvent: Row<typeof import('#content/ref/exploreEvent')>;
    fabulouslyRich: Row<typeof import('#content/ref/fabulouslyRich')>;
    fabulouslyRichRank: Row<typeof import('#content/ref/fabulouslyRichRank')>;
    fabulouslyRichReward: Row<typeof import('#content/ref/fabulouslyRichReward')>;
    fakeTreasure: Row<typeof import('#content/ref/fakeTreasure')>;
    force: Row<typeof import('#content/ref/force')>;
    forceAchievementRank: Row<typeof import('#content/ref/forceAchievementRank')>;
    forceBuff: Row<typeof import('#content/ref/forceBuff')>;
    forceTreasureLevel: Row<typeof import('#content/ref/forceTreasureLevel')>;
    functionLimit: Row<typeof import('#content/ref/functionLimit')>;
    gameConfig: Row<typeof import('#content/ref/gameConfig')>;
    gameOrder: Row<typeof import('#content/ref/gameOrder')>;
    gameRule: Row<typeof import('#content/ref/gameRule')>;
    /**
     * A property may have this name because goto is not a reserved word in JavaScript, and
     * property names are not limited by reserved words in any case. Both rows.goto and
     * rows['goto'] are valid.
     */
    goto: Row<typeof import('#content/ref/goto')>;
    /**
     * From here to guideStep_9005 the modules lie in the guide subfolder. The key leaves the
     * folder out, so guide/guideConfig is known simply as guideConfig. These are also the tables
     * whose getters pass RefMgrGuideBase, so folder and manager class go together.
     */
    guideConfig: Row<typeof import('#content/ref/guide/guideConfig')>;
    /**
     * Because the folder is dropped from the key, all tables share one flat set of names. A table
     * in guide/ with the same file name as one directly under content/ref/ would produce the same
     * key twice, which an interface does not allow.
     */
    guideSection: Row<typeof import('#content/ref/guide/guideSection')>;
    /**
     * The steps are split over one table per number, and each number is part of the key. The order
     * of the entries is that of strings, not of numbers: 1000 is followed by 100000 and 10001, and
     * 1002 comes only after 10019. Code that needs the numeric order has to parse the suffix and
     * sort by it.
     */
    guideStep_1000: Row<typeof import('#content/ref/guide/guideStep_1000')>;
    /**
     * Six digits, not five: this is 100000, and there is no guideStep_10000. It stands before
     * 10001 because the two strings first differ at the fifth character, where 0 sorts before 1.
     */
    guideStep_100000: Row<typeof import('#content/ref/guide/guideStep_100000')>;
    /**
     * The numbers from 10001 to 10024 are all present, though the list is broken by 1002, which
     * falls between 10019 and 10020.
     */
    guideStep_10001: Row<typeof import('#content/ref/guide/guideStep_10001')>;
    guideStep_10002: Row<typeof import('#content/ref/guide/guideStep_10002')>;
    guideStep_10003: Row<typeof import('#content/ref/guide/guideStep_10003')>;
    guideStep_10004: Row<typeof import('#content/ref/guide/guideStep_10004')>;
    guideStep_10005: Row<typeof import('#content/ref/guide/guideStep_10005')>;
    guideStep_10006: Row<typeof import('#content/ref/guide/guideStep_10006')>;
    guideStep_10007: Row<typeof import('#content/ref/guide/guideStep_10007')>;
    guideStep_10008: Row<typeof import('#content/ref/guide/guideStep_10008')>;
    guideStep_10009: Row<typeof import('#content/ref/guide/guideStep_10009')>;
    guideStep_10010: Row<typeof import('#content/ref/guide/guideStep_10010')>;
    guideStep_10011: Row<typeof import('#content/ref/guide/guideStep_10011')>;
    guideStep_10012: Row<typeof import('#content/ref/guide/guideStep_10012')>;
    guideStep_10013: Row<typeof import('#content/ref/guide/guideStep_10013')>;
    guideStep_10014: Row<typeof import('#content/ref/guide/guideStep_10014')>;
    guideStep_10015: Row<typeof import('#content/ref/guide/guideStep_10015')>;
    guideStep_10016: Row<typeof import('#content/ref/guide/guideStep_10016')>;
    guideStep_10017: Row<typeof import('#content/ref/guide/guideStep_10017')>;
    guideStep_10018: Row<typeof import('#content/ref/guide/guideStep_10018')>;
    guideStep_10019: Row<typeof import('#content/ref/guide/guideStep_10019')>;
    /**
     * Placed by string order: "1002" is a prefix of "10020" and so comes just before it. By number
     * it belongs between 1000 and 1100.
     */
    guideStep_1002: Row<typeof import('#content/ref/guide/guideStep_1002')>;
    guideStep_10020: Row<typeof import('#content/ref/guide/guideStep_10020')>;
    guideStep_10021: Row<typeof import('#content/ref/guide/guideStep_10021')>;
    guideStep_10022: Row<typeof import('#content/ref/guide/guideStep_10022')>;
    guideStep_10023: Row<typeof import('#content/ref/guide/guideStep_10023')>;
    guideStep_10024: Row<typeof import('#content/ref/guide/guideStep_10024')>;
    /**
     * From here on the steps are four digits long, so string order and numeric order agree up to
     * 9005. The spacing is mostly 100 but not regular, so the next table can't be found by adding
     * 100 to the current number.
     */
    guideStep_1100: Row<typeof import('#content/ref/guide/guideStep_1100')>;
    guideStep_1200: Row<typeof import('#content/ref/guide/guideStep_1200')>;
    guideStep_1300: Row<typeof import('#content/ref/guide/guideStep_1300')>;
    guideStep_1400: Row<typeof import('#content/ref/guide/guideStep_1400')>;
    guideStep_1500: Row<typeof import('#content/ref/guide/guideStep_1500')>;
    guideStep_1600: Row<typeof import('#content/ref/guide/guideStep_1600')>;
    guideStep_1700: Row<typeof import('#content/ref/guide/guideStep_1700')>;
    /**
     * One of several numbers that fall between the hundreds, like 1950, 2350 and 2650. A loop over
     * multiples of 100 would pass over it.
     */
    guideStep_1750: Row<typeof import('#content/ref/guide/guideStep_1750')>;
    guideStep_1800: Row<typeof import('#content/ref/guide/guideStep_1800')>;
    guideStep_1900: Row<typeof import('#content/ref/guide/guideStep_1900')>;
    guideStep_1950: Row<typeof import('#content/ref/guide/guideStep_1950')>;
    guideStep_2000: Row<typeof import('#content/ref/guide/guideStep_2000')>;
    guideStep_2100: Row<typeof import('#content/ref/guide/guideStep_2100')>;
    guideStep_2200: Row<typeof import('#content/ref/guide/guideStep_2200')>;
    guideStep_2300: Row<typeof import('#content/ref/guide/guideStep_2300')>;
    guideStep_2350: Row<typeof import('#content/ref/guide/guideStep_2350')>;
    guideStep_2400: Row<typeof import('#content/ref/guide/guideStep_2400')>;
    /**
     * There is no 2500: the numbers go from 2400 straight to 2600. A computed name has to be
     * checked against the known keys before it is used.
     */
    guideStep_2600: Row<typeof import('#content/ref/guide/guideStep_2600')>;
    guideStep_2650: Row<typeof import('#content/ref/guide/guideStep_2650')>;
    guideStep_2700: Row<typeof import('#content/ref/guide/guideStep_2700')>;
    guideStep_2800: Row<typeof import('#content/ref/guide/guideStep_2800')>;
    guideStep_2900: Row<typeof import('#content/ref/guide/guideStep_2900')>;
    guideStep_3000: Row<typeof import('#content/ref/guide/guideStep_3000')>;
    guideStep_3001: Row<typeof import('#content/ref/guide/guideStep_3001')>;
    guideStep_3100: Row<typeof import('#content/ref/guide/guideStep_3100')>;
    guideStep_3200: Row<typeof import('#content/ref/guide/guideStep_3200')>;
    guideStep_3300: Row<typeof import('#content/ref/guide/guideStep_3300')>;
    guideStep_3400: Row<typeof import('#content/ref/guide/guideStep_3400')>;
    guideStep_3500: Row<typeof import('#content/ref/guide/guideStep_3500')>;
    guideStep_3600: Row<typeof import('#content/ref/guide/guideStep_3600')>;
    guideStep_3700: Row<typeof import('#content/ref/guide/guideStep_3700')>;
    guideStep_3800: Row<typeof import('#content/ref/guide/guideStep_3800')>;
    guideStep_3850: Row<typeof import('#content/ref/guide/guideStep_3850')>;
    /**
     * Only one above its neighbour 3850, yet a table of its own. Rounding a number down to the
     * nearest 50 would land on guideStep_3850 and miss this one.
     */
    guideStep_3851: Row<typeof import('#content/ref/guide/guideStep_3851')>;
    guideStep_3900: Row<typeof import('#content/ref/guide/guideStep_3900')>;
    guideStep_3950: Row<typeof import('#content/ref/guide/guideStep_3950')>;
    guideStep_4000: Row<typeof import('#content/ref/guide/guideStep_4000')>;
    guideStep_4100: Row<typeof import('#content/ref/guide/guideStep_4100')>;
    guideStep_4200: Row<typeof import('#content/ref/guide/guideStep_4200')>;
    guideStep_4300: Row<typeof import('#content/ref/guide/guideStep_4300')>;
    guideStep_4400: Row<typeof import('#content/ref/guide/guideStep_4400')>;
    guideStep_4500: Row<typeof import('#content/ref/guide/guideStep_4500')>;
    guideStep_4600: Row<typeof import('#content/ref/guide/guideStep_4600')>;
    guideStep_4700: Row<typeof import('#content/ref/guide/guideStep_4700')>;
    guideStep_4800: Row<typeof import('#content/ref/guide/guideStep_4800')>;
    guideStep_4900: Row<typeof import('#content/ref/guide/guideStep_4900')>;
    guideStep_5000: Row<typeof import('#content/ref/guide/guideStep_5000')>;
    guideStep_5100: Row<typeof import('#content/ref/guide/guideStep_5100')>;
    guideStep_5200: Row<typeof import('#content/ref/guide/guideStep_5200')>;
    guideStep_5300: Row<typeof import('#content/ref/guide/guideStep_5300')>;
    guideStep_5400: Row<typeof import('#content/ref/guide/guideStep_5400')>;
    guideStep_5500: Row<typeof import('#content/ref/guide/guideStep_5500')>;
    guideStep_5600: Row<typeof import('#content/ref/guide/guideStep_5600')>;
    guideStep_5700: Row<typeof import('#content/ref/guide/guideStep_5700')>;
    guideStep_5800: Row<typeof import('#content/ref/guide/guideStep_5800')>;
    guideStep_5900: Row<typeof import('#content/ref/guide/guideStep_5900')>;
    guideStep_6000: Row<typeof import('#content/ref/guide/guideStep_6000')>;
    guideStep_6050: Row<typeof import('#content/ref/guide/guideStep_6050')>;
    guideStep_6100: Row<typeof import('#content/ref/guide/guideStep_6100')>;
    guideStep_6200: Row<typeof import('#content/ref/guide/guideStep_6200')>;
    guideStep_6300: Row<typeof import('#content/ref/guide/guideStep_6300')>;
    /**
     * The numbers skip 6400, going from 6300 to 6500.
     */
    guideStep_6500: Row<typeof import('#content/ref/guide/guideStep_6500')>;
    guideStep_6600: Row<typeof import('#content/ref/guide/guideStep_6600')>;
    guideStep_6700: Row<typeof import('#content/ref/guide/guideStep_6700')>;
    guideStep_6800: Row<typeof import('#content/ref/guide/guideStep_6800')>;
    guideStep_6900: Row<typeof import('#content/ref/guide/guideStep_6900')>;
    guideStep_7000: Row<typeof import('#content/ref/guide/guideStep_7000')>;
    guideStep_7100: Row<typeof import('#content/ref/guide/guideStep_7100')>;
    guideStep_7200: Row<typeof import('#content/ref/guide/guideStep_7200')>;
    guideStep_7300: Row<typeof import('#content/ref/guide/guideStep_7300')>;
    guideStep_7400: Row<typeof import('#content/ref/guide/guideStep_7400')>;
    guideStep_7500: Row<typeof import('#content/ref/guide/guideStep_7500')>;
    guideStep_7600: Row<typeof import('#content/ref/guide/guideStep_7600')>;
    guideStep_7700: Row<typeof import('#content/ref/guide/guideStep_7700')>;
    guideStep_7800: Row<typeof import('#content/ref/guide/guideStep_7800')>;
    guideStep_7900: Row<typeof import('#content/ref/guide/guideStep_7900')>;
    guideStep_8000: Row<typeof import('#content/ref/guide/guideStep_8000')>;
    guideStep_8100: Row<typeof import('#content/ref/guide/guideStep_8100')>;
    guideStep_8200: Row<typeof import('#content/ref/guide/guideStep_8200')>;
    guideStep_8300: Row<typeof import('#content/ref/guide/guideStep_8300')>;
    guideStep_8400: Row<typeof import('#content/ref/guide/guideStep_8400')>;
    guideStep_8500: Row<typeof import('#content/ref/guide/guideStep_8500')>;
    guideStep_8600: Row<typeof import('#content/ref/guide/guideStep_8600')>;
    guideStep_8700: Row<typeof import('#content/ref/guide/guideStep_8700')>;
    guideStep_8750: Row<typeof import('#content/ref/guide/guideStep_8750')>;
    guideStep_8751: Row<typeof import('#content/ref/guide/guideStep_8751')>;
    /**
     * The numbers jump from 8751 to 9000 and then run singly up to 9005. The next higher step is
     * 10001, which stands far above because of the string order.
     */
    guideStep_9000: Row<typeof import('#content/ref/guide/guideStep_9000')>;
    guideStep_9001: Row<typeof import('#content/ref/guide/guideStep_9001')>;
    guideStep_9002: Row<typeof import('#content/ref/guide/guideStep_9002')>;
    guideStep_9003: Row<typeof import('#content/ref/guide/guideStep_9003')>;
    guideStep_9004: Row<typeof import('#content/ref/guide/guideStep_9004')>;
    guideStep_9005: Row<typeof import('#content/ref/guide/guideStep_9005')>;
    /**
     * The modules are directly under content/ref/ again from here to the end of the list, so key
     * and file name match with no folder between them.
     */
    hero: Row<typeof import('#content/ref/hero')>;
    heroAttribute: Row<typeof import('#content/ref/heroAttribute')>;
    /**
     * Six numbered tables with no plain heroAuction. Each has its own row type, so code that
     * chooses one by number gets a union of six types and can read without narrowing only the
     * columns that all six have.
     */
    heroAuction_1: Row<typeof import('#content/ref/heroAuction_1')>;
    heroAuction_2: Row<typeof import('#content/ref/heroAuction_2')>;
    heroAuction_3: Row<typeof import('#content/ref/heroAuction_3')>;
    heroAuction_4: Row<typeof import('#content/ref/heroAuction_4')>;
    heroAuction_5: Row<typeof import('#content/ref/heroAuction_5')>;
    heroAuction_6: Row<typeof import('#content/ref/heroAuction_6')>;
    heroComingActivity: Row<typeof import('#content/ref/heroComingActivity')>;
    heroFetters: Row<typeof import('#content/ref/heroFetters')>;
    heroGoods: Row<typeof import('#content/ref/heroGoods')>;
    heroJob: Row<typeof import('#content/ref/heroJob')>;
    heroLevel: Row<typeof import('#content/ref/heroLevel')>;
    heroQuality: Row<typeof import('#content/ref/heroQuality')>;
    heroScore: Row<typeof import('#content/ref/heroScore')>;
    heroSkillOpen: Row<typeof import('#content/ref/heroSkillOpen')>;
    heroStar: Row<typeof import('#content/ref/heroStar')>;
    heroTalent: Row<typeof import('#content/ref/heroTalent')>;
    idConfig: Row<typeof import('#content/ref/idConfig')>;
    intervalAchievement: Row<typeof import('#content/ref/intervalAchievement')>;
    item: Row<typeof import('#content/ref/item')>;
    itemBox: Row<typeof import('#content/ref/itemBox')>;
    itemBoxPro: Row<typeof import('#content/ref/itemBoxPro')>;
    itemType: Row<typeof import('#content/ref/itemType')>;
    kSeven: Row<typeof import('#content/ref/kSeven')>;
    mL: Row<typeof import('#content/ref/mL')>;
    mLChat: Row<typeof import('#content/ref/mLChat')>;
    mLInfo: Row<typeof import('#content/ref/mLInfo')>;
    /**
     * Comes after the keys starting with mL because the order is by character code, in which
     * capitals precede small letters: "L" sorts before "a". An alphabetical sort that ignores case
     * would move it.
     */
    mailTable: Row<typeof import('#content/ref/mailTable')>;
    militaryPrivilege: Row<typeof import('#content/ref/militaryPrivilege')>;
    militaryRank: Row<typeof import('#content/ref/militaryRank')>;
    militaryTask: Row<typeof import('#content/ref/militaryTask')>;
    militaryType: Row<typeof import('#content/ref/militaryType')>;
    moment: Row<typeof import('#content/ref/moment')>;
    moneyGoods: Row<typeof import('#content/ref/moneyGoods')>;
    monsterInvasion: Row<typeof import('#content/ref/monsterInvasion')>;
    monsterInvasionConfig: Row<typeof import('#content/ref/monsterInvasionConfig')>;
    /**
     * A different key from militaryTask, with a module of its own. The spelling is bound to the
     * module path, so changing it means changing the file name, the key, the getter and every use
     * of them together.
     */
    mulitaryTask: Row<typeof import('#content/ref/mulitaryTask')>;
    nameFirst: Row<typeof import('#content/ref/nameFirst')>;
    nameSecond: Row<typeof import('#content/ref/nameSecond')>;
    npcName: Row<typeof import('#content/ref/npcName')>;
    officer: Row<typeof import('#content/ref/officer')>;
    payChannel: Row<typeof import('#content/ref/payChannel')>;
    personalAchievement: Row<typeof import('#content/ref/personalAchievement')>;
    pieceChapter: Row<typeof import('#content/ref/pieceChapter')>;
    pieceTask: Row<typeof import('#content/ref/pieceTask')>;
    playingConfig: Row<typeof import('#content/ref/playingConfig')>;
    praetorian: Row<typeof import('#content/ref/praetorian')>;
    pveItem: Row<typeof import('#content/ref/pveItem')>;
    pveSection: Row<typeof import('#content/ref/pveSection')>;
    pveWeapon: Row<typeof import('#content/ref/pveWeapon')>;
    rechargeConfig: Row<typeof import('#content/ref/rechargeConfig')>;
    rechargeContinuityGift: Row<typeof import('#content/ref/rechargeContinuityGift')>;
    rechargeEmperorEquip: Row<typeof import('#content/ref/rechargeEmperorEquip')>;
    rechargeFirst: Row<typeof import('#content/ref/rechargeFirst')>;
    rechargePayGift: Row<typeof import('#content/ref/rechargePayGift')>;
    /**
     * The two numbered tables are independent entries with no plain rechargeTriggerGift, so a
     * caller must know which number it wants.
     */
    rechargeTriggerGift_1: Row<typeof import('#content/ref/rechargeTriggerGift_1')>;
    rechargeTriggerGift_2: Row<typeof import('#content/ref/rechargeTriggerGift_2')>;
    rechargeValueGift: Row<typeof import('#content/ref/rechargeValueGift')>;
    rechargeWeekCard: Row<typeof import('#content/ref/rechargeWeekCard')>;
    refAllConfig: Row<typeof import('#content/ref/refAllConfig')>;
    /**
     * The six keys that start with res and end in quality are written wholly in lower case, unlike
     * buildingQuality, equipQuality and heroQuality, which are other tables. The case matters
     * twice: keys are case-sensitive, and so are module paths on many file systems, where a path
     * that resolves on one machine can fail on another.
     */
    resbuildquality: Row<typeof import('#content/ref/resbuildquality')>;
    resequipquality: Row<typeof import('#content/ref/resequipquality')>;
    resheroquality: Row<typeof import('#content/ref/resheroquality')>;
    resitemquality: Row<typeof import('#content/ref/resitemquality')>;
    /**
     * Stands among the lower-case quality keys only because of the string order; it is not one of
     * them. A filter on the prefix 'res' alone would take it in, so such a filter should test for
     * the ending as well.
     */
    resourceGoods: Row<typeof import('#content/ref/resourceGoods')>;
    resskillquality: Row<typeof import('#content/ref/resskillquality')>;
    ressoldierquality: Row<typeof import('#content/ref/ressoldierquality')>;
    roleProperty: Row<typeof import('#content/ref/roleProperty')>;
    /**
     * Precedes season_1 because a capital "I" has a lower character code than an underscore.
     */
    seasonIcon: Row<typeof import('#content/ref/seasonIcon')>;
    season_1: Row<typeof import('#content/ref/season_1')>;
    season_2: Row<typeof import('#content/ref/season_2')>;
    /**
     * The word season stands twice: the first is the table's name, the second belongs to the
     * suffix season_2 that is also found on bountyLevel, taskDaily and taskRoleDaily. It is a
     * separate table from season_2, whose suffix is just the number.
     */
    season_season_2: Row<typeof import('#content/ref/season_season_2')>;
    shopConfig: Row<typeof import('#content/ref/shopConfig')>;
    shopFree: Row<typeof import('#content/ref/shopFree')>;
    signAct_1: Row<typeof import('#content/ref/signAct_1')>;
    signAct_2: Row<typeof import('#content/ref/signAct_2')>;
    /**
     * Shares its first letters with signAct_1 and signAct_2 but is not part of that numbered
     * group. A prefix test needs 'signAct' with the capital A to keep it out.
     */
    signalRechargeAct: Row<typeof import('#content/ref/signalRechargeAct')>;
    skill: Row<typeof import('#content/ref/skill')>;
    skillBuff: Row<typeof import('#content/ref/skillBuff')>;
    skillEffect: Row<typeof import('#content/ref/skillEffect')>;
    skillEffectAni: Row<typeof import('#content/ref/skillEffectAni')>;
    skillEffectAniStep: Row<typeof import('#content/ref/skillEffectAniStep')>;
    skillEffectMatchup: Row<typeof import('#content/ref/skillEffectMatchup')>;
    skillGoods: Row<typeof import('#content/ref/skillGoods')>;
    soldier: Row<typeof import('#content/ref/soldier')>;
    soldierConfig: Row<typeof import('#content/ref/soldierConfig')>;
    soldierGrade: Row<typeof import('#content/ref/soldierGrade')>;
    soldierLevel: Row<typeof import('#content/ref/soldierLevel')>;
    soldierTech: Row<typeof import('#content/ref/soldierTech')>;
    specialBox: Row<typeof import('#content/ref/specialBox')>;
    specialBoxReward: Row<typeof import('#content/ref/specialBoxReward')>;
    strategy: Row<typeof import('#content/ref/strategy')>;
    strategyGrade: Row<typeof import('#content/ref/strategyGrade')>;
    suitDesc: Row<typeof import('#content/ref/suitDesc')>;
    sumDiamondsConsume: Row<typeof import('#content/ref/sumDiamondsConsume')>;
    sumRechargeAct: Row<typeof import('#content/ref/sumRechargeAct')>;
    superFundConfig: Row<typeof import('#content/ref/superFundConfig')>;
    superFundReward: Row<typeof import('#content/ref/superFundReward')>;
    /**
     * The taskDaily tables come only with a suffix: 1, 2 or season_2. A plain taskDaily is not a
     * key, although a plain taskRoleDaily is.
     */
    taskDaily_1: Row<typeof import('#content/ref/taskDaily_1')>;
    taskDaily_2: Row<typeof import('#content/ref/taskDaily_2')>;
    taskDaily_season_2: Row<typeof import('#content/ref/taskDaily_season_2')>;
    /**
     * Unlike taskDaily, this group has a plain table beside the suffixed ones. A helper that
     * serves both groups can't count on the unsuffixed name being there.
     */
    taskRoleDaily: Row<typeof import('#content/ref/taskRoleDaily')>;
    taskRoleDaily_1: Row<typeof import('#content/ref/taskRoleDaily_1')>;
    taskRoleDaily_2: Row<typeof import('#content/ref/taskRoleDaily_2')>;
    /**
     * The underscore in v1_6 belongs to the suffix. Splitting at the last underscore would give
     * "6" and leave taskRoleDaily_oldofv1, which is not a key, so the name has to be used whole.
     */
    taskRoleDaily_oldofv1_6: Row<typeof import('#content/ref/taskRoleDaily_oldofv1_6')>;
    taskRoleDaily_season_2: Row<typeof import('#content/ref/taskRoleDaily_season_2')>;
    taskSevenDay: Row<typeof import('#content/ref/taskSevenDay')>;
    /**
     * The gift tables are numbered while taskSevenDay and taskSevenDayReward are not, so of these
     * four tables only the gift ones need a number to be chosen first.
     */
    taskSevenDayGift_1: Row<typeof import('#content/ref/taskSevenDayGift_1')>;
    taskSevenDayGift_2: Row<typeof import('#content/ref/taskSevenDayGift_2')>;
    taskSevenDayReward: Row<typeof import('#content/ref/taskSevenDayReward')>;
    tech: Row<typeof import('#content/ref/tech')>;
    techLevel: Row<typeof import('#content/ref/techLevel')>;
    title: Row<typeof import('#content/ref/title')>;
    totalAchievement: Row<typeof import('#content/ref/totalAchievement')>;
    tournamentAward: Row<typeof import('#content/ref/tournamentAward')>;
    tournamentConfig: Row<typeof import('#content/ref/tournamentConfig')>;
    tournamentNpc: Row<typeof import('#content/ref/tournamentNpc')>;
    visitDesc: Row<typeof import('#content/ref/visitDesc')>;
    /**
     * The three worldEndTreasure tables are apart from endTreasure and endTreasureReward. The
     * ending differs as well, Award here and Reward there, so a name can't be turned from one
     * group to the other by adding or removing 'world'.
     */
    worldEndTreasureAward: Row<typeof import('#content/ref/worldEndTreasureAward')>;
    worldEndTreasureLottery: Row<typeof import('#content/ref/worldEndTreasureLottery')>;
    worldEndTreasureShop: Row<typeof import('#content/ref/worldEndTreasureShop')>;
    worldResource: Row<typeof import('#content/ref/worldResource')>;
    worldResourceType: Row<typeof import('#content/ref/worldResourceType')>;
    /**
     * The entries above and the getters below match one to one, in the same order: 363 keys and
     * 363 getters. A table added to one list has to be added to the other at the same place.
     */
    zombieConfig: Row<typeof import('#content/ref/zombieConfig')>;
}

/** Every config table by name. */
export class RefBase extends RefMgrs<RefRows> {
    /**
     * The getter's name is RefMgr followed by the key exactly as written, with no capital added:
     * achievementReward gives RefMgrachievementReward, not RefMgrAchievementReward. Keeping the
     * rule this strict lets a key be turned into a getter name, and back, by adding or cutting the
     * first six characters.
     */
    get RefMgrachievementReward() { return this.mgr('achievementReward'); }
    /**
     * Being a getter, it is read without parentheses, and every read calls mgr again. Nothing is
     * stored in this class, so whether two reads give the same object is decided in RefMgrs. A
     * loop that needs the manager many times can read it once into a local variable.
     */
    get RefMgrachievementSeasonRank() { return this.mgr('achievementSeasonRank'); }
    /**
     * There is a getter but no setter, so a table's manager can't be replaced by assignment. The
     * type checker rejects it, and in strict code, which includes all modules, it throws a
     * TypeError at run time.
     */
    get RefMgrachievementYearRank() { return this.mgr('achievementYearRank'); }
    /**
     * Accessors of a class live on its prototype, not on the instance. Object.keys, JSON.stringify
     * and object spread on a RefBase therefore don't show these getters, and code that wants to
     * walk all the tables needs another source for their names.
     */
    get RefMgractivityCalendar() { return this.mgr('activityCalendar'); }
    /**
     * No return type is written, so it is inferred from mgr and the literal key passed to it. A
     * change to the signature of mgr in RefMgrs therefore reaches all the getters of this class at
     * once, along with the code that uses them.
     */
    get RefMgractivityConfig() { return this.mgr('activityConfig'); }
    /**
     * The call goes through this, so the getter has to be read on a RefBase instance.
     * Destructuring an instance works, because the read takes place while the object is still at
     * hand; reading the accessor from RefBase.prototype would run mgr with the prototype as this.
     */
    get RefMgractivityIcon() { return this.mgr('activityIcon'); }
    get RefMgractivityOpen() { return this.mgr('activityOpen'); }
    /**
     * Each suffixed table has a getter of its own, and none of them looks at the language, region
     * or channel in use. The choice between suffixes has been made by the time a getter is read.
     */
    get RefMgrageAppropriate_brastova() { return this.mgr('ageAppropriate_brastova'); }
    get RefMgrageAppropriate_kelmi() { return this.mgr('ageAppropriate_kelmi'); }
    get RefMgrageAppropriate_sarnika() { return this.mgr('ageAppropriate_sarnika'); }
    get RefMgragreement1() { return this.mgr('agreement1'); }
    get RefMgragreement1_brastova() { return this.mgr('agreement1_brastova'); }
    get RefMgragreement1_kelmi() { return this.mgr('agreement1_kelmi'); }
    get RefMgragreement1_sarnika() { return this.mgr('agreement1_sarnika'); }
    get RefMgragreement1_tolva() { return this.mgr('agreement1_tolva'); }
    get RefMgragreement1_tolvavarrowin() { return this.mgr('agreement1_tolvavarrowin'); }
    /**
     * The getters follow the keys, gaps included: RefMgragreement1_sarnika exists and
     * RefMgragreement2_sarnika does not. A dotted read of the missing name fails to compile, but a
     * name built at run time and read through an untyped index goes unchecked, so test the result
     * before using it.
     */
    get RefMgragreement2() { return this.mgr('agreement2'); }
    get RefMgragreement2_brastova() { return this.mgr('agreement2_brastova'); }
    get RefMgragreement2_kelmi() { return this.mgr('agreement2_kelmi'); }
    get RefMgragreement2_tolva() { return this.mgr('agreement2_tolva'); }
    get RefMgragreement2_tolvavarrowin() { return this.mgr('agreement2_tolvavarrowin'); }
    get RefMgrarenaConfig() { return this.mgr('arenaConfig'); }
    get RefMgrarenaType() { return this.mgr('arenaType'); }
    get RefMgrarmy() { return this.mgr('army'); }
    get RefMgrattackReduce() { return this.mgr('attackReduce'); }
    get RefMgrattribute() { return this.mgr('attribute'); }
    get RefMgraudio() { return this.mgr('audio'); }
    get RefMgrawakeItemGetWay() { return this.mgr('awakeItemGetWay'); }
    get RefMgrbandit() { return this.mgr('bandit'); }
    get RefMgrbanditArmy() { return this.mgr('banditArmy'); }
    get RefMgrbanditConfig() { return this.mgr('banditConfig'); }
    get RefMgrbattle() { return this.mgr('battle'); }
    get RefMgrbigNum() { return this.mgr('bigNum'); }
    get RefMgrbountyGoods() { return this.mgr('bountyGoods'); }
    /**
     * The suffix keeps its underscore in the getter name, so bountyLevel_1 becomes
     * RefMgrbountyLevel_1. The key 'bountyLevel_season_2' likewise keeps both of its underscores.
     */
    get RefMgrbountyLevel_1() { return this.mgr('bountyLevel_1'); }
    get RefMgrbountyLevel_2() { return this.mgr('bountyLevel_2'); }
    get RefMgrbountyLevel_3() { return this.mgr('bountyLevel_3'); }
    get RefMgrbountyLevel_season_2() { return this.mgr('bountyLevel_season_2'); }
    get RefMgrbuilding() { return this.mgr('building'); }
    get RefMgrbuildingConfig() { return this.mgr('buildingConfig'); }
    get RefMgrbuildingLevel() { return this.mgr('buildingLevel'); }
    get RefMgrbuildingLot() { return this.mgr('buildingLot'); }
    get RefMgrbuildingQuality() { return this.mgr('buildingQuality'); }
    get RefMgrbuildingStar() { return this.mgr('buildingStar'); }
    get RefMgrcampaign() { return this.mgr('campaign'); }
    get RefMgrcastTreasureLottery() { return this.mgr('castTreasureLottery'); }
    get RefMgrcastTreasureShop() { return this.mgr('castTreasureShop'); }
    get RefMgrcenterConfig() { return this.mgr('centerConfig'); }
    get RefMgrchip() { return this.mgr('chip'); }
    get RefMgrchipConfig() { return this.mgr('chipConfig'); }
    /**
     * Reads chipDrawcardPool, while RefMgrdrawcardPool reads drawcardPool. The two getter names
     * differ in the word chip and in the case of the letter D, which is easy to miss when
     * completing a name in an editor.
     */
    get RefMgrchipDrawcardPool() { return this.mgr('chipDrawcardPool'); }
    get RefMgrchipDrawcardPro() { return this.mgr('chipDrawcardPro'); }
    get RefMgrchipEquipType() { return this.mgr('chipEquipType'); }
    get RefMgrchipType() { return this.mgr('chipType'); }
    get RefMgrchooseShop() { return this.mgr('chooseShop'); }
    /**
     * No underscore before the number, as in the key: RefMgrchooseShopCoin1, not
     * RefMgrchooseShopCoin_1.
     */
    get RefMgrchooseShopCoin1() { return this.mgr('chooseShopCoin1'); }
    get RefMgrchooseShopCoin2() { return this.mgr('chooseShopCoin2'); }
    get RefMgrchooseShopCoin3() { return this.mgr('chooseShopCoin3'); }
    get RefMgrchooseShopCoin4() { return this.mgr('chooseShopCoin4'); }
    get RefMgrchooseShopCoin5() { return this.mgr('chooseShopCoin5'); }
    get RefMgrcity() { return this.mgr('city'); }
    get RefMgrcityBuild() { return this.mgr('cityBuild'); }
    get RefMgrcityBuildEffect() { return this.mgr('cityBuildEffect'); }
    /**
     * The string passed to mgr is what selects the table; the getter's name has no effect on it.
     * If the two were to drift apart, say with 'buildingLevel' here, the key would still be a
     * valid one and the getter would quietly serve the other table. Name and key must be kept in
     * step.
     */
    get RefMgrcityBuildLevel() { return this.mgr('cityBuildLevel'); }
    get RefMgrcityIncomeRanking() { return this.mgr('cityIncomeRanking'); }
    get RefMgrcityType() { return this.mgr('cityType'); }
    get RefMgrcompeteConfig() { return this.mgr('competeConfig'); }
    get RefMgrcompeteGoods() { return this.mgr('competeGoods'); }
    get RefMgrcompeteNpc() { return this.mgr('competeNpc'); }
    get RefMgrcompeteRanking() { return this.mgr('competeRanking'); }
    get RefMgrcompeteRankingReward() { return this.mgr('competeRankingReward'); }
    get RefMgrcompeteRefresh() { return this.mgr('competeRefresh'); }
    get RefMgrcondition() { return this.mgr('condition'); }
    get RefMgrcorpseInvasion() { return this.mgr('corpseInvasion'); }
    get RefMgrcorpseInvasionConfig() { return this.mgr('corpseInvasionConfig'); }
    get RefMgrcorpseInvasionInfo() { return this.mgr('corpseInvasionInfo'); }
    get RefMgrcorpseInvasionRanking() { return this.mgr('corpseInvasionRanking'); }
    get RefMgrcureAida() { return this.mgr('cureAida'); }
    get RefMgrdailyGift() { return this.mgr('dailyGift'); }
    get RefMgrdiamondSupply() { return this.mgr('diamondSupply'); }
    get RefMgrdiscountShop() { return this.mgr('discountShop'); }
    get RefMgrdrawcard() { return this.mgr('drawcard'); }
    get RefMgrdrawcardCondition() { return this.mgr('drawcardCondition'); }
    get RefMgrdrawcardPool() { return this.mgr('drawcardPool'); }
    get RefMgrdrawcardPro() { return this.mgr('drawcardPro'); }
    get RefMgrdrawcardType() { return this.mgr('drawcardType'); }
    get RefMgrduplicateArmy() { return this.mgr('duplicateArmy'); }
    get RefMgrduplicateBox() { return this.mgr('duplicateBox'); }
    get RefMgrduplicateChapter() { return this.mgr('duplicateChapter'); }
    get RefMgrduplicateSection() { return this.mgr('duplicateSection'); }
    get RefMgreffectHead() { return this.mgr('effectHead'); }
    get RefMgremoji() { return this.mgr('emoji'); }
    get RefMgrendTreasure() { return this.mgr('endTreasure'); }
    get RefMgrendTreasureReward() { return this.mgr('endTreasureReward'); }
    /**
     * Each getter covers one table and joins nothing. Code that needs an equip row together with
     * rows from equipLevel or equipQuality has to read those getters too and match the rows
     * itself.
     */
    get RefMgrequip() { return this.mgr('equip'); }
    get RefMgrequipConfig() { return this.mgr('equipConfig'); }
    get RefMgrequipLevel() { return this.mgr('equipLevel'); }
    get RefMgrequipQuality() { return this.mgr('equipQuality'); }
    get RefMgrequipRefine() { return this.mgr('equipRefine'); }
    get RefMgrequipSuitEffect() { return this.mgr('equipSuitEffect'); }
    get RefMgrequipTalent() { return this.mgr('equipTalent'); }
    get RefMgrequipType() { return this.mgr('equipType'); }
    get RefMgrexploreConfig() { return this.mgr('exploreConfig'); }
    get RefMgrexploreEvent() { return this.mgr('exploreEvent'); }
    get RefMgrfabulouslyRich() { return this.mgr('fabulouslyRich'); }
    get RefMgrfabulouslyRichRank() { return this.mgr('fabulouslyRichRank'); }
    get RefMgrfabulouslyRichReward() { return this.mgr('fabulouslyRichReward'); }
    get RefMgrfakeTreasure() { return this.mgr('fakeTreasure'); }
    get RefMgrforce() { return this.mgr('force'); }
    get RefMgrforceAchievementRank() { return this.mgr('forceAchievementRank'); }
    get RefMgrforceBuff() { return this.mgr('forceBuff'); }
    get RefMgrforceTreasureLevel() { return this.mgr('forceTreasureLevel'); }
    get RefMgrfunctionLimit() { return this.mgr('functionLimit'); }
    get RefMgrgameConfig() { return this.mgr('gameConfig'); }
    get RefMgrgameOrder() { return this.mgr('gameOrder'); }
    get RefMgrgameRule() { return this.mgr('gameRule'); }
    get RefMgrgoto() { return this.mgr('goto'); }
    /**
     * The guide tables pass RefMgrGuideBase as a second argument, which the other getters leave
     * out. All 121 getters from here to RefMgrguideStep_9005 do so, and they are the same tables
     * whose modules lie in the guide folder. A new guide table needs the argument too, or it would
     * be requested like an ordinary one.
     */
    get RefMgrguideConfig() { return this.mgr('guideConfig', RefMgrGuideBase); }
    /**
     * What is passed is the class itself, not an instance, so creating a manager is left to the
     * code behind mgr. This use as a value is also why RefMgrGuideBase has to be a normal import:
     * a type-only import would be erased and leave nothing to pass.
     */
    get RefMgrguideSection() { return this.mgr('guideSection', RefMgrGuideBase); }
    /**
     * All step getters share one manager class but pass different keys. Reading
     * RefMgrguideStep_1000 calls mgr('guideStep_1000', RefMgrGuideBase), and the number is not
     * passed separately: it exists only inside the key.
     */
    get RefMgrguideStep_1000() { return this.mgr('guideStep_1000', RefMgrGuideBase); }
    /**
     * Easily confused with RefMgrguideStep_1000 just above; the names differ only by two more
     * zeros. Both compile wherever the other does if their rows have compatible columns.
     */
    get RefMgrguideStep_100000() { return this.mgr('guideStep_100000', RefMgrGuideBase); }
    get RefMgrguideStep_10001() { return this.mgr('guideStep_10001', RefMgrGuideBase); }
    get RefMgrguideStep_10002() { return this.mgr('guideStep_10002', RefMgrGuideBase); }
    get RefMgrguideStep_10003() { return this.mgr('guideStep_10003', RefMgrGuideBase); }
    get RefMgrguideStep_10004() { return this.mgr('guideStep_10004', RefMgrGuideBase); }
    get RefMgrguideStep_10005() { return this.mgr('guideStep_10005', RefMgrGuideBase); }
    get RefMgrguideStep_10006() { return this.mgr('guideStep_10006', RefMgrGuideBase); }
    get RefMgrguideStep_10007() { return this.mgr('guideStep_10007', RefMgrGuideBase); }
    get RefMgrguideStep_10008() { return this.mgr('guideStep_10008', RefMgrGuideBase); }
    get RefMgrguideStep_10009() { return this.mgr('guideStep_10009', RefMgrGuideBase); }
    get RefMgrguideStep_10010() { return this.mgr('guideStep_10010', RefMgrGuideBase); }
    get RefMgrguideStep_10011() { return this.mgr('guideStep_10011', RefMgrGuideBase); }
    get RefMgrguideStep_10012() { return this.mgr('guideStep_10012', RefMgrGuideBase); }
    get RefMgrguideStep_10013() { return this.mgr('guideStep_10013', RefMgrGuideBase); }
    get RefMgrguideStep_10014() { return this.mgr('guideStep_10014', RefMgrGuideBase); }
    get RefMgrguideStep_10015() { return this.mgr('guideStep_10015', RefMgrGuideBase); }
    get RefMgrguideStep_10016() { return this.mgr('guideStep_10016', RefMgrGuideBase); }
    get RefMgrguideStep_10017() { return this.mgr('guideStep_10017', RefMgrGuideBase); }
    get RefMgrguideStep_10018() { return this.mgr('guideStep_10018', RefMgrGuideBase); }
    get RefMgrguideStep_10019() { return this.mgr('guideStep_10019', RefMgrGuideBase); }
    /**
     * As in the interface, 1002 follows 10019 because of the string order. The order of the
     * getters has no effect at run time, since each one is looked up by name.
     */
    get RefMgrguideStep_1002() { return this.mgr('guideStep_1002', RefMgrGuideBase); }
    get RefMgrguideStep_10020() { return this.mgr('guideStep_10020', RefMgrGuideBase); }
    get RefMgrguideStep_10021() { return this.mgr('guideStep_10021', RefMgrGuideBase); }
    get RefMgrguideStep_10022() { return this.mgr('guideStep_10022', RefMgrGuideBase); }
    get RefMgrguideStep_10023() { return this.mgr('guideStep_10023', RefMgrGuideBase); }
    get RefMgrguideStep_10024() { return this.mgr('guideStep_10024', RefMgrGuideBase); }
    /**
     * No getter knows which step comes after it. The order in which the step tables are used must
     * come from elsewhere, and neither the order of these getters nor a fixed distance between the
     * numbers is a substitute for it.
     */
    get RefMgrguideStep_1100() { return this.mgr('guideStep_1100', RefMgrGuideBase); }
    get RefMgrguideStep_1200() { return this.mgr('guideStep_1200', RefMgrGuideBase); }
    get RefMgrguideStep_1300() { return this.mgr('guideStep_1300', RefMgrGuideBase); }
    get RefMgrguideStep_1400() { return this.mgr('guideStep_1400', RefMgrGuideBase); }
    get RefMgrguideStep_1500() { return this.mgr('guideStep_1500', RefMgrGuideBase); }
    get RefMgrguideStep_1600() { return this.mgr('guideStep_1600', RefMgrGuideBase); }
    get RefMgrguideStep_1700() { return this.mgr('guideStep_1700', RefMgrGuideBase); }
    get RefMgrguideStep_1750() { return this.mgr('guideStep_1750', RefMgrGuideBase); }
    get RefMgrguideStep_1800() { return this.mgr('guideStep_1800', RefMgrGuideBase); }
    get RefMgrguideStep_1900() { return this.mgr('guideStep_1900', RefMgrGuideBase); }
    get RefMgrguideStep_1950() { return this.mgr('guideStep_1950', RefMgrGuideBase); }
    get RefMgrguideStep_2000() { return this.mgr('guideStep_2000', RefMgrGuideBase); }
    get RefMgrguideStep_2100() { return this.mgr('guideStep_2100', RefMgrGuideBase); }
    get RefMgrguideStep_2200() { return this.mgr('guideStep_2200', RefMgrGuideBase); }
    get RefMgrguideStep_2300() { return this.mgr('guideStep_2300', RefMgrGuideBase); }
    get RefMgrguideStep_2350() { return this.mgr('guideStep_2350', RefMgrGuideBase); }
    get RefMgrguideStep_2400() { return this.mgr('guideStep_2400', RefMgrGuideBase); }
    /**
     * Follows 2400 directly, as there is no table for 2500 and so no getter either.
     */
    get RefMgrguideStep_2600() { return this.mgr('guideStep_2600', RefMgrGuideBase); }
    get RefMgrguideStep_2650() { return this.mgr('guideStep_2650', RefMgrGuideBase); }
    get RefMgrguideStep_2700() { return this.mgr('guideStep_2700', RefMgrGuideBase); }
    get RefMgrguideStep_2800() { return this.mgr('guideStep_2800', RefMgrGuideBase); }
    get RefMgrguideStep_2900() { return this.mgr('guideStep_2900', RefMgrGuideBase); }
    get RefMgrguideStep_3000() { return this.mgr('guideStep_3000', RefMgrGuideBase); }
    get RefMgrguideStep_3001() { return this.mgr('guideStep_3001', RefMgrGuideBase); }
    get RefMgrguideStep_3100() { return this.mgr('guideStep_3100', RefMgrGuideBase); }
    get RefMgrguideStep_3200() { return this.mgr('guideStep_3200', RefMgrGuideBase); }
    get RefMgrguideStep_3300() { return this.mgr('guideStep_3300', RefMgrGuideBase); }
    get RefMgrguideStep_3400() { return this.mgr('guideStep_3400', RefMgrGuideBase); }
    get RefMgrguideStep_3500() { return this.mgr('guideStep_3500', RefMgrGuideBase); }
    get RefMgrguideStep_3600() { return this.mgr('guideStep_3600', RefMgrGuideBase); }
    get RefMgrguideStep_3700() { return this.mgr('guideStep_3700', RefMgrGuideBase); }
    get RefMgrguideStep_3800() { return this.mgr('guideStep_3800', RefMgrGuideBase); }
    get RefMgrguideStep_3850() { return this.mgr('guideStep_3850', RefMgrGuideBase); }
    get RefMgrguideStep_3851() { return this.mgr('guideStep_3851', RefMgrGuideBase); }
    get RefMgrguideStep_3900() { return this.mgr('guideStep_3900', RefMgrGuideBase); }
    get RefMgrguideStep_3950() { return this.mgr('guideStep_3950', RefMgrGuideBase); }
    get RefMgrguideStep_4000() { return this.mgr('guideStep_4000', RefMgrGuideBase); }
    get RefMgrguideStep_4100() { return this.mgr('guideStep_4100', RefMgrGuideBase); }
    get RefMgrguideStep_4200() { return this.mgr('guideStep_4200', RefMgrGuideBase); }
    get RefMgrguideStep_4300() { return this.mgr('guideStep_4300', RefMgrGuideBase); }
    get RefMgrguideStep_4400() { return this.mgr('guideStep_4400', RefMgrGuideBase); }
    get RefMgrguideStep_4500() { return this.mgr('guideStep_4500', RefMgrGuideBase); }
    get RefMgrguideStep_4600() { return this.mgr('guideStep_4600', RefMgrGuideBase); }
    get RefMgrguideStep_4700() { return this.mgr('guideStep_4700', RefMgrGuideBase); }
    get RefMgrguideStep_4800() { return this.mgr('guideStep_4800', RefMgrGuideBase); }
    get RefMgrguideStep_4900() { return this.mgr('guideStep_4900', RefMgrGuideBase); }
    get RefMgrguideStep_5000() { return this.mgr('guideStep_5000', RefMgrGuideBase); }
    get RefMgrguideStep_5100() { return this.mgr('guideStep_5100', RefMgrGuideBase); }
    get RefMgrguideStep_5200() { return this.mgr('guideStep_5200', RefMgrGuideBase); }
    get RefMgrguideStep_5300() { return this.mgr('guideStep_5300', RefMgrGuideBase); }
    get RefMgrguideStep_5400() { return this.mgr('guideStep_5400', RefMgrGuideBase); }
    get RefMgrguideStep_5500() { return this.mgr('guideStep_5500', RefMgrGuideBase); }
    get RefMgrguideStep_5600() { return this.mgr('guideStep_5600', RefMgrGuideBase); }
    get RefMgrguideStep_5700() { return this.mgr('guideStep_5700', RefMgrGuideBase); }
    get RefMgrguideStep_5800() { return this.mgr('guideStep_5800', RefMgrGuideBase); }
    get RefMgrguideStep_5900() { return this.mgr('guideStep_5900', RefMgrGuideBase); }
    get RefMgrguideStep_6000() { return this.mgr('guideStep_6000', RefMgrGuideBase); }
    get RefMgrguideStep_6050() { return this.mgr('guideStep_6050', RefMgrGuideBase); }
    get RefMgrguideStep_6100() { return this.mgr('guideStep_6100', RefMgrGuideBase); }
    get RefMgrguideStep_6200() { return this.mgr('guideStep_6200', RefMgrGuideBase); }
    get RefMgrguideStep_6300() { return this.mgr('guideStep_6300', RefMgrGuideBase); }
    /**
     * Follows 6300 directly; a RefMgrguideStep_6400 is not declared.
     */
    get RefMgrguideStep_6500() { return this.mgr('guideStep_6500', RefMgrGuideBase); }
    get RefMgrguideStep_6600() { return this.mgr('guideStep_6600', RefMgrGuideBase); }
    get RefMgrguideStep_6700() { return this.mgr('guideStep_6700', RefMgrGuideBase); }
    get RefMgrguideStep_6800() { return this.mgr('guideStep_6800', RefMgrGuideBase); }
    get RefMgrguideStep_6900() { return this.mgr('guideStep_6900', RefMgrGuideBase); }
    get RefMgrguideStep_7000() { return this.mgr('guideStep_7000', RefMgrGuideBase); }
    get RefMgrguideStep_7100() { return this.mgr('guideStep_7100', RefMgrGuideBase); }
    get RefMgrguideStep_7200() { return this.mgr('guideStep_7200', RefMgrGuideBase); }
    get RefMgrguideStep_7300() { return this.mgr('guideStep_7300', RefMgrGuideBase); }
    get RefMgrguideStep_7400() { return this.mgr('guideStep_7400', RefMgrGuideBase); }
    get RefMgrguideStep_7500() { return this.mgr('guideStep_7500', RefMgrGuideBase); }
    get RefMgrguideStep_7600() { return this.mgr('guideStep_7600', RefMgrGuideBase); }
    get RefMgrguideStep_7700() { return this.mgr('guideStep_7700', RefMgrGuideBase); }
    get RefMgrguideStep_7800() { return this.mgr('guideStep_7800', RefMgrGuideBase); }
    get RefMgrguideStep_7900() { return this.mgr('guideStep_7900', RefMgrGuideBase); }
    get RefMgrguideStep_8000() { return this.mgr('guideStep_8000', RefMgrGuideBase); }
    get RefMgrguideStep_8100() { return this.mgr('guideStep_8100', RefMgrGuideBase); }
    get RefMgrguideStep_8200() { return this.mgr('guideStep_8200', RefMgrGuideBase); }
    get RefMgrguideStep_8300() { return this.mgr('guideStep_8300', RefMgrGuideBase); }
    get RefMgrguideStep_8400() { return this.mgr('guideStep_8400', RefMgrGuideBase); }
    get RefMgrguideStep_8500() { return this.mgr('guideStep_8500', RefMgrGuideBase); }
    get RefMgrguideStep_8600() { return this.mgr('guideStep_8600', RefMgrGuideBase); }
    get RefMgrguideStep_8700() { return this.mgr('guideStep_8700', RefMgrGuideBase); }
    get RefMgrguideStep_8750() { return this.mgr('guideStep_8750', RefMgrGuideBase); }
    get RefMgrguideStep_8751() { return this.mgr('guideStep_8751', RefMgrGuideBase); }
    /**
     * The numbers 8800 and 8900 are absent, so this comes right after 8751.
     */
    get RefMgrguideStep_9000() { return this.mgr('guideStep_9000', RefMgrGuideBase); }
    get RefMgrguideStep_9001() { return this.mgr('guideStep_9001', RefMgrGuideBase); }
    get RefMgrguideStep_9002() { return this.mgr('guideStep_9002', RefMgrGuideBase); }
    get RefMgrguideStep_9003() { return this.mgr('guideStep_9003', RefMgrGuideBase); }
    get RefMgrguideStep_9004() { return this.mgr('guideStep_9004', RefMgrGuideBase); }
    /**
     * The last getter that passes RefMgrGuideBase. The ones below give mgr only the key.
     */
    get RefMgrguideStep_9005() { return this.mgr('guideStep_9005', RefMgrGuideBase); }
    /**
     * Back to the form with a single argument, in which the choice of manager class is left to
     * mgr. A table that needs a class of its own would have it passed as the second argument, as
     * the guide getters do.
     */
    get RefMgrhero() { return this.mgr('hero'); }
    get RefMgrheroAttribute() { return this.mgr('heroAttribute'); }
    /**
     * The six auction tables are reached through six separate getters. To choose one by number,
     * map the number to a getter explicitly, for instance with a switch from 1 to 6, so that a
     * number outside that range is dealt with and the row types are kept.
     */
    get RefMgrheroAuction_1() { return this.mgr('heroAuction_1'); }
    get RefMgrheroAuction_2() { return this.mgr('heroAuction_2'); }
    get RefMgrheroAuction_3() { return this.mgr('heroAuction_3'); }
    get RefMgrheroAuction_4() { return this.mgr('heroAuction_4'); }
    get RefMgrheroAuction_5() { return this.mgr('heroAuction_5'); }
    get RefMgrheroAuction_6() { return this.mgr('heroAuction_6'); }
    get RefMgrheroComingActivity() { return this.mgr('heroComingActivity'); }
    get RefMgrheroFetters() { return this.mgr('heroFetters'); }
    get RefMgrheroGoods() { return this.mgr('heroGoods'); }
    get RefMgrheroJob() { return this.mgr('heroJob'); }
    get RefMgrheroLevel() { return this.mgr('heroLevel'); }
    get RefMgrheroQuality() { return this.mgr('heroQuality'); }
    get RefMgrheroScore() { return this.mgr('heroScore'); }
    get RefMgrheroSkillOpen() { return this.mgr('heroSkillOpen'); }
    get RefMgrheroStar() { return this.mgr('heroStar'); }
    get RefMgrheroTalent() { return this.mgr('heroTalent'); }
    get RefMgridConfig() { return this.mgr('idConfig'); }
    get RefMgrintervalAchievement() { return this.mgr('intervalAchievement'); }
    get RefMgritem() { return this.mgr('item'); }
    get RefMgritemBox() { return this.mgr('itemBox'); }
    get RefMgritemBoxPro() { return this.mgr('itemBoxPro'); }
    get RefMgritemType() { return this.mgr('itemType'); }
    get RefMgrkSeven() { return this.mgr('kSeven'); }
    get RefMgrmL() { return this.mgr('mL'); }
    get RefMgrmLChat() { return this.mgr('mLChat'); }
    get RefMgrmLInfo() { return this.mgr('mLInfo'); }
    get RefMgrmailTable() { return this.mgr('mailTable'); }
    get RefMgrmilitaryPrivilege() { return this.mgr('militaryPrivilege'); }
    get RefMgrmilitaryRank() { return this.mgr('militaryRank'); }
    get RefMgrmilitaryTask() { return this.mgr('militaryTask'); }
    get RefMgrmilitaryType() { return this.mgr('militaryType'); }
    get RefMgrmoment() { return this.mgr('moment'); }
    get RefMgrmoneyGoods() { return this.mgr('moneyGoods'); }
    get RefMgrmonsterInvasion() { return this.mgr('monsterInvasion'); }
    get RefMgrmonsterInvasionConfig() { return this.mgr('monsterInvasionConfig'); }
    /**
     * Reads 'mulitaryTask' and is not an alias of RefMgrmilitaryTask, which reads a different
     * table. Swapping the two letters in a call changes the data that comes back, possibly without
     * a type error.
     */
    get RefMgrmulitaryTask() { return this.mgr('mulitaryTask'); }
    get RefMgrnameFirst() { return this.mgr('nameFirst'); }
    get RefMgrnameSecond() { return this.mgr('nameSecond'); }
    get RefMgrnpcName() { return this.mgr('npcName'); }
    get RefMgrofficer() { return this.mgr('officer'); }
    get RefMgrpayChannel() { return this.mgr('payChannel'); }
    get RefMgrpersonalAchievement() { return this.mgr('personalAchievement'); }
    get RefMgrpieceChapter() { return this.mgr('pieceChapter'); }
    get RefMgrpieceTask() { return this.mgr('pieceTask'); }
    get RefMgrplayingConfig() { return this.mgr('playingConfig'); }
    get RefMgrpraetorian() { return this.mgr('praetorian'); }
    get RefMgrpveItem() { return this.mgr('pveItem'); }
    get RefMgrpveSection() { return this.mgr('pveSection'); }
    get RefMgrpveWeapon() { return this.mgr('pveWeapon'); }
    /**
     * The prefix ends in r and the key begins with one, so the name has a double r:
     * RefMgrrechargeConfig. The same happens with every key that starts with r, such as
     * roleProperty, and RefMgrechargeConfig with a single r does not exist.
     */
    get RefMgrrechargeConfig() { return this.mgr('rechargeConfig'); }
    get RefMgrrechargeContinuityGift() { return this.mgr('rechargeContinuityGift'); }
    get RefMgrrechargeEmperorEquip() { return this.mgr('rechargeEmperorEquip'); }
    get RefMgrrechargeFirst() { return this.mgr('rechargeFirst'); }
    get RefMgrrechargePayGift() { return this.mgr('rechargePayGift'); }
    get RefMgrrechargeTriggerGift_1() { return this.mgr('rechargeTriggerGift_1'); }
    get RefMgrrechargeTriggerGift_2() { return this.mgr('rechargeTriggerGift_2'); }
    get RefMgrrechargeValueGift() { return this.mgr('rechargeValueGift'); }
    get RefMgrrechargeWeekCard() { return this.mgr('rechargeWeekCard'); }
    /**
     * The letters ref appear twice because the key itself is refAllConfig. To get the key back
     * from the getter name, cut only the leading RefMgr; replacing ref wherever it occurs,
     * regardless of case, would damage this one.
     */
    get RefMgrrefAllConfig() { return this.mgr('refAllConfig'); }
    /**
     * Lower case throughout after the prefix, following the key. RefMgrbuildingQuality is another
     * getter for another table.
     */
    get RefMgrresbuildquality() { return this.mgr('resbuildquality'); }
    get RefMgrresequipquality() { return this.mgr('resequipquality'); }
    get RefMgrresheroquality() { return this.mgr('resheroquality'); }
    get RefMgrresitemquality() { return this.mgr('resitemquality'); }
    get RefMgrresourceGoods() { return this.mgr('resourceGoods'); }
    get RefMgrresskillquality() { return this.mgr('resskillquality'); }
    get RefMgrressoldierquality() { return this.mgr('ressoldierquality'); }
    get RefMgrroleProperty() { return this.mgr('roleProperty'); }
    get RefMgrseasonIcon() { return this.mgr('seasonIcon'); }
    get RefMgrseason_1() { return this.mgr('season_1'); }
    get RefMgrseason_2() { return this.mgr('season_2'); }
    /**
     * Passes 'season_season_2', whereas the getter just above passes 'season_2'. Dropping the
     * repeated word gives a valid name for a different table, so the mistake would not show up as
     * an unknown property.
     */
    get RefMgrseason_season_2() { return this.mgr('season_season_2'); }
    get RefMgrshopConfig() { return this.mgr('shopConfig'); }
    get RefMgrshopFree() { return this.mgr('shopFree'); }
    get RefMgrsignAct_1() { return this.mgr('signAct_1'); }
    get RefMgrsignAct_2() { return this.mgr('signAct_2'); }
    /**
     * Belongs to the key signalRechargeAct, not to the numbered signAct tables just above it.
     */
    get RefMgrsignalRechargeAct() { return this.mgr('signalRechargeAct'); }
    get RefMgrskill() { return this.mgr('skill'); }
    get RefMgrskillBuff() { return this.mgr('skillBuff'); }
    get RefMgrskillEffect() { return this.mgr('skillEffect'); }
    get RefMgrskillEffectAni() { return this.mgr('skillEffectAni'); }
    get RefMgrskillEffectAniStep() { return this.mgr('skillEffectAniStep'); }
    get RefMgrskillEffectMatchup() { return this.mgr('skillEffectMatchup'); }
    get RefMgrskillGoods() { return this.mgr('skillGoods'); }
    get RefMgrsoldier() { return this.mgr('soldier'); }
    get RefMgrsoldierConfig() { return this.mgr('soldierConfig'); }
    get RefMgrsoldierGrade() { return this.mgr('soldierGrade'); }
    get RefMgrsoldierLevel() { return this.mgr('soldierLevel'); }
    get RefMgrsoldierTech() { return this.mgr('soldierTech'); }
    get RefMgrspecialBox() { return this.mgr('specialBox'); }
    get RefMgrspecialBoxReward() { return this.mgr('specialBoxReward'); }
    get RefMgrstrategy() { return this.mgr('strategy'); }
    get RefMgrstrategyGrade() { return this.mgr('strategyGrade'); }
    get RefMgrsuitDesc() { return this.mgr('suitDesc'); }
    get RefMgrsumDiamondsConsume() { return this.mgr('sumDiamondsConsume'); }
    get RefMgrsumRechargeAct() { return this.mgr('sumRechargeAct'); }
    get RefMgrsuperFundConfig() { return this.mgr('superFundConfig'); }
    get RefMgrsuperFundReward() { return this.mgr('superFundReward'); }
    /**
     * There is no RefMgrtaskDaily without a suffix, so a caller has to decide between 1, 2 and
     * season_2 first.
     */
    get RefMgrtaskDaily_1() { return this.mgr('taskDaily_1'); }
    get RefMgrtaskDaily_2() { return this.mgr('taskDaily_2'); }
    get RefMgrtaskDaily_season_2() { return this.mgr('taskDaily_season_2'); }
    /**
     * Reads only the plain taskRoleDaily table. It does not pick a suffixed one or merge them, so
     * code that wants taskRoleDaily_1 or taskRoleDaily_season_2 must name that getter itself.
     */
    get RefMgrtaskRoleDaily() { return this.mgr('taskRoleDaily'); }
    get RefMgrtaskRoleDaily_1() { return this.mgr('taskRoleDaily_1'); }
    get RefMgrtaskRoleDaily_2() { return this.mgr('taskRoleDaily_2'); }
    /**
     * Still a full table with a key and row type of its own. Taking it out means removing the
     * content module, the RefRows entry and this getter together: with the module gone, the import
     * in the interface no longer resolves, and with only the entry gone, the key passed here is no
     * longer in RefRows.
     */
    get RefMgrtaskRoleDaily_oldofv1_6() { return this.mgr('taskRoleDaily_oldofv1_6'); }
    get RefMgrtaskRoleDaily_season_2() { return this.mgr('taskRoleDaily_season_2'); }
    get RefMgrtaskSevenDay() { return this.mgr('taskSevenDay'); }
    get RefMgrtaskSevenDayGift_1() { return this.mgr('taskSevenDayGift_1'); }
    get RefMgrtaskSevenDayGift_2() { return this.mgr('taskSevenDayGift_2'); }
    get RefMgrtaskSevenDayReward() { return this.mgr('taskSevenDayReward'); }
    get RefMgrtech() { return this.mgr('tech'); }
    get RefMgrtechLevel() { return this.mgr('techLevel'); }
    get RefMgrtitle() { return this.mgr('title'); }
    get RefMgrtotalAchievement() { return this.mgr('totalAchievement'); }
    get RefMgrtournamentAward() { return this.mgr('tournamentAward'); }
    get RefMgrtournamentConfig() { return this.mgr('tournamentConfig'); }
    get RefMgrtournamentNpc() { return this.mgr('tournamentNpc'); }
    get RefMgrvisitDesc() { return this.mgr('visitDesc'); }
    /**
     * Ends in Award, as its key does, while the getter for endTreasureReward ends in Reward. The
     * two read different tables.
     */
    get RefMgrworldEndTreasureAward() { return this.mgr('worldEndTreasureAward'); }
    get RefMgrworldEndTreasureLottery() { return this.mgr('worldEndTreasureLottery'); }
    get RefMgrworldEndTreasureShop() { return this.mgr('worldEndTreasureShop'); }
    get RefMgrworldResource() { return this.mgr('worldResource'); }
    get RefMgrworldResourceType() { return this.mgr('worldResourceType'); }
    /**
     * The last getter matches the last entry of RefRows. A key in RefRows without a getter would
     * have a row type but no named access on this class, and a getter without a key would ask mgr
     * for a name outside the type argument given to RefMgrs.
     */
    get RefMgrzombieConfig() { return this.mgr('zombieConfig'); }
}
