import { lit } from '../color';
import { around, between, ellipse, group, num, path, type Paint, type Point } from '../svg';
import { project, type Vec } from '../solid/space';

/** A place on a figure: how far before it, to its left, and above the ground. */
export type Spot = readonly [ahead: number, left: number, up: number];

/** A spot from what each of its three parts is. */
export const spot = (part: (axis: 0 | 1 | 2) => number): Spot => [part(0), part(1), part(2)];

/** Front: the figure comes towards the viewer, to the lower left; back: it goes away. */
export type Side = 'front' | 'back';

/** A piece of a figure with its distance: pieces nearer to the viewer are drawn over the others. */
export interface Piece {
    near: number;
    svg: string;
}

/** How a figure stands in the world: turned by its side, and tipped over when it falls. */
export class Stance {
    constructor(
        readonly side: Side,
        /** Degrees by which the figure has fallen backwards. */
        private readonly fall = 0,
        /** Degrees by which it has fallen to its right. */
        private readonly roll = 0,
        private readonly shift: Spot = [0, 0, 0],
    ) {}

    world(spot: Spot): Vec {
        const [left, height] = turn(spot[1], spot[2], this.roll);
        const [ahead, up] = turn(spot[0], height, this.fall);
        const way = this.side === 'front' ? 1 : -1;
        return [way * (left + this.shift[1]), way * (ahead + this.shift[0]), up + this.shift[2]];
    }

    screen(spot: Spot): Point {
        return project(this.world(spot));
    }

    near(spot: Spot): number {
        const [x, y, z] = this.world(spot);
        return 0.61 * (x + y) + 0.5 * z;
    }

    /** A limb from one joint to the next, thick as given at each end. */
    limb(from: Spot, to: Spot, thick: readonly [number, number], color: string, lift = 0): Piece {
        const svg = capsule(this.screen(from), this.screen(to), thick, color);
        return { near: (this.near(from) + this.near(to)) / 2 + lift, svg };
    }

    ball(at: Spot, radius: number, color: string, lift = 0, squash = 1): Piece {
        const [x, y] = this.screen(at);
        return { near: this.near(at) + lift, svg: ellipse(x, y, radius, radius * squash, { fill: roundLight(color) }) };
    }

    /** A flat drawing along the figure's way (x ahead, y down, its origin at `at`), seen from its near side. */
    upright(at: Spot, content: string, thickness = 0, lift = 0): Piece {
        const near = this.side === 'front' ? 1 : -1;
        const layer = (left: number, body: string): string => {
            const [x, y] = this.screen([at[0], at[1] + left * near, at[2]]);
            const [ax, ay] = this.screen([at[0] + 1, at[1] + left * near, at[2]]);
            const [bx, by] = this.screen([at[0], at[1] + left * near, at[2] - 1]);
            const matrix = [ax - x, ay - y, bx - x, by - y].map((value) => Math.round(value * 1e4) / 1e4);
            return group(`transform="matrix(${matrix.join(' ')} ${num(x)} ${num(y)})"`, body);
        };
        const dark = thickness > 0 ? silhouette(content, '#171b1f') : '';
        const depth = [-0.5, -0.17, 0.17].map((share) => (dark ? layer(share * thickness, dark) : ''));
        return { near: this.near(at) + lift, svg: depth.join('') + layer(thickness / 2, content) };
    }
}

function turn(a: number, b: number, degrees: number): [number, number] {
    const angle = (degrees * Math.PI) / 180;
    return [a * Math.cos(angle) - b * Math.sin(angle), a * Math.sin(angle) + b * Math.cos(angle)];
}

/** The same shapes in one dark colour, for the thickness of flat things. */
const silhouette = (content: string, color: string): string =>
    content.replaceAll(/(fill|stroke)="(?!none)[^"]*"/g, `$1="${color}"`);

const roundLight = (color: string): Paint => around(0.36, 0.3, 0.75, lit(color, 0.3), color, lit(color, -0.5));

/** Two circles and what lies between them, lit from the upper left. */
export function capsule([x1, y1]: Point, [x2, y2]: Point, [r1, r2]: readonly [number, number], color: string): string {
    const [dx, dy] = [x2 - x1, y2 - y1];
    const length = Math.hypot(dx, dy) || 0.01;
    const radius = Math.max(r1, r2);
    let [nx, ny] = [-dy / length, dx / length];
    if (nx + ny > 0) [nx, ny] = [-nx, -ny];
    const light = between(
        [x1 + nx * radius, y1 + ny * radius],
        [x1 - nx * radius, y1 - ny * radius],
        lit(color, 0.22),
        color,
        lit(color, -0.45),
    );
    if (length <= Math.abs(r1 - r2))
        return ellipse(r1 > r2 ? x1 : x2, r1 > r2 ? y1 : y2, radius, radius, { fill: light });
    const [ax, ay, bx, by] = [x1 + nx * r1, y1 + ny * r1, x2 + nx * r2, y2 + ny * r2];
    const [cx, cy, ex, ey] = [x2 - nx * r2, y2 - ny * r2, x1 - nx * r1, y1 - ny * r1];
    const turn = nx * dy - ny * dx > 0 ? 1 : 0;
    const arc = (r: number, x: number, y: number): string => `A${num(r)} ${num(r)} 0 0 ${turn} ${num(x)} ${num(y)}`;
    return path(
        `M${num(ax)} ${num(ay)}L${num(bx)} ${num(by)}${arc(r2, cx, cy)}L${num(ex)} ${num(ey)}${arc(r1, ax, ay)}z`,
        { fill: light },
    );
}

/** The joint between two bones of given lengths, bent towards `pole`. */
export function joint(from: Spot, to: Spot, upper: number, lower: number, pole: Spot): Spot {
    const distance = Math.hypot(to[0] - from[0], to[1] - from[1], to[2] - from[2]) || 0.01;
    const length = Math.min(distance, upper + lower - 0.01);
    const along = (upper * upper - lower * lower + length * length) / (2 * length);
    const out = Math.sqrt(Math.max(0, upper * upper - along * along));
    const way = spot((i) => (to[i] - from[i]) / distance);
    const dot = pole[0] * way[0] + pole[1] * way[1] + pole[2] * way[2];
    const bend = spot((i) => pole[i] - dot * way[i]);
    const size = Math.hypot(...bend) || 1;
    return spot((i) => from[i] + way[i] * along + (bend[i] / size) * out);
}

export const drawPieces = (pieces: readonly Piece[]): string =>
    pieces
        .toSorted((a, b) => a.near - b.near)
        .map(({ svg }) => svg)
        .join('');
