/*
 * Draws the vehicles for the four directions of the map from two views, front and back, and flips
 * each for the other side of the street. A vehicle is built as solids along y, turned into a
 * picture by drawPiece and, where needed, mirrored. The table holds functions: nothing is drawn
 * until one is called, and each call draws anew, so keeping the result is up to the caller.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { grime, seams, windows } from '../solid/decals';
import { pool } from '../solid/light';
import { box, tube } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import { group, rect } from '../svg';
import { drawPiece, type DrawnPiece } from './piece';
import type { Way } from './people';

interface Vehicle {
    color: string;
    length: number;
    /** Of the cabin, from the back. */
    cabin: readonly [from: number, length: number, height: number];
    /**
     * Colour of the load; without it there is no load box. The box fills the room behind the cabin
     * less one unit at each end, so the cabin must start well beyond 2.
     */
    load?: string;
}

const vehicles = {
    car: { color: '#8a4a3a', length: 30, cabin: [5, 17, 6] },
    taxi: { color: '#c9953f', length: 30, cabin: [5, 17, 6] },
    pickup: { color: '#4f6b74', length: 34, cabin: [18, 11, 7], load: '#6d5a42' },
    truck: { color: '#6a7355', length: 44, cabin: [32, 11, 11], load: '#7d8460' },
} satisfies Record<string, Vehicle>;
export type VehicleName = keyof typeof vehicles;

/** Along the y axis, its front or its back towards the viewer. */
function vehicle({ color, length, cabin: [from, cabinLength, height], load }: Vehicle, isComing: boolean): Solids {
    // Turns a distance from the back into a y around the middle. A car's cabin, 17 long from 5,
    // covers -10 to 7 when it comes and -7 to 10 when it goes.
    const place = (at: number, size: number): number => (isComing ? at : length - at - size) - length / 2;
    // Two lamps, 1.2 in from either side: at 1.2 and 7.8 on a width of 12. Pale ones mean a front,
    // red ones a back.
    const lights = (width: number, depth: number): string =>
        [1.2, width - 4.2].map((x) => rect(x, depth * 0.3, 3, 2, { fill: isComing ? '#fff0b8' : '#ff5a44' })).join('');
    const glass = (columns: number) =>
        windows({ rows: 1, columns, lit: 0, margin: [0.8, 0.6, 0.8], size: [0.84, 0.9] });
    // The end towards the viewer is at length / 2 both ways, so the light on the road lies beyond
    // it in either case. The body ends at 7.5, where cabin and load begin.
    return [
        isComing ? pool([0, length / 2 + 16], 22, '#ffe9b8', 0.5) : pool([0, length / 2 + 5], 10, '#ff5a44', 0.35),
        [-0.3, 0.3].map((share) => tube({ at: [4.6, length * share, 0], radius: 2.4, height: 4, color: '#15181b' })),
        box({
            at: [-6, -length / 2, 2],
            size: [12, length, 5.5],
            color,
            left: lights,
            right: grime(length, 3),
        }),
        box({
            at: [-5, place(from, cabinLength), 7.5],
            size: [10, cabinLength, height],
            color: lit(color, 0.05),
            left: glass(1),
            right: glass(2),
        }),
        load
            ? box({
                  at: [-5.6, place(1, from - 2), 7.5],
                  size: [11.2, from - 2, height + 1],
                  color: load,
                  right: seams({ columns: 4 }),
              })
            : [],
    ];
}

/** The same from the other side of the street: nobody sees that its shadows are wrong. */
function mirror({ width, height, body, foot, moving }: DrawnPiece): DrawnPiece {
    // The flip alone would put the picture left of zero; moving it by its width brings it back.
    const flipped: Drawing = { width, height, body: group(`transform="translate(${width} 0) scale(-1 1)"`, body) };
    // The foot is flipped like the picture, x to width - x, or the vehicle would stand beside its
    // place.
    return { ...flipped, foot: [width - foot[0], foot[1]], moving };
}

/** "taxi_left_down" and so on. */
export const traffic: ReadonlyMap<string, () => DrawnPiece> = new Map(
    (Object.keys(vehicles) as VehicleName[]).flatMap((name) => {
        const draw = (isComing: boolean): DrawnPiece => drawPiece(() => vehicle(vehicles[name], isComing));
        // Typed by Way, so a direction added for people won't compile until it is drawn here too.
        const ways: Record<Way, () => DrawnPiece> = {
            left_down: () => draw(true),
            right_down: () => mirror(draw(true)),
            right_up: () => draw(false),
            left_up: () => mirror(draw(false)),
        };
        return Object.entries(ways).map(([way, drawn]) => [`${name}_${way}`, drawn] as const);
    }),
);
