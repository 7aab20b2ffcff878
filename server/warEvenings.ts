import { pick } from './chance';
import type { Timers } from './families';
import { nationalWar } from './nationalWar';
import type { Turn } from './Turn';
import { attack } from './volunteers';
import { citiesNow } from './worldCities';

/* On summer evenings each force has a city on its borders to fight for. */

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

/** The cities of this evening, by force. Those that others hold come first, and easy ones are likelier. */
function drawCities(turn: Turn): void {
    const { state, ref } = turn;
    const cities = citiesNow(turn);
    state.world.warCities = BORDERS.map(({ line, force }) => {
        const all = ref.RefMgrplayingConfig.getRef('key', line).value;
        const foreign = all.filter((id) => cities[id]!.force !== force);
        const levelOf = (id: number): number => ref.RefMgrcity.getRef('id', id)!.minHeroLevel;
        return { cityId: pick(state.world, foreign.length ? foreign : all, (id) => 1 / levelOf(id)), force };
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
};
