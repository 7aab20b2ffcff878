import { relative } from 'node:path';
import { createServer, type Plugin } from 'vite';
import { UNFRAMED } from '#server/web/Site';
import { RESOURCES } from './content/ContentBuild';
import { contentPlugin } from './content/index';
import { GameProcess } from './GameProcess';
import { needPorts } from './needPorts';
import { toGameServer } from './toGameServer';

/** `npm start`: the game on this machine, its page and its server. Edits to either show at once. */
const port = Number(process.env.PORT ?? 7100);
const serverPort = port + 1;
await needPorts('npm start', port, serverPort);
const game = new GameProcess({ PORT: String(port), SERVER_PORT: String(serverPort) });

/** Lets the open page wait, in a worker, for a server that has ended, and load itself anew. */
const comeBack: Plugin = {
    name: 'come-back',
    transformIndexHtml: (html) => html.replace("script-src 'self'", "$&; worker-src 'self' blob:"),
};

/** Tells the game server of edits. The page's server begins anew when its settings have changed, and then watches anew. */
const tellOfEdits: Plugin = {
    name: 'tell-of-edits',
    configureServer: ({ watcher }) => void watcher.on('all', (_event, path) => game.changed(relative('', path))),
};

const page = await createServer({
    plugins: [
        contentPlugin((files) => files.forEach((file) => game.changed(`${RESOURCES}/${file}`))),
        comeBack,
        tellOfEdits,
    ],
    server: {
        port,
        strictPort: true,
        proxy: toGameServer(serverPort, () => game.up()),
        // Pages of other servers on this machine read nothing, and nobody reads the players' accounts.
        cors: false,
        headers: UNFRAMED,
        fs: { deny: ['*.jsonl*', '.env', '.env.*', '*.{crt,pem}', '**/.git/**'] },
    },
});
await page.listen();

game.start();
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

console.log(`http://localhost:${port}`);
