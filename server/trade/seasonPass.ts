import type { Goods } from '#app/ref/goodsRules';
import { passLevel } from '#app/game/model/bounty/passRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdBountyLevel } from '#protobuf/messages';
import { editionRows } from '../editions';
import type { Turn } from '../Turn';
import { purchases } from './ledger';
import type { Offer } from './offers';
import { closeRun, taken, type Track } from './tracks';

/* The season's pass: points of tasks raise its level, and each level has something for all and more for who has paid. */

/** The row of `rechargePayGift` that activates it. */
const ACTIVATION = 1;

const rowsOf = (turn: Turn) => editionRows(turn, 'bountyLevel', 'bountyLevel', turn.role.pass.season);

/** The level, and the experience beyond it. */
export const levelOfPass = (turn: Turn): { level: number; exp: number } => passLevel(turn.role.pass.exp, rowsOf(turn));

/** Points of tasks are its experience. */
export function raisePass(turn: Turn, points: number): void {
    const { pass } = turn.role;
    pass.exp += points;
    const { level } = levelOfPass(turn);
    if (level > pass.level) Object.assign(pass, { level, since: turn.now });
}

/** Whether the paid track was bought in this run. */
export const hasPaidPass = ({ role }: Turn): boolean =>
    purchases({ payments: role.payments.slice(role.pass.paidBefore) }, 'bounty', ACTIVATION).length > 0;

const track = (name: string, column: 'reward' | 'highReward', isOpen: (turn: Turn) => boolean): Track => ({
    name,
    title: '战令',
    run: ({ role }) => role.pass.season,
    steps(turn) {
        const reached = isOpen(turn) ? turn.role.pass.level : 0;
        return rowsOf(turn).map((row) => ({
            id: row.level,
            earned: row.level <= reached,
            rewards: row[column] as readonly Goods[],
            isOwed: true,
        }));
    },
    badge: CmdRemindType.bounty_reward,
});

const basic = track('pass', 'reward', () => true);
const paid = track('paidPass', 'highReward', hasPaidPass);
export const passTracks = [basic, paid];

/** What was taken of each level that has anything taken: 1 the basic reward, 2 both. */
export function passRewards(turn: Turn): CmdBountyLevel[] {
    const both = new Set(taken(turn, paid));
    return taken(turn, basic).map((level) => ({ level, state: both.has(level) ? 2 : 1 }));
}

/** With a new season the pass begins anew. */
export function renewPass(turn: Turn): void {
    const { season } = turn.state;
    const old = turn.role.pass.season;
    if (old === season) return;
    if (old) closeRun(turn, ...passTracks);
    turn.role.pass = { season, exp: 0, level: 0, since: turn.now, paidBefore: turn.role.payments.length };
}

export function passOffer(turn: Turn, id: number): Offer | undefined {
    const product = turn.ref.RefMgrrechargePayGift.getRef('id', id);
    if (!product || hasPaidPass(turn)) return undefined;
    return {
        payKey: product.payChannelKey,
        goods: turn.ref.RefMgrgameConfig.getRef('key', 'bountyActiveReward').value,
    };
}
