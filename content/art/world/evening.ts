import type { Drawing } from '#tools/ui/drawing';
import { define, group } from '../svg';
import type { Season } from './season';

/** How much darker each colour gets, the brightest ones least: windows and lamps still shine. Snow keeps the light longest. */
const DUSK: Record<Season, readonly [red: number, green: number, blue: number]> = {
    winter: [1.85, 1.65, 1.25],
    spring: [1.6, 1.85, 1.3],
    summer: [1.45, 1.8, 1.45],
    autumn: [1.35, 1.75, 1.5],
};

/** What stone and plaster keep: they are grey, and would turn purple among the fields. */
const STONE = [1.4, 1.36, 1.18] as const;

/** The light in which the player's city lies, too: the sun has just gone. `share`: of what is bright by itself, less. */
export function inEvening<D extends Drawing>(drawing: D, what: Season | 'stone', share = 1): D {
    const { width, height, body } = drawing;
    const [id, filter] = define(
        'filter',
        `filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB"`,
        `<feComponentTransfer>${(what === 'stone' ? STONE : DUSK[what])
            .map(
                (exponent, i) =>
                    `<feFunc${'RGB'[i]} type="gamma" exponent="${(1 + (exponent - 1) * share).toFixed(2)}"/>`,
            )
            .join('')}</feComponentTransfer>`,
    );
    return { ...drawing, body: filter + group(`filter="url(#${id})"`, body) };
}
