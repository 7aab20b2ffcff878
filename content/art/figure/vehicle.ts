/*
 * Draws an armoured vehicle as SVG for one moment of an action. warMachine turns action and phase
 * into a few amounts (wreck, bounce, kick) that darken, lift or push back the parts. Builder
 * converts places given as ahead, left and up into scene coordinates, so one list of parts serves
 * both driving directions. The solids pass through flatten and arrange into body, while the muzzle
 * flash is returned apart as light.
 */
import { lit, mix } from '../color';
import { ellipse, group, path, rect } from '../svg';
import { grime, hazard, seams, windows } from '../solid/decals';
import { glow } from '../solid/light';
import { smoke } from '../solid/roofs';
import { box, tube, type Box } from '../solid/shapes';
import { arrange, type Solid, type Solids, flatten } from '../solid/solid';
import { project, type Vec } from '../solid/space';
import type { Side } from './body';
import type { Action } from './pose';
import { flash } from './weapon';

/** A war machine made of what was left: plough, armour plates, a turret with a gun. */
export function warMachine(
    color: string,
    accent: string,
    action: Action,
    phase: number,
    side: Side,
): { body: string; light: string } {
    const way = side === 'front' ? 1 : -1;
    // Reaches 1 at phase 0.625 and stays there, so the rest of the action shows the finished
    // wreck.
    const wreck = action === 'over' ? Math.min(1, phase * 1.6) : 0;
    const paint = mix(color, '#2a2623', wreck * 0.75);
    // Four hops per phase, back to 0 at phase 1, so a repeated cycle joins without a jump.
    const bounce = action === 'move' ? Math.abs(Math.sin(phase * 4 * Math.PI)) * 1.2 : 0;
    // Zero up to phase 0.25, 1 at 0.5 and zero again from 0.75; the clamps keep the sine from
    // swinging on outside that window.
    const kick =
        action === 'attack' ? Math.max(0, Math.sin(Math.min(1, Math.max(0, (phase - 0.25) / 0.5)) * Math.PI)) : 0;
    // A wreck sinks by 2. The wheels bypass the builder and so stay on the ground while the hull
    // moves.
    const build = new Builder(way, bounce - wreck * 2);
    const nose = way === 1 ? 'left' : 'right';
    const solids: Solids = [
        [-19, -6.5, 7, 19].map((at) => wheel(at * way, phase * (action === 'move' ? 1 : 0))),
        build.block([-26, -11, 5], [52, 22, 9], {
            color: paint,
            right: [seams({ columns: 4 }), grime(5, 7)],
            left: [seams({ columns: 2 }), headlights(way === 1 && wreck < 0.5)],
        }),
        build.block([-22, -9, 14], [40, 18, 7], {
            color: lit(paint, 0.06),
            right: [
                windows({ rows: 1, columns: 3, lit: 0, margin: [1.5, 8, 1.5], size: [0.6, 0.7] }),
                seams({ columns: 4 }),
            ],
            left: windows({ rows: 1, columns: 2, lit: 0, margin: [1.5, 1, 1.5], size: [0.8, 0.7] }),
        }),
        build.block([26, -12, 3], [3, 24, 9], { color: accent, [nose]: hazard(0, 1), top: [] }),
        build.tube([-4 - kick * 1.5, 0, 21], 8.5, 6, paint),
        build.barrel([3 - kick * 5, 0, 24.5], 27, '#59636c'),
        build.tube([-16, 6, 21], 1.5, 5, '#3a4046'),
        wreck > 0.3 ? [smoke([0, 0, 30], 5 + wreck * 5, '#4a4642'), glow([4, 4, 22], 12 * wreck, '#ff7a2b', 0.9)] : [],
    ];
    // Two ahead of the resting barrel's tip (3 + 27 = 30); the recoil doesn't move it.
    const muzzle = build.at([32, 0, 24.5]);
    const [x, y] = project(muzzle);
    // The flash is drawn pointing right, so it is turned onto the line of the gun: 153 degrees
    // points down left, -27 up right.
    const light =
        kick > 0.45
            ? group(`transform="translate(${x} ${y}) rotate(${way === 1 ? 153 : -27})"`, flash(0, kick * 1.7))
            : '';
    return { body: arrange(flatten(solids)), light };
}

