/*
 * Turns an outfit and a pose into two SVG strings, one for the body and one for the light of a
 * strike. person first works out chest, head and hands from the hip and the lean, then hands this
 * Body to the functions for legs, torso, arms and head. They return pieces that pair a drawing
 * with a depth called near, and drawPieces joins them. Positions run ahead, left and up until the
 * stance turns them into screen points, where y grows downwards.
 */
import { faint, lit } from '../color';
import { around, down, ellipse, path, polygon, rect, type Point } from '../svg';
import { drawPieces, joint, type Piece, type Side, type Spot, Stance } from './body';
import type { Outfit } from './outfit';
import type { Action, Pose } from './pose';
import { beastPieces, beasts } from './beast';
import { heroHead } from './heroHead';
import { SHIELD } from './heroWeapons';
import { motorbike } from './motorbike';
import { strikeLight, weaponPieces } from './weapon';

/**
 * Thigh and shin reach 27 together, while a standing hip at 26 is about 23.2 from the left ankle,
 * so the knee keeps a bend.
 */
const BONES = { thigh: 13.5, shin: 13.5, back: 17, upperArm: 10, forearm: 10.5 };

/** Everything that was worked out from a pose. */
export interface Body {
    stance: Stance;
    pose: Pose;
    chest: Spot;
    head: Spot;
    /**
     * Left, then right, with the chest already added, unlike the hands of the pose.
     */
    hands: readonly [Spot, Spot];
}

/** A person or zombie in a pose, and what shines about him. */
export function person(
    outfit: Outfit,
    pose: Pose,
    side: Side,
    action: Action = 'idle',
    phase = 0,
): { body: string; light: string } {
    // Whoever falls to a side falls towards the viewer.
    const roll = side === 'front' ? pose.roll : -pose.roll;
    // The shift uses pose.roll and not the mirrored roll, so a rider lying at -74 gets the same
    // 4.44 in the up slot from either side.
    const stance = new Stance(side, pose.fall, roll, [pose.fall * 0.12, 0, pose.fall * 0.045 - pose.roll * 0.06]);
    const lean = (pose.lean * Math.PI) / 180;
    // Walks up the spine from the hip. At a lean of 8 degrees the chest, 17 along, lands about 2.4
    // ahead of the hip and 16.8 above it.
    const along = (length: number): Spot => [
        pose.hip[0] + Math.sin(lean) * length,
        0,
        pose.hip[2] + Math.cos(lean) * length,
    ];
    const chest = along(BONES.back);
    // The offsets are added without turning them by the lean, so hands travel with the chest but
    // keep their direction.
    const fromChest = (hand: Spot): Spot => [chest[0] + hand[0], hand[1], chest[2] + hand[2]];
    const hands = [fromChest(pose.hands[0]), fromChest(pose.hands[1])] as const;
    const neck = along(BONES.back + 4);
    const body: Body = { stance, pose, chest, hands, head: [neck[0] + 1.5, 0, neck[2] + 6.5] };
    // The shield hangs on hands[0], so it follows the left arm through a blow. The beast needs
    // action and phase as well, because the rider's pose doesn't carry them.
    const pieces = [
        ...legs(body, outfit),
        ...torso(body, outfit),
        ...arms(body, outfit),
        ...head(body, outfit),
        ...weaponPieces(body, outfit.weapon),
        ...(outfit.bike ? [motorbike(stance, outfit.bike)] : []),
        ...(outfit.beast ? beastPieces(stance, beasts[outfit.beast], action, phase, pose.strike) : []),
        ...(outfit.shield
            ? [stance.upright([hands[0][0] + 3, hands[0][1] + 2, hands[0][2] + 2], SHIELD, 2, side === 'front' ? 8 : 3)]
            : []),
    ];
    return { body: drawPieces(pieces), light: strikeLight(body, outfit.weapon) };
}

