import type { Bar } from '#platform/ui/Bar';
import type { CmdTech } from '#protobuf/messages';
import { TimeUtil } from '#app/utils/TimeUtil';

/** Shows on a bar how far a research is, and how long it still takes. */
export function showResearch(bar: Bar, { levelUpStartTime = 0, levelUpEndTime = 0 }: CmdTech): void {
    const now = TimeUtil.now();
    bar.max = levelUpEndTime - levelUpStartTime;
    bar.value = now - levelUpStartTime;
    bar.tm('title').text = TimeUtil.timeSec2HMSStr((levelUpEndTime - now) / 1000);
}
