import { int, list, ref, table } from '#tools/ref/table';
import { garrison } from './_army';

/** Armies that patrol for a force. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        armyIds: garrison,
        forceId: ref('force'),
        interval: int,
        routes: list(ref('city')),
    },
    rows: [],
});
