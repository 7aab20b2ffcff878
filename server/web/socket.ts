import type { IncomingMessage, Server } from 'node:http';
import { WebSocketServer } from 'ws';
import type { GameServer } from '../GameServer';
import { Session } from '../Session';
import { isOwnPage } from './isOwnPage';

const BIGGEST_FRAME = 64 * 1024;
const A_SECOND = 100;
const AT_ONCE = 300;

/** The game's sockets: one binary message is one frame. What a client may do to the server is limited here. */
export function openSockets(http: Server, game: GameServer): void {
    const sockets = new WebSocketServer({
        server: http,
        path: '/game',
        maxPayload: BIGGEST_FRAME,
        verifyClient: ({ req }: { req: IncomingMessage }) => isOwnPage(req),
    });
    sockets.on('connection', (socket) => {
        const session = new Session(
            (frame) => socket.send(frame),
            () => socket.close(),
            true,
        );
        let left = AT_ONCE;
        // Nobody can set this clock. It counts from the end of what the server did last: many slow requests refill nothing.
        let last = performance.now();
        game.sessions.add(session);
        socket.on('message', (data: Buffer, binary) => {
            const now = performance.now();
            left = Math.min(left + ((now - last) * A_SECOND) / 1000, AT_ONCE) - 1;
            try {
                if (!binary || left < 0) socket.close(1008);
                else game.receive(session, data);
            } catch (error) {
                console.error('malformed frame:', error);
                socket.close(1007);
            }
            last = performance.now();
        });
        socket.on('error', () => socket.terminate());
        socket.on('close', () => game.leave(session));
    });
}
