import type { IncomingMessage } from 'node:http';

/**
 * Whether a request comes from the game's own page, or from a program, which sends no origin.
 * Any other site open in the same browser could otherwise play and send GM commands.
 */
export function isOwnPage({ headers: { host = '', origin } }: IncomingMessage): boolean {
    return (
        /^(localhost|127\.0\.0\.1)(:\d+)?$/.test(host) && (!origin || /^https?:\/\/(.*)$/.exec(origin)?.[1] === host)
    );
}
