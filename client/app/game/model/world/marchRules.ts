import type { CmdMarch, CmdMarchNode } from '#protobuf/messages';

/** How a march came to be, as `marchType` says. */
export const MarchType = { march: 0, recall: 1, retreat: 2, dash: 3 } as const;
export type MarchType = (typeof MarchType)[keyof typeof MarchType];

type Leg = Pick<CmdMarchNode, 'startTime' | 'endTime' | 'tlCmdMarchNodeSpeed'>;

/**
 * How much of a leg is walked at a moment, from 0 to 1. Each record of a speed-up says when it came and which arrival was
 * valid until then; the leg itself has the arrival that is valid now.
 */
export function walked({ startTime, endTime, tlCmdMarchNodeSpeed }: Leg, now: number): number {
    const parts = tlCmdMarchNodeSpeed.toSorted((a, b) => a.time - b.time);
    let done = 0;
    let from = startTime;
    // A clock that is late still sees what was valid then.
    for (const part of [...parts, { time: Infinity, endTime }]) {
        const until = Math.min(part.time, now);
        if (!(part.endTime > from)) return 1;
        done += (1 - done) * Math.min(Math.max((until - from) / (part.endTime - from), 0), 1);
        if (part.time >= now) break;
        from = Math.max(until, from);
    }
    return done;
}

/** Whether a march can still be called back. */
export const canGoBack = ({ startTime }: Pick<CmdMarch, 'startTime'>, seconds: number, now: number): boolean =>
    Math.ceil((now - startTime) / 1000) < (seconds || 15);

/** What shapes the time of a march: pixels a second, thousandths of more between own cities, and what the hero adds to all. */
export interface Pace {
    speed: number;
    ownLand: number;
    bonus: number;
}

/** Milliseconds for a leg of a length in pixels. */
export const legTime = (length: number, isOwnLand: boolean, { speed, ownLand, bonus }: Pace): number =>
    Math.ceil((1000 * length) / (speed * (1 + (bonus + (isOwnLand ? ownLand : 0)) / 1000)));

/** The least that a leg takes, however a march is hurried, so that everybody sees it pass. */
const SHORTEST_LEG = 2000;

/** When a march arrives from which so many milliseconds are taken off. */
export const hurried = (now: number, endTime: number, less: number, legsLeft: number): number =>
    Math.min(endTime, Math.max(endTime - less, now + SHORTEST_LEG * legsLeft));
