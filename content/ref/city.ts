import { CityType } from '#app/game/model/world/cityRules';
import { cityIcon } from '#content/art/world/cities';
import { plots } from '#content/map/world/packWorld';
import { world } from '#content/map/world/index';
import { component, int, list, mapOf, optional, ref, rowOf, table, text } from '#tools/ref/table';
import { garrison, HIGHEST } from './_army';
import type { Attribute } from './_bonus';
import { cities, guardsOf, levelOf, lookOf, ownerOf, whereabouts } from './_cities';
import { garrisonOf } from './_garrisons';
import { range, roundTo, through } from './_curves';
import attribute from './attribute';

/** What the cities that yield diamonds also bring to all of their force, in this order. */
const BONUSES: Attribute[] = [
    'attackRate',
    'defenceRate',
    'armyRate',
    'marchSpeed',
    'harm',
    'resistance',
    'crit',
    'block',
    'dodge',
];
const BONUS = 30;
const bonuses = new Map(
    cities
        .filter(({ type }) => type === CityType.diamonds)
        .map(({ id }, i) => [id, { [rowOf(attribute, BONUSES[i % BONUSES.length]!).id]: BONUS }]),
);

const resources = plots(world);

/** Beginners fight for strongholds, and all together for the capital: there guards have the level that heroes need. */
const ALWAYS_EQUAL: CityType[] = [CityType.stronghold, CityType.capital, CityType.gate];
/** Elsewhere they soon are above it, so that in every week some city within reach is too strong. */
const FRONT = 15;
const beyondFront = through([FRONT, FRONT], [20, 40], [30, 100], [40, 140], [80, HIGHEST]);
/** When the second season begins players have grown for eight weeks, and so have those who hold cities. */
const GROWN = 80;
/** The levels of a city's guards in both seasons. */
function guardLevels(type: CityType, level: number): [first: number, second: number] {
    if (ALWAYS_EQUAL.includes(type)) return [level, level];
    const first = level > FRONT ? roundTo(5, beyondFront(level)) : level;
    return [first, Math.min(first + GROWN, HIGHEST)];
}

const NO_ZOMBIES: CityType[] = [CityType.capital, CityType.main, CityType.gate];
/** Armies of the dead, by level. */
const DEAD = 4000;

/** Weak ones: whoever has fought for a city clears it with the soldiers he has left. */
const zombiesOf = (type: CityType, level: number): number[] =>
    NO_ZOMBIES.includes(type) ? [] : range(1, type === CityType.stronghold ? 1 : 2).map((i) => DEAD + level / 5 + i);

/** The cities of the world. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        armyList_season_1: garrison,
        armyList_season_2: garrison,
        /** In whose part of the country it lies: it is that force's to guard. */
        belongForce: int,
        /** Bonuses of the city, by `attribute`. */
        cityAdd: mapOf(int),
        cityType: ref('cityType'),
        /** Whose city it is at the start: a `force`, or 4 for nobody's. */
        force: int,
        minHeroLevel: int,
        /** The zombies in it once it has been taken. */
        occupyNpc: list(ref('army')),
        recoverArmyId_season_1: list(ref('army')),
        recoverArmyId_season_2: list(ref('army')),
        /** Cities at the other end of secret paths. */
        secretCitys: list(ref('city')),
        /** Plots with resources on its land. */
        vassalLot: list(int),
        vassalResId: list(int),
        /** What it looks like, where it isn't the `icon` of its kind. */
        icon: optional(component),
        dashList: optional(list(ref('city'))),
        retreatList: optional(list(ref('city'))),
    },
    standsFor: whereabouts,
    rows: cities.map((place) => {
        const { id, type, homeland } = place;
        const level = levelOf(place);
        const [first, second] = guardLevels(type, level);
        const guards = garrisonOf(first, guardsOf(place));
        const laterGuards = garrisonOf(second, guardsOf(place));
        const look = lookOf(place);
        return {
            id,
            name: world.nameOf(id),
            armyList_season_1: guards,
            armyList_season_2: laterGuards,
            belongForce: homeland,
            cityAdd: bonuses.get(id) ?? {},
            cityType: type,
            force: ownerOf(place),
            minHeroLevel: type === CityType.main ? 1 : level,
            occupyNpc: zombiesOf(type, level),
            recoverArmyId_season_1: guards.map((army) => army.id),
            recoverArmyId_season_2: laterGuards.map((army) => army.id),
            secretCitys: world.secretPaths.flatMap(([a, b]) => (a === id ? b : b === id ? a : [])),
            vassalLot: resources.filter(({ city }) => city === id).map((plot) => plot.id),
            vassalResId: [],
            ...(look && { icon: cityIcon(look) }),
        };
    }),
});
