/*
 * Runs the vote by which the strongest members of a force can replace its president. Each force
 * keeps one impeachment in the world's state, and it is open exactly as long as its votes aren't
 * empty. impeach fills them and plans the timers; every vote, from a player or from a timer, goes
 * through vote, which lets decide look whether the result is settled. What is still open a day
 * later is closed by the last timer.
 */
import { Post, VOTERS } from '#app/game/model/main/postRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import type { CmdForceVote } from '#protobuf/messages';
import { roll } from '../chance';
import { happen } from '../people/happen';
import { spend } from '../player/goods';
import { proclaim } from '../player/chat';
import { tell } from '../player/news';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Timers } from '../rooms';
import type { Turn } from '../Turn';
import { beSeen, GIVEN_UP, membersOf, missingFor, rolesNow } from './members';
import { appoint, holderOf, nameOf } from './posts';
import { byPower } from './rankings';

/* The strongest members of a force can vote its president out of office. */

export interface Impeachment {
    /** Who wants to be president instead. */
    launcher: number;
    /** When it began; the next one has to wait. */
    startTime: number;
    /** By voter: 0 for none yet. Empty once it is decided. */
    votes: Record<number, Vote>;
}

/**
 * none has to stay 0: vote takes any other value as a sign that somebody has voted.
 */
export const Vote = { none: 0, agree: 1, oppose: 2 } as const;
export type Vote = (typeof Vote)[keyof typeof Vote];

/**
 * With a startTime of 0 the first impeachment has no earlier one to wait for.
 */
export const noImpeachment = (): Impeachment => ({ launcher: 0, startTime: 0, votes: {} });

/** By then the people whom nobody plays have all voted. */
const [SOONEST, LATEST] = [30_000, 9 * 60_000];

/**
 * This is the object in the state itself, not a copy, so what callers write to it counts. The
 * force is that of the turn's role, so the turn has to be that of a member.
 */
const impeachmentOf = ({ state, role }: Turn): Impeachment => state.world.forces[role.CmdRole.force]!.impeachment;

const isOpen = ({ votes }: Impeachment): boolean => Object.keys(votes).length > 0;

/** The vote that goes on, as its members see it. */
export function voting(turn: Turn): { tlCmdForceVote: CmdForceVote[]; name: string; startTime: number } {
    const { launcher, startTime, votes } = impeachmentOf(turn);
    // Within this function nameOf gives the name of a role and hides the imported one, which names
    // forces. A role that isn't found gets an empty name.
    const nameOf = (id: number): string => turn.before.roles[id]?.CmdRole.name ?? '';
    const tlCmdForceVote = Object.entries(votes).map(([id, vote]) => ({
        roleId: Number(id),
        name: nameOf(Number(id)),
        vote,
    }));
    // launcher and startTime stay in the state after the decision, so they are blanked here when
    // no vote is open.
    return tlCmdForceVote.length
        ? { tlCmdForceVote, name: nameOf(launcher), startTime }
        : { tlCmdForceVote, name: '', startTime: 0 };
}

/**
 * Every condition is checked before the diamonds are spent, and the vote is written only after
 * that, so a refusal leaves no half-begun impeachment.
 */
export function impeach(turn: Turn): void {
    const { role, roleId, now, ref } = turn;
    const { force, name } = role.CmdRole;
    const valueOf = (key: 'impeachLeaderCDTime' | 'impeachLeaderCostDiamond'): number =>
        ref.RefMgrgameConfig.getRef('key', key).value;
    const president = holderOf(turn, force, Post.president) ?? refuse('noPresident');
    if (president.CmdRole.id === roleId) refuse('isPresident');
    const impeachment = impeachmentOf(turn);
    if (isOpen(impeachment)) refuse('voteStillOpen');
    // The setting is in seconds and the clock in milliseconds, hence the factor.
    if (now < impeachment.startTime + 1000 * valueOf('impeachLeaderCDTime')) refuse('impeachedLately');
    // byPower puts the strongest first, so the slice below takes the top of the force, and the
    // launcher has to be in it.
    const members = membersOf(turn, force).toSorted(byPower);
    if (members.length < VOTERS) refuse('forceTooSmall');
    const voters = members.slice(0, VOTERS);
    if (!voters.some(({ CmdRole }) => CmdRole.id === roleId)) refuse('topTenOnly');
    spend(turn, [{ resId: roleProperty.diamond, number: valueOf('impeachLeaderCostDiamond') }]);

    const votes = Object.fromEntries(voters.map(({ CmdRole }) => [CmdRole.id, Vote.none as Vote]));
    // The voters are fixed from now on, even if others grow stronger meanwhile. The launcher
    // agrees from the start.
    Object.assign(impeachment, { launcher: roleId, startTime: now, votes: { ...votes, [roleId]: Vote.agree } });
    const world = turn.as(0);
    for (const { script, CmdRole } of voters) {
        // Between half a minute and nine minutes: a roll of 0.5 gives 30,000 + 255,000 ms, which
        // is 4 minutes 45 seconds. It is rolled for each voter, so the votes don't come all at
        // once.
        const later = SOONEST + Math.floor((LATEST - SOONEST) * roll(turn.state.world));
        if (script) world.later('impeachmentVote', now + later, CmdRole.id);
        // The others find a badge.
        else turn.as(CmdRole.id);
    }
    world.later('impeachmentEnds', now + DAY, force);
    tell(turn, president.CmdRole.id, `${name}对你发起了弹劾`);
}

