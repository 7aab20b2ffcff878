import { CAPITAL, CityType, GATES } from '#app/game/model/world/cityRules';
import type { Areas } from './Areas';
import type { Grid } from './Grid';
import { idsOf, type Plan, type Spot } from './Plan';
import { HOMELANDS, towards } from './plans';

export type Force = keyof typeof HOMELANDS;

/** A city on the map, before anything is told of it. */
export interface Place {
    id: number;
    type: CityType;
    /** The cell on which it stands. */
    cell: number;
    spot: Spot;
    /** Whose part of the country it lies in. */
    homeland: Force;
}

export const farOut = ([x, y]: Spot): number => Math.hypot(x, y);
const apart = (a: Spot, b: Spot): number => Math.hypot(a[0] - b[0], a[1] - b[1]);
const angleOf = ([x, y]: Spot): number => (Math.atan2(y, x) * 180) / Math.PI;
const between = (a: number, b: number): number => Math.abs(((((a - b) % 360) + 540) % 360) - 180);

/** The homeland whose middle lies nearest to the way there from the capital. */
export function homelandOf(spot: Spot): Force {
    const angle = angleOf(spot);
    const off = (force: Force): number => between(angle, HOMELANDS[force]);
    return ([1, 2, 3] as const).reduce((best, force) => (off(force) < off(best) ? force : best));
}

const BORDERS = [60, 180, 300];

/**
 * Where the few cities of a kind ought to lie. Diamonds wait around the capital and on the borders, where everybody wants
 * them; forts look at each other over the borders, and two guard the ways to the capital.
 */
const WISHES = new Map<CityType, readonly Spot[]>([
    [
        CityType.diamonds,
        [
            ...[30, 90, 150, 210, 270, 330].map((angle) => towards(angle, 0.34)),
            ...BORDERS.map((border) => towards(border, 0.66)),
        ],
    ],
    [CityType.depot, Array.from({ length: 12 }, (_, i) => towards(15 + 30 * i, 0.5))],
    [
        CityType.fort,
        [
            ...BORDERS.flatMap((border) =>
                [0.46, 0.58, 0.74, 0.9].flatMap((far) => [-10, 10].map((side) => towards(border + side / far, far))),
            ),
            towards(0, 0.24),
            towards(180, 0.24),
        ],
    ],
]);

/** Gives each area its city. Neighbours have ids that are near each other. */
export function placeCities(plan: Plan, grid: Grid, areas: Areas): Place[] {
    const spots = areas.middles.map(grid.spotOf);
    const ids = new Map(plan.settled.map(({ id }, area) => [area, id]));
    const free = new Set(spots.flatMap((_spot, area) => (ids.has(area) ? [] : area)));

    const settle = (type: CityType, chosen: readonly number[]): void => {
        const taken = new Set(ids.values());
        const left = idsOf(plan, type).filter((id) => !taken.has(id));
        const inOrder = chosen.toSorted((a, b) => along(spots[a]!) - along(spots[b]!));
        for (const [i, area] of inOrder.entries()) {
            ids.set(area, left[i]!);
            free.delete(area);
        }
    };
    const openIds = (type: CityType): number => {
        const taken = new Set(ids.values());
        return idsOf(plan, type).filter((id) => !taken.has(id)).length;
    };

    for (const [type, wishes] of WISHES) {
        const chosen: number[] = [];
        for (const wish of wishes.slice(0, openIds(type))) {
            const left = [...free].filter((area) => !chosen.includes(area));
            chosen.push(
                left.reduce((best, one) => (apart(spots[one]!, wish) < apart(spots[best]!, wish) ? one : best)),
            );
        }
        settle(type, chosen);
    }
    settle(CityType.town, spread(spots, [...free], openIds(CityType.town)));
    settle(CityType.stronghold, [...free]);

    const typeOf = (id: number): CityType => Object.values(CityType).find((type) => idsOf(plan, type).includes(id))!;
    const placeOf = (id: number, cell: number, spot: Spot): Place => ({
        id,
        type: typeOf(id),
        cell,
        spot,
        homeland: homelandOf(spot),
    });
    const capital = areas.middles[plan.settled.findIndex(({ id }) => id === CAPITAL)]!;
    return [
        ...areas.middles.map((cell, area) => placeOf(ids.get(area)!, cell, spots[area]!)),
        ...gatesAround(grid, capital).map(([id, cell]) => placeOf(id, cell, [0, 0])),
    ];
}

/** Ids run around the country in slices, out in one and in again in the next. */
function along(spot: Spot): number {
    const slice = Math.floor((angleOf(spot) + 180) / 15);
    return slice * 10 + (slice % 2 ? farOut(spot) : 5 - farOut(spot));
}

/** As many areas as asked for, each as far from the others as can be. */
function spread(spots: readonly Spot[], areas: readonly number[], count: number): number[] {
    const chosen: number[] = [];
    const rooms = new Map(areas.map((area) => [area, farOut(spots[area]!)]));
    while (chosen.length < count) {
        const [next] = [...rooms].reduce((best, one) => (one[1] > best[1] ? one : best));
        chosen.push(next);
        rooms.delete(next);
        for (const [area, room] of rooms) rooms.set(area, Math.min(room, apart(spots[area]!, spots[next]!)));
    }
    return chosen;
}

/** Steps from the middle of the capital to each of its gates. */
const GATE_STEPS = 2;

function gatesAround({ width }: Grid, capital: number): [id: number, cell: number][] {
    return [
        [GATES.east, capital + GATE_STEPS],
        [GATES.north, capital - 2 * GATE_STEPS * width],
        [GATES.west, capital - GATE_STEPS],
        [GATES.south, capital + 2 * GATE_STEPS * width],
    ];
}
