import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { preview } from 'vite';
import { toGameServer } from '#tools/toGameServer';

/** Browsers give their fine clock only to pages that share nothing with others. */
const ALONE = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

export interface Served {
    address: string;
    close(): Promise<void>;
}

/** Serves a built page, with a game server whose world is new and ends with it. The server runs `script` first. */
export async function servePage(folder: string, script = ''): Promise<Served> {
    const game = await serveGame('', script);
    const page = await preview({
        build: { outDir: folder },
        preview: { port: 0, host: '127.0.0.1', proxy: toGameServer(game.port), headers: ALONE },
        logLevel: 'error',
    });
    return {
        address: page.resolvedUrls!.local[0]!,
        async close() {
            await page.close();
            await game.close();
        },
    };
}

/** Where it is noon now: whatever a test skips, its day doesn't end. */
function noon(): string {
    const hours = new Date().getUTCHours() - 12;
    return `Etc/GMT${hours < 0 ? '' : '+'}${hours}`;
}

/** A game server with a new world, which serves a built site too: compressed, as players get it. */
export async function serveGame(site = '', script = ''): Promise<Served & { port: number }> {
    const world = mkdtempSync(join(tmpdir(), 'world-'));
    const before = `data:text/javascript,${encodeURIComponent(script)}`;
    const game = spawn(process.execPath, ['--import', before, '--import', 'tsx', 'server/start.ts'], {
        env: { ...process.env, SERVER_PORT: '0', DATA: world, SITE: site, TZ: noon() },
        stdio: ['ignore', 'pipe', 'inherit'],
    });
    const kill = (): unknown => game.kill();
    process.once('exit', kill);
    const failure = new AbortController();
    game.once('exit', () => failure.abort());
    const [line] = (await once(game.stdout, 'data', failure)) as [Buffer];
    const port = Number(/port (\d+)/.exec(line.toString())![1]);
    return {
        port,
        address: `http://127.0.0.1:${port}/`,
        async close() {
            process.off('exit', kill);
            game.kill();
            await once(game, 'exit');
            rmSync(world, { recursive: true });
        },
    };
}
