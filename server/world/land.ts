import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { geography } from './geography';

interface Land {
    /** Cities of the force, from its main city on. */
    own: ReadonlySet<number>;
    /** Those of others at its end. */
    beyond: ReadonlySet<number>;
}

/** Where a force's heroes can march from their main city: through own cities, unless those are closed, to the next ones. */
export function landOf(
    ownerOf: (cityId: number) => number | undefined,
    force: number,
    isClosed: (cityId: number) => boolean = () => false,
): Land {
    const { roads } = geography();
    const own = new Set([MAIN_CITIES[force - 1]!]);
    const beyond = new Set<number>();
    for (const city of own) {
        if (isClosed(city)) continue;
        for (const next of roads.get(city)?.keys() ?? []) (ownerOf(next) === force ? own : beyond).add(next);
    }
    return { own, beyond };
}
