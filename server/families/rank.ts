import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import type { CmdRankRoleProduce } from '#protobuf/messages';
import type { Family } from '.';
import { cityOf } from '../city';
import type { Turn } from '../Turn';

/** The most rows of one page. */
const PAGE = 50;

export const rank: Family = {
    RankRoleProduce(turn, { page, size }) {
        const rows = earners(turn);
        const rowsOfPage = Math.min(Math.max(size, 1), PAGE);
        const first = (Math.max(page, 1) - 1) * rowsOfPage;
        return {
            tlCmdRankRoleProduce: rows.slice(first, first + rowsOfPage),
            myIndex: rows.find(({ roleId }) => roleId === turn.roleId)?.index ?? 0,
            totalPage: Math.ceil(rows.length / rowsOfPage),
        };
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
