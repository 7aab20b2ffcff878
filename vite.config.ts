import { defineConfig } from 'vitest/config';

/** Pixi splits itself into some fifteen chunks; with its own dependencies it makes one file. */
const RENDERER =
    /node_modules[\\/](pixi\.js|earcut|eventemitter3|@xmldom|parse-svg-path|ismobilejs|tiny-lru|gifuct-js|@pixi)/;

export default defineConfig({
    // The site may lie in any folder of a host.
    base: './',
    // A missing file is an error, not the start page once more.
    appType: 'mpa',
    clearScreen: false,
    server: { watch: { ignored: ['**/build/**', '**/data/**', '**/dist/**'] } },
    build: {
        target: 'es2022',
        chunkSizeWarningLimit: 2000,
        rolldownOptions: {
            output: {
                chunkFileNames: 'bundles/[name]-[hash].js',
                codeSplitting: { groups: [{ name: 'pixi', test: RENDERER }] },
            },
        },
    },
    test: {
        // What a test logs matters when it fails.
        silent: 'passed-only',
        projects: [
            {
                test: {
                    name: 'unit',
                    include: ['{client,platform,server,tools,content,tests}/**/*.test.ts'],
                    exclude: ['tests/browser/**'],
                    globalSetup: 'tests/setup.ts',
                    setupFiles: 'platform/stage/navigator.ts',
                    // Machines may be busy with other things.
                    testTimeout: 30_000,
                    environment: 'node',
                },
            },
            {
                test: {
                    name: 'browser',
                    include: ['tests/browser/**/*.test.ts'],
                    globalSetup: 'tests/browser/setup.ts',
                    environment: 'node',
                    testTimeout: 60_000,
                    hookTimeout: 60_000,
                },
            },
        ],
    },
});
