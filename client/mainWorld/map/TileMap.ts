import type { WorldFile, WorldLayer } from '#app/game/model/world/worldFile';
import { ScriptObject } from '#framework/base/ScriptObject';

/** A layer that is drawn: the picture of each cell, by its grid id. 0: none. */
export interface TileLayer {
    name: string;
    zOrder: number;
    grids: ArrayLike<number>;
}

const OWNERS = 'check_force_';

/** The world's file, unpacked: who owns each cell, and what is drawn there. */
export class TileMap extends ScriptObject {
    static override readonly __cname = 'TileMap';

    readonly width: number;
    readonly height: number;
    readonly tilewidth: number;
    readonly tileheight: number;
    private readonly owners: ArrayLike<number>;
    private readonly layers: TileLayer[];

    constructor(readonly file: WorldFile) {
        super();
        ({ width: this.width, height: this.height, tilewidth: this.tilewidth, tileheight: this.tileheight } = file);
        this.owners = this.unpack(file.layers.filter(({ name }) => name.startsWith(OWNERS)));
        this.layers = file.layers.flatMap((layer) =>
            layer.zOrder === undefined ? [] : { name: layer.name, zOrder: layer.zOrder, grids: this.unpack([layer]) },
        );
    }

    private unpack(layers: readonly WorldLayer[]): Uint16Array {
        const grids = new Uint16Array(this.width * this.height);
        for (const { gridRange } of layers)
            for (const [value, ranges] of Object.entries(gridRange))
                for (const range of ranges) {
                    if (typeof range === 'number') grids[range] = Number(value);
                    else grids.fill(Number(value), range[0], range[1] + 1);
                }
        return grids;
    }

    /** By grid id, what the cells carry; 0: nothing. "check_city_force" has the city on whose land each one lies. */
    getCheckLayer(name: string): ArrayLike<number> | undefined {
        return name === 'check_city_force' ? this.owners : undefined;
    }

    /** In drawing order. */
    getLayerList(): readonly TileLayer[] {
        return this.layers;
    }
}
