import { int, ref, table, text } from '#tools/ref/table';
import { recruits } from './_recruits';

const COLOURS = ['白', '绿', '蓝', '紫', '橙', '红'];

/** The chances of a recruitment, as shown. */
export default table({
    columns: {
        type: ref('drawcard'),
        goodsName: text,
        /** Thousandths. */
        proabaility: int,
    },
    rows: recruits.flatMap(({ chances, heroes }, i) => {
        const shown = (shares: Record<number, number>, what: string) =>
            Object.entries(shares).map(([quality, proabaility]) => ({
                type: i + 1,
                goodsName: `${COLOURS[Number(quality)]}色${what}`,
                proabaility,
            }));
        return [...shown(chances, '英雄碎片'), ...shown(heroes, '英雄')];
    }),
});
