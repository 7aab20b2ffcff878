import { describe, expect, test } from 'vitest';
import { cellAt, cellsIn } from '#app/game/model/world/tileRules';
import type { WorldFile } from '#app/game/model/world/worldFile';
import { world } from './index';
import { packWorld } from './packWorld';
import { island } from './plans';
import { problemsOf } from './problemsOf';
import { World } from './World';

const landOf = ({ layers }: WorldFile, id: number): number[] =>
    layers.flatMap(({ name, gridRange }) => (name.startsWith('check_') ? [...cellsIn(gridRange[id] ?? [])] : []));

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
            const owner = Number(id) > 1201 ? 1201 : Number(id);
            expect(landOf(file, owner), id).toContain(gy * file.width + gx);
        }
    });
});

test('a single cell in foreign land makes no neighbours', () => {
    const file = packWorld(world);
    expect(landOf(file, 503)).toContain(204 * 88 + 41);
    expect(file.cityEdgeCity[503]).not.toContain(504);
    expect(landOf(file, 1).map((cell) => Math.floor(cell / 88))).toEqual(expect.arrayContaining([190, 199]));
    expect(landOf(file, 1)).toHaveLength(30);
});
