/** How high the large picture of a hero is drawn, and the rows of it in which the eyes lie. */
export const HEIGHT = 720;
export const EYES = [270, 360] as const;
