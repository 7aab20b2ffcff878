import { effects } from '#content/art/city/effects';
import { peopleClips } from '#content/art/city/people';
import { pieceNamed, pieces } from '#content/art/city/pieces';
import { traffic } from '#content/art/city/traffic';
import type { Pictures } from '#tools/ui/drawing';

export default {
    ...Object.fromEntries(Object.keys(pieces).map((name) => [name, () => pieceNamed(name)])),
    ...Object.fromEntries(traffic),
    ...peopleClips,
    ...effects,
} satisfies Pictures;
