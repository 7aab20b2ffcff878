import { int, optional, picture, record, table, text } from '#tools/ref/table';
import { lines, pages, speakers } from './_talks';

/** What the characters of the tutorial say: speakers ("talk_1"), lines ("talk_desc_<section>_<talk>_<line>") and pages of the story ("story_1"). */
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
        /** Of a page of the story. */
        picture: optional(picture),
    },
    rows: {
        ...speakers,
        ...lines,
        ...pages,

        talk_desc_11000_1_1: {
            text: '市长，首府争夺战[color=#b10404]20:00[/color]开启，请您做好准备。',
            delay: 1500,
        },
        talk_desc_11000_1_2: { text: '市长，首府争夺战已经开启，请您火速派兵前往。', delay: 1500 },
    },
});
