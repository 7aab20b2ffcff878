/*
 * Checks that an error thrown by a shared helper is told with the line of the content that called
 * the helper, not the line of the throw.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { importFile } from './importFile';

test('a wrong name in a file that others share tells its own line', async () => {
    // The name counts: `placeOf` keeps only stack lines whose path has a content folder in it.
    const folder = join(tempFolder(), 'content');
    mkdirSync(folder);
    const write = (name: string, ...lines: string[]) => writeFileSync(join(folder, name), lines.join('\n'));
    write('_goods.mjs', 'export function item(name) {', '    throw new Error(`no item "${name}"`);', '}');
    write('_prices.mjs', "import { item } from './_goods.mjs';", 'export const prices = [', "    item('gold'),", '];');
    write('shop.mjs', "export { prices as default } from './_prices.mjs';");
    await expect(importFile(join(folder, 'shop.mjs'))).rejects.toThrow(/^content\/_prices\.mjs:3: no item "gold"$/);
});
