/** The groups of buildings. A lot takes those of one group. */
export enum BuildingType {
    industry = 1,
    business,
    house,
    /** Barracks, the institute and their like: they earn nothing and have no stars. */
    functional,
}

/** What players call the groups; the pages of layouts have the same names. */
export const BUILDING_TYPES = ['', '工业', '商业', '住宅', '功能'];
