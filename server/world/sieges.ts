import { BattleFightType } from '#app/game/model/battle/battleRules';
import { builtFor } from '#app/game/model/world/cityBuildRules';
import { enumAttribute, enumCondition } from '#app/generated/refGen/RefEnum';
import { type Bonus, type Fighter, withRows } from '../battle/Fighter';
import type { Lives, Sides } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { beginBattle, endOf, outcomeOf } from '../battle/liveBattles';
import { npcFighter } from '../battle/npcFighter';
import { countMerit, endIfOver, isInCapital } from './capitalWar';
import { count } from '../player/counts';
import { scout } from '../force/scouts';
import { marchKey } from '../player/heroes';
import { payMerit } from './merit';
import { reportBattle } from './reports';
import { countToll } from './toll';
import { decide, warBonuses, warEnd } from './nationalWar';
import type { Turn } from '../Turn';
import { cityOf, conquer, defendersOf, guardsOf } from './worldCities';

/* Cities that are attacked. Whoever comes while a battle goes on waits for the next one. */

/** A player's hero before a city's walls. */
interface Besieger {
    roleId: number;
    heroId: number;
}

const isSame = (a: Besieger, b: Besieger): boolean => a.roleId === b.roleId && a.heroId === b.heroId;

export interface Siege {
    /** Whose attack it is. */
    force: number;
    fighting: Besieger[];
    waiting: Besieger[];
    /** What is left of the armies that guard the city, with their soldiers in front and behind. */
    guards: { army: number; lives: [number, number] }[];
    /** Players whose attack has counted for their tasks. */
    counted: number[];
}

/** Before the capital and its gates an attack waits so long for others of its force. */
const GATHERING = 90_000;
/** After a siege the guards are as many as before. */
const RECOVERY = 30 * 60_000;

const newSiege = (turn: Turn, cityId: number): Siege => {
    const full = 1 + builtIn(turn, cityId, 'npc_add');
    const guards = guardsOf(turn, cityId).flatMap(({ id, number }) => {
        const { firstSoldierNum, secondSoldierNum } = turn.ref.RefMgrarmy.getRef('id', id)!;
        return Array.from({ length: number }, () => ({
            army: id,
            lives: [firstSoldierNum, secondSoldierNum].map((number) => Math.round(number * full)) as [number, number],
        }));
    });
    return { force: 0, fighting: [], waiting: [], guards, counted: [] };
};

/** What the buildings of a city do for those who hold it, as a share. */
const builtIn = (turn: Turn, cityId: number, key: Parameters<typeof builtFor>[0]): number =>
    builtFor(key, cityOf(turn, cityId).tlCmdCityBuildLevel, turn.ref) / 1000;

/** Heroes of one force are before a city that isn't theirs. */
export function besiege(turn: Turn, force: number, besiegers: readonly Besieger[], cityId: number): void {
    const { state, now, ref } = turn;
    const siege = (state.world.sieges[cityId] ??= newSiege(turn, cityId));
    // Whoever has left and comes again is there once.
    const isOther = (one: Besieger): boolean => !besiegers.some((newcomer) => isSame(one, newcomer));
    siege.waiting = siege.waiting.filter(isOther);
    const begins = state.world.liveBattles[cityId]?.startTime ?? 0;
    if (!siege.fighting.length) {
        Object.assign(siege, { force, fighting: [...besiegers] });
        const delay = 1000 * ref.RefMgrgameConfig.getRef('key', 'cityBattleDelay').value;
        const startTime = now + (isInCapital(turn, cityId) ? GATHERING : delay);
        if (isTooLate(turn, cityId, startTime)) return callOff(turn, cityId);
        scout(turn, cityId, cityOf(turn, cityId).force, force, false);
        prepare(turn, cityId, startTime);
    } else if (siege.force === force && now < begins) {
        // Those whom somebody plays fight first: the others are there to help.
        const isInvented = ({ roleId }: Besieger): number => Number(state.roles[roleId]!.script > 0);
        siege.fighting = [...siege.fighting.filter(isOther), ...besiegers].toSorted(
            (a, b) => isInvented(a) - isInvented(b),
        );
        prepare(turn, cityId, begins);
    } else siege.waiting.push(...besiegers);
    line(turn, cityId);
}

