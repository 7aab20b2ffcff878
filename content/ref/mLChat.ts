import { int, list, table, text } from '#tools/ref/table';

/** Messages that are sent by the game, with links. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        modeType: int,
        param: list(text),
        value: list(text),
    },
    rows: {},
});
