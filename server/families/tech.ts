/*
 * Runs a player's research, one technology at a time, and lets members of the same force shorten
 * it. TechLevelUp writes an end time into the tech's record, and a nonzero levelUpEndTime is what
 * marks a research as running. The timer, items, diamonds and helpers all end in researchDone,
 * which raises the level and clears that time, so a second call for the same research changes
 * nothing. Helpers are listed on the role and not on the tech, which is enough because two
 * researches can't run together. Whatever changes who needs help is followed by remindHelpers, so
 * that the members' counts stay right.
 */
import { current } from 'immer';
import { lackingTechs, levelOf, researchDiamonds, researchTime, runningTech } from '#app/game/model/tech/techRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdTech } from '#protobuf/messages';
import type { Timers } from '../rooms';
import type { Family } from '.';
import { whole } from '../changes';
import { pick, roll } from '../chance';
import { beSeen, COURTESY, loginOutTime } from '../force/members';
import { setAside } from '../player/city';
import { count } from '../player/counts';
import { spend, spendTime } from '../player/goods';
import { tell } from '../player/news';
import { capitalRate } from '../world/capitalWar';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/** The `ask` of a research: whether the player can ask others to help, or has. */
const CAN_ASK = 1;
const ASKED = 2;
/** What each helper saves: a hundredth of the time, but no less than a minute. */
const SAVED = 0.01;
/**
 * In milliseconds, like all times here.
 */
const LEAST_SAVED = 60_000;

export const tech: Family = {
    TechInfo: ({ state, roleId }) => ({ cmdTechCacheAppMsg: whole(state, roleId, 'CmdTech') }),

    TechLevelUp(turn, { resId, consumeDiamond }) {
        const { role, ref, now } = turn;
        turn.need('graduateScholl');
        const techs = Object.values(role.CmdTech);
        if (runningTech(techs)) refuse('isResearching');
        // A tech never researched has no record and counts as level 0. The record keeps the old
        // level while the research runs; researchDone adds the one.
        const level = role.CmdTech[resId]?.level ?? 0;
        const next = levelOf(resId, level + 1, ref) ?? refuse('techAtTopLevel');
        if (lackingTechs(next, techs).length) refuse('techNeedsOthers');
        spend(turn, next.consume);
        // The duration is worked out once, at the start. Afterwards only hasten moves the end.
        const levelUpEndTime = now + researchTime(next, techs, ref, capitalRate(turn, 'techLevelUpAdd'));
        role.CmdTech[resId] = { resId, level, levelUpStartTime: now, levelUpEndTime, canTake: false, ask: CAN_ASK };
        // Paying at the start costs the price of the whole duration, as nothing of it has passed
        // yet. No timer is needed then, because the research ends within this turn.
        if (consumeDiamond) finishForDiamonds(turn, resId);
        else turn.later('researchDone', levelUpEndTime, resId);
    },

    TechSpeedUp(turn, { resId, itemId, number }) {
        // Arguments are evaluated from left to right: running refuses a tech that isn't being
        // researched before spendTime takes any item.
        hasten(turn, running(turn, resId), spendTime(turn, itemId, number));
    },

    TechUseDiamondSpeedUp(turn, { resId }) {
        running(turn, resId);
        finishForDiamonds(turn, resId);
    },

    /** Research ends by itself; the client only asks when it has seen no end yet. */
    TechLevelUpComplete(turn, { resId }) {
        // A finished research has 0 here. Should that pass the test below, researchDone still
        // leaves the level alone.
        const { levelUpEndTime = 0 } = turn.own('CmdTech', resId);
        if (!turn.hasCome(levelUpEndTime)) refuse('notResearchedYet');
        researchDone(turn, resId);
    },

    TechTakeReward: () => refuse('nothingToTake'),

    BiochemistryResearchAsk(turn, { resId }) {
        const one = running(turn, resId);
        // Anything but CAN_ASK is refused, so there is one call for help per research.
        if (one.ask !== CAN_ASK) refuse('hasAskedForHelp');
        one.ask = ASKED;
        // The list is emptied here and not when a research ends. Names from an earlier research
        // may stay in it until then, but they count only while ask is ASKED.
        turn.role.helpers = [];
        remindHelpers(turn);
        callHelpers(turn);
    },

    /** Helps everybody at once. */
    BiochemistryResearchHelp(turn) {
        // The list is a snapshot made before anybody is helped, so a research that ends during the
        // loop doesn't disturb it. The player himself and those he has already helped are left
        // out.
        const asking = membersOf(turn).asking.filter((other) => canHelp(turn.roleId, other));
        if (!asking.length) refuse('nobodyNeedsHelp');
        // The turn passed on is that of the member who gets the help; the player goes along as the
        // helper.
        for (const { CmdRole } of asking) helpWith(turn.as(CmdRole.id), turn.role);
        remindHelpers(turn);
    },
};

export const techTimers = {
    researchDone,

    /** One of the people whom nobody plays has heard the player. */
    researchHelp(turn) {
        // Runs for the player who asked. If his research has ended or he has helpers enough, he is
        // no longer among those asking, own is undefined, and the call passes without effect.
        const { members, asking } = membersOf(turn);
        const own = asking.find(({ CmdRole }) => CmdRole.id === turn.roleId);
        const people = members.filter((one) => one.script && own && canHelp(one.CmdRole.id, own));
        if (!people.length) return;
        // A member for whom loginOutTime gives 0 weighs 20, any other 1. With one of the former
        // and five of the latter, the first has 20 parts of 25.
        const helper = pick(turn.role, people, (one) => (loginOutTime(turn, one) ? 1 : 20));
        helpWith(turn, helper);
        beSeen(turn.as(helper.CmdRole.id));
        remindHelpers(turn);
    },
} satisfies Timers;

