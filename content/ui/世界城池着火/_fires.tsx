import { FIRE_FOOT } from '#content/art/world/fire';

/** Fires all over a city: each with its place, and how large it is. */
export function Fires({ at }: { at: readonly (readonly [x: number, y: number, size: number])[] }) {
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
