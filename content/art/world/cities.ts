import type { Drawing } from '#tools/ui/drawing';
import { building, MIDDLE } from '../building/building';
import { type PieceName, pieces } from '../city/pieces';
import { guardTower, wall } from '../solid/defence';
import { shadows } from '../solid/ground';
import { glow, pool } from '../solid/light';
import { arrange, flatten, type Solids } from '../solid/solid';
import { project } from '../solid/space';
import { blur, group, type Point, polygon } from '../svg';
import { inEvening } from './evening';

/** From one block of a city to the next. */
const PITCH = 160;

/** A piece of the player's own city, or the number of one of its buildings. */
type Block = PieceName | number | '.';

interface Plan {
    /** Pixels of the map to a unit of the drawings. */
    scale: number;
    /** Rows run to the lower right, the next one lies to its lower left. */
    blocks: readonly (readonly Block[])[];
    /** The height of the wall around it, if it has one. */
    wall?: number;
    /** Room above the ground, in units: high houses need more. */
    air?: number;
}

const [HALL, BANK, MARKET, LAB, FORGE] = [320001, 330001, 320003, 320002, 320005];

/** Cities of the world, by their kind. All are built from what the player knows of his own. */
const plans = {
    首府: {
        scale: 0.5,
        wall: 46,
        air: 190,
        blocks: [
            ['ruin_row', 'ruin_tower', 'ruin_hall', 'ruin_tower', 'ruin_row', 'ruin_tower'],
            ['ruin_tower', 'shops', 'tenement', 'ruin_tower', 'court', 'ruin_row'],
            ['ruin_hall', 'tenement', LAB, BANK, 'tenement', 'ruin_tower'],
            ['ruin_tower', 'ruin_row', HALL, 'park', 'shops', 'ruin_row'],
            ['ruin_row', 'court', 'shops', 'tenement', 'ruin_row', 'garages'],
            ['ruin_tower', 'ruin_row', 'garages', 'ruin_row', 'ruin_tower', 'army'],
        ],
    },
    主城: {
        scale: 0.46,
        wall: 38,
        air: 130,
        blocks: [
            ['tenement', 'shops', 'tenement', 'cottages'],
            ['shops', BANK, HALL, 'court'],
            ['garages', 'park', MARKET, 'tenement'],
            ['army', 'shops', 'cottages', 'gardens'],
        ],
    },
    钻石城: {
        scale: 0.46,
        air: 140,
        blocks: [
            ['tenement', BANK, 'shops'],
            ['shops', LAB, 'court'],
            ['cottages', 'shops', 'park'],
        ],
    },
    物资站: {
        scale: 0.44,
        air: 110,
        blocks: [
            ['containers', 'garages'],
            ['solar', 'containers'],
        ],
    },
    要塞: {
        scale: 0.42,
        wall: 40,
        air: 90,
        blocks: [
            ['army', 'garages'],
            ['tents', 'army'],
        ],
    },
    // In each homeland people live from something else.
    城镇_1: {
        scale: 0.42,
        air: 80,
        blocks: [
            ['cottages', 'shops'],
            ['gardens', 'cottages'],
        ],
    },
    城镇_2: {
        scale: 0.42,
        air: 80,
        blocks: [
            ['shops', 'tenement'],
            ['solar', 'shops'],
        ],
    },
    城镇_3: {
        scale: 0.42,
        air: 80,
        blocks: [
            [FORGE, 'tenement'],
            ['garages', 'containers'],
        ],
    },
    据点_1: { scale: 0.52, air: 70, blocks: [['cottages']] },
    据点_2: { scale: 0.52, air: 70, blocks: [['shops']] },
    据点_3: { scale: 0.52, air: 70, blocks: [['containers']] },
} satisfies Record<string, Plan>;

export type CityKind = keyof typeof plans;
export const cityKinds = Object.keys(plans) as CityKind[];

function drawBlock(block: Block): string {
    if (block === '.') return '';
    if (typeof block === 'number')
        return group(`transform="translate(${-MIDDLE[0]} ${-MIDDLE[1]})"`, building(block, 2).body);
    const solids = flatten(pieces[block]());
    const isGround = ({ max }: (typeof solids)[number]): boolean => max[2] < 0;
    return (
        solids
            .filter(isGround)
            .map(({ svg }) => svg)
            .join('') +
        shadows(solids) +
        arrange(solids.filter((solid) => !isGround(solid)))
    );
}

/** The two sides that stand behind the houses, or the two before them. */
function walls(side: number, height: number, isNear: boolean): string {
    const [from, to] = [-side / 2, side / 2];
    const towers = isNear
        ? [
              [to, from],
              [from, to],
              [to, to],
          ]
        : [[from, from]];
    const far = isNear ? to : from;
    const stretches: Solids = [wall([from, far], side, 'x', height), wall([far, from], side, 'y', height)];
    const corners = towers.map(([x, y]) => [
        guardTower([x! - 13, y! - 13], height + 26),
        glow([x!, y!, height + 30], 14),
    ]);
    // A tower stands in the wall, and so before what is drawn of it.
    return [stretches, ...corners].map((part) => arrange(flatten(part))).join('');
}

const square = (half: number): Point[] =>
    [
        [-half, -half],
        [half, -half],
        [half, half],
        [-half, half],
    ].map(([x, y]) => project([x!, y!, 0]));

export interface CityDrawing extends Drawing {
    /** The point of the drawing that stands where the city lies on the map. */
    foot: readonly [x: number, y: number];
}

/** A city as the map shows it, around its middle. */
export function cityPicture(kind: CityKind): CityDrawing {
    const { scale, blocks, wall: height = 0, air = 0 } = plans[kind] as Plan;
    const side = blocks.length * PITCH + (height ? 40 : 0);
    const first = (-(blocks.length - 1) * PITCH) / 2;
    const placed = blocks
        .flatMap((row, j) => row.map((block, i) => ({ block, x: first + i * PITCH, y: first + j * PITCH })))
        .toSorted((a, b) => a.x + a.y - b.x - b.y)
        .map(({ block, x, y }) =>
            group(`transform="translate(${project([x + 4, y + 4, 0]).join(' ')})"`, drawBlock(block)),
        );
    const [halfWidth, below] = [side + 60, side / 2 + 40];
    const above = side / 2 + air + 30;
    const place = `transform="scale(${scale}) translate(${halfWidth} ${above})"`;
    const city = {
        width: 2 * halfWidth * scale,
        height: (above + below) * scale,
        foot: [halfWidth * scale, above * scale],
        body: group(
            place,
            blur(14, polygon(square(side / 2 + 12), { fill: '#1c1d1c', opacity: 0.75 })),
            pool([0, 0], side * 0.62, '#ffb04a', 0.22).svg,
            height ? walls(side, height, false) : '',
            ...placed,
            height ? walls(side, height, true) : '',
        ),
    } as const;
    const inDusk = inEvening(city, 'stone');
    // People live here: their lamps lie on the roofs.
    return { ...inDusk, body: inDusk.body + group(place, pool([0, 0], side * 0.5, '#ffb45a', 0.3).svg) };
}
