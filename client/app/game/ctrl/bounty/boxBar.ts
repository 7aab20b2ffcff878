/** How full a bar is, in thousandths, on which the boxes stand at equal distances whatever they take. */
export function shareOfBar(points: number, needed: readonly number[]): number {
    const next = needed.findIndex((number) => number > points);
    if (next < 0) return 1000;
    const from = needed[next - 1] ?? 0;
    return (1000 * (next + (points - from) / (needed[next]! - from))) / needed.length;
}

/** The page of a box. */
export const boxPage = (points: number, needed: number, isTaken: boolean) =>
    isTaken ? '已领取' : points >= needed ? '可领取' : '未达成';
