import { faint, lit, mix } from '../color';
import { across, around, down, ellipse, group, line, path, polygon, rect, type Paint, type Point } from '../svg';
import type { Solid } from './solid';
import { ontoPlane, project, type Plane, type Vec } from './space';

/** Something drawn flat on a wall or roof of the given size. */
export type Decal = (width: number, height: number) => string;
export type Decals = Decal | readonly Decal[];

/** The moon stands to the left: light on the top, and on an upright side by the way it faces. */
const TOP_LIGHT = 0.13;
const sideLight = (x: number, y: number): number => -0.18 * (1 + x - y);
const [LEFT_LIGHT, RIGHT_LIGHT] = [sideLight(0, 1), sideLight(1, 0)];

const SNOW = '#e4edf5';
let isSnowy = false;

/** Draws something as it looks in winter: snow lies on whatever faces the sky, and hides what is drawn there. */
export function inSnow<T>(draw: () => T): T {
    isSnowy = true;
    try {
        return draw();
    } finally {
        isSnowy = false;
    }
}

/** A colour that lies under the sky: in winter so much of it is white. */
export const underSky = (color: string, share = 0.85): string => (isSnowy ? mix(color, SNOW, share) : color);
const decalsUnderSky = (decals?: Decals): Decals | undefined => (isSnowy ? undefined : decals);

function surface(
    plane: Plane,
    width: number,
    height: number,
    color: string,
    decals: Decals = [],
    outline?: readonly Point[],
): string {
    const transform = ontoPlane(plane);
    if (!transform) return '';
    const fill = down(lit(color, 0.05), color, lit(color, -0.16));
    const body = outline ? polygon(outline, { fill }) : rect(0, 0, width, height, { fill });
    const edge = rect(0, 0, width, 0.9, { fill: faint(lit(color, 0.6), 0.5) });
    return group(
        `transform="${transform}"`,
        body,
        outline ? '' : edge,
        ...[decals].flat().map((decal) => decal(width, height)),
    );
}

export interface Box {
    at: Vec;
    size: Vec;
    color: string;
    /** Colour of the top, when it isn't the walls'. */
    roof?: string;
    left?: Decals;
    right?: Decals;
    top?: Decals;
}

/** A block that stands with its far corner at `at`. */
export function box({ at: [x, y, z], size: [w, d, h], color, roof = color, left, right, top }: Box): Solid {
    // Feet and wheels keep the ground free, and most of what hardly rises above it.
    const isGround = z + h <= 0;
    const upper = lit(roof, TOP_LIGHT);
    return {
        min: [x, y, z],
        max: [x + w, y + d, z + h],
        svg:
            surface({ origin: [x, y + d, z + h], u: [1, 0, 0], v: [0, 0, -1] }, w, h, lit(color, LEFT_LIGHT), left) +
            surface(
                { origin: [x + w, y + d, z + h], u: [0, -1, 0], v: [0, 0, -1] },
                d,
                h,
                lit(color, RIGHT_LIGHT),
                right,
            ) +
            surface(
                { origin: [x, y, z + h], u: [1, 0, 0], v: [0, 1, 0] },
                w,
                d,
                isGround ? upper : underSky(upper, h < 2 ? 0.3 : undefined),
                isGround ? top : decalsUnderSky(top),
            ),
    };
}

export interface Roof extends Omit<Box, 'top'> {
    /** The direction of the ridge. */
    ridge: 'x' | 'y';
    /** How far the roof stands out over the walls. */
    over?: number;
    gable?: string;
    slope?: Decals;
}

/** How white the side of a roof is from which the wind blows the snow. */
const SHADED = 0.53;

/** A saddle roof; `color` is its covering, `gable` the wall under its ends. */
export function saddle({
    at: [x, y, z],
    size: [w, d, h],
    color,
    ridge,
    over = 4,
    gable = color,
    slope,
    left,
    right,
}: Roof): Solid {
    const alongX = ridge === 'x';
    const half = (alongX ? d : w) / 2;
    const length = Math.hypot(half + over, (h * (half + over)) / half);
    const fall = (h * (half + over)) / half / length;
    const run = (half + over) / length;
    const long = (alongX ? w : d) + 2 * over;
    const triangle: Point[] = [
        [half, 0],
        [2 * half, h],
        [0, h],
    ];
    const roof = (light: number): string => underSky(lit(color, light), light > 0 ? undefined : SHADED);
    const cover = decalsUnderSky(slope);
    const parts = alongX
        ? [
              surface(
                  { origin: [x + w + over, y + half, z + h], u: [-1, 0, 0], v: [0, -run, -fall] },
                  long,
                  length,
                  roof(-0.2),
                  cover,
              ),
              surface(
                  { origin: [x + w, y + d, z + h], u: [0, -1, 0], v: [0, 0, -1] },
                  d,
                  h,
                  lit(gable, RIGHT_LIGHT),
                  right,
                  triangle,
              ),
              surface(
                  { origin: [x - over, y + half, z + h], u: [1, 0, 0], v: [0, run, -fall] },
                  long,
                  length,
                  roof(0.1),
                  cover,
              ),
          ]
        : [
              surface(
                  { origin: [x + half, y - over, z + h], u: [0, 1, 0], v: [-run, 0, -fall] },
                  long,
                  length,
                  roof(0.14),
                  cover,
              ),
              surface(
                  { origin: [x, y + d, z + h], u: [1, 0, 0], v: [0, 0, -1] },
                  w,
                  h,
                  lit(gable, LEFT_LIGHT),
                  left,
                  triangle,
              ),
              surface(
                  { origin: [x + half, y + d + over, z + h], u: [0, -1, 0], v: [run, 0, -fall] },
                  long,
                  length,
                  roof(-0.24),
                  cover,
              ),
          ];
    return { min: [x, y, z], max: [x + w, y + d, z + h], svg: parts.join('') };
}

