import { cp, writeFile } from 'node:fs/promises';
import { basename, join, relative } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import { withVersion } from '#platform/assets/Resources';
import { ContentBuild, RESOURCES } from './ContentBuild';
import { ContentError } from './ContentError';
import { ContentProcess } from './ContentProcess';
import { versionOf, versionsOf } from './versions';

/** What the page shows first, on phones and in wider windows. It is asked for before any code has arrived. */
const FIRST = {
    'res/uiIcon/登录_背景.webp': '(max-aspect-ratio: 750/1334)',
    'res/uiIcon/登录_背景_宽.webp': '(min-aspect-ratio: 751/1334)',
};
const VERSIONS = 'versions.json';

/** Sent to pages in development when resources have changed. */
export interface ContentChange {
    /** Names of UI packages. */
    packages: string[];
    /** Paths in the game's resources. */
    files: string[];
}

declare module 'vite/types/customEvent.d.ts' {
    interface CustomEventMap {
        content: ContentChange;
    }
}

/** Brings the game's resources up to date with their sources, or throws what is wrong there. */
export async function packContent(): Promise<void> {
    const build = new ContentBuild();
    try {
        await build.run();
        await build.finish();
        // Others may have packed what has been edited meanwhile, and this build its older state over it.
        if (await build.isOld()) return await packContent();
        if (build.problems.length) throw new ContentError(build.problems);
    } finally {
        await build.close();
    }
}

/**
 * Serves the game's resources at "resources/" and packs them anew when their sources change, which `onChange` is told;
 * adds them to a built site.
 */
export function contentPlugin(onChange: (files: string[]) => void = () => {}): Plugin {
    /** By file, of all and of those that the page asks for first. */
    let versions: Record<string, string> = {};
    let first: Record<string, string> = {};
    return {
        name: 'content',
        async config(_config, { command }) {
            if (command !== 'build') return undefined;
            await packContent();
            versions = versionsOf(RESOURCES);
            first = { [VERSIONS]: versionOf(JSON.stringify(versions)) };
            for (const file of Object.keys(FIRST)) first[file] = versions[file]!;
            return { define: { 'import.meta.env.VITE_VERSIONS': JSON.stringify(first) } };
        },
        transformIndexHtml(_html, { path, bundle }) {
            if (path !== '/index.html' || !bundle) return [];
            const files = Object.entries(first).map(([file, version]) => ({
                rel: 'preload',
                as: 'fetch',
                href: `resources/${encodeURI(withVersion(file, version))}`,
                ...(file !== VERSIONS && { media: FIRST[file as keyof typeof FIRST] }),
            }));
            const engine = Object.values(bundle).find((chunk) => chunk.type === 'chunk' && chunk.name === 'engine');
            const code = [engine!.fileName, ...(engine as { imports: string[] }).imports];
            return [...files, ...code.map((href) => ({ rel: 'modulepreload', href }))].map((attributes) => ({
                tag: 'link',
                injectTo: 'head' as const,
                attrs: { ...attributes, crossorigin: true },
            }));
        },
        async configureServer(server) {
            const packing = new ContentProcess();
            server.middlewares.use((request, _response, next) => {
                const [, address] = /^\/resources\/([^?]*)/.exec(request.url!) ?? [];
                if (address === undefined) return next();
                request.url = `/build${request.url}`;
                return void packing.need(address).then(() => next(), next);
            });
            packing.on('changed', onChange);
            await follow(server, packing);
        },
        async writeBundle({ dir }) {
            const folder = join(dir!, 'resources');
            const copy = ([file, version]: [string, string]): Promise<void> =>
                cp(join(RESOURCES, file), join(folder, withVersion(file, version)));
            await Promise.all(Object.entries(versions).map(copy));
            await writeFile(join(folder, withVersion(VERSIONS, first[VERSIONS]!)), JSON.stringify(versions));
        },
    };
}

async function follow({ config, watcher, ws, httpServer }: ViteDevServer, packing: ContentProcess): Promise<void> {
    let fault = '';
    const show = (): void => ws.send({ type: 'error', err: { message: fault, stack: '' } });
    packing.on('changed', (files) => ws.send('content', { files, packages: packagesOf(files) }));
    packing.on('problems', (problems) => {
        const before = fault;
        fault = problems.join('\n');
        if (fault === before) return;
        if (fault) {
            config.logger.error(fault, { timestamp: true });
            show();
        }
        // Takes the message off the page.
        else ws.send({ type: 'update', updates: [] });
    });
    ws.on('connection', () => {
        if (fault) show();
    });
    httpServer?.once('close', () => packing.close());
    await packing.open();
    watcher.on('all', (_event, path) => packing.change(relative(config.root, path)));
}

function packagesOf(files: readonly string[]): string[] {
    const own = files.filter((file) => file.startsWith('fgui/'));
    return [...new Set(own.map((file) => basename(file).replace(/(_\d+\.webp|\.json)$/, '')))];
}
