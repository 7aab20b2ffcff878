import type { Step } from '#platform/ui/packed';
import { fencePoint, MAP_HEIGHT, MAP_WIDTH } from '#app/game/battle/formation';
import { FENCE_PART } from '#content/art/battle/fields';
import { PARTS } from './_fence';

const { width, height, x, y } = FENCE_PART;

/** Before the first hero comes, this holds off the dead. It falls when he does. */
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: PARTS.flatMap(({ name }, i): Step[] => [
                { of: name, at: 90 * i, ms: 420, rotation: [0, i % 2 ? 9 : -9], y: [0, 46], ease: 'quadOut' },
                { of: name, at: 90 * i + 200, ms: 420, alpha: [1, 0] },
            ]),
        }}
    >
        {PARTS.map(({ name, x: from, length }) => (
            <image
                name={name}
                src={`ui://战场地图/${name}`}
                at={[
                    fencePoint.x - MAP_WIDTH / 2 + x(from + length / 2) - width / 2,
                    fencePoint.y - MAP_HEIGHT / 2 + y(from + length / 2) - height / 2,
                ]}
                pivot={[0.5, 0.7]}
            />
        ))}
    </com>
);
