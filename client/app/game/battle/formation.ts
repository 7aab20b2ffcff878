import type { Point } from '#platform/ui/Obj';
import { BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';

/* Where everybody stands on a battlefield, and how the armies face each other across it. */

export const MAP_WIDTH = 2720;
export const MAP_HEIGHT = 1680;
/** The strips of its ground, from above: as one picture, it would have the browser clear up its memory while a battle opens. */
export const MAP_STRIPS = [1, 2, 3, 4] as const;

/** Between the armies: a little above the middle, since the lower edge of the screen has more on it. */
const MIDDLE: Point = { x: MAP_WIDTH / 2, y: MAP_HEIGHT / 2 - 20 };

/** How a field is seen: on an upright phone the armies stand above each other, in a wide window beside each other. */
export interface View {
    readonly isSideways: boolean;
    readonly zoom: number;
    /** So many pixels of the stage below the middle of the screen lies that of the field. */
    readonly lower: number;
    /** The way from the enemy to the attackers' rear. */
    readonly rear: Point;
}

/** Both armies fill what the bars above and below leave free. */
export const viewOf = (isSideways: boolean, height: number): View =>
    isSideways
        ? { isSideways, zoom: 2, lower: 115, rear: { x: -0.96, y: 0.28 } }
        : {
              isSideways,
              zoom: Math.min(Math.max((height - 355) / 1000, 1), 1.26),
              lower: 0.045 * height,
              rear: { x: -0.45, y: 0.89 },
          };

/** The way along a line of soldiers, as the ground is seen. */
const ALONG: Point = { x: 0.87, y: 0.5 };

/** How far a hero stands from the middle until the armies have met, and from then on. */
const FAR = 160;
const NEAR = 102;
/** How far behind the hero his soldiers begin. */
const HERO_ROOM = 62;

interface Formation {
    across: number;
    deep: number;
    /** Pixels between neighbours in a line, and between lines. */
    gap: number;
    lineGap: number;
}

const FORMATIONS: Record<number, Formation> = {
    500001: { across: 4, deep: 3, gap: 46, lineGap: 36 },
    500002: { across: 3, deep: 2, gap: 66, lineGap: 60 },
    500003: { across: 4, deep: 2, gap: 48, lineGap: 40 },
    500004: { across: 2, deep: 2, gap: 96, lineGap: 74 },
};
const formationOf = (kind: number): Formation => FORMATIONS[kind] ?? FORMATIONS[500001]!;

/** The way from the enemy to one's own rear. */
export const away = ({ rear: { x, y } }: View, side: BattleFightType): Point =>
    side === BattleFightType.atk ? { x, y } : { x: -x, y: -y };

const along = ({ x, y }: Point, way: Point, length: number): Point => ({
    x: x + way.x * length,
    y: y + way.y * length,
});

export const heroPoint = (view: View, side: BattleFightType, isNear: boolean): Point =>
    along(MIDDLE, away(view, side), isNear ? NEAR : FAR);

/** Where a unit stands until the armies have met, and from then on. */
export interface Stand {
    readonly far: Point;
    readonly near: Point;
    /** The way from the enemy. */
    readonly away: Point;
}

/** That of a unit so far behind its hero's place. Once the armies have met, whoever comes later marches in to where they meet. */
export function standOf(view: View, side: BattleFightType, distance: number, haveMet: boolean): Stand {
    const way = away(view, side);
    const [far, near] = [haveMet, true].map((isNear) => along(heroPoint(view, side, isNear), way, distance));
    return { far: far!, near: near!, away: way };
}

/** The fence of the defence line lies across the way, where the armies would meet. */
export const fencePoint: Point = { x: MIDDLE.x + 8, y: MIDDLE.y - 10 };

/** How deep a group of such soldiers stands. */
const depth = (kind: number): number => {
    const { deep, lineGap } = formationOf(kind);
    return deep * lineGap;
};

/** How far behind its hero the middle of a group stands; `kinds` are those of the group in front and of the one behind. */
export function groupDistance(index: BattleSoldierIndex, kinds: readonly [front: number, back: number]): number {
    const [front, back] = kinds.map(depth) as [number, number];
    return HERO_ROOM + (index === BattleSoldierIndex.front ? front / 2 : front + 14 + back / 2);
}

/** Where the soldiers of a group stand, from its middle; the farthest from the viewer come first. */
export function soldierPoints(view: View, side: BattleFightType, kind: number): Point[] {
    const { across, deep, gap, lineGap } = formationOf(kind);
    const way = away(view, side);
    const points = Array.from({ length: across * deep }, (_, i) => {
        const line = Math.floor(i / across) - (deep - 1) / 2;
        const place = (i % across) - (across - 1) / 2;
        return along(along({ x: 0, y: 0 }, way, line * lineGap), ALONG, place * gap);
    });
    return points.toSorted((a, b) => a.y - b.y);
}

/** Nine places over a group, numbered line by line from the enemy, on which effects can be put. */
export function placePoints(view: View, side: BattleFightType, kind: number): Point[] {
    const { across, deep, gap, lineGap } = formationOf(kind);
    const way = away(view, side);
    return Array.from({ length: 9 }, (_, i) => {
        const line = (Math.floor(i / 3) - 1) * (deep / 3) * lineGap;
        return along(along({ x: 0, y: 0 }, way, line), ALONG, ((i % 3) - 1) * (across / 3) * gap);
    });
}
