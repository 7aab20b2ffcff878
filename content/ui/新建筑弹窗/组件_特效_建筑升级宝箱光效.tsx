import type { Step } from '#platform/ui/packed';

const ANGLES = [0, 45, 90, 135, 180, 225, 270, 315];

function fly(of: string, degrees: number): Step[] {
    const angle = (degrees * Math.PI) / 180;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return [
        { of, at: 60, ms: 420, x: [30 * x, 120 * x], y: [30 * y, 120 * y], ease: 'cubicOut' },
        { of, at: 60, ms: 420, alpha: [1, 0], scale: [1, 0.4] },
    ];
}

// A flash behind a box, with sparks to all sides.
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'glow', at: 0, ms: 260, scale: [0.2, 1], alpha: [1, 1], ease: 'cubicOut' },
                { of: 'glow', at: 260, ms: 340, alpha: [1, 0] },
                ...ANGLES.flatMap((angle, i) => fly(`spark${i}`, angle)),
            ],
        }}
    >
        <image name="glow" src="ui://公用皮肤/glow" at={[-130, -130]} w={260} h={260} pivot={[0.5, 0.5]} alpha={0} />
        {ANGLES.map((_, i) => (
            <image
                name={`spark${i}`}
                src="ui://公用0组件/星_金"
                at={[-14, -14]}
                w={28}
                h={28}
                pivot={[0.5, 0.5]}
                alpha={0}
            />
        ))}
    </com>
);
