import type { Drawing } from '#tools/ui/drawing';
import { building, MIDDLE } from '../building/building';
import type { Piece } from '../city/piece';
import { type PieceName, pieces } from '../city/pieces';
import { onGround } from '../solid/ground';
import { pool } from '../solid/light';
import { smoke } from '../solid/roofs';
import { inSnow } from '../solid/shapes';
import { flatten } from '../solid/solid';
import { project, type Vec } from '../solid/space';
import { blur, group, type Point, polygon } from '../svg';
import { inEvening } from './evening';
import { drawFence, type Fence } from './fence';
import { fire, FIRE_FOOT } from './fire';
import { districts, settlements } from './settlements';

/** From one block of a city to the next. */
const PITCH = 160;

/** A piece of the player's own city, the number of one of its buildings, or something that stands only out here. */
type Block = PieceName | number | Piece;

interface Plan {
    /** Pixels of the map to a unit of the drawings. */
    scale: number;
    /** Rows run to the lower right, the next one lies to its lower left. */
    blocks: readonly (readonly Block[])[];
    fence?: Fence;
    /** Of a wall. */
    height?: number;
}

const [HALL, BANK, MARKET, LAB, FORGE] = [320001, 330001, 320003, 320002, 320005];
const { school, tanks, warehouse } = districts;

/** A ruin that still burns, on its highest roof. */
const burning =
    (name: PieceName, [x, y, z]: Vec, size: number): Piece =>
    () => {
        const [px, py] = project([x, y, z]);
        const flames = group(
            `transform="translate(${px - FIRE_FOOT[0] * size} ${py - FIRE_FOOT[1] * size}) scale(${size})"`,
            fire.frames[Math.round(z) % fire.frames.length]!.body,
        );
        return [
            pieces[name](),
            pool([x + 30, y + 50], 80, '#ff7a2a', 0.7),
            { min: [x, y, z], max: [x, y, z + 1], svg: flames },
            smoke([x, y, z + 60 * size], 9, '#5d6066'),
        ];
    };
const BURNING_TOWER = burning('ruin_tower', [-40, -40, 92], 0.5);
const BURNING_HALL = burning('ruin_hall', [-26, -36, 32], 0.62);

/** Cities of the world, by their look. Most are built from what the player knows of his own. */
const plans = {
    首府: {
        scale: 0.54,
        fence: 'gatehouses',
        height: 58,
        blocks: [
            ['ruin_row', 'ruin_tower', 'ruin_hall', 'ruin_tower', BURNING_HALL, 'ruin_tower'],
            [BURNING_TOWER, 'shops', 'tenement', 'ruin_tower', 'court', 'ruin_row'],
            ['ruin_hall', 'tenement', LAB, BANK, 'tenement', BURNING_TOWER],
            ['ruin_tower', 'ruin_row', HALL, 'park', 'shops', 'ruin_row'],
            [BURNING_HALL, 'court', 'shops', 'tenement', 'ruin_row', 'garages'],
            ['ruin_tower', 'ruin_row', 'garages', BURNING_TOWER, 'ruin_tower', 'army'],
        ],
    },
    主城: {
        scale: 0.5,
        fence: 'towers',
        height: 54,
        blocks: [
            ['tenement', 'shops', 'tenement', 'cottages'],
            ['shops', BANK, HALL, 'court'],
            ['garages', 'park', MARKET, 'tenement'],
            ['army', 'shops', 'cottages', 'gardens'],
        ],
    },
    钻石城: {
        scale: 0.46,
        blocks: [
            ['tenement', BANK, 'shops'],
            ['shops', LAB, 'court'],
            ['cottages', 'shops', 'park'],
        ],
    },
    物资站: {
        scale: 0.6,
        fence: 'lamps',
        height: 20,
        blocks: [
            [tanks, 'garages'],
            [warehouse, 'containers'],
        ],
    },
    要塞: {
        scale: 0.6,
        fence: 'towers',
        height: 60,
        blocks: [
            ['army', 'garages'],
            ['tents', 'army'],
        ],
    },
    // In each homeland people live from something else.
    城镇_1: {
        scale: 0.56,
        fence: 'lamps',
        height: 18,
        blocks: [
            ['cottages', 'shops'],
            [school, 'cottages'],
        ],
    },
    城镇_2: {
        scale: 0.56,
        fence: 'lamps',
        height: 18,
        blocks: [
            ['shops', 'tenement'],
            ['solar', 'shops'],
        ],
    },
    城镇_3: {
        scale: 0.56,
        fence: 'lamps',
        height: 18,
        blocks: [
            [FORGE, 'tenement'],
            ['garages', 'containers'],
        ],
    },
} satisfies Record<string, Plan>;

