import { areTouching, type MapPoint } from '#app/game/model/world/tileRules';
import { ScriptObject } from '#framework/base/ScriptObject';
import type { Com } from '#platform/ui/Com';
import { borderCells } from './borderWalk';
import { type CellMap, keyOf, TileMapLayerCell } from './TileMapLayerCell';
import { TileMapUtil } from './TileMapUtil';

export interface Rect {
    x: number;
    y: number;
    width: number;
    height: number;
}

/** Around the screen, so many columns and rows are drawn too: high things reach up into it, and a slow pan finds them there. */
const MARGIN = { columns: 1, above: 2, below: 5 };

/** One view of the world: its geography, the land of each city, and which part of it the player sees. */
export class MapViewUtil extends ScriptObject {
    static override readonly __cname = 'MapViewUtil';

    tileMapUtil!: TileMapUtil;
    private cells: Map<number, CellMap> | undefined;
    /** By the key of a cell on a border, the city whose border it is. */
    readonly _tmCityForceEdge = new Map<string, number>();
    /** The cells on the border of each city. */
    readonly _tmCityForceEdgeInfo = new Map<number, CellMap>();
    readonly _tmCityEdgeCity = new Map<number, number[]>();
    private readonly _tmTempCityEdgeCity = new Map<string, true>();
    private readonly _TileMapLayerCellMapShowRect: Rect = { x: 0, y: 0, width: 0, height: 0 };

    constructor(
        private _stageCom: Com | undefined,
        private _rootCom: Com | undefined,
    ) {
        super();
    }

    async loadTileMap(url: string): Promise<void> {
        const util = new TileMapUtil();
        this.tileMapUtil = util;
        await util.loadTileMap(url);
    }

    /** The land of each city, in cells that know their neighbours. They are many thousand: only who asks has them made. */
    get tmCityForce(): Map<number, CellMap> {
        return (this.cells ??= this.findLands());
    }
    /** Column by column: the first cell of a land is the top one of its leftmost column. */
    private findLands(): Map<number, CellMap> {
        const lands = new Map<number, CellMap>();
        const { width, height } = this.tileMapUtil.tileMap;
        const owners = this.tileMapUtil.tileMap.getCheckLayer('check_city_force')!;
        for (let gx = 0; gx < width; gx++)
            for (let gy = 0; gy < height; gy++) {
                const gridId = this.tileMapUtil.getGridIdByGridPos(gx, gy);
                const cityId = owners[gridId];
                if (!cityId) continue;
                const cell = new TileMapLayerCell(gx, gy, gridId, cityId);
                const land = lands.get(cityId);
                if (land) land.set(cell.key, cell);
                else lands.set(cityId, new Map([[cell.key, cell]]));
            }
        return lands;
    }

    getTlCityForce<T>(cityId: number, table: ReadonlyMap<number, T>): T | undefined {
        return table.get(cityId);
    }
    getCityPointById(cityId: number): MapPoint | undefined {
        return this.tileMapUtil.getCityPointById(cityId);
    }
    getResLotPointByLot(plot: number): MapPoint | undefined {
        return this.tileMapUtil.getResLotPointByLot(plot);
    }

    // ---- borders

    loadCityForceEdge(cityId: number, cells: CellMap): void {
        for (const { key } of borderCells(cells, this.tileMapUtil.tileMap)) this._tmCityForceEdge.set(key, cityId);
    }

    /** The cells of a city beyond which others' land begins. */
    getCityForceEdgeInfo(cityId: number): CellMap {
        let edge = this._tmCityForceEdgeInfo.get(cityId);
        if (!edge) {
            const land: CellMap = this.tmCityForce.get(cityId) ?? new Map();
            const isEdge = (cell: TileMapLayerCell): boolean =>
                cell.leftUpVisible(land) ||
                cell.leftDownVisible(land) ||
                cell.rightDownVisible(land) ||
                cell.rightUpVisible(land);
            edge = new Map([...land].filter(([, cell]) => isEdge(cell)));
            this._tmCityForceEdgeInfo.set(cityId, edge);
        }
        return edge;
    }

    /** Finds all cities whose land touches this one's. */
    _checkCityEdgeCity(cityId: number): void {
        const found = this._tmCityEdgeCity.get(cityId) ?? [];
        this._tmCityEdgeCity.set(cityId, found);
        for (const other of this.tmCityForce.keys()) {
            if (other === cityId || found.includes(other)) continue;
            if (!this._tmTempCityEdgeCity.has(`${cityId}_${other}`)) {
                const edge = this.getCityForceEdgeInfo(other);
                const own = this.getCityForceEdgeInfo(cityId).values();
                if (!areTouching(own, (gx, gy) => edge.has(keyOf(gx, gy)))) continue;
                this._tmTempCityEdgeCity.set(`${cityId}_${other}`, true);
                this._tmTempCityEdgeCity.set(`${other}_${cityId}`, true);
            }
            found.push(other);
        }
    }

    /** The lines around a city's land. */
    outlinesOf(cityId: number): readonly number[][] {
        return this.tileMapUtil.tileMap.outlinesOf(cityId);
    }

    // ---- the view

    /** The part of the map that the player sees, in its own pixels. */
    getScreenRect(): Rect {
        const stage = this._stageCom!;
        const { x, y, scaleX } = this._rootCom!;
        return { x: -x / scaleX, y: -y / scaleX, width: stage.width / scaleX, height: stage.height / scaleX };
    }

    /** The cells to draw: `width` and `height` are where they end. The same object each time. */
    getOperationVisibleRangePlus(): Rect {
        const { width, height, tilewidth } = this.tileMapUtil.tileMap;
        const { tileHeightHalf } = this.tileMapUtil;
        const screen = this.getScreenRect();
        const within = (value: number, most: number): number => Math.min(most, Math.max(0, value));
        const rect = this._TileMapLayerCellMapShowRect;
        rect.x = within(Math.floor(screen.x / tilewidth) - MARGIN.columns, width);
        rect.y = within(Math.floor(screen.y / tileHeightHalf) - MARGIN.above, height);
        rect.width = within(Math.ceil((screen.x + screen.width) / tilewidth) + MARGIN.columns, width);
        rect.height = within(Math.ceil((screen.y + screen.height) / tileHeightHalf) + MARGIN.below, height);
        return rect;
    }

    override destroy(): void {
        this._stageCom = this._rootCom = undefined;
        this.tileMapUtil?.destroy();
        this.cells = undefined;
        super.destroy();
    }
}
