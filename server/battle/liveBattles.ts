import { BattleBatchType } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdBattleKillRank, CmdBattleWrap, CmdGoods } from '#protobuf/messages';
import { roll } from '../chance';
import { spend } from '../player/goods';
import { refuse } from '../Refusal';
import type { TimerName } from '../rooms';
import type { Turn } from '../Turn';
import { fight, kills, type Fight, type Leaver, type Sides } from './fight';
import { sidesOf, wrap, writeBatch } from './report';

/** A battle that players can watch while it goes on. It is fought out when it begins, and shown by the clock. */
export interface LiveBattle {
    readonly battleId: string;
    readonly sides: Sides;
    readonly seed: number;
    readonly leavers?: readonly Leaver[];
    readonly startTime: number;
    /** When each pair has done; the next one begins then. */
    ends: number[];
    /** Pairs that a drum has hurried, by their place. */
    hurried: number[];
    /** Players who have looked. */
    viewers: number[];
    /** The timer that runs when all is over, with the battle's place as its id. */
    readonly afterwards?: TimerName;
    /** What players win by it, once that is known. */
    rewards: Record<number, CmdGoods[]>;
}

/** Milliseconds that are left of a pair's fight after a drum. */
const HURRIED = 1000;
/** How long viewers can still see how it ended, also when the next one goes on at the same place. */
const REMEMBERED = 10 * 60_000;

/**
 * Begins a battle at a place: a city's id, or whatever number its owner keeps apart from those. As long as the last one there
 * hasn't begun it is still the same, only with other heroes.
 */
export function beginBattle(
    turn: Turn,
    place: number,
    sides: Sides,
    startTime: number,
    afterwards?: TimerName,
): LiveBattle {
    const { state, ref } = turn;
    const seed = seedFrom(state.world);
    const ends = endsOf(ref, sides, seed, startTime);
    const last = state.world.liveBattles[place];
    const isSame = !!last && turn.now < last.startTime;
    if (last && !isSame) {
        const id = Number(last.battleId);
        state.world.pastBattles[id] = last;
        turn.as(0).later('forgetPastBattle', turn.now + REMEMBERED, id);
    }
    const battle: LiveBattle = {
        battleId: isSame ? last.battleId : String(++state.world.lastBattle),
        sides,
        seed,
        startTime,
        ends,
        afterwards,
        hurried: [],
        viewers: isSame ? last.viewers : [],
        rewards: {},
    };
    state.world.liveBattles[place] = battle;
    setTimers(turn, place, battle);
    return battle;
}

const seedFrom = (luck: { chance: number }): number => Math.floor(roll(luck) * 2 ** 31);

/** When each pair has done. */
function endsOf(ref: RefBase, sides: Sides, seed: number, startTime: number): number[] {
    const done = fight(ref, sides, seed);
    let time = startTime;
    return done.batches.map((batch, i) => (time = writeBatch(ref, done, batch, i + 1, time).endTime));
}

/** When a battle would be over that began next. */
export const endOf = ({ state, ref }: Turn, sides: Sides, startTime: number): number =>
    endsOf(ref, sides, seedFrom({ chance: state.world.chance }), startTime).at(-1) ?? startTime;

/** The battle at a place; or the one there that a viewer has been watching, should the next one have begun. */
export function battleAt({ before }: Turn, place: number, battleId = ''): LiveBattle | undefined {
    const { liveBattles, pastBattles } = before.world;
    const battle = liveBattles[place];
    return !battleId || battle?.battleId === battleId ? battle : pastBattles[Number(battleId)];
}

/** What a viewer sees who asks for a pair, or for whatever goes on; nothing when that is still to come. */
export function watchBattle(
    turn: Turn,
    place: number,
    index?: number,
    battle = battleAt(turn, place),
): CmdBattleWrap | undefined {
    if (!battle) return undefined;
    const live = turn.state.world.liveBattles[place];
    const isLive = live?.battleId === battle.battleId;
    if (isLive && !battle.viewers.includes(turn.roleId)) live.viewers.push(turn.roleId);

    const { battleId, startTime, ends, hurried } = battle;
    const done = fought(turn.ref, battle);
    const field = { battleId, startTime, tlCmdGoods: [] };
    const all = [0, 1].map((side) => done.sides[side]!.heroes.filter((hero) => hero !== undefined));
    if (turn.now < startTime) return index ? undefined : wrap(field, sidesOf(done, { heroes: [all[0]!, all[1]!] }));

    const now = ends.findIndex((end) => turn.now < end);
    if (now < 0) {
        const goods = battle.rewards[turn.roleId] ?? [];
        const last = done.batches.at(-1);
        const result = { ...field, battleWinFightType: done.winner, tlCmdGoods: goods };
        return index
            ? wrap(result, sidesOf(done, { heroes: last?.heroes ?? [[], []], before: last?.after }))
            : undefined;
    }
    if (index && index > now + 1) return undefined;
    const batch = done.batches[now]!;
    const written = writeBatch(turn.ref, done, batch, now + 1, now ? ends[now - 1]! : startTime);
    const battleType = hurried.includes(now) ? BattleBatchType.beatDrum : BattleBatchType.usual;
    return wrap(field, sidesOf(done, batch), { ...written, endTime: ends[now]!, battleType });
}

