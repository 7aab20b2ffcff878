import { nextTarget } from '#app/game/model/captialWar/capitalWarRules';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { attackerOf } from '#app/game/model/world/nationalWarRules';
import { beginCapitalWar, endIfOver } from './capitalWar';
import type { Timers } from '../rooms';
import { beginNationalWar, endNationalWar, nationalWar } from './nationalWar';
import type { Turn } from '../Turn';
import { isBehind } from '../people/population';
import { attack, defend, station } from '../people/volunteers';
import { drawCities } from './warCities';
import { citiesNow } from './worldCities';

/* What happens on evenings of war, whoever plays: in summer the forces fight for cities on their borders, in spring for the capital. */

const MINUTE = 60_000;
/** So often the people whom nobody plays set out, to attack and to defend: so many of them, and only those who are there in such a time. */
const EVERY = 5 * MINUTE;
const PARTY = 8;
const NEAR = 10 * MINUTE;
/** Whoever has won a city has so long to bring defenders there before others set out against it. */
const RESPITE = 5 * MINUTE;

export const warTimers = {
    /** Runs through the evening of a war between the forces. */
    nationalWar(turn) {
        const { state, now } = turn;
        const { isKnown, isOn } = nationalWar(turn);
        if (!isKnown) return endNationalWar(turn);
        // The borders may have moved while nobody looked: then the cities are drawn for whoever looks first.
        if (!state.world.warCities.length && !isBehind(state, now)) drawCities(turn);
        if (isOn && !nationalWar(turn.at(now - EVERY)).isOn) beginNationalWar(turn);
        // While nobody plays, the forces only wage their slow war.
        if (isOn && turn.isWatched) {
            for (const { cityId, force } of state.world.warCities) {
                const { force: holder, occupyTime = 0 } = citiesNow(turn)[cityId]!;
                if (holder !== NOBODY) defend(turn, holder, cityId, PARTY, NEAR);
                if (now - occupyTime >= RESPITE) attack(turn, attackerOf(holder, force!), cityId, PARTY, NEAR);
            }
        }
        turn.later('nationalWar', now + EVERY);
    },

    /** Runs through the evening of a war for the capital. */
    capitalWar(turn) {
        const { world } = turn.state;
        beginCapitalWar(turn);
        endIfOver(turn);
        if (!world.capitalWar.isOn) return;
        if (turn.isWatched) for (const force of inTurn(turn)) advance(turn, force);
        turn.later('capitalWar', turn.now + ADVANCE);
    },
} satisfies Timers;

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
    attack(
        turn,
        force,
        nextTarget(force, (city) => cities[city]!.force),
        STORMERS,
        NEAR,
    );
}
