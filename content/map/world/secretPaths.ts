import { CityType, FACED_GATES, MAIN_CITIES } from '#app/game/model/world/cityRules';
import type { Place } from './placeCities';
import { towards } from './plans';

const OPEN: readonly CityType[] = [CityType.fort, CityType.town, CityType.stronghold];

/**
 * Pairs of cities that old tunnels join: from the homelands past the front towards the capital, as many on each side, and from
 * each main city to the gate that it faces.
 */
export function secretPaths(places: readonly Place[], count: number): [from: number, to: number][] {
    const taken = new Set<number>();
    const near = (degrees: number, far: number): number => {
        const [x, y] = towards(degrees, far);
        const off = ({ spot }: Place): number => Math.hypot(spot[0] - x, spot[1] - y);
        const { id } = places
            .filter(({ id: one, type }) => OPEN.includes(type) && !taken.has(one))
            .reduce((best, one) => (off(one) < off(best) ? one : best));
        taken.add(id);
        return id;
    };
    const tunnels = Array.from({ length: count }, (_, i): [number, number] => {
        const degrees = (360 / count) * i + 9;
        return [near(degrees, 0.36), near(degrees + 12, 0.62)];
    });
    return [...tunnels, ...MAIN_CITIES.map((city, i): [number, number] => [city, FACED_GATES[i]!])];
}
