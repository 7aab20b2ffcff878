/** Up to where a text can be read once its next letter has come. What stands in brackets comes whole. */
export function typed(text: string, cursor: number): number {
    const end = text[cursor] === '[' ? text.indexOf(']', cursor) : -1;
    return Math.max(end, cursor) + 1;
}
