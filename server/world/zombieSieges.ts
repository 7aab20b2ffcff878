import {
    armiesOfZombies,
    hourOfZombies,
    ZOMBIE_KINDS,
    ZOMBIES_SEEN,
    ZOMBIES_STAY,
} from '#app/game/model/modelZombie/zombieRules';
import { NOBODY } from '#app/game/model/world/cityRules';
import { hourOfDay } from '#app/utils/eventRules';
import type { CmdWorldZombieInfo } from '#protobuf/messages';
import type { Timers } from '../rooms';
import type { Turn } from '../Turn';

/* Cities of the forces that zombies besiege. Players' heroes beat them army by army; the guards see to the others. */

export interface ZombieSiege {
    kind: number;
    /** When they attack; until then they only come nearer. */
    startTime: number;
    /** By city the armies before it, the next one to be fought first. */
    armies: Record<number, number[]>;
}

/** The guards set so many groups of cities free, one after the other, until none is left. */
const SORTIES = 12;
const SORTIE = (3_600_000 * ZOMBIES_STAY) / SORTIES;

/** Each day they are seen coming at their hours. */
export function planZombies(turn: Turn): void {
    const { now, ref, state } = turn;
    const openDay = ref.RefMgrzombieConfig.getRef('key', 'zombieOpenDay').value;
    if (turn.seasonDay < openDay) return;
    for (const kind of ZOMBIE_KINDS) {
        turn.later('zombiesNear', hourOfDay(now, hourOfZombies(kind, ref) - ZOMBIES_SEEN, state.timeZone), kind);
    }
}

/** The sieges of the day as clients know them. */
export const zombieInfo = ({ ref, state }: Turn): CmdWorldZombieInfo[] =>
    ZOMBIE_KINDS.map((type) => {
        const siege = state.world.zombies?.kind === type ? state.world.zombies.armies : {};
        const tlCmdWorldZombieCity = Object.keys(siege).map((id) => {
            return { cityId: Number(id), type, force: state.world.CmdWorldCity[Number(id)]!.force };
        });
        return { type, refreshHour: hourOfZombies(type, ref), tlCmdWorldZombieCity };
    });

const tell = (turn: Turn): void => turn.push('CmdWorldZombieBroMsg', { tlCmdWorldZombieInfo: zombieInfo(turn) }, 0);

/** The army that is to be fought before a city now. */
export function besieger({ state, now }: Turn, cityId: number): number | undefined {
    const { zombies } = state.world;
    return zombies && now >= zombies.startTime ? zombies.armies[cityId]?.[0] : undefined;
}

/** That army is beaten. With the last one the city is free. */
export function beatBesieger(turn: Turn, cityId: number): void {
    const { armies } = turn.state.world.zombies!;
    armies[cityId]!.shift();
    if (!armies[cityId]!.length) setFree(turn, [cityId]);
}

function setFree(turn: Turn, cities: readonly number[]): void {
    const { world } = turn.state;
    for (const cityId of cities) delete world.zombies!.armies[cityId];
    if (!Object.keys(world.zombies!.armies).length) delete world.zombies;
    tell(turn);
}

/** All armies of the siege, in turn before all cities that the forces hold of those it is meant for. */
function draw({ ref, state }: Turn, kind: number): Record<number, number[]> {
    const valueOf = ref.RefMgrzombieConfig;
    const named: readonly number[] = valueOf.getRef('key', 'superZombieCityList').value;
    const type = valueOf.getRef('key', 'zombieRefreshCityType').value;
    const cities = ref.RefMgrcity.getRefAll().filter(({ id, cityType }) => {
        const isMeant = kind === 2 ? named.includes(id) : cityType === type;
        return isMeant && state.world.CmdWorldCity[id]!.force !== NOBODY;
    });
    const armies: Record<number, number[]> = {};
    const all = armiesOfZombies(kind, state.season, ref).flatMap(({ id, number }) => Array<number>(number).fill(id));
    if (cities.length) all.forEach((army, i) => (armies[cities[i % cities.length]!.id] ??= []).push(army));
    return armies;
}

export const zombieTimers = {
    zombiesNear(turn, kind) {
        const { state, ref, now } = turn;
        const startTime = hourOfDay(now, hourOfZombies(kind, ref), state.timeZone);
        state.world.zombies = { kind, startTime, armies: draw(turn, kind) };
        turn.later('zombiesBeaten', startTime + SORTIE, 1);
        tell(turn);
    },

    zombiesBeaten(turn, sortie) {
        const { zombies } = turn.state.world;
        if (!zombies) return;
        if (sortie < SORTIES) turn.later('zombiesBeaten', turn.now + SORTIE, sortie + 1);
        setFree(
            turn,
            Object.keys(zombies.armies)
                .map(Number)
                .filter((cityId) => sortie === SORTIES || cityId % SORTIES === sortie),
        );
    },
} satisfies Timers;
