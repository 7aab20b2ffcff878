import { CAPITAL, CityType, NOBODY } from '#app/game/model/world/cityRules';
import { type CityLook, cityLooks } from '#content/art/world/cities';
import { world } from '#content/map/world/index';
import { type Force, farOut, type Place } from '#content/map/world/placeCities';
import { roundTo, through } from './_curves';

export const cities = world.places;

/** From the capital, in halves of the country: up to here nobody has come yet, and beyond there nobody has stayed. */
const [FRONT, OUTSKIRTS] = [0.47, 1.03];

/** Who holds a city before the first player comes. The homelands meet at their borders; the middle and the far corners are free. */
export function ownerOf({ type, spot, homeland }: Place): Force | typeof NOBODY {
    if (type === CityType.main) return homeland;
    if (type === CityType.diamonds) return NOBODY;
    return farOut(spot) > FRONT && farOut(spot) < OUTSKIRTS ? homeland : NOBODY;
}

const need = through([0.12, 80], [0.3, 40], [0.45, 20], [0.6, 15], [1, 5]);
/** Whoever has played for some days may fight for the capital itself. */
const CAPITAL_LEVEL = 40;
/** The level that a hero needs to march there; it rises towards the capital. */
export function levelOf({ type, spot }: Place): number {
    if (type === CityType.capital || type === CityType.gate) return CAPITAL_LEVEL;
    return roundTo(5, Math.max(5, Math.min(80, need(farOut(spot)))));
}

/** Armies that hold a city, by its kind; strong ones are more. */
const GUARDS: Record<CityType, number> = {
    [CityType.capital]: 6,
    [CityType.main]: 0,
    [CityType.diamonds]: 9,
    [CityType.depot]: 6,
    [CityType.fort]: 6,
    [CityType.town]: 3,
    [CityType.stronghold]: 1,
    [CityType.gate]: 8,
};
export const guardsOf = (place: Place): number => Math.round((GUARDS[place.type] * (20 + levelOf(place))) / 40);

/** Name, place and first owner of each city, and its roads to those who were there before. */
export const whereabouts = Object.fromEntries(
    cities.map((one, i) => {
        const { id, cell } = one;
        const earlier = cities.slice(0, i).filter((other) => world.roads.areJoined(id, other.id));
        const { column, row } = world.grid;
        const place = [world.nameOf(id), `${column(cell)}/${row(cell)}`, `force ${ownerOf(one)}`];
        return [id, [...place, ...earlier.map((other) => `road ${other.id}`)].join(', ')];
    }),
);

/** What a force strives for: free towns before its front, the diamonds behind them, and the capital at last. */
export function goalsOf(force: Force): number[] {
    const inwards = world.original
        .filter((place) => place.homeland === force && farOut(place.spot) < FRONT)
        .toSorted((a, b) => farOut(b.spot) - farOut(a.spot));
    const nearest = (type: CityType, count: number): number[] =>
        inwards
            .filter((place) => place.type === type)
            .slice(0, count)
            .map(({ id }) => id);
    return [...nearest(CityType.town, 4), ...nearest(CityType.diamonds, 2), CAPITAL];
}

export const idsOfType = (type: CityType): number[] =>
    cities.filter((place) => place.type === type).map(({ id }) => id);

/** Whose looks others share. */
const ALIKE: Record<string, CityLook> = {
    苗圃: '果园',
    水厂: '水塔',
    车间: '农机站',
    道班: '农机站',
    冷库: '农机站',
    料场: '粮站',
    盐场: '粮站',
    鱼市: '菜市场',
    浴场: '砖厂',
    锅炉房: '砖厂',
    电厂: '变电站',
    采石场: '矿场',
    船厂: '码头',
    渡口: '码头',
};
const endings = new Map<string, CityLook>([
    ...cityLooks.map((look) => [look, look] as const),
    ...Object.entries(ALIKE),
]);

/** How a city looks that doesn't look like all of its kind: towns differ by their homeland, small places by what their names say. */
export function lookOf({ id, type, homeland }: Place): CityLook | undefined {
    if (type === CityType.town) return `城镇_${homeland}`;
    if (type !== CityType.stronghold) return undefined;
    const name = world.nameOf(id);
    return [...endings].find(([ending]) => name.endsWith(ending))?.[1];
}
