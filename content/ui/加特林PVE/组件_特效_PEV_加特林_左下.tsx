import { GUN, type Place, toMap } from '#content/map/mainCity';
import { gun, PLATFORM, walker } from './_scene';

const before = (x: number, y: number): Place => [GUN[0] + x, GUN[1] + y];
const [x, y] = toMap(GUN);

const weapon = gun(GUN, [
    [3000, 3900],
    [4700, 5600],
]);
const dead = [
    walker('一', '感染者', before(0, 400), before(-6, 60), 0, 6000, 3500),
    walker('二', '刀锋', before(60, 420), before(20, 60), 500, 6000, 3800),
    walker('三', '利爪', before(130, 440), before(40, 60), 900, 6000, 5200),
    walker('四', '感染者', before(-60, 410), before(-30, 60), 1300, 6000, 5500),
];

/** The gun at the wall, and those who try it. */
export default (
    <com w={0} h={0} motions={{ t0: [...weapon.steps, ...dead.flatMap(({ steps }) => steps)] }}>
        {dead.map(({ elements }) => elements)}
        {weapon.elements}
        <box name="组件_机枪信息位置" at={[Math.round(x), Math.round(y - PLATFORM - 116)]} w={0} h={0} />
    </com>
);
