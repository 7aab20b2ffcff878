import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { preview } from 'vite';
import { toGameServer } from '#tools/toGameServer';

/** Browsers give their fine clock only to pages that share nothing with others. */
const ALONE = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

/** Serves a built page, with a game server whose world is new and ends with it. */
export async function servePage(folder: string): Promise<{ address: string; close(): Promise<void> }> {
    const world = mkdtempSync(join(tmpdir(), 'world-'));
    const game = spawn(process.execPath, ['--import', 'tsx', 'server/start.ts'], {
        env: { ...process.env, SERVER_PORT: '0', DATA: world },
        stdio: ['ignore', 'pipe', 'inherit'],
    });
    process.once('exit', () => game.kill());
    const failure = new AbortController();
    game.once('exit', () => failure.abort());
    const [line] = (await once(game.stdout, 'data', failure)) as [Buffer];
    const port = Number(/port (\d+)/.exec(line.toString())![1]);
    const page = await preview({
        build: { outDir: folder },
        preview: { port: 0, host: '127.0.0.1', proxy: toGameServer(port), headers: ALONE },
        logLevel: 'error',
    });
    return {
        address: page.resolvedUrls!.local[0]!,
        async close() {
            await page.close();
            game.kill();
            await once(game, 'exit');
            rmSync(world, { recursive: true });
        },
    };
}
