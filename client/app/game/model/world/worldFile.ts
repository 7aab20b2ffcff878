/** "world.json": the geography that all players share, as it is packed. */
export interface WorldFile extends TileGrid {
    /** Cities whose areas touch; each knows the other. */
    readonly cityEdgeCity: Readonly<Record<string, readonly number[]>>;
    readonly layers: readonly WorldLayer[];
    /** Where cities stand, and plots with resources. */
    readonly cityPoint: Readonly<Record<string, readonly [x: number, y: number]>>;
    readonly resPoint: Readonly<Record<string, readonly [x: number, y: number]>>;
    /** By "from_to", each road once; x and y in turn. */
    readonly road: Readonly<Record<string, readonly number[]>>;
    readonly secretRoad: Readonly<Record<string, readonly number[]>>;
}

/** Diamonds in rows; every other row is shifted by half of one. */
export interface TileGrid {
    /** Columns and rows. */
    readonly width: number;
    readonly height: number;
    /** One diamond, in pixels of the map. */
    readonly tilewidth: number;
    readonly tileheight: number;
}

export interface WorldLayer {
    readonly id: number;
    readonly name: string;
    readonly type: 'tilelayer';
    /** Only layers that are drawn have one. */
    readonly zOrder?: number;
    /** By what cells carry (a city in the layers "check_force_...", else a picture), which cells: ids, or the first and the last of a row of them. */
    readonly gridRange: Readonly<Record<string, readonly GridRange[]>>;
}

export type GridRange = number | readonly [first: number, last: number];