/** A player beats the drum: the pair that fights comes to its end at once, and all who watch see it. */
export function beatDrum(turn: Turn, cityId: number): void {
    const battle = turn.state.world.liveBattles[cityId] ?? refuse('waitAMoment');
    const now = battle.ends.findIndex((end) => turn.now < end);
    if (now < 0 || turn.now < battle.startTime) refuse('waitAMoment');
    if (battle.hurried.includes(now)) refuse('drumBeaten');
    spend(turn, [{ resId: turn.ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value, number: 1 }]);
    const saved = Math.max(battle.ends[now]! - turn.now - HURRIED, 0);
    battle.ends = battle.ends.map((end, i) => (i < now ? end : end - saved));
    battle.hurried.push(now);
    setTimers(turn, cityId, battle);
    const told = { cityId, batchIndex: now + 1, roleName: turn.role.CmdRole.name };
    for (const viewer of battle.viewers) turn.push('CmdBattleBeatDrumBroMsg', told, viewer);
}

/** A hero leaves a battle: the pair that fights comes to its end, and those after it do without him. */
export function leaveLiveBattle(turn: Turn, place: number, heroResId: number): void {
    const { before, state, ref, now, roleId } = turn;
    const battle = before.world.liveBattles[place];
    const pair = battle ? battle.ends.findIndex((end) => now < end) : -1;
    if (!battle || pair < 0) return;
    const after = now < battle.startTime ? 0 : pair + 1;
    const leavers = [...(battle.leavers ?? []), { roleId, heroResId, after }];
    // By its old sides the fight is known as it would have gone with him.
    const rest: LiveBattle = { ...battle, sides: [...battle.sides], leavers, ends: battle.ends.slice(0, after) };
    const done = fought(ref, rest);
    let time = rest.ends.at(-1) ?? rest.startTime;
    for (let i = after; i < done.batches.length; i++) {
        time = writeBatch(ref, done, done.batches[i]!, i + 1, time).endTime;
        rest.ends.push(time);
    }
    state.world.liveBattles[place] = rest;
    setTimers(turn, place, rest);
}

/** Ends a battle now; how it ends is settled since its beginning. */
export function finishBattle(turn: Turn, place: number): void {
    const battle = turn.state.world.liveBattles[place] ?? refuse('notFound');
    battle.ends = battle.ends.map((end) => Math.min(end, turn.now));
    setTimers(turn, place, battle);
}

/** A battle that nobody decides any more: only one that is over can still be seen. */
export function breakOff({ state, now }: Turn, place: number): void {
    const battle = state.world.liveBattles[place];
    if (battle && now < (battle.ends.at(-1) ?? battle.startTime)) delete state.world.liveBattles[place];
}

/** Who has beaten how many soldiers by now, the best first. */
export function killRank(turn: Turn, place: number): CmdBattleKillRank[] {
    const battle = turn.before.world.liveBattles[place];
    if (!battle) return [];
    const { batches, sides } = fought(turn.ref, battle);
    const beaten = kills(batches.filter((_, i) => battle.ends[i]! <= turn.now));
    const heroes = sides.flatMap((side) => side.heroes.filter((hero) => hero !== undefined));
    return [...beaten]
        .filter(([roleId, kill]) => roleId > 0 && kill > 0)
        .sort(([idA, a], [idB, b]) => b - a || idA - idB)
        .map(([roleId, kill], i) => {
            const { roleName, force } = heroes.find((hero) => hero.roleId === roleId)!;
            return {
                index: i + 1,
                roleId,
                avatar: turn.before.roles[roleId]?.CmdRole.avatar,
                name: roleName,
                kill,
                force,
            };
        });
}

export const battleTimers = {
    forgetBattle(turn: Turn, place: number): void {
        delete turn.state.world.liveBattles[place];
    },
    forgetPastBattle(turn: Turn, battleId: number): void {
        delete turn.state.world.pastBattles[battleId];
    },
};

function setTimers(turn: Turn, place: number, { ends, startTime, afterwards }: LiveBattle): void {
    const world = turn.as(0);
    const end = ends.at(-1) ?? startTime;
    if (afterwards) world.later(afterwards, end, place);
    world.later('forgetBattle', end + REMEMBERED, place);
}

/** How the battle at a place ends, though players don't know yet. */
export function outcomeOf({ before, ref }: Turn, place: number): Fight | undefined {
    const battle = before.world.liveBattles[place];
    return battle && fought(ref, battle);
}

/** Battles that somebody watches are fought out once. */
const known = new WeakMap<Sides, Fight>();

function fought(ref: RefBase, { sides, seed, leavers }: LiveBattle): Fight {
    let done = known.get(sides);
    if (!done) known.set(sides, (done = fight(ref, sides, seed, 'queue', leavers)));
    return done;
}
