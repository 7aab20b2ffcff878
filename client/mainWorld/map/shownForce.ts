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

/** The colours of the forces on maps. */
export const FORCE_COLORS: Readonly<Record<number, number>> = { 1: 0x60a83c, 2: 0x30649f, 3: 0xb64444, 4: 0x000000 };
