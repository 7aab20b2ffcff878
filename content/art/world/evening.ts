import type { Drawing } from '#tools/ui/drawing';
import { define, group } from '../svg';
import type { Season } from './season';

interface Light {
    /** How much is left of the colours. */
    colour: number;
    /** How much darker each one gets, the brightest ones least: windows and lamps still shine. */
    dusk: readonly [red: number, green: number, blue: number];
}

const LIGHT: Record<Season | 'stone', Light> = {
    winter: { colour: 0.75, dusk: [2.5, 2.3, 1.85] },
    spring: { colour: 0.66, dusk: [1.6, 1.56, 1.38] },
    summer: { colour: 0.7, dusk: [1.5, 1.5, 1.36] },
    autumn: { colour: 0.72, dusk: [1.45, 1.5, 1.42] },
    stone: { colour: 0.9, dusk: [1.4, 1.36, 1.2] },
};

/** The light in which the player's city lies, too: the sun has just gone. `share`: of what is bright by itself, less. */
export function inEvening<D extends Drawing>(drawing: D, what: Season | 'stone', share = 1): D {
    const { width, height, body } = drawing;
    const { colour, dusk } = LIGHT[what];
    const part = (value: number): string => (1 + (value - 1) * share).toFixed(2);
    const [id, filter] = define(
        'filter',
        `filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB"`,
        `<feColorMatrix type="saturate" values="${part(colour)}"/><feComponentTransfer>${dusk
            .map((exponent, i) => `<feFunc${'RGB'[i]} type="gamma" exponent="${part(exponent)}"/>`)
            .join('')}</feComponentTransfer>`,
    );
    return { ...drawing, body: filter + group(`filter="url(#${id})"`, body) };
}
