/*
 * Checks a packed country from its file alone: roads must end at known cities, every city must
 * reach the capital, the capital's own roads must lead to gates, and neighbours and land must
 * agree. Faults are yielded as they are found, so a caller who wants them all has to run through
 * to the end.
 */
import { CAPITAL, GATES } from '#app/game/model/world/cityRules';
import { cellsIn } from '#app/game/model/world/tileRules';
import { roadMapOf, shortestWay } from '#app/game/model/world/roadRules';
import type { WorldFile } from '#app/game/model/world/worldFile';

/** What is wrong with a country, a line for each fault. */
export function* problemsOf(file: WorldFile): Iterable<string> {
    const cities = Object.keys(file.cityPoint).map(Number);
    const roads = roadMapOf(file);
    for (const key of [...Object.keys(file.road), ...Object.keys(file.secretRoad)])
        for (const end of key.split('_')) if (!file.cityPoint[end]) yield `road ${key}: no city ${end}`;
    for (const id of cities) if (!shortestWay(roads, id, CAPITAL)) yield `city ${id}: no road to the capital`;
    const gates: readonly number[] = Object.values(GATES);
    for (const id of roads.get(CAPITAL)!.keys())
        if (!gates.includes(id)) yield `the road from the capital to ${id} leads through no gate`;
    // Keys of an object are strings while the lists hold numbers, hence Number(id). A one-sided
    // pair is told once, from the side that lists the other.
    for (const [id, others] of Object.entries(file.cityEdgeCity))
        for (const other of others)
            if (!file.cityEdgeCity[other]?.includes(Number(id)))
                yield `city ${id} touches ${other}, but not the other way`;

    // Kept across all layers, since each layer carries another span of ids and a cell could turn
    // up in two of them.
    const owners = new Map<number, string>();
    for (const { name, gridRange } of file.layers.filter((layer) => layer.name.startsWith('check_force_')))
        for (const [id, ranges] of Object.entries(gridRange))
            for (const cell of cellsIn(ranges)) {
                if (owners.has(cell)) yield `${name}: cell ${cell} belongs to ${owners.get(cell)} and ${id}`;
                owners.set(cell, id);
            }
}
