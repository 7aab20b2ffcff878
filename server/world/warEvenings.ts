import { CAPITAL, CityType, FACED_GATES, GATES, NOBODY } from '#app/game/model/world/cityRules';
import type { CmdForceBuffCity } from '#protobuf/messages';
import { beginCapitalWar, endIfOver } from './capitalWar';
import { pick } from '../chance';
import { landOf } from './land';
import type { Timers } from '../rooms';
import { endNationalWar, nationalWar } from './nationalWar';
import type { Turn } from '../Turn';
import { attack, defend, station } from '../people/volunteers';
import { citiesNow } from './worldCities';

/* What happens on evenings of war, whoever plays: in summer the forces fight for cities on their borders, in spring for the capital. */

const MINUTE = 60_000;
/** So often the people whom nobody plays set out, to attack and to defend: so many of them, and only those who are there in such a time. */
const EVERY = 5 * MINUTE;
const PARTY = 8;
const NEAR = 10 * MINUTE;
/** Whoever has won a city has so long to bring defenders there before others set out against it. */
const RESPITE = 5 * MINUTE;

/** Whose target each border has, and who holds it against him. */
const BORDERS = [
    { line: 'line12', force: 1, rival: 2 },
    { line: 'line23', force: 2, rival: 3 },
    { line: 'line13', force: 3, rival: 1 },
] as const;

/** Nobody fights for those on such an evening. */
const SPARED: readonly number[] = [CityType.capital, CityType.gate, CityType.main];
/** Cities that lie on the border of the maps are so much likelier. */
const ON_LINE = 4;

/**
 * The cities of this evening, by force: each at the end of its own land, so that its heroes can march there, and whoever loses
 * it back, also while the others are fought for. Towns of its rival come first, and easy ones are likelier.
 */
function drawCities(turn: Turn): void {
    const { state, ref } = turn;
    const cities = citiesNow(turn);
    const ownerOf = (id: number): number | undefined => cities[id]?.force;
    const rowOf = (id: number) => ref.RefMgrcity.getRef('id', id)!;
    const drawn: Required<CmdForceBuffCity>[] = [];
    for (const { line, force, rival } of BORDERS) {
        const isOpen = (id: number): boolean => {
            const all = [...drawn, { cityId: id, force }];
            const isFought = (other: number): boolean => all.some(({ cityId }) => cityId === other);
            return all.every(({ cityId, force: attacker }) => {
                const holder = ownerOf(cityId)!;
                const canComeBack = holder === NOBODY || landOf(ownerOf, holder, isFought).own.has(cityId);
                return canComeBack && landOf(ownerOf, attacker, isFought).beyond.has(cityId);
            });
        };
        const near = [...landOf(ownerOf, force).beyond].filter(
            (id) => !SPARED.includes(rowOf(id).cityType) && !drawn.some(({ cityId }) => cityId === id),
        );
        const open = near.filter(isOpen);
        const ofRival = open.filter((id) => cities[id]!.force === rival);
        const towns = ofRival.filter((id) => rowOf(id).cityType !== CityType.stronghold);
        const choice = [towns, ofRival, open, near].find((list) => list.length);
        if (!choice) continue;
        const onLine: readonly number[] = ref.RefMgrplayingConfig.getRef('key', line).value;
        const weightOf = (id: number): number => (onLine.includes(id) ? ON_LINE : 1) / rowOf(id).minHeroLevel;
        drawn.push({ cityId: pick(state.world, choice, weightOf), force });
    }
    state.world.warCities = drawn;
}

export const warTimers: Timers = {
    /** Runs through the evening of a war between the forces. */
    nationalWar(turn) {
        const { state, now } = turn;
        const { isKnown, isOn } = nationalWar(turn);
        if (!isKnown) return endNationalWar(turn);
        if (!state.world.warCities.length) turn.later('warCities', now);
        // While nobody plays, the forces only wage their slow war.
        if (isOn && turn.isWatched) {
            for (const { cityId, force } of state.world.warCities) {
                const { rival } = BORDERS.find((border) => border.force === force)!;
                const { force: holder } = citiesNow(turn)[cityId]!;
                if (holder !== NOBODY) defend(turn, holder, cityId, PARTY, NEAR);
                const { occupyTime = 0 } = citiesNow(turn)[cityId]!;
                const attacker = holder === force ? rival : force!;
                if (now - occupyTime >= RESPITE) attack(turn, attacker, cityId, PARTY, NEAR);
            }
        }
        turn.later('nationalWar', now + EVERY);
    },

    /** Once the borders are where nobody's doings have brought them. */
    warCities: drawCities,

    /** Runs through the evening of a war for the capital. */
    capitalWar(turn) {
        const { world } = turn.state;
        beginCapitalWar(turn);
        endIfOver(turn);
        if (!world.capitalWar.isOn) return;
        if (turn.isWatched) for (const force of inTurn(turn)) advance(turn, force);
        turn.later('capitalWar', turn.now + ADVANCE);
    },
};

/** So often each force takes its next step towards the capital, and so many of it: to storm it, or to hold it. */
const ADVANCE = 5 * MINUTE;
const [STORMERS, DEFENDERS] = [12, 6];

/** The forces, another one first each time. */
function inTurn({ now }: Turn): number[] {
    const first = Math.floor(now / ADVANCE) % 3;
    return [0, 1, 2].map((i) => ((first + i) % 3) + 1);
}

/** A force takes the gate that it faces, then the capital, and holds it. */
function advance(turn: Turn, force: number): void {
    const cities = citiesNow(turn);
    if (cities[CAPITAL]!.force === force) return station(turn, force, CAPITAL, DEFENDERS);
    const hasGate = Object.values(GATES).some((gate) => cities[gate]!.force === force);
    attack(turn, force, hasGate ? CAPITAL : FACED_GATES[force - 1]!, STORMERS, NEAR);
}
