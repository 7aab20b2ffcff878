import { int, table, text } from '#tools/ref/table';
import { neighbours } from './_names';

/** What those call themselves who live in the world and whom nobody plays. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** 1 for men, 2 for women. */
        gender: int,
    },
    standsFor: 'nothing',
    rows: neighbours.map((row, i) => ({ id: i + 1, ...row })),
});
