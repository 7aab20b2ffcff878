import { int, table, text } from '#tools/ref/table';

/** The places where heroes wear equipment. The names belong to the numbers, not to the keys: players know them in this order. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        /** The hero's field that holds the piece. */
        key: text,
        name: text,
    },
    standsFor: 'nothing',
    rows: {
        weapon: { type: 1, name: '武器' },
        hat: { type: 2, name: '载具' },
        jacket: { type: 3, name: '头盔' },
        pants: { type: 4, name: '装甲' },
        vehicle: { type: 5, name: '战靴' },
    },
});
