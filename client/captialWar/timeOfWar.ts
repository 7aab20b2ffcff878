import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';

/** How far today's war is, or when the next one begins, and how long that lasts. */
export function timeOfWar(): [text: string, time: string] {
    const { ModelCaptialWar } = DI.ModelMgr;
    const now = TimeUtil.now();
    if (!ModelCaptialWar.isToday || now < ModelCaptialWar.getStartTime()) {
        const seconds = Math.floor(ModelCaptialWar.getNextCaptialWarTime() / 1000);
        return [FW.G_W('距离开战'), TimeUtil.timeSec2HMSStr4(seconds, true)];
    }
    if (ModelCaptialWar.checkIsEnd()) return [FW.G_W('争夺战已结束'), ''];
    const { value: end } = DI.Ref.RefMgrcenterConfig.getRef('key', 'battleEndTime');
    return [FW.G_W('距离结束'), TimeUtil.timeMillisecond2HMSStr(TimeUtil.getDayHourTime(now, end) - now)];
}
