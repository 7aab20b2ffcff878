import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { By, SkillType } from '#app/ref/skillRules';
import { Duel, type Champion } from './Duel';
import type { Fighter } from './Fighter';
import { knownSkill } from './knownSkills';
import type { Round } from './log';

/** One side of a battle. */
export interface LineUp {
    /** A faction, 4 for whoever belongs to none. */
    readonly force: number;
    /** In the order in which they fight. Where both sides send one for each place, some places may be empty. */
    readonly heroes: readonly (Fighter | undefined)[];
}

export type Sides = readonly [atk: LineUp, def: LineUp];

/** "queue": the winner stays and fights the next one with the soldiers he has left. "bouts": place against place, everybody in full strength. */
export type Format = 'queue' | 'bouts';

/** What two heroes have fought out. */
export interface Batch {
    /** Who is still to fight, by side; the two who do so now come first. */
    readonly heroes: readonly [readonly Fighter[], readonly Fighter[]];
    /** Soldiers of each hero who has lost some, at the beginning and at the end. */
    readonly before: Lives;
    readonly after: Lives;
    /** How tired they come: pairs that each of them has fought before. */
    readonly tired: Tired;
    readonly rounds: readonly Round[];
    readonly winner: BattleFightType;
}

/** Soldiers left in front and behind, of heroes who aren't as they came. */
export type Lives = ReadonlyMap<Fighter, readonly [number, number]>;

/** Of heroes who have fought in this battle already. */
export type Tired = ReadonlyMap<Fighter, number>;

export interface Fight {
    readonly sides: Sides;
    readonly format: Format;
    readonly batches: readonly Batch[];
    readonly winner: BattleFightType;
    /** Pairs won by each side. */
    readonly wins: readonly [number, number];
    /** Where the row of random numbers stood at the end. */
    readonly end: number;
}

/** A hero who leaves a queue when so many pairs have fought. */
export interface Leaver {
    readonly roleId: number;
    readonly heroResId: number;
    readonly after: number;
}

/** Fights out a whole battle. The same sides, seed and leavers always end in the same way. */
export function fight(
    ref: RefBase,
    sides: Sides,
    seed: number,
    format: Format = 'queue',
    leavers: readonly Leaver[] = [],
): Fight {
    const luck = { chance: seed, lastId: 0 };
    return format === 'queue' ? inQueue(ref, sides, luck, leavers) : inBouts(ref, sides, luck);
}

interface Luck {
    chance: number;
    lastId: number;
}

function inQueue(ref: RefBase, sides: Sides, luck: Luck, leavers: readonly Leaver[]): Fight {
    const teams = sides.map(({ heroes }) => heroes.filter((hero) => hero !== undefined));
    let queues = teams.map((team) => team.filter(hasSoldiers)) as [Fighter[], Fighter[]];
    const batches: Batch[] = [];
    const wins: [number, number] = [0, 0];
    let lives: Lives = new Map();
    const tired = new Map<Fighter, number>();
    const most = ref.RefMgrgameConfig.getRef('key', 'pychaLimit').value;
    const isHere = ({ roleId, heroResId }: Fighter): boolean =>
        !leavers.some((one) => one.after <= batches.length && one.roleId === roleId && one.heroResId === heroResId);
    for (;;) {
        queues = [queues[0].filter(isHere), queues[1].filter(isHere)];
        if (!queues[0].length || !queues[1].length) break;
        const batch = duel(ref, [[...queues[0]], [...queues[1]]], teams, lives, luck, new Map(tired));
        batches.push(batch);
        lives = batch.after;
        for (const [hero] of queues) tired.set(hero!, Math.min((tired.get(hero!) ?? 0) + 1, most));
        wins[batch.winner - 1]!++;
        queues[2 - batch.winner]!.shift();
    }
    return {
        sides,
        format: 'queue',
        batches,
        wins,
        end: luck.chance,
        winner: queues[0].length ? BattleFightType.atk : BattleFightType.def,
    };
}

