/*
 * Shows one city to the route search. Its kind is read from the table once, at construction, while
 * ownership and peace are looked up at each access, so a kept object doesn't go stale.
 */
import { DI } from '#app/controller/DI';
import { ScriptObject } from '#framework/base/ScriptObject';
import type { Stop } from './routeRules';

/** A city as the player's heroes meet it on their way. */
export class CityElement extends ScriptObject implements Stop {
    static override readonly __cname = 'CityElement';
    readonly cityType: number;

    constructor(readonly cityId: number) {
        super();
        this.cityType = DI.Ref.RefMgrcity.getRef('id', cityId)!.cityType;
    }

    get isSameForce(): boolean {
        return DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(this.cityId);
    }
    get isAtPeace(): boolean {
        // A city that the cache doesn't hold counts as at peace.
        return !DI.CacheMgr.getCmdWorldCity(this.cityId)?.state;
    }
}
