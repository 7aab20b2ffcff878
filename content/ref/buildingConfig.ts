import { int, settings } from '#tools/ref/table';

/** Survivors who come to the city and ask for work. Times are in seconds. */
export default settings({
    refrInterval: [int, 1800],
    waitingTime: [int, 600],
    rewardTimes: [int, 10],
    resetTime: [int, 86400],
});
