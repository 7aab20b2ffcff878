import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';

/** How far today's war is, and how long that lasts. */
export function timeOfWar(): [text: string, time: string] {
    const { ModelCaptialWar } = DI.ModelMgr;
    const now = TimeUtil.now();
    const start = ModelCaptialWar.getStartTime();
    if (now < start) return [FW.G_W('距离开战'), TimeUtil.timeMillisecond2HMSStr(start - now)];
    if (ModelCaptialWar.checkIsEnd()) return [FW.G_W('争夺战已结束'), ''];
    const { value: end } = DI.Ref.RefMgrcenterConfig.getRef('key', 'battleEndTime');
    return [FW.G_W('距离结束'), TimeUtil.timeMillisecond2HMSStr(TimeUtil.getDayHourTime(now, end) - now)];
}
