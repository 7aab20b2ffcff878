import { gunAtRest, gunTurning, muzzle, tracer } from '#content/art/city/gun';
import type { Pictures } from '#tools/ui/drawing';

export default { 加特林: gunAtRest, 加特林_转动: gunTurning, 枪火: muzzle, 弹道: tracer } satisfies Pictures;
