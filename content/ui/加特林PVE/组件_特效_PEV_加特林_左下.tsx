import { GUN, type Place, toMap } from '#content/map/mainCity';
import { gun, walker } from './_scene';

const before = (x: number, y: number): Place => [GUN[0] + x, GUN[1] + y];
const [x, y] = toMap(GUN);

const weapon = gun(GUN, [
    [3000, 3900],
    [4700, 5600],
]);
const dead = [
    walker('一', '感染者', before(-40, 420), before(-10, 80), 0, 6000, 3500),
    walker('二', '刀锋', before(30, 440), before(20, 90), 500, 6000, 3800),
    walker('三', '利爪', before(90, 460), before(40, 90), 900, 6000, 5200),
    walker('四', '感染者', before(-110, 430), before(-50, 90), 1300, 6000, 5500),
];

/** The gun at the wall, and those who try it. */
export default (
    <com w={0} h={0} motions={{ t0: [...weapon.steps, ...dead.flatMap(({ steps }) => steps)] }}>
        {dead.map(({ elements }) => elements)}
        {weapon.elements}
        <box name="组件_机枪信息位置" at={[Math.round(x), Math.round(y - 120)]} w={0} h={0} />
    </com>
);