/** Tells the heroes of a siege who are still there when it is their turn. */
function line(turn: Turn, cityId: number): void {
    const { fighting, waiting } = turn.state.world.sieges[cityId]!;
    const there = [...fighting, ...waiting].filter((one) => isThere(turn, one, cityId));
    there.forEach(({ roleId, heroId }, i) => {
        const hero = turn.as(roleId).role.heroesInWorld[heroId]!;
        if (hero.battleIndex !== i + 1) hero.battleIndex = i + 1;
    });
}

function prepare(turn: Turn, cityId: number, startTime: number): void {
    beginBattle(turn, cityId, sidesAt(turn, cityId, startTime), startTime, 'siegeOver');
    Object.assign(cityOf(turn, cityId), { state: 1, tlForce: [turn.state.world.sieges[cityId]!.force] });
}

/** People whom nobody plays begin no battle that would outlast the war of this evening. */
function isTooLate(turn: Turn, cityId: number, startTime: number): boolean {
    const { roles, world } = turn.state;
    const end = warEnd(turn);
    const isPlayed = world.sieges[cityId]!.fighting.some(({ roleId }) => !roles[roleId]!.script);
    return !!end && !isPlayed && endOf(turn, sidesAt(turn, cityId, startTime), startTime) > end;
}

/** Those who have come go home again. */
function callOff(turn: Turn, cityId: number): void {
    const siege = turn.state.world.sieges[cityId]!;
    for (const { roleId, heroId } of siege.fighting) goHome(turn, roleId, heroId);
    siege.fighting = [];
    nextAttack(turn, cityId, turn.now);
}

/** Who fights in a siege, and against whom. */
function sidesAt(turn: Turn, cityId: number, startTime: number): Sides {
    const { state, ref } = turn;
    const siege = state.world.sieges[cityId]!;
    const city = cityOf(turn, cityId);
    const { inBattle } = warBonuses(turn.at(startTime));
    // Behind walls it is easier to strike than to be struck.
    const walls = 1000 * builtIn(turn, cityId, 'battle');
    const onWalls = walls ? [{ attribute: enumAttribute.attackRate, value: walls }] : [];
    const heroOf =
        (more: readonly Bonus[]) =>
        ({ roleId, heroId }: Besieger): Fighter => {
            const fighter = fighterOf(turn.as(roleId).roleNow, heroId, turn);
            return { ...fighter, bonuses: [...more, ...fighter.bonuses, ...inBattle] };
        };
    const full = 1 + builtIn(turn, cityId, 'npc_add');
    const guards = siege.guards.map(({ army, lives }, i) => {
        const fighter = npcFighter(ref, ref.RefMgrarmy.getRef('id', army)!, -1 - i, city.force);
        const rows = withRows(fighter, ({ initLife }, place) => ({
            life: lives[place],
            initLife: Math.round(initLife * full),
        }));
        return { ...rows, bonuses: onWalls };
    });
    // Some may have left in this very turn, to attack elsewhere.
    const isHere = (one: Besieger): boolean => isThere(turn, one, cityId);
    return [
        { force: siege.force, heroes: siege.fighting.filter(isHere).map(heroOf([])) },
        { force: city.force, heroes: [...guards, ...defendersOf(turn, cityId).filter(isHere).map(heroOf(onWalls))] },
    ];
}

/** Whether a hero is still where he fights: he may have retreated, or struck elsewhere, and have come again for the next battle. */
const isStill = (turn: Turn, one: Besieger, cityId: number): boolean =>
    isThere(turn, one, cityId) &&
    !turn.before.world.liveBattles[cityId]?.leavers?.some(({ roleId, heroResId: heroId }) =>
        isSame(one, { roleId, heroId }),
    );

const isThere = ({ state }: Turn, { roleId, heroId }: Besieger, cityId: number): boolean =>
    (state.roles[roleId]?.heroesInWorld[heroId]?.cityId ?? 0) === cityId &&
    !state.world.CmdMarch[marchKey(heroId, roleId)];

