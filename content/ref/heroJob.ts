import { int, list, picture, ref, table, text } from '#tools/ref/table';

/** The professions of heroes. */
export default table({
    key: ['jobId'],
    columns: {
        jobId: int,
        name: text,
        firstSkill: list(ref('skill')),
        secondSkill: list(ref('skill')),
        iconUrl: picture,
    },
    rows: [],
});
