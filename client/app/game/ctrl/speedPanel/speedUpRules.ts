const HOUR = 3600;
/** So many seconds are worth an item that takes off an hour or more. */
const USE_HOUR_TIME = 600;

/**
 * How many items that take off `unit` seconds can be used on a job, and how many of them make sense. `endTime` is 0
 * without a job, and below 0 for a job without an end.
 */
export function countSpeedItems(
    unit: number,
    owned: number,
    endTime: number,
    now: number,
): { max: number; suggested: number } {
    if (unit <= 0 || endTime === 0) return { max: 0, suggested: 0 };
    const left = Math.max(0, (endTime - now) / 1000);
    const max = endTime < 0 ? owned : Math.min(owned, Math.ceil(left / unit));
    const isRestWorthOne = unit < HOUR ? left % unit > 0 : left % unit > USE_HOUR_TIME;
    return { max, suggested: Math.min(max, Math.floor(left / unit) + (isRestWorthOne ? 1 : 0)) };
}
