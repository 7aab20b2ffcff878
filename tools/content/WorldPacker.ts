/*
 * Loads the source, has its world checked, and gives one JSON file for each of its entries.
 */
import type { WorldFile } from '#app/game/model/world/worldFile';
import { problemsOf } from '#content/map/world/problemsOf';
import { ContentError } from './ContentError';
import { importFile } from './importFile';
import type { Files, Packer } from './Packer';

const SOURCE = 'content/map/world/files.ts';

/** Packs the country that players share: its land, its roads, and what lies around. */
export class WorldPacker implements Packer {
    readonly name = 'world';
    readonly reads = [SOURCE];

    async pack(): Promise<Files> {
        const files = await importFile<{ world: WorldFile; world_decorate: object }>(SOURCE);
        // All problems are gathered before throwing, so one error names them all and no file is
        // given.
        const problems = [...problemsOf(files.world)];
        if (problems.length) throw new ContentError(problems.map((problem) => `${SOURCE}: ${problem}`));
        // The keys become file names: world_decorate goes to "res/world_decorate.json".
        return new Map(Object.entries(files).map(([name, data]) => [`res/${name}.json`, JSON.stringify(data)]));
    }
}
