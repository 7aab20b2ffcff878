/**
 * Conversations of people whom nobody plays, and when they have them. The lines of one are parted by " / ", and each is
 * somebody else's; with > whoever began it speaks again, with < whoever answered first. {who} is the name of the first.
 */
export interface Talks {
    talks: readonly string[];
    /** Hours of the day, from the first to the last; over midnight, too. */
    hours?: readonly [from: number, until: number];
    /** 1 spring, 2 summer, 3 autumn, 0 winter. */
    season?: number;
    /** On days when the capital is fought for. */
    isCapitalDay?: true;
    /** From that day of the server on. */
    day?: number;
}
