import { FORCES } from '#app/game/model/world/cityRules';
import { daysToWar } from '#app/game/model/captialWar/capitalWarRules';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { DAY } from '#app/utils/dayRules';
import { hourAt } from '#app/utils/eventRules';
import { pick, roll } from '../chance';
import { beSeen, everybody, isVisiting } from '../force/members';
import { saidIn, say } from '../player/chat';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { heardAt, NEWS } from './happen';
import { answers, isQuestion, ways } from './talk/answers';
import { days } from './talk/days';
import { evenings } from './talk/evenings';
import { members } from './talk/members';
import { news } from './talk/news';
import type { Talks } from './talk/Talks';

/*
 * The people whom nobody plays talk to each other, and to players. Each channel has one conversation at a time: the world's
 * is 0, the others are those of forces.
 */

const { ChatType_Force, ChatType_World } = CmdEnumChatType;
const { ChatContentType_Emoji, ChatContentType_Text } = CmdEnumChatContentType;

export interface Conversation {
    /** When the next words fall. */
    next: number;
    /** What is still to be said. */
    lines: string[];
    /** Who has said something, in the order of their first words. */
    speakers: number[];
}

const [SECOND, HOUR] = [1000, 3_600_000];
/** What was said before that can't be read any more. */
const LATELY = 12 * HOUR;
/** No conversation is heard again so soon, and none about the same kind of news. */
const [AGAIN, SAME_NEWS] = [3 * DAY, HOUR / 2];
/** Players who have spoken to each other so shortly before aren't interrupted, unless one needs to know something. */
const SHORTLY = 2 * 60 * SECOND;
/** An answer to a player takes some seconds; among themselves they also have to read and to type. */
const THINKING = { least: 5 * SECOND, more: 13 * SECOND, letter: 250 };

/** So many conversations begin in an hour of the day, among all and among the members of a force. */
const perHour = (hour: number, channel: number): number => {
    if (hour >= 18 && hour < 23) return channel ? 2 : 5;
    if (hour >= 6 && hour < 18) return channel ? 0.5 : 1.2;
    return channel ? 0.2 : 0.7;
};

const world: readonly Talks[] = [{ hours: [18, 23], talks: evenings }, ...days];

// ---- among themselves

/** A habit: whatever they have said since somebody looked last, as far as it can still be read. */
export function chatter(turn: Turn, _: number, to: number): void {
    const { conversations } = turn.state.world;
    const people = everybody(turn).filter(({ script }) => script);
    for (const channel of [0, ...FORCES]) {
        const talk = (conversations[channel] ??= { next: 0, lines: [], speakers: [] });
        if (talk.next < to - LATELY) Object.assign(talk, { next: to - LATELY, lines: [] });
        while (talk.next <= to) speak(turn.at(talk.next), channel, people);
        turn.as(0).later('talkOn', talk.next, channel);
    }
}

/** Somebody says the next words of a conversation, or begins another one. */
function speak(turn: Turn, channel: number, people: readonly Role[]): void {
    const { now, state } = turn;
    const talk = state.world.conversations[channel]!;
    const luck = { chance: now + 1000 * channel };
    const all = people.filter(({ CmdRole }) => !channel || CmdRole.force === channel);
    const there = all.filter((role) => isVisiting(turn, role));
    if (!talk.lines.length) Object.assign(talk, { lines: begin(turn, luck, channel, there.length), speakers: [] });
    const [line = '', ...lines] = talk.lines;
    const speakers = [...talk.speakers];
    const isNew = ({ CmdRole }: Role): boolean => !speakers.includes(CmdRole.id);
    // Where too few are there, somebody comes.
    const others = there.some(isNew) ? there.filter(isNew) : all.filter(isNew);
    const again = speakers[['>', '<'].indexOf(line[0]!)];
    const speaker = again ?? pick(luck, others, () => 1)?.CmdRole.id;
    if (line && speaker) {
        const [first = speaker] = speakers;
        const text = line.replace(/^[<>]/, '').replace('{who}', state.roles[first]!.CmdRole.name);
        const own = turn.as(speaker);
        const kind = text.startsWith('[#emoji') ? ChatContentType_Emoji : ChatContentType_Text;
        say(own, channel ? ChatType_Force : ChatType_World, text, { kind });
        beSeen(own);
        if (!speakers.includes(speaker)) talk.speakers.push(speaker);
    }
    talk.lines = lines;
    const pause = Math.ceil(lines[0] ? thinking(luck, lines[0]) : silence(turn, luck, channel));
    // What happens meanwhile breaks the silence.
    const events = state.world.happened.filter((one) => one.at > now && (!channel || one.force === channel));
    talk.next = Math.min(now + pause, ...(lines[0] ? [] : events.map((one) => heardAt(one, channel))));
}

