import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/* Cities that a force strives for, one after the other. Each member gets a reward for each of them. */

/** The list of rewards taken for them. */
export const GOAL = 'goal';

/** The goals for which the player has had his reward, and those for which it waits, the next one first. */
export function goalsOf({ role, ref, state }: Turn): { rewarded: number[]; waiting: number[] } {
    const { force } = role.CmdRole;
    const goals = ref.RefMgrforce.getRef('id', force)?.city ?? [];
    const reached = state.world.forces[force]?.goals ?? [];
    const rewarded = goals.filter((id) => role.claimed[`${GOAL} ${id}`]);
    return { rewarded, waiting: goals.filter((id) => reached.includes(id) && !rewarded.includes(id)) };
}

export const remindOfGoals = (turn: Turn): void =>
    remind(turn, CmdRemindType.force_city_info, Number(goalsOf(turn).waiting.length > 0));
