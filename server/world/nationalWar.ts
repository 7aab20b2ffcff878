import { attackerOf, nationalWarIn, type NationalWar } from '#app/game/model/world/nationalWarRules';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { NOBODY } from '#app/game/model/world/cityRules';
import { hourAt, hourOfDay } from '#app/utils/eventRules';
import type { Bonus } from '../battle/Fighter';
import { proclaim } from '../player/chat';
import type { Turn } from '../Turn';

type Moment = Pick<Turn, 'now' | 'seasonDay' | 'state' | 'ref'>;

/** How far the war between the forces is. */
export const nationalWar = ({ now, seasonDay, state, ref }: Moment): NationalWar =>
    nationalWarIn(seasonDay, hourAt(now, state.timeZone), ref);

/** When the war of this evening ends, or has ended; nothing on other evenings. */
export function warEnd(turn: Turn): number | undefined {
    const { now, ref, state } = turn;
    const hours = ref.RefMgrplayingConfig.getRef('key', 'time').value as [number, number];
    const [start, end] = hours.map((hour) => hourOfDay(now, hour, state.timeZone)) as [number, number];
    return now >= start && nationalWar(turn.at(start)).isOn ? end : undefined;
}

/** The war begins: all are told who attacks what. */
export function beginNationalWar(turn: Turn): void {
    const { state, ref } = turn;
    const attacks = state.world.warCities.map(({ cityId, force }) => {
        const attacker = attackerOf(state.world.CmdWorldCity[cityId]!.force, force!);
        return `${ref.RefMgrforce.getRef('id', attacker)!.name}攻打[#city${cityId}]`;
    });
    if (attacks.length) proclaim(turn, `国战开战：${attacks.join('，')}`);
}

/** The war is over: all are told who holds its cities. Where a battle still goes on, that decides. */
export function endNationalWar(turn: Turn): void {
    const { world } = turn.state;
    const cities = world.warCities.map(({ cityId }) => cityId);
    world.undecided = cities.filter((id) => world.CmdWorldCity[id]!.state);
    world.warCities = [];
    proclaimHolders(
        turn,
        cities.filter((id) => !world.undecided.includes(id)),
    );
}

/** The last battle for a city of the war has ended. */
export function decide(turn: Turn, cityId: number): void {
    const { world } = turn.state;
    if (!world.undecided.includes(cityId)) return;
    world.undecided = world.undecided.filter((id) => id !== cityId);
    proclaimHolders(turn, [cityId]);
}

function proclaimHolders(turn: Turn, cities: readonly number[]): void {
    const { state, ref } = turn;
    const holders = cities.map((id) => {
        const { force } = state.world.CmdWorldCity[id]!;
        return `[#city${id}]${force === NOBODY ? '无人占领' : `归${ref.RefMgrforce.getRef('id', force)!.name}`}`;
    });
    if (holders.length) proclaim(turn, `国战收兵：${holders.join('，')}`);
}

/** What the war's best hour brings to everybody: on the march, and in battles for cities. */
export function warBonuses(turn: Moment): { marchSpeed: number; inBattle: Bonus[] } {
    if (!nationalWar(turn).hasBonuses) return { marchSpeed: 0, inBattle: [] };
    const valueOf = (key: 'marchAddRate' | 'harmAddRate' | 'harmReduceRate'): number =>
        turn.ref.RefMgrplayingConfig.getRef('key', key).value;
    return {
        marchSpeed: valueOf('marchAddRate'),
        inBattle: [
            { attribute: enumAttribute.harm, value: valueOf('harmAddRate') },
            { attribute: enumAttribute.resistance, value: valueOf('harmReduceRate') },
        ],
    };
}
