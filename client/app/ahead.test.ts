/*
 * Checks that each file listed for the scenes and for seasons 0 to 3 exists as JSON or WebP, so it
 * needs built resources.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { landFiles, SCENES } from './ahead';

test('what is fetched ahead exists', () => {
    const files = Object.values(SCENES)
        .flatMap((scene) => scene.files)
        .concat([0, 1, 2, 3].flatMap(landFiles));
    const isThere = (path: string): boolean =>
        ['json', 'webp'].some((type) => existsSync(`build/resources/${path}.${type}`));
    expect(files.filter((path) => !isThere(path))).toEqual([]);
});
