import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { NOBODY } from '#app/game/model/world/cityRules';

/** In whose colour a city shows. In the world of the tutorial only the player's own main city is taken. */
export function shownForce(cityId: number): number {
    const { ModelMainWorldCity } = DI.ModelMgr;
    const { force } = DI.CacheMgr.getCmdRole()!;
    if (ModelMainWorldCity.getIsGuideWorld())
        return cityId === ModelMainWorldCity.getMainCityId(force) ? force : NOBODY;
    return DI.CacheMgr.getCmdWorldCity(cityId)?.force ?? DI.Ref.RefMgrcity.getRef('id', cityId)?.force ?? NOBODY;
}

/** Calls when a city may have another colour, with its id; without one when all may. */
export function followForces(owner: object, redraw: (cityId?: number) => void): void {
    const redrawOne = ({ id }: { id: number }): void => redraw.call(owner, id);
    DI.CacheMgr.setEventUpdate('CmdWorldCity', owner, redrawOne);
    DI.CacheMgr.setEventAdd('CmdWorldCity', owner, redrawOne);
    const { ModelMainWorldCity } = DI.ModelMgr;
    let isGuideWorld = ModelMainWorldCity.getIsGuideWorld();
    DI.DIEvent.addEvent(DIEventType.guideSection, owner, () => {
        if (isGuideWorld === ModelMainWorldCity.getIsGuideWorld()) return;
        isGuideWorld = !isGuideWorld;
        redraw.call(owner);
    });
}
