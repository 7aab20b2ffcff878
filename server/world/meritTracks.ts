import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import {
    basicReward,
    LOOP,
    loopsDone,
    meritTarget,
    paidReward,
    TOP_LEVEL,
    topOfLadder,
} from '#app/game/model/achievement/meritLadder';
import type { Turn } from '../Turn';
import { paid } from '../trade/ledger';
import { closeRun, countWaiting, type Step, type Track } from '../trade/tracks';

/* What merit brings on the way: milestones, and beyond the last one the same reward again and again. */

const rowsOf = ({ ref }: Turn) => ref.RefMgrachievementReward.getRefAll();

/** Whether the player has ever paid enough for the second row of rewards. */
export const hasPaidMerit = ({ role, ref }: Turn): boolean =>
    paid(role).rmb >= ref.RefMgrgameConfig.getRef('key', 'achievementBountyRechargeMoney').value;

const milestones: Track = {
    name: 'merit',
    title: '战功',
    steps(turn) {
        const { merit, meritLevel } = turn.role;
        const rows = rowsOf(turn);
        return rows.map((row) => ({
            id: row.id,
            earned: row.id === LOOP ? loopsDone(merit, rows, meritLevel) : merit >= meritTarget(row, meritLevel),
            rewards: [basicReward(row, meritLevel)],
            isOwed: true,
        }));
    },
    badge: CmdRemindType.achievement_reward,
};

const paidMilestones: Track = {
    name: 'paidMerit',
    title: '战功',
    steps(turn) {
        const { merit, meritLevel } = turn.role;
        const isOpen = hasPaidMerit(turn);
        return rowsOf(turn).flatMap((row): Step | [] => {
            const reward = paidReward(row, meritLevel);
            if (!reward) return [];
            const earned = isOpen && merit >= meritTarget(row, meritLevel);
            return { id: row.id, earned, rewards: [reward], isOwed: true };
        });
    },
    badge: CmdRemindType.achievement_reward,
};

/** Comes once, with the activation. */
export const meritActivation: Track = {
    name: 'meritActivation',
    title: '战功',
    steps: (turn) => [
        {
            id: 1,
            earned: hasPaidMerit(turn),
            rewards: turn.ref.RefMgrgameConfig.getRef('key', 'achievementBountyRechargeRewards').value,
        },
    ],
    badge: CmdRemindType.achievement_reward,
};

export const meritLadders = { milestones, paidMilestones };
export const meritTracks = [milestones, paidMilestones, meritActivation];

export const loopsWaiting = (turn: Turn): number =>
    countWaiting(turn, { ...milestones, steps: (at) => milestones.steps(at).filter(({ id }) => id === LOOP) });

/** The year is settled: what nobody took comes by mail, and whoever has reached the top goes on one level higher. */
export function settleLadder(turn: Turn): void {
    closeRun(turn, milestones, paidMilestones);
    const { role } = turn;
    if (role.merit >= topOfLadder(rowsOf(turn), role.meritLevel)) {
        role.meritLevel = Math.min(role.meritLevel + 1, TOP_LEVEL);
    }
}
