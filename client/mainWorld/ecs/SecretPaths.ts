import { DI } from '#app/controller/DI';
import { EngineMain } from '#engine/EngineMain';
import type { Picture } from '#platform/ui/Picture';
import type { MainWorldEcs } from '../MainWorldEcs';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';

const DOT = 'img_world_icon_luxiandian02';
/** Of the points along a path, every third has a dot. */
const EVERY = 3;

/** The dotted lines of the secret paths that begin in one city. */
export class SecretPaths {
    readonly dots: Picture[] = [];
    /** Rises with each drawing: dots of an earlier one come too late. */
    private drawing = 0;

    constructor(private readonly mainWorldEcs: MainWorldEcs) {}

    draw(cityId: number): void {
        this.clear();
        const util = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        for (const other of DI.ModelMgr.ModelMainWorldCity.getTlSecretCityId(cityId)) {
            const way = util.getSecretRoadTlPoint(cityId, other);
            if (!way) continue;
            const points = util.reviseTlPoint(way);
            for (let i = 0; i < points.length; i += EVERY) void this.addDot(points[i]!.x, points[i]!.y);
            util.vec2Return2Pool(points);
            util.vec2Return2Pool(way);
        }
    }

    private async addDot(x: number, y: number): Promise<void> {
        const { drawing } = this;
        const dot = await EngineMain.newGImage(DOT);
        const { rootCom } = this.mainWorldEcs;
        if (drawing !== this.drawing || !rootCom) {
            dot.destroy();
            return;
        }
        dot.sortingOrder = MainWorldSortingOrder.MAIN_WORLD_SECRET_PATH_POINT;
        dot.touchable = false;
        dot.setPivot(0.5, 0.5, true).setPosition(x, y).toParent(rootCom);
        this.dots.push(dot);
    }

    clear(): void {
        this.drawing++;
        for (const dot of this.dots.splice(0)) dot.destroy();
    }
}