function legs({ stance, pose }: Body, { trousers, boots, plates }: Outfit): Piece[] {
    return pose.feet.flatMap((foot, i) => {
        const left = i === 0 ? 4.2 : -4.2;
        const hip: Spot = [pose.hip[0], left, pose.hip[2]];
        const ankle: Spot = [foot[0], foot[1], foot[2] + 3.4];
        // The last argument points ahead, the way a knee bends; the two lengths alone would leave
        // the side of the bend open.
        const knee = joint(hip, ankle, BONES.thigh, BONES.shin, [1, 0, 0.1]);
        return [
            stance.limb(hip, knee, [5.2, 4], trousers, -3),
            stance.limb(knee, ankle, [4, 3.2], trousers, -3),
            stance.limb([ankle[0] - 0.6, ankle[1], ankle[2] + 3], ankle, [3.7, 3.7], boots, -2.6),
            stance.limb(
                [ankle[0] - 0.5, ankle[1], ankle[2] - 0.8],
                [ankle[0] + 4.6, ankle[1], ankle[2] - 1.6],
                [3, 2.5],
                boots,
                -2.5,
            ),
            ...(plates ? [stance.ball([knee[0] + 1.8, knee[1], knee[2]], 3.1, plates, -1.5)] : []),
        ];
    });
}

function torso({ stance, pose, chest }: Body, outfit: Outfit): Piece[] {
    const { coat, vest, accent, cape, plates, trousers, pack, tails, torn, spikes, skin, bulk = 1 } = outfit;
    const belly: Spot = [pose.hip[0] + (chest[0] - pose.hip[0]) * 0.4, 0, pose.hip[2] + (chest[2] - pose.hip[2]) * 0.4];
    const [left, right]: Spot[] = [
        [chest[0], 4 * bulk, chest[2]],
        [chest[0], -4 * bulk, chest[2]],
    ];
    const front = stance.side === 'front';
    // The last number given to a limb or ball shifts its depth, and a larger one brings it nearer
    // to the viewer. The vest at 0.6 therefore lies over the coat at 0 and 0.2, with the belt at
    // 0.9. Things on the back change sign with the side: a pack has -6 from the front, where the
    // body hides it, and 6 from behind. bulk widens the trunk but leaves hips and belt alone.
    return [
        stance.limb([pose.hip[0], 2.5, pose.hip[2]], [pose.hip[0], -2.5, pose.hip[2]], [6.2, 6.2], trousers, -1),
        stance.limb(belly, chest, [7.2 * bulk, 8.2 * bulk], coat, 0),
        stance.limb(left!, right!, [7.6, 7.6], coat, 0.2),
        ...(vest
            ? [
                  stance.limb(
                      [belly[0] + 1.2, 0, belly[2] + 1],
                      [chest[0] + 1.2, 0, chest[2] + 1],
                      [7 * bulk, 7.6 * bulk],
                      vest,
                      0.6,
                  ),
                  ...[-4.6, 0, 4.6].map((at) =>
                      stance.limb(
                          [belly[0] + 7.5, at, belly[2] + 3],
                          [belly[0] + 7.5, at, belly[2] - 1],
                          [2, 2],
                          lit(vest, front ? 0.12 : -0.1),
                          1,
                      ),
                  ),
              ]
            : []),
        stance.limb(
            [pose.hip[0] + 0.5, 5.5, pose.hip[2] + 3.4],
            [pose.hip[0] + 0.5, -5.5, pose.hip[2] + 3.4],
            [2.2, 2.2],
            lit(accent, -0.45),
            0.9,
        ),
        ...(tails
            ? [5, -5].flatMap((at) =>
                  stance.limb(
                      [pose.hip[0] - 1, at, pose.hip[2] + 1],
                      [pose.hip[0] - 4, at * 1.5, pose.hip[2] - 12],
                      [5.6, 6.4],
                      lit(coat, -0.08),
                      front ? -2 : 1,
                  ),
              )
            : []),
        ...(pack
            ? [
                  stance.limb(
                      [chest[0] - 8, 3, chest[2] + 1],
                      [chest[0] - 8, -3, chest[2] + 1],
                      [6, 6],
                      pack,
                      front ? -6 : 6,
                  ),
                  stance.limb(
                      [chest[0] - 8.5, 4, chest[2] + 8],
                      [chest[0] - 8.5, -4, chest[2] + 8],
                      [3, 3],
                      lit(pack, 0.15),
                      front ? -6 : 7,
                  ),
              ]
            : []),
        ...(torn ? ribs(stance, belly, chest, skin) : []),
        ...(spikes ? [0.2, 0.5, 0.8, 1.1].map((share) => spike(stance, pose.hip, chest, share)) : []),
        ...(cape ? capePieces(stance, pose.hip, chest, cape) : []),
        ...(outfit.poncho ? ponchoPieces(stance, pose.hip, chest, outfit.poncho, accent) : []),
        ...(outfit.pennants ? pennants(stance, chest, outfit.pennants) : []),
        ...(outfit.collar
            ? [-9, -5, 0, 5, 9].map((at) =>
                  stance.ball([chest[0] + 3 - Math.abs(at) * 0.2, at, chest[2] + 5], 4.4, outfit.collar!, 4.4),
              )
            : []),
        ...(outfit.frame ? frame(stance, pose.hip, chest, outfit.frame) : []),
        ...(plates ? [10.5, -10.5].map((at) => stance.ball([chest[0], at * bulk, chest[2] + 2], 4.9, plates, 4)) : []),
        stance.limb([chest[0] + 1, 3, chest[2] + 6.5], [chest[0] + 1, -3, chest[2] + 6.5], [3.6, 3.6], accent, 2),
    ];
}

