import { goodsList, int, list, optional, table, text } from '#tools/ref/table';
import { chapters, chapterGold } from './_chapters';

/** The chapters that lead through the first days. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        desc: optional(text),
        /** The number in two digits. */
        chapter: text,
        /** The story, told when the chapter opens. */
        desc1: text,
        tasks: list(int),
        reward: goodsList,
    },
    standsFor: 'progress',
    rows: chapters.map(({ name, story, reward }, i) => ({
        id: i + 1,
        name,
        chapter: String(i + 1).padStart(2, '0'),
        desc1: story,
        tasks: [],
        reward: [...reward, chapterGold(i + 1)],
    })),
});
