/** Something the rules don't allow. The player reads the text, and nothing else of the turn remains. */
export class Refusal extends Error {}

export function refuse(text: string): never {
    throw new Refusal(text);
}
