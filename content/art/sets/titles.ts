/*
 * Draws the titles of one package, each as a plaque with its name or as a medal, by the flag that
 * `drawNamed` hands over.
 */
import title from '#content/ref/title';
import type { Pictures } from '#tools/ui/drawing';
import { lit } from '../color';
import { goods } from '../goods';
import { plaque } from '../plaque';
import { QUALITIES } from '../quality';
import { drawNamed } from './named';

/** Titles as heroes wear them, and as medals for slots. */
export function titlePictures(packageName: string): Pictures {
    // A name listed twice keeps the quality of its later row.
    const qualities = new Map(title.rows.map(({ name, quality }) => [name, quality]));
    return drawNamed(packageName, [title], (name, medal) => {
        const quality = qualities.get(name!)!;
        if (!medal) return plaque(name!, quality);
        return goods({ kind: 'thing', icon: 'ribbon-shield', color: lit(QUALITIES[quality]!.color, 0.35) });
    });
}
