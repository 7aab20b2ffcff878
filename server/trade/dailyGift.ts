import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { DAY, dayStart } from '#app/utils/dayRules';
import { isOpenHere } from '../editions';
import type { Turn } from '../Turn';
import { paid } from './ledger';
import type { Track } from './tracks';

/** Yuan that the player has paid today. */
export function paidToday({ role, now, state }: Turn): number {
    const start = dayStart(now, state.timeZone);
    return paid(role, start, start + DAY).rmb;
}

/** Gifts for what is paid within a day, and one for nothing; in the first season. */
export const dailyGift: Track = {
    name: 'dailyGift',
    title: '每日礼包',
    run: ({ day }) => day,
    steps(turn) {
        if (turn.season > 1 || !isOpenHere(turn, 'dailyGift')) return [];
        const today = paidToday(turn);
        return turn.ref.RefMgrdailyGift.getRefAll().map(({ id, money, rewards }) => ({
            id,
            earned: today >= money,
            rewards,
            isOwed: money > 0,
        }));
    },
    badge: CmdRemindType.daily_gift,
};
