import { FEET, peopleClips } from '#content/art/city/people';
import { traffic } from '#content/art/city/traffic';
import type { Trip } from '#content/map/mainCity';
import type { Step } from '#platform/ui/packed';
import { spot } from '../主城地图/_place';

/** Milliseconds in which somebody appears or is gone, and until he sets off again. */
const FADE = 500;
const PAUSE = 4000;

/** Who travels, as he looks on his way. */
export function pictureOf({ who, from, to }: Trip): string {
    const [[fromX, fromY], [toX, toY]] = [spot(from), spot(to)];
    return `${who}_${toX < fromX ? 'left' : 'right'}_${toY > fromY ? 'down' : 'up'}`;
}

/** One who travels, and the motion in which he does so again and again. */
export function travel(trip: Trip, i: number) {
    const { from, to, speed } = trip;
    const [[fromX, fromY], [toX, toY]] = [spot(from), spot(to)];
    const picture = pictureOf(trip);
    const [footX, footY] = traffic.get(picture)?.().foot ?? FEET;
    const at: [number, number] = [Math.round(fromX - footX), Math.round(fromY - footY)];
    const name = `trip${i}`;
    const ms = Math.round((Math.hypot(to[0] - from[0], to[1] - from[1]) / speed) * 1000);
    const steps: Step[] = [
        { of: name, at: 0, ms, x: [0, toX - fromX], y: [0, toY - fromY] },
        { of: name, at: 0, ms: FADE, alpha: [0, 1] },
        { of: name, at: ms - FADE, ms: FADE, alpha: [1, 0] },
        { of: name, at: ms + PAUSE, ms: 0, alpha: [0, 0] },
    ];
    const src = `ui://城市往来/${picture}` as const;
    const element =
        picture in peopleClips ? <clip name={name} src={src} at={at} /> : <image name={name} src={src} at={at} />;
    return { name, steps, element };
}
