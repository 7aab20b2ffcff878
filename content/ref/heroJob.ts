import { int, list, picture, ref, table, text } from '#tools/ref/table';
import { skillNamed } from './_skills';

/** Names of skills, from the first on. */
const job = (jobId: number, name: string, first: string, second: string) => ({
    jobId,
    name,
    firstSkill: [skillNamed(first).id],
    secondSkill: [skillNamed(second).id],
    iconUrl: `ui://图标_职业/${name}`,
});

/** The professions of heroes. */
export default table({
    key: ['jobId'],
    columns: {
        jobId: int,
        name: text,
        /** What such a hero does as the second general of a front, and of a rear. */
        firstSkill: list(ref('skill')),
        secondSkill: list(ref('skill')),
        iconUrl: picture,
    },
    standsFor: 'nothing',
    rows: [
        job(1, '参谋', '装甲部队', '火力压制'),
        job(2, '军事', '斩首', '致命打击'),
        job(3, '全能', '奇袭', '燃烧弹'),
    ],
});
