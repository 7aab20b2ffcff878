import { type Offer, runAt } from '#app/game/model/activity/offerRules';
import { serialOf } from '../calendar';
import { refuse } from '../Refusal';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { paid, spent } from './ledger';
import type { Payment } from './state';

/* What has happened in the run of an offer. */

type Run = NonNullable<ReturnType<typeof runAt>> & {
    /**
     * What is remembered of the run is kept under this number, which comes from its first day: others may be stated before it,
     * and no run of another season has the same.
     */
    serial: number;
};

export function runOf({ now, calendar, ref }: Turn, offer: Offer): Run | undefined {
    const run = runAt(offer, now, calendar, ref);
    return run && { ...run, serial: serialOf(calendar, run.first) };
}

/** Refuses while the offer is off. */
export const needRun = (turn: Turn, offer: Offer): Run => runOf(turn, offer) ?? refuse('activityOver');

/** For tracks, and for whatever else is remembered: which run it is, 0 for none. */
export const serialNow =
    (offer: Offer) =>
    (turn: Turn): number =>
        runOf(turn, offer)?.serial ?? 0;

/** What was paid in this run so far. */
export function paidIn(turn: Turn, offer: Offer): Pick<Payment, 'rmb' | 'diamond'> {
    const run = runOf(turn, offer);
    return run ? paid(turn.role, run.startTime, run.endTime) : { rmb: 0, diamond: 0 };
}

/** Diamonds that somebody has spent in this run so far. */
export function spentIn(turn: Turn, offer: Offer, role: Role = turn.role): number {
    const run = runOf(turn, offer);
    return run ? spent(role, turn.dayOf(run.startTime), turn.dayOf(run.endTime - 1)) : 0;
}
