/*
 * Writes three small files and checks which names copiedNames() reports: those that don't fit
 * their class or proxy, and those taken already.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { copiedNames } from './ownNames';

test('names that came along with a copy', () => {
    const folder = tempFolder();
    const write = (name: string, ...lines: string[]): void =>
        writeFileSync(join(folder, `${name}.ts`), lines.join('\n'));
    const bag = [
        'export class LayerBag extends GameLayer {',
        "    static override readonly __cname = 'LayerBag';",
        '}',
        "export const Bag = GameLayerProxy.of('Bag', LayerBag);",
    ];
    write('1', ...bag);
    // Class and proxy are renamed, the names in quotes are not, as after a hasty copy. File 3
    // equals file 1, so its names fit but are taken.
    write('2', bag[0]!.replace('Bag', 'Shop'), bag[1]!, '}', bag[3]!.replace('const Bag', 'const Shop'));
    write('3', ...bag);
    // Takes the folder out of the messages, at their start and within.
    expect(copiedNames(folder).map((problem) => problem.slice(folder.length + 1).replaceAll(`${folder}/`, ''))).toEqual(
        [
            '2.ts:2: LayerShop calls itself "LayerBag"',
            '2.ts:4: Shop calls itself "Bag"',
            '3.ts:2: "LayerBag" is the name of 1.ts:2, too',
            '3.ts:4: "Bag" is the name of 1.ts:4, too',
        ],
    );
});
