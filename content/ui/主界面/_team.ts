/** The place of one march team in the list. */
export const TEAM = { w: 92, h: 94 };
