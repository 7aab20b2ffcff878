/** What is wrong with the content, a line for each fault: "file, thing: what". */
export class ContentError extends Error {
    constructor(readonly problems: readonly string[]) {
        super(problems.join('\n'));
        this.name = 'ContentError';
    }
}

/** Adds to what went wrong where it did. */
export async function at<Value>(place: string, made: Promise<Value>): Promise<Value> {
    return made.catch((error: Error) => {
        const problems = error instanceof ContentError ? error.problems : [error.message];
        throw new ContentError(problems.map((problem) => place + problem));
    });
}

/** Waits for all, and throws all their problems together. */
export async function together<Made extends readonly Promise<unknown>[] | []>(
    made: Made,
): Promise<{ -readonly [At in keyof Made]: Awaited<Made[At]> }> {
    const problems = new Set<string>();
    const values: unknown[] = [];
    for (const result of await Promise.allSettled(made)) {
        if (result.status === 'fulfilled') values.push(result.value);
        else if (result.reason instanceof ContentError) for (const one of result.reason.problems) problems.add(one);
        else throw result.reason;
    }
    if (problems.size) throw new ContentError([...problems]);
    return values as never;
}
