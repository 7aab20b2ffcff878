import { FIRE_FOOT } from '#content/art/world/fire';

type Fire = readonly [x: number, y: number, size: number];

/** By the size of a city, where it burns, and how much. */
export const FIRES = {
    小: [
        [-24, -2, 0.5],
        [30, 8, 0.6],
    ],
    中: [
        [-70, -10, 0.7],
        [60, -30, 0.8],
        [10, 34, 0.6],
    ],
    大: [
        [-190, -20, 0.9],
        [150, -60, 1],
        [-40, 60, 0.8],
        [60, -110, 0.7],
        [230, 20, 0.7],
    ],
} satisfies Record<string, readonly Fire[]>;

/** Fires all over a city. */
export function Fires({ at }: { at: readonly Fire[] }) {
    return (
        <com w={0} h={0}>
            {at.map(([x, y, size]) => (
                <clip
                    src="ui://世界城池着火/火"
                    at={[x - FIRE_FOOT[0], y - FIRE_FOOT[1]]}
                    pivot={[0.5, 0.88]}
                    scale={size}
                />
            ))}
        </com>
    );
}
