import { int, list, settings } from '#tools/ref/table';

/** Exploring the wilderness from the city. */
export default settings({
    /** Free explorations of a day. */
    times: [int, 3],
    consumeDiamond: [int, 500],
    /** Seconds of each stage. */
    continueTime: [list(int), [30, 30, 30, 30, 30]],
    /** The least and the most events of one exploration. */
    randomNumber: [list(int), [5, 10]],
});
