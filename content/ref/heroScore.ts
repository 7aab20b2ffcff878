import { int, table } from '#tools/ref/table';
import { range } from './_curves';

/** More damage for a better score. */
export default table({
    key: ['point'],
    columns: {
        point: int,
        /** Thousandths. */
        harmAdd: int,
    },
    standsFor: 'nothing',
    rows: range(0, 20).map((step) => ({ point: 500 * step, harmAdd: 5 * step })),
});
