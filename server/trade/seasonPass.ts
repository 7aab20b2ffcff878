import type { Goods } from '#app/ref/goodsRules';
import { passLevel } from '#app/game/model/bounty/passRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdBountyLevel } from '#protobuf/messages';
import { calendarAt } from '../calendar';
import { editionRows } from '../editions';
import type { Turn } from '../Turn';
import { purchases } from './ledger';
import type { Offer } from './offers';
import { taken, type Track } from './tracks';

/* The season's pass: points of tasks raise its level, and each level has something for all and more for who has paid. */

/** The row of `rechargePayGift` that activates it. */
const ACTIVATION = 1;

const rowsOf = (turn: Turn, season = turn.role.pass.season) => editionRows(turn, 'bountyLevel', 'bountyLevel', season);

/** The level, and the experience beyond it. */
export const levelOfPass = (turn: Turn): { level: number; exp: number } => passLevel(turn.role.pass.exp, rowsOf(turn));

/** Points of tasks are its experience. */
export function raisePass(turn: Turn, points: number): void {
    const { pass } = turn.role;
    pass.exp += points;
    const { level } = levelOfPass(turn);
    if (level > pass.level) Object.assign(pass, { level, since: turn.now });
}

/** Whether the paid track was bought for the season of the turn's moment: an order belongs to the one in which it was begun. */
export const hasPaidPass = ({ role, state, calendar }: Turn): boolean =>
    purchases(role, 'bounty', ACTIVATION).some(
        ({ at, orderedAt = at }) => calendarAt(state, orderedAt).past === calendar.past,
    );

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
    const { season: old, level } = turn.role.pass;
    if (old === season) return;
    turn.role.pass = { season, exp: 0, level: 0, since: turn.now, before: { season: old, level } };
}

/** The levels of a season that is over by the time the money comes are mailed. */
export function passOffer(turn: Turn, id: number): Offer | undefined {
    const product = turn.ref.RefMgrrechargePayGift.getRef('id', id);
    if (!product || hasPaidPass(turn)) return undefined;
    const { before } = turn.role.pass;
    const reached = before?.season === turn.season ? rowsOf(turn, before.season).slice(0, before.level) : [];
    return {
        payKey: product.payChannelKey,
        goods: turn.ref.RefMgrgameConfig.getRef('key', 'bountyActiveReward').value,
        mail: { title: `赛季${turn.season}战令`, goods: reached.flatMap(({ highReward }) => highReward) },
    };
}
