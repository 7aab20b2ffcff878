import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Drawing } from '#tools/ui/drawing';
import { define, down, group, path } from './svg';

const FILE = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
let shapes: Record<string, { body: string }> | undefined;

/** The outline of a named icon, an SVG path in a square of 512. */
export function iconPath(name: string): string {
    shapes ??= JSON.parse(readFileSync(FILE, 'utf8')).icons as Record<string, { body: string }>;
    const outline = / d="([^"]+)"/.exec(shapes[name]?.body ?? '')?.[1];
    if (!outline) throw new Error(`no icon "${name}"`);
    return outline;
}

/** A named icon as a thing with a rounded edge, lit from above, on its shadow; nearly white, so that a layout can tint it. */
export function icon(name: string): Drawing {
    return {
        width: 64,
        height: 64,
        body: group('transform="translate(3 1.5) scale(.1133)"', embossed(iconPath(name))),
    };
}

/** A shape in a square of 512 with a rounded edge and a shadow. */
export function embossed(outline: string, top = '#ffffff', bottom = '#c6cdd3'): string {
    const [id, filter] = define(
        'filter',
        'x="-10%" y="-10%" width="120%" height="125%" color-interpolation-filters="sRGB"',
        [
            '<feMorphology in="SourceAlpha" operator="dilate" radius="6" result="wide"/>',
            '<feGaussianBlur in="wide" stdDeviation="3.5" result="soft"/>',
            '<feOffset in="soft" dy="9" result="low"/>',
            '<feFlood flood-color="#0b0d10" flood-opacity=".7"/><feComposite in2="low" operator="in" result="shadow"/>',
            '<feGaussianBlur in="SourceAlpha" stdDeviation="7" result="round"/>',
            '<feDiffuseLighting in="round" surfaceScale="11" diffuseConstant="1.18" lighting-color="#fff" result="light"><feDistantLight azimuth="255" elevation="58"/></feDiffuseLighting>',
            '<feComposite in="SourceGraphic" in2="light" operator="arithmetic" k1=".72" k2=".3" result="shaded"/>',
            '<feComposite in="shaded" in2="SourceAlpha" operator="in" result="body"/>',
            '<feMerge><feMergeNode in="shadow"/><feMergeNode in="body"/></feMerge>',
        ].join(''),
    );
    return filter + group(`filter="url(#${id})"`, path(outline, { fill: down(top, bottom) }));
}