/** Blocks of a vehicle, given by their place ahead, to the left and up, that drives towards or away from the viewer. */
class Builder {
    constructor(
        private readonly way: number,
        private readonly lift: number,
    ) {}

    /**
     * Swaps the first two axes and mirrors both when way is -1: without lift, [26, -12, 3] becomes
     * [12, -26, 3].
     */
    at([ahead, left, up]: Vec): Vec {
        return [left * this.way, ahead * this.way, up + this.lift];
    }

    block([ahead, left, up]: Vec, [length, width, height]: Vec, looks: Omit<Box, 'at' | 'size'>): Solid {
        // Mirroring turns the lowest corner into the highest, so width and length are taken off
        // again: the plough's [12, -26] becomes [-12, -29].
        const [x, y, z] = this.at([ahead, left, up]);
        return box({
            ...looks,
            at: this.way === 1 ? [x, y, z] : [x - width, y - length, z],
            size: [width, length, height],
        });
    }

    tube(at: Vec, radius: number, height: number, color: string): Solid {
        return tube({ at: this.at(at), radius, height, color });
    }

    barrel(from: Vec, length: number, color: string): Solid {
        const [a, b] = [this.at(from), this.at([from[0] + length, from[1], from[2]])];
        const [[x1, y1], [x2, y2]] = [project(a), project(b)];
        const d = `M${x1} ${y1}L${x2} ${y2}`;
        const svg =
            path(d, { stroke: lit(color, -0.35), width: 4 }) +
            path(d, { stroke: lit(color, 0.3), width: 1.5, more: 'transform="translate(0 -.8)"' }) +
            ellipse(x2, y2, 2.6, 2.6, { fill: '#15181b' });
        // Driving away, the tip has the smaller y (-30 against -3 at rest), hence min and max
        // instead of a fixed order.
        return {
            min: [Math.min(a[0], b[0]) - 1, Math.min(a[1], b[1]), a[2]],
            max: [Math.max(a[0], b[0]) + 1, Math.max(a[1], b[1]), a[2] + 2],
            svg,
        };
    }
}

/** Wheels are seen only on the side that faces right. */
function wheel(y: number, turn: number): Solid {
    const [x0, y0] = project([11.5, y, 5.5]);
    // Five spokes stand 72 degrees apart, so a turn of 1 moves each onto the next one's place and
    // the cycle closes unseen.
    const spokes = [0, 72, 144, 216, 288].map((angle) =>
        path('M0 0V-3.4', { stroke: '#3a4046', width: 1.2, more: `transform="rotate(${angle + turn * 72})"` }),
    );
    const face =
        ellipse(0, 0, 6.4, 6.4, { fill: '#1b1f22' }) +
        ellipse(0, 0, 3.9, 3.9, { fill: '#7b868f' }) +
        spokes.join('') +
        ellipse(0, 0, 1.3, 1.3, { fill: '#c9cfd4' });
    // Starts just outside the hull, whose side ends at 11. The matrix shears the flat face into
    // the side's plane: its point (6.4, 0) lands 6.4 right and 3.2 up.
    return {
        min: [11.2, y - 6, 0],
        max: [14, y + 6, 5],
        svg:
            ellipse(x0 - 2, y0 - 1, 6.6, 7.8, { fill: '#101315' }) +
            group(`transform="matrix(1 -.5 0 1.2247 ${x0} ${y0})"`, face),
    };
}

/**
 * Places both lamps by shares of the face's size. The dark red serves the rear as well as a front
 * whose wreck has reached 0.5.
 */
const headlights =
    (on: boolean) =>
    (width: number, height: number): string =>
        [0.14, 0.76]
            .map((share) =>
                rect(width * share, height * 0.3, width * 0.12, height * 0.3, {
                    fill: on ? '#fff0b8' : '#7a2a22',
                    round: 0.8,
                }),
            )
            .join('');
