import type { CmdArenaSelfInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { holdingBonus } from '#app/game/model/arena/arenaRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What the time that a ring has been held adds for challengers: "+25%". */
export function bonusOf({ cmdArenaOwnerInfo: owner }: CmdArenaSelfInfo): string {
    return `+${owner ? holdingBonus(owner.time, TimeUtil.now(), TimeUtil.timeZone, DI.Ref) : 0}%`;
}
