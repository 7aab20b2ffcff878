import { mapOf, component, int, optional, record, table } from '#tools/ref/table';

/** Under and over the figure, by the number of pieces worn: 3 or 5. */
const glow = optional(mapOf(record({ down: component, up: component })));

/** How a suit glows around the heroes who wear it. */
export default table({
    key: ['sameType'],
    columns: {
        /** The suit. */
        sameType: int,
        marchEffect: glow,
        battleEffect: glow,
    },
    rows: [],
});
