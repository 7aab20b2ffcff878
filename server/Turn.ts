import { current, isDraft } from 'immer';
import { isOpen } from '#app/game/model/functionLimit/functionLimitRules';
import { addPrivileges, type MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import { propertyOf } from '#app/game/model/player/roleRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { serverDay, YEAR } from '#app/utils/dayRules';
import { encode } from '#framework/net/codec';
import type { WireMessage } from '#framework/net/frames';
import type { Messages } from '#protobuf/messages';
import { type Calendar, calendarAt } from './calendar';
import { Refusal, refuse } from './Refusal';
import type { TimerName } from './rooms';
import type { Session } from './Session';
import type { Role, State, Synced, Table } from './state';
import { timerKey } from './timerKey';

/** Milliseconds that a client's clock may be ahead. */
const AHEAD = 2000;
/** A timer that runs so late runs for a moment that has passed without anybody. */
const LATE = 3 * 3_600_000;

type Push = Extract<keyof Messages, `${string}BroMsg`>;

/**
 * One request or one timer at work. Handlers change `state` in place;
 * all of it is kept and told to the players or, after a refusal, none.
 */
export class Turn {
    /** What to tell beside the changed records, and to whom; 0 stands for everybody. */
    readonly pushes: (WireMessage & { to: number })[] = [];
    /** Goods given (+) and taken (-), by player and id. */
    readonly moved: Record<string, bigint> = {};
    /** What a client that has missed it hears again, should the turn change anything. */
    answer?: WireMessage;
    /** Other players whom this turn has to do with. */
    readonly others = new Set<number>();

    constructor(
        readonly state: State,
        /** The state before this turn: only to read, but many times faster. */
        readonly before: State,
        readonly now: number,
        readonly ref: RefBase,
        /** Whose turn it is; 0 for the world's own. */
        readonly roleId: number,
        readonly session: Session | undefined,
        /** What time it really is: a timer that runs late has its own `now`. */
        readonly clock: number,
        /** Players who are in the game. */
        readonly present: ReadonlySet<number>,
    ) {}

    get role(): Role {
        return this.state.roles[this.roleId] ?? refuse('loginFirst');
    }

    /**
     * The same, only to read, and many times faster. It doesn't follow later changes, and takes a while to make: whoever reads
     * but a few fields is better served with `role`.
     */
    get roleNow(): Role {
        const { role } = this;
        return isDraft(role) ? current(role) : role;
    }

    /** The same turn for whoever only looks: its `roleNow` stays as it is at this moment, and costs nothing. */
    still(): Turn {
        const { roleNow } = this;
        return Object.defineProperty(this.as(this.roleId), 'roleNow', { value: roleNow });
    }

    /** The same turn for another player: to pay back an outbid rival, to reward a whole team; 0 for the world itself. */
    as(roleId: number): Turn {
        this.others.add(roleId);
        return Object.assign(Object.create(Turn.prototype) as Turn, this, { roleId });
    }

    /** The same turn at another moment: for what happened while nobody looked. */
    at(now: number): Turn {
        return Object.assign(Object.create(Turn.prototype) as Turn, this, { now });
    }

    /** Whether somebody plays. Nobody does at moments that the server only catches up with. */
    get isWatched(): boolean {
        return this.present.size > 0 && this.clock - this.now < LATE;
    }

    /** The server's day of a moment; its opening day is 1. Whatever is remembered by the day counts these. */
    dayOf(at: number): number {
        return serverDay(at, this.state.startDate, this.state.timeZone);
    }
    get day(): number {
        return this.dayOf(this.now);
    }

    get calendar(): Calendar {
        return calendarAt(this.state, this.now);
    }
    /** The season of the turn's moment. */
    get season(): number {
        return this.calendar.season;
    }
    /** Its day; the first is 1. Tables count these. */
    get seasonDay(): number {
        const { startDate, timeZone } = this.calendar;
        return serverDay(this.now, startDate, timeZone);
    }
    /** The season of the game's year, which changes each day: 1 is spring, 0 winter. */
    get yearSeason(): number {
        return this.seasonDay % YEAR;
    }

    /** What the player's military rank and his privileges allow. */
    get rights(): MilitaryInfos {
        const { CmdRole, privileges } = this.roleNow;
        return addPrivileges(CmdRole.militaryRank, privileges, this.ref);
    }

    /** Refuses, with the reason, what the player's chapter or rank hasn't opened yet. */
    need(key: RefRows['functionLimit']['key']): void {
        const { CmdRole, pieceId, tasks } = this.role;
        const row = this.ref.RefMgrfunctionLimit.getRef('key', key);
        const isFree = isOpen(row, {
            pieceId,
            getProperty: (id) => propertyOf(CmdRole, id, this.ref),
            isFinished: (id) =>
                this.ref.RefMgrpieceTask.getRef('id', id)!.chapterId < pieceId || !!tasks[id]?.cmdTaskStatusEnum,
        });
        if (!isFree) throw new Refusal(row!.tips);
    }

    /** One of the player's own records, to read and to change. */
    own<T extends Exclude<Synced, 'CmdRole'>>(type: T, id: number): Role[T][string] {
        const table = this.role[type] as Table<Role[T][string]>;
        return (Object.hasOwn(table, id) ? table[id] : undefined) ?? refuse('notFound');
    }

    /** Whether it is time for what the client has waited for: its clock may be a little ahead. */
    hasCome(at: number): boolean {
        return at <= this.now + AHEAD;
    }

    /**
     * Calls the timer `name` at a server time, after a restart as well, as the same player's turn; `as(0)` sets one of the
     * world's own. The same name and id replace the timer set before.
     */
    later(name: TimerName, at: number, id = 0): void {
        const { timers } = this.roleId ? this.role : this.state.world;
        timers[timerKey(name, id)] = { at, name, id };
    }

    /** Sends a message that tells more than changed records do. */
    push<T extends Push>(name: T, message: Partial<Messages[T]>, to = this.roleId): void {
        this.pushes.push({ name, data: encode(name, message), to });
    }
}
