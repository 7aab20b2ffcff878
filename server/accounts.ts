import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { GameServer } from './GameServer';
import { startRole } from './profiles';
import type { Publishers } from './publishers';
import { refuse } from './Refusal';
import type { Account, State } from './state';

/* The account service: passwords are kept as salted scrypt hashes, login tokens as plain hashes. */

const LONGEST_ID = 64;

const slow = promisify(scrypt) as (password: string, salt: string, length: number) => Promise<Buffer>;
const hashOf = async (password: string, salt: string): Promise<string> =>
    (await slow(password, salt, 32)).toString('hex');
const quick = (token: string): string => createHash('sha256').update(token).digest('hex');
const same = (a: string, b: string): boolean =>
    a.length === b.length && timingSafeEqual(Buffer.from(a), Buffer.from(b));
const named = (state: State, name: string): Account | undefined =>
    Object.values(state.accounts).find((account) => account.name === name);

/** What a client needs to log in with its role. */
interface Login {
    id: number;
    lastTime: number;
    token: string;
}

/** Publishers count their users as they like: an account is a platform and an id there. Ours have the platform 0. */
const keyOf = (platform: number, openId: string): string =>
    platform ? `${platform} ${openId}` : String(Number(openId));
const loggedIn = ({ accounts }: State, key: string, token: string): Account | undefined =>
    Object.hasOwn(accounts, key) && same(accounts[key]!.token, quick(token)) ? accounts[key] : undefined;

/** The account that a client is logged in with; refuses a token that a later login has replaced. */
export function accountOf(state: State, platform: number, openId: string, token: string): Account {
    return loggedIn(state, keyOf(platform, openId), token) ?? refuse('loginExpired');
}

/** A publisher's user comes with a login of the publisher's. Once that is confirmed, it counts like one of ours. */
export async function admit(
    game: GameServer,
    publishers: Publishers,
    platform: number,
    openId: string,
    token: string,
): Promise<void> {
    const key = keyOf(platform, openId);
    if (!platform || loggedIn(game.state, key, token)) return;
    if (!openId || openId.length > LONGEST_ID || !(await publishers.confirmLogin(platform, openId, token))) {
        refuse('loginExpired');
    }
    game.change(({ state, now }) => {
        state.accounts[key] ??= {
            id: state.nextId++,
            name: key,
            salt: '',
            hash: '',
            token: '',
            lastTime: 0,
            roleId: 0,
        };
        Object.assign(state.accounts[key], { token: quick(token), lastTime: now });
    });
}

/** Whoever registers again with the same password has missed the answer: the account is his. */
export async function register(game: GameServer, name: string, password: string): Promise<object> {
    if (!/^[\w\u4e00-\u9fff]{2,20}$/.test(name)) refuse('accountForm');
    if (password.length < 4 || password.length > 64) refuse('passwordForm');
    const salt = randomBytes(16).toString('hex');
    const hash = await hashOf(password, salt);
    const known = game.change(({ state }) => {
        const taken = named(state, name);
        if (taken) return { ...taken };
        const id = state.nextId++;
        state.accounts[id] = { id, name, salt, hash, token: '', lastTime: 0, roleId: 0 };
        return undefined;
    });
    if (known && !same(known.hash, await hashOf(password, known.salt))) refuse('accountTaken');
    return {};
}

export async function login(game: GameServer, name: string, password: string): Promise<Login> {
    const known = named(game.state, name);
    // As slow for an unknown name, so that the time tells nothing.
    const hash = await hashOf(password, known?.salt ?? '');
    if (!known || !same(known.hash, hash)) refuse('wrongAccount');
    const token = randomBytes(24).toString('base64url');
    return game.change(({ state, now }) => {
        // The world may have begun anew meanwhile.
        const account = state.accounts[known.id] ?? refuse('wrongAccount');
        Object.assign(account, { token: quick(token), lastTime: now });
        return { id: known.id, lastTime: now, token };
    });
}

/** In a new world two accounts can play at once: "city" and "late", each with the password "test". */
export async function makeReadyAccounts(game: GameServer): Promise<void> {
    for (const name of ['new', 'city', 'late'] as const) {
        if (named(game.state, name)) continue;
        await register(game, name, 'test');
        game.change((turn) => {
            named(turn.state, name)!.roleId = startRole(turn, name, name, 1).roleId;
        });
    }
}
