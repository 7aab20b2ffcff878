import { gunAtRest } from '#content/art/city/gun';
import { type Place, toMap } from '#content/map/mainCity';
import type { Step } from '#platform/ui/packed';
import { standing } from '../主城地图/_place';

/** How high the gun stands. */
export const PLATFORM = 58;
/** Half the size of a figure's picture, whose feet stand a little below the middle. */
const FEET = [90, 104] as const;
/** The dead are smaller here than in battles. */
const SIZE = 0.5;

/** Someone who comes out of the dark towards the wall, and falls at a time or stays. */
export function walker(
    name: string,
    dead: '感染者' | '利爪' | '刀锋',
    from: Place,
    to: Place,
    at: number,
    ms: number,
    falls?: number,
) {
    const [[fromX, fromY], [toX, toY]] = [toMap(from), toMap(to)];
    const end = falls ?? at + ms;
    const share = (end - at) / ms;
    const [dx, dy] = [(toX - fromX) * share, (toY - fromY) * share];
    const package_ = `ui://soldierAni_${dead}_背面` as const;
    const place: [number, number] = [Math.round(fromX - FEET[0]), Math.round(fromY - FEET[1])];
    const look = { at: place, pivot: [0.5, 0.69] as [number, number], scale: SIZE, alpha: 0 };
    const steps: Step[] = [
        { of: name, at, ms: 400, alpha: [0, 1] },
        { of: name, at, ms: end - at, x: [0, dx], y: [0, dy] },
        ...(falls === undefined
            ? []
            : [
                  { of: name, at: end, ms: 0, alpha: [1, 0] as [number, number] },
                  {
                      of: `${name}_倒`,
                      at: end,
                      ms: 0,
                      x: [dx, dx] as [number, number],
                      y: [dy, dy] as [number, number],
                      play: 1,
                  },
                  { of: `${name}_倒`, at: end, ms: 0, alpha: [0, 1] as [number, number] },
                  { of: `${name}_倒`, at: end + 1800, ms: 700, alpha: [1, 0] as [number, number] },
              ]),
    ];
    return {
        steps,
        elements: [
            <clip name={name} src={`${package_}/移动`} {...look} />,
            falls !== undefined && <clip name={`${name}_倒`} src={`${package_}/死亡`} times={0} {...look} />,
        ],
    };
}

/** The gun at a point of the map. It fires between the given times. */
export function gun(at: Place, salvos: [from: number, to: number][]) {
    const [x, ground] = toMap(at);
    const y = ground - PLATFORM;
    const place: [number, number] = [Math.round(x - gunAtRest.foot[0]), Math.round(y - gunAtRest.foot[1])];
    const steps = salvos.flatMap(([from, to]): Step[] => [
        { of: '转动', at: from - 300, ms: 0, alpha: [0, 1] },
        { of: '静止', at: from - 300, ms: 0, alpha: [1, 0] },
        { of: '枪火', at: from, ms: 0, alpha: [0, 1] },
        { of: '弹道', at: from, ms: 0, alpha: [0, 1] },
        { of: '枪火', at: to, ms: 0, alpha: [1, 0] },
        { of: '弹道', at: to, ms: 0, alpha: [1, 0] },
        { of: '转动', at: to + 300, ms: 0, alpha: [1, 0] },
        { of: '静止', at: to + 300, ms: 0, alpha: [0, 1] },
    ]);
    return {
        steps,
        elements: [
            <image src="ui://主城地图/gun_platform" at={standing('gun_platform', toMap(at))} />,
            <image name="静止" src="ui://加特林PVE/加特林" at={place} />,
            <clip name="转动" src="ui://加特林PVE/加特林_转动" at={place} alpha={0} />,
            <image
                name="弹道"
                src="ui://加特林PVE/弹道"
                at={[Math.round(x - 226), Math.round(y + 4)]}
                pivot={[1, 0]}
                scale={1.9}
                alpha={0}
            />,
            <clip name="枪火" src="ui://加特林PVE/枪火" at={[Math.round(x - 130), Math.round(y - 36)]} alpha={0} />,
        ],
    };
}
