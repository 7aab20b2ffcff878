import { citySign, citySigns } from '#content/art/world/signs';
import type { Pictures } from '#tools/ui/drawing';

const FORCES = [1, 2, 3, 4] as const;

export default Object.fromEntries(
    citySigns.flatMap((kind) => FORCES.map((force) => [`${kind}_${force}`, () => citySign(kind, force)])),
) satisfies Pictures;
