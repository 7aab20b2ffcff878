import { mapOf, component, int, optional, record, table } from '#tools/ref/table';
import { suits } from './_equips';

/** Under and over the figure, by the number of pieces worn: 3 or 5. In battle it glows as on the march unless it says otherwise. */
const glow = optional(mapOf(record({ down: component, up: optional(component) })));

/** How a suit glows around the heroes who wear it. */
export default table({
    key: ['sameType'],
    columns: {
        /** The suit. */
        sameType: int,
        marchEffect: glow,
        battleEffect: glow,
    },
    standsFor: 'nothing',
    rows: suits.map((_, i) => {
        const address = `ui://套装特效/组件_套装${i + 1}` as const;
        return {
            sameType: i + 1,
            marchEffect: { 3: { down: `${address}_3件` }, 5: { down: `${address}_5件`, up: `${address}_5件_上` } },
        };
    }),
});
