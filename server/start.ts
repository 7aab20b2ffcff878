import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { makeReadyAccounts } from './accounts';
import { backstage } from './backstage';
import { GameServer } from './GameServer';
import { Store } from './Store';
import { settle } from './people/population';
import { openTables } from './tables';
import { answerHttp } from './web/http';
import { Site } from './web/Site';
import { openSockets } from './web/socket';

/*
 * The game server of `npm start`. The page's server forwards /game and /backstage to it.
 * PORT is the page's port and names the world, SERVER_PORT is this server's own, DATA the folder of the worlds. With SITE,
 * the folder of a built site, it is the page's server as well.
 */
const { PORT = '7100', SERVER_PORT = String(Number(PORT) + 1), DATA = 'data', SITE } = process.env;

const path = `${DATA}/world-${PORT}.jsonl`;

// A turn takes effect as a whole or not at all: whatever else fails leaves a sound world, which goes on.
process.on('uncaughtException', (error) => console.error(error));

const http = createServer();
const notYet: RequestListener = (_, res) => res.writeHead(503).end();
http.on('request', notYet);
// The port is taken before the world is opened, so that two servers never write one file.
await once(http.listen(Number(SERVER_PORT), '127.0.0.1'), 'listening');
const game = new GameServer(await openWorld(), openTables(), Date.now);
openSockets(http, game);
await fill();
http.off('request', notYet).on('request', answerHttp(backstage(game), SITE ? new Site(SITE) : undefined));

let isBeginning = false;
setInterval(() => {
    if (isBeginning) return;
    if (game.isDeleted) void beginAnew();
    else game.run();
}, 100);
// Tells whoever has started it, and ends with him.
process.send?.('up');
process.on('disconnect', () => process.exit());
console.log(`game server: port ${(http.address() as AddressInfo).port}, world ${path}`);

/** A world has accounts to log in with, and people whom nobody plays. */
async function fill(): Promise<void> {
    await makeReadyAccounts(game);
    game.change(settle);
}

/** Whoever deletes the world wants a new one. If that is gone as well before it is filled, another begins. */
async function beginAnew(): Promise<void> {
    isBeginning = true;
    try {
        game.begin(await openWorld());
        await fill();
    } finally {
        isBeginning = false;
    }
    console.log(`${path} was deleted: a new world has begun`);
}

/** As long as the world can't be opened, the console says once why, and the server waits until that is mended. */
async function openWorld(): Promise<Store> {
    for (let trouble = ''; ; await setTimeout(1000)) {
        try {
            return Store.open(path, Date.now());
        } catch (error) {
            const { message } = error as Error;
            if (message !== trouble) console.error(`the world can't be opened: ${message}`);
            trouble = message;
        }
    }
}
