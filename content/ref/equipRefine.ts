import { int, table } from '#tools/ref/table';
import { bonus } from './_bonus';

/** What refining can bring. */
export default table({
    key: ['resId', 'quality'],
    columns: {
        resId: int,
        quality: int,
        attribute: bonus,
        fightPower: int,
        point: int,
        pro: int,
    },
    rows: [],
});
