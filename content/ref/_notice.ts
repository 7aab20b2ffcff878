import { table, text } from '#tools/ref/table';

/** A text that players can read before they play: its title, then its lines. */
export const notice = (...lines: string[]) => table({ columns: { desc: text }, rows: lines.map((desc) => ({ desc })) });