/**
 * An open vote is checked first, because after the decision nobody is among the votes and each
 * voter would otherwise read that he has no right to one.
 */
export function vote(turn: Turn, choice: number): void {
    const { votes } = impeachmentOf(turn);
    if (!isOpen(impeachmentOf(turn))) refuse('voteOver');
    if (!(turn.roleId in votes)) refuse('cannotVote');
    if (votes[turn.roleId]) refuse('hasVoted');
    // The choice comes from outside, and 0 would leave the voter as if he had never voted.
    if (choice !== Vote.agree && choice !== Vote.oppose) refuse('wrongNumber');
    votes[turn.roleId] = choice;
    decide(turn, turn.role.CmdRole.force);
}

/** It is over as soon as the votes that are left can't change it. In the end those who were silent have agreed. */
function decide(turn: Turn, force: number, isOver = false): void {
    const { impeachment } = turn.state.world.forces[force]!;
    const all = Object.values(impeachment.votes);
    const count = (choice: Vote): number => all.filter((one) => one === choice).length;
    // At the end silence helps the launcher: with 2 for, 4 against and 4 silent, 6 of 10 have
    // agreed.
    const agreed = count(Vote.agree) + (isOver ? count(Vote.none) : 0);
    const isWon = agreed > all.length / 2;
    // More than half must agree, so a tie is lost. Of ten votes the sixth in favour wins at once,
    // and the fifth against ends it too, as at most five could still agree.
    if (!isWon && !isOver && count(Vote.oppose) < all.length / 2) return;
    // Taken before the votes are emptied, because the voters still have to be gone through
    // afterwards.
    const voters = Object.keys(impeachment.votes).map(Number);
    // This closes the vote; the startTime stays, and the next launch is measured against it.
    impeachment.votes = {};
    for (const id of voters) turn.as(id);
    const launcher = rolesNow(turn)[impeachment.launcher]!;
    const president = holderOf(turn, force, Post.president);
    if (isWon) {
        const words = { name: launcher.CmdRole.name, force: nameOf(turn, force) };
        appoint(turn, launcher, Post.president);
        proclaim(turn, `弹劾通过，${words.name}成为${words.force}的总统`);
        return happen(turn, 'president', force, words);
    }
    const name = president?.CmdRole.name ?? '';
    proclaim(turn, `弹劾没有通过，${name}仍是${nameOf(turn, force)}的总统`);
    tell(turn, impeachment.launcher, `弹劾没有通过，${name}仍是总统`);
    if (president) tell(turn, president.CmdRole.id, '弹劾没有通过，你仍是总统');
}

export const impeachmentTimers = {
    /** People whom nobody plays are for whoever is stronger, and for anybody in place of a president who doesn't come any more. */
    impeachmentVote(turn, roleId) {
        // The timer's turn isn't that of the voter, and both impeachmentOf and vote go by the
        // turn's role.
        const own = turn.as(roleId);
        const { launcher, votes } = impeachmentOf(own);
        // Also true once the vote is decided: the votes are empty then, and undefined isn't none.
        // A timer that comes late therefore does nothing.
        if (votes[roleId] !== Vote.none) return;
        const president = holderOf(turn, own.role.CmdRole.force, Post.president);
        const isGone = !president || missingFor(turn, president) >= GIVEN_UP;
        // Without a president isGone is already true, so the comparison never meets a missing one.
        // A negative result puts the launcher ahead; with equal power the vote goes against him.
        const isWelcome = isGone || byPower(rolesNow(turn)[launcher]!, president) < 0;
        vote(own, isWelcome ? Vote.agree : Vote.oppose);
        beSeen(own);
    },

    impeachmentEnds(turn, force) {
        // The vote may have been settled long before the day is over, and then nothing is left to
        // do.
        if (isOpen(turn.state.world.forces[force]!.impeachment)) decide(turn, force, true);
    },
} satisfies Timers;

export function remindOfVote(turn: Turn): void {
    // For somebody without a vote, or when none is open, the entry is undefined and not none, so
    // the badge goes to 0.
    const isWanted = turn.state.world.forces[turn.role.CmdRole.force]?.impeachment.votes[turn.roleId] === Vote.none;
    remind(turn, CmdRemindType.force_leader, Number(isWanted));
}
