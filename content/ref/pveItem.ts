import { int, ref, table } from '#tools/ref/table';

/** Items that fire the gun by themselves. */
export default table({
    key: ['id'],
    columns: {
        id: ref('item'),
        /** Seconds. */
        continueTime: int,
        /** Diamonds. */
        cost: int,
        /** Milliseconds between two shots. */
        interval: int,
    },
    rows: [
        { id: 212006, continueTime: 600, cost: 100, interval: 330 },
        { id: 212007, continueTime: 1200, cost: 200, interval: 250 },
        { id: 212008, continueTime: 1800, cost: 300, interval: 200 },
    ],
});
