import { decimal, int, list, record, ref, rowOf, table } from '#tools/ref/table';
import { through } from './_curves';
import militaryType from './militaryType';

type Effect = (typeof militaryType)['rows'][number]['key'];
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
const price = through([1, 20_000], [2, 200_000], [3, 5_000_000], [4, 40_000_000], [6, 8e8], [11, 2e11]);
const DEARER = 1.3;

/** What each rank has to offer. Limits add up; the last cap on soldier grades holds. */
const ranks: Privilege[][] = [
    [{ bank_add: 500 }],
    [
        { add_building_level_limit: 50 },
        { add_hero_level_limit: 20 },
        { add_weapon_level_limit: 2 },
        { bank_add: 1500 },
        { add_hero_star_limit: 15 },
    ],
    [
        { add_building_level_limit: 200 },
        { add_building_star_limit: 1 },
        { add_hero_level_limit: 20 },
        { military_rank_level_limit: 20 },
        { add_formation: 1 },
        { heroExplore: 1 },
        { bank_add: 20_000 },
    ],
    [
        { add_building_level_limit: 100 },
        { add_hero_level_limit: 20 },
        { add_hero_star_limit: 15 },
        { add_soldier_produce: 500 },
        { add_weapon_level_limit: 2 },
        { canRetreat: 1 },
        { drawcard: 1 },
    ],
    [
        { add_building_level_limit: 60 },
        { add_building_star_limit: 1 },
        { add_soldier_limit: 5000 },
        { military_rank_level_limit: 30 },
        { canAutoSoldierProduce: 1 },
        { soldierTech: 1 },
        { bank_add: 300_000 },
    ],
    [
        { add_building_level_limit: 60 },
        { equip_strengthen: 1 },
        { add_hero_level_limit: 20 },
        { add_hero_star_limit: 15 },
        { add_formation: 1 },
        { add_weapon_level_limit: 3 },
        { canDash: 1 },
    ],
    [
        { add_building_level_limit: 70 },
        { add_building_star_limit: 1 },
        { add_skill_level_limit: 5 },
        { military_rank_level_limit: 45 },
        { skil_reset: 1 },
        { canCastellan: 1 },
        { achievementRate: 500 },
        { heroExplore: 1 },
    ],
    [
        { add_building_level_limit: 80 },
        { add_hero_level_limit: 30 },
        { add_hero_star_limit: 30 },
        { add_formation: 1 },
        { add_soldier_produce: 500 },
        { add_weapon_level_limit: 3 },
    ],
    [
        { add_building_level_limit: 90 },
        { add_building_star_limit: 1 },
        { strategy: 1 },
        { military_rank_level_limit: 60 },
        { add_soldier_limit: 5000 },
        { achievementRate: 500 },
        { add_heroSecond: 1 },
    ],
    [
        { add_building_level_limit: 110 },
        { add_hero_level_limit: 30 },
        { add_hero_star_limit: 15 },
        { add_formation: 1 },
        { military_rank_level_limit: 80 },
        { add_weapon_level_limit: 3 },
        { add_sixthSkill: 1 },
    ],
    [
        { add_building_level_limit: 130 },
        { add_hero_level_limit: 30 },
        { add_hero_star_limit: 15 },
        { add_weapon_level_limit: 3 },
        { military_rank_level_limit: 100 },
        { achievementRate: 1000 },
        { heroExplore: 1 },
    ],
];

const row = (military: number, effects: Privilege, gold: number) => ({
    military,
    effect: Object.entries(effects).map(([key, number]) => ({ type: rowOf(militaryType, key as Effect).type, number })),
    consume: String(Number(gold.toPrecision(2))),
});

const privileges = [
    row(1, common, 0),
    ...ranks.flatMap((own, i) => own.map((effects, place) => row(i + 1, effects, price(i + 1) * DEARER ** place))),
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
    rows: privileges.map((one, i) => ({ id: i + 1, ...one })),
});
