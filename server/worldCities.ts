import type { CmdWorldCity } from '#protobuf/messages';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { State } from './state';

/** Gives the cities that have none yet their first owners: a new world's, and those that a table has got since. */
export function settleCities({ world }: State, ref: RefBase): void {
    for (const { id, force, minHeroLevel } of ref.RefMgrcity.getRefAll()) {
        world.CmdWorldCity[id] ??= newCity(id, force, minHeroLevel);
    }
}

const newCity = (id: number, force: number, nocLevel: number): CmdWorldCity => ({
    id,
    force,
    state: 0,
    tlForce: [],
    nocLevel,
    tlCmdWorldCityCastellan: [],
    tlCmdWorldCityOrder: [],
    tlCmdCityBuildLevel: [],
    firstOccupy: false,
});
