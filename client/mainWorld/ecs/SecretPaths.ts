/*
 * Draws a dotted line for each secret path found from a city and keeps the lines in `dots`, so
 * that drawing for another city first removes the earlier ones.
 */
import { DI } from '#app/controller/DI';
import type { MapPoint } from '#app/game/model/world/tileRules';
import type { Com } from '#platform/ui/Com';
import type { MainWorldEcs } from '../MainWorldEcs';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';
import { dottedLine } from '../march/dottedLine';

const COLOR = 0xc08cf0;

/** The dotted lines of the secret paths that begin in one city. */
export class SecretPaths {
    readonly dots: Com[] = [];

    constructor(private readonly mainWorldEcs: MainWorldEcs) {}

    draw(cityId: number): void {
        this.clear();
        const util = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        for (const other of DI.ModelMgr.ModelMainWorldCity.getTlSecretCityId(cityId)) {
            const way = util.getSecretRoadTlPoint(cityId, other);
            if (!way) continue;
            const points: MapPoint[] = util.reviseTlPoint(way);
            const line = dottedLine(points, COLOR);
            line.sortingOrder = MainWorldSortingOrder.MAIN_WORLD_SECRET_PATH_POINT;
            this.dots.push(line.toParent(this.mainWorldEcs.rootCom!));
            // Both lists go back to the pool only once the line has been built; their points must
            // not be used after this.
            util.vec2Return2Pool(points);
            util.vec2Return2Pool(way);
        }
    }

    clear(): void {
        // `splice(0)` empties `dots` while handing over its lines, so a second call destroys none
        // of them again.
        for (const line of this.dots.splice(0)) line.destroy();
    }
}