/** Wider towards the hem, over everything but the arms. */
function ponchoPieces(stance: Stance, hip: Spot, chest: Spot, color: string, accent: string): Piece[] {
    // Twelve points around the trunk, a fifth flatter from front to back than from side to side.
    // Height 0 is the hip and 1 the chest, and values outside that range run on along the same
    // line.
    const ring = (height: number, size: number): Spot[] =>
        Array.from({ length: 12 }, (_, i) => {
            const angle = (i / 12) * 2 * Math.PI;
            const at = hip[0] + (chest[0] - hip[0]) * height;
            return [at + Math.cos(angle) * size * 0.8, Math.sin(angle) * size, hip[2] + (chest[2] - hip[2]) * height];
        });
    // Projects a low and a high ring and fills the outline round both, so one polygon stands for
    // the whole band. The average of the 24 points lies inside that outline, which hull needs to
    // sort them by angle.
    const belt = (low: number, high: number, wide: number, narrow: number, paint: string): Piece => {
        const points = [...ring(low, wide), ...ring(high, narrow)].map((one) => stance.screen(one));
        const middle = points.reduce(([x, y], [a, b]) => [x + a / points.length, y + b / points.length], [0, 0]);
        const around = hull(points, middle as [number, number]);
        return {
            near: stance.near([chest[0], 0, chest[2] - 6]) + 1.5 + high * 0.1,
            svg: polygon(around, {
                fill: down(lit(paint, 0.2), paint, lit(paint, -0.35)),
                more: 'stroke-linejoin="round"',
            }),
        };
    };
    // The poncho runs from just below the hip to above the chest. The hem strip ends at height
    // 0.08 with a half width of 14, just outside the poncho's own 13.9 there.
    return [belt(-0.1, 1.25, 15, 7, color), belt(-0.1, 0.08, 15.4, 14, accent)];
}

/** The outermost points, in order around the middle. */
function hull(points: readonly Point[], [x, y]: Point): Point[] {
    const farthest = new Map<number, { point: Point; distance: number }>();
    for (const point of points) {
        const [dx, dy] = [point[0] - x, point[1] - y];
        // Sectors are 20 degrees wide and numbered from -9 to 9: a direction of 45 degrees gives
        // 2.25 and falls in sector 2. Both -9 and 9 lie around straight left, at opposite ends of
        // the order, so the outline still closes there.
        const sector = Math.round((Math.atan2(dy, dx) / Math.PI) * 9);
        const distance = Math.hypot(dx, dy);
        // The comparison is strict, so the first of two equally distant points stays and a point
        // exactly on the middle is dropped.
        if (distance > (farthest.get(sector)?.distance ?? 0)) farthest.set(sector, { point, distance });
    }
    // The map keeps the order of insertion, so this sort is what makes the polygon run round once
    // instead of crossing itself. One point per sector gives a coarse outline, not an exact convex
    // hull.
    return [...farthest.entries()].toSorted(([a], [b]) => a - b).map(([, { point }]) => point);
}

