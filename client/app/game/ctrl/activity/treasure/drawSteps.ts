import type { Com } from '#platform/ui/Com';
import type { Goods } from '#app/ref/goodsRules';

interface Step {
    id: number;
    times: number;
    reward: readonly Goods[];
}

/** The bar has as many equal parts as there are steps. */
const PART = 30;

/** How far the bar is after so many draws: each part fills evenly between two steps. */
export function barValue(steps: readonly { times: number }[], count: number): number {
    let [value, before] = [0, 0];
    for (const [i, { times }] of steps.entries()) {
        const isLast = i === steps.length - 1;
        const done = isLast ? Math.max(count - before, 0) : Math.min(Math.max(count - before, 0), times - before);
        value += (PART * done) / (times - before);
        before = times;
    }
    return value;
}

/** Draws what `Steps` has put into a layout: rewards for so many draws or points. One that waits shines, and a tap takes it. */
export function drawSteps(
    com: Com,
    steps: readonly Step[],
    count: number,
    isTaken: (id: number) => boolean,
    take: (id: number) => unknown,
): void {
    Object.assign(com.tm('bar'), { max: PART * steps.length, value: barValue(steps, count) });
    com.tm('bar').title = String(count);
    for (const [k, { id, times, reward }] of steps.entries()) {
        const isWaiting = !isTaken(id) && count >= times;
        const item = com.tm(`reward${k}`);
        item.showTips = !isWaiting;
        item.updateByRefId(reward[0]!.resId, reward[0]!.number);
        item.grayed = !isWaiting;
        item.setClick(() => isWaiting && take(id), com);
        com.tm(`light${k}`).visible = isWaiting;
        com.tm(`text_rewardNeed${k}`).text = String(times);
    }
}
