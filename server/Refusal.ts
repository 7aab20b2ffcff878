import type { RefRows } from '#app/generated/refGen/RefBase';
import { openTables } from './tables';

/** Something the rules don't allow. The player reads the text, and nothing else of the turn remains. */
export class Refusal extends Error {}

/** The world can't be written to its file, so nothing in it may change. */
export class Unwritable extends Refusal {
    constructor() {
        super(textOf('notSaved'));
    }
}

type Key = RefRows['mL']['key'];
let texts: ReturnType<typeof openTables>['RefMgrmL'] | undefined;

function textOf(key: Key): string {
    texts ??= openTables().RefMgrmL;
    return texts.getRef('key', key)!.name;
}

/** Refuses with a row of the table `mL`; `words` stand for each %s in its text. */
export function refuse(key: Key, ...words: (string | number)[]): never {
    throw new Refusal(words.reduce<string>((text, word) => text.replace('%s', () => String(word)), textOf(key)));
}
