/*
 * Draws a round opening by laying ever smaller ellipses around X and Y over a wall of plates, then
 * fills it with light and gems. The open door stands to the right, and a wide glow over it all
 * ties the parts together before the edges fade. The random numbers serve only the heap; the rest
 * follows from the constants.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { random } from '../random';
import { around, blur, down, ellipse, group, num, path, type Point, polygon, rect } from '../svg';

const [WIDTH, HEIGHT] = [750, 560];
const [X, Y, RADIUS] = [375, 236, 176];
const PAGE = '#1b2025';
const GEM = '#d8324a';

/** The treasury of a force: a round door in a wall of steel, open on what has come together behind it. */
export function vault(): Drawing {
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            wall(),
            ellipse(X, Y, RADIUS + 46, RADIUS + 46, { fill: '#0b0e12' }),
            ellipse(X, Y, RADIUS + 40, RADIUS + 40, { fill: down('#8b98a4', '#4a5560', '#232a32') }),
            ...ring(24, RADIUS + 26, 7, '#c8a45c'),
            ellipse(X, Y, RADIUS + 12, RADIUS + 12, { fill: '#0b0e12' }),
            ellipse(X, Y, RADIUS, RADIUS, {
                fill: around(0.5, 0.62, 0.62, '#fff0b8', '#f0b04a', '#7a4a1e', '#20150e'),
            }),
            ...heap(),
            door(),
            ellipse(X, Y + 40, 420, 300, { fill: around(0.5, 0.5, 0.5, faint('#ffcf7a', 0.34), faint('#ffcf7a', 0)) }),
            floor(),
            rect(0, HEIGHT - 150, WIDTH, 150, { fill: down(faint(PAGE, 0), [0.85, PAGE], PAGE) }),
            rect(0, 0, WIDTH, 90, { fill: down(faint('#05080e', 0.8), faint('#05080e', 0)) }),
        ].join(''),
    };
}

/** Plates with rivets, lit from the door. */
function wall(): string {
    // Six columns of 125 and five rows of 112 fill 750 by 560 exactly, so another size of the
    // picture needs other plates.
    const plates = Array.from({ length: 30 }, (_, i) => {
        const [x, y] = [(i % 6) * 125, Math.floor(i / 6) * 112];
        // 1 at the centre of the door, falling to 0 at a distance of 460; the limit keeps it from
        // going negative. The plate at the top left is about 361 away, so it gets 0.215 and takes
        // 16 percent of the warm colour.
        const near = 1 - Math.min(Math.hypot(x + 62 - X, y + 56 - Y) / 460, 1);
        const color = mix('#1a2027', '#6a5a40', near * 0.75);
        const rivets = [
            [10, 10],
            [115, 10],
            [10, 102],
            [115, 102],
        ].map(([dx, dy]) => ellipse(x + dx!, y + dy!, 3, 3, { fill: lit(color, 0.35) }));
        // A plate is 3 smaller than its cell both ways, and the dark ground between plates shows
        // as the joint.
        return (
            rect(x + 1.5, y + 1.5, 122, 109, { fill: down(lit(color, 0.1), color, lit(color, -0.25)), round: 3 }) +
            rivets.join('')
        );
    });
    return rect(0, 0, WIDTH, HEIGHT, { fill: '#0d1115' }) + plates.join('');
}

function ring(count: number, far: number, size: number, color: string): string[] {
    return Array.from({ length: count }, (_, i) => {
        // Starts at the right and runs clockwise, as y grows downwards: 24 rivets stand 15 degrees
        // apart.
        const angle = (i * 2 * Math.PI) / count;
        const [x, y] = [X + Math.cos(angle) * far, Y + Math.sin(angle) * far];
        return (
            ellipse(x, y + 1.5, size, size, { fill: '#0b0e12' }) +
            ellipse(x, y, size - 1.5, size - 1.5, { fill: down(lit(color, 0.5), lit(color, -0.3)) })
        );
    });
}

/**
 * The shape is given in units: from -1 to 1 across, and from -0.75 down to the point at 1. The
 * size is therefore half of the width.
 */
