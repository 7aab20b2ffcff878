/*
 * Handles the requests about who holds a post in a force, who governs its cities and whether its
 * leader is voted out. The handlers hold little logic of their own: they check what the acting
 * player may do, leave the change to the helpers of the force, and mostly answer with a list or
 * vote state read again after the change. Appointing and cancelling both go through checkRight
 * before anything else.
 */
import { mayGive } from '#app/game/model/main/postRules';
import type { Family } from '.';
import { setCastellan } from '../force/castellans';
import { impeach, vote, voting } from '../force/impeachment';
import { rolesNow } from '../force/members';
import { appoint, holderOf, officials } from '../force/posts';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import { postWith } from '../world/orders';

/** The posts of a force and the castellans of its cities: who they are, who appoints them, and how a president is voted out. */
export const forcePosts: Family = {
    ForceOfficerList: list,

    // Fills a vacant post. The candidate must be somebody else, of the same force and without a
    // post; a role that can't be found is refused before its fields are read.
    ForceCommissionOfficial(turn, { roleId = 0, officerId }) {
        checkRight(turn, officerId);
        const role = rolesNow(turn)[roleId] ?? refuse('noSuchRole');
        const { force, nobility } = role.CmdRole;
        if (roleId === turn.roleId) refuse('notYourself');
        if (force !== turn.role.CmdRole.force) refuse('otherForce');
        if (nobility) refuse('hasPost');
        // A post isn't taken over from its holder: he has to be dismissed first.
        if (holderOf(turn, force, officerId)) refuse('postTaken');
        appoint(turn, role, officerId);
        return list(turn);
    },

    ForceCancelOfficial(turn, { officerId }) {
        checkRight(turn, officerId);
        const holder = holderOf(turn, turn.role.CmdRole.force, officerId);
        // Post 0 stands for none, so dismissing is appointing to 0. If nobody holds the post,
        // nothing changes and the list is still returned.
        if (holder) appoint(turn, holder, 0);
        return list(turn);
    },

    ForceImpeachLeaderInfo: voting,

    ForceImpeachLeader(turn) {
        impeach(turn);
        return voting(turn);
    },

    ForceImpeachLeaderVote(turn, { vote: choice }) {
        vote(turn, choice);
        return voting(turn);
    },

    ForceSetCityCastellan(turn, { cityId, roleId }) {
        postWith(turn, 'commissionCastellan');
        setCastellan(turn, cityId, roleId);
    },
};

function list(turn: Turn) {
    return { tlCmdForceOfficial: officials(turn, turn.role.CmdRole.force) };
}

/**
 * Refuses whoever's own nobility doesn't let him give this post, and otherwise notes on his role
 * when he last used the right.
 */
function checkRight({ role, ref, now }: Turn, post: number): void {
    if (!mayGive(role.CmdRole.nobility, post, ref)) refuse('noRight');
    role.ruledAt = now;
}