export type CityLook = keyof typeof plans | keyof typeof settlements;
const looks: Record<string, Plan> = {
    ...plans,
    ...Object.fromEntries(
        Object.entries(settlements).map(([name, piece]) => [name, { scale: 0.94, fence: 'planks', blocks: [[piece]] }]),
    ),
};
export const cityLooks = Object.keys(looks) as CityLook[];

/** The UI package with its picture and its component. The largest are alone. */
export function cityPackage(look: CityLook): string {
    if (look in settlements) return '世界城池_据点';
    return /^(城镇.*|物资站|要塞)$/.test(look) ? '世界城池_城镇' : `世界城池_${look}`;
}
export const cityIcon = (look: CityLook): string => `ui://${cityPackage(look)}/组件_城池_${look}`;

function drawBlock(block: Block): string {
    if (typeof block === 'number')
        return group(`transform="translate(${-MIDDLE[0]} ${-MIDDLE[1]})"`, building(block, 2).body);
    return onGround(flatten(typeof block === 'string' ? pieces[block]() : block()));
}

const square = (half: number): Point[] =>
    [
        [-half, -half],
        [half, -half],
        [half, half],
        [-half, half],
    ].map(([x, y]) => project([x!, y!, 0]));

/** Around the walls of a city: its shadows, its light, and high above it its smoke and searchlights. */
const [BESIDE, ABOVE, BELOW] = [140, 330, 110];
/** How high most houses are in the picture. */
const HOUSES = 70;
/** The map shows cities larger than they are drawn: what is so small needs fewer pixels than the rest. */
const SHARPNESS = 0.8;

const sideOf = ({ blocks, height }: Plan): number => blocks.length * PITCH + (height ? 40 : 0);

/** Sizes in pixels of the map. */
export interface CityPlace {
    width: number;
    height: number;
    /** The point of the picture that stands where the city lies. */
    foot: readonly [x: number, y: number];
    /** From there to the corners of its yard at both sides; upwards and downwards it is half as far. */
    yard: number;
    /** How high it rises above the ground. */
    rise: number;
}

/** How a city's picture lies on the map. */
export function cityPlace(look: CityLook): CityPlace {
    const plan = looks[look]!;
    const side = sideOf(plan);
    const [besides, above] = [side + BESIDE, side / 2 + ABOVE];
    const sized = (units: number): number => Math.round(units * plan.scale);
    return {
        width: sized(2 * besides),
        height: sized(above + side / 2 + BELOW),
        foot: [sized(besides), sized(above)],
        yard: sized(side),
        rise: sized(HOUSES),
    };
}

/** A city as the map shows it, around its middle. */
export function cityPicture(look: CityLook, isWinter = false): Drawing {
    const plan = looks[look]!;
    const { blocks, scale } = plan;
    const side = sideOf(plan);
    const { width, height, foot } = cityPlace(look);
    const first = (-(blocks.length - 1) * PITCH) / 2;
    const draw = (): string =>
        [
            drawFence(plan, side, false),
            ...blocks
                .flatMap((row, j) => row.map((block, i) => ({ block, x: first + i * PITCH, y: first + j * PITCH })))
                .toSorted((a, b) => a.x + a.y - b.x - b.y)
                .map(({ block, x, y }) =>
                    group(`transform="translate(${project([x + 4, y + 4, 0]).join(' ')})"`, drawBlock(block)),
                ),
            drawFence(plan, side, true),
        ].join('');
    const place = `transform="scale(${SHARPNESS}) translate(${foot.join(' ')}) scale(${scale})"`;
    const inDusk = inEvening(
        {
            width: width * SHARPNESS,
            height: height * SHARPNESS,
            body: group(
                place,
                blur(14, polygon(square(side / 2 + 12), { fill: '#1c1d1c', opacity: 0.75 })),
                pool([0, 0], side * 0.62, '#ffb04a', 0.5).svg,
                isWinter ? inSnow(draw) : draw(),
            ),
        },
        'city',
    );
    // People live here: their lamps lie on the roofs.
    return { ...inDusk, body: inDusk.body + group(place, pool([0, 0], side * 0.5, '#ffb45a', 0.34).svg) };
}
