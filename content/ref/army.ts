import { goodsList, table } from '#tools/ref/table';
import { armyColumns, armyOf } from './_army';
import { garrisons } from './_garrisons';

/** Armies that nobody plays: 1000 and up hold cities, 2000 roam before them, 7000 are beasts. */
export default table({
    key: ['id'],
    columns: {
        ...armyColumns,
        reward: goodsList,
    },
    rows: [
        ...garrisons,
        armyOf(2001, '游荡者', '贺通', 5),
        armyOf(2002, '游荡者', '葛净', 5),
        armyOf(2003, '游荡者', '阿准', 5),
        armyOf(2004, '尸群', '贺通', 15),
        armyOf(2005, '尸群', '葛净', 15),
        armyOf(2006, '尸群', '阿准', 15),
        armyOf(2007, '尸潮', '石守桥', 40),
        armyOf(2008, '尸潮', '岳满山', 40),
        armyOf(2009, '尸潮', '段一刀', 50),
        armyOf(7001, '舔食者', '阿准', 20),
        armyOf(7002, '猎杀者', '岳满山', 50),
        armyOf(7003, '生化飞龙', '晏归', 80),
    ].map((army) => ({ ...army, reward: [] })),
});
