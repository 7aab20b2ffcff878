/*
 * Puts the time since a logout into words, in the largest unit that fits.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { TimeUtil } from '#app/utils/TimeUtil';

const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];

/** How long somebody has been away: "在线", "5分钟前". */
export function awayFor(loginOutTime = 0): string {
    if (!loginOutTime) return FW.G_W('在线');
    // Never less than a minute, so 20 seconds, or a server clock slightly ahead, reads as 1 minute
    // and not as 0.
    const away = Math.max(TimeUtil.now() - loginOutTime, MINUTE);
    // 5,400,000 ms is past the hour but below the day, so it is divided by HOUR: 1.5, rounded down
    // to 1 hour.
    const [unit, words] = away < HOUR ? [MINUTE, '{0}分钟前'] : away < DAY ? [HOUR, '{0}小时前'] : [DAY, '{0}天前'];
    return StringUtil.format(FW.G_W(words), Math.floor(away / unit));
}
