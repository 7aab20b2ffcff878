/*
 * Checks that each look named in the hero table, ignored rows included, has a figure, that the
 * rows not ignored have distinct art, and that no two figures draw the same standing body.
 */
import { expect, test } from 'vitest';
import hero from '#content/ref/hero';
import { figure } from './figure';
import { heroFigures } from './heroes';

test('everybody who leads soldiers has a figure of his own', () => {
    const looks = hero.rows.map(({ defAniUrl }) => defAniUrl.split('_')[1]!);
    expect(looks.filter((look) => !heroFigures[look])).toEqual([]);
    const players = hero.rows.filter(({ ignore }) => !ignore).map(({ defAniUrl }) => defAniUrl);
    expect(new Set(players).size).toBe(players.length);
    const drawings = Object.values(heroFigures).map((one) => figure(one, 'idle', 0, 'front').body);
    expect(new Set(drawings).size).toBe(drawings.length);
});
