/*
 * Makes a row of each name, with its place from 1 as id and icon number.
 */
import { int, picture, table, text } from '#tools/ref/table';

/**
 * Privileges and tasks count ranks by this order.
 */
const names = ['少尉', '中尉', '上尉', '少校', '中校', '上校', '少将', '中将', '上将', '大将', '元帅'];

/** The military ranks. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        icon: picture,
    },
    standsFor: ['name'],
    rows: names.map((name, i) => ({ id: i + 1, name, icon: `ui://图标_军衔/军衔_${i + 1}` })),
});
