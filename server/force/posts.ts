import { FORCES } from '#app/game/model/world/cityRules';
import { Post } from '#app/game/model/main/postRules';
import type { CmdForceOfficial } from '#protobuf/messages';
import { tell } from '../player/news';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { leavesUndone, loginOutTime, membersOf, missingFor, SIGNED_FOR } from './members';

/* The posts of a force. Who holds one is written in his own record, `nobility`, and nowhere else. */

/** Those that somebody holds whom nobody plays, as long as no player can give them: in rank, the honorary ones last. */
const MANNED = [Post.deputy, Post.chief, 4, 6, Post.personnel, 5, 7, 9];

const isHolder =
    (post: number) =>
    ({ CmdRole }: Role): boolean =>
        CmdRole.nobility === post;

export const holderOf = (turn: Turn, force: number, post: number): Role | undefined =>
    membersOf(turn, force).find(isHolder(post));

/**
 * Who signs what a post orders: the deputy or the next one in rank while it is vacant, or its holder stays away or leaves it
 * undone; and nobody for a player who gives his own orders.
 */
export function signerOf(turn: Turn, force: number, post: number): Role | undefined {
    const members = membersOf(turn, force);
    const signers = [post, ...MANNED].flatMap((one) => members.find(isHolder(one)) ?? []);
    const first = signers.find((role) => missingFor(turn, role) < SIGNED_FOR && !leavesUndone(turn, role));
    return first?.script ? first : undefined;
}

/** All who hold a post, the president first. */
export const officials = (turn: Turn, force: number): CmdForceOfficial[] =>
    membersOf(turn, force)
        .filter(({ CmdRole }) => CmdRole.nobility)
        .toSorted((a, b) => a.CmdRole.nobility - b.CmdRole.nobility)
        .map((role) => {
            const { nobility: officerId, name, id: roleId, infactPower, avatar } = role.CmdRole;
            return { officerId, name, roleId, infactPower, avatar, loginOutTime: loginOutTime(turn, role) };
        });

const titleOf = ({ ref }: Turn, post: number): string => ref.RefMgrofficer.getRef('id', post)!.name;
/** What a force is called. */
export const nameOf = ({ ref }: Turn, force: number): string => ref.RefMgrforce.getRef('id', force)!.name;

/** Somebody gets a post, in place of whoever had it; 0 takes away his own. */
export function appoint(turn: Turn, { CmdRole: { id, force, nobility } }: Role, post: number): void {
    if (nobility === post) return;
    const last = post ? holderOf(turn, force, post) : undefined;
    if (last) appoint(turn, last, 0);
    const { role } = turn.as(id);
    role.CmdRole.nobility = post;
    role.ruledAt = turn.now;
    tell(turn, id, post ? `你已成为阵营的${titleOf(turn, post)}` : `你不再担任${titleOf(turn, nobility)}`);
}

/** Posts are never left vacant among people whom nobody plays. Where a player can appoint officers, they wait for him, but not for ever. */
export function fillPosts(turn: Turn): void {
    const { ref } = turn;
    const canAppoint = (role: Role): boolean =>
        !role.script &&
        ref.RefMgrofficer.getRef('id', role.CmdRole.nobility)?.commissionOfficer === 1 &&
        !leavesUndone(turn, role);
    for (const force of FORCES) {
        const members = membersOf(turn, force);
        if (members.some(canAppoint)) continue;
        const free = members
            .filter(({ script, CmdRole }) => script && !CmdRole.nobility)
            .toSorted((a, b) => a.script - b.script);
        for (const post of MANNED) {
            const next = members.some(isHolder(post)) ? undefined : free.shift();
            if (next) turn.as(next.CmdRole.id).role.CmdRole.nobility = post;
        }
    }
}
