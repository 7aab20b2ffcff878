import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { figureClip, FOOT } from '../figure/figure';
import type { Outfit } from '../figure/outfit';
import { outfits } from '../figure/outfits';
import { group } from '../svg';

/** People are a little larger than their doors, or nobody would see them. */
const SCALE = 0.36;
/** What of a figure's drawing is used: the room around its feet. */
const [HALF, UP, DOWN] = [34, 84, 14];

const civilian = (coat: string, trousers: string, more: Partial<Outfit> = {}): Outfit => ({
    fighting: 'slash',
    weapon: 'none',
    head: 'none',
    skin: '#d9a679',
    hair: '#3a2a20',
    coat,
    trousers,
    boots: '#2a2622',
    accent: coat,
    bulk: 0.9,
    ...more,
});

const people = {
    worker: civilian('#c9803a', '#4a5563', { head: 'helmet', plates: '#e0b33a' }),
    trader: civilian('#5f7f86', '#5a4a3a', { pack: '#8a6a48', hair: '#6d4a2c' }),
    mother: civilian('#9a4f4a', '#3f3a46', { tails: true, hair: '#5a3a24' }),
    courier: civilian('#7d8a4a', '#3d4450', { head: 'hood', pack: '#5f6d74' }),
    soldier: outfits.infantry,
    infected: outfits.infected,
    claw: outfits.claw,
};
export type Person = keyof typeof people;

/** Where somebody walks to, as the map shows it. */
export type Way = 'left_down' | 'right_down' | 'right_up' | 'left_up';
const WAYS: Record<Way, { side: 'front' | 'back'; mirrored: boolean }> = {
    left_down: { side: 'front', mirrored: false },
    right_down: { side: 'front', mirrored: true },
    right_up: { side: 'back', mirrored: false },
    left_up: { side: 'back', mirrored: true },
};

/** The feet stand here in the picture. */
export const FEET = [HALF * SCALE, UP * SCALE] as const;

const small = ({ body }: Drawing, mirrored: boolean): Drawing => ({
    width: 2 * HALF * SCALE,
    height: (UP + DOWN) * SCALE,
    body: group(
        `transform="scale(${SCALE}) translate(${HALF} ${UP}) scale(${mirrored ? -1 : 1} 1) translate(${-FOOT[0]} ${-FOOT[1]})"`,
        body,
    ),
});

function clipOf(person: Person, way: Way): ClipDrawing {
    const { side, mirrored } = WAYS[way];
    const { frames, ms } = figureClip(people[person], 'move', side);
    return { ms, frames: frames.map((frame) => small(frame, mirrored)) };
}

/** "worker_left_down" and so on: everybody on his way. */
export const peopleClips: Record<string, () => ClipDrawing> = Object.fromEntries(
    (Object.keys(people) as Person[]).flatMap((person) =>
        (Object.keys(WAYS) as Way[]).map((way) => [`${person}_${way}`, () => clipOf(person, way)]),
    ),
);
