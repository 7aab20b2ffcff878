import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { makeReadyAccounts } from './accounts';
import { backstage } from './backstage';
import { GameServer } from './GameServer';
import { Store } from './Store';
import { openTables } from './tables';
import { answerHttp } from './web/http';
import { openSockets } from './web/socket';

/*
 * The game server of `npm start`. The page's server forwards /game and /backstage to it.
 * PORT is the page's port and names the world, SERVER_PORT is this server's own, DATA the folder of the worlds.
 */
const { PORT = '7100', SERVER_PORT = String(Number(PORT) + 1), DATA = 'data' } = process.env;

const http = createServer();
// The port is taken before the world is opened, so that two servers never write one file.
await once(http.listen(Number(SERVER_PORT), '127.0.0.1'), 'listening');
const path = `${DATA}/world-${PORT}.jsonl`;
const game = new GameServer(Store.open(path, Date.now()), openTables(), Date.now);
http.on('request', answerHttp(backstage(game)));
openSockets(http, game);
await makeReadyAccounts(game);
setInterval(() => game.run(), 100);
console.log(`game server: port ${(http.address() as AddressInfo).port}, world ${path}`);
