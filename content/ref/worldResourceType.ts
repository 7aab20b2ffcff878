import { int, list, picture, table, text } from '#tools/ref/table';

/** Kinds of resources on the world map. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        name: text,
        iconSize: list(int),
        number: int,
        time: int,
        bgImg: picture,
        icon: picture,
        smallIcon: picture,
        consume: int,
    },
    rows: [],
});
