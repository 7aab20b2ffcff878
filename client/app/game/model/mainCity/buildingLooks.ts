import { DI } from '#app/controller/DI';

/** The levels from which on a building looks larger. */
const GROWN = [25, 150, 350];

interface Looks {
    picture: string;
    /** Empty without stars. */
    stars: string;
    /** What moves on it, if that is drawn. */
    moving: string;
}

/** Buildings that don't grow themselves grow with the city hall. */
export function growsWith(buildingId: number): number {
    if (DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time) return buildingId;
    return DI.Ref.RefMgrgameConfig.getRef('key', 'cityHallBuildingId').value;
}

/** A building as it stands in the city: larger with its level, brighter with its stars. */
export function looksOf(buildingId: number): Looks {
    const { icon3, time } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
    const { level = 1, star = 0 } = DI.CacheMgr.getCmdBuilding(growsWith(buildingId)) ?? {};
    const grown = GROWN.filter((least) => level >= least).length;
    return {
        picture: icon3.replace('_0.', `_${grown}.`),
        stars: time && star ? `建筑_星级_${star}.png` : '',
        moving: `ui://城市动静/${buildingId}_${grown}`,
    };
}

/** The pictures of all that stands in the city; before the player's records are there, of what does on the first day. */
export function cityPictures(): string[] {
    const lots = DI.Ref.RefMgrbuildingLot.getRefAll().map(({ id }) => id);
    const buildings = lots.flatMap((lot) => DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot) || []);
    // Of one that no setting names, the city shows the foundations.
    const named = new Set<unknown>(DI.Ref.RefMgrgameConfig.getRefAll().map(({ value }) => value));
    const shown = buildings.filter((id) => named.has(id) || DI.Ref.RefMgrbuilding.getRef('resId', id)?.time);
    const pictures = shown.map(looksOf).flatMap(({ picture, stars }) => [picture, stars]);
    return [...new Set(pictures)].filter(Boolean);
}