export const siegeTimers = {
    siegeOver(turn: Turn, cityId: number): void {
        const { state, now } = turn;
        const siege = state.world.sieges[cityId];
        const battle = outcomeOf(turn, cityId);
        if (!siege || !battle) return;
        const { force, fighting, waiting } = siege;
        const there = fighting.filter((one) => isStill(turn, one, cityId));
        const lives = battle.batches.at(-1)?.after ?? new Map<Fighter, [number, number]>();
        const [, defence] = battle.sides;

        for (const { heroes } of battle.sides) {
            for (const hero of heroes) if (hero && hero.roleId > 0) writeLives(turn, hero, lives, cityId);
        }
        payMerit(turn, cityId, battle);
        countToll(turn, battle);
        countAttack(turn, siege);
        reportBattle(turn, cityId, battle);
        if (isInCapital(turn, cityId)) countMerit(turn, battle);

        if (battle.winner === BattleFightType.atk && there.length) {
            delete state.world.sieges[cityId];
            for (const { roleId, heroId } of [...there, ...waiting]) {
                const hero = turn.as(roleId).role.heroesInWorld[heroId]!;
                if (hero.cityId === cityId) hero.battleIndex = 0;
            }
            conquer(turn, cityId, force);
            decide(turn, cityId);
            return endIfOver(turn);
        }
        decide(turn, cityId);
        siege.guards = siege.guards.flatMap((guard, i) => {
            const left = lives.get(defence.heroes[i]!);
            if (!left) return guard;
            return left[0] + left[1] > 0 ? { ...guard, lives: [...left] as [number, number] } : [];
        });
        // Those who were beaten go home with whomever they have left.
        for (const { roleId, heroId } of there) goHome(turn, roleId, heroId);
        siege.fighting = [];
        nextAttack(turn, cityId, now);
        endIfOver(turn);
    },

    guardsBack({ state }: Turn, cityId: number): void {
        if (!state.world.sieges[cityId]?.fighting.length) delete state.world.sieges[cityId];
    },
};

/** The first of those who wait attacks with all of his force; without any there is peace. */
function nextAttack(turn: Turn, cityId: number, now: number): void {
    const { state, ref } = turn;
    const siege = state.world.sieges[cityId]!;
    const waiting = siege.waiting.filter((one) => isThere(turn, one, cityId));
    const forceOf = ({ roleId }: Besieger): number => state.roles[roleId]!.CmdRole.force;
    if (!waiting.length) {
        Object.assign(cityOf(turn, cityId), { state: 0, tlForce: [] });
        siege.waiting = [];
        turn.as(0).later(
            'guardsBack',
            now + Math.round(RECOVERY / (1 + builtIn(turn, cityId, 'npc_recover_add'))),
            cityId,
        );
        return;
    }
    const force = forceOf(waiting[0]!);
    siege.force = force;
    siege.fighting = waiting.filter((one) => forceOf(one) === force);
    siege.waiting = waiting.filter((one) => forceOf(one) !== force);
    const startTime = now + 1000 * ref.RefMgrgameConfig.getRef('key', 'cityBattleDelay').value;
    if (isTooLate(turn, cityId, startTime)) return callOff(turn, cityId);
    prepare(turn, cityId, startTime);
    line(turn, cityId);
}

function goHome(turn: Turn, roleId: number, heroId: number): void {
    Object.assign(turn.as(roleId).role.heroesInWorld[heroId]!, { cityId: 0, battleIndex: 0 });
}

/** A hero has the soldiers who are left. */
function writeLives(turn: Turn, { roleId, heroResId }: Fighter, lives: Lives, cityId: number): void {
    if (!turn.state.roles[roleId] || !isStill(turn, { roleId, heroId: heroResId }, cityId)) return;
    const left = [...lives].find(([hero]) => hero.roleId === roleId && hero.heroResId === heroResId)?.[1];
    if (!left) return;
    const hero = turn.as(roleId).role.heroesInWorld[heroResId]!;
    Object.assign(hero, { firstSoldierNumber: left[0], secondSoldierNumber: left[1] });
}

/** However many of his heroes fight and how often, an attack on a city counts once for each player. */
function countAttack(turn: Turn, siege: Siege): void {
    for (const roleId of new Set(siege.fighting.map((one) => one.roleId))) {
        if (siege.counted.includes(roleId)) continue;
        siege.counted.push(roleId);
        count(turn.as(roleId), enumCondition.cityBattles);
    }
}

/** What a hero has left who leaves a battle before its end, as far as it has gone by now. */
export function livesNow(turn: Turn, cityId: number, heroId: number): readonly [number, number] | undefined {
    const battle = outcomeOf(turn, cityId);
    const ends = turn.before.world.liveBattles[cityId]?.ends ?? [];
    const over = battle?.batches.filter((_, i) => ends[i]! <= turn.now).at(-1);
    return [...(over?.after ?? [])].find(([hero]) => hero.roleId === turn.roleId && hero.heroResId === heroId)?.[1];
}
