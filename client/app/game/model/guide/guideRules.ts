/** The step at which a finished section of the tutorial stands. */
export const FINISHED = -1;
