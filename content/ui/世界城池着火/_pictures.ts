import { fire } from '#content/art/world/fire';
import type { Pictures } from '#tools/ui/drawing';

export default { 火: fire } satisfies Pictures;
