import { emoji } from '#content/art/emoji';
import { int, table, text } from '#tools/ref/table';

/** Pictures for the chat. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Its file, in the package 聊天. */
        icon: text,
    },
    standsFor: ['icon'],
    rows: emoji.map((_, i) => ({ id: i + 1, icon: `emoji${String(i + 1).padStart(2, '0')}.png` })),
});
