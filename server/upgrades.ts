import type { CmdPayResult } from '#protobuf/messages';
import { numberIn } from './calendar';
import type { News } from './player/news';
import type { State } from './state';

/* Worlds that were stored by older versions of the server. */

/**
 * Raise it when the meaning of a stored field changes, and add the step from the version before to `UPGRADES`.
 * New fields need neither: `complete` fills them in.
 */
export const VERSION = 5;
export const UPGRADES: Record<number, (state: State) => void> = {
    // Who has logged in before counts as a member of his force.
    1({ accounts, roles }) {
        for (const { roleId, lastTime } of Object.values(accounts)) {
            if (roles[roleId]) roles[roleId].lastSeen = lastTime;
        }
    },
    // Payments had only brought diamonds.
    2({ roles }) {
        const prices = [6, 30, 68, 128, 328, 648];
        for (const one of Object.values(roles).flatMap(({ payments = [] }) => payments)) {
            Object.assign(one, { diamond: 10 * one.rmb, fromType: 'common', id: prices.indexOf(one.rmb) + 1 });
        }
    },
    // What a player was told once was kept by two rooms, each in its own way.
    3({ roles }) {
        type Old = { news?: string[]; receipts?: { at: number; result: CmdPayResult }[] };
        for (const role of Object.values(roles)) {
            const { news = [], receipts = [] } = role as unknown as Old;
            role.news = [
                ...news.map((tips): News => ({ at: 0, name: 'CmdTipsBroMsg', message: { tips } })),
                ...receipts.map(({ at, result }): News => ({
                    at,
                    name: 'CmdPayResultBroMsg',
                    message: { tlCmdPayResult: [result] },
                })),
            ];
            delete (role as unknown as Old).receipts;
        }
    },
    4({ roles }) {
        for (const role of Object.values(roles)) {
            const { signIn, claimed = {}, shops = {}, treasures, pass, lastSeen = 0 } = role;
            // Nobody had written down when officers used their rights: they get the usual time before others act for them.
            role.ruledAt = lastSeen;
            // Which passes were paid for followed from the number of payments before their season.
            delete (pass as { paidBefore?: number } | undefined)?.paidBefore;
            // The days of signing in were counted, and the track had thirty.
            const { times = 0, day = 0 } = (signIn ?? {}) as { times?: number; day?: number };
            role.signIn = { id: times && ((times - 1) % 30) + 1, day };
            // Runs of offers, and rewards for all that was paid in a week, were known by their places among others.
            role.claimed = Object.fromEntries(Object.entries(claimed).map(([key, number]) => [claimOf(key), number]));
            for (const [name, state] of [...Object.entries(shops), ...Object.entries(treasures?.runs ?? {})]) {
                const offer = name.replace(/\d+$/, '');
                if (offer in FIRST_DAYS) state.run = byFirstDay(offer, state.run);
            }
        }
    },
};

function claimOf(key: string): string {
    const [, offer = '', run, id] = /^(\D+)(\d+) (\d+)$/.exec(key) ?? [];
    if (!(offer in FIRST_DAYS)) return key;
    const reward = offer === 'sumRecharge' ? WEEKS_GOALS[Number(id) - 1] : id;
    return `${offer}${byFirstDay(offer, Number(run))} ${reward}`;
}

const WEEKS_GOALS = [30, 100, 200, 500, 1000, 2000, 3000, 5000];

const ofWeek = (run: number): number => 7 * (run - 1) + 1;
/** On which day of the season a run of an offer began, when all were still numbered. */
const FIRST_DAYS: Readonly<Record<string, (run: number) => number>> = {
    singleRecharge: (run) => 2 * run - 1,
    sumRecharge: ofWeek,
    continuityGift: ofWeek,
    continuityFinish: ofWeek,
    sumDiamondsConsume: ofWeek,
    heroComing: (run) => ofWeek(run + 1),
    fabulouslyRich: (run) => 4 * run - 1,
    endTreasure: (run) => [5, 19][run - 1]!,
    worldEndsTreasure: (run) => [10, 30][run - 1]!,
    castTreasure: (run) => [11, 25][run - 1]!,
    // Shops.
    discount: (run) => ofWeek(run) + 1,
    coin: (run) => Math.max(ofWeek(run), 9),
};

/** The same for the number under which the run of a season is remembered. */
function byFirstDay(offer: string, serial: number): number {
    const run = numberIn(serial);
    return run && serial - run + FIRST_DAYS[offer]!(run);
}
