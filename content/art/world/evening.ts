import type { Drawing } from '#tools/ui/drawing';
import { dimmed } from '../svg';
import type { Season } from './season';

interface Light {
    /** How much is left of the colours. */
    colour: number;
    /** How much darker each one gets, the brightest ones least: windows and lamps still shine. */
    dusk: readonly [red: number, green: number, blue: number];
}

/** The land lies in the cold light of its season. Cities have their own, warm and the same all year. */
const LIGHT: Record<Season | 'stone' | 'city', Light> = {
    winter: { colour: 0.6, dusk: [2.7, 2.35, 1.7] },
    spring: { colour: 0.75, dusk: [1.6, 1.33, 1.22] },
    summer: { colour: 0.85, dusk: [1.36, 1.3, 1.26] },
    autumn: { colour: 0.9, dusk: [1.32, 1.41, 1.3] },
    stone: { colour: 0.75, dusk: [1.42, 1.4, 1.32] },
    city: { colour: 1.05, dusk: [1.02, 1.1, 1.16] },
};

/** The light in which the player's city lies, too: the sun has just gone. `share`: of what is bright by itself, less. */
export function inEvening<D extends Drawing>(drawing: D, what: keyof typeof LIGHT, share = 1): D {
    const { width, height, body } = drawing;
    const { colour, dusk } = LIGHT[what];
    const part = (value: number): string => (1 + (value - 1) * share).toFixed(2);
    return { ...drawing, body: dimmed([0, 0, width, height], part(colour), dusk.map(part), body) };
}
