/** Letters that nobody sees, or that turn others around. Emoji are joined by some of them. */
const UNSEEN = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800]/u;

export const hasUnseen = (text: string): boolean => UNSEEN.test(text);

/** Whether there is nothing to be read in a text. */
export const isBlank = (text: string): boolean =>
    Array.from(text).every((letter) => /\s/.test(letter) || hasUnseen(letter));
