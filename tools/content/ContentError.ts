/** What is wrong with the content, a line for each fault: "file, thing: what". */
export class ContentError extends Error {
    constructor(readonly problems: readonly string[]) {
        super(problems.join('\n'));
        this.name = 'ContentError';
    }
}
