import { type Fight, kills, losses } from '../battle/fight';
import type { Turn } from '../Turn';

/** What was beaten in a battle counts for whoever has fought there, also for those whom nobody plays. */
export function countKills(turn: Turn, { batches }: Fight): void {
    for (const [roleId, beaten] of kills(batches)) {
        // Others are armies of the tables.
        if (turn.before.roles[roleId]) turn.as(roleId).role.kills += beaten;
    }
}

/** The same for a battle that costs soldiers, with those that were lost. */
export function countToll(turn: Turn, fight: Fight): void {
    countKills(turn, fight);
    for (const [roleId, lost] of losses(fight.batches)) {
        if (turn.before.roles[roleId]) turn.as(roleId).role.losses += lost;
    }
}