function gem(x: number, y: number, size: number, turn: number, color: string): string {
    // Scales the points themselves and not the group, so the outline stays 3 wide on small and
    // large stones alike.
    const at = (...points: Point[]): Point[] => points.map(([dx, dy]): Point => [dx * size, dy * size]);
    const face = (shade: number, ...points: Point[]): string => polygon(at(...points), { fill: lit(color, shade) });
    // The six faces fill the outline's shape without gaps, so only the outer half of its stroke
    // remains visible. The shades turn with the stone.
    return group(
        `transform="translate(${num(x)} ${num(y)}) rotate(${num(turn)})"`,
        polygon(at([-1, -0.25], [-0.55, -0.75], [0.55, -0.75], [1, -0.25], [0, 1]), {
            fill: '#2a0a12',
            stroke: '#2a0a12',
            width: 3,
        }),
        face(0.55, [-0.55, -0.75], [0.55, -0.75], [0.4, -0.25], [-0.4, -0.25]),
        face(0.3, [-1, -0.25], [-0.55, -0.75], [-0.4, -0.25]),
        face(-0.05, [0.55, -0.75], [1, -0.25], [0.4, -0.25]),
        face(0.12, [-1, -0.25], [-0.4, -0.25], [0, 1]),
        face(-0.12, [-0.4, -0.25], [0.4, -0.25], [0, 1]),
        face(-0.42, [0.4, -0.25], [1, -0.25], [0, 1]),
    );
}

/** Diamonds, higher in the middle; the nearest lie before the door. */
function heap(): string[] {
    const chance = random(21);
    const stones = Array.from({ length: 120 }, (_, i) => {
        // From 0 for the first stone to 1 for the last; 119 is the count less one, and both must
        // change together. Later stones are larger, lie lower and cover the earlier ones.
        const depth = i / 119;
        const wide = 150 + depth * 130;
        // The sum of two random numbers lies mostly near 1, so the stones gather in the middle and
        // grow rare towards the sides.
        const x = (chance() + chance() - 1) * wide;
        // How high the heap may rise here: a parabola that reaches 0 at the edge. At the back it
        // is 96 in the middle and 72 halfway out; at the front the middle has 62.4.
        const top = 96 * (1 - (x / wide) ** 2) * (1 - depth * 0.35);
        // The square keeps most stones low: a chance of 0.5 lifts one by only a quarter of what is
        // allowed.
        return gem(
            X + x,
            Y + 84 + depth * 130 - top * chance() ** 2,
            10 + depth * 13,
            chance() * 90 - 45,
            mix(GEM, ['#ff8a9a', '#a01830', '#f0506a'][i % 3]!, 0.4),
        );
    });
    // A red hill behind the stones, so that gaps between them show more of the heap and not the
    // light of the room.
    const mound = `M${X - 210} ${Y + 200}Q${X - 120} ${Y + 70} ${X} ${Y + 48}Q${X + 120} ${Y + 70} ${X + 210} ${Y + 200}z`;
    return [
        ellipse(X, Y + 226, 300, 26, { fill: '#07090c', opacity: 0.6 }),
        path(mound, { fill: down('#e0506a', '#8a1c30', '#4a0f1c') }),
        ...stones,
    ];
}

/** The door itself, seen from the side. */
const door = (): string =>
    group(
        `transform="translate(${X + RADIUS + 34} ${Y})"`,
        ellipse(46, 0, 66, RADIUS + 26, { fill: '#0b0e12' }),
        ellipse(54, 0, 60, RADIUS + 20, { fill: down('#a5b1bc', '#5c6873', '#2a323a') }),
        ellipse(66, 0, 46, RADIUS - 6, { fill: down('#5c6873', '#39434d', '#1d242b') }),
        ellipse(70, 0, 20, 74, { stroke: '#c8a45c', width: 9 }),
        path('M70 -74V74M52 -30L88 30M52 30L88 -30', { stroke: '#c8a45c', width: 7 }),
        ellipse(70, 0, 9, 16, { fill: '#f0d08a' }),
    );

/**
 * The patch of light widens from 300 at a height of 440 to 660 at the lower edge. Like door, this
 * is a constant, so vault() can only run once the module has loaded to its end.
 */
const floor = (): string =>
    blur(6, path(`M${X - 150} 440H${X + 150}L${X + 330} ${HEIGHT}H${X - 330}z`, { fill: '#ffcf7a', opacity: 0.12 }));
