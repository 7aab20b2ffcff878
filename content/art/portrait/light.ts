import { faint } from '../color';
import { around, define, ellipse, group } from '../svg';

/* A warm lamp at the upper left, a cool night around it. */

const RGB = 'color-interpolation-filters="sRGB"';
const flood = (color: string, opacity: number, from: string, result: string): string =>
    `<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="${from}" operator="out" result="${result}"/>`;
const within = (from: string, result: string): string =>
    `<feComposite in="${from}" in2="SourceAlpha" operator="in" result="${result}"/>`;

/** Makes a flat piece round: shade inside the edge that the lamp doesn't reach, glow inside the other, a shadow on what lies below. */
export function volume(depth: number, content: string, shade = '#24184a'): string {
    const [id, filter] = define(
        'filter',
        `x="-.12" y="-.12" width="1.28" height="1.34" ${RGB}`,
        [
            `<feGaussianBlur in="SourceAlpha" stdDeviation="${depth}" result="soft"/>`,
            `<feOffset in="soft" dx="${-1.1 * depth}" dy="${-0.8 * depth}" result="away"/>`,
            flood(shade, 0.78, 'away', 'dark'),
            within('dark', 'shade'),
            '<feBlend in="shade" in2="SourceGraphic" mode="multiply" result="shaded"/>',
            `<feOffset in="soft" dx="${0.8 * depth}" dy="${0.6 * depth}" result="near"/>`,
            flood('#ffd9a0', 0.42, 'near', 'warm'),
            within('warm', 'glow'),
            '<feBlend in="glow" in2="shaded" mode="screen" result="lit"/>',
            `<feOffset in="soft" dx="${4 + 0.3 * depth}" dy="${5 + 0.5 * depth}" result="low"/>`,
            '<feFlood flood-color="#10061c" flood-opacity=".42"/><feComposite in2="low" operator="in" result="cast"/>',
            '<feMerge><feMergeNode in="cast"/><feMergeNode in="lit"/></feMerge>',
        ].join(''),
    );
    return filter + group(`filter="url(#${id})"`, content);
}

/** The same for hands, which a thin light of their own lifts off whatever lies behind them. */
export function rounded(depth: number, content: string): string {
    const [id, filter] = define(
        'filter',
        `x="-.1" y="-.1" width="1.2" height="1.2" ${RGB}`,
        [
            '<feOffset in="SourceAlpha" dx="-2" dy=".9" result="away"/>',
            flood('#fff4e4', 0.8, 'away', 'thin'),
            within('thin', 'rim'),
            '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="rim"/></feMerge>',
        ].join(''),
    );
    return volume(depth, filter + group(`filter="url(#${id})"`, content));
}

/** A thin light on the side away from the lamp, around everything at once: by it the person stands out of the night. */
export function rimmed(color: string, content: string): string {
    const edge = (dx: number, dy: number, soft: number, opacity: number, name: string): string =>
        `<feGaussianBlur in="hard" stdDeviation="${soft}" result="${name}0"/><feOffset in="${name}0" dx="${dx}" dy="${dy}" result="${name}1"/>` +
        flood(color, opacity, `${name}1`, `${name}2`) +
        `<feComposite in="${name}2" in2="hard" operator="in" result="${name}"/>`;
    const [id, filter] = define(
        'filter',
        `x="0" y="0" width="1" height="1" ${RGB}`,
        [
            // Shadows that fell beside him go.
            '<feComponentTransfer in="SourceGraphic" result="clean"><feFuncA type="linear" slope="3" intercept="-2"/></feComponentTransfer>',
            '<feColorMatrix in="clean" type="matrix" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0" result="hard"/>',
            edge(-4.2, 2.4, 0.9, 0.95, 'thin'),
            edge(-13, 7, 7, 0.5, 'wide'),
            '<feBlend in="wide" in2="clean" mode="screen" result="first"/>',
            '<feBlend in="thin" in2="first" mode="screen"/>',
        ].join(''),
    );
    return filter + group(`filter="url(#${id})"`, content);
}

/** Light that falls off around a lamp. */
export const halo = (x: number, y: number, radius: number, color: string, strength = 1): string =>
    ellipse(x, y, radius, radius, {
        fill: around(
            0.5,
            0.5,
            0.5,
            [0, faint(color, strength)],
            [0.3, faint(color, strength * 0.42)],
            [0.65, faint(color, strength * 0.1)],
            [1, faint(color, 0)],
        ),
    });

/** Mixes the content with what lies below it, by one of the ways that SVG names. */
export const blend = (mode: 'overlay' | 'color' | 'screen', ...content: string[]): string =>
    group(`style="mix-blend-mode:${mode}"`, ...content);

/** The night closes in from the sides; the face stays free. */
export const dusk = ellipse(-40, -10, 620, 620, {
    fill: around(0.5, 0.5, 0.5, [0.22, '#0a082800'], [0.43, '#0a082829'], [0.65, '#0a082870'], [1, '#0a082870']),
});
