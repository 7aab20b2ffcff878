import { BuildingType } from '#app/ref/buildingTypes';
import { flag, functionLimit, goodsList, int, list, orNone, record, ref, table, type GateKey } from '#tools/ref/table';
import { buildingNamed } from './_buildings';
import { gold } from './_goods';

const { industry, business, house, functional } = BuildingType;

/** For a building that the player chooses. */
const free = (id: number, type: BuildingType, price: number) => ({
    id,
    type,
    open: 0,
    openCondition: [],
    resId: 0,
    consume: [gold(price)],
});

/** For one building; what it waits for is a `functionLimit`. */
const fixed = (id: number, name: string, waitsFor?: GateKey, isOpen = false) => ({
    id,
    type: functional,
    open: isOpen ? 1 : 0,
    openCondition: waitsFor ? [{ functionLimit: waitsFor }] : [],
    resId: buildingNamed(name).resId,
    consume: [],
});

/** The lots of the main city, and how they open. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** The `BuildingType` of those that may stand here. */
        type: int,
        /** 1: from the start. */
        open: flag,
        /** What has to be unlocked first. */
        openCondition: list(record({ functionLimit })),
        /** The building that always stands here. */
        resId: orNone(ref('building')),
        /** What opens the lot. */
        consume: goodsList,
    },
    standsFor: ['type', 'resId'],
    rows: [
        free(1, house, 10_000),
        free(2, house, 200_000),
        free(3, house, 5_000_000),
        free(4, business, 50_000),
        free(5, business, 1_000_000),
        free(6, business, 20_000_000),
        free(7, industry, 20_000),
        free(8, industry, 500_000),
        free(9, industry, 10_000_000),
        fixed(10, '步兵营', 'unlockInfantry'),
        fixed(11, '骑兵营', 'unlockStable'),
        fixed(12, '射手营', 'unlockArchers'),
        fixed(13, '战车营', 'unlockMagician'),
        fixed(14, '市政厅', 'unlockHall'),
        fixed(15, '生化研究所', 'graduateScholl', true),
        fixed(16, '超级市场', undefined, true),
        fixed(17, '银行'),
        fixed(18, '建筑中心', undefined, true),
        fixed(19, '锻造所', 'unlockForce'),
        fixed(20, '芯片研究所', 'unlockForce'),
    ],
});
