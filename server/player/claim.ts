import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** Marks a reward as taken; refuses the one too many. */
export function claim(turn: Turn, list: string, id: number, times = 1): void {
    const { claimed } = turn.role;
    const key = `${list} ${id}`;
    const taken = claimed[key] ?? 0;
    if (taken >= times) refuse('alreadyTaken');
    claimed[key] = taken + 1;
}
