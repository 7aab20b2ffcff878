import { DAY } from '#app/utils/dayRules';
import type { Family } from '.';
import { forceBuffs } from '../city';
import type { State } from '../state';

export const force: Family = {
    ForceList: ({ before }) => ({ forceId: recommendedForce(before) }),

    ForceBuffInfo: (turn) => ({
        tlBuffId: forceBuffs(turn, turn.now),
        tlNextBuffId: forceBuffs(turn, turn.now + DAY),
    }),

    /** Nobody can give that order yet. */
    ForceProduceOrderInfo: () => ({ num: 0, endTime: 0 }),
};

/** New players are asked to join the smallest force. */
export function recommendedForce({ roles }: State): number {
    const members = [1, 2, 3].map((id) => Object.values(roles).filter(({ CmdRole }) => CmdRole.force === id).length);
    return members.indexOf(Math.min(...members)) + 1;
}
