/** On this day of the server they are over: the seventh day's tasks can still be done on the eighth. */
export const SEVEN_DAYS_END = 9;

/** The tasks of the first seven days are there on a new server only. */
export const isSevenDaysOn = (season: number, serverDay: number): boolean => season === 1 && serverDay < SEVEN_DAYS_END;
