import { mayGive } from '#app/game/model/main/postRules';
import type { Family } from '.';
import { rolesNow } from '../force/members';
import { appoint, holderOf, officials } from '../force/posts';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** The posts of a force: who holds them, and who gives them. */
export const forcePosts: Family = {
    ForceOfficerList: list,

    ForceCommissionOfficial(turn, { roleId = 0, officerId }) {
        checkRight(turn, officerId);
        const role = rolesNow(turn)[roleId] ?? refuse('角色不存在');
        const { force, nobility } = role.CmdRole;
        if (roleId === turn.roleId) refuse('不可以任命自己');
        if (force !== turn.role.CmdRole.force) refuse('玩家不属于本阵营,任命失败!');
        if (nobility) refuse('该玩家已经有官职');
        if (holderOf(turn, force, officerId)) refuse('该官职已经有人担任');
        appoint(turn, role, officerId);
        return list(turn);
    },

    ForceCancelOfficial(turn, { officerId }) {
        checkRight(turn, officerId);
        const holder = holderOf(turn, turn.role.CmdRole.force, officerId);
        if (holder) appoint(turn, holder, 0);
        return list(turn);
    },
};

function list(turn: Turn) {
    return { tlCmdForceOfficial: officials(turn, turn.role.CmdRole.force) };
}

function checkRight({ role, ref }: Turn, post: number): void {
    if (!mayGive(role.CmdRole.nobility, post, ref)) refuse('权限不足');
}
