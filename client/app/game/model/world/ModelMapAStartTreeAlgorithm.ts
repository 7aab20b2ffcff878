/*
 * Turns the map in view into a graph of roads and finds the legs between two cities on it. The
 * graph with secret paths is built on top of the plain one, and both are kept after first use.
 * Which of them a search gets is decided anew at each call.
 */
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { CityElement } from './CityElement';
import { LinkedCity } from './LinkedCity';
import { type RoadMap, roadMapOf } from './roadRules';
import { routeOf, secretLength, withSecretPaths } from './routeRules';
import { tileMapInView } from './tileMapInView';

/** Finds the way through the cities of the world. */
export class ModelMapAStartTreeAlgorithm extends ModelBehavior {
    static override readonly __cname = 'ModelMapAStartTreeAlgorithm';
    private readonly elements = new Map<number, CityElement>();
    private roads: RoadMap | undefined;
    private allWays: RoadMap | undefined;

    /** The legs from one city to another, as the server lets heroes march; nothing when they can't get there. */
    findRoute(fromCityId: number, toCityId: number): LinkedCity[] | undefined {
        const ways = this.waysNow();
        const isCapitalWar = !DI.ModelMgr.ModelCaptialWar.checkIsEnd();
        const route = ways && routeOf(ways, fromCityId, toCityId, (id) => this.elementOf(id), isCapitalWar);
        // The route lists cities, start included, and n cities make n - 1 legs: 1, 5, 9 becomes 1
        // to 5 and 5 to 9. After the slice, index i points at the city before `to`.
        return route?.slice(1).map((to, i) => new LinkedCity(route[i]!, to, ways!.get(route[i]!)!.get(to)!));
    }

    /** A leg costs what it is long. */
    getTime(length: number): number {
        return length;
    }

    private elementOf(cityId: number): CityElement {
        let element = this.elements.get(cityId);
        if (!element) this.elements.set(cityId, (element = new CityElement(cityId)));
        return element;
    }

    private waysNow(): RoadMap | undefined {
        const file = tileMapInView()?.tileMap.file;
        if (!file) return undefined;
        this.roads ??= roadMapOf(file);
        const { ModelMainWorldCity, ModelCaptialWar } = DI.ModelMgr;
        // Secret paths count as soon as they are open, or while the capital war hasn't ended, even
        // in the first days.
        if (!ModelMainWorldCity.checkIsSecretOpen() && ModelCaptialWar.checkIsEnd()) return this.roads;
        return (this.allWays ??= withSecretPaths(this.roads, file, secretLength(DI.Ref)));
    }
}
