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
        // Naming Safari 15.4 and Chrome 94, the oldest that can play, would lower each field of a class to a call: objects
        // take twenty times as long. What they can't read is refused by tools/build.ts.
        target: 'es2022',
        chunkSizeWarningLimit: 2000,
        rolldownOptions: {
            output: {
                chunkFileNames: 'bundles/[name]-[hash].js',
                codeSplitting: {
                    groups: [
                        { name: 'pixi', test: RENDERER },
                        // A part of its own, so that it runs before all others.
                        { name: 'replacements', test: /host[\\/]replacements/ },
                    ],
                },
            },
        },
    },
});
