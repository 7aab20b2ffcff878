import type { Reporter } from 'vitest/node';

/** Shows below all else what tests that pass have told with `annotate`: figures that somebody has to judge. */
export default class implements Reporter {
    onTestRunEnd(modules: Parameters<NonNullable<Reporter['onTestRunEnd']>>[0]): void {
        for (const module of modules) {
            for (const test of module.children.allTests('passed')) {
                for (const { message } of test.annotations()) console.log(`\n${message}`);
            }
        }
    }
}
