import { defineConfig } from 'vite';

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
});
