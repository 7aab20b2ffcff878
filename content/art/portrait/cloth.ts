import { lit, mix } from '../color';
import { between, path, type Point } from '../svg';

/** Cloth from the warm shoulder down into the night. */
export const cloth = (color: string) =>
    between(
        [-170, 110],
        [200, 300],
        mix(lit(color, 0.16), '#ffc888', 0.26),
        color,
        mix(lit(color, -0.3), '#2a2458', 0.22),
        mix(lit(color, -0.5), '#1a1840', 0.35),
    );

/** A fold, sharp at both ends, with the light on its ridge. */
export function crease([x0, y0]: Point, [x1, y1]: Point, [x2, y2]: Point, width: number, color: string): string {
    const bent = (by: number): string => `Q${x1 + by} ${y1 + by * 0.4} ${x2} ${y2}`;
    const back = (by: number): string => `Q${x1 + by} ${y1 + by * 0.4} ${x0} ${y0}z`;
    return (
        path(`M${x0} ${y0}${bent(0)}${back(width)}`, { fill: mix(color, '#100a24', 0.74), opacity: 0.46 }) +
        path(`M${x0} ${y0}${bent(width)}${back(width * 1.8)}`, { fill: mix(color, '#ffd9a8', 0.3), opacity: 0.2 })
    );
}