function pennants(stance: Stance, chest: Spot, color: string): Piece[] {
    const isFront = stance.side === 'front';
    // The signed factor spreads the four poles: 1.4 puts a top 21 to the side and 18.6 above the
    // chest, 0.5 puts it 7.5 aside and 24 above.
    return [-1.4, -0.5, 0.5, 1.4].flatMap((at) => {
        const root: Spot = [chest[0] - 6, at * 4, chest[2]];
        const top: Spot = [chest[0] - 10, at * 15, chest[2] + 27 - Math.abs(at) * 6];
        const tip: Spot = [top[0] - 6, top[1] + Math.sign(at) * 9, top[2] - 8];
        const foot: Spot = [root[0] - 2.4, at * 9, chest[2] + 12];
        const svg = polygon(
            [top, tip, foot].map((point) => stance.screen(point)),
            { fill: down(lit(color, 0.3), lit(color, -0.3)), stroke: '#f0c85a', width: 1.1 },
        );
        return [
            stance.limb(root, top, [0.9, 0.7], '#e8d8b4', isFront ? -8 : 10),
            { near: stance.near(root) + (isFront ? -7 : 11), svg },
        ];
    });
}

/** Rails along the back and legs, with pistons at the shoulders. */
function frame(stance: Stance, hip: Spot, chest: Spot, color: string): Piece[] {
    const isFront = stance.side === 'front';
    // Each side has a rail up the back, a bar out to the shoulder and a ball there. From the front
    // the rail goes behind the body at -5, while the bar keeps 5 and stays in view.
    return [5, -5].flatMap((at) => [
        stance.limb(
            [hip[0] - 8, at, hip[2] - 2],
            [chest[0] - 9, at, chest[2] + 9],
            [2.6, 2.6],
            color,
            isFront ? -5 : 8,
        ),
        stance.limb(
            [chest[0] - 9, at, chest[2] + 9],
            [chest[0] - 1, at * 2.7, chest[2] + 9],
            [2.6, 3.2],
            color,
            isFront ? 5 : 8,
        ),
        stance.ball([chest[0], at * 2.8, chest[2] + 3], 6.4, color, 5),
    ]);
}

function ribs(stance: Stance, belly: Spot, chest: Spot, skin: string): Piece[] {
    const at = (share: number, left: number): Spot => [
        belly[0] + (chest[0] - belly[0]) * share + 8,
        left,
        belly[2] + (chest[2] - belly[2]) * share,
    ];
    // Each rib is a wide dark stroke with a thin pale one just above it, and the shift of 1.6
    // against 1.4 keeps the pale one on top.
    return [0, 0.45, 0.9].flatMap((share) => [
        stance.limb(at(share, 3.5), at(share + 0.1, -3), [1.7, 1.7], lit(skin, -0.55), 1.4),
        stance.limb(at(share + 0.12, 3.5), at(share + 0.2, -3), [0.8, 0.8], lit(skin, 0.4), 1.6),
    ]);
}

function spike(stance: Stance, hip: Spot, chest: Spot, share: number): Piece {
    const root: Spot = [hip[0] + (chest[0] - hip[0]) * share - 6, 0, hip[2] + (chest[2] - hip[2]) * share];
    return stance.limb(root, [root[0] - 7, 0, root[2] + 6], [2.2, 0.3], '#d8d2b8', stance.side === 'front' ? -5 : 6);
}