export interface Round {
    /** The middle of the foot. */
    at: Vec;
    radius: number;
    height: number;
    color: string;
    /** Radius at the upper end, when it differs. */
    upper?: number;
    roof?: string;
    /** Heights of dark rings. */
    rings?: readonly number[];
}

/** Tanks, chimneys, silos, cooling towers. */
export function tube({ at, radius, height, color: own, upper = radius, roof = own, rings = [] }: Round): Solid {
    const isCone = upper < radius / 2;
    const color = isCone ? underSky(own) : own;
    const [x, bottom] = project(at);
    const [, top] = project([at[0], at[1], at[2] + height]);
    const [a, b] = [radius * Math.SQRT2, upper * Math.SQRT2];
    const body = `M${x - a} ${bottom}A${a} ${a / 2} 0 0 0 ${x + a} ${bottom}L${x + b} ${top}A${b} ${b / 2} 0 0 1 ${x - b} ${top}z`;
    const ring = (share: number): string => {
        const r = a + (b - a) * share;
        const y = bottom + (top - bottom) * share;
        return path(`M${x - r} ${y}A${r} ${r / 2} 0 0 0 ${x + r} ${y}`, {
            stroke: lit(color, -0.55),
            width: 1.4,
            opacity: 0.7,
        });
    };
    return {
        min: [at[0] - radius, at[1] - radius, at[2]],
        max: [at[0] + radius, at[1] + radius, at[2] + height],
        svg:
            path(body, { fill: roundness(color) }) +
            rings.map(ring).join('') +
            ellipse(x, top, b, b / 2, { fill: down(underSky(lit(roof, 0.06)), underSky(lit(roof, 0.22))) }) +
            path(`M${x - b} ${top}A${b} ${b / 2} 0 0 0 ${x + b} ${top}`, {
                stroke: faint(lit(color, 0.7), 0.6),
                width: 1,
            }),
    };
}

/** The light on something round that stands upright. */
const roundness = (color: string): Paint =>
    across([0, lit(color, -0.12)], [0.28, lit(color, 0.24)], [0.62, lit(color, -0.18)], [1, lit(color, -0.5)]);

/** A half ball, such as a dome or the cap of a tank. */
export function dome({
    at,
    radius,
    height = radius,
    color: own,
}: {
    at: Vec;
    radius: number;
    height?: number;
    color: string;
}): Solid {
    const [x, y] = project(at);
    const a = radius * Math.SQRT2;
    const rise = height * 1.4;
    const color = underSky(own);
    return {
        min: [at[0] - radius, at[1] - radius, at[2]],
        max: [at[0] + radius, at[1] + radius, at[2] + height],
        svg: path(`M${x - a} ${y}A${a} ${a / 2} 0 0 0 ${x + a} ${y}A${a} ${rise} 0 0 0 ${x - a} ${y}z`, {
            fill: around(0.34, 0.28, 0.8, lit(color, 0.42), color, lit(color, -0.5)),
        }),
    };
}

/** Thin things: masts, pipes, cables, railings. */
export function rod(points: readonly Vec[], color: string, width = 2): Solid {
    const d = line(points.map(project));
    const along = (axis: 0 | 1 | 2): number[] => points.map((point) => point[axis]);
    return {
        min: [Math.min(...along(0)), Math.min(...along(1)), Math.min(...along(2))],
        max: [Math.max(...along(0)), Math.max(...along(1)), Math.max(...along(2))],
        svg:
            path(d, { stroke: lit(color, -0.4), width, more: 'stroke-linejoin="round"' }) +
            path(d, { stroke: lit(color, 0.25), width: width * 0.4, more: `transform="translate(${-width * 0.2} 0)"` }),
    };
}
