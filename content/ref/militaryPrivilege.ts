/*
 * Builds one row for what everyone starts with and one for each privilege that a rank sells. Each
 * grant is written by its effect's key, which the rows turn into the number that `militaryType`
 * gives it. The price comes from the rank's point on the curve and the place of the privilege
 * within the rank. A rank is known only by its position in `ranks`, so putting one in between
 * moves all later ones to another rank and another price, while their ids stay as written.
 */
import { decimal, int, list, record, ref, rowOf, table } from '#tools/ref/table';
import { through } from './_curves';
import militaryType from './militaryType';

/**
 * Taken from the rows of `militaryType`, so a key that is missing there fails to compile here.
 */
type Effect = (typeof militaryType)['rows'][number]['key'];
/**
 * Partial, since a grant names just the effects that it changes: `common` has eight, each
 * privilege of a rank a single one.
 */
type Privilege = Partial<Record<Effect, number>>;

/** What everyone has from the start. */
const common: Privilege = {
    add_building_level_limit: 50,
    add_building_star_limit: 1,
    add_hero_level_limit: 30,
    add_hero_star_limit: 15,
    add_skill_level_limit: 5,
    add_weapon_level_limit: 4,
    achievementRate: 1000,
    military_rank_level_limit: 10,
};

/** Gold for the privileges of a rank: the first, and how much more each one after it. */
const price = through([1, 20_000], [2, 200_000], [3, 5_000_000], [4, 40_000_000], [6, 8e8], [11, 1.5e10]);
/**
 * Multiplied once per place. Rank 2 starts at 200000, so ids 3 to 7 cost 200000, 220000, 240000,
 * 270000 and 290000 after rounding.
 */
const DEARER = 1.1;

/** What each rank has to offer, each by its own id. Limits add up; the last cap on soldier grades holds. */
const ranks: Record<number, Privilege>[] = [
    { 2: { bank_add: 500 } },
    {
        3: { add_building_level_limit: 50 },
        4: { add_hero_level_limit: 20 },
        5: { add_weapon_level_limit: 2 },
        6: { bank_add: 1500 },
        7: { add_hero_star_limit: 15 },
    },
    {
        8: { add_building_level_limit: 200 },
        9: { add_building_star_limit: 1 },
        10: { add_hero_level_limit: 20 },
        11: { military_rank_level_limit: 20 },
        12: { add_formation: 1 },
        13: { heroExplore: 1 },
        14: { bank_add: 20_000 },
    },
    {
        15: { add_building_level_limit: 100 },
        16: { add_hero_level_limit: 20 },
        17: { add_hero_star_limit: 15 },
        18: { add_soldier_produce: 500 },
        19: { add_weapon_level_limit: 2 },
        20: { canRetreat: 1 },
        21: { drawcard: 1 },
    },
    {
        22: { add_building_level_limit: 60 },
        23: { add_building_star_limit: 1 },
        24: { add_soldier_limit: 5000 },
        25: { military_rank_level_limit: 30 },
        26: { canAutoSoldierProduce: 1 },
        27: { soldierTech: 1 },
        28: { bank_add: 300_000 },
    },
    {
        29: { add_building_level_limit: 60 },
        30: { equip_strengthen: 1 },
        31: { add_hero_level_limit: 20 },
        32: { add_hero_star_limit: 15 },
        33: { add_formation: 1 },
        34: { add_weapon_level_limit: 3 },
        35: { canDash: 1 },
    },
    {
        36: { add_building_level_limit: 70 },
        37: { add_building_star_limit: 1 },
        38: { add_skill_level_limit: 5 },
        39: { military_rank_level_limit: 45 },
        40: { skil_reset: 1 },
        41: { canCastellan: 1 },
        42: { achievementRate: 500 },
        43: { heroExplore: 1 },
    },
    {
        44: { add_building_level_limit: 80 },
        45: { add_hero_level_limit: 30 },
        46: { add_hero_star_limit: 30 },
        47: { add_formation: 1 },
        48: { add_soldier_produce: 500 },
        49: { add_weapon_level_limit: 3 },
    },
    {
        50: { add_building_level_limit: 90 },
        51: { add_building_star_limit: 1 },
        52: { strategy: 1 },
        53: { military_rank_level_limit: 60 },
        54: { add_soldier_limit: 5000 },
        55: { achievementRate: 500 },
        56: { add_heroSecond: 1 },
    },
    {
        57: { add_building_level_limit: 110 },
        58: { add_hero_level_limit: 30 },
        59: { add_hero_star_limit: 15 },
        60: { add_formation: 1 },
        61: { military_rank_level_limit: 80 },
        62: { add_weapon_level_limit: 3 },
        63: { add_sixthSkill: 1 },
    },
    {
        64: { add_building_level_limit: 130 },
        65: { add_hero_level_limit: 30 },
        66: { add_hero_star_limit: 15 },
        67: { add_weapon_level_limit: 3 },
        68: { military_rank_level_limit: 100 },
        69: { achievementRate: 1000 },
        70: { heroExplore: 1 },
    },
];

/**
 * `Object.entries` widens the keys to plain strings, hence the cast. Gold is cut to two
 * significant digits; for large numbers `toPrecision` answers like 2.4e+5, and the way through
 * `Number` and `String` writes that out as 240000. A price of 0 becomes "0".
 */
const row = (id: number, military: number, effects: Privilege, gold: number) => ({
    id,
    military,
    effect: Object.entries(effects).map(([key, number]) => ({ type: rowOf(militaryType, key as Effect).type, number })),
    consume: String(Number(gold.toPrecision(2))),
});

/**
 * Id 1 belongs to rank 1 as well, next to id 2. `Object.entries` lists whole-number keys in
 * ascending order, however they are written, so within a rank the lowest id has place 0 and pays
 * the plain price.
 */
const privileges = [
    row(1, 1, common, 0),
    ...ranks.flatMap((own, i) =>
        Object.entries(own).map(([id, effects], place) =>
            row(Number(id), i + 1, effects, price(i + 1) * DEARER ** place),
        ),
    ),
];

/** What military ranks allow. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        military: ref('militaryRank'),
        /** Numbers are levels, pieces or thousandths; 1 where there is nothing to count. */
        effect: list(record({ type: ref('militaryType'), number: int })),
        /** Gold that unlocks it. */
        consume: decimal,
    },
    standsFor: ['military', 'effect'],
    rows: privileges,
});
