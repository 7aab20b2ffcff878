import { peopleClips } from '#content/art/city/people';
import { traffic } from '#content/art/city/traffic';
import { trips } from '#content/map/mainCity';
import type { Pictures } from '#tools/ui/drawing';
import { pictureOf } from './_trips';

const all: Pictures = { ...Object.fromEntries(traffic), ...peopleClips };

export default Object.fromEntries(trips.map(pictureOf).map((name) => [name, all[name]!])) satisfies Pictures;
