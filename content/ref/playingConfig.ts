import { world } from '#content/map/world/index';
import type { Force } from '#content/map/world/placeCities';
import { hour, int, list, ref, settings, text } from '#tools/ref/table';

const cities = list(ref('city'));
const frontLine = (a: Force, b: Force): number[] => world.borderTowns(a, b).map(({ id }) => id);

/** The war between the forces. Hours are those of the day, rates are in thousandths. */
export default settings({
    entryShowTime: [hour, 19],
    time: [list(hour), [20, 22]],
    buffSendHour: [hour, 21],
    buffRomoveHour: [hour, 22],
    harmAddRate: [int, 250],
    harmReduceRate: [int, 250],
    marchAddRate: [int, 250],
    /** What battles for cities yield more in merit. */
    achievementRate: [int, 500],
    /** The cities on the border of two forces. */
    line12: [cities, frontLine(1, 2)],
    line13: [cities, frontLine(1, 3)],
    line23: [cities, frontLine(2, 3)],
    desc: [text, '活动期间，攻城战斗可获得1.5倍战功奖励'],
    timedesc: [text, '以上加成限时60分钟'],
    buffdesc: [
        text,
        '伤害加成：[color=#52a731]+25%\n[/color]行军速度：[color=#52a731]+25%\n[/color]伤害减免：[color=#52a731]+25%[/color]',
    ],
});
