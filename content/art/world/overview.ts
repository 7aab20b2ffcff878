/*
 * Draws the whole world map as one small picture, and its roads as a second picture of equal size
 * to lie over it. Both work in the map's own units and let scaled bring them to a width of 1440.
 * In overview the blurred ground comes first, then the sea and the banks with sharp edges, and
 * inEvening changes the finished land last; the roads do not pass through it.
 */
import { type Ground, groundOf, GROUNDS } from '#content/map/world/ground';
import { world } from '#content/map/world/index';
import { roadPoints } from '#content/map/world/roadPoints';
import type { Drawing } from '#tools/ui/drawing';
import { blur, down, group, path, rect } from '../svg';
import { inEvening } from './evening';
import { groundColor } from './ground';
import { waterIn } from './water';

/** The width of the whole world as a picture. */
const WIDTH = 1440;
const { grid, roads, water } = world;
const SCALE = WIDTH / grid.mapWidth;
const WATER = '#1d3c49';
const HEIGHT = grid.mapHeight * SCALE;

/** Cells as one shape, a little larger than they are: they must leave no gaps. */
function cells(isWanted: (cell: number) => boolean, reach = 1.06): string {
    // At a reach of 1 neighbouring diamonds would only touch, and hairlines could show between
    // them. The glow along the coast asks for 1.6, so that it spills over the sea.
    const [halfWidth, halfHeight] = [(grid.tilewidth / 2) * reach, (grid.tileheight / 2) * reach];
    const shapes: string[] = [];
    for (let cell = 0; cell < grid.cells; cell++) {
        if (!isWanted(cell)) continue;
        const { x, y } = grid.middle(cell);
        shapes.push(
            `M${x - halfWidth} ${y}l${halfWidth} ${-halfHeight}l${halfWidth} ${halfHeight}l${-halfWidth} ${halfHeight}z`,
        );
    }
    return shapes.join('');
}

function shores(): string[] {
    // 0 and 15 leave no remainder and drop out. 15 is open water, which overview fills as whole
    // cells; what is left, such as 6, gets its own shape from waterIn.
    const banks = Array.from({ length: grid.cells }, (_, cell) => cell).filter((cell) => water.under(cell) % 15);
    return banks.map((cell) => {
        const { x, y } = grid.middle(cell);
        return waterIn(water.under(cell), [x, y], WATER);
    });
}

/**
 * Blurs and stroke widths inside are scaled as well, so a road of 22 is 22 map units wide.
 */
const scaled = (...content: string[]): string => group(`transform="scale(${SCALE})"`, ...content);

/** The whole country from above, for small maps. */
export function overview(): Drawing {
    const groundAt = groundOf(world);
    const isSea = (cell: number): boolean => water.under(cell) === 15;
    // Each kind walks through all cells once, and its cells become a single path.
    const layer = (kind: Ground): string =>
        path(
            cells((cell) => groundAt(cell) === kind),
            { fill: groundColor(kind) },
        );
    const land = {
        width: WIDTH,
        height: HEIGHT,
        body: [
            rect(0, 0, WIDTH, HEIGHT, { fill: down('#152a35', '#1b3643', '#12242e') }),
            scaled(
                blur(
                    160,
                    path(
                        cells((cell) => !isSea(cell), 1.6),
                        { fill: '#3d6f7a', opacity: 0.5 },
                    ),
                ),
                blur(34, ...GROUNDS.map(layer)),
                // The coast, lakes and rivers keep their edges.
                path(cells(isSea), { fill: WATER }),
                ...shores(),
            ),
        ].join(''),
    };
    return inEvening(land, 'summer');
}

/** Its roads, to lie over it. */
export function overviewRoads(): Drawing {
    const lines = [...roads.ways.values()].map((way) => {
        // The points come as one flat list of x and y: 1, 2, 3, 4 becomes M1 2L3 4.
        const points = roadPoints(grid, way);
        const pairs = Array.from({ length: points.length / 2 }, (_, i) => `${points[2 * i]} ${points[2 * i + 1]}`);
        return `M${pairs.join('L')}`;
    });
    return {
        width: WIDTH,
        height: HEIGHT,
        body: scaled(path(lines.join(''), { stroke: '#d9cda8', width: 22, opacity: 0.32 })),
    };
}
