import { DI } from '#app/controller/DI';
import { isAtCapital } from '#app/game/model/world/cityRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';

/** An hour of the day and the one at which it ends. */
export const hoursInWords = ([start, end]: readonly number[]): string => `${start}:00 - ${end}:00`;

/** When cities of a kind can be attacked: in some hours of each day, or on the day of the next war for the capital. */
export function whenOpen(cityType: number): string {
    if (isAtCapital(cityType)) {
        if (!DI.ModelMgr.ModelCaptialWar.checkIsEnd()) return FW.G_W('正在争夺');
        return TimeUtil.time2String2(TimeUtil.now() + DI.ModelMgr.ModelCaptialWar.getNextCaptialWarTime());
    }
    const [first] = DI.Ref.RefMgrcityType.getRef('type', cityType)!.attackTime;
    return first ? hoursInWords(first) : '';
}
