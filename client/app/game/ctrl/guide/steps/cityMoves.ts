import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';

/* What steps in the city share. */

export const city = () => DI.CtrlMgr.CtrlMainCity.mainCityEcs;
/** What takes the taps for a lot of the map. */
export const areaOf =
    (lot: number): Find =>
    () =>
        city().comOnLot(lot)?.tmone('点击区域');

/** Brings the city up, and a lot into the middle of it. */
export function* showLot(at: ScriptBase, lot: number): Steps {
    yield* at.run_try2City();
    UIMgr.instance.unLoadAll();
    yield* at.expect(() => city().mainCityScrollSystem && !UIMgr.instance.getRunningByNotRedsident());
    city().mainCityMapSystem?.cameraAtLot(lot);
    yield* at.wait(50);
    yield* at.expect(() => !city().isDelayStateChange);
}

/** The player can't pay for something, and reads what is missing. */
export const isPoor = (): boolean => isOpen('MoneyInsufficient');

/** Lets the player open a lot. False when he can't pay for it. */
export function* unlock(at: ScriptBase, lot: number): Generator<any, boolean, void> {
    const isUnlocked = (): boolean => DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot);
    if (!isUnlocked()) yield* at.letUse(areaOf(lot), at.params, () => isUnlocked() || isPoor());
    yield* at.free(() => !isPoor());
    return isUnlocked();
}

/** Opens the ring around a building, and taps one of its buttons. */
export function* useRing(
    at: ScriptBase,
    lot: number,
    system: () => { guide_checkIsHadController(): boolean } | undefined,
    button: Find,
): Steps {
    const hasRing = (): boolean => !!system()?.guide_checkIsHadController();
    yield* at.tap(areaOf(lot), at.params, hasRing);
    yield* at.expect(hasRing);
    yield* at.wait(300);
    // A quick thumb may have found it by itself.
    yield* at.tap(button, {}, () => !hasRing());
}