function capePieces(stance: Stance, hip: Spot, chest: Spot, color: string): Piece[] {
    // The corners go round the outline, shoulders first and then the hem from right to left.
    // Another order would make the edges cross.
    const points: Spot[] = [
        [chest[0] - 4, 8, chest[2] + 5],
        [chest[0] - 4, -8, chest[2] + 5],
        [hip[0] - 10, -11, hip[2] - 8],
        [hip[0] - 12, 0, hip[2] - 12],
        [hip[0] - 10, 11, hip[2] - 8],
    ];
    const middle: Spot = [chest[0] - 7, 0, (chest[2] + hip[2]) / 2];
    const fold: Spot[] = [
        [chest[0] - 5, 1, chest[2] + 4],
        [hip[0] - 12, -2, hip[2] - 11],
        [hip[0] - 12, 3, hip[2] - 11],
    ];
    const svg =
        polygon(
            points.map((point) => stance.screen(point)),
            { fill: color, stroke: color, width: 3, more: 'stroke-linejoin="round"' },
        ) +
        polygon(
            fold.map((point) => stance.screen(point)),
            { fill: lit(color, -0.3) },
        );
    // The whole cape has a single depth: -4 puts it behind the trunk from the front, and 9 puts it
    // over the back from behind.
    return [{ near: stance.near(middle) + (stance.side === 'front' ? -4 : 9), svg }];
}

function arms({ stance, chest, hands }: Body, { coat, skin, boots, fighting, accent, bulk = 1 }: Outfit): Piece[] {
    return hands.flatMap((hand, i) => {
        const left = i === 0 ? 1 : -1;
        // bulk moves the shoulder outwards while the hand stays where the pose puts it, so the
        // reach changes with it. At bulk 1 a shooter's left hand at rest is about 17.9 away,
        // within the 20.5 of the whole arm.
        const shoulder: Spot = [chest[0], 9.6 * left * bulk, chest[2] + 1];
        const elbow = joint(shoulder, hand, BONES.upperArm, BONES.forearm, [-0.3, left * 0.7, -1]);
        // Depth grows from shoulder to hand, so that the hand covers the cuff. Claw fighters have
        // bare forearms and hands, the others sleeves, and gloves in the colour of the boots. Only
        // the left arm gets the accent band.
        return [
            stance.limb(shoulder, elbow, [4.2 * bulk, 3.3], coat, 2),
            stance.limb(elbow, hand, [3.2, 2.5], fighting === 'claw' ? skin : coat, 3),
            stance.ball(hand, 2.9, fighting === 'claw' ? skin : boots, 3.6),
            ...(i === 0
                ? [
                      stance.limb(
                          shoulder,
                          [shoulder[0] + (elbow[0] - shoulder[0]) * 0.3, shoulder[1], shoulder[2] - 3],
                          [4.4 * bulk, 4.2],
                          accent,
                          2.1,
                      ),
                  ]
                : []),
        ];
    });
}

/** Degrees by which the head of somebody who falls goes with his body. */
function tiltOf([fromX, fromY]: Point, [x, y]: Point): number {
    const angle = (Math.atan2(x - fromX, fromY - y) / Math.PI) * 180;
    // Up to 25 degrees the head stays upright, and from 50 it follows the body fully. In between
    // the share grows: at 37.5 it is half, which gives 18.75.
    return angle * Math.min(Math.max(Math.abs(angle) / 25 - 1, 0), 1);
}

