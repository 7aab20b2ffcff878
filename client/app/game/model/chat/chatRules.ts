/** Of each channel so many messages can be read. */
export const KEPT = 50;

/** The number of the emoji that a message consists of; 0 for all others. */
export const emojiIn = (text: string): number => Number(/^\[#emoji(\d+)\]$/.exec(text)?.[1] ?? 0);
