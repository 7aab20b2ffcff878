import { CmdActivityTypeEnum as Type } from '#app/generated/netProto/CmdInterface';
import type { Offer } from '#app/game/model/activity/offerRules';
import type { Turn } from '../Turn';
import { rechargeTexts } from './recharging';
import { runOf } from './runs';

const ACTIVITIES: readonly [Type, name: string, Offer][] = [
    [Type.single_recharge_statis, '单笔充值', 'singleRecharge'],
    [Type.sum_recharge_statis, '累计充值', 'sumRecharge'],
];

/** Lists the activities that clients show as the server names them, each with its run. */
export function listActivities(turn: Turn): void {
    const list = turn.state.world.CmdActivitySimple;
    for (const [type, name, offer] of ACTIVITIES) {
        const { startTime, endTime } = runOf(turn, offer)!;
        if (list[type]?.cmdActivityTime.endTime === endTime / 1000) continue;
        list[type] = {
            id: type,
            type,
            name,
            calendarShow: false,
            exist: true,
            tlCmdActivityTime: [],
            cmdActivityTime: {
                startTime: startTime / 1e3,
                endTime: endTime / 1e3,
            },
            jsonNames: [rechargeTexts[type]!.name],
        };
    }
}
