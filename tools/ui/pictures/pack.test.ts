/*
 * Draws and packs small pictures for real, then reads the results back and checks places, sizes
 * and colours. `packPictures` here loads the packed result from the file that the packer names,
 * while `read` and `pixel` decode picture files. The last test takes the placing of rectangles
 * alone, without drawing anything.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { PackedFrame } from '#platform/ui/packed';
import { readMade } from '#tools/content/made';
import type { Drawing } from '../drawing';
import * as packer from './pack';
import type { PackedPictures } from './sheet/packageSheet';
import { type Bitmap, render } from './draw/render';
import { placeAll } from './sheet/shelves';

/**
 * Its clear edges have known widths: 8 on the left, 12 on the right, 12 above and 20 below.
 */
const square = (color: string, more: Partial<Drawing> = {}): Drawing => ({
    width: 40,
    height: 40,
    body: `<rect x="8" y="12" width="20" height="8" fill="${color}"/>`,
    ...more,
});

const packPictures = async (...pictures: Parameters<typeof packer.packPictures>) =>
    readMade<PackedPictures>(await packer.packPictures(...pictures));

/** Reads a picture file; colours aren't multiplied by alpha. */
async function read(file: Uint8Array): Promise<Bitmap> {
    // `pixel` and the comparisons below count on four bytes a pixel, which a file without alpha
    // wouldn't give by itself.
    const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    return { width: info.width, height: info.height, pixels: data };
}

function pixel({ width, pixels }: Bitmap, x: number, y: number): number[] {
    // Spread into a plain array, since `toEqual` tells typed arrays from plain ones.
    return [...pixels.subarray((y * width + x) * 4, (y * width + x) * 4 + 4)];
}

test('a picture lies trimmed in its atlas, its edge repeated around it', async () => {
    const { atlases, pictures } = await packPictures('test', [
        ['red', square('#f00')],
        ['blue', square('#00f')],
    ]);
    expect(atlases).toHaveLength(1);
    const [red] = pictures as unknown as [PackedFrame];
    const [x, y, width, height] = red.rect;
    // At 1.5 pixels to a design pixel, the rectangle at 8, 12 of 20 by 8 lies at 12, 18 and
    // measures 30 by 12, in a picture of 60 by 60.
    expect([red.offset, red.sourceSize, width, height]).toEqual([[12, 18], [60, 60], 30, 12]);
    const atlas = await read(atlases[0]!.picture);
    // The second and third points lie just outside of the rectangle, diagonally from its corners.
    // The drawing is clear there, so red can come from the repeated edge alone.
    for (const [px, py] of [
        [x, y],
        [x - 1, y - 1],
        [x + width, y + height],
        [x + width - 1, y + 5],
    ])
        expect(pixel(atlas, px!, py!)).toEqual([255, 0, 0, 255]);
});

test('a part of a larger drawing shows what lies there', async () => {
    const partOf = { width: 40, height: 40, x: 20, y: 10 };
    // In pixels the whole has its red from 12 to 42 and from 18 to 30, and the part spans 30 to 54
    // and 15 to 27. They share 12 by 9 pixels, which begin 3 below the top of the part.
    const { pictures } = await packPictures('test', [['part', square('#f00', { width: 16, height: 8, partOf })]]);
    // Of the red, which lies from 8 to 28 and from 12 to 20, the part has its right end.
    expect(pictures).toMatchObject([
        { offset: [0, 3], sourceSize: [24, 12], rect: [expect.anything(), expect.anything(), 12, 9] },
    ]);
});

test('nine-part pictures keep their empty edges, equal frames of clips share their place', async () => {
    // Insets keep the panel from being trimmed, so it stays 60 by 60. The first and third frames
    // of the clip are drawn alike.
    const { pictures } = await packPictures('test', [
        ['panel', square('#f00', { insets: [4, 4, 4, 4] })],
        ['clip', { ms: 80, frames: [square('#0f0'), square('#00f'), square('#0f0')] }],
        ['digits', { size: 24, glyphs: { 1: square('#fff', { width: 12 }), 2: { ...square('#fff'), advance: 30 } } }],
    ]);
    // A glyph without an advance gets its width, 12; one with an advance keeps it. Both stay in
    // design pixels, not multiplied by the scale.
    expect(pictures).toMatchObject([
        {
            type: 'image',
            name: 'panel',
            insets: [4, 4, 4, 4],
            rect: [expect.anything(), expect.anything(), 40 * packer.SCALE, 40 * packer.SCALE],
        },
        { type: 'movieclip', ms: 80 },
        { type: 'font', size: 24, glyphs: { 1: { advance: 12 }, 2: { advance: 30 } } },
    ]);
    const { frames } = pictures[1] as unknown as { frames: PackedFrame[] };
    expect(frames[2]).toEqual(frames[0]);
    expect(frames[1]!.rect).not.toEqual(frames[0]!.rect);
});

