import { goodsId, int, ref, table } from '#tools/ref/table';
import { luckyBoxes, openBoxes } from './_boxes';
import { item } from './_goods';

/** So that chances which several goods share stay whole. */
const FINE = 1000;

/** What lies in boxes. */
export default table({
    key: ['boxResId', 'resId'],
    columns: {
        boxResId: ref('item'),
        resId: goodsId,
        maxNumber: int,
        minNumber: int,
        /** The chance, against those of the box's other rows. */
        probability: int,
    },
    rows: Object.entries({ ...luckyBoxes, ...openBoxes }).flatMap(([name, contents]) =>
        contents.flatMap(({ ids, least, most, chance }) =>
            ids.map((resId) => ({
                boxResId: item(name, 1).resId,
                resId,
                maxNumber: most,
                minNumber: least,
                probability: Math.round((FINE * chance) / ids.length),
            })),
        ),
    ),
});
