/** A colour as `#rrggbb` or `#rrggbbaa`, or a gradient. */
export type Paint = string | Gradient;

interface Gradient {
    tag: 'linearGradient' | 'radialGradient';
    attributes: string;
    stops: Stop[];
}

/** A colour, or a colour with its place between 0 and 1. */
export type Stop = string | [place: number, color: string];

export interface Look {
    fill?: Paint;
    stroke?: Paint;
    width?: number;
    opacity?: number;
    /** Any other attributes, as written in SVG. */
    more?: string;
}

/** Colours from top to bottom of the shape. */
export const down = (...stops: Stop[]): Gradient => ({ tag: 'linearGradient', attributes: 'x2="0" y2="1"', stops });
/** Colours from left to right of the shape. */
export const across = (...stops: Stop[]): Gradient => ({ tag: 'linearGradient', attributes: '', stops });
/** Colours between two points of the drawing. */
export const between = ([x1, y1]: Point, [x2, y2]: Point, ...stops: Stop[]): Gradient => ({
    tag: 'linearGradient',
    attributes: `gradientUnits="userSpaceOnUse" x1="${num(x1)}" y1="${num(y1)}" x2="${num(x2)}" y2="${num(y2)}"`,
    stops,
});
/** Colours from a point of the shape (shares of its size) outwards. */
export const around = (x: number, y: number, radius: number, ...stops: Stop[]): Gradient => ({
    tag: 'radialGradient',
    attributes: `cx="${num(x)}" cy="${num(y)}" r="${num(radius)}"`,
    stops,
});

export type Point = readonly [x: number, y: number];

export function num(value: number): string {
    if (!Number.isFinite(value)) throw new Error(`${value} is no number`);
    return String(Math.round(value * 100) / 100);
}

export function path(d: string, look: Look): string {
    return element('path', `d="${d}"`, look);
}

export function polygon(points: readonly Point[], look: Look): string {
    return path(`${line(points)}z`, look);
}

export function line(points: readonly Point[]): string {
    return `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}`;
}

export function rect(x: number, y: number, width: number, height: number, look: Look & { round?: number }): string {
    return element(
        'rect',
        `x="${num(x)}" y="${num(y)}" width="${num(width)}" height="${num(height)}"${look.round ? ` rx="${num(look.round)}"` : ''}`,
        look,
    );
}

export function ellipse(x: number, y: number, radiusX: number, radiusY: number, look: Look): string {
    return element('ellipse', `cx="${num(x)}" cy="${num(y)}" rx="${num(radiusX)}" ry="${num(radiusY)}"`, look);
}

export function group(attributes: string, ...content: string[]): string {
    return `<g ${attributes}>${content.join('')}</g>`;
}

/** The drawing as a mirror shows it. Filters move what they wrap on the screen, whichever way it is turned: their steps turn round, too. */
export function mirrored(width: number, drawing: string): string {
    const turned = drawing
        .replace(/ dx="(-?)/g, (_, minus: string) => ` dx="${minus ? '' : '-'}`)
        .replace(/( id="|url\(#)i/g, '$1m');
    return group(`transform="translate(${width} 0) scale(-1 1)"`, turned);
}

/** Softens what it wraps; the radius is in the drawing's units. */
export function blur(radius: number, ...content: string[]): string {
    const [id, filter] = define(
        'filter',
        'x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB"',
        `<feGaussianBlur stdDeviation="${num(radius)}"/>`,
    );
    return filter + group(`filter="url(#${id})"`, ...content);
}

/** Shows only the part of the content that lies within the path. */
export function clip(d: string, ...content: string[]): string {
    const [id, shape] = define('clipPath', '', `<path d="${d}"/>`);
    return shape + group(`clip-path="url(#${id})"`, ...content);
}

/** Ids are made from what they name, so drawings can be put into each other without a clash. */
export function define(tag: string, attributes: string, content: string): [id: string, definition: string] {
    const id = `i${hash(tag + attributes + content)}`;
    return [id, `<${tag} id="${id}" ${attributes}>${content}</${tag}>`];
}

/**
 * The content with so much left of its colours, and red, green and blue raised to these exponents: above 1 they get darker, the
 * brightest least. The filter reaches as far as the area.
 */
export function dimmed(
    [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
    saturation: number | string,
    exponents: readonly (number | string)[],
    ...content: string[]
): string {
    const curves = exponents.map((exponent, i) => `<feFunc${'RGB'[i]} type="gamma" exponent="${exponent}"/>`);
    const [id, filter] = define(
        'filter',
        `filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}" color-interpolation-filters="sRGB"`,
        `<feColorMatrix type="saturate" values="${saturation}"/><feComponentTransfer>${curves.join('')}</feComponentTransfer>`,
    );
    return filter + group(`filter="url(#${id})"`, ...content);
}

/** Two sums of 32 bits: pictures have thousands of definitions, and a digest for each takes too long. */
function hash(text: string): string {
    let [a, b] = [0x9e3779b1, 0x85ebca6b];
    for (let i = 0; i < text.length; i++) {
        const code = text.charCodeAt(i);
        a = Math.imul(a ^ code, 0x01000193);
        b = Math.imul(b + code, 0x27d4eb2f) ^ (b >>> 13);
    }
    return (a >>> 0).toString(36) + (b >>> 0).toString(36);
}

function element(tag: string, shape: string, { fill = 'none', stroke, width, opacity, more }: Look): string {
    const [fillValue, fillDefinition] = paint(fill);
    const [strokeValue, strokeDefinition] = stroke ? paint(stroke) : ['', ''];
    const attributes = [
        `fill="${fillValue}"`,
        stroke && `stroke="${strokeValue}"`,
        width && `stroke-width="${num(width)}"`,
        opacity !== undefined && `opacity="${num(opacity)}"`,
        more,
    ];
    return `${fillDefinition}${strokeDefinition}<${tag} ${shape} ${attributes.filter(Boolean).join(' ')}/>`;
}

function paint(value: Paint): [value: string, definition: string] {
    if (typeof value === 'string') return [value, ''];
    const last = Math.max(1, value.stops.length - 1);
    const stops = value.stops.map((stop, i) => {
        const [place, color] = typeof stop === 'string' ? [i / last, stop] : stop;
        return `<stop offset="${num(place)}" stop-color="${color}"/>`;
    });
    const [id, definition] = define(value.tag, value.attributes, stops.join(''));
    return [`url(#${id})`, definition];
}
