import { current, isDraft } from 'immer';
import { FORCES } from '#app/game/model/world/cityRules';
import { DAY } from '#app/utils/dayRules';
import { hourAt } from '#app/utils/eventRules';
import { roll } from '../chance';
import type { Role, State } from '../state';
import type { Turn } from '../Turn';

/* Who belongs to a force, and who of them is there. */

/** After so long somebody else signs what an officer would have, and after so long nobody waits for a player any more. */
export const [SIGNED_FOR, GIVEN_UP] = [DAY, 2 * DAY];

/** All roles after what this turn has done, only to read. */
export function rolesNow({ state }: Turn): State['roles'] {
    const { roles } = state;
    return isDraft(roles) ? current(roles) : roles;
}

/** Whoever has never entered the game isn't ranked or counted, and has no vote. */
export const membersOf = (turn: Turn, force: number): Role[] => membersAmong(Object.values(rolesNow(turn)), force);

const membersAmong = (roles: readonly Role[], force: number): Role[] =>
    roles.filter(({ CmdRole, script, lastSeen }) => CmdRole.force === force && (script > 0 || lastSeen > 0));

export function everybody(turn: Turn): Role[] {
    const roles = Object.values(rolesNow(turn));
    return FORCES.flatMap((force) => membersAmong(roles, force));
}

/** Since when somebody is away, as lists show it; 0 while he is there. */
export function loginOutTime({ present, now, state }: Turn, { CmdRole, script, lastSeen }: Role): number {
    if (!script) return present.has(CmdRole.id) ? 0 : lastSeen;
    const leaves = Math.max(visitEnd(script, now, state.timeZone), lastSeen);
    return leaves > now ? 0 : leaves;
}

/** For how long a player hasn't been there. Those whom nobody plays are never missed. */
export const missingFor = (turn: Turn, role: Role): number =>
    role.script || turn.present.has(role.CmdRole.id) ? 0 : turn.now - role.lastSeen;

/** Whether a player leaves to others what his post lets him do, though he may be there every day. He can change it all the same. */
export const leavesUndone = ({ now }: Turn, { script, ruledAt }: Role): boolean => !script && now - ruledAt >= GIVEN_UP;

/** The people whom nobody plays look in for some minutes, most of them in the evening. */
const VISIT = 30 * 60_000;
const chanceAt = (hour: number): number => (hour >= 18 && hour < 23 ? 0.5 : hour >= 1 && hour < 7 ? 0.03 : 0.2);

/** Each comes at minutes of his own, and his last visit ends at any. */
function visitEnd(seed: number, now: number, timeZone: number): number {
    const ownMinute = Math.floor(VISIT * roll({ chance: seed }));
    const startOf = (visit: number): number => visit * VISIT + ownMinute;
    const isThere = (visit: number): boolean =>
        roll({ chance: 100_000 * seed + visit }) < chanceAt(hourAt(startOf(visit), timeZone));
    let visit = Math.floor((now - ownMinute) / VISIT);
    while (!isThere(visit)) visit--;
    if (isThere(visit + 1)) return startOf(visit + 1);
    return startOf(visit) + Math.floor(VISIT * (0.2 + 0.8 * roll({ chance: seed - visit })));
}

/** Whether somebody whom nobody plays looks in, whatever he does. */
export const isVisiting = ({ now, state }: Turn, { script }: Role): boolean =>
    visitEnd(script, now, state.timeZone) > now;

/** For so long people whom nobody plays leave room for members who do, wherever there isn't enough for all. */
export const COURTESY = 5 * 60_000;

/** After something that others have seen him do. */
const STAYS = { least: 3 * 60_000, more: 15 * 60_000 };

/** Somebody whom nobody plays does something that others see: so he is there, and leaves some time later. */
export function beSeen({ role, roleId, now }: Turn): void {
    const leaves = now + STAYS.least + Math.floor(STAYS.more * roll({ chance: roleId + now }));
    if (role.script && role.lastSeen < leaves) role.lastSeen = leaves;
}
