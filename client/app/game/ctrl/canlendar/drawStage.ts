import type { Com } from '#platform/ui/Com';
import type { enumCalendarActivityKey } from '#app/generated/refGen/RefEnum';
import { stageOf, timeLeft } from '#app/game/model/canlendar/eventStage';

/** Shows how far an event of today is; for one of another day nothing. */
export function drawStage(com: Com, event: enumCalendarActivityKey, day: number): void {
    const stage = day ? undefined : stageOf(event);
    com.setSelectedPage('状态', stage?.state ?? '无');
    com.tm('文本_倒计时').text = stage ? timeLeft(stage) : '';
}
