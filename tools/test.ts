import { exec, spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';

/** `npm test`: all that must hold before a change is merged. What fails first is shown, and nothing after it runs. */

const CHECKS = ['tsx tools/check.ts && tsc', 'oxlint --type-aware --deny-warnings', 'oxfmt --check'];
const REPORT = 'build/tests.json';

const failures = (await Promise.all(CHECKS.map(check))).filter((output) => output !== undefined);
if (failures.length) {
    console.log(failures.join('\n'));
    close(CHECKS.length - failures.length, failures.length);
}

rmSync(REPORT, { force: true });
const tests = `vitest run --reporter=default --reporter=json --outputFile=${REPORT} --reporter=./tests/notes.ts`;
const { status } = spawnSync(tests, { shell: true, stdio: 'inherit' });
const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(REPORT, 'utf8'));
// A test file that can't even be loaded holds no failed test.
close(CHECKS.length + numPassedTests, numFailedTests || (status === 0 ? 0 : 1));

/** Gives the output of a command that failed. */
function check(command: string): Promise<string | undefined> {
    return new Promise((resolve) => {
        exec(command, { maxBuffer: Infinity }, (error, output, errors) =>
            resolve(error ? `> ${command}\n${output}${errors}` : undefined),
        );
    });
}

function close(passed: number, failed: number): never {
    console.log(`${passed} passed, ${failed} failed`);
    process.exit(failed ? 1 : 0);
}
