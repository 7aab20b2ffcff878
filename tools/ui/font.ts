/**
 * Cuts the game's font out of a complete one and writes the width of its characters beside it.
 * The results lie in the repository; run `npx tsx tools/ui/font.ts` after changing the set of characters.
 */
import { copyFile, mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
// @ts-expect-error: comes without types
import opentype from 'opentype.js';
// @ts-expect-error: comes without types
import subsetFont from 'subset-font';

const SOURCE = dirname(createRequire(import.meta.url).resolve('@expo-google-fonts/noto-sans-sc/package.json'));
const TARGET = fileURLToPath(new URL('../../content/font', import.meta.url));

/** Everything that Chinese keyboards write (GB 2312), Western letters for names, and the signs that texts like to use. */
function characters(): string[] {
    const set = new Set('–—…“”‘’·•★☆♥※→←↑↓−×÷');
    const add = (text: string): void => {
        for (const char of text) if (!/[\p{C}\ufffd]/u.test(char)) set.add(char);
    };
    for (let code = 0x20; code <= 0xff; code++) add(String.fromCharCode(code));
    const decoder = new TextDecoder('gb2312');
    for (let row = 0xa1; row <= 0xf7; row++) {
        for (let cell = 0xa1; cell <= 0xfe; cell++) add(decoder.decode(new Uint8Array([row, cell])));
    }
    return [...set];
}

const chars = characters();
const file = await readFile(join(SOURCE, '500Medium/NotoSansSC_500Medium.ttf'));
const font = opentype.parse(new Uint8Array(file).buffer);

// Most characters are as wide as the text is high; only the others are listed.
const widths: Record<string, number> = {};
for (const char of chars) {
    const width = font.charToGlyph(char).advanceWidth / font.unitsPerEm;
    if (width !== 1) widths[char] = Number(width.toFixed(3));
}

// Letters are drawn one by one, so the rules for neighbours (kerning, ligatures) can stay behind.
const cut: Uint8Array = await subsetFont(file, chars.join(''), { targetFormat: 'woff2', keepFeatures: [] });

await mkdir(TARGET, { recursive: true });
await writeFile(join(TARGET, 'game.woff2'), cut);
await writeFile(join(TARGET, 'metrics.json'), `${JSON.stringify({ widths })}\n`);
await copyFile(join(SOURCE, 'LICENSE_FONT'), join(TARGET, 'LICENSE.txt'));
console.log(`${chars.length} characters, ${Object.keys(widths).length} of their own width, ${cut.length} bytes`);
