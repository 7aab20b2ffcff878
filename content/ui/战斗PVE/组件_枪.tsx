import { muzzlePoint, pivot, size } from '#content/art/battle/gun';

const [x, y] = pivot;

/** The player's gun. It turns around its ring, which lies in its corner. */
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: '枪火', at: 0, ms: 0, alpha: [0, 1] },
                { of: '枪火', at: 0, ms: 70, scale: [1.15, 0.7] },
                { of: '枪火', at: 56, ms: 24, alpha: [1, 0] },
                { of: '枪管', at: 0, ms: 40, y: [0, 16], ease: 'quadOut' },
                { of: '枪管', at: 40, ms: 110, y: [16, 0], ease: 'quadOut' },
                { of: '枪身', at: 0, ms: 44, y: [0, 9], ease: 'quadOut' },
                { of: '枪身', at: 44, ms: 130, y: [9, 0], ease: 'quadOut' },
                { of: '枪管', at: 0, ms: 0, play: 2 },
            ],
        }}
    >
        <image src="ui://战斗PVE/机枪_转盘" at={[-80, -80]} />
        <clip
            name="枪火"
            src="ui://战斗PVE/机枪_枪火"
            at={[muzzlePoint[0] - x - 90, muzzlePoint[1] - y - 176]}
            pivot={[0.5, 0.88]}
            alpha={0}
        />
        <clip name="枪管" src="ui://战斗PVE/机枪_枪管" times={0} at={[-x, -y]} w={size.width} />
        <image name="枪身" src="ui://战斗PVE/机枪" at={[-x, -y]} />
    </com>
);
