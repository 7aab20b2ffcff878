import { readFileSync } from 'node:fs';
import { ContentError } from '#tools/content/ContentError';
import type { Files, Packer } from '#tools/content/Packer';
import { packedAssets } from './assets';
import { check } from './check';
import { Known } from './Known';
import { packTables } from './packTables';
import { readTables } from './readTables';

const PACKAGES = 'build/resources/fguiConfig/fguipkginfo.json';

/** Checks the tables of `content/ref/` and packs them into the files in which client and server read them. */
export class TablePacker implements Packer {
    readonly name = 'tables';
    readonly reads = ['content/ref', 'tools/ref', PACKAGES];

    private told = '';

    async pack(named: readonly string[]): Promise<Files> {
        const tables = await readTables();
        const known = new Known(tables, packedAssets(named, JSON.parse(readFileSync(PACKAGES, 'utf8'))));
        const problems = check(tables, known);
        if (problems.length) throw new ContentError(problems);
        this.tell([...known.open].map(([what, count]) => `${what} (${count})`).join(', '));
        return new Map([...packTables(tables)].map(([name, data]) => [`ref/${name}.json`, JSON.stringify(data)]));
    }

    /** Says once what the checks had to leave out. */
    private tell(open: string): void {
        if (open && open !== this.told)
            console.info(`Tables name what nobody has made yet, and it wasn't checked: ${open}`);
        this.told = open;
    }
}
