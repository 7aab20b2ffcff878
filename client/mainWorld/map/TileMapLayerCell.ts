import { neighbour, type Side } from '#app/game/model/world/tileRules';
import { ScriptObject } from '#framework/base/ScriptObject';

/** The cells of one city's land, by their keys. */
export type CellMap = Map<string, TileMapLayerCell>;

/** One cell of a city's land. It knows its place; who lies beside it is for the land to say. */
export class TileMapLayerCell extends ScriptObject {
    static override readonly __cname = 'TileMapLayerCell';

    readonly key: string;

    constructor(
        readonly gx: number,
        readonly gy: number,
        readonly gridId: number,
        /** The city. */
        readonly value: number,
    ) {
        super();
        this.key = keyOf(gx, gy);
    }

    beyond(side: Side, cells: CellMap): TileMapLayerCell | undefined {
        const { gx, gy } = neighbour(this.gx, this.gy, side);
        return cells.get(keyOf(gx, gy));
    }
    getLeftUp(cells: CellMap): TileMapLayerCell | undefined {
        return this.beyond('leftUp', cells);
    }
    getLeftDown(cells: CellMap): TileMapLayerCell | undefined {
        return this.beyond('leftDown', cells);
    }
    getRightUp(cells: CellMap): TileMapLayerCell | undefined {
        return this.beyond('rightUp', cells);
    }
    getRightDown(cells: CellMap): TileMapLayerCell | undefined {
        return this.beyond('rightDown', cells);
    }
    getLeft(cells: CellMap): TileMapLayerCell | undefined {
        return cells.get(keyOf(this.gx - 1, this.gy));
    }

    /** Whether the land ends on that side. */
    leftUpVisible(cells: CellMap): boolean {
        return !this.getLeftUp(cells);
    }
    leftDownVisible(cells: CellMap): boolean {
        return !this.getLeftDown(cells);
    }
    rightUpVisible(cells: CellMap): boolean {
        return !this.getRightUp(cells);
    }
    rightDownVisible(cells: CellMap): boolean {
        return !this.getRightDown(cells);
    }
}

export const keyOf = (gx: number, gy: number): string => `${gx}_${gy}`;
