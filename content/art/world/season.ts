import { mix } from '../color';

/** As the game's clock counts them. */
export const SEASONS = ['winter', 'spring', 'summer', 'autumn'] as const;
export type Season = (typeof SEASONS)[number];

/** What a season does to whatever grows: towards which colour, and how far. */
const GROWTH: Record<Season, [color: string, share: number]> = {
    winter: ['#b4c2cf', 0.66],
    spring: ['#7c9a45', 0.3],
    summer: ['#3f5a2c', 0.12],
    autumn: ['#a0622a', 0.5],
};
/** And to the bare ground. */
const BARE: Record<Season, [color: string, share: number]> = {
    winter: ['#aab9c7', 0.58],
    spring: ['#5d6b43', 0.14],
    summer: ['#6a6144', 0.08],
    autumn: ['#6b4a30', 0.2],
};

export const growing = (color: string, season: Season): string => mix(color, ...GROWTH[season]);
export const bare = (color: string, season: Season): string => mix(color, ...BARE[season]);
