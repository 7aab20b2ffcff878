import { int, ref, table, text } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** What a hero gains with each star. */
export default table({
    key: ['heroId', 'star'],
    columns: {
        heroId: ref('hero'),
        star: int,
        desc: text,
        attribute: bonuses,
    },
    rows: [],
});
