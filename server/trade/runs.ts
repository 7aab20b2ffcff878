import { type Offer, runAt } from '#app/game/model/activity/offerRules';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import { paid } from './ledger';
import type { Payment } from './state';

/* What has happened in the run of an offer. */

export const runOf = ({ now, state, ref }: Turn, offer: Offer): ReturnType<typeof runAt> =>
    runAt(offer, now, state, ref);

/** Refuses while the offer is off. */
export const needRun = (turn: Turn, offer: Offer): NonNullable<ReturnType<typeof runAt>> =>
    runOf(turn, offer) ?? refuse('activityOver');

/** For tracks: which run it is, 0 for none. */
export const numberOf =
    (offer: Offer) =>
    (turn: Turn): number =>
        runOf(turn, offer)?.run ?? 0;

/** What was paid in this run so far. */
export function paidIn(turn: Turn, offer: Offer): Pick<Payment, 'rmb' | 'diamond'> {
    const run = runOf(turn, offer);
    return run ? paid(turn.role, run.startTime, run.endTime) : { rmb: 0, diamond: 0 };
}
