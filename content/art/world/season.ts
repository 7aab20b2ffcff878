import { mix } from '../color';

/** As the game's clock counts them. */
export const SEASONS = ['winter', 'spring', 'summer', 'autumn'] as const;
export type Season = (typeof SEASONS)[number];

/** What a season does to whatever grows: towards which colour, and how far. */
const GROWTH: Record<Season, [color: string, share: number]> = {
    winter: ['#d3dfeb', 0.86],
    spring: ['#7fa04a', 0.34],
    summer: ['#6b7a3a', 0.22],
    autumn: ['#77704f', 0.5],
};
/** And to the bare ground. */
const BARE: Record<Season, [color: string, share: number]> = {
    winter: ['#cbd8e5', 0.78],
    spring: ['#5d6b43', 0.2],
    summer: ['#8a7445', 0.2],
    autumn: ['#6b4a30', 0.26],
};

export const growing = (color: string, season: Season): string => mix(color, ...GROWTH[season]);
export const bare = (color: string, season: Season): string => mix(color, ...BARE[season]);