const thinking = (luck: { chance: number }, text: string): number =>
    THINKING.least + THINKING.more * roll(luck) + THINKING.letter * text.length;

/** Short pauses are the likeliest, and some are long. */
function silence({ now, state }: Turn, luck: { chance: number }, channel: number): number {
    const pause = Math.min(-Math.log(1 - roll(luck)), 2.5) + 0.1;
    return (pause * HOUR) / perHour(hourAt(now, state.timeZone), channel);
}

/** Tells of any conversation whether it was heard in a channel lately. */
function memoryOf({ now, state }: Turn, channel: number): (talk: string, lately?: number) => boolean {
    const heard = { ...state.world.heard };
    return (talk, lately = AGAIN) => now - (heard[channel + talk] ?? 0) < lately;
}

/** What they talk about next: what has just happened, if they haven't yet, or whatever fits the hour. */
function begin(turn: Turn, luck: { chance: number }, channel: number, people: number): string[] {
    const { now, state } = turn;
    const { heard, happened } = state.world;
    const isHeard = memoryOf(turn, channel);
    const left = (talks: readonly string[]): string[] => talks.filter((talk) => !isHeard(talk));

    const isNews = ({ at, force, told }: (typeof happened)[number]): boolean =>
        at <= now && now - at < NEWS && !told.includes(channel) && (!channel || force === channel);
    const event = happened.findLast(isNews);
    const about = event ? news[event.topic][channel ? 'own' : 'all'] : [];
    const isTold = about.some((talk) => isHeard(talk, SAME_NEWS));
    // For news they come, whoever is there.
    const rows = event && !isTold ? left(about).map((talk) => ({ talk, weight: 1 })) : [];
    if (rows.length) event!.told.push(channel);
    else {
        for (const one of channel ? members : world) {
            // What is only said on some days has fewer chances.
            const weight = one.season === undefined && !one.day && !one.isCapitalDay ? 1 : 4;
            const fitting = isSo(turn, one) ? left(one.talks).filter((talk) => speakersOf(talk) <= people) : [];
            rows.push(...fitting.map((talk) => ({ talk, weight })));
        }
    }
    if (!rows.length) return [];
    const { talk } = pick(luck, rows, ({ weight }) => weight);
    for (const key in heard) if (now - heard[key]! > AGAIN) delete heard[key];
    heard[channel + talk] = now;
    const words = about.includes(talk) ? event!.words : {};
    return linesOf(talk.replace(/\{(city|force|name)\}/g, (gap, name: string) => words[name] ?? gap));
}

const linesOf = (talk: string): string[] => talk.split(' / ');
/** How many different people it takes. */
const speakersOf = (talk: string): number => linesOf(talk).filter((line) => !/^[<>]/.test(line)).length;

function isSo(turn: Turn, { hours, season, isCapitalDay, day = 0 }: Talks): boolean {
    const { now, state, ref, seasonDay, yearSeason } = turn;
    const hour = hourAt(now, state.timeZone);
    const [from, until] = hours ?? [6, 23];
    const isTime = from < until ? hour >= from && hour < until : hour >= from || hour < until;
    return (
        isTime &&
        seasonDay >= day &&
        (season === undefined || season === yearSeason) &&
        (!isCapitalDay || daysToWar(seasonDay, turn.season, ref) === 0)
    );
}

export const chatTimers = {
    talkOn(turn: Turn, channel: number): void {
        const { conversations } = turn.state.world;
        // Whoever comes back finds said what was said meanwhile: the habit sees to that.
        if (!turn.isWatched || !conversations[channel]) return;
        speak(
            turn,
            channel,
            everybody(turn).filter(({ script }) => script),
        );
        turn.as(0).later('talkOn', conversations[channel].next, channel);
    },
};

// ---- with players

/** Somebody will answer what the player has just said. */
export function expectAnswer(turn: Turn, type: CmdEnumChatType, text: string): void {
    const { now, state, roleId } = turn;
    const { world } = state;
    const channel = type === ChatType_Force ? turn.role.CmdRole.force : 0;
    const isWithOthers = saidIn(turn, type, channel).some(
        (said) => now - said.time < SHORTLY && said.roleId !== roleId && !state.roles[said.roleId]?.script,
    );
    const way = isQuestion(text) ? ways.find(({ to }) => to.test(text)) : undefined;
    if (!world.livedUntil || (isWithOthers && !way)) return;
    const { lines } = way ?? answers.find(({ to }) => to.test(text))!;
    const isHeard = memoryOf(turn, channel);
    const unheard = lines.filter((talk) => !isHeard(talk));
    const talk = pick(world, unheard.length ? unheard : lines, () => 1);
    world.heard[channel + talk] = now;
    const next = now + THINKING.least + Math.floor(THINKING.more * roll(world));
    world.conversations[channel] = { next, lines: linesOf(talk), speakers: [roleId] };
    turn.as(0).later('talkOn', next, channel);
}
