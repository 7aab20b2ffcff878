import { plaque } from '#content/art/plaque';
import { drawNamed } from '#content/art/sets/named';
import title from '#content/ref/title';

const qualities = new Map(title.rows.map(({ name, quality }) => [name, quality]));

export default drawNamed('英雄称号_特效', [title], (name) => plaque(name!, qualities.get(name!)!));
