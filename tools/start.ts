import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { createServer, type Plugin } from 'vite';
import { contentPlugin } from './content/index';
import { toGameServer } from './toGameServer';

/** `npm start`: the game on this machine, its page and its server. Edits to either show at once. */
const port = Number(process.env.PORT ?? 7100);
const serverPort = port + 1;

/** Lets the open page wait, in a worker, for a server that has ended, and load itself anew. */
const comeBack: Plugin = {
    name: 'come-back',
    transformIndexHtml: (html) => html.replace("script-src 'self'", "$&; worker-src 'self' blob:"),
};

const page = await createServer({
    plugins: [contentPlugin(), comeBack],
    server: {
        port,
        strictPort: true,
        proxy: toGameServer(serverPort),
        // Pages of other servers on this machine read nothing, and nobody reads the players' accounts.
        cors: false,
        fs: { deny: ['*.jsonl*', '.env', '.env.*', '*.{crt,pem}', '**/.git/**'] },
    },
});
await page.listen();

const tsx = fileURLToPath(import.meta.resolve('tsx/cli'));
// Starts anew when its code changes, or the tables that it reads.
const watch = ['watch', '--clear-screen=false', '--include=build/resources/ref'];
const server = spawn(process.execPath, [tsx, ...watch, 'server/start.ts'], {
    env: { ...process.env, PORT: String(port), SERVER_PORT: String(serverPort) },
    stdio: ['ignore', 'inherit', 'inherit'],
});
process.on('exit', () => server.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

console.log(`http://localhost:${port}`);
