import { DAY } from '#app/utils/dayRules';
import { addBuilding } from '../player/buildings';
import { pick, roll } from '../chance';
import { govern } from '../force/castellans';
import { holdContest } from '../force/contest';
import { fillPosts } from '../force/posts';
import { buySmallThings } from '../force/treasury';
import { chatter } from './chatter';
import { build, command, guard } from './countryLife';
import { bringHero, fillRanks, measureAll } from '../player/heroes';
import { enlist } from '../modes/ladder';
import { openRings } from '../modes/rings';
import { leaveTraces } from '../modes/relic';
import { newRole, type State } from '../state';
import type { Turn } from '../Turn';
import { callToWar } from '../world/warCities';
import { wage } from '../world/worldWar';

/*
 * The people whom nobody plays: ordinary roles without an account, so that rankings, members, rivals and other players'
 * pages need no special case. What they do follows from their seed and the clock. It costs nothing while nobody plays:
 * as soon as somebody does, `liveOn` catches up with it in one step.
 */

/** What they did between two moments of the server's time. The same span in one step or in many must come to the same. */
export type Habit = (turn: Turn, from: number, to: number) => void;

/** One entry for each thing that somebody does by himself, in his own turn. */
const OWN_HABITS: Habit[] = [growUp, skirmish];
/** And one for each that they do together. */
const HABITS: Habit[] = [
    wage,
    callToWar,
    fillPosts,
    holdContest,
    buySmallThings,
    govern,
    guard,
    command,
    build,
    enlist,
    openRings,
    leaveTraces,
    chatter,
];

const PEOPLE = 60;
/** How often somebody who plays sees something new of them. */
const STEP = 300_000;
/** Days between two steps of somebody's growth. */
const DAYS = 3;
/** For so many days they had fought when the first player came, and so many soldiers the strongest beat in one day. */
const [DAYS_BEFORE, MOST_BEATEN] = [15, 5000];
/** Buildings that earn, and heroes, that somebody has in the end. */
const [BUILDINGS, HEROES] = [6, 17];
/** The section of the defence line that somebody with this power fights for; four times the power gets twice as far. */
const LINE = { section: 100, power: 137_000 };

export const isBehind = ({ world }: State, now: number): boolean =>
    world.livedUntil > 0 && now - world.livedUntil >= STEP;

/** All that they do up to a moment, piece by piece: none needs another. */
export function livesUntil(state: State, to: number): ((turn: Turn) => void)[] {
    const { livedUntil: from } = state.world;
    return [
        ...invented(state).flatMap((id) => OWN_HABITS.map((habit) => (turn: Turn) => habit(turn.as(id), from, to))),
        ...HABITS.map((habit) => (turn: Turn) => habit(turn, from, to)),
    ];
}

/** Brings them up to the moment of the turn. */
export function liveOn(turn: Turn): void {
    for (const live of livesUntil(turn.state, turn.now)) live(turn);
    turn.state.world.livedUntil = turn.now;
}

/** What they do with the country on its first day, whenever that is. */
export function settleAnew(turn: Turn): void {
    if (!turn.state.world.livedUntil) return;
    for (const habit of [govern, guard, command, build]) habit(turn, 0, turn.now);
}

/** Ids of those whom nobody plays. */
export const invented = ({ roles }: State): number[] =>
    Object.values(roles).flatMap(({ script, CmdRole }) => (script ? CmdRole.id : []));

/** Fills a world with them, once. */
export function settle(turn: Turn): void {
    const { state, ref, now } = turn;
    if (state.world.livedUntil) return;
    const names = new Set(Object.values(turn.before.roles).map(({ CmdRole }) => CmdRole.name));
    for (let seed = 1; seed <= PEOPLE; seed++) {
        const luck = { chance: seed };
        const free = ref.RefMgrnpcName.getRefAll().filter(({ name }) => !names.has(name));
        const { name, gender: sex } = pick(luck, free, () => 1);
        names.add(name);
        const id = state.nextId++;
        const role = newRole(id, name, (seed % 3) + 1, now);
        const [first] = planOf(seed, turn).heroes;
        Object.assign(role.CmdRole, { sex, avatar: String(first) });
        state.roles[id] = { ...role, script: seed };
    }
    liveOn(turn);
}

interface Plan {
    /** From 0, a newcomer, to 1, who has reached everything: on the world's first day. */
    start: number;
    /** Days in which two thirds of what was left are reached. */
    pace: number;
    heroes: number[];
    buildings: number[];
}