function inBouts(ref: RefBase, sides: Sides, luck: Luck): Fight {
    const teams = sides.map(({ heroes }) => heroes.filter((hero) => hero !== undefined));
    const places = Math.max(...sides.map(({ heroes }) => heroes.length));
    const batches: Batch[] = [];
    const wins: [number, number] = [0, 0];
    const at = (place: number) =>
        sides.map(({ heroes }) => heroes[place]).map((hero) => (hero && hasSoldiers(hero) ? hero : undefined));
    for (let place = 0; place < places; place++) {
        const [atk, def] = at(place);
        if (atk && def) {
            // Whoever has met nobody stays in sight.
            const rest = sides.map(({ heroes }) =>
                [...heroes.slice(place), ...heroes.slice(0, place).filter((_, i) => at(i).includes(undefined))].filter(
                    (hero) => hero !== undefined,
                ),
            );
            const batch = duel(ref, rest as [Fighter[], Fighter[]], teams, new Map(), luck);
            batches.push(batch);
            wins[batch.winner - 1]!++;
        } else if (atk || def) wins[atk ? 0 : 1]++;
    }
    return {
        sides,
        format: 'bouts',
        batches,
        wins,
        end: luck.chance,
        winner: wins[0] > wins[1] ? BattleFightType.atk : BattleFightType.def,
    };
}

const hasSoldiers = ({ rows }: Fighter): boolean => rows.some(({ life }) => life > 0);

function duel(
    ref: RefBase,
    heroes: readonly [readonly Fighter[], readonly Fighter[]],
    teams: readonly (readonly Fighter[])[],
    before: Lives,
    luck: Luck,
    tired: Tired = new Map(),
): Batch {
    const pair = heroes.map(([hero]) => hero!);
    const champions = pair.map((hero, side) => championOf(ref, hero, teams[side]!, tired.get(hero))) as [
        Champion,
        Champion,
    ];
    const lives = pair.flatMap((hero) => before.get(hero) ?? hero.rows.map(({ life }) => life));
    const game = new Duel(ref, champions, { ...luck, round: 0, lives, states: [] });
    const rounds: Round[] = [];
    while (!game.winner) rounds.push(game.playRound());
    const { state, winner } = game;
    Object.assign(luck, { chance: state.chance, lastId: state.lastId });
    const after = new Map(before);
    pair.forEach((hero, side) => after.set(hero, [state.lives[2 * side]!, state.lives[2 * side + 1]!]));
    return { heroes, before, after, tired, rounds, winner };
}

/** A hero with the skills that he can use in this team: for a bond, all its heroes have to be there. */
export function championOf(ref: RefBase, fighter: Fighter, team: readonly Fighter[], tired = 0): Champion {
    const skills = fighter.skills.flatMap((id) => {
        const { type, releaseType, commonId } = knownSkill(ref, id);
        if (releaseType !== By.hero) return [];
        if (type !== SkillType.bond) return [{ id }];
        const bond = ref.RefMgrheroFetters.getTlRef('resId', fighter.heroResId) ?? [];
        const others = bond.filter(({ skillId }) => skillId === commonId).map(({ targetResId }) => targetResId);
        const isWhole = others.length && others.every((other) => team.some(({ heroResId }) => heroResId === other));
        return isWhole ? [{ id, partner: others[0]! }] : [];
    });
    return { fighter, skills, tired };
}

/** How many soldiers each hero has beaten in some pairs, and how many he has lost. */
export const heroKills = (batches: readonly Batch[]): Map<Fighter, number> => toll(batches, (_, winner) => winner);
export const heroLosses = (batches: readonly Batch[]): Map<Fighter, number> => toll(batches, (loser) => loser);

/** The same for each player, or each army that nobody plays. */
export const kills = (batches: readonly Batch[]): Map<number, number> => byRole(heroKills(batches));
export const losses = (batches: readonly Batch[]): Map<number, number> => byRole(heroLosses(batches));

function byRole(heroes: ReadonlyMap<Fighter, number>): Map<number, number> {
    const all = new Map<number, number>();
    for (const [{ roleId }, number] of heroes) all.set(roleId, (all.get(roleId) ?? 0) + number);
    return all;
}

/** The soldiers that fell, for the one or the other of each pair. */
function toll(batches: readonly Batch[], whose: (loser: Fighter, winner: Fighter) => Fighter): Map<Fighter, number> {
    const all = new Map<Fighter, number>();
    for (const { heroes, before, after } of batches) {
        const [atk, def] = heroes.map(([hero]) => hero!) as [Fighter, Fighter];
        for (const [winner, loser] of [
            [atk, def],
            [def, atk],
        ] as const) {
            const were = before.get(loser) ?? loser.rows.map(({ life }) => life);
            const lost = were[0]! + were[1]! - after.get(loser)![0] - after.get(loser)![1];
            const hero = whose(loser, winner);
            all.set(hero, (all.get(hero) ?? 0) + Math.max(lost, 0));
        }
    }
    return all;
}
