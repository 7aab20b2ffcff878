const COLOR = /^#(?:[\da-f]{2}){3,4}$/i;
const parts = (color: string): number[] => [1, 3, 5].map((at) => parseInt(sure(color).slice(at, at + 2), 16));
const hex = (value: number): string =>
    Math.round(Math.min(255, Math.max(0, value)))
        .toString(16)
        .padStart(2, '0');

/** The colour that lies `share` of the way from one to the other. */
export function mix(from: string, to: string, share: number): string {
    const target = parts(to);
    return `#${parts(from)
        .map((value, i) => hex(value + (target[i]! - value) * share))
        .join('')}`;
}

/** More light (above 0) or more shadow (below 0), up to 1 and -1; shadows of this world are blue, its light is warm. */
export function lit(color: string, amount: number): string {
    return amount >= 0 ? mix(color, '#fff1d6', amount) : mix(color, '#0a1018', -amount);
}

export function faint(color: string, alpha: number): string {
    return sure(color).slice(0, 7) + hex(alpha * 255);
}

/** A letter too much or too few would only be seen as another colour. */
function sure(color: string): string {
    if (!COLOR.test(color)) throw new Error(`"${color}" is no colour`);
    return color;
}
