import { login, register } from './accounts';
import type { GameServer } from './GameServer';
import { Refusal } from './Refusal';

type Form = Record<string, string>;

/** Answers a form by the path of its service; undefined where there is none. */
export type Backstage = (path: string, form: Form) => Promise<object | undefined>;

/** The web services around the game. A refusal is answered with a `code` other than 0 and the player's text as `content`. */
export function backstage(game: GameServer): Backstage {
    const services: Record<string, (form: Form) => object | Promise<object>> = {
        '/backstage/register': ({ userName = '', password = '' }) => register(game, userName, password),
        '/backstage/login': ({ userName = '', password = '' }) => login(game, userName, password),
    };
    return async (path, form) => {
        if (!Object.hasOwn(services, path)) return undefined;
        try {
            return await services[path]!(form);
        } catch (error) {
            if (error instanceof Refusal) return { code: 1, content: error.message };
            throw error;
        }
    };
}
