/*
 * Follows the imports of small modules in a temporary folder, with one Imports kept throughout, so
 * that the names it remembers meet files that appear and vanish.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { Imports } from './Imports';

test('behind code stand the modules that it imports and those behind them, but no types', () => {
    const root = relative('.', tempFolder());
    const write = (name: string, ...lines: string[]) => writeFileSync(join(root, name), lines.join('\n'));
    for (const folder of ['ui', 'map', 'map/rivers']) mkdirSync(join(root, folder));
    write('ui/city.tsx', "import type { Place } from '../map/types';", "import { places } from '../map/places';");
    write('map/types.ts', 'export type Place = number;');
    // There is no streets.ts yet, so its name is remembered but gives no module.
    write('map/places.ts', 'export {', '    one,', "} from './streets';", "import '#tools/content/writeWhole';");

    const imports = new Imports();
    const behind = () => imports.behind([join(root, 'ui')]);
    const places = join(root, 'map/places.ts');
    expect(behind()).toEqual([places, 'tools/content/writeWhole.ts']);
    // No call of changed is needed: the names in places.ts stay the same, and whether a file
    // exists is asked anew each time. The two import each other, which ends because a module
    // already found is not followed again.
    write('map/streets.ts', "export { places } from './places';", "import './rivers';");
    write('map/rivers/index.ts', 'export const rivers = 3;');
    expect(behind()).toEqual(
        expect.arrayContaining(['streets.ts', 'rivers/index.ts'].map((name) => join(root, 'map', name))),
    );
    rmSync(places);
    imports.changed(places);
    expect(behind()).toEqual([]);
});