/** It takes so long until the next one of them looks. */
const LOOKS = { least: 15_000, more: 60_000 };

/** The last places are for members who play, if those come soon. */
function callHelpers(turn: Turn): void {
    // Sets one timer for each place at once, each 15 to 75 seconds after the one before. With 10
    // places and 3 other members present, places 8, 9 and 10 get COURTESY on top, since 7 + 3 is
    // not above 10 but 8 + 3 is. The extra is not added to `at`, so it doesn't pile up from place
    // to place.
    const { now, role, roleId, present, ref } = turn;
    const { value: most } = ref.RefMgrgameConfig.getRef('key', 'helpTimes');
    const players = membersOf(turn).members.filter(({ CmdRole: { id } }) => id !== roleId && present.has(id)).length;
    for (let place = 1, at = now; place <= most; place++) {
        at += LOOKS.least + Math.floor(LOOKS.more * roll(role));
        turn.later('researchHelp', place + players > most ? at + COURTESY : at, place);
    }
}

/** Somebody helps the player with what he researches. */
function helpWith(turn: Turn, { CmdRole: { id, name } }: Role): void {
    // Callers must pass the turn of somebody whose research runs; both take him from the asking
    // members, which proves it.
    const one = runningTech(Object.values(turn.role.CmdTech))!;
    turn.role.helpers.push(id);
    if (turn.present.has(turn.roleId)) tell(turn, turn.roleId, `${name}帮你加快了研究`);
    // The share is taken from the span as it stands now, so it shrinks with each help: of 200
    // minutes the first helper saves 2, the next a hundredth of 198. Below 100 minutes the minimum
    // of one minute applies.
    hasten(turn, one, Math.max((one.levelUpEndTime! - one.levelUpStartTime!) * SAVED, LEAST_SAVED));
}

/**
 * The tech's record if its research runs, otherwise a refusal. A record alone proves nothing,
 * because it stays after the research with an end time of 0.
 */
function running(turn: Turn, resId: number): CmdTech {
    const one = turn.own('CmdTech', resId);
    return one.levelUpEndTime ? one : refuse('notResearching');
}

function finishForDiamonds(turn: Turn, resId: number): void {
    const one = running(turn, resId);
    // The price follows from the time still left, so earlier help or items make it cheaper. It has
    // to be taken before researchDone sets the end time to 0.
    spend(turn, [{ resId: roleProperty.diamond, number: researchDiamonds(one.levelUpEndTime! - turn.now, turn.ref) }]);
    researchDone(turn, resId);
}

/**
 * Moves the end forward by whole milliseconds. If time is left, the timer is set for the new end;
 * if the saving covers the rest, the research ends in this same turn and the surplus is lost.
 */
function hasten(turn: Turn, one: CmdTech, ms: number): void {
    one.levelUpEndTime! -= Math.floor(ms);
    if (one.levelUpEndTime! > turn.now) turn.later('researchDone', one.levelUpEndTime!, one.resId);
    else researchDone(turn, one.resId);
}

function researchDone(turn: Turn, resId: number): void {
    const one = turn.own('CmdTech', resId);
    // It is over already.
    if (!one.levelUpEndTime) return;
    // Runs before the level goes up, so it sees the role as it was during the research.
    setAside(turn);
    // Has to be read before the next line sets ask to 0. Members need a new count only if this
    // research was among those waiting for help.
    const isAsked = one.ask === ASKED;
    Object.assign(one, { level: one.level + 1, levelUpStartTime: 0, levelUpEndTime: 0, ask: 0 });
    count(turn, enumCondition.researched);
    if (isAsked) remindHelpers(turn);
}

/** Members of the player's force, and those of them who have asked for help and have too few helpers. */
function membersOf({ state, role, ref }: Turn): { members: Role[]; asking: Role[] } {
    // `current` copies the draft as it is now, with the changes of this turn. What comes back is
    // for reading: changes to it would not reach the state, so writers go through turn.role or
    // turn.as. The player himself is among the members.
    const members = Object.values(current(state.roles)).filter(({ CmdRole }) => CmdRole.force === role.CmdRole.force);
    const most = ref.RefMgrgameConfig.getRef('key', 'helpTimes').value;
    const asking = members.filter(
        ({ CmdTech, helpers }) => runningTech(Object.values(CmdTech))?.ask === ASKED && helpers.length < most,
    );
    return { members, asking };
}

/**
 * Nobody helps himself, and nobody helps the same research twice.
 */
const canHelp = (roleId: number, { CmdRole, helpers }: Role): boolean =>
    CmdRole.id !== roleId && !helpers.includes(roleId);

/** Tells everybody who plays how many wait for his help. */
function remindHelpers(turn: Turn): void {
    // The count differs from member to member, because each one's own research and those he has
    // already helped drop out. A count of 0 is sent as well, which is how an old reminder goes
    // away.
    const { members, asking } = membersOf(turn);
    for (const { CmdRole, script } of members) {
        if (script) continue;
        const number = asking.filter((other) => canHelp(CmdRole.id, other)).length;
        remind(turn.as(CmdRole.id), CmdRemindType.research_ask, number);
    }
}