function planOf(seed: number, { ref }: Turn): Plan {
    const luck = { chance: 1000 * seed };
    const some = <Row extends { resId: number }>(count: number, rows: readonly Row[], weight: (row: Row) => number) => {
        const left = [...rows];
        return Array.from({ length: count }, () => left.splice(left.indexOf(pick(luck, left, weight)), 1)[0]!.resId);
    };
    return {
        start: 0.03 + 0.42 * roll(luck) ** 2,
        pace: 15 + 90 * roll(luck),
        heroes: some(
            HEROES,
            ref.RefMgrhero.getRefAll().filter(({ ignore }) => !ignore),
            ({ quality }) => 8 - quality,
        ),
        buildings: some(
            BUILDINGS,
            ref.RefMgrbuilding.getRefAll().filter(({ time }) => time),
            () => 1,
        ),
    };
}

/** They get on a little every few days, fast at first, and not all on the same. */
function growUp(turn: Turn, from: number, to: number): void {
    const { script } = turn.role;
    const dayOf = (at: number): number => DAYS * Math.floor((at - turn.state.startDate) / DAY / DAYS + script / PEOPLE);
    if (from && dayOf(from) === dayOf(to)) return;
    const plan = planOf(script, turn);
    raise(turn, plan, 1 - (1 - plan.start) * Math.exp(-dayOf(to) / plan.pace));
}

/** Each day they fight somewhere at the border, the stronger the more. */
function skirmish(turn: Turn, from: number, to: number): void {
    const { role, roleId } = turn;
    const dayOf = (at: number): number => Math.floor((at - turn.state.startDate) / DAY);
    const first = from ? dayOf(from) + 1 : dayOf(to) + 1 - DAYS_BEFORE;
    if (first > dayOf(to)) return;
    const most = MOST_BEATEN * planOf(role.script, turn).start;
    for (let day = first; day <= dayOf(to); day++) {
        const luck = { chance: 1000 * roleId + day };
        role.kills += Math.round(most * roll(luck));
        role.losses += Math.round(most * roll(luck));
    }
}

/** So many as he has by now. He keeps his own, also when new heroes and buildings have changed what he would get. */
function ownFirst(own: Record<number, unknown>, planned: readonly number[], count: number): number[] {
    const kept = Object.keys(own).map(Number);
    const others = planned.filter((id) => !kept.includes(id));
    return [...kept, ...others.slice(0, Math.max(count - kept.length, 0))];
}

/** All that somebody has reached on his way from 0 to 1. */
function raise(turn: Turn, { heroes, buildings }: Plan, stage: number): void {
    const { role, ref } = turn;
    const upTo = (most: number, bend = 1): number => Math.round(most * stage ** bend);
    role.CmdRole.militaryRank = 1 + upTo(ref.RefMgrmilitaryRank.getRefAll().length - 1, 0.8);
    role.pieceId = 1 + upTo(ref.RefMgrpieceChapter.getRefAll().length, 0.5);
    const ownBuildings = ownFirst(role.CmdBuilding, buildings, 1 + upTo(BUILDINGS - 1, 0.5));
    ownBuildings.forEach((resId, i) => {
        const one = role.CmdBuilding[resId] ?? addBuilding(turn, resId, i + 1);
        Object.assign(one, { level: 1 + upTo(900, 1.2), star: upTo(5) });
    });
    const ownHeroes = ownFirst(role.CmdHero, heroes, 3 + upTo(HEROES - 3, 1.5));
    for (const resId of ownHeroes) {
        if (!role.CmdHero[resId]) bringHero(turn, resId);
        const hero = role.CmdHero[resId]!;
        Object.assign(hero, { level: 1 + upTo(199, 1.2), grade: upTo(115, 1.3) });
        for (const row of hero.cmdHeroSoldierInfo) row.grade = upTo(100, 1.3);
        role.heroesInWorld[resId]!.formationIndex = 1;
    }
    // Some are stronger beside others.
    measureAll(turn);
    for (const resId of ownHeroes) fillRanks(turn, resId);
    const section = Math.round(LINE.section * Math.sqrt(Number(role.CmdRole.infactPower) / LINE.power));
    role.line.sectionId = Math.min(Math.max(section, 1), ref.RefMgrpveSection.getRefAll().length);
    role.built = upTo(300);
    role.pass.since = turn.now;
}
