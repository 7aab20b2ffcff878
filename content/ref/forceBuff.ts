import { conditions, int, table, text } from '#tools/ref/table';
import building from './building';

/** Thousandths that the favoured building earns more. */
const MORE = 500;
const earning = building.rows.filter(({ time }) => time);

/** What favours a force for a day. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        quality: int,
        detail: text,
        /** `subType` is the building that earns `number` thousandths more. */
        effect: conditions,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    standsFor: 'nothing',
    rows: earning.map(({ resId, name, quality }, i) => ({
        id: i + 1,
        quality,
        detail: `${name}收入+${MORE / 10}%`,
        effect: [{ type: 1, subType: resId, number: MORE }],
        weight: 100,
    })),
});
