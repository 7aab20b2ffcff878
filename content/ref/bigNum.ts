import { decimal, table, text } from '#tools/ref/table';

/** Short forms of large numbers. */
export default table({
    columns: {
        flag: text,
        minNum: decimal,
        num: decimal,
    },
    rows: [
        { flag: 'K', minNum: '1000', num: '1000' },
        { flag: 'M', minNum: '1000000', num: '1000000' },
        { flag: 'B', minNum: '1000000000', num: '1000000000' },
        { flag: 'T', minNum: '1000000000000', num: '1000000000000' },
        { flag: 'aa', minNum: '1000000000000000', num: '1000000000000000' },
        { flag: 'bb', minNum: '1000000000000000000', num: '1000000000000000000' },
        { flag: 'cc', minNum: '1000000000000000000000', num: '1000000000000000000000' },
        { flag: 'dd', minNum: '1000000000000000000000000', num: '1000000000000000000000000' },
        { flag: 'ee', minNum: '1000000000000000000000000000', num: '1000000000000000000000000000' },
        { flag: 'ff', minNum: '1000000000000000000000000000000', num: '1000000000000000000000000000000' },
        { flag: 'gg', minNum: '1000000000000000000000000000000000', num: '1000000000000000000000000000000000' },
    ],
});
