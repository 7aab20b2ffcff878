import { flag, int, list, optional, picture, ref, table, text } from '#tools/ref/table';

/** Equipment, a row for each quality of a piece. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: optional(text),
        type: ref('equipType'),
        /** 0 is the unforged piece. */
        quality: int,
        /** The id of the piece's row for quality 0; the row of quality n has this id + n. */
        commonId: int,
        point: int,
        /** The suit; 0 for none. */
        sameType: int,
        skillBase: list(int),
        /** The colour, a `quality` of `resequipquality`. */
        suitQuality: int,
        icon: picture,
        smallIcon: picture,
        /** 1: forged only on servers that have `equip_exclude_1_7` open. */
        exclude_1_7: optional(flag),
        /** The name of the suit. */
        sameName: optional(text),
        /** What this quality adds. */
        skillDesc: optional(text),
    },
    rows: [],
});
