/** The files of a screen or tab can't be had at the moment. */
export class LostLayout extends Error {}
