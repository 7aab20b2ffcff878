import { CityType, FORCES, NOBODY } from '#app/game/model/world/cityRules';
import { daysToWar } from '#app/game/model/captialWar/capitalWarRules';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { seasonOf } from '#app/utils/dayRules';
import { hourAt } from '#app/utils/eventRules';
import { pick, roll } from '../chance';
import { everybody, loginOutTime } from '../force/members';
import { saidIn, say } from '../player/chat';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { citiesNow } from '../world/worldCities';
import { answers, type Talk, talks } from './talk';

/* The people whom nobody plays talk to each other, and to players. */

const { ChatType_Force, ChatType_World } = CmdEnumChatType;
const { ChatContentType_Emoji, ChatContentType_Text } = CmdEnumChatContentType;

const MINUTE = 60_000;
/** So often somebody says something to the world, and one time in so many to his force. */
const [PAUSE, IN_FORCE] = [5 * MINUTE, 4];
/** With fewer people there it is quieter. */
const COMPANY = 4;
/** What was said before that can't be read any more. */
const LATELY = 12 * 60 * MINUTE;
/** A town that fell longer ago is no news. */
const NEWS = 24 * 60 * MINUTE;
/** An answer takes some seconds. */
const THINKING = { least: 5000, more: 15_000 };

type Line = Omit<Talk, 'lines'> & { line: number; text: string };
const lines: readonly Line[] = talks
    .flatMap(({ lines: texts, ...when }) => texts.map((text) => ({ ...when, text })))
    .map((one, line) => ({ ...one, line }));
const replies = answers
    .flatMap(({ to, lines: texts }) => texts.map((text) => ({ to, text })))
    .map((one, i) => ({ ...one, line: lines.length + i }));
const [{ to: ANYTHING }] = answers.slice(-1) as [(typeof answers)[number]];

/** A habit: those who are there at the time talk, also for the last hours before a player comes. */
export function chatter(turn: Turn, from: number, to: number): void {
    const first = Math.max(Math.floor(from / PAUSE), Math.floor((to - LATELY) / PAUSE)) + 1;
    if (first * PAUSE > to) return;
    const [people, towns] = [talkersOf(turn, 0), fallen(turn)];
    for (let time = first; time * PAUSE <= to; time++) {
        const then = turn.at(time * PAUSE);
        const luck = { chance: time };
        const there = people.filter((role) => !loginOutTime(then, role));
        const town = towns.find(({ at }) => at <= then.now && then.now - at < NEWS);
        if (roll(luck) < there.length / COMPANY) talk(then, luck, there, town);
        for (const force of FORCES) {
            const members = there.filter(({ CmdRole }) => CmdRole.force === force);
            if (roll(luck) < 1 / IN_FORCE) talk(then, luck, members, town, force);
        }
    }
}

/** Somebody says something to all, or to his force. */
function talk(turn: Turn, luck: { chance: number }, there: readonly Role[], town?: Fallen, force = 0): void {
    const type = force ? ChatType_Force : ChatType_World;
    const left = unsaid(turn, type, force, lines).filter(
        (line) => (force || !line.inForce) && isSo(turn, line) && (town || !line.text.includes('{')),
    );
    const last = saidIn(turn, type, force).at(-1)?.roleId;
    const others = there.filter(({ CmdRole }) => CmdRole.id !== last);
    if (!others.length || !left.length) return;
    // Among themselves they speak of what they have to do with each other.
    const { line, text } = pick(luck, left, ({ inForce }) => (inForce ? 4 : 1));
    const said = text.replace('{city}', town?.city ?? '').replace('{force}', town?.force ?? '');
    say(turn.as(pick(luck, others, () => 1).CmdRole.id), type, said, { line });
}

/** Members of a force, or of all, whom nobody plays. */
const talkersOf = (turn: Turn, force: number): Role[] =>
    everybody(turn).filter(({ script, CmdRole }) => script && (!force || CmdRole.force === force));

/** None comes again while it can still be read. */
function unsaid<One extends { line: number }>(
    turn: Turn,
    type: CmdEnumChatType,
    force: number,
    all: readonly One[],
): One[] {
    const said = new Set(saidIn(turn, type, force).map(({ line }) => line));
    return all.filter(({ line }) => !said.has(line));
}

function isSo({ now, state, ref, day: today }: Turn, { hours, season, isCapitalDay, day = today }: Line): boolean {
    const hour = hourAt(now, state.timeZone);
    const [from, until] = hours ?? [0, 24];
    const isTime = from < until ? hour >= from && hour < until : hour >= from || hour < until;
    return (
        isTime &&
        today >= day &&
        (season === undefined || season === seasonOf(now, state.startDate, state.timeZone)) &&
        (!isCapitalDay || daysToWar(today, state.season, ref) === 0)
    );
}

interface Fallen {
    city: string;
    /** Who has taken it, and when. */
    force: string;
    at: number;
}

/** Towns and larger cities that a force has taken, the last one first. */
const fallen = (turn: Turn): Fallen[] =>
    Object.values(citiesNow(turn))
        .flatMap(({ id, force, occupyTime: at = 0 }) => {
            const { name, cityType } = turn.ref.RefMgrcity.getRef('id', id)!;
            const isNews = at > turn.state.startDate && force !== NOBODY && cityType !== CityType.stronghold;
            return isNews ? { city: name, force: turn.ref.RefMgrforce.getRef('id', force)!.name, at } : [];
        })
        .toSorted((a, b) => b.at - a.at);

/** Somebody will answer what the player has just said. */
export function expectAnswer(turn: Turn, type: CmdEnumChatType): void {
    const at = turn.now + THINKING.least + Math.floor(roll(turn.state.world) * THINKING.more);
    turn.as(0).later('chatAnswer', at, type === ChatType_Force ? turn.role.CmdRole.force : 0);
}

export const chatTimers = {
    /** In the channel of a force, or in that of the world. */
    chatAnswer(turn: Turn, force: number): void {
        const { state } = turn;
        const type = force ? ChatType_Force : ChatType_World;
        const question = saidIn(turn, type, force).findLast(({ roleId }) => !state.roles[roleId]?.script);
        const people = talkersOf(turn, force);
        if (!question || !people.length) return;
        const left = unsaid(turn, type, force, replies);
        const fitting = left.filter(({ to }) => to !== ANYTHING && to.test(question.text));
        const any = left.filter(({ to }) => to === ANYTHING);
        const choice = [fitting, any, left, replies].find((some) => some.length)!;
        const { line, text } = pick(state.world, choice, () => 1);
        const there = people.filter((role) => !loginOutTime(turn, role));
        const { CmdRole } = pick(state.world, there.length ? there : people, () => 1);
        const kind = text.startsWith('[#emoji') ? ChatContentType_Emoji : ChatContentType_Text;
        say(turn.as(CmdRole.id), type, text, { line, kind });
    },
};
