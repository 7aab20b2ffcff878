import { emojiIn } from '#app/game/model/chat/chatRules';
import { Post } from '#app/game/model/main/postRules';
import { CAPITAL, CityType, FORCES, NOBODY } from '#app/game/model/world/cityRules';
import { daysToWar } from '#app/game/model/captialWar/capitalWarRules';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { DAY, SEASON } from '#app/utils/dayRules';
import { hourAt } from '#app/utils/eventRules';
import { pick, roll } from '../chance';
import { beSeen, everybody, isVisiting } from '../force/members';
import { holderOf, nameOf } from '../force/posts';
import { saidIn, say } from '../player/chat';
import { cityOf } from '../world/worldCities';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { heardAt, NEWS } from './happen';
import { answers, type Facts, isQuestion, isUrgent, ways } from './talk/answers';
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
    /** To a player who has asked others, too: when. Nobody answers for them. */
    askedAt?: number;
}

const [SECOND, HOUR] = [1000, 3_600_000];
/** What was said before that can't be read any more. */
const LATELY = 12 * HOUR;
/** No conversation is heard again so soon, none about the same kind of news, and no answer. */
const [AGAIN, SAME_NEWS, SAME_ANSWER] = [3 * DAY, HOUR / 2, HOUR / 6];
/** Players who have spoken to each other so shortly before aren't interrupted, unless one needs to know something. */
const SHORTLY = 2 * 60 * SECOND;
/** So long another player has for an answer before somebody else gives it. */
const FIRST_SAY = 25 * SECOND;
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
    if (talk.askedAt && isAnswered(turn, channel, talk)) talk.lines = [];
    talk.askedAt = 0;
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
        const kind = emojiIn(text) ? ChatContentType_Emoji : ChatContentType_Text;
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

/** Another player was faster. */
function isAnswered(turn: Turn, channel: number, { askedAt = 0, speakers }: Conversation): boolean {
    const { state } = turn;
    return saidIn(turn, channel ? ChatType_Force : ChatType_World, channel).some(
        ({ time, roleId }) => time > askedAt && roleId !== speakers[0] && !state.roles[roleId]?.script,
    );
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
    return linesOf(talk, about.includes(talk) ? event!.words : {});
}

/** The lines of a talk, with words in their gaps. Names may hold whatever parts lines. */
const linesOf = (talk: string, words: Readonly<Record<string, string | undefined>> = {}): string[] =>
    talk.split(' / ').map((line) => line.replace(/\{(\w+)\}/g, (gap, name: string) => words[name] ?? gap));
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

/** What answers say of the world as the player finds it. */
function factsFor(turn: Turn): Facts {
    const { ref, seasonDay, role } = turn;
    const { force } = role.CmdRole;
    const days = daysToWar(seasonDay, turn.season, ref);
    const holder = cityOf(turn, CAPITAL).force;
    const diamonds = ref.RefMgrcity.getTlRef('cityType', CityType.diamonds)!.slice(0, 3);
    return {
        president: holderOf(turn, force, Post.president)?.CmdRole.name,
        capital: holder === NOBODY ? undefined : nameOf(turn, holder),
        diamonds: diamonds.map(({ name }) => name).join('、'),
        season: String(Math.max(SEASON - seasonDay + 1, 1)),
        war: days > 1 ? `${days}天后` : ['今天', '明天'][days],
    };
}

/** Somebody will answer what the player has just said, unless he talks with others. */
export function expectAnswer(turn: Turn, type: CmdEnumChatType, text: string): void {
    const { now, state, roleId } = turn;
    const { world } = state;
    const channel = type === ChatType_Force ? turn.role.CmdRole.force : 0;
    const isWithOthers = saidIn(turn, type, channel).some(
        (said) => now - said.time < SHORTLY && said.roleId !== roleId && !state.roles[said.roleId]?.script,
    );
    const way = isQuestion(text) ? ways.find(({ to }) => to.test(text)) : undefined;
    if (!world.livedUntil || (isWithOthers && !(way && isUrgent(text)))) return;
    const { lines, before = [] } = way ?? answers.find(({ to }) => to.test(text))!;
    const facts = factsFor(turn);
    const isTrue = (talk: string): boolean =>
        [...talk.matchAll(/\{(\w+)\}/g)].every(([, name]) => name === 'who' || facts[name as keyof Facts]);
    const isHeard = memoryOf(turn, channel);
    const fitting = lines.some(isTrue) ? lines.filter(isTrue) : before;
    const fresh = fitting.filter((talk) => !isHeard(talk, SAME_ANSWER));
    if (!fresh.length) return;
    const unheard = fresh.filter((talk) => !isHeard(talk));
    const talk = pick(world, unheard.length ? unheard : fresh, () => 1);
    world.heard[channel + talk] = now;
    const next = now + THINKING.least + Math.floor(THINKING.more * roll(world)) + (isWithOthers ? FIRST_SAY : 0);
    world.conversations[channel] = {
        next,
        lines: linesOf(talk, facts),
        speakers: [roleId],
        ...(isWithOthers && { askedAt: now }),
    };
    turn.as(0).later('talkOn', next, channel);
}
