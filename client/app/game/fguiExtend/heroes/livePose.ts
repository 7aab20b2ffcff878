import { HEIGHT } from './eyes';

/** How a hero stands at a moment. */
export interface Pose {
    /** From 0, all breath out, to 1. */
    breath: number;
    /** The head leans to the left, -1, or to the right. */
    lean: number;
}

/** How far the breath lifts the shoulders and widens the chest, in pixels, and how far the head leans, in radians. */
const LIFT = 7;
const WIDEN = 5;
const LEAN = 0.014;
/** Where neck and chest are. */
const NECK = 470;
const CHEST = 580;
const MIDDLE = 300;

/** Milliseconds of a breath: nobody keeps another's time. */
const breathOf = (heroId: number): number => 3400 + ((heroId * 7) % 10) * 170;

export function poseAt(heroId: number, ms: number): Pose {
    const one = breathOf(heroId);
    return {
        breath: Math.sin((Math.PI * ms) / one) ** 2,
        lean: 0.6 * Math.sin(ms / (0.53 * one) + heroId) + 0.4 * Math.sin(ms / (0.31 * one)),
    };
}

/** From 0 to 1 between two heights, without a corner. */
function share(from: number, to: number, y: number): number {
    const way = Math.min(1, Math.max(0, (y - from) / (to - from)));
    return way * way * (3 - 2 * way);
}

/** Where a point of the large picture lies then. The head moves as one, and what lies lowest stays. */
export function moved({ breath, lean }: Pose, x: number, y: number): [x: number, y: number] {
    const angle = LEAN * lean * (1 - share(450, 560, y));
    const wide = WIDEN * breath * share(450, CHEST, y) * (1 - share(CHEST, HEIGHT, y));
    const lift = LIFT * breath * (1 - share(NECK, HEIGHT, y));
    return [x - (y - NECK) * angle + (wide * (x - MIDDLE)) / MIDDLE, y + (x - MIDDLE) * angle - lift];
}
