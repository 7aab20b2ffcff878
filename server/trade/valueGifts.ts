import type { RefRows } from '#app/generated/refGen/RefBase';
import { hourOfServerDay } from '#app/utils/eventRules';
import type { CmdValueGiftInfo } from '#protobuf/messages';
import { isOpenHere } from '../editions';
import type { Turn } from '../Turn';
import { purchases } from './ledger';
import type { Offer } from './offers';

type Pack = RefRows['rechargeValueGift'];

/** After so many days of the server a chain begins anew, in the order of `valueGiftLimitTimeTypes`. */
const PERIODS = [1, 3, 7, 28];

/** When the chain's run began, and when it ends; those without a limit have one run for ever. */
function runOf({ ref, day, state }: Turn, type: number): [start: number, end?: number] {
    const period = PERIODS[ref.RefMgrrechargeConfig.getRef('key', 'valueGiftLimitTimeTypes').value.indexOf(type)];
    if (!period) return [0];
    const first = day - ((day - 1) % period);
    const begins = (at: number): number => hourOfServerDay(at, 0, state.startDate, state.timeZone);
    return [begins(first), begins(first + period)];
}

/** The pack that a chain sells now: the first one that wasn't bought in this run. None is left after the last. */
function packOf(turn: Turn, packs: readonly Pack[]): Pack | undefined {
    const [start] = runOf(turn, packs[0]!.type);
    return packs.find(({ id }) => !purchases(turn.role, 'valueGift', id).some(({ at }) => at >= start));
}

/** Each chain with its pack; a chain that is sold out shows its last one. */
export function valueGifts(turn: Turn): CmdValueGiftInfo[] {
    const { RefMgrrechargeValueGift } = turn.ref;
    const types = new Set(RefMgrrechargeValueGift.getRefAll().map(({ type }) => type));
    return [...types].map((type) => {
        const packs = RefMgrrechargeValueGift.getTlRef('type', type)!;
        const pack = packOf(turn, packs);
        const [, endTime = 0] = runOf(turn, type);
        return { type, id: (pack ?? packs.at(-1)!).id, number: pack?.number ?? 0, endTime };
    });
}

export function valueGiftOffer(turn: Turn, id: number): Offer | undefined {
    const { RefMgrrechargeValueGift } = turn.ref;
    const pack = RefMgrrechargeValueGift.getRef('id', id);
    const isSold = turn.season <= 1 && isOpenHere(turn, 'activitySuper');
    if (!pack || !isSold || packOf(turn, RefMgrrechargeValueGift.getTlRef('type', pack.type)!) !== pack)
        return undefined;
    return { payKey: pack.payChannelKey, goods: pack.reward };
}