test.each<[string, Drawing['rows'][]]>([
    ['a file looks', [undefined]],
    [
        'its strips look together',
        [
            [0, 24],
            [24, 64],
        ],
    ],
])('%s like the picture, see-through parts included', async (_, files) => {
    const drawing: Drawing = {
        width: 64,
        height: 64,
        body: '<radialGradient id="g"><stop stop-color="#fc8"/><stop offset="1" stop-color="#238" stop-opacity="0"/></radialGradient><rect width="64" height="64" fill="url(#g)"/>',
    };
    // Drawn at a scale of 1, which `packLoosePicture` uses too when none is given, so the bytes
    // can be compared one to one.
    const before = await render(drawing, 1);
    const parts = files.map(async (rows) => {
        const file = await packer.packLoosePicture({ ...drawing, ...(rows && { rows }) });
        return (await read(await readMade<Uint8Array>(file))).pixels;
    });
    // Strips of the same width follow one another from top to bottom, so their joined bytes are
    // those of the whole: 24 and 40 rows make 64.
    const after = Buffer.concat(await Promise.all(parts));
    expect(after).toHaveLength(before.pixels.length);
    // The renderer's colours are multiplied by alpha and the file's aren't, so the latter are
    // multiplied here. `i | 3` is the alpha byte of the same pixel: for 4, 5 and 6 it is 7.
    const off = before.pixels.map((value, i) => {
        const isColor = i % 4 < 3;
        return Math.abs(value - after[i]! * (isColor ? after[i | 3]! / 255 : 1));
    });
    // Encoding may change values a little: no byte by 12 or more of 255, and on average by less
    // than 2.
    expect(Math.max(...off)).toBeLessThan(12);
    expect(off.reduce((sum, value) => sum + value, 0) / off.length).toBeLessThan(2);
});

test('of a package with several pages, one is another when a picture has changed', async () => {
    // Each is 900 pixels a side once scaled, so a page of 2048 holds at most four, and eight
    // pictures need more than one page.
    const large = (color: string): Drawing => ({
        width: 600,
        height: 600,
        body: `<rect width="600" height="600" fill="${color}"/>`,
    });
    const colors = ['#f00', '#0f0', '#00f', '#ff0', '#0ff', '#f0f', '#fff', '#888'];
    const pagesOf = async (...all: string[]): Promise<string[]> => {
        const { atlases } = await packPictures(
            'test',
            all.map((color, i) => [`picture ${i}`, large(color)]),
        );
        return atlases.map(({ picture }) => Buffer.from(picture).toString('base64'));
    };
    const before = await pagesOf(...colors);
    // The first picture changes its colour but not its name or size, and names decide the page. So
    // exactly one page may differ.
    const after = await pagesOf('#800', ...colors.slice(1));
    expect(after.length).toBeGreaterThan(1);
    expect(after.filter((page) => !before.includes(page))).toHaveLength(1);
});

test('what cannot be drawn is named, also when it ends the renderer', async () => {
    // A see-through group at 900 in a picture 40 wide lies far beyond twice its size, which ends
    // the renderer.
    const far = square('#f00', { body: '<g opacity=".5"><rect x="900" width="50" height="50"/></g>' });
    const packed = packPictures('test', [
        ['far', far],
        ['good', square('#f00')],
        ['torn', square('#f00', { body: '<rect ' })],
    ]);
    // Both failures are reported together, a line for each in the order of the pictures, and the
    // good one isn't mentioned.
    await expect(packed).rejects.toThrow(/^"far": ends the renderer.*\n"torn": SVG data parsing failed.*$/);
});

test('rectangles never overlap and use most of their pages', () => {
    // Widths run from 10 to 99 and heights from 10 to 79, mixed but the same in every run.
    const sizes = Array.from({ length: 300 }, (_, i) => ({
        width: 10 + ((i * 37) % 90),
        height: 10 + ((i * 53) % 70),
    }));
    const { spots, pages } = placeAll(sizes, 512);
    // A counter for each pixel of each page; where two rectangles overlap it goes above 1.
    const taken = pages.map(({ width, height }) => new Uint8Array(width * height));
    for (const [i, { page, x, y }] of spots.entries()) {
        for (let row = y; row < y + sizes[i]!.height; row++)
            for (let column = x; column < x + sizes[i]!.width; column++)
                taken[page]![row * pages[page]!.width + column]!++;
    }
    expect(taken.every((cells) => cells.every((count) => count <= 1))).toBe(true);
    const area = sizes.reduce((sum, { width, height }) => sum + width * height, 0);
    expect(area / pages.reduce((sum, { width, height }) => sum + width * height, 0)).toBeGreaterThan(0.85);
});
