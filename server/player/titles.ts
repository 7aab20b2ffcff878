import { DAY } from '#app/utils/dayRules';
import type { Timers } from '../rooms';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/* Titles for heroes: won for some days, worn by one hero at a time. */

/** A title that the player has already stays valid for as much longer. */
export function winTitle(turn: Turn, resId: number, number: number): void {
    const { role, ref, now } = turn;
    const { days } = ref.RefMgrtitle.getRef('resId', resId) ?? refuse('notFound');
    const { heroId = 0, endTime = now } = role.CmdTitle[resId] ?? {};
    const title = { resId, heroId, endTime: endTime + number * days * DAY };
    role.CmdTitle[resId] = title;
    turn.later('titleEnds', title.endTime, resId);
}

/** Nobody wears it any more. */
export function takeTitleOff({ role }: Turn, resId: number): void {
    const title = role.CmdTitle[resId]!;
    const hero = role.CmdHero[title.heroId];
    if (hero) hero.titleId = 0;
    title.heroId = 0;
}

export const titleTimers = {
    titleEnds(turn, resId) {
        takeTitleOff(turn, resId);
        delete turn.role.CmdTitle[resId];
    },
} satisfies Timers;
