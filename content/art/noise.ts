import { define, rect } from './svg';

/** Specks of a colour over a rectangle, as uneven as any ground; the higher the frequency, the finer. */
export function noise(
    [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
    color: string,
    strength: number,
    { frequency, octaves, seed }: { frequency: string; octaves: number; seed: number },
): string {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16) / 255);
    const [id, filter] = define(
        'filter',
        'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
        `<feTurbulence type="fractalNoise" baseFrequency="${frequency}" numOctaves="${octaves}" seed="${seed}"/><feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} ${strength * 3} 0 0 0 ${-strength}"/>`,
    );
    return filter + rect(x, y, width, height, { fill: '#000000', more: `filter="url(#${id})"` });
}
