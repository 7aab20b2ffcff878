import type { TestProject } from 'vitest/node';
import { ContentError } from '#tools/content/ContentError';
import { packContent } from '#tools/content/index';

declare module 'vitest' {
    interface ProvidedContext {
        /** What is wrong with the content, or nothing. */
        contentProblem: string;
    }
}

/** Tests read the packed content. What is wrong with it fails the build, and here only the tests that need it. */
export default async function setup({ provide }: TestProject): Promise<void> {
    let problem = '';
    await packContent().catch((error: Error) => {
        problem = error instanceof ContentError ? error.message : error.stack!;
        console.error(problem);
    });
    provide('contentProblem', problem);
}
