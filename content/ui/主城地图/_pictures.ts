import { effects } from '#content/art/city/effects';
import { pieceNamed, pieces } from '#content/art/city/pieces';
import type { Pictures } from '#tools/ui/drawing';

export default {
    ...Object.fromEntries(Object.keys(pieces).map((name) => [name, () => pieceNamed(name)])),
    ...effects,
} satisfies Pictures;
