/** The days of the tasks, and the last one on which rewards can still be taken. */
const LAST_DAY = 8;

/** The tasks of the first seven days are there on a new server only. */
export const isSevenDaysOn = (season: number, serverDay: number): boolean => season === 1 && serverDay <= LAST_DAY;
