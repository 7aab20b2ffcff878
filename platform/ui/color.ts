/** 0xRRGGBB, or a text such as "#52a731". */
export type Color = string | number;

export function toColor(color: Color): number {
    if (typeof color === 'number') return color;
    const value = Number.parseInt(color.replace('#', ''), 16);
    return Number.isNaN(value) ? 0xffffff : value & 0xffffff;
}
