import { int, table, text } from '#tools/ref/table';
import { bonuses } from './_bonus';
import { talents } from './_talents';

/** What heroes are born with, and what an awakening adds. */
export default table({
    key: ['id'],
    columns: { id: int, name: text, attribute: bonuses },
    standsFor: 'nothing',
    rows: talents,
});
