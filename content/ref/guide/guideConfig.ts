import { int, optional, picture, record, table, text } from '#tools/ref/table';

/** What the characters of the tutorial say: speakers ("talk_1") and lines ("talk_desc_<section>_<talk>_<line>"). */
export default table({
    key: ['key'],
    columns: {
        key: text,
        /** Milliseconds before the line. */
        delay: optional(int),
        /** A line that somebody says. */
        text: optional(text),
        /** A speaker: on which side, name and picture. */
        value: optional(record({ dir: text, name: text, url: picture })),
    },
    rows: {},
});
