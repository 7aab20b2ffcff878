import { flag, goodsList, int, list, optional, orNone, picture, record, ref, table, text } from '#tools/ref/table';

const conditions = list(record({ type: int, value: int }));

/** The skills of heroes, a row for each level. */
export default table({
    key: ['resId'],
    columns: {
        /** The id of level 0, plus the level. */
        resId: int,
        /** The id of level 0. */
        commonId: int,
        name: text,
        desc: text,
        /** An effect that begins at this level; "0" for none. */
        seniorDesc: text,
        gradeDesc: text,
        /** 1 of the hero, 2 of the front, 3 of the rear, 4 for others, 5 together with another hero. */
        type: int,
        quality: ref('resskillquality'),
        fightPower: int,

        canLearn: flag,
        /** 1 asks for a job or gender, the others for the least of one of the four attributes. */
        learnConditions: conditions,
        /** The price of this level. */
        consume: goodsList,

        /** When it works in battle: what sets it off, on which conditions, and who comes first. */
        event: optional(int),
        conditions,
        priority: int,
        releaseType: int,
        /** The skill that takes its place once it is at its best. */
        superSkillId: orNone(ref('skill')),

        icon: picture,
        smallIcon: picture,
        /** Its name as a picture, and the milliseconds for which battles show it. */
        nameImage: optional(picture),
        time: int,
    },
    rows: [],
});
