import type { Drawing } from '#tools/ui/drawing';
import { between, define, group, rect } from '../svg';
import { body } from './clothes';
import { face } from './face';
import { gear } from './gear';
import { hairBefore, hairBehind } from './hair';
import type { PersonLook } from './look';

/** A lamp behind the person's left shoulder draws a warm line along that side. */
const [RIM, RIM_FILTER] = define(
    'filter',
    'x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"',
    [
        '<feOffset in="SourceAlpha" dx="-4.5" dy="2" result="inner"/>',
        '<feComposite in="SourceAlpha" in2="inner" operator="out" result="edge"/>',
        '<feGaussianBlur in="edge" stdDeviation="1.6" result="soft"/>',
        '<feFlood flood-color="#ffc887" flood-opacity=".8"/><feComposite in2="soft" operator="in" result="warm"/>',
        '<feComposite in="warm" in2="SourceAlpha" operator="in" result="rim"/>',
        '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="rim"/></feMerge>',
    ].join(''),
);

/** Large pictures run out at the bottom, wherever they are shown. */
const [FADE, FADE_MASK] = define(
    'mask',
    'maskUnits="userSpaceOnUse" x="0" y="0" width="600" height="720"',
    rect(0, 0, 600, 720, { fill: between([0, 610], [0, 718], '#ffffff', '#000000') }),
);

/** A person from the head to the chest, for large pictures. */
export function portrait(look: PersonLook): Drawing {
    return { width: 600, height: 720, body: FADE_MASK + group(`mask="url(#${FADE})"`, figure(look)) };
}

function figure(look: PersonLook): string {
    return group(
        'transform="translate(300 306) scale(1.32)"',
        RIM_FILTER,
        group(
            `filter="url(#${RIM})"`,
            hairBehind(look),
            body(look),
            group('transform="rotate(-2.5 0 90)"', face(look), hairBefore(look), gear(look)),
        ),
    );
}

/** The same person's head and shoulders in a square, for icons. */
export function head(look: PersonLook, size = 120): Drawing {
    return {
        width: size,
        height: size,
        body: `<svg width="${size}" height="${size}" viewBox="104 84 392 392">${figure(look)}</svg>`,
    };
}
