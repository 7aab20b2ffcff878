import { CAPITAL, FACED_GATES, GATES } from '#app/game/model/world/cityRules';
import { beginCapitalWar, endIfOver } from './capitalWar';
import { pick } from '../chance';
import type { Timers } from '../rooms';
import { nationalWar } from './nationalWar';
import type { Turn } from '../Turn';
import { attack, station, volunteers } from '../people/volunteers';
import { citiesNow } from './worldCities';

/* What happens on evenings of war, whoever plays: in summer the forces fight for cities on their borders, in spring for the capital. */

const MINUTE = 60_000;
/** So often the people whom nobody plays attack, and so many of them. */
const EVERY = 10 * MINUTE;
const ATTACKERS = 6;

/** Whose target each border has, and who holds it against him. */
const BORDERS = [
    { line: 'line12', force: 1, rival: 2 },
    { line: 'line23', force: 2, rival: 3 },
    { line: 'line13', force: 3, rival: 1 },
] as const;

/** The cities of this evening, by force: those that others hold and its people may go to come first, and easy ones are likelier. */
function drawCities(turn: Turn): void {
    const { state, ref } = turn;
    const cities = citiesNow(turn);
    state.world.warCities = BORDERS.map(({ line, force }) => {
        const all = ref.RefMgrplayingConfig.getRef('key', line).value;
        const foreign = all.filter((id) => cities[id]!.force !== force);
        const open = foreign.filter((id) => volunteers(turn, force, id, 1).length);
        const choice = [open, foreign, all].find((list) => list.length)!;
        const levelOf = (id: number): number => ref.RefMgrcity.getRef('id', id)!.minHeroLevel;
        return { cityId: pick(state.world, choice, (id) => 1 / levelOf(id)), force };
    });
}

export const warTimers: Timers = {
    /** Runs through the evening of a war between the forces. */
    nationalWar(turn) {
        const { state, now } = turn;
        const { isKnown, isOn } = nationalWar(turn);
        if (!isKnown) {
            state.world.warCities = [];
            return;
        }
        if (!state.world.warCities.length) drawCities(turn);
        // While nobody plays, the forces only wage their slow war.
        if (isOn && turn.present.size) {
            state.world.warCities.forEach(({ cityId, force }, i) => {
                const isTaken = citiesNow(turn)[cityId]!.force === force;
                attack(turn, isTaken ? BORDERS[i]!.rival : force!, cityId, ATTACKERS);
            });
        }
        turn.later('nationalWar', now + EVERY);
    },

    /** Runs through the evening of a war for the capital. */
    capitalWar(turn) {
        const { world } = turn.state;
        beginCapitalWar(turn);
        endIfOver(turn);
        if (!world.capitalWar.isOn) return;
        if (turn.present.size) for (const force of inTurn(turn)) advance(turn, force);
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
    attack(turn, force, hasGate ? CAPITAL : FACED_GATES[force - 1]!, STORMERS);
}
