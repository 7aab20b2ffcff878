import type { enumCondition } from '#app/generated/refGen/RefEnum';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/* What a player has done, as far as tasks ask for it and no record tells. */

/** Something happened, with what `subType` names; 0 stands for anything. */
export function count({ role }: Turn, kind: enumCondition, number = 1, subType = 0): void {
    for (const one of new Set([0, subType])) role.counts[`${kind} ${one}`] = countOf(role, kind, one) + number;
}

/** How often it has happened since the player's first day. */
export const countOf = ({ counts }: Pick<Role, 'counts'>, kind: enumCondition, subType = 0): number =>
    counts[`${kind} ${subType}`] ?? 0;

/** How often it has happened today; the client knows it too. Whoever limits something by the day counts it here. */
export const today = ({ role }: Turn, kind: enumCondition): number => role.CmdTaskType[kind]?.number ?? 0;

export function countToday(turn: Turn, kind: enumCondition, number = 1): void {
    turn.role.CmdTaskType[kind] = { type: kind, number: today(turn, kind) + number };
}
