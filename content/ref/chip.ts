import { flag, int, picture, ref, table, text } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** Chips for heroes. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        desc: text,
        type: ref('chipType'),
        level: int,
        attribute: bonuses,
        exp: int,
        isOnly: flag,
        power: int,
        icon: picture,
    },
    rows: [],
});
