import { BigNum } from '#libutil/BigNum';
import type { CmdHeroSoldierInfo } from '#protobuf/messages';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { Goods } from '#app/ref/goodsRules';

/** Grades that soldiers can rise at once. */
export interface GradeBatch {
    /** As many as there are items for, and as the player's rank allows. */
    readonly count: number;
    /** What these take. The power is that of all grades looked at: the player reads what he lacks. */
    readonly itemCount: number;
    readonly powerCount: number;
}

/** The price of a grade: badges and power. */
export function gradePrice(consume: readonly Goods[]): { item?: Goods; power: number } {
    return {
        item: consume.find(({ resId }) => resId !== roleProperty.power),
        power: Number(consume.find(({ resId }) => resId === roleProperty.power)?.number ?? 0),
    };
}

/** Looks at most `times` grades ahead. */
export function countGrades(
    { resId, grade }: Pick<CmdHeroSoldierInfo, 'resId' | 'grade'>,
    times: number,
    limit: number,
    owned: (itemId: number) => number,
    { RefMgrsoldierGrade }: Pick<RefBase, 'RefMgrsoldierGrade'>,
): GradeBatch {
    let [count, itemCount, powerCount] = [0, 0, 0];
    for (let next = grade + 1; next <= Math.min(grade + times, limit); next++) {
        const row = RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, next);
        if (!row) break;
        const { item, power } = gradePrice(row.consume);
        powerCount += power;
        if (item && itemCount + Number(item.number) > owned(item.resId)) break;
        itemCount += Number(item?.number ?? 0);
        count++;
    }
    return { count, itemCount, powerCount };
}

/** How many rise with one tap: once the player may, ten or five if he can pay for them, in badges and in power. */
export function batchOf(isQuick: boolean, look: (times: number) => GradeBatch, power: number | string): number {
    const isPaid = (times: number) => {
        const { count, powerCount } = look(times);
        return count === times && BigNum.isGreaterThanOrEqualTo(power, powerCount);
    };
    return (isQuick && [10, 5].find(isPaid)) || 1;
}