function head({ stance, head, chest }: Body, outfit: Outfit): Piece[] {
    const { skin, hair, head: gear, accent, eyes, coat, plates } = outfit;
    const [x, y] = stance.screen(head);
    const front = stance.side === 'front';
    // A portrait takes over completely: head gear, hair, eyes and accent of the outfit have no
    // effect in this branch.
    if (outfit.portrait) {
        const { head: drawn, fall } = heroHead(outfit.portrait, front, [x, y], tiltOf(stance.screen(chest), [x, y]));
        // A second drawing, when heroHead gives one, goes far behind the head from the front, and
        // from behind gets 5, just under the head's 6.
        return [
            { near: stance.near(head) + 6, svg: drawn },
            ...(fall ? [{ near: stance.near(head) + (front ? -16 : 5), svg: fall }] : []),
        ];
    }
    const face = front ? faceOf(x, y, skin, eyes) : '';
    const round = (color: string) => around(0.36, 0.26, 0.8, lit(color, 0.32), color, lit(color, -0.5));
    const skull = ellipse(x, y, 7, 7.8, { fill: round(front ? skin : hair) });
    // The shapes are all built and [gear] picks one. They are placed by the screen point alone, so
    // they keep upright when the body falls. A helmet takes the colour of the plates and a hood
    // that of the cape, and both fall back to the coat.
    const worn = {
        none: path(
            front
                ? `M${x - 7.2} ${y}q-.6 -9 7.4 -9q7.6 0 7 8.6q-3 -4.6 -7 -4.4q-4.6 -.4 -7.4 4.8z`
                : `M${x - 7.4} ${y + 3}q-1 -12 7.4 -12q8.4 0 7.4 12q-7 4 -14.8 0z`,
            { fill: round(hair) },
        ),
        helmet:
            path(
                `M${x - 8.6} ${y + 1}q-1 -11.5 8.6 -11.5q9.6 0 8.6 11.5${front ? 'q-4 -3 -8.6 -3q-4.6 0 -8.6 3z' : 'q-2 6 -8.6 6q-6.6 0 -8.6 -6z'}`,
                { fill: round(plates ?? coat) },
            ) +
            path(`M${x - 8.8} ${y + 0.9}q4 -3.1 8.8 -3.1q4.8 0 8.8 3.1`, {
                stroke: lit(plates ?? coat, front ? 0.35 : -0.3),
                width: 1.3,
            }) +
            (front
                ? rect(x - 5.4, y - 6.4, 10, 3.4, { fill: '#1b2126', round: 1.6 }) +
                  rect(x - 4.6, y - 5.8, 4, 1.4, { fill: faint('#9fe0ff', 0.9), round: 0.7 })
                : ''),
        hood: path(
            front
                ? `M${x - 9} ${y + 7}q-3 -18 9 -18q12 0 9.4 18l-4 1q3 -13 -5.6 -13q-7.6 0 -5.4 13z`
                : `M${x - 9} ${y + 8}q-3 -19.5 9 -19.5q12 0 9 19.5q-9 3 -18 0z`,
            { fill: round(outfit.cape ?? coat) },
        ),
        goggles:
            path(
                `M${x - 7.4} ${y - 1}q0 -8.5 7.4 -8.5q7.4 0 7.4 8.5${front ? 'q-7 -4 -14.8 0z' : 'v4q-7 4 -14.8 0z'}`,
                { fill: round(hair) },
            ) +
            (front
                ? rect(x - 7.4, y - 4, 14.6, 4.2, { fill: '#2a2f33', round: 2 }) +
                  rect(x - 6.4, y - 3.2, 5.4, 2.6, { fill: accent, round: 1.2 }) +
                  rect(x + 0.2, y - 3.2, 5.4, 2.6, { fill: accent, round: 1.2 })
                : ''),
    }[gear];
    // One piece for all three, so that no arm or weapon can slip between skull, face and gear.
    return [{ near: stance.near(head) + 3, svg: skull + face + worn }];
}

/** Faces look to the lower left like the rest of the figure. */
function faceOf(x: number, y: number, skin: string, eyes: string | undefined): string {
    const eye = (at: number): string =>
        eyes
            ? ellipse(x + at, y + 0.8, 2.4, 1.9, { fill: faint(eyes, 0.4) }) +
              ellipse(x + at, y + 0.8, 1.3, 1.1, { fill: lit(eyes, 0.5) })
            : ellipse(x + at, y + 0.9, 0.95, 1.25, { fill: '#1a1512' });
    // The eyes at -4 and 1.2 centre on -1.4, left of the skull's middle. Whoever has light in his
    // eyes also gets an open mouth with a line of teeth instead of a closed one.
    return [
        path(`M${x + 1} ${y + 7.6}q6 -1 5.8 -8q-2 5 -5.8 8z`, { fill: lit(skin, -0.35), opacity: 0.6 }),
        eye(-4),
        eye(1.2),
        eyes
            ? ellipse(x - 1.8, y + 4.9, 2.4, 1.7, { fill: '#2a0f0c' }) +
              path(`M${x - 3.6} ${y + 4}h3.6`, { stroke: '#d8d2b8', width: 0.8 })
            : path(`M${x - 3.6} ${y + 4.9}h3.4`, { stroke: lit(skin, -0.55), width: 0.9 }),
    ].join('');
}
