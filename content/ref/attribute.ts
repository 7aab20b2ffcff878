import { flag, int, table, text } from '#tools/ref/table';

/** What bonuses can raise. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        key: text,
        name: text,
        /** Fighting power of one point. */
        fightPower: int,
        /** 1: the value is in thousandths. */
        isRate: flag,
    },
    rows: {},
});
