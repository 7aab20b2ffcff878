import { int, table, text } from '#tools/ref/table';

/** How far the ids of fragments and awakenings lie above the ids of what they belong to. */
export default table({
    key: ['key'],
    columns: { key: text, fragmentFormula: int },
    rows: {
        buildFragment: { fragmentFormula: 100_000 },
        heroFragment: { fragmentFormula: 100_000 },
        skillFragment: { fragmentFormula: 100_000 },
        heroAwake: { fragmentFormula: 1_000_000 },
    },
});
