import { readdirSync, readFileSync } from 'node:fs';
import { defineConfig } from 'vitest/config';

const files = ['client', 'platform', 'server', 'tools', 'content', 'tests']
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
    .filter((file) => file.endsWith('.test.ts') && !file.startsWith('tests/browser/'));
/** Those that play the whole game inside another program. The game looks for that once, so each has a game of its own. */
const hosted = files.filter((file) => file.startsWith('tests/hosts/'));
/** The others that play the whole game. */
const playing = files.filter((file) => !hosted.includes(file) && /\/TestGame'/.test(readFileSync(file, 'utf8')));

const inNode = {
    globalSetup: 'tests/setup.ts',
    setupFiles: 'platform/stage/navigator.ts',
    environment: 'node',
    // Machines may be busy with other things.
    testTimeout: 120_000,
};

export default defineConfig({
    test: {
        // What a test logs matters when it fails.
        silent: 'passed-only',
        reporters: ['default', './tests/notes.ts'],
        projects: [
            { test: { ...inNode, name: 'unit', include: files, exclude: [...playing, ...hosted] } },
            // Starting the game takes seconds: all files of a worker share one.
            { test: { ...inNode, name: 'game', include: playing, isolate: false, restoreMocks: true } },
            { test: { ...inNode, name: 'hosts', include: hosted, restoreMocks: true } },
            {
                test: {
                    name: 'browser',
                    include: ['tests/browser/**/*.test.ts'],
                    globalSetup: 'tests/browser/setup.ts',
                    environment: 'node',
                    testTimeout: 300_000,
                    hookTimeout: 300_000,
                },
            },
        ],
    },
});
