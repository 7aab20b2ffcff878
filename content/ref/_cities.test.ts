import { expect, test } from 'vitest';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { world } from '#content/map/world/index';
import { packWorld } from '#content/map/world/packWorld';
import { cities, levelOf, ownerOf } from './_cities';

const { cityEdgeCity } = packWorld(world);
const byId = new Map(cities.map((city) => [city.id, city]));
/** They can be attacked at any hour. */
const OPEN: readonly CityType[] = [CityType.depot, CityType.fort, CityType.town, CityType.stronghold];
/** Of the heroes that a player has when he goes to war for the first time. */
const LEVEL = 20;

test.each([1, 2, 3])('whoever joins force %i finds cities that he can attack', (force) => {
    const own = cities.filter((city) => ownerOf(city) === force);
    const foreign = new Set(
        own.flatMap(({ id }) => cityEdgeCity[id]!).filter((id) => ownerOf(byId.get(id)!) !== force),
    );
    const weak = [...foreign]
        .map((id) => byId.get(id)!)
        .filter((city) => OPEN.includes(city.type) && levelOf(city) <= LEVEL);
    expect(weak.length).toBeGreaterThanOrEqual(5);
    expect(weak.some((city) => ownerOf(city) === NOBODY)).toBe(true);
});
