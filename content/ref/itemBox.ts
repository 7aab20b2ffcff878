import { int, ref, table } from '#tools/ref/table';
import { luckyBoxes, openBoxes } from './_boxes';
import { item } from './_goods';

const boxes = (names: string[], type: number) => names.map((name) => ({ boxResId: item(name, 1).resId, type }));

/** How boxes open. */
export default table({
    key: ['boxResId'],
    columns: {
        boxResId: ref('item'),
        /** 1 leaves it to luck, 2 lets the player choose. */
        type: int,
    },
    rows: [...boxes(Object.keys(luckyBoxes), 1), ...boxes(Object.keys(openBoxes), 2)],
});
