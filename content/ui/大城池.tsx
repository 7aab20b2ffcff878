import { cityPicture } from '#content/art/world/cities';
import type { Sources } from '#tools/ui/readSources';
import { LARGE } from './世界城池/_city';

/** The packages "世界城池_首府", "世界城池_主城" and so on. */
export default LARGE.map((kind): [string, Sources] => [
    `世界城池_${kind}`,
    { layouts: new Map(), pictures: { [kind]: () => cityPicture(kind) } },
]);
