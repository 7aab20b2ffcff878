import { smoke, sparks } from '#content/art/battle/air';
import type { Pictures } from '#tools/ui/drawing';

export default { 火星: sparks, 烟幕: smoke } satisfies Pictures;
