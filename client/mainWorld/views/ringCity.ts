/*
 * Gathers from the models, the reference tables and the player's records the facts from which
 * ringButtons chooses the buttons of a city. It only reads, so the result is a snapshot and has to
 * be taken anew after a change.
 */
import { DI } from '#app/controller/DI';
import { activeMark } from '#app/game/model/world/orderRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { RingCity } from './ringRules';

/** What the player's records say of a city, for the ring around it. */
export function ringCity(cityId: number): RingCity {
    const { ModelMainWorldCity, ModelCaptialWar, ModelZombie } = DI.ModelMgr;
    const { cityType, secretCitys } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
    // There may be no record for a city, which then counts as unmarked and, outside the tutorial,
    // as being at peace.
    const city = DI.CacheMgr.getCmdWorldCity(cityId);
    // A player without a post may neither mark nor give orders.
    const post = DI.Ref.RefMgrofficer.getRef('id', DI.CacheMgr.getCmdRole()!.nobility);
    // A tutorial battle makes every city count as at war, and zombies count as a reward.
    return {
        type: cityType,
        isOwn: ModelMainWorldCity.checkCityIsSelfForce(cityId),
        isAtWar: !!city?.state || !!ModelMainWorldCity.cmdBattleGuide,
        hasSecretPaths: secretCitys.length > 0,
        canBeBuilt: DI.Ref.RefMgrcityType.getRef('type', cityType)!.build.length > 0,
        hasReward: ModelMainWorldCity.tryCityVisitation(cityId, false) || ModelZombie.checkHasZombies(cityId),
        isSigned: !!activeMark(city?.tlCmdWorldCityOrder ?? [], TimeUtil.now()),
        isCapitalWar: !ModelCaptialWar.checkIsEnd(),
        maySign: post?.modifySign === 1,
        mayOrder: !!post?.broadcastForceOrder,
        mustAttack: ModelMainWorldCity.setAttBtn,
    };
}
