import { readFileSync } from 'node:fs';
import { type RoadMap, roadMapOf } from '#app/game/model/world/roadRules';
import type { WorldFile } from '#app/game/model/world/worldFile';

export interface Geography {
    file: WorldFile;
    roads: RoadMap;
}

let known: Geography | undefined;

/** The land that all players share, from the same file as the client's. It never changes while the server runs. */
export function geography(): Geography {
    if (!known) {
        const file = JSON.parse(readFileSync('build/resources/res/world.json', 'utf8')) as WorldFile;
        known = { file, roads: roadMapOf(file) };
    }
    return known;
}
