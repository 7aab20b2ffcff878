import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import { FORCES } from '#app/game/model/world/cityRules';
import type { CmdRankRoleProduce } from '#protobuf/messages';
import type { Family } from '.';
import { membersOf } from '../force/members';
import { inPower, ranked } from '../force/rankings';
import { cityOf } from '../player/city';
import { recordsOf } from '../modes/relic';
import { pageOf } from '../pages';
import type { Turn } from '../Turn';

export const rank: Family = {
    RankRoleProduce(turn, asked) {
        const { rows, ...rest } = pageOf(turn, earners(turn), asked);
        return { tlCmdRankRoleProduce: rows, ...rest };
    },

    /** The strongest of a force, or of all. */
    RankRolePower(turn, { force, ...asked }) {
        const forces = force ? [force] : FORCES;
        const all = forces.flatMap((id) => membersOf(turn, id));
        const { rows, ...rest } = pageOf(turn, ranked(turn, all, 'power'), asked);
        return { tlCmdRankPower: rows.map(inPower), ...rest };
    },

    /** Who has beaten the most soldiers in a stage of the hero relics. */
    RankDuplicateChapter(turn, { chapter, ...asked }) {
        const all = recordsOf(turn, chapter).map(({ roleId, kill, at }, i) => {
            const { name, avatar, force } = turn.before.roles[roleId]!.CmdRole;
            return { index: i + 1, roleId, name, avatar, force, kill, lastUpdateTime: at };
        });
        const { rows, ...rest } = pageOf(turn, all, asked);
        const { kill = 0, lastUpdateTime: time = 0 } = all[rest.myIndex - 1] ?? {};
        return { tlCmdRankDuplicateChapter: rows, ...rest, kill, time };
    },
};

/** The players whose cities earn, those that earn most first. */
function earners({ before, ref, now }: Turn): CmdRankRoleProduce[] {
    return Object.values(before.roles)
        .map((role) => ({
            role,
            value: Math.floor(cityIncome(cityOf({ roleNow: role, state: before, ref, now }), ref)),
        }))
        .filter(({ value }) => value)
        .toSorted((a, b) => b.value - a.value)
        .map(({ role: { CmdRole }, value }, i) => ({
            index: i + 1,
            roleId: CmdRole.id,
            avatar: CmdRole.avatar,
            name: CmdRole.name,
            value,
        }));
}
