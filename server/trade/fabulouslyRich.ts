import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { rewardOfPlace } from '#app/ref/goodsRules';
import { DAY } from '#app/utils/dayRules';
import type { CmdRankFabulouslyRich } from '#protobuf/messages';
import { roll } from '../chance';
import { everybody } from '../force/members';
import { sendRewards } from '../player/mail';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { paid } from './ledger';
import { runOf, serialNow, spentIn } from './runs';
import type { Track } from './tracks';

/* For a day all compete for who pays and spends the most diamonds. */

/** Points of a diamond that was bought; one that was spent is one. */
const BOUGHT = 3;
/** What people whom nobody plays have by midnight. */
const [LEAST, MOST] = [100, 25_000];

/** Most of them are modest. Their points grow with the hours. */
function pointsOf(turn: Turn, role: Role): number {
    const run = runOf(turn, 'fabulouslyRich');
    if (!run) return 0;
    if (!role.script)
        return BOUGHT * paid(role, run.startTime, run.endTime).diamond + spentIn(turn, 'fabulouslyRich', role);
    const luck = roll({ chance: 1000 * run.run + role.script });
    const share = (turn.now - run.startTime) / (run.endTime - run.startTime);
    return Math.floor((LEAST + (MOST - LEAST) * luck ** 3) * Math.min(share + 1 / DAY, 1));
}

export const ownPoints = (turn: Turn): number => pointsOf(turn, turn.roleNow);

/** All who have points, in their order. */
export function richRanking(turn: Turn): Required<CmdRankFabulouslyRich>[] {
    return everybody(turn)
        .map((role) => ({ ...role.CmdRole, value: pointsOf(turn, role) }))
        .filter(({ value }) => value)
        .toSorted((a, b) => b.value - a.value || a.id - b.id)
        .map(({ id: roleId, avatar, name, force, value }, i) => ({ index: i + 1, roleId, avatar, name, force, value }));
}

export const richRewards: Track = {
    name: 'fabulouslyRich',
    title: '富可敌国',
    run: serialNow('fabulouslyRich'),
    steps(turn) {
        if (!runOf(turn, 'fabulouslyRich')) return [];
        const points = ownPoints(turn);
        return turn.ref.RefMgrfabulouslyRichReward.getRefAll().map(({ id, times, reward }) => ({
            id,
            earned: points >= times,
            rewards: reward,
            isOwed: true,
        }));
    },
    badge: CmdRemindType.fabulously_rich,
};

/** At midnight places are paid for. */
export function payForPlace(turn: Turn): void {
    const before = turn.at(turn.now - 1);
    const run = runOf(before, 'fabulouslyRich');
    if (!run || run.endTime > turn.now) return;
    const place = richRanking(before).find(({ roleId }) => roleId === turn.roleId)?.index ?? 0;
    const rows = turn.ref.RefMgrfabulouslyRichRank.getTlRef('round', run.run)!;
    sendRewards(turn, rewardOfPlace(place, rows), '富可敌国', `财富排行结束了，你排在第${place}名。\n这是名次的奖励。`);
}
