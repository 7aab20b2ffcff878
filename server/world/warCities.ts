import { canBeAttacked, CityType, NOBODY } from '#app/game/model/world/cityRules';
import { rivalOf } from '#app/game/model/world/nationalWarRules';
import type { CmdForceBuffCity } from '#protobuf/messages';
import { pick } from '../chance';
import type { Turn } from '../Turn';
import { landOf } from './land';
import { nationalWar } from './nationalWar';
import { citiesNow } from './worldCities';

/* For which cities the forces fight on a summer evening. */

/** Whose target each border has. */
const BORDERS = [
    { line: 'line12', force: 1 },
    { line: 'line23', force: 2 },
    { line: 'line13', force: 3 },
] as const;

/** Cities that lie on the border of the maps are so much likelier. */
const ON_LINE = 4;

/**
 * The cities of this evening, by force: each at the end of its own land, so that its heroes can march there, and whoever loses
 * it back, also while the others are fought for. Towns of its rival come first, and easy ones are likelier.
 */
export function drawCities(turn: Turn): void {
    const { state, ref } = turn;
    const cities = citiesNow(turn);
    const ownerOf = (id: number): number | undefined => cities[id]?.force;
    const rowOf = (id: number) => ref.RefMgrcity.getRef('id', id)!;
    const drawn: Required<CmdForceBuffCity>[] = [];
    for (const { line, force } of BORDERS) {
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
            (id) => canBeAttacked(rowOf(id).cityType) && !drawn.some(({ cityId }) => cityId === id),
        );
        const open = near.filter(isOpen);
        const ofRival = open.filter((id) => cities[id]!.force === rivalOf(force));
        const towns = ofRival.filter((id) => rowOf(id).cityType !== CityType.stronghold);
        const choice = [towns, ofRival, open, near].find((list) => list.length);
        if (!choice) continue;
        const onLine: readonly number[] = ref.RefMgrplayingConfig.getRef('key', line).value;
        const weightOf = (id: number): number => (onLine.includes(id) ? ON_LINE : 1) / rowOf(id).minHeroLevel;
        drawn.push({ cityId: pick(state.world, choice, weightOf), force });
    }
    state.world.warCities = drawn;
}

/** A habit: whoever first looks in the middle of the evening finds its cities. */
export function callToWar(turn: Turn): void {
    if (!turn.state.world.warCities.length && nationalWar(turn).isKnown) drawCities(turn);
}
