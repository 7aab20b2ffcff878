import type { Drawing } from '#tools/ui/drawing';
import { clip, group, line, path } from '../svg';
import { shadows, slab } from '../solid/ground';
import { beam, lamp } from '../solid/light';
import { flag, planter } from '../solid/props';
import { arrange, flatten } from '../solid/solid';
import { project } from '../solid/space';
import { barracks } from './barracks';
import { flats } from './flats';
import { halls } from './halls';
import { materials } from './materials';
import { nightlife } from './nightlife';
import { shelters } from './shelters';
import { shops } from './shops';
import { works } from './works';
import { workshops } from './workshops';
import type { Plan } from './plan';

const plans: Record<number, Plan> = {
    ...materials,
    ...works,
    ...shops,
    ...nightlife,
    ...shelters,
    ...flats,
    ...barracks,
    ...halls,
    ...workshops,
};

export const buildingIds = Object.keys(plans).map(Number);

/** Where the slab begins and ends on both axes. */
const [FROM, TO] = [-78, 70];
const TOP = `${line([project([FROM, FROM, 0]), project([TO, FROM, 0]), project([TO, TO, 0]), project([FROM, TO, 0])])}z`;

/** How often a building grows on its way to the last level. */
export const GROWN = 3;

export const [WIDTH, HEIGHT] = [330, 320];
/** Where the middle of the slab lies in the picture. */
export const MIDDLE = [165, 236] as const;

/** All buildings have pictures of the same size, whose slabs cover each other. */
const onLot = (...content: string[]): Drawing => ({
    width: WIDTH,
    height: HEIGHT,
    body: group(`transform="translate(${MIDDLE.join(' ')})"`, ...content),
});

function planOf(id: number): Plan {
    const plan = plans[id];
    if (!plan) throw new Error(`no building ${id}`);
    return plan;
}

/** A building as it stands in the city, grown 0 to 3 times; without its smoke where that is to drift. */
export function building(id: number, grown = 0, smokes = true): Drawing {
    const { solids: draw, ground } = planOf(id);
    const solids = flatten(draw(grown)).filter(({ moving }) => smokes || moving?.kind !== 'smoke');
    return onLot(slab(FROM, TO, ground).svg, clip(TOP, shadows(solids)), arrange(solids));
}

/** What moves on a building, with its place in the building's picture. */
export function movingOn(id: number, grown: number) {
    return flatten(planOf(id).solids(grown)).flatMap(({ moving, min }) => {
        const [x, y] = project(min);
        return moving ? { ...moving, x: x + MIDDLE[0], y: y + MIDDLE[1] } : [];
    });
}

/** What a building's stars (1 to 5) add along its street sides; drawn over any building. */
export function honours(star: number): Drawing {
    const solids = flatten([
        [lamp([-68, 62]), lamp([60, -66])],
        star > 1 ? [planter([-50, 62], 'x'), planter([62, -46], 'y')] : [],
        star > 2 ? [planter([20, 62], 'x'), planter([62, 20], 'y')] : [],
        star > 3 ? [flag([64, 64, 0], 34, GOLD), flag([-14, 65, 0], 28, GOLD), flag([65, -8, 0], 28, GOLD)] : [],
        star > 4 ? [beam([-74, 66, 0], 5), beam([66, -74, 0], -5)] : [],
    ]);
    return onLot(kerbLights(star), arrange(solids));
}

const GOLD = '#e0992e';

/** Lights in the kerb along both streets, one on each side for each star. */
function kerbLights(star: number): string {
    const light = (i: number, share: number): number => FROM + ((i + share) / 5) * (TO - FROM);
    const lights = Array.from({ length: star }, (_, i) => [
        line([project([light(i, 0.2), TO, -3]), project([light(i, 0.8), TO, -3])]),
        line([project([TO, light(i, 0.2), -3]), project([TO, light(i, 0.8), -3])]),
    ]);
    return path(lights.flat().join(''), { stroke: '#ffd27a', width: 2.4 });
}
