/** What lies on the ground or grows has a file for each season; the rest looks the same all year. */
const SEASONAL = [
    'layer_ground',
    'layer_water',
    'layer_road',
    ...[0, 1, 4, 6].map((order) => `world_decorate_${order}`),
] as const;
const LASTING = ['cityName', 'world_force', ...[2, 5, 8, 9].map((order) => `world_decorate_${order}`)] as const;

const isSeasonal = new Set<string>(SEASONAL);
/** The file of the world's pictures that has this name, in a season. */
export const worldFile = (name: string, season: number): string =>
    `res/world/${name}${isSeasonal.has(name) ? `_${season}` : ''}`;
export const worldFiles = (season: number): string[] =>
    [...SEASONAL, ...LASTING].map((name) => worldFile(name, season));

/** In winter cities have packages of their own. */
export const snowOf = (season: number): string => (season ? '' : '_雪');
/** The UI packages with the cities of the world. */
export const cityPackages = (season: number): string[] =>
    ['主城', '据点', '城镇', '钻石城', '首府'].map((name) => `世界城池_${name}${snowOf(season)}`);
