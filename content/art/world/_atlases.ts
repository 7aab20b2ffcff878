import { SIDES } from '#app/game/model/world/tileRules';
import { worldFile } from '#app/game/model/world/worldFiles';
import { world } from '#content/map/world/index';
import { GROUNDS, VARIANTS } from '#content/map/world/ground';
import { OPEN_WATER, ROAD_PICTURES } from '#content/map/world/packWorld';
import type { Atlases, Drawing } from '#tools/ui/drawing';
import { inscription } from '../lettering';
import { borderPicture } from './border';
import { inEvening } from './evening';
import { groundPicture } from './ground';
import { cityLight, darkEdges } from './light';
import { roadPicture } from './road';
import { scenery, type SceneryPlan } from './scenery';
import { type Season, SEASONS } from './season';
import { waterPicture } from './water';

type Draw = () => Drawing;

const numbered = (first: number, last: number, draw: (number: number) => Drawing): [string, Draw][] =>
    Array.from({ length: last - first + 1 }, (_, i) => [String(first + i), () => draw(first + i)]);

/** The ground of each cell, by the numbers of the map's layer. */
const ground = (season: Season) => ({
    scale: 1,
    pictures: Object.fromEntries(
        numbered(1, GROUNDS.length * VARIANTS, (number) =>
            inEvening(
                groundPicture(GROUNDS[Math.floor((number - 1) / VARIANTS)]!, (number - 1) % VARIANTS, season),
                season,
            ),
        ),
    ),
});

/** It mirrors the sky. */
const WATER = 0.75;
const water = (season: Season) => ({
    pictures: Object.fromEntries(
        numbered(1, 14 + OPEN_WATER, (number) =>
            inEvening(waterPicture(Math.min(15, number), season, Math.max(0, number - 15)), season, WATER),
        ),
    ),
});

/** They must be found in the dusk. */
const ROADS = 0.6;
/** New roads come first. */
const roads = (season: Season) => ({
    pictures: Object.fromEntries([
        ...numbered(1, 15, (number) => inEvening(roadPicture(number, true, season), 'stone', ROADS)),
        ...numbered(ROAD_PICTURES + 1, ROAD_PICTURES + 15, (number) =>
            inEvening(roadPicture(number - ROAD_PICTURES, false, season), 'stone', ROADS),
        ),
    ]),
});

const NAME_SIZE = 24;

/** Pixels to one of the map, which shows most things smaller than they are. Fields are flat, and clouds have no edges. */
const USUAL_SCALE = 1.2;
const SCALES: Partial<Record<string, number>> = { 0: 0.75, 9: 0.5 };

/** One file for each layer of decorations; for each season, where it changes them. */
const decorations = Object.entries(scenery).flatMap(([order, plans]) =>
    SEASONS.map((season, i) => {
        const pictures = Object.entries(plans as Record<string, SceneryPlan>).map(
            ([name, { draw, grows }]): [string, Draw] => [
                name,
                () => inEvening(draw(season), grows ? season : 'stone'),
            ],
        );
        const file = worldFile(`world_decorate_${order}`, i).replace('res/world/', '');
        return [file, { scale: SCALES[order] ?? USUAL_SCALE, pictures: Object.fromEntries(pictures) }] as const;
    }),
);

/** What the map of the world is made of. The land has its own looks for each season; the game numbers them from 0. */
export default {
    ...Object.fromEntries(
        SEASONS.flatMap((season, i) => [
            [`layer_ground_${i}`, ground(season)],
            [`layer_water_${i}`, water(season)],
            [`layer_road_${i}`, roads(season)],
        ]),
    ),
    ...Object.fromEntries(decorations),
    cityName: {
        pictures: Object.fromEntries(
            [...world.names].map(([id, name]) => [`city_${id}`, () => inscription(name, NAME_SIZE)]),
        ),
    },
    world_force: {
        pictures: {
            ...Object.fromEntries(SIDES.map((_side, i) => [String(i), () => borderPicture(i)])),
            light: cityLight,
            edges: darkEdges,
        },
    },
} satisfies Atlases;
