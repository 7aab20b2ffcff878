import type { Drawing } from '#tools/ui/drawing';
import { heroes } from '#content/ref/_heroes';
import { resized } from '../resized';
import { between, define, group, mirrored, rect, type Point } from '../svg';
import { neck } from './clothes';
import { eyes } from './eyes';
import { WORN } from './gear';
import { hairBefore, hairBehind } from './hair';
import { face } from './head';
import { blend, dusk, halo, rimmed, volume } from './light';
import type { PersonLook } from './look';
import { everybody, type people, type PersonName } from './people';
import { DEAD_MOON, deadStreet, framed } from './place';
import { RIMS, signOfRank } from './rank';
import { heroSitters, otherSitters, type Sitter } from './sitters';

const [WIDTH, HEIGHT] = [600, 720];
/** Faces are smooth: nobody sees that their files keep less. */
const QUALITY = 72;

const sitters: Record<PersonName, (look: PersonLook) => Sitter> = { ...heroSitters, ...otherSitters };
const qualityOf = (name: PersonName): number => Object.values(heroes).find(({ look }) => look === name)?.quality ?? 0;

/** Large pictures run out at the bottom, wherever they are shown. */
const [FADE, FADE_MASK] = define(
    'mask',
    `maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}"`,
    rect(0, 0, WIDTH, HEIGHT, { fill: between([0, 590], [0, 718], '#ffffff', [0.3, '#d8d8d8'], '#000000') }),
);

/** A person from the head to the chest, for large pictures; on request in the moment of a blink. */
export function portrait(name: PersonName, blinks = false): Drawing {
    const body = FADE_MASK + group(`mask="url(#${FADE})"`, figure(name, blinks));
    return { width: WIDTH, height: HEIGHT, quality: QUALITY, body };
}

/** Where a hero is at home, to stand behind his large picture: out of focus, so a small one will do. */
export const home = (name: keyof typeof people): Drawing =>
    resized({ width: WIDTH, height: HEIGHT, body: placeOf(name, 0.2) }, 225);

/** Where the dead are met. */
export const deadHome = (): Drawing =>
    resized({ width: WIDTH, height: HEIGHT, body: framed(deadStreet, DEAD_MOON, 0, 0.3) }, 225);

/** The same person in his place, in the colours of his quality and under its sign, for cards. */
export function card(name: keyof typeof people): Drawing {
    const content = placeOf(name, 0.55) + signOfRank(qualityOf(name)) + figure(name);
    return partOf(180, 216, [62, 66], 0.378, content);
}

/** Head and shoulders in a square, for icons. */
export const head = (name: PersonName, size = 120): Drawing =>
    partOf(size, size, [118, 84], size / 364, figure(name, false, false));

/** A part of the large picture, so much smaller: what is filtered must not lie outside of what is drawn. */
const partOf = (width: number, height: number, [x, y]: Point, scale: number, content: string): Drawing => ({
    width,
    height,
    partOf: { width: WIDTH * scale, height: HEIGHT * scale, x: x * scale, y: y * scale },
    body: group(`transform="scale(${scale})"`, content),
});

function placeOf(name: keyof typeof people, tint: number): string {
    const { place, lamp, mirror } = heroSitters[name](everybody[name]);
    const drawn = framed(place, lamp, qualityOf(name), tint);
    return mirror ? mirrored(WIDTH, drawn) : drawn;
}

/** From back to front: things behind him, clothes, head, what he holds, night and lamp, and one rim around all. */
function figure(name: PersonName, blinks = false, isWhole = true): string {
    const look: PersonLook = { ...everybody[name], blinks };
    const { woman, gear = [], hairCut, hair } = look;
    const sitter = sitters[name](look);
    const { lamp, tilt = 0, mirror, low = 0, width = woman ? 0.87 : 1, behind = '', wears, holds = '', rim } = sitter;
    const worn = gear.map((one) => WORN[one]);
    const on = (isLow: boolean): string[] => worn.filter((one) => !!one.low === isLow).map((one) => one.draw(look));
    const brim = worn.find((one) => one.brim)?.brim;
    const [x, y, color] = lamp;
    const nodding = `transform="rotate(${tilt} 6 90)"`;
    const shoulders = `transform="translate(8 ${low - 12}) rotate(${-tilt * 0.7} 0 210) scale(${width} 1) translate(-8 0)"`;
    const drawn = group(
        'transform="translate(294 306) scale(1.2)"',
        rimmed(
            rim ?? RIMS[qualityOf(name)]!,
            [
                isWhole ? behind : '',
                group(nodding, volume(10, hairBehind(hairCut, hair))),
                group(shoulders, neck(look), wears),
                group(
                    nodding,
                    volume(12, face(look, brim), '#5a1c3c'),
                    eyes(look),
                    ...on(true),
                    volume(9, hairBefore(hairCut, hair)),
                    ...on(false),
                ),
                isWhole ? holds : '',
                isWhole ? dusk : '',
                blend('overlay', halo(x, y, 280, color, 0.5)),
            ].join(''),
        ),
    );
    return mirror ? mirrored(WIDTH, drawn) : drawn;
}
