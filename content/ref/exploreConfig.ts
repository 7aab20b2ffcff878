import { int, list, settings } from '#tools/ref/table';

/** Exploring the wilderness from the city. */
export default settings({
    /** Free explorations of a day. */
    times: [int, 3],
    /** For the second hero. */
    consumeDiamond: [int, 500],
    /** Minutes that the explorations of a day take, one after another. Later ones take as long as the last. */
    continueTime: [list(int), [30, 30, 30, 30, 30]],
    /** The least and the most fragments of his own that a hero brings home. */
    randomNumber: [list(int), [5, 10]],
});
