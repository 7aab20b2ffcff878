import { type Goods, together } from '#app/ref/goodsRules';
import { sendRewards } from './player/mail';
import type { Turn } from './Turn';

/* What players have earned and not taken comes by mail, before anything begins anew. */

/** What is left of one kind. The mail calls it by its title. */
export interface Leftover {
    title: string;
    goods: readonly Goods[];
}

/** Something that players earn and take at will. */
export interface Earning {
    title: string;
    /**
     * Takes what waits for the player, where it ends with the moment of the turn: a day's last one, and with `isSeasonOver`
     * the season's.
     */
    collect: (turn: Turn, isSeasonOver: boolean) => readonly Goods[];
}

/** To be called for each player at midnight, and when a season turns before it does. The earlier ones may add to the later. */
export function settle(turn: Turn, earnings: readonly Earning[], isSeasonOver = false): void {
    const last = turn.at(turn.now - 1);
    const left = earnings.map(({ title, collect }) => ({ title, goods: collect(last, isSeasonOver) }));
    sendLeft(last, left, isSeasonOver ? `赛季${last.season}结算` : undefined);
}

/** One mail for all. */
export function sendLeft(turn: Turn, left: readonly Leftover[], title?: string): void {
    const full = left.filter(({ goods }) => together(goods).length);
    const names = [...new Set(full.map((one) => one.title))];
    sendRewards(
        turn,
        full.flatMap(({ goods }) => goods),
        title ?? (names.length > 1 ? '没领的奖励' : names[0]!),
        `${names.join('、')}里有你没领的奖励，给你送来了。`,
    );
}
