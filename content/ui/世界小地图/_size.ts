import { world } from '#content/map/world/index';

/** A small map of that width, as high as the world is for its own. */
export const grid = (width: number): [width: number, height: number] => [
    width,
    Math.round((width * world.grid.mapHeight) / world.grid.mapWidth),
];
