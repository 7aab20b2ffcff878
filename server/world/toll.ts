import { type Fight, kills, losses } from '../battle/fight';
import type { Turn } from '../Turn';

/** Every battle of the world counts for whoever has fought in it, also for those whom nobody plays. */
export function countToll(turn: Turn, { batches }: Fight): void {
    const fallen = losses(batches);
    for (const [roleId, beaten] of kills(batches)) {
        // Others are armies of the tables.
        if (!turn.before.roles[roleId]) continue;
        const { role } = turn.as(roleId);
        role.kills += beaten;
        role.losses += fallen.get(roleId)!;
    }
}
