import { GUN, type Place } from '#content/map/mainCity';
import { walker } from './_scene';

const before = (x: number, y: number): Place => [GUN[0] + x, GUN[1] + y];
const KINDS = ['感染者', '利爪', '刀锋'] as const;

/** More and more of them, as far as the searchlights reach. */
const dead = Array.from({ length: 12 }, (_, i) => {
    const [x, y] = [-150 + (i % 4) * 90 + (i % 3) * 14, 380 + Math.floor(i / 4) * 60];
    return walker(`尸${i}`, KINDS[i % 3]!, before(x, y), before(x * 0.8 + 10, y - 270), i * 220, 8000);
});

export default (
    <com w={0} h={0} motions={{ t0: dead.flatMap(({ steps }) => steps) }}>
        {dead.map(({ elements }) => elements)}
    </com>
);
