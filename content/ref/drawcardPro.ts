/*
 * Shows players the odds of each recruitment, colour by colour: first the rows for hero fragments,
 * then those for whole heroes.
 */
import { int, ref, table, text } from '#tools/ref/table';
import { qualities } from './_quality';
import { recruits } from './_recruits';

/** The chances of a recruitment, as shown. */
export default table({
    columns: {
        type: ref('drawcard'),
        goodsName: text,
        /** Thousandths. */
        proabaility: int,
    },
    rows: recruits.flatMap(({ chances, heroes }, i) => {
        // The type is the place in `recruits` counted from 1, the same number that `drawcardPool`
        // gives as `poolId`.
        const shown = (shares: Record<number, number>, what: string) =>
            Object.entries(shares).map(([quality, proabaility]) => ({
                type: i + 1,
                goodsName: `${qualities[Number(quality)]!.name}色${what}`,
                proabaility,
            }));
        return [...shown(chances, '英雄碎片'), ...shown(heroes, '英雄')];
    }),
});
