import { int, table, text } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** What heroes are born with. */
export default table({
    key: ['id'],
    columns: { id: int, name: text, attribute: bonuses },
    rows: [],
});
