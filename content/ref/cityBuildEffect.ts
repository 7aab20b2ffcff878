import { int, table, text } from '#tools/ref/table';

/** What the constructions of a city of the world can raise. */
export default table({
    key: ['id'],
    columns: { id: int, key: text, name: text },
    standsFor: 'nothing',
    rows: {
        battle: { id: 1, name: '守军攻击' },
        diamond_add: { id: 2, name: '钻石产量' },
        march_speed: { id: 3, name: '行军速度' },
        npc_add: { id: 4, name: '守军兵力' },
        npc_recover_add: { id: 5, name: '守军恢复' },
        power_add: { id: 6, name: '视察电力' },
        salary_diamond_add: { id: 7, name: '钻石俸禄' },
        salary_power_add: { id: 8, name: '电力俸禄' },
        salary_supplies_add: { id: 9, name: '粮食俸禄' },
        supplies_add: { id: 10, name: '粮食产量' },
    },
});
