import { build, type Plugin } from 'vite';
import { contentPlugin } from './content/index';
import { publish } from './publish';
import { writeManifests } from './writeManifests';

/** What would keep the whole program from older phones: Safari reads it only since 16.4. */
const TOO_NEW = /\(\?<[=!]|\bstatic ?\{/;
const forOldPhones: Plugin = {
    name: 'for-old-phones',
    generateBundle(_options, bundle) {
        for (const chunk of Object.values(bundle)) {
            const [found] = (chunk.type === 'chunk' && TOO_NEW.exec(chunk.code)) || [];
            if (found) this.error(`${chunk.fileName}: Safari 15.4 can't read "${found}"`);
        }
    },
};

/**
 * `npm run build`: the static site with its content in dist/.
 * The browser tests build a page of their own in mode "test", which keeps what only tests and developers use.
 */
const [mode = 'production', folder = 'dist'] = process.argv.slice(2);
/** Where it is put together before anybody sees it. */
const BUILT = `build/site-${mode}`;
const pages = mode === 'test' ? ['index.html', 'tests/browser/kit.html'] : ['index.html'];
try {
    await build({
        mode,
        plugins: [contentPlugin(), forOldPhones],
        logLevel: 'warn',
        build: { outDir: BUILT, emptyOutDir: true, rolldownOptions: { input: pages } },
    });
    writeManifests(BUILT);
    publish(BUILT, folder);
} catch (error) {
    // What is wrong with code or content; the builder's own stack helps nobody.
    console.error((error as Error).message);
    process.exit(1);
}
