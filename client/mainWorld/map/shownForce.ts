import { DI } from '#app/controller/DI';
import { NOBODY } from '#app/game/model/world/cityRules';

/** In whose colour a city shows. In the world of the tutorial only the player's own main city is taken. */
export function shownForce(cityId: number): number {
    const { ModelMainWorldCity } = DI.ModelMgr;
    const { force } = DI.CacheMgr.getCmdRole()!;
    if (ModelMainWorldCity.getIsGuideWorld())
        return cityId === ModelMainWorldCity.getMainCityId(force) ? force : NOBODY;
    return DI.CacheMgr.getCmdWorldCity(cityId)?.force ?? DI.Ref.RefMgrcity.getRef('id', cityId)?.force ?? NOBODY;
}
