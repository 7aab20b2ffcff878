import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { basename, join, relative } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import { ContentBuild, RESOURCES } from './ContentBuild';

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
    } finally {
        await build.close();
    }
}

/** Serves the game's resources at "resources/" and packs them anew when their sources change; adds them to a built site. */
export function contentPlugin(): Plugin {
    return {
        name: 'content',
        async config(_config, { command }) {
            if (command !== 'build') return undefined;
            await packContent();
            return { define: { 'import.meta.env.VITE_RESOURCES': JSON.stringify(versionOf(RESOURCES)) } };
        },
        async configureServer(server) {
            server.middlewares.use((request, _response, next) => {
                if (request.url?.startsWith('/resources/')) request.url = `/build${request.url}`;
                next();
            });
            await follow(server);
        },
        async writeBundle({ dir }) {
            await cp(RESOURCES, join(dir!, 'resources'), { recursive: true });
        },
    };
}

/** Differs whenever a file in the folder does: browsers keep files under the address that ends in it. */
function versionOf(folder: string): string {
    const hash = createHash('sha1');
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }).toSorted()) {
        const path = join(folder, file);
        if (statSync(path).isFile()) hash.update(file).update(readFileSync(path));
    }
    return hash.digest('hex').slice(0, 8);
}

async function follow({ config, watcher, ws, httpServer }: ViteDevServer): Promise<void> {
    let fault: { message: string; stack: string } | undefined;
    const build = new ContentBuild((files) => ws.send('content', { files, packages: packagesOf(files) }));

    /** After a change of that file, if anything is packed from it; without one, whatever is old. */
    const pack = async (file?: string): Promise<void> => {
        const before = fault;
        try {
            if (file !== undefined && !(await build.changed(file))) return;
            fault = undefined;
            await build.run();
        } catch (error) {
            const { name, message, stack } = error as Error;
            fault = { message, stack: name === 'ContentError' ? '' : stack! };
            config.logger.error(fault.stack || message, { timestamp: true });
            ws.send({ type: 'error', err: fault });
        }
        // Takes the message off the page.
        if (before && !fault) ws.send({ type: 'update', updates: [] });
    };

    await pack();
    // One after the other: what changes meanwhile is packed next.
    let last = build.warmUp();
    watcher.on('all', (_event, path) => {
        last = last.then(() => pack(relative(config.root, path)));
    });
    ws.on('connection', () => {
        if (fault) ws.send({ type: 'error', err: fault });
    });
    httpServer?.once('close', () => void build.close());
}

function packagesOf(files: readonly string[]): string[] {
    const own = files.filter((file) => file.startsWith('fgui/'));
    return [...new Set(own.map((file) => basename(file).replace(/(_\d+\.webp|\.json)$/, '')))];
}
