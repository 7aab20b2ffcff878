/*
 * Finds buildings by name and turns them into goods: a fragment has the building's resId plus one
 * fixed offset, and a whole building is as many fragments as its compose says.
 */
import { rowOf, type Goods } from '#tools/ref/table';
import building from './building';
import idConfig from './idConfig';

const { fragmentFormula } = rowOf(idConfig, 'buildFragment');

export function buildingNamed(name: string): (typeof building)['rows'][number] {
    const found = building.rows.find((row) => row.name === name);
    // A misspelt name in a table fails while that table loads.
    if (!found) throw new Error(`no building "${name}"`);
    return found;
}

export const fragments = (name: string, number: number): Goods => ({
    resId: buildingNamed(name).resId + fragmentFormula,
    number,
});

/** The fragments that make the building. */
export const wholeBuilding = (name: string): Goods => fragments(name, buildingNamed(name).compose);
