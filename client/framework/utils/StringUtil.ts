/** Small helpers for texts. */
export const StringUtil = {
    /** Puts the arguments in the places of {0}, {1} and so on. */
    format(pattern: string, ...args: unknown[]): string {
        return pattern.replace(/\{(\d+)\}/g, (place, index) =>
            Number(index) < args.length ? String(args[Number(index)]) : place,
        );
    },

    /** Puts the items in the places of one %s after another. */
    formatS(pattern: string, list: readonly unknown[]): string {
        let count = 0;
        return pattern.replace(/%s/g, (place) => (count < list.length ? String(list[count++]) : place));
    },

    /** At most `maxLength` characters of the text; with `mark`, the last of them shows that something is missing. */
    cutString2(text: string, maxLength: number, mark = false): string {
        const characters = Array.from(text);
        if (characters.length <= maxLength) return text;
        return mark ? `${characters.slice(0, maxLength - 1).join('')}…` : characters.slice(0, maxLength).join('');
    },

    /** The characters beyond the Latin ones, or null: tells whether there is Chinese in a text. */
    isCharHaveZH(text: string): string[] | null {
        return text.match(/[\u0100-\uffff]/g);
    },

    /** A text is read as a whole number; anything else is given back. */
    getNumValue<T>(value: T | string): T | number {
        return typeof value === 'string' ? Number.parseInt(value, 10) : value;
    },
};
