import { fencePart } from '#content/art/battle/fields';
import type { Pictures } from '#tools/ui/drawing';
import { PARTS } from './_fence';

export default Object.fromEntries(
    PARTS.map(({ name, x, length }, i) => [name, () => fencePart(x, length, i)]),
) satisfies Pictures;
