/*
 * Packs whole countries and checks the files that come out, both with `problemsOf` and with facts
 * taken from the plans. The shared country is built once and packed anew where needed, while the
 * small island runs through the same checks.
 */
import { describe, expect, test } from 'vitest';
import { cellAt, cellsIn } from '#app/game/model/world/tileRules';
import type { WorldFile } from '#app/game/model/world/worldFile';
import { world } from './index';
import { packWorld } from './packWorld';
import { country, island } from './plans';
import { problemsOf } from './problemsOf';
import { World } from './World';

const landOf = ({ layers }: WorldFile, id: number): number[] =>
    layers.flatMap(({ name, gridRange }) => (name.startsWith('check_') ? [...cellsIn(gridRange[id] ?? [])] : []));

// The counts follow from the plans: the spans of the country hold 445 ids, less 4 unused ones;
// those of the island hold 12. Gates count as cities here.
describe.each([
    ['the country', packWorld(world), 441],
    ['the island for tests', packWorld(new World(island)), 12],
])('%s', (_name, file, count) => {
    test('is whole: all cities can be reached, and no land has two owners', () => {
        expect([...problemsOf(file)]).toEqual([]);
        expect(Object.keys(file.cityPoint)).toHaveLength(count);
    });

    test('has each city on its own land', () => {
        for (const [id, [x, y]] of Object.entries(file.cityPoint)) {
            const { gx, gy } = cellAt(file, x, y);
            // The gates, 1202 to 1205, stand on the land of the capital, 1201, so their cells are
            // looked up under its id.
            const owner = Number(id) > 1201 ? 1201 : Number(id);
            expect(landOf(file, owner), id).toContain(gy * file.width + gx);
        }
    });
});

test('a city that is added finds room, and nobody else moves, changes his name or loses a road', () => {
    const [before, after] = [
        world,
        new World({ ...country, later: [{ id: 269, type: 7, name: '新粮站', at: [0.5, 0.3] }] }),
    ];
    const [old, now] = [before, after].map(packWorld) as [WorldFile, WorldFile];
    expect([...problemsOf(now)]).toEqual([]);
    expect(landOf(now, 269).length).toBeGreaterThan(10);
    expect(now.cityEdgeCity[269]!.length).toBeGreaterThan(1);
    // Every old entry must be there unchanged, while entries for the new city may join them.
    expect(now).toMatchObject({ cityPoint: old.cityPoint, road: old.road, secretRoad: old.secretRoad });
    expect(Object.fromEntries(after.names)).toMatchObject(Object.fromEntries(before.names));
    for (const [id, others] of Object.entries(old.cityEdgeCity)) {
        expect(now.cityEdgeCity[id]).toEqual(expect.arrayContaining([...others]));
    }
});

test('a single cell in foreign land makes no neighbours', () => {
    const file = packWorld(world);
    expect(landOf(file, 503)).toContain(204 * 88 + 41);
    expect(file.cityEdgeCity[503]).not.toContain(504);
    // City 1 keeps -2 to 2 by -2 to 3, which is 5 times 6 or 30 cells, reaching from row 190 to
    // row 199.
    expect(landOf(file, 1).map((cell) => Math.floor(cell / 88))).toEqual(expect.arrayContaining([190, 199]));
    expect(landOf(file, 1)).toHaveLength(30);
});
