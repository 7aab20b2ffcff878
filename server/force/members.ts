import { current, isDraft } from 'immer';
import { FORCES } from '#app/game/model/world/cityRules';
import { hourAt } from '#app/utils/eventRules';
import { roll } from '../chance';
import type { Role, State } from '../state';
import type { Turn } from '../Turn';

/* Who belongs to a force, and who of them is there. */

/** All roles after what this turn has done, only to read. */
export function rolesNow({ state }: Turn): State['roles'] {
    const { roles } = state;
    return isDraft(roles) ? current(roles) : roles;
}

/** Whoever has never entered the game isn't ranked or counted, and has no vote. */
export const membersOf = (turn: Turn, force: number): Role[] =>
    Object.values(rolesNow(turn)).filter(
        ({ CmdRole, script, lastSeen }) => CmdRole.force === force && (script > 0 || lastSeen > 0),
    );

export const everybody = (turn: Turn): Role[] => FORCES.flatMap((force) => membersOf(turn, force));

/** Since when somebody is away, as lists show it; 0 while he is there. */
export function loginOutTime({ present, now, state }: Turn, { CmdRole, script, lastSeen }: Role): number {
    if (script) return visitEnd(script, now, state.timeZone);
    return present.has(CmdRole.id) ? 0 : lastSeen;
}

/** The people whom nobody plays look in for half an hour, most of them in the evening. */
const VISIT = 30 * 60_000;
const chanceAt = (hour: number): number => (hour >= 19 && hour < 23 ? 0.5 : hour >= 1 && hour < 7 ? 0.03 : 0.2);

function visitEnd(seed: number, now: number, timeZone: number): number {
    const current = Math.floor(now / VISIT);
    const isThere = (visit: number): boolean =>
        roll({ chance: 100_000 * seed + visit }) < chanceAt(hourAt(visit * VISIT, timeZone));
    let visit = current;
    while (!isThere(visit)) visit--;
    return visit === current ? 0 : (visit + 1) * VISIT;
}
